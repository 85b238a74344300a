/** Follow-ups about the tracks that were ridden: "which one the most?" after a sum, and "how many were they?" after the track with the most. */

import { plain } from '../lib/plainText'
import { ridden } from './answers/amountAnswers'
import { dearestShare, isOfCosts } from './answers/dearestShare'
import { dearestTrackDay } from './answers/dearestTrackDay'
import { dayOf } from './answers/eventAsked'
import { pricesOf } from './answers/eventPrices'
import { mostRidden } from './answers/mostRidden'
import { mostAtTrack } from './answers/tireTracks'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'
import { ofMoney } from './questions/ofMoney'
import { askedBefore } from './questions/toldBefore'
import type { Nuance, Topic } from './questions/topics'
import { recordsTold } from './recordsTold'
import type { Talk } from './talk'

const whichMost = anyOf([
  '^(and |so )?(at |on )?(which|what|whats|where)( (track|circuit|one|place))?( (did i|was i|have i been|was|is|do i))?( (ride|go|there|it|at))*( the)? (most|least)( (often|of (them|those|all)))?$',
  '^(und )?(auf |an |bei )?(welche[rnm]?|wo)( (strecke|piste|rennstrecke|davon))?( (war|bin|hab|ist) ?(ich|es)?)? ?(am (meisten|haufigsten|oftesten|wenigsten)|die meisten|die wenigsten)( davon)?$',
  '^(a |i )?(na )?(ktor\\w+|gdzie)( tor\\w*)?( (bylo|jest|bylem|bylam))? (najwiecej|najczesciej|najmniej)( z nich)?$',
  '^(y )?(en )?(que|cual|donde|q)( (circuito|pista))?( (he|fui|estuve|ha sido|fue|es))?( (estado|ido|rodado))?( (el|la))?( que)? (mas|menos)( veces)?$',
])
/**
 * whichMost accepts both ends of the ranking, and this tells them apart afterwards.
 */
const least = anyOf(['least', 'wenigsten', 'najmniej', 'menos'])

/**
 * The measure may be left out: "how many were they?" matches as well as "how many laps were
 * they?". What was counted then comes from the question before.
 */
const howManyThose = anyOf([
  '^(and |so )?how many( (laps|days|sessions|km|kilometres|miles))?( (were|was|is|are|did i do|have i done))?( (they|that|those|it|there|exactly|in total))*$',
  '^(und )?wie ?viele?( (runden|tage|sessions|km|kilometer))?( (waren|sind|warens|wars|hab ich|bin ich))?( (das|es|da|dort|denn|genau|gefahren|gemacht))*$',
  '^(a |i )?ile( (okrazen|kolek|dni|sesji|km|kilometrow))?( (ich|to|tego|tam|ich tam))?( (bylo|jest|wyszlo|zrobil[ea]m))?( (tam|dokladnie))?$',
  '^(y )?cuant[oa]s( (vueltas|dias|tandas|sesiones|km|kilometros))?( (han sido|fueron|son|eran|he dado|di|hice))?( (alli|ahi|en total|exactamente))?$',
])

/**
 * Labels of earlier questions whose answers are sums or rankings of riding. A follow-up in this
 * file about amounts or days is refused if the label before it is not listed here.
 */
const ofSums = ['ridden_total', 'ridden_often', 'track_visits', 'tracks_compare', 'track_busiest']
/**
 * What the tracks can be ranked by. Of the topics in the earlier question, these are the ones that
 * pass into the ranking.
 */
const measures: Topic[] = ['day', 'event', 'km', 'lap', 'session']

/** "How many track days this year?", "which track the most?" ranks the tracks by the days. */
function trackRiddenMost(talk: Talk): Reply | undefined {
  const { records, formatter, question, before } = talk
  const text = plain(question.text).trim()
  // The question before is looked up just if the wording fits, and everything below depends on it.
  const told = whichMost.test(text) ? askedBefore(talk, before) : undefined
  // "on which tracks did this tire run?", "on which the most?"
  if (told?.label === 'tire_tracks' && !least.test(text))
    return {
      kind: 'figure',
      goesOn: true,
      answer: () => mostAtTrack(records, formatter, told.scope),
    }
  // A question for the least after tire tracks ends here too, since 'tire_tracks' is not among the
  // sums. The earlier question must have been a count, or there is no amount to rank by.
  if (!told || !ofSums.includes(told.label) || !told.scope.said.has('count')) return undefined
  const { scope } = told
  // after a year without a ride, it asks of all
  const isRidden = scope.withRecordings().sessions.length > 0
  // With one track named there is nothing to rank, and a question that already had "most" in it
  // was a ranking itself.
  if (scope.place || scope.said.has('most') || !isRidden) return undefined
  // Keeps the period and the rest of the earlier scope but replaces its topics. "How many laps
  // this year?" followed by "which track the least?" becomes lap, track, which and most within
  // this year. 'most' stays in even then, and the nuance 'least' marks the other end.
  const asked = {
    ...scope,
    said: new Set<Topic>([
      ...measures.filter((topic) => scope.said.has(topic)),
      ...(['track', 'which', 'most'] as const),
    ]),
    nuances: new Set([...scope.nuances, ...(least.test(text) ? (['least'] as const) : [])]),
  }
  return { kind: 'figure', goesOn: true, answer: () => mostRidden(records, formatter, asked) }
}

