/** "Did my times drop off at the end?", "tires or me?": no record tells, but a later ride on the same tires may. */

import type { Session } from '@/contract/sessions'
import type { Texts } from '../../lib/language'
import { equipmentOf } from '../answers/equipment'
import { ridesOfDay } from '../answers/partOfDay'
import { isForTeam } from '../answers/rides'
import { byPace, isTimed, readLaps } from '../answers/sessionFigures'
import { anyOf } from '../questions/askingHow'
import { topicsOf } from '../questions/parsedQuestion'
import type { Topic } from '../questions/topics'
import type { Talk } from '../talk'
import type { Comparison } from './comparisonAsked'

const texts = {
  unknown: {
    en: 'Your records can’t tell that for sure.',
    pl: 'Na pewno zapisy tego nie powiedzą.',
    de: 'Das lässt sich aus deinen Aufzeichnungen nicht sicher sagen.',
    es: 'Tus registros no lo dicen con certeza.',
  },
  hardlyTires: {
    en: 'On the same tires you still rode {lap} at {hour}, so they were hardly finished.',
    pl: 'Na tych samych oponach o {hour} było jeszcze {lap}, więc raczej nie były skończone.',
    de: 'Auf denselben Reifen bist du um {hour} noch {lap} gefahren, am Ende waren sie also kaum.',
    es: 'Con los mismos neumáticos aún rodaste en {lap} a las {hour}, así que difícilmente estaban acabados.',
  },
} satisfies Record<string, Texts>

/**
 * `gainFromTires` picks one of the first two as its head: `notOnly` if the rider has gained time
 * on the same tires, else `maybe`. `others` goes below either of them.
 */
const ofGain = {
  notOnly: {
    en: 'Not only the tires: on the same ones ({tires}) you rode {past} on {earlier}, and {lap} on {day}.',
    pl: 'Nie tylko opony: na tych samych ({tires}) było {past} ({earlier}), a potem {lap} ({day}).',
    de: 'Nicht nur die Reifen: Auf denselben ({tires}) bist du am {earlier} {past} gefahren, am {day} {lap}.',
    es: 'No solo los neumáticos: con los mismos ({tires}) hiciste {past} el {earlier} y {lap} el {day}.',
  },
  maybe: {
    en: 'It may be the tires: with {tires} you were {gap} quicker than ever on others, and there is no earlier day on them to compare with.',
    pl: 'To mogą być opony: na {tires} było o {gap} szybciej niż kiedykolwiek na innych, a wcześniejszego dnia na nich nie ma.',
    de: 'Es können die Reifen sein: Mit {tires} warst du {gap} schneller als je auf anderen, und einen früheren Tag darauf gibt es nicht.',
    es: 'Puede que sean los neumáticos: con {tires} fuiste {gap} más rápido que nunca con otros, y no hay un día anterior con ellos.',
  },
  others: {
    en: 'Best on others: {lap} ({day}, {tires})',
    pl: 'Najlepiej na innych: {lap} ({day}, {tires})',
    de: 'Am besten auf anderen: {lap} ({day}, {tires})',
    es: 'Lo mejor con otros: {lap} ({day}, {tires})',
  },
} satisfies Record<string, Texts>

/**
 * The words for tires with an optional article, as they stand in a bare "the tires or me?". The
 * parentheses around the alternatives matter, because the strings are put into longer patterns
 * below.
 */
const tires = {
  en: '(the |my )?(tires?|tyres?|rubber)',
  de: '(die |der )?(reifen|gummis?)',
  pl: '(to )?(opon\\w*|gum\\w*)',
  es: '(l[ao]s? )?(neumaticos?|gomas?|ruedas?)',
}
/**
 * Matches a whole message that asks nothing else, in either order. Such a message doesn't say what
 * came from the tires or the rider, so `tiresOrMe` takes that from the message before it.
 */
const tiresOrRider = anyOf([
  `^(was (it|that) |is (it|that) )?(${tires.en} or (is it |was it )?(just )?(me|myself)|me or ${tires.en})$`,
  `^(lags? (es )?an |waren? (es |das )?)?(de[nm] )?(${tires.de} oder (an )?(ich|i|mir)|(ich|i|mir) oder (an )?(de[nm] )?${tires.de})$`,
  `^(przez )?(${tires.pl} czy (to )?(przeze )?(ja|mnie)|(ja|mnie) czy ${tires.pl})$`,
  `^(fueron |son |es )?(${tires.es} o (soy |fui )?yo|yo o ${tires.es})$`,
])
/**
 * Topics that show that the talk is of lost pace. `gainFromTires` leaves out "faster" when it uses
 * the list, since being faster is what it explains itself.
 */
