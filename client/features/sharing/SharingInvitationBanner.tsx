import { Alert, AlertTitle } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useLocation } from 'react-router'
import { latePart } from '@/client/ui/loading/latePart'
import { useReceivedInvitations } from './sharingLists'

/** Few have an invitation, and all wait for the frame. */
const ReceivedInvitationsList = latePart(
  async () => (await import('./screen/ReceivedInvitationsList')).ReceivedInvitationsList,
)

const homes = ['/dashboard', '/mechanic/dashboard']

/** The first thing that an invited rider or mechanic sees; other screens need their room in the pit lane. */
export function SharingInvitationBanner() {
  const { t } = useTranslation('dataSharing')
  const { data: invitations = [] } = useReceivedInvitations()
  const isHome = homes.includes(useLocation().pathname)
  if (!isHome || invitations.length === 0) return null
  return (
    <Alert
      severity="info"
      icon={false}
      sx={{ mb: 2, '& .MuiAlert-message': { flex: 1, minWidth: 0 } }}
    >
      <AlertTitle>{t('invitations.pending', 'Pending Invitations')}</AlertTitle>
      <ReceivedInvitationsList invitations={invitations} />
    </Alert>
  )
}
