/** Follow-ups about the days to come: which tires to take after a question about the rain, what to practise tomorrow, and what the next event costs. */

import { plain } from '../lib/plainText'
import { calendarTexts } from './answers/calendarTexts'
import { dayOf } from './answers/eventAsked'
import { tiresForSky } from './answers/eventEquipment'
import { priceOf } from './answers/eventPrices'
import { raceName, racesAhead } from './answers/teamRacesAhead'
import { mostUrgentToPack, tickedOnList } from './answers/eventPreparation'
import { type Reply, replyAbout } from './meanings'
import { anyOf } from './questions/askingHow'
import { topicsOf } from './questions/parsedQuestion'
import { questions } from './questions/questions'
import { isOver } from './questions/scope'
import { askedBefore } from './questions/toldBefore'
import { nuancesIn, partsOf, type Topic } from './questions/topics'
import type { Talk } from './talk'

/** "Will it rain tomorrow?", "so which tires?" */
function tiresThen(talk: Talk): Reply | undefined {
  // Only a plain "which tires" goes on from the weather. Wording about what was fitted then, a
  // rain tire named outright or a word like "last" leaves the message to the other handlers.
  const { records, formatter, category, question, now, before } = talk
  const nuances = nuancesIn(question.text)
  const isAsked = nuances.has('whichTires') && !nuances.has('didThen') && !nuances.has('wasThen')
  if (!isAsked || topicsOf(now).has('rainTire') || topicsOf(now).has('last')) return undefined
  // The answer draws on both tires and events, so the reply is given up if either of them can't be
  // seen.
  if (!records.sees('tires') || !records.sees('events')) return undefined
  const told = askedBefore(talk, before)
  if (told?.label !== 'event_weather') return undefined
  // tomorrow may be before the event of the page
  const event = told.scope.event ?? (category === 'event' ? records.event(question.id) : undefined)
  // Tires are advised only for an event that is still to come or under way.
  if (!event || isOver(event, records.today)) return undefined
  // The question may come from another page, so the copy takes the id of the event that was told,
  // along with the scope of the weather question.
  const asked = { ...question, id: event.id, scope: told.scope }
  return {
    kind: 'figure',
    goesOn: true,
    isForNextRide: true,
    answer: () => tiresForSky(records, formatter, asked),
  }
}

/**
 * Labels of the questions about practising that a bare day such as "and tomorrow?" may continue.
 */
const ofPractice = ['train_riding_skill', 'event_learnings', 'adjust_next', 'event_prepare']

/** "What should I practise next?", "and tomorrow?": on the track if the rider is there, else at home. */
function practiceThen(talk: Talk): Reply | undefined {
  const { formatter, category, scope, now, before, scopeOf } = talk
  // The day has to be a single one ahead, with from equal to to, and no word may carry a topic
  // other than time. Words without topics pass, because every() holds for an empty list.
  const isOnlyDay =
    !!scope.coming &&
    scope.coming.from === scope.coming.to &&
    now.words.every(({ topics }) => partsOf(topics).every((part) => part === 'time'))
  const told = isOnlyDay && category === 'progress' ? askedBefore(talk, before) : undefined
  if (!told || !ofPractice.includes(told.label)) return undefined
  // This is the scope of the new message, not of the one before: an event found for the day named
  // now means practice on the track.
  if (scope.event) {
    const onTrack = replyAbout(talk, scopeOf(now), {
      meant: { category: 'event', question: questions.event.focus_next! },
    })
    return {
      ...onTrack,
      // Wraps the answer about the event to put the day in front of its head, and keeps its other
      // fields as they are.
      async answer() {
        const focus = await onTrack.answer()
        return { ...focus, head: `${formatter.day(scope.coming!.from)}: ${focus.head}` }
      },
    }
  }
  // No event on that day, so the day plan of the training answers instead.
  return replyAbout(talk, scopeOf(now), {
    meant: { category: 'training', question: questions.training.day_plan! },
  })
}

/**
 * Topics that may stand beside the price. Any other topic that counts as a part of a question
 * makes it a question of its own.
 */
const ofPrice: Topic[] = ['fee', 'count', 'howMuch', 'which']

/** "When am I here next?", "what does it cost me?": of a race for the team, no price is recorded. */
function priceOfNext(talk: Talk): Reply | undefined {
  const { records, formatter, category, now, before } = talk
  // At least one word must be about a fee, and each other word must either carry no part or be one
  // of the topics above.
  const isPrice =
    topicsOf(now).has('fee') &&
    now.words.every(
      ({ topics }) => !partsOf(topics).length || topics.some((topic) => ofPrice.includes(topic)),
    )
  if (category !== 'track' || !isPrice || !records.sees('events')) return undefined
  const told = askedBefore(talk, before)
  if (told?.label !== 'event_next') return undefined
  const { event } = told.scope
  const [race] = racesAhead(records, told.scope)
  // Tells whether the booked event comes before the first race or on the same day. Booked for 10
  // June with a race on 14 June, the head is the fee; with the race on 5 June, the head says that
  // no price is recorded for it.
  const isFirst = event?.status === 'booked' && dayOf(event.startDate) <= dayOf(race?.startDate)
  const fee = event && priceOf(event, formatter).head
  const ofRace =
    race && !isFirst
      ? formatter.say(calendarTexts.noFee, { event: raceName(race, formatter) })
      : undefined
  const head = ofRace ?? fee
  // When the race comes first, the fee of the event still follows as a fact. With neither text
  // there is no reply, and the next handler gets its turn.
  return head
    ? { kind: 'figure', goesOn: true, answer: () => ({ head, facts: [ofRace && fee] }) }
    : undefined
}

