/*
 * Edits how many stints pass between changes of tires and brake pads, and the tire compound. The
 * three intervals are drawn from a table whose `name` is the property in `tireStrategy`. Every
 * edit sends a complete `tireStrategy` to the parent, which passes the updated strategy back in.
 */
import { useTranslation } from 'react-i18next'
import { FormField } from '@/client/ui/forms/FormField'
import { SelectField } from '@/client/ui/forms/SelectField'
import { EntryField } from './EntryField'
import { StrategyPanel, type StrategyPanelProps } from './StrategyPanel'
import { wholeNumber } from './wholeNumber'

export function ServiceIntervalsPanel({ strategy, onChange }: StrategyPanelProps) {
  const { t } = useTranslation('enduranceRaces')
  // Spread into each edit because the parent replaces `tireStrategy` as a whole. Reading 4 in the
  // rear field sends the current object with `rearChangeInterval: 4`; without the spread, the
  // compound and the other intervals would be lost.
  const { tireStrategy } = strategy
  // `otherwise` differs per interval, so the reader is built for each field instead of once for
  // the module. `as const` keeps the names as literal types, which lets `tireStrategy[name]`
  // type-check as a number.
  const intervals = [
    {
      name: 'frontChangeInterval',
      otherwise: 3,
      label: t('pitStopStrategy.frontTireInterval', 'Front Tire Interval'),
      helperText: t('pitStopStrategy.frontTireIntervalHelp', 'Change front tire every N stints'),
    },
    {
      name: 'rearChangeInterval',
      otherwise: 2,
      label: t('pitStopStrategy.rearTireInterval', 'Rear Tire Interval'),
      helperText: t('pitStopStrategy.rearTireIntervalHelp', 'Change rear tire every N stints'),
    },
    {
      name: 'brakePadsInterval',
      otherwise: 6,
      label: t('pitStopStrategy.brakePadsInterval', 'Brake Pads Interval'),
      helperText: t('pitStopStrategy.brakePadsIntervalHelp', 'Change brake pads every N stints'),
    },
  ] as const
  // `otherwise` is taken out before the rest is spread, so it goes to `wholeNumber` and not to the
  // input as an unknown prop. The least interval is 1, a change at every stint; there is no upper
  // limit.
  return (
    <StrategyPanel
      title={t('pitStopStrategy.intervalsTitle', 'Service Intervals')}
      description={t(
        'pitStopStrategy.intervalsDescription',
        'Define how often to change tires and brakes (every N stints)',
      )}
    >
      {intervals.map(({ name, otherwise, ...field }) => (
        <FormField key={name} size="quarter">
          <EntryField
            {...field}
            unit={t('tireAllocation.stints', 'stints')}
            decimal
            value={tireStrategy[name]}
            read={wholeNumber({ otherwise, least: 1 })}
            onChange={(stints) => onChange({ tireStrategy: { ...tireStrategy, [name]: stints } })}
          />
        </FormField>
      ))}
      <FormField size="quarter">
        <SelectField
          label={t('tireAllocation.compound', 'Tire Compound')}
          options={[
            { value: 'Soft', label: t('tireAllocation.soft', 'Soft') },
            { value: 'Medium', label: t('tireAllocation.medium', 'Medium') },
            { value: 'Hard', label: t('tireAllocation.hard', 'Hard') },
          ]}
          value={tireStrategy.compound}
          onChange={({ target }) =>
            onChange({ tireStrategy: { ...tireStrategy, compound: target.value } })
          }
        />
      </FormField>
    </StrategyPanel>
  )
}
