/*
 * Defines the motorcycle fields that sharing needs and turns them into one line of translated
 * details in the user's distance unit.
 */
import { useTranslation } from 'react-i18next'
import { convertDistance } from '@/client/ui/formats/unitFormatters'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import type { Motorcycle } from '@/contract/motorcycles'

/** A motorcycle that a rider can share. */
export type ShareableMotorcycle = Pick<
  Motorcycle,
  'id' | 'nickname' | 'bikeMake' | 'bikeModel' | 'productionYear' | 'odometer' | 'isArchived'
>

/** Returns the details below a motorcycle's name, without those that the name contains. */
export function useMotorcycleFacts() {
  const { t, i18n } = useTranslation('dataSharing')
  const { distanceUnit: unit } = useUnits()
  // Make and model appear only beside a nickname. Empty values are filtered out before joining, so
  // a missing year or an odometer of 0 leaves no stray separator. The odometer is taken as
  // kilometres, then converted, rounded and formatted for the current language.
  return ({ nickname, bikeMake, bikeModel, productionYear: year, odometer }: ShareableMotorcycle) =>
    [
      nickname && `${bikeMake} ${bikeModel}`,
      year && t('motorcycleCard.year', 'Year: {{year}}', { year }),
      odometer &&
        t('motorcycleCard.odometer', 'Odometer: {{value}} {{unit}}', {
          value: Math.round(convertDistance(odometer, 'km', unit)).toLocaleString(i18n.language),
          unit,
        }),
    ]
      .filter(Boolean)
      .join(' • ')
}
