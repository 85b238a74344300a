import {
  type Both,
  type ComparisonRecord,
  type MarkedSector,
  otherOf,
  type Side,
  type SyncPoint,
  turnedTo,
  type VideoFile,
} from './comparison'

export type LoadedVideo = VideoFile & { url: string }
type Files = Partial<Both<LoadedVideo>>

/** What the two videos are doing on the desk. */
export type Mode =
  | { name: 'comparing' }
  /** Who is ahead stands still until the other has come as far, who stood at `otherAt` then. */
  | { name: 'waiting'; side: Side; otherAt: number }
  /** From one marked sector to the next; `waitFrom` is where the slower one stood when the wait began. */
  | { name: 'replaying'; index: number; waitFrom?: number; isStarting?: true }

const comparing: Mode = { name: 'comparing' }

export const emptyDesk = {
  files: {} as Files,
  names: { a: 'RIDER A', b: 'RIDER B' } as Both<string>,
  offsets: { a: 0, b: 0 } as Both<number>,
  muted: { a: true, b: true } as Both<boolean>,
  active: 'a' as Side,
  isPlaying: false,
  speed: 1,
  sync: undefined as SyncPoint | undefined,
  /** Whether sectors are timed, or the videos only laid beside each other. */
  isWaitMode: false,
  mode: comparing as Mode,
  sectors: [] as MarkedSector[],
  /** Earlier work on the same two files, offered. */
  candidate: undefined as ComparisonRecord | undefined,
  /** Something was done since the videos were loaded. */
  isChanged: false,
}

export type Desk = typeof emptyDesk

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

/** The sector that a mark would add, while somebody waits. */
export function markedSector({ mode, sectors }: Desk, at: Both<number>): MarkedSector | undefined {
  if (mode.name !== 'waiting') return undefined
  const n = sectors.length + 1
  const delta = at[otherOf(mode.side)] - mode.otherAt
  return { n, name: `S${n}`, delta, faster: mode.side, tA: at.a, tB: at.b }
}

function restored(desk: Desk, stored: ComparisonRecord) {
  const { syncPoint, sectors, ...own } = turnedTo(stored, desk.files)
  return {
    sync: syncPoint ?? desk.sync,
    sectors: sectors.length > 0 ? sectors : desk.sectors,
    names: { a: own.nameA, b: own.nameB },
    offsets: { a: own.offA, b: own.offB },
    candidate: undefined,
  }
}

/** What changes without being anybody's work. */
function moved(desk: Desk, action: Action): Partial<Desk> | undefined {
  switch (action.type) {
    case 'load': {
      const { side, file, name, candidate } = action
      const files = { ...desk.files, [side]: file }
      const names = { ...desk.names, [side]: name }
      // what is marked belongs to the videos before
      return { files, names, active: side, candidate, isChanged: false }
    }
    case 'unload':
      return { files: { ...desk.files, [action.side]: undefined }, candidate: undefined }
    case 'activate':
      return { active: action.side }
    case 'mute':
      return { muted: { ...desk.muted, [action.side]: !desk.muted[action.side] } }
    case 'play':
      return { isPlaying: true }
    case 'pause': {
      // in the middle of a wait a replay can go on; anywhere else it is over
      const { mode } = desk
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
      return { isWaitMode: !desk.isWaitMode, mode: comparing }
    case 'setSpeed':
      return { speed: action.speed }
    case 'dismiss':
      return { candidate: undefined }
    default:
      return undefined
  }
}

/** What somebody would miss, and is therefore kept. */
function worked(desk: Desk, action: Action): Partial<Desk> {
  switch (action.type) {
    case 'setSync':
      return { ...still, sync: action.sync }
    case 'mark': {
      const sector = markedSector(desk, action.at)
      return sector ? { ...still, sectors: [...desk.sectors, sector] } : {}
    }
    case 'undo':
      return { sectors: desk.sectors.slice(0, -1), mode: comparing }
    case 'clear':
      return { sectors: [], sync: undefined, mode: comparing }
    case 'restore':
      return restored(desk, action.stored)
    case 'name':
      return { names: { ...desk.names, [action.side]: action.name } }
    case 'nameSector': {
      const { n, name } = action
      return { sectors: desk.sectors.map((each) => (each.n === n ? { ...each, name } : each)) }
    }
    case 'shift': {
      const { side, seconds } = action
      return { offsets: { ...desk.offsets, [side]: desk.offsets[side] + seconds } }
    }
    case 'resetOffsets':
      return { offsets: { a: 0, b: 0 } }
    default:
      return {}
  }
}

export function nextDesk(desk: Desk, action: Action): Desk {
  const changes = moved(desk, action)
  return changes ? { ...desk, ...changes } : { ...desk, ...worked(desk, action), isChanged: true }
}

/** Which line of the guide comes next. */
export const guideStep = ({ mode, sync }: Desk) => (mode.name === 'waiting' ? 5 : sync ? 3 : 1)

type Videos = { at: Both<number>; hasEnded: Both<boolean>; isSeeking: boolean }
type Turn = { mode: Mode; run?: Side[]; halt?: Side; isOver?: true }

/** How a replay goes on now, if anything changes: who is ahead waits at each mark as long as he did then. */
export function replayTurn({ mode, sectors }: Desk, videos: Videos): Turn | undefined {
  if (mode.name !== 'replaying') return undefined
  const { at, hasEnded, isSeeking } = videos
  const { index, waitFrom } = mode
  if (mode.isStarting)
    // whose picture comes later would be behind from the start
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
