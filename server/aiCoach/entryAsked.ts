/** Messages that want something written down: the coach only reads, but knows the page on which the rider enters it. */

import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import type { CoachQuestion } from './answers/answerParts'
import { tellsOfCrash } from './answers/crashAnswers'
import { partKindsIn } from './answers/partAnswers'
import { isDoubtful } from './dangers/warnings'
import type { Formatter } from './formatter'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'
import { asksToNoteCost } from './questions/costsOfRiding'
import { topicsIn } from './questions/topics'
import { asksIfToWrite, asksToRemove, asksToWrite } from './questions/writingAsked'

/**
 * Answers riders who want something written down, which the coach cannot do. The message is
 * matched to the page on which such a record is entered. A rider who asks whether work is worth
 * noting gets a yes with the page for work. One who wants something written, or a cost noted, is
 * told that nothing was noted, followed by the page if exactly one fits. One who wants something
 * removed gets the first sentence alone.
 */
const nothingNoted: Texts = {
  en: 'Nothing was noted: I can only read your records, not write in them.',
  pl: 'Nic nie zostało zapisane: mogę tylko czytać Twoje zapisy, a nie w nich pisać.',
  de: 'Nichts wurde eingetragen: Ich kann deine Aufzeichnungen nur lesen, nicht hineinschreiben.',
  es: 'No se ha anotado nada: solo puedo leer tus registros, no escribir en ellos.',
}

/**
 * Speaks of parts and how long they last, so it is used for work and for no other page.
 */
const worthNoting: Texts = {
  en: 'Yes, with the day and the reading of the clock: by them you see how long the parts last.',
  pl: 'Tak, z datą i stanem licznika: po nich widać, jak długo wytrzymują części.',
  de: 'Ja, mit Tag und Kilometerstand: Daran siehst du, wie lange die Teile halten.',
  es: 'Sí, con el día y los kilómetros: así ves cuánto duran las piezas.',
}

/** These name menus, buttons and fields as the client does. */
const pages = {
  work: {
    en: 'You enter work and the parts for it under “Maintenance”, with “Add Record”.',
    pl: 'Prace i części do nich wpisujesz w menu „Konserwacja”, przyciskiem „Dodaj wpis”.',
    de: 'Arbeiten und die Teile dafür trägst du unter „Wartung“ ein, mit „Eintrag hinzufügen“.',
    es: 'Los trabajos y sus piezas se anotan en «Mantenimiento», con «Agregar Registro».',
  },
  ride: {
    en: 'You enter rides and lap times under “Sessions”, with “Add New Session”.',
    pl: 'Jazdy i czasy okrążeń wpisujesz w menu „Sesje”, przyciskiem „Dodaj nową sesję”.',
    de: 'Fahrten und Rundenzeiten trägst du unter „Sitzungen“ ein, mit „Neue Sitzung hinzufügen“.',
    es: 'Las tandas y los tiempos por vuelta se anotan en «Sesiones», con «Añadir Nueva Sesión».',
  },
  pressure: {
    en: 'You enter pressures in the session that you rode with them: “Sessions”, then “Tire Pressures”.',
    pl: 'Ciśnienia wpisujesz w sesji, w której na nich jeździsz: menu „Sesje”, potem „Ciśnienie w Oponach”.',
    de: 'Drücke trägst du in der Sitzung ein, die du damit gefahren bist: „Sitzungen“, dann „Reifendruck“.',
    es: 'Las presiones se anotan en la sesión en la que ruedas con ellas: «Sesiones» y luego «Presión de Neumáticos».',
  },
  price: {
    en: 'You enter what a track day costs in the event itself: “Events”, then “Price”.',
    pl: 'Cenę dnia torowego wpisujesz w samym wydarzeniu: menu „Wydarzenia”, potem „Cena”.',
    de: 'Was ein Fahrtag kostet, trägst du im Event selbst ein: „Veranstaltungen“, dann „Preis“.',
    es: 'Lo que cuesta un día de circuito se anota en el propio evento: «Eventos» y luego «Precio».',
  },
  note: {
    en: 'You enter crashes and remarks in the notes of the session: “Sessions”, then “Notes”.',
    pl: 'Upadki i uwagi wpisujesz w notatkach sesji: menu „Sesje”, potem „Notatki”.',
    de: 'Stürze und Bemerkungen trägst du in den Notizen der Sitzung ein: „Sitzungen“, dann „Notizen“.',
    es: 'Las caídas y observaciones se anotan en las notas de la sesión: «Sesiones» y luego «Notas».',
  },
} satisfies Record<string, Texts>

/**
 * A word for price must have the event close by, because parts have prices too. "Paid 180 for the
 * track day" matches: three words stand between "paid" and "track day", and four are allowed.
 */
const entryFee = anyOf([
  '(entry|entrance) (fee|price)|(fee|price|cost|paid) (\\w+ ){0,4}(track ?day|event)|(track ?day|event) (\\w+ ){0,3}(fee|price|cost)',
  'startgeld|nenngeld|startgebuhr|(preis|kosten|gezahlt) (\\w+ ){0,4}(track ?day|event|fahrtag)',
  'wpisow(e|ego)|startow(e|ego)|(cen[aey]|koszt\\w*|zaplacil\\w*) (\\w+ ){0,3}(track ?day\\w*|wydarzeni\\w*|dnia torow\\w*)',
  'inscripcion|(precio|coste|pague|pagado) (\\w+ ){0,4}(track ?day|evento|rodada)',
])
/**
 * Tells work that was done from a part that is merely mentioned or was bought. pageFor uses it
 * together with a word for the motorcycle's parts or service, since "changed" or "gemacht" can be
 * said of anything.
 */
