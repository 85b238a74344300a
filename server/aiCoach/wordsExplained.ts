/** What an instructor would tell anybody: what a word means, and how to ride. The rider's own records come below, if at all. */

import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import type { CoachQuestion } from './answers/answerParts'
import { armPumpExercises, armPumpRiding } from './answers/armPump'
import { warmersWhenDelayed } from './answers/beforeTheStart'
import { cornerFacts } from './answers/cornerAnswers'
import { asksForEvenLaps } from './answers/evenLaps'
import { type Further, practisedOften, untilItSits } from './answers/furtherAsked'
import type { Explained } from './answers/glossary'
import { flagNamed, flagTexts } from './answers/flagAsked'
import { isArmPump } from './answers/painKinds'
import { basicAsked, techniqueAsked } from './answers/ridingBasics'
import { dampingRule } from './answers/dampingRules'
import { nextOfBraking, nextOfRiding } from './answers/nextOfRiding'
import { type Skill, skillIn } from './answers/ridingSkills'
import { valuesAndGaps, valuesText, withEnds } from './answers/settingAnswers'
import { asksToReact, wantsRemedy } from './answers/settingWanted'
import { curingIt } from './answers/trackDayBasics'
import { onWarmers } from './answers/tireCare'
import { trackTexts } from './answers/trackTexts'
import { leftOutIn, trainingLimits } from './answers/trainingLimits'
import { restUnclear } from './fallbackAnswers'
import { type Formatter, plainly } from './formatter'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'
import { isCourtesy } from './questions/courtesies'
import { longestUnderstood } from './questions/followUps'
import { namesOf } from './questions/namedRecords'
import { parseQuestion } from './questions/parsedQuestion'
import { scopeOf } from './questions/scope'
import { nuancesIn, topicsIn } from './questions/topics'
import type { RiderRecords } from './riderRecords'
import { termAsked } from './termAsked'
import { howLong } from './trainingAsked'

/**
 * Every text goes through the formatter on its own and the results are joined by a blank, so the
 * order of the list is the order of the sentences.
 */
const inOne = (texts: Texts[], { say }: Formatter) => texts.map((text) => say(text)).join(' ')

/**
 * `before` runs from the oldest message to the newest: the code takes the latest with at(-1) and
 * steps back by dropping the end.
 */
type Asking = {
  before: string[]
  /** Answers another question, as if it were the first or went on with the conversation. */
  replyToRest: (rest: string, isFirst?: boolean) => Promise<Reply>
}

const ownValue = anyOf([
  'how (much|many)( \\w+)? (have i|do i|am i|is mine|i have)|what (have i|do i have|is mine)',
  '(wie ?viel|was)( \\w+)? (hab|fahr)\\w* ich',
  '(ile|jakie)( \\w+)? mam',
  '(cuant[oa]s?|que|cual)( \\w+)? (llevo|tengo|uso)',
])

/**
 * The question parsed here is empty, so no parsed word or name of the message reaches scopeOf, and
 * the related records must follow from the rest of `asked`.
 */
function relatedOf(records: RiderRecords, formatter: Formatter, asked: CoachQuestion) {
  return scopeOf(records, formatter, asked, parseQuestion(namesOf(records), '')).related
}

/** The value of a setting in the rider's own setup. */
function ownSetting(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
  { setting }: Explained,
) {
  const { setup } = relatedOf(records, formatter, asked)
  // A term that is no setting leaves `sheet` undefined, as does a setup that isn't among the
  // records. Callers then take the falsy result as "nothing of the rider's own to show".
  const sheet = setting && records.setups().find(({ id }) => id === setup)
  return sheet && { sheet, said: new Set([setting]) }
}

/** The track that the page is about. */
const trackThere = (records: RiderRecords, formatter: Formatter, asked: CoachQuestion) =>
  asked.category === 'track' ? asked.id : relatedOf(records, formatter, asked).track

/** What the rider noted on its corners. */
function notesThere(records: RiderRecords, formatter: Formatter, asked: CoachQuestion) {
  const trackId = trackThere(records, formatter, asked)
  // Without a track the list is empty, so callers can search or map it without a check of their
  // own.
  return trackId ? records.cornerNotes(trackId) : []
}

