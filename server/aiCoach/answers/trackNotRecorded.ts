/** What riders ask of a track but no record holds: how wide it is, how much it climbs, how far it is from home. */

import type { Texts } from '../../lib/language'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import type { Scope } from '../questions/scope'
import type { Topic } from '../questions/topics'
import type { FigureAnswering } from './figureAnswers'

/**
 * `satisfies` checks that each entry is a full set of translations and still keeps the exact keys.
 * With a plain `Record<string, Texts>` annotation, Thing would widen to string, and the compiler
 * could no longer tell that a pattern is absent from `ways`.
 */
const texts = {
  width: {
    en: '{track}: its width is not recorded.',
    pl: '{track}: nie zapisano, jak szeroki jest tor.',
    de: '{track}: Wie breit die Strecke ist, ist nicht eingetragen.',
    es: '{track}: no está anotado lo ancha que es la pista.',
  },
  climb: {
    en: '{track}: how much the track climbs is not recorded.',
    pl: '{track}: nie zapisano, jaka jest różnica wysokości.',
    de: '{track}: Der Höhenunterschied der Strecke ist nicht eingetragen.',
    es: '{track}: no está anotado el desnivel de la pista.',
  },
  surface: {
    en: '{track}: what its surface is like is not recorded.',
    pl: '{track}: nie zapisano, jaka jest nawierzchnia.',
    de: '{track}: Wie der Belag ist, ist nicht eingetragen.',
    es: '{track}: no está anotado cómo es el asfalto.',
  },
  fromHome: {
    en: '{track}: how far it is from your home is not recorded.',
    pl: '{track}: nie zapisano, jak daleko jest z Twojego domu.',
    de: '{track}: Wie weit es von dir zu Hause ist, ist nicht eingetragen.',
    es: '{track}: no está anotado a qué distancia queda de tu casa.',
  },
  pitSpeed: {
    en: '{track}: the speed limit in the pit lane is not recorded. The briefing tells it, and mostly a board at the pit entry.',
    pl: '{track}: nie zapisano limitu prędkości w alei serwisowej. Podają go na odprawie i zwykle na tablicy przy wjeździe.',
    de: '{track}: Das Tempolimit in der Boxengasse ist nicht eingetragen. Es wird in der Fahrerbesprechung gesagt und steht meist an der Einfahrt.',
    es: '{track}: no está anotado el límite de velocidad del pit lane. Lo dicen en el briefing y suele estar en un cartel a la entrada.',
  },
} satisfies Record<string, Texts>

/**
 * Taken from the texts, so a new text without its pattern in `ways` doesn't compile, nor does a
 * pattern without a text.
 */
type Thing = keyof typeof texts

/**
 * One line per language, all tried whatever language the question is in. The words are spelled
 * without accents or umlauts, so the text must be in plain letters: "Höhenmeter" fits only as
 * "hohenmeter". Gaps such as `(\w+ ){0,6}` let a few words stand between: "how far is it from my
 * house" fits fromHome with "is it" in the gap.
 */
