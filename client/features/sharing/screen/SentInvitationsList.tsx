/*
 * Shows sent invitations as cards and lets the user withdraw those still pending. The button asks
 * first through useDeletion, and the confirmed removal dispatches cancelInvitation with the id.
 */
import { Box, Button } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { cancelInvitation } from '@/client/state/sharingActions'
import { useAppDispatch } from '@/client/state/store'
import { run } from '@/client/state/useServerAction'
import { cardGrid } from '@/client/ui/tables/cardGrid'
import { useDeletion } from '@/client/ui/dialogs/useDeletion'
import type { SharingInvitation } from '@/contract/sharing'
import { InvitationCard } from './InvitationCard'

/**
 * Any status besides these two is shown as 'error' through the `??` below. Partial makes the type
 * admit that a lookup can be undefined.
 */
const colours: Partial<Record<string, 'warning' | 'success'>> = {
  PENDING: 'warning',
  ACCEPTED: 'success',
}

export function SentInvitationsList({ invitations }: { invitations: SharingInvitation[] }) {
  const { t } = useTranslation('dataSharing')
  const dispatch = useAppDispatch()
  const withdrawal = useDeletion<SharingInvitation>({
    remove: (id) => run(dispatch, cancelInvitation(id)),
    title: t('invitations.withdraw', 'Withdraw Invitation'),
    // Names the recipient in the question, or gives the email if there is no name.
    nameOf: ({ recipient }) => recipient.name || recipient.email,
    message: () =>
      t('invitations.confirmCancel', 'Are you sure you want to cancel this invitation?'),
    confirm: t('invitations.withdraw', 'Withdraw Invitation'),
    deleted: t('status.cancelled', 'Cancelled'),
    failed: t('failed.cancelInvitation', 'Failed to cancel invitation'),
  })
  // For an invitation that is not pending, `actions` is false, which React renders as nothing. One
  // question after the cards serves the whole list, as `ask` receives the invitation concerned.
  return (
    <Box sx={cardGrid}>
      {invitations.map((invitation) => (
        <InvitationCard
          key={invitation.id}
          invitation={invitation}
          person={invitation.recipient}
          dateLabel={t('invitations.sentOn', 'Sent on')}
          statusColor={colours[invitation.status] ?? 'error'}
          actions={
            invitation.status === 'PENDING' && (
              <Button color="error" onClick={() => withdrawal.ask(invitation)}>
                {t('invitations.cancel', 'Cancel')}
              </Button>
            )
          }
        />
      ))}
      {withdrawal.question}
    </Box>
  )
}
