import Close from '@mui/icons-material/Close'
import {
  Box,
  Dialog,
  DialogActions,
  DialogContent,
  type DialogProps,
  DialogTitle,
  Fade,
  type FadeProps,
  IconButton,
  Slide,
  type SxProps,
  type Theme,
} from '@mui/material'
import { type ReactNode, use, useId, useMemo, useState } from 'react'
import { DialogFooterSlot } from './dialogFooterSlot'
import { useIsPhone } from '../theme/breakpoints'
import { leave, UnsavedScopes } from '../forms/unsavedChanges'

type Props = {
  open: boolean
  /** Called by the close button, the Escape key and a click on the backdrop. */
  onClose: (event: object, reason?: 'escapeKeyDown' | 'backdropClick') => void
  title: ReactNode
  children: ReactNode
  actions?: ReactNode
  maxWidth?: DialogProps['maxWidth']
  /** By default, dialogs are full-screen on phones only. */
  fullScreen?: boolean
  contentSx?: SxProps<Theme>
}

/** A dialog with a title bar, full-screen on phones. Asks first if closing it would lose unsaved changes. */
export function ResponsiveDialog({ open, onClose, maxWidth = 'sm', ...props }: Props) {
  const titleId = useId()
  const isPhone = useIsPhone()
  const fullScreen = props.fullScreen ?? isPhone
  const outerScopes = use(UnsavedScopes)
  const [scope] = useState(() => ({}))
  const scopes = useMemo(() => [...outerScopes, scope], [outerScopes, scope])
  const [footer, setFooter] = useState<HTMLElement | null>(null)
  const close: Props['onClose'] = (event, reason) => {
    // the first click of a double click may shrink the dialog, so that the second hits the backdrop
    if (reason === 'backdropClick' && 'detail' in event && Number(event.detail) > 1) return
    leave(() => onClose(event, reason), scope)
  }

  return (
    <Dialog
      {...{ open, maxWidth, fullScreen }}
      onClose={close}
      fullWidth
      aria-labelledby={titleId}
      slots={slots}
      slotProps={{ paper: { sx: fullScreen ? { maxHeight: '100dvh' } : undefined } }}
    >
      <DialogTitle
        id={`${titleId}bar`} // by default MUI uses the id of `aria-labelledby`, which belongs to the heading
        component="div"
        variant={isPhone ? 'h6' : 'h5'}
        sx={titleBar}
      >
        <Box component="h2" id={titleId} sx={{ m: 0, minWidth: 0, font: 'inherit' }}>
          {props.title}
        </Box>
        <IconButton aria-label="close" edge="end" onClick={close}>
          <Close />
        </IconButton>
      </DialogTitle>
      <DialogContent dividers sx={props.contentSx}>
        <UnsavedScopes value={scopes}>
          <DialogFooterSlot value={footer}>{props.children}</DialogFooterSlot>
        </UnsavedScopes>
      </DialogContent>
      {props.actions && <DialogActions sx={actionBar}>{props.actions}</DialogActions>}
      <DialogActions ref={setFooter} sx={actionBar} />
    </Dialog>
  )
}

/**
 * Slides up on phones, fades in elsewhere. The transition never changes while the dialog is open:
 * otherwise, rotating a phone would remount the dialog and lose the input.
 */
function DialogTransition(props: FadeProps) {
  const isPhone = useIsPhone()
  const [isSliding] = useState(isPhone)
  return isSliding ? <Slide direction="up" {...props} /> : <Fade {...props} />
}
const slots = { transition: DialogTransition }

const titleBar = {
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: 1,
  py: 1,
}
const actionBar = {
  py: 1.5,
  flexWrap: 'wrap',
  bgcolor: 'background.paper',
  '&:empty': { display: 'none' }, // no form has rendered its buttons here
}
