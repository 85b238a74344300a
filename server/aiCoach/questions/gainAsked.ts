/** Questions about time still to be found: they are no questions about what the rider gained so far. */

import { anyOf } from './askingHow'
import { type Guess, recognisable } from './intentClassifier'
import type { Scope } from './scope'

const ofThat = anyOf([
  'how (much|many)( \\w+){0,3} (does|do|would|will|can|could|might) (that|this|it|doing that) (\\w+ )?(gain|save|bring|give|get|make|buy|win)',
  'how (much|many)( \\w+){0,3} (would|will|could) i (gain|save|find|win)',
  'wie ?viel\\w*( \\w+){0,3} (bringt|bringen|holt|spart)( mir| mich| ma)? (das|des|dat|es|so was|sowas)',
  'wie ?viel\\w*( \\w+){0,3} (bringt|spart) (mir|mich)',
  'ile( \\w+){0,3} (to|mi to) (da|daje|przyniesie|oszczedzi)|ile( \\w+){0,3} (zyskam|oszczedze)|ile( \\w+){0,3} (da|daje) (mi )?to',
  'cuant[oa]s?( \\w+){0,3} (gano|ganaria|ahorro|ahorraria|bajaria) (con|por|asi|haciendo)( \\w+)?',
  'cuant[oa]s?( \\w+){0,3} (me )?(da|daria|ahorra|ahorraria) (eso|esto|hacer)',
])

const whereToWork = anyOf([
  '(where|what) (should|do|can|must|could|to) (\\w+ ){0,4}(work|improve|push|practi[sc]e) (\\w+ ){0,8}(seconds?|tenths?)',
  '(wo|woran|an was|was) (\\w+ ){0,5}(arbeiten|schaffen|ansetzen|uben|verbessern) (\\w+ ){0,8}(sekund\\w*|zehntel\\w*|zeit)',
  '(gdzie|nad czym) (\\w+ ){0,4}(pracowac|popracowac|poprawic|cwiczyc) (\\w+ ){0,8}(sekund\\w*|dziesiat\\w*)',
  '(donde|en que) (\\w+ ){0,4}(trabajar|mejorar|practicar|apretar) (\\w+ ){0,8}(segundos?|decimas?)',
])

/** "Where do I have to work next?" */
const whereNext = anyOf([
  'where (should|do|must|can) i (\\w+ ){0,3}(work|improve)',
  'wo (soll\\w*|muss|kann) (ich|i) (\\w+ ){0,4}(arbeiten|schaffen|ansetzen)',
  'gdzie (\\w+ ){0,2}(pracowac|popracowac|poprawic)',
  'donde (\\w+ ){0,3}(trabajar|mejorar)',
])

const ofProgress = new Set([
  ...'getting_faster track_progress improved_where compare_best compare_previous'.split(' '),
  ...'target_gap best_lap race_result none'.split(' '),
])

/** "How many seconds does that gain me?" isn't answered by any record, "where can I find a second?" by the corners. */
export function gainAsked({ category }: Scope, text: string, guesses: Guess[]): Guess | undefined {
  if (ofThat.test(text) && ofProgress.has(guesses[0]!.label))
    return { label: 'none', probability: 1 }
  const isOfRiding = category === 'progress' || category === 'track'
  return isOfRiding && (whereToWork.test(text) || whereNext.test(text))
    ? { label: 'where_lose', probability: 1, meant: recognisable.where_lose!.meant }
    : undefined
}
