/*
 * Shares the rider's figures at one track as an image. The caller supplies the sessions, so the
 * card can be drawn at once, and picking a timeframe only redraws it.
 */
import { useState } from 'react'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import type { Session } from '@/contract/sessions'
import type { Track } from '@/contract/tracks'
import type { ShareTimeframe } from './cards/timeframe'
import { TrackStatsShareCard } from './cards/TrackStatsShareCard'
import { ShareDialog } from './dialog/ShareDialog'
import { TimeframeSelector } from './dialog/TimeframeSelector'
import { fileNameFor } from './image/fileName'

type Props = { open: boolean; onClose: () => void; track: Track; sessions: Session[] }

/** Shares the rider's statistics at a track as an image. */
export default function TrackStatsShareModal({ open, onClose, track, sessions }: Props) {
  // Starts with "all", while ShareStatsDialog starts with "year". The choice lasts as long as this
  // component stays mounted.
  const [timeframe, setTimeframe] = useState<ShareTimeframe>({ type: 'all' })
  const { distanceUnit } = useUnits()
  return (
    <ShareDialog
      {...{ open, onClose }}
      names={{ filenamePrefix: fileNameFor(track.name) }}
      choices={<TimeframeSelector value={timeframe} onChange={setTimeframe} />}
      card={(format, scale) => (
        <TrackStatsShareCard {...{ track, sessions, timeframe, distanceUnit, format, scale }} />
      )}
    />
  )
}
