/*
 * Offers the registered lap time parsers in a dropdown, with an added entry for automatic
 * detection. The choice is held by the caller, and the help text below the field follows from it.
 */
import { useTranslation } from 'react-i18next'
import { SelectField } from '@/client/ui/forms/SelectField'
import { lapTimeParserRegistry } from './parseTimingFile'

type Props = {
  /** Id of a parser, or "auto" to detect the format. */
  value: string
  /**
   * Receives `auto` unchanged. The registry has no parser with this id, so a caller must turn it
   * into an absent `parserId` before calling `parseUploadedTimingFile`.
   */
  onChange: (value: string) => void
  disabled?: boolean
  size?: 'small' | 'medium'
}

/** Selects the timing system that a file comes from. */
export function ParserSelector({ value, onChange, size = 'small', ...field }: Props) {
  const { t } = useTranslation('sessions')
  return (
    <SelectField
      label={t('form.csv.parserLabel', 'Format')}
      value={value}
      onChange={({ target }) => onChange(target.value)}
      size={size}
      {...field}
      options={[
        { value: 'auto', label: t('form.csv.parserAutoDetect', 'Auto-detect') },
        ...lapTimeParserRegistry.map(({ id, name }) => ({ value: id, label: name })),
      ]}
      helperText={
        value === 'auto'
          ? t('form.csv.parserAutoDetectHelp', 'File format will be detected automatically')
          : t('form.csv.parserManualHelp', 'Using selected format for parsing')
      }
    />
  )
}
