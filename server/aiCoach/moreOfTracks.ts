/** Follow-ups about corners, sectors and the rider's best times: the other end of a ranking, another sector, or how much was lost there. */

import { plain } from '../lib/plainText'
import { bestLap } from './answers/bestLaps'
import { notedCorners, strongestCorners, timeLost, workInSector } from './answers/cornerAnswers'
import { lossIn } from './answers/cornerLosses'
import type { FigureAnswering } from './answers/figureAnswers'
import { leanToSide } from './answers/leanSides'
import { sectorTimes } from './answers/sectorTimes'
import { cornerNumber } from './answers/sessionFigures'
import { singleLap } from './answers/singleLaps'
import { ofRecordingBefore } from './recordingBefore'
import type { Reply } from './meanings'
import { anyOf, asksGapOnly, asksHowTo, asksWhenThat } from './questions/askingHow'
import { namesOnly } from './questions/namesOnly'
import { asksWhatToPractise } from './questions/nextRideAsked'
import { isKnown, topicsOf } from './questions/parsedQuestion'
import type { Scope } from './questions/scope'
import { askedBefore } from './questions/toldBefore'
import type { Topic } from './questions/topics'
import { addedUp, endNamed, monthByPace, sideNamed } from './questions/tracksByWords'
import type { Talk } from './talk'

const figure = ({ records, formatter }: Talk, answer: FigureAnswering, scope: Scope): Reply => ({
  kind: 'figure',
  goesOn: true,
  answer: () => answer(records, formatter, scope),
})

const besideNumber = anyOf([
  'and|n|so|what|about|the|in|for|one|then|number',
  'und|was|ist|mit|der|die|das|dem|den|im|in|fur|nummer|dann',
  'a|i|co|z|ze|w|na|ten|ta|tym|numer',
  'y|e|que|tal|hay|el|la|lo|en|del|de|numero',
  'sec?k?tor\\w*',
])

/** The sector that a message names and nothing else: "and the second?", "a trójka" */
function onlySector(text: string) {
  const rest = plain(text).replaceAll(new RegExp(besideNumber, 'g'), ' ').trim()
  // corners are feminine in Spanish, sectors aren't
  const number = cornerNumber(rest) ?? cornerNumber(rest.replace(/(?<=^primer)$|o$/, 'a'))
  return number && number < 10 ? number : undefined
}

/** "My best sector 1?", "and the second?" */
function otherSector(talk: Talk): Reply | undefined {
  const { question, before, earlier } = talk
  const sector = onlySector(question.text)
  const at = before.findLastIndex((one) => !onlySector(one) && !asksWhenThat(one))
  if (!sector || at < 0 || !topicsOf(earlier[at]!).has('sector')) return undefined
  const { scope } = askedBefore(talk, before.slice(0, at + 1))!
  const asked = { ...scope, laps: { ...scope.laps, sector } }
  return {
    kind: 'figure',
    goesOn: true,
    // "y el 2" names no day
    answer: async () => ({
      ...(await sectorTimes(talk.records, talk.formatter, asked)),
      isOfAll: true,
    }),
  }
}

/** "My best sector 2?", "when was that?" Its day stands with it. */
function dayOfSector(talk: Talk): Reply | undefined {
  const told = asksWhenThat(talk.question.text) ? askedBefore(talk, talk.before) : undefined
  return told?.label === 'sector_best' ? figure(talk, sectorTimes, told.scope) : undefined
}

/** The sector that the last answer told of. */
const sectorTold = (heads: string[]) =>
  Number(/\bse[ck]tor\p{L}* (\d)/iu.exec(heads.at(-1) ?? '')?.[1]) || undefined

const ofLosses = ['where_lose', 'sector_lose']
const ofAmount: Topic[] = ['count', 'howMuch', 'lose', 'time', 'here', 'lap']

/** "Where do I lose most?", "and how much do I lose there?" */
function lossThere(talk: Talk): Reply | undefined {
  const { records, formatter, question, now, before, told: heads } = talk
  const said = topicsOf(now)
  const isAmount =
    asksGapOnly(question.text) ||
    ((said.has('count') || said.has('howMuch')) && isKnown(now) && namesOnly(said, ofAmount))
  const told = isAmount ? askedBefore(talk, before) : undefined
  if (!told || !ofLosses.includes(told.label)) return undefined
  const head = heads.at(-1) ?? ''
  const sector = sectorTold(heads)
  const { scope } = told
  if (sector)
    return figure(talk, sectorTimes, {
      ...scope,
      said: new Set([...scope.said, 'lose' as const]),
      laps: { ...scope.laps, sector },
    })
  const corner = Number(/\bT(\d{1,2})\b/.exec(head)?.[1])
  const trackId = scope.place?.id
  const loss =
    corner && trackId ? () => lossIn(records, formatter, { trackId, scope }, [corner]) : undefined
  return (
    loss && {
      kind: 'figure',
      goesOn: true,
      answer: async () => (await loss()) ?? timeLost(records, formatter, scope),
    }
  )
}

