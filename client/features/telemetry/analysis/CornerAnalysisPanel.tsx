/*
 * Switches one panel between two views of a session's corners. The figures per session come from
 * the session object that is passed in, whereas the breakdown by lap gets only the id and reads
 * its own data. That read starts when the view is first chosen, since the grid isn't mounted
 * before.
 */
import { ToggleButton, ToggleButtonGroup } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Panel } from '@/client/ui/screen/Panel'
import type { TelemetrySession } from '@/contract/telemetry'
import { CornerFactsGrid } from './CornerFactsGrid'
import { CornerTable } from './CornerTable'

type View = 'aggregate' | 'per-lap'

/** Corners of the best lap, or the duration of each corner in every lap. */
export function CornerAnalysisPanel({ session }: { session: TelemetrySession }) {
  const { t } = useTranslation('telemetry')
  // A click on the button already selected gives null, which is ignored so that one view stays
  // chosen.
  const [view, setView] = useState<View>('aggregate')
  return (
    <Panel
      title={t('cornerAnalysis', 'Corner Analysis')}
      action={
        <ToggleButtonGroup
          exclusive
          value={view}
          aria-label="View"
          onChange={(_event, next: View | null) => next && setView(next)}
        >
          <ToggleButton value="aggregate">Aggregate per session</ToggleButton>
          <ToggleButton value="per-lap">Per-lap breakdown</ToggleButton>
        </ToggleButtonGroup>
      }
    >
      {view === 'aggregate' ? (
        <CornerTable corners={session.corners} />
      ) : (
        <CornerFactsGrid sessionId={session.id} />
      )}
    </Panel>
  )
}
