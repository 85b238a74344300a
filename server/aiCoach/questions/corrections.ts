/** "No, I meant the rear" asks the question before it again, of the other end. */

import { plain } from '../../lib/plainText'
import type { Names } from './namedRecords'
import { parseQuestion } from './parsedQuestion'
import { type Part, partsOf, read } from './topics'

const corrects = new RegExp(
  `^(?:(?:${[
    'no|nope|nah|sorry|wait|i (?:only |just )?(?:meant?|was asking about)(?: only| just)?|not that(?: one)?',
    'nein|ne|nee|na|quatsch|ich mein(?:t)?e?(?: nur)?|ich hab(?:e)? (?:nur )?gemeint|gemeint (?:war|ist)',
    'nie|(?:tylko )?chodzi(?:lo)? mi (?:tylko )?o|mial[ea]m na mysli(?: tylko)?',
    '(?:solo )?me ref(?:eria|eri|iero) (?:solo )?al?|quiero decir|digo|queria decir',
  ].join('|')}) )+`,
)

/** "I meant the weekend after" as "the weekend after"; `said` is plain. */
export const withoutCorrection = (said: string) => said.replace(corrects, '')

/** The parts of the suspension at either end. */
const ofRear =
  /^((the|das|den|der|el) )?(rear )?(shock( absorber)?|damper|(hinteres )?federbein|tylny amortyzator|amortyzator|amortiguador( trasero)?)$/
const ofFront = /^((the|die|der|el|la) )?(front )?(forks?|gabel|widelec|przedni widelec|horquilla)$/

/** "No, I'm asking about the whole day, which was the best?" is one question. */
const ofWholeDay: [RegExp, string][] = [
  [
    /^(?:(?:no|nah|sorry),? )*(?:i (?:mean|meant)|(?:i'?m |i was )?(?:asking|talking) about) (?:the|that) (?:whole|entire) day[\s,.:–-]*/i,
    'the whole day ',
  ],
  [
    /^(?:(?:nein|nee?|na),? )*ich (?:meine?|rede von|frage? nach|meinte) (?:den|dem|diesen) ganzen tag[\s,.:–-]*/i,
    'den ganzen Tag ',
  ],
  [
    /^(?:(?:nie|no),? )*(?:pytam o|chodzi(?:ło|lo)? mi o|mam na myśli) ca[łl]y(?: ten)? dzie[ńn][\s,.:–-]*/i,
    'cały dzień ',
  ],
  [
    /^(?:no,? )*(?:me refiero a|me refería a|pregunto por|hablo de) todo (?:el|ese) d[íi]a[\s,.:–-]*/i,
    'todo el día ',
  ],
]

const whoOrWhat = '(?:who|what|wer|was|kto|co|qui[eé]n|qu[eé])'
const whichOne = '((?:which|what|welche[rnsm]?|kt[oó]r[aey]|jak[aie]|qu[eé]) \\p{L}+)'
const iMean =
  '(?:i (?:mean|meant)|(?:ich |i )?mein(?:e|te)?(?: ich| i)?|mam na my[sś]li|quiero decir|digo)'

/** "Who was on the rear, which tire I mean" asks which tire was on the rear. */
const ofThingMeant = [
  new RegExp(`^${whoOrWhat} ([^,.?!]+), ${whichOne} ${iMean}[?.! ]*$`, 'iu'),
  new RegExp(`^${whoOrWhat} ([^,.?!]+), ${iMean},? ${whichOne}[?.! ]*$`, 'iu'),
]

/** The message as the question that it stands for; anything but a correction to one thing, to one end of the motorcycle or to the whole day stays as it is. */
export function spellCorrection(text: string) {
  const ofThing = ofThingMeant.find((way) => way.test(text))
  if (ofThing) return text.replace(ofThing, '$2 $1')
  const ofDay = ofWholeDay.find(([way]) => way.test(text))
  if (ofDay) {
    const asked = text.replace(...ofDay)
    return asked === ofDay[1] ? `and ${asked}` : asked
  }
  const said = plain(text)
  const rest = withoutCorrection(said).replace(ofRear, 'rear').replace(ofFront, 'front')
  const words = rest === said ? [] : read(rest)
  const isEnd =
    words.some(({ topics }) => partsOf(topics).includes('end')) &&
    words.every(
      ({ topics }) => topics.length > 0 && partsOf(topics).every((part) => part === 'end'),
    )
  return isEnd ? `and ${rest}` : text
}

const ofMeaning =
  /\b(mean|meant|asking|mein\w*|gemeint|chodzi\w*|mysli|refier\w*|referi\w*|decir|digo)\b/
const restricting: Part[] = ['time', 'place', 'weather']

/** "No, I meant …", but not only "no"; `said` is plain. */
export const saysWhatWasMeant = (said: string) =>
  ofMeaning.test(said.slice(0, said.length - withoutCorrection(said).length))

/** "No, I meant the F3", "no, only this year I meant": the question before it, of another record or time. */
export function spellOtherMeant(known: Names, text: string) {
  const said = plain(text)
  const rest = withoutCorrection(said)
  if (!saysWhatWasMeant(said)) return text
  const { words, named } = parseQuestion(known, rest)
  const isNamed = Object.keys(named).length > 0
  const isOnly = words.every(
    ({ text: word, topics }) =>
      (!word && isNamed) ||
      (topics.length > 0 && partsOf(topics).every((part) => restricting.includes(part))),
  )
  const saysWhich = isNamed || words.some(({ topics }) => partsOf(topics).length > 0)
  return isOnly && saysWhich ? `and ${rest}` : text
}
