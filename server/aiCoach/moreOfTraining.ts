/** Follow-ups on the page of the training. */

import { plain } from '../lib/plainText'
import { planOfDays, planOfWeek, trainedThen } from './answers/answersByWords'
import { asksDrillForThat, drillForCorner } from './answers/drillForCorner'
import { asksOtherEnd, exercisesCounted } from './answers/exerciseCounts'
import { exercisesOfLast, lengthOfLast } from './answers/exerciseNotes'
import { cornersIn } from './answers/sessionFigures'
import { howOftenAWeek, trainingPerWeek } from './answers/trainingDone'
import { dueOfWeek } from './answers/weekLeft'
import type { Reply } from './meanings'
import { moreOfUnrecorded } from './moreOfUnrecorded'
import { anyOf } from './questions/askingHow'
import { namesOnly } from './questions/namesOnly'
import { topicsOf } from './questions/parsedQuestion'
import { askedBefore } from './questions/toldBefore'
import { nuancesIn, type Topic } from './questions/topics'
import type { Talk } from './talk'

/**
 * All patterns here stand without diacritics ("zrobil[ea]m", "ubungen"), since they are tested on
 * what plain() returns, not on the typed message.
 */
const doneOfThem = anyOf([
  '(have|did) i (\\w+ )?(do|done|finish|finished|tick|ticked off) (any|some|one) of (it|them|that|those|these)',
  '(hab|habe) ich (schon )?(was |etwas |welche )?davon (\\w+ ){0,2}(gemacht|erledigt|geschafft)',
  'zrobil[ea]m (\\w+ ){0,2}z (tego|nich)',
  '(he hecho|hice) (\\w+ ){0,2}de (eso|esto|ellos|esos)',
])

/** "What exercises do I have this week?", "have I done any of them yet?" */
function doneOfWeek(talk: Talk): Reply | undefined {
  const { records, formatter, category, question, before, scope } = talk
  if (category !== 'training' || !doneOfThem.test(plain(question.text))) return undefined
  // "Them" can only be the exercises of the week if the question before was answered as plan_week;
  // after another answer this gives undefined and the next follow-up gets its turn. The earlier
  // question decides by its label alone: trainedThen gets the scope of the present message.
  return askedBefore(talk, before)?.label === 'plan_week'
    ? { kind: 'figure', goesOn: true, answer: () => trainedThen(records, formatter, scope) }
    : undefined
}

const byWhen = anyOf([
  '^(and |so )?(by|until|till) (when|what day|which day)( then| exactly)?$',
  '^(und )?bis wann( denn| dann| genau| eigentlich)*$',
  '^(a |i )?(do|na) kiedy( to| dokladnie)?$',
  '^(y )?(para|hasta) (cuando|que dia)( es| seria| exactamente)?$',
])

/**
 * Labels of the answers after which a bare "by when?" is taken to mean the week's training. An
 * answer with another label leaves the question to the other follow-ups.
 */
const ofPlan = ['plan_week', 'plan_today', 'week_left', 'train_riding_skill']

/** "What should I practise next?", "by when?" */
function untilWhen(talk: Talk): Reply | undefined {
  const { records, formatter, category, question, before, scope } = talk
  if (category !== 'training' || !byWhen.test(plain(question.text))) return undefined
  return ofPlan.includes(askedBefore(talk, before)?.label ?? '')
    ? { kind: 'figure', goesOn: true, answer: () => dueOfWeek(records, formatter, scope) }
    : undefined
}

/** "Which exercise do I do most?", "and the least?" */
function otherEnd(talk: Talk): Reply | undefined {
  // Two messages make up this answer: the end asked for is read from the new text, the scope comes
  // from the question before. "And the least?" after a question about one period thus stays within
  // that period.
  const { records, formatter, category, question, before } = talk
  const text = plain(question.text)
  const told = category === 'training' && asksOtherEnd(text) ? askedBefore(talk, before) : undefined
  return told?.label === 'exercise_count'
    ? {
        kind: 'figure',
        goesOn: true,
        answer: () => exercisesCounted(text)(records, formatter, told.scope),
      }
    : undefined
}

