/** Follow-ups that mean other laps of the session just told: the slowest of the clean ones, or the one before the best. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { evenness } from '../answers/averageLaps'
import { lapTexts } from '../answers/lapTexts'
import { isForTeam } from '../answers/rides'
import { mean, readLaps } from '../answers/sessionFigures'
import { sessionName, sessionsWithLaps } from '../answers/singleLaps'
import { anyOf } from '../questions/askingHow'
import { topicsOf } from '../questions/parsedQuestion'
import { withoutPitLaps } from '../questions/pitLaps'
import { askedBefore } from '../questions/toldBefore'
import { nuancesIn, type Topic } from '../questions/topics'
import type { Comparison } from './comparisonAsked'

/**
 * Answers questions about laps next to the one just told, and about how a session went on after
 * its best lap. Two follow-ups find their session through the scope of the earlier talk and then
 * pick a lap from it: the slowest clean one, or the one just before the best. The other two stand
 * alone: one joins the best lap of the open session with how its pace held, the other averages
 * what lap 1 loses over the sessions at a track. The laps come from the records, not from the told
 * text.
 */
const texts = {
  slowest: {
    en: '{where}: the slowest of the {clean} clean laps was {lap} (lap {number}).',
    pl: '{where}: najwolniejsze z czystych okrążeń ({clean}) to {lap} (nr {number}).',
    de: '{where}: Die langsamste der {clean} sauberen Runden war {lap} (Runde {number}).',
    es: '{where}: la más lenta de las {clean} vueltas limpias fue {lap} (la {number}).',
  },
  before: {
    en: '{gap} quicker than lap {number} right before it ({lap}).',
    pl: 'O {gap} szybciej niż okrążenie nr {number}, tuż przed nim ({lap}).',
    de: '{gap} schneller als Runde {number} direkt davor ({lap}).',
    es: '{gap} más rápida que la vuelta {number}, justo antes ({lap}).',
  },
  firstLap: {
    en: '{track}: {gap} on average, lap 1 against the best lap of the same session ({count:session}).',
    pl: '{track}: średnio {gap}, pierwsze okrążenie wobec najlepszego w tej samej sesji (sesje: {count}).',
    de: '{track}: im Schnitt {gap}, Runde 1 gegen die beste Runde derselben Session ({count:session}).',
    es: '{track}: {gap} de media, la vuelta 1 frente a la mejor de la misma tanda ({count:session}).',
  },
  pitLane: {
    en: 'It leads out of the pit lane, so a part of that is lost by anybody',
    pl: 'Prowadzi z alei serwisowej, więc część z tego traci każdy',
    de: 'Sie führt aus der Boxengasse, einen Teil davon verliert also jeder',
    es: 'Sale del pit lane, así que una parte la pierde cualquiera',
  },
} satisfies Record<string, Texts>

/**
 * Needs a group to choose from, such as "of them" or "of the clean ones"; a plain "slowest lap"
 * doesn't match.
 */
const slowestOfThem = anyOf([
  '(slowest|worst) (one |lap )?(of|out of|among) (them|those|these|the (clean|flying|rest|others))',
  '(langsamste|schlechteste)\\w* (runde )?(davon|von (denen|diesen|ihnen|den))',
  '(najwolniejsz|najgorsz)\\w+ (okrazenie |kolko )?(z|sposrod) (nich|tych|czystych|latanych|pozostalych)',
  '(mas lenta|peor) de (ellas|esas|estas|las (limpias|demas|otras))',
])

export const slowestOfClean: Comparison = {
  isMeant: (text) => slowestOfThem.test(text),
  isFollowUp: true,
  answerTo(talk) {
    const { records, formatter, earlier, before } = talk
    // Clean laps count as the subject if the earlier question had that topic or asked to leave out
    // pit laps. Both lookups assume an earlier message exists, which holds only as long as this
    // stays a follow-up.
    const isOfClean =
      topicsOf(earlier.at(-1)!).has('clean') || withoutPitLaps(plain(before.at(-1)!))
    const told = isOfClean ? askedBefore(talk, before) : undefined
    // If the earlier scope covers several sessions, the first one returned is used.
    const [found] = told ? sessionsWithLaps(records, told.scope) : []
    const read = found && readLaps(found.laps)
    // A lap exactly at slowFrom still counts as clean. If readLaps gives nothing for these laps,
    // clean stays undefined and there is no answer.
    const clean = read && found.laps.filter(({ time }) => time <= read.slowFrom)
    // toSorted leaves the laps of the session in their own order. Of two equally slow laps, the
    // earlier in the list is named.
    const slowest = clean?.toSorted((one, other) => other.time - one.time)[0]
    return found && clean && slowest
      ? () => ({
          head: formatter.say(texts.slowest, {
            where: sessionName(records, found.session, formatter),
            clean: clean.length,
            lap: formatter.lap(slowest.time),
            number: slowest.lapNumber,
          }),
        })
      : undefined
  },
}

