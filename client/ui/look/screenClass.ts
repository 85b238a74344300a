import { useMediaQuery } from '@mui/material'

/** Phones get cards in place of tables, dialogs that fill the screen, fields of the full width. */
export const phone = '@media (max-width:599.95px)'

/** Wherever a finger presses, tablets too: targets of 48 px. */
export const finger = '@media (pointer: coarse), (max-width:599.95px)'

/** A page enlarged four times, of which a fixed bar would leave nothing to read. */
const enlarged = '@media (max-width:599.95px) and (max-height:479.95px)'

/** What stays at the foot of the window while the page scrolls under it. */
export const stickyFoot = {
  position: 'sticky',
  bottom: 0,
  [enlarged]: { position: 'static' },
} as const

export const useIsPhone = () => useMediaQuery(phone)

/** Narrower than 900 px; phones are among these. */
export const useIsNarrow = () => useMediaQuery('@media (max-width:899.95px)')
