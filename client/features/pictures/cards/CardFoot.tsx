import type { CSSProperties } from 'react'
import { useTranslation } from 'react-i18next'
import { env } from '@/client/api/env'
import { ink } from './ink'

/** "https://www.dovezido.example/" as people say it. */
const spoken = (address: string) => address.replace(/^https?:\/\/(www\.)?|\/$/g, '')

/** Where the picture comes from, for those who see it elsewhere. */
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
