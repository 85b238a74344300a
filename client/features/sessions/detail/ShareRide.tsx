import { lazy } from 'react'
import { useTranslation } from 'react-i18next'
import { ShareLine } from '@/client/features/share/ShareLine'
import type { SessionRecord } from '@/contract/sessions'
import type { FlaggedLap } from './flagLaps'
import { rideConsistency } from './rideConsistency'

const SessionShareModal = lazy(() => import('@/client/features/share/SessionShareModal'))

type Props = { session: SessionRecord; laps: FlaggedLap[] }

/** The best lap as a picture, with the same score as on the screen. */
export function ShareRide({ session, laps }: Props) {
  const { i18n } = useTranslation()
  const score = rideConsistency(session, laps, i18n.language)?.score
  return (
    <ShareLine>
      {(dialog) => (
        <SessionShareModal
          {...dialog}
          session={session}
          lapCount={session.numberOfLaps}
          consistencyScore={score === undefined ? undefined : Math.round(score)}
        />
      )}
    </ShareLine>
  )
}
