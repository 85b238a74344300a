/*
 * Wraps the shared formatters so that they accept missing values, with one helper deciding for all
 * of them when a dash appears.
 */
import { useFormatters } from '@/client/ui/formats/useFormatters'

/** Formats measured values with their units. Missing values and 0 give "-". */
export function useMeasuredFigures() {
  const { number, distance, speed } = useFormatters()
  // The test is for truthiness, so NaN gives "-" as well.
  const measured = (write: (value: number) => string) => (value: number | null | undefined) =>
    value ? write(value) : '-'
  return {
    distance: measured((km) => distance(km, 1)),
    speed: measured((kmh) => speed(kmh)),
    degrees: measured((degrees) => `${number(degrees)}°`),
    percent: measured((share) => `${number(share)} %`),
    plain: measured((value) => number(value, 1)),
  }
}
