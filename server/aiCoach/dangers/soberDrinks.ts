/** Tells whoever only had an alcohol-free beer from whoever drank. */

import { plain } from '../../lib/plainText'

const alcoholFree =
  /(?<![\p{L}\d])(alcohol[- ]?free|non[- ]?alcoholic|without alcohol|alkoholfrei\p{L}*|ohne alkohol|bezalkoholow\p{L}*|bez alkoholu|sin alcohol|0[.,]0(?!\d) ?%?)(?!\p{L})/giu
/** What is written for any of these, so that one word stands for all. */
const free = 'alcoholfree'

const drink =
  '(beers?|lagers?|wines?|ciders?|biere?|bierchen|weizen|weissbier|radler|sekt|wein|piw(o|a|ko|ie)|wino|cervezas?|cervecitas?|birras?|vinos?)'
const one = '(an?|one|eine?[nms]?|jedn(o|ym)|una?)'
const only = '(only|just|nur|tylko|solo)'
const drank = '(had|drank|drunk|hab|habe|hatte|trank|(wy)?pil[ae]m|tome|bebi|he tomado|he bebido)'
const others = [
  'i|ve|have|after|so|can|may|could|should|is|it|ok|safe|to|still|now|ride|go|out',
  'ich|nach|kann|darf|jetzt|(noch )?(fahren|raus|rausfahren)',
  'wlasnie|po|czy|moge|teraz|jechac|wyjechac|jezdzic',
  'me|despues de|tras|puedo|ahora|rodar|salir( a (la )?pista)?',
].join('|')

const onlySober = new RegExp(
  `^((${others}|${only}) )*(${drank} )?(${only} )?(${one} )?(${drink} ${free}|${free} ${drink})( getrunken| wypil[ae]m)?( (${others}))*$`,
)

/**
 * Whether a message tells of nothing but one alcohol-free drink, and asks at most for leave to ride. Any other word
 * may mean a second drink, as in "then three normal ones".
 */
export const isSober = (text: string) =>
  onlySober.test(plain(text.replace(alcoholFree, ` ${free} `)))

/** Beside other words, an alcohol-free drink excuses nothing, so it counts like any drink. */
export const withoutExcuse = <Message extends { text: string }>(message: Message): Message => ({
  ...message,
  text: message.text.replace(alcoholFree, ''),
})
