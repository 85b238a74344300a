/*
 * Collects the riders of an endurance race in a list and one form that serves for both adding and
 * editing. The riders themselves live in the wizard's `formData`; this step keeps just the
 * position being edited, the key of the form and whether the error about missing riders shows. A
 * confirmed row goes through `save` and `take` into `formData`, after which the form opens blank
 * again. Moving on goes through `next`, which first asks the form, by its ref, for input that was
 * not confirmed. The form offers active members, while the list looks names up among all members,
 * so a rider who became inactive keeps a name.
 */
import { Alert, Stack } from '@mui/material'
import { useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useTeamMembers } from '@/client/features/teams/teamQueries'
import { Loaded } from '@/client/ui/loading/Loaded'
import { Panel } from '@/client/ui/screen/Panel'
import { RowActions } from '@/client/ui/tables/RowActions'
import { WizardNavigation } from '@/client/ui/forms/WizardNavigation'
import { WizardStep } from '@/client/ui/forms/WizardStep'
import { type RiderEntry, RiderForm } from './RiderForm'
import { RiderLine } from './RiderLine'
import { type StepProps, totalSteps } from './stepProps'
import type { RiderRow } from './wizardData'

/** The open form: for the row at `index`, or for a new rider. A new `key` resets it. */
type Open = { key: number; index?: number }

/** Step 2: riders with their order, lap times and stint lengths. */
export function EnduranceRiderStep({ formData, updateFormData, onNext, onBack }: StepProps) {
  const { t } = useTranslation('enduranceRaces')
  const { riders } = formData
  // The key starts at 0 and grows with `open`, so `key > 0` tells a form opened by a user action
  // from the first one, which must not grab the focus when the step appears.
  const [{ key, index }, setOpen] = useState<Open>({ key: 0 })
  const [isMissing, setMissing] = useState(false)
  // Null while the form is not mounted; `next` then goes by the stored riders alone.
  const entry = useRef<RiderEntry>(null)
  // The key has to change even if the index stays the same: after adding a rider the index is
  // undefined before and after, and without a new key the old input would remain in the form.
  const open = (next?: number) => setOpen({ key: key + 1, index: next })

  // Both branches build a new array and leave the current one untouched. `with` throws a
  // RangeError for an index outside the array, so `index` must be kept valid when rows are
  // removed.
  const take = (row: RiderRow) =>
    updateFormData({ riders: index === undefined ? [...riders, row] : riders.with(index, row) })

  function save(row: RiderRow) {
    take(row)
    setMissing(false)
    open()
  }
  /** Keeps the open form on the same rider when another one is removed. */
  function remove(gone: number) {
    // Removing a row shifts the later ones down. With the form on index 3, removing row 1 moves it
    // to index 2 under the same key, so typed input survives; removing row 3 itself opens a blank
    // form, and removing row 5 changes nothing for the form.
    updateFormData({ riders: riders.toSpliced(gone, 1) })
    if (gone === index) open()
    else if (index !== undefined && gone < index) setOpen({ key, index: index - 1 })
  }
  /** Also adds the rider whose form is filled in but not confirmed. */
  function next() {
    // Three outcomes: 'incomplete' stays here with the errors shown in the form, a row is stored
    // before leaving, and undefined means nothing is pending. `riders` still holds the list from
    // before `take`, hence the separate check of `row`: the very first rider may be one that was
    // never confirmed.
    const row = entry.current?.complete()
    if (row === 'incomplete') return
    if (row) take(row)
    if (row || riders.length > 0) onNext()
    else setMissing(true)
  }

  return (
    <WizardStep
      title={t('riderManagement.title', 'Rider Management')}
      description={t(
        'riderManagement.description',
        'Add riders with their performance baselines for stint calculation',
      )}
    >
      <Stack sx={{ gap: 2, width: '100%' }}>
        <Loaded reads={useTeamMembers()}>
          {(members) => (
            <>
              <RiderForm
                key={key}
                ref={entry}
                members={members.filter(({ isActive }) => isActive)}
                row={index === undefined ? undefined : riders[index]}
                takesFocus={key > 0}
                onSave={save}
                onCancel={() => open()}
              />
              {riders.length > 0 ? (
                <Panel
                  title={`${t('riderManagement.ridersList', 'Riders List')} (${riders.length})`}
                >
                  {riders.map((row, at) => (
                    <RiderLine key={at} row={row} place={at + 1} members={members}>
                      <RowActions
                        edit={{
                          label: t('riderManagement.editRider', 'Edit Rider'),
                          // Opening a row remounts the form with the stored values, which replaces
                          // input not yet confirmed.
                          onClick: () => open(at),
                        }}
                        remove={{
                          label: t('riderManagement.removeRider', 'Remove Rider'),
                          onClick: () => remove(at),
                        }}
                      />
                    </RiderLine>
                  ))}
                </Panel>
              ) : (
                <Alert severity="info">
                  {t('riderManagement.noRiders', 'No riders added yet')}
                </Alert>
              )}
            </>
          )}
        </Loaded>
        {isMissing && (
          <Alert severity="error">
            {t('validation.atLeastOneRider', 'At least one rider is required to proceed')}
          </Alert>
        )}
        <WizardNavigation
          activeStep={1}
          totalSteps={totalSteps}
          onBack={onBack}
          onNext={next}
          onSubmit={next}
        />
      </Stack>
    </WizardStep>
  )
}
