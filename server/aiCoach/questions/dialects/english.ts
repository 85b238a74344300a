/** English as riders speak it, with the Scots "whit" and "oot". */

import { after, before, type Spelling } from './spelling'

export const english: Spelling[] = [
  // "she thinks she's stuck since the summer. Is she?"
  [
    /(?:^|(?<=[.?!]))[^.?!]*(?<!\p{L})(?:s?he|i)(?:['’]?s|['’]?m| is| am| has been) (?:been )?stuck since ([^.?!]+)[.!]+ *(?:is s?he|am i|has s?he)(?= *(?:$|\?))/giu,
    'how much quicker have I got since $1',
  ],
  ['sesh', 'session'],
  // "which sector am I bleeding time in?"
  ['bleeding(?= (?:(?:the|most|any|all|so much|my) )*(?:time|tenths|seconds))', 'losing'],
  ['(?<=(?:which|what) )s(?= (?:am|is|do|did|was|costs?))', 'sector'],
  ['f ?/ ?r', 'front and rear'],
  ['hot minus cold', 'how much did the pressure rise'],
  ['before or after (?:lunch|noon|midday|the break)', 'in the morning or in the afternoon'],
  // "how many filters have I got & when do I need the next one?"
  [
    /&(?= (?:when|what|how|where|who|which|do|does|did|is|are|can|have|has|will)(?!\p{L}))/giu,
    'and',
  ],
  // "which weekends are taken next year?"
  [
    'which (?:weekends|dates)(?=[^.?!]*(?:booked|taken|blocked|busy|gone)(?!\\p{L}))',
    'which events',
  ],
  ['(?<=which events[^.?!]*)(?:taken|blocked|busy|gone)', 'booked'],
  // "is it gonna stay dry?"
  [after('will it|gonna|going to') + '(?:stay|keep|remain) dry', 'be dry'],
  [/ō/giu, 'o'],
  ['(?<!\\b(?:in|o|of) )the morn', 'tomorrow'],
  ['oot', 'out'],
  ['whit(?= (?:did|does|dae|is|was|time|wis))', 'what'],
  ['wi(?= (?:it|this|that|the|my|her|him))', 'with'],
  [after('this|that|other|wet|dry|hot') + 'yin', 'one'],
  // "diff to the wet map" means a setup, "the fuel map" doesn't
  ['(?<=(?:to|from|with|and|vs) the (?:wet|dry|hot) )map', 'setup'],
  [after('next') + 'time out(?! (?:of|to|with)(?!\\p{L}))', 'stint'],
  // a session ends with a flag
  [
    'before (?:they|the marshals?) (?:flagged|waved|called|pulled|brought) (?:us|me|everyone|everybody) (?:all )?(?:off|in|out)',
    '',
  ],
  ['(?:fork|shell) out(?= (?:for|on))', 'pay'],
  // "what's it setting me back?", but "what's setting me back?" asks for what slows him
  [
    "(?<=(?:what|how much)(?:['’]?s| is| are) (?:\\p{L}+ ){1,4})setting (?:me|us) back",
    'costing me',
  ],
  // "what did it set us back?"
  ['(?<=(?:what|how much) (?:did|does|will|would) (?:\\p{L}+ ){1,3})set (?:me|us) back', 'cost me'],
  ['the now', 'now'],
  // "brake fluid was done when exactly?"
  [
    /^\s*((?:the |my |her )?\p{L}+(?: \p{L}+)?) (was|were) (done|changed|fitted|serviced|replaced) when(?: exactly| again| last)?(?!\p{L})/iu,
    'when $2 $1 $3',
  ],
  // "has she turned a wheel this year?"
  [
    after("has|have|did|hasn[’']?t|not") +
      '(?:it|she|he|this (?:thing|one|bike)) (?:even )?(?:turned? a wheel|moved? an inch|moved?(?= (?:at all )?this (?:year|season)))',
    'it been ridden at all',
  ],
  // "mean!" is praise, and no average
  [/^\s*mean\s*[.!,]+\s+(?=\p{L})/iu, ''],
  [
    after('what|which') + 'rear' + before('(?:was|were|did) i (?:on|use|using|ride|riding)'),
    'rear tire',
  ],
  // "the ol girl" is a motorcycle, and no oil
  [
    "ol['’](?= ?\\p{L})|" +
      after('the|my|this|that|good|poor|lil|little') +
      'ol' +
      before('girl|gal|lass|lady|bird|beast|bus|dog|thing|bike|motorbike|motorcycle|machine|nail'),
    'old',
  ],
  ['next to(?= (?:me|mine|my|us|ours|our|him|his|her|hers|them)(?!\\p{L}))', 'beside'],
  ['payed', 'paid'],
  // "are we good for another weekend or am I pushing it?"
  ['or (?:am i|are we) (?:just )?pushing (?:it|my luck)', ''],
  ['(?:moaning|whinging|whining)(?= about)', 'complaining'],
  ['(?:coughed|squared|settled|paid) up', 'paid'],
  ['wks', 'weeks'],
  ['wk', 'week'],
  ['mths|mnths', 'months'],
  // "ile mth ma silnik?" counts the hours of an engine
  ['(?<!(?<!\\p{L})il[eu](?!\\p{L}).*)mn?th', 'month'],
  ['lappies', 'laps'],
  // laps are turned, and that names no corner
  [
    /(?<=\blaps? (?:(?:did|do|have|had) )?(?:i|we)(?:['’]ve)? (?:\p{L}+ )?)turn(?:ed)?(?!\p{L})/giu,
    'ride',
  ],
  ['spondulicks|smackers|smackeroos', 'money'],
  [after('i') + '(?:rolled|pulled|trundled)' + before('(?:back )?in'), 'came'],
  [
    after('(?:faster|quicker|slower|better|worse)(?: \\p{L}+){0,3}') +
      'then' +
      before('what|my|the|this|on|with|last|yesterday|usual|before|in'),
    'than',
  ],
]
