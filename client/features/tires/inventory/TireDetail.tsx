/*
 * Loads the tire named in the route and shows its facts in two panels. What else appears depends
 * on whether the tire has a rider attached and whether it is archived: editing and deleting need a
 * tire with no rider that is not archived. Editing opens the shared form dialog, and deleting goes
 * through a confirmation that ends on the tire list.
 */
import Edit from '@mui/icons-material/Edit'
import Analytics from '@mui/icons-material/Insights'
import { Alert, Box, Button } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useNavigate, useParams } from 'react-router'
import { DeleteRecordButton } from '@/client/ui/screen/DeleteRecordButton'
import { RiderChip } from '@/client/ui/tables/RiderChip'
import { Screen } from '@/client/ui/screen/Screen'
import { useDeletion } from '@/client/ui/dialogs/useDeletion'
import type { Tire } from '@/contract/tires'
import { TireFormGlass } from '../TireFormGlass'
import { tireService, useTire } from '../tireService'
import { GeneralInformation, UsageInformation } from './TireFacts'
import { labelledTire } from '../tireText'
import { useTireDialog } from './useTireDialog'

/** Details of a tire; read-only if it is archived. */
export default function TireDetail() {
  const { t } = useTranslation('tires')
  const { id } = useParams()
  const navigate = useNavigate()
  const reads = useTire(id)
  const dialog = useTireDialog()
  const deletion = useTireDeletion()
  // Undefined until the tire has loaded, so the title and buttons outside the Screen's child
  // function must cope without it.
  const tire = reads.data
  // False while loading too, which keeps the edit and analytics buttons hidden until the tire is
  // there. As both are constants, TypeScript carries this check over to `tire` in the branches
  // below.
  const isOwn = !!tire && !tire.rider

  return (
    <>
      <Screen
        title={tire ? labelledTire(tire) : t('detail.title', 'Tire Details')}
        aside={
          isOwn && !tire.isArchived ? (
            <Button variant="outlined" startIcon={<Edit />} onClick={() => dialog.show(tire)}>
              {t('common:edit', 'Edit')}
            </Button>
          ) : (
            <RiderChip rider={tire?.rider} />
          )
        }
        actionButton={
          isOwn
            ? {
                text: t('performanceAnalytics', 'Performance Analytics'),
                icon: <Analytics />,
                // Analytics stay available for an archived tire, because this button depends on
                // isOwn alone.
                onClick: () => void navigate(`/analytics/tires?tireId=${tire.id}`),
              }
            : undefined
        }
        reads={reads}
        failure={t('fetchErrorPrefix', 'Error fetching tires: ')}
      >
        {(stored) => (
          <>
            {stored.isArchived && (
              <Alert severity="info" sx={{ mb: 2 }}>
                {t('archivedInfo', 'This tire is archived and cannot be modified.')}
              </Alert>
            )}
            <Box sx={panels}>
              <GeneralInformation tire={stored} />
              <UsageInformation tire={stored} />
            </Box>
            {isOwn && !stored.isArchived && (
              <DeleteRecordButton onClick={() => deletion.ask(stored)}>
                {t('common:delete', 'Delete')}
              </DeleteRecordButton>
            )}
          </>
        )}
      </Screen>
      {deletion.question}
      <TireFormGlass {...dialog.props} />
    </>
  )
}

/**
 * The zero minimum lets a column become narrower than its content, so a long value cannot push the
 * grid wider than the screen. The panels stack on small screens and stand side by side from `md`
 * up.
 */
const panels = {
  display: 'grid',
  gap: 2,
  alignItems: 'start',
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', md: 'repeat(2, minmax(0, 1fr))' },
}

/**
 * Deleting here calls the same archive method as the list page, with texts of its own.
 */
function useTireDeletion() {
  const { t } = useTranslation('tires')
  const navigate = useNavigate()
  return useDeletion<Tire>({
    remove: tireService.archive,
    title: t('deleteConfirm.title', 'Delete Tire'),
    nameOf: labelledTire,
    message: () =>
      t(
        'deleteConfirm.message',
        'Are you sure you want to delete this tire? This action cannot be undone.',
      ),
    deleted: t('deleteSuccess', 'Tire deleted successfully'),
    failed: t('deleteError', 'Failed to delete tire'),
    // The page shows the tire that was just removed, so it is left for the list.
    onDeleted: () => void navigate('/tires'),
  })
}
