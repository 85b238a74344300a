/*
 * Leads through four steps and sends one invitation at the end. All answers live in `formData` of
 * the wizard; `Step` shows the part for the current number and reports changes through `onChange`,
 * so going back and forth loses no choice. Nothing reaches the server before the last step calls
 * `send`. Once that succeeds, a confirmation replaces the whole wizard, while a failure leaves the
 * form as it was, with the error below it.
 */
import CheckCircle from '@mui/icons-material/CheckCircle'
import { Button, Stack, Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { sendInvitation } from '@/client/state/sharingActions'
import { useServerAction } from '@/client/state/useServerAction'
import { ErrorAlert } from '@/client/ui/loading/ErrorAlert'
import { useFailureText } from '@/client/ui/loading/failureText'
import { useUnsavedChanges } from '@/client/ui/forms/unsavedChanges'
import { WizardNavigation } from '@/client/ui/forms/WizardNavigation'
import { WizardStep } from '@/client/ui/forms/WizardStep'
import { WizardSteps } from '@/client/ui/forms/WizardSteps'
import { permissionTemplates } from '../permissions/permissionFlags'
import type { ShareableMotorcycle } from '../permissions/shareableMotorcycle'
import { emptyInvitation, type InviteFormData, type PermissionTemplate } from './inviteFormData'
import { InvitationReviewStep } from './InvitationReviewStep'
import { MechanicSearchStep } from './MechanicSearchStep'
import { MotorcycleSelectionStep } from './MotorcycleSelectionStep'
import { PermissionTemplateStep } from './PermissionTemplateStep'

type Props = { onClose: () => void; motorcycles: ShareableMotorcycle[] }

/** Invites a mechanic in steps: person, motorcycles, permissions. */
export function InviteMechanicWizard({ onClose, motorcycles }: Props) {
  const { t } = useTranslation('dataSharing')
  const textOf = useFailureText()
  // The position in this list is the step's number. `isMissing` and the conditions in `Step` rely
  // on the same order, so a step that is added or moved has to be changed in all three places.
  const steps = useSteps()
  // Also serves as the key of `WizardStep`, so each step is mounted anew. What a step keeps to
  // itself, such as the text of the search, is gone on return; what must last belongs in
  // `formData`.
  const [step, setStep] = useState(0)
  const [formData, setFormData] = useState(emptyInvitation)
  const { mutate, isPending, isSuccess, error } = useServerAction(sendInvitation)
  const { mechanic, motorcycleIds, customPermissions: permissions } = formData
  // The form counts as changed from the moment a mechanic is chosen until the invitation has been
  // sent.
  useUnsavedChanges(mechanic !== null && !isSuccess, isPending)
  // By step number: the first needs a mechanic, the second at least one motorcycle. The later
  // steps have no entry, and undefined leaves their button enabled.
  const isMissing = [!mechanic, motorcycleIds.length === 0]

  function send() {
    // Narrows the mechanic to a value that isn't null, and ignores another submit while one is on
    // its way.
    if (!mechanic || isPending) return
    const { email: recipientEmail } = mechanic
    mutate({ recipientEmail, type: 'RIDER_TO_MECHANIC', motorcycleIds, permissions })
  }
  // Comes after all hooks, since React needs them to be called in the same order on every render.
  if (isSuccess && mechanic) return <Sent email={mechanic.email} onClose={onClose} />
  return (
    <>
      <WizardSteps
        activeStep={step}
        steps={steps.map(({ title }) => title)}
        onStep={isPending ? undefined : setStep}
      />
      <WizardStep key={step} {...steps[step]!}>
        <Step
          step={step}
          formData={formData}
          motorcycles={motorcycles}
          onChange={(changes) => setFormData({ ...formData, ...changes })}
        />
      </WizardStep>
      <ErrorAlert
        error={error && textOf(error, t('mechanic.invitationFailed', 'Failed to send invitation'))}
        sx={{ mt: 2 }}
      />
      <WizardNavigation
        activeStep={step}
        totalSteps={steps.length}
        onBack={() => setStep(step - 1)}
        onNext={() => setStep(step + 1)}
        onSubmit={send}
        onCancel={onClose}
        isNextDisabled={isMissing[step]}
        isSubmitting={isPending}
        submitLabel={t('wizard.finish', 'Finish')}
      />
    </>
  )
}

/**
 * A hook rather than a constant, so that the texts follow the chosen language.
 */
function useSteps() {
  const { t } = useTranslation('dataSharing')
  return [
    {
      title: t('wizard.step1.title', 'Select a Mechanic'),
      description: t('wizard.step1.description', 'Choose a mechanic to share your data with'),
    },
    {
      title: t('wizard.step2.title', 'Select Motorcycles'),
      description: t('wizard.step2.description', 'Choose which motorcycles to share'),
    },
    {
      title: t('wizard.step3.title', 'Set Permissions'),
      description: t('wizard.step3.description', 'Choose what the mechanic can view and edit'),
    },
    {
      title: t('wizard.step4.title', 'Review & Confirm'),
      description: t('wizard.step4.description', 'Review your sharing settings before finalizing'),
    },
  ]
}

type StepProps = {
  step: number
  formData: InviteFormData
  motorcycles: ShareableMotorcycle[]
  /**
   * Takes only the fields that change. They are merged into the form data of the current render,
   * so fields that change together must come in one call; a second call in the same event would
   * start from the old data and undo the first.
   */
  onChange: (changes: Partial<InviteFormData>) => void
}

function Step({ step, formData, motorcycles, onChange }: StepProps) {
  // Choosing a template sets its name and its permissions in one change. For "custom" only the
  // name changes: after a template that allows setups, for example, setups stay allowed until the
  // rider turns them off.
  const { mechanic, motorcycleIds, permissionTemplate, customPermissions } = formData
  /** Custom permissions start with those of the previous template. */
  const chooseTemplate = (name: PermissionTemplate) =>
    onChange({
      permissionTemplate: name,
      ...(name !== 'custom' && { customPermissions: permissionTemplates[name] }),
    })

  if (step === 0)
    return (
      <MechanicSearchStep
        selectedMechanic={mechanic}
        onSelect={(chosen) => onChange({ mechanic: chosen })}
      />
    )
  if (step === 1)
    return (
      <MotorcycleSelectionStep
        motorcycles={motorcycles}
        selectedIds={motorcycleIds}
        onChange={(ids) => onChange({ motorcycleIds: ids })}
      />
    )
  if (step === 2)
    return (
      <PermissionTemplateStep
        selectedTemplate={permissionTemplate}
        onTemplateSelect={chooseTemplate}
        permissions={customPermissions}
        onPermissionsChange={(changes) =>
          onChange({ customPermissions: { ...customPermissions, ...changes } })
        }
      />
    )
  // Turns the chosen ids back into motorcycles, in the order of the full list and not in that of
  // the clicks.
  return (
    <InvitationReviewStep
      formData={formData}
      motorcycles={motorcycles.filter(({ id }) => motorcycleIds.includes(id))}
    />
  )
}

/**
 * The `output` element has the role of a status message, so screen readers can announce the
 * success without a move of the focus.
 */
function Sent({ email, onClose }: { email: string; onClose: () => void }) {
  const { t } = useTranslation('dataSharing')
  return (
    <Stack component="output" sx={{ alignItems: 'center', gap: 1.5, py: 4, textAlign: 'center' }}>
      <CheckCircle color="success" sx={{ fontSize: 64 }} />
      <Typography variant="h5" component="h2">
        {t('wizard.success', 'Sharing invitation sent successfully')}
      </Typography>
      <Typography color="textSecondary">
        {t('invitationSent', 'An invitation has been sent to {{email}}.', { email })}
      </Typography>
      <Button variant="contained" onClick={onClose} sx={{ mt: 1 }}>
        {t('common:button.close', 'Close')}
      </Button>
    </Stack>
  )
}
