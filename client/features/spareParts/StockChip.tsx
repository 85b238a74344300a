/*
 * Turns a part's stock status into a translated, coloured chip, with the raw status as the text if
 * a translation is missing.
 */
import { Chip } from '@mui/material'
import { useTranslation } from 'react-i18next'
import type { SparePart } from '@/contract/spareParts'
import { statusColours } from './stockColours'

/** Stock status as a coloured chip. */
export function StockChip({ status }: Pick<SparePart, 'status'>) {
  const { t } = useTranslation('spare-parts')
  return <Chip label={t(`status.${status}`, status)} color={statusColours[status]} />
}
