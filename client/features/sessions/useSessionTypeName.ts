/*
 * Returns a function that looks up the translated name of a session type in a table built on each
 * render.
 */
import { useTranslation } from 'react-i18next'
import type { SessionType } from '@/contract/sessions'

export function useSessionTypeName() {
  const { t } = useTranslation('sessions')
  const names = {
    practice: t('list.typePractice', 'Practice'),
    qualifying: t('list.typeQualifying', 'Qualifying'),
    race: t('list.typeRace', 'Race'),
  }
  return (type: SessionType) => names[type]
}
