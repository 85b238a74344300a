/*
 * Offers the period and the motorcycle that narrow the costs, for both cost panels. It holds no
 * state: each field calls `choose` with its own new value and the current value of the other, so
 * changing one keeps the other.
 */
import { Box } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { motorcycleName } from '@/client/features/garage/motorcycleName'
import { useMotorcycles } from '@/client/features/garage/motorcyclesService'
import { SelectField } from '@/client/ui/forms/SelectField'
import type { CostPeriod } from './costFilter'
import type { useCostChoice } from './useCostChoice'

/** The motorcycle field is hidden if there is only one. */
export function CostChoosers({ period, motorcycleId, choose }: ReturnType<typeof useCostChoice>) {
  const { t } = useTranslation('analytics')
  // Until the motorcycles have loaded the list is empty, so the second field appears only once
  // more than one is known.
  const { data: motorcycles = [] } = useMotorcycles()
  // The `Record` type demands a label for each `CostPeriod`, so a new period without one does not
  // compile.
  const periods: Record<CostPeriod, string> = {
    '30': t('last30Days', 'Last 30 Days'),
    '90': t('last90Days', 'Last 90 Days'),
    '365': t('lastYear', 'Last Year'),
    all: t('allTime', 'All Time'),
  }
  // Sets the order in the menu. `as const` keeps the values as literals, which indexing `periods`
  // requires; a new period must be added here too, as the compiler does not notice its absence.
  const order = ['30', '90', '365', 'all'] as const
  return (
    <Box sx={choosers}>
      <SelectField
        label={t('timePeriod', 'Time Period')}
        options={order.map((value) => ({ value, label: periods[value] }))}
        value={period}
        onChange={({ target }) => choose(target.value as CostPeriod, motorcycleId)} // the value is one of the options
      />
      {motorcycles.length > 1 && (
        <SelectField
          label={t('trackProgress.selectMotorcycle', 'Motorcycle')}
          placeholder={t('common:all', 'All')}
          options={motorcycles.map((each) => ({ value: each.id, label: motorcycleName(each) }))}
          value={motorcycleId}
          onChange={({ target }) => choose(period, target.value)}
        />
      )}
    </Box>
  )
}

/**
 * On phones the fields share the full width in columns of at least 120px, and a single field fills
 * the row. From `sm` up each field gets a 180px column beside the previous one.
 */
const choosers = {
  display: 'grid',
  gap: 2,
  width: { xs: '100%', sm: 'auto' },
  gridTemplateColumns: {
    xs: 'repeat(auto-fit, minmax(120px, 1fr))',
    sm: 'none',
  },
  gridAutoFlow: { sm: 'column' },
  gridAutoColumns: { sm: '180px' },
}
