import { createContext } from 'react'

/**
 * The element at the end of the header's buttons, into which a list can render its filter button (a
 * portal). Null on wide screens and in headers without buttons.
 */
export const HeaderSlot = createContext<HTMLElement | null>(null)
