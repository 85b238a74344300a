import PersonAdd from '@mui/icons-material/PersonAdd'
import { Box, Button, Chip, Typography } from '@mui/material'
import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { selectUser } from '@/client/api/authSlice'
import { useAppSelector } from '@/client/state/store'
import type { SharingInvitation } from '@/contract/sharing'
import { InviteRiderDialog } from '../riders/InviteRiderDialog'
import { ReceivedInvitationsList } from './ReceivedInvitationsList'
import { SentInvitationsList } from './SentInvitationsList'

type Props = { received: SharingInvitation[]; sent: SharingInvitation[] }

/** Riders are asked by mechanics and ask them; mechanics the other way round. */
export function Invitations({ received, sent }: Props) {
  const { t } = useTranslation('dataSharing')
  const isMechanic = useAppSelector(selectUser)?.role === 'MECHANIC'
  const toMe = received.filter(({ type }) => isMechanic === (type === 'RIDER_TO_MECHANIC'))
  const byMe = sent.filter(({ type }) => isMechanic === (type === 'MECHANIC_TO_RIDER'))
  return (
    <>
      {isMechanic && <InviteRider />}
      <Group
        title={t('dashboard.receivedInvitations', 'Received Invitations')}
        none={t('dashboard.noReceivedInvitations', 'No received invitations')}
        count={toMe.length}
      >
        <ReceivedInvitationsList invitations={toMe} />
      </Group>
      <Group
        title={t('dashboard.sentInvitations', 'Sent Invitations')}
        none={t('dashboard.noSentInvitations', 'No sent invitations')}
        count={byMe.length}
      >
        <SentInvitationsList invitations={byMe} />
      </Group>
    </>
  )
}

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

type GroupProps = { title: string; none: string; count: number; children: ReactNode }

const Group = ({ title, none, count, children }: GroupProps) => (
  <Box component="section" sx={{ mb: 3 }}>
    <Typography variant="h6" component="h2" sx={{ mb: 1 }}>
      {title} {count > 0 && <Chip label={count} />}
    </Typography>
    {count > 0 ? children : <Typography color="textSecondary">{none}</Typography>}
  </Box>
)
