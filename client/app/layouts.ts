import { onDemand } from '@/client/ui/loading/onDemand'

/** The sidebar layout of riders, mechanics and team managers. */
export const GlassmorphicLayout = onDemand(() => import('./sidebar/GlassmorphicLayout'))

export const AdminLayout = onDemand(() => import('./admin/AdminLayout'))

/** For `/` and unknown addresses, which redirect to the home page. */
export const AppLayout = onDemand(() => import('./fallback/AppLayout'))
