/*
 * Shows one invitation as a card with its type, status and day, for received and sent lists alike.
 * The caller decides which person to name, what the date is called, how the status is coloured and
 * which buttons appear.
 */
import { Chip, type ChipProps, Stack, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { formatDay } from '@/client/ui/formats/calendarDay'
import { MobileCard } from '@/client/ui/tables/MobileCard'
import type { SharingInvitation } from '@/contract/sharing'

type Props = {
  invitation: SharingInvitation
  /** The sender or recipient. */
  person: { name: string; email: string }
  /** "Received on", "Sent on". */
  dateLabel: string
  statusColor: ChipProps['color']
  actions?: ReactNode
}

/**
 * A person without a name gets the email as title, and the subtitle stays empty instead of
 * repeating it.
 */
export function InvitationCard({ invitation, person, dateLabel, ...props }: Props) {
  const { t, i18n } = useTranslation('dataSharing')
  // Type and status become translation keys in lower case: PENDING reads `status.pending`. These
  // lookups have no default text, so a new value needs its translation.
  const { type, status, createdAt } = invitation
  return (
    <MobileCard
      title={person.name || person.email}
      subtitle={person.name && person.email}
      actions={props.actions}
    >
      <Stack direction="row" sx={facts}>
        <Typography color="textSecondary">{t('invitations.type', 'Type')}:</Typography>
        <Chip label={t(`invitations.types.${type.toLowerCase()}`)} />
        <Typography color="textSecondary">{t('invitations.status', 'Status')}:</Typography>
        <Chip color={props.statusColor} label={t(`status.${status.toLowerCase()}`)} />
      </Stack>
      <Typography color="textSecondary" sx={{ mt: 1 }}>
        {dateLabel}: {formatDay(createdAt, i18n.language)}
      </Typography>
    </MobileCard>
  )
}

const facts = { flexWrap: 'wrap', alignItems: 'center', gap: 1 }
