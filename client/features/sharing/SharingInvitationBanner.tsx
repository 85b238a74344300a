import { Alert, AlertTitle } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useLocation } from 'react-router'
import { lazyComponent } from '@/client/ui/loading/lazyComponent'
import { useReceivedInvitations } from './sharingLists'

/** Lazy-loaded, since few users have an invitation, and the page layout must load fast. */
const ReceivedInvitationsList = lazyComponent(
  async () => (await import('./screen/ReceivedInvitationsList')).ReceivedInvitationsList,
)

const homes = ['/dashboard', '/mechanic/dashboard']

/**
 * Shows open invitations, on the home screen only: other screens need the space in the pit lane.
 */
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
