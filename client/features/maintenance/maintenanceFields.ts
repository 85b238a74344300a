/*
 * Translates between a stored maintenance record and the text in its form. toFields makes the
 * starting text, the schema checks what was typed, and toDraft turns it back into the values of a
 * request.
 */
import { z } from 'zod'
import { dayText, today } from '@/client/ui/formats/calendarDay'
import { decimalText, readDecimal, withoutGrouping } from '@/client/ui/formats/decimalNumber'
import { convertDistance, parseDistanceInput } from '@/client/ui/formats/unitFormatters'
import {
  type MaintenanceDraft,
  type MaintenanceRecord,
  type MaintenanceType,
  maintenanceTypes,
} from '@/contract/maintenance'
import type { DistanceUnit } from '@/contract/settings'

export type MaintenanceFields = ReturnType<typeof toFields>

type Start = { odometer?: number | null; serviceProvider?: string }

/** A new record has today's date and the current odometer. */
export function toFields(record: MaintenanceRecord | undefined, unit: DistanceUnit, start: Start) {
  // A stored record without a reading stays empty; the reading in start is used only for a new
  // one.
  const odometer = record ? record.odometer : start.odometer
  // The type check keeps a reading of 0, which a test for truthiness would drop.
  const shown = typeof odometer === 'number' ? convertDistance(odometer, 'km', unit) : undefined
  return {
    type: record?.type ?? ('GENERAL_SERVICE' as MaintenanceType), // wider than the literal type
    date: record ? dayText(record.date) : today(),
    odometer: decimalText(shown, unit === 'mi' ? 1 : 0),
    serviceProvider: record?.serviceProvider ?? start.serviceProvider ?? '',
    cost: decimalText(record?.cost),
    description: record?.description ?? '',
  }
}

/** An unchanged odometer is not sent: for a new record, the server then takes the computed one. */
export function toDraft(
  { odometer, cost, ...fields }: MaintenanceFields,
  unit: DistanceUnit,
  { motorcycleId, shownOdometer }: { motorcycleId: string; shownOdometer: string },
): MaintenanceDraft {
  // Comparing the text avoids a false change from rounding: 1000 km is shown as 621.4 miles, which
  // would come back as about 1000.05 km. An emptied cost is sent as null, not left out.
  return {
    ...fields,
    motorcycleId,
    odometer:
      odometer === shownOdometer ? undefined : parseDistanceInput(withoutGrouping(odometer), unit),
    cost: readDecimal(withoutGrouping(cost)) ?? null,
  }
}

export const maintenanceSchema = (messages: { date: string; amount: string }) => {
  // An empty field counts as 0 and passes, so both amounts are optional; a negative number is
  // refused.
  const amount = z
    .string()
    .refine((text) => (readDecimal(withoutGrouping(text)) ?? 0) >= 0, messages.amount)
  return z.object({
    type: z.enum(maintenanceTypes),
    date: z.string().min(1, messages.date),
    odometer: amount,
    serviceProvider: z.string(),
    cost: amount,
    description: z.string(),
  })
}
