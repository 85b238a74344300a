/** What riders say of a tire on its own page, where the same words elsewhere mean a place or a fork. */

import { word } from './spelling'

/** On the page of a tire, "when did I put it back on?" names no rear one. */
const putBack = word(
  '(?<=(?<!\\p{L})(?:it|them|this|this one|go|goes|going|went|come|came|get|got|been|put|sent) )back(?! (?:tire|tyre|wheel|one|end)(?!\\p{L}))',
)

/** Of a tire, "taucht der noch was?" asks whether it is any good, and not whether a fork dives. */
const anyGood =
  /(?<!\p{L})taucht(?= (?:der|die|das|er|dieser)(?: reifen)?(?: noch| überhaupt)* (?:was|etwas)(?!\p{L}| ein(?!\p{L})))/giu

/** "How many laps did this one here last?" names the tire, and not the track. */
const thisOneHere = new RegExp(
  [
    '(?<=(?<!\\p{L})this one) here(?= (?:last|lasted|has|is|was|got|cost|done?)(?!\\p{L}))',
    '(?<=^(?:den|der|dieser|diesen)) hier',
    '(?<=(?<!\\p{L})(?:hat|ist|hält|war) (?:der|dieser)) hier',
    '(?<=(?<!\\p{L})(?:ma|jest|miała|zrobiła|wytrzymała) ta) (?:tu|tutaj)',
    '(?<=(?<!\\p{L})est[ea]) de aqu[ií]',
  ]
    .map((way) => `${way}(?!\\p{L})`)
    .join('|'),
  'giu',
)

/** Of a tire, "wos woa do mei schnellste" means with it, and not here. */
const withIt = /(?<=(?<!\p{L})w(?:or|oa|ar) )do(?= mei)/giu

/** "How many laps has this front behind it?" names no rear one. */
const behindIt = word('behind (?:it|him|her|them|itself)(?: (?:already|now))?')

/** "Która z moich tylnych?" names the tires of one end. */
const ofRear = word('tyln(?:ych|ymi)(?! (?:opon|gum|klock|hamul|tarcz))')
const ofFront = word('przedni(?:ch|mi)(?! (?:opon|gum|klock|hamul|tarcz))')

/** On its page, "what did we pay for the last one?" means this tire. */
const lastPaid = word(
  '(?<=(?<!\\p{L})(?:pay|paid|give|gave|cost|costs) (?:\\p{L}+ ){0,2})(?:the|this|my) last one',
)

const wets = word('wets')
const are = word('r(?= (?:they|these|those|the|my)(?!\\p{L}))')

/** "Cuántos km lleva?" asks what it has done, and not since when something was fitted. */
const done = word('(?<=(?:km|kms|kil[óo]metros) )lleva')

export const spellOfTire = (text: string) =>
  text
    .replace(done, 'tiene')
    .replace(anyGood, 'taugt')
    .replace(thisOneHere, '')
    .replace(putBack, '')
    .replace(withIt, 'damit')
    .replace(behindIt, 'on it')
    .replace(lastPaid, 'it')
    .replace(wets, 'rain tires')
    .replace(are, 'are')
    .replace(ofRear, 'opon z tyłu')
    .replace(ofFront, 'opon z przodu')
