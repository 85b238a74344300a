/** How long parts lasted that are no longer on the motorcycle, and how far it has run since some work. */

import type { SparePartUsage } from '@/contract/maintenance'
import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { sumOf } from './rideSums'
import { type Answering, type Asked, saidIn } from './answerParts'
import { asksEngineHours, engineHours } from './bikeSheet'
import type { Formatter } from '../formatter'
import { doneOn } from './costs'
import { namesOfParts } from './partNames'
import { bikeName, jobNames } from './recordNames'
import { motorcycleTexts } from './motorcycleTexts'
import { fittingsOf, isAtEnd, isOfKinds, jobsMeant, partKindsIn } from './partAnswers'
import { dateRangeText } from '../questions/scope'
import { anyOf } from '../questions/askingHow'
import { nuancesIn, type Topic, topicsIn } from '../questions/topics'
import { timeMeant, workIn } from './workThen'
import { daysAfter } from './workAfter'
import type { RiderRecords } from '../riderRecords'

/**
 * Templates for the answers below, filled by say(). A name in braces must match a key passed with
 * the text, and a form such as {sessions:session} pairs a number with the word counted. The four
 * languages of an entry carry the same placeholders, so renaming one means changing all four and
 * the caller. The filled lapsSince text is itself put into since as {amount}. With satisfies, each
 * entry is checked as Texts while the exact keys stay known, so a mistyped texts.key fails to
 * compile.
 */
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
  since: {
    en: '{bike}: {amount} since {day} ({job}, {days:day} ago).',
    pl: '{bike}: {amount} od {day} ({job}, {days:day} temu).',
    de: '{bike}: {amount} seit dem {day} ({job}, {days:day} her).',
    es: '{bike}: {amount} desde el {day} ({job}, hace {days:day}).',
  },
  asItCame: {
    en: '{bike}, {parts}: no change is recorded; {odometer} on the clock.',
    pl: '{bike}, {parts}: nie zapisano wymiany; {odometer} na liczniku.',
    de: '{bike}, {parts}: Kein Wechsel ist eingetragen; {odometer} auf dem Tacho.',
    es: '{bike}, {parts}: no hay ningún cambio anotado; {odometer} en el marcador.',
  },
  noEngineWork: {
    en: '{bike}: no such work on the engine is recorded, so nothing can be counted from it.',
    pl: '{bike}: takiej pracy przy silniku nie zapisano, więc nie ma od czego liczyć.',
    de: '{bike}: Eine solche Arbeit am Motor ist nicht eingetragen, also lässt sich nichts seitdem zählen.',
    es: '{bike}: no hay anotado ningún trabajo así en el motor, así que no se puede contar desde él.',
  },
  timesDone: {
    en: '{bike}, {part}: changed {count}× ({days}), {units} used.',
    pl: '{bike}, {part}: wymieniane {count}× ({days}), zużyto {units}.',
    de: '{bike}, {part}: {count}× gewechselt ({days}), {units} verbraucht.',
    es: '{bike}, {part}: {count}× ({days}), unidades usadas: {units}.',
  },
  timesWorked: {
    en: '{bike}, {part}: {count}× ({days}).',
    pl: '{bike}, {part}: {count}× ({days}).',
    de: '{bike}, {part}: {count}× ({days}).',
    es: '{bike}, {part}: {count}× ({days}).',
  },
  sinceThen: {
    en: '{bike}, {when}: {distance} since {day} ({job}).',
    pl: '{bike}, {when}: {distance} od {day} ({job}).',
    de: '{bike}, {when}: {distance} seit dem {day} ({job}).',
    es: '{bike}, {when}: {distance} desde el {day} ({job}).',
  },
  lapsSince: {
    en: '{laps:lap}, {distance}',
    pl: '{laps:lap}, {distance}',
    de: '{laps:lap}, {distance}',
    es: '{laps:lap}, {distance}',
  },
  riddenSince: {
    en: 'Ridden since then: {sessions:session}, {laps:lap}, {distance}',
    pl: 'Jazda od tego czasu: {sessions:session}, {laps:lap}, {distance}',
    de: 'Seitdem gefahren: {sessions:session}, {laps:lap}, {distance}',
    es: 'Rodado desde entonces: {sessions:session}, {laps:lap}, {distance}',
  },
  behind: {
    en: 'The first distance is by the odometer, and your rides add up to more: check its reading',
    pl: 'Pierwszy dystans jest z licznika, a jazd jest więcej: sprawdź wpisany stan licznika',
    de: 'Die erste Distanz ist vom Tacho, deine Fahrten ergeben mehr: Prüf den eingetragenen Stand',
    es: 'La primera distancia es del marcador y tus rodadas suman más: revisa la lectura anotada',
  },
  oil: { en: 'oil', pl: 'olej', de: 'Öl', es: 'aceite' },
  days: { en: '{count:day}', pl: '{count:day}', de: '{count:day}', es: '{count:day}' },
  weeks: { en: '{count:week}', pl: '{count:week}', de: '{count:week}', es: '{count:week}' },
} satisfies Record<string, Texts>

