/*
 * Records, changes and deletes the use of spare parts on behalf of a rider. For a new use,
 * `payerOf` names the record that the request concerns, `check` compares the work with the
 * mechanic's grant, and `record` saves the optional maintenance record before the use that points
 * to it. Stock and total cost are left to the usage store.
 */
import type { Database } from 'better-sqlite3'
import { z } from 'zod'
import type { NewSparePartUsage, SparePartUsageApi } from '@/contract/spareParts'
import { type Address, allows, type Owner } from '../lib/access'
import { transaction } from '../lib/database'
import { Refusal } from '../lib/refusal'
import { type Caller, type Handlers, ok } from '../lib/routes'
import { sharedTexts } from '../lib/sharedTexts'
import type { MaintenanceStore } from '../maintenance/maintenanceStore'
import { newUsage, usageDraft } from './usageFields'
import type { UsageStore } from './usageStore'

/**
 * A malformed id becomes null instead of failing, because `payerOf` gets the body as unknown data.
 */
const id = z.string().nullish().catch(null)
const named = z
  .object({
    sparePartId: id,
    useOwnInventory: z.unknown().optional(),
    maintenanceRecordId: id,
    maintenanceData: z.object({ motorcycleId: id }).nullish().catch(null),
  })
  .catch({})

/**
 * Finds the record whose owner pays: the maintenance record or its motorcycle, or else the part.
 * The rider selected by a mechanic counts only for the mechanic's own parts.
 */
function payerOf(body: unknown): Address | undefined {
  // The order decides: a body with both a maintenance record and a part yields the address of the
  // maintenance record.
  const { maintenanceRecordId, maintenanceData, sparePartId, useOwnInventory } = named.parse(body)
  const motorcycleId = maintenanceData?.motorcycleId
  if (maintenanceRecordId) return { id: maintenanceRecordId, family: 'maintenance' }
  if (motorcycleId) return { id: motorcycleId, family: 'motorcycles' }
  if (sparePartId && !useOwnInventory) return { id: sparePartId, family: 'spareParts' }
  return undefined
}

/** Some mechanics may record the use of parts, but not add maintenance records. */
function check({ grant }: Owner, body: NewSparePartUsage) {
  const namesWork = body.createMaintenanceRecord || body.maintenanceRecordId
  // Riders acting for themselves have no grant and pass. For a mechanic, attaching the use to an
  // existing record needs the same permission as creating one.
  if (grant && namesWork && !allows(grant, 'canAddMaintenance'))
    throw new Refusal(403, sharedTexts.noPermission)
}

type Stores = { records: MaintenanceStore; usages: UsageStore }

export function usageRoutes(
  database: Database,
  { records, usages }: Stores,
): Handlers<SparePartUsageApi> {
  function record(rider: Owner, user: Caller, draft: NewSparePartUsage) {
    const { createMaintenanceRecord, maintenanceData, ...use } = draft
    // The maintenance record must be added first, since the use stores its id. An empty service
    // provider is replaced by the mechanic's name, if a mechanic is acting.
    const job =
      createMaintenanceRecord && maintenanceData
        ? records.add(rider, user.id, {
            ...maintenanceData,
            serviceProvider: maintenanceData.serviceProvider || usages.mechanicOf(rider),
            cost: draft.serviceCost, // the cost of the work alone
          })
        : undefined
    return usages.add(rider, { ...use, maintenanceRecordId: job?.id ?? use.maintenanceRecordId })
  }

  return {
    'POST /spare-parts/usage': {
      body: newUsage,
      concerns: payerOf,
      run({ rider, user, body }) {
        check(rider, body)
        // One transaction covers both inserts: if the part is not found, the new maintenance
        // record is not kept either.
        return ok(transaction(database, () => record(rider, user, body)))
      },
    },
    'PUT /spare-parts/usage/:id': {
      body: usageDraft.pick({ quantity: true, cost: true, billablePrice: true }).partial(),
      // The store moves only the difference in stock and recalculates the cost: going from 2 to 5
      // units at a price of 12.50 takes 3 more and stores 62.50.
      run: ({ rider, params, body }) => ok(usages.change(rider, params.id, body)),
    },
    'DELETE /spare-parts/usage/:id': {
      need: 'write', // whoever may record a use may also delete it
      run({ rider, params }) {
        // Also returns the used units to the stock of the part, if the use still refers to one.
        usages.remove(rider, params.id)
        return { success: true }
      },
    },
  }
}
