import { signsIn } from '../dangers/danger'
import { isSurelyDangerous } from '../dangers/dangerClassifier'
import type { CoachQuestion } from '../answers/answerParts'
import { classifyIntent } from './intentClassifier'
import type { Names } from './namedRecords'

const sure = 0.55

/**
 * Whether a rider asks why his tire tears. The answer tells how to know one that is finished, so only a tire that
 * surely is needs a warning.
 */
export function asksWhyItTears(known: Names, { text, category }: CoachQuestion) {
  const [likeliest] = classifyIntent(known, text, category)
  return (
    likeliest?.label === 'tire_wear' &&
    likeliest.probability > sure &&
    !isSurelyDangerous(text, category) &&
    !signsIn(text).some(({ topics }) => topics.includes('threadbare'))
  )
}
