/*
 * Lists the camera sources of a session, each with a link to the overlay and its length in
 * minutes, so 90,000 ms reads "1.5 min". The button below stays available in every state of that
 * list, since it is outside the loader.
 */
import AttachFile from '@mui/icons-material/AttachFile'
import { Button, Typography } from '@mui/material'
import { useEffect, useState } from 'react'
import { Link } from 'react-router'
import { lazyDialog } from '@/client/ui/dialogs/lazyDialog'
import { CardRow } from '@/client/ui/tables/CardRow'
import { Loaded } from '@/client/ui/loading/Loaded'
import { Panel } from '@/client/ui/screen/Panel'
import { useTelemetrySources } from '../telemetryService'

/**
 * The dialog and the parser it imports are fetched separately, not with this panel.
 */
const SourceImport = lazyDialog(
  async () => (await import('./TelemetrySourceImportDialog')).TelemetrySourceImportDialog,
)

/** Camera data of a recording, with an import dialog. */
export function CameraPanel({ sessionId }: { sessionId: string }) {
  // The dialog is mounted only while this is true, so each opening starts at the file choice.
  const [isOpen, setOpen] = useState(false)
  // Fetching begins once the panel is mounted, which shortens the wait at the first click. The
  // void keeps the effect from returning a value, which React would take for a cleanup function.
  useEffect(() => void SourceImport.preload(), [])
  return (
    <Panel title="Camera telemetry">
      <Loaded reads={useTelemetrySources(sessionId)} failure="Failed to fetch telemetry sources">
        {(sources) =>
          sources.length > 0 ? (
            sources.map(({ id, fileName, summaryStats }) => (
              <CardRow
                key={id}
                label={fileName}
                value={
                  <Button
                    component={Link}
                    to={`/onboard-overlay?sourceId=${id}`}
                    sx={{ my: -1, mr: -1, px: 1 }}
                  >
                    Overlay · {(summaryStats.duration_ms / 60_000).toFixed(1)} min
                  </Button>
                }
              />
            ))
          ) : (
            <Typography color="textSecondary">
              A GoPro's video file holds its own GPS and movement. The video stays on your device.
            </Typography>
          )
        }
      </Loaded>
      <Button
        variant="outlined"
        startIcon={<AttachFile />}
        onClick={() => setOpen(true)}
        sx={{ mt: 1.5 }}
      >
        Import telemetry source
      </Button>
      {isOpen && <SourceImport sessionId={sessionId} onClose={() => setOpen(false)} />}
    </Panel>
  )
}