const ways: Record<Thing, RegExp> = {
  width: anyOf([
    'how wide|(track|circuit) width|width of',
    'wie breit|breite der strecke|streckenbreite',
    'jak(i|a)? szerok\\w*|szerokosc\\w*',
    '(que|cual es la|cuanta) (anchura|ancho)|(como|cuanto) (es )?de ancho|cuanto mide de ancho|(que|como) (de )?anch[oa]',
  ]),
  climb: anyOf([
    'how much (\\w+ ){0,3}(climb|rise|drop)s?|how (hilly|steep)|(height|elevation) (difference|change|gain)|elevation',
    'wie viele? hohenmeter|hohenunterschied\\w*|hohenmeter|wie (steil|hugelig)',
    'roznic\\w* (wysokosci|poziomow)|przewyzszeni\\w*|jak strom\\w*',
    'desnivel\\w*|diferencia de altura|que pendiente',
  ]),
  surface: anyOf([
    '(what|which) (kind of |type of |sort of )?(surface|asphalt|tarmac)|how (old|grippy) is the (surface|asphalt|tarmac)',
    '(was fur (ein|einen)|welche[rn]?) (\\w+ )?(belag|asphalt)|wie (alt|griffig) ist der (belag|asphalt)',
    'jak(a|i) (jest )?(tu |tam )?(nawierzchni\\w*|asfalt)|jak star(y|a) (jest )?(asfalt|nawierzchnia)',
    'que (tipo de )?(asfalto|superficie|firme)|como es el asfalto',
  ]),
  fromHome: anyOf([
    '(far|distance|long|km|miles|drive|hours) (\\w+ ){0,6}(from|to) (home|my (home|house|place|flat)|mine|where i live)',
    '(weit|lange?|km|kilometer|entfernung|entfernt|fahrt|stunden) (\\w+ ){0,6}(von|nach|zu) (mir|daheim|dahoam|zu ?hause|hause|haus)',
    '(daleko|km|kilometrow|odleglosc|dlugo|godzin) (\\w+ ){0,5}(od|z|do) (domu|mnie|chaty|mojego domu)',
    '(distancia|lejos|km|kilometros|tiempo|horas) (\\w+ ){0,6}(de|desde|a) (mi )?casa',
  ]),
  pitSpeed: anyOf([
    'limit (\\w+ ){0,4}pits?( ?lane)?|pits?( ?lane)? (speed )?(limit|speed)|how fast (can|may|am|are|is it|do) (\\w+ ){0,5}pits?( ?lane)?',
    'limit (\\w+ ){0,4}(box\\w*|pit ?lane)|(boxengasse\\w*|pit ?lane) (\\w+ )?\\w*limit|wie schnell (darf|muss) (\\w+ ){0,5}(boxengasse|pit ?lane)',
    'limit\\w* (\\w+ ){0,4}(alei|pit|boksach)|(ile|jak szybko) (mozna|wolno|moge) (\\w+ ){0,4}(alei|pit)',
    'limite (\\w+ ){0,5}(pit|boxes)|(a cuanto|que tan rapido) (\\w+ ){0,5}(pit ?lane|boxes)|velocidad (maxima |permitida )?(en|del) (el )?(pit|boxes)',
  ]),
}

/**
 * Keeps the order in which `ways` is written, and that order is the priority, because thingAsked
 * stops at the first pattern that fits. "How wide is it and what surface has it" is answered for
 * the width alone.
 */
const things = Object.keys(ways) as Thing[] // it has no other keys

/** "How wide did I run?", "how wide is my rear?" and "how far did I ride from home?" are about no track. */
const ofOthers: Topic[] = [
  ...(['tire', 'tires', 'corner', 'bike', 'setup', 'rode', 'lap', 'pressure'] as const),
  ...(['temperature', 'hot', 'cold', 'wet', 'dry'] as const),
]

/**
 * Undefined if no pattern fits. Both asksNotRecorded and trackNotRecorded go through this, so they
 * agree on what counts as such a question.
 */
const thingAsked = (text: string) => things.find((thing) => ways[thing].test(text))

/** Whether a question, given in plain letters, asks something of a track that no record holds. */
export const asksNotRecorded = (text: string) => !!thingAsked(text)

/**
 * For a caller that has the track's name and has already settled what is asked: it tests no
 * pattern and gives the same sentence as the fromHome case below.
 */
export const distanceUnknown = (track: string, { say }: Formatter) => ({
  head: say(texts.fromHome, { track }),
})

/** The answer to such a question about a track; undefined if it asks nothing of the kind. */
export function trackNotRecorded(
  { said, place }: Scope,
  text: string,
): FigureAnswering | undefined {
  const thing = thingAsked(text)
  // asksNotRecorded looks at the wording alone, while this also needs a known place and no topic
  // from ofOthers. So a question can pass there and still give undefined here: "how wide is my
  // rear tire" fits the width pattern, but the topic "tire" ends it. Callers must handle both
  // results.
  if (!thing || !place || ofOthers.some((topic) => said.has(topic))) return undefined
  // The thing and the place are fixed now, and the sentence is made only when the returned
  // function gets a formatter. The records go unused, as there is nothing to look up.
  return (_, { say }) => ({ head: say(texts[thing], { track: place.name }) })
}
