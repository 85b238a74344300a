import EmailOutlined from '@mui/icons-material/EmailOutlined'
import { InputAdornment } from '@mui/material'
import { TextField } from '@/client/ui/forms/TextField'
import { takeFocus } from '../form/takeFocus'

type Props = {
  label: string
  disabled: boolean
  value: string
  onChange: (address: string) => void
}

/** The one thing that a screen asks for. */
export const EmailField = ({ onChange, ...field }: Props) => (
  <TextField
    type="email"
    autoComplete="email"
    required
    ref={takeFocus}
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
