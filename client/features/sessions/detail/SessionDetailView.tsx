/*
 * Arranges a session as key figures, tabs and a button line for sharing. Laps are flagged once
 * here, and the table and both charts share the result, while the consistency analysis gets the
 * raw lap times. The list of tabs is rebuilt on each render from the screen width and the number
 * of laps, and the chosen name is then looked up in it. Asking the coach and sharing are offered
 * only for sessions without a `rider`.
 */
import { Box, Skeleton, Stack, Tab, Tabs, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Panel } from '@/client/ui/screen/Panel'
import { useIsNarrow } from '@/client/ui/theme/breakpoints'
import { useTab } from '@/client/ui/screen/useTab'
import type { SessionRecord } from '@/contract/sessions'
import { ConsistencyAnalysis } from '../consistency/ConsistencyAnalysis'
import { AskCoach } from './AskCoach'
import { flagLaps } from './flagLaps'
import { LapProgression } from './LapProgression'
import { LapsPanel } from './LapsPanel'
import { PartsPanel } from './PartsPanel'
import { SessionFigures } from './SessionFigures'
import { SetupPanel } from './SetupPanel'
import { ShareSession } from './ShareSession'
import { TiresPanel } from './TiresPanel'

/**
 * The content of a session. Wide screens show the equipment beside the laps, narrow ones in its own
 * tab.
 */
export function SessionDetailView({ session }: { session: SessionRecord }) {
  const { t } = useTranslation('sessions')
  const isNarrow = useIsNarrow()
  const laps = flagLaps(session.lapTimes)
  // A narrow screen with laps has three tabs, the overview first; a wide one has two. Without laps
  // the analytics go, which leaves a wide screen with the lap times alone and hence no tab bar.
  const tabs = [
    ...(isNarrow
      ? [{ name: t('detail.tab.overview', 'Overview'), content: <Overview session={session} /> }]
      : []),
    { name: t('detail.tab.lapTimes', 'Lap Times'), content: <LapsPanel laps={laps} /> },
    ...(laps.length > 0
      ? [
          {
            name: t('detail.tab.analytics', 'Analytics'),
            content: (
              <Stack sx={{ gap: 2 }}>
                {!session.rider && <AskCoach sessionId={session.id} />}
                <LapProgression laps={laps} stats={session.lapStats} />
                <ConsistencyAnalysis lapTimes={session.lapTimes} session={session} />
              </Stack>
            ),
          },
        ]
      : []),
  ]
  const [chosen, setChosen] = useTab<string>('')
  // Tabs are told apart by their translated names, so a choice can stop matching, for example when
  // the overview tab goes as the window widens. The first tab then steps in. It exists in every
  // case, since the lap times are added unconditionally.
  const shown = tabs.find(({ name }) => name === chosen) ?? tabs[0]!
  return (
    <>
      <SessionFigures session={session} />
      {tabs.length > 1 && (
        <Tabs
          value={shown.name}
          onChange={(_event, next: string) => setChosen(next)}
          variant={isNarrow ? 'fullWidth' : 'standard'}
          aria-label={t('detail.title', 'Session Details')}
          sx={{ mb: 2 }}
        >
          {tabs.map(({ name }) => (
            <Tab key={name} value={name} label={name} />
          ))}
        </Tabs>
      )}
      {isNarrow ? (
        shown.content
      ) : (
        <Box sx={columns}>
          {shown.content}
          <Overview session={session} />
        </Box>
      )}
      {!session.rider && <ShareSession session={session} />}
    </>
  )
}

/**
 * The zero minimum lets both columns shrink below the width of their content; with a plain `2fr`,
 * a wide table could push the grid past the page.
 */
const columns = {
  display: 'grid',
  alignItems: 'start',
  gap: 2,
  gridTemplateColumns: 'minmax(0, 2fr) minmax(0, 1fr)',
}

/**
 * Takes the place of the content while the session loads; `aria-busy` tells assistive technology
 * that it is not final.
 */
export const DetailSkeleton = () => (
  <Stack sx={{ gap: 2 }} aria-busy="true">
    <Skeleton variant="rounded" height={110} />
    <Skeleton variant="rounded" height={420} />
  </Stack>
)

/** Equipment and notes. */
function Overview({ session }: { session: SessionRecord }) {
  // Notes keep their line breaks, and overlong words are broken to stay within the panel.
  const { t } = useTranslation('sessions')
  return (
    <Stack sx={{ gap: 2 }}>
      <TiresPanel session={session} />
      <SetupPanel setup={session.setup} />
      <Panel title={t('detail.labelNotes', 'Notes')}>
        {session.notes ? (
          <Typography sx={{ whiteSpace: 'pre-wrap', overflowWrap: 'anywhere' }}>
            {session.notes}
          </Typography>
        ) : (
          <Typography color="textSecondary">
            {t('detail.notesEmpty', 'No additional notes')}
          </Typography>
        )}
      </Panel>
      {session.sparePartUsages.length > 0 && <PartsPanel usages={session.sparePartUsages} />}
    </Stack>
  )
}
