/** "Which gearing is on, and was it the same at Brno in July?": what the motorcycle has now beside what it had then. */

import type { Session } from '@/contract/sessions'
import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import { anyOf } from '../questions/askingHow'
import { dateRangeText, type Scope } from '../questions/scope'
import type { Topic } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import type { Formatter } from '../formatter'
import { equipmentOf } from './equipment'
import type { FigureAnswering } from './figureAnswers'

/**
 * The first four set the present against an earlier place or time and serve sameThen; the next
 * three set two days side by side and serve sameOnOtherDay. `teeth` is no answer but the wording
 * that named() puts into their slots.
 */
const texts = {
  same: {
    en: 'Yes, the same: {now}, now as then ({where}).',
    pl: 'Tak, to samo: {now}, teraz i wtedy ({where}).',
    de: 'Ja, gleich: {now}, jetzt und damals ({where}).',
    es: 'Sí, lo mismo: {now}, ahora y entonces ({where}).',
  },
  partly: {
    en: 'Partly. Now {now}; then {before} ({where}).',
    pl: 'Częściowo. Teraz {now}; wtedy {before} ({where}).',
    de: 'Teilweise. Jetzt {now}; damals {before} ({where}).',
    es: 'En parte. Ahora {now}; entonces {before} ({where}).',
  },
  other: {
    en: 'No. Now {now}; then {before} ({where}).',
    pl: 'Nie. Teraz {now}; wtedy {before} ({where}).',
    de: 'Nein. Jetzt {now}; damals {before} ({where}).',
    es: 'No. Ahora {now}; entonces {before} ({where}).',
  },
  unknown: {
    en: 'Now {now}. What it was then is not recorded ({where}).',
    pl: 'Teraz {now}. Nie zapisano, co było wtedy ({where}).',
    de: 'Jetzt {now}. Was es damals war, ist nicht eingetragen ({where}).',
    es: 'Ahora {now}. No está anotado qué llevaba entonces ({where}).',
  },
  sameDays: {
    en: 'Yes, the same: {now}, on {day} as on {other}.',
    pl: 'Tak, to samo: {now}, {day} i {other}.',
    de: 'Ja, gleich: {now}, am {day} wie am {other}.',
    es: 'Sí, lo mismo: {now}, el {day} y el {other}.',
  },
  otherDays: {
    en: 'No. On {day} {now}; on {other} {before}.',
    pl: 'Nie. {day}: {now}; {other}: {before}.',
    de: 'Nein. Am {day} {now}; am {other} {before}.',
    es: 'No. El {day}, {now}; el {other}, {before}.',
  },
  notBoth: {
    en: 'That is not recorded for both days ({day}, {other}).',
    pl: 'Nie zapisano tego dla obu dni ({day}, {other}).',
    de: 'Das ist nicht für beide Tage eingetragen ({day}, {other}).',
    es: 'Eso no está anotado para los dos días ({day}, {other}).',
  },
  teeth: {
    en: '{teeth} teeth, front/rear',
    pl: 'zębatki {teeth}, przód/tył',
    de: '{teeth} Zähne, vorne/hinten',
    es: '{teeth} dientes, delante/detrás',
  },
} satisfies Record<string, Texts>

/**
 * Takes a past verb with "same" a few words later, as in "was it the same at Brno", or a short
 * follow-up that starts with "the same as". Present-tense verbs aren't listed.
 */
const wasSame = anyOf([
  '(was|were|did|had) (\\w+ ){0,8}same|^(and )?(the )?same( ones?)? as',
  '(war|wars|waren|hatte|hab|bin) (\\w+ ){0,8}(gleiche?[nrs]?|selbe[nr]?|(der|die|das|den)selben?)|^(und )?(die|der|das) (gleichen?|selben?) wie',
  '(byl[aoy]?|mial\\w*|jezdzil\\w*) (\\w+ ){0,6}t\\w+ sam\\w*|^(a )?t\\w+ sam\\w* co',
  '(era|eran|fue|fueron|lleve|llevaba|use|tenia) (\\w+ ){0,6}(mism[oa]s?|igual(es)?)|^(y )?(el|la|los|las) mism[oa]s? que',
])

type Kind = 'gearing' | 'tires' | 'setup'

/**
 * The order matters: sameThenAsked takes the first kind that fits, so a message on both gearing
 * and setup is about the gearing.
 */
const kinds: Record<Kind, Topic[]> = {
  gearing: ['gearing', 'sprocket'],
  tires: ['tire', 'tires', 'frontTire', 'rearTire'],
  setup: ['setup', 'setups'],
}

