import { Box } from '@mui/material'
import { ErrorAlert } from '@/client/ui/loading/ErrorAlert'
import { scrollIntoView } from './scrollIntoView'

/** The error above a form. */
export const FormError = ({ error }: { error: string }) =>
  error && (
    <Box ref={scrollIntoView} sx={{ width: '100%', scrollMarginTop: 16 }}>
      <ErrorAlert error={error} />
    </Box>
  )
