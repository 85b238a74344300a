import type { InventoryApi, MaintenanceCostsApi, PartCostsApi } from '@/contract/analytics'
import { type Handlers, ok } from '../lib/routes'
import { maintenanceCosts, monthsIn, sparePartsCosts } from './costs'
import type { CostStore } from './costStore'

export const partCostRoutes = (costs: CostStore): Handlers<PartCostsApi> => ({
  'GET /analytics/spare-parts-cost': {
    run: ({ rider, query }) =>
      ok(sparePartsCosts(costs.partCosts(rider, query), costs.sessionCount(rider, query))),
  },
})

export const maintenanceCostRoutes = (
  costs: CostStore,
  clock: () => Date,
): Handlers<MaintenanceCostsApi> => ({
  'GET /analytics/maintenance-costs': {
    run({ rider, query }) {
      const jobs = costs.jobCosts(rider, query)
      const months = jobs.map(({ month }) => month)
      return ok(maintenanceCosts(jobs, monthsIn(query, months, clock())))
    },
  },
})

const usualLimit = 10

export const inventoryRoutes = (costs: CostStore): Handlers<InventoryApi> => ({
  'GET /analytics/spare-parts-inventory': {
    run({ rider }) {
      const { totalParts, totalValue, ...statusCounts } = costs.shelf(rider)
      return ok({ totalParts, totalValue, statusCounts })
    },
  },
  'GET /analytics/spare-parts-most-used': {
    run: ({ rider, query: { limit = '' } }) =>
      ok(costs.mostUsed(rider, /^\d{1,3}$/.test(limit) ? Number(limit) : usualLimit)),
  },
})
