/*
 * Translates between tires and the texts of the tire form, and validates those texts. toFields
 * fills the form, tireSchema checks what was typed, and toDraft builds the record to send. The
 * schema and toDraft read numbers through the same helper, so a figure is validated as the value
 * that is later sent.
 */
import { z } from 'zod'
import { decimalText, readDecimal, withoutGrouping } from '@/client/ui/formats/decimalNumber'
import { convertDistance } from '@/client/ui/formats/unitFormatters'
import type { UserSettings } from '@/contract/settings'
import {
  mostNewTires,
  type Tire,
  type TireDraft,
  tireOrientations,
  tireStatuses,
  tireTypes,
  type TireUsage,
} from '@/contract/tires'
import type { TirePrefill } from './tirePrefill'

/** Form values; the distance is in the user's unit. */
export type TireFields = Record<
  | 'make'
  | 'model'
  | 'compound'
  | 'size'
  | 'dot'
  | 'type'
  | 'orientation'
  | 'status'
  | 'distance'
  | 'laps'
  | 'quantity'
  | 'purchasePrice',
  string
>

/**
 * Matches exactly and gives null for anything else, so a catalogue type like "slick" leaves the
 * choice empty instead of selecting something the form does not offer.
 */
const known = <Word extends string>(words: readonly Word[], word: string | null | undefined) =>
  words.find((one) => one === word) ?? null

/** Form values of a stored tire. Its computed usage is not included, and never sent back. */
export const toFields = (tire: Partial<Tire> | TirePrefill = {}): TireFields => ({
  make: tire.make ?? '',
  model: tire.model ?? '',
  compound: tire.compound ?? '',
  size: tire.size ?? '',
  dot: ('dot' in tire && tire.dot) || '',
  type: known(tireTypes, tire.type) ?? '',
  orientation: known(tireOrientations, tire.orientation) ?? '',
  status: ('status' in tire && tire.status) || 'New',
  distance: '0',
  laps: '0',
  quantity: '1',
  purchasePrice: 'purchasePrice' in tire ? decimalText(tire.purchasePrice) : '',
})

/**
 * A null from readDecimal counts as 0, so callers get a number and need no null check.
 */
const figure = (text: string) => readDecimal(withoutGrouping(text)) ?? 0

export type TireFormDraft = TireDraft & TireUsage & { quantity: number }

/** `currency` is the currency of a new price; an unchanged price keeps its own. */
export function toDraft(
  fields: TireFields,
  distanceUnit: UserSettings['distanceUnit'],
  currency: string,
): TireFormDraft {
  // An unrecognised status becomes "New", which also sets the usage to 0 below.
  const status = known(tireStatuses, fields.status) ?? 'New'
  const isNew = status === 'New'
  // Usage is sent in kilometres, and as 0 for a new tire whatever the texts say. A price of 0
  // becomes null, meaning no price.
  return {
    make: fields.make,
    model: fields.model,
    compound: fields.compound || null,
    size: fields.size || null,
    dot: fields.dot || null,
    type: known(tireTypes, fields.type),
    orientation: known(tireOrientations, fields.orientation),
    status,
    laps: isNew ? 0 : figure(fields.laps),
    distance: isNew ? 0 : convertDistance(figure(fields.distance), distanceUnit, 'km'),
    quantity: figure(fields.quantity),
    purchasePrice: figure(fields.purchasePrice) || null,
    currency,
  }
}

type Messages = Record<
  | 'make'
  | 'model'
  | 'distance'
  | 'wholeLaps'
  | 'laps'
  | 'wholeQuantity'
  | 'quantity'
  | 'mostQuantity'
  | 'price',
  string
>

export function tireSchema(messages: Messages) {
  const text = z.string()
  // The minimum itself is accepted: with 0, "0" passes and "-1" fails.
  const least = (minimum: number, message: string) =>
    text.refine((typed) => figure(typed) >= minimum, { error: message })
  // `abort` stops the later checks, so "-1.5" laps reports only that laps must be whole, not the
  // range as well.
  const whole = (message: string) =>
    text.refine((typed) => Number.isInteger(figure(typed)), { error: message, abort: true })
  // Trimming comes before the length check, so a make of only spaces is refused. Type, orientation
  // and status accept any text here because toDraft maps unknown words itself.
  return z.object({
    make: text.trim().min(1, messages.make),
    model: text.trim().min(1, messages.model),
    compound: text.trim(),
    size: text.trim(),
    dot: text.trim(),
    type: text,
    orientation: text,
    status: text,
    distance: least(0, messages.distance),
    laps: whole(messages.wholeLaps).refine((typed) => figure(typed) >= 0, messages.laps),
    quantity: whole(messages.wholeQuantity)
      .refine((typed) => figure(typed) >= 1, messages.quantity)
      .refine((typed) => figure(typed) <= mostNewTires, messages.mostQuantity),
    purchasePrice: least(0, messages.price),
  })
}
