import { useState } from 'react'

/** Reads come every 5 s; after a longer silence the line was gone. */
const silenceMs = 20_000
/** Whoever pressed without a line presses again as soon as there is one. */
const patienceMs = 2 * 60_000

type Line = { readAtMs: number; sinceMs: number }

/** What the reads of the clocks tell of the line: when it answered last, and since when it has held. */
export function nextLine({ readAtMs, sinceMs }: Line, nextReadMs: number): Line {
  const wasGone = nextReadMs - readAtMs > silenceMs
  return { readAtMs: nextReadMs, sinceMs: wasGone ? nextReadMs : sinceMs }
}

export function useLine(readAtMs: number) {
  const [line, setLine] = useState<Line>({ readAtMs, sinceMs: readAtMs })
  if (line.readAtMs !== readAtMs) setLine(nextLine(line, readAtMs))
  return line
}

/** A press that found no line still counts, unless the line came back and nobody pressed again. */
export const isPressKept = (pressedMs: number, { readAtMs, sinceMs }: Line, nowMs: number) =>
  nowMs - readAtMs > silenceMs || nowMs - Math.max(sinceMs, pressedMs) < patienceMs
