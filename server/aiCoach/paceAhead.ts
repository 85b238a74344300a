/**
 * Questions for more pace on the next ride: where the easiest tenth is, which lap time to aim for, and how to work on the
 * corner that was advised.
 */

import { plain } from '../lib/plainText'
import { asksOwnTarget } from './answers/aimsThen'
import { cornerText, type CoachQuestion } from './answers/answerParts'
import { lossesAt } from './answers/cornerLosses'
import { asksWhereNoted } from './answers/cornersNoted'
import { paceTarget, targetMeasured } from './answers/paceTarget'
import { asksForSigns } from './answers/progressSigns'
import { recordingTexts } from './answers/recordingTexts'
import { trackTexts } from './answers/trackTexts'
import type { Formatter } from './formatter'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'
import { beside, type Topic } from './questions/topics'
import { howExactly } from './answers/furtherAsked'
import type { RiderRecords } from './riderRecords'
import { type Talk, talkOf } from './talk'

/**
 * Shows that the rider wants to be told something. It is far too wide alone and counts together
 * with quicker and nextOrEasiest.
 */
const asking = anyOf([
  'what|which|how|where|give|tell',
  'was|welche\\w*|wie|wo|womit|gib|sag\\w*',
  'co|jak\\w*|gdzie|ktor\\w+|powiedz|podaj|daj',
  'que|q|k|como|donde|cual|dame|dime',
])
/**
 * The wish to be faster or to find time, in plain text without accents. "Tenth to find" is enough,
 * as is "drop my lap time".
 */
const quicker = anyOf([
  '(go|be|get|ride|going|getting|lap) (\\w+ )?(faster|quicker)|makes? me (\\w+ )?(faster|quicker)|(drop|lower|cut|shave|knock|improve|better|take) (\\w+ ){0,5}(lap ?times?|my times?|tenths?|seconds?)|(find|gain) (\\w+ ){0,5}(time|tenths?|seconds?)|(tenths?|time|seconds?) to (find|gain)',
  'schneller (\\w+ )?(zu )?(werden?|fahren?|sein|bin)|macht mich (\\w+ )?schneller|(rundenzeit\\w*|zeit|zeiten) (\\w+ ){0,3}(verbesser\\w*|druck\\w*|senk\\w*|runter\\w*)|(zehnt\\w+|sekunden?|zeit) (\\w+ ){0,3}(find\\w*|raus\\w*|gutmach\\w*|hol\\w*|gewinn\\w*)',
  '(jechac|jezdzic|byc|pojechac|krecic) (\\w+ )?szybciej|(urwac|urwe|zyskac|znalezc|zbic|poprawic|obnizyc|zejsc z) (\\w+ ){0,4}(czas\\w*|dziesiat\\w*|sekund\\w*)',
  '(ir|ser|rodar) (\\w+ ){0,2}rapid[oa]|(bajar|rebajar|mejorar|sacar|aranar|ganar|rascar|quitar|encontrar) (\\w+ ){0,5}(tiempos?|decimas?|segundos?|crono)',
])
/**
 * Narrows the wish for pace to the next ride or to the easiest step. "The easiest tenth to find"
 * passes by "easiest", while a wish to be faster that has neither isn't taken by asksForPace.
 */
const nextOrEasiest = anyOf([
  'next (session|stint|run|turn|outing|time|one|ride)|easiest|simplest|(one|single) thing|quick win',
  'nachste[nrms]? (turn|session|stint|run|ausfahrt|mal)|einfachst\\w*|leichtest\\w*|(eine|einzige) sache',
  '(nastepn|kolejn|najblizsz)\\w+ (sesj|wyjezdz|wyjazd|tur|jazd|raz)\\w*|najlatwiej\\w*|najprost\\w*|najprosciej|jedn[aey] rzecz',
  '(proxim|siguiente)\\w* (tanda|sesion|salida|vez|manga)|mas facil|una (sola )?cosa',
])
/**
 * Doesn't decide whether a question belongs here, but how long the answer to it is: easiestGain
 * cuts it down for these words.
 */
const onlyOne = anyOf([
  '(one|single) thing',
  '(eine|einzige) sache|nur eins',
  'jedn[aey] rzecz',
  'una (sola )?cosa',
])
/**
 * Enough by itself in asksForPace: who asks which corner to work on needn't say "faster" or
 * "next".
 */
const cornerToImprove = anyOf([
  '(which|what) (corner|turn|bend) (\\w+ ){0,4}(improve|work on|focus on|practi[cs]e)',
  'welche kurve (\\w+ ){0,4}(verbessern|uben)|an welcher kurve (\\w+ ){0,4}arbeiten',
  'ktory zakret (\\w+ ){0,4}(poprawic|cwiczyc)|nad ktorym zakretem (\\w+ ){0,4}\\w*pracowac',
  '(que|q|cual) curva (\\w+ ){0,4}(mejorar|trabajar|practicar)',
])
/** "How much quicker was I?" asks for no advice. */
const lookingBack = anyOf([
  'how (much|many)|did|was|were|have',
  'wie ?viele?|war|hab|habe|hatte',
  'ile|byl\\w*|zrobil\\w*',
  'cuant[oa]s?|fue|hice|he',
])

