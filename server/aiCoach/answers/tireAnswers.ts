/*
 * Answers questions about a tire from its record and the rides on it: laps and distance, price,
 * the air temperatures it went best at, how it compares with others and when it was ridden. Each
 * answer looks up the tire by id, gathers its rides and returns a head with facts, and in two
 * cases a table. The lap count of the tire is the total, and the rides may explain only a part of
 * it, so several functions weigh one against the other. Sentences begin with the tire's name,
 * hence withoutName wherever a second one is joined on.
 */
import type { Session } from '@/contract/sessions'
import type { Tire } from '@/contract/tires'
import { riddenSince } from './riddenSince'
import type { RiderRecords } from '../riderRecords'
import { bandOf, clearest, closest, isTimed, lagOf, mean } from './sessionFigures'
import { plainly, type Formatter } from '../formatter'
import { tireTexts as texts } from './tireTexts'
import { nuancesIn } from '../questions/topics'
import { type Answering, saidIn, sessionText, words } from './answerParts'
import { asSession } from './asSession'
import {
  alike,
  catalogued,
  ridesOn,
  sessionsOn,
  tireName,
  tireOf,
  withoutName,
} from './tireRecords'
import { tireState } from './tireLife'

/** Why a tire has more laps than the sessions on it. */
export function lapsElsewhere({ laps }: Tire, sessions: Session[], { say }: Formatter) {
  // With 120 laps on the tire and 85 in the sessions, `others` is 35. If the sessions hold no laps
  // at all, the shorter text is used. When they account for everything the result is false, so
  // callers put it into a list that may hold false.
  const inSessions = sessions.reduce((sum, { numberOfLaps }) => sum + numberOfLaps, 0)
  if (laps > 0 && !inSessions) return say(texts.allElsewhere)
  return (
    laps > inSessions &&
    say(texts.elsewhere, { laps, inSessions, others: laps - inSessions, count: sessions.length })
  )
}

export function priceOf(tire: Tire, { say, money }: Formatter) {
  const { purchasePrice: price, currency } = tire
  // Only null means that no price is recorded; 0 is told as a price here, unlike in the two
  // functions below.
  return price === null
    ? say(texts.noPrice, { tire: tireName(tire) })
    : say(texts.price, { tire: tireName(tire), price: money(price, currency) })
}

/** "What did a lap on it cost me?" */
export function pricePerLap(tire: Tire, { say, money }: Formatter) {
  const { purchasePrice: price, currency, laps } = tire
  // Rounded to hundredths: 300 over 140 laps is 214.29 hundredths, so 214, told as 2.14.
  const amount = money(Math.round((100 * (price ?? 0)) / laps) / 100, currency)
  // A missing price, a price of 0 or a tire without laps gives no sentence; callers must expect
  // undefined.
  return price && laps ? say(texts.perLap, { tire: tireName(tire), amount }) : undefined
}

export function pricePerKm(tire: Tire, { say, money }: Formatter) {
  const { purchasePrice: price, currency, distance } = tire
  // Rounded like the price per lap: 300 over a distance of 420 gives 0.71. The next line drops the
  // amount if either the price or the distance is 0.
  const amount = money(Math.round((100 * (price ?? 0)) / distance) / 100, currency)
  return price && distance ? say(texts.perKm, { tire: tireName(tire), amount }) : undefined
}

export const usageOf = (tire: Tire, { say, distance }: Formatter) =>
  say(texts.usage, {
    tire: tireName(tire),
    laps: tire.laps,
    distance: distance(tire.distance),
  })

/** All rides on a tire; undefined if it has laps that belong to none, because then nobody can count them. */
export function ridesCounted(records: RiderRecords, { id, laps }: Tire) {
  const rides = ridesOn(records, id)
  // An empty array and undefined mean different things: a new tire without laps has no rides, and
  // that is known, while undefined says the number can't be told. Test for undefined and not for
  // length.
  return rides.reduce((sum, { numberOfLaps }) => sum + numberOfLaps, 0) < laps ? undefined : rides
}

