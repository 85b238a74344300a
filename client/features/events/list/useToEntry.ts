import { useTranslation } from 'react-i18next'
import type { Event } from '@/contract/events'
import type { Entry } from './EventEntries'

/** A rider's event as lists show it. */
export function useToEntry() {
  const { t } = useTranslation('events')
  return ({ track, ...event }: Event): Entry => ({
    ...event,
    trackName: track?.name ?? t('unknownTrack', 'Unknown Track'),
  })
}
