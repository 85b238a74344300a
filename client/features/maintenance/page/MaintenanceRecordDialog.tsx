/*
 * Shows a maintenance record read-only, or the form that adds or edits one, inside one responsive
 * dialog. The mode picks the title, and view mode with a record picks the facts; everything else
 * goes to the form. Before the form appears a motorcycle id must be known, so an empty one puts
 * the motorcycle step in front. A successful save clears the selected rider and closes the dialog.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useMechanicContext } from '@/client/state/useMechanicContext'
import { Loaded } from '@/client/ui/loading/Loaded'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import type { MaintenanceRecord } from '@/contract/maintenance'
import { MaintenanceRecordFacts } from '../MaintenanceRecordFacts'
import { MaintenanceRecordForm } from '../MaintenanceRecordForm'
import { useMaintenanceRecord } from '../maintenanceRecordService'
import { MotorcycleStep } from './MotorcycleStep'
import type { RecordDialogMode } from './useRecordDialog'

/**
 * The mode and the record belong together: view and edit are meant to come with a record, create
 * without one.
 */
type Props = {
  open: boolean
  onClose: () => void
  /** If empty, the dialog first asks for the motorcycle. */
  motorcycleId: string
  /**
   * The id is enough, because the facts are read again by id and the form gets the id too.
   */
  existingRecord?: Pick<MaintenanceRecord, 'id'>
  mode: RecordDialogMode
}

/** Dialog to view, add or edit a maintenance record. It is reset each time it opens. */
export function MaintenanceRecordDialog({ open, onClose, mode, existingRecord, ...props }: Props) {
  const { t } = useTranslation('maintenance')
  const titles = {
    create: t('form.titleAdd', 'Add Maintenance Record'),
    edit: t('form.titleEdit', 'Edit Maintenance Record'),
    view: t('spare-parts:usage.form.labelMaintenanceRecord', 'Maintenance Record'),
  }
  // View mode without a record falls through to the form, so a caller must pass the record to get
  // the read-only facts.
  return (
    <ResponsiveDialog open={open} onClose={onClose} maxWidth="md" title={titles[mode]}>
      {mode === 'view' && existingRecord ? (
        <StoredFacts id={existingRecord.id} />
      ) : (
        <JobForm {...props} recordId={existingRecord?.id} onClose={onClose} />
      )}
    </ResponsiveDialog>
  )
}

const StoredFacts = ({ id }: { id: string }) => (
  <Loaded reads={useMaintenanceRecord(id)}>
    {(record) => <MaintenanceRecordFacts record={record} />}
  </Loaded>
)

type FormProps = { motorcycleId: string; recordId?: string; onClose: () => void }

function JobForm({ motorcycleId, recordId, onClose }: FormProps) {
  const { selectRider } = useMechanicContext()
  // The prop is just the starting value. A changed motorcycleId has no effect while this component
  // stays mounted; it takes a fresh mount to pick it up.
  const [chosenId, setChosenId] = useState(motorcycleId)
  if (!chosenId) return <MotorcycleStep onChoose={setChosenId} />
  return (
    <MaintenanceRecordForm
      motorcycleId={chosenId}
      recordId={recordId}
      isTitled
      onCancel={onClose}
      onSubmitSuccess={() => {
        selectRider(null) // goes back to the mechanic's own data
        onClose()
      }}
    />
  )
}
