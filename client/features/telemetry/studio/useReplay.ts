import { useEffect, useEffectEvent } from 'react'
import { type Action, type Desk, replayTurn } from './desk'
import type { Videos } from './useVideos'

type Props = { videos: Videos; dispatch: (action: Action) => void; onOver: () => void }

/** Leads both videos through the marked sectors, as long as the desk replays. */
export function useReplay(desk: Desk, { videos, dispatch, onOver }: Props) {
  const follow = useEffectEvent(() => {
    const turn = replayTurn(desk, {
      at: videos.positions(),
      hasEnded: { a: videos.hasEnded('a'), b: videos.hasEnded('b') },
      isSeeking: videos.isSeeking(),
    })
    if (!turn) return
    turn.run?.forEach((side) => videos.run(side, desk.speed))
    if (turn.halt) videos.halt(turn.halt)
    else if (turn.run) dispatch({ type: 'play' })
    dispatch({ type: 'turn', mode: turn.mode })
    if (turn.isOver) onOver()
  })
  const isReplaying = desk.mode.name === 'replaying'
  useEffect(() => {
    if (!isReplaying) return
    let frame = requestAnimationFrame(function step() {
      follow()
      frame = requestAnimationFrame(step)
    })
    return () => cancelAnimationFrame(frame)
  }, [isReplaying])
}
