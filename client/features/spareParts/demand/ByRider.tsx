/*
 * Renders one section per rider, in the order of the given list, with the name, the number of
 * predictions and a grid of cards. A rider without predictions keeps the section, with a count of
 * 0 and a hint on what a prediction needs, so that nobody silently drops out of the view. Each
 * card is given the whole rider group, of which it uses the id and the name.
 */
import Person from '@mui/icons-material/Person'
import { Box, Chip, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { cardGrid } from '@/client/ui/tables/cardGrid'
import type { MechanicRestockPredictions } from '@/contract/spareParts'
import { PredictionCard } from './PredictionCard'

/** Predictions grouped by rider. */
export function ByRider({ byRider }: Pick<MechanicRestockPredictions, 'byRider'>) {
  const { t } = useTranslation('spare-parts')
  return byRider.map((rider) => (
    <Box component="section" key={rider.riderId} sx={{ mb: 3 }}>
      <Typography variant="h6" component="h2" sx={heading}>
        <Person fontSize="small" />
        {rider.riderName}
        <Chip label={`${rider.predictions.length} ${t('common:items', 'items')}`} />
      </Typography>
      {rider.predictions.length === 0 && (
        <Typography color="textSecondary">
          {t('predictions.noPredictions', 'No predictions available')}.{' '}
          {t(
            'predictions.needed',
            'A prediction needs a recorded use of the part and at least 5 sessions.',
          )}
        </Typography>
      )}
      <Box sx={cardGrid}>
        {rider.predictions.map((prediction) => (
          <PredictionCard key={prediction.sparePartId} {...{ prediction, rider }} />
        ))}
      </Box>
    </Box>
  ))
}

const heading = { display: 'flex', alignItems: 'center', gap: 1, mb: 1 }
