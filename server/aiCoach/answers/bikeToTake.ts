/** Which of the rider's motorcycles to take to a track: told by the lap times on each, or else by how much he rode them. */

import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import type { RiderRecords } from '../riderRecords'
import { figureTexts } from './figureTexts'
import { bikeName, eventText } from './recordNames'
import { quickest } from './sessionFigures'

/**
 * Answers two questions about motorcycles: which one to take to a given track, and whether to
 * bring one or both. The first is settled by lap times: the rides at that track are reduced to a
 * best lap per motorcycle offered, the quickest of those makes the head, and the others become
 * facts. The second looks at the equipment planned for an event and falls back to general advice
 * when there is none. Both read from `records` and fill their sentences through the formatter,
 * keeping no state of their own.
 */
const texts = {
  known: {
    en: 'Take the {bike}: you know it there, and your best with it is {lap} ({day}).',
    pl: 'Lepiej {bike}: ten motocykl znasz już na tym torze, najlepszy czas to {lap} ({day}).',
    de: 'Nimm die {bike}: Mit ihr kennst du dich dort aus, deine beste Runde ist {lap} ({day}).',
    es: 'Lleva la {bike}: con ella ya conoces ese circuito, y tu mejor vuelta es {lap} ({day}).',
  },
  slower: {
    en: '{bike}: {lap} at best there',
    pl: '{bike}: najlepszy czas na tym torze to {lap}',
    de: '{bike}: dort bestenfalls {lap}',
    es: '{bike}: {lap} como mejor vuelta allí',
  },
  onlyOne: {
    en: 'Only one, the {bike}: it is the one you planned ({event}).',
    pl: 'Tylko jeden, {bike}: ten jest zaplanowany ({event}).',
    de: 'Nur eine, die {bike}: Sie ist geplant ({event}).',
    es: 'Solo una, la {bike}: es la que tienes prevista ({event}).',
  },
  enough: {
    en: 'One is enough for a track day. A second one only pays as a spare for a race, or if you want to compare the two.',
    pl: 'Na dzień na torze wystarczy jeden. Drugi przydaje się tylko jako zapas na wyścig albo do porównania obu.',
    de: 'Für einen Fahrtag reicht eine. Eine zweite lohnt sich nur als Ersatz für ein Rennen, oder wenn du beide vergleichen willst.',
    es: 'Para un día de circuito basta con una. La segunda solo compensa como repuesto en una carrera, o si quieres comparar las dos.',
  },
} satisfies Record<string, Texts>

/** The one with the quickest lap at a track; undefined if none has a lap time there. */
export function bikeToTake(
  records: RiderRecords,
  formatter: Formatter,
  { bikes, track }: { bikes: string[]; track: { id: string; name: string } },
): Answer | undefined {
  const { say, lap, day } = formatter
  // Laps only compare on the same track, so everything below works on this list and not on all
  // rides.
  const there = records.rides().filter(({ trackId }) => trackId === track.id)
  // Gives undefined for a motorcycle without a timed ride here; both callers below have to deal
  // with that.
  const bestOn = (id: string) => quickest(there.filter(({ motorcycleId }) => motorcycleId === id))
  // The `?? []` lets `flatMap` drop motorcycles without a time, so the outer `quickest` sees real
  // rides only. Going through `bikes` also keeps out a motorcycle that was ridden here but is not
  // among those offered, however quick it was.
  const best = quickest(bikes.flatMap((id) => bestOn(id) ?? []))
  if (!best) return undefined
  // With bests of 1:45 on A and 1:47 on B, A fills the head and B is left here for a fact. If just
  // one motorcycle was offered, this is empty and so are the facts.
  const others = bikes.filter((id) => id !== best.motorcycleId)
  return {
    head: say(texts.known, {
      bike: bikeName(records.motorcycle(best.motorcycleId!)), // it is one of `bikes`
      lap: lap(best.bestLapTime),
      day: day(best.day),
    }),
    facts: others.map((id) => {
      const bike = bikeName(records.motorcycle(id))
      const slower = bestOn(id)
      // A motorcycle without a time here still gets a line, saying so, so that the rider sees it
      // was considered and not forgotten.
      return slower
        ? say(texts.slower, { bike, lap: lap(slower.bestLapTime) })
        : say(figureTexts.noTimes, { where: `${bike}, ${track.name}` })
    }),
  }
}

/** "Both motorcycles or just one?": the one that is planned for an event. */
export function oneOrBoth(
  records: RiderRecords,
  formatter: Formatter,
  event: (Parameters<typeof eventText>[0] & { id: string }) | undefined,
): Answer {
  // `equipmentOf` may give nothing, one entry or a list. Wrapping it in an array and flattening
  // one level turns all three into a plain list, of which the first entry counts. With no event,
  // no entry, or an entry without a motorcycle, `planned` is falsy.
  const planned = event && [records.equipmentOf(event.id) ?? []].flat()[0]?.motorcycleId
  // A truthy `planned` implies that `event` is set, which is why `eventText` can take it without
  // another check. The other branch uses no record at all, hence `isGeneral`.
  return planned
    ? {
        head: formatter.say(texts.onlyOne, {
          bike: bikeName(records.motorcycle(planned)),
          event: eventText(event, formatter),
        }),
      }
    : { head: formatter.say(texts.enough), isGeneral: true }
}
