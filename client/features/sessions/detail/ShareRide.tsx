/*
 * Offers the best lap as a picture, handing the sharing dialog the session, its lap count and a
 * consistency score.
 */
import { useTranslation } from 'react-i18next'
import { ShareLine } from '@/client/features/pictures/ShareLine'
import { lateDialog } from '@/client/ui/dialogs/lateDialog'
import type { SessionRecord } from '@/contract/sessions'
import { rideConsistency } from './rideConsistency'

const SessionShareModal = lateDialog(() => import('@/client/features/pictures/SessionShareModal'))

/** The best lap as a picture. */
export function ShareRide({ session }: { session: SessionRecord }) {
  const { i18n } = useTranslation()
  // May be missing; the `&&` below then passes it on as it is, and otherwise rounds the score,
  // 87.6 to 88.
  const consistency = rideConsistency(session, i18n.language)
  return (
    <ShareLine>
      {(dialog) => (
        <SessionShareModal
          {...dialog}
          session={session}
          lapCount={session.numberOfLaps}
          consistencyScore={consistency && Math.round(consistency.score)}
        />
      )}
    </ShareLine>
  )
}
