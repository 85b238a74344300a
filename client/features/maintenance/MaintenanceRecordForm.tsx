import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { selectUser } from '@/client/api/authSlice'
import { useMotorcycle } from '@/client/features/garage/motorcyclesService'
import { useAppSelector } from '@/client/state/store'
import { FormSection } from '@/client/ui/FormSection'
import { Loaded } from '@/client/ui/Loaded'
import { LoadingState } from '@/client/ui/LoadingState'
import { RecordForm } from '@/client/ui/RecordForm'
import { together } from '@/client/ui/reading'
import { useRecordForm } from '@/client/ui/useRecordForm'
import { useUserSettings } from '@/client/ui/userSettingsService'
import type { MaintenanceRecord } from '@/contract/maintenance'
import type { DistanceUnit } from '@/contract/settings'
import { JobFields, useMaintenanceSchema } from './JobFields'
import { toDraft, toFields } from './maintenanceFields'
import { maintenanceRecordService, useMaintenanceRecord } from './maintenanceRecordService'

type Props = {
  motorcycleId: string
  /** The record to change; without one a new one is made. */
  recordId?: string
  onSubmitSuccess: () => void
  onCancel: () => void
}

/** One job on one motorcycle, to enter or to correct. */
export function MaintenanceRecordForm({ recordId, ...props }: Props) {
  const settings = useUserSettings()
  const motorcycle = useMotorcycle(recordId ? '' : props.motorcycleId)
  const record = useMaintenanceRecord(recordId)
  const user = useAppSelector(selectUser)
  const serviceProvider = user?.role === 'MECHANIC' ? user.name : undefined // he does the work himself
  const waiting = <LoadingState fullHeight={false} />

  if (recordId)
    return (
      <Loaded reads={together(record, settings)} isFresh skeleton={waiting}>
        {([stored, { distanceUnit: unit }]) => (
          <JobForm {...props} record={stored} unit={unit} start={{}} />
        )}
      </Loaded>
    )
  return (
    <Loaded reads={together(motorcycle, settings)} isFresh skeleton={waiting}>
      {([{ odometer }, { distanceUnit: unit }]) => (
        <JobForm {...props} unit={unit} start={{ odometer, serviceProvider }} />
      )}
    </Loaded>
  )
}

type FormProps = Omit<Props, 'recordId'> & {
  record?: MaintenanceRecord
  unit: DistanceUnit
  start: Parameters<typeof toFields>[2]
}

function JobForm({ motorcycleId, record, start, ...props }: FormProps) {
  const { t } = useTranslation('maintenance')
  const [unit] = useState(props.unit) // what was typed keeps its meaning
  const [fields] = useState(() => toFields(record, unit, start))
  const form = useRecordForm({
    schema: useMaintenanceSchema(),
    record,
    fields,
    toDraft: (typed) => toDraft(typed, unit, { motorcycleId, shownOdometer: fields.odometer }),
    service: maintenanceRecordService,
    saved: t('form.saved', 'Maintenance record saved'),
    failed: t('form.saveFailed', 'Failed to save maintenance record'),
    onSaved: props.onSubmitSuccess,
  })
  return (
    <RecordForm
      form={form}
      saveLabel={
        record ? t('form.buttonUpdate', 'Update Record') : t('form.buttonAdd', 'Add Record')
      }
      onCancel={props.onCancel}
    >
      <FormSection
        title={
          record
            ? t('form.titleEdit', 'Edit Maintenance Record')
            : t('form.titleAdd', 'Add Maintenance Record')
        }
        spacing={2}
      >
        <JobFields />
      </FormSection>
    </RecordForm>
  )
}
