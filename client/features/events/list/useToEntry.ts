import { useTranslation } from 'react-i18next'
import type { Event } from '@/contract/events'
import type { Entry } from './EventEntries'

/** Converts a rider's event to a list entry. */
export function useToEntry() {
  const { t } = useTranslation('events')
  return ({ track, ...event }: Event): Entry => ({
    ...event,
    trackName: track?.name ?? t('unknownTrack', 'Unknown Track'),
  })
}
