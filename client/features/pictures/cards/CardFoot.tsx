/*
 * Draws the closing lines of an image: the product address, or the name Dovezido if none is set,
 * above a translated tagline. The fallback name has no scheme or final slash, so shortening leaves
 * it as it is.
 */
import type { CSSProperties } from 'react'
import { useTranslation } from 'react-i18next'
import { env } from '@/client/api/env'
import { ink } from './ink'

/** Shortens "https://www.dovezido.example/" to "dovezido.example". */
const spoken = (address: string) => address.replace(/^https?:\/\/(www\.)?|\/$/g, '')

/** The name and address of the application. */
export function CardFoot({ style }: { style?: CSSProperties }) {
  const { t } = useTranslation('share')
  return (
    <div style={{ textAlign: 'center', ...style }}>
      <div style={{ fontSize: 38, fontWeight: 700 }}>{spoken(env().productUrl || 'Dovezido')}</div>
      <div style={{ marginTop: 4, fontSize: 28, color: ink.grey }}>
        {t('card.tagline', 'Track Your Racing Journey')}
      </div>
    </div>
  )
}
