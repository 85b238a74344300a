import { useState } from 'react'

export type ShareDialogState = { open: boolean; onClose: () => void }

/** For a dialog whose code comes when it is first opened; from then on it keeps what was chosen in it. */
export function useShareDialog() {
  const [state, setState] = useState<'new' | 'open' | 'closed'>('new')
  const dialog: ShareDialogState = { open: state === 'open', onClose: () => setState('closed') }
  return { open: () => setState('open'), dialog: state === 'new' ? undefined : dialog }
}
