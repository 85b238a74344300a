/** Ways to say front or rear that name no wheel: "this front's been to hell and back, when did I buy it?" */

import type { Spelling } from './spelling'

export const noWheel: Spelling[] = [
  ["(?:to )?hell (?:and|an|n|&|'n'?|’n’?) back(?: again)?", ''],
  ['back (?:to|2) back', ''],
  ['back in the days?', 'then'],
  ['just back(?= *[,.!\\n])', ''],
  [
    '(?<!(?<!\\p{L})(?:the|my|this|that|and|or|n|front|came|come|coming|rolled|pulled|went|go|got) |[&+/] ?)back(?= (?:then|when|in)(?!\\p{L}))',
    '',
  ],
  ['(?<=(?<!\\p{L})(?:days?|weeks?|months?|years?|while|bit|ages) )back', 'ago'],
  ['(?:get|come|report) back to me', 'tell me'],
  [
    '(?:hinten und vorne?n?|vorne?n? und hinten)(?= (?:nicht|nich|ned|net|nix|nichts)(?!\\p{L}))',
    'gar',
  ],
  ['hintereinander', 'am stück'],
  ['hinterher', 'danach'],
  ['(?:noch ?mal|wieder|ganz) von vorne?', 'nochmal'],
  ['z ty[łl]u g[łl]owy', 'w pamięci'],
  [
    '(?:hace )?((?:\\d+|\\p{L}+) (?:d[ií]as?|semanas?|mes|meses|a[ñn]os?|tiempo)) (?:para )?atr[áa]s',
    'hace $1',
  ],
  ['en adelante', ''],
]