/** The answer to what a rider asks next of something explained. */
async function replyToFurther(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
  { text, ask, hasApexes }: Further,
  { replyToRest }: Asking,
): Promise<Reply> {
  // An entry with `ask` has no text of its own here: its question is put in place of the rider's
  // and answered as a first one, so the conversation doesn't colour it.
  if (ask) return replyToRest(formatter.say(ask), true)
  const notes = hasApexes ? notesThere(records, formatter, asked) : []
  // Corners without an apex drop out through the empty array. Corner 3 with the note "late"
  // becomes "**T3**: late".
  const apexes = notes.flatMap(({ cornerNumber, apex }) =>
    apex ? `**T${cornerNumber}**: ${plainly(apex)}` : [],
  )
  return {
    kind: 'figure',
    goesOn: true,
    // `text!` relies on the return for `ask` above: an entry of `more` must have one or the other.
    // The answer counts as general only while no note of the rider's own stands in it.
    answer: () => ({
      head: formatter.say(text!),
      facts: apexes,
      isGeneral: apexes.length ? undefined : true,
    }),
  }
}

/**
 * These go behind the follow-ups of the subject itself, because the first entry whose pattern fits
 * is the one that answers.
 */
const ofPractice: Further[] = [practisedOften, { said: howLong, text: untilItSits }]

const ofBrakes: Skill[] = ['braking', 'brakingLater', 'trailBraking']

/**
 * `term` is missing when arm pump, a riding technique or even laps were explained, so code that
 * needs it must allow for undefined.
 */
type Told = { term?: Explained; more: Further[] }

/** What a message asked to be explained, and what may be asked next of it. */
function explainedIn(said: string): Told | undefined {
  // If a message asked for several words, only the first one is carried on as the subject of later
  // questions.
  const term = termAsked(said)?.entries[0]
  if (term) return { term, more: [...(term.more ?? []), ...(term.isTechnique ? ofPractice : [])] }
  if (isArmPump(said)) return { more: [armPumpExercises, armPumpRiding] }
  const technique = techniqueAsked(said)
  // A wish for a remedy rules out the riding skill, even where the message names a technique. The
  // technique's own follow-ups are still offered below.
  const isOfRiding = !wantsRemedy(said) && (technique || curingIt.test(plain(said)))
  const skill = isOfRiding ? skillIn(said) : undefined
  // The sources add up, and one message may draw on several. With the skill `brakingLater` the
  // list holds the technique's own entries, then those of riding, then the one of braking.
  const more = [
    ...(technique?.more ?? []),
    ...(skill ? nextOfRiding : []),
    ...(skill && ofBrakes.includes(skill) ? [nextOfBraking] : []),
    ...(onWarmers.test(plain(said)) ? [warmersWhenDelayed] : []),
  ]
  if (technique || asksForEvenLaps(said)) return { more: [...more, ...ofPractice] }
  // An empty list must become undefined: lastExplained takes any object as an explanation and
  // would stop looking further back.
  return more.length ? { more } : undefined
}

/** What was explained last: "and in every corner?" between two questions changes no subject. */
function lastExplained(asked: string[]): Told | undefined {
  // This ends the recursion, which drops one message at each step until none is left.
  const said = asked.at(-1)
  if (!said) return undefined
  // A message that explains something and names no flag settles the subject at once. With a flag
  // in it, the earlier messages must be looked at first, since the flag may only continue a talk
  // about signs.
  const told = explainedIn(said)
  const flag = flagNamed(plain(said))
  if (told && !flag) return told
  const before = lastExplained(asked.slice(0, -1))
  // "and yellow, may I overtake there?" still is about the flags
  if (flag && before?.term?.isSign) return { term: flag, more: flag.more ?? [] }
  // A message that explained nothing itself keeps the earlier subject alive only if it fits one of
  // that subject's follow-ups. Any other message cuts the thread, and what was explained before it
  // no longer counts.
  return told ?? (before?.more.some((one) => one.said.test(plain(said))) ? before : undefined)
}

/**
 * Words as broad as "good" or "work" are enough here because techniqueThere also demands exactly
 * one corner and a technique as the last thing explained.
 */
const suitsThere = anyOf([
  'suit\\w*|work|use (it|that)|do (it|that)|try (it|that)|good|make sense',
  'passt|passen|geht|klappt|machen|anwenden|probier\\w*|sinn(voll)?',
  'pasuje|nadaje|dziala|zadziala|robic|stosowac|sprobowac|sens',
  'sirve|serviria|iria|funciona\\w*|hacerlo|usarlo|probarlo|conviene',
])
/**
 * In `none` the rule is filled into the sentence, already in the rider's language. With a note of
 * the rider's own it follows as a separate fact, so `note` has no place for it.
 */