const besideRemedy: Topic[] = [
  ...(['focus', 'next', 'session', 'ride', 'rode', 'lose', 'time', 'lap', 'corner'] as const),
  ...(['sector', 'day', 'event', 'track', 'fast', 'faster', 'progress', 'change'] as const),
]

/** "In which sector do I lose most?", "so what do I work on next time out?": the corners of that sector. */
function workThere(talk: Talk): Reply | undefined {
  const { records, formatter, question, now, before, told: heads } = talk
  const isAsked = asksHowTo(question.text) || asksWhatToPractise(question.text)
  const isOnly = isAsked && namesOnly(topicsOf(now), besideRemedy)
  const told = isOnly ? askedBefore(talk, before) : undefined
  if (!told?.scope.place?.id || !ofLosses.includes(told.label)) return undefined
  const sector = sectorTold(heads)
  const scope = { ...told.scope, laps: { ...told.scope.laps, sector } }
  return { kind: 'advice', goesOn: true, answer: () => workInSector(records, formatter, scope) }
}

const inThatOne = anyOf([
  '(in|on|for|through|of) (that|it|there)( one| sector)?',
  '(in|auf|bei) (dem|diesem)|(da|dort|darin)',
  'w (nim|tym|tamtym)|(tam|tu)',
  '(en|de) (ese|este|aquel)( sector)?|ahi|alli',
])
const splitTime = anyOf([
  'split|time|quickest|how (quick|fast)',
  'zwischenzeit|zeit|sektorzeit|bestzeit|wie schnell',
  'czas|miedzyczas|ile|jak szybko',
  'parcial|tiempo|cuanto',
])

/** "In which sector do I lose most?", "and what's my best split in that one?" */
function bestOfThatSector(talk: Talk): Reply | undefined {
  const text = plain(talk.question.text)
  const sector = sectorTold(talk.told)
  const isAsked = endNamed(text) === 'best' && inThatOne.test(text) && splitTime.test(text)
  const told = sector && isAsked ? askedBefore(talk, talk.before) : undefined
  return told && ofLosses.includes(told.label)
    ? figure(talk, sectorTimes, {
        ...told.scope,
        said: new Set<Topic>(['sector', 'best']),
        laps: { ...told.scope.laps, sector },
      })
    : undefined
}

const ofRank: Topic[] = [
  ...(['best', 'worst', 'fast', 'slow', 'lose', 'corner', 'sector', 'month'] as const),
  ...(['whichMonth', 'day', 'rode', 'most'] as const),
]

/** So many words a question has that only names the other end: "and in which one am I best?" */
const mostWords = 8

/** "And the best one?", "y el peor": one end of what was ranked before */
function endOnly({ question, now }: Talk) {
  const text = plain(question.text)
  const isOnly = namesOnly(topicsOf(now), ofRank) && text.split(' ').length <= mostWords
  // "and my best sectors put together?"
  if (addedUp.test(text)) return undefined
  return isOnly && !Object.keys(now.named).length ? endNamed(text) : undefined
}

const mostOrLeast = anyOf([
  'most|least',
  'am (meisten|wenigsten)',
  'naj(wiecej|mniej)',
  'mas|menos',
])

/** "Which corner suits me least?", "and most?" */
function otherEndOfCorners(talk: Talk): Reply | undefined {
  const { records, formatter, question, now, before, told: heads } = talk
  const isOnly = mostOrLeast.test(plain(question.text)) && namesOnly(topicsOf(now), ['most'])
  const told = isOnly && isKnown(now) ? askedBefore(talk, before) : undefined
  if (!told?.scope.said.has('corner') || !told.scope.place) return undefined
  if (!/\bT\d/.test(heads.at(-1) ?? '')) return undefined
  return {
    kind: 'figure',
    goesOn: true,
    async answer() {
      const best = await strongestCorners(records, formatter, told.scope)
      return heads.at(-1)?.includes(best.head) ? timeLost(records, formatter, told.scope) : best
    },
  }
}

const ofLoss: Topic[] = ['lose', 'worst', 'slow', 'best']

