/*
 * Joins the reducer state of a comparison of two videos with the video elements themselves and
 * returns both as one set of actions. Playback positions live in the elements, so an action reads
 * them there when it runs; what must outlast that moment goes to `studioReducer` through
 * `dispatch`. Most actions first check what they need (two videos, a sync point, a sector) and
 * only show a message if it is missing. Those that fix or jump to a position halt both videos
 * first. Replay and autosave run beside the actions and work from the same state.
 */
import { useSnackbar, type VariantType } from 'notistack'
import { useReducer } from 'react'
import { useTranslation } from 'react-i18next'
import { downloadFile } from '@/client/ui/downloadFile'
import {
  type ComparisonRecord,
  deltaText,
  keptComparisons,
  otherOf,
  readComparison,
  riderNameOf,
  type Side,
  signedDelta,
  turnedTo,
} from './comparisonRecord'
import { initialState, markedSector, studioReducer } from './studioState'
import { isPair, toRecord, useAutosave } from './useAutosave'
import { useReplay } from './useReplay'
import { sides, useVideos } from './useVideos'

/**
 * Derived from what the hook returns, so a new action reaches the users of this type without a
 * second declaration.
 */
export type Studio = ReturnType<typeof useStudio>

/**
 * Must stay in ascending order: the keys `[` and `]` move one place from the current speed, from 1
 * to 0.75 or 1.5. Beyond either end there is no entry and the speed stays.
 */
export const speeds = [0.1, 0.25, 0.5, 0.75, 1, 1.5, 2]
/**
 * A step is a fixed time of about 0.033 s, whatever the frame rate of the video.
 */
const frameSeconds = 1 / 30