const there = {
  note: {
    en: 'Go by your own note on turn {corner}: “{note}”',
    pl: 'Trzymaj się własnej notatki o zakręcie {corner}: „{note}”',
    de: 'Halt dich an deine eigene Notiz zu Kurve {corner}: „{note}“',
    es: 'Guíate por tu propia nota de la curva {corner}: «{note}»',
  },
  none: {
    en: 'You noted nothing about turning into turn {corner}. {rule}',
    pl: 'O wejściu w zakręt {corner} nie ma Twojej notatki. {rule}',
    de: 'Zum Einlenken in Kurve {corner} hast du nichts notiert. {rule}',
    es: 'No tienes nada anotado sobre la entrada en la curva {corner}. {rule}',
  },
  rule: {
    en: 'Trail braking suits slow and medium corners, where you brake hard on the way in; in fast ones a touch of brake, or none at all, is enough.',
    pl: 'Trail braking pasuje do wolnych i średnich zakrętów, przed którymi mocno hamujesz; w szybkich wystarczy muśnięcie hamulca albo wcale.',
    de: 'Trail Braking passt zu langsamen und mittleren Kurven, vor denen du kräftig bremst; in schnellen reicht ein Hauch Bremse oder gar keine.',
    es: 'El trail braking va bien en curvas lentas y medias, donde frenas fuerte a la entrada; en las rápidas basta con rozar el freno, o nada.',
  },
} satisfies Record<string, Texts>

/** "And would it suit me in turn 9?": what the rider noted on going into that corner knows more than any rule. */
function techniqueThere(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
  before: string[],
): Reply | undefined {
  // Taking two elements tells one corner from several: a second one makes the question too wide
  // for a single note.
  const [corner, another] = asked.corners
  if (corner === undefined || another !== undefined || !suitsThere.test(plain(asked.text)))
    return undefined
  if (!lastExplained(before)?.term?.isTechnique) return undefined
  const noted = notesThere(records, formatter, asked).find((one) => one.cornerNumber === corner)
  // `||` rather than `??`, so that an empty entry note also falls back to the general notes of the
  // corner.
  const note = noted?.cornerEntry || noted?.notes
  const rule = formatter.say(there.rule)
  return {
    kind: 'figure',
    goesOn: true,
    answer: () =>
      note
        ? { head: formatter.say(there.note, { corner, note: plainly(note) }), facts: [rule] }
        : { head: formatter.say(there.none, { corner, rule }) },
  }
}

/** "And if it's red, do I stop right away?" */
const signExplained = (formatter: Formatter, flag: Explained, said: string): Reply => ({
  kind: 'figure',
  goesOn: true,
  answer: () => ({ head: inOne(flagTexts(flag, said), formatter), isGeneral: true }),
})

/** "And how do I find it?", "and how much have I got?" after an explanation. */
function furtherOfLast(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
  asking: Asking,
): Promise<Reply> | undefined {
  // A "thanks" in between would count as a message that explains nothing and cut the thread in
  // lastExplained.
  const before = asking.before.filter((said) => !isCourtesy(said))
  const last = before.at(-1)
  if (!last) return undefined
  // Once a corner is named, only techniqueThere may answer. Its undefined is final here, and
  // neither the own values nor the other follow-ups are tried.
  if (asked.corners.length) {
    const reply = techniqueThere(records, formatter, asked, before)
    return reply && Promise.resolve(reply)
  }
  const text = plain(asked.text)
  const { term, more = [] } = lastExplained(before) ?? {}
  // "and if I have too much of it?"
  if (dampingRule(asked.text, last)) return undefined
  // Falsy without a term, without the wording for an own value, or without a sheet. The question
  // then goes on to the flags and follow-ups below.
  const own = term && ownValue.test(text) && ownSetting(records, formatter, asked, term)
  if (own) {
    const ends = withEnds(topicsIn(text), nuancesIn(text))
    // The set starts with the setting and gains an end only if the question named it. Asked about
    // the front, it holds the setting and `front`.
    const said = new Set([
      ...own.said,
      ...(['front', 'rear'] as const).filter((end) => ends.has(end)),
    ])
    const head = valuesAndGaps(own.sheet, formatter, said)
    return Promise.resolve({ kind: 'figure', goesOn: true, answer: () => ({ head }) })
  }
  // "and yellow with red stripes?"
  const flag = term?.isSign ? flagNamed(text) : undefined
  if (flag) return Promise.resolve(signExplained(formatter, flag, text))
  // The first fitting entry wins, so the order built in explainedIn decides. If none fits,
  // wordsExplained goes on to the riding basics.
  const further = more.find(({ said }) => said.test(text))
  return further && replyToFurther(records, formatter, asked, further, asking)
}

