/*
 * Loads the user's settings and shows them in panels. `Screen` takes the query and calls its child
 * function with the settings, so `Settings` can rely on having them. `Settings` builds one `send`
 * function, which the units panel uses to save a single key and report the outcome; language and
 * form style do not go through it.
 */
import { Box, Button, CircularProgress, Stack } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useFailureText } from '@/client/ui/loading/failureText'
import { Panel } from '@/client/ui/screen/Panel'
import { Screen } from '@/client/ui/screen/Screen'
import { useUpdateUserSettings, useUserSettings } from '@/client/ui/formats/userSettingsService'
import type { UserSettings } from '@/contract/settings'
import { LanguageSwitcher } from './LanguageSwitcher'
import type { Send } from './preference'
import { UiModeChoice } from './UiModeChoice'
import { UnitsSection } from './UnitsSection'
import { useNotice } from './useNotice'

export default function SettingsPageGlass() {
  const { t } = useTranslation('settings')
  return (
    <Screen
      title={t('pageTitle', 'Settings')}
      intro={t('pageSubtitle', 'Customize your Dovezido experience')}
      reads={useUserSettings()}
      failure={t('loadErrorPrefix', 'Error loading settings: ')}
    >
      {(stored) => <Settings stored={stored} />}
    </Screen>
  )
}

function Settings({ stored }: { stored: UserSettings }) {
  const { t } = useTranslation('settings')
  const notify = useNotice()
  const textOf = useFailureText()
  const update = useUpdateUserSettings()

  const send: Send = async (key, value) => {
    // An unchanged value counts as saved without a request or a notice, so the currency field can
    // close its draft.
    if (value === stored[key]) return true
    try {
      // The body has just the changed key, for example `{ distanceUnit: 'mi' }`, so a save does
      // not send the other settings along.
      await update.mutateAsync({ [key]: value })
      notify('success', t('updateSuccess', 'Settings updated successfully!'))
      return true
    } catch (error) {
      // The failure ends here as a notice and `false`. Callers drop the promise with `void`, so a
      // rejection passed on would go unhandled.
      notify('error', textOf(error, t('updateErrorPrefix', 'Error updating settings: ')))
      return false
    }
  }

  // The order of the panels matters: the styles in `panels` find the second and third by position,
  // so inserting or moving one changes which two share a row.
  return (
    <Box sx={panels}>
      <UnitsSection stored={stored} send={send} />
      <Panel title={t('languageSection', 'Language & Region')}>
        <LanguageSwitcher />
      </Panel>
      <Panel title={t('uiModeSection', 'User Interface')}>
        <UiModeChoice />
      </Panel>
      <Panel title={t('profileSection', 'Profile & Account')}>
        <Stack direction={{ xs: 'column', sm: 'row' }} sx={{ gap: 1.5 }}>
          <Button variant="outlined" fullWidth href="/profile">
            {t('viewProfile', 'View Profile')}
          </Button>
          <Button variant="outlined" fullWidth href="/profile#change-password">
            {t('changePassword', 'Change Password')}
          </Button>
        </Stack>
      </Panel>
      {update.isPending && (
        <CircularProgress size={48} sx={{ justifySelf: 'center' }} aria-hidden />
      )}
    </Box>
  )
}

/** Grid areas: units and links take the full width, language and form mode are side by side. */
const panels = {
  display: 'grid',
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', lg: '1fr 1fr' },
  gap: 2,
  '& > :not(:nth-of-type(2), :nth-of-type(3))': { gridColumn: '1 / -1' },
}
