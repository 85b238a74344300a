/*
 * Wraps the text field with a button that switches between hidden and readable characters.
 */
import Visibility from '@mui/icons-material/Visibility'
import VisibilityOff from '@mui/icons-material/VisibilityOff'
import { IconButton, InputAdornment } from '@mui/material'
import { type ComponentProps, type ReactNode, useState } from 'react'
import { TextField } from '@/client/ui/forms/TextField'

/**
 * `type` and `slotProps` are left out because the toggle depends on both, and the caller's props
 * are spread last and would replace them.
 */
type Props = Omit<ComponentProps<typeof TextField>, 'type' | 'slotProps'> & {
  /**
   * Stays the same in both states; `aria-pressed` tells whether the password is shown.
   */
  toggleLabel: string
  icon?: ReactNode
}

/** A field for a new password, with a button to show it. */
export function PasswordField({ toggleLabel, icon, ...field }: Props) {
  // Starts hidden again whenever the field is mounted.
  const [isShown, setShown] = useState(false)
  const toggle = (
    <InputAdornment position="end">
      <IconButton
        edge="end"
        aria-label={toggleLabel}
        aria-pressed={isShown}
        onClick={() => setShown(!isShown)}
      >
        {isShown ? <VisibilityOff /> : <Visibility />}
      </IconButton>
    </InputAdornment>
  )
  const startAdornment = icon && <InputAdornment position="start">{icon}</InputAdornment>
  return (
    <TextField
      type={isShown ? 'text' : 'password'}
      autoComplete="new-password"
      slotProps={{ input: { startAdornment, endAdornment: toggle } }}
      {...field}
    />
  )
}
