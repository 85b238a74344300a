/*
 * Edits one pair of sprockets and shows the ratio that follows from it. The pair is owned by the
 * parent: each edit sends up a complete new pair, and the ratio is computed again from the value
 * that comes back.
 */
import { Box, Chip, Tooltip, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useFormatters } from '@/client/ui/formats/useFormatters'
import { finalDriveRatio } from './gearingCalculations'
import type { SprocketPair } from './gearingParams'
import { TeethField } from './TeethField'

type Props = {
  title: string
  frontLabel: string
  rearLabel: string
  value: SprocketPair
  onChange: (pair: SprocketPair) => void
}

/** Fields for a pair of sprockets, with the resulting gear ratio. */
export function SprocketFields({ title, frontLabel, rearLabel, value, onChange }: Props) {
  const { t } = useTranslation('gearing')
  const { number } = useFormatters()
  // 17 and 45 teeth show 2.647. An empty front field holds 0, for which the ratio is 0.000 and not
  // Infinity.
  const ratio = number(finalDriveRatio(value.front, value.rear), 3)
  // The line break in the text separates the two rules and is kept by the `lines` style. The chip
  // can take focus, so the tooltip also opens from the keyboard, and a touch opens it without a
  // long press.
  const help = t(
    'fdrTooltip',
    'Higher ratio = Shorter gearing (better acceleration, lower top speed)\nLower ratio = Taller gearing (less acceleration, higher top speed)',
  )

  return (
    <Box component="section">
      <Box sx={head}>
        <Typography variant="h6" component="h3">
          {title}
        </Typography>
        <Tooltip describeChild enterTouchDelay={0} title={<Box sx={lines}>{help}</Box>}>
          <Chip
            tabIndex={0}
            className="num"
            label={t('fdr', 'Final Drive Ratio: {{value}}', { value: ratio })}
          />
        </Tooltip>
      </Box>
      <Box sx={fields}>
        <TeethField
          label={frontLabel}
          least={10}
          most={25}
          value={value.front}
          onChange={(front) => onChange({ ...value, front })}
        />
        <TeethField
          label={rearLabel}
          least={30}
          most={65}
          value={value.rear}
          onChange={(rear) => onChange({ ...value, rear })}
        />
      </Box>
    </Box>
  )
}

/**
 * Without this the browser would collapse the line break of the tooltip into a space.
 */
const lines = { whiteSpace: 'pre-line' }
const head = {
  display: 'flex',
  flexDirection: { xs: 'column', sm: 'row' },
  alignItems: { xs: 'flex-start', sm: 'center' },
  justifyContent: 'space-between',
  gap: 1,
  mb: 1.5,
}
/**
 * Aligned at the bottom, so that the inputs stay level if one label takes more height.
 */
const fields = {
  display: 'grid',
  gridTemplateColumns: 'repeat(2, minmax(0, 1fr))',
  gap: 2,
  alignItems: 'end',
}
