import { useSnackbar } from 'notistack'

/** Tells how a change went. The last notice makes room: settings are tried one after the other. */
export function useNotice() {
  const { enqueueSnackbar, closeSnackbar } = useSnackbar()
  return (variant: 'success' | 'error', text: string) => {
    closeSnackbar()
    enqueueSnackbar(text, { variant })
  }
}
