/*
 * Puts the comparison panel into a dialog for sessions that the caller already has, so it loads
 * nothing itself.
 */
import { Button } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import type { Session } from '@/contract/sessions'
import { ComparisonPanel } from './ComparisonPanel'

type Props = { open: boolean; onClose: () => void; sessions: Session[] }

/** The comparison in a dialog. The selection is kept when it is closed. */
export function SessionComparisonDialog({ open, onClose, sessions }: Props) {
  // The first namespace is the default; texts from the other one need the 'common:' prefix.
  const { t } = useTranslation(['analytics', 'common'])
  // Kept outside the dialog's content, so it lasts as long as the caller leaves this component
  // mounted with open set to false.
  const [picked, setPicked] = useState<string[]>([])
  return (
    <ResponsiveDialog
      open={open}
      onClose={onClose}
      maxWidth="md"
      title={t('comparison.title', 'Compare Sessions')}
      actions={<Button onClick={onClose}>{t('common:button.close', 'Close')}</Button>}
    >
      <ComparisonPanel sessions={sessions} picked={picked} onPick={setPicked} />
    </ResponsiveDialog>
  )
}
