/*
 * Gathers the translated texts that go with the motorcycle fields: a label for each field, and the
 * error messages that `motorcycleSchema` takes. Both are built again on each render, in the
 * current language.
 */
import { useTranslation } from 'react-i18next'
import type { DistanceUnit } from '@/contract/settings'
import type { MotorcycleFields } from './motorcycleFields'

/** Field labels for the form and the wizard. */
export function useMotorcycleLabels(unit: DistanceUnit) {
  const { t } = useTranslation('motorcycles')
  // The `Record` type makes the compiler demand a label for every field, so a new part in
  // `motorcycleFields` does not compile until it is named here. Only the odometer's label shows
  // `unit`, as in "Odometer (km)"; the interval has a unit field of its own.
  const labels: Record<keyof MotorcycleFields, string> = {
    nickname: t('form.label.nickname', 'Nickname'),
    bikeMake: t('form.label.make', 'Make'),
    bikeModel: t('form.label.model', 'Model'),
    productionYear: t('form.label.year', 'Year'),
    variant: t('form.label.variant', 'Variant'),
    odometer: t('form.label.odometer_with_unit', 'Odometer ({{unit}})', { unit }),
    oil_change_interval: t('form.label.oilChangeInterval', 'Oil Change Interval'),
    oil_change_unit: t('form.label.oilChangeUnit', 'Interval Unit'),
    brakeCalipers: t('form.label.brakeCalipers', 'Brake Calipers'),
    brakePads: t('form.label.brakePads', 'Brake Pads'),
    chain: t('form.label.chain', 'Chain'),
    ecu: t('form.label.ecu', 'ECU'),
    exhaustSystem: t('form.label.exhaustSystem', 'Exhaust System'),
    throttle: t('form.label.throttle', 'Throttle'),
    frontSuspensionMake: t('form.label.frontSuspensionMake', 'Front Suspension Make'),
    frontSuspensionModel: t('form.label.frontSuspensionModel', 'Front Suspension Model'),
    rearSuspensionMake: t('form.label.rearSuspensionMake', 'Rear Suspension Make'),
    rearSuspensionModel: t('form.label.rearSuspensionModel', 'Rear Suspension Model'),
    notes: t('form.label.notes', 'Notes'),
  }
  // The keys must match the messages expected by `motorcycleSchema`. `whole` serves both the
  // interval and the year, hence its general wording.
  const messages = {
    make: t('form.error.makeRequired', 'Bike make is required'),
    model: t('form.error.modelRequired', 'Bike model is required'),
    whole: t('form.error.interval', 'Enter a whole number above 0'),
    odometer: t('form.error.odometer', 'Enter 0 or more'),
    unit: t('form.error.unit', 'Unit must be "km" or "mi"'),
  }
  return { label: (name: keyof MotorcycleFields) => labels[name], messages }
}
