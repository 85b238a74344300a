import { convertTemperature } from '@/client/ui/formats/unitFormatters'
import type { TemperatureUnit } from '@/contract/settings'
import type { OfficialTire } from '@/contract/tires'

/** The temperature range of a tire, in the user's unit. */
export type TemperatureRangeRow = { id: string; tire: OfficialTire; from: number; to: number }

/** Leaves out tires without a temperature range. */
export const temperatureRows = (tires: OfficialTire[], unit: TemperatureUnit) =>
  tires.flatMap((tire): TemperatureRangeRow[] => {
    const { id, trackTemperatureMin: min, trackTemperatureMax: max } = tire
    if (min === undefined || max === undefined) return []
    const from = convertTemperature(min, 'C', unit)
    return [{ id, tire, from, to: Math.max(from, convertTemperature(max, 'C', unit)) }]
  })

/** Round axis marks that cover all ranges, about 10 °C apart. */
export function temperatureMarks(rows: TemperatureRangeRow[], unit: TemperatureUnit) {
  const step = unit === 'F' ? 20 : 10
  const first = Math.floor(Math.min(...rows.map(({ from }) => from)) / step)
  const last = Math.max(first + 1, Math.ceil(Math.max(...rows.map(({ to }) => to)) / step))
  return Array.from({ length: last - first + 1 }, (_, index) => (first + index) * step)
}
