import { useSnackbar } from 'notistack'

/**
 * Shows the result of a change. Replaces the previous notice, because users try several settings in
 * a row.
 */
export function useNotice() {
  const { enqueueSnackbar, closeSnackbar } = useSnackbar()
  return (variant: 'success' | 'error', text: string) => {
    closeSnackbar()
    enqueueSnackbar(text, { variant })
  }
}
