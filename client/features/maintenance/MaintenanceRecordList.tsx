/*
 * Shows the maintenance records of one motorcycle as a table or as cards. MaintenanceRecordList
 * loads the records and builds the row actions, then hands both to Records, which formats them
 * with helpers shared by the two layouts. Adding, editing and viewing go out through callbacks,
 * while deletion is handled here through useRecordDeletion and its question. The label and colour
 * of a type come from kindOf, which the table of jobs uses too.
 */
import Add from '@mui/icons-material/Add'
import { Button, Chip, Stack, Typography } from '@mui/material'
import type { TFunction } from 'i18next'
import { useTranslation } from 'react-i18next'
import { CardRow } from '@/client/ui/tables/CardRow'
import { Loaded } from '@/client/ui/loading/Loaded'
import { MobileCard } from '@/client/ui/tables/MobileCard'
import { ResponsiveTable } from '@/client/ui/tables/ResponsiveTable'
import { RowActions } from '@/client/ui/tables/RowActions'
import { formatDate, formatDistance } from '@/client/ui/formats/unitFormatters'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import type { MaintenanceRecord } from '@/contract/maintenance'
import { useMotorcycleMaintenanceRecords } from './maintenanceRecordService'
import { useRecordDeletion } from './useRecordDeletion'

type Props = {
  motorcycleId: string
  onAddRecord?: () => void
  /**
   * Without this callback there is no edit action, even when canEdit is true.
   */
  onEditRecord?: (record: MaintenanceRecord) => void
  /**
   * Viewing has no permission flag: the action is there exactly when this callback is.
   */
  onViewRecord?: (record: MaintenanceRecord) => void
  canAdd?: boolean
  /** Allows editing and deleting. */
  canEdit?: boolean
}

/** Maintenance records of a motorcycle, newest first. */
export function MaintenanceRecordList({ canAdd = true, canEdit = true, ...props }: Props) {
  const { t } = useTranslation('maintenance')
  const { motorcycleId, onAddRecord, onEditRecord, onViewRecord } = props
  const records = useMotorcycleMaintenanceRecords(motorcycleId)
  // ask starts a deletion and question is what the user answers, so question has to stay rendered
  // below the list.
  const deletion = useRecordDeletion()
  const actions = (record: MaintenanceRecord) => (
    <RowActions
      view={
        onViewRecord && {
          onClick: () => onViewRecord(record),
          label: t('common:label.viewDetails', 'View Details'),
        }
      }
      edit={
        canEdit && onEditRecord
          ? { onClick: () => onEditRecord(record), label: t('common:tooltip.edit', 'Edit') }
          : undefined
      }
      remove={
        canEdit
          ? { onClick: () => deletion.ask(record), label: t('common:button.delete', 'Delete') }
          : undefined
      }
    />
  )

  return (
    <>
      <Stack direction="row" sx={head}>
        <Typography variant="h5" component="h2">
          {t('sectionTitle', 'Maintenance Records')}
        </Typography>
        {canAdd && (
          <Button variant="contained" startIcon={<Add />} onClick={onAddRecord}>
            {t('addRecordButton', 'Add Record')}
          </Button>
        )}
      </Stack>
      <Loaded reads={records} empty={t('emptyList', 'No maintenance records found')}>
        {(all) => <Records records={all} actions={actions} />}
      </Loaded>
      {deletion.question}
    </>
  )
}

/**
 * Declared below its use, which works because the component reads it only when it renders, after
 * the module has been evaluated.
 */
const head = { justifyContent: 'space-between', alignItems: 'center', mb: 1.5 }

type RecordsProps = {
  records: MaintenanceRecord[]
  actions: (record: MaintenanceRecord) => React.ReactNode
}

function Records({ records, actions }: RecordsProps) {
  const { t, i18n } = useTranslation('maintenance')
  const { distanceUnit } = useUnits()
  const missing = t('common:value.notAvailable', 'Not available')
  // Null, undefined and an empty text all give the text for a missing value.
  const day = (date: string | null | undefined) =>
    date ? formatDate(date, i18n.language) : missing
  // A reading of 0 is shown like an absent one, because 0 is falsy.
  const distance = ({ odometer }: MaintenanceRecord) =>
    odometer ? formatDistance(odometer, distanceUnit, i18n.language) : missing

  // The format functions ignore the single value and read the whole record, so that they can call
  // the same helpers as the cards. A card leaves out the next service when there is none, where
  // the table shows the text for a missing value.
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
          format: (_value, { date }) => day(date),
        },
        {
          id: 'type',
          isName: true,
          label: t('tableHeader.type', 'Type'),
          format: (_value, record) => <TypeChip type={record.type} />,
        },
        {
          id: 'odometer',
          label: t('tableHeader.odometer', 'Odometer'),
          align: 'right',
          tabletHidden: true,
          format: (_value, record) => distance(record),
        },
        {
          id: 'serviceProvider',
          label: t('tableHeader.serviceProvider', 'Service Provider'),
          format: (_value, { serviceProvider }) => serviceProvider || missing,
        },
        {
          id: 'nextServiceDate',
          label: t('tableHeader.nextService', 'Next Service'),
          format: (_value, { nextServiceDate }) => day(nextServiceDate),
        },
        {
          id: 'actions',
          label: t('tableHeader.actions', 'Actions'),
          align: 'right',
          format: (_value, record) => actions(record),
        },
      ]}
      renderCard={(record) => (
        <MobileCard title={day(record.date)} status={kindOf(record, t)} actions={actions(record)}>
          <CardRow label={t('tableHeader.odometer', 'Odometer')} value={distance(record)} />
          <CardRow
            label={t('tableHeader.serviceProvider', 'Service Provider')}
            value={record.serviceProvider || missing}
          />
          {record.nextServiceDate && (
            <CardRow
              label={t('tableHeader.nextService', 'Next Service')}
              value={day(record.nextServiceDate)}
            />
          )}
          {record.notes && <Typography color="text.secondary">{record.notes}</Typography>}
        </MobileCard>
      )}
    />
  )
}

/** Types that only old records have; they can't be selected any more. */
const oldKinds: Partial<Record<string, 'error' | 'warning'>> = { major: 'error', minor: 'warning' }

/**
 * A plain string instead of the current union of types, so that the types of old records are
 * accepted too.
 */
type Typed = { type: string }

/** Name and colour of a maintenance type. */
export function kindOf({ type }: Typed, t: TFunction<'maintenance'>) {
  const old = oldKinds[type]
  // For example, major gives the text of chip.major with the colour error, while BRAKE_SERVICE
  // gives the text of type.BRAKE_SERVICE and no color key at all. The key must be absent, not
  // undefined: chipOf in the table of jobs spreads this result over its own colour, which would be
  // lost. The raw type is the fallback label.
  return { label: t(old ? `chip.${type}` : `type.${type}`, type), ...(old && { color: old }) }
}

export function TypeChip({ type }: Typed) {
  const { t } = useTranslation('maintenance')
  return <Chip {...kindOf({ type }, t)} />
}
