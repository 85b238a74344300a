import { z } from 'zod'

/** A node of a JSON Schema. */
type Node = {
  type?: string | string[]
  enum?: unknown[]
  const?: unknown
  format?: string
  minLength?: number
  maxLength?: number
  minimum?: number
  exclusiveMinimum?: number
  minItems?: number
  properties?: Record<string, Node>
  items?: Node
  anyOf?: Node[]
}

type Choice = {
  /**
   * The id to use for a member; without one the member is left out. `path` tells members with the same
   * name apart.
   */
  idAt: (name: string, path: string) => string | undefined
  /** The value for all booleans. */
  isOn: boolean
}

const formats: Partial<Record<string, string>> = {
  date: '2026-05-02',
  'date-time': '2026-05-02T10:00:00.000Z',
  email: 'somebody@example.com',
  uri: 'https://example.com/',
}

/** Values that the server's rules need, but that no schema describes. */
const wanted: Record<string, unknown> = {
  country: 'PL',
  currency: 'EUR',
  displayCurrency: 'EUR',
  email: 'somebody@example.com',
  recipientEmail: 'somebody@example.com',
  password: 'Paddock1',
  newPassword: 'Paddock1',
  color: '#FF0000',
  recurrenceRule: 'FREQ=WEEKLY',
  timeZone: 'Europe/Warsaw',
  dueDate: '2099-05-02T10:00:00.000Z',
  raceDuration: undefined, // only one of laps and duration may be set
  gpsPolyline: [[49.2, 16.4]],
  officialTrackData: undefined, // the track is given by its id
  fusedTrajectory: [0, 1000].map((ms) => ({
    timestamp: 1_777_700_000_000 + ms,
    lat: 49.2,
    lng: 16.4,
    speed: 40,
  })),
  channels: undefined,
}

const isId = (name: string) => /Ids?$/.test(name)

function sample(node: Node, name: string, path: string, choice: Choice): unknown {
  const { anyOf, items, properties, minLength = 0, maxLength = 99 } = node
  if (Object.hasOwn(wanted, name)) return wanted[name]
  if (anyOf) return sample(anyOf[0]!, name, path, choice)
  if (items) {
    const list = Array.from({ length: node.minItems ?? 1 }, (_, index) =>
      sample(items, name, `${path}.${index}`, choice),
    )
    return list.filter((item) => item !== undefined)
  }
  if (isId(name)) return choice.idAt(name, path)
  if (properties)
    return Object.fromEntries(
      Object.entries(properties).map(([key, value]) => [
        key,
        sample(value, key, `${path}.${key}`, choice),
      ]),
    )
  if (node.const !== undefined || node.enum) return node.const ?? node.enum![0]
  switch ([node.type].flat()[0]) {
    case 'boolean':
      return choice.isOn
    case 'number':
    case 'integer':
      return Math.max(1, node.minimum ?? 0, (node.exclusiveMinimum ?? 0) + 1)
    case 'object':
      return {}
    default:
      return formats[node.format ?? ''] ?? 'Tape and wire'.padEnd(minLength).slice(0, maxLength)
  }
}

/** Generates a valid request body with all members of a schema, at any depth. */
export const sampleBody = (schema: z.ZodType, choice: Choice) =>
  sample(z.toJSONSchema(schema, { io: 'input', unrepresentable: 'any' }) as Node, '', '', choice)