const dayMs = 86_400_000

/**
 * Dates without a time are parsed as UTC midnight, so two of them lie whole days apart. Rounding
 * absorbs an hour gained or lost at a clock change if a time is ever passed along. The result is
 * negative when to comes before from.
 */
const daysBetween = (from: string, to: string) =>
  Math.round((Date.parse(to) - Date.parse(from)) / dayMs)

/**
 * Picks the unit by length: 13 days are told as days, 14 as 2 weeks. Weeks are rounded to the
 * nearest, so 17 days (2.4) still give 2 weeks and 18 days (2.6) give 3.
 */
function timeBetween(from: string, to: string, { say }: Formatter) {
  const count = daysBetween(from, to)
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
  // The most exact source wins: a part named in the question, then the brakes in general, then oil
  // changes. Adding "brake pads" to the text lets fittingsOf find pads while the rider's other
  // words, such as front or rear, still count. If neither part, brakes nor oil is meant, the
  // filter lets nothing through and the list is empty.
  const changes = partKindsIn(text).length
    ? fittingsOf(records, id, text)
    : isBrakes
      ? fittingsOf(records, id, `${text} brake pads`) // of the brakes, these wear out
      : records
          .maintenanceOf(id)
          .filter(({ type }) => isOil && type === 'OIL_CHANGE')
          .map(({ date }) => ({ part: say(texts.oil), day: date }))
  // Cut to the day so that lifeBefore can compare days as plain strings. Two fittings of a part on
  // one day then count as equal, and neither passes for the end of the other's life.
  return changes.map(({ part, day }) => ({ part, day: day.slice(0, 10) }))
}

/**
 * Pairs each change with the next older one of the same part; the days between are one life. It
 * tells of the life that ended last, and falls back to the bare date of the latest change when
 * there is no such pair.
 */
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
  // The order of changes is kept, so this is the life that ended last, though not always that of
  // the part changed last. With part A changed on 10 May, and B on 1 May and 1 March, A has no
  // earlier change, so B is told: 61 days, or 9 weeks.
  const [life] = lives
  if (!life) return { head: say(texts.notKnown, { bike, part: latest.part, to: day(latest.day) }) }
  const { part, from, to } = life
  // The day of fitting counts and the day of removal does not, so rides on a day of change go to
  // the new part and two lives in a row never share a ride.
  const ridden = records
    .sessions()
    .filter((one) => one.motorcycleId === id && one.day >= from && one.day < to)
  const sum = sumOf(ridden, formatter)
  const time = timeBetween(from, to, formatter)
  // Without rides in that time the fact is false instead of a line full of zeros.
  return {
    head: say(texts.lasted, { bike, part, time, from: day(from), to: day(to) }),
    facts: [ridden.length > 0 && say(texts.ridden, { ...sum, sessions: sum.count })],
  }
}

