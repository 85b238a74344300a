/*
 * Lets the user pick a picture, sends it to be read and passes the laps found on to a review. The
 * state of one mutation decides what is shown: a waiting message, the review, a failure or, before
 * any request, the picker. Resetting the mutation leads from the review or the failure back to the
 * picker. The picture and the context are kept outside the mutation, so they survive such a reset
 * and can be sent again.
 */
import { Alert, AlertTitle, Button, Stack, Typography } from '@mui/material'
import { useMutation } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useFailureText } from '@/client/ui/loading/failureText'
import { LoadingState } from '@/client/ui/loading/LoadingState'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import { TextField } from '@/client/ui/forms/TextField'
import { FilledFrom } from './screenshot/FilledFrom'
import { PicturePicker } from './screenshot/PicturePicker'
import type { PrefillContext } from './prefillContext'
import { ScreenshotReview } from './screenshot/ScreenshotReview'
import { sessionService } from './sessionService'

type Props = {
  isOpen: boolean
  onClose: () => void
  /**
   * Runs before onClose once the review reports a created session.
   */
  onSessionCreated?: () => void
  prefillContext?: PrefillContext
}

/**
 * Creates a session from a photo of a timing screen. Closing the dialog resets it; late replies are
 * ignored.
 */
export function ScreenshotImportDialog({ isOpen, onClose, ...props }: Props) {
  const { t } = useTranslation('sessions')
  return (
    <ResponsiveDialog
      open={isOpen}
      onClose={onClose}
      maxWidth="md"
      title={t('screenshot.title', 'Import from Screenshot')}
    >
      <ScreenshotImport onClose={onClose} {...props} />
    </ResponsiveDialog>
  )
}

/**
 * Holds all state of the import. It is a component of its own inside the dialog, so its state goes
 * away with the dialog's content.
 */
function ScreenshotImport({ onClose, onSessionCreated, prefillContext }: Omit<Props, 'isOpen'>) {
  const { t } = useTranslation('sessions')
  // A data URL, or empty while nothing is chosen, which hides the context field and the button.
  const [picture, setPicture] = useState('')
  const [context, setContext] = useState('')
  const reading = useMutation({ mutationFn: sessionService.parseScreenshot })
  // The fallback object leaves both names undefined as long as there is no reply.
  const { ocr_text: text, session_data: data } = reading.data ?? {}
  // A track or a setup alone is enough. The free context field is then replaced by a summary of
  // the given values, so no context is sent; the given values reach the review instead.
  const isForEvent = Boolean(prefillContext?.trackId || prefillContext?.setupId)

  if (reading.isPending)
    return (
      <Stack sx={{ alignItems: 'center', py: 4 }} aria-live="polite">
        <LoadingState
          message={t('screenshot.parsing', 'Reading screenshot...')}
          fullHeight={false}
        />
        <Typography variant="caption" color="textSecondary">
          {t('screenshot.parsingHint', 'OCR + AI parsing, may take 15-30 seconds')}
        </Typography>
      </Stack>
    )
  // An empty list of laps counts as nothing found and falls through to the failure below, even
  // though the request itself succeeded.
  if (data?.laps.length)
    return (
      <ScreenshotReview
        {...{ picture, text, data }}
        given={prefillContext}
        onTryAgain={reading.reset}
        onCreated={() => {
          onSessionCreated?.()
          onClose()
        }}
      />
    )
  // Reached after a failed request, or after a reply without laps. In the second case error is
  // null and the text decides on the message.
  if (reading.error || reading.data)
    return <ReadingFailure error={reading.error} text={text} onStartOver={reading.reset} />
  // The button sends what follows the comma of the data URL: 'data:image/png;base64,AAAA' becomes
  // 'AAAA'. An empty context is left out of the request altogether, because spreading an empty
  // string adds no member.
  return (
    <Stack sx={{ gap: 2 }}>
      <PicturePicker picture={picture} onChange={setPicture} />
      {picture && (
        <>
          {isForEvent ? (
            <FilledFrom given={prefillContext} severity="success" />
          ) : (
            <TextField
              label={t('screenshot.contextLabel', 'Optional context')}
              placeholder={t(
                'screenshot.contextPlaceholder',
                'Track name, date, rider... (helps AI parse correctly)',
              )}
              multiline // the placeholder wraps on phones
              value={context}
              onChange={({ target }) => setContext(target.value)}
            />
          )}
          <Button
            variant="contained"
            size="large"
            onClick={() =>
              reading.mutate({
                image: picture.slice(picture.indexOf(',') + 1),
                ...(context && { context }),
              })
            }
          >
            {t('screenshot.extractButton', 'Extract Lap Data')}
          </Button>
        </>
      )}
    </Stack>
  )
}

/**
 * Text is what was read from the picture; it may be missing even when the request succeeded.
 */
type FailureProps = { error: Error | null; text?: string; onStartOver: () => void }

function ReadingFailure({ error, text, onStartOver }: FailureProps) {
  const { t } = useTranslation('sessions')
  const textOf = useFailureText()
  // Used when there is no error. If text was read, the advice is about a clearer picture or more
  // context; if none was, the message says that no data came back.
  const noLaps = text
    ? t(
        'screenshot.errorOCRNoLaps',
        'OCR read text from the image but no lap times could be extracted. Try a clearer screenshot, a different crop, or add context (track, date) to help the AI parse correctly.',
      )
    : t(
        'screenshot.errorEmptyResponse',
        'AI server returned no data for this image. Please try again or use a different screenshot.',
      )
  return (
    <Stack sx={{ gap: 2 }}>
      <Alert severity="error">
        <AlertTitle>{t('screenshot.errorTitle', 'Something went wrong')}</AlertTitle>
        {error
          ? textOf(error, t('screenshot.errorParseFailed', 'Failed to parse screenshot'))
          : noLaps}
      </Alert>
      <Button variant="outlined" onClick={onStartOver}>
        {t('screenshot.startOver', 'Start Over')}
      </Button>
    </Stack>
  )
}
