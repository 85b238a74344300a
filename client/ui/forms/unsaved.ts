import { createContext, useContext, useEffect } from 'react'

/** What a form would lose if it were closed, or that it is being sent and cannot be taken back. */
export type Unsaved = 'nothing' | 'changes' | 'being sent'

/** How a form tells the dialog around it whether something in it is not saved. */
export const UnsavedContext = createContext<(unsaved: Unsaved) => void>(() => {})

/** How the way back out of a screen asks first whether something on it is not saved. */
export const LeaveContext = createContext((go: () => void) => go())

/**
 * The dialog around a form, if it is in one, asks before it closes over what was entered, and stays
 * open while that is being sent.
 */
export function useTellUnsaved(isUnsaved: boolean, isSaving = false) {
  const tell = useContext(UnsavedContext)
  const unsaved = isSaving ? 'being sent' : isUnsaved ? 'changes' : 'nothing'
  useEffect(() => {
    tell(unsaved)
    return () => tell('nothing')
  }, [tell, unsaved])
}
