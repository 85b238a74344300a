/** Messages that only ask for the one before or after what was just told: "and before that?", "y el siguiente cuándo es?" */

import { plain } from '../../lib/plainText'
import { withoutCorrection } from './corrections'

/** What a message calls the thing beside the one that was told. */
const things = {
  event:
    /^(events?|trackdays?|races?|dates?|weekend\w*|wochenende|termine?|rennen|veranstaltung|wydarzeni\w*|wyscig\w*|wyjazd\w*|impreza|eventos?|rodada|carrera|fecha|cita|finde)$/,
  session:
    /^(session|run|stint|outing|turn|lauf|durchgang|ausfahrt|sesj\w*|przejazd\w*|wyjazd\w*|tur[aey]|tanda|sesion|salida|manga)$/,
  visit: /^(time|visit|ride|mal|besuch|fahrt|raz\w*|wizyt\w*|jazd\w*|vez|visita)$/,
  day: /^(day|tag|dzien|dnia|dniu|dia)$/,
  work: /^(change|job|service|work|\w*wechsel|wartung|inspektion|arbeit|wymian\w*|serwis\w*|napraw\w*|cambio|trabajo|servicio|revision)$/,
  training: /^(training|workout|exercises?|ubung\w*|trening\w*|cwiczeni\w*|entren\w+|ejercicios?)$/,
}
export type Thing = keyof typeof things

const earlier =
  /^(before|beforehand|earlier|previous|prior|davor|zuvor|vorher|vorherig\w*|vorig\w*|przedtem|wczesniej\w*|poprzedni\w*|antes|anterior)$/
const later =
  /^(after|afterwards|following|danach|darauf|nachher|(darauf)?folgende\w*|ubernachste\w*|potem|pozniej|despues|luego)$/
/** By itself, "when is the next event?" counts from today. */
const nextOne = /^(next|nachste\w*|nastepn\w*|kolejn\w*|siguiente|proxim[oa])$/

const andThen = /^(and|und|y|e) (then|dann|entonces)$/
const joined =
  /^((and|n|und|ond|a|i|y|e|what about|how about|was ist mit|wie wars in|co z|que hay de|que tal) )+/

const small = new Set(
  [
    'from so ok but the a an one ones that this it its those there what whats s when where which how about is was were are did do does have has had my any anything some something else come comes came happens in at on of with',
    'von aus bei na aber der die das dem den des ein eine einen einer eins er es sie was wos wann wo welche welcher welches ist is war waren gibt gibts hab habe hatte da dort noch auch denn im in am beim mit steht kommt kam',
    'z ze co jak kiedy gdzie jest byl byla bylo byly sa to ten ta te tego tej tym ta nim nia niej niego jakis jakas jakies cos mam mialem mialam jeszcze byc w we na czy ktory ktora ktore',
    'mas el la lo los las un una uno que cual cuando donde es fue era hay habia de del eso esa ese esto esta este en con tengo tenia hice otro otra alguno alguna algun algo viene toca',
  ].flatMap((line) => line.split(' ')),
)

const ifAny =
  /\b(any|anything|what else|(was|wos) .*noch|co .*jeszcze|que mas|is there|gibts?|noch (was|eine?[nrs]?)|czy|jakis|jakas|jakies|cos|hay|algun[oa]?|algo)\b/

export type Step = {
  way: 'before' | 'after'
  /** What the message calls it, which may stand for several things. */
  names: Thing[]
  /** It only says "the next one", which may also be counted from today. */
  isNext: boolean
  /** "Is there one before it?" */
  asksIfAny: boolean
  /** "And when was the one before?" */
  asksWhen: boolean
}

/** Nothing if a message says anything else: "how many laps in the one before?" is a question of its own. */
export function stepSaid(text: string): Step | undefined {
  const whole = withoutCorrection(plain(text))
    .replace(/\btrack day/, 'trackday')
    .replace(/\bfin de semana\b/, 'finde')
    .replace(/\bpo (nim|niej|nich|tym|tej)\b/, 'potem')
    .replace(/\bprzed (nim|nia|nimi|tym|ta)\b/, 'przedtem')
  const said = whole.replace(joined, '')
  const words = said.split(' ')
  const kinds = Object.keys(things) as Thing[] // it has no other keys
  const namesOf = (word: string) => kinds.filter((kind) => things[kind].test(word))
  const steps = [earlier, later, nextOne]
  const isOnly = words.every(
    (word) => small.has(word) || steps.some((way) => way.test(word)) || namesOf(word).length,
  )
  const [isBefore, isAfter, isNext] = steps.map((way) => words.some((word) => way.test(word)))
  if (!isOnly && !andThen.test(whole)) return undefined
  // "what is the next date before that?"
  const way = isBefore ? 'before' : 'after'
  const isStep = isBefore || isAfter || andThen.test(whole) || (isNext && joined.test(whole))
  return isStep
    ? {
        way,
        names: words.flatMap(namesOf),
        isNext: !isBefore && !isAfter && !!isNext,
        asksIfAny: ifAny.test(said),
        asksWhen: /\b(when|wann|kiedy|cuando)\b/.test(said),
      }
    : undefined
}
