/*
 * Lists the riders planned for a race and lets the user add, edit or remove them through one
 * shared dialog. The list belongs to the parent: a change builds a new array and hands it to
 * setRiderAssignments, while this component keeps only the index the dialog works on. That index
 * decides whether the dialog is open, which entry it gets and whether saving replaces or appends.
 */
import Add from '@mui/icons-material/Add'
import { Alert, Button, Stack } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { RowActions } from '@/client/ui/tables/RowActions'
import { AssignmentTable } from './AssignmentTable'
import type { SprintRiderAssignment } from './riderAssignment'
import { RiderDialog } from './RiderDialog'

type Props = {
  riderAssignments: SprintRiderAssignment[]
  /**
   * Gets the complete new list, not just the changed entry; the current array is never mutated.
   */
  setRiderAssignments: (assignments: SprintRiderAssignment[]) => void
  /** Validation error. */
  complaint?: string
  teamId: string
}

/** Step 3: riders. */
export function SprintRiderAssignmentStep({ riderAssignments: riders, ...props }: Props) {
  const { t } = useTranslation('sprintRaces')
  const { setRiderAssignments: setRiders, complaint, teamId } = props
  /** Index of the entry in the dialog; the length of the list stands for a new one. */
  const [index, setIndex] = useState<number>()

  function save(assignment: SprintRiderAssignment) {
    // With two riders, index 1 replaces the second one, while index 2 equals the length and
    // appends a third.
    setRiders(index! < riders.length ? riders.with(index!, assignment) : [...riders, assignment]) // defined while the dialog is open
    // Closes the dialog, because its `open` depends on the index being defined.
    setIndex(undefined)
  }
  return (
    <Stack sx={{ gap: 2, width: '100%', alignItems: 'flex-start' }}>
      {complaint && (
        <Alert severity="error" sx={{ width: '100%' }}>
          {complaint}
        </Alert>
      )}
      {riders.length > 0 ? (
        <AssignmentTable riders={riders}>
          {(at) => (
            <RowActions
              of={riders[at]?.riderName}
              edit={{ label: t('buttons.editRider', 'Edit Rider'), onClick: () => setIndex(at) }}
              remove={{
                label: t('buttons.deleteRider', 'Remove Rider'),
                // The entries behind the removed one move up, so an index is only valid for the
                // list it was taken from.
                onClick: () => setRiders(riders.toSpliced(at, 1)),
              }}
            />
          )}
        </AssignmentTable>
      ) : (
        <Alert severity="info" sx={{ width: '100%' }}>
          {t('wizard.step3.noRiders', 'No riders added yet. Add at least one rider for this race.')}
        </Alert>
      )}
      <Button variant="outlined" startIcon={<Add />} onClick={() => setIndex(riders.length)}>
        {t('buttons.addRider', 'Add Rider')}
      </Button>
      <RiderDialog
        open={index !== undefined}
        onClose={() => setIndex(undefined)}
        teamId={teamId}
        assignment={index === undefined ? undefined : riders[index]}
        isFirst={riders.length === 0}
        onSave={save}
      />
    </Stack>
  )
}
