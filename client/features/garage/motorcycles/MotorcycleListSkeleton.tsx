import { Box, Card, Skeleton } from '@mui/material'
import { cardGrid } from '@/client/ui/cardGrid'
import { useIsNarrow } from '@/client/ui/screenClass'

/** Stands in for the list in the shape of what comes. */
export function MotorcycleListSkeleton() {
  const count = useIsNarrow() ? 4 : 8
  return (
    <Box className="motorcycles-glass-container loading" aria-busy="true">
      <Box sx={{ display: 'flex', justifyContent: 'space-between', mb: 3 }}>
        <Box>
          <Skeleton width={220} height={44} />
          <Skeleton width={300} height={20} />
        </Box>
        <Skeleton variant="rounded" width={160} height={40} />
      </Box>
      <Box sx={cardGrid}>
        {Array.from({ length: count }, (_, index) => (
          <Card key={index} sx={{ px: 2.5, py: 2 }}>
            <Skeleton width="60%" height={28} />
            <Skeleton width="40%" />
            <Skeleton variant="rounded" height={40} sx={{ my: 2 }} />
            <Skeleton width="80%" />
          </Card>
        ))}
      </Box>
    </Box>
  )
}
