/*
 * Shows a saved maintenance record as labelled rows, followed by the spare parts it used and their
 * total price. Distances and amounts are formatted with the user's unit and currency, dates and
 * distances also with the current language. Optional facts without a value get no row, whereas the
 * parts section is always there and says so when no parts were used.
 */
import { Box, Button, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { formatDay } from '@/client/ui/formats/calendarDay'
import { CardRow } from '@/client/ui/tables/CardRow'
import { formatCurrency } from '@/client/ui/formats/currencyFormat'
import { Panel } from '@/client/ui/screen/Panel'
import { formatDistance } from '@/client/ui/formats/unitFormatters'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import type { MaintenanceRecord } from '@/contract/maintenance'
import { TypeChip } from './MaintenanceRecordList'

type Props = {
  record: MaintenanceRecord
  /** Omitted in a dialog, which has its own close button. */
  onClose?: () => void
}

/** A read-only maintenance record with the spare parts used. */
export function MaintenanceRecordFacts({ record, onClose }: Props) {
  const { t, i18n } = useTranslation('maintenance')
  const { distanceUnit, displayCurrency } = useUnits()
  const { date, odometer, serviceProvider, cost, description, notes } = record
  // The checks differ on purpose of the output: an odometer of 0 is treated as not recorded, but a
  // cost of 0 is a real amount and gets its row. The double negation matters, since React would
  // otherwise print the 0 itself. Description and notes become separate paragraphs that keep their
  // line breaks, and empty ones are dropped.
  return (
    <Panel
      title={<TypeChip type={record.type} />}
      action={
        onClose && (
          <Button variant="outlined" onClick={onClose}>
            {t('common:button.close', 'Close')}
          </Button>
        )
      }
    >
      <CardRow label={t('form.labelDate', 'Date')} value={formatDay(date, i18n.language)} />
      {!!odometer && (
        <CardRow
          label={t('form.labelOdometer', 'Odometer')}
          value={formatDistance(odometer, distanceUnit, i18n.language)}
        />
      )}
      {serviceProvider && (
        <CardRow
          label={t('form.labelServiceProvider', 'Service Provider')}
          value={serviceProvider}
        />
      )}
      {typeof cost === 'number' && (
        <CardRow
          label={t('form.labelCost', 'Cost')}
          value={formatCurrency(cost, displayCurrency)}
        />
      )}
      {[description, notes].filter(Boolean).map((text, index) => (
        <Typography key={index} sx={{ mt: 1.5, whiteSpace: 'pre-wrap', overflowWrap: 'anywhere' }}>
          {text}
        </Typography>
      ))}
      <PartsTaken usages={record.sparePartUsages} currency={displayCurrency} />
    </Panel>
  )
}

type PartsProps = { usages: MaintenanceRecord['sparePartUsages']; currency: string }

/** The current price of the parts. */
function PartsTaken({ usages, currency }: PartsProps) {
  const { t } = useTranslation('maintenance')
  // Three parts at 12.50 give 37.50. A part without a unit cost counts as 0, so the total then
  // covers only the parts with a known price.
  const priceOf = ({ quantity, sparePart }: PartsProps['usages'][number]) =>
    quantity * (sparePart.unitCost ?? 0)
  // The heading is shown in either case; below it comes the hint for an empty list or the rows
  // with their total, never both. The total uses the same priceOf as the rows, so it is the sum of
  // their unrounded prices.
  return (
    <Box component="section" sx={{ mt: 2.5 }}>
      <Typography variant="h6" component="h3">
        {t('partsUsed.title', 'Parts Used')}
      </Typography>
      {usages.length === 0 && (
        <Typography color="textSecondary">
          {t('spareParts.noParts', 'No spare parts selected for this maintenance')}
        </Typography>
      )}
      {usages.map((usage) => {
        const { id, quantity, sparePart } = usage
        // Two filters with part number 123 read "2 × Filter #123". Without a part number the
        // second item is falsy and is filtered out, which leaves "2 × Filter" with no stray sign
        // or space.
        const name = [sparePart.name, sparePart.partNumber && `#${sparePart.partNumber}`]
        return (
          <CardRow
            key={id}
            label={`${quantity} × ${name.filter(Boolean).join(' ')}`}
            value={formatCurrency(priceOf(usage), currency)}
          />
        )
      })}
      {usages.length > 0 && (
        <CardRow
          label={t('spareParts.totalCost', 'Total Parts Cost')}
          value={formatCurrency(
            usages.reduce((sum, usage) => sum + priceOf(usage), 0),
            currency,
          )}
        />
      )}
    </Box>
  )
}
