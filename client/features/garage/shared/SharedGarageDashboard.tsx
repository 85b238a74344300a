/*
 * Joins the shared motorcycles with their maintenance overview and shows them as selectable cards,
 * with totals and a filter by rider. The picked ids live in the top component, which derives the
 * effective selection from them on each render and hands it to both the card list and the bulk
 * dialog. The list sends back a whole new selection, while the dialog removes the ids it has
 * saved. Changes in sharing or permission thus take effect as soon as the queries deliver new
 * data.
 */
import TwoWheeler from '@mui/icons-material/TwoWheeler'
import { Button, Chip } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { EmptyState } from '@/client/ui/loading/EmptyState'
import { Figures } from '@/client/ui/figures/Figures'
import { combineQueries } from '@/client/ui/loading/queryState'
import { Screen } from '@/client/ui/screen/Screen'
import { SelectField } from '@/client/ui/forms/SelectField'
import { FilterBar } from '@/client/ui/tables/FilterBar'
import { useMaintenanceOverview } from '../garageOverviewService'
import { InfiniteScrollCards } from '@/client/ui/tables/InfiniteScrollCards'
import { useSharedMotorcycles } from '../motorcyclesService'
import { ownersOf, personName } from '../owners'
import { BulkMaintenanceDialog } from './BulkMaintenanceDialog'
import { GarageCard } from './GarageCard'
import type { GarageEntry } from './garageEntry'

/**
 * Decides on the checkbox of a card, on what Select All covers and on what reaches the bulk
 * dialog, so the three agree. A missing permission counts as a refusal.
 */
const mayWorkOn = ({ mechanicPermissions }: GarageEntry) => !!mechanicPermissions.canAddMaintenance

/** Due maintenance of all shared motorcycles, with a dialog to add a record to several at once. */
export default function SharedGarageDashboard() {
  const { t } = useTranslation('garage')
  // Holds ids as they were picked, possibly including some that have since lost their permission.
  // Read the filtered list below instead wherever the selection matters.
  const [picked, setPicked] = useState<string[]>([])
  const [isBulkOpen, setIsBulkOpen] = useState(false)
  // The results keep the order of the arguments: index 0 holds the motorcycles and index 1 the
  // overview, which is keyed by motorcycle id. Until both are loaded the entries are empty, and a
  // motorcycle without an overview entry gets an empty status.
  const reads = combineQueries(useSharedMotorcycles(), useMaintenanceOverview())
  const entries = (reads.data?.[0] ?? []).map((motorcycle) => ({
    ...motorcycle,
    maintenanceStatus: reads.data?.[1][motorcycle.id] ?? {},
  }))
  // leaves out motorcycles that are no longer shared
  const selected = entries.filter((entry) => mayWorkOn(entry) && picked.includes(entry.id))

  // The dialog stays mounted beside the screen even when closed, so its input and its creators
  // outlast closing. Its onSaved updates from the latest picks, not from those at the time saving
  // began.
  return (
    <>
      <Screen
        title={t('sharedGarage', 'Shared Garage')}
        actionButton={{
          text: t('maintenance:bulkOperation', 'Bulk Operation'),
          disabled: selected.length === 0,
          onClick: () => setIsBulkOpen(true),
        }}
        reads={reads}
      >
        {() =>
          entries.length === 0 ? (
            <EmptyState
              icon={<TwoWheeler />}
              title={t('dataSharing:noDataShared', 'No data has been shared with you yet')}
            />
          ) : (
            <Garage
              entries={entries}
              selected={selected.map(({ id }) => id)}
              onSelect={setPicked}
            />
          )
        }
      </Screen>
      <BulkMaintenanceDialog
        open={isBulkOpen}
        motorcycles={selected}
        onSaved={(ids) => setPicked((all) => all.filter((id) => !ids.includes(id)))}
        onClose={() => setIsBulkOpen(false)}
      />
    </>
  )
}

type GarageProps = {
  entries: GarageEntry[]
  /**
   * Already limited to motorcycles that are still shared and may be worked on.
   */
  selected: string[]
  /**
   * Replaces the whole selection, so callers pass the complete list of ids and not just the
   * change.
   */
  onSelect: (ids: string[]) => void
}

function Garage({ entries, selected, onSelect }: GarageProps) {
  const { t } = useTranslation('garage')
  const [riderId, setRiderId] = useState('')
  // Without a chosen rider each entry passes. The filter affects only what is shown: motorcycles
  // picked earlier stay selected while their rider is filtered out.
  const shown = entries.filter(({ rider }) => !riderId || rider?.id === riderId)
  const selectable = shown.filter(mayWorkOn)
  // With a and b selected, toggling b gives a alone, and toggling c gives a, b, c. Starting from
  // the filtered selection also drops stale ids from the picks.
  const toggle = (id: string) =>
    onSelect(selected.includes(id) ? selected.filter((other) => other !== id) : [...selected, id])

  // The figures and the rider options use all entries, so they stay the same while a filter is
  // active; only the cards follow it. The chip counts and clears the whole selection, including
  // hidden motorcycles.
  return (
    <>
      <GarageFigures entries={entries} />
      <FilterBar inHeader activeCount={riderId ? 1 : 0}>
        <SelectField
          label={t('filterByRider', 'Filter by Rider')}
          placeholder={t('common:all', 'All')}
          options={ownersOf(entries).map((rider) => ({
            value: rider.id,
            label: personName(rider),
          }))}
          value={riderId}
          onChange={({ target }) => setRiderId(target.value)}
        />
        {selectable.length > 0 && (
          <Button
            variant="outlined"
            onClick={() =>
              onSelect(selected.length === selectable.length ? [] : selectable.map(({ id }) => id))
            }
          >
            {selected.length === selectable.length
              ? t('common:deselectAll', 'Deselect All')
              : t('common:selectAll', 'Select All')}
          </Button>
        )}
        {selected.length > 0 && (
          <Chip
            color="primary"
            label={t('selectedCount', '{{count}} selected', { count: selected.length })}
            onDelete={() => onSelect([])}
          />
        )}
      </FilterBar>
      <InfiniteScrollCards items={shown}>
        {(entry) => (
          <GarageCard
            key={entry.id}
            entry={entry}
            isSelected={selected.includes(entry.id)}
            onToggle={mayWorkOn(entry) ? () => toggle(entry.id) : undefined}
          />
        )}
      </InfiniteScrollCards>
    </>
  )
}

function GarageFigures({ entries }: { entries: GarageEntry[] }) {
  const { t } = useTranslation('garage')
  const states = entries.map(({ maintenanceStatus }) => maintenanceStatus)
  // Counts high priority only; medium, low and a missing oil service are left out.
  const needsOil = states.filter(({ nextOilService }) => nextOilService?.priority === 'high').length
  // Adds up the full lists, although a card shows two tasks at most: a motorcycle with five tasks
  // adds five.
  const tasks = states.reduce(
    (sum, { upcomingMaintenance = [] }) => sum + upcomingMaintenance.length,
    0,
  )
  return (
    <Figures
      figures={[
        { label: t('totalMotorcycles', 'Total Motorcycles'), value: entries.length },
        { label: t('totalRiders', 'Total Riders'), value: ownersOf(entries).length },
        { label: t('maintenance:needsOilService', 'Needs Oil Service'), value: needsOil },
        { label: t('maintenance:upcomingTasks', 'Upcoming Tasks'), value: tasks },
      ]}
    />
  )
}
