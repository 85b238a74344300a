/*
 * Shows one rider's half of the screen: the name, the position, and either the video or a zone to
 * drop one into. The same component serves both sides, and side selects its share of the studio
 * state. Positions are read from the video elements during rendering, so the small parts that show
 * them call useNow themselves, which spares the whole panel from rendering with them. Over the
 * picture, a banner counts the time while this side waits for the other.
 */
import VideoFile from '@mui/icons-material/VideoFileOutlined'
import { Box, Button, Chip, Slider, Stack, Typography } from '@mui/material'
import type { ChangeEvent, DragEvent, ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { TextField } from '@/client/ui/forms/TextField'
import { FileButton } from '../FileButton'
import { otherOf, positionText, type Side } from './comparisonRecord'
import { useNow } from './useNow'
import type { Studio } from './useStudio'

/** Identify the two riders in all parts of the screen. */
export const riderColours = { a: '#c62828', b: '#00695c' }

type Props = { studio: Studio; side: Side }

/** The video of one rider, or a drop zone for it. */
export function VideoPanel({ studio, side }: Props) {
  const { t } = useTranslation('onboardStudio')
  const { state, dispatch, videos } = studio
  const { files, names, active, mode, sync, muted } = state
  const file = files[side]
  // True on the panel that keeps moving while the other one is frozen. That panel gets the nudge
  // buttons, to bring its rider to the same point.
  const isOtherWaiting = mode.name === 'waiting' && mode.side !== side
  // The first match wins: waiting outranks the active panel, and the active panel is marked only
  // before synchronisation. Without a match the border is neutral.
  const edge = isOtherWaiting
    ? 'success.main'
    : mode.name === 'waiting'
      ? 'warning.main'
      : !sync && active === side
        ? 'primary.main'
        : 'divider'
  const load = (chosen: File) => studio.load(side, chosen)
  // Takes the first file and ignores the others; dragged text brings no file and does nothing.
  // Dropping on a panel that already has a video replaces it. The browser's own reaction is
  // cancelled by the document listeners in OnboardStudio, without which the page would be
  // replaced.
  function drop(event: DragEvent) {
    const [dropped] = event.dataTransfer.files
    if (dropped) load(dropped)
  }
  // The ref function of the video is new on each render, so React calls it with null and then with
  // the element again every time; videos.hold has to cope with both.
  return (
    <Box
      component="section"
      aria-label={names[side]}
      onDrop={drop}
      onPointerDown={() => dispatch({ type: 'activate', side })}
      sx={{ ...frame, borderColor: edge }}
    >
      <Stack direction="row" sx={{ alignItems: 'center', gap: 1, px: 1.25, py: 0.75 }}>
        <TextField
          value={names[side]}
          onChange={({ target }) => dispatch({ type: 'name', side, name: target.value })}
          slotProps={{ htmlInput: { 'aria-label': `Rider ${side.toUpperCase()}` } }}
          sx={{ flex: 1, '& input': { color: riderColours[side], fontWeight: 700 } }}
        />
        <PanelBadge studio={studio} side={side} />
        <Position studio={studio} side={side} />
        {file && (
          <FileButton
            name={t('otherVideo', 'Choose another video')}
            aria-label={t('otherVideo', 'Choose another video')}
            accept="video/*"
            onFile={load}
            // hidden on phones after synchronisation, to make room for the name
            sx={{ minWidth: 44, px: 0, display: { xs: sync && 'none', sm: 'inline-flex' } }}
          >
            <VideoFile />
          </FileButton>
        )}
      </Stack>
      <Box sx={screen}>
        {file ? (
          <video
            ref={(video) => videos.hold(side, video)}
            src={file.url}
            tabIndex={0}
            aria-label={names[side]}
            muted={muted[side]}
            playsInline
            preload="auto"
            onEnded={studio.end}
            onError={() => studio.unload(side)}
            style={{ display: 'block', width: '100%', height: '100%', objectFit: 'contain' }}
          >
            <track kind="captions" />
          </video>
        ) : (
          <DropZone onFile={load}>
            <Typography sx={{ fontWeight: 600 }}>{t('dropText', 'Drop video or click')}</Typography>
            {side === 'a' ? t('dropSubA', 'Rider A — left') : t('dropSubB', 'Rider B — right')}
          </DropZone>
        )}
        <Waiting studio={studio} side={side} />
      </Box>
      {isOtherWaiting && (
        <Stack direction="row" sx={{ flexWrap: 'wrap', alignItems: 'center', gap: 0.5, p: 1 }}>
          {t('nudge', 'NUDGE:')}
          {[-1, -0.1, 0.1, 1, 5].map((seconds) => (
            <Button
              key={seconds}
              variant="outlined"
              onClick={() => videos.moveBy(side, seconds)}
              sx={{ minWidth: 52, px: 0.5 }}
            >
              {seconds > 0 && '+'}
              {seconds}s
            </Button>
          ))}
        </Stack>
      )}
      {file && !sync && <Scrubber studio={studio} side={side} />}
    </Box>
  )
}

function PanelBadge({ studio, side }: Props) {
  const { t } = useTranslation('onboardStudio')
  const { sync, active } = studio.state
  // After synchronisation the badge gives the sync point in this video's own time, tA or tB, which
  // may differ. Before that, it marks the active panel, and false renders as nothing.
  if (sync) {
    const place = positionText(side === 'a' ? sync.tA : sync.tB, 0)
    return <Chip color="success" label={`✓ ${t('synced', 'SYNCED')} @ ${place}`} />
  }
  return active === side && <Chip label={t('activeBadge', 'ACTIVE')} />
}

function Position({ studio, side }: Props) {
  useNow(studio.state.isPlaying)
  return <span className="num">{positionText(studio.videos.at(side))}</span>
}

/** Shown over the video that waits for the other: the elapsed time. */
function Waiting({ studio, side }: Props) {
  const { t } = useTranslation('onboardStudio')
  const { mode, sectors, isPlaying } = studio.state
  useNow(isPlaying)
  // The time of the other video serves as the clock, since this one stands still. The banner
  // therefore also stops when the other is paused, and follows its nudges.
  const behind = studio.videos.at(otherOf(side))
  if (mode.name === 'waiting' && mode.side === side) {
    // Counts up from the moment of freezing: if the other video was at 42 s then and is at 43.25 s
    // now, this shows 1.250s. The other video can be nudged back behind that moment, hence the
    // absolute value.
    const seconds = Math.abs(behind - mode.otherAt).toFixed(3)
    return <Box sx={banner}>{`${t('frozen', 'FROZEN')} ${seconds}s`}</Box>
  }
  // In a replay only the faster side waits, and only once waitFrom is set. An index without a
  // sector gives undefined, which matches neither side and ends in null.
  const sector = mode.name === 'replaying' ? sectors[mode.index] : undefined
  if (mode.name !== 'replaying' || mode.waitFrom === undefined || sector?.faster !== side)
    return null
  // Counts down what is left of the sector's difference: with a delta of 2.4 and a waitFrom of 30,
  // the other video at 31 s leaves 1.4 s. It stops at 0 if the other runs on.
  const left = Math.max(0, sector.delta - (behind - mode.waitFrom))
  return <Box sx={banner}>{`WAIT ${left.toFixed(1)}s`}</Box>
}

/**
 * Moves this video alone, unlike the timeline in Controls, and is shown only until the videos are
 * synchronised. Before the length is known to be above 0, the maximum is 1, so that the slider has
 * a range.
 */
function Scrubber({ studio, side }: Props) {
  useNow(studio.state.isPlaying)
  const end = studio.videos.durationOf(side)
  return (
    <Slider
      size="small"
      aria-label={`Position of ${studio.state.names[side]}`}
      value={Math.min(end, studio.videos.at(side))}
      max={end || 1}
      step={0.01}
      onChange={(_event, seconds) => studio.videos.moveTo(side, seconds)}
      sx={{ mx: 1.5, width: 'calc(100% - 24px)' }}
    />
  )
}

function DropZone({ onFile, children }: { onFile: (file: File) => void; children: ReactNode }) {
  function choose({ target }: ChangeEvent<HTMLInputElement>) {
    // Closing the file dialog without a choice can leave the list empty, in which case nothing is
    // loaded.
    const [file] = target.files ?? []
    if (file) onFile(file)
    target.value = '' // otherwise choosing the same file again fires no event
  }
  return (
    <Box component="label" sx={dropZone}>
      {children}
      <input type="file" accept="video/*" onChange={choose} style={hidden} />
    </Box>
  )
}

/**
 * Invisible but still present, so the input fills the whole drop zone, takes clicks and can be
 * reached by keyboard. With display none it could not receive focus, and the outline of the zone
 * would never show.
 */
const hidden = { position: 'absolute', inset: 0, opacity: 0, cursor: 'pointer' } as const
const frame = {
  minWidth: 0,
  overflow: 'hidden',
  border: '3px solid',
  borderRadius: 2,
  bgcolor: '#fff',
}
/**
 * The fixed ratio keeps the panel the same height with and without a video. The relative position
 * makes this box the frame of reference for the drop zone and the banner.
 */
const screen = { position: 'relative', aspectRatio: '16 / 9', bgcolor: '#081026', color: '#fff' }
const dropZone = {
  position: 'absolute',
  inset: 8,
  display: 'grid',
  placeContent: 'center',
  textAlign: 'center',
  border: '2px dashed rgba(255,255,255,.6)',
  borderRadius: 2,
  '&:focus-within': { outline: '3px solid #fff' },
}
/**
 * Centred by moving it back by half its own width, whatever the text. Digits of equal width keep
 * the banner from trembling as the time runs.
 */
const banner = {
  position: 'absolute',
  top: 12,
  left: '50%',
  translate: '-50%',
  px: 1.5,
  py: 0.5,
  borderRadius: 1,
  color: '#081026',
  bgcolor: '#ffb300',
  fontWeight: 700,
  fontSize: 18,
  fontVariantNumeric: 'tabular-nums',
  whiteSpace: 'nowrap',
}
