import { Box } from '@mui/material'
import type { ReactNode } from 'react'
import { ShareButton } from './ShareButton'
import { type ShareDialogState, useShareDialog } from './useShareDialog'

type Props = { children: (dialog: ShareDialogState) => ReactNode }

/** The button on a line of its own, and the dialog that it opens. */
export function ShareLine({ children }: Props) {
  const { open, dialog } = useShareDialog()
  return (
    <Box className="no-print" sx={line}>
      <ShareButton onClick={open} />
      {children(dialog)}
    </Box>
  )
}

/** Phones give it their whole width. */
const line = { display: 'grid', justifyContent: { xs: 'stretch', sm: 'center' }, mt: 2 }
