/** Questions for what is left on the shelf that name no part: "which do I have only one of?", "any left?" after the oil. */

import { plain } from '../lib/plainText'
import { type PartKind, partKindsIn } from './answers/partAnswers'
import { asksForSingles, singleParts } from './answers/singleParts'
import { asksForEnough, inStock } from './answers/stockAnswers'
import { type Reply, replyAbout } from './meanings'
import { anyOf, asksWhereKept } from './questions/askingHow'
import { type ParsedQuestion, topicsOf } from './questions/parsedQuestion'
import { questions } from './questions/questions'
import { partsOf, type Topic } from './questions/topics'
import type { Talk } from './talk'

const ofParts: Topic[] = ['part', 'stock', 'shortage']
/** What such a question may name: "which tire has only one lap left?" is about no part. */
const besideParts: Topic[] = [
  ...ofParts,
  ...([
    'own',
    'left',
    'which',
    'count',
    'last',
    'bike',
    'use',
    'rode',
    'pack',
    'where',
    'below',
  ] as const),
]

/** "Have I only one chain?" asks for no list. */
const ofWhich = anyOf([
  'which|what|whats|anything|wot',
  'welche[nrsm]?|was|wovon|irgendwas|wos',
  'ktor\\w+|co|czego|jaki\\w*|cos',
  'cual(es)?|que|q|algo',
])

/** "Which parts have I only one of?"; after a list of them, "and of which only one?" */
export function singlesLeft(talk: Talk): Reply | undefined {
  const { records, formatter, category, question, now, earlier, scope } = talk
  const bikeId = scope.related.motorcycle
  if (!bikeId || !asksForSingles(question.text) || partKindsIn(question.text).length)
    return undefined
  const said = topicsOf(now)
  const last = earlier.at(-1)
  const isOfParts =
    ofParts.some((topic) => said.has(topic)) ||
    (category === 'motorcycle' &&
      (['own', 'rode', 'below'] as const).some((topic) => said.has(topic))) ||
    (!!last && ofParts.some((topic) => topicsOf(last).has(topic)))
  const isOnly = [...said].every(
    (topic) => !partsOf([topic]).includes('thing') || besideParts.includes(topic),
  )
  return isOfParts && isOnly && ofWhich.test(plain(question.text))
    ? {
        kind: 'figure',
        goesOn: !!talk.following,
        answer: () => singleParts(records, formatter, { bikeId, text: question.text }),
      }
    : undefined
}

