import { CircularProgress, Stack } from '@mui/material'
import { useTranslation } from 'react-i18next'

/** Replaces the whole page while its code or the session is loading. */
export function FullPageSpinner() {
  const { t } = useTranslation('common')
  return (
    <Stack sx={{ height: '100vh', alignItems: 'center', justifyContent: 'center' }}>
      <CircularProgress aria-label={t('loading', 'Loading...')} />
    </Stack>
  )
}
