/*
 * Shows the rider's totals of sessions, laps and distance as a row of figures. The dashboard's
 * statistics are read through a shared hook, and Loaded passes them to the render function once
 * they are there. A skeleton stands in for the figures until then.
 */
import { Box, Skeleton, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useDashboardStats } from '@/client/features/dashboard/dashboardStatsService'
import { Figures } from '@/client/ui/figures/Figures'
import { Loaded } from '@/client/ui/loading/Loaded'

export function BasicStats() {
  const { t, i18n } = useTranslation('analytics')
  // Rounds down, so a distance of 1234.9 reads 1,234 in English and a total is not shown before it
  // is reached.
  const text = (value: number) => Math.floor(value).toLocaleString(i18n.language)
  // The hook in the reads prop runs on each render because this return is unconditional; an early
  // return above it would break React's rule on hook order.
  return (
    <Box component="section" sx={{ mb: -2 }}>
      <Typography variant="h3" component="h2" sx={{ mb: 1.5 }}>
        {t('basicStats', 'Basic Statistics')}
      </Typography>
      <Loaded
        reads={useDashboardStats()}
        skeleton={
          <Skeleton variant="rounded" sx={{ height: { xs: 66, sm: 90 }, mb: 2 }} aria-busy="true" />
        }
      >
        {({ totalSessions, totalLaps, totalDistance, distanceUnit }) => (
          <Figures
            figures={[
              { label: t('totalSessions', 'Total Sessions'), value: text(totalSessions) },
              { label: t('totalLaps', 'Total Laps'), value: text(totalLaps) },
              {
                label: t('totalDistance', 'Total Distance'),
                value: `${text(totalDistance)} ${distanceUnit}`,
              },
            ]}
          />
        )}
      </Loaded>
    </Box>
  )
}
