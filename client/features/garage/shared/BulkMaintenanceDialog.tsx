/*
 * Shows a dialog with one maintenance form and saves its input as a separate record for each
 * selected motorcycle. Submitting validates the fields, then a single mutation sends the requests
 * together and waits until each has settled. The saved ids go to the parent through onSaved, which
 * is expected to take them out of the selection, and the failures become one error shown in the
 * dialog. A retry therefore covers only what is left, and each motorcycle keeps its own creator
 * between tries.
 */
import { zodResolver } from '@hookform/resolvers/zod'
import { Alert, Box, Button } from '@mui/material'
import { useMutation } from '@tanstack/react-query'
import { useState } from 'react'
import { FormProvider, useForm } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { Refused } from '@/client/api/call'
import {
  MaintenanceRecordFields,
  useMaintenanceSchema,
} from '@/client/features/maintenance/MaintenanceRecordFields'
import {
  type MaintenanceFields,
  toDraft,
  toFields,
} from '@/client/features/maintenance/maintenanceFields'
import { maintenanceRecordService } from '@/client/features/maintenance/maintenanceRecordService'
import { queryClient } from '@/client/state/queryClient'
import { ErrorAlert } from '@/client/ui/loading/ErrorAlert'
import { useFailureText } from '@/client/ui/loading/failureText'
import { idempotentCreator } from '@/client/ui/forms/idempotentCreator'
import { FormRow } from '@/client/ui/forms/FormRow'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import { useDirtyCheck, useUnsavedChanges } from '@/client/ui/forms/unsavedChanges'
import type { Job, MaintenanceRecord } from '@/contract/maintenance'
import { motorcycleName } from '../motorcycleName'
import type { GarageEntry } from './garageEntry'

type Props = {
  open: boolean
  /**
   * Can shrink while the dialog is open, because the parent removes the saved ones and those
   * without permission. An empty list disables Save.
   */
  motorcycles: GarageEntry[]
  /**
   * Receives the ids of motorcycles whose record was saved, so that a retry does not save them
   * again.
   */
  onSaved: (ids: string[]) => void
  onClose: () => void
}

/**
 * A function rather than a constant, so that each reset starts from newly computed defaults. The
 * type comes after the spread and so wins over the one from toFields.
 */
const fresh = () => ({ ...toFields(undefined, 'km', {}), type: 'OIL_CHANGE' as const })

/** Adds the same maintenance record to all selected motorcycles. */
export function BulkMaintenanceDialog({ open, motorcycles, onSaved, onClose }: Props) {
  const { t } = useTranslation('maintenance')
  const form = useForm<MaintenanceFields>({
    defaultValues: fresh(),
    resolver: zodResolver(useMaintenanceSchema()),
  })
  const save = useSaveForAll(motorcycles, onSaved)
  useUnsavedChanges(useDirtyCheck(form).isChanged, save.isPending)
  // handleSubmit calls the mutation only with fields that passed the schema. The onSuccess given
  // here runs only when no motorcycle failed; after a partial failure the dialog stays open with
  // its input, ready for another try.
  const submit = form.handleSubmit((fields) =>
    save.mutate(fields, {
      onSuccess: () => {
        // Keeps the type just used for the next batch, while the other fields return to their
        // defaults.
        form.reset({ ...fresh(), type: fields.type })
        onClose()
      },
    }),
  )

  function close() {
    save.reset() // clears the error and keeps the input
    onClose()
  }

  // The ref on the error box is a new function on each render, so React calls it again each time,
  // first with null and then with the element. Hence the optional call, and hence the error
  // scrolls into view on a repeated failure too.
  return (
    <ResponsiveDialog
      open={open}
      onClose={close}
      title={t('bulkMaintenanceTitle', 'Add Maintenance for {{count}} Motorcycles', {
        count: motorcycles.length,
      })}
      actions={
        <>
          <Button variant="outlined" onClick={close}>
            {t('common:button.cancel', 'Cancel')}
          </Button>
          <Button
            variant="contained"
            onClick={() => void submit()}
            loading={save.isPending}
            disabled={motorcycles.length === 0} // riders may have stopped sharing meanwhile
          >
            {t('common:button.save', 'Save')}
          </Button>
        </>
      }
    >
      <FormRow>
        <FormProvider {...form}>
          <MaintenanceRecordFields
            odometerHelp={t(
              'bulkOdometerHelp',
              'Optional - will use current odometer if not specified',
            )}
          />
        </FormProvider>
      </FormRow>
      {save.error && (
        <Box ref={(panel: HTMLElement | null) => panel?.scrollIntoView({ block: 'nearest' })}>
          <ErrorAlert error={save.error} sx={{ mt: 2 }} />
        </Box>
      )}
      <Alert severity="info" sx={{ mt: 2 }}>
        {t(
          'bulkMaintenanceInfo',
          'This will create individual maintenance records for each selected motorcycle',
        )}
      </Alert>
    </ResponsiveDialog>
  )
}

