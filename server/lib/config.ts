import { accessSync, constants, statSync } from 'node:fs'
import { dirname } from 'node:path'
import { z } from 'zod'
import type { ClientEnv } from '@/contract/api'
import { emailAddress, newPassword } from '../auth/authFields'
import { textsOf } from './checked'
import { coachAccount } from './coachAccount'
import { StartError } from './startError'

const webAddress = z
  .url({ protocol: /^https?$/, error: 'must be an address that begins with https:// or http://' })
  .transform((address) => address.replace(/\/$/, ''))
const page = z
  .url({ protocol: /^(https?|mailto)$/, error: 'must be an address that begins with https://' })
  .default('')
const origin = webAddress.refine(
  (address) => new URL(address).origin === address,
  'must name no page, only where pages come from, such as https://app.example.com',
)
const megabytes = (otherwise: number) =>
  z.coerce
    .number('must be a number of megabytes')
    .min(0, 'must be a number of megabytes, 0 or more')
    .default(otherwise)

/** The Content-Security-Policy of our pages allows images over https only. */
const tiles = z.string().regex(/^(https:|data:|\/)/, 'must be an address that begins with https://')

const smtpAddress = z.url({
  protocol: /^smtps?$/,
  error: 'must look like smtps://user:password@mail.example.com',
})

/** The environment variables, in the order of the README. An empty one counts as not set. */
const settings = z.object({
  DATABASE: z.string().default('data.sqlite').superRefine(checkFolder),
  PORT: z.coerce
    .number('must be a number')
    .int('must be a whole number')
    .min(0, 'must be a number from 0 to 65535')
    .max(65_535, 'must be a number from 0 to 65535')
    .default(3000),
  HOST: z.string().default('127.0.0.1'),
  PUBLIC_URL: webAddress.optional(),
  PAGE_ORIGIN: origin.optional(),
  BEHIND_PROXY: z.enum(['true', 'false'], 'must be true or false').default('false'),
  SECRET: z.string().min(16, 'must have at least 16 characters that nobody can guess').optional(),
  ADMIN_EMAIL: emailAddress.optional(),
  ADMIN_PASSWORD: newPassword.optional(),
  SMTP_URL: smtpAddress.optional(),
  MAIL_FROM: z.string().default('Dovezido <no-reply@localhost>'),
  DOCUMENTS_MB: megabytes(100),
  RECORDINGS_MB: megabytes(5000),
  AI_URL: webAddress.default(''),
  AI_MODEL: z.string().default(''),
  AI_KEY: z.string().default(''),
  WEATHER_URL: webAddress.optional(),
  WEATHER_ARCHIVE_URL: webAddress.optional(),
  API_BASE_URL: z
    .string()
    .transform((address) => address.replace(/\/$/, ''))
    .refine(
      (address) => /^(https?:\/\/.+)?\/api$/.test(address),
      'must end in /api, such as https://api.example.com/api',
    )
    .default('/api'),
  PREVIEW_USER_EMAILS: z.string().default(''),
  TERMS_URL: page,
  PRIVACY_URL: page,
  SUPPORT_URL: page,
  PRODUCT_URL: page,
  SATELLITE_VIEW_URL: page,
  STREET_TILES: tiles.default('https://tile.openstreetmap.org/{z}/{x}/{y}.png'),
  SATELLITE_TILES: tiles.default(
    'https://server.arcgisonline.com/ArcGIS/rest/services/World_Imagery/MapServer/tile/{z}/{y}/{x}',
  ),
})

function checkFolder(database: string, context: z.RefinementCtx) {
  if (database === ':memory:') return
  try {
    if (statSync(database, { throwIfNoEntry: false })?.isDirectory())
      return context.addIssue('must be a file, not a folder')
    accessSync(dirname(database), constants.W_OK)
  } catch {
    context.addIssue(`needs a folder that the server may write to: ${dirname(database)} is none`)
  }
}

type Env = Record<string, string | undefined>

/** Reads and validates the environment variables. All are optional and described in the README. */
export function readConfig(env: Env) {
  const given = Object.fromEntries(Object.entries(env).filter(([, text]) => text))
  const { data, error } = settings.safeParse(given)
  if (!data)
    throw new StartError(
      error.issues
        .map(({ path, message }) => `${path[0]?.toString()}: ${textsOf(message).en}`)
        .join('\n'),
    )
  if (data.SMTP_URL && !data.PUBLIC_URL)
    throw new StartError(
      'PUBLIC_URL: must name where people open the application, for the links in the mails of SMTP_URL',
    )
  return {
    database: data.DATABASE,
    port: data.PORT,
    host: data.HOST,
    /** The address of the application for its users. Links in mails begin with it. */
    publicUrl: data.PUBLIC_URL ?? `http://localhost:${data.PORT}`,
    /** The origin of the pages, if it differs from that of the API (CORS). */
    pageOrigin: data.PAGE_ORIGIN,
    /** Whether a reverse proxy adds the client's IP address to `x-forwarded-for`. */
    behindProxy: data.BEHIND_PROXY === 'true',
    /** Signs the session tokens. By default the server generates one and stores it beside the database. */
    secret: data.SECRET,
    admin: { email: data.ADMIN_EMAIL, password: data.ADMIN_PASSWORD },
    smtpUrl: data.SMTP_URL,
    mailFrom: data.MAIL_FROM,
    /** Storage quota in megabytes for the documents of one account. */
    documentsMb: data.DOCUMENTS_MB,
    /** Storage quota in megabytes for the recordings of one account. */
    recordingsMb: data.RECORDINGS_MB,
    weather: weatherService(env, data),
    /** The chat completions API of a text model. Without an address the coach computes his answers. */
    ai: { url: data.AI_URL, model: data.AI_MODEL, key: data.AI_KEY },
    client: clientEnv(env, data),
  }
}

export type Config = ReturnType<typeof readConfig>
type Settings = z.output<typeof settings>

/**
 * An empty `WEATHER_URL` switches the service off. With an address of its own, the archive defaults to
 * the same service.
 */
function weatherService(env: Env, { WEATHER_URL: url, WEATHER_ARCHIVE_URL: archiveUrl }: Settings) {
  const asksNobody = env['WEATHER_URL'] === ''
  return {
    url: asksNobody ? '' : (url ?? 'https://api.open-meteo.com'),
    archiveUrl: archiveUrl ?? (asksNobody ? '' : (url ?? 'https://archive-api.open-meteo.com')),
    attribution: env['WEATHER_ATTRIBUTION'] ?? 'Open-Meteo.com (CC BY 4.0)',
  }
}

const clientEnv = (env: Env, data: Settings): ClientEnv => ({
  API_BASE_URL: data.API_BASE_URL,
  previewUserEmails: data.PREVIEW_USER_EMAILS.toLowerCase()
    .split(/[\s,]+/)
    .filter(Boolean),
  aiCoachAccountId: coachAccount.id,
  aiCoachEmailPrefix: coachAccount.email,
  termsUrl: data.TERMS_URL,
  privacyUrl: data.PRIVACY_URL,
  supportUrl: data.SUPPORT_URL,
  productUrl: data.PRODUCT_URL,
  satelliteViewUrlTemplate: data.SATELLITE_VIEW_URL,
  streetTiles: {
    url: data.STREET_TILES,
    attribution: env['STREET_TILES_ATTRIBUTION'] ?? '© OpenStreetMap contributors',
  },
  satelliteTiles: {
    url: data.SATELLITE_TILES,
    attribution: env['SATELLITE_TILES_ATTRIBUTION'] ?? 'Imagery © Esri and its suppliers',
  },
})
