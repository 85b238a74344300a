import { ShareLine } from '@/client/features/pictures/ShareLine'
import { lateDialog } from '@/client/ui/dialogs/lateDialog'
import type { SessionRecord } from '@/contract/sessions'
import { shareConsistencyScore } from './shareConsistencyScore'

const SessionShareModal = lateDialog(() => import('@/client/features/pictures/SessionShareModal'))

/** The best lap as a picture. */
export const ShareRide = ({ session }: { session: SessionRecord }) => (
  <ShareLine>
    {(dialog) => (
      <SessionShareModal
        {...dialog}
        session={session}
        lapCount={session.numberOfLaps}
        consistencyScore={shareConsistencyScore(session.lapStats)}
      />
    )}
  </ShareLine>
)
