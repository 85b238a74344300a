import {
  type Both,
  type ComparisonRecord,
  type MarkedSector,
  otherOf,
  type Side,
  type SyncPoint,
  turnedTo,
  type VideoFile,
} from './comparisonRecord'

export type LoadedVideo = VideoFile & { url: string }
type Files = Partial<Both<LoadedVideo>>

/** The mode of the studio. */
export type Mode =
  | { name: 'comparing' }
  /**
   * The leading video is paused until the other one, which was at `otherAt` then, has caught up.
   */
  | { name: 'waiting'; side: Side; otherAt: number }
  /**
   * Plays the marked sectors in order. `waitFrom` is the position of the slower video when the
   * pause began.
   */
  | { name: 'replaying'; index: number; waitFrom?: number; isStarting?: true }

const comparing: Mode = { name: 'comparing' }

export const initialState = {
  files: {} as Files,
  names: { a: 'RIDER A', b: 'RIDER B' } as Both<string>,
  offsets: { a: 0, b: 0 } as Both<number>,
  muted: { a: true, b: true } as Both<boolean>,
  active: 'a' as Side,
  isPlaying: false,
  speed: 1,
  sync: undefined as SyncPoint | undefined,
  /** Whether sector times are measured, or the videos only play in parallel. */
  isWaitMode: false,
  mode: comparing as Mode,
  sectors: [] as MarkedSector[],
  /** A stored comparison of the same two files, which can be restored. */
  candidate: undefined as ComparisonRecord | undefined,
  /** Whether there are changes since the videos were loaded. */
  isChanged: false,
}

export type StudioState = typeof initialState

export type Action =
  | { type: 'load'; side: Side; file: LoadedVideo; name: string; candidate?: ComparisonRecord }
  | { type: 'unload' | 'activate' | 'mute'; side: Side }
  | { type: 'play' | 'pause' | 'end' | 'home' | 'undo' | 'clear' | 'replay' | 'dismiss' }
  | { type: 'toggleWaitMode' | 'resetOffsets' }
  | { type: 'setSpeed'; speed: number }
  | { type: 'setSync'; sync: SyncPoint }
  | { type: 'wait'; side: Side; otherAt: number }
  | { type: 'mark'; at: Both<number> }
  | { type: 'turn'; mode: Mode }
  | { type: 'restore'; stored: ComparisonRecord }
  | { type: 'name'; side: Side; name: string }
  | { type: 'nameSector'; n: number; name: string }
  | { type: 'shift'; side: Side; seconds: number }

const still = { isPlaying: false, mode: comparing }

/** The sector that would be added now, while one video is waiting. */
export function markedSector(
  { mode, sectors }: StudioState,
  at: Both<number>,
): MarkedSector | undefined {
  if (mode.name !== 'waiting') return undefined
  const n = sectors.length + 1
  const delta = at[otherOf(mode.side)] - mode.otherAt
  return { n, name: `S${n}`, delta, faster: mode.side, tA: at.a, tB: at.b }
}

function restored(state: StudioState, stored: ComparisonRecord) {
  const { syncPoint, sectors, ...own } = turnedTo(stored, state.files)
  return {
    sync: syncPoint ?? state.sync,
    sectors: sectors.length > 0 ? sectors : state.sectors,
    names: { a: own.nameA, b: own.nameB },
    offsets: { a: own.offA, b: own.offB },
    candidate: undefined,
  }
}

