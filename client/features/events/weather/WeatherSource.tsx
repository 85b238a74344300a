/*
 * Shows one line below weather figures that tells where they come from.
 */
import { Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import type { WeatherOrigin } from '@/contract/weather'

/** Names the weather service, or says that the figures are an estimate. */
export function WeatherSource({ isEstimate, attribution }: WeatherOrigin) {
  const { t } = useTranslation('weather')
  // An estimate comes first, even if a service is named. With neither, the text is empty and
  // nothing is rendered, not even the margin.
  const text = isEstimate
    ? t('estimate', 'Seasonal estimate, not real weather data')
    : attribution && t('source', 'Weather data: {{name}}', { name: attribution })
  if (!text) return null
  return (
    <Typography variant="caption" component="p" color="textSecondary" sx={{ mt: 1 }}>
      {text}
    </Typography>
  )
}
