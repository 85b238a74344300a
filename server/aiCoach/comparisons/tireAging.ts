/** "Do I go slower as this tire gets older?": the best laps on it at one track, by the laps that it had done before. */

import type { Tire } from '@/contract/tires'
import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { weatherWord, words } from '../answers/answerParts'
import { isTimed, type TimedSession } from '../answers/sessionFigures'
import { ridesOn, tireName } from '../answers/tireRecords'
import { tireState } from '../answers/tireLife'
import { anyOf } from '../questions/askingHow'
import type { RiderRecords } from '../riderRecords'
import type { Comparison } from './comparisonAsked'

const texts = {
  slower: {
    en: 'It looks like it: on {tire} you were {lag} slower at the end than at the beginning, {where}.',
    pl: 'Na to wygląda: na {tire} pod koniec było o {lag} wolniej niż na początku, {where}.',
    de: 'Es sieht so aus: Auf {tire} warst du zuletzt {lag} langsamer als am Anfang, {where}.',
    es: 'Eso parece: con {tire} al final ibas un {lag} más lento que al principio, {where}.',
  },
  noSign: {
    en: 'No clear sign of it: {tire}, {where}: {first} after {laps:lap}, {last} after {more:lap}.',
    pl: 'Nic na to wyraźnie nie wskazuje: {tire}, {where}: {first} (przebieg: {laps:lap}), {last} (przebieg: {more:lap}).',
    de: 'Dafür gibt es kein klares Zeichen: {tire}, {where}: {first} nach {laps:lap}, {last} nach {more:lap}.',
    es: 'No hay señal clara de ello: {tire}, {where}: {first} tras {laps:lap}, {last} tras {more:lap}.',
  },
  tooFew: {
    en: '{tire}: too few rides at one track to tell.',
    pl: '{tire}: za mało jazd na jednym torze, żeby to ocenić.',
    de: '{tire}: zu wenige Fahrten auf einer Strecke, um das zu sagen.',
    es: '{tire}: muy pocas rodadas en un mismo circuito para saberlo.',
  },
  noTimes: {
    en: '{tire}: no lap time is recorded on it, so I can’t tell when it got slower.',
    pl: '{tire}: nie ma na niej zapisanego żadnego czasu okrążenia, więc nie wiem, kiedy zrobiło się wolniej.',
    de: '{tire}: Darauf ist keine Rundenzeit eingetragen, also weiß ich nicht, ab wann er langsamer wurde.',
    es: '{tire}: no hay ningún tiempo de vuelta registrado con él, así que no sé cuándo empezó a ser más lento.',
  },
  inOneGo: {
    en: 'Most laps on it in one session so far: {most}',
    pl: 'Najwięcej okrążeń w jednej sesji dotąd: {most}',
    de: 'Bisher die meisten Runden damit in einer Session: {most}',
    es: 'El máximo de vueltas con él en una tanda hasta ahora: {most}',
  },
  lapsBefore: {
    en: 'Laps before',
    pl: 'Przebieg przed jazdą',
    de: 'Runden davor',
    es: 'Vueltas antes',
  },
} satisfies Record<string, Texts>

/**
 * How the lap times change is one half of the question. It takes quicker as well as slower, since
 * both ask whether the pace moves with age.
 */
const pace = anyOf([
  'slower|quicker|faster|los(e|ing) (\\w+ )?(pace|time)|drop(s|ping)? off|go(es|ing)? off|fade\\w*|times? (\\w+ )?(drop|fall|suffer|get worse)\\w*',
  'langsamer|schneller|zeiten (\\w+ )?(schlechter|fallen)|verlier\\w* (\\w+ )?zeit|bau(t|en) (\\w+ )?ab|lasst (\\w+ )?nach|abbau(t|en)|nachlass\\w*',
  'wolniej\\w*|szybciej|(gorsze|slabsze) czasy|czasy (\\w+ )?(gorsze|spadaj\\w+)|trac(e|i|ic)|siada\\w*|puszcza\\w*',
  'mas (lent[oa]|rapid[oa]|despacio)|pierdo (\\w+ )?(tiempo|ritmo)|peores tiempos|se (cae|viene abajo)|(empieza a )?(pierde|perder|caer|bajar)',
])
/**
 * The other half is what the tire has been through: its age, its wear or the laps on it. Questions
 * such as "after how many laps" belong here too.
 */
