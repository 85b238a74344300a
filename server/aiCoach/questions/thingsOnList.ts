/** "Dad brings the fire extinguisher and first aid kit, is that on the list?" asks for each of them by its name. */

import { anyOf } from './askingHow'

const list = '(?:(?:check|pack|packing )?list\\w*|liscie|liste|lischt\\w*|lista)'
const onList = `(?:(?:on|from|in|auf|von|na|z|en|de) (?:\\w+ )?(?:packing )?${list})`
const article =
  '(?:(?:the|my|our|some|die|der|das|den|dem|mein\\w*|an?|eine?n?|d|ten|ta|te|moj\\w*|swoj\\w*|el|la|los|las|mis?|un|una) ){0,2}'
const things = '(?<things>\\w+(?: \\w+){0,7}?)'
const end = '(?: (?:already|yet|schon|juz|ya))?$'

/** They say nothing of what is asked for. */
const fillers =
  /\b(?:eh|eigentlich|auch|uberhaupt|anyway|anyways|even|actually|as well|w ogole|tez|przypadkiem|tambien|siquiera|schon|already|juz|ya)(?: |$)/g

const asksOfThose = new RegExp(
  `(?:^| )(?:${[
    '(?:is|are|isn t|aren t) (?:that|it|this|those|they|these|both)(?: both| all)?',
    '(?:steht|stehen|ist|sind|is|san) (?:das|des|es|die|der|beides|sie)',
    '(?:czy )?(?:to |one |on |ona )?(?:jest|sa)(?: to| one)?',
    '(?:esta|estan|sale|salen|viene)(?: eso| esto)?',
  ].join('|')}) ${onList}${end}`,
)

/** Whoever brings, takes or buys a thing names it next. */
const told = new RegExp(
  `^.*\\b(?:${[
    'bring(?:s|ing)?|tak(?:e|es|ing)|pack(?:s|ed|ing)?|got|has|have|lend(?:s|ing)?|borrow(?:s|ed|ing)?|bought',
    'bringt?|nimmt|nehme?|packt?|hat|habe?|leiht|kauft|holt',
    'przywozi|przywiezie|bierze|biore|wezmie|zabiera|zabierze|przyniesie|przynosi|mam|ma|kupil[ea]?m?|pozycza',
    'trae|traera|lleva|llevo|llevara|tiene|tengo|compro|compre|presta',
  ].join(
    '|',
  )}) ${article}${things}(?: (?:along|with (?:him|her|me|us)|mit|ein|dabei|gekauft|eingepackt|ze soba|con el|con ella))?$`,
)

/** "The fire extinguisher, is it on the list?" */
const onlyThing = new RegExp(
  `^(?:the|my|our|die|der|das|den|mein\\w*|el|la|los|las|mis?) (?<things>\\w+(?: \\w+){0,2})$`,
)

const named = [
  `(?:is|are|have i got|do i have|did i put)(?: there)? ${article}${things} ${onList}${end}`,
  `(?:steht|stehen|ist|sind|is|san|(?:hab|habe|hob) (?:ich|i)) ${article}${things} ${onList}${end}`,
  `(?:czy )?(?:jest|sa|mam) ${article}${things} ${onList}${end}`,
  `(?:czy )${article}${things} (?:jest|sa) ${onList}${end}`,
  `(?:y )?(?:el|la|los|las|mi|mis) ${things} (?:esta|estan) ${onList}${end}`,
  `(?:esta|estan|hay|tengo|sale|salen) ${article}${things} ${onList}${end}`,
].map((way) => new RegExp(`(?:^| )${way}`))

const leadingArticle = new RegExp(`^${article}`)
const joint = /(?: (?:and|und|i|y|oraz|sowie|plus|or|oder|czy|o) )/
/** A longer one is no name. */
const mostWords = 4

/** These stand for a thing that isn't named. */
const noName = anyOf([
  'it|that|this|those|they|everything|anything|something|nothing|what|how|there|all|left|open|still|missing',
  'das|des|es|alles|was|etwas|nichts|noch|offen|beides',
  'to|wszystko|cos|nic|co|jeszcze',
  'eso|esto|todo|algo|nada|que|falta|pendiente',
])

/** The things of which a message asks whether they are on the list; none if it names none. The text is plain. */
export function thingsAskedOnList(message: string): string[] {
  const text = message.replace(fillers, '').trim()
  const those = asksOfThose.exec(text)
  const said = text.slice(0, those?.index).trim()
  const before = those && (told.exec(said) ?? onlyThing.exec(said))?.groups?.things
  const phrase = before ?? named.flatMap((way) => way.exec(text)?.groups?.things ?? []).at(0)
  const names = (phrase ?? '').split(joint).map((name) => name.replace(leadingArticle, '').trim())
  const isName = (name: string) =>
    !!name && !noName.test(name) && name.split(' ').length <= mostWords
  return names.every(isName) ? names : []
}
