/*
 * Builds the answers for records that riders share with mechanics: lists across riders, single
 * motorcycles and setups, and a maintenance overview. Lists start from `sharing.ridersOf`, which
 * supplies rider and grant together. Single records start from the owner in the request, and
 * `sharedBy` looks up the account to go with its grant. In both cases `label` puts the same three
 * fields on the record, so a list entry and a single record describe their rider alike.
 */
import type { SharedMotorcycle, SharedRecordsApi } from '@/contract/sharing'
import type { UserSummary } from '@/contract/users'
import type { AccountStore } from '../auth/accountStore'
import type { Grant, Owner } from '../lib/access'
import { Refusal } from '../lib/refusal'
import { type Handlers, ok } from '../lib/routes'
import type { MaintenanceStore } from '../maintenance/maintenanceStore'
import { overviewOf } from '../maintenance/overview'
import { motorcycleDraft } from '../motorcycles/motorcycleRoutes'
import type { MotorcycleStore } from '../motorcycles/motorcycleStore'
import type { SetupStore } from '../setups/setupStore'
import { recordPermissions } from './flags'
import type { Sharing } from './sharing'

type Stores = {
  accounts: AccountStore
  sharing: Sharing
  motorcycles: MotorcycleStore
  setups: SetupStore
  records: MaintenanceStore
}

/** The rider behind one record, and what his mechanic may do. Only mechanics ask here. */
function sharedBy(accounts: AccountStore, { id, grant }: Owner) {
  // `accounts.get` may find nobody, and an owner may come without a grant; both end in the same
  // 404.
  const rider = accounts.get(id)
  if (!rider || !grant) throw new Refusal(404, 'Not found')
  // Only these fields are copied, so that nothing else from the account reaches the mechanic.
  const { name, email } = rider
  return { grant, rider: { id, name, email } }
}

/**
 * Callers spread this after the record, so its `rider`, `userId` and `mechanicPermissions` win
 * over fields of the same name in the record.
 */
const label = ({ rider, grant }: { rider: UserSummary; grant: Grant }) => ({
  rider,
  userId: rider.id,
  mechanicPermissions: recordPermissions(grant),
})

type ListApi = Pick<
  SharedRecordsApi,
  | 'GET /sharing/shared/motorcycles'
  | 'GET /sharing/shared/maintenance-overview'
  | 'GET /sharing/shared/setups'
>

/** All that the riders of a mechanic share, whomever he has chosen to work for. */
export const sharedListRoutes = (
  { sharing, motorcycles, setups, records }: Stores,
  clock: () => Date,
): Handlers<ListApi> => ({
  'GET /sharing/shared/motorcycles': {
    // Each rider's motorcycles are listed under his own grant and labelled before `flatMap` joins
    // them, while it is still known whose they are.
    run: ({ user }) => ({
      success: true,
      motorcycles: sharing
        .ridersOf(user, 'motorcycles')
        .flatMap(({ rider, grant }) =>
          motorcycles
            .list({ id: rider.id, grant }, false)
            .map((motorcycle) => ({ ...motorcycle, ...label({ rider, grant }) })),
        ),
    }),
  },
  'GET /sharing/shared/maintenance-overview': {
    // The riders' entries are joined into one object. They are pairs of key and value, and
    // `flatMap` must not flatten them further, or `Object.fromEntries` would fail.
    run: ({ user }) => ({
      success: true,
      overview: Object.fromEntries(
        sharing
          .ridersOf(user, 'maintenance')
          .flatMap(({ rider, grant }) => overviewOf(records, { id: rider.id, grant }, clock())),
      ),
    }),
  },
  'GET /sharing/shared/setups': {
    // The setups come out rider by rider, in the order of `ridersOf`; no sorting across riders
    // follows.
    run: ({ user }) => ({
      success: true,
      setups: sharing
        .ridersOf(user, 'setups')
        .flatMap(({ rider, grant }) =>
          setups
            .list({ id: rider.id, grant }, false)
            .map((setup) => ({ ...setup, ...label({ rider, grant }) })),
        ),
    }),
  },
})

type MotorcycleApi = Pick<
  SharedRecordsApi,
  'GET /sharing/shared/motorcycles/:id' | 'PUT /sharing/shared/motorcycles/:id'
>

export const sharedMotorcycleRoutes = ({
  accounts,
  motorcycles,
}: Stores): Handlers<MotorcycleApi> => {
  // The motorcycle is fetched first, so if the store throws, the account is not looked up.
  const read = (owner: Owner, id: string): SharedMotorcycle => ({
    ...motorcycles.get(owner, id),
    ...label(sharedBy(accounts, owner)),
  })
  return {
    'GET /sharing/shared/motorcycles/:id': {
      run: ({ rider, params }) => ok(read(rider, params.id)),
    },
    'PUT /sharing/shared/motorcycles/:id': {
      body: motorcycleDraft.partial(),
      run({ rider, params, body }) {
        motorcycles.change(rider, params.id, body)
        return ok(read(rider, params.id))
      },
    },
  }
}

export const sharedSetupRoutes = ({
  accounts,
  setups,
}: Stores): Handlers<Pick<SharedRecordsApi, 'GET /sharing/shared/setups/:id'>> => ({
  'GET /sharing/shared/setups/:id': {
    // Like `read` for motorcycles: the record first, then the label with rider and permissions.
    run: ({ rider, params }) =>
      ok({ ...setups.get(rider, params.id), ...label(sharedBy(accounts, rider)) }),
  },
})