const ofDays: Topic[] = ['day', 'event']
const whichDearest = anyOf([
  '^(and |so )?(on |at )?(which|what)( (one|day|weekend))?( of (them|those))? (did i (spend|pay|blow) (the )?most( (on|at|for))?|cost( me)? the most)$',
  '^(und )?(an |bei |auf |fur )?welche[mnrs]?( tag)?( davon)? (hab|habe) (i|ich) (am meisten|das meiste)( geld)? (ausgegeben|gezahlt|bezahlt)$',
  '^(a |i )?(na|w|za) (ktory|ktorym|jaki|jakim)( dzien| dniu)?( z nich)? (wydal[ae]m|poszlo|zaplacil[ae]m) najwiecej$',
  '^(y )?(en )?(cual|que dia)( de ellos)? (me )?(gaste|pague|he gastado) mas$',
])

/** The question before this one, if it counted track days. */
function daysCounted(talk: Talk) {
  const told = askedBefore(talk, talk.before)
  const isOfDays = !!told && ofDays.some((topic) => told.scope.said.has(topic))
  // Both are needed: topics of days alone could come from a question that was no sum, and a sum
  // could be one of laps.
  return isOfDays && ofSums.includes(told.label) ? told : undefined
}

/** "How many track days this year?", "on which did I spend the most?" is about their prices. */
export function dearestDay(talk: Talk): Reply | undefined {
  const { records, formatter, question } = talk
  const isAsked = whichDearest.test(plain(question.text).trim()) && records.sees('events')
  // Other wordings are passed on to dearestOfCosts. Once the wording fits, the search ends here,
  // even if the question before did not count days.
  if (!isAsked) return dearestOfCosts(talk)
  const told = daysCounted(talk)
  if (!told) return undefined
  // Period and place are kept, while topics and nuances are replaced outright, so that "how many"
  // from the earlier question does not turn this into a count again.
  const scope = {
    ...told.scope,
    said: new Set<Topic>(['event', 'which', 'spent', 'most']),
    nuances: new Set<Nuance>(['dearest', 'wasThen']),
  }
  return { kind: 'figure', goesOn: true, answer: () => pricesOf(records, formatter, scope) }
}

const whatTheyCost = anyOf([
  '^(and |so )?(what|how much) (did|have|has) (that|those|these|it|they|all (of )?(that|those|them|it))( days)?( all)? (cost|set)( me)?( back)?( (altogether|together|in total|all in|overall))?$',
  '^(und )?(was|wos|wie ?viel) (hat|haben|hot|ham) (mich )?(das|die|des|es)( (mich|alles|zusammen|insgesamt|gesamt|alle|tage))* gekostet( (zusammen|insgesamt))?$',
  '^(a |i )?(to )?ile( (to|one|te|dni|mnie|razem|wszystko|lacznie|w sumie))* kosztowal\\w*( (to|mnie|razem|wszystko|lacznie|w sumie))*$',
  '^(y )?cuanto( me)? (costo|costaron|ha costado|han costado|salio|salieron)( (eso|todo|todos|en total|juntos|esos dias))*$',
])

/** "How many track days did I do this year?", "and what did that cost altogether?" is about those days, and none to come. */
export function costOfDaysTold(talk: Talk): Reply | undefined {
  const { records, formatter, question } = talk
  const isAsked = whatTheyCost.test(plain(question.text).trim()) && records.sees('events')
  const told = isAsked ? daysCounted(talk) : undefined
  if (!told) return undefined
  const [first] = records.events()
  // A period from the earlier question is kept. Without one, it runs from the start of the first
  // event to today, which leaves out days still to come. This counts on events() beginning with
  // the earliest.
  const scope = {
    ...told.scope,
    past: told.scope.past ?? { from: dayOf(first?.startDate), to: records.today },
    said: new Set<Topic>(['event', 'spent']),
    nuances: new Set<Nuance>(['severalEvents', 'wasThen']),
  }
  return { kind: 'figure', goesOn: true, answer: () => pricesOf(records, formatter, scope) }
}