const ofFading: Topic[] = ['fading', 'end', 'slow', 'lose', 'worst', 'faster']

/** Whether a later ride on the same tires was still quick; nothing but the rider's own page tells which session is meant. */
function fadedBy({ records, formatter, category, scope }: Talk) {
  // The session comes from the scope's related records. Without one there is no ride to compare
  // with, and no answer.
  const own = records.sessions().find(({ id }) => id === scope.related.session)
  if (category !== 'session' || !own) return undefined
  // The bar is the session's average lap, not its best one: with an average of 2:08.0, a later
  // 2:07.4 shows that the tires still had pace. If no laps can be read the bar is 0, which no lap
  // time beats, so no later ride is told.
  const best = readLaps(records.lapsOf(own.id))?.average ?? 0
  // A later ride must have both tires in common with this one. The rear one must also be recorded,
  // or two rides without any tires noted would pass for rides on the same ones. `findLast` takes
  // the last match in the order of the day's rides.
  const later = ridesOfDay(records.rides(), own)
    .filter(isTimed)
    .findLast(
      ({ date, rearTireId, frontTireId, bestLapTime }) =>
        date > own.date &&
        !!rearTireId &&
        rearTireId === own.rearTireId &&
        frontTireId === own.frontTireId &&
        bestLapTime < best,
    )
  const { say, lap } = formatter
  // Stays undefined if no later ride qualifies.
  const since =
    later &&
    say(texts.hardlyTires, {
      lap: lap(later.bestLapTime),
      hour: records.clocks().timeOf(later),
    })
  // The doubt is told in any case, as a quick later ride speaks for the tires but proves nothing
  // about the rider. `filter(Boolean)` drops the second sentence when there is none.
  return () => ({ head: [say(texts.unknown), since].filter(Boolean).join(' ') })
}

export const tiresOrMe: Comparison = {
  // Tests the short message alone; whether it fits the talk is settled in `answerTo`.
  isMeant: (text) => tiresOrRider.test(text),
  isFollowUp: true,
  answerTo(talk) {
    // Needs an earlier message. If that one wasn't about lost pace, the follow-up is left to
    // others, since "tires or me?" may then ask about a gain.
    const last = topicsOf(talk.earlier.at(-1)!)
    return ofFading.some((topic) => last.has(topic)) ? fadedBy(talk) : undefined
  },
}

/**
 * Wider than `tires` above, with compounds and slang such as "softs" and "schlappen", and without
 * articles, because the patterns that use it allow for a few words in between.
 */
const rubber = {
  en: '(tires?|tyres?|rubber|softs?)',
  de: '(reifen|gummis?|softs?|pneus?|schlappen)',
  pl: '(opon\\w*|gum\\w*)',
  es: '(neumaticos?|gomas?|ruedas?|llantas?|blandas)',
}
const rider = {
  en: '(me|myself|mine|my (own )?(riding|hands|talent|skills?)|(i (just )?(ride|got|am|m)|am i) (\\w+ )?(better|quicker|faster))',
  de: '(ich|mir|mich|meins|mein\\w* (\\w+ )?(konnen|fahren|hande|talent|fahrstil|verdienst)|fahrer(in)?)',
  pl: '(ja|mnie|moj\\w*( (jazd\\w*|zaslug\\w*|umiejetnosc\\w*|rek\\w*|talent))?|jezdze (\\w+ )?(lepiej|szybciej))',
  es: '(yo|mi[oa]?|mis? (\\w+ )?(manos?|talento|pilotaje|merito|conduccion)|(voy|ruedo|piloto) (\\w+ )?(mejor|mas rapid[oa]))',
}
/** "Was that the new tires or me?", "he says it's the tires and not my hands" */
const gainBy = anyOf([
  `${rubber.en} (\\w+ ){0,4}(or|not) (\\w+ ){0,3}${rider.en}|${rider.en} (\\w+ ){0,2}(or|not) (\\w+ ){0,3}${rubber.en}`,
  `${rubber.de} (\\w+ ){0,4}(oder|nicht) (\\w+ ){0,3}${rider.de}|${rider.de} (\\w+ ){0,2}(oder|nicht) (\\w+ ){0,3}${rubber.de}`,
  `${rubber.pl} (\\w+ ){0,4}(czy|nie) (\\w+ ){0,3}${rider.pl}|${rider.pl} (\\w+ ){0,2}(czy|nie) (\\w+ ){0,3}${rubber.pl}`,
  `${rubber.es} (\\w+ ){0,4}(o|no) (\\w+ ){0,3}${rider.es}|${rider.es} (\\w+ ){0,2}(o|no) (\\w+ ){0,3}${rubber.es}`,
])

