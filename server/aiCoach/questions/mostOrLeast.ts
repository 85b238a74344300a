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
  'mas (vag|perezos)\\w*|(sido|fui|estuve) (\\w+ )?mas flo[jx]\\w*',
])

const tracksRidden =
  (isLeast: boolean): FigureAnswering =>
  (records, formatter, scope) =>
    mostRidden(records, formatter, {
      ...scope,
      said: new Set([...scope.said, 'track' as const, 'most' as const]),
      nuances: new Set([...scope.nuances, ...(isLeast ? (['least'] as const) : [])]),
    })

/** The answer to a question for the track that was ridden most or least; nothing if `text` asks for neither. */
export function busiestTrack(text: string): FigureAnswering | undefined {
  if (laziest.test(text)) return tracksRidden(true)
  return busiest.test(text) ? tracksRidden(false) : undefined
}

export const asksTrackByRiding = ({ said, places }: Scope) =>
  !places.length && (said.has('track') || said.has('where'))
