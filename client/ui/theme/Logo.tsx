import { type CSSProperties, useState } from 'react'
import { displayFace } from './fonts'
import plain from '../logo/logo-plain.svg'
import full from '../logo/logo.svg'

/** The logo with the product's name, white for dark backgrounds. */
export function Logo() {
  const [source, setSource] = useState(full)
  return (
    <span style={row}>
      <img
        src={source}
        alt=""
        width={42}
        height={42}
        style={mark}
        onError={() => setSource(plain)}
      />
      Dovezido
    </span>
  )
}

const row: CSSProperties = {
  display: 'inline-flex',
  alignItems: 'center',
  font: `400 24px/1 ${displayFace}`,
  letterSpacing: '.06em',
  color: '#fff',
}

/** Negative margins compensate for the empty border inside the image. */
const mark: CSSProperties = { margin: '0 -5px 0 -10px' }
