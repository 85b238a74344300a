/*
 * Shows one catalogue tire as a card with its temperature window, pressure, type and orientation,
 * plus a button to add it. Values arrive in the catalogue's units and go through the user's
 * formatters. Gaps in the catalogue data are shown as such rather than hidden, and adding is left
 * entirely to the parent.
 */
import Add from '@mui/icons-material/Add'
import Thermostat from '@mui/icons-material/DeviceThermostat'
import { Box, Chip, IconButton, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useFormatters } from '@/client/ui/formats/useFormatters'
import type { OfficialTire } from '@/contract/tires'
import { useTireWords } from '../useTireWords'

/**
 * `onAdd` takes no argument, since the parent already binds it to this tire.
 */
type Props = { tire: OfficialTire; onAdd: () => void }

/** A recommended tire with its data from the catalogue. */
export function RecommendedTire({ tire, onAdd }: Props) {
  const { t } = useTranslation('tire-wizard')
  const word = useTireWords()
  const { temperature, pressure } = useFormatters()
  // Writes both ends of a range with the same formatter. A missing end becomes "?", so a tire with
  // only a lower limit reads as that limit followed by " – ?". The comparison with `undefined`
  // matters: a limit of 0 °C is a real value and must be written.
  const range = (write: (value: number) => string, ...ends: (number | undefined)[]) =>
    ends.map((end) => (end === undefined ? '?' : write(end))).join(' – ')
  // An empty type is replaced by "?", which `word` does not know and so returns unchanged. The
  // button contains just an icon, so `aria-label` gives it its name for screen readers and for
  // tests that look for "Add"; the longer `title` is the tooltip.
  return (
    <Box className="glass-panel" sx={card}>
      <Box sx={{ flexGrow: 1, minWidth: 0 }}>
        <Box sx={{ display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: 1, mb: 1 }}>
          <Typography variant="h5" component="h3">
            {tire.manufacturer} {tire.model}
          </Typography>
          {tire.compound && <Chip label={tire.compound} />}
          <Typography color="textSecondary">{tire.size}</Typography>
        </Box>
        <Box sx={facts}>
          <Box sx={{ display: 'flex', alignItems: 'center', gap: 0.5 }}>
            <Thermostat fontSize="small" />
            {range(
              (celsius) => temperature(celsius, 0),
              tire.trackTemperatureMin,
              tire.trackTemperatureMax,
            )}
          </Box>
          <span>
            {t('pressure', 'Pressure')}:{' '}
            {range(
              (bar) => pressure(bar, 2),
              tire.targetRunningPressureMin,
              tire.targetRunningPressureMax,
            )}
          </span>
          <span>
            {t('type', 'Type')}: {word(tire.type || '?')}
          </span>
          <span>
            {tire.orientation ? word(tire.orientation) : t('common:value.unknown', 'Unknown')}
          </span>
        </Box>
      </Box>
      <IconButton
        color="primary"
        aria-label={t('common:button.add', 'Add')}
        title={t('addTireTooltip', 'Add to My Tires')}
        onClick={onAdd}
      >
        <Add />
      </IconButton>
    </Box>
  )
}

const card = { display: 'flex', alignItems: 'center', gap: 1, pl: 2, pr: 1, py: 1.5 }
/**
 * Digits of equal width and fixed column proportions keep the figures of cards below one another
 * aligned.
 */
const facts = {
  display: 'grid',
  columnGap: 1,
  rowGap: 0.5,
  gridTemplateColumns: '1fr 1.4fr',
  fontVariantNumeric: 'tabular-nums',
}
