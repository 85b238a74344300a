/** Questions about tracks, their sectors and the rider's months whose words tell more than their kind. */

import { officialRecord } from '../answers/bestLaps'
import { notedCorners, strongestCorners } from '../answers/cornerAnswers'
import { namesCornerKind, notesOfKind } from '../answers/cornerKinds'
import { lossIn } from '../answers/cornerLosses'
import type { FigureAnswering } from '../answers/figureAnswers'
import { leanToSide } from '../answers/leanSides'
import { idealLap, sectorTimes } from '../answers/sectorTimes'
import { trackPlace } from '../answers/trackFacts'
import { trackNotRecorded } from '../answers/trackNotRecorded'
import { toOtherTrack } from '../answers/twoTracks'
import { anyOf } from './askingHow'
import { namesOnly } from './namesOnly'
import { mostOrBest } from './ridingVariants'
import type { Scope } from './scope'
import { type Special, special } from './special'
import type { Nuance, Topic } from './topics'

/** "What do my best sectors add up to?", "my theoretical best by sectors" */
export const addedUp = anyOf([
  'add(ed|s|ing)?|sum(med)?|total|together|combined?|stitch(ed)?|theoretic\\w*|ideal|perfect',
  'zusammen\\w*|summ\\w+|addier\\w*|theoretisch\\w*|ideal\\w*|perfekt\\w*',
  'razem|suma|sume|sumuj\\w*|z?sumowa\\w*|dod(a\\w+|aj\\w*)|zloz\\w*|sklada\\w*|polacz\\w*|lacznie|teoretyczn\\w*|idealn\\w*',
  'sum(a|o|ar|as|ando|ados|amos)|junt(o|os|ando|ar)|total|teoric\\w*|ideal',
])

const ofSectorTime: Topic[] = [
  ...(['sector', 'best', 'fast', 'record', 'time', 'lap', 'session', 'day', 'when'] as const),
  ...(['ride', 'rode', 'track', 'here', 'altogether', 'count', 'amount'] as const),
]

const ofLoss: Topic[] = ['lose', 'slow', 'worst']

/** "My best sector 2 in this one", but not "in which sector did I gain most?" */
function ofSectors({ said, nuances, laps }: Scope, text: string): Special | undefined {
  if (!said.has('sector')) return undefined
  // "is there a sector where I am slower than last time?" asks for no corner
  if (ofLoss.some((topic) => said.has(topic)))
    return special('sector_lose', sectorTimes, ['where_lose', 'best_lap', 'lap_slowest'])
  const isOfBest = said.has('best') || said.has('fast')
  if (isOfBest && laps.sector === undefined && addedUp.test(text))
    return special('ideal_lap', idealLap)
  if (!namesOnly(said, ofSectorTime)) return undefined
  const isCompared = nuances.has('than') || nuances.has('quicker') || nuances.has('slower')
  return (isOfBest && !nuances.has('than')) || (laps.sector !== undefined && !isCompared)
    ? special('sector_best', sectorTimes)
    : undefined
}

const ofCorners: Topic[] = ['corner', 'cornering', 'best', 'worst', 'here', 'track', 'rode']
const strongCorner = anyOf([
  '(best|strongest) (\\w+ )?(corner|turn|bend)',
  '(beste|starkste)\\w* (kurve|ecke)',
  '(najlepszy|najmocniejszy) (\\w+ )?(zakret|winkiel|luk)',
  'mejor curva|curva mas fuerte',
])

/** "In which gear do I go over the straight?" is told by notes, if by anything. */
const gearOnStraight: FigureAnswering = (records, formatter, { place }) =>
  notedCorners(records, formatter, { id: place?.id ?? '', corners: [], text: 'gear' })

const placeOfTrack = anyOf([
  '(what|which) country|ad+ress( of)?( the| this)? *$|ad+ress of (\\w+ ){0,3}(track|circuit|ring) *$|where (on earth |exactly )?is (this|the) (track|circuit|place)',
  '(welche[ms]?|was fur ein) land|adresse( vo[nm]| de[rs])?( strecke| rennstrecke| \\w*ring)?$|wo (\\w+ )?(liegt|ist) (die|diese) (strecke|piste|rennstrecke)',
  '(jaki|ktor)\\w+ kraj\\w*|adres( toru)?$|gdzie (to|on|ten tor) (\\w+ )?(jest|lezy)',
  '(que|cual) pais|direccion( del?)?( circuito)?$|donde (\\w+ )?(esta|queda) (este|el) circuito',
])

/** "Which country is this circuit in?" */
const whereTrackIs: FigureAnswering = (records, formatter, { place }) =>
  trackPlace(records, formatter, { id: place?.id ?? '', corners: [], text: '' })

/** The notes on the corners of a kind, or the time lost there; which ones they are is known from the notes alone. */
const cornersOfKind =
  (text: string): FigureAnswering =>
  async (records, formatter, scope) => {
    const id = scope.place?.id ?? ''
    const corners = notesOfKind(records.cornerNotes(id), text)?.notes ?? []
    const loss =
      scope.said.has('lose') && corners.length
        ? await lossIn(
            records,
            formatter,
            { trackId: id, scope },
            corners.map(({ cornerNumber }) => cornerNumber),
          )
        : undefined
    return loss ?? notedCorners(records, formatter, { id, corners: [], text })
  }

