import LockOutlined from '@mui/icons-material/LockOutlined'
import { Stack } from '@mui/material'
import { type FormEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { authService } from '@/client/api/authService'
import {
  hasDigit,
  hasLowercaseLetter,
  hasUppercaseLetter,
  shortestPassword,
} from '@/contract/passwordRules'
import { CardLink } from '../card/CardLink'
import { BusyButton } from '../form/BusyButton'
import { PasswordField } from '../form/PasswordField'
import { FormError } from '../form/FormError'
import { useRequest } from '../form/useRequest'
import { PasswordStrength } from './PasswordStrength'

type Props = { token: string; onDone: () => void }

export function ResetPasswordForm({ token, onDone }: Props) {
  const { t } = useTranslation('auth')
  const [password, setPassword] = useState('')
  const [confirmation, setConfirmation] = useState('')
  const { isBusy, error, run } = useRequest()
  const failed = t('resetPassword.resetFailed', 'Failed to reset password')

  function faultOfPassword() {
    if (password.length < shortestPassword)
      return t('resetPassword.passwordTooShort', 'Password must be at least 8 characters long')
    if (!hasUppercaseLetter(password))
      return t(
        'resetPassword.passwordNoUppercase',
        'Password must contain at least one uppercase letter',
      )
    if (!hasLowercaseLetter(password))
      return t(
        'resetPassword.passwordNoLowercase',
        'Password must contain at least one lowercase letter',
      )
    if (!hasDigit(password))
      return t('resetPassword.passwordNoNumber', 'Password must contain at least one number')
    if (password !== confirmation)
      return t('resetPassword.passwordsNoMatch', 'Passwords do not match')
  }

  async function reset() {
    const fault = faultOfPassword()
    if (fault) return fault
    const { success, message } = await authService.resetPassword(token, password)
    if (!success) return message || failed
    onDone()
  }

  function submit(event: FormEvent) {
    event.preventDefault()
    void run(reset, failed)
  }

  const shared = {
    icon: <LockOutlined fontSize="small" />,
    toggleLabel: 'toggle password visibility',
    disabled: isBusy,
  }
  return (
    <Stack component="form" noValidate onSubmit={submit} sx={{ gap: 2 }}>
      <FormError error={error} />
      <PasswordField
        {...shared}
        label={t('resetPassword.newPassword', 'New Password')}
        value={password}
        onChange={({ target }) => setPassword(target.value)}
      />
      {password && <PasswordStrength password={password} />}
      <PasswordField
        {...shared}
        label={t('resetPassword.confirmPassword', 'Confirm Password')}
        value={confirmation}
        onChange={({ target }) => setConfirmation(target.value)}
      />
      <BusyButton
        size="large"
        isBusy={isBusy}
        busyText={t('resetPassword.resetting', 'Resetting...')}
        disabled={!password || !confirmation}
      >
        {t('resetPassword.resetButton', 'Reset Password')}
      </BusyButton>
      <CardLink to="/login">{t('resetPassword.backToLogin', 'Back to Login')}</CardLink>
    </Stack>
  )
}