/** The words that a message asks for, with the rider's own values, and the answer to what else it asks. */
async function explanation(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
  asking: Asking,
): Promise<Reply[] | undefined> {
  const found = termAsked(asked.text)
  if (!found) return undefined
  const { entries, rest } = found
  const explained: Reply = {
    kind: 'figure',
    answer() {
      // Each entry is looked up by itself: one without a setting or a sheet adds nothing, and the
      // others still show their values.
      const values = entries.flatMap((entry) => {
        const own = ownSetting(records, formatter, asked, entry)
        return own ? valuesText(own.sheet, formatter, own.said) || [] : []
      })
      return {
        head: inOne(
          entries.flatMap((entry) =>
            entry.isSign ? flagTexts(entry, plain(asked.text)) : entry.text,
          ),
          formatter,
        ),
        facts: values,
        isGeneral: values.length ? undefined : true,
      }
    },
  }
  if (!rest) return [explained]
  // Only the follow-ups of the first word are searched. They come before the general reply, as
  // they know what "it" refers to.
  const further = entries[0]?.more?.find(({ said }) => said.test(plain(rest)))
  // "what does a red flag mean, do I stop?" was answered with the flag
  const isToldFirst = (entry: Explained) =>
    !!entry.isSign && flagTexts(entry, plain(asked.text)).length > 1
  // More than one text for a sign means that its explanation already covers the case in the
  // message, so a second reply would repeat it.
  if (further && entries.some(isToldFirst)) return [explained]
  const reply = further
    ? await replyToFurther(records, formatter, asked, further, asking)
    : await asking.replyToRest(rest)
  // A guess would spoil the explanation before it, so an unknown or unsure reply gives way to the
  // plain statement that the rest was unclear.
  const isClear = reply.kind !== 'unknown' && !reply.isUnsure
  return [explained, isClear ? reply : { kind: 'figure', answer: () => restUnclear(formatter) }]
}

/** The replies to a message that asks what a word means, or how to ride in general; undefined if it asks for neither. */
export async function wordsExplained(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
  asking: Asking,
): Promise<Reply[] | undefined> {
  // Checked first, so that no pattern is tried on a message that is too long.
  if (asked.text.length > longestUnderstood) return undefined
  const own = await explanation(records, formatter, asked, asking)
  if (own) return own
  const further = await furtherOfLast(records, formatter, asked, asking)
  if (further) return [further]
  const basic = asked.corners.length ? undefined : basicAsked(asked.text)
  const wantsSettingFirst = asked.category === 'setup' && !asksToReact(asked.text)
  // On a setup page, advice for the moment gives way to the settings, unless the rider asks how to
  // react.
  if (!basic || (basic.isOfMoment && wantsSettingFirst)) return undefined
  // The single word stands in for the rider's own wording, so the check and the answer on limits
  // both deal with jumping, in whatever language it was asked.
  const jumping = { ...asked, text: 'jump' }
  if (basic.isOfJumping && !records.owner.grant && leftOutIn(records, jumping.text))
    return [{ kind: 'training', answer: () => trainingLimits(records, formatter, jumping) }]
  // "when do I open the throttle, all at once or gently?"
  const more = basic.more?.find(({ said }) => said.test(plain(asked.text)))?.text
  const head = inOne([basic.text, ...(more ? [more] : [])], formatter)
  const notes = basic.hasMarkers ? notesThere(records, formatter, asked) : []
  const markers = notes.flatMap(({ cornerNumber: corner, brakeMarker }) =>
    brakeMarker ? formatter.say(trackTexts.brakeAt, { corner, marker: plainly(brakeMarker) }) : [],
  )
  // Both conditions must hold; otherwise `trackId` is falsy and no corner facts are gathered.
  const trackId = basic.hasCornerNotes && trackThere(records, formatter, asked)
  const corners = trackId ? cornerFacts(records, formatter, trackId, []).lines : []
  const facts = [...markers, ...corners]
  return [
    {
      kind: 'advice',
      isForNextRide: true,
      // Head and facts were worked out above, so this only hands them over. One marker or corner
      // fact is enough to make the advice no longer general.
      answer: () => ({ head, facts, isGeneral: facts.length ? undefined : true }),
    },
  ]
}
