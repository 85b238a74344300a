/*
 * Puts the inventory screen together for the user or for the rider a mechanic has selected. The
 * selection in the mechanic context drives everything: it decides which parts are loaded, whether
 * they may be edited and how the page is labelled. ShelfChoice changes that selection, and the
 * page follows. The figures are counted from all loaded parts, so the filters below do not affect
 * them.
 */
import Add from '@mui/icons-material/Add'
import Analytics from '@mui/icons-material/Insights'
import Inventory from '@mui/icons-material/Inventory2Outlined'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { useMechanicContext } from '@/client/state/useMechanicContext'
import { Figures } from '@/client/ui/figures/Figures'
import { useIsPhone } from '@/client/ui/theme/breakpoints'
import { Screen } from '@/client/ui/screen/Screen'
import type { SparePart } from '@/contract/spareParts'
import { useSpareParts } from '../sparePartsService'
import { useShelfRights } from '../useShelfRights'
import { FilteredParts } from './FilteredParts'
import { ShelfChoice } from './ShelfChoice'

/** The inventory of a rider; for a mechanic their own, or that of the selected rider. */
export default function SparePartsPage() {
  const { t } = useTranslation('spare-parts')
  const navigate = useNavigate()
  const { selectedRiderId, accessibleRiders } = useMechanicContext()
  // Undefined for the user's own inventory, but also for a selected rider who is not among the
  // accessible ones; the subtitle then says that the rider is unknown.
  const rider = accessibleRiders.find(({ id }) => id === selectedRiderId)
  const { mayEdit } = useShelfRights(selectedRiderId)
  const parts = useSpareParts({ contextRiderId: selectedRiderId })
  // Runs before the parts have arrived as well, because a hook cannot wait for the data.
  const figures = useStockFigures(parts.data)
  const isPhone = useIsPhone()
  // Shared by the button in the header and the one in the empty inventory; both are left out
  // without the right to edit.
  const add = () => void navigate('/spare-parts/new')
  const addText = t('addPart', 'Add Part')

  // On phones the figures become one line, such as "Total Parts: 12 · Available: 9 · Low Stock:
  // 2", and the boxes above the list are dropped.
  return (
    <Screen
      title={t('pageTitle', 'Inventory')}
      label={
        selectedRiderId
          ? t('navigation:sharedGarage', 'Shared Garage')
          : t('heroLabel', 'SPARE PARTS')
      }
      subtitle={
        isPhone // hidden on phones, so that the first part is visible
          ? figures.map(({ label, value }) => `${label}: ${value}`).join(' · ')
          : selectedRiderId &&
            (rider?.name || rider?.email || t('dataSharing:mechanic.unknownRider', 'Unknown Rider'))
      }
      intro={t('pageSubtitle', 'Track and manage your spare parts inventory')}
      secondaryButton={{
        text: t('viewAnalytics', 'View Analytics'),
        icon: <Analytics />,
        isSmall: accessibleRiders.length > 0, // leaves room for the selection of the inventory
        onClick: () => void navigate('/spare-parts/analytics'),
      }}
      actionButton={mayEdit ? { text: addText, icon: <Add />, onClick: add } : undefined}
      aside={<ShelfChoice />}
      reads={parts}
      failure={t('fetchError', 'Failed to fetch spare parts')}
      empty={{
        icon: <Inventory />,
        title: t('emptyList', 'No spare parts found'),
        ...(mayEdit && { actionLabel: addText, onAction: add }),
      }}
    >
      {(all) => (
        <>
          {!isPhone && <Figures figures={figures} />}
          <FilteredParts parts={all} mayEdit={mayEdit} />
        </>
      )}
    </Screen>
  )
}

/** Undefined if the inventory is empty or failed to load. */
function useStockFigures(parts: SparePart[] = []) {
  const { t } = useTranslation('spare-parts')
  // Counts by the stored status and does not compare quantities again.
  const count = (status: SparePart['status']) =>
    parts.filter((part) => part.status === status).length
  // The empty list gives an empty subtitle on phones. This return has to stay below the hook call,
  // so that the hooks run in the same order once parts arrive.
  if (parts.length === 0) return []
  // The parts of other statuses are in the total alone: 12 parts with 9 available and 2 low leave
  // 1 that is, say, reserved.
  return [
    { label: t('stats.totalParts', 'Total Parts'), value: parts.length },
    { label: t('status.AVAILABLE', 'Available'), value: count('AVAILABLE') },
    { label: t('status.LOW_STOCK', 'Low Stock'), value: count('LOW_STOCK') },
  ]
}
