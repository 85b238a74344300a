import { z } from 'zod'
import type { SetupsApi } from '@/contract/setups'
import type { Access } from '../lib/access'
import type { Handlers } from '../lib/routes'
import type { AsRead } from '../sharing/asRead'
import { compareSetups } from './comparison'
import type { SetupStore } from './setupStore'

const whole = z.int('Enter a whole number').min(-1_000_000).max(1_000_000)
const values = z.record(z.string(), z.unknown())

/** What is nested without end can be stored, but no list with it could be written any more. */
const isNestedWithin = (levels: number, value: unknown): boolean =>
  typeof value !== 'object' ||
  value === null ||
  (levels > 0 && Object.values(value).every((inner) => isNestedWithin(levels - 1, inner)))

/** Names that no screen knows are kept. */
const details = <Groups extends z.ZodRawShape>(groups: Groups) =>
  z
    .looseObject(groups)
    .refine((data) => isNestedWithin(20, data), 'The details are nested too deeply')
    .nullish()

const setupDraft = z.object({
  name: z.string().min(1, 'Enter a name').max(200),
  motorcycleId: z.uuid().nullable(),
  frontCompression: whole,
  frontRebound: whole,
  frontSpring: whole,
  rearCompression: whole,
  rearRebound: whole,
  rearSpring: whole,
  sprocketFront: whole,
  sprocketRear: whole,
  notes: z.string().max(20_000).nullish(),
  extendedData: details({
    suspension: z.looseObject({ front: values.optional(), rear: values.optional() }).optional(),
    geometry: values.optional(),
    misc: values.optional(),
  }),
})

const setupChanges = setupDraft.partial().extend({
  extendedData: details({
    suspension: z.looseObject({ front: values.nullish(), rear: values.nullish() }).nullish(),
    geometry: values.nullish(),
    misc: values.nullish(),
  }),
})

type ComparisonApi = Pick<SetupsApi, 'POST /setups/compare'>

export const setupRoutes = (
  setups: SetupStore,
  asRead: AsRead,
): Handlers<Omit<SetupsApi, keyof ComparisonApi>> => ({
  'GET /setups': {
    run: ({ rider, query }) => setups.list(rider, query.includeArchived === 'true'),
  },
  'GET /setups/:id': {
    run: ({ rider, user, params }) => asRead(setups.get(rider, params.id), rider, user),
  },
  'POST /setups': {
    body: setupDraft,
    run: ({ rider, user, body }) => setups.add(rider, user.id, body),
  },
  'PUT /setups/:id': {
    body: setupChanges,
    run: ({ rider, user, params, body }) => setups.change(rider, params.id, user.id, body),
  },
  'DELETE /setups/:id': { run: ({ rider, params }) => setups.archive(rider, params.id) },
  'POST /setups/:id/duplicate': {
    run: ({ rider, user, params }) => setups.duplicate(rider, params.id, user.id),
  },
})

const compared = z.object({
  setupIds: z
    .array(z.uuid())
    .min(2, 'Choose at least two setups')
    .max(4, 'Choose at most four setups'),
})

/** A mechanic compares sheets of several riders, so each is asked for by itself. */
export const comparisonRoutes = (setups: SetupStore, access: Access): Handlers<ComparisonApi> => ({
  'POST /setups/compare': {
    body: compared,
    run: ({ user, body }) =>
      compareSetups(
        body.setupIds.map((id) => {
          const record = { id, family: 'setups' as const }
          return setups.get(access.ownerFor({ user, family: 'setups', need: 'read', record }), id)
        }),
      ),
  },
})
