/** What to train so that the pace holds to the last lap, and how to spare tired thighs on the motorcycle. */

import type { TrainingCategory } from '@/contract/raceReady'
import type { Texts } from '../../lib/language'
import type { TrainedPart } from '../../raceReady/exercises'
import { leg } from '../../raceReady/bodyParts'
import { plain } from '../../lib/plainText'
import { anyOf, asksHowTo } from '../questions/askingHow'
import { topicsIn } from '../questions/topics'
import type { Formatter } from '../formatter'
import type { RiderRecords } from '../riderRecords'
import type { Answering } from './answerParts'
import { suitedFacts } from './suitedExercises'
import { trainingTexts } from './trainingTexts'
import { stayingFact } from './usualRiding'

/**
 * Answers what to train so that the pace holds to the end, and supplies a tip for sparing the legs
 * while riding. asksToLast recognises the question by three things together: a wish for advice,
 * words for fading and words for the end of a race or session. lastingLonger then builds the
 * answer from allRound, which gathers a small mix of suited exercises. sparingLegs stands apart
 * from that path and only hands back a text for a caller to say.
 */
const texts = {
  toTheEnd: {
    en: 'To hold your pace to the last lap, train endurance first, with intervals once or twice a week, then legs, core and grip: {names}.',
    pl: 'Żeby utrzymać tempo do ostatniego okrążenia, ćwicz najpierw wytrzymałość, raz lub dwa razy w tygodniu z interwałami, potem nogi, tułów i chwyt: {names}.',
    de: 'Damit dein Tempo bis zur letzten Runde hält, trainier zuerst Ausdauer, ein- bis zweimal pro Woche mit Intervallen, dann Beine, Rumpf und Griff: {names}.',
    es: 'Para mantener el ritmo hasta la última vuelta, entrena primero la resistencia, con intervalos una o dos veces por semana, y luego piernas, core y agarre: {names}.',
  },
  sparesLegs: {
    en: 'On the motorcycle: stand on the balls of your feet, press your knees against the tank only while braking, and let your thighs go loose on every straight',
    pl: 'Na motocyklu: opieraj się na przedniej części stóp, ściskaj bak kolanami tylko przy hamowaniu, a na każdej prostej rozluźniaj uda',
    de: 'Auf dem Motorrad: auf den Fußballen stehen, die Knie nur beim Bremsen an den Tank pressen und die Oberschenkel auf jeder Geraden lockerlassen',
    es: 'En la moto: apóyate en la parte delantera de los pies, aprieta el depósito con las rodillas solo al frenar y suelta los muslos en cada recta',
  },
} satisfies Record<string, Texts>

/**
 * Words for running out of strength or for holding on. The bare English "last" is among them,
 * which also occurs in "last laps", so asksToLast has to cut the late-lap words out before testing
 * these.
 */
const fading = anyOf([
  'fad(?:e|es|ed|ing)|(?:run|running) out of (?:steam|energy|puff|strength|breath)|last|hold (?:out|on|up)|keep (?:going|up)|endure|strong|stamina|los(?:e|ing) (?:\\w+ )?pace|d(?:ie|ying)|gas(?:sed)? out|blow up|knackered|tired',
  'nachlass\\w*|ein(?:brech|geh|gegangen)\\w*|sterb\\w*|absauf\\w*|mude|platt|k o|fertig|abbau\\w*|schlapp\\w*|durchhalt\\w*|halte?\\b.*\\bdurch|puste|kraft|ausdauer|aushalt\\w*|verlier\\w* (?:\\w+ )?tempo',
  '(?:o)?slab\\w*|zdych\\w*|umier\\w*|odpada\\w*|pada(?:m|c)|zmecz\\w*|opada\\w*|sil[ay]?|wytrzym\\w*|wytrwa\\w*|kondycj\\w*|trac\\w* (?:\\w+ )?tempo',
  'aguant\\w*|m(?:uer|or)\\w*|revent\\w*|revient\\w*|fundid\\w*|cans\\w*|desfallec\\w*|me hund\\w*|p(?:ier|er)d\\w* (?:\\w+ )?ritmo|bajon|fuerzas?|energia|resist\\w*',
])
/**
 * Words for the end of a race or session. They serve twice in asksToLast: as a condition, and as
 * what is cut from the text before looking for fading.
 */