/** "Which corner is my worst?", "and the best one?"; "my best month?", "and the worst?" */
function otherEnd(talk: Talk): Reply | undefined {
  const end = endOnly(talk)
  const told = end && askedBefore(talk, talk.before)
  if (!told) return undefined
  const isWorst = end === 'worst'
  const { scope, label } = told
  const { said, nuances } = scope
  if (label === 'month_best') return figure(talk, monthByPace(isWorst), scope)
  // "mi curva más floja" is known by its answer only
  const isOfLoss = ofLoss.some((topic) => said.has(topic)) || /\bT\d/.test(talk.told.at(-1) ?? '')
  if (said.has('sector') && ofLosses.includes(label))
    return figure(talk, sectorTimes, {
      ...scope,
      said: new Set([...said, 'lose' as const]),
      nuances: new Set([...nuances, ...(isWorst ? [] : (['least'] as const))]),
    })
  if (said.has('corner') && isOfLoss && scope.place)
    return figure(talk, isWorst ? timeLost : strongestCorners, scope)
  const isOfDays = (said.has('day') || said.has('when')) && !said.has('lap')
  if (!isOfDays || talk.category === 'session' || talk.category === 'event') return undefined
  if (isWorst && label === 'best_lap')
    return figure(talk, singleLap, {
      ...scope,
      nuances: new Set([...nuances, 'worstSession' as const]),
    })
  return !isWorst && label === 'lap_slowest' ? figure(talk, bestLap, scope) : undefined
}

const resolved = anyOf([
  '(did|have|had) i (\\w+ )?(plan|planned|decided?|resolved?|meant?|wanted?|intend(ed)?|set myself) (\\w+ ){0,4}(about|for|with|there|to (do|change|try))',
  'vorgenommen|vorgenomma|vorgehabt|vorhatte|(wollte|hatte) ich (\\w+ ){0,3}(andern|machen|probieren|vor)',
  'postanowil[ae]m|zalozyl[ae]m|zaplanowal[ae]m|(mial|chcial)[ae]m (\\w+ ){0,3}(zrobic|zmienic|poprawic)',
  'me (habia )?(propuse|propuesto|planteado|plantee)|(pensaba|queria|iba a) (\\w+ )?(hacer|cambiar|probar)',
])

/** "Which corner doesn't suit me?", "what did I want to do about it?": his notes on it tell, if anything does. */
function aimForCorner(talk: Talk): Reply | undefined {
  const { records, formatter, question, before, told: heads } = talk
  const told = resolved.test(plain(question.text)) ? askedBefore(talk, before) : undefined
  const id = told?.scope.place?.id
  if (!told?.scope.said.has('corner') || !id) return undefined
  const corner = Number(/\bT(\d{1,2})\b/.exec(heads.at(-1) ?? '')?.[1])
  const asked = { id, corners: corner ? [corner] : [], text: '' }
  return { kind: 'figure', goesOn: true, answer: () => notedCorners(records, formatter, asked) }
}

const oneBefore = anyOf([
  '(the )?(one|corner|turn|bend) before( (that|it|this))?',
  '(die )?(kurve )?(davor|vorher)',
  '(ten |zakret )?(poprzedni|wczesniejszy|przed nim|przed tym)',
  '(la )?(curva )?(anterior|de antes)',
])
const onlyBefore = new RegExp(`^(?:(?:and|und|a|i|y) )?(?:${oneBefore.source})$`)

/** "What did I note for the last corner?", "and the one before?" */
function cornerBefore(talk: Talk): Reply | undefined {
  const { records, formatter, question, before, told: heads } = talk
  const told = onlyBefore.test(plain(question.text)) ? askedBefore(talk, before) : undefined
  const corner = Number(/^\W*T(\d{1,2})\b/.exec(heads.at(-1) ?? '')?.[1]) - 1
  const id = told?.label === 'corner_notes' ? told.scope.place?.id : undefined
  return id && corner > 0
    ? {
        kind: 'figure',
        goesOn: true,
        answer: () => notedCorners(records, formatter, { id, corners: [corner], text: '' }),
      }
    : undefined
}

const ofLean: Topic[] = ['direction', 'lean', 'most', 'count', 'howMuch', 'far']

/** "How far did I lean to the left?", "and to the right?" */
function otherSide(talk: Talk): Reply | undefined {
  const { question, now, before } = talk
  const text = plain(question.text)
  const side = sideNamed(text)
  // "left or right, which was bigger?" counts no corners
  const isOfSize = side === 'both' && text.split(' ').length <= mostWords
  const isOnly = isKnown(now) || isOfSize
  const told =
    side && isOnly && namesOnly(topicsOf(now), ofLean) ? askedBefore(talk, before) : undefined
  return told && ['lean_angle', 'lean_side'].includes(told.label)
    ? figure(talk, leanToSide(side!), told.scope)
    : undefined
}

export const moreOfTracks = (talk: Talk): Reply | undefined =>
  otherSector(talk) ??
  dayOfSector(talk) ??
  bestOfThatSector(talk) ??
  ofRecordingBefore(talk, [...ofLosses, 'sector_best']) ??
  lossThere(talk) ??
  workThere(talk) ??
  otherEnd(talk) ??
  otherEndOfCorners(talk) ??
  aimForCorner(talk) ??
  cornerBefore(talk) ??
  otherSide(talk)
