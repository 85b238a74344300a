/** What riders ask for around a track day and no field holds: the organiser's info text may tell some of it. */

import type { Event } from '@/contract/events'
import { plain } from '../../lib/plainText'
import type { Texts } from '../../lib/language'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import type { Scope } from '../questions/scope'
import { asksFuelThere, tellsFuel } from '../questions/unrecordedWords'
import type { RiderRecords } from '../riderRecords'

/**
 * toldOf in eventUnrecorded.ts turns a Thing into an answer. Sentences of the info text that pass
 * inInfo are quoted alone; without one, text is said, with advice, facts and a pointer to the
 * organiser where they apply.
 */
export type Thing = {
  /** With the event before it, if one is meant. */
  text: Texts
  /**
   * Gets the question as it comes, with no call to plain here, though the patterns below are
   * spelled without accents ("geoffnet", "schliesst"). A new pattern has to be spelled the same
   * way.
   */
  isAsked: (text: string, scope: Scope) => boolean
  /** Whether a sentence of the info text tells it after all. */
  inInfo?: (sentence: string) => boolean
  /** What to do then, unless the event is over. */
  advice?: Texts
  /** Whether the organiser can tell. */
  isOrganized?: boolean
  /** What else is known of it. */
  facts?: (records: RiderRecords, formatter: Formatter, event: Event<string>) => (string | false)[]
}

/**
 * Serves both the question and the info text, so a wording added for one is accepted in the other
 * as well.
 */
const bloodGroup = anyOf([
  'blood ?(type|group)',
  'blutgruppe',
  'grup\\w* krwi',
  '(grupo|tipo) (sanguineo|de sangre)',
])
/**
 * Covers a question that describes the person, such as "is anyone taking pictures", beside the
 * plain noun. Sentences of the info text are tested with the same patterns.
 */
const photographer = anyOf([
  'photographers?|(someone|anyone|anybody) (taking|shooting) (photos|pics|pictures)',
  'fotograf(en|in)?',
  'fotograf(a|em|ow|owie)?',
  'fotograf[oa]s?',
])
/**
 * Either "until when" comes before a track word and "open", or "when" before a verb of closing.
 * "Until when is the track open" matches, while "when does the track open" does not, as it asks
 * for the start.
 */
const closing = anyOf([
  '(until|till|til) (when|what time)\\b.*\\b(track|pits?|circuit|paddock)\\b.*\\bopen|(when|what time) (does|do) (the )?(track|pits?|circuit|paddock) (close|shut)',
  'bis wann\\b.*\\b(strecke|boxengasse|fahrerlager|paddock)\\b.*\\b(offen|auf|geoffnet)|wann (macht|schliesst) (die|das) (strecke|boxengasse|fahrerlager|paddock)',
  '(do ktorej|do kiedy)\\b.*\\b(tor|paddock|aleja)\\b.*\\b(otwart|czynn)\\w*|(o ktorej|kiedy) zamykaja (tor|paddock)',
  'hasta (cuando|que hora)\\b.*\\b(abiert[oa]|abre)\\b|(a que hora|cuando) cierra (el|la) (circuito|pista|paddock)',
])
/**
 * These three expressions carry no g flag: with it, test would remember its position between calls
 * and skip matches in the next sentence.
 */
const ofTrack =
  /\b(track|pits?|paddock|circuit|strecke|boxengasse|fahrerlager|tor|pista|circuito)\b/
const ends = /\b(clos\w+|until|schliess\w*|bis|zamkn\w*|zamyka\w*|do|cierra\w*|hasta)\b/
/**
 * Tested on the sentence as written, not on its plain form. In "9:00 – 17:00" it finds "0 – 1", so
 * a span of hours counts as an end even without a word such as "until".
 */
const fromTo = /\d ?[-–] ?\d/

/** "Track open 9:00 – 17:00", but not "sign on until 8:00". */
const tellsClosing = (sentence: string) =>
  ofTrack.test(plain(sentence)) && (ends.test(plain(sentence)) || fromTo.test(sentence))

/** Tasks of a team tell who brings what it needs, but nobody notes this. */
const forEvening = {
  en: '(bbq|barbe[cq]ue|barbie|grill|beers?|booze|drinks?|food|snacks?|sausages?|burgers?|charcoal|cool ?box|music)',
  de: '(\\w*grill|\\w*bier|getranke|essen|wurst\\w*|fleisch|kohle|kuhlbox|musik)',
  pl: '(grill\\w*|piw\\w+|napoj\\w*|jedzeni\\w*|kielbas\\w*|mies\\w+|wegiel|lodowk\\w*|muzyk\\w*)',
  es: '(barbacoa|parrilla|asado|birras?|cervezas?|bebidas?|comida|carne|chorizos?|carbon|nevera|musica)',
}
const whoBrings = anyOf([
  `who( s| is| are| will| ll)? (\\w+ )?(brings?|bringing|takes?|taking|gets?|getting|buys?|buying|sorts?|sorting) (\\w+ ){0,2}${forEvening.en}`,
  `wer (\\w+ )?(bringt|nimmt|besorgt|kauft|kummert sich um|holt) (\\w+ ){0,2}${forEvening.de}`,
  `kto (\\w+ )?(przywozi|przywiezie|przynosi|przyniesie|bierze|wezmie|zabiera|zabierze|ogarnia|zalatwia|kupuje|kupi) (\\w+ ){0,2}${forEvening.pl}`,
  `quien(es)? (\\w+ )?(llevan?|traen?|llevara|traera|pone|compra|se encarga de) (\\w+ ){0,2}${forEvening.es}`,
])

