import { Alert, type AlertProps, Button } from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Link } from 'react-router'
import { useAppDispatch } from '@/client/state/store'
import { fetchTeam } from '@/client/state/teamSlice'
import { useTeam } from '@/client/state/useTeam'
import { ErrorAlert } from '@/client/ui/loading/ErrorAlert'
import { LoadingState } from '@/client/ui/loading/LoadingState'
import { PageHeader } from '@/client/ui/screen/PageHeader'
import type { Team } from '@/contract/teams'
import { useFreshTeam } from './useFreshTeam'

type Props = {
  title: string
  /** Shown below the title if the user has no team. */
  intro?: string
  /** Replaces the default content for users without a team. */
  without?: ReactNode
  children: (team: Team) => ReactNode
}

/**
 * Renders its children with the user's team, and handles loading, errors and users without a team.
 */
export function WithTeam({ title, intro, without, children }: Props) {
  const { t } = useTranslation('team')
  const dispatch = useAppDispatch()
  const { team, apiStatus, apiError } = useTeam()
  useFreshTeam()
  if (team) return children(team)
  return (
    <>
      <PageHeader title={title} subtitle={apiStatus === 'not-found' ? intro : undefined} />
      {apiStatus === 'loading' ? (
        <LoadingState />
      ) : apiError ? (
        <ErrorAlert error={apiError} onRetry={() => dispatch(fetchTeam())} />
      ) : (
        (without ?? <NoTeam>{t('noTeam.title', "You're not part of a team yet")}</NoTeam>)
      )}
    </>
  )
}

/** Explains that a team is needed, with a link to create one. */
export function NoTeam(props: Pick<AlertProps, 'severity' | 'sx' | 'children'>) {
  const { t } = useTranslation('team')
  return (
    <Alert
      severity="info"
      action={
        <Button component={Link} to="/team">
          {t('pageTitle', 'Team Management')}
        </Button>
      }
      {...props}
    />
  )
}
