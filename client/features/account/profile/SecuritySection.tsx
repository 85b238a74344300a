import { Button, CircularProgress, Stack, Typography } from '@mui/material'
import { useSnackbar } from 'notistack'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { authService } from '@/client/api/authService'
import { selectUser } from '@/client/api/authSlice'
import { useAppSelector } from '@/client/state/store'
import { ConfirmationDialog } from '@/client/ui/dialogs/ConfirmationDialog'
import { Panel } from '@/client/ui/screen/Panel'
import { FormError } from '../form/FormError'
import { useRequest } from '../form/useRequest'
import { type Enrolment, EnrolmentForm } from './EnrolmentForm'
import { RecoveryCodes } from './RecoveryCodes'

/** Two-factor authentication: enable, disable, and new recovery codes. */
export function SecuritySection() {
  const { t } = useTranslation('profile')
  const isEnabled = useAppSelector(selectUser)?.mfaEnabled
  const request = useRequest()
  const [enrolment, setEnrolment] = useState<Enrolment>()
  const [recoveryCodes, setRecoveryCodes] = useState<string[]>([])

  function enable() {
    const failed = t('errors.setupFailed', 'MFA setup failed. Please try again.')
    void request.run(async () => {
      const { success, message, ...next } = await authService.setupMfa()
      if (!success) return message || failed
      setEnrolment(next)
    }, failed)
  }

  function finish(codes: string[]) {
    setEnrolment(undefined)
    setRecoveryCodes(codes)
  }

  return (
    <Panel title={t('security.title', 'Security Settings')}>
      <Typography color="text.secondary" sx={{ mb: 2 }}>
        {t('security.description', 'Manage your account security options.')}
      </Typography>
      <Stack sx={{ gap: 2, alignItems: 'flex-start' }}>
        <Typography variant="subtitle2" component="h3">
          {t('security.mfa.title', 'Multi-Factor Authentication')}{' '}
          {request.isBusy && <CircularProgress size={14} aria-hidden />}
        </Typography>
        <FormError error={request.error} />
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
    </Panel>
  )
}

type EnabledProps = {
  request: ReturnType<typeof useRequest>
  onNewCodes: (codes: string[]) => void
}

function Enabled({ request: { isBusy, run }, onNewCodes }: EnabledProps) {
  const { t } = useTranslation('profile')
  const { enqueueSnackbar } = useSnackbar()
  const [asked, setAsked] = useState<'disable' | 'regenerate'>()

  async function disable() {
    const { success, message } = await authService.disableMfa()
    if (!success) return message || disabling.failed
    const done = t('success.mfaDisabled', 'MFA disabled successfully.')
    enqueueSnackbar(done, { variant: 'success' })
  }

  async function regenerate() {
    const { success, recoveryCodes, message } = await authService.generateRecoveryCodes()
    if (!success || !recoveryCodes) return message || regenerating.failed
    onNewCodes(recoveryCodes)
    const done = t(
      'success.recoveryCodesGenerated',
      'New recovery codes generated. Please save them securely.',
    )
    enqueueSnackbar(done, { variant: 'success' })
  }

  const disabling = {
    action: disable,
    name: t('security.mfa.disableButton', 'Disable MFA'),
    question: t(
      'security.mfa.disableConfirmation',
      'Are you sure you want to disable Multi-Factor Authentication?',
    ),
    failed: t('errors.disableFailed', 'Failed to disable MFA.'),
  }
  const regenerating = {
    action: regenerate,
    name: t('security.mfa.manageRecoveryButton', 'Regenerate Recovery Codes'),
    question: t(
      'security.mfa.regenerateConfirmation',
      'Are you sure you want to regenerate recovery codes? Your old codes will no longer work.',
    ),
    failed: t('errors.recoveryCodesFailed', 'Failed to generate recovery codes.'),
  }
  const { action, name, question, failed } = asked === 'regenerate' ? regenerating : disabling

  return (
    <>
      <Typography color="success">
        {t('security.mfa.statusEnabled', 'MFA is enabled on your account.')}
      </Typography>
      <Stack direction={{ xs: 'column', sm: 'row' }} sx={{ gap: 1.5, alignSelf: 'stretch' }}>
        <Button
          variant="outlined"
          color="error"
          disabled={isBusy}
          onClick={() => setAsked('disable')}
        >
          {disabling.name}
        </Button>
        <Button variant="outlined" disabled={isBusy} onClick={() => setAsked('regenerate')}>
          {regenerating.name}
        </Button>
      </Stack>
      <ConfirmationDialog
        open={!!asked}
        title={name}
        message={question}
        confirmText={name}
        isDestructive
        onClose={() => setAsked(undefined)}
        onConfirm={() => {
          setAsked(undefined)
          void run(action, failed)
        }}
      />
    </>
  )
}
