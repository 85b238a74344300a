/*
 * Shows four placeholder cards in a grid while motorcycles load; aria-busy tells assistive
 * technology that the content is not there yet.
 */
import { Box, Card, Skeleton } from '@mui/material'
import { cardGrid } from '@/client/ui/tables/cardGrid'

export const MotorcycleListSkeleton = () => (
  <Box sx={cardGrid} aria-busy="true">
    {[0, 1, 2, 3].map((card) => (
      <Card key={card} sx={{ px: 2.5, py: 2 }}>
        <Skeleton width="60%" height={28} />
        <Skeleton width="40%" />
        <Skeleton variant="rounded" height={40} sx={{ my: 2 }} />
        <Skeleton width="80%" />
      </Card>
    ))}
  </Box>
)
