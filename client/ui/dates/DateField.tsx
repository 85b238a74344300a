import { AdapterDayjs } from '@mui/x-date-pickers/AdapterDayjs'
import { DatePicker } from '@mui/x-date-pickers/DatePicker'
import { DateTimePicker } from '@mui/x-date-pickers/DateTimePicker'
import { LocalizationProvider } from '@mui/x-date-pickers/LocalizationProvider'
import dayjs, { type Dayjs } from 'dayjs'
import { useState } from 'react'
import { useController, useFormContext } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { anyDates, type DateRange, isInRange, yearsOf } from '@/contract/dates'
import { dayFormat, pickerTexts } from './pickerTexts'

type Props = {
  label: string
  /** "2026-06-14", with a time "2026-06-14T10:20"; empty for none. A half typed day reads "Invalid Date". */
  value: string
  onChange: (value: string) => void
  withTime?: boolean
  error?: string
  helperText?: string
  required?: boolean
  disabled?: boolean
  /** The first and the last day to choose, written like `value`. */
  min?: string
  max?: string
  /** The years that the server takes; another one is an error at the field. */
  range?: DateRange
  /** Lets the field be emptied with one press. */
  clearable?: boolean
  name?: string
  onBlur?: () => void
}

/** English says the month first here, unlike the field and every other screen. */
const formats = { normalDateWithWeekday: 'ddd, D MMM' }

/** A day, or a moment, in the order and the language of the reader. */
export function DateField({
  value,
  onChange,
  withTime = false,
  range = anyDates,
  ...props
}: Props) {
  const { t, i18n } = useTranslation('common')
  const { label, helperText, required, disabled, min, max, name } = props
  const [isTyping, setTyping] = useState(false) // a year begins with 0002
  const years = yearsOf(range)
  const isOutside = !isTyping && !Number.isNaN(Date.parse(value)) && !isInRange(value, range)
  const error = isOutside
    ? t('error.dateOutOfRange', 'Enter a date between {{first}} and {{last}}', years)
    : props.error
  const Picker = withTime ? DateTimePicker : DatePicker
  const day = dayFormat(i18n.language)
  const written = withTime ? 'YYYY-MM-DDTHH:mm' : 'YYYY-MM-DD'
  const take = (next: Dayjs | null) => onChange(next ? next.format(written) : '')
  return (
    <LocalizationProvider
      dateAdapter={AdapterDayjs}
      adapterLocale={i18n.language}
      localeText={pickerTexts(i18n.language)}
      dateFormats={formats}
    >
      <Picker
        label={label}
        name={name}
        value={value ? dayjs(value) : null}
        onChange={take}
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

/** The same in a form: `<FormDateField name="date" label="Date" />`. */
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
