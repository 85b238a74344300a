/*
 * Connects a session to the dialog that shares its best lap as an image, with the open state
 * supplied by `ShareLine`.
 */
import { useTranslation } from 'react-i18next'
import { ShareLine } from '@/client/features/pictures/ShareLine'
import { lazyDialog } from '@/client/ui/dialogs/lazyDialog'
import type { SessionRecord } from '@/contract/sessions'
import { sessionConsistency } from './sessionConsistency'

const SessionShareModal = lazyDialog(() => import('@/client/features/pictures/SessionShareModal'))

/** Shares the best lap as an image. */
export function ShareSession({ session }: { session: SessionRecord }) {
  const { i18n } = useTranslation()
  // Without a result there is nothing to round, so the dialog gets the missing value itself; a
  // score of 91.4 arrives as 91.
  const consistency = sessionConsistency(session, i18n.language)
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
