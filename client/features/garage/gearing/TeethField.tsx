import Add from '@mui/icons-material/Add'
import Remove from '@mui/icons-material/Remove'
import { IconButton, InputAdornment } from '@mui/material'
import { TextField } from '@/client/ui/forms/TextField'
import { readTeeth } from './readTeeth'

type Props = {
  label: string
  /** Range of the buttons; other numbers can be typed. */
  least: number
  most: number
  /** 0 if the field is empty. */
  value: number
  onChange: (teeth: number) => void
}

/** A number field with large buttons, for gloves. */
export function TeethField({ label, least, most, value, onChange }: Props) {
  const step = (teeth: number) => onChange(Math.min(Math.max(teeth, least), most))
  const buttons = (
    <InputAdornment position="end" aria-hidden>
      <IconButton tabIndex={-1} disabled={value <= least} onClick={() => step(value - 1)}>
        <Remove />
      </IconButton>
      <IconButton tabIndex={-1} edge="end" disabled={value >= most} onClick={() => step(value + 1)}>
        <Add />
      </IconButton>
    </InputAdornment>
  )
  return (
    <TextField
      type="number"
      label={label}
      value={value || ''}
      onChange={({ target }) => {
        // the browser reports a lone "-" as an empty value
        if (!target.validity.badInput) onChange(readTeeth(target.value) ?? value)
      }}
      slotProps={{
        htmlInput: { min: least, max: most, inputMode: 'numeric', autoComplete: 'off' },
        input: { endAdornment: buttons },
      }}
      sx={withoutOwnButtons}
    />
  )
}

const withoutOwnButtons = {
  '& input': { MozAppearance: 'textfield', fontVariantNumeric: 'tabular-nums' },
  '& input::-webkit-inner-spin-button': { display: 'none' },
}
