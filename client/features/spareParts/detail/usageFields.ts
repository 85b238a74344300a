/*
 * Holds the rules of the form for recording a use, free of React. toFields makes the default
 * texts, recordUsageFormSchema judges what was typed, and toDraft turns the accepted fields into
 * the request. The form keeps numbers as text in the user's notation and distance unit, whereas
 * the draft has numbers and kilometres. readingText is the common ground for the odometer: the
 * default, the maximum and the test for an untouched value all use its rounding and have to stay
 * in step.
 */
import type { TFunction } from 'i18next'
import { z } from 'zod'
import { isoDateTime, dateTimeText, today } from '@/client/ui/formats/calendarDay'
import { decimalText, readDecimal, withoutGrouping } from '@/client/ui/formats/decimalNumber'
import { type MaintenanceType, maintenanceTypes } from '@/contract/maintenance'
import type { DistanceUnit } from '@/contract/settings'
import type { NewSparePartUsage, SparePart, SparePartCategory } from '@/contract/spareParts'
import { convertDistance } from '@/contract/units'

/**
 * For each category: the usual maintenance type, and whether a maintenance record is created by
 * default.
 */
const work: Partial<Record<SparePartCategory, [type: MaintenanceType, isEntered: boolean]>> = {
  CRASH_PROTECTION: ['OTHER', true],
  BRAKES: ['BRAKE_SERVICE', true],
  CHAIN_SPROCKETS: ['CHAIN_ADJUSTMENT', true],
  BODYWORK_FAIRINGS: ['OTHER', true],
  SUSPENSION_PARTS: ['GENERAL_SERVICE', true],
  ENGINE_PARTS: ['GENERAL_SERVICE', true],
  FLUIDS_CHEMICALS: ['OIL_CHANGE', true],
  OTHER: ['OTHER', false],
}

/**
 * Derived from the defaults, so a new form field starts in toFields. The schema lists its fields
 * separately and needs the same addition.
 */
export type UsageFields = ReturnType<typeof toFields>

type Start = {
  part: SparePart
  /**
   * Whether a maintenance record may be proposed at all; false overrides the default of the
   * category.
   */
  mayEnterWork: boolean
  /** Odometer of the motorcycle in kilometres. */
  odometer: number | null | undefined
  unit: DistanceUnit
  now: Date
}

/** Default cost: unit price × quantity. */
export const usualCost = ({ unitCost }: Pick<SparePart, 'unitCost'>, quantity: string) =>
  decimalText((unitCost || null) && unitCost! * (readDecimal(quantity) || 1))

/**
 * A category without a row in the table gets GENERAL_SERVICE and no record. For brake pads at 45.5
 * with an odometer of 12040.4 km, the form opens with quantity 1, cost 45.5, BRAKE_SERVICE and a
 * reading of 12040.
 */
export function toFields({ part, mayEnterWork, odometer, unit, now }: Start) {
  const [type, isEntered] = work[part.category] ?? ['GENERAL_SERVICE', false]
  return {
    quantity: '1',
    usedAt: today(now),
    reason: '',
    notes: '',
    performedBy: '',
    cost: usualCost(part, '1'),
    useOwnInventory: false,
    mechanicPartId: '',
    billablePrice: '',
    serviceCost: '',
    createMaintenanceRecord: mayEnterWork && isEntered,
    maintenanceType: type,
    motorcycleId: part.motorcycleId ?? '',
    odometer: readingText(odometer, unit),
    serviceProvider: '',
    maintenanceDescription: '',
  }
}

/** The odometer in whole units of the user; 0 means unknown. */
export const readingText = (odometer: number | null | undefined, unit: DistanceUnit) =>
  odometer ? String(Math.round(convertDistance(odometer, 'km', unit))) : ''

/**
 * The odometer for the selected motorcycle. A typed reading above it was meant for another
 * motorcycle, and is replaced.
 */
export function readingOn(typed: string, odometer: number | null | undefined, unit: DistanceUnit) {
  // Empty when the odometer is unknown. There is then nothing to compare with, and the typed
  // reading is kept.
  const own = readingText(odometer, unit)
  // For a motorcycle at 9000, an empty field or 12040 becomes 9000, and 8000 stays. The comparison
  // is made in the user's unit, since both texts are in it.
  return own && (!readDecimal(typed) || readDecimal(typed)! > Number(own)) ? own : typed
}

/**
 * Blank text becomes undefined, so that it is left out of the JSON instead of being stored as an
 * empty string.
 */
const text = (typed: string) => typed.trim() || undefined
/**
 * Zero becomes undefined too, so a cost of 0 is sent like an empty one.
 */
const amount = (typed: string) => readDecimal(withoutGrouping(typed)) || undefined

/**
 * The reverse of readingText apart from its rounding: takes the user's unit and gives kilometres.
 * An empty or zero reading stays undefined and isn't converted.
 */
const readingFrom = (typed: string, unit: DistanceUnit) => {
  const reading = amount(typed)
  return reading && convertDistance(reading, unit, 'km')
}

/**
 * The odometer must be that of the motorcycle selected in the form, because toDraft compares the
 * reading with it. The description is used when the user typed none.
 */
type Context = Pick<Start, 'part' | 'now' | 'unit'> & {
  description: string
  odometer?: number | null
}

/**
 * Expects fields that have passed the schema; it reports no errors itself. The selected day
 * supplies the first ten characters of the timestamp and the opening time the rest, so 2026-06-01
 * chosen at 15:20 becomes 15:20 local time on that day. The maintenance record gets the same
 * moment as the use.
 */
