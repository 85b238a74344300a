/*
 * Recognises, in English, German, Polish and Spanish, when a rider asks for open tasks: what is
 * left to do, to prepare or to work on, and what comes before the next ride. The patterns are in
 * lower case without accents or punctuation, so callers must pass text already reduced to that
 * form: "What's left to do?" matches as "whats left to do" or "what s left to do". The exported
 * tests build on each other, as asksToPrepare includes asksIfReady, and asksBeforeNext accepts
 * what asksToDo does once a next ride is named.
 */
import { anyOf } from './askingHow'

/** "To the bike" */
const onBike =
  '(?:(?:on|to|with|for|przy|w|z|en|a|con|am|an|beim) (?:\\w+ )?(?:\\w*bike|motorcycle|moto\\w*|maquina|maszyn\\w*))'
/** "For this one", on the page of an event. */
const forThis =
  '(?:for (?:it|this|that)(?: one| event)?|dafur|na to|do tego|para (?:est[eao]|es[eao]|ello)(?: evento)?)'

/** "So that I can ride", but not "so that I get quicker". */
const toRide =
  '(?:(?:so|so that) i (?:can|could|m able to|am able to)|to be able to|damit (?:ich|i)|zeby(?: \\w+)? (?:moc|mogl[ao]?)|zebym (?:mogl[ao]?)|para (?:poder|que pueda)) ?(?:\\w+ ){0,2}(?:ride|go|race|take part|fahren|mitfahren|starten|(?:po)?jechac|jezdzic|wystartowac|rodar|ir|correr|salir)(?: (?:kann|darf|konnen))?'

/**
 * Each way carries its own ^ and $, because the whole message has to be the question. After "what
 * do i have to do", " until sunday" fits the closing time phrase, whose .* takes the rest, while "
 * to get quicker" fits no optional part and fails. The optional parts match in this order only:
 * bike, event, riding, time. In German, the lookahead after "noch" rejects "was muss ich noch
 * besser machen", which asks for advice.
 */
const toDo = new RegExp(
  [
    'what( else)? (do i|must i|is|s)( still)?( have| need| left)?( to)? (do|get done|sort( out)?)',
    'whats( else)?( still)?( left)? to (do|get done|sort)',
    'what( all| else)?( is|s| do i have)?( still)? (pending|outstanding)( (from|on) my (side|end|part))?',
    'was (ist|steht)( alles)?( bei mir| von meiner seite)?( noch)? (offen|aus)( von meiner seite| bei mir)?',
    'co( jeszcze)?( jest)? (do zalatwienia|do ogarniecia)( z mojej strony)?',
    'que( mas)? (tengo|queda|esta|hay)( todavia| aun)? pendiente( por mi parte| de mi parte)?',
    'was (muss|hab|habe) ich (\\w+ )*(noch|bis|vorher) ((?!anders|besser)\\w+ )*(erledigen|machen|tun)',
    'was (ist|gibts|gibt es) (dafur )?noch (dafur )?zu (tun|erledigen|machen)',
    'co (jeszcze )?(musze|mam)( jeszcze)? (zrobic|zalatwic|ogarnac)',
    'co (mi )?(jeszcze )?(zostalo|jest)?( jeszcze)? ?do zrobienia',
    'que (me queda|me falta|falta|queda|tengo) (por|que) hacer',
  ]
    .map(
      (way) =>
        `^(?:(?:and|und|i|a|y) )?${way}( ${onBike})?( ${forThis})?( ${toRide})?( (until|till|before|by|for|today|do|przed|dzis|dzisiaj|antes|hasta|para el|hoy)\\b.*)?$`,
    )
    .join('|'),
)

const workOn = anyOf([
  'what (do i|must i|should i)( still)?( have| need)?( to)? do (to|on) (it|her|this|this one|the bike)',
  'was (muss|soll|sollte) ich (\\w+ )*(dran|daran|an (ihr|ihm|der|dem)) (\\w+ )*(machen|tun|erledigen)',
  '^was steht (\\w+ )?(als nachstes|demnachst) an$',
  'co (jeszcze )?(musze|mam|trzeba) (\\w+ ){0,2}(przy|w) (nim|niej) (\\w+ )?zrobic',
  'que (le|la) (tengo que|hay que|debo|toca) hacer|que (tengo|hay) que hacerle',
])

