/*
 * Gives a function that turns the fixed words of a tire into the user's language and leaves other
 * words as they are.
 */
import { useTranslation } from 'react-i18next'
import type { TireOrientation, TireStatus, TireType } from '@/contract/tires'

/** Translates type, orientation and status, including the spellings of the catalogue. */
export function useTireWords() {
  const { t } = useTranslation('tires')
  // The `Record` over all three unions makes a new type, orientation or status without a
  // translation a compile error.
  const words: Record<TireType | TireOrientation | TireStatus, string> = {
    Slick: t('type.slick', 'Slick'),
    Wet: t('type.wet', 'Wet'),
    Rain: t('type.rain', 'Rain'),
    Road: t('type.road', 'Road'),
    Front: t('orientation.front', 'Front'),
    Rear: t('orientation.rear', 'Rear'),
    Universal: t('orientation.universal', 'Universal'),
    New: t('status.new', 'New'),
    Used: t('status.used', 'Used'),
    Retired: t('status.retired', 'Retired'),
  }
  // A map accepts any string as key and, unlike a plain object, finds no inherited names such as
  // "constructor". The lookup is case-sensitive: "Wet" is translated, "WET" comes back unchanged.
  const known = new Map(Object.entries(words))
  return (word: string) => known.get(word) ?? word
}
