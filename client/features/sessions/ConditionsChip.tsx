/*
 * Maps the wet flag to a chip in the info colour, otherwise success, with a label from the
 * sessions translations.
 */
import { Chip } from '@mui/material'
import { useTranslation } from 'react-i18next'

/** Dry or wet, as a coloured chip. */
export function ConditionsChip({ isWet }: { isWet: boolean }) {
  const { t } = useTranslation('sessions')
  return isWet ? (
    <Chip color="info" label={t('conditions.wet', 'Wet')} />
  ) : (
    <Chip color="success" label={t('conditions.dry', 'Dry')} />
  )
}
