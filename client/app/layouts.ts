import { lazyCode } from '@/client/ui/loading/lazyCode'

/** Riders, mechanics and team managers: the sidebar. */
export const GlassmorphicLayout = lazyCode(() => import('./sidebar/GlassmorphicLayout'))

export const AdminLayout = lazyCode(() => import('./admin/AdminLayout'))

/** Addresses that only lead on. */
export const AppLayout = lazyCode(() => import('./fallback/AppLayout'))
