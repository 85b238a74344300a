/*
 * Shows the sessions ridden at one track, or an invitation to record the first one. Both views
 * offer the same way to a new session, with the track preselected in the address. The list is
 * passed on to SessionTable as it came, so the caller is responsible for its order.
 */
import Add from '@mui/icons-material/Add'
import Timer from '@mui/icons-material/TimerOutlined'
import { Button, Stack, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Link, useNavigate } from 'react-router'
import { EmptyState } from '@/client/ui/loading/EmptyState'
import type { Session } from '@/contract/sessions'
import { SessionTable } from './SessionTable'

type Props = { trackId: string; sessions: Session[] }

/** The sessions at the track, newest first. */
export function TrackSessionsTab({ trackId, sessions }: Props) {
  const { t } = useTranslation('tracks')
  const navigate = useNavigate()
  const addSession = t('sessions:list.button.add', 'Add New Session')
  // The track goes into the query, while returnTo goes into the navigation state and stays out of
  // the address. The link and the navigate call below must both pass that state.
  const toNewSession = `/sessions/new?trackId=${trackId}`
  const state = { returnTo: `/tracks/${trackId}` }

  // The early return also means that the count below is at least 1.
  if (sessions.length === 0)
    return (
      <EmptyState
        icon={<Timer />}
        title={t('detail.sessionsTab.empty', 'No sessions recorded at this track yet.')}
        actionLabel={addSession}
        onAction={() => void navigate(toNewSession, { state })}
      />
    )
  return (
    <>
      <Stack direction="row" sx={{ alignItems: 'center', justifyContent: 'space-between', mb: 1 }}>
        <Typography color="textSecondary">
          {t('detail.sessionsTab.count', '{{count}} sessions', { count: sessions.length })}
        </Typography>
        <Button
          component={Link}
          to={toNewSession}
          state={state}
          variant="outlined"
          startIcon={<Add />}
        >
          {addSession}
        </Button>
      </Stack>
      <SessionTable sessions={sessions} />
    </>
  )
}
