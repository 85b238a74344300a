/** "A second slower than in June: did we change something, or was it only the heat?" */

import type { Texts } from '../../lib/language'
import { quickerText } from '../answers/comparedTimes'
import { symptomIn } from '../answers/handling'
import { differencesOf, reasonsText } from '../answers/rideDifferences'
import type { TimedSession } from '../answers/sessionFigures'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { otherSideIn } from '../questions/comparedRides'
import type { Scope } from '../questions/scope'
import { bothRides, isTimedPair } from './bothRides'
import type { Comparison } from './comparisonAsked'

const texts = {
  changed: {
    en: 'Yes, something was changed: {changes}.',
    pl: 'Tak, coś zmieniono: {changes}.',
    de: 'Ja, etwas wurde geändert: {changes}.',
    es: 'Sí, algo se cambió: {changes}.',
  },
  nothing: {
    en: 'No change on the motorcycle is recorded.',
    pl: 'Nie zapisano żadnej zmiany w motocyklu.',
    de: 'Am Motorrad ist keine Änderung eingetragen.',
    es: 'No consta ningún cambio en la moto.',
  },
  different: {
    en: 'This was different: {changes}.',
    pl: 'Inne było to: {changes}.',
    de: 'Anders war: {changes}.',
    es: 'Distinto fue esto: {changes}.',
  },
  heat: {
    en: 'So it was probably the heat.',
    pl: 'Więc prawdopodobnie to przez upał.',
    de: 'Es lag also wohl an der Hitze.',
    es: 'Así que probablemente fue el calor.',
  },
} satisfies Record<string, Texts>

/**
 * Asks whether something was changed on the motorcycle. Besides letting a message in, it decides
 * in answerTo which kind of head the reply gets.
 */
const changed = anyOf([
  '(did|have|had) (we|i) (\\w+ ){0,2}(changed?|adjust\\w*|alter\\w*|touch\\w*|tweak\\w*|fiddl\\w*)|(was|were) (\\w+ ){0,3}changed',
  '(hab|habe|haben|ham|hatten?|hob|wurde|is|ist) (\\w+ ){0,7}(ge|ver)(andert|stellt|dreht|schraubt|macht)|(was|etwas|irgendwas) (ge|ver)(andert|stellt|dreht)',
  '(cos|cokolwiek|czy) (\\w+ ){0,3}(zmieni\\w+|przestawi\\w+|grzeba\\w+|pokreci\\w+|ruszal\\w+)|(zmieni|przestawi|pokreci)\\w+ (\\w+ )?cos',
  '(cambi(e|amos|aste)|toqu?(e|amos)|(he|hemos) (cambiado|tocado)) (\\w+ )?(algo|la moto|los reglajes|la suspension)',
])
const different = anyOf([
  'what(s| was| is| were)? (\\w+ )?(different|changed)|what (has )?changed',
  'was (war|ist|hat sich) (\\w+ ){0,5}(anders|geandert|verandert|unterschied\\w*)|was war der unterschied',
  'co (\\w+ )?(bylo )?(inn\\w+|inaczej)|co sie (\\w+ )?zmienilo|czym sie (\\w+ )?rozni\\w+',
  '(que|q) (\\w+ )?(cambio|fue distint\\w+|fue diferente|habia de distinto|hubo diferente)|en que se diferenci\\w+',
])
/** "July was rubbish against June, what happened?", but not "what happened in the race?" */
const happened = anyOf([
  'what (happened|went wrong)',
  'was war (da )?los|was ist passiert',
  'co sie (\\w+ )?stalo',
  '(que|q) (me )?paso',
])
/**
 * Kept by language so that causes can ask for two things of the same language with its own "or"
 * between them.
 */
const things = {
  en: '(tires?|tyres?|pressures?|setup|bike|suspension|heat|weather|temperature|hot)',
  de: '(reifen|luftdruck|druck|fahrwerk|setup|motorrad|hitze|wetter|temperatur)',
  pl: '(opon\\w*|cisnieni\\w*|ustawieni\\w*|zawieszeni\\w*|moto\\w*|upal\\w*|pogod\\w*|temperatur\\w*)',
  es: '(gomas|neumaticos|presion(es)?|reglajes?|suspension|moto|calor|temperatura)',
}
/** "Tires, pressure or heat?" */
const causes = anyOf([
  `${things.en} (\\w+ ){0,3}or (\\w+ ){0,3}${things.en}`,
  `${things.de} (\\w+ ){0,3}oder (\\w+ ){0,3}${things.de}`,
  `${things.pl} (\\w+ ){0,3}czy (\\w+ ){0,3}${things.pl}`,
  `${things.es} (\\w+ ){0,3}o (\\w+ ){0,3}${things.es}`,
])
/**
 * Besides the word for heat itself, weather and temperature count. It allows the closing sentence
 * about the heat, and it keeps a question about changes from being taken for mere garage work.
 */