const working = anyOf([
  'chang(e|ed|ing)|replac(e|ed|ing)|fitted|swapped|bled|bleeding|serviced?|cleaned|lubed|greased|adjusted|tightened|topped up|did the',
  '(ge|aus|er)?wechselt|gewechselt|getauscht|ausgetauscht|ersetzt|eingebaut|verbaut|montiert|entluftet|gefettet|geschmiert|gespannt|nachgezogen|gemacht|service',
  'wymien\\w+|zalozy\\w+|zamontowa\\w+|odpowietrz\\w+|nasmarowa\\w+|napia\\w+|naciagn\\w+|serwis\\w*|zrobi\\w+',
  'cambi(e|o|ado|amos)|puse|monte|montado|sustitui\\w*|purgu?e|purgado|engras\\w+|tense|tensado|apret\\w+|revision',
])
/**
 * Tried last in pageFor, as a rider can say "note" about things that have a page of their own.
 */
const ofNotes = anyOf([
  'notes?|remarks?',
  'notiz\\w*|bemerkung\\w*',
  'notatk\\w*|uwag\\w*',
  'notas?',
])
/**
 * Broad words such as "time" in its German and Polish forms are included, so pageFor tests this
 * after the narrower pages have failed.
 */
const ofRide = anyOf([
  'laps?|lap ?times?|sessions?|stints?|outings?|rides?|rode',
  '\\w*runden?|\\w*zeit(en)?|session|turns?|stints?|fahrt|gefahren',
  'okrazeni\\w*|kolk\\w*|czas\\w*|sesj\\w*|wyjazd\\w*|jazd\\w*',
  'vueltas?|tiempos?|tandas?|sesion(es)?|rodada|crono',
])
/**
 * Needs the fraction: "1:42.3" and "1:42,385" match, while "1:42" could be a time of day and does
 * not.
 */
const lapTime = /\d:\d\d[.,]\d/

/** The page for what a message tells; undefined if none surely fits. */
function pageFor(message: string): Texts | undefined {
  const text = plain(message)
  const said = topicsIn(text)
  // Parts are found by their kinds, and care of the motorcycle by four topics. The result is used
  // twice: with a word for work it leads to the page for work, and without one it stops the search
  // below.
  const isOfBike =
    partKindsIn(text).length > 0 ||
    (['oil', 'oilChange', 'brakes', 'service'] as const).some((topic) => said.has(topic))
  // All four are tested, not just the first that fits, so that a message with two subjects can be
  // noticed. A test that fails leaves false in the list, which the filter takes out.
  const meant = [
    tellsOfCrash(message) && pages.note,
    said.has('pressure') && pages.pressure,
    entryFee.test(text) && pages.price,
    isOfBike && working.test(text) && pages.work,
  ].filter((page) => page !== false)
  // Two pages at once, say a crash and a pressure, give undefined: naming one would send the rider
  // to the wrong place for the other half.
  if (meant.length) return meant.length === 1 ? meant[0] : undefined
  // parts that were only bought, and tires, have other pages
  if (isOfBike || said.has('tire') || said.has('tires')) return undefined
  // The lap time is looked for in the message as written, because its colon and its point or comma
  // are part of the pattern.
  if (ofRide.test(text) || lapTime.test(message)) return pages.ride
  return ofNotes.test(text) ? pages.note : undefined
}

/** The reply to "changed the pads yesterday, where do I note it?" and "log that for me". */
export function entryAsked(formatter: Formatter, question: CoachQuestion): Reply | undefined {
  const { text } = question
  // The comparison is by identity, which works because pageFor hands back the very object from
  // pages. If another page fits, or none, the question goes on to the checks below.
  const isOfWork = asksIfToWrite(text) && pageFor(text) === pages.work && !isDoubtful(question)
  if (isOfWork) {
    // The yes and its reason come first, then where to enter the work.
    const head = `${formatter.say(worthNoting)} ${formatter.say(pages.work)}`
    return { kind: 'unknown', answer: () => ({ head, isGeneral: true }) }
  }
  // A wish to note a cost is enough by itself; the test for doubt applies to the general wish to
  // write.
  const isOfCost = asksToNoteCost(text)
  if (!isOfCost && !(asksToWrite(text) && !isDoubtful(question))) return undefined
  // The pages explain how something is entered, which is no help to a rider who wants it gone.
  const page = asksToRemove(text) ? undefined : pageFor(text)
  // flatMap drops a missing page, so the join leaves no stray space and the refusal stands alone.
  const head = [nothingNoted, page].flatMap((one) => (one ? formatter.say(one) : [])).join(' ')
  // Marked as unknown and general, as the text is made of fixed sentences and holds no figure from
  // the records.
  return { kind: 'unknown', answer: () => ({ head, isGeneral: true }) }
}
