/** What kind a tire is: "is this one a wet?", "slick or for the road?" */

import type { Tire, TireType } from '@/contract/tires'
import { isRainTire } from '../../tires/isRainTire'
import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import type { Formatter } from '../formatter'
import type { FigureAnswering } from './figureAnswers'
import { tireName, tireOf, withoutName } from './tireRecords'
import { compoundOf } from './tireSheet'
import { tireTexts } from './tireTexts'

/**
 * Recognizes questions about the kind of a tire and answers them from its recorded type. asksKind
 * and asksWhatKind only test the wording, while tireKind builds the answer: a yes or no if the
 * question names a single kind, then the sentence from kindOfTire, then the compound if there is
 * one. The patterns in `named` are lowercase and without accents, so tireKind needs its text
 * already made plain.
 */
const ofRain: Texts = {
  en: '{tire} is a rain tire.',
  pl: '{tire} to opona deszczowa.',
  de: '{tire} ist ein Regenreifen.',
  es: '{tire} es un neumático de lluvia.',
}

/**
 * Being a Record over TireType, this won't compile until a newly added type has its sentence. Rain
 * and Wet share one.
 */
const kinds: Record<TireType, Texts> = {
  Rain: ofRain,
  Wet: ofRain,
  Slick: {
    en: '{tire} is a slick.',
    pl: '{tire} to slick.',
    de: '{tire} ist ein Slick.',
    es: '{tire} es un slick.',
  },
  Road: {
    en: '{tire} is a road tire.',
    pl: '{tire} to opona drogowa.',
    de: '{tire} ist ein Straßenreifen.',
    es: '{tire} es un neumático de calle.',
  },
}

const noKind: Texts = {
  en: '{tire}: whether it is a slick, a rain tire or a road tire is not recorded.',
  pl: '{tire}: nie zapisano, czy to slick, opona deszczowa czy drogowa.',
  de: '{tire}: Ob es ein Slick, ein Regenreifen oder ein Straßenreifen ist, ist nicht eingetragen.',
  es: '{tire}: no está anotado si es un slick, un neumático de lluvia o uno de calle.',
}

export const kindOfTire = (tire: Tire, { say }: Formatter) =>
  say(tire.type ? kinds[tire.type] : noKind, { tire: tireName(tire) })

/** How riders call the kinds, and which tires are of them. */
const named: [RegExp, (tire: Tire) => boolean][] = [
  [/\b(rains?|wets?|regen\w*|nass\w*|deszcz\w*|mokr\w*|lluvia|agua|mojado)\b/, isRainTire],
  [/\b(slicks?|slik\w*|lis[oa])\b/, ({ type }) => type === 'Slick'],
  [/\b(dry|dries|trocken\w*|such\w*|seco)\b/, (tire) => !isRainTire(tire)],
  [
    /\b(race|racing|renn\w*|wyscigow\w*|torow\w*|carreras?|competicion)\b/,
    ({ type }) => type !== 'Road',
  ],
  [
    /\b(road|street|strassen?\w*|drogow\w*|uliczn\w*|szosow\w*|calle|carretera)\b/,
    ({ type }) => type === 'Road',
  ],
]

/**
 * Pieces of a pattern, one per language: any number of small words, one word for a kind, then
 * perhaps a noun. "for the wet" is read as "for", "the" and "wet".
 */
const kind = {
  en: '((an?|the|for|meant|made|kind of|normal|one of|my) )*(rains?|wets?|slicks?|dry|dries|road|street|race|racing)( weather| use)?( (tires?|tyres?|rubber|one|compound))?',
  de: '((ein|a|an|der|den|die|das|fur|furs|zum|im|n|normaler) )*(regen\\w*|nass\\w*|wets?|slicks?|trocken\\w*|strasse\\w*|renn\\w*)( reifen| gummi)?',
  pl: '((opona|guma|na|do|zwykl[ay]) )*(deszcz\\w*|mokr\\w*|slick\\w*|slik\\w*|such\\w*|drogow\\w*|uliczn\\w*|szosow\\w*|wyscigow\\w*|torow\\w*)( (opona|guma|tor))?',
  es: '((un|una|el|la|los|de|del|para|en|neumatico|goma|rueda|cubierta) )*(lluvia|agua|mojado|slicks?|lis[oa]|seco|calle|carretera|carreras?|competicion)',
}
/** "Is it wet?" asks for the track, and not for the tire. */
const onlySky = /(^| )(wet|dry|nass|trocken|mokra|sucha)$/
/** "And in the wet?" and "the rain tire?" say nothing of this one. */
const ofThisOne = anyOf([
  '(is|s|isnt|are) (it|this|that|these|those|they)|(it|this|that)( one)? (is|s)',
  'ist?|isch|das|des|dat',
  'to|czy|jest',
  'es|est[eao]',
])
/** What opens a question without asking anything. */
const opening =
  '((and|so|wait|hang on|hey|ok|sorry|und|also|wart\\w*|sag mal|du|a|i|y|czekaj|ej|oye|a ver|espera) )*'
