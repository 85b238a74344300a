import { Button, type ButtonProps, CircularProgress } from '@mui/material'

type Props = ButtonProps & { isBusy: boolean; busyText: string }

/** A submit button that is disabled and shows another text while the request is running. */
export const BusyButton = ({ isBusy, busyText, disabled, children, ...button }: Props) => (
  <Button
    type="submit"
    variant="contained"
    disabled={disabled || isBusy}
    startIcon={isBusy && <CircularProgress size={18} color="inherit" aria-hidden />}
    {...button}
  >
    {isBusy ? busyText : children}
  </Button>
)
