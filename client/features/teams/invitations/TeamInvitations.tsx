/*
 * Loads the user's received invitations once on mount and shows them whether or not the user has a
 * team. The fetched list lands in the store's `team` slice, and `Received` reads it back from
 * there, so no list is passed down as a prop. `WithTeam` picks the branch: a notice for users
 * without a team, or a page with the team's name and, for those who may manage it, the sent
 * invitations above the received ones.
 */
import { useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { useAppDispatch, useAppSelector } from '@/client/state/store'
import { fetchUserInvitations } from '@/client/state/teamSlice'
import { useTeam } from '@/client/state/useTeam'
import { PageHeader } from '@/client/ui/screen/PageHeader'
import { Panel } from '@/client/ui/screen/Panel'
import { UserInvitationsList } from '../UserInvitationsList'
import { NoTeam, WithTeam } from '../WithTeam'
import { SentTeamInvitationsList } from './SentTeamInvitationsList'

/** Received invitations and, for managers, those sent by the team. */
export default function TeamInvitations() {
  const { t } = useTranslation('teams')
  const title = t('invitations.title', 'Team Invitations')
  const dispatch = useAppDispatch()
  // Dispatched above `WithTeam`, so both branches get the data. `void` drops the dispatch result,
  // because an effect may return nothing but a cleanup function.
  useEffect(() => void dispatch(fetchUserInvitations()), [dispatch])
  return (
    <WithTeam title={title} without={<WithoutTeam />}>
      {({ name }) => <Invitations title={title} team={name} />}
    </WithTeam>
  )
}

/** Users without a team can accept an invitation here. */
function WithoutTeam() {
  const { t } = useTranslation('team')
  // Selecting a boolean re-renders this component when the list turns empty or non-empty, not on
  // each change to it. With zero invitations, also before the first fetch has finished, the notice
  // stands alone.
  const hasInvitations = useAppSelector(({ team }) => team.userInvitations.length > 0)
  return (
    <>
      <NoTeam sx={{ mb: 2 }}>{t('noTeam.title', "You're not part of a team yet")}</NoTeam>
      {hasInvitations && <Received />}
    </>
  )
}

function Invitations({ title, team }: { title: string; team: string }) {
  const { t } = useTranslation('teams')
  const { canManageTeam } = useTeam()
  return (
    <>
      <PageHeader title={title} subtitle={team} />
      {canManageTeam && (
        <Panel title={t('invitations.sent', 'Sent Invitations')} sx={{ mb: 2 }}>
          <SentTeamInvitationsList />
        </Panel>
      )}
      <Received />
    </>
  )
}

function Received() {
  const { t } = useTranslation('teams')
  const { userInvitations, userInvitationsLoading } = useAppSelector(({ team }) => team)
  return (
    <Panel title={t('invitations.received', 'Received Invitations')}>
      <UserInvitationsList
        invitations={userInvitations}
        // keeps the previous list visible during a refetch
        loading={userInvitationsLoading && userInvitations.length === 0}
      />
    </Panel>
  )
}
