import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query'
import { standardSettings, type UserSettings } from '@/contract/settings'
import { call, dataOf } from '@/client/api/call'
import { complain } from '@/client/api/log'
import { userSettingsKeys } from './userSettingsKeys'

async function fetchUserSettings() {
  console.log('Fetching user settings')
  const settings = dataOf(await call('GET /settings'), 'Failed to fetch user settings')
  console.log('Retrieved user settings:', settings)
  return settings
}

async function updateUserSettings(changes: Partial<UserSettings>) {
  console.log('Updating user settings with:', changes)
  const answer = await call('PUT /settings', { body: changes })
  const settings = dataOf(answer, 'Failed to update user settings')
  console.log('Updated user settings:', settings)
  return settings
}

/** The query of the settings, without data while it loads. To format numbers, use `useUnits`. */
export const useUserSettings = () =>
  useQuery({
    queryKey: userSettingsKeys.detail(),
    meta: { isSameForAllRiders: true },
    queryFn: fetchUserSettings,
    staleTime: 0,
  })

/** Units and currency of the user. While the settings load, or if that fails, these are the defaults. */
export function useUnits(): UserSettings {
  const { data } = useUserSettings()
  return { ...standardSettings, ...data }
}

/** Accepts a part of the settings: only the changed fields. */
export function useUpdateUserSettings() {
  const cache = useQueryClient()
  return useMutation({
    mutationFn: updateUserSettings,
    onSuccess: async (settings, changes) => {
      await cache.cancelQueries({ queryKey: userSettingsKeys.detail() }) // a running request may return outdated settings
      // after several quick changes this reply may be outdated too: only its own changes are taken
      cache.setQueryData<UserSettings>(userSettingsKeys.detail(), (shown) => ({
        ...settings,
        ...shown,
        ...changes,
      }))
      console.log('User settings cache updated.')
    },
    onError: (error) => {
      complain('Failed to update user settings:', error)
      // the change may have been saved although the reply was lost
      void cache.invalidateQueries({ queryKey: userSettingsKeys.detail() })
    },
  })
}
