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
import { DialogFoot } from './dialogFoot'
import { useIsPhone } from '../look/screenClass'
import { leave, UnsavedPlaces } from '../forms/unsaved'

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

/** A dialog with a title bar; on phones it takes the screen. It asks before a form in it is lost. */
export function ResponsiveDialog({ open, onClose, maxWidth = 'sm', ...props }: Props) {
  const titleId = useId()
  const isPhone = useIsPhone()
  const fullScreen = props.fullScreen ?? isPhone
  const around = use(UnsavedPlaces)
  const [place] = useState(() => ({}))
  const places = useMemo(() => [...around, place], [around, place])
  const [foot, setFoot] = useState<HTMLElement | null>(null)
  const close: Props['onClose'] = (event, reason) => {
    // the first of two quick presses may have made the dialog smaller, and the second falls beside it
    if (reason === 'backdropClick' && 'detail' in event && Number(event.detail) > 1) return
    leave(() => onClose(event, reason), place)
  }

  return (
    <Dialog
      {...{ open, maxWidth, fullScreen }}
      onClose={close}
      fullWidth
      aria-labelledby={titleId}
      slots={opening}
      slotProps={{ paper: { sx: fullScreen ? { maxHeight: '100dvh' } : undefined } }}
    >
      <DialogTitle
        id={`${titleId}bar`} // it would take the name's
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
        <UnsavedPlaces value={places}>
          <DialogFoot value={foot}>{props.children}</DialogFoot>
        </UnsavedPlaces>
      </DialogContent>
      {props.actions && <DialogActions sx={actionBar}>{props.actions}</DialogActions>}
      <DialogActions ref={setFoot} sx={actionBar} />
    </Dialog>
  )
}

/**
 * Comes from below where it fills the screen. It ends as it came: a phone that is turned meanwhile
 * would else begin the dialog anew, and what was typed in it would be lost.
 */
function Opening(props: FadeProps) {
  const isPhone = useIsPhone()
  const [isFromBelow] = useState(isPhone)
  return isFromBelow ? <Slide direction="up" {...props} /> : <Fade {...props} />
}
const opening = { transition: Opening }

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
  '&:empty': { display: 'none' }, // no form in it has buttons
}
