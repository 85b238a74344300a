import { keepPreviousData, useQuery } from '@tanstack/react-query'
import { accepted, call } from '@/client/api/call'

const fetchPermissions = async () =>
  accepted(
    await call('GET /sharing/permissions/mechanic', { query: {} }),
    'Failed to fetch mechanic permissions',
  ).permissions ?? []

/** What riders grant the signed-in mechanic; those he has put aside are left out. */
export const useSharingPermissions = () =>
  useQuery({ queryKey: ['sharingPermissions'], queryFn: fetchPermissions, staleTime: 0 })

const findMechanics = async (q: string) =>
  accepted(
    await call('GET /users/search', { query: { role: 'MECHANIC', q } }),
    'Error searching for mechanics',
  ).users ?? []

/** Mechanics by part of their name or address; nobody is asked about a single letter. */
export const useMechanicSearch = (text: string) =>
  useQuery({
    queryKey: ['users', 'search', text],
    queryFn: () => findMechanics(text),
    enabled: text.length >= 2,
    placeholderData: keepPreviousData, // while one types on
  })
