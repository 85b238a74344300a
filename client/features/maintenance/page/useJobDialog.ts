import { useState } from 'react'
import type { MaintenanceRecord } from '@/contract/maintenance'

export type JobMode = 'create' | 'edit' | 'view'

/** The state of a `MaintenanceRecordDialog`. While it closes it goes on showing its record. */
export function useJobDialog() {
  const [open, setOpen] = useState(false)
  const [shown, setShown] = useState<{
    mode: JobMode
    motorcycleId: string
    existingRecord?: Pick<MaintenanceRecord, 'id'>
  }>({ mode: 'create', motorcycleId: '' })

  function show(mode: JobMode, motorcycleId: string, existingRecord?: MaintenanceRecord) {
    setShown({ mode, motorcycleId, existingRecord })
    setOpen(true)
  }
  return { show, props: { open, ...shown, onClose: () => setOpen(false) } }
}
