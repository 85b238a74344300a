/*
 * Edits the optional planner settings of a strategy: double stints, weighted rotation and pit
 * windows. Values come from `strategy.optimization`, or from `none` while the strategy has no such
 * settings. Edits pass through `change`, which hands a complete optimization object to the
 * parent's `onChange`; nothing is stored here. `Option` draws a switch and shows the detailed
 * settings below it while it is on.
 */
import { Box, FormControlLabel, Switch, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import type { StrategyConfig } from '@/contract/strategyConfig'
import { EntryField } from './EntryField'
import { equalWeights } from './pitStopRules'
import { RiderWeights } from './RiderWeights'
import { StrategyPanel, type StrategyPanelProps } from './StrategyPanel'
import { wholeNumber } from './wholeNumber'

type Optimization = NonNullable<StrategyConfig['optimization']>

/**
 * Shown until the first edit and not stored before that. Switching on pit windows in a strategy
 * without settings stores this whole object with `optimizePitWindows: true`, including the 2
 * double stints.
 */
const none: Optimization = {
  allowDoubleStints: false,
  maxDoubleStintsPerRace: 2,
  useWeightedRotation: false,
  riderWeights: [],
  optimizePitWindows: false,
}
/**
 * The `otherwise` value matches `maxDoubleStintsPerRace` in `none`; keep the two equal, so that
 * the field and an untouched strategy agree on the default.
 */
const readDoubles = wholeNumber({ otherwise: 2, least: 1, most: 10 })

type Props = StrategyPanelProps & { riderIds: string[] }

export function OptimizationPanel({ strategy, onChange, riderIds }: Props) {
  const { t } = useTranslation('enduranceRaces')
  // The default applies when `optimization` is undefined, so every setting below can be read
  // without a check.
  const { optimization = none } = strategy
  // The parent merges the top level of the strategy only. Passing the changes without spreading
  // the current settings would drop the others, for example the rider weights when the double
  // stints change.
  const change = (changes: Partial<Optimization>) =>
    onChange({ optimization: { ...optimization, ...changes } })
  // An empty list means that no weights were set yet. Toggling weighted rotation then fills in
  // equal weights, provided there are riders; existing weights are left as they are. In the other
  // cases the spread value is `false`, which adds no properties.
  const { riderWeights } = optimization
  return (
    <StrategyPanel
      title={t('optimization.title', 'Strategy Optimization')}
      description={t(
        'optimization.description',
        'Enable advanced options to optimize your race strategy',
      )}
    >
      <Option
        label={t('optimization.allowDoubleStints', 'Allow double stints')}
        note={t(
          'optimization.doubleStintsHelp',
          'Rider can do 2 consecutive stints without pit stop',
        )}
        isOn={optimization.allowDoubleStints}
        onChange={(allowDoubleStints) => change({ allowDoubleStints })}
      >
        <Box sx={{ maxWidth: 260 }}>
          <EntryField
            label={t('optimization.maxDoubleStints', 'Max double stints per race')}
            decimal
            value={optimization.maxDoubleStintsPerRace}
            read={readDoubles}
            onChange={(maxDoubleStintsPerRace) => change({ maxDoubleStintsPerRace })}
          />
        </Box>
      </Option>
      <Option
        label={t('optimization.weightedRotation', 'Weighted rotation')}
        note={t(
          'optimization.weightedRotationHelp',
          'Assign % of track time per rider instead of equal rotation',
        )}
        isOn={optimization.useWeightedRotation}
        onChange={(useWeightedRotation) =>
          change({
            useWeightedRotation,
            ...(riderWeights.length === 0 &&
              riderIds.length > 0 && { riderWeights: equalWeights(riderIds) }),
          })
        }
      >
        <RiderWeights
          weights={riderWeights}
          riderIds={riderIds}
          onChange={(weights) => change({ riderWeights: weights })}
        />
      </Option>
      <Option
        label={t('optimization.optimizePitWindows', 'Optimize pit windows')}
        note={t(
          'optimization.pitWindowsHelp',
          'Automatically align pit stops with tire/brake change intervals',
        )}
        isOn={optimization.optimizePitWindows}
        onChange={(optimizePitWindows) => change({ optimizePitWindows })}
      />
    </StrategyPanel>
  )
}

type OptionProps = {
  label: string
  note: string
  isOn: boolean
  /**
   * Receives the new state of the switch, not the event.
   */
  onChange: (isOn: boolean) => void
  /** Shown when the option is enabled. */
  children?: ReactNode
}

/**
 * Switching an option off unmounts its children but leaves their values in the strategy, so they
 * reappear when it is switched on again.
 */
const Option = ({ label, note, isOn, onChange, children }: OptionProps) => (
  <Box sx={{ width: '100%' }}>
    <FormControlLabel
      control={<Switch checked={isOn} onChange={(_, checked) => onChange(checked)} />}
      label={
        <>
          <Typography component="span" sx={{ display: 'block', fontWeight: 500 }}>
            {label}
          </Typography>
          <Typography component="span" variant="caption" color="textSecondary">
            {note}
          </Typography>
        </>
      }
    />
    {isOn && children && <Box sx={{ mt: 2, pl: { sm: 6 } }}>{children}</Box>}
  </Box>
)
