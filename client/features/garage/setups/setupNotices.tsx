import { Alert } from '@mui/material'
import { useTranslation } from 'react-i18next'

/** Why a sheet cannot be shown: there is none, or it could not be read. */
export function useReadTexts() {
  const { t } = useTranslation('setups')
  return {
    failure: t('detailPage.fetchErrorPrefix', 'Error fetching setup details: '),
    notFound: t('detailPage.notFoundWarning', 'Setup not found.'),
  }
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
