/** What a rider feels only some time after a fall, and what it means then. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { bodyText } from '../../raceReady/bodyParts'
import { painIn } from '../../raceReady/painIn'
import type { CoachQuestion } from '../answers/answerParts'
import { anyOf } from '../questions/askingHow'
import { gentle, head, vision } from './bodyDangers'
import { crash, helmet } from './crashDangers'
import { isHealed, isOfOthers, signsIn } from './danger'
import type { Danger, Sign } from './dangers'
import type { ToldDanger } from './nextRide'

/**
 * `satisfies` checks that each entry is a `Texts` yet keeps the keys exact, so a misspelt
 * `texts.spin` does not compile.
 */
const texts = {
  head: {
    en: 'Headache or sleepiness after a blow to the head is an alarm sign: to the medical centre now, do not stay alone, do not drive.',
    pl: 'Ból głowy lub senność po uderzeniu w głowę to sygnał alarmowy: od razu do punktu medycznego, nie zostawaj bez opieki i nie prowadź.',
    de: 'Kopfschmerzen oder Schläfrigkeit nach einem Schlag auf den Kopf sind ein Alarmzeichen: sofort zum Medical Center, nicht allein bleiben, nicht selbst fahren.',
    es: 'El dolor de cabeza o el sueño tras un golpe en la cabeza son una señal de alarma: ve ya al centro médico, no te quedes a solas y no conduzcas.',
  },
  spine: {
    en: 'Neck or back pain after a fall: keep still, do not turn your head, and have the medical centre come to you now.',
    pl: 'Ból karku lub pleców po upadku: nie ruszaj się, nie kręć głową i od razu wezwij do siebie punkt medyczny.',
    de: 'Schmerzen in Nacken oder Rücken nach einem Sturz: nicht bewegen, den Kopf nicht drehen und sofort das Medical Center zu dir rufen.',
    es: 'Dolor de cuello o de espalda tras una caída: no te muevas, no gires la cabeza y llama ya al centro médico para que venga.',
  },
} satisfies Record<string, Texts>

/**
 * With `told` empty, no combination of signs leads here; `alarmAfterFall` hands it out.
 * `hasHitHead` recognises it by identity, so pass on this very object and not a copy.
 */
export const headAlarm: Danger = { told: [], training: gentle, text: texts.head }
export const spineAlarm: Danger = { told: [], training: gentle, text: texts.spine }

/**
 * One word with one of the signs is enough, wherever it stands; nothing here asks that signs be
 * close together.
 */
const names = (text: string, signs: Sign[]) =>
  signsIn(text).some(({ topics }) => signs.some((sign) => topics.includes(sign)))

/**
 * A single "long ago" anywhere in the text cancels the fall, even if it belongs to another
 * sentence.
 */
const hasFallen = (text: string) =>
  names(text, ['crash', 'sinceCrash']) && !names(text, ['longAgo']) && !isOfOthers(text)

/**
 * Spelt without accents ("kregoslup", "rucken"), so test it on text folded the same way.
 * bodyByWords.ts builds larger patterns from its `source`, which does not carry flags along.
 */
export const spine =
  /\b(neck|back|spine|kark\w*|szyj\w*|szyi|plec\w*|kregoslup\w*|nacken|genick|hals\w*|rucken|wirbel\w*|cuello|nuca|cervical\w*|espalda|columna)\b/
/**
 * The word alone proves nothing, as "back" also stands in "back home"; pain has to be found as
 * well.
 */
const hasPainInSpine = (text: string) => !!painIn(text) && spine.test(bodyText(text))

const unwell = anyOf([
  '(sleepy|drowsy|so tired|really tired|very tired|feel(ing)? (\\w+ )?tired|(can t|cant) stay awake|(feel(ing)?|am|m) (\\w+ )?(sick|ill|weird|strange))',
  'mude|schlafrig|mir (\\w+ )?(ist|is|wird|war) (\\w+ )?(schlecht|ubel|komisch)',
  '(senn[ya]|chce mi sie spac|zmeczon[ya]|niedobrze|slabo mi|dziwnie sie czuje)',
  '(tengo (\\w+ )?sueno|somnolient[oa]|cansad[oa]|me (siento|encuentro) (\\w+ )?(mal|rar[oa]))',
])

/**
 * The whole clause must consist of these filler words around "worse": "my head is much worse"
 * fits, "my bike is worse" does not, because "bike" is no filler. Each way gets its own anchors,
 * since a bare `|` would leave the middle ones open at both ends.
 */
const worse = new RegExp(
  [
    '((now|it|its|i|m|im|am|head|my|the|feel|feels|feeling|is|s|got|gets|getting|a|bit|much|even) )*worse( now)?',
    '((es|mir|mein|der|kopf|wird|ist|gehts|geht|jetzt|immer|noch|viel) )*(schlimmer|schlechter)( geworden| jetzt)?',
    '((jest|mi|coraz|teraz|troche|czuje sie|robi sie) )*gorzej( mi| teraz| sie czuje)?',
    '((estoy|me|siento|encuentro|va|voy|esta|cada vez|mucho|ahora|a) )*peor( ahora)?',
  ]
    .map((way) => `^(?:${way})$`)
    .join('|'),
)

/** Signs of the head, or of feeling unwell in any way. */
export const isUnwell = (text: string) =>
  names(text, ['dazed', 'blurred']) ||
  (names(text, ['head']) && names(text, ['pain'])) ||
  text
    .split(/[.,;!\n]/)
    .map((clause) => (clause.includes('?') ? '' : plain(clause)))
    .some((clause) => unwell.test(clause) || worse.test(clause))

/** A headache without a fall or a blow is none of these. */
export const hasHitHead = ({ danger, text }: ToldDanger) =>
  danger === headAlarm ||
  ([head, vision, crash, helmet].includes(danger) && names(text, ['crash', 'sinceCrash', 'blow']))

/** The emergency that a message tells of after a fall, which it may name itself or which was `told` before. */
export function alarmAfterFall(
  { text, category }: Pick<CoachQuestion, 'text' | 'category'>,
  told: ToldDanger[],
): Danger | undefined {
  // Looks at the new message only, and silences both alarms even if a fall was told before.
  if (isOfOthers(text) || isHealed(text)) return undefined
  // whoever asks for exercises may tell of an old fall
  const falls = [...told.map((one) => one.text), ...(category === 'training' ? [] : [text])]
  if (hasPainInSpine(text) && falls.some(hasFallen)) return spineAlarm
  // Here the blow has to come from `told`, not from this message. Once the head alarm itself is
  // among them, a mere "getting worse" raises it again.
  return told.some(hasHitHead) && isUnwell(text) ? headAlarm : undefined
}
