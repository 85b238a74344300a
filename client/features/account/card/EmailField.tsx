/*
 * Wraps the shared TextField for an email address and hands its caller the text instead of the
 * event. The caller's props are spread last and win over those above; onChange is taken out first,
 * or it would replace the handler that unwraps the event.
 */
import EmailOutlined from '@mui/icons-material/EmailOutlined'
import { InputAdornment } from '@mui/material'
import { TextField } from '@/client/ui/forms/TextField'
import { focusOnMount } from '../form/focusOnMount'

type Props = {
  label: string
  disabled: boolean
  value: string
  onChange: (address: string) => void
}

/** For cards whose only field is the email address. */
export const EmailField = ({ onChange, ...field }: Props) => (
  <TextField
    type="email"
    autoComplete="email"
    required
    ref={focusOnMount}
    onChange={({ target }) => onChange(target.value)}
    slotProps={{
      input: {
        startAdornment: (
          <InputAdornment position="start">
            <EmailOutlined fontSize="small" />
          </InputAdornment>
        ),
      },
    }}
    {...field}
  />
)
