import { z } from 'zod'
import { tireOrientations, type TiresApi, tireStatuses, tireTypes } from '@/contract/tires'
import { type Handlers, ok } from '../lib/routes'
import type { AsRead } from '../sharing/asRead'
import { officialTires } from './officialTires'
import type { TireStore } from './tireStore'

const text = z.string().trim().max(200, 'This text is too long')
const figure = z.number().max(1_000_000)

const tireDraft = z.object({
  make: text.min(1, 'Enter the make'),
  model: text.min(1, 'Enter the model'),
  compound: text.nullable(),
  size: text.nullable(),
  dot: text.nullable(),
  type: z.enum(tireTypes).nullable(),
  orientation: z.enum(tireOrientations).nullable(),
  status: z.enum(tireStatuses),
  purchasePrice: figure.min(0, 'A price cannot be below 0').nullable(),
  currency: z.string().regex(/^[A-Z]{3}$/, 'A currency has three capital letters'),
})

const newTire = tireDraft
  .partial()
  .required({ make: true, model: true })
  .extend({
    laps: figure.int('Laps are a whole number').min(0, 'Laps cannot be below 0').optional(),
    distance: figure.min(0, 'The distance cannot be below 0').optional(),
    quantity: z
      .int('The quantity is a whole number')
      .min(1, 'Add at least one tire')
      .max(50, 'Add at most 50 tires at once')
      .optional(),
  })
  .refine(
    ({ status = 'New', laps, distance }) => status !== 'New' || (!laps && !distance),
    'A new tire has no laps and no distance yet',
  )

type CatalogueApi = Pick<TiresApi, 'GET /tires/official-tires'>

/** The same for everybody, whomever a mechanic works for. */
export const tireCatalogueRoutes: Handlers<CatalogueApi> = {
  'GET /tires/official-tires': { run: () => ok(officialTires) },
}

export const tireRoutes = (
  tires: TireStore,
  asRead: AsRead,
): Handlers<Omit<TiresApi, keyof CatalogueApi>> => ({
  'GET /tires': {
    run: ({ rider, query }) => ok(tires.list(rider, query.includeArchived === 'true')),
  },
  'GET /tires/:id': {
    run: ({ rider, user, params }) => ok(asRead(tires.get(rider, params.id), rider, user)),
  },
  'POST /tires': { body: newTire, run: ({ rider, body }) => ok(tires.add(rider, body)) },
  'PUT /tires/:id': {
    body: tireDraft.partial(),
    run: ({ rider, params, body }) => ok(tires.change(rider, params.id, body)),
  },
  'DELETE /tires/:id': {
    run({ rider, params }) {
      tires.archive(rider, params.id)
      return { success: true }
    },
  },
})
