/** Parses "3:50", "3.50" or "230" into seconds; undefined for anything else. */
export function parsePitTime(text?: string) {
  const [, minutes = 0, seconds] =
    /^(\d{1,3})[:.,]([0-5]\d)$/.exec(text?.trim() ?? '') ??
    /^()(\d+)$/.exec(text?.trim() ?? '') ??
    []
  return seconds === undefined ? undefined : Number(minutes) * 60 + Number(seconds)
}

/** 230 becomes "3:50". */
export const formatPitTime = (seconds: number) =>
  `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`

/** The same, but whole minutes are written as "3min". */
export const formatPitTimeShort = (seconds: number) =>
  seconds % 60 ? formatPitTime(seconds) : `${seconds / 60}min`
