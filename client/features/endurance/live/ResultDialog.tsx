import type { ComponentProps, ReactNode } from 'react'
import type { FieldValues } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { RecordForm } from '@/client/ui/forms/RecordForm'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'

type Props<Fields extends FieldValues> = {
  title: string
  form: ComponentProps<typeof RecordForm<Fields>>['form']
  /** While the form cannot be saved yet. */
  isDisabled?: boolean
  /** More buttons, before the two. */
  actions?: ReactNode
  onClose: () => void
  children: ReactNode
}

/** What is noted when something ends, or put right later. */
export function ResultDialog<Fields extends FieldValues>(props: Props<Fields>) {
  const { t } = useTranslation('common')
  const { title, onClose, children, ...form } = props
  return (
    <ResponsiveDialog open onClose={onClose} title={title}>
      <RecordForm {...form} onCancel={onClose} saveLabel={t('save', 'Save')}>
        {children}
      </RecordForm>
    </ResponsiveDialog>
  )
}
