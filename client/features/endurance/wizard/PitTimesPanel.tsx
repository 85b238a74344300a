/*
 * Edits the durations that make up a pit stop and the fuel use behind the safety car, and shows
 * the resulting time of a stop. The time fields are drawn from a table whose `name` is the
 * property to read and write in `pitStopConfig`. Each valid edit goes to the parent, which passes
 * a new strategy back down, so the total follows the typing.
 */
import { Box, Chip, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { FormField } from '@/client/ui/forms/FormField'
import { formatPitTime, parsePitTime } from '../pitTimeFormat'
import { EntryField } from './EntryField'
import { pitStopSeconds } from './pitStopRules'
import { StrategyPanel, type StrategyPanelProps } from './StrategyPanel'
import { wholeNumber } from './wholeNumber'

/**
 * Accepts a share of normal consumption from 0 to 100. Built once at module level, as it depends
 * on nothing from the component.
 */
const readPercent = wholeNumber({ otherwise: 50, least: 0, most: 100 })

export function PitTimesPanel({ strategy, onChange }: StrategyPanelProps) {
  const { t } = useTranslation('enduranceRaces')
  // Edits spread `pit` before setting their own property, because `pitStopConfig` is replaced as a
  // whole by the parent's merge.
  const { pitStopConfig: pit } = strategy
  // `as const` keeps each `name` as a literal type, so `pit[name]` is known to be one of these
  // properties and a misspelt one fails to compile. The order here is the order on screen.
  const tasks = [
    {
      name: 'frontTireTimeSeconds',
      label: t('pitStopStrategy.frontTireTime', 'Front Tire Time'),
      helperText: t('pitStopStrategy.frontTireTimeHelp', 'Time to change front tire'),
    },
    {
      name: 'rearTireTimeSeconds',
      label: t('pitStopStrategy.rearTireTime', 'Rear Tire Time'),
      helperText: t('pitStopStrategy.rearTireTimeHelp', 'Time to change rear tire'),
    },
    {
      name: 'brakePadsTimeSeconds',
      label: t('pitStopStrategy.brakePadsTime', 'Brake Pads Time'),
      helperText: t(
        'pitStopStrategy.brakePadsTimeHelp',
        'Time to change brake pads (added to front tire)',
      ),
    },
    {
      name: 'refuelTimeSeconds',
      label: t('pitStopStrategy.refuelTime', 'Refueling Time'),
      helperText: t('pitStopStrategy.refuelTimeHelp', 'Time to refuel (~24L tank)'),
    },
    {
      name: 'riderSwapTimeSeconds',
      label: t('pitStopStrategy.riderSwapTime', 'Rider Swap Time'),
      helperText: t('pitStopStrategy.riderSwapTimeHelp', 'Time for rider change'),
    },
  ] as const
  // The values are stored in seconds; `formatPitTime` and `parsePitTime` convert between them and
  // the text. Text that cannot be parsed is marked with the `invalid` message, and that mark is
  // what the step searches for before moving on. Meanwhile the total is still computed from the
  // last valid value.
  return (
    <StrategyPanel
      title={t('pitStopStrategy.timingTitle', 'Pit Stop Timing')}
      description={t(
        'pitStopStrategy.timingDescription',
        'These values will be used to calculate optimal pit stop schedules',
      )}
    >
      {tasks.map(({ name, ...field }) => (
        <FormField key={name} size="third">
          <EntryField
            {...field}
            value={pit[name]}
            toText={formatPitTime}
            read={parsePitTime}
            invalid={t('pitStopStrategy.invalidFormat', 'Invalid format. Use MM:SS (e.g., 0:25)')}
            onChange={(seconds) => onChange({ pitStopConfig: { ...pit, [name]: seconds } })}
          />
        </FormField>
      ))}
      <FormField size="third">
        <EntryField
          label={t('pitStopStrategy.scFuelConsumption', 'Safety Car Fuel %')}
          helperText={t(
            'pitStopStrategy.scFuelConsumptionHelp',
            '% of normal consumption during SC',
          )}
          unit="%"
          decimal
          value={pit.scFuelConsumptionPercent}
          read={readPercent}
          onChange={(scFuelConsumptionPercent) =>
            onChange({ pitStopConfig: { ...pit, scFuelConsumptionPercent } })
          }
        />
      </FormField>
      <PitStopTotal strategy={strategy} />
    </StrategyPanel>
  )
}

/**
 * Shows the time of one stop with the formula below it. By that formula, front 15 s, brakes 10 s,
 * rear 20 s, refuel 30 s and swap 5 s give max(25, 20) + 30 + 5 = 60 s: a faster rear change would
 * gain nothing here, since the front side takes longer.
 */
function PitStopTotal({ strategy }: Pick<StrategyPanelProps, 'strategy'>) {
  const { t } = useTranslation('enduranceRaces')
  // Takes the whole strategy, not just the pit stop times. `isMinimum` turns the chip to the
  // warning colour and adds the note about the class minimum, so that a total differing from the
  // formula is explained.
  const { seconds, isMinimum } = pitStopSeconds(strategy)
  return (
    <Box sx={{ width: '100%' }}>
      <Box component="output" sx={total}>
        <Typography sx={{ fontWeight: 600 }}>
          {t('pitStopStrategy.calculatedTime', 'Calculated Pit Stop Time:')}
        </Typography>
        <Chip
          label={formatPitTime(seconds)}
          color={isMinimum ? 'warning' : 'primary'}
          className="num"
          sx={{ height: 32, fontSize: '1.125rem' }}
        />
        {isMinimum && (
          <Typography variant="caption">
            {t('pitStopStrategy.productionMinimum', '(Production class minimum: 2:00)')}
          </Typography>
        )}
      </Box>
      <Typography variant="caption" color="textSecondary">
        {t(
          'pitStopStrategy.calculationFormula',
          'Formula: MAX(front+brakes, rear) + refuel + rider swap',
        )}
      </Typography>
    </Box>
  )
}

/**
 * Declared after its use, which works because the component reads it when rendering, after the
 * module has loaded.
 */
const total = { display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: 1.5, mb: 0.5 }
