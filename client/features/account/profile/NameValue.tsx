import Check from '@mui/icons-material/Check'
import Close from '@mui/icons-material/Close'
import Edit from '@mui/icons-material/Edit'
import { Box, IconButton, Stack, Tooltip } from '@mui/material'
import { useSnackbar } from 'notistack'
import { type KeyboardEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { authService } from '@/client/api/authService'
import { Refused } from '@/client/api/call'
import { complain } from '@/client/api/log'
import { useFailureText } from '@/client/ui/loading/failureText'
import { TextField } from '@/client/ui/forms/TextField'
import { useUnsavedChanges } from '@/client/ui/forms/unsavedChanges'
import { longestName } from '@/contract/users'
import { focusOnMount } from '../form/focusOnMount'

/** The user's name, which can be edited in place. */
export function NameValue({ name = '' }: { name?: string }) {
  const { t } = useTranslation('profile')
  const { enqueueSnackbar } = useSnackbar()
  const textOf = useFailureText()
  /** The text in the field; undefined while the name is not being edited. */
  const [text, setText] = useState<string>()
  const [isSaving, setSaving] = useState(false)
  const [wasOpen, setOpen] = useState(false)
  /** True when a request got no reply: the stored name may be the old or the new one. */
  const [isUnsure, setUnsure] = useState(false)
  useUnsavedChanges(text !== undefined && text !== name, isSaving)
  const stop = () => setText(undefined)

  async function save(typed: string) {
    if (isSaving) return // a read-only field still receives key events
    const next = typed.trim()
    if (!next)
      return enqueueSnackbar(t('basicInfo.nameRequired', 'Name is required'), {
        variant: 'warning',
      })
    if (next === name && !isUnsure) return stop()
    setSaving(true)
    try {
      await authService.updateProfile(next)
      setUnsure(false)
      enqueueSnackbar(t('basicInfo.nameUpdated', 'Name updated successfully'), {
        variant: 'success',
      })
      stop()
    } catch (error) {
      setUnsure(!(error instanceof Refused))
      complain('Failed to update name:', error)
      const failed = t('errors.updateNameFailed', 'Failed to update name. Please try again.')
      enqueueSnackbar(textOf(error, failed), { variant: 'error' })
    }
    setSaving(false)
  }

  function edit() {
    setText(name)
    setOpen(true)
  }

  if (text === undefined) {
    const label = t('basicInfo.editName', 'Edit name')
    return (
      <Stack direction="row" sx={{ alignItems: 'center', gap: 0.5, my: -1 }}>
        <Box component="span" sx={{ minWidth: 0, overflowWrap: 'anywhere' }}>
          {name || t('common:loading', 'Loading...')}
        </Box>
        <Tooltip title={label}>
          <IconButton
            size="small"
            aria-label={label}
            ref={wasOpen ? focusOnMount : undefined} // returns the focus after editing
            onClick={edit}
          >
            <Edit fontSize="small" />
          </IconButton>
        </Tooltip>
      </Stack>
    )
  }

  function press(event: KeyboardEvent) {
    if (event.key === 'Escape') return stop()
    if (event.key !== 'Enter') return
    event.preventDefault() // keeps the same key press from activating the button that gets the focus
    void save(text ?? '')
  }
  return (
    <Stack direction="row" sx={{ alignItems: 'center', gap: 0.5, my: -1 }}>
      <TextField
        ref={focusOnMount}
        value={text}
        disabled={isSaving}
        onChange={({ target }) => setText(target.value)}
        onKeyDown={press}
        slotProps={{
          htmlInput: { maxLength: longestName, 'aria-label': t('basicInfo.nameLabel', 'Name') },
        }}
      />
      <IconButton
        color="primary"
        aria-label={t('common:save', 'Save')}
        loading={isSaving}
        onClick={() => void save(text)}
      >
        <Check />
      </IconButton>
      <IconButton aria-label={t('common:cancel', 'Cancel')} disabled={isSaving} onClick={stop}>
        <Close />
      </IconButton>
    </Stack>
  )
}
