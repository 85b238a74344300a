import { comparesFigure } from './figureSaid'
import { monthNames, partsOf, skies, type Topic, weekdayNames } from './topics'
import { type ParsedQuestion, textOf, topicsOf } from './parsedQuestion'
import type { Token } from '../../lib/vocabulary'

const withTopics = (question: ParsedQuestion, isKept: (topic: Topic) => boolean) => ({
  ...question,
  words: question.words.filter(({ topics }) => topics.every(isKept)),
})

/** One question for each month, weekday or time of the year that a question names. */
function forEachOf(names: Topic[], question: ParsedQuestion) {
  const timeOf = ({ topics }: Token<Topic>) =>
    topics.filter((topic) => names.includes(topic)).join()
  const named = [...new Set(question.words.map(timeOf))].filter(Boolean)
  return named.length < 2 || question.dates.isRange
    ? []
    : named.map((time) => ({
        ...question,
        words: question.words.filter((word) => !timeOf(word) || timeOf(word) === time),
      }))
}

const paces: Topic[] = ['faster', 'slow', 'progress']
const units: Topic[] = ['season', 'month', 'week']

const figures: Topic[] = ['best', 'fast', 'record', 'average', 'count']
const amounts: Topic[] = ['km', 'rode', 'lap', 'session', 'day']

/** "Was it wet or dry?" is one question, "my best time in the wet and in the dry" are two. */
function isOfFigure({ words }: ParsedQuestion) {
  const said = words.flatMap(({ topics }) => topics)
  return !said.includes('compare') && said.some((topic) => figures.includes(topic))
}

/** "Compare June and July" names no figure, so that their lap times are compared. */
function isOnlyCompared({ words }: ParsedQuestion) {
  const said = words.flatMap(({ topics }) => topics)
  return (
    said.includes('compare') &&
    !said.some((topic) => figures.includes(topic) || amounts.includes(topic))
  )
}

/** "This year and last year". */
function thisAndLast(question: ParsedQuestion) {
  const said = question.words.filter(({ topics }) => topics.some((topic) => units.includes(topic)))
  const isTwice = said.length > 1 && !question.dates.year
  return isTwice && question.words.some(({ topics }) => topics.includes('last'))
    ? [withTopics(question, (topic) => topic !== 'last'), question]
    : []
}

/**
 * Splits "how many laps in June and in August" into one question for each month. The same is done for years,
 * weekdays and tracks: an answer about the first of them alone would be false.
 */
export function alternativesOf(question: ParsedQuestion): ParsedQuestion[] {
  const ways = waysOf(question)
  // the answers side by side are the comparison
  return ways.length > 1 ? ways.map((way) => withTopics(way, (topic) => topic !== 'compare')) : ways
}

const ofTwo = [
  /\b(?:of (?:the|those) (?:two|2)|von (?:den )?beiden|z (?:tych )?dwoch|de l[ao]s dos)\b/,
  /\b(?:(?:in|on|for) each(?: one)?|(?:in|bei|an) beiden|w kazd(?:ej|ym)(?: z nich)?|za kazdym razem|en cada un[oa])$/,
  /\b(?:than (?:that day|then|back then)|niz (?:wtedy|tego dnia|tamtego dnia)|als (?:damals|an dem tag)|que (?:ese|aquel) dia)$/,
  /^(?:(?:and|und|a|y) )?(?:which(?: one)? had|welche[rs]? hatte|ktor\w+ mial\w*|cual tuvo)\b/,
]
/** What two rides or events can have. */
const ofBoth = ['session_weather', 'event_weather', 'track_conditions', 'ridden_with']

/** "Today" is the day of the page. */
const hasTime = ({ topics }: Token<Topic>) =>
  partsOf(topics).includes('time') && !topics.includes('today')

/**
 * "Which of the two had the nicer weather?" after "was August in Poznań better?" asks the same of the page and of
 * that other time or place. Nothing if a message names no two, or none before it names another.
 */
export function ofBothTold(
  now: ParsedQuestion,
  before: ParsedQuestion[],
  label: string | undefined,
): ParsedQuestion[] {
  // "colder than that day?" doesn't ask for the coldest one
  const weather = { text: 'weather', topics: ['weather' as const], languages: [] }
  const own = {
    ...now,
    words: now.words.map((word) => (word.topics.includes('extremeAir') ? weather : word)),
  }
  const other = before.findLast(({ words, named }) => named.place || words.some(hasTime))
  const isOfTwo = ofBoth.includes(label ?? '') && ofTwo.some((way) => way.test(textOf(now)))
  return other && isOfTwo
    ? [
        own,
        {
          ...own,
          named: { ...own.named, ...other.named },
          dates: other.dates,
          words: [...own.words, ...other.words.filter(hasTime)],
        },
      ]
    : []
}

function waysOf(question: ParsedQuestion): ParsedQuestion[] {
  const { named, otherPlaces, dates } = question
  // "more even in Brno than in Poznań?" has one answer, while average laps of two tracks say nothing of each other
  const isOfFigures = comparesFigure(question) && !topicsOf(question).has('average')
  if (named.place && otherPlaces.length && !isOfFigures)
    return [named.place, ...otherPlaces].map((place) => ({
      ...question,
      named: { ...named, place },
      otherPlaces: [],
    }))
  const years = [dates.year, ...(dates.otherYears ?? [])]
  if (years.length > 1)
    return years.map((year) => ({ ...question, dates: { ...dates, year, otherYears: [] } }))
  // "quicker in June than in July" has one answer
  const isOfPace = question.words.some(({ topics }) => topics.some((one) => paces.includes(one)))
  if (isOfPace || comparesFigure(question) || isOnlyCompared(question)) return [question]
  const ways = [
    isOfFigure(question) ? forEachOf(skies, question) : [],
    isOfFigure(question) ? forEachOf(['qualifying', 'raceRun'], question) : [],
    forEachOf(monthNames, question),
    forEachOf(weekdayNames, question),
    thisAndLast(question),
  ]
  return ways.find((way) => way.length > 1) ?? [question]
}
