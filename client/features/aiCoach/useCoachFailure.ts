import { useTranslation } from 'react-i18next'
import { useFailureText } from '@/client/ui/loading/failureText'
import { CoachUnavailable } from './aiCoachService'

/**
 * Error text for a question that could not be sent. If the coach is offline, the text says only
 * that.
 */
export function useCoachFailure() {
  const { t } = useTranslation('aiCoach')
  const textOf = useFailureText()
  return (error: unknown, what: string) =>
    error instanceof CoachUnavailable
      ? t('unavailable', 'AI Racing Coach is currently unavailable. Please try again later.')
      : textOf(error, what)
}
