import { Button, CircularProgress, Stack, Typography } from '@mui/material'
import { useSnackbar } from 'notistack'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { authService } from '@/client/api/authService'
import { selectUser } from '@/client/api/authSlice'
import { useAppSelector } from '@/client/state/store'
import { ErrorAlert } from '@/client/ui/ErrorAlert'
import { messageOf } from '../form/failure'
import { Section } from '../form/Section'
import { useRequest } from '../form/useRequest'
import { type Enrolment, EnrolmentForm } from './EnrolmentForm'
import { RecoveryCodes } from './RecoveryCodes'

/** The second factor: switched on with a first code, off again, and the codes for a lost phone. */
export function SecuritySection() {
  const { t } = useTranslation('profile')
  const isEnabled = useAppSelector(selectUser)?.mfaEnabled
  const request = useRequest()
  const [enrolment, setEnrolment] = useState<Enrolment>()
  const [recoveryCodes, setRecoveryCodes] = useState<string[]>([])

  function enable() {
    const failed = t('errors.setupFailed', 'MFA setup failed. Please try again.')
    void request.run(
      async () => {
        const { success, message, ...next } = await authService.setupMfa()
        if (!success) return message || failed
        setEnrolment(next)
      },
      (failure) => messageOf(failure) ?? failed,
    )
  }

  function finish(codes: string[]) {
    setEnrolment(undefined)
    setRecoveryCodes(codes)
  }

  return (
    <Section
      title={t('security.title', 'Security Settings')}
      description={t('security.description', 'Manage your account security options.')}
    >
      <Stack sx={{ gap: 2, alignItems: 'flex-start' }}>
        <Typography variant="subtitle2" component="h3">
          {t('security.mfa.title', 'Multi-Factor Authentication')}{' '}
          {request.isBusy && <CircularProgress size={14} aria-hidden />}
        </Typography>
        <ErrorAlert error={request.error} sx={{ width: '100%' }} />
        {enrolment ? (
          <EnrolmentForm
            enrolment={enrolment}
            request={request}
            onEnabled={finish}
            onCancel={() => finish([])}
          />
        ) : recoveryCodes.length > 0 ? (
          <RecoveryCodes codes={recoveryCodes} />
        ) : isEnabled ? (
          <Enabled request={request} onNewCodes={setRecoveryCodes} />
        ) : (
          <>
            <Typography>
              {t('security.mfa.descriptionDisabled', 'MFA is currently disabled.')}
            </Typography>
            <Button variant="outlined" disabled={request.isBusy} onClick={enable}>
              {t('security.mfa.enableButton', 'Enable MFA')}
            </Button>
          </>
        )}
      </Stack>
    </Section>
  )
}

type EnabledProps = {
  request: ReturnType<typeof useRequest>
  onNewCodes: (codes: string[]) => void
}

function Enabled({ request: { isBusy, run }, onNewCodes }: EnabledProps) {
  const { t } = useTranslation('profile')
  const { enqueueSnackbar } = useSnackbar()

  function disable() {
    const question = 'Are you sure you want to disable Multi-Factor Authentication?'
    if (!window.confirm(t('security.mfa.disableConfirmation', question))) return
    const failed = t('errors.disableFailed', 'Failed to disable MFA.')
    void run(
      async () => {
        const { success, message } = await authService.disableMfa()
        if (!success) return message || failed
        const done = t('success.mfaDisabled', 'MFA disabled successfully.')
        enqueueSnackbar(done, { variant: 'success' })
      },
      (failure) => messageOf(failure) ?? failed,
    )
  }

  function regenerate() {
    const question =
      'Are you sure you want to regenerate recovery codes? Your old codes will no longer work.'
    if (!window.confirm(t('security.mfa.regenerateConfirmation', question))) return
    const failed = t('errors.recoveryCodesFailed', 'Failed to generate recovery codes.')
    void run(
      async () => {
        const { success, recoveryCodes, message } = await authService.generateRecoveryCodes()
        if (!success || !recoveryCodes) return message || failed
        onNewCodes(recoveryCodes)
        const done = t(
          'success.recoveryCodesGenerated',
          'New recovery codes generated. Please save them securely.',
        )
        enqueueSnackbar(done, { variant: 'success' })
      },
      (failure) => messageOf(failure) ?? failed,
    )
  }

  return (
    <>
      <Typography color="success">
        {t('security.mfa.statusEnabled', 'MFA is enabled on your account.')}
      </Typography>
      <Stack direction={{ xs: 'column', sm: 'row' }} sx={{ gap: 1.5, alignSelf: 'stretch' }}>
        <Button variant="outlined" color="error" disabled={isBusy} onClick={disable}>
          {t('security.mfa.disableButton', 'Disable MFA')}
        </Button>
        <Button variant="outlined" disabled={isBusy} onClick={regenerate}>
          {t('security.mfa.manageRecoveryButton', 'Regenerate Recovery Codes')}
        </Button>
      </Stack>
    </>
  )
}
