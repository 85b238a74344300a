import { Box } from '@mui/material'
import type { ReactNode } from 'react'
import { ShareButton } from './ShareButton'
import { type ShareDialogState, useShareDialog } from './useShareDialog'

type Props = { children: (dialog: ShareDialogState) => ReactNode }

/** A share button on its own line, with its dialog. */
export function ShareLine({ children }: Props) {
  const { open, dialog } = useShareDialog()
  return (
    <Box className="no-print" sx={line}>
      <ShareButton onClick={open} />
      {children(dialog)}
    </Box>
  )
}

/** Full width on phones. */
const line = { display: 'grid', justifyContent: { xs: 'stretch', sm: 'center' }, mt: 2 }