const lateLaps = anyOf([
  '(?:last|final|closing) (?:\\w+ ){0,2}(?:laps?|minutes)|(?:late|end) (?:in|of|on) (?:the |a |my )?(?:race|session|stint)',
  'letzten? (?:\\w+ )?(?:runden?|minuten)|(?:am|gegen|zum|bis zum) (?:ende|schluss)|(?:renn|session)ende',
  'ostatni\\w* (?:\\w+ )?(?:okrazeni\\w*|kolk\\w*|minut\\w*)|(?:do|pod|na) konc\\w*|koncowk\\w*',
  'ultim[oa]s? (?:\\w+ )?(?:vueltas?|minutos?)|(?:al|hasta el) final',
])

/** These fade too. */
const ofMotorcycle = anyOf([
  't[iy]res?|brakes?|grip|rubber|engine',
  '\\w*reifen|bremsen?|grip|motor',
  'opon\\w*|hamul\\w*|hamowani\\w*|silnik\\w*|przyczepn\\w*',
  'neumaticos?|gomas?|frenos?|motor|agarre',
])

/** "What should I train over winter so that I don't fade in the last laps?" */
export const asksToLast = (text: string) => {
  const said = topicsIn(text)
  const isAdvice = (said.has('train') || asksHowTo(text)) && !said.has('attention')
  if (ofMotorcycle.test(text)) return false
  return isAdvice && fading.test(text.replace(lateLaps, ' ')) && lateLaps.test(text)
}

/** One exercise each for endurance, legs, core and grip. */
export function allRound(records: RiderRecords, formatter: Formatter) {
  // Parts of the body are binding only when some are named; an empty list leaves the choice to the
  // category.
  const found = (categories: TrainingCategory[], wanted: TrainedPart[], count = 1) =>
    suitedFacts(records, formatter, categories, { count, wanted, isOnlyWanted: wanted.length > 0 })
  // Six are asked for although one is used, to have a choice among them. If only the third has
  // something in needs, the third is taken; if none has, the list added behind makes it the first.
  const endurance = found(['cardio'], [], 6)
  // what the rider has equipment for trains more than marching on the spot
  const [steady] = [...endurance.filter(({ exercise }) => exercise.needs), ...endurance]
  // This order follows the headline, which speaks of endurance, intervals, legs, core and grip and
  // then lists the names. Change both together. An endurance exercise that was not found is left
  // out rather than leaving a gap.
  return [
    ...(steady ? [steady] : []),
    ...found(['hiit'], []),
    ...found(['strength'], leg),
    ...found(['strength'], ['core']),
    ...found(['sport_specific'], ['grip']),
  ]
}

/**
 * The names in the head and the facts below come from the same list, so they agree in choice and
 * order. On the day of the event itself, with daysToEvent at 0, the note from notToday goes before
 * the exercises.
 */
export const lastingLonger: Answering = (records, formatter) => {
  const { say, list } = formatter
  const suited = allRound(records, formatter)
  return {
    head: say(texts.toTheEnd, { names: list(suited.map(({ name }) => name)) }),
    facts: [
      records.training().phase.daysToEvent === 0 && say(trainingTexts.notToday),
      ...suited.map((exercise) => exercise.text),
      stayingFact(records, formatter),
    ],
  }
}

/**
 * Wider than the words for fading above: naming a session is enough, as in "my thighs in the
 * second session". That is bearable because sparingLegs also asks for a leg among the wanted
 * parts. It tests the text after plain(), so these have no accents.
 */
const tiring = anyOf([
  'tired?|tiring|burn(?:s|ing)?|dead|give (?:out|up)|giving (?:out|up)|gone|jelly|fad\\w*|sessions?',
  'mude|brenn\\w*|schlapp|fertig|platt|nachlass\\w*|sessions?|turns?',
  'pal[aei]\\w*|mecz\\w*|zmecz\\w*|odpada\\w*|opada\\w*|miekk\\w*|sesj\\w*',
  'ard\\w*|quem\\w*|cans\\w*|agot\\w*|flojas?|tandas?',
])

/** How to spare the legs while riding, for whoever tells that they tire there. */
export const sparingLegs = (text: string, wanted: TrainedPart[]): Texts | undefined =>
  leg.some((part) => wanted.includes(part)) && tiring.test(plain(text))
    ? texts.sparesLegs
    : undefined
