import type { CSSProperties } from 'react'

/** The symbol of the logo as a large, faint background. */
export const Watermark = ({ style }: { style: CSSProperties }) => (
  <svg viewBox="0 0 32 44" aria-hidden style={{ ...faint, ...style }}>
    <path d="M0 0h16v22h16v22H16V22H0z" fill="#1a2b63" />
  </svg>
)

const faint: CSSProperties = {
  position: 'absolute',
  opacity: 0.045,
  rotate: '-15deg',
  pointerEvents: 'none',
}
