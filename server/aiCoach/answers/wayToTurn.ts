/** "If I want it softer, which way do I turn?" asks for the adjuster, and not for the values of a setup. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { airNamed } from '../questions/airNamed'
import { anyOf } from '../questions/askingHow'
import type { CoachQuestion } from './answerParts'
import { kindsNamed } from '../questions/setupsNamed'
import { looksBack } from '../questions/switchedSetups'
import { type Topic, topicsIn } from '../questions/topics'
import { ofGearing } from './gearingAdvice'
import { symptomIn, whichWay } from './handling'

/**
 * Tells whether to turn an adjuster in or out, from the wording alone and without reading any
 * setup. The wish must be clearly softer or clearly harder, and an adjuster must be named in the
 * question, in the one before, or implied by the page of a setup. Questions that other answers
 * cover are turned away with undefined. Preload has texts of its own, since it is turned by half
 * turns and not by clicks, and moves the height of the bike instead of the hardness of the spring.
 */
const texts = {
  softer: {
    en: 'Out, which is usually anticlockwise: one or two clicks. Ride three laps before you turn anything else.',
    pl: 'Odkręcaj, czyli zwykle w lewo: jeden lub dwa kliki. Przejedź trzy okrążenia, zanim zmienisz coś innego.',
    de: 'Raus, also meist gegen den Uhrzeigersinn: ein, zwei Klicks. Fahr drei Runden, bevor du an etwas anderem drehst.',
    es: 'Abre, casi siempre en sentido antihorario: uno o dos clics. Rueda tres vueltas antes de tocar otra cosa.',
  },
  harder: {
    en: 'In, which is usually clockwise: one or two clicks. Ride three laps before you turn anything else.',
    pl: 'Dokręcaj, czyli zwykle w prawo: jeden lub dwa kliki. Przejedź trzy okrążenia, zanim zmienisz coś innego.',
    de: 'Rein, also meist im Uhrzeigersinn: ein, zwei Klicks. Fahr drei Runden, bevor du an etwas anderem drehst.',
    es: 'Cierra, casi siempre en sentido horario: uno o dos clics. Rueda tres vueltas antes de tocar otra cosa.',
  },
  lessPreload: {
    en: 'Out, which is usually anticlockwise: half a turn at a time. That lowers this end; the spring stays as hard as it is.',
    pl: 'Odkręcaj, czyli zwykle w lewo: po pół obrotu. To obniża ten koniec; sprężyna zostaje tak samo twarda.',
    de: 'Raus, also meist gegen den Uhrzeigersinn: je eine halbe Umdrehung. Das senkt dieses Ende ab; die Feder bleibt so hart, wie sie ist.',
    es: 'Afloja, casi siempre en sentido antihorario: de media en media vuelta. Eso baja ese extremo; el muelle sigue igual de duro.',
  },
  morePreload: {
    en: 'In, which is usually clockwise: half a turn at a time. That raises this end; the spring stays as hard as it is.',
    pl: 'Dokręcaj, czyli zwykle w prawo: po pół obrotu. To podnosi ten koniec; sprężyna zostaje tak samo twarda.',
    de: 'Rein, also meist im Uhrzeigersinn: je eine halbe Umdrehung. Das hebt dieses Ende an; die Feder bleibt so hart, wie sie ist.',
    es: 'Aprieta, casi siempre en sentido horario: de media en media vuelta. Eso sube ese extremo; el muelle sigue igual de duro.',
  },
} satisfies Record<string, Texts>

/**
 * The last entry turns negated hardness into softness: "less stiff" is soft. The lookbehind in the
 * Spanish entry keeps "menos blando" from counting as soft.
 */
const soft = anyOf([
  'soft(er|en)?|plush(er)?|comf(y|ier|ortable)|less (\\w+ )?(damping|rebound|compression|preload)',
  'weich(er|ere[ns]?)?|sanfter|komfortabler|weniger (\\w+ )?(dampfung|zugstufe|druckstufe|vorspannung)',
  'miekk\\w*|mieksz\\w*|miekciej|zmiekcz\\w*|mniej\\w* (\\w+ )?(tlumieni|odbici|dobici|napieci)\\w*',
  '(?<!menos )(bland[oa]|suave)|abland\\w*|suaviz\\w*|menos (\\w+ )?(rebote|compresion|hidraulico|precarga)',
  'less (hard|stiff|harsh)|weniger (hart|straff)|mniej tward\\w*|menos (dur[oa]|rigid[oa]|sec[oa])',
])
/**
 * The lookbehinds mirror the last entry of soft: without them "less hard" would match both
 * patterns, and wayToTurn would give no answer to it.
 */
const hard = anyOf([
  '(?<!less )(hard(er)?|stiff(er)?|firm(er)?)|stiffen|more (\\w+ )?(damping|rebound|compression|preload)',
  '(?<!weniger )(hart(er|ere[ns]?)?|straff(er)?)|mehr (\\w+ )?(dampfung|zugstufe|druckstufe|vorspannung)',
  '(?<!mniej )tward\\w*|utwardz\\w*|wiecej (\\w+ )?(tlumieni|odbici|dobici|napieci)\\w*|sztywniej\\w*',
  '(?<!menos )(dur[oa]|rigid[oa]|firme)|endur\\w*|mas (\\w+ )?(rebote|compresion|hidraulico|precarga)',
])

/**
 * One of these must be named, here or in the question before, unless the page is that of a setup.
 */
const adjusters: Topic[] = ['suspension', 'compression', 'rebound', 'preload', 'setup']

/** Which way the adjuster goes; a follow-up may leave it to the question before. */
export function wayToTurn(
  { text, category }: Pick<CoachQuestion, 'text' | 'category'>,
  last = '',
): Texts | undefined {
  // The patterns of this file have no accents and are tested on the plain text; topicsIn,
  // kindsNamed, symptomIn and ofGearing get the text as it was asked.
  const said = plain(text)
  const isSofter = soft.test(said)
  // Equal results mean that both or neither were named: "softer or harder" gives true twice, a
  // question without a direction gives false twice, and neither can be answered. A look back at a
  // change already made is no wish for a new one.
  if (!whichWay.test(said) || isSofter === hard.test(said) || looksBack.test(said)) return undefined
  // what the weather or a handling problem asks for has answers of its own
  const isOfOther =
    kindsNamed(text, true).size > 0 || airNamed(said) !== undefined || !!symptomIn(text)
  // The question before counts only if this one names no adjuster. "Which way for softer?" after
  // one about preload takes over preload; if it names rebound itself, the earlier preload is
  // ignored.
  const own = topicsIn(text)
  const topics = adjusters.some((topic) => own.has(topic)) ? own : topicsIn(last)
  const isOfAdjuster = category === 'setup' || adjusters.some((topic) => topics.has(topic))
  // These checks look at the question itself and not at the one before, so a follow-up is not
  // turned away for what was asked earlier.
  if (isOfOther || !isOfAdjuster || ofGearing(text)) return undefined
  // Must come before the general texts, as those speak of clicks. Softer with preload means out,
  // by half a turn.
  if (topics.has('preload')) return isSofter ? texts.lessPreload : texts.morePreload
  return isSofter ? texts.softer : texts.harder
}
