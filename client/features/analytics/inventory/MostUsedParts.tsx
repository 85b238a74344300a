/*
 * Ranks the spare parts by the order in which the query returns them. `MostUsedParts` reads up to
 * the given limit and chooses between the table and a hint that nothing has been used yet.
 * `PartTable` numbers the parts and describes them twice, as columns for the table and as a card
 * for narrow screens. Both forms draw on the same labels and formatters, so a change to either of
 * these shows in both.
 */
import { Alert, Box, Chip, Skeleton, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { formatCurrency } from '@/client/ui/formats/currencyFormat'
import { Loaded } from '@/client/ui/loading/Loaded'
import { MobileCard } from '@/client/ui/tables/MobileCard'
import { ResponsiveTable } from '@/client/ui/tables/ResponsiveTable'
import { StatGrid } from '@/client/ui/figures/StatGrid'
import { StatItem } from '@/client/ui/figures/StatItem'
import type { TableColumn } from '@/client/ui/tables/tableColumn'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import type { MostUsedPart } from '@/contract/analytics'
import { useMostUsedParts } from '../analyticsService'

/**
 * The limit goes straight to the query and nothing is cut off here, so the number of rows is
 * whatever comes back.
 */
export function MostUsedParts({ limit = 10 }: { limit?: number }) {
  const { t } = useTranslation('spare-parts')
  return (
    <section>
      <Typography variant="h3" component="h2">
        {t('mostUsedParts.title', 'Most Used Parts')}
      </Typography>
      <Typography color="textSecondary" sx={{ mb: 1.5 }}>
        {t('mostUsedParts.description', 'Track which spare parts you use most frequently')}
      </Typography>
      <Loaded
        reads={useMostUsedParts(limit)}
        failure={t('mostUsedParts.error', 'Failed to load most used parts')}
        skeleton={<Skeleton variant="rounded" height={240} aria-busy="true" />}
      >
        {(parts) =>
          parts.length > 0 ? (
            <PartTable parts={parts} />
          ) : (
            <Alert severity="info">
              {t(
                'mostUsedParts.noUsageYet',
                'No parts have been used yet. Start recording maintenance to see usage statistics.',
              )}
            </Alert>
          )
        }
      </Loaded>
    </section>
  )
}

/**
 * Gets at least one part, as the caller handles the empty list.
 */
function PartTable({ parts }: { parts: MostUsedPart[] }) {
  const { t } = useTranslation('spare-parts')
  const { displayCurrency } = useUnits()
  // Accepts null as well and passes it on unchanged, so the text for a missing amount is up to
  // `formatCurrency`.
  const money = (amount: number | null) => formatCurrency(amount, displayCurrency)
  // The place is stored in the row because the card renderer receives only the part, not its
  // index. It counts from 1 and relies on the incoming order, as nothing is sorted here.
  const rows = parts.map((part, index) => ({ ...part, place: index + 1 }))
  // These labels appear both as column headings and on the cards; the headings used only once are
  // translated in place.
  const words = {
    timesUsed: t('mostUsedParts.timesUsed', 'Times Used'),
    totalQuantity: t('mostUsedParts.totalQuantity', 'Total Qty Used'),
    totalCost: t('mostUsedParts.totalCost', 'Total Cost'),
    currentStock: t('mostUsedParts.currentStock', 'Current Stock'),
  }
  // Falls back to the category code if there is no translation. The table chip and the card status
  // both use it.
  const categoryOf = ({ category }: MostUsedPart) => t(`category.${category}`, category)
  // Typed by the numbered rows rather than by `MostUsedPart`, since `place` exists only on the
  // former. Columns without `format` name a field of the row in their `id`.
  const columns: TableColumn<(typeof rows)[number]>[] = [
    { id: 'place', label: '#' },
    { id: 'name', label: t('mostUsedParts.partName', 'Part Name') },
    {
      id: 'category',
      label: t('mostUsedParts.category', 'Category'),
      tabletHidden: true,
      // Needs the whole part, not the cell's value, because `categoryOf` reads the category from
      // it.
      format: (_value, part) => <Chip variant="outlined" label={categoryOf(part)} />,
    },
    {
      id: 'usageCount',
      label: words.timesUsed,
      align: 'right',
      format: (_value, { usageCount }) => <strong>{usageCount}</strong>,
    },
    { id: 'totalQuantityUsed', label: words.totalQuantity, align: 'right' },
    {
      id: 'totalCost',
      label: words.totalCost,
      align: 'right',
      // The number is formatted only for display; the row keeps the raw amount.
      format: (_value, { totalCost }) => money(totalCost),
    },
    {
      id: 'currentStock',
      label: words.currentStock,
      align: 'right',
      // Only a stock of exactly 0 is printed bold and in the error colour; a stock of 1 is shown
      // plainly. The cards show the number without this emphasis.
      format: (_value, { currentStock }) =>
        currentStock === 0 ? (
          <Box component="strong" sx={{ color: 'error.main' }}>
            0
          </Box>
        ) : (
          currentStock
        ),
    },
    {
      id: 'unitPrice',
      label: t('mostUsedParts.unitPrice', 'Unit Price'),
      align: 'right',
      tabletHidden: true,
      // Left off the cards and hidden on tablets, as the less important of the two amounts in a
      // narrow space.
      format: (_value, { unitPrice }) => money(unitPrice),
    },
  ]
  return (
    <ResponsiveTable
      data={rows}
      columns={columns}
      keyExtractor={({ sparePartId }) => sparePartId}
      enableViewToggle={false}
      renderCard={(part) => (
        <MobileCard title={`#${part.place} ${part.name}`} status={{ label: categoryOf(part) }}>
          <StatGrid columns={2}>
            <StatItem label={words.timesUsed} value={part.usageCount} />
            <StatItem label={words.totalQuantity} value={part.totalQuantityUsed} />
            <StatItem label={words.totalCost} value={money(part.totalCost)} />
            <StatItem label={words.currentStock} value={part.currentStock} />
          </StatGrid>
        </MobileCard>
      )}
    />
  )
}