/**
 * Each pattern ends with $, so the lap before has to be the last thing asked; "than the one before
 * lunch" doesn't match.
 */
const thanBefore = anyOf([
  'than (the )?(one|lap) (right |just )?before( (it|that))?$',
  '(als|wie) (die|die runde) (direkt )?(davor|vorher)$',
  '(niz|od) (to |okrazeni\\w+ |kolk\\w+ )?(przed nim|poprzednie\\w*)$',
  'que la (vuelta )?(de antes|anterior)$',
])

/** "Which lap was my best?", "and how much quicker than the one before it?" */
export const lapBeforeBest: Comparison = {
  isMeant: (text) => thanBefore.test(text),
  isFollowUp: true,
  answerTo(talk) {
    const { records, formatter, before } = talk
    // "The one before it" has a clear meaning only after a question about which lap it was, so
    // other earlier questions end here.
    const isOfLap = nuancesIn(plain(before.at(-1) ?? '')).has('whichLap')
    const told = isOfLap ? askedBefore(talk, before) : undefined
    const [found] = told ? sessionsWithLaps(records, told.scope) : []
    // Sorted from quick to slow on a copy; when two laps tie, the first in the list is the best.
    const [best] = found?.laps.toSorted((one, other) => one.time - other.time) ?? []
    // Looked up by lap number rather than by position, so a missing lap isn't replaced by an
    // earlier one. A best lap with number 1 looks for lap 0, and without such a lap there is no
    // answer.
    const last = found?.laps.find(({ lapNumber }) => lapNumber === (best?.lapNumber ?? 0) - 1)
    return found && best && last
      ? () => ({
          head: formatter.say(texts.before, {
            gap: formatter.seconds(last.time - best.time),
            number: last.lapNumber,
            lap: formatter.lap(last.time),
          }),
          facts: [
            formatter.say(lapTexts.toBest, {
              lap: formatter.lap(best.time),
              number: best.lapNumber,
            }),
          ],
        })
      : undefined
  },
}

const ofLap = anyOf(['lap|time', 'runde|zeit', 'okrazeni\\w+|kol\\w+|czas', 'vuelta|tiempo'])
const bestOne = anyOf([
  '(best|quickest|fastest)',
  '(beste|schnellste|bestzeit)\\w*',
  '(najlepsz|najszybsz)\\w+',
  '(mejor|mas rapida|buena)',
])
/** "… and did I hold it after that, or drop off?" */
const afterIt = anyOf([
  '(after (that|it)|then|afterwards|from there|since) .*(hold|held|keep|kept|drop\\w*|fad\\w+|slow\\w*|worse|fall|fell|die|died)|(hold|held|keep|kept|drop\\w*|fad\\w+|slow\\w*|worse|fall|fell) .*(after (that|it)|then|afterwards|from there)',
  '(danach|dann|nachher|hinterher) .*(gehalten|halten|langsam\\w*|schlecht\\w*|eingebrochen|abgefallen|nachgelassen|bergab)|(gehalten|langsamer|schlechter|eingebrochen|nachgelassen|bergab) (danach|dann)',
  '(potem|pozniej|po (tym|nim)) .*(gorzej|wolniej|gorsz\\w+|woln\\w+|utrzym\\w+|spad\\w+|sia(dl|da)\\w*)',
  '(despues|luego|a partir de ahi|desde ahi) .*(pinch\\w+|aguant\\w+|mantuv\\w+|baj\\w+|cai\\w*|peor|lent[oa]|afloj\\w+|desinfl\\w+)',
])

