import {
  FormControl,
  FormHelperText,
  InputLabel,
  type InputLabelProps,
  NativeSelect,
  OutlinedInput,
  type OutlinedInputProps,
} from '@mui/material'
import { type ReactNode, useId } from 'react'
import { longestAddress, longestLine, longestNotes } from '@/contract/lengths'
import { getInputProps } from './getInputProps'
import { phone, useIsPhone } from '../theme/breakpoints'
import { selectOnFocus } from './selectOnFocus'

export type FieldProps = Omit<OutlinedInputProps, 'inputProps' | 'label' | 'slotProps'> & {
  label?: ReactNode
  helperText?: ReactNode
  /** With `option` elements the field is a native select, otherwise a text input. */
  children?: ReactNode
  slotProps?: {
    input?: OutlinedInputProps
    htmlInput?: OutlinedInputProps['inputProps']
    inputLabel?: InputLabelProps
  }
}

/**
 * A text field of full width, higher on phones for users with gloves. It replaces MUI's `TextField`, whose
 * menus would make the code of the sign-in page larger.
 */
export function ResponsiveTextField({ label, helperText, children, ...props }: FieldProps) {
  const { slotProps, size, sx, disabled, error, required, ...field } = props
  const isPhone = useIsPhone()
  const defaults = getInputProps(isPhone)
  const ownId = useId()
  const id = field.id ?? ownId
  const isNumber = ['decimal', 'numeric'].includes(slotProps?.htmlInput?.inputMode ?? '')
  const hintId = helperText ? `${id}-hint` : undefined
  const input = (
    <OutlinedInput
      aria-describedby={hintId}
      inputProps={{
        ...(!children && { maxLength: maxLengthOf(field) }),
        ...(isNumber && selectOnFocus),
        ...slotProps?.htmlInput,
      }}
      {...field}
      id={id}
      {...slotProps?.input}
    />
  )

  return (
    <FormControl
      fullWidth
      size={isPhone ? defaults.size : (size ?? defaults.size)}
      sx={[height, ...(Array.isArray(sx) ? sx : [sx])]}
      {...{ disabled, error, required }}
    >
      {label && (
        <InputLabel htmlFor={id} {...defaults.slotProps.inputLabel} {...slotProps?.inputLabel}>
          {required ? withoutAsterisk(label) : label}
        </InputLabel>
      )}
      {children ? <NativeSelect input={input}>{children}</NativeSelect> : input}
      {helperText && <FormHelperText id={hintId}>{helperText}</FormHelperText>}
    </FormControl>
  )
}

/** The longest text that the server accepts. Passwords and email addresses have rules of their own. */
function maxLengthOf({ type = 'text', multiline }: Pick<FieldProps, 'type' | 'multiline'>) {
  if (type === 'url') return longestAddress
  if (type === 'text') return multiline ? longestNotes : longestLine
}

/** MUI adds an asterisk to required fields, but some translated labels already end with one. */
const withoutAsterisk = (label: ReactNode) =>
  typeof label === 'string' ? label.replace(/ \*$/, '') : label

const height = { '& .MuiInputBase-root': { [phone]: { minHeight: 56 } } }
