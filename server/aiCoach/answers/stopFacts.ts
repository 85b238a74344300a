/** Tells of the stops, the fuel, the tires and the plans of an endurance race: as it went, else as it is planned. */

import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import type { RaceStop } from '../raceSheets'
import { entryAsked, type Telling } from './raceEntries'
import { isOver, isRunning, namesNext } from './racesMeant'
import { hasBegun, isOfWhole, meantOf, ofPerson, planAsked, sumOf } from './stintsMeant'
import { stintTexts as texts } from './stintTexts'
import { hourIn } from './teamRacesAhead'

/** "1:25" for 85 seconds. */
const minutesText = (seconds: number) =>
  `${Math.floor(seconds / 60)}:${String(Math.round(seconds % 60)).padStart(2, '0')}`

const litresOf = (stops: RaceStop[]) => sumOf(stops.map(({ litres }) => litres))

/**
 * Tries the narrowest answer first: the stint after the next stop, then the litres already filled
 * in, then the plan, for the whole team or for one rider. Each step returns, so their order
 * decides which answer wins.
 */
export const fuel: Telling = (race, asked) => {
  const { formatter, text } = asked
  const { say, list, tag } = formatter
  const rounded = (litres: number) => litres.toLocaleString(tag, { maximumFractionDigits: 1 })
  // "how much goes in at the next stop?": what the stint after it needs
  const next = namesNext(text) && isRunning(race, asked.records.now)
  // The count of driven stints serves as the index: with 3 in race.driven this takes planned[3],
  // the fourth planned stint. Past the end of the plan it is undefined, and the question falls
  // through to the totals below.
  const after = next ? race.planned[race.driven.length] : undefined
  const rider = race.entries.find(({ riderId }) => riderId === after?.riderId)
  if (after && rider) {
    const known = { litres: rounded(after.litres), laps: after.laps ?? 0 }
    const hour = hourIn(asked.records, race, after.from)
    return say(texts.ofPerson, {
      person: rider.name,
      told: say(texts.litresOfOne, { ...known, hour }),
    })
  }
  // Stops with no litres, or with 0, are left out so that the mean counts refuelling stops only:
  // 60, 0 and 40 litres give a mean of 50, not 33.3. The length check below also keeps the mean
  // from dividing by zero.
  const filled = race.stops.filter(({ litres }) => litres)
  if (hasBegun(race, asked) && filled.length)
    return say(texts.refuelled, {
      litres: rounded(litresOf(filled)),
      count: filled.length,
      mean: rounded(litresOf(filled) / filled.length),
    })
  const stints = planAsked(race, text)?.stints ?? []
  const entry = entryAsked(race, asked)
  if (!stints.length) return say(texts.noPlan)
  // Without a rider to tell of, or if the question is about the whole race, the litres of all
  // planned stints are summed.
  if (!entry || isOfWhole(text))
    return say(texts.plannedLitres, { litres: rounded(sumOf(stints.map(({ litres }) => litres))) })
  const own = meantOf(
    stints.filter(({ riderId }) => riderId === entry.riderId),
    text,
  )
  // A single stint is told with its hour; several are listed without hours.
  const [only, ...others] = own
  if (only && !others.length) {
    const known = { litres: rounded(only.litres), laps: only.laps ?? 0 }
    const hour = hourIn(asked.records, race, only.from)
    return ofPerson(entry, say(texts.litresOfOne, { ...known, hour }), asked)
  }
  const amounts = own.map(({ litres, laps }) =>
    say(texts.litresOf, { litres: rounded(litres), laps: laps ?? 0 }),
  )
  // Without hours, stints with equal litres and laps read the same, so the Set keeps one of each:
  // 20 litres for 25 laps twice and 18 for 22 once give two items. A rider with no matching stint
  // gets undefined, not a text.
  return own.length ? ofPerson(entry, list([...new Set(amounts)]), asked) : undefined
}

/**
 * Drops stops without a time but keeps one of 0 seconds, as ?? replaces only null and undefined.
 */
const secondsOf = (stops: RaceStop[]) => stops.flatMap(({ seconds }) => seconds ?? [])

const whatWasDone = anyOf([
  'what (was|did|were|happened)',
  'was (wurde|haben|war|ist)',
  'co (\\w+ )?(zrobi\\w+|robi\\w+)',
  'que (se hizo|hicimos|hicieron|paso)',
  // the stop itself is asked for
  'slowest|longest|langsamste\\w*|langste\\w*|najdluzsz\\w+|najwolniejsz\\w+|mas (lenta|larga)',
])

