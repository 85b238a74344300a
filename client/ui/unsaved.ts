import { createContext } from 'react'

/** How a form tells the dialog around it whether something in it is not saved. */
export const UnsavedContext = createContext<(isUnsaved: boolean) => void>(() => {})