/** The laps and distance of a tire, including its usage before it was entered. */
export const tireUsage: Answering = (records, formatter, { id, text, scope }) => {
  const { say } = formatter
  const tire = tireOf(records, id)
  const { usual, sessions } = tireState(records, tire)
  const usage = usageOf(tire, formatter)
  const said = saidIn({ id, text, scope, corners: [] })
  const isPriced = said.has('fee') || said.has('priced') || said.has('spent')
  // Nuances already found for the question go first; the text is searched only if the scope brings
  // none.
  const isOfHeat = (scope?.nuances ?? nuancesIn(text)).has('heatCycles')
  const rides = ridesCounted(records, tire)
  const known = { tire: tireName(tire), laps: tire.laps, rides: rides?.length ?? 0 }
  // Heat cycles go before the price, and the price before plain usage. The usage is always told
  // once: in the head, or as the first fact when the head speaks of heat cycles without giving the
  // laps.
  return {
    head: isOfHeat
      ? [
          say(rides ? texts.noHeatCycles : texts.noHeatCyclesOrRides, known),
          // "how many heat cycles or laps?"
          rides && said.has('lap') && withoutName(usage, tire),
        ]
          .filter(Boolean)
          .join(' ')
      : isPriced
        ? `${usage} ${withoutName(priceOf(tire, formatter), tire)}`
        : usage,
    facts: [
      isOfHeat && !(rides && said.has('lap')) && usage,
      lapsElsewhere(tire, sessions, formatter),
      usual !== undefined && say(texts.usual, { usual }),
    ],
  }
}

export const compoundConditions: Answering = (records, formatter, { id }) => {
  const { say, list, percent, temperature, temperatures } = formatter
  const tire = tireOf(records, id)
  const name = tireName(tire)
  // Rides on all tires alike are pooled, because one tire seldom has enough of them in each range
  // of temperature.
  const ids = new Set(ridesOn(records, ...alike(records, tire)).map((ride) => ride.id))
  // All rides are handed over, and those on other tires get no band, so they form no group of
  // their own.
  const bands = closest(records.rides(), (session) =>
    ids.has(session.id) ? bandOf(session) : undefined,
  )
  // A tire that isn't catalogued gives an empty object, and the sentence on the asphalt needs both
  // ends of the range. The test is for undefined, so a bound of 0 degrees counts.
  const { trackTemperatureMin: from, trackTemperatureMax: to } = catalogued(tire) ?? {}
  const asphalt =
    from !== undefined &&
    to !== undefined &&
    say(texts.asphalt, { from: temperature(from), to: temperature(to) })
  const band = clearest(bands)
  // Includes rides on the tires alike. An air temperature of 0 is a reading; only null is none.
  const known = records
    .rides()
    .filter((session) => ids.has(session.id) && session.airTemperature !== null)
  // Here only the rides on this very tire, so that the sessions listed below aren't those of
  // another one.
  const onThis = new Set(ridesOn(records, id).map((ride) => ride.id))
  const others = alike(records, tire).filter((one) => one !== id && ridesOn(records, one).length)
  const withAlike =
    others.length > 0 &&
    say(texts.withAlike, { tires: list(others.map((one) => tireOf(records, one).uniqueID)) })
  // Must come before the next test: both lack a clear band, but here temperatures were entered and
  // just don't suffice, whereas there none were. At most four sessions are listed, and one that
  // isn't timed is named by its track alone.
  if (!band && known.length)
    return {
      head: say(texts.fewSessions, { tire: name }),
      facts: [
        ...known
          .filter((session) => onThis.has(session.id))
          .slice(0, 4)
          .map((session) =>
            plainly(
              [session.track.name, isTimed(session) && sessionText(session, formatter)]
                .filter(Boolean)
                .join(': '),
            ),
          ),
        asphalt,
      ],
      next: say(texts.enterAir, { tire: name }),
    }
  if (!band)
    return {
      head: say(texts.noAir, { tire: name, laps: tire.laps }),
      facts: [asphalt],
      next: say(texts.enterAir, { tire: name }),
    }
  const air = temperatures(band.key)
  return {
    head: say(texts.air, { tire: name, air }),
    facts: [withAlike, asphalt],
    rows: [
      [words.air, words.behind, words.rides].map((word) => say(word)),
      ...bands.map(({ key, lag, sessions }) => [
        temperatures(key),
        percent(lag, 1),
        String(sessions.length),
      ]),
    ],
    next: say(texts.useAt, { air }),
  }
}

