/** The language in which a rider writes, in dialect and with typos too. */

import models from 'virtual:coachModel'
import { type Language, languages } from '@/contract/languages'
import { plain } from '../../lib/plainText'
import { classifier } from '../../lib/textClassifier'
import { languageFeaturesOf } from './features'
import { extractNames, type Names } from './namedRecords'

const guessesOf = classifier(models.languages)

/** Below it, a message fits several languages. */
const sure = 0.95

/** Words that only one of the languages has, without accents. */
const ownWords: Record<Language, RegExp> = {
  en: /\b(the|what|whats|how|my|was|did|is|are|and|this|that|much)\b/g,
  de: /\b(der|das|und|ich|wie|mein\w*|ist|nicht|wann|wieviel|heute|welche\w*|auf|beim|vom|zum|hinterrad|vorderrad|tipps)\b/g,
  pl: /\b(jak\w*|ile|kto|mnie|nas|gdzie|moj\w*|jest|czy|kiedy|ktor\w+|dzis\w*|sie|bylo|okrazeni\w+)\b/g,
  es: /\b(cuanto\w*|cuanta\w*|que|estoy|aqui|mejor|vuelta\w*|cual|mi|hoy|tengo|donde|de|fue)\b/g,
}

/** Where letters leave it open, two words of one language and none of the others tell it. */
function ownWordsIn(message: string) {
  const text = plain(message)
  const found = languages
    .map((language) => ({ language, count: [...text.matchAll(ownWords[language])].length }))
    .filter(({ count }) => count > 0)
  return found.length === 1 && found[0]!.count > 1 ? found[0]!.language : undefined
}

/** The language of the latest message that tells it: "es normal?" is German as well as Spanish. */
export function spokenLanguage(known: Names, said: string[]): Language | undefined {
  const labels = said.toReversed().flatMap((text) => {
    const [guess] = guessesOf(languageFeaturesOf(extractNames(known, text).text))
    return guess && guess.probability > sure ? guess.label : (ownWordsIn(text) ?? [])
  })
  return languages.find((language) => language === labels[0])
}
