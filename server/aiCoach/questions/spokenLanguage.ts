/** The language in which a rider writes, in dialect and with typos too. */

import models from 'virtual:coachModel'
import { type Language, languages } from '@/contract/languages'
import { classifier } from '../../lib/textClassifier'
import { languageFeaturesOf } from './features'
import { extractNames, type Names } from './namedRecords'

const guessesOf = classifier(models.languages)

/** Below it, a message fits several languages. */
const sure = 0.95

/** The language of the latest message that tells it: "es normal?" is German as well as Spanish. */
export function spokenLanguage(known: Names, said: string[]): Language | undefined {
  const labels = said
    .toReversed()
    .map((text) => guessesOf(languageFeaturesOf(extractNames(known, text).text))[0]!)
    .filter(({ probability }) => probability > sure)
    .map(({ label }) => label)
  return languages.find((language) => language === labels[0])
}
