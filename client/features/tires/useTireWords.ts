import { useTranslation } from 'react-i18next'

/** The reader's words for type, orientation and status; the catalogue's own spellings stay. */
export function useTireWords() {
  const { t } = useTranslation('tires')
  const words = new Map([
    ['Slick', t('type.slick', 'Slick')],
    ['Wet', t('type.wet', 'Wet')],
    ['Rain', t('type.rain', 'Rain')],
    ['Road', t('type.road', 'Road')],
    ['Front', t('orientation.front', 'Front')],
    ['Rear', t('orientation.rear', 'Rear')],
    ['Universal', t('orientation.universal', 'Universal')],
    ['New', t('status.new', 'New')],
    ['Used', t('status.used', 'Used')],
    ['Retired', t('status.retired', 'Retired')],
  ])
  return (word: string) => words.get(word) ?? word
}
