/*
 * Renders one part of the form's list as a grid row with its stock, quantity, optional price and
 * cost. The row keeps no state of its own: it shows the entry it is given and reports edits as
 * partial changes, which the parent merges into the form. Quantity and price remain text while
 * they are typed, and the cost is worked out from that text on each render.
 */
import Delete from '@mui/icons-material/DeleteOutlined'
import { Box, IconButton, Typography } from '@mui/material'
import { useFormContext } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { amountText, getCurrencySymbol } from '@/client/ui/formats/currencyFormat'
import { phone } from '@/client/ui/theme/breakpoints'
import { TextField } from '@/client/ui/forms/TextField'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import { costOf, type PartEntry, unitsIn } from './partEntries'

type Props = {
  entry: PartEntry
  index: number
  /** Whether a price can be entered, for the mechanic's own parts. */
  mayPrice: boolean
  /**
   * Gets only the fields that changed; the caller has to merge them with the rest of the entry.
   */
  onChange: (changes: Partial<PartEntry>) => void
  onRemove: () => void
}

/** A part used for the maintenance: quantity and price. */
export function PartRow({ entry, index, mayPrice, onChange, onRemove }: Props) {
  const { t } = useTranslation('maintenance')
  const { displayCurrency } = useUnits()
  // Errors are looked up by position under `parts`, so `index` must be the entry's place in the
  // form's array, or a row would show the message of another one.
  const { errors } = useFormContext<{ parts: PartEntry[] }>().formState
  // The quantity may be empty while typing. Leaving the field rewrites it through `unitsIn`: an
  // empty text becomes 1 and "15,5" becomes 15. The cost uses the same function, so it doesn't
  // jump at that moment.
  const { part, quantity, price, isOwn } = entry
  const symbol = getCurrencySymbol(displayCurrency)
  // Both are needed: the part comes from the mechanic's own inventory, and there is a rider to
  // bill. An empty price shows the unit cost as placeholder, which is also what `costOf` falls
  // back to.
  const hasPrice = isOwn && mayPrice
  return (
    <Box sx={row}>
      <Box sx={{ gridArea: 'name', minWidth: 0, overflowWrap: 'anywhere' }}>
        <Typography variant="subtitle1" component="h3">
          {part.name}
        </Typography>
        <Typography variant="caption" color="textSecondary">
          {[
            part.partNumber && `#${part.partNumber}`,
            part.quantity !== null &&
              `${t('spare-parts:available', 'available')}: ${part.quantity}`,
          ]
            .filter(Boolean)
            .join(' · ')}
        </Typography>
      </Box>
      <Box sx={{ gridArea: 'units' }}>
        <TextField
          label={t('spareParts.quantity', 'Quantity')}
          decimal
          value={quantity}
          disabled={part.quantity === null} // a part from somebody else's inventory
          error={errors.parts?.[index]?.quantity?.message}
          onChange={({ target }) => onChange({ quantity: target.value })}
          onBlur={() => onChange({ quantity: String(unitsIn(quantity)) })}
        />
      </Box>
      {hasPrice && (
        <Box sx={{ gridArea: 'price' }}>
          <TextField
            label={t('spare-parts:billablePrice', 'Billable Price')}
            decimal
            unit={symbol}
            placeholder={amountText(part.unitCost ?? 0)}
            value={price}
            error={errors.parts?.[index]?.price?.message}
            onChange={({ target }) => onChange({ price: target.value })}
          />
        </Box>
      )}
      <Typography className="num" sx={{ gridArea: 'cost', textAlign: 'right', fontWeight: 500 }}>
        {symbol}
        {amountText(costOf(entry))}
      </Typography>
      <IconButton
        sx={{ gridArea: 'remove' }}
        color="error"
        title={t('spareParts.remove', 'Remove Part')}
        aria-label={`${t('spareParts.remove', 'Remove Part')}: ${part.name}`}
        onClick={onRemove}
      >
        <Delete fontSize="small" />
      </IconButton>
    </Box>
  )
}

/**
 * Cells are placed by area name, so the others keep their columns when the price cell isn't
 * rendered. On phones the name takes a line of its own beside the remove button.
 */
const row = {
  display: 'grid',
  alignItems: 'center',
  gap: 1.5,
  py: 1.5,
  borderBottom: 1,
  borderColor: 'divider',
  gridTemplateAreas: '"name units price cost remove"',
  gridTemplateColumns: 'minmax(0, 1fr) 96px minmax(0, 140px) 80px auto',
  [phone]: {
    gridTemplateAreas: '"name name remove" "units price cost"',
    gridTemplateColumns: '96px minmax(0, 1fr) auto',
  },
}
