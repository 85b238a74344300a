/** "No, I meant the rear" asks the question before it again, of the other end. */

import { plain } from '../../lib/plainText'
import { partsOf, read } from './topics'

const corrects = new RegExp(
  `^(?:(?:${[
    'no|nope|nah|sorry|wait|i (?:meant?|was asking about)|not that(?: one)?',
    'nein|ne|nee|na|quatsch|ich mein(?:t)?e?|ich hab(?:e)? gemeint|gemeint (?:war|ist)',
    'nie|chodzi(?:lo)? mi o|mialem na mysli|mialam na mysli',
    'me refiero a|me referia a|quiero decir|digo|queria decir',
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

/** The message as the question that it stands for; anything but a correction to one end of the motorcycle or to the whole day stays as it is. */
export function spellCorrection(text: string) {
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
