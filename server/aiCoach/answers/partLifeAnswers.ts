/** How long parts lasted that are no longer on the motorcycle. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { sumOf } from './amountAnswers'
import { type Answering, saidIn } from './answerParts'
import type { Formatter } from '../formatter'
import { bikeName } from './motorcycleAnswers'
import { motorcycleTexts } from './motorcycleTexts'
import { fittingsOf, partKindsIn } from './partAnswers'
import type { RiderRecords } from '../riderRecords'

const texts = {
  lasted: {
    en: '{bike}, {part}: the last ones lasted {time}, from {from} to {to}.',
    pl: '{bike}, {part}: poprzednio wytrzymało to {time}, od {from} do {to}.',
    de: '{bike}, {part}: zuletzt {time} gehalten, vom {from} bis {to}.',
    es: '{bike}, {part}: lo anterior duró {time}, del {from} al {to}.',
  },
  notKnown: {
    en: '{bike}, {part}: changed on {to}, but the change before that is not recorded.',
    pl: '{bike}, {part}: wymiana {to}, ale wcześniejszej nie zapisano.',
    de: '{bike}, {part}: gewechselt am {to}, aber der Wechsel davor ist nicht eingetragen.',
    es: '{bike}, {part}: cambio el {to}, pero el anterior no está anotado.',
  },
  ridden: {
    en: 'Ridden in that time: {sessions:session}, {laps:lap}, {distance}',
    pl: 'Jazda w tym czasie: {sessions:session}, {laps:lap}, {distance}',
    de: 'In der Zeit gefahren: {sessions:session}, {laps:lap}, {distance}',
    es: 'Rodado en ese tiempo: {sessions:session}, {laps:lap}, {distance}',
  },
  oil: { en: 'oil', pl: 'olej', de: 'Öl', es: 'aceite' },
  days: { en: '{count:day}', pl: '{count:day}', de: '{count:day}', es: '{count:day}' },
  weeks: { en: '{count:week}', pl: '{count:week}', de: '{count:week}', es: '{count:week}' },
} satisfies Record<string, Texts>

const dayMs = 86_400_000

function timeBetween(from: string, to: string, { say }: Formatter) {
  const count = Math.round((Date.parse(to) - Date.parse(from)) / dayMs)
  return count < 14
    ? say(texts.days, { count })
    : say(texts.weeks, { count: Math.round(count / 7) })
}

/** When the parts that a question names were changed, the latest first. */
function changesOf(
  records: RiderRecords,
  id: string,
  { text, isOil, isBrakes }: { text: string; isOil: boolean; isBrakes: boolean },
  { say }: Formatter,
) {
  const changes = partKindsIn(text).length
    ? fittingsOf(records, id, text)
    : isBrakes
      ? fittingsOf(records, id, `${text} brake pads`) // of the brakes, these wear out
      : records
          .maintenanceOf(id)
          .filter(({ type }) => isOil && type === 'OIL_CHANGE')
          .map(({ date }) => ({ part: say(texts.oil), day: date }))
  return changes.map(({ part, day }) => ({ part, day: day.slice(0, 10) }))
}

const lifeBefore: Answering = (records, formatter, asked) => {
  const { id, text } = asked
  const { say, day } = formatter
  const said = saidIn(asked)
  const bike = bikeName(records.motorcycle(id))
  const named = {
    text,
    isOil: said.has('oil') || said.has('oilChange'),
    isBrakes: said.has('brakes'),
  }
  const changes = changesOf(records, id, named, formatter)
  const [latest] = changes
  if (!latest) return { head: say(motorcycleTexts.noSuchWork, { bike }) }
  const lives = changes.flatMap(({ part, day: to }, at) => {
    const before = changes.slice(at + 1).find((one) => one.part === part && one.day < to)
    return before ? { part, from: before.day, to } : []
  })
  const [life] = lives
  if (!life) return { head: say(texts.notKnown, { bike, part: latest.part, to: day(latest.day) }) }
  const { part, from, to } = life
  const ridden = records
    .sessions()
    .filter((one) => one.motorcycleId === id && one.day >= from && one.day < to)
  const time = timeBetween(from, to, formatter)
  return {
    head: say(texts.lasted, { bike, part, time, from: day(from), to: day(to) }),
    facts: [ridden.length > 0 && say(texts.ridden, sumOf(ridden, formatter))],
  }
}

/** Whether a question looks back, as in "how long did the old pads last?" */
const looksBack =
  /\b(did|lasted|old|previous|were|had|(the|my) last|alte[nrs]?|letzte[nrs]?|vorige\w*|vorherige\w*|davor|gehalten|hielt\w*|geschafft|stare|stary|starego|poprzedni\w*|ostatni\w*|\w{3,}(al|aly|il|ily|yl|yly)|viej\w*|anterior\w*|ultim[ao]s?|\w+(aron|ieron)|duro|aguanto|hizo)\b/
const looksAhead =
  /\b(will|gonna|going to|still|left|noch|jeszcze|todavia|aun|quedan?|\w+(aran|ara))\b/

/**
 * How long the parts lasted that were fitted before the present ones. That says nothing about how
 * worn these are, so whoever asks how long they will last is told to look at them.
 */
export const partLife: Answering = async (records, formatter, asked) => {
  const told = await lifeBefore(records, formatter, asked)
  const { text, id } = asked
  const isWearing = partKindsIn(text).length > 0 || saidIn(asked).has('brakes')
  if (!isWearing || (looksBack.test(plain(text)) && !looksAhead.test(plain(text)))) return told
  const bike = bikeName(records.motorcycle(id))
  return {
    head: formatter.say(motorcycleTexts.noWear, { bike }),
    facts: [told.head, ...(told.facts ?? [])],
  }
}
