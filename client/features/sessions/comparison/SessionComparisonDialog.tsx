import { Button } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import type { Session } from '@/contract/sessions'
import { RideComparison } from './RideComparison'

type Props = { open: boolean; onClose: () => void; sessions: Session[] }

/** Compares sessions of a list without leaving it; what was ticked stays for the next look. */
export function SessionComparisonDialog({ open, onClose, sessions }: Props) {
  const { t } = useTranslation(['analytics', 'common'])
  const [picked, setPicked] = useState<string[]>([])
  return (
    <ResponsiveDialog
      open={open}
      onClose={onClose}
      maxWidth="md"
      title={t('comparison.title', 'Compare Sessions')}
      actions={<Button onClick={onClose}>{t('common:button.close', 'Close')}</Button>}
    >
      <RideComparison rides={sessions} picked={picked} onPick={setPicked} />
    </ResponsiveDialog>
  )
}
