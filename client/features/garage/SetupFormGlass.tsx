import { useTranslation } from 'react-i18next'
import { Loaded } from '@/client/ui/loading/Loaded'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import type { Setup } from '@/contract/setups'
import type { SharedMotorcycle } from '@/contract/sharing'
import { SetupForm } from './setups/SetupForm'
import { useAnySetup } from './setupService'

type Props = {
  open: boolean
  onClose: () => void
  /** The setup to edit; null for a new one. */
  existingSetup: { id: string } | null
  onSubmitSuccess?: (stored?: Setup) => void
  /** Motorcycles that riders share with a mechanic, to choose from. */
  sharedMotorcycles?: SharedMotorcycle[]
}

/** The setup form in a dialog. It is reset each time it opens. */
export function SetupFormGlass({ open, onClose, existingSetup, ...props }: Props) {
  const { t } = useTranslation('setups')
  const form = {
    sharedMotorcycles: props.sharedMotorcycles,
    onCancel: onClose,
    onSaved: (stored?: Setup) => {
      props.onSubmitSuccess?.(stored)
      onClose()
    },
  }
  return (
    <ResponsiveDialog
      open={open}
      onClose={onClose}
      maxWidth="md"
      title={existingSetup ? t('form.title.edit', 'Edit Setup') : t('form.title.add', 'New Setup')}
    >
      {existingSetup ? <StoredSheet id={existingSetup.id} {...form} /> : <SetupForm {...form} />}
    </ResponsiveDialog>
  )
}

type FormProps = Omit<Parameters<typeof SetupForm>[0], 'setup'>

const StoredSheet = ({ id, ...form }: FormProps & { id: string }) => (
  <Loaded reads={useAnySetup(id)} isFresh>
    {(setup) => <SetupForm key={setup.id} setup={setup} {...form} />}
  </Loaded>
)