function ofTrackPage(
  { category, said, nuances, corners, place }: Scope,
  text: string,
): Special | undefined {
  if (!place?.id || corners.length) return undefined
  if (category === 'track' && placeOfTrack.test(text)) return special('track_place', whereTrackIs)
  if (nuances.has('gear') && nuances.has('straight')) return special('corner_notes', gearOnStraight)
  // "what do I watch for in the chicane?" is about that one, and not about where most time is lost
  if (category === 'track' && namesCornerKind(text))
    return special('corner_notes', cornersOfKind(text), [
      'track_tips',
      'where_lose',
      'corner_notes',
    ])
  return strongCorner.test(text) && namesOnly(said, ofCorners)
    ? special('where_lose', strongestCorners)
    : undefined
}

const left = anyOf(['left', 'links', 'linke\\w*', 'lew\\w+', 'izquierd\\w+', 'izq'])
const right = anyOf([
  '(?<!all )right',
  'rechts',
  'rechte\\w*',
  'praw(o|a|ej|y|ym)',
  'derech\\w+',
  'dcha',
])

/** The side to which a question asks how far the rider leaned; both if it names both. */
export function sideNamed(text: string) {
  if (left.test(text)) return right.test(text) ? 'both' : 'left'
  return right.test(text) ? 'right' : undefined
}

const degrees = anyOf(['degrees?', 'grad', 'stopni\\w*', 'grados?'])

const ofMonths: Topic[] = ['whichMonth', 'month', 'season', 'best', 'worst', 'use']

const [strongest, weakest] = [
  anyOf([
    'best|strongest|quickest|fastest|top',
    'beste\\w*|starkste\\w*|schnellste\\w*|top',
    'najleps\\w+|najlepiej|najmocniejsz\\w*|najszybsz\\w*|top',
    'mejor(es)?|mas (fuerte|rapid[oa])',
  ]),
  anyOf([
    'worst|weakest|slowest|flop',
    'schlechteste\\w*|schwachste\\w*|langsamste\\w*|flop',
    'najgorsz\\w*|najgorzej|najslabsz\\w*|najslabiej|najwolniejsz\\w*',
    'peor(es)?|mas (floj[oa]|debil|lent[oa])',
  ]),
]

/** The end of a ranking that a text names: "my best", "der schwächste"; undefined if it names none or both. */
export function endNamed(text: string): 'best' | 'worst' | undefined {
  const isWorst = weakest.test(text)
  return isWorst === strongest.test(text) ? undefined : isWorst ? 'worst' : 'best'
}

/** "At which track am I best, and at which worst?" */
export const namesBothEnds = (text: string) => weakest.test(text) && strongest.test(text)

const rank = `${strongest.source}|${weakest.source}`
/** "My weakest month", but not "my best lap this month" */
const rankedMonth = new RegExp(`(?:${rank}) (?:month|monat|miesiac)|\\bmes (?:${rank})`)

/** The answer to "which month was my best?", or my worst */
export const monthByPace =
  (isWorst: boolean): typeof mostOrBest =>
  (records, formatter, scope) => {
    const others = [...scope.nuances].filter((one) => one !== 'worstMonth')
    const meant: Nuance[] = isWorst ? ['monthByPace', 'worstMonth'] : ['monthByPace']
    return mostOrBest(records, formatter, { ...scope, nuances: new Set([...others, ...meant]) })
  }

const namesSpeed = ({ said, nuances }: Scope) => said.has('fast') || nuances.has('quicker')

/** "The lap record on a 600?" is that of all riders of a class. */
const recordOfClass = anyOf([
  '(?<!my )(lap|track|class) record (on|for|with|of) (a |an |the )?(\\d{3,4}s?|superbikes?|supersport\\w*)',
  '(runden|strecken)?rekord (mit |auf |fur |der |bei den )(einer |ner |die |den )?(\\d{3,4}er\\w*|superbikes?|supersport\\w*)',
  'rekord (toru )?(na|dla|w) (klas\\w+ )?(\\d{3,4}|szescsetk\\w+|superbik\\w*|supersport\\w*)',
  'record (\\w+ ){0,3}(con|en|de) (una |la |las )?(\\d{3,4}|superbikes?|supersport\\w*)',
])

/** What a question asks, given as the rider typed it in `text`. */
export function tracksByWords(scope: Scope, text: string): Special | undefined {
  const { category, said, nuances } = scope
  const unrecorded = trackNotRecorded(scope, text)
  if (unrecorded) return special('track_unrecorded', unrecorded)
  if (scope.place && recordOfClass.test(text)) return special('official_record', officialRecord)
  const ofOtherTrack = toOtherTrack(scope, text)
  if (ofOtherTrack) return special('track_other', ofOtherTrack)
  const ofTrack = ofSectors(scope, text) ?? ofTrackPage(scope, text)
  if (ofTrack) return ofTrack
  const side = nuances.has('than') ? undefined : sideNamed(text)
  if (side && said.has('lean')) return special('lean_side', leanToSide(side))
  // "how far over was I on the left, in degrees?"
  if (side && degrees.test(text)) return special('lean_side', leanToSide(side), ['lean_angle'])
  const end = endNamed(text)
  // "in which month was I quickest at Brno?" asks for a lap
  const isOfMonth = (said.has('whichMonth') || rankedMonth.test(text)) && !namesSpeed(scope)
  return category === 'progress' && end && isOfMonth && namesOnly(said, [...ofMonths, 'lose'])
    ? special('month_best', monthByPace(end === 'worst'))
    : undefined
}
