import { type CSSProperties, useState } from 'react'
import plain from '@/client/ui/logo/logo-plain.svg'
import full from '@/client/ui/logo/logo.svg'

type Props = { className?: string; style?: CSSProperties; alt?: string }

export function AuthLogo({ className, style, alt = 'Dovezido' }: Props) {
  const [source, setSource] = useState(full)
  return (
    <img
      src={source}
      alt={alt}
      className={className}
      style={{ ...ground, ...style }}
      onError={() => setSource(plain)}
    />
  )
}

/** The logo without lettering is white, so it needs a dark background. */
const ground = { borderRadius: '23%', background: 'var(--navy-800)' }
