/*
 * Sends the verification email again and shows the outcome in place of the button. The address
 * comes from the parent or, failing that, from a dialog. A press either opens that dialog or goes
 * straight to `send`, which calls `ask` and stores its result. Dismissing the result brings the
 * button back, with the typed address still remembered.
 */
import { Alert, Box, Button, CircularProgress, Link } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { lazyComponent } from '@/client/ui/loading/lazyComponent'
import { authService } from '@/client/api/authService'
import { useFailureText } from '@/client/ui/loading/failureText'
import { touchScreen } from '@/client/ui/theme/breakpoints'

/**
 * Lazy-loaded to keep the sign-in page small. For the same reason it does not use our dialog
 * component.
 */
const AddressDialog = lazyComponent(() => import('./AddressDialog'))

type Props = {
  /** Without an address, a dialog asks for it. */
  email?: string
  variant?: 'button' | 'link'
  fullWidth?: boolean
  /** Receives the success message, for screens that remove this button afterwards. */
  onSuccess?: (text: string) => void
}
/**
 * The outcome of one attempt, already translated and ready for the alert.
 */
type Result = { severity: 'success' | 'error'; text: string }

export function ResendVerificationButton({
  email,
  variant = 'button',
  fullWidth = false,
  onSuccess,
}: Props) {
  const { t } = useTranslation('auth')
  const textOf = useFailureText()
  const [isBusy, setBusy] = useState(false)
  const [result, setResult] = useState<Result>()
  const [isAsking, setAsking] = useState(false)
  const [typedAddress, setTypedAddress] = useState('')
  // An empty `email` counts as none, hence `||` and not `??`. A given address takes precedence
  // over a typed one.
  const address = email || typedAddress

  // Turns a refusal and a thrown error alike into a `Result`, so `send` needs no error handling
  // and gets to the line that ends the busy state.
  async function ask(): Promise<Result> {
    const unknown = t('common:message.unknownError', 'An unknown error occurred')
    try {
      const { success, message } = await authService.resendVerification(address)
      // A refusal shows the server's own message, which may give the reason. On success the
      // translated text is used and the server's message ignored.
      if (!success) return { severity: 'error', text: message || unknown }
      return {
        severity: 'success',
        text: t('resendVerification.sent', 'Verification email sent. Please check your inbox.'),
      }
    } catch (failure) {
      return {
        severity: 'error',
        text: textOf(failure, t('resendVerification.failed', 'Failed to send verification email')),
      }
    }
  }

  // Closes the dialog before the request, so that the progress on the button and then the result
  // are not hidden behind it. When no dialog was open, this changes nothing.
  async function send() {
    setAsking(false)
    setBusy(true)
    const answer = await ask()
    setResult(answer)
    setBusy(false)
    // Comes last, because the parent may remove this component in response. An error is not
    // reported to the parent and stays in the alert.
    if (answer.severity === 'success') onSuccess?.(answer.text)
  }

  // The result replaces both the button and the dialog, so nothing can be sent again until it is
  // dismissed.
  if (result) {
    // Only forgets the result, for the close icon and the retry button alike. Retrying therefore
    // sends nothing yet: the user presses the button that reappears.
    const clear = () => setResult(undefined)
    return (
      <Box>
        <Alert severity={result.severity} onClose={clear}>
          {result.text}
        </Alert>
        <Button size="small" onClick={clear}>
          {t('common:button.retry', 'Retry')}
        </Button>
      </Box>
    )
  }

  const label = t('resendVerification.button', 'Resend Verification Email')
  // With a known address a press sends at once, otherwise it opens the dialog. After a failed
  // attempt with a typed address, the next press skips the dialog, since `typedAddress` is still
  // set.
  const press = () => (address ? void send() : setAsking(true))
  return (
    <>
      {variant === 'link' ? (
        <Link
          component="button"
          type="button"
          disabled={isBusy}
          onClick={press}
          sx={{ display: 'block', [touchScreen]: { minHeight: 48 } }}
        >
          {isBusy ? <CircularProgress size={16} aria-label={label} /> : label}
        </Link>
      ) : (
        <Button variant="outlined" fullWidth={fullWidth} loading={isBusy} onClick={press}>
          {label}
        </Button>
      )}
      {isAsking && (
        <AddressDialog
          address={typedAddress}
          onChange={setTypedAddress}
          onClose={() => setAsking(false)}
          onSend={() => void send()}
        />
      )}
    </>
  )
}
