/*
 * Wraps MUI's Dialog in one frame: a title with a close button, a body between dividers and, if
 * `actions` is given, a bar of buttons. It holds no open state: the caller owns `open`, and
 * closing merely calls `onClose`, so the dialog stays until the caller passes false.
 */
import Close from '@mui/icons-material/Close'
import {
  Dialog,
  DialogActions,
  DialogContent,
  type DialogProps,
  DialogTitle,
  IconButton,
  Slide,
  type SxProps,
  type Theme,
} from '@mui/material'
import { type ReactNode, useId } from 'react'
import { useIsPhone } from './screenClass'

type Props = {
  open: boolean
  /** For the close button, the escape key and a press beside the dialog. */
  onClose: (event: object, reason?: 'escapeKeyDown' | 'backdropClick') => void
  title: ReactNode
  children: ReactNode
  actions?: ReactNode
  maxWidth?: DialogProps['maxWidth']
  /** Left out, exactly phones show it so. */
  fullScreen?: boolean
  contentSx?: SxProps<Theme>
}

/** A dialog with a title bar; on phones it takes the screen. */
export function ResponsiveDialog({ open, onClose, maxWidth = 'sm', ...props }: Props) {
  const titleId = useId()
  const isPhone = useIsPhone()
  // An explicit false keeps the dialog windowed even on a phone. The heading's variant follows
  // `isPhone` alone, so a dialog forced to full screen on a wide screen keeps h5.
  const fullScreen = props.fullScreen ?? isPhone

  return (
    <Dialog
      {...{ open, onClose, maxWidth, fullScreen }}
      fullWidth
      aria-labelledby={titleId}
      {...(fullScreen && fromBelow)}
    >
      <DialogTitle id={titleId} variant={isPhone ? 'h6' : 'h5'} sx={titleBar}>
        {props.title}
        <IconButton aria-label="close" edge="end" onClick={onClose}>
          <Close />
        </IconButton>
      </DialogTitle>
      <DialogContent dividers sx={props.contentSx}>
        {props.children}
      </DialogContent>
      {props.actions && <DialogActions sx={actionBar}>{props.actions}</DialogActions>}
    </Dialog>
  )
}

/**
 * Spread only when `fullScreen` holds. `dvh` follows the visible height while a phone's browser
 * bars come and go.
 */
const fromBelow = {
  slots: { transition: Slide },
  slotProps: { transition: { direction: 'up' }, paper: { sx: { maxHeight: '100dvh' } } },
} as const

const titleBar = {
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: 1,
  py: 1,
}
const actionBar = { py: 1.5, bgcolor: 'background.paper' }