/** State and actions of the studio. */
export function useStudio() {
  const { t } = useTranslation('onboardStudio')
  const { enqueueSnackbar } = useSnackbar()
  const [state, dispatch] = useReducer(studioReducer, initialState)
  const videos = useVideos()
  const { at, moveTo, moveBy } = videos
  const { files, mode, sync, sectors } = state
  const tell = (text: string, variant: VariantType = 'info') =>
    void enqueueSnackbar(text, { variant, autoHideDuration: 2500 })

  useReplay(state, {
    videos,
    dispatch,
    onOver: () => tell(t('replayComplete', 'Replay complete'), 'success'),
  })
  useAutosave(state)

  /**
   * The videos that should be playing: not the one that waits; both once they are synchronised;
   * otherwise the selected one.
   */
  function running(): Side[] {
    if (mode.name === 'waiting') return [otherOf(mode.side)]
    // With a single video loaded, that one runs even if the other side is selected: only `b`
    // loaded while `a` is active gives `['b']`.
    return isPair(files) ? sides : [files[state.active] ? state.active : otherOf(state.active)]
  }
  function play() {
    if (!files.a && !files.b) return
    running().forEach((side) => videos.run(side, state.speed))
    dispatch({ type: 'play' })
  }
  function pause() {
    videos.halt(...sides)
    dispatch({ type: 'pause' })
  }

  function seek(seconds: number) {
    // The waiting video must keep its place, so only the other one moves.
    if (mode.name === 'waiting') return moveBy(otherOf(mode.side), seconds)
    if (!sync) return moveBy(state.active, seconds)
    // Time since the sync point, taken from video `a` alone and applied to both. With tA = 10, tB
    // = 14 and `a` at 30, a seek of 5 gives 25, so `a` goes to 35 and `b` to 39.
    const since = at('a') - sync.tA + seconds
    videos.toSync({ tA: sync.tA + since, tB: sync.tB + since })
  }
  function stepFrame(way: 1 | -1) {
    // Without this the videos would play on from the new frame.
    pause()
    const moved = mode.name === 'waiting' ? running() : sync ? sides : [state.active]
    for (const side of moved) moveBy(side, way * frameSeconds)
  }
  /** `seconds` is a position in the first loaded video. */
  function scrubTo(seconds: number) {
    const lead = files.a ? 'a' : 'b'
    moveTo(lead, seconds)
    // `b` keeps the same distance from its sync point: with tA = 10 and tB = 14, scrubbing to 30
    // puts it at 34.
    if (sync && lead === 'a') moveTo('b', sync.tB + seconds - sync.tA)
  }
  function setSpeed(speed: number, isAtOnce: boolean) {
    // Without `isAtOnce` the elements keep their rate here; `play` passes on the speed from the
    // state.
    if (isAtOnce) videos.setSpeed(speed)
    dispatch({ type: 'setSpeed', speed })
  }

  const tellUnplayable = (name: string) =>
    tell(t('unplayable', 'This browser cannot play {{name}}', { name }), 'error')

  function load(side: Side, file: File) {
    // The browser leaves the type empty when it does not recognise a file, and such a file is
    // refused too.
    if (!file.type.startsWith('video/')) return tellUnplayable(file.name)
    const previous = files[side]
    // An object URL keeps its file alive until it is revoked, so the replaced one is released
    // here.
    if (previous) URL.revokeObjectURL(previous.url)
    const loaded = { name: file.name, size: file.size, url: URL.createObjectURL(file) }
    // `files` still holds the old selection during this call, so the search for a kept comparison
    // needs the future pair.
    const next = { ...files, [side]: loaded }
    const candidate = isPair(next) ? keptComparisons.find(next) : undefined
    dispatch({ type: 'load', side, file: loaded, name: riderNameOf(file.name), candidate })
  }
  /** Removes a video that the browser can't play. */
  function unload(side: Side) {
    const file = files[side]
    if (!file) return
    URL.revokeObjectURL(file.url)
    dispatch({ type: 'unload', side })
    tellUnplayable(file.name)
  }

  function setSync() {
    if (!isPair(files)) return tell(t('loadBothFirst', 'Load both videos first'), 'error')
    // Halted first, so that both positions are read from standing videos.
    videos.halt(...sides)
    dispatch({ type: 'setSync', sync: { tA: at('a'), tB: at('b') } })
    tell(t('syncPointSet', 'Sync point set!'), 'success')
  }
  const tellNoSync = () => tell(t('noSyncPoint', 'No sync point set — press S first'), 'warning')

  function home() {
    if (!sync) return tellNoSync()
    videos.halt(...sides)
    videos.toSync(sync)
    dispatch({ type: 'home' })
    tell(t('returnedToSync', 'Returned to sync point'))
  }
  function freeze(side: Side) {
    if (!isPair(files)) return tell(t('loadBothVideos', 'Load both videos'), 'error')
    if (!sync) return tell(t('setSyncFirst', 'Set sync point first (S)'), 'warning')
    videos.halt(...sides)
    // Records where the other video stood when the wait began.
    dispatch({ type: 'wait', side, otherAt: at(otherOf(side)) })
    const name = state.names[side]
    tell(t('frozenMessage', '{{name}} frozen. Play or nudge other rider, then MARK.', { name }))
  }
  function mark() {
    const sector = markedSector(state, videos.positions())
    if (!sector) return tell(t('startWaitFirst', 'Start a WAIT first'), 'warning')
    videos.halt(...sides)
    // State and message both use the sector computed above, so they cannot disagree.
    dispatch({ type: 'mark', at: { a: sector.tA, b: sector.tB } })
    const marked = { n: sector.n, delta: deltaText(signedDelta(sector)) }
    tell(t('sectorMarked', 'S{{n}} marked: {{delta}}', marked), 'success')
  }
  function undo() {
    const last = sectors.at(-1)
    if (!last) return tell(t('nothingToUndo', 'Nothing to undo'), 'warning')
    dispatch({ type: 'undo' })
    tell(t('undidSector', 'Undid S{{n}}', { n: last.n }))
  }
  function clear() {
    // Otherwise `load` could find the cleared comparison again for the same two files.
    if (isPair(files)) keptComparisons.forget(files)
    dispatch({ type: 'clear' })
    tell(t('cleared', 'Cleared.'))
  }
  function replay() {
    if (!sectors.length) return tell(t('noSectorsMarked', 'No sectors marked yet'), 'warning')
    if (!sync) return tellNoSync()
    videos.halt(...sides)
    videos.toSync(sync)
    dispatch({ type: 'replay' })
    tell(t('replayingSynced', 'Replaying synced...'))
  }

  function restore(stored: ComparisonRecord) {
    // The record is fitted to the loaded files for the positions and the count, while the reducer
    // receives it as stored.
    const { syncPoint, sectors: found } = turnedTo(stored, files)
    if (syncPoint) videos.toSync(syncPoint)
    dispatch({ type: 'restore', stored })
    const restored = { sectors: found.length }
    tell(t('sessionRestored', 'Session restored: {{sectors}} sectors', restored), 'success')
  }
  function save() {
    if (!isPair(files)) return
    const stored = toRecord(files, state)
    const file = new Blob([JSON.stringify(stored, null, 2)], { type: 'application/json' })
    // The first ten characters of an ISO time are its day: "2026-06-14T09:30:00Z" gives
    // "2026-06-14".
    const day = stored.savedAt.slice(0, 10)
    downloadFile(file, `OnboardStudio_${stored.nameA}_vs_${stored.nameB}_${day}.json`)
    tell(t('sessionSaved', 'Session exported'), 'success')
  }
  async function open(file: File) {
    const stored = readComparison(await file.text())
    if (stored) restore(stored)
    else tell(t('invalidSessionFile', 'Invalid session file'), 'error')
  }

  // These functions see the state of the render that created them, so a long-lived listener must
  // call those of the latest render.
  return {
    state,
    dispatch,
    videos,
    isPair: isPair(files),
    play,
    pause,
    seek,
    stepFrame,
    scrubTo,
    setSpeed,
    load,
    unload,
    setSync,
    home,
    freeze,
    mark,
    undo,
    clear,
    replay,
    restore,
    save,
    /** Playback ends when the second of the two videos has ended. */
    end: () => videos.areHalted() && dispatch({ type: 'end' }),
    open: (file: File) => void open(file),
    shift(side: Side, seconds: number) {
      moveBy(side, seconds)
      dispatch({ type: 'shift', side, seconds })
    },
  }
}