const ofCourse = anyOf([
  'courses?|lessons?|classes|school',
  '\\w*kurse?|lehrgang|fahrschule|\\w+training',
  'kurs\\w*|szkoleni\\w*',
  'cursos?|cursillos?|clases|escuela',
])
/** "Is there a beginners' course that day?", but not "should I book one?" */
const courseThere = anyOf([
  '(is|are|will) there\\b.*\\b(courses?|lessons?|classes|school|training for (beginners|novices))|(do|does) (they|the \\w+) (\\w+ )?(offer|run|do|have|give)\\b.*\\b(courses?|lessons?|classes|school)',
  '(gibt ?s|gibts|gibt es|bieten \\w+|ist|wird)\\b.*\\b(\\w*kurse?|lehrgang|fahrschule|einsteigertraining|anfangertraining|schnupper\\w*)',
  '(czy|jest|sa|bedzie|beda)\\b.*\\b(kurs|kursy|szkoleni[ea]|lekcje|szkolka)',
  '(hay|habra|ofrecen|dan|hacen)\\b.*\\b(cursos?|cursillos?|clases|escuela)',
])

/**
 * The order matters, since the lookup takes the first entry whose isAsked holds. "Who brings the
 * beer, and until when is the track open?" fits two of them and is answered about the beer,
 * because that entry stands earlier.
 */
export const thingsAround: Thing[] = [
  {
    text: {
      en: '{event}: whether there is a course is not recorded.',
      pl: '{event}: nie zapisano, czy jest szkolenie.',
      de: '{event}: Ob es einen Kurs gibt, ist nicht eingetragen.',
      es: '{event}: no está anotado si hay un curso.',
    },
    isAsked: (text) => courseThere.test(text),
    // Wider than the pattern for the question: "Beginner school at 8:30" tells of a course without
    // any "is there", so courseThere would miss it.
    inInfo: (sentence) => ofCourse.test(plain(sentence)),
    isOrganized: true,
  },
  {
    text: {
      en: '{event}: who brings it is not recorded.',
      pl: '{event}: nie zapisano, kto to przywozi.',
      de: '{event}: Wer das mitbringt, ist nicht eingetragen.',
      es: '{event}: no está anotado quién lo lleva.',
    },
    // With no inInfo the info text is not searched, and without isOrganized the rider is not sent
    // to the organiser: who brings the beer is a matter among the riders.
    isAsked: (text) => whoBrings.test(text),
  },
  {
    text: {
      en: '{event}: whether there is fuel at the track is not recorded.',
      pl: '{event}: nie zapisano, czy na torze jest paliwo.',
      de: '{event}: Ob es an der Strecke Sprit gibt, ist nicht eingetragen.',
      es: '{event}: no está anotado si hay gasolina en el circuito.',
    },
    advice: {
      en: 'Fill up before you get there.',
      pl: 'Zatankuj po drodze, przed torem.',
      de: 'Tank vorher voll.',
      es: 'Llena antes de llegar.',
    },
    isAsked: asksFuelThere,
    // A sentence that tells of fuel is worded unlike a question about it, hence a pattern of its
    // own. If one is found, the advice to fill up is left out.
    inInfo: (sentence) => tellsFuel.test(plain(sentence)),
    isOrganized: true,
  },
  {
    text: {
      en: 'Your blood group is not recorded.',
      pl: 'Twoja grupa krwi nie jest zapisana.',
      de: 'Deine Blutgruppe ist nicht eingetragen.',
      es: 'Tu grupo sanguíneo no está anotado.',
    },
    // The text has no {event}, so it reads the same whether or not an event is meant.
    isAsked: (text) => bloodGroup.test(text),
    inInfo: (sentence) => bloodGroup.test(plain(sentence)),
  },
  {
    text: {
      en: '{event}: nothing is recorded about a photographer.',
      pl: '{event}: o fotografie nic nie zapisano.',
      de: '{event}: Ob jemand fotografiert, ist nicht eingetragen.',
      es: '{event}: no hay nada anotado sobre un fotógrafo.',
    },
    isAsked: (text) => photographer.test(text),
    inInfo: (sentence) => photographer.test(plain(sentence)),
    isOrganized: true,
  },
  {
    text: {
      en: '{event}: until when the track is open is not recorded.',
      pl: '{event}: nie zapisano, do której otwarty jest tor.',
      de: '{event}: Bis wann die Strecke offen ist, ist nicht eingetragen.',
      es: '{event}: no está anotado hasta qué hora abre el circuito.',
    },
    // Question and info text need different tests here: the question asks for an end, while the
    // sentence may give it as a bare span of hours.
    isAsked: (text) => closing.test(text),
    inInfo: tellsClosing,
    isOrganized: true,
  },
]
