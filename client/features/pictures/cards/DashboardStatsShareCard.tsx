/*
 * Draws the image of the rider's season. The sessions are reduced to the figures of the timeframe,
 * the distance is rounded in the rider's unit, and the result is placed in the common frame: a
 * large total in a white box above a grid of four counts. A story gets larger gaps and a larger
 * headline than the other formats.
 */
import EmojiEvents from '@mui/icons-material/EmojiEvents'
import Loop from '@mui/icons-material/Loop'
import SportsScore from '@mui/icons-material/SportsScore'
import Stadium from '@mui/icons-material/Stadium'
import { useTranslation } from 'react-i18next'
import { convertDistance, formatDistance } from '@/client/ui/formats/unitFormatters'
import type { Session } from '@/contract/sessions'
import type { DistanceUnit } from '@/contract/settings'
import type { ShareImageFormat } from '../image/formats'
import { FigureGrid } from './FigureGrid'
import { gradientText, ink, whiteBox } from './ink'
import { fittingSize } from './lettering'
import { ShareCardBase } from './ShareCardBase'
import { seasonFigures } from './shareFigures'
import type { ShareTimeframe } from './timeframe'
import { useTimeframeNames } from './useTimeframeNames'

type Props = {
  sessions: Session[]
  format: ShareImageFormat
  timeframe: ShareTimeframe
  scale?: number
  distanceUnit?: DistanceUnit
  /**
   * If it is missing or empty, the line below the headline is left out.
   */
  userName?: string
}

/** Image: the rider's statistics. */
export function DashboardStatsShareCard({ sessions, timeframe, userName, ...props }: Props) {
  // A missing scale stays undefined here and becomes 1 in ShareCardBase.
  const { format, scale, distanceUnit = 'km' } = props
  const { t, i18n } = useTranslation('share')
  const names = useTimeframeNames()
  // The count of sessions stays inside season, because its name is already taken by the list in
  // the props.
  const { kilometres, tracks, laps, races, ...season } = seasonFigures(sessions, timeframe)
  // Rounds in the displayed unit, not in kilometres: in miles, 100 km are about 62.14 and become
  // 62.
  const whole = Math.floor(convertDistance(kilometres, 'km', distanceUnit)) // rounded down, like on the dashboard
  // The rounded value is converted back because formatDistance is given kilometres. Dashes depend
  // on the unrounded distance, so 0.4 km appears as 0 and not as dashes.
  const distance = kilometres
    ? formatDistance(convertDistance(whole, distanceUnit, 'km'), distanceUnit, i18n.language, 0)
    : '---'
  // Also sets the padding of the white box: 56 gives 44.8px, 28 gives 22.4px.
  const gap = format === 'story' ? 56 : 28
  return (
    <ShareCardBase
      {...{ format, scale }}
      title={t('dashboardCard.title', 'Dovezido Season')}
      subtitle={names[timeframe.type]}
    >
      <div style={{ textAlign: 'center' }}>
        <div style={{ ...gradientText, fontSize: format === 'story' ? 104 : 84, fontWeight: 800 }}>
          {t('dashboardCard.seasonStats', 'Season Stats')}
        </div>
        {userName && <div style={{ fontSize: 44, color: ink.grey }}>{userName}</div>}
      </div>
      <div style={{ ...whiteBox, margin: `${gap}px 0 28px`, padding: `${gap * 0.8}px 32px` }}>
        <div style={caption}>{t('dashboardCard.totalDistance', 'Total Distance')}</div>
        <div style={{ ...gradientText, ...total, fontSize: fittingSize(distance, 184, 860) }}>
          {distance}
        </div>
        <div style={{ fontSize: 36, color: ink.grey }}>
          {t('dashboardCard.onTrack', 'on track')}
        </div>
      </div>
      <FigureGrid
        figures={[
          { label: t('card.tracks', 'Tracks'), value: tracks, icon: <Stadium style={sign} /> },
          {
            label: t('card.sessions', 'Sessions'),
            value: season.sessions,
            icon: <SportsScore style={sign} />,
          },
          { label: t('card.totalLaps', 'Total Laps'), value: laps, icon: <Loop style={sign} /> },
          { label: t('card.races', 'Races'), value: races, icon: <EmojiEvents style={sign} /> },
        ]}
      />
    </ShareCardBase>
  )
}

/**
 * The const assertion keeps "uppercase" a literal type; as a plain string it would not fit the
 * style property.
 */
const caption = {
  fontSize: 36,
  fontWeight: 700,
  letterSpacing: 2,
  textTransform: 'uppercase',
  color: ink.steel,
} as const
const total = { fontWeight: 800, lineHeight: 1.15 }
const sign = { width: 56, height: 56, fill: ink.steel }
