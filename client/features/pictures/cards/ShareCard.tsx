/*
 * Draws the image of a session's best lap, with the logo above and the foot below a white box that
 * holds the lap and its facts. It uses Canvas directly instead of ShareCardBase, and spreads its
 * parts over the height with a style of its own. Headline, lap time and track name vary in length
 * and get their font size from fittingSize.
 */
import { useTranslation } from 'react-i18next'
import { useSessionTypeName } from '@/client/features/sessions/useSessionTypeName'
import { formatDate, formatLapTime } from '@/client/ui/formats/unitFormatters'
import type { Session } from '@/contract/sessions'
import type { ShareImageFormat } from '../image/formats'
import logo from '../logo-wide.svg'
import { Canvas } from './Canvas'
import { CardFoot } from './CardFoot'
import { gradientText, ink, whiteBox } from './ink'
import { fittingSize } from './lettering'
import { Watermark } from './Watermark'

type Props = {
  /**
   * Only what the image shows, so that SessionShareModal can pass a SessionRecord.
   */
  session: Pick<Session, 'bestLapTime' | 'day' | 'isWet' | 'track' | 'type'>
  /** Whether this is the rider's best lap ever at this track. */
  isPersonalBest: boolean
  format: ShareImageFormat
  /**
   * Leave it undefined if there is no score: 0 is a value and is shown as "0/100".
   */
  consistencyScore?: number
  /**
   * Missing and 0 are treated alike: the laps are left out.
   */
  lapCount?: number
  /**
   * Defaults to 0.3, a preview. Pass 1 for the exported image; ShareCardBase has the opposite
   * default.
   */
  scale?: number
}

/** Image: the best lap of a session. */
export function ShareCard({ session, format, lapCount = 0, scale = 0.3, ...props }: Props) {
  const { t, i18n } = useTranslation('share')
  const typeName = useSessionTypeName()
  const { consistencyScore: score } = props
  // The prefix before the colon selects another translation namespace than "share". An empty name
  // gets the substitute too.
  const name = session.track?.name || t('common:value.notAvailable', 'Not available')
  // A record takes the place of the session type, which is then not shown at all.
  const headlineText = props.isPersonalBest
    ? t('card.newPersonalBest', 'NEW PERSONAL BEST')
    : typeName(session.type)
  // Kept in a variable because the formatted text also determines its own font size.
  const lapTime = formatLapTime(session.bestLapTime, i18n.language)
  const conditions = session.isWet
    ? t('sessions:conditions.wet', 'Wet')
    : t('sessions:conditions.dry', 'Dry')
  return (
    <Canvas format={format} scale={scale} style={ground}>
      <Watermark style={{ top: '-15%', right: '-10%', width: '70%', height: '70%' }} />
      <img
        src={logo}
        alt="Dovezido"
        crossOrigin="anonymous"
        width={200}
        height={42}
        style={shaded}
      />
      <div style={{ ...whiteBox, ...box }}>
        <div style={{ ...headline, fontSize: fittingSize(headlineText, 46, 700) }}>
          {headlineText}
        </div>
        <div style={{ ...gradientText, ...time, fontSize: fittingSize(lapTime, 192, 800) }}>
          {lapTime}
        </div>
        <div style={{ fontSize: fittingSize(name, 60, 740), fontWeight: 600 }}>{name}</div>
        <div style={{ fontSize: 38, color: ink.grey }}>
          {formatDate(session.day, i18n.language)}
        </div>
        <div style={divider} />
        <div style={facts}>
          {score !== undefined && (
            <Fact label={t('card.consistency', 'Consistency')} value={`${score}/100`} />
          )}
          {lapCount > 0 && <Fact label={t('card.laps', 'Laps')} value={lapCount} />}
          <Fact label={t('card.conditions', 'Conditions')} value={conditions} />
        </div>
      </div>
      <CardFoot />
    </Canvas>
  )
}

const Fact = ({ label, value }: { label: string; value: string | number }) => (
  <div>
    <div style={{ fontSize: 30, color: ink.grey }}>{label}</div>
    <div style={{ fontSize: 52, fontWeight: 700 }}>{value}</div>
  </div>
)

/**
 * Canvas spreads this over its default background, so a property named here wins and the others
 * remain.
 */
const ground = {
  alignItems: 'center',
  justifyContent: 'space-between',
  padding: '104px 60px 88px',
  border: '1px solid rgba(26, 43, 99, .15)',
  borderRadius: 24,
} as const
const shaded = { filter: 'drop-shadow(0 4px 12px rgba(26, 43, 99, .25))' }
/**
 * The padding counts towards the width: 860 minus twice 24 leaves at most 812px inside. The limits
 * of 700 to 800 given to fittingSize have to stay below that.
 */
const box = {
  position: 'relative',
  width: 860,
  boxSizing: 'border-box',
  padding: '88px 24px 72px',
} as const
const headline = {
  fontWeight: 700,
  letterSpacing: 2,
  textTransform: 'uppercase',
  color: ink.steel,
} as const
const time = { margin: '12px auto 40px', fontWeight: 800, lineHeight: 1.1 }
const divider = { width: '75%', height: 1, margin: '44px auto', background: 'rgba(26, 43, 99, .2)' }
/**
 * Centring keeps the row in the middle whether it holds one, two or three facts.
 */
const facts = { display: 'flex', justifyContent: 'center', gap: 72 }
