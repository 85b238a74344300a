/*
 * Lets riders browse the maintenance of their own motorcycles, with one motorcycle shown at a
 * time. The chosen id drives the chips, the oil panel and the record list together. One dialog,
 * kept beside the screen, serves viewing, adding and editing, and its state comes from a shared
 * hook that the list and the buttons call. A linked record goes the same way: it first chooses its
 * motorcycle and then opens in the dialog.
 */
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
import { type ListedRecord, MaintenanceRecordTable } from './MaintenanceRecordTable'
import { MaintenanceRecordDialog } from './MaintenanceRecordDialog'
import { OilPanel } from './OilPanel'
import { useRecordDialog } from './useRecordDialog'
import { useLinkedRecord } from './useLinkedRecord'

/** Oil status and maintenance records of the rider's motorcycles, one at a time. */
export function OwnMaintenance() {
  const { t } = useTranslation('maintenance')
  const navigate = useNavigate()
  const motorcycles = useMotorcycles()
  // Stays empty until the rider picks a chip or a linked record picks for them.
  const [chosenId, setChosenId] = useState('')
  // Derived on each render, so the first motorcycle appears as soon as the list has loaded, with
  // no effect to copy it into state. It is empty while loading and when there are no motorcycles,
  // which also hides the add button.
  const shownId = chosenId || (motorcycles.data?.[0]?.id ?? '')
  const dialog = useRecordDialog()
  // Choosing the motorcycle as well keeps the list behind the dialog in line with the record;
  // otherwise it would go on showing the first motorcycle.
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
                // Passes a known motorcycle, so the dialog skips its motorcycle step and opens the
                // form directly.
                onClick: () => dialog.show('create', shownId),
              }
            : undefined
        }
        reads={motorcycles}
        empty={{
          title: t('noMotorcycles', 'No motorcycles found. Please add a motorcycle first.'),
          actionLabel: t('common:button.addMotorcycle', 'Add Motorcycle'),
          // The void discards the promise that navigate may return, as nothing here waits for it.
          onAction: () => void navigate('/motorcycles/new'),
        }}
      >
        {(all) => (
          <>
            <MotorcycleChips motorcycles={all} chosenId={shownId} onChoose={setChosenId} />
            <OilPanel motorcycleId={shownId} />
            <Records motorcycleId={shownId} onShow={dialog.show} />
          </>
        )}
      </Screen>
      <MaintenanceRecordDialog {...dialog.props} />
    </>
  )
}

/**
 * The parent owns the choice; the chips show it and report clicks.
 */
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
        // Also drives aria-pressed, so that the choice isn't conveyed by colour alone. A nickname
        // replaces the label entirely; without one it reads "Name (2019)", or N/A for a missing
        // year.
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

/**
 * Taking the type from the hook keeps this prop in step when the signature of show changes.
 */
type RecordsProps = { motorcycleId: string; onShow: ReturnType<typeof useRecordDialog>['show'] }

/**
 * The table is keyed by the motorcycle, so switching motorcycles mounts a new one and no state of
 * the old table carries over.
 */
function Records({ motorcycleId, onShow }: RecordsProps) {
  const { t } = useTranslation('maintenance')
  const records = useMotorcycleMaintenanceRecords(motorcycleId)
  // The hook supplies both the handler that asks and the question itself. The question is rendered
  // outside the loading wrapper, so it doesn't depend on the list being shown.
  const deletion = useRecordDeletion()
  // Riders may change every record of their own motorcycles, so the flag is set without any check
  // of permissions.
  const toListed = (record: MaintenanceRecord): ListedRecord => ({ ...record, mayWrite: true })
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
          // Offers the same step as the button at the top, for the motorcycle on display.
          onAction: () => onShow('create', motorcycleId),
        }}
      >
        {(all) => (
          <MaintenanceRecordTable
            key={motorcycleId}
            records={all.map(toListed)}
            onView={(record) => onShow('view', motorcycleId, record)}
            onEdit={(record) => onShow('edit', motorcycleId, record)}
            onDelete={deletion.ask}
          />
        )}
      </Loaded>
      {deletion.question}
    </>
  )
}
