import { Alert, Box, Button, CircularProgress, Snackbar, Stack } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ErrorAlert } from '@/client/ui/ErrorAlert'
import { FullPageSpinner } from '@/client/ui/FullPageSpinner'
import { PageHeader } from '@/client/ui/PageHeader'
import { useUpdateUserSettings, useUserSettings } from '@/client/ui/userSettingsService'
import type { UserSettings } from '@/contract/settings'
import { Section } from '../form/Section'
import { LanguageSwitcher } from './LanguageSwitcher'
import type { Notify, Send } from './preference'
import { UiModeChoice } from './UiModeChoice'
import { UnitsSection } from './UnitsSection'

export default function SettingsPageGlass() {
  const { t } = useTranslation('settings')
  const settings = useUserSettings()

  if (settings.isPending) return <FullPageSpinner />
  if (!settings.data) {
    const reason = settings.error.message
    return <ErrorAlert error={t('loadErrorPrefix', 'Error loading settings: ') + reason} />
  }
  return <Settings stored={settings.data} />
}

type Notice = { severity: 'success' | 'error'; text: string; raisedAt: number }

function Settings({ stored }: { stored: UserSettings }) {
  const { t } = useTranslation('settings')
  const update = useUpdateUserSettings()
  const [notice, setNotice] = useState<Notice>()
  const notify: Notify = (severity, text) => setNotice({ severity, text, raisedAt: Date.now() })

  const send: Send = async (key, value) => {
    if (value === stored[key]) return true
    try {
      await update.mutateAsync({ [key]: value })
      notify('success', t('updateSuccess', 'Settings updated successfully!'))
      return true
    } catch (error) {
      const reason = error instanceof Error ? error.message : ''
      notify('error', t('updateErrorPrefix', 'Error updating settings: ') + reason)
      return false
    }
  }

  return (
    <>
      <PageHeader
        label={t('heroLabel', 'SETTINGS')}
        title={t('pageTitle', 'Settings')}
        subtitle={t('pageSubtitle', 'Customize your Dovezido experience')}
      />
      <Box sx={panels}>
        <UnitsSection stored={stored} send={send} notify={notify} />
        <Section title={t('languageSection', 'Language & Region')}>
          <LanguageSwitcher />
        </Section>
        <Section title={t('uiModeSection', 'User Interface')}>
          <UiModeChoice notify={notify} />
        </Section>
        <Section title={t('profileSection', 'Profile & Account')}>
          <Stack direction={{ xs: 'column', sm: 'row' }} sx={{ gap: 1.5 }}>
            <Button variant="outlined" fullWidth href="/profile">
              {t('viewProfile', 'View Profile')}
            </Button>
            <Button variant="outlined" fullWidth href="/profile#change-password">
              {t('changePassword', 'Change Password')}
            </Button>
          </Stack>
        </Section>
        {update.isPending && (
          <CircularProgress size={48} sx={{ justifySelf: 'center' }} aria-hidden />
        )}
      </Box>
      <Snackbar
        key={notice?.raisedAt} // each stays for its own time
        open={!!notice}
        autoHideDuration={6000}
        anchorOrigin={{ vertical: 'bottom', horizontal: 'center' }}
        onClose={(_, reason) => reason === 'timeout' && setNotice(undefined)}
      >
        <Alert severity={notice?.severity} variant="filled" onClose={() => setNotice(undefined)}>
          {notice?.text}
        </Alert>
      </Snackbar>
    </>
  )
}

/** The units and the ways on need the whole width, language and forms stand side by side. */
const panels = {
  display: 'grid',
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', lg: '1fr 1fr' },
  gap: 2,
  '& > :not(:nth-of-type(2), :nth-of-type(3))': { gridColumn: '1 / -1' },
}
