import type { CSSProperties } from 'react'

/** Colours of exported images, which are rendered without the theme. */
export const ink = { navy: '#1a2b63', steel: '#457b9d', grey: '#64748b' }

const run = `linear-gradient(135deg, ${ink.navy}, ${ink.steel})`

/** Text with a colour gradient from navy to steel blue. */
export const gradientText: CSSProperties = {
  width: 'fit-content',
  marginInline: 'auto',
  background: run,
  WebkitBackgroundClip: 'text',
  backgroundClip: 'text',
  WebkitTextFillColor: 'transparent',
  color: 'transparent',
}

export const whiteBox: CSSProperties = {
  background: '#fff',
  borderRadius: 24,
  boxShadow: '0 20px 60px rgba(26, 43, 99, .10)',
  textAlign: 'center',
}
