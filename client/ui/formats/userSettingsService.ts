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

/** The settings as they are read; there are none while they load. Screens that show figures ask `useUnits`. */
export const useUserSettings = () =>
  useQuery({
    queryKey: userSettingsKeys.detail(),
    meta: { isSameForAllRiders: true },
    queryFn: fetchUserSettings,
    staleTime: 0,
  })

/** Units and currency to show figures in, also while the settings load or cannot be had. */
export function useUnits(): UserSettings {
  const { data } = useUserSettings()
  return { ...standardSettings, ...data }
}

/** Takes the changed fields alone. */
export function useUpdateUserSettings() {
  const cache = useQueryClient()
  return useMutation({
    mutationFn: updateUserSettings,
    onSuccess: async (settings, changes) => {
      await cache.cancelQueries({ queryKey: userSettingsKeys.detail() }) // its answer may be older
      // so may this one be, if more was changed meanwhile: it is sure of its own fields alone
      cache.setQueryData<UserSettings>(userSettingsKeys.detail(), (shown) => ({
        ...settings,
        ...shown,
        ...changes,
      }))
      console.log('User settings cache updated.')
    },
    onError: (error) => {
      complain('Failed to update user settings:', error)
      // it may be stored, although its answer was lost
      void cache.invalidateQueries({ queryKey: userSettingsKeys.detail() })
    },
  })
}