const anyLeft = anyOf([
  '^(and |so |n )?((do|have) i|i|(is|are) there|got|ve i)?( (still|have|got))*( (any|some|more|a))+( (of (it|that|them|those)|more|cans?|bottles?|tins?|litres?|sets?|pairs?|spares?|left|over|here|in stock|on the shelf|in the \\w+))*$',
  '^(und )?(hab|habe|hob|ist|is|sind|gibts) (ich |i )?(davon |da |da von )?(noch )(was|welche[ns]?|eine?|einen|dosen?|flaschen?|kanister|liter)( (satz|paar|ersatz\\w*|reserve\\w*|als ersatz|in reserve|davon|da|daheim|ubrig|im \\w+|auf lager))*$',
  '^(a |i )?(czy )?(mam|zostal\\w*|jest|sa)( (mi|jeszcze|tego|ich|troche|cos))*( (jeszcze|troche|cos|jak\\w+))( (komplet\\w*|zapasow\\w+|par[aey]|w zapasie|puszk\\w+|butelk\\w+|bank\\w+|litr\\w*|sztuk\\w*|tego|zapas\\w*|na polce|w \\w+))*$',
  '^(y )?(me |nos )?(queda|quedan|tengo|hay)( (todavia|aun))?( (algun\\w*|algo|mas|otr[oa]))( (juegos?|par|de (repuesto|recambio|reserva)|latas?|botes?|botellas?|litros?|bidon|mas|de (eso|ese|esos|esas)|guardad\\w+|en \\w+( \\w+)?))*$',
])
/** "When was the chain done?", "should I buy another one already?" */
const buyAnother = anyOf([
  '(should|shall|must|do|need) (i |to )*(\\w+ )?(have to |need to )?(buy|order|get|be buying|be ordering) (another|a new|a spare|a second|one|some)( one| already| now| yet| soon)*$',
  '(soll|sollte|muss|muass|brauch) (ich|i) (\\w+ ){0,4}(kaufen|bestellen|besorgen|nachkaufen|eine neue|einen neuen|ein neues)$',
  '(musze|trzeba|powinn?\\w*|pora|czas|warto) (\\w+ ){0,3}(kupic|kupowac|zamowic|zamawiac)( (juz|nowy|nowa|nowe|drugi|druga|drugie|kolejn\\w+))*$',
  '(habria|hay|tengo|tendria|deberia|toca|conviene)( (que|q|ir|ya))* (comprar|comprando|pedir|pidiendo|encargar|encargando) (otr[oa]s?|un[oa]?( nuev[oa])?|mas)( ya)?$',
])
/** "Sprockets, got any?", "what size?": the names of the parts tell it. */
const whichSort = anyOf([
  '^(and |so )?(what|which) (size|sizes|brand|make|kind|type|part number|number|length)( (is|are) (it|they|that|those|these))?$',
  '^(und )?(welche|was fur eine?|welcher) (grosse|marke|sorte|art|hersteller|nummer|teilenummer|lange)( (ist|sind|haben|hat) (das|die|sie|es))?$',
  '^(a |i )?(jaki|jaka|jakie|jakiej) (rozmiar|marka|firma|firmy|numer|rodzaj|dlugosc)( (to|sa|maja))?$',
  '^(y )?(que|de que|cual es la|cual es el) (medida|tamano|marca|tipo|referencia|numero|talla)( (es|son|tienen?))?$',
])
/** "How much oil have I left?", "is that enough for a change?" */
export const isEnough = anyOf([
  '^(and |so )?(is|s|will|are) (that|it|they|those|this) (\\w+ )?(enough|do|last)( (for|until|till)( \\w+){1,8})?$',
  '^(und )?(reicht|langt|genugt) (das|des|es|der)( \\w+)?( (fur|bis)( \\w+){1,8})?$',
  '^(a |i )?(czy )?(to )?(wystarczy|starczy)( to)?( na( \\w+){1,3})?$',
  '^(y )?(es|eso es|me (llega|alcanza|basta)|(llega|alcanza|basta)|hay) ?(suficiente|bastante)?( eso)?( (para|hasta)( \\w+){1,8})$',
])
const shelved: Topic[] = ['stock', 'left', 'own']

const ofOil: Topic[] = ['oil', 'oilChange', 'grade']

/** The part or the oil that a question was about. */
function partSaid({ words }: ParsedQuestion) {
  const parts = words.filter(({ text }) => partKindsIn(text).length > 0)
  if (parts.length) return parts.map(({ text }) => text).join(' ')
  return words.some(({ topics }) => topics.some((topic) => ofOil.includes(topic))) ? 'oil' : ''
}

/** What is on the shelf of a part told before. */
function stockOf(talk: Talk, last: ParsedQuestion, text: string): Reply | undefined {
  const { now, scopeOf } = talk
  const scope = scopeOf({ ...now, words: [], named: { ...last.named, ...now.named } })
  return scope.related.motorcycle
    ? {
        ...replyAbout(talk, scope, {
          meant: {
            category: 'motorcycle',
            question: { ...questions.motorcycle.in_stock!, answer: inStock },
          },
          text,
        }),
        goesOn: true,
      }
    : undefined
}

