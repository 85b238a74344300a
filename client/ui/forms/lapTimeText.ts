/** The three fields of a lap time as they were typed. `milliseconds` holds the digits after the point. */
export type LapTimeFields = { minutes: string; seconds: string; milliseconds: string }

const maxDigits = { minutes: 2, seconds: 2, milliseconds: 3 }

/** Splits a text like "1:23.456"; one that reads otherwise leaves all three empty. */
export function readLapTime(text = ''): LapTimeFields {
  const parts = /^(\d+):(\d{1,2})\.(\d{1,3})$/.exec(text) ?? /^()(\d{1,2})\.(\d{1,3})$/.exec(text)
  const [, minutes = '', seconds = '', milliseconds = ''] = parts ?? []
  return { minutes, seconds, milliseconds }
}

/** The fields as one text. Minutes alone make no lap time. */
export function writeLapTime({ minutes, seconds, milliseconds }: LapTimeFields) {
  if (!seconds && !milliseconds) return ''
  return `${minutes || '0'}:${seconds.padStart(2, '0')}.${milliseconds.padEnd(3, '0')}`
}

/** What a field keeps of what was typed into it. */
export function cleanDigits(field: keyof LapTimeFields, typed: string) {
  const digits = typed.replace(/\D/g, '').slice(0, maxDigits[field])
  return field === 'seconds' && Number(digits) > 59 ? '59' : digits
}

const order = ['minutes', 'seconds', 'milliseconds'] as const

/**
 * What the fields hold once `text` stands in one of them, and where typing goes on. A phone's keypad has a
 * point: "1.44.871", typed or pasted into the minutes, fills all three.
 */
export function typeInto(field: keyof LapTimeFields, text: string, before: LapTimeFields) {
  const following = order.slice(order.indexOf(field))
  const parts = following.length > 1 ? text.split(/[:.,'’\s]/, following.length) : [text]
  const fields = { ...before, [field]: '' }
  for (const [place, part] of parts.entries())
    if (part) fields[following[place]!] = cleanDigits(following[place]!, part)
  return { fields, goesOnIn: following[parts.length - 1]! }
}
