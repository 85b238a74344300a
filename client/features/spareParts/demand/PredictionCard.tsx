/*
 * Draws one prediction as a card that is a link as a whole. The link's `::after` stretches to the
 * nearest positioned ancestor, which is the card because `urgencyEdge` sets `position: relative`.
 * A click first selects the rider in the mechanic context, and then the router opens the part.
 */
import Person from '@mui/icons-material/Person'
import { Card, Chip, Link, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Link as RouterLink } from 'react-router'
import { useMechanicContext } from '@/client/state/useMechanicContext'
import type { RiderRestockPrediction } from '@/contract/spareParts'
import { urgencyColours, urgencyEdge } from './urgencyColours'

type Props = {
  prediction: RiderRestockPrediction
  /**
   * Just the fields used here, so callers can pass a larger rider object.
   */
  rider: { riderId: string; riderName: string }
}

/** A rider's spare part with its stock and predicted need. */
export function PredictionCard({ prediction, rider }: Props) {
  const { t } = useTranslation('spare-parts')
  const { selectRider } = useMechanicContext()
  // The need can be a fraction and is rounded up for display, so 2.1 is shown as 3 and the text
  // never states less than the prediction.
  const { category, currentStock, neededForAllEvents, upcomingEvents } = prediction
  // `count` goes into the text as the number of events, while `allEvents` supplies the names. Only
  // the first three names appear: of five events, the last two are left out.
  const { count, allEvents } = upcomingEvents
  return (
    <Card sx={{ ...card, ...urgencyEdge(urgencyColours[prediction.urgency]) }}>
      <Typography variant="h5" component="h3">
        <Link
          component={RouterLink}
          to={`/spare-parts/${prediction.sparePartId}`}
          onClick={() => selectRider(rider.riderId)} // the opened page shows the part in this rider's inventory
          underline="none"
          sx={wholeCard}
        >
          {prediction.partName}
        </Link>
      </Typography>
      <Typography color="textSecondary">{t(`category.${category}`, category)}</Typography>
      <Typography className="num" sx={{ my: 0.75, fontWeight: 500 }}>
        {t('predictions.metrics.remaining', '{{count}} remaining', { count: currentStock })}
        {' • '}
        {t('predictions.metrics.neededForEvents', 'Need {{needed}} for {{count}} events', {
          needed: Math.ceil(neededForAllEvents),
          count,
        })}
      </Typography>
      {allEvents.length > 0 && (
        <Typography variant="caption" component="div" color="textSecondary">
          {allEvents
            .slice(0, 3)
            .map(({ name }) => name)
            .join(', ')}
        </Typography>
      )}
      <Chip icon={<Person />} label={rider.riderName} sx={{ mt: 1 }} />
    </Card>
  )
}

/**
 * `urgencyEdge` is spread after these styles, so a `position` or `::before` set here would be
 * overwritten.
 */
const card = {
  px: 2,
  py: 1.5,
  overflowWrap: 'anywhere',
  transition: 'transform .2s',
  '&:hover': { transform: 'translateY(-2px)' },
}
/** The link covers the whole card. */
const wholeCard = {
  color: 'inherit',
  '&::after': { content: '""', position: 'absolute', inset: 0 },
}