/** Whether a question looks back, as in "how long did the old pads last?" */
const looksBack =
  /\b(did|lasted|old|previous|were|had|(the|my) last|alte[nrs]?|letzte[nrs]?|vorige\w*|vorherige\w*|davor|gehalten|hielt\w*|geschafft|stare|stary|starego|poprzedni\w*|ostatni\w*|\w{3,}(al|aly|il|ily|yl|yly)|viej\w*|anterior\w*|ultim[ao]s?|\w+(aron|ieron)|duro|aguanto|hizo)\b/
/**
 * Overrules looksBack: "how long will my old pads last?" has a word of each, and is about the
 * future. Both patterns are written without accents because they are tested on plain(text).
 */
const looksAhead =
  /\b(will|gonna|going to|still|left|noch|jeszcze|todavia|aun|quedan?|\w+(aran|ara))\b/

/**
 * How long the parts lasted that were fitted before the present ones. That says nothing about how
 * worn these are, so whoever asks how long they will last is told to look at them.
 */
export const partLife: Answering = async (records, formatter, asked) => {
  // Needed on both paths below: as the whole answer, or as facts beneath the advice to look at the
  // parts.
  const told = await lifeBefore(records, formatter, asked)
  const { text, id } = asked
  const isWearing = partKindsIn(text).length > 0 || saidIn(asked).has('brakes')
  // Oil alone is not a wearing part here, so its history is the answer however the question is
  // put. For parts and brakes the history stands alone only if the question looks back and has no
  // word of the future.
  if (!isWearing || (looksBack.test(plain(text)) && !looksAhead.test(plain(text)))) return told
  const bike = bikeName(records.motorcycle(id))
  return {
    head: formatter.say(motorcycleTexts.noWear, { bike }),
    facts: [told.head, ...(told.facts ?? [])],
  }
}

/** Work on the engine that has no kind of its own: only what was written down of a job tells of it. */
const engineWork = [
  anyOf([
    '(re ?build|rebuilt|overhaul\\w*|refresh\\w*|top end|bottom end)',
    '(\\w*uberhol\\w*|motorrevision|revision (des|vom) motors?|revidiert|neu aufgebaut|neuaufbau)',
    '(remont\\w*|kapital\\w*)',
    '(reconstru\\w*|rectific\\w*|rehic\\w*|reparacion del motor)',
  ]),
  anyOf(['valves?|shims?', 'ventil\\w*', 'zawor\\w*|luz\\w* zaworow\\w*', 'valvulas?|taques']),
]

/** "Since the last rebuild", "since the valve check" */
const engineWorkIn = (text: string) => engineWork.find((way) => way.test(plain(text)))

/** Whether a job changed only the pads of the other end: at the rear, it tells nothing of how old they are. */
function isOfOtherEnd(uses: SparePartUsage[], text: string) {
  const kinds = partKindsIn(text)
  const alike = uses.filter(({ sparePart }) => kinds.length && isOfKinds(sparePart.name, kinds))
  // A job without a part of the kind asked about is not ruled out here, and neither is one that
  // did both ends. Asked about the rear, a job with front pads alone gives true; front and rear
  // pads together give false. If the question names no part, alike is empty and the result is
  // false.
  return alike.length > 0 && !alike.some(({ sparePart }) => isAtEnd(sparePart.name, topicsIn(text)))
}

