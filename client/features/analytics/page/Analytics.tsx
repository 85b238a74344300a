import { Box, Stack, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { PageHeader } from '@/client/ui/screen/PageHeader'
import { useIsWaitingFor } from '@/client/ui/loading/queryState'
import { useInventoryOverview, useSessionFrequency, useSparePartsCost } from '../analyticsService'
import { CostAnalytics } from '../costs/CostAnalytics'
import { MaintenanceCostAnalytics } from '../costs/MaintenanceCostAnalytics'
import { useCostChoice } from '../costs/useCostChoice'
import { InventoryOverview } from '../inventory/InventoryOverview'
import { MostUsedParts } from '../inventory/MostUsedParts'
import { UsageTrends } from '../inventory/UsageTrends'
import { BasicStats } from '../performance/BasicStats'
import { CorrelationAnalysis } from '../performance/CorrelationAnalysis'
import { LapProgression } from '../performance/LapProgression'
import { SessionFrequency } from '../performance/SessionFrequency'
import { WeatherImpactAnalysis } from '../weather/WeatherImpactAnalysis'

/** Every panel loads its own data, so that an error affects only that panel. */
export default function Analytics() {
  const { t } = useTranslation('analytics')
  const isWaiting = useIsWaiting()
  return (
    <>
      <PageHeader
        title={t('pageTitle', 'Analytics Dashboard')}
        intro={t('pageDescription', 'Track your performance and analyze your progress')}
      />
      <Stack sx={{ gap: 2 }}>
        <BasicStats />
        <SessionFrequency />
        <Box sx={{ display: isWaiting ? 'none' : 'contents' }}>
          <Typography variant="h2" sx={{ mt: 2 }}>
            {t('sparePartsSection', 'Spare Parts Analytics')}
          </Typography>
          <InventoryOverview />
          <CostAnalytics />
          <MaintenanceCostAnalytics />
          <MostUsedParts limit={10} />
          <UsageTrends />
          <LapProgression />
          <WeatherImpactAnalysis />
          <CorrelationAnalysis />
        </Box>
      </Stack>
    </>
  )
}

/**
 * True while the first panels are loading. Those below are hidden until the height of the first is
 * known, to avoid layout shifts; their data is loaded in the meantime.
 */
const useIsWaiting = () =>
  useIsWaitingFor(
    useSessionFrequency(),
    useInventoryOverview(),
    useSparePartsCost(useCostChoice('all').filter),
  )