/** "Am I quicker than when I started here, or is it the tires?" */
const quickerOr = anyOf([
  `am i (\\w+ )?(quicker|faster|better) (\\w+ ){0,12}or (is it|just|its) (\\w+ ){0,3}${rubber.en}`,
  `bin ich (\\w+ ){0,2}(schneller|besser) (\\w+ ){0,12}oder (sinds?|liegts?) (\\w+ ){0,4}${rubber.de}`,
  `(jestem|jezdze) (\\w+ ){0,2}(szybci?ej|szybsz\\w+|lepi?ej) (\\w+ ){0,12}czy to (\\w+ ){0,3}${rubber.pl}`,
  `(soy|voy) (\\w+ )?(mas rapid[oa]|mejor) (\\w+ ){0,12}o (son|es) (\\w+ ){0,3}${rubber.es}`,
])
/** "2:07.4 in June, 2:06.9 today: is it the tires?" */
const onlyRubber = anyOf([
  `(is it|was it|down to|because of) (\\w+ ){0,3}${rubber.en}`,
  `(liegt|lag|liegts|lags) (\\w+ ){0,2}(an|am) (\\w+ ){0,2}${rubber.de}`,
  `(to )?(przez|zasluga|kwestia|dzieki) (\\w+ )?${rubber.pl}`,
  `(es|fue|son|era) (por )?(\\w+ )?${rubber.es}`,
])
/** "Quicker on softs or on mediums?" asks for one of the two. */
const compounds =
  /\b(soft|medium|hard|weich|mittel|mittl|hart|miek|sredni|tward|bland|medi|dur)\w* (\w+ )?(or|oder|czy|o) (\w+ ){0,2}(soft|medium|hard|weich|mittel|mittl|hart|miek|sredni|tward|bland|medi|dur)/

/** "I fly on the softs. Is it them or me?" */
const themOrMe = anyOf([
  `${rubber.en}\\b.*\\b(them|they|it|those) or (is it |am )?(me|i)`,
  `${rubber.de}\\b.*\\b(die|sie|denen|das) oder (an )?(ich|i|mir)`,
  `${rubber.pl}\\b.*\\b(one|ich|nich|to) czy (\\w+ )?(ja|mnie)`,
  `${rubber.es}\\b.*\\b(ellas|eso|esas) o (soy )?yo`,
])

/** Whether a message asks if something came from the tires or from the rider. */
export const namesTiresOrRider = (text: string) => [gainBy, themOrMe].some((way) => way.test(text))

/**
 * Takes a ride and gives back the test for others. Both ends must match, so a new front with the
 * old rear counts as other tires. Two missing ids would be equal too, which is why `gainFromTires`
 * keeps just rides with a rear tire recorded.
 */
const onSame = (ride: Session) => (other: Session) =>
  other.rearTireId === ride.rearTireId && other.frontTireId === ride.frontTireId

