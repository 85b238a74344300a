/*
 * Asks replayTurn on every frame what should happen next, applies the answer to the videos and
 * reports it to the reducer, whose new mode is the input for a later frame.
 */
import { useEffect, useEffectEvent } from 'react'
import { type Action, type StudioState, replayTurn } from './studioState'
import type { Videos } from './useVideos'

type Props = { videos: Videos; dispatch: (action: Action) => void; onOver: () => void }

/** Controls both videos during a replay of the marked sectors. */
export function useReplay(state: StudioState, { videos, dispatch, onOver }: Props) {
  const follow = useEffectEvent(() => {
    const turn = replayTurn(state, {
      at: videos.positions(),
      hasEnded: { a: videos.hasEnded('a'), b: videos.hasEnded('b') },
      isSeeking: videos.isSeeking(),
    })
    // Between marks and during a wait there is usually nothing to do, so no action is dispatched.
    if (!turn) return
    turn.run?.forEach((side) => videos.run(side, state.speed))
    if (turn.halt) videos.halt(turn.halt)
    else if (turn.run) dispatch({ type: 'play' })
    // Leaving the replaying mode, as the last turn does, also stops the frame loop below.
    dispatch({ type: 'turn', mode: turn.mode })
    if (turn.isOver) onOver()
  })
  const isReplaying = state.mode.name === 'replaying'
  useEffect(() => {
    if (!isReplaying) return
    let frame = requestAnimationFrame(function step() {
      follow()
      frame = requestAnimationFrame(step)
    })
    // The step function replaces the id on each frame, so this cancels the frame that is pending
    // now, not the first one.
    return () => cancelAnimationFrame(frame)
  }, [isReplaying])
}
