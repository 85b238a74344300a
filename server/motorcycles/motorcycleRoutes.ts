import { z } from 'zod'
import type { MotorcyclesApi } from '@/contract/motorcycles'
import { distanceUnits } from '@/contract/settings'
import { type Handlers, ok } from '../lib/routes'
import type { AsRead } from '../sharing/asRead'
import type { MotorcycleStore } from './motorcycleStore'

const text = z.string().max(500)
const part = text.optional()

export const motorcycleDraft = z.object({
  nickname: text.nullish(),
  bikeMake: text.min(1, 'Enter the make'),
  bikeModel: text.min(1, 'Enter the model'),
  productionYear: z.int().positive('Enter a year after 0').nullish(),
  variant: text.nullish(),
  odometer: z.number().nonnegative('The odometer cannot be negative').nullish(),
  notes: z.string().max(20_000).nullish(),
  brakeCalipers: part,
  brakePads: part,
  chain: part,
  ecu: part,
  exhaustSystem: part,
  throttle: part,
  frontSuspensionMake: part,
  frontSuspensionModel: part,
  rearSuspensionMake: part,
  rearSuspensionModel: part,
  oil_change_interval: z.int().min(1, 'The oil change interval must be at least 1').optional(),
  oil_change_unit: z.enum(distanceUnits).optional(),
})

export const motorcycleRoutes = (
  motorcycles: MotorcycleStore,
  asRead: AsRead,
): Handlers<MotorcyclesApi> => ({
  'GET /motorcycles': {
    run: ({ rider, query }) => ok(motorcycles.list(rider, query.includeArchived === 'true')),
  },
  'GET /motorcycles/:id': {
    run: ({ rider, user, params }) => ok(asRead(motorcycles.get(rider, params.id), rider, user)),
  },
  'POST /motorcycles': {
    body: motorcycleDraft,
    run: ({ rider, user, body }) => ok(motorcycles.add(rider, user.id, body)),
  },
  'PUT /motorcycles/:id': {
    body: motorcycleDraft.partial(),
    run: ({ rider, params, body }) => ok(motorcycles.change(rider, params.id, body)),
  },
  'DELETE /motorcycles/:id': {
    run({ rider, params }) {
      motorcycles.archive(rider, params.id)
      return { success: true }
    },
  },
})