/** "How many push-ups should I do?", "and how often a week?" */
function timesAWeek(talk: Talk): Reply | undefined {
  const { records, formatter, category, question, before } = talk
  if (category !== 'training' || !howOftenAWeek.test(plain(question.text))) return undefined
  return nuancesIn(before.at(-1) ?? '').has('mustI')
    ? { kind: 'figure', goesOn: true, answer: () => trainingPerWeek(records, formatter, question) }
    : undefined
}

const whatThen = anyOf([
  '^(and )?what (did i|was it i|have i) (do|did|done|train)( then| that day| there| exactly)*$',
  '^(and )?(what|which) (was it|was that|exercises( (were they|was it|did i do))?)( then)?$',
  '^(und )?(was|wos|welche ubungen) (hab|habe|war|waren) (ich |i )?(da |dann |das |damals |an dem tag )*(gemacht|trainiert)?$',
  '^(a |i )?(co|jakie cwiczenia) (ja )?(wtedy |tam |to )*(bylo |byly )?(robion[eya]|robil[ea]m|cwiczon[eya]|cwiczyl[ea]m|bylo|byly)( wtedy)?$',
  '^(y )?(que|q|que ejercicios) (hice|entrene|fue|fueron|eran|toco)( ese dia| entonces| ahi)?$',
])

/**
 * Topics that a question about duration may touch and still mean the last training. One more topic
 * and it is about something else.
 */
const ofLength: Topic[] = ['clock', 'shortOfTime', 'train', 'done']

/** "When did I last train?", "what did I do then?", "how long did it take?" */
function moreOfLast(talk: Talk): Reply | undefined {
  const { records, formatter, category, question, now, before } = talk
  const isOfLength = nuancesIn(question.text).has('takesTime') && namesOnly(topicsOf(now), ofLength)
  const isAsked = category === 'training' && (isOfLength || whatThen.test(plain(question.text)))
  const told = isAsked ? askedBefore(talk, before) : undefined
  // A question about duration wins over whatThen; all else that got this far asks for the
  // exercises. Both answers get the scope of the question before, so they tell of the same
  // training.
  const answer = isOfLength ? lengthOfLast : exercisesOfLast
  return told?.label === 'train_last'
    ? { kind: 'figure', goesOn: true, answer: () => answer(records, formatter, told.scope) }
    : undefined
}

/**
 * Takes bare "after that", "danach", "potem" and "despues" too. That is only sound because
 * planOfWeekAfter also checks that the chain began with a question about a week.
 */
const weekAfter = anyOf([
  '^(and )?(in )?(the )?(week after( (that|next))?|(one|week) after that|after that)$',
  '^(und )?(in )?(die|der) (woche )?(drauf|darauf|danach|ubernachste)( woche)?$|^(und )?danach$',
  '^(a |i )?(w )?(nastepn|kolejn)\\w+( tydzien| tygodniu)?$|^(a |i )?(tydzien|w tygodniu) (potem|pozniej|po tym)$|^(a |i )?potem$',
  '^(y )?(en )?la (semana )?(siguiente|de despues|posterior)( semana)?$|^(y )?despues$',
])

const dayMs = 86_400_000
/**
 * Takes a day as YYYY-MM-DD, which is parsed as UTC midnight and written back in UTC, so neither
 * the server's time zone nor a clock change can shift the result. Two days after the 30th of a
 * 30-day month gives the 2nd. A negative count goes back; an unreadable day throws.
 */
const later = (day: string, days: number) =>
  new Date(Date.parse(day) + days * dayMs).toISOString().slice(0, 10)

