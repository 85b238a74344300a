/** "Does Jan have time to change the tires by then?": the minutes until the rider goes out, and what the plan says of the stop. */

import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import type { Answer } from './answer'
import { stintTexts } from './answers/stintTexts'
import { hourIn, turnsLeft } from './answers/teamRacesAhead'
import type { Formatter } from './formatter'
import { anyOf } from './questions/askingHow'
import type { ComingRace, RiderRecords } from './riderRecords'

/**
 * The first three serve when the plan gives no tire stop to go by, the last three when it does.
 * Names in braces are filled from the values handed to say, so a placeholder has to be spelled
 * alike in all four languages and in the code below.
 */
const texts = {
  enough: {
    en: 'Yes, if wheels with fresh tires are ready: {minutes} min are left until you go out at {hour} ({race}), and swapping both wheels takes about 15.',
    pl: 'Tak, jeśli koła ze świeżymi oponami są gotowe: do Twojego wyjazdu o {hour} ({race}) zostało {minutes} min, a zamiana obu kół trwa około 15.',
    de: 'Ja, wenn Räder mit frischen Reifen bereitstehen: Bis du um {hour} rausfährst ({race}), bleiben {minutes} min, und beide Räder zu tauschen dauert etwa 15.',
    es: 'Sí, si hay ruedas listas con neumáticos nuevos: faltan {minutes} min para que salgas a las {hour} ({race}), y cambiar las dos ruedas lleva unos 15.',
  },
  tooLate: {
    en: 'No, leave them on: only {minutes} min are left until you go out at {hour} ({race}), and swapping both wheels takes about 15. A wheel bolted on in a hurry is a danger.',
    pl: 'Nie, zostawcie te, które są: do Twojego wyjazdu o {hour} ({race}) zostało tylko {minutes} min, a zamiana obu kół trwa około 15. Koło przykręcone w pośpiechu jest niebezpieczne.',
    de: 'Nein, lasst sie drauf: Bis du um {hour} rausfährst ({race}), bleiben nur {minutes} min, und beide Räder zu tauschen dauert etwa 15. Ein hastig montiertes Rad ist gefährlich.',
    es: 'No, dejad los que están: solo faltan {minutes} min para que salgas a las {hour} ({race}), y cambiar las dos ruedas lleva unos 15. Una rueda montada con prisas es un peligro.',
  },
  mounting: {
    en: 'Mounting new tires on the rims takes about 45 min more, and slicks need an hour in the warmers',
    pl: 'Założenie nowych opon na felgi to jeszcze około 45 min, a slicki potrzebują godziny w kocach grzewczych',
    de: 'Neue Reifen auf die Felgen zu ziehen dauert etwa 45 min länger, und Slicks brauchen eine Stunde in den Reifenwärmern',
    es: 'Montar neumáticos nuevos en las llantas lleva unos 45 min más, y los slicks necesitan una hora en los calentadores',
  },
  planned: {
    en: 'Yes: {minutes} min are left until you go out at {hour} ({race}). Planned for that stop: {work}, {seconds} s in all.',
    pl: 'Tak: do Twojego wyjazdu o {hour} ({race}) zostało {minutes} min. W planie na ten postój: {work}, razem {seconds} s.',
    de: 'Ja: Bis du um {hour} rausfährst ({race}), bleiben {minutes} min. Für diesen Stopp geplant: {work}, insgesamt {seconds} s.',
    es: 'Sí: faltan {minutes} min para que salgas a las {hour} ({race}). Previsto para esa parada: {work}, {seconds} s en total.',
  },
  otherStop: {
    en: '{minutes} min are left until you go out at {hour} ({race}). No new tires are planned for that stop; one with them is planned to take {seconds} s.',
    pl: 'Do Twojego wyjazdu o {hour} ({race}) zostało {minutes} min. Na ten postój nie zaplanowano nowych opon; postój z ich zmianą ma w planie {seconds} s.',
    de: 'Bis du um {hour} rausfährst ({race}), bleiben {minutes} min. Für diesen Stopp sind keine neuen Reifen geplant; einer mit Reifenwechsel ist mit {seconds} s geplant.',
    es: 'Faltan {minutes} min para que salgas a las {hour} ({race}). Para esa parada no hay neumáticos nuevos previstos; una con cambio está prevista en {seconds} s.',
  },
  ready: {
    en: 'The wheels must be ready by then, with the tires on the rims and warm',
    pl: 'Koła muszą być wtedy gotowe: opony na felgach i rozgrzane',
    de: 'Die Räder müssen bis dahin bereitstehen, mit warmen Reifen auf den Felgen',
    es: 'Las ruedas tienen que estar listas para entonces, con los neumáticos montados y calientes',
  },
} satisfies Record<string, Texts>

/**
 * One line each for English, German, Polish and Spanish. They are tested against the text after
 * plain, which is why they are written in lower case and without accents. A match alone is not
 * enough: the message must speak of changing tires, too.
 */
const inTime = anyOf([
  '(there|have|has|got|enough|any) (\\w+ ){0,2}time|make it to (chang|swap)\\w*|in time|manage|(by|before|until) (then|that)',
  '(reicht|hat|haben|ham|bleibt|habe?) (\\w+ ){0,5}zeit|schaff\\w*|rechtzeitig|bis dahin|geht sich (\\w+ ){0,5}aus',
  'zdaz\\w*|(star|wystar)czy (\\w+ )?czasu|do tego czasu|(mam|mamy|ma) (\\w+ )?czas',
  '(da|dara|hay|tiene|tenemos|tengo|alcanza|queda) (\\w+ )?tiempo|(llega|llegamos|llego) a (tiempo|cambiar)|(para|antes de) entonces',
])
/**
 * Verb and tire may stand some words apart: "change both of the tires" matches as "chang", the
 * rest of that word, three words between and "tires". German and Polish also have patterns with
 * the tire first, since the verb often comes last there.
 */
