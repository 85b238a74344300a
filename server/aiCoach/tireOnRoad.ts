/** "Can I ride to the track on these?": which tires are allowed on public roads. */

import type { Tire } from '@/contract/tires'
import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import { isRainTire } from '../tires/isRainTire'
import type { Answer } from './answer'
import type { CoachQuestion } from './answers/answerParts'
import { tireName, tireOf } from './answers/tireRecords'
import type { Formatter } from './formatter'
import { anyOf } from './questions/askingHow'
import { topicsIn } from './questions/topics'
import type { RiderRecords } from './riderRecords'

/**
 * The mark on the sidewall is not in the records, so for tires that are neither slicks nor plain
 * road tires the answer names the condition instead of a yes or no.
 */
const texts = {
  slick: {
    en: 'No, slicks are not allowed on public roads, and in the wet they have no grip.',
    pl: 'Nie, slicki są na drogach publicznych zabronione, a na mokrym nie trzymają.',
    de: 'Nein, Slicks sind auf öffentlichen Straßen verboten, und im Nassen haben sie keinen Grip.',
    es: 'No, los slicks están prohibidos en la vía pública, y en mojado no agarran.',
  },
  marked: {
    en: 'Only if its sidewall carries the approval mark for the road, an E with a number: most rain and racing tires have none.',
    pl: 'Tylko jeśli ma na boku znak homologacji drogowej, E z numerem: większość opon deszczowych i wyścigowych go nie ma.',
    de: 'Nur, wenn auf der Flanke das Prüfzeichen für die Straße steht, ein E mit Nummer: Die meisten Regen- und Rennreifen haben keines.',
    es: 'Solo si lleva en el flanco la marca de homologación para carretera, una E con un número: la mayoría de los de lluvia y de carreras no la tiene.',
  },
  road: {
    en: 'Yes, {tire} is a road tire. Look at its wear marks first.',
    pl: 'Tak, {tire} to opona drogowa. Najpierw obejrzyj wskaźniki zużycia.',
    de: 'Ja, {tire} ist ein Straßenreifen. Sieh dir vorher die Verschleißmarken an.',
    es: 'Sí, {tire} es un neumático de calle. Mira antes los testigos de desgaste.',
  },
  bring: {
    en: 'Bring the motorcycle on a trailer or in a van, or change the wheels at the track.',
    pl: 'Przywieź motocykl na przyczepie albo w busie, albo zmień koła na torze.',
    de: 'Bring das Motorrad auf dem Anhänger oder im Transporter hin, oder wechsle die Räder an der Strecke.',
    es: 'Lleva la moto en remolque o en furgoneta, o cambia las ruedas en el circuito.',
  },
} satisfies Record<string, Texts>

/**
 * Names of places and ways to ride there, in English, German, Polish and Spanish. Many are
 * everyday phrases, such as "in the city", so they count only together with isAllowed.
 */
const onRoad = anyOf([
  '(on|along|down) (the |a )?(\\w+ )?(roads?|streets?|motorways?|highways?)|(road|street) legal|(ride|get|go) (\\w+ )?(home|to work|to the track|there) on|(in|around) (the )?(town|city)|commut\\w*',
  '(auf|uber) (der |die |den )?(\\w+ )?(\\w*strassen?|autobahn)|strassenzulassung|strassenzugelassen|strassenverkehr|(zur arbeit|heim|nach hause|zur strecke) (\\w+ ){0,2}fahren|in der stadt|im alltag',
  '(po|na) (\\w+ )?(ulic\\w*|drog\\w*|drodze|szosie|autostradzie)|homologacj\\w*|(do pracy|do domu|na tor) (dojechac|jechac|pojechac)|po miescie|na co ?dzien',
  '(por|en|a) (la )?(calle|carretera|autopista|ciudad)|homologad\\w*|(ir|volver) (\\w+ )?(a casa|al trabajo|al circuito) con',
])
/**
 * Some words stand in both lists on purpose of the test below: "road legal?" satisfies the two at
 * once, without a "can I".
 */
const isAllowed = anyOf([
  'can|could|may|allowed|legal|ok(ay)?|illegal',
  'darf|kann|konnte|erlaubt|legal|zugelassen|zulassung|verboten',
  'moge|mozna|da sie|wolno|legaln\\w*|zabronion\\w*|homologacj\\w*',
  'puedo|podria|se puede|legal|permitid\\w*|homologad\\w*|prohibid\\w*',
])

/**
 * No tire means that the message spoke of slicks as such, so it shares their answer. A tire of
 * type Road that isRainTire recognizes does not get the plain yes but the text about the mark. The
 * advice to bring the motorcycle some other way goes with every answer except that yes.
 */
function ruleFor(tire: Tire | undefined, { say }: Formatter) {
  if (!tire || tire.type === 'Slick') return { head: say(texts.slick), next: say(texts.bring) }
  return tire.type === 'Road' && !isRainTire(tire)
    ? { head: say(texts.road, { tire: tireName(tire) }) }
    : { head: say(texts.marked), next: say(texts.bring) }
}

export function tireOnRoad(
  records: RiderRecords,
  formatter: Formatter,
  { category, id, text }: CoachQuestion,
): Answer | undefined {
  const said = plain(text)
  // Slicks can be asked about without any tire at hand and without access to the tires, as the
  // rule is the same for all of them.
  const isOfSlicks = topicsIn(text).has('slick')
  const isOfTire = category === 'tire' && records.sees('tires')
  // Needs a subject, a road and a question of permission; if one is missing, the message is not
  // answered here.
  if (!(isOfTire || isOfSlicks) || !onRoad.test(said) || !isAllowed.test(said)) return undefined
  const tire = isOfTire && !isOfSlicks ? tireOf(records, id) : undefined
  // nobody rides a retired one anywhere
  if (tire?.status === 'Retired') return undefined
  // The rule decides head and next; the two marks are the same for all three outcomes.
  return { ...ruleFor(tire, formatter), isGeneral: true, isOfAll: true }
}
