import { useSnackbar, type VariantType } from 'notistack'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { saveFile } from '@/client/ui/saveFile'
import {
  type Both,
  type ComparisonRecord,
  deltaText,
  keptComparisons,
  type MarkedSector,
  otherOf,
  readComparison,
  riderNameOf,
  type Side,
  signedDelta,
  type SyncPoint,
  turnedTo,
  type VideoFile,
} from './comparison'

type LoadedVideo = VideoFile & { url: string }

const opening = {
  files: {} as Partial<Both<LoadedVideo>>,
  names: { a: 'RIDER A', b: 'RIDER B' } as Both<string>,
  offsets: { a: 0, b: 0 } as Both<number>,
  muted: { a: true, b: true } as Both<boolean>,
  active: 'a' as Side,
  isPlaying: false,
  speed: 1,
  sync: undefined as SyncPoint | undefined,
  isWaitMode: false,
  /** Who waits, and where the other video stood then. */
  frozen: undefined as { side: Side; otherAt: number } | undefined,
  sectors: [] as MarkedSector[],
  /** At which sector, and where the slower video stood when the wait began. */
  replay: undefined as { index: number; waitFrom?: number; isStarting?: true } | undefined,
  step: 1,
  /** Earlier work on the same two files, offered. */
  candidate: undefined as ComparisonRecord | undefined,
  /** Something was done since the videos were loaded. */
  isChanged: false,
}

export type StudioState = typeof opening
export type Studio = ReturnType<typeof useStudio>

export const speeds = [0.1, 0.25, 0.5, 0.75, 1, 1.5, 2]
export const frameSeconds = 1 / 30
const sides: Side[] = ['a', 'b']
const isPair = (files: Partial<Both<LoadedVideo>>): files is Both<LoadedVideo> =>
  Boolean(files.a && files.b)
const syncOf = ({ tA, tB }: SyncPoint): Both<number> => ({ a: tA, b: tB })

