/** "Are warmers worth it at five degrees?" */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { isRainTire } from '../../tires/isRainTire'
import { anyOf } from '../questions/askingHow'
import type { FigureAnswering } from './figureAnswers'
import { onWarmers, tireWarmers } from './tireCare'

/**
 * Puts a yes in front of the advice that tireWarmers gives, unless the page is that of a rain
 * tire. The yes speaks of slicks and dry tires, so it would contradict what follows for a rain
 * tire.
 */
const yes: Texts = {
  en: 'Yes, warmers are worth it on slicks and other dry tires, most of all in the cold: they grip from the first corner, and the pressure is right from the start.',
  pl: 'Tak, koce opłacają się przy slickach i innych oponach na suchy tor, najbardziej w zimnie: trzymają od pierwszego zakrętu, a ciśnienie zgadza się od początku.',
  de: 'Ja, Reifenwärmer lohnen sich bei Slicks und anderen Trockenreifen, am meisten in der Kälte: Sie haben von der ersten Kurve an Grip, und der Druck stimmt gleich.',
  es: 'Sí, los calentadores valen la pena con slicks y otros neumáticos de seco, sobre todo con frío: agarran desde la primera curva y la presión está bien desde el principio.',
}

/**
 * Written without accents, as the text goes through plain before it is tested: "notig" stands for
 * the German word with an umlaut.
 */
export const worthIt = anyOf([
  'worth|need|bother|(take|bring|pack) (\\w+ )?(warmers?|blankets?|them)|should i|make sense|any point|without',
  'lohn\\w*|bringen|bringts?|mitnehmen|mitzunehmen|brauch\\w*|notig|sinn\\w*|ohne',
  'warto|oplaca\\w*|brac|wziac|zabrac|potrzeb\\w*|sens|bez',
  'vale\\w* la pena|merece\\w*|llevar(me|los)?|llevo|hacen? falta|necesit\\w*|conviene|sin',
])
/** "Are the warmers packed?", "how many do I have?" */
const ofThings = anyOf([
  'packed|list|have i|do i have|cost|buy|price',
  'eingepackt|liste|hab ich|kost\\w*|kauf\\w*|preis',
  'spakowan\\w*|lis\\w+|mam|kosztuj\\w*|kupi\\w*|cen\\w*',
  'lista|tengo|cuestan?|compr\\w*|precio',
])

export function asksIfWarmersPay(text: string) {
  const said = plain(text)
  return onWarmers.test(said) && worthIt.test(said) && !ofThings.test(said)
}

/** What a rain tire needs is told without a yes. */
export const warmersWorth: FigureAnswering = async (records, formatter, scope) => {
  const how = await tireWarmers(records, formatter, scope)
  // Stays undefined off the page of a tire, and then the yes is told.
  const own = records
    .tires()
    .find(({ id }) => scope.category === 'tire' && id === scope.related.tire)
  return own && isRainTire(own) ? how : { ...how, head: `${formatter.say(yes)} ${how.head}` }
}