const changing = anyOf([
  '(chang|swap|switch|fit|mount|put)\\w* (\\w+ ){0,4}(tires?|tyres?|wheels?|slicks?|wets|rubber)|(tire|tyre|wheel) (change|swap)',
  '(reifen|rader|slicks?|schlappen) (\\w+ ){0,4}(\\w*wechsel\\w*|\\w*tausch\\w*|\\w*montier\\w*|drauf\\w*|aufzieh\\w*|umzieh\\w*)|(reifen|rad)wechsel|(wechsel|tausch)\\w* (\\w+ ){0,3}(reifen|rader)',
  '(zmien|wymien|przeloz|zaloz|zamien)\\w* (\\w+ ){0,3}(opon\\w*|gum\\w*|kol[ao]|slick\\w*)|(zmian|wymian)\\w* (opon|kol)|opon\\w* (\\w+ ){0,2}(zmien|wymien|zaloz)\\w*',
  '(cambi|mont|pon)\\w* (\\w+ ){0,3}(neumaticos?|gomas?|ruedas?|cubiertas?|slicks?)|cambio de (neumaticos|ruedas|gomas)',
])
/** Whether tires last until then, or should be changed at all, they tell themselves; how long it took, the race. */
const otherwise = anyOf([
  'how (long|many)|when|did|should|last|hold|survive|or',
  'wie ?(lange?|viele?)|wann|soll\\w*|halt(en|et)?|oder',
  'ile|kiedy|jak dlugo|powin\\w+|wytrzym\\w*|albo|czy (\\w+ )+czy',
  'cuant[oa]s?|cuando|deb\\w+|aguant\\w+|duran?|o',
])

/** So many minutes for both wheels, and to pump the brakes and check the axles after it. */
const leastMinutes = 20

/** The stop before a turn, if the plan of its race has tire changes at all, and how long one with them takes. */
function plannedStop(records: RiderRecords, { race, date }: { race: ComingRace; date: string }) {
  // A race without a sheet leads to undefined at the end, just like a plan that changes no tires.
  const sheet = records.raceSheets().find(({ id }) => id === race.id)
  // The plan whose name is null is the one read here; named plans of the same race are passed
  // over.
  const stops = sheet?.plans.find(({ name }) => name === null)?.stops ?? []
  // The first stop that changes a front or a rear tire stands for how long such a stop takes, even
  // if it is not the one before the rider's turn.
  const usual = stops.find(({ hasFrontTire, hasRearTire }) => hasFrontTire || hasRearTire)?.seconds
  // The turn is found by its exact start. No match gives -1 and no sheet gives 0, and both end
  // below as "no stop known".
  const at = sheet?.planned.findIndex(({ from }) => from === date) ?? 0
  // Stops lie between turns, so the one before turn n is stops[n - 1]: for the third turn, at is 2
  // and the stop is stops[1]. The first turn has none before it. Without a usual time the whole
  // result is undefined, and the caller then judges by the minutes alone.
  return usual ? { stop: at > 0 ? stops[at - 1] : undefined, usual } : undefined
}

/**
 * Goes from the wording to the rider's next turn, then to the plan of that race, and only without
 * a tire stop there to the rule of thumb in leastMinutes. Undefined means that the question is not
 * answered here.
 */
export function timeForTires(
  records: RiderRecords,
  formatter: Formatter,
  message: string,
): Answer | undefined {
  const text = plain(message)
  // A single word of the third list is enough to drop out: "Should we change the tires by then?"
  // passes the first two tests but asks for advice, not for time.
  if (!inTime.test(text) || !changing.test(text) || otherwise.test(text)) return undefined
  const now = records.now.getTime()
  // Turns that have begun already are skipped. The first later one in the order of turnsLeft is
  // taken, so that order has to be by time.
  const next = turnsLeft(records, {}).find(({ date }) => Date.parse(date) > now)
  if (!next) return undefined
  const { say, list } = formatter
  const { race, date } = next
  // Rounded down, so that no minute is promised that is not there: 19 min 50 s counts as 19 and
  // falls below leastMinutes.
  const minutes = Math.floor((Date.parse(date) - now) / 60_000)
  // Values that the heads have in common; each branch adds its own to them.
  const known = { minutes, race: race.title, hour: hourIn(records, race, date) }
  const inPlan = plannedStop(records, next)
  // Once the plan has a tire change, the minutes are told but not held against leastMinutes: the
  // length of a planned stop counts in seconds.
  if (inPlan) {
    const { stop, usual } = inPlan
    // With no stop before the turn, or one without new tires, both entries are false or undefined.
    const work = [
      stop?.hasFrontTire && stintTexts.newFront,
      stop?.hasRearTire && stintTexts.newRear,
    ]
    // Drops those empty entries, so an empty list means that this stop brings no new tires, and
    // the head tells the usual seconds of one that does.
    const told = work.flatMap((one) => (one ? say(one) : []))
    return {
      head: told.length
        ? say(texts.planned, { ...known, work: list(told), seconds: stop?.seconds ?? usual })
        : say(texts.otherStop, { ...known, seconds: usual }),
      facts: [say(texts.ready)],
      isOfAll: true,
    }
  }
  // Exactly 20 minutes are still enough; 19 are too late.
  return {
    head: say(minutes < leastMinutes ? texts.tooLate : texts.enough, known),
    facts: [say(texts.mounting)],
    isOfAll: true,
  }
}