/** Two videos on one desk: what is loaded, where they stand, what was marked. */
export function useStudio() {
  const { t } = useTranslation('onboardStudio')
  const { enqueueSnackbar } = useSnackbar()
  const [state, setState] = useState(opening)
  const videos = useRef<Partial<Both<HTMLVideoElement | null>>>({})
  const change = (changes: Partial<StudioState>) => setState((now) => ({ ...now, ...changes }))
  const work = (changes: Partial<StudioState>) => change({ ...changes, isChanged: true })
  const tell = (text: string, variant: VariantType = 'info') =>
    void enqueueSnackbar(text, { variant, autoHideDuration: 2500 })

  const at = (side: Side) => videos.current[side]?.currentTime ?? 0
  function moveTo(side: Side, seconds: number) {
    const video = videos.current[side]
    if (video) video.currentTime = Math.min(video.duration || Infinity, Math.max(0, seconds))
  }
  const moveBy = (side: Side, seconds: number) => moveTo(side, at(side) + seconds)
  const toSync = ({ tA, tB }: SyncPoint) => {
    moveTo('a', tA)
    moveTo('b', tB)
  }

  /** A frozen rider waits; two videos run together; else the one that is looked at. */
  function running(): Side[] {
    if (state.frozen) return [otherOf(state.frozen.side)]
    return isPair(state.files)
      ? sides
      : [state.files[state.active] ? state.active : otherOf(state.active)]
  }
  const run = (side: Side) => {
    const video = videos.current[side]
    if (!video) return
    video.playbackRate = state.speed
    void video.play().catch(() => {}) // a pause may overtake it
  }
  const halt = () => sides.forEach((side) => videos.current[side]?.pause())

  function play() {
    if (!state.files.a && !state.files.b) return
    running().forEach(run)
    change({ isPlaying: true })
  }
  function pause() {
    halt()
    const isWaiting = state.replay?.waitFrom !== undefined
    change({ isPlaying: false, replay: isWaiting ? state.replay : undefined })
  }

  const seek = (seconds: number) => {
    if (state.frozen) return moveBy(otherOf(state.frozen.side), seconds)
    if (!state.sync) return moveBy(state.active, seconds)
    const since = at('a') - state.sync.tA + seconds
    moveTo('a', state.sync.tA + since)
    moveTo('b', state.sync.tB + since)
  }
  function stepFrame(way: 1 | -1) {
    pause()
    const moved = state.frozen ? running() : state.sync ? sides : [state.active]
    for (const side of moved) moveBy(side, way * frameSeconds)
  }
  /** On the timeline of the first video there is. */
  function scrubTo(seconds: number) {
    const lead = state.files.a ? 'a' : 'b'
    moveTo(lead, seconds)
    if (state.sync && lead === 'a') moveTo('b', state.sync.tB + seconds - state.sync.tA)
  }

  function setSpeed(speed: number, isAtOnce: boolean) {
    if (isAtOnce)
      for (const side of sides) {
        const video = videos.current[side]
        if (video) video.playbackRate = speed
      }
    change({ speed })
  }

  const tellUnplayable = (name: string) =>
    tell(t('unplayable', 'This browser cannot play {{name}}', { name }), 'error')

  function load(side: Side, file: File) {
    if (!file.type.startsWith('video/')) return tellUnplayable(file.name)
    const previous = state.files[side]
    if (previous) URL.revokeObjectURL(previous.url)
    const loaded = { name: file.name, size: file.size, url: URL.createObjectURL(file) }
    const files = { ...state.files, [side]: loaded }
    change({
      files,
      names: { ...state.names, [side]: riderNameOf(file.name) },
      active: side,
      candidate: isPair(files) ? keptComparisons.find(files) : undefined,
      isChanged: false, // what is marked belongs to the videos before
    })
  }

  /** What the browser cannot play leaves its place free again. */
  function unload(side: Side) {
    const file = state.files[side]
    if (!file) return
    URL.revokeObjectURL(file.url)
    change({ files: { ...state.files, [side]: undefined }, candidate: undefined })
    tellUnplayable(file.name)
  }

  /** The last video to end stops the pair; the one before has nothing left to show. */
  function end() {
    if (sides.every((side) => videos.current[side]?.paused ?? true)) change({ isPlaying: false })
  }

  function setSync() {
    if (!isPair(state.files)) return tell(t('loadBothFirst', 'Load both videos first'), 'error')
    halt()
    work({ isPlaying: false, sync: { tA: at('a'), tB: at('b') }, step: 3 })
    tell(t('syncPointSet', 'Sync point set!'), 'success')
  }
  const tellNoSync = () => tell(t('noSyncPoint', 'No sync point set — press S first'), 'warning')

  function home() {
    if (!state.sync) return tellNoSync()
    halt()
    toSync(state.sync)
    change({ isPlaying: false, frozen: undefined, step: state.isWaitMode ? 3 : state.step })
    tell(t('returnedToSync', 'Returned to sync point'))
  }

  function freeze(side: Side) {
    if (!isPair(state.files)) return tell(t('loadBothVideos', 'Load both videos'), 'error')
    if (!state.sync) return tell(t('setSyncFirst', 'Set sync point first (S)'), 'warning')
    halt()
    change({ isPlaying: false, frozen: { side, otherAt: at(otherOf(side)) }, step: 5 })
    const name = state.names[side]
    tell(t('frozenMessage', '{{name}} frozen. Play or nudge other rider, then MARK.', { name }))
  }

  function mark() {
    const { frozen, sectors } = state
    if (!frozen) return tell(t('startWaitFirst', 'Start a WAIT first'), 'warning')
    halt()
    const n = sectors.length + 1
    const delta = at(otherOf(frozen.side)) - frozen.otherAt
    const sector = { n, name: `S${n}`, delta, faster: frozen.side, tA: at('a'), tB: at('b') }
    work({ isPlaying: false, frozen: undefined, step: 3, sectors: [...sectors, sector] })
    const text = deltaText(signedDelta(sector))
    tell(t('sectorMarked', 'S{{n}} marked: {{delta}}', { n, delta: text }), 'success')
  }

  function undo() {
    const last = state.sectors.at(-1)
    if (!last) return tell(t('nothingToUndo', 'Nothing to undo'), 'warning')
    work({ sectors: state.sectors.slice(0, -1), frozen: undefined, step: 3 })
    tell(t('undidSector', 'Undid S{{n}}', { n: last.n }))
  }

  function clear() {
    if (isPair(state.files)) keptComparisons.forget(state.files)
    work({ sectors: [], frozen: undefined, sync: undefined, replay: undefined, step: 1 })
    tell(t('cleared', 'Cleared.'))
  }

  function replay() {
    if (!state.sectors.length) return tell(t('noSectorsMarked', 'No sectors marked yet'), 'warning')
    if (!state.sync) return tellNoSync()
    halt()
    toSync(state.sync)
    change({ frozen: undefined, replay: { index: 0, isStarting: true }, isPlaying: true })
    tell(t('replayingSynced', 'Replaying synced...'))
  }

  /** Who is ahead waits at each mark for as long as he did then. */
  const followReplay = useEffectEvent(() => {
    const { replay: run_, sectors } = state
    if (!run_) return
    if (run_.isStarting) {
      // whose picture comes later would be behind from the start
      if (sides.some((side) => videos.current[side]?.seeking)) return
      sides.forEach(run)
      return change({ replay: { index: 0 } })
    }
    const sector = sectors[run_.index]
    if (!sector) {
      change({ replay: undefined })
      return tell(t('replayComplete', 'Replay complete'), 'success')
    }
    const slower = otherOf(sector.faster)
    if (run_.waitFrom !== undefined) {
      const isOver = videos.current[slower]?.ended
      if (!isOver && at(slower) - run_.waitFrom < sector.delta - 0.05) return
      run(sector.faster)
      change({ replay: { index: run_.index + 1 }, isPlaying: true })
    } else if (at(sector.faster) >= syncOf(sector)[sector.faster] - 0.05) {
      videos.current[sector.faster]?.pause()
      change({ replay: { index: run_.index, waitFrom: at(slower) } })
    }
  })
  const isReplaying = state.replay !== undefined
  useEffect(() => {
    if (!isReplaying) return
    let frame = requestAnimationFrame(function step() {
      followReplay()
      frame = requestAnimationFrame(step)
    })
    return () => cancelAnimationFrame(frame)
  }, [isReplaying])

  const toRecord = (files: Both<LoadedVideo>): ComparisonRecord => ({
    videoNameA: files.a.name,
    videoNameB: files.b.name,
    videoSizeA: files.a.size,
    videoSizeB: files.b.size,
    nameA: state.names.a,
    nameB: state.names.b,
    syncPoint: state.sync ?? null,
    sectors: state.sectors,
    offA: state.offsets.a,
    offB: state.offsets.b,
    savedAt: new Date().toISOString(),
  })

  function restore(stored: ComparisonRecord) {
    const { syncPoint, sectors, ...own } = turnedTo(stored, state.files)
    if (syncPoint) toSync(syncPoint)
    work({
      ...(syncPoint && { sync: syncPoint, step: 3 }),
      ...(sectors.length > 0 && { sectors }),
      names: { a: own.nameA, b: own.nameB },
      offsets: { a: own.offA, b: own.offB },
      candidate: undefined,
    })
    const restored = { sectors: sectors.length }
    tell(t('sessionRestored', 'Session restored: {{sectors}} sectors', restored), 'success')
  }

  function save() {
    if (!isPair(state.files)) return
    const stored = toRecord(state.files)
    const file = new Blob([JSON.stringify(stored, null, 2)], { type: 'application/json' })
    const day = stored.savedAt.slice(0, 10)
    saveFile(file, `OnboardStudio_${stored.nameA}_vs_${stored.nameB}_${day}.json`)
    tell(t('sessionSaved', 'Session exported'), 'success')
  }
  async function open(file: File) {
    const stored = readComparison(await file.text())
    if (stored) restore(stored)
    else tell(t('invalidSessionFile', 'Invalid session file'), 'error')
  }

  const keep = useEffectEvent(() => {
    if (isPair(state.files)) keptComparisons.keep(state.files, toRecord(state.files))
  })
  const { sync, sectors, offsets, names, candidate, isChanged } = state
  useEffect(() => {
    if (!isChanged || candidate || (!sync && sectors.length === 0)) return
    const timer = setTimeout(() => keep(), 500)
    return () => clearTimeout(timer)
  }, [sync, sectors, offsets, names, candidate, isChanged])

  return {
    state,
    hold(side: Side, video: HTMLVideoElement | null) {
      videos.current[side] = video
    },
    durationOf: (side: Side) => videos.current[side]?.duration || 0,
    change,
    work,
    isPair: isPair(state.files),
    position: at,
    moveTo,
    moveBy,
    play,
    pause,
    seek,
    stepFrame,
    scrubTo,
    setSpeed,
    load,
    unload,
    end,
    setSync,
    home,
    freeze,
    mark,
    undo,
    clear,
    replay,
    restore,
    save,
    open: (file: File) => void open(file),
    shift(side: Side, seconds: number) {
      moveBy(side, seconds)
      work({ offsets: { ...state.offsets, [side]: state.offsets[side] + seconds } })
    },
  }
}
