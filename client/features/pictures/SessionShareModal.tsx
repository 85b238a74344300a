/*
 * Shares the best lap of a session and works out whether it is the rider's record at that track.
 * The record comes from the track statistics, so no card is passed while they are pending.
 */
import { useTrackStats } from '@/client/features/analytics/analyticsService'
import { LoadingState } from '@/client/ui/loading/LoadingState'
import type { SessionRecord } from '@/contract/sessions'
import { ShareCard } from './cards/ShareCard'
import { ShareDialog } from './dialog/ShareDialog'

type Props = {
  open: boolean
  onClose: () => void
  session: SessionRecord
  /** From 0 to 100. */
  consistencyScore?: number
  lapCount?: number
}

/** Shares the best lap of a session as an image. */
export default function SessionShareModal({ open, onClose, session, ...figures }: Props) {
  const { data: tracks, isPending } = useTrackStats()
  const { personalBest } = tracks?.find(({ trackId }) => trackId === session.trackId) ?? {}
  // Without the first check, a missing record and a missing lap time would count as equal.
  const isPersonalBest = !!personalBest && session.bestLapTime === personalBest
  // Replaces each other character by itself: "Most (CZ)" becomes "Most__CZ_".
  const place = session.track.name.replace(/[^A-Za-z0-9]/g, '_') || 'session'
  return (
    <ShareDialog
      {...{ open, onClose }}
      names={{ filenamePrefix: `dovezido-${place}`, sharedName: 'dovezido-share.png' }}
      card={
        isPending
          ? undefined
          : (format, scale) => (
              <ShareCard {...{ session, isPersonalBest, format, scale, ...figures }} />
            )
      }
      waiting={<LoadingState fullHeight={false} />}
    />
  )
}
