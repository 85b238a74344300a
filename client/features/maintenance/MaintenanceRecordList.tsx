import Add from '@mui/icons-material/Add'
import Delete from '@mui/icons-material/Delete'
import Edit from '@mui/icons-material/Edit'
import Visibility from '@mui/icons-material/Visibility'
import { Button, Card, Chip, IconButton, Skeleton, Stack, Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { CardRow } from '@/client/ui/CardRow'
import { ConfirmationDialog } from '@/client/ui/ConfirmationDialog'
import { ErrorAlert } from '@/client/ui/ErrorAlert'
import { MobileCard } from '@/client/ui/MobileCard'
import { ResponsiveTable } from '@/client/ui/ResponsiveTable'
import { formatDate, formatDistance } from '@/client/ui/unitFormatters'
import { useUnits } from '@/client/ui/userSettingsService'
import type { MaintenanceRecord } from '@/contract/maintenance'
import {
  useDeleteMaintenanceRecord,
  useMotorcycleMaintenanceRecords,
} from './maintenanceRecordService'

type Props = {
  motorcycleId: string
  onAddRecord?: () => void
  onEditRecord?: (record: MaintenanceRecord) => void
  onViewRecord?: (record: MaintenanceRecord) => void
  canAdd?: boolean
  /** Lets records be changed and deleted. */
  canEdit?: boolean
}

/** What was done to one motorcycle, the newest first. */
export function MaintenanceRecordList({
  motorcycleId,
  canAdd = true,
  canEdit = true,
  ...on
}: Props) {
  const { t } = useTranslation('maintenance')
  const records = useMotorcycleMaintenanceRecords(motorcycleId)
  const deletion = useDeleteMaintenanceRecord()
  const [toDelete, setToDelete] = useState<MaintenanceRecord>()
  if (records.isError) return <ErrorAlert error={records.error} onRetry={records.refetch} />

  const actions = (record: MaintenanceRecord) => (
    <RecordActions
      isDisabled={deletion.isPending}
      onView={on.onViewRecord && (() => on.onViewRecord?.(record))}
      onEdit={canEdit && on.onEditRecord ? () => on.onEditRecord?.(record) : undefined}
      onDelete={canEdit ? () => setToDelete(record) : undefined}
    />
  )

  return (
    <>
      <Stack
        direction="row"
        sx={{ justifyContent: 'space-between', alignItems: 'center', mb: 1.5 }}
      >
        <Typography variant="h5" component="h2">
          {t('sectionTitle', 'Maintenance Records')}
        </Typography>
        {canAdd && (
          <Button
            variant="contained"
            startIcon={<Add />}
            onClick={on.onAddRecord}
            disabled={records.isPending}
          >
            {t('addRecordButton', 'Add Record')}
          </Button>
        )}
      </Stack>
      {records.isPending ? <Waiting /> : <Records records={records.data} actions={actions} />}
      {toDelete && (
        <ConfirmationDialog
          open
          title={t('common:dialog.confirmDeletionTitle', 'Confirm Deletion')}
          message={
            <>
              {t(
                'deleteConfirmMessage',
                'Are you sure you want to delete this maintenance record? This action cannot be undone.',
              )}
              <ErrorAlert error={deletion.error} sx={{ mt: 2 }} />
            </>
          }
          confirmText={t('common:button.delete', 'Delete')}
          isLoading={deletion.isPending}
          onConfirm={() =>
            deletion.mutate(
              { id: toDelete.id, motorcycleId },
              { onSuccess: () => setToDelete(undefined) },
            )
          }
          onClose={() => {
            deletion.reset()
            setToDelete(undefined)
          }}
        />
      )}
    </>
  )
}

const Waiting = () => (
  <Card sx={{ px: 2.5, py: 1 }} aria-busy="true">
    {[0, 1, 2].map((row) => (
      <Skeleton key={row} height={44} />
    ))}
  </Card>
)

type RecordsProps = {
  records: MaintenanceRecord[]
  actions: (record: MaintenanceRecord) => React.ReactNode
}

function Records({ records, actions }: RecordsProps) {
  const { t, i18n } = useTranslation('maintenance')
  const { distanceUnit } = useUnits()
  const missing = t('common:value.notAvailable', 'Not available')
  const day = (date: string | null | undefined) =>
    date ? formatDate(date, i18n.language) : missing
  const distance = ({ odometer }: MaintenanceRecord) =>
    odometer ? formatDistance(odometer, distanceUnit, i18n.language) : missing

  return (
    <ResponsiveTable
      data={records}
      keyExtractor={({ id }) => id}
      emptyMessage={t('emptyList', 'No maintenance records found')}
      enableViewToggle={false}
      columns={[
        {
          id: 'date',
          label: t('tableHeader.date', 'Date'),
          format: (_value, { date }) => day(date),
        },
        {
          id: 'type',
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
        <MobileCard
          title={day(record.date)}
          subtitle={<TypeChip type={record.type} />}
          actions={actions(record)}
        >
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

/** Old records still carry two kinds that nobody can choose any more. */
const oldKinds: Partial<Record<string, 'error' | 'warning'>> = { major: 'error', minor: 'warning' }

function TypeChip({ type }: { type: string }) {
  const { t } = useTranslation('maintenance')
  const old = oldKinds[type]
  return <Chip label={t(old ? `chip.${type}` : `type.${type}`, type)} color={old ?? 'default'} />
}

type ActionsProps = {
  isDisabled: boolean
  onView?: () => void
  onEdit?: () => void
  onDelete?: () => void
}

function RecordActions({ isDisabled, onView, onEdit, onDelete }: ActionsProps) {
  const { t } = useTranslation('common')
  return (
    <>
      {onView && (
        <IconButton onClick={onView} aria-label={t('label.viewDetails', 'View Details')}>
          <Visibility fontSize="small" />
        </IconButton>
      )}
      {onEdit && (
        <IconButton onClick={onEdit} disabled={isDisabled} aria-label={t('tooltip.edit', 'Edit')}>
          <Edit fontSize="small" />
        </IconButton>
      )}
      {onDelete && (
        <IconButton
          color="error"
          onClick={onDelete}
          disabled={isDisabled}
          aria-label={t('button.delete', 'Delete')}
        >
          <Delete fontSize="small" />
        </IconButton>
      )}
    </>
  )
}
