import { useState } from 'react'
import type { Tire } from '@/contract/tires'
import type { TirePrefill } from './tirePrefill'

/** State of `TireFormGlass`. Keeps the tire while the closing animation runs. */
export function useTireDialog() {
  const [open, setOpen] = useState(false)
  const [existingTire, setExistingTire] = useState<Tire | TirePrefill>()
  function show(tire?: Tire | TirePrefill) {
    setExistingTire(tire)
    setOpen(true)
  }
  return { show, props: { open, existingTire, onClose: () => setOpen(false) } }
}
