/*
 * Offers an event as an image by giving ShareDialog a file name prefix, a message text and a
 * function that draws the card at a requested format and scale.
 */
import { useTranslation } from 'react-i18next'
import type { Event } from '@/contract/events'
import { EventShareCard } from './cards/EventShareCard'
import { ShareDialog } from './dialog/ShareDialog'
import { fileNameFor } from './image/fileName'

type Props = { open: boolean; onClose: () => void; event: Event }

/** Shares an event as an image. */
export default function EventShareModal({ open, onClose, event }: Props) {
  const { t } = useTranslation('events')
  // For the message only; the file name falls back to the untranslated "event".
  const name = event.track?.name || t('unknownTrack', 'Unknown Track')
  return (
    <ShareDialog
      {...{ open, onClose }}
      names={{ filenamePrefix: fileNameFor(event.track?.name || 'event') }}
      message={{ text: `${name} - ${t(`status.${event.status}`, event.status)}` }}
      card={(format, scale) => <EventShareCard {...{ event, format, scale }} />}
    />
  )
}