/** "On which lap was I quickest, and why was it only worse after that?" */
export const bestThenPace: Comparison = {
  tellsSeveral: true,
  // The three tests together tell this from a plain question about the best lap, which has no part
  // about what came after it.
  isMeant: (text) => bestOne.test(text) && afterIt.test(text) && ofLap.test(text),
  answerTo({ records, formatter, category, question, scope }) {
    // The page id must be that of a session; the scope isn't used to find another one.
    const session = records.sessions().find(({ id }) => id === question.id)
    const laps = session ? records.lapsOf(session.id) : []
    const read = readLaps(laps)
    if (category !== 'session' || !session || !read) return undefined
    const { say, lap } = formatter
    const best = lap(read.best.time)
    const told = say(lapTexts.onLap, {
      lap: best,
      where: sessionName(records, session, formatter),
      number: read.best.lapNumber,
      laps: laps.length,
    })
    // "Why" is carried over by hand, because the topics of the question are replaced below.
    const why = scope.said.has('why') ? (['why'] as const) : []
    // Narrowed to this session, with the topics set to how the pace faded and ended, so that
    // evenness answers the second half of the question instead of the whole of it.
    const ofPage = {
      ...scope,
      sessions: [session],
      said: new Set<Topic>(['fading', 'end', ...why]),
    }
    return async () => {
      const pace = await evenness(records, formatter, ofPage)
      // If the pace text already contains the formatted best lap, it stands alone; otherwise the
      // sentence about the best lap goes in front. The check compares text, so both must come from
      // the same formatter.
      return pace.head.includes(best) ? pace : { ...pace, head: `${told} ${pace.head}` }
    }
  },
}

/**
 * Covers an "out lap" too, in line with the fact below that lap 1 leads out of the pit lane.
 */
const firstLap = anyOf([
  '(first|opening|out) ?laps?|lap (1|one)',
  '(erste[nr]?|1) runden?|runde (1|eins)',
  'pierwsz\\w+ (okrazeni\\w+|kol\\w+)',
  '(primera|1a?) vuelta|vuelta (1|uno)',
])
const onAverage = anyOf([
  'on average|average|avg|usually|typically',
  'im schnitt|durchschnittlich|im mittel|normalerweise',
  'srednio|przecietnie|zwykle',
  'de media|en promedio|de promedio|normalmente',
])
/**
 * Without a word for losing time, a question about the usual first lap could just as well ask for
 * its lap time.
 */
const lost = anyOf([
  'los(e|ing|t)|giv(e|ing) away|slower|cost\\w*',
  'verlier\\w*|verschenk\\w*|langsamer|kostet|liegen',
  'trac\\w+|oddaj\\w+|wolniej\\w*|koszt\\w+',
  'pierdo|regalo|mas lent[oa]|cuesta',
])

/** "How much do I give away on the first lap, on average?" is about all sessions. */
export const firstLapUsually: Comparison = {
  tellsSeveral: true,
  // The order of the words doesn't matter, since each pattern is tested on the whole text.
  isMeant: (text) => [firstLap, onAverage, lost].every((way) => way.test(text)),
  answerTo({ records, formatter, category, scope }) {
    const place = scope.place ?? scope.home
    // One gap a session, with rides for a team left out. Sessions that give no gap return an empty
    // array, which flatMap removes, so they don't pull the average down.
    const gaps = records
      .sessions()
      .filter((one) => one.trackId === place?.id && !isForTeam(one))
      .flatMap(({ id }) => {
        const laps = records.lapsOf(id)
        const read = readLaps(laps)
        // Lists that don't start with lap 1 are skipped, because their first entry isn't the lap
        // out of the pits. A lap 1 of 1:58.000 and a best of 1:45.000 give 13000 ms; with 11000 ms
        // from another session the mean is 12 s.
        return read && laps[0]?.lapNumber === 1 ? laps[0].time - read.best.time : []
      })
    // The average runs over the whole history at the track, so a question that names a time gets
    // no answer here. The check for gaps also keeps mean from being given an empty list.
    if (category === 'training' || !place || !gaps.length || scope.times.length) return undefined
    const { say, seconds } = formatter
    // The count is the number of sessions that gave a gap, which can be lower than the number
    // ridden there.
    return () => ({
      head: say(texts.firstLap, {
        track: place.name,
        gap: seconds(mean(gaps)),
        count: gaps.length,
      }),
      facts: [say(texts.pitLane)],
      isOfAll: true,
    })
  },
}
