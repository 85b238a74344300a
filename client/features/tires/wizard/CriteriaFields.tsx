/*
 * Renders the inputs for the conditions of a tire search: temperature range, manufacturer and
 * usage type. It keeps no state; the parent owns the criteria and passes them back in after each
 * change. The catalogue serves only to list the manufacturers on offer.
 */
import { Box, FormControl, FormControlLabel, FormLabel, Radio, RadioGroup } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { SelectField } from '@/client/ui/forms/SelectField'
import type { OfficialTire } from '@/contract/tires'
import { valuesOf } from '../catalogue/tireFacets'
import { type TireUsageType, type TireWizardCriteria, usageTypes } from './findRecommendedTires'
import { TemperatureSlider } from './TemperatureSlider'

type Props = {
  catalogue: OfficialTire[]
  criteria: TireWizardCriteria
  /**
   * Receives the complete criteria, not just the changed field, so the parent can store them as
   * they are.
   */
  onChange: (criteria: TireWizardCriteria) => void
}

/** Conditions for which to find a tire. */
export function CriteriaFields({ catalogue, criteria, onChange }: Props) {
  const { t } = useTranslation('tire-wizard')
  const { tempMin, tempMax, usageType, manufacturer } = criteria
  // The keys are the values that the search compares and must stay untranslated; only the labels
  // depend on the language.
  const names: Record<TireUsageType, string> = {
    Sprint: t('usageTypeSprint', 'Sprint'),
    Endurance: t('usageTypeEndurance', 'Endurance'),
    'Track Day': t('usageTypeTrackDay', 'Track Day'),
    Wet: t('usageTypeWet', 'Wet'),
  }
  // Each handler copies `criteria` and replaces its own fields, with both temperatures changing
  // together. The radio buttons have a handler each, so that the typed `type` from the loop can be
  // used instead of the plain string of a change event.
  return (
    <Box sx={fields}>
      <TemperatureSlider
        range={[tempMin, tempMax]}
        onChange={([from, to]) => onChange({ ...criteria, tempMin: from, tempMax: to })}
      />
      <SelectField
        label={t('manufacturerLabel', 'Manufacturer')}
        placeholder={t('manufacturerAll', 'All Manufacturers')}
        options={valuesOf(catalogue, 'manufacturer').map((value) => ({ value, label: value }))}
        value={manufacturer}
        onChange={({ target }) => onChange({ ...criteria, manufacturer: target.value })}
      />
      <FormControl sx={{ gridColumn: '1 / -1' }}>
        <FormLabel sx={{ fontSize: '0.75rem', fontWeight: 500 }}>
          {t('usageTypeLabel', 'Usage Type')}
        </FormLabel>
        <RadioGroup row value={usageType}>
          {usageTypes.map((type) => (
            <FormControlLabel
              key={type}
              value={type}
              label={names[type]}
              control={<Radio onChange={() => onChange({ ...criteria, usageType: type })} />}
            />
          ))}
        </RadioGroup>
      </FormControl>
    </Box>
  )
}

/**
 * One column on narrow screens, two from `md` on; the usage types span the full row. The minimum
 * of 0 lets a column become narrower than its content, which plain `1fr` would not.
 */
const fields = {
  display: 'grid',
  columnGap: 4,
  rowGap: 1.5,
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', md: 'repeat(2, minmax(0, 1fr))' },
}
