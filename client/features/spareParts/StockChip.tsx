import { Chip } from '@mui/material'
import { useTranslation } from 'react-i18next'
import type { SparePart } from '@/contract/spareParts'
import { statusColours } from './stockColours'

/** How the stock of a part stands. */
export function StockChip({ status }: Pick<SparePart, 'status'>) {
  const { t } = useTranslation('spare-parts')
  return <Chip label={t(`status.${status}`, status)} color={statusColours[status]} />
}
