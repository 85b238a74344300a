/*
 * Serves mechanics the motorcycles, setups and maintenance overviews that riders share with them,
 * and lets them change a motorcycle. Records pass through two steps: `withRights` works with the
 * owner's grant, then `shared` adds the rider. The overview is keyed by id instead of being a list
 * of records, so it goes to `sharing.ridersOf` directly.
 */
import type { SharedRecordsApi } from '@/contract/sharing'
import { type Handlers, ok } from '../lib/routes'
import type { MaintenanceStore } from '../maintenance/maintenanceStore'
import { maintenanceOverview } from '../maintenance/maintenanceOverview'
import { motorcycleDraft } from '../motorcycles/motorcycleFields'
import type { MotorcycleStore } from '../motorcycles/motorcycleStore'
import type { SetupStore } from '../setups/setupStore'
import { withRights } from './sharingFlags'
import type { SharedRecords } from './sharedRecords'
import type { Sharing } from './sharing'

type Stores = {
  sharing: Sharing
  shared: SharedRecords
  motorcycles: MotorcycleStore
  setups: SetupStore
  records: MaintenanceStore
}

type ListApi = Pick<
  SharedRecordsApi,
  | 'GET /sharing/shared/motorcycles'
  | 'GET /sharing/shared/maintenance-overview'
  | 'GET /sharing/shared/setups'
>

export const sharedGarageListRoutes = (
  { sharing, shared, motorcycles, setups, records }: Stores,
  clock: () => Date,
): Handlers<ListApi> => ({
  'GET /sharing/shared/motorcycles': {
    // `withRights` is applied inside the callback because the grant differs from rider to rider;
    // after the lists are joined it could no longer be told which one applies.
    run: async ({ user }) => ({
      success: true,
      motorcycles: await shared.all(user, 'motorcycles', (owner) =>
        motorcycles.list(owner, false).map(withRights(owner)),
      ),
    }),
  },
  'GET /sharing/shared/maintenance-overview': {
    // `flatMap` removes one level only, so the key and value pairs of the riders stay whole for
    // `Object.fromEntries`. Without riders the overview is an empty object.
    run: ({ user }) => ({
      success: true,
      overview: Object.fromEntries(
        sharing
          .ridersOf(user, 'maintenance')
          .flatMap(({ rider, grant }) =>
            maintenanceOverview(records, { id: rider.id, grant }, clock()),
          ),
      ),
    }),
  },
  'GET /sharing/shared/setups': {
    run: async ({ user }) => ({
      success: true,
      setups: await shared.all(user, 'setups', (owner) =>
        setups.longList(owner, false).map(withRights(owner)),
      ),
    }),
  },
})

export const sharedMotorcycleRoutes = ({
  shared,
  motorcycles,
}: Stores): Handlers<
  Pick<
    SharedRecordsApi,
    'GET /sharing/shared/motorcycles/:id' | 'PUT /sharing/shared/motorcycles/:id'
  >
> => ({
  'GET /sharing/shared/motorcycles/:id': {
    run: ({ rider, params }) =>
      ok(shared.one(rider, () => withRights(rider)(motorcycles.get(rider, params.id)))),
  },
  'PUT /sharing/shared/motorcycles/:id': {
    body: motorcycleDraft.partial(),
    // The change is made inside the callback. `shared.one` throws its 404 before calling it, so a
    // request without a grant writes nothing; calling `change` beforehand would lose that.
    run: ({ rider, params, body }) =>
      ok(shared.one(rider, () => withRights(rider)(motorcycles.change(rider, params.id, body)))),
  },
})

export const sharedSetupRoutes = ({
  shared,
  setups,
}: Stores): Handlers<Pick<SharedRecordsApi, 'GET /sharing/shared/setups/:id'>> => ({
  'GET /sharing/shared/setups/:id': {
    // A setup can only be read here; the contract picked above has no route to change one.
    run: ({ rider, params }) =>
      ok(shared.one(rider, () => withRights(rider)(setups.get(rider, params.id)))),
  },
})
