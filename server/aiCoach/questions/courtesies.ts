/** Messages that are only polite: a thank-you, a greeting, or an emoji. */

import { plain } from '../../lib/plainText'
import { anyOf } from './askingHow'

const greeting =
  /^(hi|hello|hey|good (morning|evening|afternoon)|czesc|hej|siema|dzien dobry|dobry wieczor|hallo|moin|servus|guten (morgen|tag|abend)|hola|buen[oa]s( dias| tardes| noches)?)( (there|coach|again|trenerze|zusammen))*$/

/** Each word ends before the next one begins, so that no text takes long to read. */
const thanks =
  /^(?:(?:thanks|thank you|thx|thank|ty|cheers|ta|very much|so much|a lot|many|for (that|the help)|mate|coach|ok|okay|good|great|nice|cool|perfect|got it|all right|alright|understood|dzieki|dziekuje|bardzo|wielkie|super|spoko|jasne|rozumiem|danke|dir|schon|dankeschon|vielen dank|alles klar|verstanden|merci|passt|klasse|top|gut|prima|dobra|dobrze|okej|(ha|he|ja|je){2,}h?|lol|xd|nice one|gracias|muchas|mil|vale|genial|perfecto|entendido|de acuerdo)(?: |$))+$/

const thankful =
  /\b(thanks|thank|thx|ty|ta|cheers|dzieki|dziekuje|danke|dankeschon|merci|gracias)\b/

export const isThanks = (text: string) => thankful.test(plain(text))

const emoji = /\p{Extended_Pictographic}/u

export const isGreeting = (text: string) => greeting.test(plain(text).trim())

export const isCourtesy = (text: string) => {
  const said = plain(text).trim()
  return !text.includes('?') && (said ? thanks.test(said) || greeting.test(said) : emoji.test(text))
}

const evening = anyOf([
  '^(after|once) the last (\\w+ ){1,3}(there|we|i|it|is)',
  '^(nach|noch) (der|dem|da|de|m) letzt\\w+ \\w+ (gibts?|geht|gehts|gemma|geh|trink\\w*|wird)',
  '^po ostatni\\w+ \\w+ (jest|bedzie|idziemy|ide|pijemy)',
  '^despues de (la|el) ultim[ao] \\w+ (hay|vamos|voy|nos|toca)',
])
const treats = anyOf([
  '(a|the|some) (beers?|drinks?|pint|barbecue|bbq|dinner|wine)',
  'bier(chen)?|schnapsl?|grillen|grillerei|essen|wein',
  'piw(o|ko)|grill|kolacja|wino',
  'cervezas?|canas?|barbacoa|cena|vino',
])

/** "After the last group there's a beer, and then we walk to the hotel" asks nothing, whatever groups there are. */
export const tellsOfEvening = (text: string) =>
  !text.includes('?') && evening.test(plain(text)) && treats.test(plain(text))
