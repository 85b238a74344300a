/*
 * Lays out three unit settings and the currency in one panel. Each radio group is a `UnitChoice`
 * bound to one key of the stored settings, and a click travels through `onChoose` to `send`. No
 * choice is held in local state here, so after a failed save the former unit is still checked and
 * nothing has to be rolled back.
 */
import { Box, FormControl, FormControlLabel, FormLabel, Radio, RadioGroup } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Panel } from '@/client/ui/screen/Panel'
import type { UserSettings } from '@/contract/settings'
import { CurrencyChoice } from './CurrencyChoice'
import type { Send } from './preference'

type Props = { stored: UserSettings; send: Send }

export function UnitsSection({ stored, send }: Props) {
  const { t } = useTranslation('settings')
  return (
    <Panel title={t('unitsSection', 'Units & Measurements')}>
      <Box sx={groups}>
        <UnitChoice
          label={t('distanceUnitLabel', 'Distance Unit')}
          name={t('distanceUnitAriaLabel', 'distance-unit')}
          units={{ km: t('unitKilometers', 'Kilometers (km)'), mi: t('unitMiles', 'Miles (mi)') }}
          chosen={stored.distanceUnit}
          onChoose={(unit) => void send('distanceUnit', unit)}
        />
        <UnitChoice
          label={t('temperatureUnitLabel', 'Temperature Unit')}
          name={t('temperatureUnitAriaLabel', 'temperature-unit')}
          units={{ C: t('unitCelsius', 'Celsius (°C)'), F: t('unitFahrenheit', 'Fahrenheit (°F)') }}
          chosen={stored.temperatureUnit}
          onChoose={(unit) => void send('temperatureUnit', unit)}
        />
        <UnitChoice
          label={t('pressureUnitLabel', 'Pressure Unit')}
          name={t('pressureUnitAriaLabel', 'pressure-unit')}
          units={{ bar: t('unitBar', 'Bar'), psi: t('unitPsi', 'PSI') }}
          chosen={stored.pressureUnit}
          onChoose={(unit) => void send('pressureUnit', unit)}
        />
        <CurrencyChoice stored={stored.displayCurrency} send={send} />
      </Box>
    </Panel>
  )
}

/**
 * No columns are set below `md`, so the groups stack there and stand in pairs on wider screens.
 */
const groups = { display: 'grid', gridTemplateColumns: { md: '1fr 1fr' }, gap: 3, mt: 1 }

/**
 * `Unit` ties the three props together: with the keys `km` and `mi`, `onChoose` receives `'km' |
 * 'mi'`, which fits `send('distanceUnit', unit)`. A unit of another setting would not compile.
 */
type ChoiceProps<Unit extends string> = {
  label: string
  /** Accessible name of the group. */
  name: string
  /**
   * Maps the value to be stored to its label. The buttons appear in the order of the keys, so `km`
   * comes before `mi`.
   */
  units: Record<Unit, string>
  chosen: Unit
  onChoose: (unit: Unit) => void
}

/** Shows the stored unit: a new choice appears only after the server has saved it. */
const UnitChoice = <Unit extends string>(props: ChoiceProps<Unit>) => (
  <FormControl>
    <FormLabel sx={{ typography: 'caption', fontWeight: 500 }}>{props.label}</FormLabel>
    <RadioGroup
      row
      aria-label={props.name}
      value={props.chosen}
      onChange={(_, unit) => props.onChoose(unit as Unit)} // the radio buttons have only values of `Unit`
    >
      {Object.entries<string>(props.units).map(([unit, text]) => (
        <FormControlLabel key={unit} value={unit} label={text} control={<Radio />} />
      ))}
    </RadioGroup>
  </FormControl>
)
