/** "Which tire has the most laps?", "should I still ride it?": away from the page of a tire, "it" is the one told first. */

import { plain } from '../lib/plainText'
import { longestTires } from './answers/longestTires'
import { priceOf, usageOf } from './answers/tireAnswers'
import { tireCosts } from './answers/tireCosts'
import { tireName } from './answers/tireRecords'
import { ageOf } from './answers/tireSheet'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'
import { topicsOf } from './questions/parsedQuestion'
import { questions } from './questions/questions'
import { type Nuance, nuancesIn, type Topic } from './questions/topics'
import { recordsTold } from './recordsTold'
import type { Talk } from './talk'

/**
 * Anchored at both ends with room for three more words: "how many laps has it done in brno" fits,
 * while a fourth word after "it" makes it a question of its own.
 */
const howFar = anyOf([
  '^(and |so )?how many (laps|km|miles) (has|did|does|is) (it|that|that one)( \\w+){0,3}$',
  '^(und )?wie ?viele? (runden|km|kilometer) (hat|ist) (der|er|die)( \\w+){0,3}$',
  '^(a |i )?ile (ona |juz )?((ma|zrobila|przejechala) )?(ona |juz )?(okrazen|kolek|km)( ma| zrobila| przejechala| ona| juz)*$',
  '^(y )?cuant[oa]s (vueltas|km|kilometros) (lleva|tiene|ha hecho)( \\w+)?$',
])
const howDear = anyOf([
  '^(and |so )?(how much|what) (did|was|does) (it|that|that one)( cost| set)?( me)?( back)?$',
  '^(und )?(was|wie ?viel) hat (der|er) (mich )?gekostet$',
  '^(a |i )?ile (ona )?(mnie )?kosztowala( ona| mnie)*$',
  '^(y )?cuanto (me )?(costo|salio|ha costado)( esa)?$',
])
/**
 * Plural, unlike howDear: it is about a whole list, so it is answered before a single tire is
 * looked for.
 */
const theyCost = anyOf([
  '^(and |so )?(what|how much) did (they|those|these) (all )?cost( me)?$',
  '^(und )?(was|wie ?viel) (haben|hab) (die|sie) (mich )?gekostet$',
  '^(a |i )?ile (one |mnie )*kosztowaly( one| mnie)*$',
  '^(y )?cuanto (me )?(costaron|han costado)( es[ao]s)?$',
])
const howOld = anyOf([
  '^(and |so )?how old is (it|that|that one)$',
  '^(und )?wie alt ist (der|er)( denn)?$',
  '^(a |i )?ile (ona )?ma lat$',
  '^(y )?cuantos anos tiene( esa)?$',
])
const stillGood = anyOf([
  '^(and |so )?(should|can|shall) i (still )?(ride|use|run|keep|fit) (on )?(it|that|that one)( \\w+){0,2}$|^(and |so )?is (it|that one) (still )?(good|ok|okay|safe|done|finished)( \\w+){0,2}$',
  '^(und )?(soll|kann|darf|sollte) ich (den|ihn|damit|mit dem|auf dem) (\\w+ ){0,2}(fahren|benutzen|nehmen|verwenden)$|^(und )?(ist|geht|taugt) (der|er) noch( \\w+){0,2}$',
  '^(a |i )?(czy )?(moge|powin\\w+|mam) (\\w+ )?(na niej|jej|nia) (\\w+ )?(jezdzic|uzywac|jechac)$|^(a |i )?(czy )?(ona )?(jest )?jeszcze (dobra|ok|sie nadaje)$',
  '^(y )?(puedo|debo|deberia) (\\w+ )?(seguir )?(rodar|rodando|usar|usando)(la|lo)?( con (ella|el|esa))?( \\w+)?$|^(y )?(sigue|esta) (todavia |aun )?(bien|buen[ao])$',
])
const whichDearest = anyOf([
  '^(and |so )?(which|what)( one| tire| tyre)?( of them| of those)? (costs?|was|is) (me )?(the )?(most|dearest|most expensive|priciest)( one)?$',
  '^(und )?welche[rs]?( reifen)?( davon)? (war|ist|hat) (der teuerste|am teuersten|am meisten gekostet)$',
  '^(a |i )?(ktora|jaka)( opona)?( z nich)? (byla |jest |kosztowala )?(najdrozsz[ay]|najwiecej)( kosztowala)?$',
  '^(y )?cual( de ell[oa]s)? (fue|es|costo|ha costado|me costo) (la |el )?mas( car[oa])?$',
])

const whichWorn = anyOf([
  '^(and |so )?(which|what)( ones?)? (is|are) (the )?most (worn|used)( out)?$',
  '^(und )?welche[rs]? (ist |sind )?am meisten (abgefahren|runter|verschlissen|abgenutzt)( ist| sind)?$',
  '^(a |i )?(ktor[aey]|jakie) (jest |sa )?(najbardziej|najmocniej) (zuzyt|zjechan|zjezdzon|start)[aey]$',
  '^(y )?cual(es)? (es|son|esta|estan) (la |las |los )?mas (gastad|usad|desgastad)[ao]s?$',
])

