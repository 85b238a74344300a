/*
 * Gives mechanics the maintenance of the motorcycles shared with them: due oil services first,
 * then filters and the matching records. The shared list is cut down to motorcycles with
 * maintenance access, and the sections work on that result. The filter lives in the page, because
 * opening a record changes it too. Opening or adding a record also selects the rider in the
 * mechanic context before the dialog is shown, so that both refer to the same person.
 */
import Add from '@mui/icons-material/Add'
import Warning from '@mui/icons-material/WarningAmber'
import { Box, Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useMaintenanceOverview } from '@/client/features/garage/garageOverviewService'
import { MotorcycleCard } from '@/client/features/garage/MotorcycleCard'
import { motorcycleName } from '@/client/features/garage/motorcycleName'
import { useSharedMotorcycles } from '@/client/features/garage/motorcyclesService'
import { ownersOf, personName } from '@/client/features/garage/owners'
import { useMechanicContext } from '@/client/state/useMechanicContext'
import { cardGrid } from '@/client/ui/tables/cardGrid'
import { FilterBar } from '@/client/ui/tables/FilterBar'
import { Loaded } from '@/client/ui/loading/Loaded'
import { useDelayedQuery } from '@/client/ui/loading/queryState'
import { Screen } from '@/client/ui/screen/Screen'
import { SelectField } from '@/client/ui/forms/SelectField'
import { convertDistance } from '@/client/ui/formats/unitFormatters'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import type { MaintenanceRecord } from '@/contract/maintenance'
import type { SharedMotorcycle } from '@/contract/sharing'
import { useRecordDeletion } from '../useRecordDeletion'
import { MaintenanceRecordTable } from './MaintenanceRecordTable'
import { MaintenanceRecordDialog } from './MaintenanceRecordDialog'
import { useRecordDialog, type RecordDialogMode } from './useRecordDialog'
import { useLinkedRecord } from './useLinkedRecord'
import { useSharedRecords } from './useSharedRecords'

/**
 * Empty strings mean no restriction. It is the starting filter, the value that clearing returns
 * to, and the source of the filter's type.
 */
const anything = { riderId: '', motorcycleId: '' }

/** Whether maintenance records are shared; a rider may share only setups. */
const maySeeMaintenance = ({ mechanicPermissions: may }: SharedMotorcycle) =>
  !!may.allowGarage || !!may.canAddMaintenance

/** Maintenance records and due oil services of all shared motorcycles. */
export function SharedMaintenance() {
  const { t } = useTranslation('maintenance')
  const { selectRider } = useMechanicContext()
  const shared = useSharedMotorcycles()
  // Replaces just the data and keeps the other fields of the query, so loading and failure still
  // reach the screen. While there is no data it stays undefined and isn't mistaken for an empty
  // list.
  const motorcycles = { ...shared, data: shared.data?.filter(maySeeMaintenance) }
  const overview = useMaintenanceOverview()
  const [filter, setFilter] = useState(anything)
  const dialog = useRecordDialog()

  // One writable motorcycle is enough for the add button. Until the list has loaded this is
  // undefined and the button is hidden.
  const mayAdd = motorcycles.data?.some((one) => one.mechanicPermissions.canAddMaintenance)
  // Searches the permitted motorcycles, not the full shared list. An empty or unknown id gives
  // undefined, which the callers below have to handle.
  const find = (id: string) => motorcycles.data?.find((motorcycle) => motorcycle.id === id)

  /** Opening a record also selects its rider and motorcycle. */
  function show(mode: RecordDialogMode, record: MaintenanceRecord) {
    const { motorcycleId } = record
    // If the motorcycle isn't in the list, the rider stays as it was and the dialog still opens.
    const rider = find(motorcycleId)?.rider
    if (rider) selectRider(rider.id)
    // The update builds on the latest filter and keeps its rider. The list behind the dialog then
    // narrows to this one motorcycle.
    setFilter((current) => ({ ...current, motorcycleId }))
    dialog.show(mode, motorcycleId, record)
  }
  /**
   * Adds a record to the filtered motorcycle if the mechanic may write there; otherwise the dialog
   * asks for one.
   */
  function add() {
    // With no motorcycle filtered the id is empty, nothing is found, and the dialog starts with
    // its motorcycle step.
    const motorcycle = find(filter.motorcycleId)
    const mayWrite = motorcycle?.mechanicPermissions.canAddMaintenance
    // A true mayWrite implies that the motorcycle was found, so its rider can be read without
    // another check. Otherwise the motorcycle step selects the rider later.
    if (mayWrite) selectRider(motorcycle.rider.id)
    dialog.show('create', mayWrite ? motorcycle.id : '')
  }
  // Takes the same route as a click in the list, so rider, filter and dialog change together.
  useLinkedRecord((record) => show('view', record))

  // For the record list a chosen motorcycle outranks the rider filter. With rider A alone all of
  // A's motorcycles pass; with one motorcycle chosen just that one does; with neither, all do. The
  // due oil services get the unfiltered list, so a filter can't hide a service that is due.
  return (
    <>
      <Screen
        title={t('sharedMaintenanceTitle', 'Shared Maintenance')}
        label={t('navigation:sharedGarage', 'Shared Garage')}
        intro={t('sharedMaintenanceSubtitle', "Manage maintenance for your riders' motorcycles")}
        actionButton={
          mayAdd ? { text: t('addRecord', 'Add Record'), icon: <Add />, onClick: add } : undefined
        }
        reads={useDelayedQuery(motorcycles, overview)}
        empty={t('dataSharing:noDataShared', 'No data has been shared with you yet')}
      >
        {(all) => (
          <>
            <DueOilServices motorcycles={all} />
            <Filters motorcycles={all} filter={filter} onChange={setFilter} />
            <Records
              motorcycles={all.filter(({ id, rider }) =>
                filter.motorcycleId
                  ? id === filter.motorcycleId
                  : !filter.riderId || rider.id === filter.riderId,
              )}
              onShow={show}
            />
          </>
        )}
      </Screen>
      <MaintenanceRecordDialog {...dialog.props} />
    </>
  )
}

