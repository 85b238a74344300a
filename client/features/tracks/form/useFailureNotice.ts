import { useSnackbar } from 'notistack'
import { complain } from '@/client/api/log'

/** For what is stored while one draws: a refusal is logged, and told with the server's words. */
export function useFailureNotice() {
  const { enqueueSnackbar } = useSnackbar()
  return (text: string) => (error: Error) => {
    complain(text, error)
    enqueueSnackbar(error.message || text, { variant: 'error' })
  }
}
