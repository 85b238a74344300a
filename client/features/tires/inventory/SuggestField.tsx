import { Autocomplete } from '@mui/material'
import { useState } from 'react'
import { useController } from 'react-hook-form'
import { ResponsiveTextField } from '@/client/ui/forms/ResponsiveTextField'
import type { TireFields } from './tireFields'

type Props = {
  name: 'make' | 'model' | 'compound' | 'size'
  label: string
  suggestions: string[]
  required?: boolean
  disabled?: boolean
  /** Called when a suggestion is selected, or typed text is confirmed with Enter. */
  onChosen?: () => void
}

/** A text field with suggestions from the catalogue; any text is allowed. */
export function SuggestField({ name, suggestions, onChosen, ...field }: Props) {
  const { field: input, fieldState } = useController<TireFields, typeof name>({ name })
  const [typing, setTyping] = useState<{ text: string; from: string }>()
  // the last selection: typed text counts as one only after Enter
  const chosen = typing?.text === input.value ? typing.from : input.value

  return (
    <Autocomplete
      freeSolo
      disableClearable
      forcePopupIcon
      disabled={field.disabled}
      options={suggestions}
      value={chosen}
      inputValue={input.value}
      onInputChange={(_event, text, reason) => {
        if (reason === 'reset') return
        if (reason === 'input') setTyping({ text, from: chosen })
        input.onChange(text)
      }}
      onChange={() => {
        setTyping(undefined)
        onChosen?.()
      }}
      onBlur={input.onBlur}
      onKeyDown={(event) => {
        if (event.key === 'Enter') event.preventDefault() // Enter confirms the text and must not submit the form
      }}
      renderInput={({ id, disabled, slotProps }) => (
        <ResponsiveTextField
          {...{ id, disabled, slotProps }}
          label={field.label}
          required={field.required}
          inputRef={input.ref}
          error={!!fieldState.error}
          helperText={fieldState.error?.message}
        />
      )}
    />
  )
}