/**
 * Shows a card for each motorcycle whose next oil service has high priority, linking to its page
 * in the shared garage.
 */
function DueOilServices({ motorcycles }: { motorcycles: SharedMotorcycle[] }) {
  const { t } = useTranslation('maintenance')
  const { distanceUnit: unit } = useUnits()
  // The empty default makes the lookups below work without data; the section is then simply
  // absent.
  const { data: overview = {} } = useMaintenanceOverview()
  // A motorcycle without an overview entry or without a next oil service isn't counted as due.
  const due = motorcycles.filter(({ id }) => overview[id]?.nextOilService?.priority === 'high')
  // The distances are held in kilometres and converted just for display. The odometer, last change
  // and interval all need this, or the card would compare different units. A missing reading
  // counts as 0, and without an interval the card gets no oil service at all.
  const shown = (km: number) => convertDistance(km, 'km', unit)
  if (due.length === 0) return null
  return (
    <Box component="section" sx={{ mb: 3 }}>
      <Typography variant="h6" component="h2" sx={heading}>
        <Warning color="error" />
        {t('dueOilServiceSection', 'Due Oil Service')}
      </Typography>
      <Box sx={cardGrid}>
        {due.map((motorcycle) => (
          <MotorcycleCard
            key={motorcycle.id}
            nickname={motorcycle.nickname}
            make={motorcycle.bikeMake}
            model={motorcycle.bikeModel}
            year={motorcycle.productionYear}
            ownerName={personName(motorcycle.rider)}
            odometer={shown(motorcycle.odometer ?? 0)}
            odometerUnit={unit}
            oilService={
              motorcycle.oilChangeInterval
                ? {
                    lastOilChangeOdometer: shown(motorcycle.lastOilChangeOdometer ?? 0),
                    oilChangeInterval: shown(motorcycle.oilChangeInterval),
                  }
                : undefined
            }
            navigateTo={`/shared/motorcycles/${motorcycle.id}`}
          />
        ))}
      </Box>
    </Box>
  )
}

/**
 * Puts the warning icon and the title on one line.
 */
const heading = { display: 'flex', alignItems: 'center', gap: 1, mb: 1.5 }

/**
 * Each change passes a complete filter, not just the changed field, so handlers have to carry over
 * what should stay.
 */
type FilterProps = {
  motorcycles: SharedMotorcycle[]
  filter: typeof anything
  onChange: (filter: typeof anything) => void
}

/**
 * Two linked fields whose state is held by the parent. Choosing a rider clears the motorcycle,
 * since the old one might belong to someone else; choosing a motorcycle keeps the rider. With both
 * set, the bar counts 2 active filters.
 */
function Filters({ motorcycles, filter, onChange }: FilterProps) {
  const { t } = useTranslation('maintenance')
  const { riderId, motorcycleId } = filter
  // Offers just the chosen rider's motorcycles, while the rider options are built from the full
  // list so that switching riders stays possible.
  const offered = motorcycles.filter(({ rider }) => !riderId || rider.id === riderId)
  return (
    <FilterBar
      activeCount={[riderId, motorcycleId].filter(Boolean).length}
      onClear={() => onChange(anything)}
    >
      <SelectField
        label={t('filterByRider', 'Filter by Rider')}
        placeholder={t('allRiders', 'All Riders')}
        options={ownersOf(motorcycles).map((rider) => ({
          value: rider.id,
          label: personName(rider),
        }))}
        value={riderId}
        onChange={({ target }) => onChange({ riderId: target.value, motorcycleId: '' })}
      />
      <SelectField
        label={t('selectMotorcycle', 'Select Motorcycle')}
        placeholder={t('viewMode.all', 'All Motorcycles')}
        options={offered.map((motorcycle) => ({
          value: motorcycle.id,
          label: `${motorcycleName(motorcycle)} - ${personName(motorcycle.rider)}`,
        }))}
        value={motorcycleId}
        onChange={({ target }) => onChange({ riderId, motorcycleId: target.value })}
      />
    </FilterBar>
  )
}

/**
 * The motorcycles arrive already filtered; the records follow from them.
 */
type RecordsProps = {
  motorcycles: SharedMotorcycle[]
  onShow: (mode: RecordDialogMode, record: MaintenanceRecord) => void
}

/**
 * Unlike the rider's own list, the empty text has no add button, as the mechanic may lack the
 * permission to write.
 */
function Records({ motorcycles, onShow }: RecordsProps) {
  const { t } = useTranslation('maintenance')
  // The result already has the table's record type, so write access is settled per record before
  // it gets here.
  const records = useSharedRecords(motorcycles)
  // Asking happens in the table's delete action, while the question is drawn beside the list and
  // not inside it.
  const deletion = useRecordDeletion()
  return (
    <>
      <Typography variant="h3" component="h2" sx={{ mb: 1.5 }}>
        {t('recordsTitle', 'Maintenance Records')}
      </Typography>
      <Loaded
        reads={records}
        failure={t('fetchError', 'Failed to fetch maintenance records')}
        empty={t('noRecords', 'No maintenance records yet')}
      >
        {(all) => (
          <MaintenanceRecordTable
            records={all}
            isForMechanic
            onView={(record) => onShow('view', record)}
            onEdit={(record) => onShow('edit', record)}
            onDelete={deletion.ask}
          />
        )}
      </Loaded>
      {deletion.question}
    </>
  )
}
