import type { SharingApi } from '@/contract/sharing'
import type { Handlers } from '../lib/routes'
import type { SharingStore } from './sharingStore'

export const sharingRoutes = (sharing: SharingStore): Handlers<SharingApi> => ({
  'GET /sharing/invitations': {
    run: ({ user }) => ({ success: true, invitations: sharing.received(user.id) }),
  },
})
