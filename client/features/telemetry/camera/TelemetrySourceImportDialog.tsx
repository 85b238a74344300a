/*
 * Takes one video file through choosing, parsing, preview and upload. A single step value holds
 * the state of the dialog together with the data that step needs, and both the body and the
 * buttons are derived from it. Parsing runs in the browser, and only its result is handed to the
 * upload. A failure in either phase ends in the same error step, from which the user can start
 * again with another file.
 */
import VideoFile from '@mui/icons-material/VideoFileOutlined'
import { Alert, Button, Chip, LinearProgress, Stack, Typography } from '@mui/material'
import { useState } from 'react'
import { useFailureText } from '@/client/ui/loading/failureText'
import { useFormatters } from '@/client/ui/formats/useFormatters'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import type { CanonicalTelemetrySource } from '@/contract/telemetry'
import { FileButton } from '../FileButton'
import { useAddTelemetrySource } from '../telemetryService'
import { UnreadableFile } from '../UnreadableFile'
import { isReadable, parseGoProTelemetry, readableFiles } from './cameraSource'

type Props = { sessionId: string; onClose: () => void }

/**
 * Each step carries only its own data, so the parsed source exists in the preview alone. After a
 * failed upload it is gone, and the file has to be chosen and parsed again.
 */
type Step =
  | { name: 'pick' }
  | { name: 'parsing'; fileName: string; fraction: number }
  | { name: 'preview'; source: CanonicalTelemetrySource }
  | { name: 'uploading' }
  | { name: 'done'; isOfRide: boolean }
  | { name: 'error'; message: string }

/**
 * Extracts telemetry from a video file on the device and uploads only that. Mount it only while it
 * is open, so that a late result is dropped.
 */
export function TelemetrySourceImportDialog({ sessionId, onClose }: Props) {
  const [step, setStep] = useState<Step>({ name: 'pick' })
  const upload = useAddTelemetrySource()
  const textOf = useFailureText()
  // The parser's own errors have a message meant for the user and are shown as they are. Other
  // errors go through the shared wording, with a phrase for what failed.
  const fail = (error: unknown, what: string) => {
    const message = error instanceof UnreadableFile ? error.message : textOf(error, what)
    setStep({ name: 'error', message })
  }

  // Catches the errors of parsing itself, because the caller discards the promise and nobody else
  // would handle a rejection.
  async function read(file: File) {
    // The accept list of a file input is only a hint, and many file dialogs let the user choose
    // other files, so the type is checked again here.
    if (!isReadable(file)) {
      const message = `Unsupported file type. Supported: ${readableFiles.join(', ')}`
      return setStep({ name: 'error', message })
    }
    // The parser calls this with its progress as a share of 1: a fraction of 0.42 is displayed as
    // 42%.
    const show = (fraction: number) => setStep({ name: 'parsing', fileName: file.name, fraction })
    // Replaces the file button at once, before the first progress report, so no second file can be
    // chosen during parsing.
    show(0)
    try {
      setStep({ name: 'preview', source: await parseGoProTelemetry(file, show) })
    } catch (error) {
      fail(error, 'The file could not be read')
    }
  }

  // The step changes before the request starts. The Upload button sends only in the preview step,
  // so a further click can't send the same source twice.
  function send(source: CanonicalTelemetrySource) {
    setStep({ name: 'uploading' })
    upload.mutate(
      { id: sessionId, source },
      {
        // Without a sync method the upload still counts as a success, but the message adds that
        // the recording and the video are not lined up.
        onSuccess: ({ syncMethod }) => setStep({ name: 'done', isOfRide: syncMethod !== null }),
        onError: (error) => fail(error, 'Failed to submit source'),
      },
    )
  }

  return (
    <ResponsiveDialog
      open
      onClose={onClose}
      title="Import telemetry source"
      actions={
        <>
          {(step.name === 'done' || step.name === 'error') && (
            <Button variant="outlined" onClick={() => setStep({ name: 'pick' })}>
              Import another
            </Button>
          )}
          {/* appears in place of "Upload", and must ignore the second click of a double click */}
          <Button variant="outlined" onClick={({ detail }) => detail < 2 && onClose()}>
            {step.name === 'done' ? 'Close' : 'Cancel'}
          </Button>
          {(step.name === 'preview' || step.name === 'uploading') && (
            // keeps its position while loading, so that a second click does not hit another button
            <Button
              variant="contained"
              loading={step.name === 'uploading'}
              onClick={() => step.name === 'preview' && send(step.source)}
            >
              Upload
            </Button>
          )}
        </>
      }
    >
      <StepView step={step} onFile={(file) => void read(file)} />
    </ResponsiveDialog>
  )
}