/** The latest fitting of the part that a question names, otherwise the latest job of its kind. */
function workMeant(
  records: RiderRecords,
  { id, text, until }: { id: string; text: string; until: string },
  { say }: Formatter,
) {
  // Takes the first hit, so it relies on fittingsOf giving the latest first. The cut matters on
  // the last day itself: "2024-05-01T10:00" sorts after "2024-05-01" and would be dropped without
  // it.
  const fitting = partKindsIn(text).length
    ? fittingsOf(records, id, text).find((one) => one.day.slice(0, 10) <= until)
    : undefined
  if (fitting) return { name: fitting.part, work: fitting.work }
  const types = jobsMeant(topicsIn(text))
  const written = engineWorkIn(text)
  // Engine work is looked up by its wording, before any job type. One pattern holds many synonyms,
  // so a question about the "rebuild" also finds a job noted as "top end". Next come the job types
  // meant. If neither is given, the latest job will do, unless a part was named: then an unrelated
  // job must not stand in for it.
  const work = records
    .maintenanceOf(id)
    .filter(({ date }) => date <= until)
    .filter(({ sparePartUsages }) => !isOfOtherEnd(sparePartUsages, text))
    .find(({ type, description, notes }) =>
      written
        ? written.test(plain([description, notes].join(' ')))
        : types.length
          ? types.includes(type)
          : !partKindsIn(text).length,
    )
  return work && { name: say(jobNames[work.type]), work }
}

/** How far and how long the motorcycle has run since the work that a question names. */
export const workSince: Answering = async (records, formatter, asked) => {
  const { id, text, scope } = asked
  const { say, day, distance } = formatter
  const motorcycle = records.motorcycle(id)
  const bike = bikeName(motorcycle)
  // "how many km were on them then?"
  const isThen = scope?.nuances.has('thatDay') || scope?.nuances.has('backThere')
  const then = scope && isThen ? timeMeant(scope) : undefined
  // Work done after the time asked about must not be found, so the search ends there, or today if
  // no such time is meant.
  const until = then?.to ?? records.today
  const meant = workMeant(records, { id, text, until }, formatter)
  // Has to come before the general fallbacks, which would speak of parts or of missing work
  // without saying that it was the engine.
  if (!meant && engineWorkIn(text)) return { head: say(texts.noEngineWork, { bike }) }
  if (!meant) {
    const kinds = partKindsIn(text)
    const parts = namesOfParts(kinds, formatter)
    // new pads at the front tell nothing of those at the rear
    const isChanged = records.partsUsed(id).some((one) => isOfKinds(one.sparePart.name, kinds))
    // With no change on record, the part is as old as the motorcycle and the whole odometer
    // reading is its distance. That fails for an earlier day, as the reading is not of that day,
    // and also if any part of the kind was used, even at the other end.
    if (parts && motorcycle.odometer && !then && !isChanged)
      return {
        head: say(texts.asItCame, { bike, parts, odometer: distance(motorcycle.odometer) }),
        isOfAll: true,
      }
    const isAny = !partKindsIn(text).length && !jobsMeant(topicsIn(text)).length
    return { head: say(isAny ? motorcycleTexts.noWork : motorcycleTexts.noSuchWork, { bike }) }
  }
  const { name, work } = meant
  const from = work.date.slice(0, 10)
  // Both ends count, so a ride on the day of the work is included, unlike the last day in
  // lifeBefore.
  const ridden = sumOf(
    records.rides().filter((one) => one.motorcycleId === id && one.day >= from && one.day <= until),
    formatter,
  )
  // For an earlier day only the recorded rides can be added up, since the motorcycle's odometer
  // reading does not belong to that day.
  if (then)
    return {
      head: say(texts.sinceThen, {
        bike,
        when: dateRangeText(then, formatter),
        distance: ridden.distance,
        day: day(from),
        job: name,
      }),
    }
  // Negative means that the odometer can't be used. Work at 12,000 km and 12,850 now give 850.
  // Work without a reading gives -1, and a current reading that is missing or below that of the
  // work also ends below zero; the rides then supply the distance.
  const km = work.odometer ? (motorcycle.odometer ?? 0) - work.odometer : -1
  const known = { ...ridden, sessions: ridden.count }
  // Laps are told if asked for, then the odometer distance, then that of the rides. The hint about
  // the reading allows 1 km for rounding: at 850 km by odometer, rides of 870 km bring it up and
  // 850.6 km do not.
  const told = {
    head: say(texts.since, {
      bike,
      amount: saidIn(asked).has('lap')
        ? say(texts.lapsSince, known)
        : km >= 0
          ? distance(km)
          : ridden.distance,
      day: day(from),
      job: name,
      days: daysBetween(from, records.today),
    }),
    facts: [
      say(texts.riddenSince, known),
      km >= 0 && !saidIn(asked).has('lap') && ridden.metres / 1000 > km + 1 && say(texts.behind),
      say(motorcycleTexts.lastJob, { job: name, day: doneOn(records, work, formatter) }),
    ],
  }
  if (!asksEngineHours(text)) return told
  const hours = await engineHours(records, formatter, { id, from })
  // The hours become the head, and the distance moves down to the facts.
  return { ...hours, facts: [...(hours.facts ?? []), told.head, ...told.facts] }
}