const heat = anyOf([
  'heat|hot|temperature|weather',
  'hitze|heiss\\w*|warme|wetter|temperatur\\w*',
  'upal\\w*|gorac\\w*|pogod\\w*|temperatur\\w*',
  'calor|temperatura|tiempo',
])

/** "La horquilla se hunde. ¿Qué cambio?" asks for a setting; only "¿qué cambió?" asks what was different. */
const asksForSetting = (text: string) => /\bcambio\b/i.test(text) && !!symptomIn(text)

const says = (text: string, ...ways: RegExp[]) => ways.some((way) => way.test(text))

/** Whether a question sets two rides against each other: without that, one about changes is about the garage. */
function isOfTwo({ times, nuances, said }: Scope, text: string) {
  // A sign of pace is a word for quicker or slower, or another side named to compare with.
  const isPace = nuances.has('quicker') || nuances.has('slower') || !!otherSideIn(text)
  // between the session of the page and the one before, work counts, too
  const isOfWork = changed.test(text) && !isPace && !times.length && !says(text, heat, causes)
  // Only "what happened" gets this far without one of these words, and it needs two times: "July
  // was rubbish against June, what happened?" has them, "what happened in the race?" does not.
  const isOfOne = times.length !== 2 && !says(text, changed, different, causes)
  return !isOfWork && !isOfOne && !said.has('oil')
}

/** What was changed on the motorcycle, and what else was different. */
function changesText(
  { now, before }: { now: TimedSession; before: TimedSession },
  different: ReturnType<typeof differencesOf>['different'],
  { formatter: { say }, isHeatAsked }: { formatter: Formatter; isHeatAsked: boolean },
) {
  // Joins the differences of one kind, on the motorcycle or around it. The placeholder is filled
  // with itself and replaced afterwards through a function, so the told texts go in as they are: a
  // "$" in a replacement string would have a special meaning.
  const textOf = (template: Texts, ofBike: boolean) => {
    const told = different.flatMap(({ text, isOfBike }) => (isOfBike === ofBike ? text : []))
    return told.length
      ? say(template, { changes: '{changes}' }).replace('{changes}', () => told.join('; '))
      : ''
  }
  const changes = textOf(texts.changed, true)
  const [air, airThen] = [now.airTemperature, before.airTemperature]
  // Heat fits only if temperature and lap time moved the same way. With 34 °C after 24 °C and
  // 111,000 ms after 110,000 both rose, so it holds; with a quicker lap in the greater heat it
  // does not. An unknown or equal temperature rules it out.
  const isOfHeat =
    air !== null &&
    airThen !== null &&
    air !== airThen &&
    air > airThen === now.bestLapTime > before.bestLapTime
  // That no change is recorded is said outright, since it was asked. The heat is blamed only if
  // the rider brought it up and nothing on the motorcycle was changed. Empty and false parts are
  // filtered out before joining.
  return [
    changes || say(texts.nothing),
    textOf(texts.different, false),
    !changes && isOfHeat && isHeatAsked && say(texts.heat),
  ]
    .filter(Boolean)
    .join(' ')
}

export const differentOnBoth: Comparison = {
  // A broad test: many of these messages are about one ride or about the garage, and isOfTwo sorts
  // them out once the scope is known.
  isMeant: (text) => says(text, changed, different, happened, causes),
  tellsSeveral: true,
  answerTo(talk, text) {
    const { records, formatter, category, scope, question } = talk
    // Looks at the question as written, because the plain text has lost the accent that tells
    // "cambio" from "cambió".
    if (asksForSetting(question.text)) return undefined
    const isOfRides = category === 'progress' || category === 'track' || category === 'session'
    // The two rides are looked up only for a category about rides and a question that sets two
    // against each other.
    const pair = isOfRides && isOfTwo(scope, text) ? bothRides(talk) : undefined
    if (!pair || !isTimedPair(pair)) return undefined
    const { different: told, same } = differencesOf(records, formatter, pair)
    // The gap in time is added only if the rider named a time and both rides were at the same
    // track; otherwise this is false.
    const gap =
      pair.now.trackId === pair.before.trackId &&
      scope.times.length > 0 &&
      quickerText([pair.now, pair.before], formatter, true)
    // A question whether something was changed gets a yes or no first, with the other differences
    // after it. All others get the differences as reasons.
    const head = changed.test(text)
      ? changesText(pair, told, { formatter, isHeatAsked: heat.test(text) })
      : reasonsText(told, formatter)
    return () => ({ head, facts: [same, gap], isOfAll: true })
  },
}
