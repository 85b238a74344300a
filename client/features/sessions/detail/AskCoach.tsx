/*
 * Sends a session to the AI coach from a button and, once the request succeeds, moves on to the
 * conversation it returned. If the disclaimer has not been accepted yet, a click opens it instead,
 * and accepting it starts the same request. While the request is pending, the button shows its
 * loading state and a delayed dialog covers the page. A failure ends in an error snackbar, and the
 * user stays where they are.
 */
import Psychology from '@mui/icons-material/Psychology'
import { Button, Dialog } from '@mui/material'
import { useSnackbar } from 'notistack'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { useAiSessionAnalysis } from '@/client/features/aiCoach/aiCoachService'
import { AICoachDisclaimer } from '@/client/features/aiCoach/dialogs'
import { hasAcceptedAiCoachDisclaimer } from '@/client/features/aiCoach/disclaimer'
import { useCoachFailure } from '@/client/features/aiCoach/useCoachFailure'
import { LoadingState } from '@/client/ui/loading/LoadingState'

/** Requests an analysis by the coach, and opens the conversation with the answer. */
export function AskCoach({ sessionId }: { sessionId: string }) {
  const { t, i18n } = useTranslation('analytics')
  const navigate = useNavigate()
  const { enqueueSnackbar } = useSnackbar()
  const textOf = useCoachFailure()
  const [isAsking, setAsking] = useState(false)
  const { mutate, isPending } = useAiSessionAnalysis()
  // Shared by the button and the disclaimer, so both ways send the same request, with the current
  // language of the app as its locale.
  const analyze = () =>
    mutate(
      { sessionId, locale: i18n.language },
      {
        onSuccess: ({ conversationId }) =>
          void navigate(`/messages?conversationId=${conversationId}`),
        onError: (error) =>
          enqueueSnackbar(
            textOf(
              error,
              t('sessionAnalytics.aiAnalysisError', 'Failed to submit AI analysis request'),
            ),
            { variant: 'error' },
          ),
      },
    )
  return (
    <>
      <Button
        variant="outlined"
        startIcon={<Psychology />}
        loading={isPending}
        onClick={() => (hasAcceptedAiCoachDisclaimer() ? analyze() : setAsking(true))}
        sx={{ alignSelf: 'flex-start' }}
      >
        {t('sessionAnalytics.getAIAnalysis', 'Get AI Coach Analysis')}
      </Button>
      <Submitting open={isPending} />
      <AICoachDisclaimer
        open={isAsking}
        onClose={() => setAsking(false)}
        onAccept={() => {
          // `isAsking` alone keeps the disclaimer open, so without this it would stay up together
          // with the submitting dialog.
          setAsking(false)
          analyze()
        }}
      />
    </>
  )
}

/** Appears after a delay, so that it does not flash on a fast connection. */
function Submitting({ open }: { open: boolean }) {
  const { t } = useTranslation('analytics')
  const message = t(
    'sessionAnalytics.aiSubmitting',
    'Submitting your session to AI Coach...\nThis will only take a moment.',
  )
  return (
    <Dialog open={open} aria-label={message} slotProps={{ transition: late, backdrop: late }}>
      <LoadingState
        message={message}
        fullHeight={false}
        sx={{ whiteSpace: 'pre-line', textAlign: 'center' }}
      />
    </Dialog>
  )
}

/**
 * Holds back both the dialog and its backdrop: a request answered within 200 ms is over before
 * either has begun to fade in.
 */
const late = { style: { transitionDelay: '400ms' } }
