/** Why the laps of a ride differ: "why was I so uneven?", "which lap was my best, and why were the others slower?" */

import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import type { Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import { isEven, noticeable } from './averageLaps'
import { type FigureAnswering, ofSessions } from './figureAnswers'
import { lapTexts } from './lapTexts'
import { type Laps, ridesWithLaps } from './ridesWithLaps'
import { lateLaps, readLaps } from './sessionFigures'
import { sessionTexts } from './sessionTexts'
import { noLaps, sessionName } from './singleLaps'

/**
 * `out`, `start`, `in` and `disturbed` are fragments that are listed inside `slow`. `others` calls
 * the differences normal, so it may be used only for an even ride; `othersApart` gives the same
 * figures without that judgement.
 */
const texts = {
  quiteEven: {
    en: 'In fact, your laps were fairly even: {laps:cleanLap} within {spread} ({where}).',
    pl: 'Właściwie okrążenia były dość równe: {laps:cleanLap} w granicach {spread} ({where}).',
    de: 'Eigentlich waren deine Runden ziemlich gleichmäßig: {laps:cleanLap} innerhalb von {spread} ({where}).',
    es: 'En realidad, tus vueltas fueron bastante regulares: {laps:cleanLap} dentro de {spread} ({where}).',
  },
  uneven: {
    en: '{where}: {laps:cleanLap} within {spread}.',
    pl: '{where}: {laps:cleanLap} w granicach {spread}.',
    de: '{where}: {laps:cleanLap} innerhalb von {spread}.',
    es: '{where}: {laps:cleanLap} dentro de {spread}.',
  },
  best: {
    en: '{where}: lap {number} was your best, {lap}.',
    pl: '{where}: najlepsze było okrążenie nr {number}, {lap}.',
    de: '{where}: Runde {number} war deine beste, {lap}.',
    es: '{where}: tu mejor vuelta fue la {number}, {lap}.',
  },
  slow: {
    en: 'Only these were slow: {laps}.',
    pl: 'Wolne były tylko: {laps}.',
    de: 'Langsam waren nur: {laps}.',
    es: 'Solo fueron lentas: {laps}.',
  },
  out: {
    en: 'lap {number} ({lap}, out of the pit lane)',
    pl: 'nr {number} ({lap}, wyjazd z alei serwisowej)',
    de: 'Runde {number} ({lap}, aus der Boxengasse heraus)',
    es: 'la {number} ({lap}, de salida de boxes)',
  },
  start: {
    en: 'lap {number} ({lap}, from the standing start)',
    pl: 'nr {number} ({lap}, ze startu z miejsca)',
    de: 'Runde {number} ({lap}, vom Start weg)',
    es: 'la {number} ({lap}, desde la parrilla)',
  },
  in: {
    en: 'lap {number} ({lap}, back into the pit lane)',
    pl: 'nr {number} ({lap}, zjazd do alei serwisowej)',
    de: 'Runde {number} ({lap}, zurück in die Boxengasse)',
    es: 'la {number} ({lap}, de entrada a boxes)',
  },
  disturbed: {
    en: 'lap {number} ({lap}, mostly traffic or a mistake)',
    pl: 'nr {number} ({lap}, zwykle ruch na torze albo błąd)',
    de: 'Runde {number} ({lap}, meist Verkehr oder ein Fehler)',
    es: 'la {number} ({lap}, casi siempre tráfico o un error)',
  },
  others: {
    en: 'The others were {least} to {most} slower. That much is normal: nobody repeats a best lap exactly.',
    pl: 'Pozostałe były wolniejsze o {least} do {most}. To normalne: nikt nie powtarza dokładnie najlepszego okrążenia.',
    de: 'Die anderen waren {least} bis {most} langsamer. So viel ist normal: Niemand wiederholt eine Bestzeit genau.',
    es: 'Las demás fueron entre {least} y {most} más lentas. Es lo normal: nadie repite exactamente su mejor vuelta.',
  },
  othersApart: {
    en: 'The others were {least} to {most} slower.',
    pl: 'Pozostałe były wolniejsze o {least} do {most}.',
    de: 'Die anderen waren {least} bis {most} langsamer.',
    es: 'Las demás fueron entre {least} y {most} más lentas.',
  },
  causes: {
    en: 'The usual causes: another braking point on every lap, traffic, and tired arms or hot tires towards the end.',
    pl: 'Zwykłe przyczyny: inny punkt hamowania na każdym okrążeniu, ruch na torze, a pod koniec zmęczone ręce lub gorące opony.',
    de: 'Die üblichen Ursachen: jede Runde ein anderer Bremspunkt, Verkehr und gegen Ende müde Arme oder heiße Reifen.',
    es: 'Las causas habituales: otro punto de frenada en cada vuelta, tráfico y, al final, brazos cansados o neumáticos calientes.',
  },
  repeat: {
    en: 'Ride three laps in a row at a pace that you can repeat, always with the same braking points; then add to it.',
    pl: 'Przejedź trzy okrążenia z rzędu w tempie, które umiesz powtórzyć, zawsze z tymi samymi punktami hamowania; potem dokładaj.',
    de: 'Fahr drei Runden in Folge in einem Tempo, das du wiederholen kannst, immer mit denselben Bremspunkten; dann leg zu.',
    es: 'Haz tres vueltas seguidas a un ritmo que puedas repetir, siempre con las mismas referencias de frenada; luego súbelo.',
  },
} satisfies Record<string, Texts>

/**
 * Both types are derived from the functions that yield the values, so they follow any change
 * there. `NonNullable` is needed because `readLaps` may give nothing; such rides are dropped in
 * `rideMeant` before anything uses a `Read`.
 */
type Ride = Awaited<ReturnType<typeof ridesWithLaps>>[number]
type Read = NonNullable<ReturnType<typeof readLaps>>

/** The laps that aren't clean, each with its reason. */
function slowLaps({ session, laps }: Ride, { slowFrom }: Read, { say, lap, list }: Formatter) {
  // The kind of session decides what the first and last lap mean. A race begins with a standing
  // start and its last lap gets no pit lane reason; in other sessions the first lap leaves the pit
  // lane and the last one returns to it.
  const isRace = session.type === 'race'
  const reasonOf = (one: Laps[number]) => {
    // Laps are compared by identity, which works because filtering keeps the same objects. The
    // first lap is tested before the last, so the only lap of a ride counts as the first.
    if (one === laps[0]) return isRace ? texts.start : texts.out
    return one === laps.at(-1) && !isRace ? texts.in : texts.disturbed
  }
  // A lap exactly at `slowFrom` isn't slow. `whyOthersSlower` uses the opposite test, so no lap is
  // told both here and among the others. In a practice session with laps of 130, 100, 101 and 125
  // and a limit of 110, lap 1 is explained by leaving the pit lane and lap 4 by returning to it.
  const told = laps
    .filter(({ time }) => time > slowFrom)
    .map((one) => say(reasonOf(one), { number: one.lapNumber, lap: lap(one.time) }))
  return told.length ? say(texts.slow, { laps: list(told) }) : undefined
}

/** Fewer clean laps show nothing. */
const fewestClean = 3

/** The ride that is meant, of several the first by `order`. */
async function rideMeant(
  records: RiderRecords,
  formatter: Formatter,
  scope: Scope,
  order: (one: Read, other: Read) => number,
) {
  const rides = await ridesWithLaps(records, formatter, scope)
  // Rides that `readLaps` can't read vanish here, as an empty array adds nothing to a flat map. If
  // none is left, the result is undefined, and both callers then answer with `noLaps`. The sort is
  // stable: rides that `order` holds equal keep the order of `ridesWithLaps`.
  const [found] = rides
    .flatMap((ride) => {
      const read = readLaps(ride.laps)
      return read ? { ride, read } : []
    })
    .toSorted((one, other) => order(one.read, other.read))
  return found
}

/**
 * The loss towards the end is told only if it exceeds a share of the average lap, so the limit
 * grows with the length of the lap. With a share of 0.01, an average of 100 would need a gap above
 * 1. Otherwise the result is false, which the facts may hold.
 */
const fadeText = ({ fade, clean, average }: Read, { say, seconds }: Formatter) =>
  !!fade &&
  fade.lateGap > average * noticeable &&
  say(sessionTexts.faded, { gap: seconds(fade.lateGap), laps: lateLaps(clean) })

/** "Why was I so uneven?" */
export const whyUneven: FigureAnswering = ofSessions(
  async (records, formatter, scope): Promise<Answer> => {
    const { say, seconds } = formatter
    // The descending order picks the least even ride: of variations 0.02 and 0.05, the ride with
    // 0.05 is explained.
    const found = await rideMeant(
      records,
      formatter,
      scope,
      (one, other) => other.variation - one.variation,
    )
    if (!found) return noLaps(scope, formatter)
    const { ride, read } = found
    const where = sessionName(records, ride.session, formatter)
    // With fewer than three clean laps the answer ends here, before any judgement on evenness,
    // which two laps couldn't support.
    if (read.clean < fewestClean) return { head: say(lapTexts.fewLaps, { where }) }
    // This one value keeps the answer consistent: an even ride is told so and gets neither causes
    // nor advice, an uneven one gets both. Slow laps are named in either case, since the spread is
    // told for the clean laps.
    const even = isEven(read)
    const told = say(even ? texts.quiteEven : texts.uneven, {
      laps: read.clean,
      spread: seconds(read.spread),
      where,
    })
    return {
      head: [told, slowLaps(ride, read, formatter), !even && say(texts.causes)]
        .filter(Boolean)
        .join(' '),
      facts: [fadeText(read, formatter)],
      next: even ? undefined : say(texts.repeat),
    }
  },
)

/** "Which lap was my best, and why were the others slower?" */
export const whyOthersSlower: FigureAnswering = ofSessions(
  async (records, formatter, scope): Promise<Answer> => {
    const { say, lap, seconds } = formatter
    // The ascending order picks the ride with the quickest best lap: 99.8 comes before 101.2.
    // `whyUneven` may therefore choose another ride from the same scope.
    const found = await rideMeant(
      records,
      formatter,
      scope,
      (one, other) => one.best.time - other.best.time,
    )
    if (!found) return noLaps(scope, formatter)
    const { ride, read } = found
    // The best lap is left out by identity, not by time, so a second lap with the same time stays
    // in with a gap of 0. With laps of 100, 100.4, 101.1 and 120 and a limit of 107, the gaps are
    // 0.4 and 1.1; the lap of 120 is left to `slowLaps`.
    const gaps = ride.laps
      .filter((one) => one !== read.best && one.time <= read.slowFrom)
      .map(({ time }) => time - read.best.time)
    const even = isEven(read)
    // The sentence about the others needs at least one gap, because `Math.min` and `Math.max` of
    // nothing give infinite values. Parts that don't apply are false or undefined, and the filter
    // removes them before joining, so no stray words or double spaces appear.
    return {
      head: [
        say(texts.best, {
          where: sessionName(records, ride.session, formatter),
          number: read.best.lapNumber,
          lap: lap(read.best.time),
        }),
        slowLaps(ride, read, formatter),
        gaps.length > 0 &&
          say(even ? texts.others : texts.othersApart, {
            least: seconds(Math.min(...gaps)),
            most: seconds(Math.max(...gaps)),
          }),
        !even && say(texts.causes),
      ]
        .filter(Boolean)
        .join(' '),
      facts: [fadeText(read, formatter)],
    }
  },
)
