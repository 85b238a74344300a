/** Tells a short question that goes on with a conversation, such as "and hot, how much was it?", from a new danger. */

import { plain } from '../../lib/plainText'

/** So few words tell of nothing that happened. */
const mostWords = 6

const asksMore = new RegExp(
  [
    '(and|so|ok) (\\w+ )*(how (much|many|old|far|long)|which|when)',
    'und (\\w+ )*(wie ?(viele?|alt|weit|lange?)|welche[mnrs]?|wann)',
    '(a|i) (\\w+ )*(ile|kiedy|ktor\\w+|jaki\\w*)',
    'y (\\w+ )*(cuant[oa]s?|cuando|cual(es)?)',
  ]
    .map((way) => `^${way}\\b`)
    .join('|'),
)

export function isFurtherQuestion(text: string) {
  const said = plain(text)
  return asksMore.test(said) && said.split(' ').length <= mostWords
}
