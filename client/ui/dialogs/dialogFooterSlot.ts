import { createContext } from 'react'

/**
 * The element into which a form renders its buttons if it is in a dialog (a portal). Null until the
 * dialog has mounted, undefined outside of dialogs.
 */
export const DialogFooterSlot = createContext<HTMLElement | null | undefined>(undefined)
