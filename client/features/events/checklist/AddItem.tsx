import Add from '@mui/icons-material/Add'
import { Box, Button, type ButtonProps } from '@mui/material'
import { useMutation } from '@tanstack/react-query'
import { useSnackbar } from 'notistack'
import { type SyntheticEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useFailureText } from '@/client/ui/loading/failureText'
import { TextField } from '@/client/ui/forms/TextField'
import { useUnsavedChanges } from '@/client/ui/forms/unsavedChanges'

type Props = {
  label: string
  add: (item: { name: string }) => Promise<{ status: 'created' | 'skipped' }>
  failed?: string
  /** `contained` only where adding items is the main action of the screen. */
  variant?: ButtonProps['variant']
}

/**
 * Adds items one after the other; the next can be typed while the last is still being saved. If
 * saving fails, the text returns to the field unless something new has been typed.
 */
export function AddItem({ label, add, failed, variant = 'outlined' }: Props) {
  const { t } = useTranslation('checklists')
  const { enqueueSnackbar } = useSnackbar()
  const textOf = useFailureText()
  const [[typed = '', ...refused], setNames] = useState<string[]>([])
  const [error, setError] = useState('')
  const [done, setDone] = useState('')
  const { mutate, isPending } = useMutation({
    mutationFn: add,
    // shown below the field, because notices would soon cover the list
    onSuccess: ({ status }, { name }) =>
      setDone(
        status === 'skipped'
          ? t('addSkippedExists', 'Item "{{name}}" already exists.', { name })
          : t('addSuccess', 'Item "{{name}}" added.', { name }),
      ),
    onError: (failure, { name }) => {
      const text = textOf(failure, failed ?? t('addErrorFailed', 'Failed to add item.'))
      enqueueSnackbar(text, { variant: 'error' })
      setError(text)
      setNames(([next, ...others]) => (next ? [next, ...others, name] : [name, ...others]))
    },
  })

  useUnsavedChanges([typed, ...refused].some((name) => name.trim()))

  function send(event: SyntheticEvent) {
    event.preventDefault()
    const name = typed.trim()
    if (!name && isPending) return // a double click
    setError(name ? '' : t('addErrorEmpty', 'Item name cannot be empty.'))
    if (!name) return
    setNames(refused)
    mutate({ name })
  }

  return (
    <Box component="form" onSubmit={send} sx={line}>
      <TextField
        placeholder={label}
        slotProps={{ htmlInput: { 'aria-label': label, maxLength: 200 } }}
        value={typed}
        onChange={({ target }) => setNames([target.value, ...refused])}
        error={error}
        helperText={done && <output>{done}</output>}
      />
      <Button
        // not a submit button: disabled, it would stop Enter from showing the validation error
        onClick={send}
        variant={variant}
        disabled={!typed.trim()}
        loading={isPending && !typed}
        aria-label={t('common:button.add', 'Add')}
        sx={button}
      >
        <Add />
        <Box component="span" sx={{ ml: 0.75, display: { xs: 'none', sm: 'inline' } }}>
          {t('common:button.add', 'Add')}
        </Box>
      </Button>
    </Box>
  )
}

const line = { display: 'flex', gap: 1, alignItems: 'flex-start', mb: 1 }
/** As high as the field; on phones it has only an icon. */
const button = { flexShrink: 0, minWidth: 56, minHeight: { xs: 56, sm: 42 } }
