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
import { phone, useIsPhone } from '../look/screenClass'
import { selectNumber } from './selectNumber'

export type FieldProps = Omit<OutlinedInputProps, 'inputProps' | 'label' | 'slotProps'> & {
  label?: ReactNode
  helperText?: ReactNode
  /** The `option`s of a choice; without them the field is typed into. */
  children?: ReactNode
  slotProps?: {
    input?: OutlinedInputProps
    htmlInput?: OutlinedInputProps['inputProps']
    inputLabel?: InputLabelProps
  }
}

/**
 * A text field as wide as its cell and, on phones, high enough for gloves. The toolkit's own would
 * bring its menus into the first load, which is for signing in.
 */
export function ResponsiveTextField({ label, helperText, children, ...props }: FieldProps) {
  const { slotProps, size, sx, disabled, error, required, ...field } = props
  const isPhone = useIsPhone()
  const kit = getInputProps(isPhone)
  const ownId = useId()
  const id = field.id ?? ownId
  const isNumber = ['decimal', 'numeric'].includes(slotProps?.htmlInput?.inputMode ?? '')
  const hintId = helperText ? `${id}-hint` : undefined
  const input = (
    <OutlinedInput
      aria-describedby={hintId}
      inputProps={{
        ...(!children && { maxLength: mostSigns(field) }),
        ...(isNumber && selectNumber),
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
      size={isPhone ? kit.size : (size ?? kit.size)}
      sx={[height, ...(Array.isArray(sx) ? sx : [sx])]}
      {...{ disabled, error, required }}
    >
      {label && (
        <InputLabel htmlFor={id} {...kit.slotProps.inputLabel} {...slotProps?.inputLabel}>
          {required ? withoutStar(label) : label}
        </InputLabel>
      )}
      {children ? <NativeSelect input={input}>{children}</NativeSelect> : input}
      {helperText && <FormHelperText id={hintId}>{helperText}</FormHelperText>}
    </FormControl>
  )
}

/** What the server takes. Passwords and addresses of mail have rules of their own. */
function mostSigns({ type = 'text', multiline }: Pick<FieldProps, 'type' | 'multiline'>) {
  if (type === 'url') return longestAddress
  if (type === 'text') return multiline ? longestNotes : longestLine
}

/** Required fields get one; some texts bring their own. */
const withoutStar = (label: ReactNode) =>
  typeof label === 'string' ? label.replace(/ \*$/, '') : label

const height = { '& .MuiInputBase-root': { [phone]: { minHeight: 56 } } }
