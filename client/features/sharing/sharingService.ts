import { useQuery } from '@tanstack/react-query'
import { accepted, call } from '@/client/api/call'

const fetchPermissions = async () =>
  accepted(
    await call('GET /sharing/permissions/mechanic', { query: {} }),
    'Failed to fetch mechanic permissions',
  ).permissions ?? []

/** What riders grant the signed-in mechanic; those he has put aside are left out. */
export const useSharingPermissions = () =>
  useQuery({ queryKey: ['sharingPermissions'], queryFn: fetchPermissions, staleTime: 0 })
