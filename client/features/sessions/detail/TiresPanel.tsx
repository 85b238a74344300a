/*
 * Shows front and rear tire with their age at the time of the session, followed by the pressures
 * of both. Tire names, distances and pressures go through shared formatters, with the units taken
 * from the user's settings. The rows are fixed, so front and rear keep their places even if a tire
 * is missing.
 */
import { Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { labelledTire } from '@/client/features/tires/tireText'
import { CardRow } from '@/client/ui/tables/CardRow'
import { Panel } from '@/client/ui/screen/Panel'
import { formatDistance, formatPressure } from '@/client/ui/formats/unitFormatters'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import type { SessionRecord } from '@/contract/sessions'
import type { Tire } from '@/contract/tires'

/** Tires with their wear and pressures. */
export function TiresPanel({ session }: { session: SessionRecord }) {
  const { t, i18n } = useTranslation('sessions')
  const { pressureUnit } = useUnits()
  /** Before and after the session. */
  const pressures = (...both: (number | null)[]) =>
    both.map((bar) => formatPressure(bar, pressureUnit, i18n.language, 2)).join(' → ')
  // Each pressure is formatted on its own and then joined by the arrow, so the arrow is there even
  // if just one of the two was recorded.
  return (
    <Panel title={t('tires:pageTitle', 'Tires')}>
      <TireRow
        label={t('detail.labelFrontTire', 'Front Tire')}
        tire={session.frontTire}
        laps={session.frontTireLapsAtSession}
        km={session.frontTireDistanceAtSession}
      />
      <TireRow
        label={t('detail.labelRearTire', 'Rear Tire')}
        tire={session.rearTire}
        laps={session.rearTireLapsAtSession}
        km={session.rearTireDistanceAtSession}
      />
      <CardRow
        label={t('detail.frontPressure', 'Front pressure')}
        value={pressures(session.tirePressureIn, session.tirePressureOut)}
      />
      <CardRow
        label={t('detail.rearPressure', 'Rear pressure')}
        value={pressures(session.tirePressureRearIn, session.tirePressureRearOut)}
      />
    </Panel>
  )
}

/**
 * `laps` and `km` describe the tire as it was at this session, and the distance is converted only
 * for display.
 */
type TireProps = { label: string; tire: Tire | null; laps: number; km: number }

function TireRow({ label, tire, laps, km }: TireProps) {
  const { t, i18n } = useTranslation('sessions')
  const { distanceUnit } = useUnits()
  // One value above zero is enough for the line about the age: 0 laps and 12 km show it, 0 and 0
  // do not. Without a tire, the row says that none is available.
  return (
    <CardRow
      label={label}
      value={
        tire ? (
          <>
            {labelledTire(tire)}
            {(laps > 0 || km > 0) && (
              <Typography variant="caption" component="div" color="textSecondary">
                {t('detail.tireAgeAtSession', 'Age at session')}: {laps} {t('detail.laps', 'laps')}{' '}
                / {formatDistance(km, distanceUnit, i18n.language)}
              </Typography>
            )}
          </>
        ) : (
          t('common:value.notAvailable', 'Not available')
        )
      }
    />
  )
}
