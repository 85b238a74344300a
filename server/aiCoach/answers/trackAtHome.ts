/** "How do I learn the line on the sofa tonight?": a track is learned in the head, with the rider's own notes. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { namesOf } from '../questions/namedRecords'
import { parseQuestion } from '../questions/parsedQuestion'
import { homeOf } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import type { CoachQuestion } from './answerParts'
import { cornerFacts } from './cornerAnswers'
import { isAtHome } from './ridingSkills'
import { quickest } from './sessionFigures'
import { ridesAt } from './trackAnswers'
import { trainingTexts } from './trainingTexts'

/**
 * satisfies checks that each entry has its languages while texts.how stays a known key. The advice
 * names no track, so it also fits when none can be found.
 */
const texts = {
  how: {
    en: 'Ride it in your head: eyes closed, at the pace of a real lap, and name each braking marker, apex and exit as you get there. Watch an onboard video first, and say every corner before it comes.',
    pl: 'Przejedź go w głowie: zamknięte oczy, tempo prawdziwego okrążenia, i nazywaj po kolei każdy punkt hamowania, apeks i wyjście. Najpierw obejrzyj film z okrążenia i mów, jaki zakręt będzie następny.',
    de: 'Fahr sie im Kopf: Augen zu, im Tempo einer echten Runde, und nenn dabei jeden Bremspunkt, Scheitel und Ausgang. Schau vorher ein Onboard-Video an und sag jede Kurve an, bevor sie kommt.',
    es: 'Recórrelo en la cabeza: ojos cerrados, al ritmo de una vuelta real, nombrando cada referencia de frenada, vértice y salida. Antes mira un vídeo a bordo y di cada curva antes de que llegue.',
  },
} satisfies Record<string, Texts>

/**
 * One of three lists that must all match. Alone it is far too wide, since "remember" or "study"
 * may be about anything.
 */
const learning = anyOf([
  'learn(ing)?|memori[sz]\\w*|remember|study|get (\\w+ ){1,3}into my head',
  'lern(e|en|t)?|einprag\\w*|merk(e|en)|auswendig',
  '(na|wy)?uczyc|(na)?ucze|zapamieta[cm]|wkuc',
  'aprend(o|er|erme|a)|memori[cz]\\w*|estudi(o|ar)',
])
/**
 * Says what is to be learned, so that learning a skill at home isn't taken for learning a track.
 */
const ofTrack = anyOf([
  'track|circuit|layout|lines?|corners|place|braking (points|markers)',
  'strecke|(ideal)?linie|kurven|bremspunkte|layout',
  'tor(u|ze)?|lini[aei]|zakret(y|ow)|punkty hamowania',
  'circuito|pista|trazad[oa]s?|curvas|puntos de frenada',
])
/**
 * Adds places and times away from the track to what isAtHome recognises.
 */
const offTrack = anyOf([
  'sofa|couch|bed|armchair|tonight|this evening',
  'sofa|couch|bett|sessel|heute abend|abends',
  'kanap\\w*|lozk\\w*|fotel\\w*|wieczor\\w*',
  'sofa|cama|sillon|esta noche',
])

const asksToLearn = (text: string) =>
  learning.test(plain(text)) &&
  ofTrack.test(plain(text)) &&
  (isAtHome(text) || offTrack.test(plain(text)))

/** Undefined if a message doesn't ask how to learn a track away from it. */
export function trackAtHome(
  records: RiderRecords,
  formatter: Formatter,
  { category, id, text }: CoachQuestion,
): Answer | undefined {
  // Returns before names are parsed or records read, so other messages cost little.
  if (!asksToLearn(text)) return undefined
  // The track named in the message wins, then the one that homeOf finds for the page, then that of
  // the first event to ride.
  const { say, lap } = formatter
  const trackId =
    parseQuestion(namesOf(records), text).named.place?.id ??
    homeOf(records, category, id)?.id ??
    records.eventsToRide()[0]?.trackId
  // Stays undefined without a track or a lap time there; the answer then has no next step, but
  // still its head.
  const best = trackId ? quickest(ridesAt(records, trackId)) : undefined
  return {
    head: say(texts.how),
    facts: trackId ? cornerFacts(records, formatter, trackId, []).lines : [],
    next: best && say(trainingTexts.inHead, { track: best.track.name, lap: lap(best.bestLapTime) }),
  }
}
