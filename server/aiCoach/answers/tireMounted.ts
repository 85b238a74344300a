/** On which motorcycle a tire is, if on any: "what's this one fitted to?", "is it on, or on the shelf?" */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import { asSentence, capitalized, withoutYesOrNo } from '../formatter'
import type { FigureAnswering } from './figureAnswers'
import { tireOnNow } from './tireOnNow'
import { lastRiddenOn } from './tireSheet'
import { ridesOn, tireName, tireOf } from './tireRecords'
import { tireTexts } from './tireTexts'

const onNone: Texts = {
  en: '{tire}: ridden on no motorcycle yet.',
  pl: '{tire}: nie jeździła jeszcze na żadnym motocyklu.',
  de: '{tire}: noch auf keinem Motorrad gefahren.',
  es: '{tire}: aún no ha rodado en ninguna moto.',
}

const on = {
  en: '(fitted|mounted|on)',
  de: '(montiert|drauf|aufgezogen|oben)',
  pl: '(zalozon[aey]|zamontowan[aey]|na kole)',
  es: '(montad[oa]|puest[oa])',
}
/** "Is it on anything?" */
const asked = anyOf([
  `(is|s) (it|this|that|this one|that one|(this|that|the) (tire|tyre|thing|rear|front)) (\\w+ )?${on.en} (to |on )?(anything|something|any|a|one of)( (of )?(my )?(bikes?|wheels?|rims?|motorcycles?))?`,
  `(ist|is|isch|sitzt) (der|die|das|er|dieser|da)( \\w*reifen)? (\\w+ )?(irgendwo|wo|auf (irgend)?(was|einem|am)) (\\w+ )?${on.de}`,
  `${on.de} oder (\\w+ ){0,3}(liegt|lieg\\w*|steht|regal|lager|keller|garage)`,
  `${on.pl} (\\w+ ){0,3}(czy (\\w+ )?(lezy|stoi|w garazu)|na (czyms|cos|jakims|jakiejs))`,
  `${on.es} (en (algo|algun\\w*|alguna moto)|o (\\w+ ){0,3}(guardad[oa]|estanteria|garaje|suelt[oa]))`,
])
/** "What's this one fitted to?" wants the name of the motorcycle, and no yes. */
const whereMounted = anyOf([
  `where (is|s) (it|this|that|this one|that one|(this|that|the) (tire|tyre|rear|front)) (\\w+ )?(fitted|mounted)`,
  `(what|which (bike|wheel|motorcycle))( is|s| s) (\\w+ ){1,3}(fitted|mounted) (to|on)|(what|which bike) (\\w+ ){1,3}(fitted|mounted)( to| on)?$`,
  `(wo|worauf|auf was|woran) (ist|is|isch|sitzt|hab ich) (der|die|das|er|dieser|den)( \\w*reifen)?( \\w+)? ${on.de}`,
  `(na czym|do czego) (\\w+ ){0,3}${on.pl}|gdzie (jest |ta |ona |opona |guma ){0,3}${on.pl}`,
  `en (que|cual) (moto )?(\\w+ ){0,3}${on.es}|donde (\\w+ ){0,3}${on.es}`,
])
/** "Since when is it on the R6?" asks for a day. */
const forDay = /\b(when|how long|wann|wie lange?|kiedy|jak dlugo|cuando|cuanto)\b/

/** "Is it still on a bike, or did I bin it?" asks whether it is retired, too. */
const still = /\b(still|bin|binned|noch|no|jeszcze|nadal|sigue|todavia|aun)\b/

export const asksMounted = (text: string) =>
  asked.test(text.trim()) && !forDay.test(text) && !still.test(text)

const whichBikeNow = anyOf([
  '(which|what) (\\w*bike|motorcycle|machine) ?(is|s)? (this|it|that)( one| tire| tyre)? on (\\w+ )?(now|currently|atm|the (mo|moment|min|minute))',
  '(auf|an) welche[rmn] (\\w*rad|maschine|bike|moped|kiste) (ist|is|sitzt) (der|er|dieser)( reifen)? (jetzt|grade?|gerade|aktuell|momentan)',
  '(na )?(ktor\\w+|jaki\\w+) (moto\\w*|maszyni\\w*) (ona |ta |teraz |jest )*(teraz|aktualnie|obecnie)( jest)?$',
  'en (que|cual) moto (esta|va|lleva) (\\w+ ){0,2}(ahora|actualmente)',
])
/** "Which bike's this on at the moment?" */
export const asksBikeNow = (text: string) =>
  whichBikeNow.test(text.trim()) ||
  (whereMounted.test(text.trim()) && !forDay.test(text) && !still.test(text))

export const tireMounted: FigureAnswering = async (records, formatter, scope) => {
  const tire = tireOf(records, scope.related.tire ?? '')
  const { say } = formatter
  const status = tire.status === 'Retired' && say(tireTexts.isRetired)
  if (records.sees('sessions') && !ridesOn(records, tire.id).length && !tire.laps)
    return { head: [say(onNone, { tire: tireName(tire) }), status].filter(Boolean).join(' ') }
  const told = await tireOnNow(records, formatter, {
    ...scope,
    said: new Set(),
    nuances: new Set(['fittedNow' as const]),
  })
  return { ...told, isOfAll: true, head: [told.head, status].filter(Boolean).join(' ') }
}

/** The same without a yes or no, with the motorcycle that it was last ridden on. */
export const tireOnWhichBike: FigureAnswering = async (records, formatter, scope) => {
  const told = await tireMounted(records, formatter, scope)
  const last = records.sees('sessions')
    ? lastRiddenOn(records, tireOf(records, scope.related.tire ?? ''), formatter)
    : undefined
  const head = capitalized(withoutYesOrNo(told.head))
  return last ? { ...told, head: `${asSentence(last)} ${head}`, facts: [] } : { ...told, head }
}
