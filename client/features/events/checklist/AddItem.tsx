import Add from '@mui/icons-material/Add'
import { Box, Button, type ButtonProps } from '@mui/material'
import { useMutation } from '@tanstack/react-query'
import { useSnackbar } from 'notistack'
import { type SyntheticEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useFailureText } from '@/client/ui/loading/failure'
import { TextField } from '@/client/ui/forms/TextField'
import { useUnsaved } from '@/client/ui/forms/unsaved'

type Props = {
  label: string
  add: (item: { name: string }) => Promise<{ status: 'created' | 'skipped' }>
  failed?: string
  /** Filled only where adding is what the screen is for. */
  variant?: ButtonProps['variant']
}

/**
 * Takes one item after the other, also while a slow line still carries the last one. What could not be
 * added comes back into the field, as soon as nothing else stands there.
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
    // here, for notices would soon cover the list that is being filled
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

  useUnsaved([typed, ...refused].some((name) => name.trim()))

  function send(event: SyntheticEvent) {
    event.preventDefault()
    const name = typed.trim()
    if (!name && isPending) return // pressed twice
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
        // no submit button: a disabled one would keep Enter from saying what is missing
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
/** As high as the field; phones have no room for its word. */
const button = { flexShrink: 0, minWidth: 56, minHeight: { xs: 56, sm: 42 } }
