/** On which days it rained, of all those that the rider rode at a track. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import { namesOnly } from '../questions/namesOnly'
import type { Scope } from '../questions/scope'
import type { Topic } from '../questions/topics'
import { capitalized } from '../formatter'
import { sessionText, weatherWord } from './answerParts'
import { ofRides } from './figureAnswers'
import { figureTexts } from './figureTexts'
import { isForTeam } from './rides'
import { daysOf, quickest } from './sessionFigures'

const texts = {
  wet: {
    en: '{track}: wet on {days}, out of {count:day} there.',
    pl: '{track}: mokro {days}. Wszystkich dni jazdy tam: {count}.',
    de: '{track}: nass am {days}. Fahrtage dort insgesamt: {count}.',
    es: '{track}: mojado el {days}, de {count:day} allí en total.',
  },
  wetOfNoted: {
    en: '{track}: wet on {days}, out of {count:day} with the weather entered.',
    pl: '{track}: mokro {days}. Wszystkich dni z wpisaną pogodą: {count}.',
    de: '{track}: nass am {days}. Tage mit eingetragenem Wetter: {count}.',
    es: '{track}: mojado el {days}, de {count:day} con el tiempo anotado.',
  },
  dry: {
    en: '{track}: no, it was never wet when you rode there ({count:day}).',
    pl: '{track}: nie, podczas Twoich jazd nigdy nie było mokro ({count:day}).',
    de: '{track}: Nein, bei deinen Fahrten dort war es nie nass ({count:day}).',
    es: '{track}: no, nunca estuvo mojado cuando rodaste allí ({count:day}).',
  },
  dryAndWet: {
    en: '{track}: {dry:day} in the dry, {wet:day} in the wet.',
    pl: '{track}: na suchym {dry:day}, na mokrym {wet:day}.',
    de: '{track}: {dry:day} im Trockenen, {wet:day} im Nassen.',
    es: '{track}: {dry:day} en seco, {wet:day} en mojado.',
  },
  dryToo: {
    en: 'You also rode in the dry on {days}.',
    pl: 'Także na suchym: {days}.',
    de: 'Auch im Trockenen gefahren bist du am {days}.',
    es: 'También rodaste en seco el {days}.',
  },
} satisfies Record<string, Texts>

const didRain = anyOf([
  '(did|has|had) it (ever |actually |even )?(rain(ed)?|pour(ed)?|piss(ed)?( it)? down)',
  '(did|have|was) i (ever )?(get |got |gotten |been )?(rained on|soaked|drenched)',
  '(hat|hats|hatte) (\\w+ ){0,6}(ge|ver|\\w+ge)regnet|regnete es',
  'padalo|lalo|padal deszcz|(zmoczyl|zlal)o',
  'llovio|ha llovido',
])
const wasWet = anyOf([
  '(was|has|did) it (ever )?(raining|wet|been wet|get wet)',
  '(war|wars) (\\w+ ){0,6}nass',
  'bylo (\\w+ )?mokro',
  'llovia|estuvo (\\w+ )?mojad[oa]',
])
const onAnyDay = anyOf([
  'ever|any (of )?(the |my |those )?(days?|times?|visits?)|(one|some) of (the|my|those) (days|times|visits)',
  'jemals?|je|schon ?mal|schon einmal|(an )?(irgend)?eine[mn]? (der |meiner |von den )?(tage?n?|male?)|irgendwann',
  'kiedykolwiek|kiedys|ktoregos (\\w+ )?(dnia|razu)|w ktorys (\\w+ )?(dzien|z (\\w+ )?dni)|ktorykolwiek',
  'alguna vez|algun(o de (los|mis))? dias?|alguno de los dias',
])

const besideRain: Topic[] = [
  ...(['wet', 'weather', 'rainKind', 'here', 'track', 'day', 'event', 'session'] as const),
  ...(['ride', 'rode', 'count', 'which', 'when'] as const),
]

/** Whether a question is about one track, and about no certain day there. */
const asksOfRain = ({ category, places, past, coming, said }: Scope) =>
  (category === 'track' || places.length === 1) &&
  !past &&
  !coming &&
  !said.has('last') &&
  namesOnly(said, besideRain)

/** "Did it rain any of the days I was here?", but not "did it rain yesterday?" */
export const asksAnyRain = (scope: Scope, text: string) =>
  asksOfRain(scope) && (didRain.test(text) || wasWet.test(text)) && onAnyDay.test(text)

const always = anyOf([
  'ever|always|only|just|once',
  'immer|nur|schon ?mal|scho ?mal|schon einmal|jemals?|je',
  'zawsze|tylko|kiedys|kiedykolwiek',
  'siempre|solo|alguna vez|nunca',
])

/** "Have I ridden here in the dry, or only ever in the rain?" */
export const asksDryOrWet = ({ category, places, past, coming, said }: Scope, text: string) =>
  (category === 'track' || places.length === 1) &&
  !past &&
  !coming &&
  said.has('wet') &&
  said.has('dry') &&
  namesOnly(said, [...besideRain, 'dry']) &&
  always.test(text)

/** The days in either weather, with the best lap in each. */
export const dryAndWetDays = ofRides((records, formatter, { place }) => {
  const { say } = formatter
  const track = place?.name ?? ''
  const all = records.rides().filter((ride) => ride.trackId === place?.id && !isForTeam(ride))
  const [dry, wet] = [false, true].map((isWet) => all.filter((ride) => ride.isWet === isWet))
  if (!all.length) return { head: say(figureTexts.noSessions, { where: track }) }
  const best = [dry, wet].map((rides) => quickest(rides ?? []))
  return {
    head: say(texts.dryAndWet, {
      track,
      dry: daysOf(dry ?? []).length,
      wet: daysOf(wet ?? []).length,
    }),
    facts: best.map(
      (ride) =>
        ride && `${capitalized(weatherWord(ride, formatter))}: ${sessionText(ride, formatter)}`,
    ),
  }
})

/** "Did it rain here?" means all days too, unless one was told of before. */
export const asksRainHere = (scope: Scope, text: string) =>
  scope.category === 'track' && asksOfRain(scope) && didRain.test(text)

/** "… and did it rain?" beside a question about rides: it was on any of them. */
export const asksIfRained = (text: string) => didRain.test(text) || wasWet.test(text)

/** The weather that a question names leaves out no ride. */
export const wetDays = ofRides((records, { say, list, day }, { place, past }) => {
  const all = records
    .rides()
    .filter((ride) => ride.trackId === place?.id)
    .filter((ride) => !past || (ride.day >= past.from && ride.day <= past.to))
  // nobody notes the weather of a race for the team
  const noted = all.filter((ride) => !isForTeam(ride))
  const track = place?.name ?? ''
  const count = daysOf(noted).length
  const days = daysOf(noted.filter(({ isWet }) => isWet))
  if (!count) return { head: say(figureTexts.noSessions, { where: track }) }
  if (!days.length) return { head: say(texts.dry, { track, count }) }
  const wet = count < daysOf(all).length ? texts.wetOfNoted : texts.wet
  const told = say(wet, { track, days: list(days.map(day)), count })
  // a shower in the afternoon leaves the morning dry
  const both = daysOf(noted.filter((ride) => !ride.isWet && days.includes(ride.day)))
  return {
    head: both.length ? `${told} ${say(texts.dryToo, { days: list(both.map(day)) })}` : told,
  }
})
