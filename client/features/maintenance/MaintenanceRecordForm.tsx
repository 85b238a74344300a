import { Button } from '@mui/material'
import { useForm } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { selectUser } from '@/client/api/authSlice'
import { useMotorcycle } from '@/client/features/garage/motorcyclesService'
import { useAppSelector } from '@/client/state/store'
import { FormActions } from '@/client/ui/FormActions'
import { FormSection } from '@/client/ui/FormSection'
import { LoadingState } from '@/client/ui/LoadingState'
import { useUnits, useUserSettings } from '@/client/ui/userSettingsService'
import type { MaintenanceRecord } from '@/contract/maintenance'
import { JobFields, useMaintenanceResolver } from './JobFields'
import { toDraft, toFields } from './maintenanceFields'
import { useCreateMaintenanceRecord, useUpdateMaintenanceRecord } from './maintenanceRecordService'

type Props = {
  motorcycleId: string
  existingRecord?: MaintenanceRecord
  mode?: 'create' | 'edit' | 'view'
  onSubmitSuccess: () => void
  onCancel: () => void
}

/** One job on one motorcycle: to enter, to correct or to look at. */
export function MaintenanceRecordForm(props: Props) {
  const settings = useUserSettings()
  const motorcycle = useMotorcycle(props.motorcycleId)
  const role = useAppSelector(selectUser)?.role
  const name = useAppSelector(selectUser)?.name
  if (settings.isPending || motorcycle.isPending) return <LoadingState fullHeight={false} />
  const serviceProvider = role === 'MECHANIC' ? name : undefined // he does the work himself
  return <RecordForm {...props} start={{ odometer: motorcycle.data?.odometer, serviceProvider }} />
}

type FormProps = Props & { start: Parameters<typeof toFields>[2] }

function RecordForm({ motorcycleId, existingRecord: record, start, ...props }: FormProps) {
  const { t } = useTranslation('maintenance')
  const { distanceUnit: unit } = useUnits()
  const { mode = record ? 'edit' : 'create', onSubmitSuccess, onCancel } = props
  const create = useCreateMaintenanceRecord()
  const update = useUpdateMaintenanceRecord()
  const isSaving = create.isPending || update.isPending
  const { register, handleSubmit, formState } = useForm({
    disabled: mode === 'view' || isSaving,
    defaultValues: toFields(record, unit, start),
    resolver: useMaintenanceResolver(),
  })
  const { errors, dirtyFields } = formState
  const submit = handleSubmit((fields) => {
    const isOdometerTyped = !!dirtyFields.odometer
    const data = toDraft(fields, unit, { motorcycleId, record, isOdometerTyped })
    if (record) update.mutate({ id: record.id, data }, { onSuccess: onSubmitSuccess })
    else create.mutate(data, { onSuccess: onSubmitSuccess })
  })
  const titles = {
    create: t('form.titleAdd', 'Add Maintenance Record'),
    edit: t('form.titleEdit', 'Edit Maintenance Record'),
    view: t('recordsTitle', 'Maintenance Records'),
  }

  return (
    <form onSubmit={(event) => void submit(event)} noValidate>
      <FormSection title={titles[mode]} spacing={2}>
        <JobFields {...{ register, errors }} />
      </FormSection>
      <FormActions
        saving={isSaving}
        error={create.error ?? update.error}
        saveLabel={
          record ? t('form.buttonUpdate', 'Update Record') : t('form.buttonAdd', 'Add Record')
        }
        onCancel={onCancel}
      >
        {mode === 'view' && (
          <Button variant="outlined" onClick={onCancel}>
            {t('common:button.close', 'Close')}
          </Button>
        )}
      </FormActions>
    </form>
  )
}
