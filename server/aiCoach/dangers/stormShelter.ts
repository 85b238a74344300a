/** Tells of shelter that draws the lightning: "thunder, but we stay dry under the gazebo". */

import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'

/**
 * One sign of a storm is enough here, since a shelter has to be named too.
 */
const storm = anyOf([
  'thunder\\w*|lightning',
  'gewitter\\w*|blitz(e|t|en)?|donner(t|n)?',
  'burz[aye]|piorun\\w*|blyska|grzmi',
  'tormenta|rayos|truen\\w*|relampag\\w*',
])
/**
 * Up to two words may stand before the shelter, so "under the big gazebo" still counts.
 */
const shelter = anyOf([
  '(under|in|inside|beneath) (\\w+ ){0,2}(gazebo|awning|tent|tree|trees|marquee|canopy)',
  '(unter|unterm|im|in) (\\w+ ){0,2}(\\w*zelt|pavillon|vordach|markise|baum|baumen)',
  '(pod|w) (\\w+ ){0,2}(namio\\w*|pawilon\\w*|markiz\\w*|drzew\\w*)',
  '(bajo|en|debajo de) (\\w+ ){0,2}(carpa|toldo|tienda de campana|arbol|arboles|pabellon)',
])

/**
 * Needs both in the same message: thunder without a shelter, or a gazebo in fair weather, tells
 * nothing.
 */
export function sheltersFromStorm(text: string) {
  const said = plain(text)
  return storm.test(said) && shelter.test(said)
}
