/*
 * Offers two groups of toggle buttons, one for the gear and one for the quantity to plot. The
 * component keeps no state: the parent passes in `gear` and `dataType` and learns of a click
 * through `onGear` or `onDataType`. A click on the selected button gives null, which is dropped,
 * so the selection can't be emptied.
 */
import { Box, ToggleButton, ToggleButtonGroup, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useFormatters } from '@/client/ui/formats/useFormatters'
import { phone } from '@/client/ui/theme/breakpoints'
import type { GearAnalysisDataType } from './analysisData'

type Props = {
  gear: number
  /**
   * Called with 1 to 6. The check that drops null would drop a gear numbered 0 as well.
   */
  onGear: (gear: number) => void
  dataType: GearAnalysisDataType
  onDataType: (dataType: GearAnalysisDataType) => void
  /**
   * When false, the buttons for power and torque are disabled; speed can be chosen either way.
   */
  hasTorqueCurve: boolean
}

export function GearAnalysisControls({ gear, onGear, dataType, onDataType, ...props }: Props) {
  const { t } = useTranslation('gearing')
  const { speedUnit } = useFormatters()
  // `value` is what `onDataType` reports and doesn't depend on the language. `text` is the visible
  // label with its unit, and `name` replaces it for screen readers.
  const dataTypes = [
    {
      value: 'Speed',
      name: t('toggle.speedAriaLabel', 'Speed'),
      text: t('toggle.speed', 'Speed ({{unit}})', { unit: speedUnit }),
    },
    {
      value: 'Power',
      name: t('toggle.powerAriaLabel', 'Power'),
      text: t('toggle.power', 'Power (HP)'),
    },
    {
      value: 'Torque',
      name: t('toggle.torqueAriaLabel', 'Torque'),
      text: t('toggle.torque', 'Wheel Torque (Nm)'),
    },
  ]
  return (
    <Box sx={controls}>
      <div>
        <Typography variant="caption" component="div" sx={label}>
          {t('label.gear', 'Gear:')}
        </Typography>
        <ToggleButtonGroup
          exclusive
          fullWidth
          aria-label={t('toggle.gearAriaLabel', 'Select gear')}
          value={gear}
          // clicking the selected button again gives null
          onChange={(_, chosen: number | null) => chosen && onGear(chosen)}
        >
          {[1, 2, 3, 4, 5, 6].map((number) => (
            <ToggleButton
              key={number}
              value={number}
              aria-label={t('toggle.gearLabelFormat', 'Gear {{gear}}', { gear: number })}
            >
              {number}
            </ToggleButton>
          ))}
        </ToggleButtonGroup>
      </div>
      <div>
        <Typography variant="caption" component="div" sx={label}>
          {t('label.data', 'Data:')}
        </Typography>
        <ToggleButtonGroup
          exclusive
          fullWidth
          aria-label={t('toggle.dataTypeAriaLabel', 'Select data type')}
          value={dataType}
          onChange={(_, chosen: GearAnalysisDataType | null) => chosen && onDataType(chosen)}
        >
          {dataTypes.map(({ value, name, text }) => (
            <ToggleButton
              key={value}
              value={value}
              sx={longText}
              aria-label={name}
              disabled={value !== 'Speed' && !props.hasTorqueCurve}
            >
              {text}
            </ToggleButton>
          ))}
        </ToggleButtonGroup>
      </div>
    </Box>
  )
}

/**
 * On phones each group fills a row of its own. From `sm` up the groups stand side by side while
 * there is room, with buttons at least 52 pixels wide.
 */
const controls = {
  display: 'flex',
  flexWrap: 'wrap',
  gap: 2,
  '& > *': { width: { xs: '100%', sm: 'auto' } },
  '& .MuiToggleButton-root': { minWidth: { sm: 52 } },
}
/** May wrap into several lines on phones. */
const longText = {
  width: { sm: 'auto' },
  whiteSpace: { sm: 'nowrap' },
  [phone]: { height: 'auto', minHeight: 48, p: 0.5, lineHeight: 1.25 },
}
const label = { mb: 0.75, fontWeight: 500, color: 'text.secondary' }
