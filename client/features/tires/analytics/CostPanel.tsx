/*
 * Shows what a tire costs per lap and per unit of distance, and what it is still worth, in the
 * units and currency of the user's settings. All amounts come from `tireCost`; if it gives
 * nothing, a hint to enter the purchase price takes the place of the figures. The warning about
 * the change point depends on the cost as well, so it does not appear beside that hint.
 */
import { Alert, Box, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { formatCurrency } from '@/client/ui/formats/currencyFormat'
import { Panel } from '@/client/ui/screen/Panel'
import { StatGrid } from '@/client/ui/figures/StatGrid'
import { StatItem } from '@/client/ui/figures/StatItem'
import { convertDistance, formatDistance } from '@/client/ui/formats/unitFormatters'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import type { Tire } from '@/contract/tires'
import { optimalChangePoint, tireCost } from './tireSessions'

/**
 * The limit itself still counts as enough: 49.99 gets the error colour, 50 the success colour.
 */
const littleLeft = 50 // in any currency

/** Cost per lap, and the remaining value of the tire. */
export function CostPanel({ tire }: { tire: Tire }) {
  const { t, i18n } = useTranslation('tire-analytics')
  const { distanceUnit, displayCurrency } = useUnits()
  // `perKm` is multiplied below by the length of one display unit in kilometres. At 0.50 per km, a
  // mile of about 1.609 km costs about 0.80.
  const cost = tireCost(tire)
  // Without `decimals` the formatter decides on the digits. The remaining value asks for none, but
  // its colour is chosen from the unrounded amount.
  const money = (amount: number, decimals?: number) =>
    formatCurrency(amount, displayCurrency, decimals)
  return (
    <Panel title={t('dashboard.costAnalysis', 'Cost Analysis')}>
      {cost ? (
        <StatGrid columns={3}>
          <Cost
            label={t('dashboard.costPerLap', 'Cost per Lap')}
            value={money(cost.perLap)}
            note={t('dashboard.basedOnLaps', 'Based on {{laps}} laps', { laps: tire.laps })}
          />
          <Cost
            label={t('dashboard.costPerKm', 'Cost per {{unit}}', { unit: distanceUnit })}
            value={money(cost.perKm * convertDistance(1, distanceUnit, 'km'))}
            note={t('dashboard.basedOnDistance', 'Based on {{distance}}', {
              distance: formatDistance(tire.distance, distanceUnit, i18n.language),
            })}
          />
          <Cost
            label={t('dashboard.remainingValue', 'Remaining Value')}
            value={money(cost.remaining, 0)}
            color={cost.remaining < littleLeft ? 'error.main' : 'success.main'}
            note={t('dashboard.estimatedLifeRemaining', 'Estimated life remaining')}
          />
        </StatGrid>
      ) : (
        <Alert severity="info">
          {t(
            'dashboard.noPriceData',
            'Purchase price not set. Edit this tire to add the purchase price and enable cost analytics.',
          )}
        </Alert>
      )}
      {cost && tire.laps > optimalChangePoint && (
        <Alert severity="warning" sx={{ mt: 2 }}>
          {t(
            'dashboard.changeRecommendation',
            'This tire has exceeded the optimal change point of {{laps}} laps. Consider replacing for optimal performance.',
            { laps: optimalChangePoint },
          )}
        </Alert>
      )}
    </Panel>
  )
}

type CostProps = { label: string; value: string; color?: string; note: ReactNode }

/**
 * Only the note is handled here; the other props go on to `StatItem` as they are, so whatever is
 * added to `CostProps` must suit it.
 */
const Cost = ({ note, ...figure }: CostProps) => (
  <Box sx={{ textAlign: 'center', px: 0.5 }}>
    <StatItem {...figure} />
    <Typography variant="caption" component="div" color="textSecondary">
      {note}
    </Typography>
  </Box>
)
