/*
 * Shows the top speeds of two gearings in two columns, one bar for each gear. The parent passes in
 * both lists and the message; only the common bar scale is derived here, so that bar lengths can
 * be compared across the columns. Each column handles an empty list on its own, so one invalid
 * gearing does not hide the other.
 */
import { Alert, Box, Card, LinearProgress, Typography } from '@mui/material'
import { useEffect, useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { useFormatters } from '@/client/ui/formats/useFormatters'
import type { GearTopSpeed } from './gearingCalculations'

type Props = { message: string; original: GearTopSpeed[]; changed: GearTopSpeed[] }

export function GearingResults({ message, original, changed }: Props) {
  const { t } = useTranslation('gearing')
  // If the fastest gears reach 291.1 and 273.9 km/h, the second bar is 273.9 / 291.1 = 94% full.
  // Two empty lists give -Infinity, which is harmless because no bar is drawn then.
  const fastestKmh = Math.max(...[...original, ...changed].map((gear) => gear.topSpeedKmh))
  const panel = useRef<HTMLElement>(null)
  // scrolls to the results, which are below the visible area on phones
  useEffect(() => {
    // Runs on mount and whenever `original` is a new array, so a parent that rebuilds the list on
    // each render would scroll each time. With 'nearest' the page stays put if the panel is
    // already in view.
    panel.current?.scrollIntoView({ block: 'nearest', behavior: 'smooth' })
  }, [original])

  return (
    <Card component="section" ref={panel} sx={panelStyle}>
      <Typography variant="h6" component="h2" sx={{ mb: 1.5 }}>
        {t('results.resultsTitle', 'Results')}
      </Typography>
      <Alert severity="info">{message}</Alert>
      <Box sx={columns}>
        <TopSpeeds
          title={t('results.originalTopSpeeds', 'Original Top Speeds')}
          gears={original}
          fastestKmh={fastestKmh}
        />
        <TopSpeeds
          title={t('results.newTopSpeeds', 'New Top Speeds')}
          gears={changed}
          fastestKmh={fastestKmh}
        />
      </Box>
    </Card>
  )
}

/**
 * The scroll margin leaves 64px free above the panel and 16px below it when it is scrolled into
 * view.
 */
const panelStyle = { px: { xs: 2, sm: 2.5 }, py: '18px', mt: 2, scrollMargin: '64px 0 16px' }
const columns = {
  display: 'grid',
  gridTemplateColumns: 'repeat(2, minmax(0, 1fr))',
  columnGap: { xs: 2, md: 5 },
  mt: 2.5,
}

type TopSpeedsProps = {
  title: string
  gears: GearTopSpeed[]
  /** The speed for a full bar, the same in both lists. */
  fastestKmh: number
}

function TopSpeeds({ title, gears, fastestKmh }: TopSpeedsProps) {
  // Formats the text only; the bar is computed from the km/h values.
  const { speed } = useFormatters()
  const { t } = useTranslation('gearing')
  return (
    <section>
      <Typography variant="h6" component="h3" sx={heading}>
        {title}
      </Typography>
      {gears.length === 0 && (
        <Typography color="textSecondary">
          {t('results.calculationError', 'Calculation error or no data.')}
        </Typography>
      )}
      {gears.map(({ gearNumber, topSpeedKmh }) => (
        <Box key={gearNumber} sx={gearRow}>
          <Typography className="num" sx={{ fontWeight: 500 }}>
            {t('results.gearSpeed', 'Gear {{gear}}: {{speed}}', {
              gear: gearNumber,
              speed: speed(topSpeedKmh, 1),
            })}
          </Typography>
          <LinearProgress
            aria-hidden
            variant="determinate"
            value={(topSpeedKmh / fastestKmh) * 100}
          />
        </Box>
      ))}
    </section>
  )
}

/** "Höchstgeschwindigkeiten" is wider than half a phone, so it is hyphenated. */
const heading = { mb: 1, hyphens: 'auto', overflowWrap: 'anywhere' }
const gearRow = {
  display: 'grid',
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', md: '140px minmax(0, 1fr)' },
  alignItems: 'center',
  gap: 0.75,
  py: 0.75,
}
