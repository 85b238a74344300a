/*
 * Reads the combined shopping list and splits it into critical items and all others. `Loaded`
 * deals with the query state and passes the items to the child function; each section then draws
 * its items as panels with a total and the quantity per rider. Filtering does not sort, so the
 * items of a section keep the order in which they arrived.
 */
import { Box, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { CardRow } from '@/client/ui/tables/CardRow'
import { cardGrid } from '@/client/ui/tables/cardGrid'
import { Loaded } from '@/client/ui/loading/Loaded'
import { Panel } from '@/client/ui/screen/Panel'
import type { ShoppingListItem } from '@/contract/spareParts'
import { useMechanicShoppingList } from '../sparePartsService'
import { urgencyEdge } from './urgencyColours'

/** Missing parts of all riders, the most urgent first. */
export function ShoppingList() {
  const { t } = useTranslation('spare-parts')
  const list = useMechanicShoppingList()
  return (
    <Loaded reads={list} empty={t('allPartsInStock', 'All spare parts are adequately stocked')}>
      {(items) => (
        <>
          <Group
            title={t('predictions.urgency.critical', 'Critical')}
            colour="error"
            items={items.filter(({ urgency }) => urgency === 'CRITICAL')}
          />
          <Group
            title={t('predictions.urgency.sufficient', 'Sufficient')}
            items={items.filter(({ urgency }) => urgency !== 'CRITICAL')}
          />
        </>
      )}
    </Loaded>
  )
}

/**
 * Without `colour`, the heading keeps its normal text colour and the items get no bar at the edge.
 */
type GroupProps = { title: string; colour?: 'error'; items: ShoppingListItem[] }

/**
 * An empty section disappears together with its heading, so a list of critical parts alone shows
 * one section. Items are keyed by category and name together, so the same name may occur in two
 * categories.
 */
function Group({ title, colour, items }: GroupProps) {
  if (items.length === 0) return null
  return (
    <Box component="section" sx={{ mb: 3 }}>
      <Typography variant="h6" component="h2" sx={{ mb: 1, color: colour && `${colour}.main` }}>
        {title}
      </Typography>
      <Box sx={{ ...cardGrid, alignItems: 'start' }}>
        {items.map((item) => (
          <Item key={`${item.category} ${item.partName}`} item={item} colour={colour} />
        ))}
      </Box>
    </Box>
  )
}

function Item({ item, colour }: { item: ShoppingListItem; colour?: 'error' }) {
  const { t } = useTranslation('spare-parts')
  // `totalNeeded` is shown as received and not added up from the rows of `riders`, so the two
  // agree only if the data does.
  const { partName, category, totalNeeded, riders } = item
  return (
    <Panel
      title={partName}
      action={
        <Typography className="num" sx={{ fontWeight: 700 }}>
          {t('common:total', 'Total')}: {totalNeeded}
        </Typography>
      }
      sx={colour && urgencyEdge(colour)}
    >
      <Typography color="textSecondary">{t(`category.${category}`, category)}</Typography>
      {riders.map(({ riderName, quantity }) => (
        <CardRow key={riderName} label={riderName} value={quantity} />
      ))}
    </Panel>
  )
}
