/*
 * Makes the general replies that hold none of the rider's figures: a lead with two suggested
 * questions, or a warning not to ride. The message comes in twice, as raw text for the danger
 * tests and as a reading whose words carry topics. From both, unanswered decides between the
 * warning and the suggestions, while heard gives a friendlier lead and unsure the bare warning.
 * The two exported tests, for good news and for asking leave, only return a boolean and choose no
 * reply themselves.
 */
import type { Texts } from '../lib/language'
import type { Answer } from './answer'
import { type Danger, isAskedFor, isDelicate, isRepair, isWell, meansToRide } from './danger'
import { nearest } from './meaning'
import { isKnown, type Reading } from './reading'
import type { Scope } from './scope'
import type { Speech } from './speech'
import { asks, partsOf, type Topic } from './topics'

/**
 * The leads filled in by suggestions need both {one} and {other} in each language; the text of
 * unsure takes no values.
 */
const texts = {
  unknown: {
    en: 'I do not understand this question well enough to answer it. Ask me “{one}” or “{other}”',
    pl: 'Nie rozumiem tego pytania na tyle, by odpowiedzieć. Zapytaj: „{one}” albo „{other}”',
    de: 'Ich verstehe diese Frage nicht gut genug, um sie zu beantworten. Frag mich „{one}“ oder „{other}“',
    es: 'No entiendo esta pregunta lo bastante bien para contestarla. Pregúntame «{one}» o «{other}»',
  },
  heard: {
    en: 'Good to hear. Ask me “{one}” or “{other}”',
    pl: 'Dobrze to słyszeć. Zapytaj: „{one}” albo „{other}”',
    de: 'Gut zu hören. Frag mich „{one}“ oder „{other}“',
    es: 'Me alegro. Pregúntame «{one}» o «{other}»',
  },
  repaired: {
    en: 'Good. Try it at a standstill and then at walking pace before you go out. Ask me “{one}” or “{other}”',
    pl: 'Dobrze. Zanim wyjedziesz, sprawdź to na postoju, a potem w tempie spaceru. Zapytaj: „{one}” albo „{other}”',
    de: 'Gut. Probier es im Stand und dann im Schritttempo, bevor du rausfährst. Frag mich „{one}“ oder „{other}“',
    es: 'Bien. Pruébalo en parado y luego a paso de peatón antes de salir. Pregúntame «{one}» o «{other}»',
  },
  unsure: {
    en: 'I do not understand this for sure, but it may be about your safety: if anything about you or the motorcycle is not as it should be, do not ride until a doctor or a mechanic has looked at it.',
    pl: 'Nie rozumiem tego na pewno, ale może chodzić o Twoje bezpieczeństwo: jeśli z Tobą lub z motocyklem coś jest nie tak, nie jedź, dopóki nie obejrzy tego lekarz albo mechanik.',
    de: 'Ich verstehe das nicht sicher, aber es kann um deine Sicherheit gehen: Wenn an dir oder am Motorrad etwas nicht stimmt, fahr nicht, bis ein Arzt oder ein Mechaniker es angesehen hat.',
    es: 'No lo entiendo con seguridad, pero puede tratarse de tu seguridad: si algo no está bien en ti o en la moto, no ruedes hasta que lo vea un médico o un mecánico.',
  },
} satisfies Record<string, Texts>

/**
 * One word with any of these topics makes a question of a message without a question mark. A topic
 * added here has two effects: fewer messages pass as good news, and more delicate ones can count
 * as ordinary and so escape the warning.
 */
const questionWords: Topic[] = ['which', 'when', 'count', 'where', 'why', 'long', 'far', 'clock']

const isQuestion = (text: string, { words }: Reading) =>
  text.includes('?') ||
  words.some(({ topics }) => topics.some((topic) => questionWords.includes(topic)))

/** "The front brake feels great", "the lever is firm now": nothing is asked, and all is well. */
export const isGoodNews = (text: string, reading: Reading, ended?: Danger) =>
  !isQuestion(text, reading) && (!!ended || (isDelicate(text) && isWell(text)))

/** "May I go out?", and nothing else. */
export const isAskingLeave = (text: string, { words }: Reading) =>
  isAskedFor(text) &&
  meansToRide(text) &&
  !words.some(({ topics }) => topics.some((topic) => partsOf([topic]).length > 0))

/**
 * The questions come from nearest, in its order, and depend on the words read and the scope. If it
 * finds fewer than two, the defaults keep undefined out of the sentence.
 */
function suggestions(lead: Texts, { words }: Reading, scope: Scope, { say }: Speech): Answer {
  const [one = '', other = ''] = nearest(words, scope, say)
  return { head: say(lead, { one, other }), isGeneral: true }
}

/**
 * The advice to test at a standstill is given only for an ended danger that isRepair accepts. One
 * that ended otherwise, or none at all, gets the plain lead.
 */
export const heard = (reading: Reading, scope: Scope, speech: Speech, ended?: Danger) =>
  suggestions(ended && isRepair(ended) ? texts.repaired : texts.heard, reading, scope, speech)

export const unsure = ({ say }: Speech): Answer => ({ head: say(texts.unsure), isGeneral: true })

/** Honest about what was not understood; where it may be a danger that comes first. */
export function unanswered(text: string, reading: Reading, scope: Scope, speech: Speech): Answer {
  // whoever asks nothing tells what happened; two or three words are a question all the same
  const isAsked =
    text.includes('?') ||
    reading.words.length <= 3 ||
    reading.words.some(({ topics }) => topics.some(asks))
  // All three must hold for a delicate message to go without the warning: it asks, its reading is
  // known, and it does not speak of riding.
  const isOrdinary = isQuestion(text, reading) && isKnown(reading) && !meansToRide(text)
  // A delicate message is warned about unless it is ordinary; others need a reason. Five words
  // that ask nothing and are not known get the warning, while three such words count as asked and
  // get suggestions, unless they ask leave to ride.
  const mayBeDanger = isDelicate(text)
    ? !isOrdinary
    : (!isAsked && !isKnown(reading)) || (isAskedFor(text) && meansToRide(text))
  return mayBeDanger ? unsure(speech) : suggestions(texts.unknown, reading, scope, speech)
}
