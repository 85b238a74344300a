import type { MaintenanceOverviewEntry, SharedMotorcycle } from '@/contract/sharing'

/** A shared motorcycle with its due maintenance. */
export type GarageEntry = SharedMotorcycle & { maintenanceStatus: MaintenanceOverviewEntry }
