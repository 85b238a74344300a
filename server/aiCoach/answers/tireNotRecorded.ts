/** What riders ask of a tire that no record holds: how deep its tread is, why it was taken off, how often it was warmed. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import type { Scope } from '../questions/scope'
import type { FigureAnswering } from './figureAnswers'
import { priceOf, ridesCounted, usageOf } from './tireAnswers'
import { tireName, tireOf } from './tireRecords'
import { lastRiddenOn } from './tireSheet'
import { tireTexts } from './tireTexts'

/**
 * The answers, with placeholders that `say` fills: `{tire}` with the name, `{known}` with a list.
 * `rides` and `laps` are no answers of their own but the parts of that list, put into `isMuch`.
 * `gone`, `place` and `laterPrice` name no tire and are said without values. `satisfies` checks
 * each entry against `Texts` and still keeps the keys known, so a misspelled one fails to compile.
 */
const texts = {
  tread: {
    en: '{tire}: its tread depth is not recorded, only its laps.',
    pl: '{tire}: głębokość bieżnika nie jest zapisana, tylko okrążenia.',
    de: '{tire}: Die Profiltiefe ist nicht eingetragen, nur die Runden.',
    es: '{tire}: la profundidad del dibujo no está anotada, solo las vueltas.',
  },
  reason: {
    en: '{tire}: why you took it off is not recorded.',
    pl: '{tire}: nie zapisano, dlaczego ją zdjęto.',
    de: '{tire}: Warum du ihn abgenommen hast, ist nicht eingetragen.',
    es: '{tire}: no está anotado por qué lo quitaste.',
  },
  gone: {
    en: 'When and why you retired it is not recorded.',
    pl: 'Nie zapisano, kiedy ani dlaczego ją odstawiono.',
    de: 'Wann und warum du ihn ausgemustert hast, ist nicht eingetragen.',
    es: 'No está anotado cuándo ni por qué lo retiraste.',
  },
  warmers: {
    en: '{tire}: how often it was on tire warmers is not recorded, only its laps.',
    pl: '{tire}: nie zapisano, ile razy była w kocach grzewczych, tylko okrążenia.',
    de: '{tire}: Wie oft er in Heizdecken war, ist nicht eingetragen, nur die Runden.',
    es: '{tire}: no está anotado cuántas veces estuvo en los calentadores, solo las vueltas.',
  },
  rim: {
    en: '{tire}: which rim it is on is not recorded.',
    pl: '{tire}: nie zapisano, na której feldze siedzi.',
    de: '{tire}: Auf welcher Felge er sitzt, ist nicht eingetragen.',
    es: '{tire}: no está anotado en qué llanta va montado.',
  },
  place: {
    en: 'Where your tires are kept is not recorded.',
    pl: 'Nie zapisano, gdzie leżą Twoje opony.',
    de: 'Wo deine Reifen liegen, ist nicht eingetragen.',
    es: 'No está anotado dónde guardas los neumáticos.',
  },
  laterPrice: {
    en: 'No record tells what a tire will cost.',
    pl: 'Żaden zapis nie mówi, ile opona będzie kosztować.',
    de: 'Was ein Reifen kosten wird, steht in keiner Aufzeichnung.',
    es: 'Ningún registro dice cuánto costará un neumático.',
  },
  isMuch: {
    en: '{tire}: whether that is a lot, I cannot say. Heat cycles are not recorded, only {known}.',
    pl: '{tire}: nie umiem powiedzieć, czy to dużo. Cykle grzania nie są zapisane, tylko {known}.',
    de: '{tire}: Ob das viel ist, kann ich nicht sagen. Heizzyklen sind nicht eingetragen, nur {known}.',
    es: '{tire}: no puedo decir si es mucho. Los ciclos térmicos no están anotados, solo {known}.',
  },
  rides: { en: '{rides:ride}', pl: '{rides:ride}', de: '{rides:ride}', es: '{rides:ride}' },
  laps: { en: '{laps:lap}', pl: '{laps:lap}', de: '{laps:lap}', es: '{laps:lap}' },
} satisfies Record<string, Texts>

/**
 * Too wide to be used alone, as it also matches "is the tread still good?"; `asksTreadDepth` wants
 * a topic of amount or a word for depth besides. Like the other patterns here it is spelled
 * without accents, so the text has to come without them: "głębokość" would not match `glebok`.
 */