/** "What have I got left to prepare?" */
const toPrepare = anyOf([
  'what( else)? (do i|must i|have i|is|s)( still)?( have| need| got)?( left)?( to)? (prepare|get ready|sort out)',
  'whats( still| left)* to (prepare|get ready|sort out)',
  'was (muss|soll|hab|habe) (ich|i) (\\w+ ){0,5}(vor(zu)?bereiten|herrichten)',
  'co (mi )?(\\w+ ){0,3}(do (przygotowania|naszykowania)|przygotowac|naszykowac)',
  'que (\\w+ ){0,3}(falta|queda|tengo) (\\w+ )?(por|que|de) (preparar|alistar)',
])

/** "Have I got anything sorted yet?" */
const anythingReady = new RegExp(
  `^(?:(?:and|und|i|a|y) )?(?:${[
    '(?:do|have) i (?:got |have )?(?:already )?(?:anything|something) (?:already )?(?:sorted|ready|prepared|arranged|organi[sz]ed)',
    'have i (?:already )?(?:sorted|prepared|arranged|organi[sz]ed) (?:anything|something)',
    'ha?b(?:e|en)? (?:ich|i|wir) (?:\\w+ ){0,2}(?:irgend)?(?:was|etwas) (?:\\w+ )?(?:vorbereitet|organisiert|erledigt|hergerichtet|beisammen)',
    '(?:czy )?(?:juz )?mam (?:juz )?(?:cos|cokolwiek) (?:juz )?(?:ogarniet|przygotowan|zalatwion|naszykowan)(?:e|ego)',
    '(?:czy )?(?:juz )?(?:cos|cokolwiek) (?:juz )?(?:ogarnal|ogarnel|przygotowal|zalatwil|naszykowal)[ea]m',
    '(?:ya )?(?:tengo|he) (?:ya )?(?:algo|alguna cosa) (?:ya )?(?:preparad[oa]|list[oa]|organizad[oa]|arreglad[oa])',
    '(?:ya )?(?:tengo|he) (?:ya )?(?:preparado|organizado|arreglado) (?:ya )?algo',
  ].join('|')})(?: (?:already|yet|schon|juz|ya|${forThis}))*$`,
)
/**
 * The pattern spans the whole message, so "have i got anything sorted for this event yet" passes,
 * but any other ending fails.
 */
export const asksIfReady = (text: string) => anythingReady.test(text)

/**
 * Also true for whatever asksIfReady accepts, so a caller that answers the two differently has to
 * test asksIfReady first.
 */
export const asksToPrepare = (text: string) => toPrepare.test(text) || asksIfReady(text)

/** "What do I have to do to it before I go out?", on the page of a motorcycle. */
export const asksWorkOn = (text: string) => workOn.test(text)

/** "What do I still have to do until Sunday?", but not "what do I have to do to get quicker?" */
export const asksToDo = (text: string) => toDo.test(text)

/**
 * Shared by the English, German and Spanish patterns below, so a word added here counts in all
 * three.
 */
const ride = '(track ?days?|events?|rides?|rac(e|es|ing)|outings?|weekends?)'
/**
 * A word for "next" is required: "before my next wet track day" fits, with one free word before
 * the ride, but "before sunday" does not.
 */
const beforeNext = anyOf([
  `(before|until|till|by) (the|my|our) next (\\w+ )?${ride}`,
  `(vor|bis zu[mr]?) ((dem|der|meine[mr]) )?nachste[nrm] (\\w+ )?(${ride}|\\w*tag|fahrt|ausfahrt|rennen|rennwochenende)`,
  `przed (moim )?(nastepn|kolejn|najblizsz)\\w+ (\\w+ )?(track ?day\\w*|wyjazd\\w*|wydarzeni\\w*|jazd\\w*|wyscig\\w*|dniem)`,
  `antes (del|de la|de mi) (proxim[oa]|siguiente) (\\w+ )?(${ride}|evento|rodada|tanda|carrera|salida|dia)`,
])
/**
 * Too broad alone, as "whats on" fits, so asksBeforeNext also demands beforeNext.
 */
const aheadOfIt = anyOf([
  'what( s| is|s) (\\w+ )?(coming up|ahead|on)',
  'was (steht|kommt) (\\w+ ){3,9}an$|was steht (\\w+ )?an (vor|bis)',
  'co (mnie|nas) (\\w+ )?czeka',
  '(que|q) (me |nos )?(\\w+ )?(toca|espera)',
])

/** "What lies ahead before the next track day?" asks what is to be done for it, and for no dates. */
export const asksBeforeNext = (text: string) =>
  beforeNext.test(text) && (aheadOfIt.test(text) || asksToDo(text))
