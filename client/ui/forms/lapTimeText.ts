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
