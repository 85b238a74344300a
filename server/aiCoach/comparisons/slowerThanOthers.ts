/** "Where do I lose most to the fast lads here?": only the rider's own corners are recorded. */

import type { Texts } from '../../lib/language'
import { timeLost } from '../answers/cornerAnswers'
import { anyOf } from '../questions/askingHow'
import type { Comparison } from './comparisonAsked'

/**
 * Goes in front of the answer, since the question asks about others and the figures that follow
 * are the rider's own.
 */
const onlyOwn: Texts = {
  en: 'The corner times of other riders are not recorded, so this is against your own best.',
  pl: 'Czasów innych w zakrętach nie ma w zapisach, więc to porównanie z Twoimi najlepszymi.',
  de: 'Kurvenzeiten anderer Fahrer sind nicht aufgezeichnet, darum gegen deine eigenen besten.',
  es: 'Los tiempos en curva de otros pilotos no están registrados, así que va contra los tuyos mejores.',
}

/**
 * The end of such a question: "to the fast lads", "than the others", "behind the leaders". It says
 * against whom, and the next pattern says that a place on the track is wanted.
 */
const toOthers = anyOf([
  '(to|on|against|than|behind) (the )?((fast|quick|faster|quicker|top|front|other|others?) ?(lads?|guys?|boys?|girls?|riders?|ones|men|people|group|runners)?|leaders|rest|pros?)',
  '(auf|zu|gegen|gegenuber|als|hinter) (die|den|de|da) (schnell\\w*|ander\\w*|vorder\\w*|profis?|jungs|spitze)',
  '(do|wobec|wzgledem|niz|od) (tych )?(szybk\\w+|szybsz\\w+|najszybsz\\w+|inn\\w+|czolowk\\w+|chlopak\\w+|reszty)',
  '(con|contra|frente a|respecto a|que|a) (los|las) (rapid[oa]s|mas rapid[oa]s|buen[oa]s|demas|otr[oa]s|de delante|punteros)',
])
const whereLost = anyOf([
  '(where|which (corners?|turns?|bends?)|what (corners?|turns?)) (\\w+ ){0,4}(los(e|ing|t)|slow(er|est)?|giv(e|ing))',
  '(wo|in welche[rn] kurven?) (\\w+ ){0,4}(verlier\\w*|langsam\\w*|liegen)',
  '(gdzie|w ktor\\w+ zakre\\w+) (\\w+ ){0,4}(trac\\w+|wolniej\\w*|najwiecej)',
  '(donde|en que curvas?) (\\w+ ){0,4}(pierd\\w+|lent[oa])',
])

export const slowerThanOthers: Comparison = {
  isMeant: (text) => toOthers.test(text) && whereLost.test(text),
  answerTo({ records, formatter, category, scope }) {
    // "in which session did I lose most to the others?" is about the rider's own rides
    if (category === 'training' || scope.said.has('session') || scope.said.has('setup'))
      return undefined
    // The corner times are worked out only when the answer is called for, and the function returns
    // a promise because of that.
    return async () => {
      const told = await timeLost(records, formatter, scope)
      // Everything that timeLost gives is kept, and just its head is replaced, with the note about
      // the riders' own corners put before it.
      return { ...told, head: `${formatter.say(onlyOwn)} ${told.head}` }
    }
  },
}
