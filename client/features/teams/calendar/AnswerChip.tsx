/*
 * Shows a participant's answer to an event as a small outlined chip with a translated label, whose
 * colour and icon are looked up by status.
 */
import Check from '@mui/icons-material/Check'
import Close from '@mui/icons-material/Close'
import QuestionMark from '@mui/icons-material/QuestionMark'
import { Chip, type ChipProps } from '@mui/material'
import { useTranslation } from 'react-i18next'
import type { RsvpStatus } from '@/contract/calendar'

/**
 * The Record type requires an entry for each status, so adding one to the contract fails to
 * compile until it has a look here.
 */
const looks: Record<RsvpStatus, Pick<ChipProps, 'color' | 'icon'>> = {
  ATTENDING: { color: 'success', icon: <Check /> },
  INVITED: { color: 'default' },
  MAYBE: { color: 'warning', icon: <QuestionMark /> },
  DECLINED: { color: 'error', icon: <Close /> },
}

/** A participant's answer. */
export function AnswerChip({ status }: { status: RsvpStatus }) {
  const { t } = useTranslation('calendar')
  return (
    <Chip size="small" variant="outlined" label={t(`rsvpStatus.${status}`)} {...looks[status]} />
  )
}
