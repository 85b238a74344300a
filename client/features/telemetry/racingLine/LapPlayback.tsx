/*
 * Plays back a lap by moving the shared cursor, and displays the place reached and the values
 * measured there. usePlayback holds the play state and the pace. While playing, an interval
 * advances the cursor; the slider and the buttons move it through moveTo, which keeps it between 0
 * and the end of the lap. The displayed position comes back from the cursor through the throttled
 * useCursor, so moves made on the speed chart appear here too.
 */
import Pause from '@mui/icons-material/Pause'
import PlayArrow from '@mui/icons-material/PlayArrow'
import Replay from '@mui/icons-material/Replay'
import SkipNext from '@mui/icons-material/SkipNext'
import {
  Box,
  Button,
  Slider,
  Stack,
  ToggleButton,
  ToggleButtonGroup,
  Typography,
} from '@mui/material'
import { memo, useEffect, useState } from 'react'
import { useFormatters } from '@/client/ui/formats/useFormatters'
import type { TrajectoryPoint } from '@/contract/telemetry'
import { type Cursor, stepMs, useCursor } from './cursor'
import { nearestPoint } from './lapPoints'
import { SensorReadout } from './SensorReadout'

type Props = {
  points: TrajectoryPoint[]
  cursor: Cursor
  /** Undefined if the whole recording is displayed. */
  lapNumber?: number
}

/**
 * Multipliers of metresPerSecond: a lap of 4155 m takes 150 s at 1x, 300 s at 0.5x and 75 s at 2x.
 * Zero would not work as a pace, because the change handler in Controls drops falsy values.
 */
const factors = [0.5, 1, 2]
/** 100 km/h. Constant, so that laps can be compared position by position. */
const metresPerSecond = 27.7

/** Moves the cursor along the lap, and shows the values measured there. */
export function LapPlayback({ points, cursor, lapNumber }: Props) {
  // Takes the last point as the farthest, so the points must be in order of distance. Without
  // points the end is 0, and the slider has no range.
  const end = points.at(-1)?.distance ?? 0
  const { distance } = useFormatters()
  const wayText = (metres: number) => distance(metres / 1000, 2)
  const { isPlaying, setPlaying, factor, setFactor, position, moveTo } = usePlayback(cursor, end)
  // Stops playback before moving, so that the interval does not carry the cursor on from the new
  // place. Dragging the slider calls moveTo directly instead: playback then continues from
  // wherever the slider is dropped.
  function jump(metres: number) {
    setPlaying(false)
    moveTo(metres)
  }
  return (
    <Box component="section">
      <Stack direction="row" sx={{ justifyContent: 'space-between', gap: 2 }}>
        <Typography variant="h6" component="h3">
          {lapNumber ? `Lap ${lapNumber} Playback` : 'Lap Playback'}
        </Typography>
        <Typography className="num">
          {wayText(position)} / {wayText(end)}
        </Typography>
      </Stack>
      <Slider
        aria-label="Position on the lap"
        value={Math.min(position, end)}
        max={end}
        step={1}
        getAriaValueText={wayText}
        onChange={(_event, metres) => moveTo(metres)}
        sx={slider}
      />
      <Controls
        isPlaying={isPlaying}
        factor={factor}
        onRestart={() => jump(0)}
        onPlay={() => setPlaying(!isPlaying)}
        onSkip={() => jump(end)}
        onFactor={setFactor}
      />
      <SensorReadout point={nearestPoint(points, position)} />
    </Box>
  )
}

function usePlayback(cursor: Cursor, end: number) {
  const [isPlaying, setPlaying] = useState(false)
  const [factor, setFactor] = useState(1)
  // The last place set here or reached by playback. It is displayed while the cursor is undefined,
  // for example after the pointer has left the speed chart.
  const [own, setOwn] = useState(0)
  const position = useCursor(cursor) ?? own
  function moveTo(metres: number) {
    const within = Math.min(end, Math.max(0, metres))
    // This state change renders without waiting for the throttle in useCursor, so the slider keeps
    // up with a drag.
    setOwn(within)
    cursor.set(within)
  }

  useEffect(() => {
    if (!isPlaying) return
    // The step is measured from real time, as timers can fire late. Changing the pace restarts the
    // effect and this clock, while the position is kept in the cursor.
    let last = performance.now()
    const timer = setInterval(() => {
      const now = performance.now()
      // At 2x, a tick after 100 ms adds 0.1 * 27.7 * 2 = 5.54 m.
      const next = (cursor.get() ?? 0) + ((now - last) / 1000) * metresPerSecond * factor
      last = now
      // Gliding is switched on only here, so markers slide between ticks but jump on a click or a
      // drag.
      cursor.set(Math.min(next, end), true)
      if (next >= end) setPlaying(false)
    }, stepMs)
    return () => {
      clearInterval(timer)
      // Keeps the place reached, so that the display stays there once the cursor is cleared.
      setOwn(cursor.get() ?? 0)
    }
  }, [isPlaying, factor, end, cursor])

  return { isPlaying, setPlaying, factor, setFactor, position, moveTo }
}

type ControlProps = {
  isPlaying: boolean
  factor: number
  onRestart: () => void
  onPlay: () => void
  onSkip: () => void
  /**
   * Receives one of the factors. Pressing the chosen pace again makes the toggle group report
   * null, which is dropped before this call.
   */
  onFactor: (factor: number) => void
}

const Controls = memo(
  function Controls({ isPlaying, factor, onRestart, onPlay, onSkip, onFactor }: ControlProps) {
    return (
      <Stack direction="row" sx={{ flexWrap: 'wrap', justifyContent: 'space-between', gap: 1 }}>
        <Stack direction="row" sx={{ gap: 1, '& .MuiButton-root': { minWidth: 52, px: 1 } }}>
          <Button variant="outlined" aria-label="Restart" onClick={onRestart}>
            <Replay />
          </Button>
          <Button
            variant="outlined"
            aria-label={isPlaying ? 'Pause' : 'Play'}
            onClick={onPlay}
            sx={{
              '&.MuiButton-root': { minWidth: 84, borderWidth: 2, borderColor: 'primary.main' },
            }}
          >
            {isPlaying ? <Pause /> : <PlayArrow />}
          </Button>
          <Button variant="outlined" aria-label="Skip to the end" onClick={onSkip}>
            <SkipNext />
          </Button>
        </Stack>
        <ToggleButtonGroup
          exclusive
          value={factor}
          aria-label="Pace"
          onChange={(_event, next: number | null) => next && onFactor(next)}
        >
          {factors.map((value) => (
            <ToggleButton key={value} value={value} sx={{ textTransform: 'none' }}>
              {value}x
            </ToggleButton>
          ))}
        </ToggleButtonGroup>
      </Stack>
    )
  },
  // re-render only for visible changes: the callbacks never change
  (one, other) => one.isPlaying === other.isPlaying && one.factor === other.factor,
)

/** No transition, as it would trigger a layout on every frame. */
const slider = { my: 1, '& .MuiSlider-thumb, & .MuiSlider-track': { transition: 'none' } }
