import { useTranslation } from 'react-i18next'
import { useFailureText } from '@/client/ui/loading/failure'
import { CoachUnavailable } from './aiCoachService'

/** Why a question did not reach the coach. That he is away is said alone, whatever was tried. */
export function useCoachFailure() {
  const { t } = useTranslation('aiCoach')
  const textOf = useFailureText()
  return (error: unknown, what: string) =>
    error instanceof CoachUnavailable
      ? t('unavailable', 'AI Racing Coach is currently unavailable. Please try again later.')
      : textOf(error, what)
}
