/*
 * Lets the user combine a local video with a telemetry source, watch the result and export it as
 * MP4. The page holds the two choices and the template, and the preview appears once both are
 * chosen and the telemetry is loaded. The preview draws from an object URL, whereas the export
 * gets the file itself together with the same data, template and unit. Playing, failure and export
 * state belong to the preview, which is mounted anew for another video.
 */
import Download from '@mui/icons-material/Download'
import Pause from '@mui/icons-material/Pause'
import PlayArrow from '@mui/icons-material/PlayArrow'
import { Alert, Box, Button, Chip, Stack, Typography } from '@mui/material'
import { useEffect, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useSearchParams } from 'react-router'
import { Loaded } from '@/client/ui/loading/Loaded'
import { PageHeader } from '@/client/ui/screen/PageHeader'
import { Panel } from '@/client/ui/screen/Panel'
import { ToggleChoice } from '@/client/ui/forms/ToggleChoice'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import type { OverlayData } from '@/contract/telemetry'
import { FileButton } from '../FileButton'
import { useOverlayData } from '../telemetryService'
import { type TemplateKey, templates } from './drawOverlay'
import type { ExportJob } from './exportVideo'
import { OverlayCanvasPreview } from './OverlayCanvasPreview'
import { OverlayExportDialog } from './OverlayExportDialog'
import { TelemetrySourcePicker } from './TelemetrySourcePicker'

/**
 * The toggle wants plain texts by key, so the labels are picked from the templates, which also
 * hold descriptions.
 */
const labels = {
  minimal: templates.minimal.label,
  standard: templates.standard.label,
  race: templates.race.label,
}

/**
 * Renders telemetry into an onboard video. The video is processed on the device and never uploaded.
 */
export default function OnboardOverlay() {
  const { t } = useTranslation('navigation')
  const [address] = useSearchParams()
  // The address supplies just the initial source. A later choice changes this state but not the
  // address.
  const [sourceId, setSourceId] = useState(address.get('sourceId') ?? undefined)
  const [isPicking, setPicking] = useState(false)
  const [template, setTemplate] = useState<TemplateKey>('standard')
  const { video, choose } = useVideo()
  // Called on each render, as hooks must be, so both arguments can still be undefined. Of the
  // video, only the file name is passed on.
  const overlay = useOverlayData(sourceId, video?.file.name)

  return (
    <>
      <PageHeader
        title={t('onboardOverlay', 'Overlay Tool')}
        intro="Pick a video file + one of your telemetry sources to render a custom MP4 with overlay burned in. The original video stays on your device — only telemetry is fetched from server."
      />
      <Stack sx={{ gap: 1.5 }}>
        <Panel>
          <Box sx={line}>
            <FileButton
              name="Video file"
              accept="video/mp4,video/quicktime,video/*"
              variant={video ? 'outlined' : 'contained'}
              onFile={choose}
            >
              {video ? `Video: ${video.file.name}` : 'Choose video file'}
            </FileButton>
            <Button
              variant={sourceId || !video ? 'outlined' : 'contained'}
              onClick={() => setPicking(true)}
            >
              {sourceId ? 'Source: selected' : 'Choose telemetry source'}
            </Button>
            <ToggleChoice
              label="Overlay template"
              value={template}
              onChange={setTemplate}
              choices={labels}
            />
            <Typography color="textSecondary">{templates[template].description}</Typography>
          </Box>
        </Panel>
        {video && sourceId ? (
          <Loaded reads={overlay} failure="Failed to load the telemetry">
            {(data) => <Preview key={video.url} video={video} data={data} template={template} />}
          </Loaded>
        ) : (
          <Alert severity="info">Pick both a video file and a telemetry source to begin.</Alert>
        )}
      </Stack>
      {isPicking && (
        <TelemetrySourcePicker
          sourceId={sourceId}
          onClose={() => setPicking(false)}
          onSelect={(id) => {
            setSourceId(id)
            setPicking(false)
          }}
        />
      )}
    </>
  )
}

/**
 * The URL feeds the video element and identifies the selection; the file is needed for its name
 * and for the export.
 */
type Video = { file: File; url: string }

/** The selected file with an object URL for playback. */
function useVideo() {
  const [video, setVideo] = useState<Video>()
  useEffect(() => {
    // An object URL keeps its file reachable until it is revoked. The cleanup runs when another
    // video replaces this one and when the page is left, so the URL stays valid as long as the
    // preview uses it.
    if (video) return () => URL.revokeObjectURL(video.url)
  }, [video])
  // Choosing the same file again also creates a new URL. Since the preview has the URL as its key,
  // this resets a preview that had failed.
  const choose = (file: File) => setVideo({ file, url: URL.createObjectURL(file) })
  return { video, choose }
}

type PreviewProps = { video: Video; data: OverlayData; template: TemplateKey }

function Preview({ video, data, template }: PreviewProps) {
  const { distanceUnit } = useUnits()
  const film = useRef<HTMLVideoElement>(null)
  // Set by the play and pause events of the video element, not by the button, so it also follows
  // when the film ends or is paused by the export.
  const [isPlaying, setPlaying] = useState(false)
  const [isBroken, setBroken] = useState(false)
  // Kept in state so that the object stays the same between renders. The export dialog starts an
  // export whenever it gets a different job object, so one built during rendering would restart
  // it.
  const [job, setJob] = useState<ExportJob>()
  // play() returns a promise that rejects if playback is refused or interrupted by a pause. The
  // rejection is dropped because the button follows the events, and an unplayable file is reported
  // through onBroken.
  const play = () => void (isPlaying ? film.current?.pause() : film.current?.play().catch(() => {}))
  // This early return has to stay below the hooks, whose number and order must not change between
  // renders.
  if (isBroken)
    return (
      <Alert severity="error">
        This browser cannot play {video.file.name}. Choose an MP4 or MOV file with H.264 video.
      </Alert>
    )
  // The offset is added to the video time when telemetry is looked up. With 1500 ms the chip says
  // "1.50s", and second 10 of the video shows the telemetry of second 11.5.
  return (
    <Panel>
      <Box sx={{ maxWidth: 1120, mx: 'auto' }}>
        <OverlayCanvasPreview
          videoUrl={video.url}
          data={data}
          template={template}
          distanceUnit={distanceUnit}
          video={film}
          onPlaying={setPlaying}
          onBroken={() => setBroken(true)}
        />
        <Box sx={{ ...line, mt: 1.5 }}>
          <Button
            variant="outlined"
            startIcon={isPlaying ? <Pause /> : <PlayArrow />}
            onClick={play}
          >
            {isPlaying ? 'Pause' : 'Play'}
          </Button>
          {data.syncOffsetMs !== 0 && (
            <Chip label={`Sync offset: ${(data.syncOffsetMs / 1000).toFixed(2)}s`} />
          )}
          <Button
            variant="contained"
            startIcon={<Download />}
            sx={{ ml: 'auto' }}
            onClick={() => {
              // Stops the preview, so that it doesn't play on behind the dialog while the same
              // video is being encoded.
              film.current?.pause()
              setJob({ video: video.file, data, template, distanceUnit })
            }}
          >
            Export MP4
          </Button>
        </Box>
      </Box>
      {job && <OverlayExportDialog job={job} onClose={() => setJob(undefined)} />}
    </Panel>
  )
}

const line = { display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: 1.5 }
