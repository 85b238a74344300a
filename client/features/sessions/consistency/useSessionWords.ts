import { useTranslation } from 'react-i18next'
import type { SessionKind } from '@/contract/consistency'
import { useSessionTypeName } from '../useSessionTypeName'

/** Names of session type and conditions, standalone and for use within a sentence. */
export function useSessionWords({ isWet, type }: SessionKind) {
  const { t, i18n } = useTranslation('analytics')
  const typeName = useSessionTypeName()(type)
  const condition = isWet ? t('consistency.wet', 'Wet') : t('consistency.dry', 'Dry')
  // German nouns are capitalised within a sentence, too
  const isGerman = i18n.language.startsWith('de')
  return {
    type: typeName,
    condition,
    typeInside: isGerman ? typeName : typeName.toLocaleLowerCase(i18n.language),
    conditionInside: condition.toLocaleLowerCase(i18n.language),
  }
}