/**
 * Wordings that name a goal or a lap time outright, so they need no answer before them, unlike
 * those of aimAfterLap.
 */
const target = anyOf([
  '(what|which) (lap ?)?(times?|laps?|pace) (\\w+ ){0,4}(aim\\w*|go for|shoot for|target|try for)|realistic(ally)? (\\w+ ){0,2}(goal|target|aim|lap|time)|(goal|target|aim) (\\w+ ){0,4}realistic|(set|give) me a (\\w+ )?(goal|target)',
  'welche (runden)?zeit(en)? (\\w+ ){0,6}(anpeil\\w*|vornehm\\w*|anstreb\\w*|anvisier\\w*)|realistisch\\w* (\\w+ ){0,2}(ziel\\w*|zeit\\w*|rundenzeit\\w*)|(ziel|zeit|rundenzeit) (\\w+ ){0,5}realistisch|(gib|setz|nenn|sag) mir (\\w+ ){0,2}(ziel|zielzeit)',
  '(realn|realistyczn)\\w+ (\\w+ )?(cel|czas)|(cel|czas) (\\w+ ){0,3}(realn|realistyczn)\\w+|jaki czas (\\w+ ){0,4}(celowac|mierzyc|nastawi\\w+)|(w|na) jaki czas (\\w+ )?(celowac|celuje|mierzyc|sie nastawi\\w+)|(wyznacz|daj|ustaw|podaj) mi (\\w+ )?cel',
  '(objetivo|meta|tiempo|crono) (\\w+ ){0,2}(realista|razonable|alcanzable)|(pon(me)?|dame|marcame) (\\w+ ){0,2}(objetivo|meta)|(que|q) (tiempo|crono) (\\w+ ){0,5}(apunt\\w*|aspir\\w*|marcarme|ponerme|busc\\w*|proponerme|intent\\w*)',
])
/** "A realistic goal for my weight" is no lap time. */
const otherGoals = anyOf([
  'exercis\\w+|train|workouts?|weight|budget|money|spend\\w*|costs?|position|place|podium|gym|training|fitness|kilos?|pounds|points',
  'gewicht|geld|kosten|budget|platz\\w*|podium|train\\w*|ubung\\w*|fitness|abnehmen|punkte\\w*',
  'wag\\w|schudn\\w*|pieniedz\\w*|budzet\\w*|miejsc\\w+|podium|trening\\w*|trenowa\\w+|cwiczen\\w*|silown\\w*|punkt\\w*',
  'peso|dinero|presupuesto|gast\\w+|puesto|posicion|podio|gimnasio|entren\\w+|ejercicios?|puntos',
])

/**
 * Used twice: it lets a follow-up in, and then picks the text about how long to work on the corner
 * over the one about how to.
 */
const howLong = anyOf([
  'how (long|many laps) (should|do|must|shall) i (\\w+ )?(do|practi[cs]e|work|ride|keep)',
  'wie ?(lang|lange|viele runden) (soll|muss|mach|ube?) (ich )?',
  '(jak dlugo|ile okrazen) (\\w+ ){0,2}(cwiczyc|robic|nad tym|pracowac)',
  '(cuanto tiempo|cuantas vueltas) (\\w+ ){0,3}(practic\\w+|hac\\w+|trabaj\\w+|hago|entren\\w+)',
])

/** After a lap time, "and what should I aim for on Friday?" needs no more words. */
const aimAfterLap = anyOf([
  'what (should|shall|do|can|could) i (\\w+ )?(aim|go|shoot|target|try)( for)?|whats? (is |s )?(my|the|a good) (target|goal|aim)',
  'was (soll|kann|sollte) ich (mir )?(\\w+ ){0,4}(anpeil\\w*|vornehm\\w*|anstreb\\w*|anvisier\\w*)|was (ist|ware) (\\w+ ){0,2}ziel',
  '(w|na) (co|ile) (\\w+ ){0,2}(celowac|celuje|mierzyc|sie nastawi\\w+)|jaki (\\w+ )?cel',
  '(a )?(que|q|cuanto) (\\w+ ){0,3}(apunt\\w*|aspir\\w*|proponer\\w*|marcar\\w*)|cual (es|seria) (\\w+ )?(objetivo|meta)',
])
/**
 * Minutes, two digits of seconds and three decimals after a point or a comma: "1:42.350" and
 * "1:42,350" fit, "42.350" doesn't.
 */
const lapTime = /\d:\d\d[.,]\d{3}/

/**
 * Also applied to the rider's previous message, to see whether a question for signs of progress
 * follows one about a target.
 */
const asksTarget = (text: string) => target.test(text) && !otherGoals.test(text)
/** What the rider's notes say of a corner, others tell. */
const asksForPace = (text: string) =>
  (cornerToImprove.test(text) && !asksWhereNoted(new Set(['corner', 'which']), text)) ||
  (asking.test(text) &&
    quicker.test(text) &&
    nextOrEasiest.test(text) &&
    !lookingBack.test(text) &&
    !otherGoals.test(text))

