import { Stack } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { PageHeader } from '@/client/ui/PageHeader'
import { InventoryOverview } from './InventoryOverview'
import { MostUsedParts } from './MostUsedParts'

/** The shelf in figures. */
export default function SparePartsAnalyticsPage() {
  const { t } = useTranslation('spare-parts')
  return (
    <>
      <PageHeader
        title={t('analytics.title', 'Spare Parts Analytics')}
        intro={t(
          'analytics.description',
          'Comprehensive insights into your spare parts usage, costs, and inventory trends',
        )}
      />
      <Stack sx={{ gap: 3 }}>
        <InventoryOverview />
        <MostUsedParts limit={10} />
      </Stack>
    </>
  )
}
