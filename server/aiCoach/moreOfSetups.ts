/** Follow-ups to the comparison of two setups: "and the fork?", "is the preload the same?", "why less pressure?", "did it help?" */

import { plain } from '../lib/plainText'
import { pressures } from './answers/pressureAnswers'
import { valuesText } from './answers/settingAnswers'
import {
  asksHardness,
  namesSetting,
  settingsAgainst,
  settingsSaid,
} from './answers/settingsAgainst'
import { capitalized } from './formatter'
import { type Reply, replyAbout } from './meanings'
import { moreOfPressures } from './pressureByValue'
import { anyOf } from './questions/askingHow'
import { classifyIntent } from './questions/intentClassifier'
import { namesOnly } from './questions/namesOnly'
import { asksIfItHelped } from './questions/ownChanges'
import { type ParsedQuestion, topicsOf } from './questions/parsedQuestion'
import { questions } from './questions/questions'
import { setupsNamed } from './questions/setupsNamed'
import { adjustsSetup } from './questions/switchedSetups'
import { askedBefore } from './questions/toldBefore'
import { partsOf, type Topic } from './questions/topics'
import { onlyFigures } from './reasonOfAnswer'
import type { Talk } from './talk'
import { namingSetup } from './questions/otherRecords'

/**
 * A word with one of these topics counts as a value of a setup in namesValues, whichever part its
 * other topics belong to.
 */
const ofSheets: Topic[] = [
  'pressure',
  'compression',
  'rebound',
  'spring',
  'suspension',
  'setup',
  'preload',
  'rideHeight',
  'oilHeight',
  'geometry',
]

/** Whether a message names an end, a setting or the pressure, and nothing else. */
const namesValues = ({ words }: ParsedQuestion) =>
  words.some(({ topics }) => partsOf(topics).length > 0) &&
  words.every(({ topics }) =>
    partsOf(topics).every(
      (part) =>
        part === 'end' || part === 'asking' || topics.some((topic) => ofSheets.includes(topic)),
    ),
  )

/** The question that compared two setups, if all since then went on with their values. */
function comparisonBefore({ known, category, before, earlier }: Talk) {
  // Looks at the likeliest intent alone, so a message that has setup_compare as its second guess
  // doesn't count as a comparison.
  const isComparing = (said: string) =>
    classifyIntent(known, said, category)[0]?.label === 'setup_compare'
  // Gives -1 if no comparison was asked; then before[at] is undefined, and so is the result,
  // whatever the check of the later messages says.
  const at = before.findLastIndex(isComparing)
  // One index serves both lists, so before and earlier have to hold the same messages in the same
  // order. With a comparison at 0 and "and the fork?" at 1, the thread holds; a message about
  // something else at 2 would end it. Right after the comparison there is nothing to check, and it
  // is returned.
  return earlier.slice(at + 1).every(namesValues) ? before[at] : undefined
}

/**
 * Put in front of the words of "and the pressure?", which doesn't say itself that two setups are
 * compared.
 */
const compared = { text: 'compare', topics: ['compare' as const], languages: [] }

/** "What did I change last?", "did it help?" */
function helpOfChange(talk: Talk): Reply | undefined {
  const { category, question, before } = talk
  if (category !== 'setup' || !asksIfItHelped(question.text)) return undefined
  const told = askedBefore(talk, before)
  // "It" has to be a change: one seen in a comparison of setups or in the list of changes.
  if (!told || !['setup_compare', 'setup_changes'].includes(told.label)) return undefined
  // "Did it help?" names no measure, so the scope of the earlier question is asked for pace by
  // adding "quicker" to a copy of it.
  const scope = { ...told.scope, nuances: new Set([...told.scope.nuances, 'quicker' as const]) }
  // The kind comes after the spread, so it replaces the one that replyAbout gives.
  return {
    ...replyAbout(talk, scope, {
      meant: { category, question: questions.setup.compare_setups },
      text: before.at(-1),
    }),
    kind: 'figure',
  }
}

/**
 * Takes the setting from this message and the two setups from the comparison before it. Pressures
 * go their own way through pressures(), the other settings through settingsAgainst().
 */