/** What took so long in a stop. */
function workText({ litres, hasFrontTire, hasRearTire }: RaceStop, { say, list, tag }: Formatter) {
  // Missing or 0 litres stay falsy here, so the list below leaves the fuel out.
  const filled = litres && litres.toLocaleString(tag, { maximumFractionDigits: 1 })
  return list([
    ...(filled ? [say(texts.filledIn, { litres: filled })] : []),
    ...(hasFrontTire ? [say(texts.newFront)] : []),
    ...(hasRearTire ? [say(texts.newRear)] : []),
  ])
}

/**
 * Once a stop is recorded or the race is over, only the recorded stops count; until then the
 * planned ones do. Times of 85, 70 and 90 seconds give a longest of 90, a shortest of 70 and a
 * total of "4:05".
 */
export const stops: Telling = (race, asked) => {
  const { say, number: rounded } = asked.formatter
  const isRidden = isOver(race, asked.records.now) || race.stops.length > 0
  const seconds = secondsOf(isRidden ? race.stops : (planAsked(race, asked.text)?.stops ?? []))
  // Must come before the figures: Math.max of nothing is -Infinity, and the mean would divide by
  // zero.
  if (!seconds.length) return say(isRidden ? texts.noStops : texts.noPlan)
  const [longest, shortest] = [Math.max(...seconds), Math.min(...seconds)]
  // On a tie, find takes the first such stop, as indexOf does below.
  const slowest = race.stops.find((stop) => stop.seconds === longest)
  const isOfWork = isRidden && whatWasDone.test(asked.text)
  const work = isOfWork && slowest ? workText(slowest, asked.formatter) : ''
  const told = say(isRidden ? texts.stops : texts.plannedStops, {
    count: seconds.length,
    mean: rounded(sumOf(seconds) / seconds.length),
    longest,
    number: seconds.indexOf(longest) + 1,
    shortest,
    other: seconds.indexOf(shortest) + 1,
    total: minutesText(sumOf(seconds)),
  })
  const number = seconds.indexOf(longest) + 1
  return work ? `${told}; ${say(texts.stopWork, { number, work })}` : told
}

const changed = anyOf([
  'changed|did|have we|swapped',
  'ge?wechselt|neue[rn]? (\\w+ )?(drauf|montiert)',
  '(z|wy)mienil\\w*|(z|wy)mienion\\w+',
  'cambi(ado|aron|e|o)|gast(amos|ado)|(hemos|habeis|han) (\\w+ )?cambi\\w+',
])

export const tireChanges: Telling = (race, asked) => {
  const { say } = asked.formatter
  // While the race runs, the wording decides: a question about what was changed gets the recorded
  // stops, any other gets the plan.
  const isDone =
    isOver(race, asked.records.now) || (hasBegun(race, asked) && changed.test(asked.text))
  const plan = isDone ? race.stops : planAsked(race, asked.text)?.stops
  if (!plan?.length) return say(isDone ? texts.noStops : texts.noPlan)
  const rearChanges = plan.filter(({ hasRearTire }) => hasRearTire).length
  const frontChanges = plan.filter(({ hasFrontTire }) => hasFrontTire).length
  // The tires used are one more than the changes, because the race starts on a set: 3 new rears
  // make 4 in all.
  const known = { rearChanges, frontChanges, rear: rearChanges + 1, front: frontChanges + 1 }
  return say(isDone ? texts.changedTires : texts.tires, known)
}

export const plans: Telling = (race, { formatter: { say, distance } }) => {
  // Plans without a name are skipped. The rest are sorted by laps, most first, so the gap in laps
  // between the first two isn't negative. toSorted returns a new array.
  const named = race.plans
    .flatMap(({ name, stints, stops: planned }) =>
      name
        ? {
            name: name.replaceAll(' - ', ' – '),
            stints,
            laps: sumOf(stints.map(({ laps }) => laps)),
            seconds: sumOf(secondsOf(planned)),
          }
        : [],
    )
    .toSorted((one, other) => other.laps - one.laps)
  const [best, next] = named
  // With no named plan, the planned stints themselves give the laps and the distance.
  if (!best) {
    const laps = sumOf(race.planned.map((stint) => stint.laps))
    return race.planned.length
      ? say(texts.plannedLaps, { laps, distance: distance(laps * (race.lapKm ?? 0)) })
      : say(texts.noPlan)
  }
  // Compares the stints by value, so one changed field or another order of stints means that no
  // plan counts as followed.
  const followed = named.find(
    ({ stints }) => JSON.stringify(stints) === JSON.stringify(race.planned),
  )
  return [
    ...named.map(({ name, laps, seconds }) =>
      say(texts.plan, { plan: name, laps, total: minutesText(seconds) }),
    ),
    next &&
      say(texts.planGap, {
        laps: best.laps - next.laps,
        seconds: Math.abs(best.seconds - next.seconds),
      }),
    followed && say(texts.followed, { plan: followed.name }),
  ]
    .filter(Boolean)
    .join('; ')
}
