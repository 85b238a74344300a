/** Recognises messages that only ask what to think of the figure just told: "is that a lot?", "is that normal?" */

import { plain } from '../../lib/plainText'
import { anyOf } from './askingHow'

/**
 * Intensifiers carry their own trailing space and may repeat or be absent, so "lot", "quite a lot"
 * and "very very good" all fit. onlyVerdict inserts these fragments between a verb and an optional
 * tail.
 */
const verdicts = {
  en: '(a |quite a |too |very |really )*(lots?|much|many|little|few|good|bad|decent|fine|normal|usual|average|typical|enough|expensive|pricey|dear|cheap|fast|quick|slow|high|low|reasonable)',
  de: '(zu |sehr |recht |ganz |noch |eher )*(zu)?(viele?|wenige?|gut|schlecht|normal|ublich|genug|teuer|billig|gunstig|schnell|langsam|hoch|niedrig|ausreichend|im rahmen)',
  pl: '(za |zbyt |bardzo |calkiem )*(duzo|malo|wiele|dobrze|dobr[yea]|zle|slab[yoe]|normaln[eya]|normalnie|typowe|w normie|wystarczy|wystarczajaco|drogo|tanio|szybko|wolno|wysokie|niskie)',
  es: '(muy |bastante |demasiado )*(much[oa]s?|poc[oa]s?|buen[oa]?|bien|mal[oa]?|normal|lo normal|habitual|suficiente|demasiad[oa]s?|car[oa]|barat[oa]|rapid[oa]|lent[oa]|alt[oa]|baj[oa])',
}
/**
 * Each row is anchored at both ends, so the verdict has to be the whole message: "is that a lot"
 * matches, "is that a lot of fuel" does not. The first four rows take comparisons such as "is that
 * faster than usual". Contractions are spelled without an apostrophe.
 */
const onlyVerdict = anyOf([
  '^(and |so )*(is|was|are|were) (that|it|this|they|those) \\w+ than (usual|usually|normal|normally|average|most)$',
  '^(und )*(ist|war|sind|waren) (das|es|die) \\w+ als (sonst|ublich|normal|normalerweise|im schnitt|gewohnlich)$',
  '^(a |i )?(czy )?(to )?(jest |bylo )?\\w+ niz (zwykle|zazwyczaj|normalnie|srednio)$',
  '^(y )?(eso )?(es|fue|son|eran) (mas|menos)( \\w+)? (que|de) (de costumbre|lo normal|lo habitual|siempre|la media)$',
  `^(and |so |but )*((is|was|are|were|isnt|wasnt) (that|it|this|they|those|these)|thats|its)( not| actually| even)* ${verdicts.en}( (or not|or bad|or what|then|really|for me|time|lap|one|price|value))*$`,
  `^(und |aber |also )*(ist|is|war|wars|sind|waren)( (das|es|des|die))?( (so|denn|jetzt|eigentlich|nicht|jetzt))* ${verdicts.de}( (oder|oder nicht|so|fur mich|eine gute zeit))*$`,
  '^(und |aber |also )*(reicht|langt|passt) (das|es|des)( so| denn| aus)*$',
  `^(a |i |ale )*(czy )?(to )?(jest |bylo |byl )?(nie )?${verdicts.pl}( (czy nie|czas|wynik|cena|jak na mnie))*$`,
  `^(y |pero )*((eso|esto) )?(es|fue|era|son|eran|esta)( (eso|esto))? ${verdicts.es}( (o no|tiempo|vuelta|precio|para mi))*$`,
])

/** Without a question mark, these only remark on it. */
const maybeRemark = anyOf([
  '^(and |so |but )*(thats|its) .*',
  '^(a |i |to |jest |bylo |byl |bardzo |calkiem )*dobr(ze|y|e|a)$',
  '^(y |pero |eso |esto |es |esta |fue |muy )*(bien|buen[oa]?)$',
])

/**
 * A question mark is needed only where the words could also be a remark. "Is that normal" counts
 * without one, while "its fine" and Polish "dobrze" count only with it.
 */
export const asksVerdict = (text: string) => {
  // The patterns are anchored and leave no room for outer spaces, hence the trim.
  const said = plain(text).trim()
  // The mark is looked for in the raw text, because said has been through plain and is meant only
  // for the patterns.
  return onlyVerdict.test(said) && (text.includes('?') || !maybeRemark.test(said))
}

/**
 * Covers price words only and allows at most one intensifier, unlike verdicts, where they can pile
 * up.
 */
const dear = {
  en: '((really|rather|quite|very|so|too|that) )?(expensive|pricey|dear|costly|cheap|steep|a bargain)',
  de: '((recht|sehr|so|zu|eher|arg) )?(teuer|billig|gunstig|preiswert)',
  pl: '((dosc|bardzo|za|takie|taki) )?(drog[oiea]e?|tani[oeay]?|kosztown\\w+)',
  es: '((muy|tan|bastante|demasiado) )?(car[oa]|barat[oa]|economic[oa])',
}
/**
 * An optional tail for all languages at once, already in brackets so that each row of ifDear can
 * append it. It lets "was this one expensive compared to the others" match up to the final anchor.
 */
const beside =
  '(compared (to|with) (the |my )?(others?|rest|usual)|or not|for me|im vergleich( zu den anderen)?|oder( nicht)?|fur mich|w porownaniu( z innymi)?|czy nie|comparad[oa] con (l[oa]s )?(otr[oa]s|demas)|o no)'
/** "Was this one expensive?", on the page of an event. */
const ifDear = anyOf([
  `^((and|so) )?(was|is) (this|that|it|today)( (one|event|day|track ?day|trip|weekend|date))? ${dear.en}( ${beside})?$`,
  `^((und|also) )?(war|wars|ist|is) (das|dies\\w*|der|die|es|heute)( (hier|event|tag|trackday|termin|wochenende))? ${dear.de}( ${beside})?$`,
  `^((a|i|czy) )*(to |ten |ta |tu )?((byl[oa]?|jest|wyszlo) )?(to |ten |ta )?((dzien|termin|wyjazd|impreza) )?((byl[oa]?|jest) )?${dear.pl}( (to )?(bylo|wyszlo|impreza|zabawa|wyjazd|dzien))*( jak na (\\w+ )?dzien)?( ${beside})?$`,
  `^(y )?(est[eao] |eso )?((evento|rodada|dia|finde) )?(me )?(fue|es|era|ha sido|salio|ha salido) ${dear.es}( (la broma|esto|eso|el dia|la rodada|el evento))?( ${beside})?$`,
])

/**
 * The whole message has to be about the event itself, so "was this expensive" matches and "was the
 * hotel expensive" does not. No question mark is needed. "Is it expensive" satisfies asksVerdict
 * as well, so where both are tried, their order decides.
 */
export const asksIfDear = (text: string) => ifDear.test(plain(text).trim())
