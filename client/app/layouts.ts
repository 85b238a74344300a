import { onDemand } from '@/client/ui/loading/onDemand'

/** Riders, mechanics and team managers: the sidebar. */
export const GlassmorphicLayout = onDemand(() => import('./sidebar/GlassmorphicLayout'))

export const AdminLayout = onDemand(() => import('./admin/AdminLayout'))

/** Addresses that only lead on. */
export const AppLayout = onDemand(() => import('./fallback/AppLayout'))
