import { Card } from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'

/** Whose records a mechanic sees: choices first, then chips that count what is left. */
export function FilterBar({ children }: { children: ReactNode }) {
  const { t } = useTranslation('setups')
  return (
    <Card component="section" aria-label={t('filters', 'Filters')} sx={bar}>
      {children}
    </Card>
  )
}

const bar = {
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'flex-end',
  gap: 1.5,
  px: 2,
  py: 1.5,
  mb: 2,
  '& > .MuiChip-root': { mb: { xs: 1.5, sm: 1 } }, // level with the text of the fields
}