export const compareTires: Answering = (records, formatter, asked) => {
  const { id } = asked
  const { say, number, percent } = formatter
  const tire = tireOf(records, id)
  // Up to five tires for the same wheel that are still in use. The tire asked about isn't put
  // through this filter, so it is compared even if it is retired or archived.
  const others = records
    .tires()
    .filter((other) => other.orientation === tire.orientation && !other.isArchived)
    .filter((other) => other.id !== id && other.status !== 'Retired')
    .slice(0, 5)
  const lags = lagOf(records.rides())
  // The tire asked about stays first, which isRidden relies on. A tire whose rides have no lag
  // gets undefined and not 0, since 0 would rank it as the quickest.
  const tires = [tire, ...others].map((one) => {
    const sessions = ridesOn(records, one.id)
    const own = sessions.flatMap((session) => lags.get(session.id) ?? [])
    return { one, sessions, lag: own.length ? mean(own) : undefined }
  })
  // rain tires can't replace slicks
  const rivals = tires.filter(({ one }) => one.type === tire.type)
  // reduce has no starting value and would throw on an empty list, but the tire asked about is
  // always among its own type. On equal laps the earlier one stays, so this tire wins a tie.
  const freshest = rivals.reduce((few, other) => (other.one.laps < few.one.laps ? other : few))
  // The smallest lag is the quickest. Tires without a lag are left out, and it takes two with one
  // before `best` can be told.
  const [first, second] = rivals
    .flatMap(({ one, lag }) => (lag === undefined ? [] : [{ one, lag }]))
    .toSorted((one, other) => one.lag - other.lag)
  const name = tireName(tire)
  const isRidden = tires[0]!.sessions.length > 0
  // Without rides, laps on the tire decide the wording: it was used but never timed, or never
  // ridden.
  const unridden =
    !isRidden && say(tire.laps ? texts.neverTimed : texts.neverRidden, { tire: name })
  const best =
    first &&
    second &&
    say(texts.quickest, { tire: tireName(first.one), other: tireName(second.one) })
  // "on which tire was I quickest?" isn't about this one
  const isOfAll = !!best && saidIn(asked).has('which')
  // With no other tire, that is all the head says. If the question was which tire is quickest, the
  // result stands alone and the remark on this one becomes a fact; otherwise the remark comes
  // first, and a neutral sentence fills in when there is neither. In the table, a tire with rides
  // but no lag is marked as having too few, one without rides gets a dash. The table may show
  // other types, but the advice counts only rivals of the same type.
  return {
    head: !others.length
      ? say(texts.alone, { tire: name })
      : isOfAll
        ? best
        : [unridden, best].filter(Boolean).join(' ') || say(texts.compared, { tire: name }),
    facts: [isOfAll && unridden],
    rows: [
      [words.tire, words.laps, words.behind].map((word) => say(word)),
      ...tires.map(({ one, sessions, lag }) => [
        plainly(tireName(one)),
        number(one.laps),
        lag === undefined ? (sessions.length ? say(words.tooFew) : '–') : percent(lag, 1),
      ]),
    ],
    next: say(rivals.length > 1 ? texts.freshest : texts.retire, { tire: tireName(freshest.one) }),
  }
}

/**
 * Sessions and recordings are merged, newest first. The array is new, so sorting it in place
 * leaves the records alone.
 */
const recordedSince = riddenSince((records, id) => ({
  thing: tireName(tireOf(records, id)),
  sessions: [
    ...sessionsOn(records, id),
    ...records
      .recordings()
      .filter(({ frontTireId, rearTireId }) => frontTireId === id || rearTireId === id)
      .map(asSession),
  ].sort((one, other) => other.date.localeCompare(one.date)),
}))

/** When a tire was ridden, or its laps if all of them are from before it was entered. */
export const tireSince: Answering = (records, formatter, asked) => {
  const tire = tireOf(records, asked.id)
  // Recordings count too: a tire that appears only in one has still been ridden on a known day.
  const isRecorded = [...records.sessions(), ...records.recordings()].some(
    ({ frontTireId, rearTireId }) => [frontTireId, rearTireId].includes(tire.id),
  )
  // A tire with neither records nor laps also goes this way; only laps without any record need the
  // answer below. There lapsElsewhere gets an empty list, so with laps above 0 it says that all of
  // them are from elsewhere.
  if (isRecorded || !tire.laps) return recordedSince(records, formatter, asked)
  const never = formatter.say(texts.noSessions, { tire: tireName(tire) })
  return {
    head: `${usageOf(tire, formatter)} ${withoutName(never, tire)}`,
    facts: [lapsElsewhere(tire, [], formatter)],
  }
}
