/** Spells out what riders write as they speak, so that everything after it reads ordinary words. */

import { costsWithout } from './dialects/costsWithout'
import { countedAgo } from './dialects/countedAgo'
import { english } from './dialects/english'
import { german } from './dialects/german'
import { noWheel } from './dialects/noWheel'
import { spellOfTire } from './dialects/ofTires'
import { polish } from './dialects/polish'
import { severalLanguages } from './dialects/severalLanguages'
import { spanish } from './dialects/spanish'
import { word } from './dialects/spelling'
import { spentMoney } from './dialects/spentMoney'
import { swissGerman } from './dialects/swissGerman'
import { spokenLimits } from './spokenLimits'

/** Each only where no other language has the same word: an English "hot" stays hot. */
const spellings = [
  ...noWheel,
  ...english,
  ...german,
  ...swissGerman,
  ...polish,
  ...spanish,
  ...severalLanguages,
  ...spokenLimits,
  ...countedAgo,
  ...costsWithout,
  ...spentMoney,
].map(([spoken, written]) => [typeof spoken === 'string' ? word(spoken) : spoken, written] as const)

export const spellDialect = (text: string, isOfTire = false) =>
  spellings.reduce(
    (spelled, [spoken, written]) => spelled.replace(spoken, written),
    isOfTire ? spellOfTire(text) : text,
  )
