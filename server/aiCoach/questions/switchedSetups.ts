/** "What do I turn if I go from the hot one to this?" asks how two setups differ. */

import { anyOf } from './askingHow'
import { kindsNamed } from './setupsNamed'

const switching = anyOf([
  '(if|when) (i|we) (\\w+ )?(swap|switch|change|go|move|put)\\w*|(going|switching|swapping|changing|moving) (over )?(from|to)|(swap|switch|go|change) from',
  '(wenn|falls) (ich|i|ma|man|wir) .*(wechs\\w*|umbau\\w*|umstell\\w*|umsteig\\w*|umrust\\w*|geh\\w*|nehm\\w*)|(vom|von) .* (auf|zum|zu) .*(wechs\\w*|umbau\\w*|umstell\\w*|umsteig\\w*|umrust\\w*)|(wechsel|umstieg|umbau) (vom|von|auf|zum)',
  '(jak|gdy|kiedy|jesli|jezeli|jakbym) (\\w+ ){0,2}(przechodz\\w*|przejd\\w*|zmieni\\w*|przestaw\\w*|przeskak\\w*|przeskocz\\w*)|(przechodzac|przejsci\\w*|zmiani\\w*) (z|na|do)',
  '(si|cuando) (\\w+ )?(paso|pase|cambio|cambie|vuelvo|voy|salto)|(al|para) (pasar|cambiar|volver) (de|del|a|al)',
])

const toOther = anyOf([
  'other( one| setup)?',
  'andere[ns]?',
  '(ten )?drug\\w+|inn(y|e|ych)',
  'otr[oa]',
])

/** What a rider does to a setup: "what do I turn …?" */
const adjusting = anyOf([
  'chang\\w*|turn|adjust\\w*|alter|set|swap|dial|tweak|differ\\w*|clicks?|move',
  '\\w*(stell|dreh|ander|bau|schraub)(e|en|n|t|s|st|eren?)?|anders|unterschied\\w*|klicks?',
  '(z|prze|pod|po|w|u)?(mieni|kreci|krec|staw|rusz|robi)\\w*|rozni\\w*|inacz\\w*|klik\\w*',
  'cambi\\w*|toco|tocar|toca|muevo|mover|ajust\\w*|giro|girar|modific\\w*|regul\\w*|diferen\\w*|distint\\w*|clics?',
])

/** What stands before the setup that is left. */
const leaving =
  /\b(?:from|off|against|than|versus|vs|instead of|compared (?:to|with)|vom|von|gegenuber|statt|anstatt|verglichen mit|im vergleich (?:zum?|zur|mit)|z|ze|od|zamiast|wzgledem|w porownaniu (?:z|ze|do)|del|desde|respecto (?:al?|del?)|comparado con|frente al?|en vez del?) /g
/** What stands between the two: "dry to wet", "seco a mojado". */
const arriving =
  /\b(?:to|onto|into|for|auf|zu|zum|zur|fur|furs|na|do|w|zrobic|(?<!(?:respecto|frente|comparado) )(?:a|al)|para)\b|->|→/g

/** "From this to the wet one" */
const fromThis = anyOf([
  'from (this|here)( one| setup| sheet)?(?= (on)?to\\b)',
  '(von|vom) (dem|diesem|dieser|hier)( \\w*setup)?( hier)?(?= (auf|zu|zum)\\b)',
  '(z|ze) (tego|tej|tych)( \\w*setup\\w*| ustawien)?(?= (na|do)\\b)',
  '(de|desde) (este|esta|aqui)( setup| reglaje| ajuste)?(?= (a|al)\\b)',
])

/** The weather of a setup stands within so many words. */
const near = 4
const nameOneKind = (words: string) => kindsNamed(words, true).size === 1
const firstWords = (text: string) => text.trim().split(' ').slice(0, near).join(' ')
const lastWords = (text: string) => text.trim().split(' ').slice(-near).join(' ')

/**
 * The words that name the setup that is left and the one that is gone to: "what do I change from dry to wet?" Either may
 * be missing: "what do I change against the dry one?" leads to the setup of the page, and "from this to the wet one"
 * begins with it.
 */
export function stepNamed(
  text: string,
): { from?: string; to?: string; isFromThis?: boolean } | undefined {
  const own = fromThis.exec(text)
  if (own) return { to: text.slice(own.index + own[0].length), isFromThis: true }
  for (const { index, 0: between } of text.matchAll(arriving)) {
    const from = lastWords(text.slice(0, index))
    const to = firstWords(text.slice(index + between.length))
    const [left] = kindsNamed(from, true)
    if (nameOneKind(from) && nameOneKind(to) && !kindsNamed(to, true).has(left!))
      return { from, to }
  }
  for (const { index, 0: before } of text.matchAll(leaving)) {
    const after = text.slice(index + before.length)
    // "from this one to the wet one" names only where it leads
    const left = after.split(arriving)[0]!.split(' ')
    const named = [1, 2, 3, near].map((count) => left.slice(0, count).join(' ')).find(nameOneKind)
    if (!named) continue
    const rest = `${text.slice(0, index)} ${after.slice(named.length)}`
    const others = kindsNamed(rest, true)
    for (const kind of kindsNamed(named, true)) others.delete(kind)
    return { from: named, to: others.size === 1 ? rest : undefined }
  }
  return undefined
}

/** Whether a message tells of going from one setup to another, which it names by its weather or as the other one. */
export const asksSwitch = (text: string) =>
  (switching.test(text) && (kindsNamed(text, true).size > 0 || toOther.test(text))) ||
  (adjusting.test(text) && !!stepNamed(text))

/** What was changed, or why, is told by the records and notes. */
export const looksBack = anyOf([
  'did|have i|had|(was|were) (i|it|this|that|the|there)|changed|turned|why|notes?|noted',
  'hab|habe|hatte|war|geandert|verandert|gedreht|umgestellt|verstellt|warum|wieso|notiert',
  '\\w+l[ae]m|bylo|byla|byl|dlaczego|czemu',
  'cambie|toque|he \\w+do|hice|tenia|llevaba|puse|por que',
])

/** "What do I turn?", but not "what did I turn?" */
export const adjustsSetup = (text: string) => adjusting.test(text) && !looksBack.test(text)

/** "What would I have to turn if it starts to pour?" */
export function adjustsForRain(text: string) {
  const kinds = kindsNamed(text, true)
  return kinds.size === 1 && kinds.has('rain') && adjustsSetup(text)
}

const toThis = anyOf([
  '(?<!(have|need|got|want) )(to|onto) (this|here)',
  '(auf|zu|zum) ((das|den|dem|dieses|diesen|diesem)( \\w*setup)? (hier|da)|dies\\w*)|hierher|hierauf',
  '(na|do) (ten|to|ta|te|tego|tutaj)',
  '(a|al|hacia) (este|esta|aqui)',
])

/** Whether it ends with the setup of the page. */
export const switchesToThis = (text: string) => switching.test(text) && toThis.test(text)