const ofTires: Topic[] = ['tire', 'tires', 'frontTire', 'rearTire', 'rainTire']

/** The prepared question about the tire that was told first. */
function verdictOn(talk: Talk, id: string): Reply {
  const { records, formatter, question } = talk
  // The question is rebuilt around this tire: category and id are replaced, and corners and scope
  // are cleared so that those of the page asked on do not carry over to it.
  const asked = { ...question, category: 'tire' as const, id, corners: [], scope: undefined }
  return {
    kind: 'advice',
    goesOn: true,
    isForNextRide: true,
    answer: () => questions.tire.still_good!.answer(records, formatter, { ...asked, text: '' }),
  }
}

/** The tires that an answer names in full or, in a list, by their marks only. */
function tiresIn({ records, told }: Talk) {
  // Backslashes are taken out of the answer before it is cut into words, so that they do not split
  // or alter a name.
  const head = (told.at(-1) ?? '').replaceAll('\\', '')
  // Cut at whatever is neither letter nor digit: "A12, B7" gives A12 and B7. Whole words are
  // compared, so a tire marked A1 is not found in A12.
  const marks = new Set(head.split(/[^\p{L}\d]+/u))
  return records.tires().filter(({ uniqueID, isArchived }) => !isArchived && marks.has(uniqueID))
}

export function moreOfTireTold(talk: Talk): Reply | undefined {
  const { records, formatter, category, question, before, earlier, told, scope } = talk
  const last = earlier.at(-1)
  const isOfTires = !!last && ofTires.some((topic) => topicsOf(last).has(topic))
  // On the page of a tire "it" is that tire, which is left to the other follow-ups. isOfTires
  // includes the check of `last`, so `last` is known to be there from here on.
  if (category === 'tire' || !isOfTires || !records.sees('tires')) return undefined
  // The patterns are anchored, so a space at either end would keep them from matching.
  const text = plain(question.text).trim()
  // The questions of wear, of the dearest and of what "they" cost look at several tires. They come
  // before the check for "which" below, which would turn them away after a plain list.
  if (whichWorn.test(text))
    return {
      kind: 'figure',
      goesOn: true,
      answer: () => longestTires(records, formatter, scope),
    }
  if (whichDearest.test(text)) {
    const nuances = new Set<Nuance>(['dearest'])
    // "Which was the dearest?" may name neither tires nor prices, so the topics are set by hand.
    // The rest of the scope, such as its dates, stays as it was.
    const ofPrice = { ...scope, said: new Set<Topic>(['tires', 'which', 'priced']), nuances }
    return {
      kind: 'figure',
      goesOn: true,
      answer: () => tireCosts(records, formatter, ofPrice),
    }
  }
  if (theyCost.test(text)) {
    // Prices are given for the tires named in the last answer, in the order of the records. If
    // none is recognised there, tireCosts answers for the scope instead.
    const priced = tiresIn(talk).map((tire) => priceOf(tire, formatter))
    const ofAll = { ...scope, said: new Set<Topic>(['tires', 'priced']) }
    return {
      kind: 'figure',
      goesOn: true,
      answer: () =>
        priced.length
          ? { head: priced.join(' '), isOfAll: true }
          : tireCosts(records, formatter, ofAll),
    }
  }
  // The first pattern that fits picks the function for the figure. All three take a tire and the
  // formatter, so the call below is the same for each.
  const facet = howFar.test(text)
    ? usageOf
    : howDear.test(text)
      ? priceOf
      : howOld.test(text)
        ? ageOf
        : undefined
  const isVerdict = !facet && stillGood.test(text)
  // "which one …?" has one answer, a list of tires has none that "it" could mean
  if ((!facet && !isVerdict) || !topicsOf(last).has('which')) return undefined
  const head = (told.at(-1) ?? '').replaceAll('\\', '')
  const ids = recordsTold(records, 'tire', formatter)(head)
  // Sorted by where the names stand in the answer, not by the order of the records: with B7 named
  // at position 0 and A12 at 20, B7 comes first and is what "it" means.
  const tires = records
    .tires()
    .filter(({ id }) => ids.includes(id))
    .toSorted((one, other) => head.indexOf(tireName(one)) - head.indexOf(tireName(other)))
  const [first] = tires
  if (!first) return undefined
  if (isVerdict) return verdictOn(talk, first.id)
  // several may have cost the same
  const isOfPrice = nuancesIn(before.at(-1) ?? '').has('dearest')
  // After a question for the dearest, all the tires told are priced, since a tie names more than
  // one; otherwise just the first is described. The verdict has returned by now, so facet is set.
  // An empty text gives no reply.
  const answer = (isOfPrice ? tires : [first]).map((tire) => facet?.(tire, formatter)).join(' ')
  return answer
    ? { kind: 'figure', goesOn: true, answer: () => ({ head: answer, isOfAll: true }) }
    : undefined
}