const tread = anyOf([
  'tread|tread depth',
  'profil|profiltiefe',
  'bieznik\\w*',
  'dibujo|banda de rodadura|profundidad',
])

/** "How much tread is left?", but not "is the tread still good?" */
export const asksTreadDepth = ({ said }: Pick<Scope, 'said'>, text: string) =>
  (said.has('count') || said.has('howMuch') || /\b(depth|tiefe?|deep|glebok\w*)\b/.test(text)) &&
  tread.test(text)

const takenOff = anyOf([
  '(why|how come|what for)\\b.*\\b(take|took|taken|pull|pulled|swap|swapped) (it|this|that|this one|that one|the \\w+) off',
  '(warum|wieso|weshalb)\\b.*\\b(abgenommen|abgezogen|abmontiert|demontiert|runtergenommen|runtergemacht|runtergetan)',
  '(dlaczego|czemu|po co)\\b.*\\b(zdj[ae]l[ea]m|zdejmowal[ea]m|zdjeto)',
  'por que\\b.*\\b(quite|quitado|desmonte|desmontado)',
])

/** "Why did I take it off?" */
export const asksWhyTakenOff = (text: string) => takenOff.test(text)

/**
 * Up to four words may stand between the rider and the verb: "when did i finally throw it away"
 * matches. The lone `s` is what remains of "when's" once its apostrophe has become a space.
 */
const thrownAway = anyOf([
  '(when|what day)\\b.*\\b(did|have|ve|had|was|s) (i|it|this|that) (\\w+ ){0,4}(((throw|threw|thrown|chuck|chucked|toss|tossed) (\\w+ ){0,3}(away|out))|bin|binned|scrap|scrapped|retired?|dump|dumped|thrown away)',
  '(wann|seit wann)\\b.*\\b(weggeworfen|weggeschmissen|entsorgt|ausgemustert|aussortiert)',
  'kiedy\\b.*\\b(wyrzucil|wywalil|odstawil|wycofal)[ea]m',
  'cuando\\b.*\\b(lo|la) (tire|he tirado|deseche|he desechado|he retirado|jubile)',
])

/** "When did I throw it away, and why?" */
export const asksWhenThrownAway = (text: string) => thrownAway.test(text)

/**
 * Three things must follow each other: a question for the number of times, a verb such as "has" or
 * "was", and the warmers. "Does it need warmers?" lacks the first and is left to other answers.
 */
const onWarmers = anyOf([
  'how (often|many times) (has|have|was|did|s)\\b.*\\b(warmers?|blankets?)',
  '(wie ?(oft|viele? ?mal)|wia oft) (war|ist|is|isch|hat|hab\\w*|hob|lag|hing)\\b.*\\b(heizdecken?|(reifen)?warmern?|reifenheizern?)',
  'ile razy\\b.*\\b(byla|lezala|siedziala|grzal\\w*)\\b.*\\b(koc(em|ach|ami|u)?|grzal(ce|kach))',
  'cuantas veces\\b.*\\b(ha|he|estuvo)\\b.*\\b(calentador(es)?|mantas?)',
])

/** "How often has it been on the warmers?" */
export const asksTimesOnWarmers = (text: string) => onWarmers.test(text)

/**
 * One word may stand before the rim, as in "which front rim". The Polish stem changes with its
 * case, so `fel[gd][az]` takes both "felga" and "feldze".
 */
const whichRim = anyOf([
  '(which|what) (\\w+ )?rims?',
  'welche[rnms]? (\\w+ )?(felgen?|felgn|radsatz)',
  '(jak|ktor)\\w+ (\\w+ )?(fel[gd][az]\\w*|felg\\w*|obrecz\\w*)',
  'en (que|q|cual) (llanta|aro|rin)', // a "llanta" is also a tire
])

/** "Which rim is it on?" */
export const asksRim = (text: string) => whichRim.test(text)

/**
 * Builds an answer around a fixed text; the tire is looked up anew for each question. What is
 * known, its usage, goes along as a fact. Without `isToLook` the second fact is `false`, which
 * other answers also leave in `facts` for one that does not apply.
 */
const notRecorded =
  (text: Texts, isToLook = false): FigureAnswering =>
  (records, formatter, scope) => {
    const tire = tireOf(records, scope.related.tire ?? '')
    return {
      head: formatter.say(text, { tire: tireName(tire) }),
      facts: [usageOf(tire, formatter), isToLook && formatter.say(tireTexts.tread)],
    }
  }

/**
 * The only one of these four answers that adds the tread text to its facts.
 */
