/*
 * Builds a function that writes a tire's laps and distance as one short text in the user's
 * language and distance unit.
 */
import { useTranslation } from 'react-i18next'
import { formatDistance } from '@/client/ui/formats/unitFormatters'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import type { TireUsage } from '@/contract/tires'

/** "42 Laps / 226.9 km". */
export function useUsageText() {
  const { t, i18n } = useTranslation('tires')
  const { distanceUnit } = useUnits()
  // A part at zero becomes `false` and is filtered out: 12 laps and no distance give "12 Laps".
  // With both at zero the joined text is empty, and `||` falls through to "Not Used".
  return ({ laps, distance }: TireUsage) =>
    [
      laps > 0 && t('usage.lapsSuffix', '{{count}} Laps', { count: laps }),
      distance > 0 && formatDistance(distance, distanceUnit, i18n.language),
    ]
      .filter(Boolean)
      .join(t('usage.separator', ' / ')) || t('usage.notUsed', 'Not Used')
}
