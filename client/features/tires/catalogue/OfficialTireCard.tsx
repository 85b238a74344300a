/*
 * Renders one catalogue tire as a panel of labelled rows followed by titled sections. Unit
 * settings and language are read once in the component, and small local functions close over them,
 * so the lists and sections pass on just the stored figures. Labels and values are first collected
 * as pairs and then mapped to rows, with the label punctuation stripped at that last step.
 */
import { Box, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { CardRow } from '@/client/ui/tables/CardRow'
import { Panel } from '@/client/ui/screen/Panel'
import { formatPressure, formatTemperature } from '@/client/ui/formats/unitFormatters'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import type { OfficialTire } from '@/contract/tires'
import { useTireWords } from '../useTireWords'

/** Removes the punctuation of the translated labels, which were made for continuous text. */
const alone = (label: string) => label.replace(/^[,\s]+|[:\s]+$/g, '')

/** A tire of the catalogue, in the user's units. */
export function OfficialTireCard({ tire }: { tire: OfficialTire }) {
  const { t, i18n } = useTranslation('tires')
  const { pressureUnit, temperatureUnit } = useUnits()
  const word = useTireWords()
  // Stands in for empty text as well as undefined, since it is applied with ||. Missing pressures
  // and temperatures don't use it; they reach the formatters as undefined.
  const missing = t('common:value.notAvailable', 'Not available')
  const pressure = (bar?: number) => formatPressure(bar, pressureUnit, i18n.language)
  const degrees = (celsius?: number) => formatTemperature(celsius, temperatureUnit, i18n.language)
  // Compares the formatted texts, not the numbers, so two limits that differ by less than the
  // shown precision appear as one value instead of "1.9 - 1.9".
  const range = (from: string, to: string) => (from === to ? from : `${from} - ${to}`)
  // Each label is also the React key of its row, so the labels within one list must differ in
  // every translation.
  const facts = [
    [t('comparisonView.labelCompound', 'Compound: '), tire.compound],
    [t('comparisonView.labelSize', 'Size: '), tire.size],
    [t('comparisonView.labelType', 'Type: '), word(tire.type)],
    [t('comparisonView.labelOrientation', 'Orientation: '), word(tire.orientation)],
  ] as const
  const pressures = [
    [
      t('comparisonView.pressureMinRun', 'Min. running pressure: '),
      pressure(tire.minimumRunningPressure),
    ],
    [
      t('comparisonView.pressureTarget', 'Target pressure: '),
      range(pressure(tire.targetRunningPressureMin), pressure(tire.targetRunningPressureMax)),
    ],
    [t('comparisonView.pressureCold', ', Cold: '), pressure(tire.settingColdAmbient)],
    [t('comparisonView.pressureWarmers', ', In warmers: '), pressure(tire.settingInWarmers)],
  ] as const

  return (
    <Panel title={`${tire.manufacturer} ${tire.model}`}>
      {facts.map(([label, value]) => (
        <CardRow key={label} label={alone(label)} value={value || missing} />
      ))}
      <Part
        title={t('comparisonView.sectionPressure', 'Pressure ({{unit}})', { unit: pressureUnit })}
      >
        {pressures.map(([label, value]) => (
          <CardRow key={label} label={alone(label)} value={value} />
        ))}
      </Part>
      <Part
        title={t('comparisonView.sectionTrackTemp', 'Track Temperature ({{unit}})', {
          unit: temperatureUnit,
        })}
      >
        {range(degrees(tire.trackTemperatureMin), degrees(tire.trackTemperatureMax))}
      </Part>
      <Part title={t('comparisonView.sectionInfo', 'Compound Information')}>
        {tire.compoundInfo || missing}
      </Part>
      <Part title={t('comparisonView.sectionNote', 'Notes')}>{tire.note || missing}</Part>
    </Panel>
  )
}

/**
 * Declared after the card that uses it, which works because the card renders after the whole
 * module has been evaluated.
 */
const Part = ({ title, children }: { title: string; children: ReactNode }) => (
  <Box sx={{ mt: 2 }}>
    <Typography variant="subtitle2" component="h3">
      {title}
    </Typography>
    {children}
  </Box>
)
