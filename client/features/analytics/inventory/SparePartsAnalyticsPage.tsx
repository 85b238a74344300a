/*
 * Puts the stock overview and the list of most used parts under one header. Each section runs its
 * own query with its own placeholder and error, so one can fail while the other is still shown.
 */
import { Stack } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useShelfRights } from '@/client/features/spareParts/useShelfRights'
import { useMechanicContext } from '@/client/state/useMechanicContext'
import { PageHeader } from '@/client/ui/screen/PageHeader'
import { RiderChip } from '@/client/ui/tables/RiderChip'
import { InventoryOverview } from './InventoryOverview'
import { MostUsedParts } from './MostUsedParts'

/**
 * A default export, the form that `React.lazy` expects of a module.
 */
export default function SparePartsAnalyticsPage() {
  const { t } = useTranslation('spare-parts')
  // The selected rider is needed only for the header: it goes through `useShelfRights` to the
  // chip, and the sections below get no rider as a prop.
  const { selectedRiderId } = useMechanicContext()
  const { rider } = useShelfRights(selectedRiderId)
  return (
    <>
      <PageHeader
        title={t('analytics.title', 'Spare Parts Analytics')}
        intro={t(
          'analytics.description',
          'Comprehensive insights into your spare parts usage, costs, and inventory trends',
        )}
      >
        <RiderChip rider={rider} />
      </PageHeader>
      <Stack sx={{ gap: 3 }}>
        <InventoryOverview />
        <MostUsedParts limit={10} />
      </Stack>
    </>
  )
}
