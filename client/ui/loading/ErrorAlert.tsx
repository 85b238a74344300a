/*
 * Shows an error, given as text or as an `Error`, in a red alert, with a retry button if the
 * caller passes a handler.
 */
import { Alert, Button, type SxProps, type Theme } from '@mui/material'
import { useTranslation } from 'react-i18next'

type Props = {
  /** Without an error nothing is rendered. */
  error: Error | string | null | undefined
  onRetry?: () => unknown
  retryText?: string
  sx?: SxProps<Theme>
}

export function ErrorAlert({ error, onRetry, retryText, sx }: Props) {
  const { t } = useTranslation('common')
  // An empty string counts as no error too. The hook above must stay before this return.
  if (!error) return null

  const retry = onRetry && (
    <Button color="error" onClick={() => void onRetry()}>
      {retryText ?? t('button.retry', 'Retry')}
    </Button>
  )
  return (
    <Alert severity="error" action={retry} sx={sx}>
      {typeof error === 'string' ? error : error.message}
    </Alert>
  )
}
