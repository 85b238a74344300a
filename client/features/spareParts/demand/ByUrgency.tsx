/*
 * Splits the predictions into one section per urgency, with the number of parts in the heading.
 * The cards also need a rider, so an index from part id to rider is built from `byRider` first and
 * read while the urgency groups are drawn.
 */
import CheckCircle from '@mui/icons-material/CheckCircle'
import Inventory from '@mui/icons-material/Inventory2Outlined'
import Warning from '@mui/icons-material/WarningAmber'
import { Box, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { cardGrid } from '@/client/ui/tables/cardGrid'
import type { MechanicRestockPredictions } from '@/contract/spareParts'
import { PredictionCard } from './PredictionCard'

/**
 * The order here is the order on the screen. Each name is a key of `byUrgency` and the end of a
 * translation key.
 */
const groups = [
  { name: 'critical', Icon: Warning, colour: 'error' },
  { name: 'sufficient', Icon: CheckCircle, colour: 'success' },
  { name: 'surplus', Icon: Inventory, colour: 'info' },
] as const

/** All predictions, the most urgent first. */
export function ByUrgency({ byRider, byUrgency }: MechanicRestockPredictions) {
  const { t } = useTranslation('spare-parts')
  // If rider A has parts 1 and 2 and rider B has part 3, the map holds 1 → A, 2 → A and 3 → B.
  const riderOf = new Map(
    byRider.flatMap((rider) => rider.predictions.map(({ sparePartId }) => [sparePartId, rider])),
  )
  return groups.map(({ name, Icon, colour }) => {
    const predictions = byUrgency[name]
    if (predictions.length === 0) return null
    return (
      <Box component="section" key={name} sx={{ mb: 3 }}>
        <Typography variant="h6" component="h2" sx={{ ...heading, color: `${colour}.main` }}>
          <Icon fontSize="small" />
          {t(`predictions.urgency.${name}`)} ({predictions.length})
        </Typography>
        <Box sx={cardGrid}>
          {predictions.map((prediction) => (
            <PredictionCard
              key={prediction.sparePartId}
              prediction={prediction}
              rider={riderOf.get(prediction.sparePartId)!} // both groupings contain the same parts
            />
          ))}
        </Box>
      </Box>
    )
  })
}

const heading = { display: 'flex', alignItems: 'center', gap: 1, mb: 1 }