export function toDraft(fields: UsageFields, context: Context): NewSparePartUsage {
  const { useOwnInventory, createMaintenanceRecord } = fields
  // combines the selected day with the time at which the dialog was opened
  const usedAt = isoDateTime(`${fields.usedAt}${dateTimeText(context.now).slice(10)}`)
  // Compares texts, because the form shows a rounded value. With 12040.4 km, an unchanged field
  // holds 12040; sending that would replace the exact reading with a rounded one.
  const isUntouched = fields.odometer === readingText(context.odometer, context.unit)
  // Spreading false adds nothing, so the members for the own inventory and for the maintenance
  // record are absent unless their switch is on. Hidden fields may still hold values, and the
  // switches decide what is sent.
  return {
    sparePartId: useOwnInventory ? fields.mechanicPartId : context.part.id,
    quantity: readDecimal(fields.quantity) ?? 0,
    usedAt,
    reason: text(fields.reason),
    notes: text(fields.notes),
    performedBy: text(fields.performedBy),
    cost: useOwnInventory ? undefined : amount(fields.cost),
    useOwnInventory,
    ...(useOwnInventory && {
      billablePrice: amount(fields.billablePrice),
      serviceCost: amount(fields.serviceCost),
    }),
    ...(createMaintenanceRecord && {
      createMaintenanceRecord,
      maintenanceData: {
        motorcycleId: fields.motorcycleId,
        type: fields.maintenanceType,
        date: usedAt,
        description: text(fields.maintenanceDescription) ?? context.description,
        // an unchanged value is not sent, since the server has the exact one
        odometer: isUntouched ? undefined : readingFrom(fields.odometer, context.unit),
        serviceProvider: text(fields.serviceProvider),
      },
    }),
  }
}

/**
 * What the schema has to know from outside the form. Stock and odometer are functions because they
 * depend on what is selected at the moment of validation.
 */
type Limits = {
  /** The stock of the selected part: the one shown, or the mechanic's own. */
  availableOf: (fields: UsageFields) => number
  /**
   * In kilometres. Null, undefined and 0 all mean that there is no maximum to check.
   */
  odometerOf: (motorcycleId: string) => number | null | undefined
  unit: DistanceUnit
}

/**
 * Messages of the single fields are translated when the schema is built, so a change of language
 * needs a new schema.
 */
export function recordUsageFormSchema(t: TFunction<'spare-parts'>, limits: Limits) {
  // An empty field counts as 0 and passes, which keeps cost, service cost and odometer optional.
  const isAmount = (typed: string) => (readDecimal(withoutGrouping(typed)) ?? 0) >= 0
  const price = z
    .string()
    .refine(isAmount, t('maintenance:form.validation.amount', 'Enter 0 or more'))
  // These checks look at one field each. An empty quantity reads as 0, passes the test for whole
  // numbers and fails the next one, so the user is told that it must be positive.
  const fields = z.object({
    quantity: z
      .string()
      .refine(
        (typed) => Number.isInteger(readDecimal(typed) ?? 0),
        t('form.validation.quantityWhole', 'Quantity must be an integer'),
      )
      .refine(
        (typed) => (readDecimal(typed) ?? 0) > 0,
        t('form.validation.usagePositive', 'Quantity must be positive'),
      ),
    usedAt: z
      .string()
      .refine((day) => !Number.isNaN(Date.parse(day)), t('form.validation.date', 'Invalid date')),
    reason: z.string(),
    notes: z.string(),
    performedBy: z.string(),
    cost: price,
    useOwnInventory: z.boolean(),
    mechanicPartId: z.string(),
    billablePrice: price,
    serviceCost: price,
    createMaintenanceRecord: z.boolean(),
    maintenanceType: z.enum(maintenanceTypes),
    motorcycleId: z.string(),
    odometer: price,
    serviceProvider: z.string(),
    maintenanceDescription: z.string(),
  })
  // Checks that depend on several fields at once, or on the limits.
  return fields.superRefine((typed, context) => {
    // The path puts the issue under the field's name in the form errors, where the matching input
    // picks up its message.
    const complain = (path: keyof UsageFields, message: string) =>
      context.addIssue({ code: 'custom', path: [path], message })
    const [requested, available] = [readDecimal(typed.quantity) ?? 0, limits.availableOf(typed)]
    // Stock is compared only once a part has been selected; before that, the missing part is the
    // one thing to report. With 3 in stock, a quantity of 3 passes and 4 is refused.
    if (typed.useOwnInventory && !typed.mechanicPartId)
      complain('mechanicPartId', t('form.validation.part', 'Select a part'))
    else if (requested > available)
      complain(
        'quantity',
        t(
          'usage.form.insufficientQuantity',
          'Insufficient quantity available. Available: {{available}}, Requested: {{requested}}',
          { available, requested },
        ),
      )
    // A blank price would pass as 0 in the field check, so it has to be asked for here.
    if (typed.useOwnInventory && !typed.billablePrice.trim())
      complain('billablePrice', t('form.validation.price', 'Enter a price'))
    // Without a maintenance record the motorcycle isn't required and the reading has no maximum,
    // since neither is sent.
    if (!typed.createMaintenanceRecord) return
    if (!typed.motorcycleId)
      complain(
        'motorcycleId',
        t('form.validation.motorcycle', 'Motorcycle is required when creating maintenance record'),
      )
    // An unknown odometer gives an empty text, which Number turns into 0, and the check is
    // skipped. The limit is rounded like the prefilled reading, so the default can't exceed it:
    // 12040.6 km is prefilled as 12041 and allows 12041.
    const max = Number(readingText(limits.odometerOf(typed.motorcycleId), limits.unit))
    if (max && (readDecimal(withoutGrouping(typed.odometer)) ?? 0) > max)
      complain(
        'odometer',
        t('maintenance:odometerMax', 'Max: {{max}} {{unit}} (current motorcycle odometer)', {
          max,
          unit: limits.unit,
        }),
      )
  })
}
