/** "Am I getting better or stuck like the ring road on a Friday?" doesn't ask about Friday. */

import { partsOf, read, topicsIn } from './topics'

const likes = [
  String.raw`(?:just )?like (?:a|an|the|some|my)`,
  String.raw`(?:so )?wie (?:eine?|der|die|das|a|da)`,
  // "jak podejść do pierwszej sesji" asks how to
  String.raw`(?:tak |niczym )?jak(?! \p{L}+(?:ć|[aiy]c|sc)(?!\p{L}))`,
  String.raw`(?:igual que|como) (?:el|la|los|las|un|una)`,
].join('|')

/** At the end of a message; after "as quick", a comparison is meant. */
const tail = new RegExp(
  String.raw`(?<=\p{L}{2}[^.!?]*)[\s,]+(?:${likes}) (\p{L}+)(?: [^.!?,]*)?(?=[\s.!?]*$)`,
  'iu',
)

/** Only what would restrict the question to a time or place, once the words compare with a thing unknown to a rider. */
export const withoutSimile = (text: string) =>
  text.replace(tail, (said, thing: string) => {
    const isOfRiding = topicsIn(thing).size > 0 || /^\p{Lu}/u.test(thing)
    const restricts = read(said).some(({ topics }) => partsOf(topics).includes('time'))
    return !isOfRiding && restricts ? '' : said
  })
