/*
 * Lists spare parts that have run out or are low, each row linking to its part. One query delivers
 * both lists; `Alerts` joins them into rows, or shows a message if both are empty. `AlertRow`
 * takes colour, sign and words from a single flag.
 */
import CheckCircle from '@mui/icons-material/CheckCircleOutlined'
import ErrorSign from '@mui/icons-material/Error'
import Warning from '@mui/icons-material/Warning'
import { Box, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useSparePartStats } from '@/client/features/spareParts/sparePartsService'
import { Loaded } from '@/client/ui/loading/Loaded'
import { Panel } from '@/client/ui/screen/Panel'
import { PanelRow } from '@/client/ui/screen/PanelRow'
import type { SparePart, SparePartStats } from '@/contract/spareParts'
import { HeadLink } from './HeadLink'
import { NothingHere } from './NothingHere'
import { RowsSkeleton } from './RowsSkeleton'

/**
 * Limit for both kinds together. With 5 parts out of stock and 4 low, the panel shows all 5 and
 * one low part, then "+3 more alerts".
 */
const shownAlerts = 6

export function InventoryAlertsPanel() {
  const { t } = useTranslation('spare-parts')
  return (
    <Panel
      title={t('inventoryAlerts.title', 'Inventory Alerts')}
      action={
        <HeadLink isPlain to="/spare-parts">
          {t('dashboard:recentSessions.viewAllButton', 'View All')}
        </HeadLink>
      }
    >
      <Loaded
        reads={useSparePartStats()}
        failure={t('stats.fetchError', 'Failed to load inventory statistics')}
        skeleton={<RowsSkeleton rows={2} />}
      >
        {(stats) => <Alerts {...stats} />}
      </Loaded>
    </Panel>
  )
}

function Alerts({ outOfStockParts, lowStockParts }: SparePartStats) {
  const { t } = useTranslation('spare-parts')
  // Counted over both full lists, because the number of hidden alerts is worked out from it after
  // the rows are cut.
  const count = outOfStockParts.length + lowStockParts.length
  if (count === 0)
    return (
      <NothingHere icon={<CheckCircle />}>
        {t('allPartsInStock', 'All spare parts are adequately stocked')}
      </NothingHere>
    )
  // Parts that have run out come first, so the limit cuts parts with low stock before them. The
  // part's id becomes the row's key, so a part must not be in both lists.
  const alerts = [
    ...outOfStockParts.map((part) => ({ part, isOut: true })),
    ...lowStockParts.map((part) => ({ part, isOut: false })),
  ]
  return (
    <>
      {alerts.slice(0, shownAlerts).map((alert) => (
        <AlertRow key={alert.part.id} {...alert} />
      ))}
      {count > shownAlerts && (
        <Typography color="textSecondary" sx={{ mt: 1 }}>
          {t('andMore', '+{{count}} more alerts', { count: count - shownAlerts })}
        </Typography>
      )}
    </>
  )
}

function AlertRow({ part, isOut }: { part: SparePart; isOut: boolean }) {
  const { t } = useTranslation('spare-parts')
  const color = isOut ? 'error.main' : 'warning.main'
  const Sign = isOut ? ErrorSign : Warning
  // A category without a translation appears as it is stored. An empty location is filtered out
  // below, so that no separator is left hanging.
  const category = t(`category.${part.category}`, part.category)
  return (
    <PanelRow
      to={`/spare-parts/${part.id}`}
      icon={<Sign sx={{ color }} />}
      name={part.name}
      facts={[category, part.location].filter(Boolean).join(' · ')}
    >
      <Box className="num" sx={{ ...state, color }}>
        <span>{isOut ? '0' : `${part.quantity}/${part.minQuantity}`}</span>
        <span>
          {isOut ? t('status.OUT_OF_STOCK', 'Out of Stock') : t('status.LOW_STOCK', 'Low Stock')}
        </span>
      </Box>
    </PanelRow>
  )
}

/** On phones the words are below the number. */
const state = {
  display: 'flex',
  flexDirection: { xs: 'column', sm: 'row' },
  flexShrink: 0,
  columnGap: 2.5,
  fontWeight: 500,
  lineHeight: 1.3,
  textAlign: 'right',
}
