/*
 * Draws the image of the rider's figures at one track. They are derived from the track length, the
 * sessions and the timeframe; the card formats them, shows the best lap large and puts the others
 * in a grid inside the common frame. A missing best lap or distance appears as dashes.
 */
import { useTranslation } from 'react-i18next'
import { formatDistance, formatLapTime } from '@/client/ui/formats/unitFormatters'
import type { Session } from '@/contract/sessions'
import type { DistanceUnit } from '@/contract/settings'
import type { Track } from '@/contract/tracks'
import type { ShareImageFormat } from '../image/formats'
import { FigureGrid } from './FigureGrid'
import { gradientText, ink, whiteBox } from './ink'
import { ShareCardBase } from './ShareCardBase'
import { trackShareFigures } from './shareFigures'
import type { ShareTimeframe } from './timeframe'
import { TrackName } from './TrackName'
import { useTimeframeNames } from './useTimeframeNames'

type Props = {
  /**
   * The name and place are for TrackName, the length is for the figures.
   */
  track: Pick<Track, 'name' | 'location' | 'country' | 'length'>
  sessions: Session[]
  format: ShareImageFormat
  timeframe: ShareTimeframe
  scale?: number
  distanceUnit?: DistanceUnit
}

/** Image: the rider's statistics at a track. */
export function TrackStatsShareCard({ track, sessions, timeframe, ...props }: Props) {
  const { format, scale, distanceUnit = 'km' } = props
  const { t, i18n } = useTranslation('share')
  const names = useTimeframeNames()
  // The object is kept as a whole because its sessions count has the same name as the list in the
  // props.
  const figures = trackShareFigures(track.length, sessions, timeframe)
  const { bestLap, laps, kilometres, circuitKilometres } = figures
  // Takes kilometres. The distance ridden and the circuit length both use it and so share their
  // unit and precision.
  const distance = (value: number) => formatDistance(value, distanceUnit, i18n.language, 2)
  // The white box uses three quarters of it as padding: 48px for 64, 24px for 32.
  const gap = format === 'story' ? 64 : 32
  return (
    <ShareCardBase
      {...{ format, scale }}
      title={t('tracks:detail.statistics', 'Track Statistics')}
      subtitle={names[timeframe.type]}
    >
      <TrackName name={track.name} track={track} />
      <div style={{ ...whiteBox, margin: `${gap}px 0 28px`, padding: `${gap * 0.75}px 32px` }}>
        <div style={caption}>{t('card.bestLap', 'Best Lap')}</div>
        <div style={{ ...gradientText, ...time }}>
          {bestLap ? formatLapTime(bestLap, i18n.language) : '---'}
        </div>
      </div>
      <FigureGrid
        figures={[
          { label: t('card.sessions', 'Sessions'), value: figures.sessions },
          { label: t('card.totalLaps', 'Total Laps'), value: laps },
          {
            label: t('card.distance', 'Distance'),
            value: kilometres ? distance(kilometres) : '---',
          },
          { label: t('card.circuitLength', 'Circuit Length'), value: distance(circuitKilometres) },
        ]}
      />
    </ShareCardBase>
  )
}

const caption = {
  fontSize: 40,
  fontWeight: 700,
  letterSpacing: 2,
  textTransform: 'uppercase',
  color: ink.steel,
} as const
/**
 * Makes a line of 184 × 1.15 = 211.6px for a lap time and for the dashes alike, so the box keeps
 * its height without a best lap.
 */
const time = { fontSize: 184, fontWeight: 800, lineHeight: 1.15 }
