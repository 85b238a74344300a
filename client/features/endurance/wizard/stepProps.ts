import type { EnduranceWizardData } from './wizardData'

/** What a step of the wizard is handed. It goes on by itself, once its entries are in order. */
export type StepProps = {
  formData: EnduranceWizardData
  updateFormData: (changes: Partial<EnduranceWizardData>) => void
  onNext: () => void
  onBack: () => void
}

export const totalSteps = 4
