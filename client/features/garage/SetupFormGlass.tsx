import { useTranslation } from 'react-i18next'
import { ResponsiveDialog } from '@/client/ui/ResponsiveDialog'
import type { Setup } from '@/contract/setups'
import type { SharedMotorcycle } from '@/contract/sharing'
import { SetupForm } from './setups/SetupForm'

type Props = {
  open: boolean
  onClose: () => void
  /** None makes a new sheet. */
  existingSetup: Setup | null
  onSubmitSuccess?: (stored: Setup) => void
  /** Motorcycles of riders, for a mechanic to choose from. */
  sharedMotorcycles?: SharedMotorcycle[]
}

/** The setup form without leaving the screen. Each opening begins afresh. */
export function SetupFormGlass({ existingSetup, onSubmitSuccess, ...props }: Props) {
  const { t } = useTranslation('setups')
  const { open, onClose, sharedMotorcycles } = props
  return (
    <ResponsiveDialog
      open={open}
      onClose={onClose}
      maxWidth="md"
      title={existingSetup ? t('form.title.edit', 'Edit Setup') : t('form.title.add', 'New Setup')}
    >
      <SetupForm
        initialSetup={existingSetup ?? undefined}
        sharedMotorcycles={sharedMotorcycles}
        onCancel={onClose}
        onSubmitSuccess={(stored) => {
          onSubmitSuccess?.(stored)
          onClose()
        }}
      />
    </ResponsiveDialog>
  )
}
