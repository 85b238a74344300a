import { useState } from 'react'

export type ShareDialogState = { open: boolean; onClose: () => void }

/**
 * Open state of a share dialog. Keep the dialog mounted while it is closed, so that its options are
 * remembered.
 */
export function useShareDialog() {
  const [isOpen, setOpen] = useState(false)
  const dialog: ShareDialogState = { open: isOpen, onClose: () => setOpen(false) }
  return { open: () => setOpen(true), dialog }
}
