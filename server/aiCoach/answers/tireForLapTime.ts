/** "Can I still push for a time on it, or is it only for practice now?": by its laps and its pace, beside a fresher one. */

import type { Tire } from '@/contract/tires'
import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { isRainTire } from '../../tires/isRainTire'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { topicsIn } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import { bestText, type CoachQuestion } from './answerParts'
import { quickest } from './sessionFigures'
import { withUse } from './spareTires'
import { usageOf } from './tireAnswers'
import { lifeHead, tireState } from './tireLife'
import { isSameKind, tireName } from './tireRecords'
import { tireTexts } from './tireTexts'

/**
 * The first five are verdicts, of which verdictOn picks one. The last two go after a verdict to
 * name a fresher tire. The verdicts are told apart by identity later on, so they have to be passed
 * around as these very objects and not as copies.
 */
const texts = {
  fresh: {
    en: 'Yes, once it is scrubbed in: a new tire is quickest in its first laps.',
    pl: 'Tak, gdy już ją dotrzesz: nowa opona jest najszybsza na pierwszych okrążeniach.',
    de: 'Ja, sobald er angefahren ist: Ein neuer Reifen ist in den ersten Runden am schnellsten.',
    es: 'Sí, en cuanto le hagas el rodaje: un neumático nuevo es más rápido en sus primeras vueltas.',
  },
  quick: {
    en: 'Yes, for a lap time as well.',
    pl: 'Tak, na czas też.',
    de: 'Ja, auch für eine schnelle Runde.',
    es: 'Sí, también para marcar tiempo.',
  },
  practice: {
    en: 'Only for practice now.',
    pl: 'Już tylko na trening.',
    de: 'Nur noch fürs Training.',
    es: 'Ya solo para entrenar.',
  },
  rather: {
    en: 'Better for practice.',
    pl: 'Raczej na trening.',
    de: 'Eher fürs Training.',
    es: 'Mejor para entrenar.',
  },
  freshest: {
    en: 'Yes: you have no fresher one for this wheel.',
    pl: 'Tak: świeższej na to koło nie masz.',
    de: 'Ja: Einen frischeren hast du für dieses Rad nicht.',
    es: 'Sí: no tienes otro más fresco para esta rueda.',
  },
  fresher: {
    en: 'For a lap time you have a fresher one: {tire}.',
    pl: 'Na czas masz świeższą: {tire}.',
    de: 'Für eine schnelle Runde hast du einen frischeren: {tire}.',
    es: 'Para marcar tiempo tienes uno más fresco: {tire}.',
  },
  stillFresher: {
    en: 'Fresher still: {tire}.',
    pl: 'Jeszcze świeższa: {tire}.',
    de: 'Noch frischer: {tire}.',
    es: 'Más fresco aún: {tire}.',
  },
} satisfies Record<string, Texts>

/**
 * Words for riding against the clock. They also turn up in questions about past laps, so a match
 * counts only together with stillGood and without a word from ofRecords.
 */
const quickLap = anyOf([
  '(fast|quick|hot|flying) (lap|one)s?|(fast|quick|good|best|lap) times?|lap ?times?|for (a |the )?times?|on the clock|quali|qualif\\w+|time ?attack|pb|personal best|push(ing)?',
  '(schnell|gezeitet|fliegend|heiss)\\w* (runden?|zeit(en)?)|(auf|fur) (\\w+ )?(zeit|zeiten|bestzeit|rundenzeit\\w*)|zeitenjagd|quali\\w*|bestzeit\\w*|attack\\w*|angreif\\w*',
  '(na|o) (\\w+ )?czas(y|u|owk\\w*)?|szybk\\w+ (okrazeni|kolk)\\w*|kwalifikacj\\w*|czasowk\\w*|(dobr|rekordow)\\w+ czas\\w*|rekord\\w*|zyciowk\\w*|cisnac|docisnac',
  'vueltas? rapidas?|(marcar|hacer|sacar|buscar|bajar|mejorar) (\\w+ )?(tiempos?|crono)|(a|por|para) (\\w+ )?(tiempo|crono)|clasificacion|clasificar\\w*|contrarreloj|record|apretar',
])
/**
 * Enough without a word from stillGood: "is it only for practice now?" already asks for the
 * verdict.
 */
const onlyPractice = anyOf([
  '(just|only|nothing but|merely) (\\w+ ){0,3}(practi[cs]e|training|cruising|playing)',
  '(nur|blos|bloss) (\\w+ ){0,4}(ub(en|ung)|training|trainier\\w*|rumrollen)',
  '(tylko|jedynie) (\\w+ ){0,3}(trening|cwicz|nauk)\\w*',
  '(solo|solamente|nada mas) (\\w+ ){0,3}(entren|practic)\\w*',
])
/**
 * Much too common to mean anything alone, as with "can" or "good"; they are used only to confirm a
 * match of quickLap.
 */
