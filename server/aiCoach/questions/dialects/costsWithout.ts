/** What a sum of money leaves out, however it is said: "what did she cost me, apart from the rubber?" */

import type { Spelling } from './spelling'

/**
 * Each value is regex source ending in a space, followed by any number of filler words that bring
 * their own space, so a noun pattern can be appended directly: "apart from all the new " plus
 * "rubber". "Minus" and "bar" count only before " the", and "menos" only before "las" or "los", as
 * they have other uses.
 */
const without = {
  en: "(?:w/o|without|(?:not|without|don['’]?t) (?:count|includ)(?:ing|e)?|exclud(?:ing|e)|excl\\.?|except(?: for)?|(?:apart|aside) from|leav(?:ing|e) out|ignor(?:ing|e)|besides|other than|(?:minus|bar)(?= the)) (?:(?:all|any|the|my|new) )*",
  de: '(?:ohne|au(?:ß|ss)er|abgesehen von|bis auf|exklusive|exkl\\.?) (?:(?:all|die|den|der|meine[nr]?|neue[nr]?)(?:e|en)? )*',
  pl: '(?:bez|nie (?:w?licz|uwzgl[ęe]dnia)(?:aj)?[ąa]c|opr[óo]cz|poza|pomijaj[ąa]c|odliczaj[ąa]c) (?:(?:samych|tych|tymi|moich|moimi|nowych) )*',
  es: '(?:sin(?: (?:contar|incluir))?|quitando|excepto|salvo|descontando|aparte de|dejando (?:fuera|aparte)|menos(?= (?:las|los))) (?:(?:con|las|los|el|mis|todas|todos) )*',
}
/**
 * German can also put the exclusion after the noun, as in "die reifen nicht mitgerechnet", so this
 * starts with the space and is appended to the noun.
 */
const notCounted =
  ' (?:(?:mal )?(?:nicht|ned|net) (?:mit|ein)?(?:gezählt|gerechnet)|ausgenommen|außen vor|weggelassen)'

/**
 * Order matters, because spellDialect applies the entries in turn and the comma rule matches only
 * the phrases written by those above it. "Cost me, apart from the rubber?" becomes "cost me,
 * without tires?" and then "cost me without tires?". A changed or added replacement needs the same
 * wording in that last pattern, or its comma stays.
 */
export const costsWithout: Spelling[] = [
  [`${without.en}(?:tires|tyres|rubber|slicks)`, 'without tires'],
  [`${without.en}(?:track ?days|events|entry fees|entries)`, 'without track days'],
  [`${without.en}(?:spare )?parts`, 'without parts'],
  [`${without.de}(?:reifen|gummis?|pneus?|schlappen)`, 'ohne reifen'],
  [`(?:die )?(?:reifen|gummis|pneus)${notCounted}`, 'ohne reifen'],
  [
    `${without.de}(?:track ?days?|fahrtage|events|startgeld(?:er)?|nenngeld(?:er)?)`,
    'ohne trackdays',
  ],
  [`${without.de}(?:ersatz)?teile`, 'ohne teile'],
  [`${without.pl}(?:opon(?:ami|y)?|gum(?:ami|y)?|kapci)`, 'bez opon'],
  [`${without.pl}(?:track ?day\\p{L}*|wpisow\\p{L}+|dni(?:ami)? torow\\p{L}+)`, 'bez wpisowego'],
  [`${without.pl}cz[ęe][śs]ci(?:ami)?`, 'bez części'],
  [`${without.es}(?:gomas|neum[áa]ticos|llantas|ruedas|cubiertas|cauchos)`, 'sin neumáticos'],
  [`${without.es}(?:rodadas|track ?days|inscripci[óo]n(?:es)?|tandas)`, 'sin rodadas'],
  [`${without.es}(?:piezas|recambios|repuestos)`, 'sin piezas'],
  // "what did she cost me, without tires?" is one question
  [
    /,(?= (?:without (?:tires|track days|parts)|ohne (?:reifen|trackdays|teile)|bez (?:opon|wpisowego|części)|sin (?:neumáticos|rodadas|piezas))(?!\p{L}))/giu,
    '',
  ],
]
