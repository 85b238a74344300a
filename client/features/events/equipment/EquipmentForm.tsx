/*
 * Lets a rider pick motorcycle, setup and tires, and saves the choice as the plan or as the actual
 * equipment, depending on the mode. Edits lie over the stored values, and the values to save, the
 * detected tire changes and the state of the button are derived from both on each render. A submit
 * goes straight to saving, or first through a confirmation dialog if a tire was replaced. Below
 * the form, outside planning, come tire changes that failed to be recorded and the log of recorded
 * ones.
 */
import { Alert, Box, Button, Stack } from '@mui/material'
import { type FormEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { changesOf } from '@/client/ui/forms/changesOf'
import { useUnsavedChanges } from '@/client/ui/forms/unsavedChanges'
import { ErrorAlert } from '@/client/ui/loading/ErrorAlert'
import { useFailureText } from '@/client/ui/loading/failureText'
import type { EquipmentDraft, EquipmentSet, Event } from '@/contract/events'
import { ConfirmTireChange } from './ConfirmTireChange'
import { EquipmentFields } from './EquipmentFields'
import type { PlannerMode } from './EventEquipmentPlanner'
import { type Garage, setupsFor } from './garageChoices'
import { tireChanges } from './tireChange'
import { type ChangeNote, TireChangeBox } from './TireChangeBox'
import { TireChangeLog } from './TireChangeLog'
import { UnwrittenTireChanges } from './UnwrittenTireChanges'
import { readCost, useSaveEquipment } from './useSaveEquipment'

type Props = {
  event: Event
  mode: PlannerMode
  /** Initial values of the fields. */
  shown: EquipmentSet | null
  actual: EquipmentSet | null
  garage: Garage
}

/**
 * Stands in for missing equipment, so that the fields start as null and a first choice counts as a
 * change.
 */
const nothing = { motorcycleId: null, setupId: null, frontTireId: null, rearTireId: null }
const noNote: ChangeNote = { cost: '', reason: '' }

export function EquipmentForm({ event, mode, shown, actual, garage }: Props) {
  const { t } = useTranslation('events')
  const textOf = useFailureText()
  // Holds just the fields the rider touched. Untouched fields keep following `shown` when it is
  // loaded again.
  const [edits, setEdits] = useState<Partial<EquipmentDraft>>({})
  const [note, setNote] = useState(noNote)
  const [isAsking, setAsking] = useState(false)

  const { motorcycleId, setupId, frontTireId, rearTireId } = shown ?? nothing
  // Picks the four ids and leaves out other members of `shown`, such as `setup`, which must not
  // end up in the comparison or in the saved data.
  const stored = { motorcycleId, setupId, frontTireId, rearTireId }
  const wanted = { ...stored, ...edits }
  // A review lists setups of every motorcycle, so the stored one can be displayed even if it no
  // longer matches the motorcycle.
  const setups = mode === 'review' ? garage.setups : setupsFor(wanted.motorcycleId, garage)
  const isOffered = setups.some(({ id }) => id === wanted.setupId)
  // Another motorcycle drops a setup that does not belong to it: with "r6" and "hot" stored,
  // choosing "cbr" gives `setupId: null`. The drop is not written to `edits`, so going back to
  // "r6" brings "hot" back.
  const chosen = { ...wanted, setupId: isOffered ? wanted.setupId : null }
  const isChanged = Object.keys(changesOf(stored, chosen)).length > 0
  // Compares with `actual` and not with `shown`, which may be the plan. Without actual equipment
  // there is nothing to replace, so the first save records no tire change.
  const changes = mode === 'active' && actual ? tireChanges(actual, chosen, garage.tires) : []
  const change = { changes, note, isLogged: !!chosen.motorcycleId }
  // The negated `>=` also catches NaN, which `< 0` would let through. A null or undefined result
  // counts as 0 and is accepted; -5 is refused.
  const isCostWrong = changes.length > 0 && !((readCost(note.cost) ?? 0) >= 0)

  const { save, isPending, isSuccess, error } = useSaveEquipment(event.id, mode)
  // The setup can drop out of `chosen` without any edit, when the stored one is not on offer.
  // Requiring an edit avoids a warning about changes the rider never made.
  useUnsavedChanges(isChanged && Object.keys(edits).length > 0, isPending)
  async function send() {
    setAsking(false)
    const isStored = mode === 'active' ? !!actual : !!shown // otherwise the fields show the plan, which is not saved as the actual equipment yet
    // With a plan but no actual equipment, changing the front tire sends all four ids; later the
    // same edit sends `frontTireId` alone. After a failure the edits and the note stay in place
    // for another attempt.
    if (!(await save(chosen, isStored ? stored : null, change))) return
    setEdits({})
    // Without a motorcycle no maintenance record was written, so the typed note is kept.
    if (change.isLogged) setNote(noNote)
  }
  function submit(event: FormEvent) {
    event.preventDefault()
    // Nothing is saved yet at this point; `send` runs once the dialog is confirmed.
    if (changes.length > 0) setAsking(true)
    else void send()
  }

  // The stored motorcycle comes first, so that trying out another one in the form does not switch
  // the log before it is saved.
  const logged = stored.motorcycleId ?? chosen.motorcycleId
  return (
    <>
      <Box component="form" onSubmit={submit}>
        {isSuccess && (
          <Alert severity="success" sx={{ mb: 2 }}>
            {t('eventHub.equipment.saveSuccess', 'Equipment selection saved')}
          </Alert>
        )}
        <ErrorAlert
          error={
            error &&
            textOf(error, t('eventHub.equipment.saveError', 'Failed to save equipment selection'))
          }
          sx={{ mb: 2 }}
        />
        <EquipmentFields
          {...{ garage, setups, stored, chosen }}
          hasLaps={mode !== 'planning'}
          isDisabled={mode === 'review' || isPending}
          onChange={(edit) => setEdits({ ...edits, ...edit })}
        />
        {changes.length > 0 && (
          <TireChangeBox {...change} onNote={setNote} isCostWrong={isCostWrong} />
        )}
        {mode !== 'review' && (
          <Stack sx={{ gap: 1.5, mt: 2, alignItems: { sm: 'flex-start' } }}>
            {mode === 'active' && !actual && isChanged && (
              <Alert severity="info">
                {t(
                  'eventHub.equipment.initialSaveNote',
                  'Confirm the equipment currently on your motorcycle. This is your starting configuration for the event.',
                )}
              </Alert>
            )}
            <Button
              type="submit"
              variant="contained"
              loading={isPending}
              disabled={!isChanged || isCostWrong}
            >
              {t('eventHub.equipment.save', 'Save Selection')}
            </Button>
          </Stack>
        )}
        {isAsking && (
          <ConfirmTireChange
            {...change}
            onConfirm={() => void send()}
            onClose={() => setAsking(false)}
          />
        )}
      </Box>
      {mode !== 'planning' && <UnwrittenTireChanges eventId={event.id} />}
      {mode !== 'planning' && logged && <TireChangeLog event={event} motorcycleId={logged} />}
    </>
  )
}