/** "What's on next week?", "and the week after?", "and after that?" */
function planOfWeekAfter({ records, formatter, category, question, scope, ...talk }: Talk) {
  const asksAfter = (text: string) => weekAfter.test(plain(text))
  if (category !== 'training' || !asksAfter(question.text)) return undefined
  // Drops the trailing run of "and after that?" messages, so that what is looked up is the
  // question that opened the chain.
  const asked = talk.before.slice(0, talk.before.findLastIndex((text) => !asksAfter(text)) + 1)
  // The destructuring above took category out of talk, so it is put back for askedBefore.
  const told = askedBefore({ category, ...talk }, asked)
  if (!told?.scope.said.has('week')) return undefined
  // Each follow-up goes one week further. After "what's on next week?" and "and the week after?",
  // a further "and after that?" has two messages before it, one of them kept: 2 - 1 + 1 = 2 weeks
  // on.
  const weeks = talk.before.length - asked.length + 1
  const from = later(told.scope.coming?.from ?? records.today, 7 * weeks)
  // Goes back to the Monday of that week. getUTCDay counts from Sunday as 0, so Monday gives (1 +
  // 6) % 7 = 0 days back, Wednesday 2 and Sunday 6.
  const monday = later(from, -((new Date(from).getUTCDay() + 6) % 7))
  const coming = { from: monday, to: later(monday, 6) }
  const answer = () => planOfWeek(records, formatter, { ...scope, coming })
  // No return type is written on this function, so without `as const` the kind would widen to
  // string and no longer fit Reply.
  return { kind: 'figure' as const, goesOn: true, answer }
}

const ofPast = ['train_last', 'sport_done', 'train_skipped']
const ofDays: Topic[] = ['train', 'plan', 'done']

/** "How often did I train?", "and what should I do tomorrow?" asks for the plan. */
function planThen(talk: Talk): Reply | undefined {
  const { records, formatter, category, now, before, scope } = talk
  const { coming, past } = scope
  // Days compare as text because they are written year first. A span that starts today isn't
  // ahead, nor is one where the message also speaks of the past.
  const isAhead = !!coming && !past && coming.from > records.today
  if (category !== 'training' || !isAhead || !namesOnly(topicsOf(now), ofDays)) return undefined
  // "Tomorrow" starts and ends on one day and gets the plan of days; a longer span gets that of
  // the week.
  const answer = coming.from === coming.to ? planOfDays : planOfWeek
  return ofPast.includes(askedBefore(talk, before)?.label ?? '')
    ? { kind: 'figure', goesOn: true, answer: () => answer(records, formatter, scope) }
    : undefined
}

/** "What should I work on next time out?", "give me a drill for that" stays with the corner that was named. */
function drillForThat(talk: Talk): Reply | undefined {
  const { records, formatter, category, question, told, scope } = talk
  const isAsked = category === 'training' && asksDrillForThat(plain(question.text))
  // The corner is read from the text of the last answer, and the first one named there counts.
  // Without any, corner is undefined and the reply is left to the others.
  const [corner] = isAsked ? cornersIn(told.at(-1) ?? '') : []
  const { event, track } = scope.related
  // The track of the event goes before the related track, which steps in if there is no event or
  // the event has no track.
  const trackId = (event && records.event(event).trackId) ?? track
  return corner === undefined
    ? undefined
    : {
        kind: 'advice',
        goesOn: true,
        answer: () => drillForCorner(records, formatter, { corner, trackId }),
      }
}

/**
 * The first follow-up that gives a reply wins. planThen goes by topics and days instead of a fixed
 * phrase, so it comes after those that know their question by its wording. Answers are functions,
 * so trying a follow-up computes no figures yet.
 */
export const moreOfTraining = (talk: Talk): Reply | undefined =>
  drillForThat(talk) ??
  doneOfWeek(talk) ??
  untilWhen(talk) ??
  otherEnd(talk) ??
  timesAWeek(talk) ??
  moreOfLast(talk) ??
  planOfWeekAfter(talk) ??
  planThen(talk) ??
  moreOfUnrecorded(talk)
