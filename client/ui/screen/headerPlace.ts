import { createContext } from 'react'

/** The end of the buttons in a phone's header; none where the header has no buttons. */
export const HeaderPlace = createContext<HTMLElement | null>(null)
