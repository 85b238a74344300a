/*
 * Sums up the stock in four figures: the number of parts, their value, and how many are low or out
 * of stock. The query takes no arguments, and `Loaded` shows a placeholder or an error until its
 * result can be drawn. There is no separate empty state, so an empty stock appears as zeros. The
 * note under a stock warning is coloured only when its count is above 0: one part low on stock
 * turns it to the warning colour, none leaves it grey.
 */
import { Box, Skeleton, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { formatCurrency } from '@/client/ui/formats/currencyFormat'
import { Figures } from '@/client/ui/figures/Figures'
import { Loaded } from '@/client/ui/loading/Loaded'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import { useInventoryOverview } from '../analyticsService'

/** Stock and missing parts. */
export function InventoryOverview() {
  // Gives the texts of the heading, the error and the figures. Each call carries an English
  // default, which is shown if the key has no translation.
  const { t } = useTranslation('spare-parts')
  // Affects the total value only; the other three figures are counts and are passed on as plain
  // numbers. The negative bottom margin of the section below offsets the margin of 2 that the
  // placeholder has at its foot, so the gap to the next section does not grow while loading.
  const { displayCurrency } = useUnits()
  return (
    <Box component="section" sx={{ mb: -2 }}>
      <Typography variant="h3" component="h2" sx={{ mb: 1.5 }}>
        {t('inventoryOverview.title', 'Inventory Overview')}
      </Typography>
      <Loaded
        reads={useInventoryOverview()}
        failure={t('inventoryOverview.error', 'Failed to load inventory overview')}
        skeleton={
          <Skeleton
            variant="rounded"
            sx={{ height: { xs: 82, sm: 114 }, mb: 2 }}
            aria-busy="true"
          />
        }
      >
        {({ totalParts, totalValue, statusCounts }) => (
          <Figures
            figures={[
              {
                label: t('inventoryOverview.totalParts', 'Total Parts in Stock'),
                value: totalParts,
                note: t(
                  'inventoryOverview.totalPartsDescription',
                  'Number of different spare part types',
                ),
                noteColor: 'text.secondary',
              },
              {
                label: t('inventoryOverview.totalValue', 'Total Inventory Value'),
                value: formatCurrency(totalValue, displayCurrency),
                note: t(
                  'inventoryOverview.totalValueDescription',
                  'Combined value of all parts in stock',
                ),
                noteColor: 'text.secondary',
              },
              {
                label: t('inventoryOverview.lowStock', 'Low Stock Alerts'),
                value: statusCounts.lowStock,
                note: t(
                  'inventoryOverview.lowStockDescription',
                  'Parts below minimum quantity threshold',
                ),
                noteColor: statusCounts.lowStock > 0 ? 'warning.main' : 'text.secondary',
              },
              {
                label: t('inventoryOverview.outOfStock', 'Out of Stock'),
                value: statusCounts.outOfStock,
                note: t(
                  'inventoryOverview.outOfStockDescription',
                  'Parts that need immediate reordering',
                ),
                noteColor: statusCounts.outOfStock > 0 ? 'error.main' : 'text.secondary',
              },
            ]}
          />
        )}
      </Loaded>
    </Box>
  )
}
