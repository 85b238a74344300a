/** How riders ask on the page of an event what it costs in all, what they have ticked off, and what is to be bought for it. */

import { anyOf } from './askingHow'

const allInWays = [
  'all in|all up|all told|(all|everything) (together|included|in)|in total|total|altogether|the (whole )?lot|grand total|start to finish',
  'alles in allem|all ?inclusive|alles (zusammen|inklusive|inkl|drin)|insgesamt|unterm strich|summa summarum|in summe|gesamt|zusammengerechnet|ois (zam|zamm|zusammen)',
  'w sumie|lacznie|razem|ze wszystkim|wszystko (razem|w sumie)|w calosci|calosciowo|do kupy',
  'todo (sum|junt|cont|inclu)\\w+|(sumando|contando|juntando)(lo)? todo|en total|con todo',
]
const allIn = anyOf(allInWays)
const onlyAllIn = new RegExp(`^(${allInWays.join('|')})$`)
const paying = anyOf([
  'cost\\w*|runn?in[g]? (me|us)|(set|sets|setting|knock\\w*) (me|us) back|damage|spen[dt]\\w*|pa(y|id|ying)|price|bill|out of pocket|dropped|blown|rush(ing)? me|(money|cash|quid|euros?)',
  '\\w*kost\\w*|\\w*zahl\\w*|ausgeb\\w*|ausgegeben|preis|geld|kohle|euro|los(geworden)?',
  'koszt\\w*|plac\\w*|zaplac\\w*|wyda\\w+|wychodzi|wyjdzie|wysz(lo|edl)|kas[aey]|pieni\\w+',
  'cost\\w*|cuest\\w*|sal(e|ir|io|iendo|dra)|gast\\w*|pag\\w+|dinero|pasta|euros?|precio',
])

/** A trip costs more than its entry. */
const trip = anyOf([
  '(trip|outing|jaunt|weekend away|adventure)',
  '(ausflug|trip|reise|ausfahrt|ganze spass)',
  '(wyjazd|wypad|wycieczk[ae]|cala zabawa)',
  '(viaje|escapada|excursion|aventura)',
])

/** "What's today running me all in?", "what did the trip cost?" */
export const asksAllIn = (text: string) =>
  (allIn.test(text) || trip.test(text)) && paying.test(text)

/** "…, all in?" belongs to the clause before it. */
export const saysOnlyAllIn = (clause: string) => onlyAllIn.test(clause)

const ticked = {
  en: '(?:(ticked|checked|crossed)( (it|them|things|stuff))? off|ticked)',
  de: 'ab ?ge?hak(t|lt)|obghaklt|abghakt',
  pl: '(odhaczy|odfajkowa|odkresli|zaznaczy)l[aei]?m?|odhaczon[eya]|odfajkowan[eya]',
  // a lap time is "marcado", too
  es: 'tachad[oa]s?|tache|(?:marcad[oa]s?|marque)(?= .*lista)',
}
const whatTicked = new RegExp(
  `^(?:(?:and|ok|so|und|a|i|y|e|(?:show|tell) me|zeig mir|pokaz|powiedz|dime) )*(?:${[
    `(?:what|whats|which)(?: \\w+){0,5} ${ticked.en}`,
    `(?:was|wos|welche)(?: \\w+){0,5} (?:${ticked.de})`,
    `(?:co|ktore)(?: \\w+){0,4} (?:${ticked.pl})`,
    `(?:que|q|k|cuales)(?: \\w+){0,4} (?:${ticked.es})`,
  ].join(
    '|',
  )})(?: (?:already|yet|so far|now|on (?:the|my) (?:\\w+ )?list|schon|bis jetzt|bisher|auf der liste|juz|do tej pory|na liscie|ya|hasta ahora|(?:en|de) la lista))*$`,
)
/** "What haven't I ticked off?" */
const open =
  /\b(not|havent|have nt|isnt|arent|haven t|isn t|aren t|left|still|nicht|ned|net|nit|noch|nie|jeszcze|no|sin|falta|queda)\b/

/** "And what have I ticked off already?" */
export const asksTicked = (text: string) => whatTicked.test(text) && !open.test(text)

const until =
  '(?: (?:before|for|by|until|till|bis|vor|fur|furs|zum|noch|do|przed|na|antes|para|pa|pal|hasta)(?: \\w+){0,5})?'
const toBuy = new RegExp(
  `^(?:(?:and|ok|so|und|a|i|y) )*(?:${[
    '(?:what|whats|anything|is there anything)(?: else)?(?: (?:do|have|should|must|am|is|i|we|left|still|need|needs|gotta|got|to|there|that))* (?:buy|buying|order|ordering|restock|pick up|stock up on|get in)(?: still| in| again)?',
    '(?:was|wos)(?: (?:muss|soll|sollte|hab|habe|ich|i|wir|ma|alles|noch|mir|uns|ist|fehlt|vorher|bis \\w+|vor \\w+(?: \\w+)?|fur \\w+(?: \\w+)?))* (?:(?:ein|nach|zu|be)?(?:kaufen|stellen|sorgen)|einzukaufen|zum einkaufen|nachzukaufen|nachbestellen|bsorgn)',
    '(?:muss|soll|sollt) (?:ich|i|ma|wir)(?: (?:noch|was|etwas|irgendwas|vorher))* (?:(?:ein|nach)?kaufen|besorgen|bestellen)',
    '(?:czy )?(?:musze|mam|trzeba)(?: (?:cos|jeszcze))+ (?:(?:do|za)?kupic|zamowic)',
    'co(?: (?:musze|mam|trzeba|powinnam|powinienem|jeszcze|mi|zostalo|do|bede|musiala|musial))* (?:(?:do|za)?kupic|kupienia|zamowic|zamowienia|dokupienia)',
    '(?:que|q|k)(?: (?:tengo|hay|debo|me|nos|falta|queda|toca|necesito|que|q|por|mas|todavia|aun))* (?:comprar|pedir|encargar|pillar)',
  ].join('|')})${until}$`,
)

/** "What do I need to buy before Tuesday?" names nothing that is to be bought. */
export const asksToBuy = (text: string) => toBuy.test(text)
