/*
 * Puts together the page of one recording and owns the state its panels share: the selected lap,
 * the cursor and the lap of another recording to compare with. The selected lap determines the
 * points that go to the racing line and the lap comparison, and the shared cursor links the two.
 * The lap comparison needs a selected lap and a loaded other lap; the session comparison needs
 * only the other session, so it stays when all laps are shown.
 */
import { Box, Stack } from '@mui/material'
import { useMemo, useState } from 'react'
import type { TelemetrySession } from '@/contract/telemetry'
import { CornerAnalysisPanel } from '../analysis/CornerAnalysisPanel'
import { CornerSetupPrompt } from '../analysis/CornerSetupPrompt'
import { SectorSplitsTable } from '../analysis/SectorSplitsTable'
import { TopIssuesPanel } from '../analysis/TopIssuesPanel'
import { CompareButton } from '../comparison/CompareButton'
import { LapComparisonPanel } from '../comparison/LapComparisonPanel'
import { SessionCompareCard } from '../comparison/SessionCompareCard'
import { useComparedLap } from '../comparison/useComparedLap'
import { newCursor } from '../racingLine/cursor'
import { pointsOfLap } from '../racingLine/lapPoints'
import { RacingLinePanel } from '../racingLine/RacingLinePanel'
import { LapTimesPanel } from './LapTimesPanel'
import { RecordingFacts } from './RecordingFacts'
import { RecordingFigures } from './RecordingFigures'

/**
 * Map, charts and analysis of a recording. Starts with the best lap, because all laps at once are
 * hard to read.
 */
export function RecordingDetailView({ session }: { session: TelemetrySession }) {
  const { laps, fusedTrajectory } = session
  // Passes the function itself, so React calls it once on mount and the same cursor object is kept
  // for later renders.
  const [cursor] = useState(newCursor)
  // Undefined stands for all laps, and a null best lap is turned into it. The initial value is
  // read on mount only.
  const [lapNumber, setLapNumber] = useState(session.bestLapNumber ?? undefined)
  const lap = laps.find((candidate) => candidate.lapNumber === lapNumber)
  // Without a matching lap the whole trajectory is used. The memo keeps the same array while the
  // cursor or the comparison changes, so panels do not get new points for nothing.
  const points = useMemo(
    () => (lap ? pointsOfLap(fusedTrajectory, lap) : fusedTrajectory),
    [fusedTrajectory, lap],
  )
  const compared = useComparedLap()

  // The cursor is cleared first because its distance belongs to the lap being left and would point
  // to an unrelated place on the next one.
  function choose(next: number | undefined) {
    cursor.set(undefined)
    setLapNumber(next)
  }
  return (
    <>
      <RecordingFigures session={session} />
      <Stack sx={{ gap: 1.5 }}>
        <RacingLinePanel
          session={session}
          points={points}
          lapNumber={lapNumber}
          onLap={choose}
          compared={compared.lap}
          cursor={cursor}
          action={lap && <CompareButton session={session} compared={compared} />}
        />
        {lap && compared.session && compared.lap && (
          <LapComparisonPanel
            own={{ lap, points, corners: session.corners }}
            other={{ ...compared.lap, session: compared.session }}
            cursor={cursor}
          />
        )}
        {compared.session && <SessionCompareCard id={session.id} otherId={compared.session.id} />}
        <Corners session={session} />
        <Box sx={pair}>
          <SectorSplitsTable laps={laps} bestLapNumber={session.bestLapNumber} />
          {laps.length > 0 && <LapTimesPanel session={session} />}
        </Box>
        <RecordingFacts session={session} />
      </Stack>
    </>
  )
}

/**
 * Two columns from a little over 920px, otherwise one. The inner min() lets a column shrink with a
 * container narrower than 460px, where a fixed minimum would overflow.
 */
const pair = {
  display: 'grid',
  alignItems: 'start',
  gap: 1.5,
  gridTemplateColumns: 'repeat(auto-fit, minmax(min(100%, 460px), 1fr))',
}

/** Corner analysis, or a link to mark the corners of the track. */
function Corners({ session }: { session: TelemetrySession }) {
  const { trackId, track, laps, geometrySource } = session
  // Comes first because both the setup prompt and the analysis are about a known track; past this
  // line trackId is a value the prompt can use.
  if (!trackId) return null
  if (geometrySource === 'auto_detected_fallback')
    return <CornerSetupPrompt trackId={trackId} trackName={track?.name} />
  // With automatically detected corners the prompt has replaced the analysis by now, so these
  // panels appear for other geometry sources, and only if there are laps.
  return (
    laps.length > 0 && (
      <>
        <TopIssuesPanel sessionId={session.id} />
        <CornerAnalysisPanel session={session} />
      </>
    )
  )
}
