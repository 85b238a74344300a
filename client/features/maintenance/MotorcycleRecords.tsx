/*
 * Shows the records of a motorcycle and at most one panel below them, for viewing, editing or
 * adding. The callbacks of the list put the choice into the one opened state, the panel is
 * rendered from it, and closing or saving clears it.
 */
import { Box } from '@mui/material'
import { useRef, useState } from 'react'
import type { MaintenanceRecord } from '@/contract/maintenance'
import { MaintenanceRecordFacts } from './MaintenanceRecordFacts'
import { MaintenanceRecordForm } from './MaintenanceRecordForm'
import { MaintenanceRecordList } from './MaintenanceRecordList'

type Props = { motorcycleId: string; canWrite?: boolean; canView?: boolean }

/**
 * Only create leaves out the record; the form then gets no id and starts a new one.
 */
type Opened = { mode: 'create' | 'edit' | 'view'; record?: MaintenanceRecord }

/** The maintenance records of a motorcycle, with the form below the list. */
export function MotorcycleRecords({ motorcycleId, canWrite = true, canView = false }: Props) {
  const [opened, setOpened] = useState<Opened>()
  // The section has tabIndex -1, so close can focus it by script without adding a tab stop.
  const section = useRef<HTMLElement>(null)
  const close = () => {
    setOpened(undefined)
    section.current?.focus({ preventScroll: true }) // keyboard users continue here, not at the top of the page
  }
  // The key of the form makes a switch from one record to another mount a new form. Without it,
  // the fields copied at mount would still be those of the first record.
  return (
    <Box component="section" ref={section} tabIndex={-1} sx={{ outline: 0 }}>
      <MaintenanceRecordList
        motorcycleId={motorcycleId}
        canAdd={canWrite}
        canEdit={canWrite}
        onAddRecord={() => setOpened({ mode: 'create' })}
        onEditRecord={(record) => setOpened({ mode: 'edit', record })}
        onViewRecord={canView ? (record) => setOpened({ mode: 'view', record }) : undefined}
      />
      {opened && (
        <Box
          ref={(panel: HTMLElement | null) => panel?.scrollIntoView?.({ block: 'nearest' })}
          sx={{ mt: 2 }}
        >
          {opened.mode === 'view' && opened.record ? (
            <MaintenanceRecordFacts record={opened.record} onClose={close} />
          ) : (
            <MaintenanceRecordForm
              key={opened.record?.id}
              motorcycleId={motorcycleId}
              recordId={opened.record?.id}
              onSubmitSuccess={close}
              onCancel={close}
            />
          )}
        </Box>
      )}
    </Box>
  )
}
