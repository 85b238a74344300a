import Psychology from '@mui/icons-material/Psychology'
import { Button } from '@mui/material'
import { useSnackbar } from 'notistack'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { AICoachDisclaimerDialog } from '@/client/features/aiCoach/AICoachDisclaimerDialog'
import { useAiSessionAnalysis } from '@/client/features/aiCoach/aiCoachService'
import { hasAcceptedAiCoachDisclaimer } from '@/client/features/aiCoach/disclaimer'
import { useFailureText } from '@/client/ui/failure'

/** Has the coach look at a session, and goes to where he answers. */
export function AskCoach({ sessionId }: { sessionId: string }) {
  const { t, i18n } = useTranslation('analytics')
  const navigate = useNavigate()
  const { enqueueSnackbar } = useSnackbar()
  const textOf = useFailureText()
  const [isAsking, setAsking] = useState(false)
  const { mutate, isPending } = useAiSessionAnalysis()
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
      <AICoachDisclaimerDialog
        open={isAsking}
        onCancel={() => setAsking(false)}
        onAccept={() => {
          setAsking(false)
          analyze()
        }}
      />
    </>
  )
}
