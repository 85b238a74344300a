import { useCallback, useState } from 'react'
import type { Setup } from '@/contract/setups'

/** State of `SetupFormGlass`. Keeps the setup while the closing animation runs. */
export function useSetupDialog() {
  const [open, setOpen] = useState(false)
  const [existingSetup, setExistingSetup] = useState<Setup | null>(null)
  const show = useCallback((setup: Setup | null) => {
    setExistingSetup(setup)
    setOpen(true)
  }, [])
  return {
    add: () => show(null),
    edit: show,
    props: { open, existingSetup, onClose: () => setOpen(false) },
  }
}
