/** "My best lap today?", "and last time?" means the visit before that of today. */

import { plain } from '../../lib/plainText'
import { type ParsedQuestion, topicsOf } from './parsedQuestion'

const onlyLastTime =
  /^(?:(?:and|und|a|i|y) )?(?:(?:on |at )?(?:the |my )?last (?:time|visit)|(?:beim |das )?letzte[sn]? (?:mal|besuch)|(?:ostatnim|poprzednim) razem|ostatnio|(?:en )?(?:la |mi )?ultima (?:vez|visita))(?: (?:here|there|hier|dort|tu|tam|aqui|alli))?$/

/** The message as the step that it stands for; anything else stays as it is. */
export const spellLastTime = (text: string, last: ParsedQuestion | undefined) =>
  last && topicsOf(last).has('today') && onlyLastTime.test(plain(text))
    ? 'and the time before'
    : text