function moreOfComparison(talk: Talk): Reply | undefined {
  const { records, formatter, category, question, now, scopeOf, read } = talk
  const said = settingsSaid(question.text)
  const isOfPressure = topicsOf(now).has('pressure')
  if (category !== 'setup' || !namesValues(now) || !(isOfPressure || namesSetting(said)))
    return undefined
  // Without an unbroken thread back to a comparison, a bare "and the fork?" isn't answered here.
  const text = comparisonBefore(talk)
  if (!text) return undefined
  const isWhy = topicsOf(now).has('why')
  // Is false unless the message asks why, and goes into the facts of both answers as it is.
  const reason = isWhy && formatter.say(onlyFigures)
  if (isOfPressure) {
    const scope = scopeOf({ ...now, words: [compared, ...now.words] })
    return {
      kind: 'figure',
      goesOn: true,
      // The reason is put ahead of the facts that the pressures bring along, if there are any.
      async answer() {
        const told = await pressures(records, formatter, scope)
        return { ...told, facts: [reason, ...(told.facts ?? [])] }
      },
    }
  }
  // Text and scope are those of the comparison, since "and the fork?" doesn't say which other
  // setup is meant; said carries the fork.
  const asked = { ...question, text, scope: scopeOf(read(text)) }
  const told = settingsAgainst(records, formatter, asked, said)
  return (
    told && {
      kind: 'figure',
      goesOn: true,
      answer: () => ({ head: told.text, facts: [told.difference, reason] }),
    }
  )
}

const withIt = anyOf([
  'with (it|this|that)( one)?',
  'damit',
  'na (nim|tym)|z (nim|tym)',
  'con (el|este|ese|esto|eso)',
])
/**
 * What the message may speak of besides asking when and last. A named motorcycle, track or setup
 * is ruled out separately, by the check that now.named is empty.
 */
const ofLastRide: Topic[] = ['ride', 'rode', 'use', 'session', 'day', 'riddenOn']

/** "What's different between this and the wet one?", "when did I last ride with it?" means the setup of the page. */
function lastRideWithThis(talk: Talk): Reply | undefined {
  const { category, question, now, scopeOf } = talk
  const said = topicsOf(now)
  const isAsked =
    category === 'setup' &&
    said.has('when') &&
    said.has('last') &&
    !Object.keys(now.named).length &&
    namesOnly(said, ofLastRide) &&
    withIt.test(plain(question.text))
  // After a comparison "it" could be either setup. The scope is read from this message and not
  // from the comparison, so the other setup doesn't come in.
  return isAsked && comparisonBefore(talk)
    ? replyAbout(talk, scopeOf(now), {
        meant: { category, question: questions.setup.setup_since! },
      })
    : undefined
}

/**
 * Wording for "the same" or "too", used both for the other end of this setup and for a comparison
 * with another one.
 */
const alsoThere = anyOf([
  '(the )?same|too|as well|likewise',
  'gleiche?s?|(das|des)selbe|auch|ebenso',
  '(to |tak )?samo|tez|takze|rowniez',
  'lo mismo|igual|tambien',
])
/**
 * The settings that a follow-up can take over from earlier messages. Others, such as the ride
 * height, aren't carried on.
 */
const kinds: Topic[] = ['compression', 'rebound', 'spring', 'preload']

/** "Rear rebound?", "and compression?", "and the same for the front": all that was asked, at the other end. */
function sameAtOtherEnd(talk: Talk): Reply | undefined {
  const { records, formatter, category, question, following, now, before, scope } = talk
  const said = topicsOf(now)
  // Exactly one end has to be named: with both or neither there is no "other end" to go to.
  const isAsked =
    category === 'setup' &&
    following &&
    said.has('front') !== said.has('rear') &&
    alsoThere.test(plain(question.text)) &&
    namesOnly(said, ['front', 'rear', 'unlike', 'compare'])
  const setup = records.setups().find(({ id }) => id === scope.related.setup)
  if (!isAsked || !setup) return undefined
  const settings = before.map(settingsSaid)
  // The last message that named none of these kinds; what follows it is one run of questions about
  // settings. If each message named one, this is -1 and the run starts with the first.
  const since = settings.findLastIndex((one) => !kinds.some((kind) => one.has(kind)))
  // After "how are my tires?", "rear rebound?", "and compression?", since is 0 and this holds
  // rebound and compression. A kind asked twice is listed twice, but the set below keeps one.
  const asked = settings.slice(since + 1).flatMap((one) => kinds.filter((kind) => one.has(kind)))
  const head = valuesText(
    setup,
    formatter,
    new Set([...asked, said.has('front') ? 'front' : 'rear']),
  )
  // If the message just before named no kind, the run is empty and there is nothing to repeat.
  return asked.length && head
    ? { kind: 'figure', goesOn: true, answer: () => ({ head }) }
    : undefined
}

