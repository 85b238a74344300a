/*
 * Lets the user pick a track, a motorcycle and a factor, then shows lap times grouped by that
 * factor. The choices are kept in the outer component and handed down to Result, which makes the
 * request and decides between a notice and the chart with its table. Labels for the menu, the
 * table heading and the empty notice come from the same useFactors record, so they stay in step.
 */
import { Alert } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Loaded } from '@/client/ui/loading/Loaded'
import { Panel } from '@/client/ui/screen/Panel'
import { SelectField } from '@/client/ui/forms/SelectField'
import type { CorrelationFactor } from '@/contract/analytics'
import { useCorrelation } from '../analyticsService'
import { ChartSkeleton } from '../ChartPlace'
import { TrackAndMotorcycle } from '../TrackAndMotorcycle'
import { CorrelationGroups } from './CorrelationGroups'
import { useFactors } from './useFactors'

/**
 * Compares lap times by a factor, such as tires or temperature, for one motorcycle at one track.
 */
export function CorrelationAnalysis() {
  const { t } = useTranslation('analytics')
  // Both ids share one state object, so a change of track and motorcycle arrives as a single
  // update.
  const [chosen, setChosen] = useState({ trackId: '', motorcycleId: '' })
  // Kept apart from the ids, so the factor survives a change of track or motorcycle.
  const [factor, setFactor] = useState<CorrelationFactor>('tirePressure')
  // Object.entries turns this record into the menu, so its key order is the order of the options.
  const factors = useFactors()
  return (
    <Panel title={t('correlationAnalysis.title', 'Correlation Analysis')}>
      <TrackAndMotorcycle
        value={chosen}
        onChange={setChosen}
        trackLabel={t('correlationAnalysis.selectTrack', 'Select Track')}
        trackPrompt={t('correlationAnalysis.selectTrackPrompt', 'Please select a track.')}
        more={
          <SelectField
            label={t('correlationAnalysis.selectFactor', 'Analyze By')}
            options={Object.entries(factors).map(([value, { name }]) => ({ value, label: name }))}
            value={factor}
            onChange={({ target }) => setFactor(target.value as CorrelationFactor)} // the value is one of the options
          />
        }
      >
        <Result {...chosen} factor={factor} />
      </TrackAndMotorcycle>
    </Panel>
  )
}

type ResultProps = { trackId: string; motorcycleId: string; factor: CorrelationFactor }

/**
 * A component of its own, so that the correlation is requested when Result is rendered and not by
 * the panel around it.
 */
function Result({ trackId, motorcycleId, factor }: ResultProps) {
  const { t } = useTranslation('analytics')
  const { header, noData } = useFactors()[factor]
  // The reply is one of two shapes. The check for a message has to come first, since results can
  // be read only after that shape is ruled out; an empty list then gets the factor's own notice.
  return (
    <Loaded
      reads={useCorrelation(motorcycleId, trackId, factor)}
      failure={t('common:error.loadingData', 'Error loading data. Please try again later.')}
      skeleton={<ChartSkeleton height={300} />}
    >
      {(result) =>
        'message' in result ? (
          <Alert severity="info">
            {t(
              'correlationAnalysis.notImplemented',
              'Analysis for this factor is not yet implemented.',
            )}
          </Alert>
        ) : result.results.length === 0 ? (
          <Alert severity="info">{noData}</Alert>
        ) : (
          <CorrelationGroups rows={result.results} header={header} factor={factor} />
        )
      }
    </Loaded>
  )
}