export const treadDepth = notRecorded(texts.tread, true)
export const whyTakenOff = notRecorded(texts.reason)
export const timesOnWarmers = notRecorded(texts.warmers)
export const rimOfTire = notRecorded(texts.rim)

/** Of a tire that isn't retired, its last ride tells the most. */
export const whenThrownAway: FigureAnswering = (records, formatter, { related }) => {
  const { say } = formatter
  const tire = tireOf(records, related.tire ?? '')
  const isRetired = tire.status === 'Retired'
  // `gone` speaks of a retirement, so it may only follow for a tire whose status is Retired. Any
  // other status gets the one sentence that it is in use.
  const status = isRetired ? [tireTexts.isRetired, texts.gone] : [tireTexts.isInUse]
  // The head is the usage followed by one or two sentences of status. The arrow in `map` passes on
  // the text alone; `say` given directly would get the index as its values.
  return {
    head: [usageOf(tire, formatter), ...status.map((text) => say(text))].join(' '),
    facts: [lastRiddenOn(records, tire, formatter)],
    isOfAll: true,
  }
}

/** "Where did I put it?": the last motorcycle that it was on may help to find it. */
export const placeOfTires: FigureAnswering = (records, formatter, { category, related }) => ({
  head: formatter.say(texts.place),
  facts: [
    category === 'tire' && lastRiddenOn(records, tireOf(records, related.tire ?? ''), formatter),
  ],
})

/** So many other tires are told beside one. */
const mostBeside = 5

/** "Is that a lot?" of heat cycles: what is known of the tire, beside the rider's others for the same wheel. */
export const heatBeside: FigureAnswering = (records, formatter, { related }) => {
  const { say, list } = formatter
  const tire = tireOf(records, related.tire ?? '')
  // Undefined and 0 differ here: without a count the rides are left out and `known` holds only the
  // laps, while a count of 0 is told. A plain truth check would lose the 0.
  const rides = ridesCounted(records, tire)?.length
  const known = [
    ...(rides === undefined ? [] : [say(texts.rides, { rides })]),
    say(texts.laps, { laps: tire.laps }),
  ]
  // Retired tires stay in, since their laps compare as well. With others of 120, 0 and 500 laps
  // for the same wheel, the unridden one drops out and the order is 500, 120. Sorting has to come
  // before the cut to `mostBeside`, or the five told would not be those with the most laps.
  const others = records
    .tires()
    .filter((one) => one.id !== tire.id && one.orientation === tire.orientation && one.laps > 0)
    .toSorted((one, other) => other.laps - one.laps)
  return {
    head: say(texts.isMuch, { tire: tireName(tire), known: list(known) }),
    facts: others.slice(0, mostBeside).map((one) => usageOf(one, formatter)),
  }
}

/**
 * Ways to name the tire, to be set into the patterns below. The outer brackets keep the
 * alternatives together there; without them the `|` would split the whole pattern. `\\w*reifen`
 * takes "reifen" as well as "hinterreifen".
 */
const thisTire = {
  en: '(it|(this|that|the)( (one|tire|tyre|rear|front))?)',
  de: '(er|(der|dieser|so ein)( \\w*reifen)?)',
}
/**
 * Only a price to come counts. German may ask for it in the present tense, so "kostet er" needs a
 * time with it: "was kostet er in zwei jahren" matches, "was kostet er" does not. `wird` may stand
 * up to six words before `kosten`.
 */
const costsLater = anyOf([
  `(will|would) ${thisTire.en} cost|${thisTire.en} (going to|gonna) cost`,
  `(wird|werden) (\\w+ ){0,6}kosten|kostet ${thisTire.de} (\\w+ )?(in \\w+ (jahr|monat)\\w*|nachstes jahr)`,
  'bedzie (\\w+ ){0,3}kosztowa[cl]|kosztowa[cl] (\\w+ )?bedzie',
  'costara|va a costar',
])

/** "What will it cost in two years?" */
export const asksLaterPrice = ({ said }: Scope, text: string) =>
  costsLater.test(text) && !said.has('lap')

/**
 * The sentence that no record tells a later price stands first, so that what `priceOf` adds about
 * this tire does not read as a forecast.
 */
export const laterPrice: FigureAnswering = (records, formatter, { related }) => ({
  head: `${formatter.say(texts.laterPrice)} ${priceOf(tireOf(records, related.tire ?? ''), formatter)}`,
})
