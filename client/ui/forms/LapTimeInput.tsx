/*
 * Edits a lap time in three fields, while the parent sees one text like "1:23.456". What is typed
 * goes through typeInto, which returns the new fields and the field to focus; the fields are kept
 * in state and their joined text goes to onChange. When that text comes back as `value`, the hook
 * recognises it and leaves the fields alone, whereas a different value is read into them anew.
 */
import { Box, FormHelperText, InputAdornment, Stack, Typography } from '@mui/material'
import { type KeyboardEvent, useId, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ResponsiveTextField } from './ResponsiveTextField'
import { type LapTimeFields, readLapTime, typeInto, writeLapTime } from './lapTimeText'

type Props = {
  /** Like "1:23.456"; empty without a lap time. */
  value: string
  onChange: (value: string) => void
  disabled?: boolean
  error?: boolean
  helperText?: string
}

/**
 * The order matters: `inputs` uses the same indexes, and Enter and Backspace move along them.
 */
const fields = [
  { name: 'minutes', unit: 'm', title: 'Minutes', separator: ':' },
  { name: 'seconds', unit: 's', title: 'Seconds', separator: '.' },
  { name: 'milliseconds', unit: 'ms', title: 'Milliseconds', separator: '' },
] as const

export function LapTimeInput({
  value,
  onChange,
  disabled = false,
  error = false,
  helperText,
}: Props) {
  const { t } = useTranslation('sessions')
  const [typed, setTyped] = useLapTimeFields(value)
  const inputs = useRef<(HTMLInputElement | null)[]>([])
  const helpId = useId()

  function changeField(name: keyof LapTimeFields, text: string) {
    // The answer replaces all three fields, so typing in one may change another.
    const next = typeInto(name, text, typed)
    setTyped(next.fields)
    onChange(writeLapTime(next.fields))
    if (next.nextField !== name)
      inputs.current[fields.findIndex((field) => field.name === next.nextField)]?.focus()
  }

  function moveFocus(event: KeyboardEvent, index: number) {
    // The key has not taken effect yet. Backspace on a last digit therefore still deletes it, and
    // the next press moves back.
    const isDeletingEmpty = event.key === 'Backspace' && !inputs.current[index]?.value
    const next =
      inputs.current[event.key === 'Enter' ? index + 1 : isDeletingEmpty ? index - 1 : index]
    // For other keys `next` is the field itself, so they work as usual. Beyond either end there is
    // no input: Enter in the milliseconds keeps its default action, and Backspace in empty minutes
    // does nothing.
    if (!next || next === event.target) return
    event.preventDefault() // Enter must not submit the form, nor Backspace delete a digit in the next field
    next.focus()
  }

  return (
    <Box>
      <Typography component="label" htmlFor="lap-time-minutes" variant="caption" sx={labelText}>
        {t('form.label.bestLap', 'Best Lap')}
      </Typography>
      <Stack direction="row" sx={{ alignItems: 'center', gap: 1, maxWidth: 340 }}>
        {fields.map(({ name, unit, title, separator }, index) => (
          <Stack key={name} direction="row" sx={{ alignItems: 'center', gap: 1 }}>
            <ResponsiveTextField
              id={`lap-time-${name}`}
              value={typed[name]}
              onChange={({ target }) => changeField(name, target.value)}
              onKeyDown={(event) => moveFocus(event, index)}
              disabled={disabled}
              error={error}
              inputRef={(input: HTMLInputElement | null) => {
                inputs.current[index] = input
              }}
              slotProps={{
                input: { endAdornment: <InputAdornment position="end">{unit}</InputAdornment> },
                htmlInput: {
                  inputMode: 'numeric',
                  pattern: '[0-9]*',
                  'aria-label': t(`form.lapTime.${name}`, title),
                  'aria-describedby': helpId,
                },
              }}
              sx={digits}
            />
            {separator}
          </Stack>
        ))}
      </Stack>
      <FormHelperText id={helpId} error={error}>
        {helperText ?? t('form.lapTime.example', 'Example: 1m 23s 456ms = 1:23.456')}
      </FormHelperText>
    </Box>
  )
}

/** The text of the three fields. A new `value` replaces it only if it does not come from the fields. */
function useLapTimeFields(value: string) {
  // `text` is what the fields last amounted to and `value` is the prop seen last. Both are needed
  // to tell the parent's echo from a new value.
  const [state, setState] = useState({ typed: readLapTime(value), text: value, value })
  // Setting state while rendering makes React render again at once, before the old fields are
  // shown. Both branches store the new `value`, so the condition is false the next time and there
  // is no loop. After typing up to "1:23.456", the same text arrives as `value` and only that is
  // noted; "1:30.000" from outside would be split into the fields.
  if (value !== state.value)
    setState(
      value === state.text
        ? { ...state, value }
        : { typed: readLapTime(value), text: value, value },
    )
  // `value` stays as it was until the parent passes another one, so a parent that does not take
  // over the change leaves the typed digits in place.
  const setTyped = (typed: LapTimeFields) =>
    setState({ ...state, typed, text: writeLapTime(typed) })
  return [state.typed, setTyped] as const
}

const labelText = { display: 'block', mb: 0.75, fontWeight: 500, color: 'text.secondary' }
const digits = {
  '& input': { textAlign: 'center', fontFamily: 'ui-monospace, monospace', pr: 0 },
}
