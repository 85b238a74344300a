import { Box } from '@mui/material'
import { ErrorAlert } from '@/client/ui/ErrorAlert'

/** On top of a form, what went wrong. It comes into view: on a phone the button is far below. */
export const FormError = ({ error }: { error: string }) =>
  error && (
    <Box ref={comeIntoView} sx={{ scrollMarginTop: 16 }}>
      <ErrorAlert error={error} />
    </Box>
  )

const comeIntoView = (alert: HTMLElement | null) => alert?.scrollIntoView({ block: 'nearest' })
