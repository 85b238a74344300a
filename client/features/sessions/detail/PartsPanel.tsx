/*
 * Lists the spare parts used in a session, one block for each usage. The usages are shown in the
 * order given and are not merged, so a part used twice appears twice. Optional details such as
 * manufacturer, part number or notes are left out when empty.
 */
import { Box, Chip, Stack, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { amountText, getCurrencySymbol } from '@/client/ui/formats/currencyFormat'
import { Panel } from '@/client/ui/screen/Panel'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import type { SessionPartUsage } from '@/contract/sessions'

/** Spare parts used in the session. */
export function PartsPanel({ usages }: { usages: SessionPartUsage[] }) {
  const { t } = useTranslation('sessions')
  return (
    <Panel title={t('partsUsed.title', 'Parts Used')}>
      {usages.map((usage) => (
        <PartUsage key={usage.id} usage={usage} />
      ))}
    </Panel>
  )
}

/**
 * `!!cost` turns a cost of 0 into `false`, since React would print a bare 0. A category without a
 * translation is shown by its raw key.
 */
function PartUsage({ usage }: { usage: SessionPartUsage }) {
  const { t } = useTranslation('sessions')
  const { displayCurrency } = useUnits()
  const { sparePart: part, quantity, cost, notes, performedBy } = usage
  return (
    <Box sx={row}>
      <Stack direction="row" sx={{ justifyContent: 'space-between', gap: 2 }}>
        <Typography variant="subtitle1" component="h3">
          {part.name}
        </Typography>
        {!!cost && (
          <span className="num">
            {getCurrencySymbol(displayCurrency)}
            {amountText(cost)}
          </span>
        )}
      </Stack>
      <Stack direction="row" sx={{ flexWrap: 'wrap', gap: 1, my: 0.5 }}>
        <Chip label={t(`spare-parts:category.${part.category}`, part.category)} />
        {part.manufacturer && <Chip label={part.manufacturer} />}
        {part.partNumber && <Chip label={`#${part.partNumber}`} />}
      </Stack>
      <Typography color="textSecondary">
        {t('partsUsed.quantity', 'Qty')}: {quantity}
        {performedBy && ` · ${t('partsUsed.performedBy', 'Performed by')}: ${performedBy}`}
      </Typography>
      {notes && <Typography>{notes}</Typography>}
    </Box>
  )
}

/**
 * The last usage goes without a line, which holds as long as nothing follows the rows in their
 * container.
 */
const row = { py: 1, borderBottom: 1, borderColor: 'divider', '&:last-child': { borderBottom: 0 } }