/**
 * Tested against text that went through plain(), which is why the patterns are written in lower
 * case and without accents.
 */
const whichMatter = anyOf([
  '(what|which)\\b.*\\b(important|essential|crucial|matters?)',
  '(was|welche\\w*)\\b.*\\bwichtig\\w*',
  '(co|ktor\\w+)\\b.*\\b(naj)?wazn\\w+',
  '(que|cual(es)?)\\b.*\\b(importantes?|importan?)',
])
/**
 * Counted in words. "which of those are the most important" has seven and passes; a longer message
 * probably asks something new.
 */
const longestFollowUp = 8

/** "And which of those matter?" */
export const asksWhichMatter = (text: string) =>
  whichMatter.test(text) && text.split(' ').length <= longestFollowUp

/** "What is still open on the checklist?", "and which is the most urgent?" */
function urgentOnList(talk: Talk): Reply | undefined {
  const { records, formatter, question, now, before } = talk
  const isImportant = asksWhichMatter(plain(question.text))
  // Either every word is about urgency or merely part of asking, or the message matches the
  // patterns for what matters. Both lead to the same answer.
  const isOnlyUrgent =
    topicsOf(now).has('urgent') &&
    now.words.every(
      ({ topics }) =>
        topics.includes('urgent') || partsOf(topics).every((part) => part === 'asking'),
    )
  // The earlier question is looked up only once the wording fits and events can be seen.
  const told =
    (isOnlyUrgent || isImportant) && records.sees('events') ? askedBefore(talk, before) : undefined
  // The checklist belongs to an event, so without a related one there is nothing to rank.
  return told?.label === 'event_pack' && told.scope.related.event
    ? {
        kind: 'figure',
        goesOn: true,
        answer: () => mostUrgentToPack(records, formatter, told.scope),
      }
    : undefined
}

/**
 * Each pattern is anchored at both ends, so the whole message has to be the question: "what have i
 * already done" matches, "what have i already done today" doesn't. Keep the anchors, or longer
 * questions would be taken for the checklist.
 */
const whatIsDone = anyOf([
  '^(ok )?(and |so )?how (many|much)( of (it|them|those))? (have i|ve i|is|are) (already )?(done|ticked( off)?|packed|sorted|finished)( already| so far)?$',
  '^(und )?wie ?viele?s? (davon )?(hab|habe|ist|sind) (ich )?(davon )?(schon )?(erledigt|fertig|geschafft|abgehakt|(ein)?gepackt)$',
  '^(a |i )?ile (juz )?(mam |jest )?(juz )?(z glowy|odhaczon\\w+|zrobion\\w+|gotow\\w+|spakowan\\w+)( juz)?$',
  '^(y )?cuant[oa]s? (ya )?(llevo|tengo|he|hay) (ya )?(hech|marcad|tachad|metid|list)[oa]s?( ya)?$',
  '^(ok )?(and |so )?what (have|ve|did) i (already )?(got )?(done|do|finished?|tick(ed)?( off)?|pack(ed)?|check(ed)?( off)?)( already| so far| yet)?$',
  '^(ok )?(and |so )?(what|which)( ones?)? (is|s|are) (already )?(done|ticked( off)?|packed|checked( off)?)( already| so far)?$',
  '^(und )?was (hab|habe) ich (denn )?(schon |bereits )?(alles )?(erledigt|gemacht|geschafft|fertig|abgehakt|(ein)?gepackt)$',
  '^(und )?was ist (denn )?(schon |bereits )?(alles )?(erledigt|fertig|abgehakt|(ein)?gepackt)$',
  '^(a |i )?co (ja )?(juz )?(mam )?(juz )?(jest )?(zrobil[ea]m|zrobione|gotowe|(od)?haczone|odhaczyl[ea]m|(s|za)pakowane|(s|za)pakowal[ea]m)( juz)?$',
  '^(y )?que (es lo que )?(ya )?(he|tengo|llevo) (ya )?(hecho|marcado|tachado|metido|guardado)( ya)?$',
  '^(y )?que (esta|hay) (ya )?(hecho|marcado|tachado|metido)( ya)?$',
])

/** "What is still open on the checklist?", "and what have I already done?" */
function doneOnList(talk: Talk): Reply | undefined {
  const isAsked = whatIsDone.test(plain(talk.question.text)) && talk.records.sees('events')
  const told = isAsked ? askedBefore(talk, talk.before) : undefined
  // Same condition as for the most urgent item: the talk must have been about packing for a known
  // event.
  return told?.label === 'event_pack' && told.scope.related.event
    ? {
        kind: 'figure',
        goesOn: true,
        answer: () => tickedOnList(talk.records, talk.formatter, told.scope),
      }
    : undefined
}

/**
 * The first handler that returns a reply wins, and undefined passes the message on. Each one
 * checks both the new wording and the label of the earlier question, so most messages fall through
 * all of them.
 */
export const moreOfPlans = (talk: Talk): Reply | undefined =>
  tiresThen(talk) ??
  practiceThen(talk) ??
  priceOfNext(talk) ??
  urgentOnList(talk) ??
  doneOnList(talk)
