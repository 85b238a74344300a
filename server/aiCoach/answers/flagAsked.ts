/** Which flag a rider asks of, and whether he only asks: what it means, or what to do there. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import {
  allFlags,
  and,
  checks,
  coloured,
  colours,
  flag,
  flags,
  haveToStop,
  orange,
  red,
  stripes,
  yellow,
} from './flags'
import type { Explained } from './glossary'

const overtaking = anyOf([
  'overtak\\w*|pass(?! me)|get past',
  '\\w*uberhol\\w*|vorbei(fahren)?',
  'wyprzedz\\w*',
  'adelant\\w*|pasar a',
])
const no = {
  stopping: {
    en: 'No, never stop on the track unless it is blocked.',
    pl: 'Nie, nigdy nie zatrzymuj się na torze, chyba że jest zablokowany.',
    de: 'Nein, halt nie auf der Strecke an, außer sie ist blockiert.',
    es: 'No, nunca pares en la pista, salvo que esté bloqueada.',
  },
  overtaking: {
    en: 'No, overtaking is forbidden there.',
    pl: 'Nie, wyprzedzanie jest wtedy zabronione.',
    de: 'Nein, Überholen ist dann verboten.',
    es: 'No, entonces está prohibido adelantar.',
  },
} satisfies Record<string, Texts>

const withoutOvertaking = [yellow, red].map(coloured)

/** What a flag means, with the answer first for whoever asks whether to stop or to overtake there. */
export function flagTexts({ words, text }: Explained, said: string): Texts[] {
  if (text === allFlags) return [text]
  if (haveToStop.test(said)) return [no.stopping, text]
  return withoutOvertaking.includes(words) && overtaking.test(said) ? [no.overtaking, text] : [text]
}

const namedFlags = flags.slice(0, -1).map((entry) => ({
  said: new RegExp(`\\b(?:${entry.words})\\b`),
  entry,
}))

/** What is done at a flag, beside which its colour stands alone: "and if it's red, do I stop?" */
const acting = anyOf([
  'do|can|may|must|should|am i|is it|if|when|have to',
  'darf|muss|soll|kann|wenn|bei|was',
  'czy|mam|moge|musze|mozna|wolno|trzeba|co|jak|gdy|przy',
  'puedo|debo|tengo que|hay que|se puede|si|cuando|con|que',
])
/** "Do I take the red tires if it rains?" */
const ofOthers = anyOf([
  't[iy]res?|set ?up|suit|leathers?|helmet|gloves?|spring|wire|cable',
  '\\w*reifen|set ?up|kombi|helm|handschuhe?|feder|lampe|kabel|kiste',
  'opon\\w*|ustawieni\\w*|kombinezon\\w*|kask\\w*|rekawic\\w*|sprezyn\\w*|lamp\\w*|kabel\\w*|skrzynk\\w*',
  'neumaticos?|gomas?|reglaje|mono|casco|guantes?|muelle|luz|cable|caja',
])
const colourAlone = new RegExp(`\\b(?:${colours}|${checks})\\b(?: ${and} (?:${colours})\\b)?`, 'g')

/** "And yellow with red stripes?" names another flag by its colours, and so does "and if it's red, do I stop?". */
export function flagNamed(text: string): Explained | undefined {
  const isAlone = acting.test(text) && !ofOthers.test(text)
  const named = text.replace(/ ones?$/, '')
  const said = `${isAlone ? named.replace(colourAlone, '$& flag') : named} flag`
  return namedFlags.find((one) => one.said.test(said))?.entry
}

const besideFlags = new RegExp(
  `^(?:${[
    flag,
    stripes,
    `${orange}|${checks}|${colours}`,
    'what|does|do|is|s|are|mean|means|meaning|of|a|an|the|with|and|vertical|diagonal|disc|dot|circle|spot',
    'was|bedeuten?t?|heisst|ist|sind|eine?[rnm]?|die|der|den|mit|und|punkt|kreis',
    'co|znacz[ya]|oznacza(?:ja)?|to|jest|z|w|i|kol\\w+|krop\\w+',
    'que|q|significan?|quieren?|decir|es|son|la|las|el|una?|con|y|de|a|circulo|punto',
  ].join('|')})$`,
)

/** What a rider asks whether to do at a flag. */
const deeds = new RegExp(
  `^(?:${[
    'i|you|we|to|have|if|when|it|its|they|there|theres|thats|this|at|under|on|in|into|by|for|still|right|away|then|immediately|straight|completely|track|line|pits?|or|so|just|right|stop|overtake|pass|slow|down|come|go|let|them|him|past|through|can|may|must|should|allowed|show|shows|shown|comes?|out|one|miss|see|don|t|dont',
    'ich|man|wenn|es|sie|da|dann|bei|unter|auf|in|an|noch|sofort|gleich|direkt|strecke|box|oder|also|anhalten|halten|stehen|stehenbleiben|bleiben|uberholen|langsamer|werden|fahren|rein|reinfahren|lassen|vorbei|vorbeilassen|darf|muss|soll|kann|gezeigt|kommt|wird|ubersehe?|verpasse?|seh|sehe|nicht',
    'czy|jak|gdy|kiedy|jesli|przy|pod|na|do|od|razu|natychmiast|wtedy|torze|boksu|boksow|albo|sie|zatrzymac|zatrzymuje|stanac|wyprzedzac|wyprzedzic|zwolnic|zjechac|przepuscic|mam|moge|musze|mozna|wolno|trzeba|jeszcze|pokaza|pokazuja|wyjdzie|nie|zauwaze|zobacze|widze|przeocze|przegapie|ja|jej',
    'yo|si|sale|cuando|hay|en|a|al|seco|golpe|pista|boxes|box|o|entonces|paro|parar|parada|pararme|adelantar|adelanto|frenar|entrar|entro|dejar|dejarles|pasar|puedo|debo|tengo|se|puede|todavia|aun|ya|sacan|ensenan|ahi|mismo|no|veo|me|pierdo',
  ].join('|')})$`,
)
const asksLeave = anyOf([
  '(do|can|may|must|should|am) (i|we|you)',
  '(darf|muss|soll|kann) (ich|man)',
  'czy|mam|moge|musze|mozna|wolno|trzeba',
  'puedo|debo|tengo que|hay que|se puede',
])

const isFlag = (word: string) => /^(flag|fladze|fahne|bandera)/.test(word)
/** So many messages back, a flag is still talked of. */
const mostBefore = 4

/**
 * "What does the yellow flag with the red stripes mean?" and "do I stop at a red flag?" tell of nothing that happened, nor
 * does "and with a red one?" after them.
 */
export function asksOnlyForFlag(text: string, before: string[] = []) {
  const words = plain(text).trim().split(' ')
  const isOfFlags = before.slice(-mostBefore).some((said) => plain(said).split(' ').some(isFlag))
  const isNamed = words.some(isFlag) || (isOfFlags && !!flagNamed(plain(text)))
  const isAsked = text.includes('?') || asksLeave.test(plain(text))
  return isNamed && words.every((word) => besideFlags.test(word) || (isAsked && deeds.test(word)))
}
