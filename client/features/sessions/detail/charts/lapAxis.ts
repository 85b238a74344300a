import { formatLapTime } from '@/client/ui/formats/unitFormatters'

/** Possible distances between grid lines, in seconds. */
const steps = [0.1, 0.2, 0.5, 1, 2, 4, 10, 20, 30, 60, 120, 300, 600, 1200]
const most = 5

/** Grid lines in seconds, at round values from below the fastest to above the slowest lap. */
export function lapAxis(lapMs: number[]) {
  const [min, max] = [Math.min(...lapMs) / 1000, Math.max(...lapMs) / 1000]
  const linesOf = (step: number) => {
    const first = Math.floor(min / step)
    const count = Math.max(2, Math.ceil(max / step) - first + 1)
    // avoids floating-point errors from adding up tenths
    return Array.from({ length: count }, (_, index) => Math.round((first + index) * step * 10) / 10)
  }
  return linesOf(steps.find((step) => linesOf(step).length <= most) ?? steps.at(-1)!)
}

/** "2:08", or "2:08.5" if the lines are less than a second apart. */
export function lapTick(seconds: number, locale: string, lines: number[]) {
  return formatLapTime(Math.round(seconds * 1000), locale, lines.every(Number.isInteger) ? 0 : 1)
}
