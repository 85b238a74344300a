import { createContext } from 'react'

type Named = {
  /** The ids of the elements that name the record. */
  ids: string
  /** Whether the name is a link to the record. The view button is then no tab stop. */
  isLink?: boolean
}

/** The record of the row or card around a control. Its name is part of the accessible names of buttons. */
export const RecordName = createContext<Named | undefined>(undefined)
