import { AdapterDayjs } from '@mui/x-date-pickers/AdapterDayjs'
import { DatePicker } from '@mui/x-date-pickers/DatePicker'
import { DateTimePicker } from '@mui/x-date-pickers/DateTimePicker'
import { LocalizationProvider } from '@mui/x-date-pickers/LocalizationProvider'
import dayjs, { type Dayjs } from 'dayjs'
import { useState } from 'react'
import { useController, useFormContext } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { anyDates, type DateRange, isInRange, yearsOf } from '@/contract/dates'
import { dateFormat, pickerLocaleText } from './pickerLocale'

type Props = {
  label: string
  /**
   * "2026-06-14", or "2026-06-14T10:20" with a time; empty without a date. "Invalid Date" while the
   * user is typing an incomplete date.
   */
  value: string
  onChange: (value: string) => void
  withTime?: boolean
  error?: string
  helperText?: string
  required?: boolean
  disabled?: boolean
  /** The first and last selectable day, in the format of `value`. */
  min?: string
  max?: string
  /** The years that the server accepts. Other years show an error. */
  range?: DateRange
  /** Shows a button that clears the field. */
  clearable?: boolean
  name?: string
  onBlur?: () => void
}

/** In English the picker puts the month first by default, unlike the field and all other screens. */
const formats = { normalDateWithWeekday: 'ddd, D MMM' }

/** A date picker, optionally with a time, in the user's language and date format. */
export function DateField({
  value,
  onChange,
  withTime = false,
  range = anyDates,
  ...props
}: Props) {
  const { t, i18n } = useTranslation('common')
  const { label, helperText, required, disabled, min, max, name } = props
  const [isTyping, setTyping] = useState(false) // no range error yet: the year 2026 starts as 0002
  const years = yearsOf(range)
  const isOutside = !isTyping && !Number.isNaN(Date.parse(value)) && !isInRange(value, range)
  const error = isOutside
    ? t('error.dateOutOfRange', 'Enter a date between {{first}} and {{last}}', years)
    : props.error
  const Picker = withTime ? DateTimePicker : DatePicker
  const day = dateFormat(i18n.language)
  const valueFormat = withTime ? 'YYYY-MM-DDTHH:mm' : 'YYYY-MM-DD'
  const change = (next: Dayjs | null) => onChange(next ? next.format(valueFormat) : '')
  return (
    <LocalizationProvider
      dateAdapter={AdapterDayjs}
      adapterLocale={i18n.language}
      localeText={pickerLocaleText(i18n.language)}
      dateFormats={formats}
    >
      <Picker
        label={label}
        name={name}
        value={value ? dayjs(value) : null}
        onChange={change}
        disabled={disabled}
        minDate={dayjs(min || `${years.first}-01-01`)}
        maxDate={dayjs(max || `${years.last}-12-31`)}
        format={withTime ? `${day} HH:mm` : day}
        {...(withTime && { ampm: false })}
        slotProps={{
          textField: {
            fullWidth: true,
            required,
            error: Boolean(error),
            helperText: error || helperText,
            onFocus: () => setTyping(true),
            onBlur() {
              setTyping(false)
              props.onBlur?.()
            },
          },
          field: { clearable: props.clearable },
          actionBar: ({ pickerVariant }) => ({
            actions:
              pickerVariant === 'mobile'
                ? ['today', 'cancel', 'nextOrAccept']
                : withTime
                  ? ['today', 'nextOrAccept']
                  : ['today'],
          }),
        }}
      />
    </LocalizationProvider>
  )
}

type FormProps = Omit<Props, 'value' | 'onChange' | 'error' | 'onBlur'> & { name: string }

/** `DateField` for react-hook-form: `<FormDateField name="date" label="Date" />`. */
export function FormDateField({ name, ...props }: FormProps) {
  const { control } = useFormContext()
  const { field, fieldState } = useController({ control, name })
  const value: unknown = field.value
  return (
    <DateField
      {...props}
      name={name}
      value={typeof value === 'string' ? value : ''}
      onChange={field.onChange}
      onBlur={field.onBlur}
      error={fieldState.error?.message}
    />
  )
}
