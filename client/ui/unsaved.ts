import { createContext, useContext, useEffect } from 'react'

/** How a form tells the dialog around it whether something in it is not saved. */
export const UnsavedContext = createContext<(isUnsaved: boolean) => void>(() => {})

/** The dialog around a form, if it is in one, asks before it closes over what was entered. */
export function useTellUnsaved(isUnsaved: boolean) {
  const tell = useContext(UnsavedContext)
  useEffect(() => {
    tell(isUnsaved)
    return () => tell(false)
  }, [tell, isUnsaved])
}
