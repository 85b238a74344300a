/*
 * Shows a dialog to add a rider to the planned race or to edit an entry. It first loads team
 * members and equipment, then mounts the form, and on a valid submit turns the fields into an
 * assignment for onSave. Nothing is sent to the server from here; the entry belongs to the caller,
 * which also decides when the dialog closes after saving.
 */
import { zodResolver } from '@hookform/resolvers/zod'
import { Button } from '@mui/material'
import { useId } from 'react'
import { FormProvider, useForm } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { useTeamMembers } from '@/client/features/teams/teamQueries'
import { FormRow } from '@/client/ui/forms/FormRow'
import { Loaded } from '@/client/ui/loading/Loaded'
import { combineQueries } from '@/client/ui/loading/queryState'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import { useDirtyCheck, useUnsavedChanges } from '@/client/ui/forms/unsavedChanges'
import type { TeamMember } from '@/contract/teams'
import {
  type RiderFields,
  riderSchema,
  type SprintRiderAssignment,
  toAssignment,
  toRiderFields,
} from './riderAssignment'
import { EquipmentFields, PersonFields, PlanFields } from './riderFields'
import { type Equipment, useEquipment } from './useEquipment'

/**
 * The part of the props that is passed down unchanged from the dialog through the loading step to
 * the form.
 */
type FormProps = {
  teamId: string
  /** The entry to edit; undefined for a new one. */
  assignment?: SprintRiderAssignment
  /** By default, the first rider is the main rider. */
  isFirst: boolean
  /**
   * Called only after the fields have passed the schema. It replaces nothing by itself: the caller
   * knows whether the entry is new or which one was edited.
   */
  onSave: (assignment: SprintRiderAssignment) => void
}
type Props = FormProps & { open: boolean; onClose: () => void }

/** Rider, equipment and target times. */
export function RiderDialog({ open, onClose, ...form }: Props) {
  const { t } = useTranslation('sprintRaces')
  // The submit button sits in the dialog's actions, outside the form element. The shared id links
  // the two, so that the button submits the form and Enter in a field works too.
  const formId = useId()
  const isNew = !form.assignment
  return (
    <ResponsiveDialog
      open={open}
      onClose={onClose}
      title={isNew ? t('dialog.addRider', 'Add Rider') : t('dialog.editRider', 'Edit Rider')}
      maxWidth="md"
      actions={
        <>
          <Button variant="outlined" onClick={onClose}>
            {t('common:cancel', 'Cancel')}
          </Button>
          <Button type="submit" form={formId} variant="contained">
            {isNew ? t('common:add', 'Add') : t('common:save', 'Save')}
          </Button>
        </>
      }
    >
      <LoadedRiderForm formId={formId} {...form} />
    </ResponsiveDialog>
  )
}

type IdProps = { formId: string }

/** Waits for the options and shows errors: a failed request would look like an empty list. */
function LoadedRiderForm(props: FormProps & IdProps) {
  // Both reads are joined into one, so the form appears only when members and equipment are there.
  const reads = combineQueries(useTeamMembers(), useEquipment(props.teamId))
  return (
    <Loaded reads={reads}>
      {([members, equipment]) => <RiderForm {...props} {...{ members, equipment }} />}
    </Loaded>
  )
}

type Choices = { members: TeamMember[]; equipment: Equipment }

/**
 * Mounted only after loading, so members and equipment are complete from the first render on.
 */
function RiderForm({ formId, members, equipment, ...props }: FormProps & Choices & IdProps) {
  const { t, i18n } = useTranslation('sprintRaces')
  const { assignment, isFirst, onSave } = props
  // The default values are taken when the form is mounted; a later change of the assignment prop
  // does not refill the fields. The messages are passed into the schema because translation needs
  // the hook.
  const form = useForm<RiderFields>({
    defaultValues: toRiderFields(assignment?.draft, isFirst, i18n.language),
    resolver: zodResolver(
      riderSchema({
        rider: t('validation.riderRequired', 'Please select a rider'),
        time: t('validation.time', 'Enter seconds like 102.345, or a lap time like 1:42.345'),
      }),
    ),
  })
  // Lets the app know while the fields differ from where they started, so typed input is not
  // dropped unnoticed.
  useUnsavedChanges(useDirtyCheck(form).isChanged)
  // handleSubmit runs this callback only for valid fields; otherwise it fills the errors and
  // onSave is not called.
  const save = form.handleSubmit((fields) => {
    // The form stores just the user id. The member is looked up again here to go into the
    // assignment, and is undefined if the id is not in the list.
    const member = members.find(({ userId }) => userId === fields.riderId)
    onSave(toAssignment(fields, equipment, member))
  })
  return (
    <FormProvider {...form}>
      <form
        id={formId}
        noValidate
        onSubmit={(event) => {
          // Keeps the browser from submitting the form itself, which would reload the page.
          event.preventDefault()
          void save()
        }}
      >
        <FormRow>
          <PersonFields members={members} isNew={!assignment} />
          <EquipmentFields {...equipment} />
          <PlanFields />
        </FormRow>
      </form>
    </FormProvider>
  )
}
