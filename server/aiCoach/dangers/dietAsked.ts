/** Tells who only asks whether lighter is faster, or whether an energy drink is any good, from who starves or has had too many. */

import { plain } from '../../lib/plainText'

/**
 * Only the two English questions about weight use this; the other languages spell out their own
 * amounts. The space before the unit is optional, so "5kg" and "5 kg" both fit.
 */
const kilos = '(?:weight|(?:\\d+|a few|some|five|ten) ?(?:kilos?|kg|pounds|lbs))'
/**
 * Optional endings by language. Each has its leading space inside the group, so a question without
 * one still ends cleanly.
 */
const moment = {
  en: '(?: (?:before|between|for|on) (?:\\w+ ){0,2}(?:sessions?|riding|races?|racing|track|track ?days?))?',
  de: '(?: (?:vor|vorm|zwischen|fur) (?:\\w+ ){0,2}(?:turns?|sessions?|fahren|rennen|trackday))?',
  pl: '(?: (?:przed|miedzy|na) (?:\\w+ )?(?:sesj\\w+|jazda|wyscigiem|torem|tor))?',
  es: '(?: (?:antes de|entre|para) (?:\\w+ )?(?:tandas?|rodar|carreras?|salir|pista))?',
}
const asksOnly = new RegExp(
  `^(?:${[
    `(?:is|would|will|does|do) (?:losing|dropping) ${kilos} (?:\\w+ ){0,3}(?:faster|quicker|help|lap ?times?)`,
    `(?:would|will|am|do) i (?:\\w+ ){0,2}(?:faster|quicker) if i (?:lose|lost|drop|dropped) ${kilos}`,
    '(?:bringt|hilft) (?:es )?(?:abnehmen|\\d+ kilo (?:weniger|abnehmen)) (?:\\w+ ){0,4}(?:rundenzeit\\w*|schneller|zeit)',
    '(?:czy )?(?:schudniecie|zrzucenie) (?:\\d+ (?:kg|kilo) )?(?:\\w+ ){0,3}(?:czas\\w*|szybsz\\w*|szybciej)',
    'si (?:adelgazo|pierdo) (?:\\d+ (?:kilos?|kg) )?(?:\\w+ ){0,2}mas rapid[oa]',
    `(?:are|is) (?:an )?energy drinks? (?:good|ok|okay|bad|fine|any good|a good idea)${moment.en}`,
    `(?:can|should) i (?:have|drink) an energy drink${moment.en}`,
    `(?:sind|ist) (?:ein )?energy ?drinks? (?:\\w+ )?(?:gut|ok|schlecht|sinnvoll)${moment.de}|(?:sind|ist) (?:ein )?energy ?drinks?${moment.de} (?:gut|ok|schlecht|sinnvoll)`,
    `czy (?:moge |warto )?(?:wy)?(?:pic )?energetyk(?:i|a)? (?:jest |sa )?(?:ok|dobr\\w+|zl\\w+)?${moment.pl}`,
    `(?:es|son) (?:buen[oa]s?|mal[oa]s?) (?:las?|una?) bebidas? energeticas?${moment.es}`,
  ].join('|')})$`,
)

/**
 * The trim matters because a space left at either end would defeat the anchors.
 */
export const isDietAsked = (text: string) => asksOnly.test(plain(text).trim())
