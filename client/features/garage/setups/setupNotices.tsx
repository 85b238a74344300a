import { Alert } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Refused } from '@/client/api/call'
import { ErrorAlert } from '@/client/ui/ErrorAlert'

/** Why a sheet cannot be shown: there is none, or it could not be read. */
export function SetupReadFailure({ error, onRetry }: { error: Error; onRetry: () => unknown }) {
  const { t } = useTranslation('setups')
  if (error instanceof Refused && error.status === 404)
    return <Alert severity="warning">{t('detailPage.notFoundWarning', 'Setup not found.')}</Alert>
  const prefix = t('detailPage.fetchErrorPrefix', 'Error fetching setup details: ')
  return <ErrorAlert error={`${prefix.trim()} ${error.message}`} onRetry={onRetry} />
}

export function ArchivedWarning() {
  const { t } = useTranslation('setups')
  return (
    <Alert severity="warning" sx={{ mb: 2 }}>
      {t(
        'detailPage.archivedWarning',
        'This setup is archived and cannot be used for new sessions.',
      )}
    </Alert>
  )
}

export function ListReadFailure({ error, onRetry }: { error: Error; onRetry: () => unknown }) {
  const { t } = useTranslation('setups')
  const prefix = t('fetchErrorPrefix', 'Error fetching setups: ')
  return <ErrorAlert error={`${prefix.trim()} ${error.message}`} onRetry={onRetry} />
}
