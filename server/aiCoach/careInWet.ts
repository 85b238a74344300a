/** "Never been here in the rain, where do I have to be careful?": the rider's own notes on the wet track, then what is slippery on any. */

import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import { type CoachQuestion, cornerText } from './answers/answerParts'
import type { Formatter } from './formatter'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'
import { namesOf, type Place } from './questions/namedRecords'
import { parseQuestion } from './questions/parsedQuestion'
import { homeOf } from './questions/scope'
import type { RiderRecords } from './riderRecords'

/**
 * The names in braces are filled in by say(), so each language must keep the same ones. The text
 * of ofCorner ends in a colon because the corner's note is appended straight after it.
 */
const texts = {
  noted: {
    en: '{track} in the wet, your note of {day}: “{note}”',
    pl: '{track} na mokrym, Twoja notatka, {day}: „{note}”',
    de: '{track} im Nassen, deine Notiz vom {day}: „{note}“',
    es: '{track} en mojado, tu nota del {day}: «{note}»',
  },
  ofCorner: {
    en: '{track} in the wet, your own note:',
    pl: '{track} na mokrym, Twoja własna notatka:',
    de: '{track} im Nassen, deine eigene Notiz:',
    es: '{track} en mojado, tu propia nota:',
  },
  everywhere: {
    en: 'Slippery on any wet track: kerbs, painted lines, standing water and the dark line of rubber where everybody rides in the dry. Brake upright, and ride beside that line.',
    pl: 'Na każdym mokrym torze śliskie są tarki, malowane linie, kałuże i ciemny ślad gumy tam, gdzie wszyscy jadą na suchym. Hamuj w pionie i jedź obok tego śladu.',
    de: 'Rutschig sind auf jeder nassen Strecke Curbs, lackierte Linien, Pfützen und die dunkle Gummispur, auf der im Trockenen alle fahren. Brems aufrecht und fahr neben dieser Spur.',
    es: 'En cualquier pista mojada resbalan los pianos, las líneas pintadas, los charcos y la franja oscura de goma por donde todos pasan en seco. Frena con la moto recta y rueda al lado de esa franja.',
  },
  notNoted: {
    en: '{track}: you have no note on it in the wet yet',
    pl: '{track}: nie masz jeszcze notatki z jazdy na mokrym',
    de: '{track}: Aus dem Nassen hast du dort noch keine Notiz',
    es: '{track}: aún no tienes ninguna nota en mojado',
  },
} satisfies Record<string, Texts>

/**
 * Serves twice, on the question and on the rider's stored notes, so a word added here also changes
 * which notes are found.
 */
const rain = anyOf([
  'rain\\w*|wet|damp|pour(s|ing)|puddles?|standing water',
  '\\w*regen|regne\\w*|schutte\\w*|nass\\w*|feucht\\w*|pfutzen?',
  'deszcz\\w*|(po)?pada(lo|c)?|leje|mokr\\w+|kaluz\\w+',
  'lluvia|lluev\\w+|llov\\w+|mojad[oa]|agua|charcos?',
])
const care = anyOf([
  'careful|care|watch (out|it|for)|look out|beware|avoid|slipp\\w+|greasy|sketchy|dodgy|tricky|dangerous|(worst|bad|nasty) (spots?|places?|corners?|bits?)',
  'aufpass\\w*|achten|obacht|vorsicht\\w*|in acht|rutsch\\w*|glatt|gefahrlich\\w*|heikel\\w*|heikle\\w*|tuckisch\\w*',
  'uwaza\\w*|uwage|ostrozn\\w+|slisk\\w*|niebezpieczn\\w+|zdradliw\\w+',
  'cuidado|ojo|atent[oa]|fijar\\w*|resbal\\w+|patina\\w*|peligros\\w+|delicad\\w+|traicioner\\w+',
])
/**
 * The gaps allow a few words between question word and verb: in "what do i have to look out for",
 * the five words "do i have to look" just fit before "out".
 */
