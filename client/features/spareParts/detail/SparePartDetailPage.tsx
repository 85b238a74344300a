/*
 * Shows the spare part named by the id in the route and offers the actions that the rights and the
 * state of the part allow. The query result goes to Screen, whose child function renders the body
 * from the loaded part. Title, rights and buttons lie outside that function and read the same data
 * directly, so they have to cope with undefined. Recording a use is switched by local state and
 * opens a dialog, while deletion runs through usePartDeletion, whose question is rendered beside
 * the screen. For a rider's part, that rider is selected in the mechanic context before the dialog
 * opens.
 */
import Build from '@mui/icons-material/Build'
import Edit from '@mui/icons-material/Edit'
import { Alert, Box, Button, Stack } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Link, useLocation, useNavigate, useParams } from 'react-router'
import { useMechanicContext } from '@/client/state/useMechanicContext'
import { DeleteRecordButton } from '@/client/ui/screen/DeleteRecordButton'
import { RiderChip } from '@/client/ui/tables/RiderChip'
import { Screen } from '@/client/ui/screen/Screen'
import type { SparePart } from '@/contract/spareParts'
import { useSparePart } from '../sparePartsService'
import { usePartDeletion } from '../usePartDeletion'
import { useShelfRights } from '../useShelfRights'
import { Description, Inventory, Notes, Purchase } from './PartFacts'
import { RecordUsageDialog } from './RecordUsageDialog'
import { UsageHistory } from './UsageHistory'

/** Details of a spare part with its recorded uses. */
export default function SparePartDetailPage() {
  const { t } = useTranslation('spare-parts')
  const { id } = useParams()
  const navigate = useNavigate()
  const reads = useSparePart(id)
  const part = reads.data
  const { selectRider } = useMechanicContext()
  // The owner is undefined until the part has loaded, so the rights are worked out again once the
  // data arrives.
  const { mayEdit, mayUse, isRiders, rider } = useShelfRights(part?.ownerId)
  const [isRecording, setRecording] = useState(false)
  // React Router gives the first location of a session the key 'default'. Going back from there
  // would leave the app or do nothing, so the back button gets no handler in that case.
  const isFirstPage = useLocation().key === 'default'
  // Replacing the history entry keeps the Back button from returning to the page of the part that
  // was just deleted.
  const deletion = usePartDeletion(() => {
    if (rider) selectRider(rider.id) // selects the owner of the part, for the inventory to go back to
    void navigate('/spare-parts', { replace: true })
  })
  // False while the part is loading as well as for a deleted one, so the buttons for editing and
  // recording don't flash up before the state is known.
  const isOnShelf = !!part && !part.isArchived

  // The unit cost is turned into a boolean before it serves as a condition, because React would
  // print a bare 0 on the page.
  return (
    <>
      <Screen
        title={part?.name ?? t('detail.title', 'Spare Part Details')}
        label={t('heroLabel', 'SPARE PARTS')}
        subtitle={part && [part.manufacturer, part.partNumber].filter(Boolean).join(' · ')}
        // opened from a link, so there is no previous page
        onBack={isFirstPage ? undefined : () => void navigate(-1)}
        aside={
          <>
            <RiderChip rider={rider} />
            {isOnShelf && mayEdit && (
              <Button
                variant="outlined"
                startIcon={<Edit />}
                component={Link}
                to={`/spare-parts/${part.id}/edit`}
              >
                {t('common:edit', 'Edit')}
              </Button>
            )}
          </>
        }
        actionButton={
          isOnShelf && mayUse && part.quantity > 0
            ? {
                text: t('recordUsage', 'Record Usage'),
                icon: <Build />,
                onClick() {
                  if (isRiders) selectRider(part.ownerId) // the maintenance record belongs to this rider
                  setRecording(true)
                },
              }
            : undefined
        }
        reads={reads}
        failure={t('fetchErrorPrefix', 'Error loading spare part:')}
      >
        {(stored) => (
          <>
            <StockNotice part={stored} />
            <Box sx={panels}>
              <Stack sx={{ gap: 2 }}>
                <Inventory part={stored} />
                <Description part={stored} />
              </Stack>
              <Stack sx={{ gap: 2 }}>
                {(!!stored.unitCost || stored.supplier) && <Purchase part={stored} />}
                {(!isRiders || rider) && <UsageHistory partId={stored.id} />}
                {stored.notes && <Notes part={stored} />}
              </Stack>
            </Box>
            {!stored.isArchived && mayEdit && (
              <DeleteRecordButton onClick={() => deletion.ask(stored)}>
                {t('common:delete', 'Delete')}
              </DeleteRecordButton>
            )}
          </>
        )}
      </Screen>
      {deletion.question}
      {part && (
        <RecordUsageDialog open={isRecording} onClose={() => setRecording(false)} part={part} />
      )}
    </>
  )
}

/**
 * The lower bound of 0 lets a column become narrower than its content. With a plain 1fr, a long
 * unbroken word in the notes could push the grid wider than the screen.
 */
const panels = {
  display: 'grid',
  gap: 2,
  alignItems: 'start',
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', md: 'repeat(2, minmax(0, 1fr))' },
}

/**
 * Shows at most one notice. Deletion is tested first, so a deleted part with no stock left doesn't
 * ask the user to reorder it.
 */
function StockNotice({ part: { isArchived, status } }: { part: SparePart }) {
  const { t } = useTranslation('spare-parts')
  if (isArchived)
    return (
      <Alert severity="info" sx={{ mb: 2 }}>
        {t('archivedInfo', 'This spare part was deleted. What was used of it still counts.')}
      </Alert>
    )
  if (status === 'OUT_OF_STOCK')
    return (
      <Alert severity="error" sx={{ mb: 2 }}>
        {t('outOfStockWarning', 'This part is out of stock! Reorder immediately.')}
      </Alert>
    )
  if (status === 'LOW_STOCK')
    return (
      <Alert severity="warning" sx={{ mb: 2 }}>
        {t('lowStockWarning', 'Low stock warning - consider reordering soon.')}
      </Alert>
    )
  return null
}