const whichWasDearest = anyOf([
  '^(and |so )?(which|what)( (one|day))?( of (them|those))? (was|is) (the )?(dearest|most expensive|priciest)( (one|day|of them|of those))?$',
  '^(und )?(welche[rs]?|was)( tag)?( davon)? (war|ist) (der|das|am) (teuerste[nr]?)( tag| davon)?$',
  '^(a |i )?(ktory|jaki)( dzien)?( z nich)? (byl|jest|wyszedl) najdroz(szy|ej)( dzien| z nich)?$',
  '^(y )?(cual|que dia)( de ellos)? (fue|ha sido|es|salio) (el )?mas caro( de ellos)?$',
])

/** "What did a track day cost me on average?", "which was the dearest?" is about days, not about work on the motorcycle. */
function dearestOfCosts(talk: Talk): Reply | undefined {
  const { records, formatter, category, question, before } = talk
  const isAsked = whichWasDearest.test(plain(question.text).trim()) && records.sees('events')
  const told = isAsked ? askedBefore(talk, before)?.scope : undefined
  // "Which was the dearest?" names no subject, so the question before must have been about money.
  // After a question about laps, say, there is no answer from here.
  if (!told || !ofMoney.some((topic) => told.said.has(topic))) return undefined
  // The day may be a topic of its own or just the unit of a price, as in a cost per day, and both
  // count.
  const isOfDays = told.nuances.has('perDay') || ofDays.some((topic) => told.said.has(topic))
  if (isOfDays && told.said.has('average')) {
    // Worked out at once and not inside `answer`, because a missing result must give no reply at
    // all instead of an empty one.
    const dearest = dearestTrackDay(records, formatter, told)
    return dearest && { kind: 'figure', goesOn: true, answer: () => dearest }
  }
  // Questions about days that asked for no average end with undefined here, since isOfDays rules
  // out the shares of the costs.
  return category === 'progress' && !isOfDays && isOfCosts(told)
    ? { kind: 'figure', goesOn: true, answer: () => dearestShare(records, formatter, told) }
    : undefined
}

/**
 * Words with one of these topics made the earlier question a ranking. They are dropped when it is
 * asked again for a single track.
 */
const ofRank: Topic[] = ['most', 'which', 'where', 'track', 'each']

/** "On which track did I ride the most laps?", "how many were they?" are those of that track. */
function amountAtTrack(talk: Talk): Reply | undefined {
  // `told` in the talk holds what was answered. It is renamed to heads here, because told below is
  // the question before.
  const { records, formatter, question, before, told: heads, read, scopeOf } = talk
  const isAsked = howManyThose.test(plain(question.text).trim())
  const told = isAsked ? askedBefore(talk, before) : undefined
  if (!told || !ofSums.includes(told.label) || told.scope.place) return undefined
  const isOfTrack = told.scope.said.has('track') || told.scope.said.has('where')
  // in Spanish, "the most laps" are also those of each track
  const isRanked = told.scope.said.has('most') || told.scope.said.has('each')
  // The counterpart of trackRiddenMost: that one follows a count with a ranking, this one follows
  // a ranking with a count. A question that was a count already is therefore refused.
  if (!isOfTrack || !isRanked || told.scope.said.has('count')) return undefined
  // The track is taken from the last answer, as the question did not name it. If the answer names
  // several tracks, or none, it is unclear which is meant and nothing is returned.
  const [id, ...others] = recordsTold(records, 'track', formatter)(heads.at(-1) ?? '')
  const track = others.length ? undefined : records.tracks().find((one) => one.id === id)
  if (!track) return undefined
  const { parsed } = told
  const scope = scopeOf({
    ...parsed,
    words: [
      ...parsed.words.filter(({ topics }) => !topics.some((topic) => ofRank.includes(topic))),
      ...read(question.text).words,
    ],
    named: { ...parsed.named, place: { id: track.id, name: track.name } },
  })
  return { kind: 'figure', goesOn: true, answer: () => ridden(records, formatter, scope) }
}

/**
 * The check for sessions stands here once for both, as neither repeats it.
 */
export const moreOfRidden = (talk: Talk): Reply | undefined =>
  talk.records.sees('sessions') ? (trackRiddenMost(talk) ?? amountAtTrack(talk)) : undefined