/**
 * Draws the body for the current step. There is no default case, so a new step name needs its own
 * case here as well as in the type.
 */
function StepView({ step, onFile }: { step: Step; onFile: (file: File) => void }) {
  switch (step.name) {
    case 'pick':
      return <FilePicker onFile={onFile} />
    case 'parsing':
      return (
        <Stack sx={{ gap: 1.5 }}>
          <Typography>
            Parsing {step.fileName}... ({Math.round(step.fraction * 100)}%)
          </Typography>
          <LinearProgress
            variant="determinate"
            value={step.fraction * 100}
            aria-label="Parsed so far"
          />
          <Typography color="textSecondary">
            Reading GPMF stream, decoding GPS+IMU samples, computing display data. This may take
            10-30s for a 1h session.
          </Typography>
        </Stack>
      )
    case 'preview':
      return <Preview source={step.source} />
    case 'uploading':
      return (
        <Stack sx={{ gap: 1.5 }}>
          Uploading to server...
          <LinearProgress aria-label="Uploading" />
        </Stack>
      )
    case 'done':
      return (
        <Alert severity="success">
          Telemetry source uploaded. It can be drawn over its video in the Overlay Tool.
          {!step.isOfRide && ' The camera did not film this session, so the two are not lined up.'}
        </Alert>
      )
    case 'error':
      return <Alert severity="error">{step.message}</Alert>
  }
}

/**
 * The same list feeds the visible text and the filter of the file dialog, so the two agree.
 */
const FilePicker = ({ onFile }: { onFile: (file: File) => void }) => (
  <Stack sx={{ alignItems: 'center', gap: 1.5, py: 2, textAlign: 'center' }}>
    <VideoFile color="disabled" sx={{ fontSize: 56 }} />
    <Typography>Select a video or telemetry file to import</Typography>
    <Typography variant="caption" color="textSecondary">
      Supported: {readableFiles.join(', ')} (GoPro MP4 in v1.4)
    </Typography>
    <FileButton name="Video file" accept={readableFiles.join()} variant="contained" onFile={onFile}>
      Choose file
    </FileButton>
    <Typography variant="caption" color="textSecondary">
      The video file stays on your device — only telemetry data is uploaded.
    </Typography>
  </Stack>
)

/**
 * Sums up what was found in the file, so that the user can check it before sending.
 */
function Preview({ source }: { source: CanonicalTelemetrySource }) {
  const { number, speed } = useFormatters()
  const { gps, imu, orientation, markers, summaryStats, metadata } = source
  const { maxSpeed_kmh: maxSpeed, duration_ms: duration } = summaryStats
  // Missing streams and a top speed of 0 give falsy entries, which are skipped below. An empty
  // stream still gives a chip such as "GPS 0", because an empty array is truthy. The labels serve
  // as keys too, so each needs a distinct text.
  const chips = [
    gps && `GPS ${gps.length}`,
    imu && `IMU ${imu.length}`,
    orientation && `Orient ${orientation.length}`,
    markers && `HiLights ${markers.length}`,
    maxSpeed && `max ${speed(maxSpeed)}`,
    `${number(duration / 60_000, 1)} min`,
  ]
  return (
    <Stack sx={{ gap: 1.5 }}>
      <Alert severity="success">Parsed successfully — ready to upload</Alert>
      <div>
        <Typography sx={{ fontWeight: 500, overflowWrap: 'anywhere' }}>
          {metadata.original_filename}
        </Typography>
        <Typography color="textSecondary">
          Device: {metadata.device} · Parser: {metadata.parser.name}@{metadata.parser.version}
        </Typography>
      </div>
      <Stack direction="row" sx={{ flexWrap: 'wrap', gap: 1 }}>
        {chips.map((label) => Boolean(label) && <Chip key={label} label={label} />)}
      </Stack>
      <Typography variant="caption" color="textSecondary">
        The MP4 file stays on your device. Only the structured telemetry above is uploaded.
      </Typography>
    </Stack>
  )
}
