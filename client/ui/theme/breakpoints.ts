import { useMediaQuery } from '@mui/material'

/** Phones have cards instead of tables, full-screen dialogs, and fields of full width. */
export const phone = '@media (max-width:599.95px)'

/** Touch screens, including tablets. They have touch targets of 48 px. */
export const touchScreen = '@media (pointer: coarse), (max-width:599.95px)'

/** A page that is zoomed to 400 %. A sticky bar would cover most of its content. */
const zoomed = '@media (max-width:599.95px) and (max-height:479.95px)'

/** Sticks to the bottom of the window while the page scrolls. */
export const stickyFooter = {
  position: 'sticky',
  bottom: 0,
  [zoomed]: { position: 'static' },
} as const

export const useIsPhone = () => useMediaQuery(phone)

/** Narrower than 900 px, including phones. */
export const useIsNarrow = () => useMediaQuery('@media (max-width:899.95px)')