const aging = anyOf([
  '(gets?|getting|grows?|growing) (\\w+ )?(older|old|worn|on)|the older|ages|aging|ageing|wears?( (down|out|off|in))?|wearing|(with|over) (its |the |more )?(age|wear|laps|life)|more laps|(after|from) (how many|which|what) (laps?|km|kilomet\\w+)',
  'je alter|alter (wird|werden)|altert|mit (dem |zunehmendem )?alter|abnutz\\w*|abnutzt|verschleiss\\w*|(mit )?mehr runden|abgefahrener|nach wie ?viel(en?)? (runden|km|kilometern?)|ab (welcher|der wievielten) runde',
  'starsz\\w+|starze\\w+|z wiekiem|zuzy\\w+|wiecej (okrazen|kolek)|z kazdym (okrazeniem|kolkiem)|po ilu (okrazeniach|kolkach|km|kilometrach)|od ktorego (okrazenia|kolka)',
  'envejec\\w*|mas viej[oa]|se (va )?(gast|desgast)\\w*|desgaste|con (las|mas) vueltas|con el uso|(tras|despues de|a partir de|a) (cuantas|que) (vueltas?|km|kilometros)',
])

/** "Will it last two stints of 27 laps?" */
const ofStint = /\b\d{1,2} (laps?|runden?|okraz\w*|kol\w*|vueltas?)\b/

/** The laps that a tire had done before each ride on it. */
function lapsBefore(records: RiderRecords, tire: Tire) {
  // The rides must run from oldest to newest, because each one builds on the laps of those before
  // it. Sorting makes a new list and leaves the records as they are.
  const rides = ridesOn(records, tire.id).toSorted((one, other) =>
    one.date.localeCompare(other.date),
  )
  // Laps that no recorded ride accounts for are taken as done before the first one. A tire with 60
  // laps and rides of 15 and 20 starts at 25, so the rides get 25 and 40 laps before them, and the
  // count ends at 60.
  let laps = tire.laps - rides.reduce((sum, { numberOfLaps }) => sum + numberOfLaps, 0)
  return rides.map((ride) => {
    // The count has to be read before this ride's laps are added, or each ride would include its
    // own.
    const before = laps
    laps += ride.numberOfLaps
    return { ride, before }
  })
}

export const tireAging: Comparison = {
  isMeant: (text) => pace.test(text) && aging.test(text),
  answerTo({ records, formatter, category, question, now }) {
    // A tire named in the question wins over the one whose page is open. On other pages there is
    // none without a name.
    const id = now.named.tire ?? (category === 'tire' ? question.id : undefined)
    // Where the tires are not to be seen, none is looked up, and the question is left unanswered
    // here.
    const tire = records.sees('tires') ? records.tires().find((one) => one.id === id) : undefined
    if (!tire) return undefined
    const { say, lap, day, percent } = formatter
    const state = tireState(records, tire).pace
    // Two reasons for having no pace are told apart: a tire with some timed ride has too few of
    // them at one track, one without any has no lap time at all.
    const unknown = ridesOn(records, tire.id).some(isTimed) ? texts.tooFew : texts.noTimes
    if (!state) return () => ({ head: say(unknown, { tire: tireName(tire) }) })
    // Another track or a wet surface changes lap times more than wear does, so only rides on the
    // same track and in the same kind of weather as the pace are set side by side.
    const isThere = (one: { ride: { trackId: string; isWet: boolean } }) =>
      one.ride.trackId === state.ride.trackId && one.ride.isWet === state.ride.isWet
    // The laps are counted over all rides on the tire, and the filter comes after that. The other
    // way round, laps ridden at other tracks would be missing from the count, though they wear the
    // tire as well.
    const there = lapsBefore(records, tire)
      .filter(isThere)
      .flatMap(({ ride, before }): { ride: TimedSession; before: number }[] =>
        isTimed(ride) ? [{ ride, before }] : [],
      )
    const [first, last] = [there[0]!, there.at(-1)!] // the pace is told of four rides or more
    // One set of values serves both texts. The lag is the one from the tire's state and is not
    // worked out from the first and the last lap listed here.
    const known = {
      tire: tireName(tire),
      where: `${state.ride.track.name} (${weatherWord(state.ride, formatter)})`,
      lag: percent(state.lag, 1),
      first: lap(first.ride.bestLapTime),
      laps: first.before,
      last: lap(last.ride.bestLapTime),
      more: last.before,
    }
    // Taken over all rides on the tire, whatever the track or weather, as the question is how long
    // it has held in one go. There is at least one ride here, since a pace was found.
    const most = Math.max(...ridesOn(records, tire.id).map(({ numberOfLaps }) => numberOfLaps))
    // The longest session is added only if the question names a number of laps, as "27 laps" does.
    // "Slower" is said only when the loss is clear as well. In other cases the first and the last
    // time are given with their laps, so riders can judge for themselves.
    return () => ({
      facts: [ofStint.test(plain(question.text)) && say(texts.inOneGo, { most })],
      head: say(state.isSlower && state.isClear ? texts.slower : texts.noSign, known),
      rows: [
        [say(words.day), say(texts.lapsBefore), say(words.best)],
        ...there.map(({ ride, before }) => [day(ride.day), String(before), lap(ride.bestLapTime)]),
      ],
    })
  },
}
