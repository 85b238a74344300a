/*
 * Answers the requests for costs and stock: the store reads the rows in sight of the rider, and
 * the functions of costs sum up those of parts and jobs. The inventory figures come from the store
 * ready-made.
 */
import type { InventoryApi, MaintenanceCostsApi, PartCostsApi } from '@/contract/analytics'
import { type Handlers, ok } from '../lib/routes'
import { maintenanceCosts, sparePartsCosts } from './costs'
import type { CostStore } from './costStore'

export const partCostRoutes = (costs: CostStore): Handlers<PartCostsApi> => ({
  'GET /analytics/spare-parts-cost': {
    run: async ({ rider, query }) => ok(sparePartsCosts(await costs.partCosts(rider, query))),
  },
})

export const maintenanceCostRoutes = (costs: CostStore): Handlers<MaintenanceCostsApi> => ({
  'GET /analytics/maintenance-costs': {
    run: ({ rider, query }) => ok(maintenanceCosts(costs.jobCosts(rider, query))),
  },
})

const usualLimit = 10

export const inventoryRoutes = (costs: CostStore): Handlers<InventoryApi> => ({
  'GET /analytics/spare-parts-inventory': {
    run({ rider }) {
      // Whatever else the shelf returns ends up in statusCounts, so a new column there changes the
      // answer.
      const { totalParts, totalValue, ...statusCounts } = costs.shelf(rider)
      return ok({ totalParts, totalValue, statusCounts })
    },
  },
  'GET /analytics/spare-parts-most-used': {
    // Only one to three digits are taken as a limit. An empty text, 1000 or -1 gives the usual 10;
    // in SQLite a negative limit would mean none at all.
    run: ({ rider, query: { limit = '' } }) =>
      ok(costs.mostUsed(rider, /^\d{1,3}$/.test(limit) ? Number(limit) : usualLimit)),
  },
})
