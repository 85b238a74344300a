import { useMediaQuery } from '@mui/material'

/** Phones get cards in place of tables, dialogs that fill the screen, fields of the full width. */
export const phone = '@media (max-width:599.95px)'

/** Wherever a finger presses, tablets too: targets of 48 px. */
export const finger = '@media (pointer: coarse), (max-width:599.95px)'

export const useIsPhone = () => useMediaQuery(phone)

/** Narrower than 900 px; phones are among these. */
export const useIsNarrow = () => useMediaQuery('@media (max-width:899.95px)')
