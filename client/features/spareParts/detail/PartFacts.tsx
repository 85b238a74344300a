/*
 * Provides four panels about one spare part. Three of them build pairs of label and value and hand
 * them to `Facts`, which turns the pairs into rows, while the notes are free text in a panel of
 * their own. Rows are left out by way of `null`: the panels turn an empty value into `null`, and
 * `Facts` skips it.
 */
import { Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { formatDay } from '@/client/ui/formats/calendarDay'
import { CardRow } from '@/client/ui/tables/CardRow'
import { formatCurrency } from '@/client/ui/formats/currencyFormat'
import { Panel } from '@/client/ui/screen/Panel'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import type { SparePart } from '@/contract/spareParts'
import { StockChip } from '../StockChip'

type Props = { part: SparePart }
/**
 * `Facts` skips `null` alone, so a 0 gets a row, and so would `undefined` or an empty string.
 * Values that can be empty therefore need `|| null` or a similar step. The label is also the React
 * key and has to be unique within its panel.
 */
type Fact = [label: string, value: ReactNode]

/** Leaves out empty values. */
const Facts = ({ title, facts }: { title: string; facts: Fact[] }) => (
  <Panel title={title}>
    {facts.map(([label, value]) => value !== null && <CardRow key={label} {...{ label, value }} />)}
  </Panel>
)

/**
 * A quantity or minimum of 0 is shown as a number. A maximum of 0 counts as not set and is left
 * out, like an empty location.
 */
export function Inventory({ part }: Props) {
  const { t } = useTranslation('spare-parts')
  return (
    <Facts
      title={t('detail.inventory', 'Inventory')}
      facts={[
        [t('field.quantity', 'Quantity'), part.quantity],
        [t('field.status', 'Status'), <StockChip key="status" status={part.status} />],
        [t('field.minQuantity', 'Minimum Quantity'), part.minQuantity],
        [t('field.maxQuantity', 'Maximum Quantity'), part.maxQuantity || null],
        [t('field.location', 'Location'), part.location || null],
      ]}
    />
  )
}

export function Description({ part }: Props) {
  const { t } = useTranslation('spare-parts')
  const { year, manufacturer, model, nickname } = part.motorcycle ?? {}
  // Missing pieces leave no gap: 2021, no manufacturer and "X" give "2021 X". The nickname stands
  // in only if all three are missing, and without that the row says "Not specified". A universal
  // part shows none of this.
  const motorcycle = [year, manufacturer, model].filter(Boolean).join(' ') || nickname
  return (
    <Facts
      title={t('detail.basicInfo', 'Basic Information')}
      facts={[
        [t('field.category', 'Category'), t(`category.${part.category}`, part.category)],
        [t('field.subcategory', 'Subcategory'), part.subcategory || null],
        [t('field.partNumber', 'Part Number'), part.partNumber || null],
        [t('field.manufacturer', 'Manufacturer'), part.manufacturer || null],
        [
          t('field.universalPart', 'Universal Part'),
          part.universalPart ? t('common:yes', 'Yes') : t('common:no', 'No'),
        ],
        [
          t('field.motorcycle', 'Motorcycle'),
          part.universalPart
            ? t('detail.allMotorcycles', 'All motorcycles')
            : motorcycle || t('detail.notSpecified', 'Not specified'),
        ],
      ]}
    />
  )
}

export function Purchase({ part }: Props) {
  const { t, i18n } = useTranslation('spare-parts')
  const { displayCurrency } = useUnits()
  const { quantity, unitCost } = part
  // Gives `null` for 0 as well as for a missing amount. Four pieces at 2.5 make a total value of
  // 10, but with no stock or no unit cost the product is 0 and the row is left out.
  const money = (amount: number | null) => (amount ? formatCurrency(amount, displayCurrency) : null)
  const day = (date: string | null) => (date ? formatDay(date, i18n.language) : null)
  return (
    <Facts
      title={t('detail.financial', 'Financial Information')}
      facts={[
        [t('field.unitCost', 'Unit Cost'), money(unitCost)],
        [t('field.totalValue', 'Total Value'), money(quantity * (unitCost ?? 0))],
        [t('field.supplier', 'Supplier'), part.supplier || null],
        [t('field.supplierPartNumber', 'Supplier Part Number'), part.supplierPartNumber || null],
        [t('field.purchaseDate', 'Purchase Date'), day(part.purchaseDate)],
        [t('field.warrantyExpiry', 'Warranty Expiry'), day(part.warrantyExpiry)],
      ]}
    />
  )
}

/**
 * `pre-wrap` keeps the line breaks of the notes, and `anywhere` breaks long words that would run
 * out of the panel. The panel is drawn for empty notes too, so leaving it out is up to the caller.
 */
export function Notes({ part }: Props) {
  const { t } = useTranslation('spare-parts')
  return (
    <Panel title={t('field.notes', 'Notes')}>
      <Typography sx={{ whiteSpace: 'pre-wrap', overflowWrap: 'anywhere' }}>
        {part.notes}
      </Typography>
    </Panel>
  )
}
