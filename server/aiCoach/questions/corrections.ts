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

/** The message as the follow-up that it stands for; anything but a correction to one end of the motorcycle stays as it is. */
export function spellCorrection(text: string) {
  const said = plain(text)
  const rest = withoutCorrection(said)
  const words = rest === said ? [] : read(rest)
  const isEnd =
    words.some(({ topics }) => partsOf(topics).includes('end')) &&
    words.every(
      ({ topics }) => topics.length > 0 && partsOf(topics).every((part) => part === 'end'),
    )
  return isEnd ? `and ${rest}` : text
}
