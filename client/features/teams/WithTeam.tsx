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
  /** Stands below the title for somebody without a team. */
  intro?: string
  /** What somebody without a team reads in place of the screen. */
  without?: ReactNode
  children: (team: Team) => ReactNode
}

/** A screen of the reader's team, which may still be on its way, or not exist. */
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

/** What cannot be done without a team, and the way to one. */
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
