/*
 * Draws the frame that the event and statistics images share: watermark, logo with optional
 * titles, the children in the middle and the foot below. Canvas does the scaling, so children use
 * the pixels of the full image even in a preview.
 */
import type { ReactNode } from 'react'
import type { ShareImageFormat } from '../image/formats'
import logo from '../logo-wide.svg'
import { Canvas } from './Canvas'
import { CardFoot } from './CardFoot'
import { ink } from './ink'
import { Watermark } from './Watermark'

type Props = {
  format: ShareImageFormat
  scale?: number
  title?: string
  subtitle?: string
  children: ReactNode
}

/** Common layout of images with statistics: rider above, application below. */
export const ShareCardBase = ({ format, scale = 1, title, subtitle, children }: Props) => (
  <Canvas format={format} scale={scale} style={{ padding: format === 'story' ? 72 : 48 }}>
    <Watermark style={{ top: '15%', left: '15%', width: '70%', height: '70%' }} />
    <div style={head}>
      <img src={logo} alt="Dovezido" crossOrigin="anonymous" width={250} height={53} />
      <div style={{ textAlign: 'right' }}>
        {title && <div style={{ fontSize: 40, fontWeight: 700, lineHeight: 1.2 }}>{title}</div>}
        {subtitle && <div style={{ marginTop: 4, color: ink.steel }}>{subtitle}</div>}
      </div>
    </div>
    <div style={body}>{children}</div>
    <CardFoot style={foot} />
  </Canvas>
)

/**
 * The logo is only 53px high. The minimum height keeps the space of the titles when they are
 * missing.
 */
const head = {
  position: 'relative',
  display: 'flex',
  justifyContent: 'space-between',
  alignItems: 'center',
  minHeight: 92,
} as const
/**
 * Takes the height left between head and foot, and centres the children in it.
 */
const body = {
  position: 'relative',
  flexGrow: 1,
  display: 'flex',
  flexDirection: 'column',
  justifyContent: 'center',
} as const
const foot = {
  position: 'relative',
  paddingTop: 24,
  borderTop: '1px solid rgba(26, 43, 99, .1)',
} as const
