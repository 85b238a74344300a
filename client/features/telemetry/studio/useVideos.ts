/*
 * Keeps the two video elements in a ref and wraps the reads and commands on them. Elements come in
 * through `hold`; positions, rates and playback then go straight to them without causing a render.
 * A side without an element reads as position 0, counts as halted and ignores commands, so callers
 * need not check for it.
 */
import { useRef } from 'react'
import type { Both, Side, SyncPoint } from './comparisonRecord'

export const sides: Side[] = ['a', 'b']

/** Controls the two video elements. */
export function useVideos() {
  const videos = useRef<Partial<Both<HTMLVideoElement | null>>>({})
  const at = (side: Side) => videos.current[side]?.currentTime ?? 0
  function moveTo(side: Side, seconds: number) {
    const video = videos.current[side]
    // Keeps the target inside the video: with a duration of 60, 75 becomes 60 and -5 becomes 0.
    // Until the metadata has loaded the duration is NaN, and only the lower limit applies.
    if (video) video.currentTime = Math.min(video.duration || Infinity, Math.max(0, seconds))
  }
  return {
    hold(side: Side, video: HTMLVideoElement | null) {
      videos.current[side] = video
    },
    at,
    positions: (): Both<number> => ({ a: at('a'), b: at('b') }),
    moveTo,
    moveBy: (side: Side, seconds: number) => moveTo(side, at(side) + seconds),
    toSync({ tA, tB }: SyncPoint) {
      moveTo('a', tA)
      moveTo('b', tB)
    },
    run(side: Side, speed: number) {
      const video = videos.current[side]
      if (!video) return
      video.playbackRate = speed
      void video.play().catch(() => {}) // rejected if `pause` is called before playback has started
    },
    halt: (...halted: Side[]) => halted.forEach((side) => videos.current[side]?.pause()),
    setSpeed(speed: number) {
      for (const side of sides) {
        const video = videos.current[side]
        if (video) video.playbackRate = speed
      }
    },
    durationOf: (side: Side) => videos.current[side]?.duration || 0,
    hasEnded: (side: Side) => !!videos.current[side]?.ended,
    isSeeking: () => sides.some((side) => videos.current[side]?.seeking),
    areHalted: () => sides.every((side) => videos.current[side]?.paused ?? true),
  }
}

export type Videos = ReturnType<typeof useVideos>
