/*
 * Shows pending team invitations in an info alert, or nothing if there is no reason to. It reads
 * the invitations from the team state in the store and passes them to UserInvitationsList, which
 * handles the answers.
 */
import { Alert, AlertTitle } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useLocation } from 'react-router'
import { selectUser } from '@/client/api/authSlice'
import { useFeatureFlag } from '@/client/state/featureFlags'
import { useAppSelector } from '@/client/state/store'
import { useTeam } from '@/client/state/useTeam'
import { UserInvitationsList } from './UserInvitationsList'

/** Shows a team invitation on every screen. */
export function TeamInvitationBanner() {
  const { t } = useTranslation('team')
  const user = useAppSelector(selectUser)
  const { userInvitations, userInvitationsLoading, error } = useAppSelector((state) => state.team)
  const { hasTeam } = useTeam()
  const isOn = useFeatureFlag('TEAM_MANAGEMENT')
  // Tolerates null entries and drops those without an id, so they alone can't make the banner
  // appear.
  const invitations = userInvitations.filter((invitation) => invitation?.id)
  const isOnPage = useLocation().pathname === '/team/invitations' // that page lists all invitations
  // Stays below all the hooks, which have to run on every render even if nothing is shown.
  if (!user || !isOn || error || isOnPage || invitations.length === 0) return null

  // The text urging the user to accept is left out for those who have a team, as the list tells
  // them why they can't.
  return (
    <Alert
      severity="info"
      sx={{ mb: 2, alignItems: 'flex-start', '& .MuiAlert-message': { flex: 1 } }}
    >
      <AlertTitle>{t('pendingTeamInvitations', 'You have pending team invitations')}</AlertTitle>
      {!hasTeam &&
        t(
          'teamInvitationMessage',
          "You've been invited to join a team. Accept an invitation to access team features and collaborate with other riders and mechanics.",
        )}
      <UserInvitationsList invitations={invitations} loading={userInvitationsLoading} />
    </Alert>
  )
}
