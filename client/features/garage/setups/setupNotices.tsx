import { Alert } from '@mui/material'
import { useTranslation } from 'react-i18next'

/** Error texts for a setup that does not exist or failed to load. */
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
