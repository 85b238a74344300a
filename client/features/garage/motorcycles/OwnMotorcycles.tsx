/*
 * Loads the user's motorcycles and shows them as cards, with a dialog in front of each deletion. A
 * card's delete button only stores its motorcycle; that opens the dialog, and confirming there
 * sends the id. Success and failure both end in a notice and a closed dialog. The list itself is
 * not changed here, so its content depends on what the query delivers.
 */
import Add from '@mui/icons-material/Add'
import TwoWheeler from '@mui/icons-material/TwoWheeler'
import { Box } from '@mui/material'
import { useSnackbar } from 'notistack'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Link, useNavigate } from 'react-router'
import { ConfirmationDialog } from '@/client/ui/ConfirmationDialog'
import { EmptyState } from '@/client/ui/EmptyState'
import { ErrorAlert } from '@/client/ui/ErrorAlert'
import { PageHeader } from '@/client/ui/PageHeader'
import type { Motorcycle } from '@/contract/motorcycles'
import { GrowingCards } from '@/client/ui/GrowingCards'
import { useDeleteMotorcycle, useMotorcycles } from '../motorcyclesService'
import { MotorcycleListSkeleton } from './MotorcycleListSkeleton'
import { OwnMotorcycleCard } from './OwnMotorcycleCard'

/** A rider's motorcycles, the one that needs oil told from the others at a glance. */
export function OwnMotorcycles() {
  const { t } = useTranslation('motorcycles')
  const navigate = useNavigate()
  const motorcycles = useMotorcycles()
  // Serves as both the open state of the dialog and the motorcycle it asks about, so the dialog
  // cannot be open without a target.
  const [toDelete, setToDelete] = useState<Motorcycle>()
  // Clearing the target closes the dialog. It happens after a failure too, so another attempt
  // starts again from the card.
  const deletion = useDelete(() => setToDelete(undefined))

  // These returns have to stay below all hooks, since React needs the same hooks on each render.
  // Once both are passed, data is known to be loaded and can be read without a check.
  if (motorcycles.isPending) return <MotorcycleListSkeleton />
  if (motorcycles.isError)
    return <ErrorAlert error={motorcycles.error} onRetry={motorcycles.refetch} />

  // A card counts as being deleted when a deletion is pending and its variables, the id last
  // passed to mutate, match that card. The others keep an active button.
  return (
    <Box className="motorcycles-glass-container">
      <PageHeader
        title={t('pageTitle', 'Motorcycles')}
        subtitle={t('pageSubtitle', 'Manage your motorcycle collection and maintenance history')}
        actionButton={{
          text: t('addMotorcycleButton', 'Add Motorcycle'),
          icon: <Add />,
          component: Link,
          to: '/motorcycles/new',
        }}
      />
      {motorcycles.data.length === 0 && (
        <EmptyState
          icon={<TwoWheeler />}
          title={t('emptyStateText', "You don't have any motorcycles yet.")}
          actionLabel={t('emptyStateButton', 'Add Your First Motorcycle')}
          onAction={() => void navigate('/motorcycles/new')}
        />
      )}
      <GrowingCards items={motorcycles.data}>
        {(motorcycle) => (
          <OwnMotorcycleCard
            key={motorcycle.id}
            motorcycle={motorcycle}
            isDeleting={deletion.isPending && deletion.variables === motorcycle.id}
            onDelete={() => setToDelete(motorcycle)}
          />
        )}
      </GrowingCards>
      {toDelete && (
        <ConfirmationDialog
          open
          title={t('common:dialog.confirmDeletionTitle', 'Confirm Deletion')}
          message={t(
            'deleteConfirmMessage',
            'Are you sure you want to delete the {{make}} {{model}}?',
            { make: toDelete.bikeMake, model: toDelete.bikeModel },
          )}
          confirmText={t('common:button.delete', 'Delete')}
          isLoading={deletion.isPending}
          onConfirm={() => deletion.mutate(toDelete.id)}
          onClose={() => setToDelete(undefined)}
        />
      )}
    </Box>
  )
}

/** Deletes and says how it went, whatever came of it. */
function useDelete(onSettled: () => void) {
  const { t } = useTranslation('motorcycles')
  const { enqueueSnackbar } = useSnackbar()
  // Only variables tells which motorcycle a pending deletion is for; isPending alone would fit
  // them all.
  const { mutate, isPending, variables } = useDeleteMotorcycle()
  // Handed over with each call. The success or error notice reports the outcome, and onSettled
  // follows in either case, so the caller's cleanup need not be repeated in both.
  const notices = {
    onSuccess: () =>
      enqueueSnackbar(t('deleteSuccessSnackbar', 'Motorcycle deleted successfully'), {
        variant: 'success',
      }),
    onError: () =>
      enqueueSnackbar(t('deleteErrorSnackbar', 'Error deleting motorcycle'), { variant: 'error' }),
    onSettled,
  }
  // Has the shape of the mutation but takes just the id, so a caller cannot leave out the notices.
  return { isPending, variables, mutate: (id: string) => mutate(id, notices) }
}
