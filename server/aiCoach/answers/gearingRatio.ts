/** What two sprockets make: "15/46, what ratio is that?", "is one less in front the same as three more at the rear?" */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { ofGearing, teethPair } from './gearingAdvice'

/**
 * Works out gear ratios, rear teeth divided by front teeth, where a higher number means shorter
 * gearing. ratioAsked handles two kinds of question: whether a change in front equals one at the
 * rear, which sameAtBothEnds reckons from the fitted teeth, and what the pairs written in the
 * message make, which needs no setup. The first kind is tested first and its result is final, even
 * when it is undefined.
 */
const texts = {
  ratio: {
    en: '{teeth} makes {ratio}.',
    pl: '{teeth} daje {ratio}.',
    de: '{teeth} ergibt {ratio}.',
    es: '{teeth} da {ratio}.',
  },
  taller: {
    en: '{teeth} makes {ratio}, so it is taller: more top speed, less drive.',
    pl: '{teeth} daje {ratio}, czyli jest dłuższe: wyższa prędkość maksymalna, słabszy ciąg.',
    de: '{teeth} ergibt {ratio}, ist also länger: mehr Spitze, weniger Zug.',
    es: '{teeth} da {ratio}, o sea, más largo: más punta, menos empuje.',
  },
  shorter: {
    en: '{teeth} makes {ratio}, so it is shorter: more drive, less top speed.',
    pl: '{teeth} daje {ratio}, czyli jest krótsze: mocniejszy ciąg, niższa prędkość maksymalna.',
    de: '{teeth} ergibt {ratio}, ist also kürzer: mehr Zug, weniger Spitze.',
    es: '{teeth} da {ratio}, o sea, más corto: más empuje, menos punta.',
  },
  same: {
    en: 'Yes, nearly: {front} makes {frontRatio} and {rear} makes {rearRatio}.',
    pl: 'Tak, prawie: {front} daje {frontRatio}, a {rear} daje {rearRatio}.',
    de: 'Ja, fast: {front} ergibt {frontRatio} und {rear} ergibt {rearRatio}.',
    es: 'Sí, casi: {front} da {frontRatio} y {rear} da {rearRatio}.',
  },
  notSame: {
    en: 'No: {front} makes {frontRatio}, but {rear} makes {rearRatio}. One tooth in front is about three at the rear.',
    pl: 'Nie: {front} daje {frontRatio}, a {rear} daje {rearRatio}. Jeden ząb z przodu to około trzy z tyłu.',
    de: 'Nein: {front} ergibt {frontRatio}, {rear} aber {rearRatio}. Ein Zahn vorne ist etwa so viel wie drei hinten.',
    es: 'No: {front} da {frontRatio}, pero {rear} da {rearRatio}. Un diente delante equivale a unos tres detrás.',
  },
} satisfies Record<string, Texts>

/** "15 to 46" */
const spokenPair = /\b(1[2-9]) (?:to|zu|na|a) ([345]\d)\b/g

/**
 * Asks for just these two counts, so a whole setup fits as well as the usual teeth that
 * gearingChange falls back on.
 */
type Teeth = { sprocketFront: number; sprocketRear: number }

/**
 * A pair of teeth alone doesn't ask for its ratio; one of these words must come with it.
 */
const ofRatio = anyOf([
  '(final |drive |gear(ing)? )*ratios?|taller|shorter',
  '\\w*ubersetzung(sverhaltnis)?|verhaltnis|langer|kurzer',
  'przelozeni\\w*|dluzs\\w*|krots\\w*',
  'relacion(es)?|desarrollo|mas (larg|cort)[oa]',
])

/**
 * Serves both as the test for such a question and as the place where the sentence is split in two.
 */
const asMuch = anyOf([
  '(the )?same( thing)?( as)?|equals?|equivalent|as much as',
  'das ?selbe|das gleiche|gleich ?viel|so ?viel wie|entspricht|dasselbe',
  'to samo( co)?|tyle samo|tyle( co)|odpowiada',
  'lo mismo( que)?|igual( que| a)?|equivale\\w*',
])
/**
 * The name of the front sprocket counts like the place: "ritzel" or "pinon" is enough.
 */
