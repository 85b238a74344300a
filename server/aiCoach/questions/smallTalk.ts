/** Remarks on the weather that ask for nothing: "freezing out here, but the soup keeps me going". */

import { plain } from '../../lib/plainText'
import { questionsIn } from '../dangers/danger'
import { type ParsedQuestion, startsAsking } from './parsedQuestion'
import { partsOf, type Topic } from './topics'

const but = /\b(?:but|though|aber|ober|dafur|ale|lecz|pero|aunque)\b/

const ofSky: Topic[] = ['temperature', 'weather', 'hot', 'cold', 'wet', 'dry']

/** Whether a message sets something against the weather and names nothing else that the records hold. */
export function isOfWeatherOnly(text: string, { words, named }: ParsedQuestion) {
  const halves = plain(text).split(but)
  return (
    halves.length === 2 &&
    !text.includes('?') &&
    !questionsIn(text) &&
    !halves.some(startsAsking) &&
    !Object.values(named).some(Boolean) &&
    words.some(({ topics }) => topics.some((topic) => ofSky.includes(topic))) &&
    words.every(({ topics }) =>
      topics.every(
        (topic) =>
          ofSky.includes(topic) ||
          topic === 'today' ||
          topic === 'here' ||
          !partsOf([topic]).length,
      ),
    )
  )
}
