/*
 * Shows an alert with the names of the given track and setup, or nothing if neither id is given.
 */
import { Alert, type AlertProps } from '@mui/material'
import { useTranslation } from 'react-i18next'
import type { PrefillContext } from '../prefillContext'

type Props = Pick<AlertProps, 'severity'> & { given?: PrefillContext }

/** Names the values that are taken from the event. */
export function FilledFrom({ given, severity }: Props) {
  const { t } = useTranslation('sessions')
  if (!given?.trackId && !given?.setupId) return null
  // A name counts only along with its id; absent ones are dropped before joining.
  const names = [given.trackId && given.trackName, given.setupId && given.setupName]
  return (
    <Alert severity={severity}>
      {t('screenshot.autoFillFrom', 'Auto-filling from event:')} {names.filter(Boolean).join(' · ')}
    </Alert>
  )
}