/** What a question about another day asks to be the same; `before` is what the conversation was about. */
export function sameThenAsked(
  { said, past, place }: Scope,
  text: string,
  before: ReadonlySet<Topic>,
): Kind | undefined {
  // Without a time or a place there is no "then" to compare with.
  if (!(past ?? place) || !wasSame.test(text)) return undefined
  // The message's own topics go first; those of the conversation only help out when it names no
  // kind, as in "and was it the same in July?"
  return [said, before]
    .map((topics) =>
      (Object.keys(kinds) as Kind[]).find((kind) => kinds[kind].some((one) => topics.has(one))),
    ) // it has no other keys
    .find(Boolean)
}

/**
 * Gives one text per ride, so that callers can compare two rides with ===. An empty one means that
 * nothing is recorded. Gearing comes from the setup sheet of the ride, front before rear: 15 and
 * 42 teeth become "15/42".
 */
function hadOn(records: RiderRecords, kind: Kind, ride: Session, { list }: Formatter) {
  const { setup = '', tires } = equipmentOf(records, ride)
  if (kind === 'setup') return setup
  if (kind === 'tires') return list(tires)
  const sheet = records.setups().find(({ id }) => id === ride.setupId)
  return sheet ? `${sheet.sprocketFront}/${sheet.sprocketRear}` : ''
}

/**
 * A value for tires is already a list made by hadOn, so the semicolon keeps one ride's tires apart
 * from the next one's.
 */
const named = (kind: Kind, values: string[], { say, list }: Formatter) =>
  kind === 'gearing'
    ? say(texts.teeth, { teeth: list(values) })
    : kind === 'tires'
      ? values.join('; ')
      : list(values)

/** "Did I have the same tires on as today?", asked of a ride or an event, sets it beside the latest ride of that day. */
export function sameOnOtherDay(
  records: RiderRecords,
  formatter: Formatter,
  { category, id, past }: Scope,
  kind: Kind,
): Answer | undefined {
  const { say, day } = formatter
  const rides = records.rides()
  // For an event, this is the first of its rides in the order of rides().
  const own = rides.find((ride) => (category === 'event' ? ride.eventId : ride.id) === id)
  const hadThen = (ride: Session) => hadOn(records, kind, ride, formatter)
  // Here `day` is the date of the ride and hides the formatter's function of that name. Without a
  // past time nothing passes, and the function ends with undefined.
  const ofDay = rides.filter(({ day }) => past && day >= past.from && day <= past.to)
  // of a race for the team, no equipment is recorded
  const other = ofDay.find(hadThen) ?? ofDay[0]
  // Two rides of one day would make a comparison of the day with itself.
  if (!own || !other || own.day === other.day) return undefined
  const [now, before] = [own, other].map(hadThen)
  // The check for missing values must come first: two empty texts are equal and would otherwise be
  // told as "the same".
  const text = !now || !before ? texts.notBoth : now === before ? texts.sameDays : texts.otherDays
  return {
    head: say(text, {
      now: named(kind, [now ?? ''], formatter),
      before: named(kind, [before ?? ''], formatter),
      day: day(own.day),
      other: day(other.day),
    }),
    isOfAll: true,
  }
}

/**
 * Takes the kind first, so that the result has the shape of any other figure answer.
 */
export const sameThen =
  (kind: Kind): FigureAnswering =>
  (records, formatter, { related, place, past }) => {
    const { say } = formatter
    // What another motorcycle had on says nothing about this one.
    const rides = records.rides().filter((ride) => ride.motorcycleId === related.motorcycle)
    // Drops rides with nothing recorded, and repeats, while the order of the rides is kept.
    const hadIn = (some: Session[]) => [
      ...new Set(some.map((ride) => hadOn(records, kind, ride, formatter)).filter(Boolean)),
    ]
    // The first recorded value, which needn't be that of the first ride. It stands for the present
    // only as long as rides() gives the latest ride first.
    const [now = ''] = hadIn(rides)
    // A place or a time that wasn't named restricts nothing: with a place alone, every ride there
    // counts, even the latest.
    const before = hadIn(
      rides.filter(
        ({ trackId, day }) =>
          (!place || trackId === place.id) && (!past || (day >= past.from && day <= past.to)),
      ),
    )
    // With 15/42 on now, an earlier 15/42 alone is the same, 15/42 and 16/42 is partly, and 16/42
    // alone is other. Both sides come from the same rides, so if nothing is known of now, `before`
    // is empty too and the first case catches it.
    const text = !before.length
      ? texts.unknown
      : !before.includes(now)
        ? texts.other
        : before.length > 1
          ? texts.partly
          : texts.same
    return {
      head: say(text, {
        now: named(kind, [now], formatter),
        before: named(kind, before, formatter),
        where: [place?.name, past && dateRangeText(past, formatter)].filter(Boolean).join(', '),
      }),
      isOfAll: true,
    }
  }
