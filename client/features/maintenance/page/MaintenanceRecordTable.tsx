/*
 * Lists maintenance records as a table, or as cards through the same table component, with date,
 * type, odometer, cost and row actions. The caller passes the records and the callbacks, and
 * nothing is fetched or changed here. Small helpers turn a record into its display text, and
 * columns and cards share them so both layouts show the same values. The mechanic flag swaps the
 * service provider for the motorcycle and its rider.
 */
import { Chip, Typography } from '@mui/material'
import type { TFunction } from 'i18next'
import { useTranslation } from 'react-i18next'
import { CardRow } from '@/client/ui/tables/CardRow'
import { amountText, getCurrencySymbol } from '@/client/ui/formats/currencyFormat'
import { MobileCard } from '@/client/ui/tables/MobileCard'
import { ResponsiveTable } from '@/client/ui/tables/ResponsiveTable'
import { RowActions } from '@/client/ui/tables/RowActions'
import type { TableColumn } from '@/client/ui/tables/tableColumn'
import { formatDate, formatDistance } from '@/client/ui/formats/unitFormatters'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import type { MaintenanceRecord } from '@/contract/maintenance'
import { kindOf } from '../MaintenanceRecordList'

/** A record; for mechanics with its motorcycle and rider. */
export type ListedRecord = MaintenanceRecord & {
  /**
   * Both names are needed just for the mechanic's layout; a rider's own list leaves them out.
   */
  motorcycleName?: string
  riderName?: string
  /**
   * Decides per record whether edit and delete are offered, as a mechanic's list can mix
   * motorcycles with different permissions.
   */
  mayWrite: boolean
}

type Props = {
  records: ListedRecord[]
  isForMechanic?: boolean
  /**
   * The callbacks get the whole record, so the caller can read its motorcycle as well as its id.
   */
  onView: (record: ListedRecord) => void
  onEdit: (record: ListedRecord) => void
  onDelete: (record: ListedRecord) => void
}

/** Includes spare parts. */
const totalCost = ({ cost, sparePartUsages }: MaintenanceRecord) =>
  sparePartUsages.reduce((sum, usage) => sum + (usage.cost ?? 0), cost ?? 0)

/**
 * An undefined entry leaves the chip in its default colour. The keys are spelled out so that
 * looking up one of these types is known to the type checker.
 */
const colours = {
  OIL_CHANGE: 'primary',
  CHAIN_ADJUSTMENT: 'warning',
  BRAKE_SERVICE: 'error',
  TIRE_CHANGE: undefined,
  GENERAL_SERVICE: undefined,
  OTHER: undefined,
} as const

/** Types that matter for safety have a colour of their own. */
const chipOf = ({ type }: ListedRecord, t: TFunction<'maintenance'>) => ({
  color: colours[type],
  ...kindOf({ type }, t),
})

/** Maintenance records with their costs, newest first. */
export function MaintenanceRecordTable({ records, isForMechanic = false, ...actions }: Props) {
  const { t, i18n } = useTranslation('maintenance')
  const { distanceUnit, displayCurrency } = useUnits()
  // Uses the language of the interface, so dates change with it and not with the browser's locale.
  const day = ({ date }: ListedRecord) => formatDate(date, i18n.language)
  // A missing odometer and one of 0 both show as a dash.
  const odometer = (record: ListedRecord) =>
    record.odometer ? formatDistance(record.odometer, distanceUnit, i18n.language) : '-'
  // The total adds the record's own cost and its spare parts, with missing amounts counting as 0.
  // A cost of 40 with parts of 12.50 and no amount gives 52.50. A total of 0 shows as a dash, so
  // free and unpriced work look alike.
  const cost = (record: ListedRecord) =>
    totalCost(record) > 0 ? getCurrencySymbol(displayCurrency) + amountText(totalCost(record)) : '-'

  // Shared by the table's last column and the cards, so the same permissions apply in both.
  // Viewing is offered for every record, while edit and delete are left undefined unless mayWrite
  // is set.
  const actionsOf = (record: ListedRecord) => (
    <RowActions
      view={{ onClick: () => actions.onView(record), label: t('common:label.view', 'View') }}
      edit={
        record.mayWrite
          ? { onClick: () => actions.onEdit(record), label: t('common:label.edit', 'Edit') }
          : undefined
      }
      remove={
        record.mayWrite
          ? { onClick: () => actions.onDelete(record), label: t('common:label.delete', 'Delete') }
          : undefined
      }
    />
  )

  const motorcycle: TableColumn<ListedRecord> = {
    id: 'motorcycleName',
    label: t('tableHeader.motorcycle', 'Motorcycle'),
    // The cell joins two fields, so it ignores the single value it is handed and reads the record
    // instead.
    format: (_value, { motorcycleName, riderName }) => (
      <>
        {motorcycleName}
        <Typography variant="caption" component="div" color="textSecondary">
          {riderName}
        </Typography>
      </>
    ),
  }
  const provider: TableColumn<ListedRecord> = {
    id: 'serviceProvider',
    label: t('tableHeader.serviceProvider', 'Service Provider'),
    tabletHidden: true,
    // An empty string becomes a dash too, which ?? would let through.
    format: (_value, { serviceProvider }) => serviceProvider || '-',
  }

  // Columns follow array order: the motorcycle comes right after the date for mechanics, the
  // provider just before the actions for riders. Spreading an empty array leaves a column out.
  // Cards drop rows without content, such as a total of 0, where the table has to keep the cell
  // and shows a dash.
  return (
    <ResponsiveTable
      data={records}
      keyExtractor={({ id }) => id}
      enableViewToggle={false}
      columns={[
        {
          id: 'date',
          isName: true,
          label: t('tableHeader.date', 'Date'),
          format: (_value, record) => day(record),
        },
        ...(isForMechanic ? [motorcycle] : []),
        {
          id: 'type',
          isName: true,
          label: t('tableHeader.type', 'Type'),
          format: (_value, record) => <Chip {...chipOf(record, t)} />,
        },
        {
          id: 'odometer',
          label: t('tableHeader.odometer', 'Odometer'),
          align: 'right',
          format: (_value, record) => odometer(record),
        },
        {
          id: 'cost',
          label: t('tableHeader.cost', 'Cost'),
          align: 'right',
          format: (_value, record) => cost(record),
        },
        ...(isForMechanic ? [] : [provider]),
        {
          id: 'actions',
          label: t('tableHeader.actions', 'Actions'),
          align: 'right',
          // No field of the record is called actions; the cell is built from the whole record.
          format: (_value, record) => actionsOf(record),
        },
      ]}
      renderCard={(record) => (
        <MobileCard
          title={day(record)}
          subtitle={isForMechanic && [record.riderName, record.motorcycleName].join(' - ')}
          status={chipOf(record, t)}
          onClick={() => actions.onView(record)}
          actions={actionsOf(record)}
        >
          <CardRow label={t('tableHeader.odometer', 'Odometer')} value={odometer(record)} />
          {totalCost(record) > 0 && (
            <CardRow label={t('tableHeader.cost', 'Cost')} value={cost(record)} />
          )}
          {!isForMechanic && record.serviceProvider && (
            <CardRow
              label={t('tableHeader.serviceProvider', 'Service Provider')}
              value={record.serviceProvider}
            />
          )}
          {record.notes && <Typography color="textSecondary">{record.notes}</Typography>}
        </MobileCard>
      )}
    />
  )
}
