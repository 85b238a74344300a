import { type CSSProperties, useState } from 'react'
import plain from '../logo/logo-plain.svg'

type Props = { width?: number; height?: number; style?: CSSProperties }

/** The logo without lettering, white for dark backgrounds. A letter replaces an image that fails to load. */
export function AppLogo({ width = 40, height = 40, style }: Props) {
  const [isMissing, setIsMissing] = useState(false)
  const size = { width, height, marginRight: 16, ...style }
  if (isMissing) return <span style={{ ...letter, ...size }}>D</span>
  return <img src={plain} alt="" style={size} onError={() => setIsMissing(true)} />
}

const letter: CSSProperties = {
  display: 'inline-grid',
  placeItems: 'center',
  borderRadius: '50%',
  background: '#fff',
  color: 'var(--navy-900)',
  fontWeight: 700,
}
