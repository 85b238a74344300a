/*
 * Asks for a name and saves the current strategy of a race under it. The name is held here and not
 * in the dialog frame, so it outlasts closing for as long as the parent keeps this component
 * mounted.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { TextField } from '@/client/ui/forms/TextField'
import { enduranceRaceService } from '../enduranceRaceService'
import { ActionDialog } from '@/client/ui/dialogs/ActionDialog'
import { useUnsavedChanges } from '@/client/ui/forms/unsavedChanges'

type Props = { raceId: string; open: boolean; onClose: () => void }

/** The text is kept when the dialog is closed without saving. */
export function SavePlanDialog({ raceId, ...dialog }: Props) {
  const { t } = useTranslation('enduranceRaces')
  const [name, setName] = useState('')
  // Any input counts as unsaved, even spaces, whereas saving needs a name that is not empty after
  // trimming. " Plan B " is saved as "Plan B".
  useUnsavedChanges(name !== '')
  return (
    <ActionDialog
      {...dialog}
      title={t('planComparison.savePlanTitle', 'Save Strategy Plan')}
      intro={t(
        'planComparison.savePlanDescription',
        'Save the current strategy as a plan for comparison',
      )}
      action={t('planComparison.save', 'Save')}
      isReady={!!name.trim()}
      act={() => enduranceRaceService.savePlan(raceId, name.trim())}
      failed={t('errors.savePlanFailed', 'Failed to save strategy plan')}
      onDone={() => {
        dialog.onClose()
        // Only a completed save empties the name, which also ends the unsaved state. Cancelling
        // calls onClose alone and leaves both as they are.
        setName('')
      }}
    >
      <TextField
        label={t('planComparison.planName', 'Plan Name')}
        placeholder={t('planComparison.planNamePlaceholder', 'e.g., Plan A - Conservative')}
        value={name}
        onChange={({ target }) => setName(target.value)}
        // eslint-disable-next-line jsx-a11y/no-autofocus -- the dialog was opened to type it
        autoFocus
      />
    </ActionDialog>
  )
}
