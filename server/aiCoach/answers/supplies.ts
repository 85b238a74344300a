/**
 * What riders keep beside spare parts. Many are called after the part that they are for: "chain lube" is no chain, and brake
 * cleaner no brake.
 */

import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import { unrecordedFigures } from './bikeFigures/unrecordedFigures'

const supplies = [
  anyOf([
    '((brake|chain|contact|carb|wheel|bike) )?(cleaner|degreaser)s?',
    '\\w*reiniger',
    '(zmywacz|odtluszczacz)\\w*( do \\w+)?',
    '(limpia\\w*|desengrasante)( (de|para) ((la|el|los) )?\\w+)?',
  ]),
  anyOf([
    '((chain|brake|copper|silicone) )?(lube|lubricant|grease|wax|spray|paste)',
    '\\w*(spray|fett|wachs|schmiere|schmiermittel|paste)',
    '(smar|wosk|spray|sprej)\\w*( do \\w+)?',
    '(grasa|lubricante|cera|spray)( (de|para) ((la|el|los) )?\\w+)?',
  ]),
  anyOf(['fuses?', '\\w*sicherungen', 'bezpiecznik\\w*', 'fusibles?']),
  anyOf(['(light )?bulbs?', 'gluhbirnen?|birnchen', 'zarow\\w+', 'bombillas?|focos?']),
  anyOf(['(duct|gaffa|gaffer|electrical) tape', '\\w*klebeband|panzertape', 'tasm\\w+', 'cinta']),
  ...unrecordedFigures.filter(({ isPart }) => isPart).map(({ words }) => words),
]

/** The supplies that a text names, in its own words. */
export const suppliesIn = (text: string) =>
  supplies.flatMap((words) =>
    [...plain(text).matchAll(new RegExp(words, 'g'))].map(([said]) => ({ said, words })),
  )

/** What a text names beside them. */
export const withoutSupplies = (text: string) =>
  supplies.reduce((left, words) => left.replace(new RegExp(words, 'g'), ''), plain(text))
