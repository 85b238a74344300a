/*
 * Records the use of a part, either from one's own inventory or, for a mechanic, from a rider's.
 * `OpenDialog` gathers the options, and `UsageForm` then derives the starting values once and
 * passes schema, conversion and service to `useRecordForm`. Because those values are fixed on the
 * first render, the options and settings have to be there before the form mounts. The service from
 * `usageRecorder` keeps state between attempts, since a correction deletes the earlier use and
 * records a new one.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import {
  type AnyMotorcycle,
  useMotorcycles,
  useSharedMotorcycles,
} from '@/client/features/garage/motorcyclesService'
import { useUnits, useUserSettings } from '@/client/ui/formats/userSettingsService'
import { maintenanceRecordService } from '@/client/features/maintenance/maintenanceRecordService'
import { Loaded } from '@/client/ui/loading/Loaded'
import { optionalQuery, combineQueries, type QueryState } from '@/client/ui/loading/queryState'
import { RecordForm } from '@/client/ui/forms/RecordForm'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import { useRecordForm } from '@/client/ui/forms/useRecordForm'
import type { NewSparePartUsage, SparePart } from '@/contract/spareParts'
import { sparePartsService, useSpareParts } from '../sparePartsService'
import { useShelfRights } from '../useShelfRights'
import { OwnPartFields } from './OwnPartFields'
import { UsageFieldsPanel } from './UsageFieldsPanel'
import { recordUsageFormSchema, toDraft, toFields, type UsageFields } from './usageFields'
import { WorkFields } from './WorkFields'

type Props = { open: boolean; onClose: () => void; part: SparePart }

/** Records the use of a part and, optionally, the maintenance it was used for. */
export function RecordUsageDialog({ open, onClose, part }: Props) {
  const { t } = useTranslation('spare-parts')
  return (
    <ResponsiveDialog
      open={open}
      onClose={onClose}
      maxWidth="md"
      title={t('usage.form.titleAdd', 'Record Spare Part Usage')}
    >
      <OpenDialog part={part} onClose={onClose} />
    </ResponsiveDialog>
  )
}

/**
 * Loads the options of the form: the motorcycles of the part's owner, and the mechanic's own parts
 * of the same category.
 */
function OpenDialog({ part, onClose }: Omit<Props, 'open'>) {
  const { isRiders } = useShelfRights(part.ownerId)
  // Hooks cannot be called conditionally, so both lists are requested with opposite flags and the
  // one that fits the owner is picked below.
  const own = useMotorcycles(false, !isRiders)
  const shared = useSharedMotorcycles(isRiders)
  // Shared motorcycles can belong to several riders, so they are filtered by owner further down:
  // for a part of rider A, those of rider B are left out.
  const motorcycles: QueryState<AnyMotorcycle[]> = isRiders ? shared : own
  // Own parts matter only for a rider's part; otherwise `shelf` falls back to an empty list. The
  // user settings join the combined queries without their value being taken from the result, as
  // the form gets its unit from `useUnits`.
  const mine = useSpareParts({ contextRiderId: 'self' }, { enabled: isRiders })
  return (
    <Loaded
      reads={combineQueries(
        motorcycles,
        optionalQuery(mine, isRiders),
        optionalQuery(useUserSettings()),
      )}
    >
      {([all, shelf]) => (
        <UsageForm
          part={part}
          motorcycles={all.filter(({ rider }) => !isRiders || rider?.id === part.ownerId)}
          ownParts={(shelf ?? []).filter(
            ({ category, quantity }) => category === part.category && quantity > 0,
          )}
          onClose={onClose}
        />
      )}
    </Loaded>
  )
}

type FormProps = Omit<Props, 'open'> & { motorcycles: AnyMotorcycle[]; ownParts: SparePart[] }

function UsageForm({ part, motorcycles, ownParts, onClose }: FormProps) {
  const { t } = useTranslation('spare-parts')
  const { isRiders, ...rights } = useShelfRights(part.ownerId)
  const mayEnterWork = rights.mayEnterWork && motorcycles.length > 0 // a maintenance record needs a motorcycle
  // Kept in state so that the starting values and every draft use the same moment, however long
  // the form stays open.
  const [now] = useState(() => new Date())
  const { distanceUnit: unit } = useUnits()
  // Gives `undefined` if no motorcycle is chosen or the id is not in the list.
  const odometerOf = (id: string | null) =>
    motorcycles.find((motorcycle) => motorcycle.id === id)?.odometer
  const [fields] = useState(() =>
    toFields({ part, now, unit, mayEnterWork, odometer: odometerOf(part.motorcycleId) }),
  )
  // Stock of the source chosen in the form. With 2 pieces of the rider's part and 5 of the
  // selected own part, this gives 2 while the switch is off and 5 while it is on. With the switch
  // on and no part selected it gives 0.
  const availableOf = ({ useOwnInventory, mechanicPartId }: UsageFields) =>
    useOwnInventory
      ? (ownParts.find(({ id }) => id === mechanicPartId)?.quantity ?? 0)
      : part.quantity
  // React calls the function once as an initialiser, so one recorder lives as long as the form. A
  // new one on each render would lose the remembered `job`.
  const [service] = useState(usageRecorder)
  const form = useRecordForm({
    schema: recordUsageFormSchema(t, { availableOf, odometerOf, unit }),
    fields,
    // The odometer is looked up again here, since the user may have chosen another motorcycle than
    // the part's own.
    toDraft: (typed) =>
      toDraft(typed, {
        part,
        now,
        unit,
        description: t('usage.form.usedPart', 'Used {{name}}', { name: part.name }),
        odometer: odometerOf(typed.motorcycleId),
      }),
    service,
    saved: ({ createMaintenanceRecord }) =>
      createMaintenanceRecord
        ? t('usage.form.successWithMaintenance', 'Usage and maintenance recorded successfully')
        : t('usage.form.success', 'Usage recorded successfully'),
    failed: t('usage.form.saveError', 'Failed to save usage record'),
    onSaved: onClose,
  })
  return (
    <RecordForm
      form={form}
      saveLabel={t('usage.form.buttonAdd', 'Record Usage')}
      onCancel={onClose}
    >
      <UsageFieldsPanel part={part} isForRider={isRiders} />
      {isRiders && <OwnPartFields parts={ownParts} />}
      {mayEnterWork && <WorkFields motorcycles={motorcycles} />}
    </RecordForm>
  )
}

/**
 * If the reply to a first attempt was lost, and the user then corrects the form, this deletes the
 * first use with its maintenance record before saving again.
 */
function usageRecorder() {
  // Id of the maintenance record from the latest reply; it stays `null` until a reply arrives and
  // for a use without maintenance.
  let job: string | null = null
  async function create(draft: NewSparePartUsage) {
    const usage = await sparePartsService.recordUsage(draft)
    job = usage.maintenanceRecordId
    return usage
  }
  // The deletion is awaited before the new use is recorded. If it fails, the error ends the
  // update, and no second use is added beside the first.
  async function update({ id, draft }: { id: string; draft: NewSparePartUsage }) {
    // Only one of the two deletions runs, so the first relies on the use going away together with
    // its maintenance record.
    if (job) await maintenanceRecordService.delete(job)
    else await sparePartsService.deleteUsage(id)
    // Going through `create` also renews `job`, so that a further correction targets the latest
    // record.
    return create(draft)
  }
  return { create, update }
}
