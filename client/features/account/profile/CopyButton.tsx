/*
 * Copies a text to the clipboard and reports success or failure in a snackbar.
 */
import ContentCopy from '@mui/icons-material/ContentCopy'
import { IconButton, Tooltip } from '@mui/material'
import { useSnackbar } from 'notistack'
import { useTranslation } from 'react-i18next'
import { complain } from '@/client/api/log'

type Props = {
  /**
   * Goes to the clipboard unchanged and is not displayed here; the messages use `label` instead.
   */
  text: string
  /** The name of what is copied, like "Recovery Code". */
  label: string
}

export function CopyButton({ text, label }: Props) {
  const { t } = useTranslation('common')
  const { enqueueSnackbar } = useSnackbar()

  async function copy() {
    try {
      await navigator.clipboard.writeText(text) // `clipboard` is undefined on pages served without HTTPS
      enqueueSnackbar(t('copied', '{{label}} copied', { label }), { variant: 'success' })
    } catch (error) {
      // A missing clipboard and a refused permission both end here, because the write is awaited
      // inside the `try`. The cause goes to the log, while the user sees a general message.
      complain('Failed to copy:', error)
      enqueueSnackbar(t('copyFailed', 'Failed to copy'), { variant: 'error' })
    }
  }

  return (
    <Tooltip title={t('copy', 'Copy {{label}}', { label })}>
      <IconButton size="small" aria-label="copy" onClick={() => void copy()}>
        <ContentCopy fontSize="small" />
      </IconButton>
    </Tooltip>
  )
}
