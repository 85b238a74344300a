import type { MaintenanceOverviewEntry, SharedMotorcycle } from '@/contract/sharing'

/** A shared motorcycle with what is due on it. */
export type GarageEntry = SharedMotorcycle & { maintenanceStatus: MaintenanceOverviewEntry }
