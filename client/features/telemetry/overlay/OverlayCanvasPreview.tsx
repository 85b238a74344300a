/*
 * Plays the video in a hidden element and paints its current picture with the overlay onto a
 * visible canvas. A loop tied to the browser's animation frames calls the same drawing function as
 * the export, which keeps the two alike. The parent owns the video ref and controls playback
 * through it, and learns of play, pause and errors through callbacks.
 */
import { Box } from '@mui/material'
import { type RefObject, useEffect, useRef } from 'react'
import { frameSize, type Overlay, renderOverlayFrame } from './drawOverlay'

type Props = Overlay & {
  videoUrl: string
  /** A hidden video element, controlled by the parent component. */
  video: RefObject<HTMLVideoElement | null>
  onPlaying: (isPlaying: boolean) => void
  /** Called if the browser can't play the file. */
  onBroken: () => void
}

/** A live preview of the exported video. */
export function OverlayCanvasPreview({
  videoUrl,
  data,
  template,
  distanceUnit,
  video,
  ...props
}: Props) {
  const canvas = useRef<HTMLCanvasElement>(null)
  useEffect(() => {
    // Draws while paused too, so a seek or another template shows at once.
    let frame = requestAnimationFrame(function draw() {
      const context = canvas.current?.getContext('2d')
      const film = video.current
      // From readyState 2 on there is a picture for the current position. A file with sound alone
      // has a width of 0 and nothing to draw.
      if (context && film && film.readyState >= 2 && film.videoWidth > 0)
        renderOverlayFrame(context, film, {
          data,
          template,
          distanceUnit,
          seconds: film.currentTime,
        })
      // Outside the condition, so the loop keeps waiting while the video loads. Storing the newest
      // id lets the cleanup cancel the pending frame.
      frame = requestAnimationFrame(draw)
    })
    return () => cancelAnimationFrame(frame)
  }, [data, template, distanceUnit, video])
  return (
    <>
      <video
        ref={video}
        src={videoUrl}
        playsInline
        preload="auto"
        hidden
        onPlay={() => props.onPlaying(true)}
        onPause={() => props.onPlaying(false)}
        onError={props.onBroken}
      >
        <track kind="captions" />
      </video>
      <Box component="canvas" ref={canvas} {...frameSize} sx={picture}>
        The video with its telemetry
      </Box>
    </>
  )
}

/**
 * Scales the display only: the canvas keeps its full pixel size, and the automatic height keeps
 * its proportions.
 */
const picture = {
  display: 'block',
  width: '100%',
  height: 'auto',
  borderRadius: 2,
  bgcolor: '#000',
}
