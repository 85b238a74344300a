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
  /** What the button says before a file was chosen. */
  label: string
  /** Laps of a file stand in the form already: only another file takes their place. */
  hasLaps: boolean
}

/** Chooses the file of a timing system, and says what became of it. */
export function TimingFileButton({ file, several, label, hasLaps }: Props) {
  const { t } = useTranslation('sessions')
  const picker = useRef<HTMLInputElement>(null)
  const { isReading, fileName } = file

  function choose({ target }: ChangeEvent<HTMLInputElement>) {
    const [chosen] = target.files ?? []
    target.value = '' // the same file can be chosen again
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

/** In line with the field beside it, whose label stands above. */
const button = {
  flexShrink: 0,
  width: { xs: '100%', sm: 'calc(50% - 8px)' },
  height: { sm: 42 },
  mt: { sm: '23px' },
  overflowWrap: 'anywhere',
}
