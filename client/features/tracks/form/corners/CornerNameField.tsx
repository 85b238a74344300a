/*
 * Text field for a corner's name that passes on the raw text and caps its length; trimming is left
 * to the dialogs.
 */
import { TextField } from '@/client/ui/forms/TextField'
import { longestCornerName } from '@/contract/tracks'

type Props = { value: string; onChange: (name: string) => void }

export const CornerNameField = ({ value, onChange }: Props) => (
  <TextField
    label="Name (optional)"
    placeholder="e.g. Hairpin, Stowe"
    value={value}
    onChange={({ target }) => onChange(target.value)}
    slotProps={{ htmlInput: { maxLength: longestCornerName } }}
  />
)
