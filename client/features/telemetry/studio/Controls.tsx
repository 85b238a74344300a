/*
 * Shows the bar below the two videos: a shared timeline, the playback buttons and a second row
 * that depends on the mode. In wait mode that row sets the sync point, freezes a video and marks a
 * sector; otherwise it shifts the videos against each other. The components keep no state of their
 * own: they read from the studio object and report each click back to it, through its methods or a
 * dispatched action.
 */
import Timer from '@mui/icons-material/TimerOutlined'
import VolumeOff from '@mui/icons-material/VolumeOff'
import VolumeUp from '@mui/icons-material/VolumeUp'
import { Box, Button, Card, Chip, Slider, Stack, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { positionText, type Side } from './comparisonRecord'
import { useNow } from './useNow'
import { speeds, type Studio } from './useStudio'
import { riderColours } from './VideoPanel'

/**
 * Fixes the order of the per-side buttons in all rows, A before B.
 */
const sides: Side[] = ['a', 'b']

/** Controls for both videos. */
export function Controls({ studio }: { studio: Studio }) {
  const { t } = useTranslation('onboardStudio')
  const { state, dispatch, stepFrame, isPair } = studio
  const { isPlaying, speed, isWaitMode, sync, muted } = state
  // One button cycles through the speeds: after the last one the remainder is 0, so the first
  // follows. A speed that is not in the list gives index -1 and thus also leads to the first.
  const faster = speeds[(speeds.indexOf(speed) + 1) % speeds.length]!
  return (
    <Card sx={{ px: 2, py: 1.25 }}>
      <Timeline studio={studio} />
      <Stack direction="row" sx={row}>
        <Button variant="outlined" aria-label="One frame back" onClick={() => stepFrame(-1)}>
          ◀◀
        </Button>
        <Button variant="contained" onClick={isPlaying ? studio.pause : studio.play}>
          {isPlaying ? `▮▮ ${t('pause', 'PAUSE')}` : `▶ ${t('play', 'PLAY')}`}
        </Button>
        <Button variant="outlined" aria-label="One frame forward" onClick={() => stepFrame(1)}>
          ▶▶
        </Button>
        <Button
          variant="outlined"
          aria-label={`Speed ${speed}x`}
          onClick={() => studio.setSpeed(faster, true)}
        >
          {speed}x
        </Button>
        <Button
          variant={isWaitMode ? 'contained' : 'outlined'}
          color={isWaitMode ? 'success' : 'primary'}
          aria-pressed={isWaitMode}
          startIcon={<Timer />}
          onClick={() => dispatch({ type: 'toggleWaitMode' })}
        >
          {t('waitForMe', 'WAIT FOR ME')}
        </Button>
        {isPair && (
          <Chip
            color={sync ? 'success' : 'warning'}
            label={sync ? t('synced', 'SYNCED') : t('unsynchronized', 'UNSYNCHRONIZED')}
          />
        )}
        <Box sx={{ ml: 'auto', display: 'flex', gap: 1 }}>
          {sides.map((side) => (
            <Button
              key={side}
              variant="outlined"
              aria-label={`Sound ${side.toUpperCase()}`}
              aria-pressed={!muted[side]}
              startIcon={muted[side] ? <VolumeOff /> : <VolumeUp />}
              onClick={() => dispatch({ type: 'mute', side })}
            >
              {side.toUpperCase()}
            </Button>
          ))}
        </Box>
      </Stack>
      {isWaitMode ? <WaitBar studio={studio} /> : <Offsets studio={studio} />}
    </Card>
  )
}

function Timeline({ studio }: { studio: Studio }) {
  const { files, mode, isPlaying } = studio.state
  // The position is read from the videos during rendering and is not part of the state, so it
  // stays as it was until something renders this again. The hook sits here and not in Controls, so
  // that an update inside it renders the timeline alone.
  useNow(isPlaying)
  // Video A sets the position and length of the timeline as soon as it is loaded; B does so only
  // while A is absent.
  const lead = files.a ? 'a' : 'b'
  // With an end of 0 the slider is disabled, and its maximum becomes 1 so that it still has a
  // range. It is also disabled while one video waits, since scrubbing goes through the studio and
  // not through a single panel.
  const end = studio.videos.durationOf(lead)
  const now = studio.videos.at(lead)
  return (
    <Stack direction="row" sx={{ alignItems: 'center', gap: 2 }}>
      <Slider
        aria-label="Position"
        disabled={mode.name === 'waiting' || end === 0}
        value={Math.min(end, now)}
        max={end || 1}
        step={0.01}
        onChange={(_event, seconds) => studio.scrubTo(seconds)}
      />
      <Typography className="num" sx={{ whiteSpace: 'nowrap' }}>
        {positionText(now, 0)} / {positionText(end, 0)}
      </Typography>
    </Stack>
  )
}

/**
 * The buttons stand in the order of use: set the sync point, let one side wait, then mark. MARK
 * works only while a side is waiting. The doubled && in the style raises its specificity, so that
 * the rider colour wins over the colour of the button variant.
 */
function WaitBar({ studio }: { studio: Studio }) {
  const { t } = useTranslation('onboardStudio')
  return (
    <Stack direction="row" sx={row}>
      <Button variant="outlined" onClick={studio.setSync}>
        ⚑ {t('setSync', 'SET SYNC')}
      </Button>
      {sides.map((side) => (
        <Button
          key={side}
          variant="outlined"
          onClick={() => studio.freeze(side)}
          sx={{ '&&': { color: riderColours[side], borderColor: 'currentColor' } }}
        >
          WAIT {side.toUpperCase()}
        </Button>
      ))}
      <Button
        variant="contained"
        color="success"
        disabled={studio.state.mode.name !== 'waiting'}
        onClick={studio.mark}
      >
        ✓ {t('mark', 'MARK')}
      </Button>
    </Stack>
  )
}

/** Shifts each video separately, and shows the total offset. */
function Offsets({ studio }: { studio: Studio }) {
  const { t } = useTranslation('onboardStudio')
  // toFixed writes the minus sign itself, so only the plus has to be added: 0 shows as +0.0s and
  // -1.1 as -1.1s. On the buttons, false renders as nothing, so negative steps get no extra sign
  // either.
  const { offsets } = studio.state
  return (
    <Stack direction="row" sx={{ ...row, columnGap: 4, display: { xs: 'none', md: 'flex' } }}>
      {sides.map((side) => (
        <Stack key={side} direction="row" sx={{ alignItems: 'center', gap: 0.5 }}>
          <strong style={{ color: riderColours[side] }}>{side.toUpperCase()}</strong>
          {[-5, -1, -0.1, 0.1, 1, 5].map((seconds) => (
            <Button
              key={seconds}
              onClick={() => studio.shift(side, seconds)}
              sx={{ minWidth: 44, px: 0.5 }}
            >
              {seconds > 0 && '+'}
              {seconds}
            </Button>
          ))}
          <span className="num">
            {offsets[side] < 0 ? '' : '+'}
            {offsets[side].toFixed(1)}s
          </span>
        </Stack>
      ))}
      <Button onClick={() => studio.dispatch({ type: 'resetOffsets' })}>
        {t('reset', 'Reset')}
      </Button>
    </Stack>
  )
}

/**
 * Declared below the components that use it, which works because they read it only when rendering,
 * after the module has been evaluated.
 */
const row = { flexWrap: 'wrap', alignItems: 'center', gap: 1, mt: 1 }
