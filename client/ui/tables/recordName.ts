import { createContext } from 'react'

type Named = {
  /** The ids of the elements that name the record. */
  ids: string
  /** Its name is the way in: a sign that opens it would be a second stop for the keyboard. */
  isLink?: boolean
}

/** The record around a control: what can be done with it is called after it. */
export const RecordName = createContext<Named | undefined>(undefined)