/** Actions that are not worth saving, like playing or seeking. */
function moved(state: StudioState, action: Action): Partial<StudioState> | undefined {
  switch (action.type) {
    case 'load': {
      const { side, file, name, candidate } = action
      const files = { ...state.files, [side]: file }
      const names = { ...state.names, [side]: name }
      // sectors belong to the previous videos
      return { files, names, active: side, candidate, isChanged: false }
    }
    case 'unload':
      return { files: { ...state.files, [action.side]: undefined }, candidate: undefined }
    case 'activate':
      return { active: action.side }
    case 'mute':
      return { muted: { ...state.muted, [action.side]: !state.muted[action.side] } }
    case 'play':
      return { isPlaying: true }
    case 'pause': {
      // a replay that waits at a mark can be resumed; any other is ended
      const { mode } = state
      const isOver = mode.name === 'replaying' && mode.waitFrom === undefined
      return { isPlaying: false, mode: isOver ? comparing : mode }
    }
    case 'end':
      return { isPlaying: false }
    case 'home':
      return still
    case 'wait':
      return { ...still, mode: { name: 'waiting', side: action.side, otherAt: action.otherAt } }
    case 'replay':
      return { isPlaying: true, mode: { name: 'replaying', index: 0, isStarting: true } }
    case 'turn':
      return { mode: action.mode }
    case 'toggleWaitMode':
      return { isWaitMode: !state.isWaitMode, mode: comparing }
    case 'setSpeed':
      return { speed: action.speed }
    case 'dismiss':
      return { candidate: undefined }
    default:
      return undefined
  }
}

/** Actions that change the comparison, which is then saved automatically. */
function worked(state: StudioState, action: Action): Partial<StudioState> {
  switch (action.type) {
    case 'setSync':
      return { ...still, sync: action.sync }
    case 'mark': {
      const sector = markedSector(state, action.at)
      return sector ? { ...still, sectors: [...state.sectors, sector] } : {}
    }
    case 'undo':
      return { sectors: state.sectors.slice(0, -1), mode: comparing }
    case 'clear':
      return { sectors: [], sync: undefined, mode: comparing }
    case 'restore':
      return restored(state, action.stored)
    case 'name':
      return { names: { ...state.names, [action.side]: action.name } }
    case 'nameSector': {
      const { n, name } = action
      return { sectors: state.sectors.map((each) => (each.n === n ? { ...each, name } : each)) }
    }
    case 'shift': {
      const { side, seconds } = action
      return { offsets: { ...state.offsets, [side]: state.offsets[side] + seconds } }
    }
    case 'resetOffsets':
      return { offsets: { a: 0, b: 0 } }
    default:
      return {}
  }
}

export function studioReducer(state: StudioState, action: Action): StudioState {
  const changes = moved(state, action)
  return changes
    ? { ...state, ...changes }
    : { ...state, ...worked(state, action), isChanged: true }
}

/** The current step of the instructions. */
export const guideStep = ({ mode, sync }: StudioState) =>
  mode.name === 'waiting' ? 5 : sync ? 3 : 1

type Videos = { at: Both<number>; hasEnded: Both<boolean>; isSeeking: boolean }
type Turn = { mode: Mode; run?: Side[]; halt?: Side; isOver?: true }

/**
 * The next state of a replay, or undefined if nothing changes. At each mark, the leading video
 * waits for as long as it was ahead.
 */
export function replayTurn({ mode, sectors }: StudioState, videos: Videos): Turn | undefined {
  if (mode.name !== 'replaying') return undefined
  const { at, hasEnded, isSeeking } = videos
  const { index, waitFrom } = mode
  if (mode.isStarting)
    // wait until both videos have finished seeking, or one would start late
    return isSeeking ? undefined : { mode: { name: 'replaying', index }, run: ['a', 'b'] }
  const sector = sectors[index]
  if (!sector) return { mode: comparing, isOver: true }
  const { faster, delta, tA, tB } = sector
  const slower = otherOf(faster)
  if (waitFrom !== undefined) {
    const isCaughtUp = hasEnded[slower] || at[slower] - waitFrom >= delta - 0.05
    return isCaughtUp ? { mode: { name: 'replaying', index: index + 1 }, run: [faster] } : undefined
  }
  const mark = faster === 'a' ? tA : tB
  if (at[faster] < mark - 0.05) return undefined
  return { mode: { name: 'replaying', index, waitFrom: at[slower] }, halt: faster }
}
