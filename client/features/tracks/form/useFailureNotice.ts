import { useSnackbar } from 'notistack'
import { complain } from '@/client/api/log'

/** Logs an error and shows it as a notice, for data that is saved while drawing. */
export function useFailureNotice() {
  const { enqueueSnackbar } = useSnackbar()
  return (text: string) => (error: Error) => {
    complain(text, error)
    enqueueSnackbar(error.message || text, { variant: 'error' })
  }
}