const place = anyOf([
  'where|wheres|(which|what) (corners?|turns?|bends?|parts?|spots?|places?|bits?)|(what|anything) (\\w+ ){0,5}(for|out|careful|avoid)|(corners?|spots?|places?) (\\w+ ){0,3}(careful|avoid|watch)',
  'wo|worauf|auf was|welche\\w* (kurven?|stellen?|ecken?)|(kurven?|stellen?|ecken?) (\\w+ ){0,4}(aufpass|acht|vorsicht|rutsch|gefahrlich|glatt)\\w*',
  'gdzie|na co|ktor\\w+ (zakre\\w+|miejsc\\w*)|(zakre\\w+|miejsc\\w+) (\\w+ ){0,3}(slisk|uwaz|niebezp)\\w*',
  'donde|(en )?(que|q|cuales|cual) (curvas?|zonas?|sitios?|partes?)|(con|a) (que|q)|(curvas?|zonas?|sitios?) (\\w+ ){0,4}(cuidado|resbal\\w+|peligros\\w+)',
])
/** These have answers of their own, and so has what was ridden there. */
const ofOther = anyOf([
  'tires?|tyres?|pressures?|setup|suspension|clicks?|visor|suit|road|drive|van|did i|lap ?times?|crash\\w*',
  'reifen|luftdruck|druck|setup|fahrwerk|klicks?|visier|kombi|strasse|autobahn|anfahrt|bestzeit|gesturzt',
  'opon\\w*|cisnieni\\w*|ustawieni\\w*|zawieszeni\\w*|wizjer\\w*|kombinezon\\w*|drodze|autostrad\\w*|czas\\w*',
  'neumatic\\w*|gomas|presion\\w*|configuracion|suspension|visera|mono|carretera|autopista|tiempos?|cai',
])

/**
 * Rain, care and place must all be there, in any order. "Where is it slippery in the rain" passes,
 * while "where must i be careful with tyres in the rain" is turned away by the tyres.
 */
const asksForCare = (text: string) =>
  rain.test(text) && care.test(text) && place.test(text) && !ofOther.test(text)

/** What he wrote on rides in the wet, or of the rain, the latest first; then the corners whose notes name it. */
function notesInWet(records: RiderRecords, formatter: Formatter, { id, name: track }: Place) {
  const { say, day } = formatter
  // A dry ride gives an empty list, which flatMap drops, so only ids of wet rides remain.
  const wet = new Set(records.rides().flatMap((ride) => (ride.isWet ? ride.id : [])))
  // A note counts if its ride was wet, even when its words never mention it, or if its words name
  // rain, even without a ride. Nothing is sorted here: the order is the one records.notes() gives.
  const ofRides = records
    .notes()
    .filter(({ trackId }) => trackId === id)
    .filter(({ sessionId, text }) => wet.has(sessionId ?? '') || rain.test(plain(text)))
    .map(({ at, text }) => say(texts.noted, { track, day: day(at), note: text }))
  // Every field of a corner note is searched, turned into a string first so that a number or a
  // missing value can't break plain().
  const ofCorners = records
    .cornerNotes(id ?? '')
    .filter((note) => Object.values(note).some((part) => rain.test(plain(String(part)))))
    .map((note) => cornerText(note, note.cornerNumber, formatter))
  const [corner, ...corners] = ofCorners
  // The first entry becomes the head of the answer. When that is a corner's note, it gets the
  // track's name in front and loses its ** marks; the later corners stay as they are. With no
  // notes at all the result is an empty list.
  return ofRides.length || !corner
    ? [...ofRides, ...ofCorners]
    : [`${say(texts.ofCorner, { track })} ${corner.replaceAll('**', '')}`, ...corners]
}

/**
 * Counts only the facts below the head: of six notes, one goes into the head, four follow and the
 * last is left out.
 */
const mostNotes = 4

export function careInWet(
  records: RiderRecords,
  formatter: Formatter,
  { category, id, text }: CoachQuestion,
): Reply | undefined {
  if (!asksForCare(plain(text))) return undefined
  const { say } = formatter
  // A place named in the question goes before the one the page belongs to, so asking about another
  // track from a track's page looks up the other.
  const there = parseQuestion(namesOf(records), text).named.place ?? homeOf(records, category, id)
  const everywhere = say(texts.everywhere)
  // The notes are gathered here, before answer() is called. A place without an id gets no lookup
  // and ends up as one without notes.
  const [first, ...others] = there?.id ? notesInWet(records, formatter, there) : []
  return {
    kind: 'advice',
    isForNextRide: true,
    // The general advice is given in either case. With a note, it follows that note in the head.
    // Without one it stands alone, and the fact below says that nothing is noted, or is false when
    // no place is known; only then is the answer marked as general.
    answer: () =>
      first
        ? { head: `${first} ${everywhere}`, facts: others.slice(0, mostNotes) }
        : {
            head: everywhere,
            facts: [!!there && say(texts.notNoted, { track: there.name })],
            isGeneral: there ? undefined : true,
          },
  }
}
