import { useState } from 'react'

export type ShareDialogState = { open: boolean; onClose: () => void }

/** For a dialog that keeps what was chosen in it while it is closed. */
export function useShareDialog() {
  const [isOpen, setOpen] = useState(false)
  const dialog: ShareDialogState = { open: isOpen, onClose: () => setOpen(false) }
  return { open: () => setOpen(true), dialog }
}
