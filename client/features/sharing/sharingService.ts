import { keepPreviousData, useQuery } from '@tanstack/react-query'
import { accepted, call } from '@/client/api/call'

const fetchPermissions = async () =>
  accepted(
    await call('GET /sharing/permissions/mechanic', { query: {} }),
    'Failed to fetch mechanic permissions',
  ).permissions ?? []

/** Permissions received by the signed-in mechanic, without those of archived riders. */
export const useSharingPermissions = () =>
  useQuery({ queryKey: ['sharingPermissions'], queryFn: fetchPermissions, staleTime: 0 })

const findMechanics = async (q: string) =>
  accepted(
    await call('GET /users/search', { query: { role: 'MECHANIC', q } }),
    'Error searching for mechanics',
  ).users ?? []

/** Searches mechanics by name or email address, from two characters on. */
export const useMechanicSearch = (text: string) =>
  useQuery({
    queryKey: ['users', 'search', text],
    queryFn: () => findMechanics(text),
    enabled: text.length >= 2,
    placeholderData: keepPreviousData, // keeps the previous results while the user is typing
  })
