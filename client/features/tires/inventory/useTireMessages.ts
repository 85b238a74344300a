/*
 * Supplies the error texts that the tire form shows, keyed by the rule that was broken, so number
 * fields can have separate texts for a fraction and for a value out of range. The English text
 * stands in where a translation is missing.
 */
import { useTranslation } from 'react-i18next'

/** Validation errors of the tire form. */
export function useTireMessages() {
  const { t } = useTranslation('tires')
  // The texts are looked up anew on each call, so a render after a change of language returns them
  // in the new language.
  return {
    make: t('form.validation.makeRequired', 'Make is required'),
    model: t('form.validation.modelRequired', 'Model is required'),
    distance: t('form.validation.distanceNegative', 'Mileage must be non-negative'),
    wholeLaps: t('form.validation.lapsWhole', 'Laps must be an integer'),
    laps: t('form.validation.lapsNegative', 'Laps must be non-negative'),
    wholeQuantity: t('form.validation.quantityWhole', 'Quantity must be an integer'),
    quantity: t('form.validation.quantityLeast', 'Quantity must be at least 1'),
    mostQuantity: t('form.validation.quantityMost', 'At most 50 tires at once'),
    price: t('form.validation.priceNegative', 'Price must be non-negative'),
  }
}