/**
 * What a message may name besides the setting it takes over from before: the weather or the setup
 * it turns to, and the words for an amount.
 */
const besideWeather: Topic[] = ['wet', 'dry', 'hot', 'cold', 'count', 'howMuch', 'amount', 'setup']

/**
 * Loose, as nearly any words may follow the opening: "whats it on the wet one" is "whats" and five
 * more words. It therefore counts only together with a setting in the message just before, which
 * asksValueThere checks.
 */
const valueThere = anyOf([
  '^((and|so|ok) )*(what|whats|hows?|how about)( is| s| was| does| do| about)?( \\w+){1,7}$|^and (\\w+ ){1,4}(one|setup|sheet|wet|dry|rain)$',
  '^((und|also) )*(was|wie|und)( \\w+){1,7}$',
  '^((a|i) )*(jak\\w*|co|a|na|w|i)( \\w+){1,6}$',
  '^(y )?(que|cual|como|y|en|con)( \\w+){1,7}$',
])

/** "What's the rear rebound?", "what's it on the wet one?" */
const asksValueThere = (text: string, before: string[]) =>
  valueThere.test(plain(text).trim()) &&
  !asksHardness(text) &&
  settingsBefore(before).named.length > 0

/** "How many clicks of rebound at the front?", "and how many was it for the wet?": the same on another setup. */
function sameOnOtherSheet(talk: Talk): Reply | undefined {
  const { records, formatter, category, question, following, now, before, scope } = talk
  const said = topicsOf(now)
  // Either a follow-up with a word of amount or the looser wording of asksValueThere. A message
  // that names a setting itself is refused, because the setting here is taken from before.
  const isAsked =
    category === 'setup' &&
    ((following && (said.has('count') || said.has('howMuch'))) ||
      asksValueThere(question.text, before)) &&
    !namesSetting(settingsSaid(question.text)) &&
    namesOnly(said, besideWeather)
  if (!isAsked) return undefined
  const motorcycle = scope.related.motorcycle
  // Looks among setups for the motorcycle of the scope. If the words fit two wet setups, others
  // isn't empty and no answer is given rather than one of them picked.
  const [setup, ...others] = setupsNamed(records.setups(), question.text, {
    motorcycle,
    isOfSettings: true,
  })
  const settings = before.map(settingsSaid)
  // Kind and end are looked up separately and may come from different messages: after "rear
  // rebound?" and "and compression?", the kind is compression and the end is still the rear.
  const kind = settings.findLast((one) => kinds.some((topic) => one.has(topic)))
  const end = settings.findLast((one) => one.has('front') || one.has('rear'))
  const asked = [
    ...kinds.filter((topic) => kind?.has(topic)),
    ...(['front', 'rear'] as const).filter((topic) => end?.has(topic)),
  ]
  // Needs one setup and an earlier kind; the end may be absent, and then the kinds alone are asked
  // for.
  const head = setup && !others.length && kind && valuesText(setup, formatter, new Set(asked))
  // the name of the sheet may call its weather otherwise
  return head
    ? { kind: 'figure', goesOn: true, answer: () => ({ head, isOfAll: true }) }
    : undefined
}

/** The kinds of settings, and their end, that the last question named. */
function settingsBefore(before: string[]) {
  // Looks at the last message alone, unlike sameAtOtherEnd and sameOnOtherSheet, which search
  // further back.
  const last = settingsSaid(before.at(-1) ?? '')
  const named = kinds.filter((kind) => last.has(kind))
  const ends = (['front', 'rear'] as const).filter((end) => last.has(end))
  return { named, ends }
}

/** "What is different from the wet one?" is about the whole setup. */
const asksWhat = anyOf(['what|how', 'was|wie|worin', 'co|czym|jak', 'que|como'])

