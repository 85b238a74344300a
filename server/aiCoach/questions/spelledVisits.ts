/** "My best lap today?", "and last time?" means the visit before that of today. */

import { plain } from '../../lib/plainText'
import { anyOf } from './askingHow'
import { type ParsedQuestion, topicsOf } from './parsedQuestion'

const onlyLastTime =
  /^(?:(?:and|und|a|i|y) )?(?:(?:on |at )?(?:the |my )?last (?:time|visit)|(?:beim |das )?letzte[sn]? (?:mal|besuch)|(?:ostatnim|poprzednim) razem|ostatnio|(?:en )?(?:la |mi )?ultima (?:vez|visita))(?: (?:here|there|hier|dort|tu|tam|aqui|alli))?$/

export const asksLastTimeOnly = (text: string) => onlyLastTime.test(plain(text))

/** The message as the step that it stands for; anything else stays as it is. */
export const spellLastTime = (text: string, last: ParsedQuestion | undefined) =>
  last && topicsOf(last).has('today') && asksLastTimeOnly(text) ? 'and the time before' : text

const oftenThere = anyOf([
  '^(have|had|was) i (been )?(here|there) (more than once|(quite )?often|many times|several times|a few times)( (before|already))?( or (just|only) (the )?once)?$',
  '^(war|bin) ich (da|hier|dort) (schon )?(ofters?|mehrmals|mehrfach)( mal)?( gefahren| gewesen)?( oder (nur|erst|bloss) ein ?mal)?$',
  '^(czy )?(bylem|bylam|jezdzilem|jezdzilam) (tu|tutaj|tam) (juz )?(czesciej|(wiele|kilka|pare|wiecej) razy|wiecej niz raz)( czy tylko (jeden )?raz)?$',
  '^(ya )?(he estado|estuve|he rodado|rode) (ya )?(aqui|alli|ahi) (ya )?((mas|varias|muchas) veces|mas de una vez)( o solo una( vez)?)?$',
])

/** "Have I been here more than once?" asks how often; by its words alone, "more" would ask for the longest day. */
export const spellOftenThere = (text: string) =>
  oftenThere.test(plain(text)) ? 'how often have I been here?' : text
