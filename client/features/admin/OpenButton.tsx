/*
 * Shows an arrow that follows isOpen; it keeps no state, so the caller must change isOpen in
 * onClick.
 */
import KeyboardArrowDown from '@mui/icons-material/KeyboardArrowDown'
import KeyboardArrowUp from '@mui/icons-material/KeyboardArrowUp'
import { IconButton } from '@mui/material'

/**
 * The button has no text, so label is its accessible name.
 */
type Props = { label: string; isOpen: boolean; onClick: () => void }

/** Expands and collapses the details below a table row. */
export const OpenButton = ({ label, isOpen, onClick }: Props) => (
  <IconButton aria-label={label} aria-expanded={isOpen} onClick={onClick}>
    {isOpen ? <KeyboardArrowUp /> : <KeyboardArrowDown />}
  </IconButton>
)