/** "What's the front rebound?", "is that different from the wet one?" compares that setting only. */
export function sameSettingThere(talk: Talk): Reply | undefined {
  const { records, formatter, known, present, category, question, now, before, scope } = talk
  const said = topicsOf(now)
  const { named, ends } = settingsBefore(before)
  // "Different", "compared" and "the same" all lead to the same comparison, which tells either
  // way.
  const isCompared =
    said.has('unlike') || said.has('compare') || alsoThere.test(plain(question.text))
  // The setting comes from the last question, so this message may not name one. "What is
  // different?" is kept out by asksWhat, though its topics would fit.
  const isAsked =
    category === 'setup' &&
    named.length > 0 &&
    isCompared &&
    !asksWhat.test(plain(question.text)) &&
    !namesSetting(settingsSaid(question.text)) &&
    namesOnly(said, [...besideWeather, 'unlike', 'compare', 'rainKind', 'weather'])
  const { motorcycle } = scope.related
  const ofWeather = setupsNamed(records.setups(), question.text, { motorcycle, isOfSettings: true })
  // The other setup may be described by its weather or called by its name. If no name is found,
  // the setup of the page stands in and is taken out again below. Found both ways, it is in the
  // set once.
  const others = new Set([
    ...ofWeather.map(({ id }) => id),
    namingSetup(known, now, { present, isOfSettings: true }).named.setup ?? question.id,
  ])
  others.delete(question.id)
  // On the page of A, a match of A and B leaves B, which is compared. If B and C are left, more
  // isn't empty and there is no answer.
  const [id, ...more] = others
  // The id is that of the other setup, while the scope stays that of the page. The kinds and ends
  // of the last question limit what is compared.
  const beside =
    isAsked && id && !more.length
      ? settingsAgainst(
          records,
          formatter,
          { ...question, id, scope },
          new Set([...named, ...ends]),
        )
      : undefined
  return (
    beside && { kind: 'figure', goesOn: true, answer: () => ({ head: capitalized(beside.text) }) }
  )
}

/** "What is rebound?", "and how much do I have at the front?" */
function settingAtEnd(talk: Talk): Reply | undefined {
  const { records, formatter, category, now, before, scope } = talk
  const said = topicsOf(now)
  const { named } = settingsBefore(before)
  // The reverse of sameOnOtherSheet: the setup stays and the end is new. The kind is taken from
  // the last question, so "how much at the front?" after one on rebound means the rebound there.
  const isAsked =
    category === 'setup' &&
    named.length > 0 &&
    (said.has('count') || said.has('howMuch')) &&
    said.has('front') !== said.has('rear') &&
    namesOnly(said, ['front', 'rear', 'suspension', ...besideWeather])
  const setup = records.setups().find(({ id }) => id === scope.related.setup)
  // False or undefined if a condition fails or there is no value; both end as no reply.
  const head =
    isAsked &&
    setup &&
    valuesText(setup, formatter, new Set([...named, said.has('front') ? 'front' : 'rear']))
  return head ? { kind: 'figure', goesOn: true, answer: () => ({ head }) } : undefined
}

/** "Why is there less rebound here?", "do I have to change the front as well?" */
function otherEndChanged(talk: Talk): Reply | undefined {
  const { records, formatter, category, question, now, before, scope } = talk
  const said = topicsOf(now)
  // The last question has to be about a setting, or "change the front" could mean other work on
  // the motorcycle.
  const isAsked =
    category === 'setup' &&
    said.has('front') !== said.has('rear') &&
    settingsBefore(before).named.length > 0 &&
    adjustsSetup(plain(question.text)) &&
    namesOnly(said, ['front', 'rear'])
  // The set holds the end without the kind asked before, so the comparison isn't limited to the
  // rebound, say, but takes in the settings at that end.
  const beside = isAsked
    ? settingsAgainst(
        records,
        formatter,
        { ...question, scope },
        new Set([said.has('front') ? 'front' : 'rear']),
      )
    : undefined
  return beside && { kind: 'figure', goesOn: true, answer: () => ({ head: beside.text }) }
}

/**
 * The first reply wins. moreOfComparison comes last because, once setups were compared, it takes
 * messages that merely name a setting or the pressure; those before it that rely on special
 * wording or on the last question have to be tried first.
 */
export const moreOfSetups = (talk: Talk): Reply | undefined =>
  otherEndChanged(talk) ??
  moreOfPressures(talk) ??
  sameAtOtherEnd(talk) ??
  sameOnOtherSheet(talk) ??
  settingAtEnd(talk) ??
  helpOfChange(talk) ??
  lastRideWithThis(talk) ??
  moreOfComparison(talk)
