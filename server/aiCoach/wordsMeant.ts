import type { AiCoachCategory } from '@/contract/aiCoach'
import { stillNext } from './questions/followUps'
import { hintsOf, recognisable } from './questions/intentClassifier'
import { namingSetup } from './questions/otherRecords'
import { type ParsedQuestion, textOf, topicsOf } from './questions/parsedQuestion'
import { withPartBefore, withPartOfMessage } from './questions/partsBefore'
import { ofDayTold } from './questions/toldBefore'
import { nuancesIn, type Topic } from './questions/topics'
import type { Talk } from './talk'

/** Settings have no weather: "rebound in the wet" asks for that of another sheet. */
export const ofSettings = ['setup_values', 'setup_explain', 'gearing']
/** Here "the wet one" is another sheet, and "in the wet" is the weather. */
const ofRides = [
  'setup_usage',
  'pressure',
  'ridden_total',
  'ridden_last',
  'ridden_often',
  'ridden_with',
  'best_lap',
]

const rides: Topic[] = ['session', 'ride', 'day', 'event']

/** "How many wet sessions?" names their weather, and not another sheet. */
const namesWetRides = ({ words }: ParsedQuestion) =>
  words.some(
    ({ topics }, at) =>
      (topics.includes('wet') || topics.includes('dry')) &&
      [words[at - 1], words[at + 1]].some((next) =>
        next?.topics.some((one) => rides.includes(one)),
      ),
  )

/** The question with the sheet that it names by its weather. */
function withSetupNamed({ known, category, present }: Talk, parsed: ParsedQuestion, label: string) {
  const isOfSetup =
    (category === 'setup' && !namesWetRides(parsed)) || topicsOf(parsed).has('setup')
  return ofSettings.includes(label) || (isOfSetup && ofRides.includes(label))
    ? namingSetup(known, parsed, { present, isOfSettings: ofSettings.includes(label) })
    : parsed
}

/** "What does it cost?" may still mean the next event that was asked about before. */
const isOfEvent = ({ category }: Talk, label: string) =>
  category === 'event' || recognisable[label]?.home[0] === 'event'

const heat: Topic[] = ['hot', 'cold', 'temperature', 'asphalt']

const ofWorkTime: Topic[] = ['when', 'last', 'due', 'change', 'replace']

/** "Was it wet last time?" asks for the weather of the last time, and not for the last time in the wet. */
function withoutSky(parsed: ParsedQuestion, category: AiCoachCategory): ParsedQuestion {
  // "how hot was it in the wet?", which a single session needn't tell apart
  const isOfHeat =
    category !== 'session' &&
    parsed.words.some(({ topics }) => topics.some((one) => heat.includes(one)))
  const isReason = nuancesIn(textOf(parsed)).has('wetSince')
  const isSky = ({ topics }: ParsedQuestion['words'][number]) =>
    topics.includes('wet') || topics.includes('dry') || (isReason && topics.includes('dayPart'))
  return isOfHeat ? parsed : { ...parsed, words: parsed.words.filter((word) => !isSky(word)) }
}

const everBefore = /^(before|previously|antes|wczesniej|vorher|fruher)$/

/** "Have I been there before?" asks for all visits, and not for the one before. */
const ofAnyVisit = (parsed: ParsedQuestion): ParsedQuestion => ({
  ...parsed,
  words: parsed.words.filter(({ text }) => !everBefore.test(text)),
})

/** "When was the brake fluid changed?", "and when is it due again?" */
function withPartDue({ earlier, following }: Talk, parsed: ParsedQuestion) {
  const last = earlier.at(-1)
  const isOfWork = !!last && ofWorkTime.some((topic) => topicsOf(last).has(topic))
  return following && isOfWork ? withPartOfMessage(last, parsed) : parsed
}

/** The words of a question with all that its kind and the conversation add. */
export function wordsMeant(talk: Talk, parsed: ParsedQuestion, label: string) {
  const { earlier, following, now, before, question } = talk
  const asked = label === 'track_visits' ? ofAnyVisit(parsed) : parsed
  const ofDay = ofDayTold(talk, asked, { text: question.text, before, label })
  const complete =
    label === 'work_due'
      ? withPartDue(talk, withPartOfMessage(now, ofDay))
      : withPartBefore([...earlier, now], ofDay, { label, isFollowing: !!following })
  const named =
    label === 'session_weather'
      ? withoutSky(complete, talk.category)
      : withSetupNamed(talk, complete, label)
  const whole = { ...named, words: [...named.words, ...hintsOf(label)] }
  return isOfEvent(talk, label) ? stillNext(talk, earlier, whole) : whole
}
