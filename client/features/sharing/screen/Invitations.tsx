/*
 * Lists received and sent invitations in two sections, with an invite button on top for mechanics.
 * The queries come from the parent; here they are narrowed to the type that fits the user's role
 * and passed to Group. Each Group has its own Loaded, so one list can fail while the other stays
 * usable.
 */
import PersonAdd from '@mui/icons-material/PersonAdd'
import { Box, Button, Chip, Typography } from '@mui/material'
import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { selectUser } from '@/client/api/authSlice'
import { useAppSelector } from '@/client/state/store'
import { Loaded } from '@/client/ui/loading/Loaded'
import type { QueryState } from '@/client/ui/loading/queryState'
import type { SharingInvitation } from '@/contract/sharing'
import { InviteRiderDialog } from '../riders/InviteRiderDialog'
import { ReceivedInvitationsList } from './ReceivedInvitationsList'
import { SentInvitationsList } from './SentInvitationsList'

type Props = Record<'received' | 'sent', QueryState<SharingInvitation[]>>

/** Received and sent invitations. Both riders and mechanics can invite the other. */
export function Invitations({ received, sent }: Props) {
  const { t } = useTranslation('dataSharing')
  const isMechanic = useAppSelector(selectUser)?.role === 'MECHANIC'
  // Narrows the data and copies the rest of the query, so loading and error state still reach
  // Loaded. Data that has not arrived stays undefined and is not mistaken for an empty list.
  const ofType = (reads: Props['sent'], wanted: SharingInvitation['type']) => ({
    ...reads,
    data: reads.data?.filter(({ type }) => type === wanted),
  })
  // Named after the invited side. A mechanic therefore receives RIDER_TO_MECHANIC and sends
  // MECHANIC_TO_RIDER; for a rider the two are swapped.
  const [toMechanics, toRiders] = ['RIDER_TO_MECHANIC', 'MECHANIC_TO_RIDER'] as const
  return (
    <>
      {isMechanic && <InviteRider />}
      <Group
        title={t('dashboard.receivedInvitations', 'Received Invitations')}
        none={t('dashboard.noReceivedInvitations', 'No received invitations')}
        failure={t('failed.fetchReceivedInvitations', 'Failed to fetch received invitations')}
        reads={ofType(received, isMechanic ? toMechanics : toRiders)}
      >
        {(invitations) => <ReceivedInvitationsList invitations={invitations} />}
      </Group>
      <Group
        title={t('dashboard.sentInvitations', 'Sent Invitations')}
        none={t('dashboard.noSentInvitations', 'No sent invitations')}
        failure={t('failed.fetchSentInvitations', 'Failed to fetch sent invitations')}
        reads={ofType(sent, isMechanic ? toRiders : toMechanics)}
      >
        {(invitations) => <SentInvitationsList invitations={invitations} />}
      </Group>
    </>
  )
}

/**
 * Keeps the dialog's open state next to its button, so opening it does not render the two lists
 * again.
 */
function InviteRider() {
  const { t } = useTranslation('dataSharing')
  const [isOpen, setOpen] = useState(false)
  return (
    <Box sx={{ display: 'flex', justifyContent: 'flex-end', mb: 2 }}>
      <Button
        variant="contained"
        startIcon={<PersonAdd />}
        onClick={() => setOpen(true)}
        sx={{ width: { xs: '100%', sm: 'auto' } }}
      >
        {t('invite.inviteRider', 'Invite Rider')}
      </Button>
      <InviteRiderDialog
        open={isOpen}
        onClose={() => setOpen(false)}
        title={t('invite.dialogTitle', 'Invite a Rider')}
        description={t(
          'invite.description',
          'Send an invitation to a rider. Once they accept, they can share their motorcycle data with you.',
        )}
        placeholder={t('invite.emailPlaceholder', "Enter rider's email address")}
      />
    </Box>
  )
}

type GroupProps = {
  title: string
  none: string
  /**
   * Passed to Loaded as the text for a failed read, so the user can tell which of the two lists is
   * affected.
   */
  failure: string
  reads: QueryState<SharingInvitation[]>
  children: (invitations: SharingInvitation[]) => ReactNode
}

/**
 * Calls `children` with at least one invitation; an empty list shows the `none` text instead. The
 * `!!` before the length matters, as React would print a bare 0 in the heading. With three
 * invitations the chip reads 3, and while data is undefined there is no chip.
 */
const Group = ({ title, none, failure, reads, children }: GroupProps) => (
  <Box component="section" sx={{ mb: 3 }}>
    <Typography variant="h6" component="h2" sx={{ mb: 1 }}>
      {title} {!!reads.data?.length && <Chip label={reads.data.length} />}
    </Typography>
    <Loaded reads={reads} failure={failure}>
      {(invitations) =>
        invitations.length > 0 ? (
          children(invitations)
        ) : (
          <Typography color="textSecondary">{none}</Typography>
        )
      }
    </Loaded>
  </Box>
)
