/*
 * Lets the user pick a temperature range on a slider in °C or °F, while the parent sees only °C.
 * The incoming range is converted for display, and each movement is converted back before
 * `onChange`. No copy is kept here, so the thumbs follow whatever the parent passes in next.
 */
import { Box, Slider, Typography } from '@mui/material'
import { useId } from 'react'
import { useTranslation } from 'react-i18next'
import { convertTemperature } from '@/client/ui/formats/unitFormatters'
import { useUnits } from '@/client/ui/formats/userSettingsService'

type Props = {
  /** In °C, like the values passed to `onChange`. */
  range: [number, number]
  /**
   * Called while a thumb is being dragged, not just on release.
   */
  onChange: (range: [number, number]) => void
}

/** The expected range of track temperature, displayed in the user's unit. */
export function TemperatureSlider({ range, onChange }: Props) {
  const { t } = useTranslation('tire-wizard')
  const { temperatureUnit: unit } = useUnits()
  const labelId = useId()
  const shown = (celsius: number) => convertTemperature(celsius, 'C', unit)
  const text = (degrees: number) => `${Math.round(degrees)}°${unit}`
  // The scale runs from 0 to 60 °C; in Fahrenheit that gives 32 and 140. Rounding keeps the ends
  // and their marks on whole degrees.
  const ends = [0, 60].map((celsius) => Math.round(shown(celsius)))
  // These stay unrounded, because only the text is meant to be rounded.
  const values = range.map(shown)
  return (
    <Box>
      <Box sx={{ display: 'flex', justifyContent: 'space-between', gap: 2 }}>
        <Typography
          id={labelId}
          variant="caption"
          sx={{ fontWeight: 500, color: 'text.secondary' }}
        >
          {t('tempRangeLabel', 'Temperature Range')} (°{unit})
        </Typography>
        <Typography className="num" sx={{ fontWeight: 500 }}>
          {values.map(text).join(' – ')}
        </Typography>
      </Box>
      <Box sx={{ px: 1.5 }}>
        <Slider
          value={values}
          min={ends[0]}
          max={ends[1]}
          marks={ends.map((value) => ({ value, label: text(value) }))}
          valueLabelDisplay="auto"
          valueLabelFormat={text}
          getAriaLabel={() => t('wizard.tempRangeAriaLabel', 'Temperature range slider')}
          getAriaValueText={text}
          onChange={(_event, moved) => {
            // The slider's type allows one number or a list; `flat` makes a list of either. The
            // defaults of 0 satisfy the type checker, as a range slider reports two values.
            const [from = 0, to = 0] = [moved].flat().map((value) => {
              return convertTemperature(value, unit, 'C')
            })
            // Not rounded: 60 °F is passed on as about 15.56 °C and so comes back as 60 °F.
            // Rounded to 16 °C it would show as 61 °F.
            onChange([from, to])
          }}
        />
      </Box>
    </Box>
  )
}