const atFront = anyOf(['front', 'vorne?|ritzel', 'z przodu|przod\\w*', 'a?delante|pinon'])
const atRear = anyOf(['rear|back', 'hinten|kettenrad', 'z tylu|tyl\\w*', 'a?tras|detras|corona'])
const fewer = anyOf(['less|fewer|down|smaller', 'weniger|kleiner', 'mniej', 'menos'])
/**
 * The position gives the number, index plus one, so the order must stay as it is. Counts above
 * five are not recognised.
 */
const counts = [
  anyOf(['one|1', 'eine?n?s?', 'jeden', 'un[oa]?']),
  anyOf(['two|2', 'zwei', 'dwa', 'dos']),
  anyOf(['three|3', 'drei', 'trzy', 'tres']),
  anyOf(['four|4', 'vier', 'cztery', 'cuatro']),
  anyOf(['five|5', 'funf', 'piec', 'cinco']),
]

/** Closer than this, nobody feels a difference. */
const sameShare = 0.015

/** "One less in front is the same as three more at the rear", true or not. */
function sameAtBothEnds(said: string, { sprocketFront, sprocketRear }: Teeth, own: Formatter) {
  // Splitting on a pattern with groups also puts the captured pieces into the array. Only the
  // first and the last entry are sure to be the two halves of the sentence.
  const halves = said.split(asMuch)
  // Puts the half that mentions the front first, so "three more at the rear is the same as one
  // less in front" works too.
  const [front, rear] = [halves[0], halves.at(-1)].toSorted(
    (one = '', other = '') => Number(atFront.test(other)) - Number(atFront.test(one)),
  )
  if (!front || !rear || !atFront.test(front) || !atRear.test(rear) || atFront.test(rear))
    return undefined
  // The highest count named in a half wins, and it is negative with a word for fewer: "one less"
  // gives −1, "three more" gives 3. No count gives zero, which the next check turns away.
  const [inFront, behind] = [front, rear].map(
    (half) => (counts.findLastIndex((count) => count.test(half)) + 1) * (fewer.test(half) ? -1 : 1),
  )
  if (!inFront || !behind) return undefined
  const teeth = [
    [sprocketFront + inFront, sprocketRear],
    [sprocketFront, sprocketRear + behind],
  ] as const
  // From 15/46, one less in front makes 46/14 = 3.29 and three more behind 49/15 = 3.27. They
  // differ by about 0.6%, within sameShare, so the answer is yes. With two more behind, 3.20, it
  // is 2.7% and the answer is no. The comparison uses the unrounded ratios.
  const [frontRatio, rearRatio] = teeth.map(([one, other]) => other / one) as [number, number]
  const isSame = Math.abs(frontRatio / rearRatio - 1) < sameShare
  return own.say(isSame ? texts.same : texts.notSame, {
    front: teeth[0].join('/'),
    rear: teeth[1].join('/'),
    frontRatio: own.number(frontRatio, 2),
    rearRatio: own.number(rearRatio, 2),
  })
}

export function ratioAsked(text: string, fitted: Teeth, formatter: Formatter): string | undefined {
  const said = plain(text)
  if (ofGearing(text) && asMuch.test(said)) return sameAtBothEnds(said, fitted, formatter)
  // "15 to 46" is first rewritten as 15/46 so that one pattern finds both forms. matchAll throws
  // without the g flag, and adding it to a copy keeps teethPair itself free of a remembered
  // position, which would upset its use with test.
  const pairs = [...text.replace(spokenPair, '$1/$2').matchAll(new RegExp(teethPair, 'g'))]
  if (!pairs.length || !ofRatio.test(said)) return undefined
  const ratios = pairs.map(([teeth, front, rear]) => ({
    teeth,
    ratio: Number(rear) / Number(front),
  }))
  const first = ratios[0]!.ratio
  // Each later pair is compared with the first, not with its neighbour. For "15/46 or 16/46" the
  // first makes 3.07 and gets the plain text; the second makes 2.88, which is lower and therefore
  // taller.
  return ratios
    .map(({ teeth, ratio }) =>
      formatter.say(ratio === first ? texts.ratio : ratio < first ? texts.taller : texts.shorter, {
        teeth,
        ratio: formatter.number(ratio, 2),
      }),
    )
    .join(' ')
}
