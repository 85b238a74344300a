/** "I hit the limiter before I brake, gear it longer or leave it?" */

import type { Setup } from '@/contract/setups'
import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { gearingTexts } from './gearingAdvice'

/**
 * Answers whether to gear longer when the engine reaches the limiter on a straight.
 * limiterOnStraight wants three things in the question, the limiter, longer gearing and a choice,
 * and gives way if the limiter is said not to be reached. The setup sheet only adds the numbers of
 * teeth; the advice stands without it.
 */
const texts = {
  longer: {
    en: 'Gear it longer, by one tooth less at the rear{teeth}. Leave it only if it just touches the limiter right before you brake: then the gearing is right.',
    pl: 'Wydłuż przełożenie: jeden ząb mniej z tyłu{teeth}. Zostaw je tylko wtedy, gdy odcięcie łapie dopiero tuż przed hamowaniem: wtedy jest dobre.',
    de: 'Übersetz länger: hinten ein Zahn weniger{teeth}. Lass es nur, wenn sie den Begrenzer erst kurz vor dem Bremsen gerade so berührt: Dann passt die Übersetzung.',
    es: 'Alarga el desarrollo: un diente menos detrás{teeth}. Déjalo solo si apenas toca el corte justo antes de frenar: entonces está bien.',
  },
  teeth: {
    en: ', from {now} to {fewer}',
    pl: ', z {now} na {fewer}',
    de: ', von {now} auf {fewer}',
    es: ', de {now} a {fewer}',
  },
} satisfies Record<string, Texts>

const limiter = anyOf([
  '(rev )?limiter',
  '\\w*begrenzer',
  'odci(ecie|ecia|nk\\w+|ece)',
  'corte|limitador',
])
/**
 * Someone who never reaches the limiter needs other advice, so these turn the question away. The
 * lone "t" is what remains of "don't" once the apostrophe has become a space: "don t hit the
 * limiter".
 */
const never = anyOf([
  '(not|never|t|no longer|nowhere near|hardly|rarely) (\\w+ ){0,4}limiter|limiter (\\w+ ){0,2}(any ?more|any longer)',
  '(nicht|nie|kaum) (\\w+ ){0,4}\\w*begrenzer|begrenzer (\\w+ ){0,2}(nicht|nie|kaum)',
  '(nie|ledwo) (\\w+ ){0,4}odci\\w+|odci\\w+ (\\w+ ){0,2}(nie|juz nie)',
  '(no|nunca|apenas) (\\w+ ){0,3}(corte|limitador)',
])
/**
 * Both orders count, "gear it longer" as well as "longer gearing", with a few words allowed
 * between.
 */
const gearLonger = anyOf([
  '(gear\\w*|sprocket\\w*) (\\w+ ){0,3}(longer|taller)|(longer|taller) (\\w+ )?(gear\\w*|sprocket\\w*)',
  'langer\\w* (\\w+ )?ubersetz\\w*|ubersetz\\w* (\\w+ ){0,2}langer\\w*',
  '(dluzsz\\w+|wydluz\\w*) (\\w+ )?przeloz\\w*|przeloz\\w* (\\w+ )?(dluzsz\\w+|wydluz\\w*)',
  '(alarg\\w*|mas larg[oa]) (\\w+ ){0,2}(desarrollo|relacion|transmision)|(desarrollo|relacion|transmision) (\\w+ )?mas larg[oa]',
])
/**
 * Without a sign of choosing, the rider may just be telling what was done to the gearing.
 */
const orNot = anyOf([
  'or (\\w+ ){0,2}(leave|keep|stay|not)|should|worth|better',
  'oder (\\w+ ){0,3}(lass\\w*|bleib\\w*|nicht)|soll\\w*|lohnt|besser',
  '(czy|albo) (\\w+ ){0,2}(zostaw\\w*|nie)|powin\\w+|warto|lepiej',
  '(o|u) (\\w+ ){0,2}(dej\\w*|no)|deberia|conviene|mejor',
])

/**
 * The sheet may be missing, and undefined means that the question is a different one.
 */
export function limiterOnStraight(
  text: string,
  { say }: Formatter,
  sheet: Setup | undefined,
): Answer | undefined {
  // The patterns have no accents, so they are tested on the plain form: "länger" has to arrive as
  // "langer".
  const said = plain(text)
  if (![limiter, gearLonger, orNot].every((way) => way.test(said)) || never.test(said))
    return undefined
  // One tooth less at the rear makes the gearing longer. A sheet with 45 gives ", from 45 to 44";
  // with no sheet or no number the piece is empty and the sentence closes without it.
  const now = sheet?.sprocketRear
  const teeth = now ? say(texts.teeth, { now, fewer: now - 1 }) : ''
  return {
    head: say(texts.longer, { teeth }),
    next: say(gearingTexts.pull),
    isGeneral: true,
  }
}