/**
 * The whole piece is optional, so a bare "a slick" fits as well. Each part brings its own trailing
 * space, which lets the next piece follow directly.
 */
const isIt = {
  en: '((is|isnt|s|are) )?((it|this|that|these|those|they)( (one|tire|tyre|front|rear|thing))?( (is|s|even|actually|really|just))* )?',
  de: '((is|ist|isch) )?((das|des|dat|es|er|der|dieser|da)( (hier|vordere|hintere|\\w*reifen|gummi))?( (is|ist|isch|eigentlich|uberhaupt|denn|jetzt|a))* )?',
  pl: '(czy )?((to|ta|ona|ten)( (opona|guma|tyl|przod|przednia|tylna))?( (to|jest|sa|w ogole))* )?',
  es: '((est[eao]|el|la)( (neumatico|goma|rueda|cubierta|delanter[oa]|traser[oa]))? )?((es|son) )?',
}
const orElse = {
  en: `( or (${kind.en}|what|not))*( (right|yeah|no))?`,
  de: `( oder (${kind.de}|was|nicht))*( (oder|gell|ne|nicht))?`,
  pl: `( (czy|albo) (${kind.pl}|nie|co))*( (nie|tak|prawda))?`,
  es: `( o (${kind.es}|no|que))*( (no|verdad))?`,
}
/**
 * Anchored at both ends, so the pieces must use up the whole question. "is this one a wet" splits
 * into "is this one" and "a wet", while "can i use it in the wet" fails at "can". Each pattern
 * stays within one language, apart from the shared openings.
 */
const whichKind = anyOf(
  (['en', 'de', 'pl', 'es'] as const).map(
    (language) => `^${opening}${isIt[language]}${kind[language]}${orElse[language]}$`,
  ),
)

const whatKind = anyOf([
  '^(and )?(what|which) (kind|type|sort) of (\\w+ )?(tires?|tyres?|rubber|one|thing) (is|s) (it|this|that)( one)?$',
  '^(and )?what (tire|tyre|rubber) type (is|s) (it|this|that)$',
  '^(und )?was (is|ist|isch) (das|des|der|dieser|er|da) (\\w+ )?fur (ein\\w*|a|n) (\\w*reifen|gummi|typ|art)?$',
  '^(und )?was fur (ein\\w*|a|n) (\\w*reifen|gummi|typ|art)? ?(is|ist|isch) (das|des|der|dieser|er|da)$',
  '^(a |i )?(co to (jest )?za|jak(a|i|iego) (to )?(jest )?(to )?(typ\\w*|rodzaj\\w*)?) ?(opona|guma|opony|gumy|typ|rodzaj)( to| jest)*$',
  '^(y )?(que|de que) (tipo|clase) (de (neumatico|goma|rueda|cubierta) )?es( est[ea])?$',
])

/** "What kind of tire is this?" */
export const asksWhatKind = (text: string) => whatKind.test(text.trim())

/** "Is this one a wet?", but not "can I use it in the wet?" */
export const asksKind = (text: string) => {
  const said = text.trim()
  // A choice such as "slick or wet" can only be about a tire, so it skips both the check for the
  // sky and the need to point at this one.
  const isOne = !/ (or|oder|czy|albo|o) /.test(said)
  // The article tells the tire from the track: "is it wet" is dropped as a question about the sky,
  // "is it a wet" is kept. "and the wet" has an article but doesn't point at this tire, so
  // ofThisOne turns it down.
  const hasArticle = / (an?|the|for|ein|fur|furs|na|do|de|para) \w+$/.test(said)
  const isOfSky = isOne && onlySky.test(said) && !hasArticle
  return whichKind.test(said) && !isOfSky && (!isOne || ofThisOne.test(said))
}

export const tireKind =
  (text: string): FigureAnswering =>
  (records, formatter, { related }) => {
    const tire = tireOf(records, related.tire ?? '')
    // "slick or for the road" matches two entries, so it gets no yes or no, just the kind. The
    // entries overlap on purpose: a road tire also counts as dry, and a rain tire also counts as
    // one for racing.
    const [asked, ...others] = named.filter(([words]) => words.test(text))
    // Without a recorded type a yes or no would have no ground, so the answer falls back to the
    // sentence from noKind.
    const isOne = !!asked && !others.length && !!tire.type
    const answer = isOne && formatter.say(asked[1](tire) ? tireTexts.yes : tireTexts.no)
    const compound = !!tire.compound && compoundOf(tire, formatter)
    // The compound joins the head when no kind was named, as after "what kind of tire is this?".
    // Otherwise it moves to the facts, so that the yes or no stays short.
    return {
      head: [answer, kindOfTire(tire, formatter), !asked && compound && withoutName(compound, tire)]
        .filter(Boolean)
        .join(' '),
      facts: [!!asked && compound],
      isOfAll: true,
    }
  }
