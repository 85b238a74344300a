/*
 * Supplies the wording for lap time correlations: what each factor is called, and what each group
 * within a factor is called. useFactors returns a record for the menu, the column heading and the
 * empty notice. useGroupName returns a function that names a single row, using the user's units
 * for ranges. Both are hooks, so their texts follow the current language and units.
 */
import { useTranslation } from 'react-i18next'
import { useFormatters } from '@/client/ui/formats/useFormatters'
import type { CorrelationFactor, CorrelationRow } from '@/contract/analytics'

type Factor = {
  name: string
  /** Heading of the table column with the groups. */
  header: string
  /**
   * Shown in place of the chart when the result has no groups.
   */
  noData: string
}

/** Labels of the factors, in the order of the menu. */
export function useFactors(): Record<CorrelationFactor, Factor> {
  const { t } = useTranslation('analytics')
  // Headings carry the unit, so the group names below can be bare numbers.
  const { temperatureUnit, pressureUnit } = useFormatters()
  // Front and rear tires share a heading and a notice and differ just in their menu names.
  const tire = {
    header: t('correlationAnalysis.tireHeaderName', 'Tire'),
    noData: t(
      'correlationAnalysis.noTireData',
      'No data available for tire comparison on this track.',
    ),
  }
  // The Record type makes a missing factor a type error. Moving an entry moves it in the menu too.
  return {
    isWet: {
      name: t('correlationAnalysis.factorWeather', 'Weather (Wet/Dry)'),
      header: t('correlationAnalysis.weatherHeaderCondition', 'Condition'),
      noData: t(
        'correlationAnalysis.noWetDryData',
        'No data available for wet/dry comparison on this track.',
      ),
    },
    setupId: {
      name: t('correlationAnalysis.factorSetup', 'Setup'),
      header: t('correlationAnalysis.setupHeaderName', 'Setup Name'),
      noData: t(
        'correlationAnalysis.noSetupData',
        'No data available for setup comparison on this track.',
      ),
    },
    frontTireId: { name: t('correlationAnalysis.factorFrontTire', 'Front Tire'), ...tire },
    rearTireId: { name: t('correlationAnalysis.factorRearTire', 'Rear Tire'), ...tire },
    airTemperature: {
      name: t('correlationAnalysis.factorAirTemp', 'Air Temperature'),
      header: t('correlationAnalysis.airTemperatureHeaderRange', 'Temp Range ({{unit}})', {
        unit: `°${temperatureUnit}`,
      }),
      noData: t(
        'correlationAnalysis.noTempData',
        'No data available for air temperature comparison on this track.',
      ),
    },
    tirePressure: {
      name: t('correlationAnalysis.factorTirePressure', 'Tire Pressure (Avg Front)'),
      header: t('correlationAnalysis.tirePressureHeaderRange', 'Avg Pressure Range ({{unit}})', {
        unit: pressureUnit,
      }),
      noData: t(
        'correlationAnalysis.noPressureData',
        'No data available for tire pressure comparison on this track.',
      ),
    },
  }
}

/** The name of a group of sessions, like "Dry" or a tire. */
export function useGroupName(factor: CorrelationFactor) {
  const { t } = useTranslation('analytics')
  const { number, inTemperatureUnit, inPressureUnit } = useFormatters()
  // Pressure gets one decimal; any other factor with bounds is treated as a temperature, so a new
  // kind of range needs its own case here.
  const endText = (end: number) =>
    factor === 'tirePressure' ? number(inPressureUnit(end), 1) : number(inTemperatureUnit(end))
  // The keys have to match the condition values in the rows, since they are looked up directly.
  const conditions = { Dry: t('consistency.dry', 'Dry'), Wet: t('consistency.wet', 'Wet') }
  // Takes the first name the row has and falls back to its bounds. Bounds of 10 and 15 read "10 –
  // 15" if the unit needs no conversion; a row with neither names nor bounds gets an empty text.
  return ({ condition, setupName, tireName, bounds }: CorrelationRow) =>
    (condition && conditions[condition]) ??
    setupName ??
    tireName ??
    (bounds ?? []).map(endText).join(' – ')
}
