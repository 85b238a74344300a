import { useState } from 'react'
import type { Tire } from '@/contract/tires'
import type { TirePrefill } from './tirePrefill'

/** The state of a `TireFormGlass`. While it closes it goes on showing its tire. */
export function useTireDialog() {
  const [open, setOpen] = useState(false)
  const [existingTire, setExistingTire] = useState<Tire | TirePrefill>()
  function show(tire?: Tire | TirePrefill) {
    setExistingTire(tire)
    setOpen(true)
  }
  return { show, props: { open, existingTire, onClose: () => setOpen(false) } }
}
