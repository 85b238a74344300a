import { lazyCode } from '@/client/ui/loading/lazyCode'

/** The sidebar layout of riders, mechanics and team managers. */
export const GlassmorphicLayout = lazyCode(() => import('./sidebar/GlassmorphicLayout'))

export const AdminLayout = lazyCode(() => import('./admin/AdminLayout'))

/** For `/` and unknown addresses, which redirect to the home page. */
export const AppLayout = lazyCode(() => import('./fallback/AppLayout'))
