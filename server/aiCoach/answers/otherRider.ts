/** "My mate is 20 kilos heavier, what do I change when he rides it?" */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import { looksBack } from '../questions/switchedSetups'

/**
 * Tells what to change on the suspension when a rider of another weight takes the motorcycle, and
 * how to get back to one's own values afterwards. otherRider first tests the message itself, and
 * only if that is no such question does it take it as a follow-up to the message before. The
 * patterns are matched against the output of plain, so they are spelt without accents. The result
 * holds all four languages, or is undefined where neither case fits.
 */
const texts = {
  forOther: {
    en: 'Set the sag again with that rider on, in full gear: a heavier one needs more preload, or stiffer springs if that isn’t enough, and then a little more rebound damping. A lighter one needs less of both. Note your own values first.',
    pl: 'Ustaw na nowo sag z tą osobą na motocyklu, w pełnym stroju: cięższa potrzebuje większego napięcia wstępnego, a gdy to nie wystarczy, twardszych sprężyn, i potem trochę większego tłumienia powrotu. Lżejsza potrzebuje obu mniej. Najpierw zapisz własne wartości.',
    de: 'Stell den Negativfederweg neu ein, mit dieser Person in voller Ausrüstung drauf: Wer schwerer ist, braucht mehr Vorspannung, oder härtere Federn, wenn das nicht reicht, und dann etwas mehr Zugstufe. Wer leichter ist, braucht von beidem weniger. Notier vorher deine eigenen Werte.',
    es: 'Vuelve a ajustar el sag con esa persona encima y todo el equipo: si pesa más, pon más precarga, o muelles más duros si no basta, y luego un poco más de rebote. Si pesa menos, menos de las dos cosas. Antes, anota tus propios valores.',
  },
  backAgain: {
    en: 'Go back to the values that you noted for yourself: preload, rebound and, if they were changed, the springs.',
    pl: 'Wróć do wartości zapisanych dla siebie: napięcie wstępne, tłumienie powrotu i sprężyny, jeśli były zmieniane.',
    de: 'Geh auf die Werte zurück, die du für dich notiert hast: Vorspannung, Zugstufe und, falls getauscht, die Federn.',
    es: 'Vuelve a los valores que anotaste para ti: precarga, rebote y, si los cambiaste, los muelles.',
  },
} satisfies Record<string, Texts>

/**
 * Asks for a comparison, not a weight: "he weighs 20 kilos more" matches, with two words in the
 * gap of up to four, while "he weighs 95 kg" does not.
 */
const otherWeight = anyOf([
  '(heavier|lighter) (\\w+ )?(than (me|i)|rider|mate|friend)|weighs? (\\w+ ){0,4}(more|less)|(kilos?|kg|stone|lbs|pounds) (heavier|lighter)',
  '(schwerer|leichter) als (ich|i)|(schwerere?|leichtere?)[rns]? (fahrer\\w*|kumpel|freund\\w*)|wiegt (\\w+ ){0,4}(mehr|weniger)|(kilo|kg) (schwerer|leichter)',
  '(ciezsz|lzejsz)\\w* (ode mnie|niz ja|kierowc\\w*|koleg\\w*|kolezank\\w*)|wazy (\\w+ ){0,4}(wiecej|mniej)|(kilo|kg|kilogram\\w*) (ciezsz|lzejsz)\\w*',
  'pesa (\\w+ ){0,4}(mas|menos)|mas (pesad|liger)[oa] que yo|(piloto|amig[oa]) (\\w+ )?mas (pesad|liger)[oa]',
])
/** "The Fireblade is 20 kilos heavier" tells of no rider. */
const ofBike = anyOf([
  '(\\w*bike|motorcycle|fireblade|r6) (is|weighs)',
  '(motorrad|maschine|moped|fireblade|r6) (ist|wiegt)',
  '(motocykl|moto|maszyna|fireblade|r6) (jest|wazy)',
  '(moto|fireblade|r6) (es|pesa)',
])
/**
 * Needed only where the caller has not already said, through isOfSetup, that the talk is of the
 * setup.
 */
const suspension = anyOf([
  'suspension|set ?up|preload|springs?|forks?|shock|sag|clicks?|settings?|damping|rebound',
  'fahrwerk\\w*|setup|vorspannung|federn?|gabel|dampfer|federbein|klicks?|einstellung\\w*|zugstufe',
  'zawieszeni\\w*|ustawieni\\w*|setup\\w*|sprezyn\\w*|widel\\w*|amortyzator\\w*|napieci\\w*|klik\\w*',
  'suspension(es)?|reglajes?|precarga|muelles?|horquilla|amortiguador|clics?|configuracion|setup',
])
/**
 * Without a word for doing something, a mere remark that a friend is heavier would get advice.
 */
const toChange = anyOf([
  'change|adjust|set|do|alter|turn|need|stiffen|soften',
  '\\w*(stell|ander|dreh)(e|en|n|t)?|mach(e|en)?|tun|brauch\\w*|muss',
  '(z|prze)?(mieni|ustawi|robi|stawi|kreci)(c|am|ac)|zrobic|ruszyc|trzeba',
  'cambi(o|ar)|toc(o|ar)|ajust(o|ar)|regul(o|ar)|hago|hacer|pongo|poner',
])
const ownTurn = anyOf([
  '(when|once|if|for) (i|me|my)\\b.*|back (to me|again)',
  '(wenn|wann|sobald) (ich|i) (\\w+ ){0,4}\\w+|fur mich( wieder)?',
  '(jak|gdy|kiedy) (\\w+ ){0,3}(ja|wsiad\\w*|wracam|wroce|jade)|dla mnie',
  'cuando (\\w+ ){0,3}(yo|vuelv[oa]|sub[oa]|me toc\\w+)|para mi',
])
/** A follow-up is as short as this. */
const mostWords = 10

/**
 * All five conditions must hold. isOfSetup stands in for the suspension word alone: weight and
 * change must still be named, and a text that ofBike or looksBack matches is turned down in any
 * case.
 */
const asksForOther = (said: string, isOfSetup: boolean) =>
  otherWeight.test(said) &&
  !ofBike.test(said) &&
  toChange.test(said) &&
  (isOfSetup || suspension.test(said)) &&
  !looksBack.test(said)

/** What to set for a rider of another weight, and afterwards for oneself. `last` is the message before. */
export function otherRider(text: string, last = '', isOfSetup = false): Texts | undefined {
  const said = plain(text)
  // Comes before the follow-up, so a message that asks about the other rider and also says "for
  // me" gets the advice for the other one.
  if (asksForOther(said, isOfSetup)) return texts.forOther
  // Ten words still pass, eleven do not. The message before must itself be a question about
  // another rider, judged by the same isOfSetup, so a second follow-up in a row finds no such
  // question before it and gets undefined.
  const isMore = said.split(' ').length <= mostWords && asksForOther(plain(last), isOfSetup)
  return isMore && ownTurn.test(said) ? texts.backAgain : undefined
}
