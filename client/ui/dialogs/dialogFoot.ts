import { createContext } from 'react'

/** Where the form of a dialog puts its buttons; null until the foot is drawn, undefined on a page. */
export const DialogFoot = createContext<HTMLElement | null | undefined>(undefined)