const stillGood = anyOf([
  'can|could|should|still|good|any use|will it|does it|enough',
  'kann|konnt\\w*|taugt|reicht|geht|gut|noch',
  'moge|mozna|nada(je)? sie|da rade|jeszcze|starczy|wystarczy|dobra',
  'puedo|podria|sirve|vale|aguanta|todavia|aun|da para',
])
/** "How fast was I on it?" and "which one for qualifying?" ask for something else. */
const ofRecords = anyOf([
  'which|what|how|when|was|were|did|why',
  'welche\\w*|was|wie|wann|war|warum|wieso|hab|habe|bin',
  'ktor\\w*|ile|ilu|kiedy|jak\\w*|czemu|dlaczego|\\w+l[ea]m',
  'cual\\w*|^que|cuant\\w*|cuando|como|hice|fue',
])

const asksForLapTime = (text: string) => {
  const said = plain(text)
  const isOfPace = (quickLap.test(said) && stillGood.test(said)) || onlyPractice.test(said)
  return isOfPace && !ofRecords.test(said) && !topicsIn(text).has('wet')
}

/**
 * Gives the tire of the same kind with the fewest laps, or undefined. Laps must be strictly fewer,
 * which also keeps the tire from being compared with itself: for one with 120 laps beside others
 * with 120, 80 and 30, the one with 30 is returned.
 */
const fresherThan = (records: RiderRecords, tire: Tire) =>
  records
    .tires()
    .filter((one) => isSameKind(one, tire) && !isRainTire(one))
    .filter(
      ({ status, isArchived, laps }) => status !== 'Retired' && !isArchived && laps < tire.laps,
    )
    .toSorted((one, other) => one.laps - other.laps)[0]

/** By the pace on it, where the rides tell; else by whether there is a fresher one. */
function verdictOn({ laps }: Tire, state: ReturnType<typeof tireState>, fresher?: Tire) {
  // The order decides. A tire without laps has no pace to judge, and a worn one is for practice
  // even if its pace is still clear.
  if (!laps) return texts.fresh
  if (state.isWorn) return texts.practice
  if (state.pace?.isClear) return texts.quick
  // Reached when the rides settle nothing, so the choice rests on whether something fresher is at
  // hand.
  return fresher ? texts.rather : texts.freshest
}

export function tireForLapTime(
  records: RiderRecords,
  formatter: Formatter,
  { category, id, text }: Pick<CoachQuestion, 'category' | 'id' | 'text'>,
): Answer | undefined {
  const isMeant = category === 'tire' && asksForLapTime(text)
  // The verdict draws on both tires and sessions, so without sight of either one there is no
  // answer, and undefined leaves the question to others.
  if (!isMeant || !records.sees('tires') || !records.sees('sessions')) return undefined
  const tire = records.tires().find((one) => one.id === id)
  if (!tire || tire.status === 'Retired') return undefined
  const { say } = formatter
  // Settled before any pace is looked at: a rain tire gets this one sentence, with no verdict and
  // no fresher tire.
  if (isRainTire(tire)) return { head: say(tireTexts.onlyForRain, { tire: tireName(tire) }) }
  const state = tireState(records, tire)
  const fresher = fresherThan(records, tire)
  const verdict = verdictOn(tire, state, fresher)
  // Says whether the verdict came from wear or pace. Then lifeHead gives the grounds for it;
  // otherwise the laps ridden stand in, and for a new tire nothing does.
  const isTold = state.isWorn || !!state.pace?.isClear
  // After a yes for lap times, the other tire is offered as fresher still; after the other
  // verdicts, as the better choice for a time.
  const other = verdict === texts.quick ? texts.stillFresher : texts.fresher
  // The head is the verdict, its grounds and the fresher tire, in that order. A tire with 120
  // laps, no clear pace and one with 30 beside it reads "Better for practice.", then its use, then
  // the fresher one. Parts that do not apply are dropped before joining.
  return {
    head: [
      say(verdict),
      isTold ? lifeHead(tire, state, formatter) : !!tire.laps && usageOf(tire, formatter),
      fresher && say(other, { tire: withUse(fresher, formatter) }),
    ]
      .filter(Boolean)
      .join(' '),
    facts: [bestText(quickest(state.rides), formatter), say(tireTexts.tread)],
    isOfAll: true,
  }
}
