/** "Where was I the busiest?", "and the laziest?": words for much and little riding that the vocabulary lacks. */

import { mostRidden } from '../answers/mostRidden'
import type { FigureAnswering } from '../answers/figureAnswers'
import { anyOf } from './askingHow'
import type { Scope } from './scope'

const busiest = anyOf([
  'busiest|most (active|diligent|hard ?working)|hardest ?working|spen[dt] (\\w+ )?(the )?most (\\w+ )?(time|hours)|most (time|hours) (\\w+ )?spent',
  'fleiss?igst\\w*|am aktivsten|(meiste|am meisten) zeit (\\w+ )?ver(bracht|bring)\\w*|ver(bracht|bring)\\w* (\\w+ ){0,2}(die meiste|am meisten) zeit',
  'najpilniejsz\\w*|najpilniej|najpracowitsz\\w*|najbardziej (pracowit|aktywn|piln)\\w*|spedz\\w+ (\\w+ )?najwiecej (czasu|godzin)|najwiecej (czasu|godzin) (\\w+ )?spedz\\w+',
  'mas (trabajador|aplicad|activ|currante|diligente)\\w*|(pisado|pise|frecuentado) mas|mas (he )?(pisado|pise|frecuentado)|(pasado|paso|pase) (\\w+ )?mas (tiempo|horas)|mas (tiempo|horas) (he )?(pasado|pase|paso)',
])
const laziest = anyOf([
  'laziest|most lazy|least (active|busy)',
  'faulste?n?|am tragsten',
  'najbardziej leniw\\w*|najleniwsz\\w*|najleniwiej',
  // "ando más flojo" tells of weak riding
  'mas (vag|perezos)\\w*|(sido|fui|estuve) (\\w+ )?mas flo[jx]\\w*|(rodado|ido|estado) menos|menos (he )?(rodado|ido|estado)',
])

const opening =
  '^(?:(?:and|und|a|i|y|so) )*(?:(?:where|wo|gdzie|donde|which( one)?|welche|ktory|cual) )?(?:(?:the|am|die|el) )?'
/** "And where least?" goes on with what was ranked before. */
const ends = {
  least: new RegExp(
    `${opening}(?:least|wenigsten|seltensten|najmniej|najrzadziej|menos)(?: (?:often|oft|czesto))?$`,
  ),
  most: new RegExp(
    `${opening}(?:most|meisten|oftesten|haufigsten|najwiecej|najczesciej|mas)(?: (?:often|oft|czesto))?$`,
  ),
}

const tracksRidden =
  (isLeast: boolean): FigureAnswering =>
  (records, formatter, scope) =>
    mostRidden(records, formatter, {
      ...scope,
      said: new Set([...scope.said, 'track' as const, 'most' as const]),
      nuances: new Set([
        // "which one least?", "and most?"
        ...[...scope.nuances].filter((one) => one !== 'least'),
        ...(isLeast ? (['least'] as const) : []),
      ]),
    })

/** The answer to a question for the track that was ridden most or least; nothing if `text` asks for neither. */
export function busiestTrack(text: string): FigureAnswering | undefined {
  if (laziest.test(text)) return tracksRidden(true)
  return busiest.test(text) ? tracksRidden(false) : undefined
}

/** The other end of a ranking of the tracks by how much was ridden there. */
export const otherEnd = (text: string) =>
  ends.least.test(text)
    ? tracksRidden(true)
    : ends.most.test(text)
      ? tracksRidden(false)
      : undefined

export const asksTrackByRiding = ({ said, places }: Scope) =>
  !places.length && (said.has('track') || said.has('where'))
