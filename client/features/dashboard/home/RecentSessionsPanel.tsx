/*
 * Lists the rider's latest sessions, each row linking to its session, and offers a way to add
 * another. One query feeds both the list and the choice of where the add link goes: in the panel's
 * head on wide screens that have sessions to show, otherwise as a button below the list. The rows
 * get their session as a prop and load nothing themselves.
 */
import Timer from '@mui/icons-material/TimerOutlined'
import { Box, Button, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Link } from 'react-router'
import { SessionBadge } from '@/client/features/sessions/SessionBadge'
import { useSessions } from '@/client/features/sessions/sessionService'
import { SessionTypeChip } from '@/client/features/sessions/SessionTypeChip'
import { Loaded } from '@/client/ui/loading/Loaded'
import { Panel } from '@/client/ui/screen/Panel'
import { PanelRow } from '@/client/ui/screen/PanelRow'
import { useIsPhone } from '@/client/ui/theme/breakpoints'
import { formatLapTime } from '@/client/ui/formats/unitFormatters'
import type { Session } from '@/contract/sessions'
import { latestSessions } from '../dashboardReads'
import { HeadLink } from './HeadLink'
import { NothingHere } from './NothingHere'
import { RowsSkeleton } from './RowsSkeleton'

export function RecentSessionsPanel() {
  const { t } = useTranslation('dashboard')
  const isPhone = useIsPhone()
  const reads = useSessions(latestSessions)
  // False while loading as well as for an empty list, so the head link appears only once there are
  // rows. The button below also checks reads.data, which keeps it from flashing up during loading
  // on a wide screen.
  const hasSessions = !!reads.data?.length
  // The head link and the button share this label. Their conditions exclude each other, so the two
  // never show together.
  const add = `+ ${t('addSessionButton', 'Add New Session')}`
  return (
    <Panel
      title={t('recentSessions.title', 'Recent Sessions')}
      action={
        <Box sx={{ display: 'flex', gap: 2.5 }}>
          {!isPhone && hasSessions && <HeadLink to="/sessions/new">{add}</HeadLink>}
          <HeadLink isPlain to="/sessions">
            {t('recentSessions.viewAllButton', 'View All')}
          </HeadLink>
        </Box>
      }
    >
      <Loaded
        reads={reads}
        failure={t('common:error.loadingData', 'Error loading data. Please try again later.')}
        skeleton={<RowsSkeleton rows={3} />}
      >
        {(sessions) =>
          sessions.length > 0 ? (
            sessions.map((session) => <RecentSession key={session.id} session={session} />)
          ) : (
            <NothingHere icon={<Timer />}>
              {t('recentSessions.emptyState', 'No recent sessions')}
            </NothingHere>
          )
        }
      </Loaded>
      {(isPhone || !hasSessions) && reads.data && (
        <Box sx={{ mt: 2, textAlign: 'center' }}>
          <Button component={Link} to="/sessions/new" variant="outlined" fullWidth={isPhone}>
            {add}
          </Button>
        </Box>
      )}
    </Panel>
  )
}

function RecentSession({ session }: { session: Session }) {
  const { t, i18n } = useTranslation('dashboard')
  // A session may lack a setup, hence the optional access below, but its track object must be
  // present. An empty name of either one reads as "Not available".
  const { id, type, track, setup, bestLapTime, numberOfLaps } = session
  const unknown = t('common:value.notAvailable', 'Not available')
  const best =
    t('recentSessions.bestLapPrefix', 'Best: ') + formatLapTime(bestLapTime, i18n.language)
  return (
    <PanelRow
      to={`/sessions/${id}`}
      icon={<SessionBadge type={type} />}
      name={track.name || unknown}
      facts={`${setup?.name || unknown} · ${best}`}
      isStacked
    >
      <Box sx={end}>
        <SessionTypeChip type={type} />
        <Typography className="num" sx={{ minWidth: { sm: 56 }, fontWeight: { sm: 500 } }}>
          {t('recentSessions.lapsSuffix', '{{count}} laps', { count: numberOfLaps })}
        </Typography>
      </Box>
    </PanelRow>
  )
}

/**
 * On phones the chip stands above the lap count, both at the right edge; from sm up they share a
 * line. The block does not shrink, so a long track name has to give way instead.
 */
const end = {
  display: 'flex',
  flexDirection: { xs: 'column', sm: 'row' },
  alignItems: { xs: 'end', sm: 'center' },
  flexShrink: 0,
  columnGap: 1,
  textAlign: 'right',
}
