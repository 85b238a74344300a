/*
 * Lets the user choose the scoring and the laps that count, and reports which laps were left out.
 * It keeps no state: a control sends its changed field through onChange, and the new options and
 * result come back as props. LeftOut looks up the indices of the result in the lap times, so both
 * must stem from the same list.
 */
import { Alert, Box, Chip, FormControlLabel, Switch } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Panel } from '@/client/ui/screen/Panel'
import { ToggleChoice } from '@/client/ui/forms/ToggleChoice'
import type { ConsistencyOptions, SessionKind } from '@/contract/consistency'
import type { ConsistencyResult } from './computeConsistency'
import { useSessionWords } from './useSessionWords'

type Props = {
  /**
   * Used only for the words and the colour of the chip.
   */
  session: SessionKind
  /**
   * All laps in their original order, including the excluded ones, because the indices in the
   * result refer to this list.
   */
  lapTimes: number[]
  options: ConsistencyOptions
  /**
   * Receives only the changed field; the caller has to merge it with the other options.
   */
  onChange: (change: Partial<ConsistencyOptions>) => void
  /** Undefined if too few laps are left; then the user can include some again. */
  result?: ConsistencyResult
}

/** Comparison mode, and the laps to exclude. */
export function OptionsPanel({ session, lapTimes, options, onChange, result }: Props) {
  const { t } = useTranslation('analytics')
  const { type, condition } = useSessionWords(session)
  return (
    <Panel>
      <Box sx={line}>
        <Chip label={`${type} - ${condition}`} color={session.isWet ? 'info' : 'default'} />
        <ToggleChoice
          label={t('consistency.filter.scoring', 'Scoring')}
          value={options.comparisonMode}
          onChange={(comparisonMode) => onChange({ comparisonMode })}
          choices={{
            contextual: t('consistency.contextual', 'Contextual'),
            absolute: t('consistency.absolute', 'Absolute'),
          }}
        />
        <ToggleChoice
          label={t('consistency.outlierHandling', 'Outlier Handling')}
          value={options.outlierHandling}
          onChange={(outlierHandling) => onChange({ outlierHandling })}
          choices={{
            include: t('consistency.outlierModes.include', 'Include All'),
            exclude: t('consistency.outlierModes.exclude', 'Auto-Exclude'),
          }}
        />
        <FormControlLabel
          label={t('consistency.excludeFirstLast', 'Exclude first/last laps (out/in laps)')}
          control={
            <Switch
              checked={options.excludeFirstLast}
              onChange={(_event, excludeFirstLast) => onChange({ excludeFirstLast })}
            />
          }
        />
      </Box>
      {result && result.excludedIndices.length > 0 && (
        <LeftOut result={result} lapTimes={lapTimes} />
      )}
    </Panel>
  )
}

/** Lists the excluded laps with the reason. */
function LeftOut({ result, lapTimes }: { result: ConsistencyResult; lapTimes: number[] }) {
  const { t } = useTranslation('analytics')
  // Indices count from 0, while the laps shown count from 1.
  const { outLapIndex, inLapIndex, excludedIndices, outlierIndices } = result
  // Compared with undefined because 0 is the valid index of the first lap. A detected lap must
  // also be in excludedIndices, so one that still counts is not listed.
  const isOut = (index?: number): index is number =>
    index !== undefined && excludedIndices.includes(index)
  // How much slower than the mean a lap was, in whole percent. A lap of 120_000 against a mean of
  // 95_125 is 1.2615 times as long, which gives 26.
  const percent = (index: number) => Math.round(100 * (lapTimes[index]! / result.mean - 1))
  // The out lap is the first one, so its number is fixed in the text. The in lap is the last, so
  // lapCount is its number: index 5 of six laps is shown as lap 6.
  return (
    <Alert severity="info" sx={{ mt: 2 }}>
      {t('consistency.analyzingSubset', 'Analyzing {{included}} of {{total}} laps', {
        included: result.includedCount,
        total: result.lapCount,
      })}
      <Box component="ul" sx={{ m: 0, pl: 2.5 }}>
        {isOut(outLapIndex) && (
          <li>
            {t('consistency.outLapExcluded', 'Lap 1 excluded (out lap - {{percent}}% slower)', {
              percent: percent(outLapIndex),
            })}
          </li>
        )}
        {isOut(inLapIndex) && (
          <li>
            {t('consistency.inLapExcluded', 'Lap {{lap}} excluded (in lap - {{percent}}% slower)', {
              lap: result.lapCount,
              percent: percent(inLapIndex),
            })}
          </li>
        )}
        {outlierIndices.length > 0 && (
          <li>
            {t('consistency.outliersExcluded', '{{count}} outlier(s) excluded', {
              count: outlierIndices.length,
            })}
          </li>
        )}
      </Box>
    </Alert>
  )
}

/**
 * The controls wrap onto further lines when space is short, and rowGap keeps those lines apart.
 */
const line = { display: 'flex', flexWrap: 'wrap', alignItems: 'center', columnGap: 3, rowGap: 1.5 }
