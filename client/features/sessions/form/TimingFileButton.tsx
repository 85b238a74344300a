import UploadFile from '@mui/icons-material/UploadFileOutlined'
import { Alert, Button, LinearProgress, Stack } from '@mui/material'
import { type ChangeEvent, useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { LeftOutRows } from '../import/LeftOutRows'
import { ParserSelector } from '../import/ParserSelector'
import type { SeveralSessions } from './useSeveralSessions'
import type { TimingFileReading } from './useTimingFile'

type Props = {
  file: TimingFileReading
  several: SeveralSessions
  /** Label while no file is selected. */
  label: string
  /** Whether laps from a file are in the form already; another file replaces them. */
  hasLaps: boolean
}

/** Selects the file of a timing system, and shows the result of parsing it. */
export function TimingFileButton({ file, several, label, hasLaps }: Props) {
  const { t } = useTranslation('sessions')
  const picker = useRef<HTMLInputElement>(null)
  const { isReading, fileName } = file

  function choose({ target }: ChangeEvent<HTMLInputElement>) {
    const [chosen] = target.files ?? []
    target.value = '' // otherwise choosing the same file again fires no event
    if (chosen) void file.read(chosen)
  }

  return (
    <Stack sx={{ gap: 1.5 }}>
      <Stack direction={{ xs: 'column', sm: 'row' }} sx={{ gap: 2 }}>
        <input
          ref={picker}
          type="file"
          hidden
          aria-label={label}
          accept=".csv,.pdf"
          onChange={choose}
        />
        <Button
          variant="outlined"
          size="large"
          startIcon={<UploadFile />}
          disabled={isReading}
          onClick={() => picker.current?.click()}
          sx={button}
        >
          {isReading
            ? t('form.csv.buttonLabelParsing', 'Parsing...')
            : fileName
              ? t('form.csv.buttonLabelFile', 'File: {{fileName}}', { fileName })
              : label}
        </Button>
        <ParserSelector
          value={file.parser}
          onChange={file.setParser}
          disabled={isReading || hasLaps}
        />
      </Stack>
      {isReading && <LinearProgress aria-label={t('form.csv.buttonLabelParsing', 'Parsing...')} />}
      {file.error && (
        <Alert severity="error" sx={{ whiteSpace: 'pre-line' }}>
          {file.error}
        </Alert>
      )}
      <LeftOutRows rows={file.leftOut} />
      {several.isPutOff && (
        <Button variant="outlined" onClick={several.resume}>
          {t('form.csv.createSessions', 'Create {{count}} Sessions', {
            count: file.detected?.wanted.length,
          })}
        </Button>
      )}
    </Stack>
  )
}

/** Aligned with the field beside it, below the label. */
const button = {
  flexShrink: 0,
  width: { xs: '100%', sm: 'calc(50% - 8px)' },
  height: { sm: 42 },
  mt: { sm: '23px' },
  overflowWrap: 'anywhere',
}