/**
 * One of these topics in the question is enough for paceAhead to step back, however much the rest
 * sounds like pace: "faster on the next session with which tire" is about the tire.
 */
const ofThings: Topic[] = beside(
  'setup setups tire tires pressure gearing suspension part oil sector weather wet pack',
)

/** The corner that costs most comes first: "what's the easiest tenth to find?" */
async function easiestGain({ records, formatter, scope, question }: Talk) {
  // A track named by the scope comes first, otherwise that of the first session in the records.
  // With neither there is no track to look up losses for, and the result is empty.
  const trackId = scope.place?.id ?? records.sessions()[0]?.trackId
  const told =
    trackId && (await lossesAt(records, formatter, { trackId }, recordingTexts.beginWhereLost))
  // Who asks for one thing gets the head and the next step, without the other parts of the answer.
  return told && onlyOne.test(plain(question.text)) ? { head: told.head, next: told.next } : told
}

/** "What should I practise?", "how exactly do I do that?" stays with the corner that was just advised. */
function workOnCornerTold({ records, formatter, scope, told, question }: Talk) {
  // Goes by the corner marks in the coach's last answer: "T7" gives 7. Each mention counts, so
  // with two marks, or with none, it isn't clear which corner is meant and there is no reply.
  const [corner, ...others] = (told.at(-1) ?? '').matchAll(/\bT(\d{1,2})\b/g)
  const trackId = scope.place?.id ?? records.sessions()[0]?.trackId
  if (!corner || others.length || !trackId) return undefined
  const number = Number(corner[1])
  // The corner may have no note; the head still stands then, and the fact is left undefined.
  const note = records.cornerNotes(trackId).find((one) => one.cornerNumber === number)
  const isForTime = howLong.test(plain(question.text))
  return {
    head: formatter.say(isForTime ? trackTexts.workOn : trackTexts.howToWork, {
      corner: `T${number}`,
    }),
    facts: [note && cornerText(note, number, formatter)],
  }
}

const pages: CoachQuestion['category'][] = ['track', 'event', 'session', 'progress', 'training']

/**
 * Sorts the question into a target, signs of progress, pace or a follow-up on a corner, by the
 * wording and the last answer. The talk, which takes more work, is built once one of these fits
 * and the page and the records allow it. Undefined means that the question isn't for here or that
 * there is nothing to tell.
 */
export async function paceAhead(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
  said: Parameters<typeof talkOf>[3],
): Promise<Reply | undefined> {
  const text = plain(asked.text)
  // The first line of the last answer must hold the lap time; one further down, among the facts,
  // doesn't make the answer about a lap. Without an earlier answer the line is empty and nothing
  // matches.
  const isAfterLap =
    lapTime.test((said.answers.at(-1) ?? '').split('\n')[0]!) && !otherGoals.test(text)
  const isOfTarget =
    asksTarget(text) || (isAfterLap && aimAfterLap.test(text) && !asksOwnTarget(text))
  const isOfSigns = asksForSigns(asked.text) && asksTarget(plain(said.said.at(-1) ?? ''))
  const isOfPace = asksForPace(text)
  // "How exactly?" and "how long?" point back at something, so they need an earlier message.
  const isHow = said.said.length > 0 && (howExactly.test(text) || howLong.test(text))
  const isAsked = isOfTarget || isOfSigns || isOfPace || isHow
  if (!isAsked || !pages.includes(asked.category) || !records.sees('sessions')) return undefined
  const talk = await talkOf(records, formatter, asked, said)
  // A question that names a corner itself is turned away too: what is handled here is the corner
  // that the coach picked.
  if (talk.question.corners.length || ofThings.some((topic) => talk.scope.said.has(topic)))
    return undefined
  const goesOn = isOfSigns || isHow
  // Shared by the three kinds of reply, so that each is marked as advice for the next ride; goesOn
  // is set for those that lean on what was said before.
  const advice = (answer: Reply['answer']): Reply => ({
    kind: 'advice',
    goesOn,
    isForNextRide: true,
    answer,
  })
  // The order matters where a text fits several kinds: a target comes before signs, and both
  // before pace.
  if (isOfTarget) return advice(() => paceTarget(records, formatter, talk.scope))
  if (isOfSigns) {
    // The signs are measured in the scope of the earlier question, as the follow-up itself needn't
    // repeat the track. If no earlier one was parsed, the present question is used.
    const before = talk.scopeOf(talk.earlier.at(-1) ?? talk.now)
    return advice(() => targetMeasured(records, formatter, before))
  }
  // Awaited here and not inside the answer, because an empty result must become undefined instead
  // of a reply with nothing in it. A text that fits both pace and a follow-up is read as pace.
  const told = isOfPace ? await easiestGain(talk) : workOnCornerTold(talk)
  return told ? advice(() => told) : undefined
}
