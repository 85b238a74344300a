/*
 * Shows maintenance jobs as a table or as cards, with the cost of the work and the parts in one
 * total. It serves two kinds of reader: a mechanic sees the motorcycle and its rider, others see
 * the service provider instead. The helpers for date, odometer, cost and actions are shared by
 * both layouts. Viewing, editing and deleting are left to the callbacks, and the jobs are passed
 * on in the order received.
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

/** A record, and for a mechanic the motorcycle and the rider it belongs to. */
export type Job = MaintenanceRecord & {
  motorcycleName?: string
  riderName?: string
  /**
   * Set per job: edit and delete are offered only where it is true, while view is offered for each
   * job.
   */
  mayWrite: boolean
}

type Props = {
  jobs: Job[]
  isForMechanic?: boolean
  onView: (job: Job) => void
  onEdit: (job: Job) => void
  onDelete: (job: Job) => void
}

/** The work and the parts it took. */
const totalCost = ({ cost, sparePartUsages }: MaintenanceRecord) =>
  sparePartUsages.reduce((sum, usage) => sum + (usage.cost ?? 0), cost ?? 0)

/**
 * Each current type needs an entry, since chipOf looks its colour up here; undefined leaves the
 * chip in its default colour. For an old type such as major the lookup finds nothing, and the
 * colour comes from kindOf, whose result is spread last.
 */
const colours = {
  OIL_CHANGE: 'primary',
  CHAIN_ADJUSTMENT: 'warning',
  BRAKE_SERVICE: 'error',
  TIRE_CHANGE: undefined,
  GENERAL_SERVICE: undefined,
  OTHER: undefined,
} as const

/** In a long list, what keeps a motorcycle safe is found by its colour. */
const chipOf = ({ type }: Job, t: TFunction<'maintenance'>) => ({
  color: colours[type],
  ...kindOf({ type }, t),
})

/** What was done and what it cost, the newest first. */
export function JobTable({ jobs, isForMechanic = false, ...actions }: Props) {
  const { t, i18n } = useTranslation('maintenance')
  const { distanceUnit, displayCurrency } = useUnits()
  const day = ({ date }: Job) => formatDate(date, i18n.language)
  // A reading of 0 shows a dash, like a missing one.
  const odometer = (job: Job) =>
    job.odometer ? formatDistance(job.odometer, distanceUnit, i18n.language) : '-'
  // With 50 for the work and 30 for a part, the amount is 80. Missing costs count as 0, and a
  // total of 0 shows a dash.
  const cost = (job: Job) =>
    totalCost(job) > 0 ? getCurrencySymbol(displayCurrency) + amountText(totalCost(job)) : '-'

  const actionsOf = (job: Job) => (
    <RowActions
      view={{ onClick: () => actions.onView(job), label: t('common:label.view', 'View') }}
      edit={
        job.mayWrite
          ? { onClick: () => actions.onEdit(job), label: t('common:label.edit', 'Edit') }
          : undefined
      }
      remove={
        job.mayWrite
          ? { onClick: () => actions.onDelete(job), label: t('common:label.delete', 'Delete') }
          : undefined
      }
    />
  )

  // Put into the table only for a mechanic, with the rider in small type under the motorcycle.
  const motorcycle: TableColumn<Job> = {
    id: 'motorcycleName',
    label: t('tableHeader.motorcycle', 'Motorcycle'),
    format: (_value, { motorcycleName, riderName }) => (
      <>
        {motorcycleName}
        <Typography variant="caption" component="div" color="textSecondary">
          {riderName}
        </Typography>
      </>
    ),
  }
  const provider: TableColumn<Job> = {
    id: 'serviceProvider',
    label: t('tableHeader.serviceProvider', 'Service Provider'),
    tabletHidden: true,
    format: (_value, { serviceProvider }) => serviceProvider || '-',
  }

  // Spreading an empty array adds no column, so the conditional columns keep their places without
  // a second table. The table shows a dash for a missing cost or provider, whereas a card leaves
  // that row out. Pressing a card opens the job as well, which a table row offers through its
  // actions.
  return (
    <ResponsiveTable
      data={jobs}
      keyExtractor={({ id }) => id}
      enableViewToggle={false}
      columns={[
        {
          id: 'date',
          isName: true,
          label: t('tableHeader.date', 'Date'),
          format: (_value, job) => day(job),
        },
        ...(isForMechanic ? [motorcycle] : []),
        {
          id: 'type',
          isName: true,
          label: t('tableHeader.type', 'Type'),
          format: (_value, job) => <Chip {...chipOf(job, t)} />,
        },
        {
          id: 'odometer',
          label: t('tableHeader.odometer', 'Odometer'),
          align: 'right',
          format: (_value, job) => odometer(job),
        },
        {
          id: 'cost',
          label: t('tableHeader.cost', 'Cost'),
          align: 'right',
          format: (_value, job) => cost(job),
        },
        ...(isForMechanic ? [] : [provider]),
        {
          id: 'actions',
          label: t('tableHeader.actions', 'Actions'),
          align: 'right',
          format: (_value, job) => actionsOf(job),
        },
      ]}
      renderCard={(job) => (
        <MobileCard
          title={day(job)}
          subtitle={isForMechanic && [job.riderName, job.motorcycleName].join(' - ')}
          status={chipOf(job, t)}
          onClick={() => actions.onView(job)}
          actions={actionsOf(job)}
        >
          <CardRow label={t('tableHeader.odometer', 'Odometer')} value={odometer(job)} />
          {totalCost(job) > 0 && (
            <CardRow label={t('tableHeader.cost', 'Cost')} value={cost(job)} />
          )}
          {!isForMechanic && job.serviceProvider && (
            <CardRow
              label={t('tableHeader.serviceProvider', 'Service Provider')}
              value={job.serviceProvider}
            />
          )}
          {job.notes && <Typography color="textSecondary">{job.notes}</Typography>}
        </MobileCard>
      )}
    />
  )
}
