import { useTranslation } from 'react-i18next'
import { useSessionTypeName } from '../useSessionTypeName'
import type { Ride } from './computeConsistency'

/** What a ride was, as a name of its own and within a sentence. */
export function useRideWords({ isWet, type }: Ride) {
  const { t, i18n } = useTranslation('analytics')
  const typeName = useSessionTypeName()(type)
  const condition = isWet ? t('consistency.wet', 'Wet') : t('consistency.dry', 'Dry')
  // German nouns are large wherever they stand
  const isGerman = i18n.language.startsWith('de')
  return {
    type: typeName,
    condition,
    typeInside: isGerman ? typeName : typeName.toLocaleLowerCase(i18n.language),
    conditionInside: condition.toLocaleLowerCase(i18n.language),
  }
}
