/*
 * Runs one export and shows its progress in a dialog. The hook goes from the browser check to the
 * running export and ends in success, missing support or an error. The dialog merely renders the
 * current step. The finished file is handed to the browser as a download before the step changes
 * to done.
 */
import { Alert, AlertTitle, Button, LinearProgress, Stack, Typography } from '@mui/material'
import { useEffect, useState } from 'react'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import { downloadFile } from '@/client/ui/downloadFile'
import { UnreadableFile } from '../UnreadableFile'
import { type ExportJob, exportVideo, missingForExport } from './exportVideo'

type Props = { job: ExportJob; onClose: () => void }

/**
 * Tagged by name, so that a step carries just the data its view needs.
 */
type Step =
  | { name: 'check' }
  | { name: 'running'; fraction: number }
  | { name: 'done'; fileName: string }
  | { name: 'unsupported'; message: string }
  | { name: 'error'; message: string }

/**
 * Drops the last extension only: "ride.final.mov" keeps "ride.final". The time in milliseconds
 * sets repeated exports apart. The ending .mp4 is added where the name is used.
 */
const fileNameFor = ({ name }: File) =>
  `Dovezido_Overlay_${name.replace(/\.[^.]*$/, '')}_${Date.now()}`

/** Starts the export when it opens, and can't be closed before the end. */
export function OverlayExportDialog({ job, onClose }: Props) {
  const step = useExport(job)
  // Closing is blocked in this step alone. During the check it is allowed, and then no export
  // starts.
  const isRunning = step.name === 'running'
  return (
    <ResponsiveDialog
      open
      title="Export MP4"
      onClose={() => !isRunning && onClose()}
      actions={
        <Button variant="outlined" disabled={isRunning} onClick={onClose}>
          {step.name === 'done' ? 'Close' : 'Cancel'}
        </Button>
      }
    >
      {step.name === 'check' && 'Checking browser support...'}
      {step.name === 'running' && <Running fraction={step.fraction} />}
      {step.name === 'done' && (
        <Alert severity="success">
          Export complete. Check your Downloads folder for {step.fileName}.mp4.
        </Alert>
      )}
      {step.name === 'unsupported' && (
        <Alert severity="warning">
          <AlertTitle>Browser does not support MP4 export</AlertTitle>
          {step.message}
        </Alert>
      )}
      {step.name === 'error' && <Alert severity="error">{step.message}</Alert>}
    </ResponsiveDialog>
  )
}

/**
 * The fraction runs from 0 to 1, while the bar and the text need percent: 0.256 is shown as 26%.
 */
const Running = ({ fraction }: { fraction: number }) => (
  <Stack sx={{ gap: 1.5 }}>
    Encoding {Math.round(fraction * 100)}% — this may take 5-20 minutes for a 1h video.
    <LinearProgress variant="determinate" value={fraction * 100} aria-label="Encoded so far" />
    <Typography variant="caption">
      Keep this tab focused. MP4 will download automatically when finished.
    </Typography>
  </Stack>
)

/** Error texts are needed here, since the export runs on the device and no server provides them. */
const reasonOf = (error: unknown) => {
  // This message is already written for the user, so it goes without the encoder prefix.
  if (error instanceof UnreadableFile) return error.message
  return `Video encoder error: ${error instanceof Error ? error.message : 'unknown'}`
}

function useExport(job: ExportJob) {
  const [step, setStep] = useState<Step>({ name: 'check' })
  useEffect(() => {
    let isOpen = true
    // Ignores steps that arrive after the cleanup. It mutes the display but doesn't stop an export
    // that is already running.
    const show = (next: Step) => isOpen && setStep(next)
    async function run() {
      const message = await missingForExport()
      if (message) return show({ name: 'unsupported', message })
      // The check is asynchronous, so the dialog may have gone in the meantime. Without this line,
      // the long encoding would start for a closed dialog.
      if (!isOpen) return
      show({ name: 'running', fraction: 0 })
      const video = await exportVideo(job, (fraction) => show({ name: 'running', fraction }))
      const fileName = fileNameFor(job.video)
      downloadFile(video, `${fileName}.mp4`)
      show({ name: 'done', fileName })
    }
    // Catches failures of the check as well as of the export, so a rejected promise ends in a
    // visible step.
    run().catch((error: unknown) => show({ name: 'error', message: reasonOf(error) }))
    return () => {
      isOpen = false
    }
  }, [job])
  return step
}
