/** "Which corners do I tackle first here?": where most time is lost, or how to begin without corner times. */

import { keyCorners } from '../answers/cornerAnswers'
import { anyOf } from '../questions/askingHow'
import { beside } from '../questions/topics'
import type { Comparison } from './comparisonAsked'

const corner = anyOf(['corners?|turns?|bends?', 'kurven?|ecken?', 'zakre\\w+|luk\\w*', 'curvas?'])
/**
 * Asks for an order of work. Several of these ways name no corner, such as "in what order", which
 * is why isMeant wants a corner word as well.
 */
const first = anyOf([
  '(tackle|work on|fix|learn|practi[cs]e|improve|focus on|do) (\\w+ )?first|(start|begin) (with|on)|in (what|which) order|priorit\\w+',
  '(zuerst|als erstes) (\\w+ ){0,2}(angeh\\w*|arbeit\\w*|uben|verbesser\\w*|anpack\\w*|vornehm\\w*)|(fang|beginn)\\w* ich (\\w+ )?an|(womit|mit welche[rn]?) (\\w+ )?(kurven?|ecken?) (\\w+ ){0,3}(fang|anfang|beginn|start)\\w*|(in )?welche[rn]? reihenfolge',
  'najpierw (\\w+ ){0,2}(popraw\\w+|(po)?pracowac|cwiczyc)|od ktor\\w+ (\\w+ )?(zakre\\w+|luk\\w*) (\\w+ ){0,2}zacz\\w+|zacz\\w+ od ktor\\w+|jakiej kolejnosci',
  '(trabajo|trabajar|ataco|atacar|mejorar|practicar) (\\w+ )?primero|(por|con) (que|q|cual) curva (\\w+ )?(empiez\\w+|empezar|comienz\\w+)|en (que|q) orden',
])
/**
 * Topics that turn the question to something other than the corners themselves; a single one of
 * them in the scope makes answerTo decline.
 */
const ofOthers = beside('note braking gearing tire tires setup session')

export const cornersFirst: Comparison = {
  isMeant: (text) => corner.test(text) && first.test(text),
  // Needs a track to speak of, in a category that is about one. If the rider names a corner
  // himself, there is nothing left to choose.
  answerTo({ records, formatter, category, question, scope }) {
    const id = scope.place?.id
    const isOfTrack = category === 'track' || category === 'event' || category === 'session'
    const isOther = ofOthers.some((topic) => scope.said.has(topic))
    if (!id || !isOfTrack || question.corners.length || isOther) return undefined
    // The id is set after the question is spread, so the track's id takes the place of the
    // question's own.
    return () => keyCorners(records, formatter, { ...question, id, scope })
  },
}
