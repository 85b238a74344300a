/*
 * Shows a rider's own setups and the ways to add, edit, compare and archive them. One query
 * supplies the list, and its state picks between skeleton, failure notice, empty state and table.
 * Adding and editing share one form, driven by `useSetupDialog`. Archiving runs through
 * `useArchive`: a row asks, the dialog confirms, the mutation runs, and the row shows progress
 * while any failure appears above the list.
 */
import Add from '@mui/icons-material/Add'
import CompareArrows from '@mui/icons-material/CompareArrows'
import Tune from '@mui/icons-material/Tune'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { ConfirmationDialog } from '@/client/ui/ConfirmationDialog'
import { EmptyState } from '@/client/ui/EmptyState'
import { ErrorAlert } from '@/client/ui/ErrorAlert'
import { PageHeader } from '@/client/ui/PageHeader'
import type { Setup } from '@/contract/setups'
import { SetupFormGlass } from '../SetupFormGlass'
import { useDeleteSetup, useSetups } from '../setupService'
import { ListReadFailure } from './setupNotices'
import { SetupTable, SetupTableSkeleton } from './SetupTable'
import { useSetupDialog } from './useSetupDialog'

/** A rider's sheets, where they are added, changed and put away. */
export function OwnSetups() {
  const { t } = useTranslation('setups')
  const navigate = useNavigate()
  // The states are checked one by one, not as alternatives: after a failed refetch the earlier
  // data is still there, so the failure notice can stand above the table.
  const setups = useSetups()
  const dialog = useSetupDialog()
  const archiving = useArchive()

  return (
    <>
      <PageHeader
        title={t('pageTitle', 'Motorcycle Setups')}
        subtitle={t('pageSubtitle', 'Manage your motorcycle configurations and settings')}
        actionButton={{
          text: t('addSetupButton', 'Add Setup'),
          icon: <Add />,
          onClick: dialog.add,
        }}
        secondaryButton={{
          text: t('comparison.compareSetups', 'Compare Setups'),
          icon: <CompareArrows />,
          onClick: () => void navigate('/setups/compare'),
        }}
      />
      <ErrorAlert error={archiving.failure} sx={{ mb: 2 }} />
      {setups.isPending && <SetupTableSkeleton />}
      {setups.isError && <ListReadFailure error={setups.error} onRetry={setups.refetch} />}
      {setups.data?.length === 0 && (
        <EmptyState
          icon={<Tune />}
          title={t('emptyTable', 'No setups found.')}
          actionLabel={t('addSetupButton', 'Add Setup')}
          onAction={dialog.add}
        />
      )}
      {setups.data && setups.data.length > 0 && (
        <SetupTable
          setups={setups.data}
          home="/setups"
          onEdit={dialog.edit}
          onArchive={archiving.ask}
          archivingId={archiving.runningId}
        />
      )}
      {archiving.question}
      <SetupFormGlass {...dialog.props} />
    </>
  )
}

/** Asks first. What went wrong stays on the screen until the next attempt. */
function useArchive() {
  const { t } = useTranslation('setups')
  // The setup in question, or undefined while no dialog is open. Holding the whole setup lets the
  // dialog show its name.
  const [asked, setAsked] = useState<Setup>()
  const { mutate, isPending, variables, error } = useDeleteSetup()
  const question = asked && (
    <ConfirmationDialog
      open
      title={t('tooltip.archiveSetup', 'Archive Setup')}
      message={
        <>
          <strong>{asked.name}</strong>
          <br />
          {t('archiveConfirm', 'Are you sure you want to archive this setup?')}
        </>
      }
      confirmText={t('tooltip.archiveSetup', 'Archive Setup')}
      onConfirm={() => {
        // Closing the dialog straight after this doesn't disturb the request, since the id has
        // already been passed on. Progress then shows in the table.
        mutate(asked.id)
        setAsked(undefined)
      }}
      onClose={() => setAsked(undefined)}
    />
  )
  // The text ends in a space that a translation may lack, so it is trimmed and exactly one space
  // is put before the message.
  const prefix = t('archiveMutationErrorPrefix', 'Error archiving setup: ')
  // `variables` is the id given to the latest mutate call and remains after it has finished, so it
  // counts as running only while the mutation is pending.
  return {
    ask: setAsked,
    question,
    runningId: isPending ? variables : undefined,
    failure: error && `${prefix.trim()} ${error.message}`,
  }
}
