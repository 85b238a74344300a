import { Box, Button, Stack, Typography } from '@mui/material'
import { useSnackbar } from 'notistack'
import { type FormEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { authService } from '@/client/api/authService'
import { TextField } from '@/client/ui/forms/TextField'
import type { useRequest } from '../form/useRequest'
import { CopyButton } from './CopyButton'

/** The secret for an authenticator app, as a QR code and as text. */
export type Enrolment = { qrCodeDataURL?: string; secret?: string }

type Props = {
  enrolment: Enrolment
  request: ReturnType<typeof useRequest>
  onEnabled: (recoveryCodes: string[]) => void
  onCancel: () => void
}

export function EnrolmentForm({ enrolment, request, onEnabled, onCancel }: Props) {
  const { qrCodeDataURL, secret } = enrolment
  const { t } = useTranslation('profile')
  const { enqueueSnackbar } = useSnackbar()
  const [code, setCode] = useState('')
  const { isBusy, run, setError } = request

  async function verify() {
    if (!secret) return t('errors.tokenRequired', 'MFA token is required.')
    const { success, message, recoveryCodes } = await authService.verifyMfa({ token: code, secret })
    if (!success) return message || failed
    enqueueSnackbar(t('success.mfaEnabled', 'MFA enabled successfully.'), { variant: 'success' })
    onEnabled(recoveryCodes ?? [])
  }

  const failed = t(
    'errors.verifyFailed',
    'MFA verification failed. Please check the code and try again.',
  )
  function submit(event: FormEvent) {
    event.preventDefault()
    // a code can't be used twice, so the field is cleared
    void run(verify, failed).then(() => setCode(''))
  }

  function cancel() {
    setError('')
    onCancel()
  }

  return (
    <Stack component="form" onSubmit={submit} sx={{ gap: 2, width: '100%' }}>
      <Typography>
        {t('security.mfa.setupInstructions', 'Scan the QR code with your authenticator app.')}
      </Typography>
      {qrCodeDataURL && (
        <Box
          component="img"
          src={qrCodeDataURL}
          alt={t('security.mfa.qrAlt', 'Scan this QR code')}
          sx={{ width: 200, maxWidth: '100%', alignSelf: 'center', bgcolor: '#fff' }}
        />
      )}
      {secret && (
        <Typography component="div">
          {t('security.mfa.manualEntryLabel', 'Manual Entry Secret')}:{' '}
          <Box component="code" sx={{ overflowWrap: 'anywhere' }}>
            {secret}
          </Box>
          <CopyButton text={secret} label={t('security.mfa.secretLabel', 'Secret Key')} />
        </Typography>
      )}
      <TextField
        label={t('security.mfa.tokenLabel', 'Authentication Code')}
        autoComplete="one-time-code"
        disabled={isBusy}
        value={code}
        onChange={({ target }) => setCode(target.value)}
        slotProps={{ htmlInput: { inputMode: 'numeric', maxLength: 6 } }}
      />
      <Stack direction={{ xs: 'column', sm: 'row' }} sx={{ gap: 1.5 }}>
        <Button type="submit" variant="contained" disabled={isBusy || code.length !== 6}>
          {t('security.mfa.verifyButton', 'Verify')}
        </Button>
        <Button variant="outlined" disabled={isBusy} onClick={cancel}>
          {t('common:cancel', 'Cancel')}
        </Button>
      </Stack>
    </Stack>
  )
}
