/*
 * Splits a dialog's state into an open flag and the contents last shown; `show` sets both, while
 * `onClose` touches only the flag.
 */
import { useState } from 'react'
import type { MaintenanceRecord } from '@/contract/maintenance'

export type RecordDialogMode = 'create' | 'edit' | 'view'

/** State of `MaintenanceRecordDialog`. Keeps the record while the closing animation runs. */
export function useRecordDialog() {
  const [open, setOpen] = useState(false)
  const [shown, setShown] = useState<{
    mode: RecordDialogMode
    motorcycleId: string
    existingRecord?: Pick<MaintenanceRecord, 'id'>
  }>({ mode: 'create', motorcycleId: '' })

  function show(mode: RecordDialogMode, motorcycleId: string, existingRecord?: MaintenanceRecord) {
    // Replaces all three values at once, so a call without a record also clears the one shown
    // before.
    setShown({ mode, motorcycleId, existingRecord })
    setOpen(true)
  }
  return { show, props: { open, ...shown, onClose: () => setOpen(false) } }
}
