/*
 * Weather page that sets the translated title above the analysis, which gets no track id from
 * here.
 */
import { useTranslation } from 'react-i18next'
import { PageHeader } from '@/client/ui/screen/PageHeader'
import { WeatherImpactAnalysis } from './WeatherImpactAnalysis'

export default function WeatherImpact() {
  const { t } = useTranslation('analytics')
  return (
    <>
      <PageHeader title={t('weather.title', 'Weather Impact Analysis')} />
      <WeatherImpactAnalysis />
    </>
  )
}
