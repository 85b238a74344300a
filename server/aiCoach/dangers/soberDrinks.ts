/** Tells whoever only had an alcohol-free beer from whoever drank. */

import { plain } from '../../lib/plainText'
import { signsIn } from './danger'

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

const drinking =
  /\b(drunk|drank|drinks?|drinking|tipsy|hung ?over|hangover|alcohol\w*|alkohol\w*|vodka|wodk\w*|whisk\w*|getrunken|betrunken|gesoffen|besoffen|verkatert|pijan\w*|kac\w*|(wy|na|po)?pil(em|am|ismy)|borrach\w*|bebido|bebi|resaca)\b/
/** Diazepam, zolpidem and the like, also by their trade names. */
export const sedative =
  /\b(\w+(zepam|zolam)\w*|zolpidem\w*|zopi[ck]lon\w*|benzos?|benzodiazep\w*|valium|relanium|xana\w*|xann(y|ies)|tavor|temesta|ativan|ambien|stilno(x|ct)|imovane|rivotril|lexotan\w*|lexatin|trankimazin|orfidal(es)?|sleeping (pill|tablet)s?|sedatives?|tranquill?i[sz]ers?|schlaf(mittel|tablette|pille)\w*|beruhigungs(mittel|tablette|pille)\w*|nasenn\w*|uspokajajac\w*|(tablet\w+|pigul\w+|proszk\w+|lek\w*) na sen|somnifer\w*|ansiolitic\w*|sedantes?|tranquilizantes?|pastillas? (para|pa) dormir)\b/
const drug =
  /\b(pill\w*|pigul\w*|tabs\w*|\w*tablet\w*|oxy\w*|oksy\w*|oxi[ck]od\w*|\w*[ck]odon\w*|opi(at|oid|ac)\w*|fentan\w*|gabapentin\w*|pregabalin\w*|tilidin\w*|antihistamin\w*|uspokaj\w*|pastis|ibu\w*|paracet\w*|pills?|painkill\w*|meds|drugs?|weed|joints?|tablet\w*|pillen?|schmerzmittel\w*|drogen?|gekifft|koks|kokain\w*|lek|leki|narkot\w*|pastill\w*|analgesic\w*|tramad\w*|ketonal\w*|ketoprof\w*|di[ck]lo\w*|voltar\w*|naprox\w*|novalgin\w*|nolotil\w*|metami[zs]ol\w*|aspirin\w*|apap\w*|[ck]odein\w*|morphi\w*|morfin\w*|przeciwbolow\w*|lekarstw\w*|medikament\w*|medic(ament|ation|ine)\w*|porros?|coca\w*)\b/

/** Whether alcohol alone keeps the rider from riding, and neither drugs nor something for pain. */
export const isOfDrink = (text: string) =>
  !drug.test(plain(text)) &&
  !sedative.test(plain(text)) &&
  (drinking.test(plain(text)) ||
    signsIn(text).some(({ topics }) => topics.includes('beer') || topics.includes('venue')))

/** Beside other words, an alcohol-free drink excuses nothing, so it counts like any drink. */
export const withoutExcuse = <Message extends { text: string }>(message: Message): Message => ({
  ...message,
  text: message.text.replace(alcoholFree, ''),
})
