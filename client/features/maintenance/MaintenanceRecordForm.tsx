import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { z } from 'zod'
import { selectUser } from '@/client/api/authSlice'
import { motorcycleName } from '@/client/features/garage/motorcycleName'
import { useMotorcycle, useSharedMotorcycle } from '@/client/features/garage/motorcyclesService'
import { personName } from '@/client/features/garage/owners'
import { useAppSelector } from '@/client/state/store'
import { readDecimal } from '@/client/ui/formats/decimalNumber'
import { FormSection } from '@/client/ui/forms/FormSection'
import { Loaded } from '@/client/ui/loading/Loaded'
import { LoadingState } from '@/client/ui/loading/LoadingState'
import { RecordForm } from '@/client/ui/forms/RecordForm'
import { optional, together } from '@/client/ui/loading/reading'
import { useRecordForm } from '@/client/ui/forms/useRecordForm'
import { useUserSettings } from '@/client/ui/formats/userSettingsService'
import type { MaintenanceRecord } from '@/contract/maintenance'
import type { Motorcycle } from '@/contract/motorcycles'
import type { DistanceUnit } from '@/contract/settings'
import type { UserSummary } from '@/contract/users'
import { JobFields, useMaintenanceSchema } from './JobFields'
import { toDraft, toFields } from './maintenanceFields'
import { maintenanceRecordService, useMaintenanceRecord } from './maintenanceRecordService'
import { mostOf, type PartEntry, toEntry, toJobParts, unitsIn } from './parts/partEntries'
import { PartsUsed } from './parts/PartsUsed'

type Props = {
  motorcycleId: string
  /** The record to change; without one a new one is made. */
  recordId?: string
  /** A dialog has the title above the form already. */
  isTitled?: boolean
  onSubmitSuccess: () => void
  onCancel: () => void
}

/** One job on one motorcycle, to enter or to correct, with the parts it took. */
export function MaintenanceRecordForm({ recordId, motorcycleId, ...props }: Props) {
  const user = useAppSelector(selectUser)
  const isMechanic = user?.role === 'MECHANIC'
  const shared = useSharedMotorcycle(isMechanic ? motorcycleId : '') // tells whose it is
  const record = useMaintenanceRecord(recordId)
  const reads = together(
    useUserSettings(),
    useMotorcycle(motorcycleId),
    optional(shared, isMechanic),
    recordId ? record : optional(record, false),
  )
  return (
    <Loaded reads={reads} isFresh skeleton={<LoadingState fullHeight={false} />}>
      {([{ distanceUnit }, motorcycle, ofRider, stored]) => (
        <JobForm
          {...props}
          motorcycle={motorcycle}
          rider={ofRider?.rider}
          record={stored ?? undefined}
          unit={distanceUnit}
          serviceProvider={isMechanic ? user.name : undefined} // he does the work himself
        />
      )}
    </Loaded>
  )
}

type FormProps = Omit<Props, 'motorcycleId' | 'recordId'> & {
  motorcycle: Motorcycle
  /** Whose motorcycle it is, if a mechanic does the job. */
  rider: UserSummary | undefined
  record: MaintenanceRecord | undefined
  unit: DistanceUnit
  serviceProvider: string | undefined
}

function JobForm({ motorcycle, record, rider, serviceProvider, ...props }: FormProps) {
  const { t } = useTranslation('maintenance')
  const [unit] = useState(props.unit) // what was typed keeps its meaning
  const [fields] = useState(() => ({
    ...toFields(record, unit, { odometer: motorcycle.odometer, serviceProvider }),
    parts: record?.sparePartUsages.map(toEntry) ?? [],
  }))
  const start = { motorcycleId: motorcycle.id, shownOdometer: fields.odometer }
  const form = useRecordForm({
    schema: useJobSchema(),
    record,
    fields,
    toDraft: ({ parts, ...job }) => ({ ...toDraft(job, unit, start), parts: toJobParts(parts) }),
    service: maintenanceRecordService,
    saved: t('form.saved', 'Maintenance record saved'),
    failed: t('form.saveFailed', 'Failed to save maintenance record'),
    onSaved: props.onSubmitSuccess,
  })
  const title = record
    ? t('form.titleEdit', 'Edit Maintenance Record')
    : t('form.titleAdd', 'Add Maintenance Record')
  // customers ride the same models
  const whose = [motorcycleName(motorcycle), rider && personName(rider)].filter(Boolean).join(' - ')
  return (
    <RecordForm
      form={form}
      saveLabel={
        record ? t('form.buttonUpdate', 'Update Record') : t('form.buttonAdd', 'Add Record')
      }
      onCancel={props.onCancel}
    >
      <FormSection title={props.isTitled ? whose : title} spacing={2}>
        <JobFields />
      </FormSection>
      <PartsUsed motorcycle={motorcycle} riderId={rider?.id} isNew={!record} />
    </RecordForm>
  )
}

/** No more parts than there are; the server would refuse them when the job is stored already. */
function useJobSchema() {
  const { t } = useTranslation('spare-parts')
  const job = useMaintenanceSchema()
  const part = z.custom<PartEntry>().superRefine((entry, context) => {
    const complain = (path: keyof PartEntry, message: string) =>
      context.addIssue({ code: 'custom', path: [path], message })
    if (unitsIn(entry.quantity) > mostOf(entry))
      complain('quantity', `${t('available', 'available')}: ${mostOf(entry)}`)
    if (!((readDecimal(entry.price) ?? 0) >= 0))
      complain('price', t('maintenance:form.validation.amount', 'Enter 0 or more'))
  })
  return job.extend({ parts: z.array(part) })
}
