import type { CSSProperties, ReactNode } from 'react'
import { lettering } from './lettering'
import { imageSize, type ShareImageFormat } from '../image/formats'

type Props = {
  format: ShareImageFormat
  /** 1 for the exported image, less for a preview. */
  scale: number
  children: ReactNode
  style?: CSSProperties
}

/** The background of an image. A preview has the same layout, scaled down with CSS. */
export function Canvas({ format, scale, children, style }: Props) {
  const { width, height } = imageSize[format]
  const card = (
    <div
      style={{
        ...ground,
        ...style,
        width,
        height,
        ...(scale !== 1 && { transform: `scale(${scale})`, transformOrigin: '0 0' }),
      }}
    >
      {children}
    </div>
  )
  if (scale === 1) return card
  return (
    <div style={{ width: width * scale, height: height * scale, overflow: 'hidden' }}>{card}</div>
  )
}

const ground: CSSProperties = {
  position: 'relative',
  boxSizing: 'border-box',
  display: 'flex',
  flexDirection: 'column',
  overflow: 'hidden',
  background: 'linear-gradient(135deg, #f0f4f8, #e2e8f0)',
  color: '#1a2b63',
  fontFamily: lettering,
  fontSize: 32,
  lineHeight: 1.25,
  textWrap: 'balance',
  fontVariantNumeric: 'tabular-nums',
}
