import { Box } from '@mui/material'
import { ErrorAlert } from '@/client/ui/loading/ErrorAlert'
import { comeIntoView } from './comeIntoView'

/** On top of a form, what went wrong. */
export const FormError = ({ error }: { error: string }) =>
  error && (
    <Box ref={comeIntoView} sx={{ width: '100%', scrollMarginTop: 16 }}>
      <ErrorAlert error={error} />
    </Box>
  )
