/*
 * Switches between three views, with the index of the open tab as its only state. The first two
 * views draw on the predictions passed in, while the shopping list takes no props and reads its
 * own query once its tab is opened. Without any riders, a hint with a button to the inventory
 * replaces the whole panel.
 */
import Inventory from '@mui/icons-material/Inventory2Outlined'
import { Box, Button, Tab, Tabs, Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { EmptyState } from '@/client/ui/loading/EmptyState'
import type { MechanicRestockPredictions } from '@/contract/spareParts'
import { ByRider } from './ByRider'
import { ByUrgency } from './ByUrgency'
import { ShoppingList } from './ShoppingList'

/**
 * Position of the shopping list among the tabs below, which take their values from their order.
 * Moving a tab means changing this number and the comparisons with `tab`.
 */
const listTab = 2

type Props = { predictions: MechanicRestockPredictions }

/** Predictions for all riders of a mechanic: by urgency, by rider, and as a shopping list. */
export function MechanicPredictionsPanel({ predictions }: Props) {
  const { t } = useTranslation('spare-parts')
  const [tab, setTab] = useState(0)
  const navigate = useNavigate()
  const { byRider, byUrgency } = predictions
  // This early return has to stay below the hooks, which must run in the same order on every
  // render. Riders without predictions still count here, so they lead to the tabs and not to the
  // hint.
  if (byRider.length === 0)
    return (
      <EmptyState
        icon={<Inventory />}
        title={t('predictions.noPredictions', 'No predictions available')}
        message={t(
          'predictions.needed',
          'A prediction needs a recorded use of the part and at least 5 sessions.',
        )}
        actionLabel={t('navigation:sparePartsInventory', 'Inventory')}
        onAction={() => void navigate('/spare-parts/inventory')}
      />
    )

  // Critical parts of all riders together. At 0 the button below is left out, but the list can
  // still be opened through its tab.
  const count = byUrgency.critical.length
  return (
    <>
      <Typography variant="h3" component="h2">
        {t('mechanic.ridersPredictions', "Riders' Predictions")}
      </Typography>
      <Typography color="textSecondary">
        {t('mechanic.managingRiders', 'Managing {{count}} riders', { count: byRider.length })}
      </Typography>
      <Tabs
        value={tab}
        onChange={(_event, next: number) => setTab(next)}
        variant="scrollable"
        scrollButtons="auto"
        sx={{ mb: 2 }}
      >
        <Tab label={t('mechanic.criticalCount', 'Critical ({{count}})', { count })} />
        <Tab label={t('mechanic.byRider', 'By Rider')} />
        <Tab label={t('mechanic.shoppingList', 'Combined Shopping List')} />
      </Tabs>
      {tab === 0 && <ByUrgency {...predictions} />}
      {tab === 1 && <ByRider byRider={byRider} />}
      {tab === listTab && <ShoppingList />}
      {tab !== listTab && count > 0 && (
        <Box sx={{ mt: 3, textAlign: 'center' }}>
          <Button variant="contained" onClick={() => setTab(listTab)}>
            {t('mechanic.generateShoppingList', 'Generate Shopping List')}
          </Button>
        </Box>
      )}
    </>
  )
}
