import type { EnduranceWizardData } from './wizardData'

/** Props of every wizard step. A step calls `onNext` itself, after validation. */
export type StepProps = {
  formData: EnduranceWizardData
  updateFormData: (changes: Partial<EnduranceWizardData>) => void
  onNext: () => void
  onBack: () => void
}

export const totalSteps = 4