const haveSuch = anyOf([
  '^(and |so |but )?(((do|have) (i|we)|i|(is|are) there|got|any)( (still|have|got))* )(\\w+ ){0,6}\\w+$',
  '^(und |aber )?((hab|habe|hob|haben|ist|is|liegt|gibts|gibt es) )(ich |i |wir )?(\\w+ ){0,6}\\w+$',
  '^(a |i |ale )?(czy )?(mam|mamy|jest|sa|lezy|zostal\\w*) (\\w+ ){0,6}\\w+$',
  '^(y |pero )?(me |nos )?(tengo|tenemos|hay|quedan?) (\\w+ ){0,6}\\w+$',
])
/** "Did I change the filter?" and "is one fitted?" ask for the work. */
const ofWorkDone = anyOf([
  'to|did|chang\\w*|fitted|mounted|put|on it|in it|when|due|last|ever',
  '\\w*wechsel\\w*|getauscht|eingebaut|verbaut|drin|drauf|gemacht|wann|fallig|zuletzt|schon mal',
  '\\w+l[ea]m|zalozon\\w*|wymienion\\w*|wymieni\\w*|kiedy|ostatni\\w*|trzeba',
  'que|cambi\\w*|puest\\w*|montad\\w*|cuando|ultim\\w*|toca',
])
/** What lies on a shelf; an exhaust or a fork is asked for on the motorcycle. */
const shelfKinds: PartKind[] = [
  ...(['brakePads', 'brakeDisc', 'brakeLiquid', 'chain', 'sprocket', 'plug', 'lever'] as const),
  ...(['filter', 'oilFilter', 'airFilter', 'coolant'] as const),
]

/** "When is the oil change due?", "do I have a filter for it?" */
function partForThat(talk: Talk): Reply | undefined {
  const { question, earlier } = talk
  const last = earlier.at(-1)
  const text = plain(question.text).trim()
  const kinds = partKindsIn(text)
  const isAsked =
    !!last &&
    kinds.length > 0 &&
    kinds.every((kind) => shelfKinds.includes(kind)) &&
    haveSuch.test(text) &&
    !ofWorkDone.test(text)
  // an oil change takes an oil filter
  const isOfOil = isAsked && ofOil.some((topic) => topicsOf(last).has(topic))
  const isAnyFilter = isOfOil && kinds.length === 1 && kinds[0] === 'filter'
  return isAsked ? stockOf(talk, last, isAnyFilter ? 'oil filter' : question.text) : undefined
}

const andOil = anyOf([
  '^(and |any |what about )+(the |some )?(engine |motor )?oil$',
  '^und (das |motor)?ol$',
  '^(a|i) olej\\w*( silnikowy)?$',
  '^y (el )?aceite$',
])

/** "Any oil filters left?", "and oil?" */
function oilToo(talk: Talk): Reply | undefined {
  const { question, earlier } = talk
  const last = earlier.at(-1)
  const isAsked = !!last && andOil.test(plain(question.text).trim())
  const isOfShelf = isAsked && shelved.some((topic) => topicsOf(last).has(topic))
  return isOfShelf && partSaid(last) ? stockOf(talk, last, 'oil') : undefined
}

/** "Which oil goes in?", "have I any left?", "where did I put it?" */
export function leftOfThat(talk: Talk): Reply | undefined {
  const named = oilToo(talk) ?? partForThat(talk)
  if (named) return named
  const { question, before, earlier } = talk
  const last = earlier.at(-1)
  const text = plain(question.text)
  const isOrder = buyAnother.test(text) && !partKindsIn(text).length
  const isOfPlace = asksWhereKept(text)
  const isOfAmount =
    !!last &&
    isEnough.test(text) &&
    (shelved.some((topic) => topicsOf(last).has(topic)) || asksForEnough({ text: before.at(-1)! }))
  const isOfSort =
    !!last && whichSort.test(text.trim()) && shelved.some((topic) => topicsOf(last).has(topic))
  const isAsked = isOrder || isOfPlace || isOfAmount || isOfSort || anyLeft.test(text)
  const part = last && isAsked ? partSaid(last) : ''
  return last && part
    ? stockOf(talk, last, isOrder || isOfPlace || isOfAmount ? `${part}, ${question.text}` : part)
    : undefined
}
