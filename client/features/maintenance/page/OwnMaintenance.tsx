import Add from '@mui/icons-material/Add'
import { Chip, Stack, Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { motorcycleName } from '@/client/features/garage/motorcycleName'
import { useMotorcycles } from '@/client/features/garage/motorcyclesService'
import { Loaded } from '@/client/ui/loading/Loaded'
import { Screen } from '@/client/ui/screen/Screen'
import type { MaintenanceRecord } from '@/contract/maintenance'
import type { Motorcycle } from '@/contract/motorcycles'
import { useMotorcycleMaintenanceRecords } from '../maintenanceRecordService'
import { useRecordDeletion } from '../useRecordDeletion'
import { type Job, JobTable } from './JobTable'
import { MaintenanceRecordDialog } from './MaintenanceRecordDialog'
import { OilPanel } from './OilPanel'
import { useJobDialog } from './useJobDialog'
import { useLinkedRecord } from './useLinkedRecord'

/** A rider's motorcycles one by one: the oil, and what was done. */
export function OwnMaintenance() {
  const { t } = useTranslation('maintenance')
  const navigate = useNavigate()
  const motorcycles = useMotorcycles()
  const [chosenId, setChosenId] = useState('')
  const shownId = chosenId || (motorcycles.data?.[0]?.id ?? '')
  const dialog = useJobDialog()
  useLinkedRecord((record) => {
    setChosenId(record.motorcycleId)
    dialog.show('view', record.motorcycleId, record)
  })

  return (
    <>
      <Screen
        title={t('pageTitle', 'Maintenance')}
        intro={t('pageSubtitle', 'Track and manage your motorcycle maintenance')}
        actionButton={
          shownId
            ? {
                text: t('addRecord', 'Add Record'),
                icon: <Add />,
                onClick: () => dialog.show('create', shownId),
              }
            : undefined
        }
        reads={motorcycles}
        empty={{
          title: t('noMotorcycles', 'No motorcycles found. Please add a motorcycle first.'),
          actionLabel: t('common:button.addMotorcycle', 'Add Motorcycle'),
          onAction: () => void navigate('/motorcycles/new'),
        }}
      >
        {(all) => (
          <>
            <MotorcycleChips motorcycles={all} chosenId={shownId} onChoose={setChosenId} />
            <OilPanel motorcycleId={shownId} />
            <Jobs motorcycleId={shownId} onShow={dialog.show} />
          </>
        )}
      </Screen>
      <MaintenanceRecordDialog {...dialog.props} />
    </>
  )
}

type ChipsProps = {
  motorcycles: Motorcycle[]
  chosenId: string
  onChoose: (id: string) => void
}

function MotorcycleChips({ motorcycles, chosenId, onChoose }: ChipsProps) {
  const { t } = useTranslation('maintenance')
  return (
    <Stack
      component="section"
      direction="row"
      aria-label={t('selectMotorcycle', 'Select Motorcycle')}
      sx={{ flexWrap: 'wrap', gap: 1, mb: 2 }}
    >
      {motorcycles.map((motorcycle) => {
        const isChosen = motorcycle.id === chosenId
        return (
          <Chip
            key={motorcycle.id}
            label={
              motorcycle.nickname ||
              `${motorcycleName(motorcycle)} (${motorcycle.productionYear ?? 'N/A'})`
            }
            color={isChosen ? 'primary' : 'default'}
            variant={isChosen ? 'filled' : 'outlined'}
            aria-pressed={isChosen}
            onClick={() => onChoose(motorcycle.id)}
          />
        )
      })}
    </Stack>
  )
}

type JobsProps = { motorcycleId: string; onShow: ReturnType<typeof useJobDialog>['show'] }

function Jobs({ motorcycleId, onShow }: JobsProps) {
  const { t } = useTranslation('maintenance')
  const records = useMotorcycleMaintenanceRecords(motorcycleId)
  const deletion = useRecordDeletion()
  const toJob = (record: MaintenanceRecord): Job => ({ ...record, mayWrite: true })
  return (
    <>
      <Typography variant="h3" component="h2" sx={{ mb: 1.5 }}>
        {t('recordsTitle', 'Maintenance Records')}
      </Typography>
      <Loaded
        reads={records}
        failure={t('fetchError', 'Failed to fetch maintenance records')}
        empty={{
          title: t('noRecords', 'No maintenance records yet'),
          actionLabel: t('addRecord', 'Add Record'),
          onAction: () => onShow('create', motorcycleId),
        }}
      >
        {(all) => (
          <JobTable
            key={motorcycleId}
            jobs={all.map(toJob)}
            onView={(job) => onShow('view', motorcycleId, job)}
            onEdit={(job) => onShow('edit', motorcycleId, job)}
            onDelete={deletion.ask}
          />
        )}
      </Loaded>
      {deletion.question}
    </>
  )
}