/** Whether a best time came from the tires: an earlier day on the same ones tells, or the best on others. */
export const gainFromTires: Comparison = {
  // One of the four ways is enough, but "quicker on softs or on mediums?" is kept out, as it asks
  // to choose between compounds and not for the cause of a gain.
  isMeant: (text) =>
    [gainBy, themOrMe, quickerOr, onlyRubber].some((way) => way.test(text)) &&
    !compounds.test(text),
  tellsSeveral: true,
  answerTo({ records, formatter, category, scope }, text) {
    const { said, place, past, times } = scope
    const isOfFading =
      category === 'session' && ofFading.some((one) => one !== 'faster' && said.has(one))
    // by itself, "is it the tires?" may ask for the reason of anything
    const isOpen = ![gainBy, themOrMe, quickerOr].some((way) => way.test(text))
    // An open question counts only with exactly two lap times beside it, which show that it is
    // about a gain: "2:07.4 in June, 2:06.9 today: is it the tires?". Without them, or in talk of
    // training or of a session that faded, nothing is answered here.
    if (category === 'training' || isOfFading || (isOpen && times.length !== 2)) return undefined
    // The track that the question names, or else that of the first session in the records.
    const track = place?.id ?? records.sessions()[0]?.trackId
    // Everything below counts on the order of `byPace`, with the quickest ride first: the first
    // match of a search is then also the best one. Wet rides are left out, as their times say
    // little about a gain in the dry, and so are those for a team.
    const there = byPace(
      records.rides().filter((one) => one.rearTireId && !one.isWet && !isForTeam(one)),
    ).filter(({ trackId }) => trackId === track)
    // A named period, with its first and last day included, limits the ride to be explained.
    // `there` itself stays whole, so that the ride can be compared with days before the period.
    const [best] = past ? there.filter(({ day }) => day >= past.from && day <= past.to) : there
    if (!best) return undefined
    // Strictly earlier days: another session of the same day is no earlier day to compare with.
    const earlier = there.filter((one) => one.trackId === best.trackId && one.day < best.day)
    // The first day on these tires, not the quickest one, since it shows the pace before the rider
    // got used to them.
    const first = earlier
      .filter(onSame(best))
      .toSorted((one, other) => one.date.localeCompare(other.date))[0]
    // Quickest earlier ride on any other tires, thanks to the order of `there`.
    const other = earlier.find((one) => !onSame(best)(one))
    const { say, lap, day, seconds, list } = formatter
    const nameOf = (ride: Session) => list(equipmentOf(records, ride).tires)
    // With 2:07.4 on the first day and 2:06.9 now on the same tires, half a second came without a
    // change of tires.
    const isSlowerThen = !!first && first.bestLapTime > best.bestLapTime
    // Can be false when a period was named, as an older ride on other tires may have been quicker
    // than the best of that period.
    const isQuickest = !!other && other.bestLapTime > best.bestLapTime
    // Without a gain on the same tires or over the others, there is nothing to put down to either.
    if (!isSlowerThen && !isQuickest) return undefined
    // A gain on the same tires goes first, being the stronger sign. The second branch is reached
    // just when `isQuickest` holds, so `other` is there and the `?? 0` merely satisfies the type:
    // 2:07.4 on others against 2:06.9 gives a gap of 0.5 seconds.
    const head = isSlowerThen
      ? say(ofGain.notOnly, {
          tires: nameOf(best),
          past: lap(first.bestLapTime),
          earlier: day(first.day),
          lap: lap(best.bestLapTime),
          day: day(best.day),
        })
      : say(ofGain.maybe, {
          tires: nameOf(best),
          gap: seconds((other?.bestLapTime ?? 0) - best.bestLapTime),
        })
    // Told below both heads; undefined if no earlier ride on other tires exists.
    const onOthers =
      other &&
      say(ofGain.others, {
        lap: lap(other.bestLapTime),
        day: day(other.day),
        tires: nameOf(other),
      })
    return () => ({ head, facts: [onOthers], isOfAll: true })
  },
}

/**
 * Needs a number after "from", "after" or "since", with up to five words before the decline: "from
 * lap 5 on it went backwards" has three.
 */
const wentBackwards = anyOf([
  '(from|after|since) (lap )?\\d+ (\\w+ ){0,5}(backwards|slower|worse|off|down|downhill)',
  '(ab|nach|seit) (der )?(runde )?\\d+ (\\w+ ){0,5}(ruckwarts|langsamer|schlechter|bergab|nimmer|nicht mehr)',
  '(od|po) (okrazeni\\w+ |kolk\\w+ )?\\d+ (\\w+ ){0,5}(gorzej|wolniej|w dol|do tylu)',
  '(desde|a partir de|tras) (la )?(vuelta )?\\d+ (\\w+ ){0,5}(peor|atras|abajo|mas lent[oa])',
])

/** "From lap 5 on it went backwards. Was that the tires or me?" */
export const fadedByTires: Comparison = {
  tellsSeveral: true,
  // This message tells of the fading itself, so unlike `tiresOrMe` it needs no earlier message and
  // goes straight to `fadedBy`.
  isMeant: (text) => wentBackwards.test(text) && (gainBy.test(text) || themOrMe.test(text)),
  answerTo: fadedBy,
}
