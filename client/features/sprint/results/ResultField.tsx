/*
 * Renders one result field whose behaviour follows from its kind: position, time or text. The kind
 * selects the keypad, the hint, the error message and whether several lines fit, while text and
 * validity come from the drafts passed in.
 */
import type { ComponentProps } from 'react'
import { useTranslation } from 'react-i18next'
import { FormField } from '@/client/ui/forms/FormField'
import { TextField } from '@/client/ui/forms/TextField'
import { kinds, type ResultName } from './resultFields'
import type { Drafts } from './useDrafts'
import { useResultNames } from './useResultNames'

type Props<Name extends ResultName> = Pick<ComponentProps<typeof FormField>, 'size'> & {
  name: Name
  drafts: Drafts<Name>
  hint?: string
  placeholder?: string
  rows?: number
}

/**
 * The type parameter ties the name to the drafts, so a field that these drafts do not hold is a
 * compile error.
 */
export function ResultField<Name extends ResultName>({ name, drafts, ...props }: Props<Name>) {
  const { t } = useTranslation('sprintRaces')
  // `rows` takes effect for text fields only.
  const { hint, placeholder, rows = 1, size = 'third' } = props
  const kind = kinds[name]
  // Chosen on every render but shown only if `hasError` is true, which needs a failed field and an
  // earlier `check()`.
  const complaint =
    kind === 'time'
      ? t('validation.time', 'Enter seconds like 102.345, or a lap time like 1:42.345')
      : t('validation.position', 'Enter a whole number from 1')
  return (
    <FormField size={size}>
      <TextField
        label={useResultNames()[name]}
        helperText={hint ?? (kind === 'time' && '102.345 / 1:42.345')}
        placeholder={placeholder}
        decimal={kind === 'position'} // a numeric keypad has no colon, which times may need
        multiline={kind === 'text'}
        rows={kind === 'text' ? rows : undefined}
        value={drafts.texts[name]}
        onChange={({ target }) => drafts.set(name, target.value)}
        error={drafts.hasError(name) ? complaint : undefined}
      />
    </FormField>
  )
}