const newCreator = () => idempotentCreator<Job, MaintenanceRecord>()

/** Saves one record for each motorcycle. Afterwards rejects with the names of those that failed. */
function useSaveForAll(motorcycles: GarageEntry[], onSaved: Props['onSaved']) {
  const { t } = useTranslation('dataSharing')
  const { distanceUnit } = useUnits()
  const textOf = useFailureText()
  /** Includes the rider's name, because riders have the same models. */
  const nameOf = (motorcycle: GarageEntry) =>
    [motorcycleName(motorcycle), motorcycle.rider?.name].filter(Boolean).join(' • ')
  /** The motorcycle exists, since it is in the list: a 404 means that the permission is missing. */
  const explain = (motorcycle: GarageEntry, reason: unknown) =>
    reason instanceof Refused && reason.status === 404
      ? `${nameOf(motorcycle)}: ${t('permissionDenied', "You don't have permission to access this resource")}`
      : textOf(reason, nameOf(motorcycle))

  // The initializer runs once, so the same Map survives re-renders and closing the dialog, as long
  // as the component stays mounted. A second try for a motorcycle finds the creator of its first
  // try here; a new Map on each render would lose that link.
  const [creators] = useState(() => new Map<string, ReturnType<typeof newCreator>>())
  function create(motorcycleId: string, fields: MaintenanceFields) {
    const draft = toDraft(fields, distanceUnit, { motorcycleId, shownOdometer: '' })
    const send = creators.get(motorcycleId) ?? newCreator()
    creators.set(motorcycleId, send)
    return send(maintenanceRecordService, draft)
  }

  // With three motorcycles of which the second is refused, outcomes holds fulfilled, rejected,
  // fulfilled. The first and third ids go to onSaved and the error names the second. Promise.all
  // would reject at the first refusal and hide which of the others were saved.
  async function saveAll(fields: MaintenanceFields) {
    const outcomes = await Promise.allSettled(motorcycles.map(({ id }) => create(id, fields)))
    // Must come before the throw below, or the saved ones would stay selected and be sent again.
    onSaved(
      motorcycles.filter((_, index) => outcomes[index]?.status === 'fulfilled').map(({ id }) => id),
    )
    // Outcomes have the order of the motorcycles, so the index links them. The list is the one
    // captured when saving began, so the change of selection through onSaved does not shift it.
    const failures = outcomes.flatMap((outcome, index) =>
      outcome.status === 'rejected' ? [explain(motorcycles[index]!, outcome.reason)] : [],
    )
    if (failures.length > 0) throw new Error(failures.join('. '))
  }
  return useMutation({
    mutationFn: saveAll,
    // The returned promise is awaited, so the mutation stays pending and its error appears only
    // after the active queries have been fetched again.
    onError: () => queryClient.invalidateQueries(), // some records may have been saved
  })
}
