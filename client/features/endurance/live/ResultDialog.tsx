import { Box, Button } from '@mui/material'
import { type ComponentProps, type FormEvent, type ReactNode, useId } from 'react'
import { type FieldValues, FormProvider } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { ErrorAlert } from '@/client/ui/ErrorAlert'
import type { RecordForm } from '@/client/ui/RecordForm'
import { ResponsiveDialog } from '@/client/ui/ResponsiveDialog'
import { useTellUnsaved } from '@/client/ui/unsaved'

type FormOf<Fields extends FieldValues> = ComponentProps<typeof RecordForm<Fields>>['form']
type Props<Fields extends FieldValues> = {
  title: string
  form: FormOf<Fields>
  /** While the form cannot be saved yet. */
  isDisabled?: boolean
  onClose: () => void
  children: ReactNode
}

/** What is noted when something ends. Its buttons stay in sight however much there is to note. */
export function ResultDialog<Fields extends FieldValues>(props: Props<Fields>) {
  const { t } = useTranslation('common')
  const { title, form, onClose } = props
  const formId = useId()
  return (
    <ResponsiveDialog
      open
      onClose={onClose}
      title={title}
      actions={
        <Box sx={foot}>
          <ErrorAlert error={form.failure} />
          <Box sx={buttons}>
            <Button variant="outlined" onClick={onClose} disabled={form.isSaving}>
              {t('button.cancel', 'Cancel')}
            </Button>
            <Button
              type="submit"
              form={formId}
              variant="contained"
              loading={form.isSaving}
              disabled={props.isDisabled}
            >
              {t('save', 'Save')}
            </Button>
          </Box>
        </Box>
      }
    >
      <ResultForm id={formId} form={form}>
        {props.children}
      </ResultForm>
    </ResponsiveDialog>
  )
}

type FormProps<Fields extends FieldValues> = {
  id: string
  form: FormOf<Fields>
  children: ReactNode
}

function ResultForm<Fields extends FieldValues>({ id, form, children }: FormProps<Fields>) {
  useTellUnsaved(form.formState.isDirty, form.isSaving)
  function send(event: FormEvent) {
    event.preventDefault()
    void form.submit()
  }
  return (
    <FormProvider {...form}>
      <form id={id} onSubmit={send} noValidate>
        {children}
      </form>
    </FormProvider>
  )
}

const foot = { display: 'grid', gap: 1.5, width: '100%' }
const buttons = {
  display: 'flex',
  justifyContent: 'flex-end',
  gap: 2,
  '& > *': { flex: { xs: 1, sm: 'none' } },
}
