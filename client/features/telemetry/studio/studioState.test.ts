/*
 * Runs the reducer and the replay logic without any video element: lists of actions are folded
 * into a state, and positions are passed in by hand. The same timed sector serves the tests of
 * marking, of leaving a replay and of a full replay.
 */
import { expect, test } from 'vitest'
import type { Both } from './comparisonRecord'
import {
  type Action,
  type StudioState,
  initialState,
  guideStep,
  studioReducer,
  replayTurn,
} from './studioState'

const after = (...actions: Action[]) => actions.reduce(studioReducer, initialState)

/**
 * A stops while B is at 40, and the mark comes when B reaches 41.5, so the sector gets a delta of
 * 1.5 with A as the faster side.
 */
const timed: Action[] = [
  { type: 'toggleWaitMode' },
  { type: 'setSync', sync: { tA: 10, tB: 12 } },
  { type: 'wait', side: 'a', otherAt: 40 },
  { type: 'mark', at: { a: 38, b: 41.5 } },
]

test('whoever is ahead waits until the other has come as far, and that is the gap', () => {
  const waiting = after(...timed.slice(0, 3))
  // Waiting takes precedence over the sync point that is already set, so the step is 5 and not 3.
  expect([guideStep(waiting), waiting.mode.name]).toEqual([5, 'waiting'])
  const { sectors, mode, isChanged } = after(...timed)
  expect(sectors).toEqual([{ n: 1, name: 'S1', delta: 1.5, faster: 'a', tA: 38, tB: 41.5 }])
  expect([mode.name, isChanged]).toEqual(['comparing', true])
})

// Each row's actions follow a fresh replay action, whose mode has no waitFrom yet; that is why the
// first pause ends it.
test.each<[string, Action[], StudioState['mode']['name']]>([
  ['a pause between two marks ends a replay', [{ type: 'pause' }], 'comparing'],
  [
    'a pause in the middle of a wait does not',
    [{ type: 'turn', mode: { name: 'replaying', index: 0, waitFrom: 40 } }, { type: 'pause' }],
    'replaying',
  ],
  ['a wait of one’s own ends it', [{ type: 'wait', side: 'b', otherAt: 3 }], 'waiting'],
  ['so does the way home', [{ type: 'home' }], 'comparing'],
])('%s', (_what, actions, mode) =>
  expect(after(...timed, { type: 'replay' }, ...actions).mode.name).toBe(mode),
)

test('a replay waits at each mark for as long as the rider did', () => {
  let state = after(...timed, { type: 'replay' })
  const heard: string[] = []
  const look = (at: Both<number>, isSeeking = false) => {
    const turn = replayTurn(state, { at, hasEnded: { a: false, b: false }, isSeeking })
    if (!turn) return heard.push('')
    // The new mode must go back into the state, since the next look needs its index and waitFrom.
    state = studioReducer(state, { type: 'turn', mode: turn.mode })
    return heard.push(
      `${turn.halt ? `halt ${turn.halt}` : ''}${turn.run?.join() ?? ''}${turn.isOver ? 'over' : ''}`,
    )
  }
  look({ a: 10, b: 12 }, true)
  look({ a: 10, b: 12 })
  look({ a: 30, b: 32 })
  look({ a: 38, b: 40 })
  look({ a: 38, b: 41 })
  look({ a: 38, b: 41.5 })
  look({ a: 38.1, b: 41.6 })
  // A halts at its mark 38 with B at 40. At 41 B has gained only 1 of the required 1.45 (1.5 less
  // the tolerance of 0.05); at 41.5 A runs again, and no second sector is left.
  expect(heard).toEqual(['', 'a,b', '', 'halt a', '', 'a', 'over'])
})
