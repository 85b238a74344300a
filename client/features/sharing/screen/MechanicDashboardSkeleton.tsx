/*
 * Draws a grey bar and three placeholder cards in the shared cardGrid layout while permissions
 * load, and marks the region as busy for assistive technology.
 */
import { Box, Card, Skeleton } from '@mui/material'
import { cardGrid } from '@/client/ui/tables/cardGrid'

export const MechanicDashboardSkeleton = () => (
  <Box aria-busy="true">
    <Skeleton variant="rounded" height={48} sx={{ mb: 2, maxWidth: 480 }} />
    <Box sx={cardGrid}>
      {[0, 1, 2].map((card) => (
        <Card key={card} sx={{ px: 2, py: 1.5 }}>
          <Skeleton width="60%" height={32} />
          <Skeleton width="40%" />
          <Skeleton variant="rounded" height={24} sx={{ my: 2 }} />
          <Skeleton width="50%" />
        </Card>
      ))}
    </Box>
  </Box>
)