/** All changes of the part that a question names, otherwise all jobs of its kind. */
function timesOf(records: RiderRecords, { id, text, scope }: Asked, { say }: Formatter) {
  const past = scope?.past
  const fittings = partKindsIn(text).length ? fittingsOf(records, id, text) : []
  const types = jobsMeant(topicsIn(text))
  const jobs = records.maintenanceOf(id).filter(({ type }) => types.includes(type))
  // Keeps the fittings that share the name of the newest one, so differently named parts are not
  // added together. Jobs have no number of units and get 0, which later selects the text without
  // units.
  const done = fittings.length
    ? fittings
        .filter(({ part }) => part === fittings[0]!.part)
        .map(({ part, day, quantity }) => ({ name: part, day, quantity }))
    : jobs.map(({ type, date }) => ({ name: say(jobNames[type]), day: date, quantity: 0 }))
  const isMeant = ({ day }: { day: string }) =>
    !past || (day >= past.from && day.slice(0, 10) <= past.to)
  // The name is taken before the period is applied. A part changed only in other years thus gives
  // a name and no times, which is told as 0× with a dash for the days, not passed on as unknown.
  return { name: done[0]?.name, times: done.filter(isMeant) }
}

/** "How often has it been changed?" asks for no interval. */
const wasDone =
  /\b(been|already|so far|wurde|schon|bisher|byl[aoy]?|juz|dotad|ya|se ha|he cambiado)\b/

const ofDistance: Topic[] = ['km', 'lap', 'long', 'far', 'count', 'howMuch', 'odometer']

/** Wraps an answer about the latest work: "how many times this year?" and "how far since?" ask for more. */
export const orTimesDone =
  (answer: Answering): Answering =>
  (records, formatter, asked) => {
    const { say, day, list } = formatter
    const said = saidIn(asked)
    const nuances = nuancesIn(asked.text)
    const isSince = said.has('since') || said.has('pause')
    // "all the work since May"
    const isOfTime = !!asked.scope?.past && said.has('since')
    // "anything done on it since Brno?", but not "how many km since then?"
    const since = isSince && !ofDistance.some((topic) => said.has(topic))
    const days = since ? daysAfter(records, asked) : undefined
    if (days) return workIn(records, formatter, asked, days)
    // Reached when daysAfter gave no days or a distance was asked for. A question with a period,
    // with "when" or with "how many times" goes on to the checks below.
    if (isSince && !isOfTime && !said.has('when') && !nuances.has('timesDone'))
      return workSince(records, formatter, asked)
    // "How often should it be changed?" is about an interval and is left to the wrapped answer. A
    // past period or a word such as "already" turns it into a count of what was done.
    const isInterval =
      nuances.has('interval') && !asked.scope?.past && !wasDone.test(plain(asked.text))
    if (!nuances.has('timesDone') || isInterval) return answer(records, formatter, asked)
    const { name, times } = timesOf(records, asked, formatter)
    if (!name) return answer(records, formatter, asked)
    const units = times.reduce((sum, { quantity }) => sum + quantity, 0)
    return {
      head: say(units ? texts.timesDone : texts.timesWorked, {
        bike: bikeName(records.motorcycle(asked.id)),
        part: name,
        count: times.length,
        days: list(times.map((one) => day(one.day))) || '–',
        units,
      }),
    }
  }
