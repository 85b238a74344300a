/*
 * Lets the user replace the password after giving the current one. A submit goes through `run`,
 * which clears the last error, marks the form as busy and calls `change`. The text that `change`
 * returns is shown as the error, and undefined means success. The fields are emptied only on
 * success, so a refusal keeps what was typed.
 */
import { Alert, Button, Stack } from '@mui/material'
import { type ChangeEvent, type FormEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { authService } from '@/client/api/authService'
import { TextField } from '@/client/ui/forms/TextField'
import { useUnsavedChanges } from '@/client/ui/forms/unsavedChanges'
import {
  hasDigit,
  hasLowercaseLetter,
  hasUppercaseLetter,
  shortestPassword,
} from '@/contract/passwordRules'
import { FormError } from '../form/FormError'
import { useRequest } from '../form/useRequest'
import { PasswordRequirements } from './PasswordRequirements'

/**
 * The keys are also the names that `password` accepts below, so a new field starts here.
 */
const empty = { current: '', next: '', confirmation: '' }

export function ChangePasswordForm() {
  const { t } = useTranslation('auth')
  const faultOf = useFaults()
  const [fields, setFields] = useState(empty)
  const [isDone, setDone] = useState(false)
  const { isBusy, error, run } = useRequest()
  // One typed character in any field counts as unsaved. Emptying the fields after success ends
  // that state.
  useUnsavedChanges(Object.values(fields).some(Boolean), isBusy)
  const failed = t('changePassword.failed', 'Failed to change password')

  async function change() {
    // A fault found here ends the attempt before anything is sent, and appears in the same place
    // as a refusal by the server.
    const fault = faultOf(fields)
    if (fault) return fault
    const { success, message } = await authService.changePassword(fields.current, fields.next)
    // A refusal arrives as a normal reply, with or without a message. Thrown errors are caught by
    // `run`, which falls back on `failed` too.
    if (!success) return message || failed
    setFields(empty)
    setDone(true)
  }

  function submit(event: FormEvent) {
    // Without this the browser would submit the form itself and load the page anew.
    event.preventDefault()
    // Otherwise the success message of an earlier change would stand beside the error of this one.
    setDone(false)
    void run(change, failed)
  }

  const password = (name: keyof typeof empty, autoComplete: string) => ({
    type: 'password',
    required: true,
    autoComplete,
    value: fields[name],
    // Builds on the latest state, so when a password manager fills several fields at once, no
    // value is lost.
    onChange: ({ target }: ChangeEvent<HTMLInputElement | HTMLTextAreaElement>) =>
      setFields((typed) => ({ ...typed, [name]: target.value })),
  })
  return (
    <Stack component="form" onSubmit={submit} sx={{ gap: 2 }}>
      <FormError error={error} />
      {isDone && (
        <Alert severity="success">
          {t('changePassword.success', 'Password changed successfully')}
        </Alert>
      )}
      <TextField
        label={t('changePassword.currentPasswordLabel', 'Current Password')}
        {...password('current', 'current-password')}
      />
      <TextField
        label={t('changePassword.newPasswordLabel', 'New Password')}
        {...password('next', 'new-password')}
      />
      <PasswordRequirements password={fields.next} />
      <TextField
        label={t('changePassword.confirmNewPasswordLabel', 'Confirm New Password')}
        {...password('confirmation', 'new-password')}
      />
      <Button type="submit" variant="contained" fullWidth loading={isBusy}>
        {t('changePassword.button', 'Change Password')}
      </Button>
    </Stack>
  )
}

/** Error texts for a new password. */
function useFaults() {
  const { t } = useTranslation('profile')
  // Returns the first fault only, or undefined if there is none. "abc" is reported as too short,
  // though it also lacks an uppercase letter and a digit. The comparison comes last, so a mismatch
  // is reported only for a password that meets the other rules.
  return ({ next, confirmation }: typeof empty) => {
    if (next.length < shortestPassword)
      return t(
        'auth:changePassword.passwordMinLength',
        'New password must be at least 8 characters',
      )
    if (!hasUppercaseLetter(next))
      return t(
        'changePassword.needsUppercase',
        'Password must contain at least one uppercase letter',
      )
    if (!hasLowercaseLetter(next))
      return t(
        'changePassword.needsLowercase',
        'Password must contain at least one lowercase letter',
      )
    if (!hasDigit(next))
      return t('changePassword.needsNumber', 'Password must contain at least one number')
    if (next !== confirmation)
      return t('auth:changePassword.passwordsNoMatch', 'New passwords do not match')
  }
}
