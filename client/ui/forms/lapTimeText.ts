/** The text in the three fields of a lap time. `milliseconds` holds the digits after the point. */
export type LapTimeFields = { minutes: string; seconds: string; milliseconds: string }

const maxDigits = { minutes: 2, seconds: 2, milliseconds: 3 }

/** Splits a text like "1:23.456". For other formats all three are empty. */
export function readLapTime(text = ''): LapTimeFields {
  const parts = /^(\d+):(\d{1,2})\.(\d{1,3})$/.exec(text) ?? /^()(\d{1,2})\.(\d{1,3})$/.exec(text)
  const [, minutes = '', seconds = '', milliseconds = ''] = parts ?? []
  return { minutes, seconds, milliseconds }
}

/** The fields as one text; empty if only minutes are filled in. */
export function writeLapTime({ minutes, seconds, milliseconds }: LapTimeFields) {
  if (!seconds && !milliseconds) return ''
  return `${minutes || '0'}:${seconds.padStart(2, '0')}.${milliseconds.padEnd(3, '0')}`
}

/** Limits the input to the digits that a field accepts. */
export function cleanDigits(field: keyof LapTimeFields, typed: string) {
  const digits = typed.replace(/\D/g, '').slice(0, maxDigits[field])
  return field === 'seconds' && Number(digits) > 59 ? '59' : digits
}

const order = ['minutes', 'seconds', 'milliseconds'] as const

/**
 * The fields after `text` was entered into one of them, and the field that gets the focus next. Separators
 * lead to the next field: "1.44.871", typed on a phone's keypad or pasted into the minutes, fills all three.
 */
export function typeInto(field: keyof LapTimeFields, text: string, before: LapTimeFields) {
  const fieldsFromHere = order.slice(order.indexOf(field))
  const parts = fieldsFromHere.length > 1 ? text.split(/[:.,'’\s]/, fieldsFromHere.length) : [text]
  const fields = { ...before, [field]: '' }
  for (const [index, part] of parts.entries())
    if (part) fields[fieldsFromHere[index]!] = cleanDigits(fieldsFromHere[index]!, part)
  return { fields, nextField: fieldsFromHere[parts.length - 1]! }
}
