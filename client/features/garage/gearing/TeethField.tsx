import Add from '@mui/icons-material/Add'
import Remove from '@mui/icons-material/Remove'
import { IconButton, InputAdornment } from '@mui/material'
import { TextField } from '@/client/ui/forms/TextField'
import { readTeeth } from './readTeeth'

type Props = {
  label: string
  /** How far the buttons go; any number may be typed. */
  least: number
  most: number
  /** 0 while the field is empty. */
  value: number
  onChange: (teeth: number) => void
}

/** Teeth are tried one by one, with gloves on: the buttons are for hands, the arrow keys for the rest. */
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
        // a lone "-" looks like an emptied field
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
