/*
 * Loads what the form of a maintenance record needs, then lets the user add or edit the record
 * together with its spare parts. The outer component waits for the settings, the motorcycle and,
 * where they apply, the rider and the stored record; only then does it mount LoadedForm, which
 * copies them into starting values. On the way out, the schema checks the fields and the stock,
 * and toDraft and toJobParts shape the request for the service.
 */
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
import { optionalQuery, combineQueries } from '@/client/ui/loading/queryState'
import { useRecordForm } from '@/client/ui/forms/useRecordForm'
import { useUserSettings } from '@/client/ui/formats/userSettingsService'
import type { MaintenanceRecord } from '@/contract/maintenance'
import type { Motorcycle } from '@/contract/motorcycles'
import type { DistanceUnit } from '@/contract/settings'
import type { UserSummary } from '@/contract/users'
import { MaintenanceRecordFields, useMaintenanceSchema } from './MaintenanceRecordFields'
import { toDraft, toFields } from './maintenanceFields'
import { maintenanceRecordService, useMaintenanceRecord } from './maintenanceRecordService'
import { mostOf, type PartEntry, toEntry, toJobParts, unitsIn } from './parts/partEntries'
import { PartsUsed } from './parts/PartsUsed'

type Props = {
  motorcycleId: string
  /** The record to edit; undefined for a new one. */
  recordId?: string
  /** Hides the title of the form, for a dialog with its own. */
  isTitled?: boolean
  onSubmitSuccess: () => void
  onCancel: () => void
}

/** Adds or edits a maintenance record, with the spare parts used. */
export function MaintenanceRecordForm({ recordId, motorcycleId, ...props }: Props) {
  const user = useAppSelector(selectUser)
  const isMechanic = user?.role === 'MECHANIC'
  const shared = useSharedMotorcycle(isMechanic ? motorcycleId : '') // needed for the name of the rider
  const record = useMaintenanceRecord(recordId)
  // The order must match the tuple destructured below. Without an id the query of the record is
  // disabled and stays pending, so for a new record it is marked as not needed. An existing record
  // has to be read first, because LoadedForm takes its starting values only once.
  const reads = combineQueries(
    useUserSettings(),
    useMotorcycle(motorcycleId),
    optionalQuery(shared, isMechanic),
    recordId ? record : optionalQuery(record, false),
  )
  return (
    <Loaded reads={reads} isFresh skeleton={<LoadingState fullHeight={false} />}>
      {([{ distanceUnit }, motorcycle, ofRider, stored]) => (
        <LoadedForm
          {...props}
          motorcycle={motorcycle}
          rider={ofRider?.rider}
          record={stored ?? undefined}
          unit={distanceUnit}
          serviceProvider={isMechanic ? user.name : undefined} // a mechanic is the service provider by default
        />
      )}
    </Loaded>
  )
}

type FormProps = Omit<Props, 'motorcycleId' | 'recordId'> & {
  motorcycle: Motorcycle
  /** The owner of the motorcycle, when a mechanic adds the record. */
  rider: UserSummary | undefined
  /**
   * Undefined for a new record, which decides the title, the label of the save button and isNew
   * for the parts.
   */
  record: MaintenanceRecord | undefined
  unit: DistanceUnit
  serviceProvider: string | undefined
}

function LoadedForm({ motorcycle, record, rider, serviceProvider, ...props }: FormProps) {
  const { t } = useTranslation('maintenance')
  const [unit] = useState(props.unit) // a change of the unit must not reinterpret typed numbers
  // The initialiser runs once, at mount, so data that arrives later does not replace what the user
  // has typed. A new record starts with no parts.
  const [fields] = useState(() => ({
    ...toFields(record, unit, { odometer: motorcycle.odometer, serviceProvider }),
    parts: record?.sparePartUsages.map(toEntry) ?? [],
  }))
  // toDraft compares the typed odometer with this text, so it has to be the text as first shown,
  // such as 621.4 for 1000 km in miles.
  const start = { motorcycleId: motorcycle.id, shownOdometer: fields.odometer }
  const form = useRecordForm({
    schema: useRecordSchema(),
    record,
    fields,
    // The parts are taken out first because toDraft copies the remaining fields into the request,
    // where the parts need the shape that toJobParts gives them.
    toDraft: ({ parts, ...fields }) => ({
      ...toDraft(fields, unit, start),
      parts: toJobParts(parts),
    }),
    service: maintenanceRecordService,
    saved: t('form.saved', 'Maintenance record saved'),
    failed: t('form.saveFailed', 'Failed to save maintenance record'),
    onSaved: props.onSubmitSuccess,
  })
  const title = record
    ? t('form.titleEdit', 'Edit Maintenance Record')
    : t('form.titleAdd', 'Add Maintenance Record')
  // riders often have the same model, so the name of the owner is added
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
        <MaintenanceRecordFields />
      </FormSection>
      <PartsUsed motorcycle={motorcycle} riderId={rider?.id} isNew={!record} />
    </RecordForm>
  )
}

/** Checks the stock of the parts before saving, for an error at the field. */
function useRecordSchema() {
  const { t } = useTranslation('spare-parts')
  const schema = useMaintenanceSchema()
  // z.custom without a check accepts any value, so the two rules below are the whole validation of
  // a part.
  const part = z.custom<PartEntry>().superRefine((entry, context) => {
    // The path is relative to the entry, so the issue lands on the input of that part, for example
    // parts.0.quantity.
    const complain = (path: keyof PartEntry, message: string) =>
      context.addIssue({ code: 'custom', path: [path], message })
    // Taking exactly the available number passes. The limit comes from the entry, not from a new
    // request, so stock that others used meanwhile is left for the server to refuse.
    if (unitsIn(entry.quantity) > mostOf(entry))
      complain('quantity', `${t('available', 'available')}: ${mostOf(entry)}`)
    // A price that gives no number counts as 0 and passes. The negated form also catches NaN, for
    // which >= is false.
    if (!((readDecimal(entry.price) ?? 0) >= 0))
      complain('price', t('maintenance:form.validation.amount', 'Enter 0 or more'))
  })
  return schema.extend({ parts: z.array(part) })
}
