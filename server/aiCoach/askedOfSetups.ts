/** "Which of the two setups was on in the rain there?", "how does this one differ from my normal one?": the rides tell. */

import { plain } from '../lib/plainText'
import type { CoachQuestion } from './answers/answerParts'
import { equipmentRidden } from './answers/riddenWith'
import { isForTeam } from './answers/rides'
import { asksOfSetupThen, besideSetupThen } from './answers/setupRiddenThen'
import { asksOfUsualSetup, besideUsualSetup } from './answers/usualSetup'
import type { Formatter } from './formatter'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'
import { longestUnderstood } from './questions/followUps'
import { namesOf } from './questions/namedRecords'
import { clausesOf, parseQuestion, startsAsking } from './questions/parsedQuestion'
import { scopeOf } from './questions/scope'
import { spellPlaces } from './questions/spelledPlaces'
import { nuancesIn, type Topic } from './questions/topics'
import type { RiderRecords } from './riderRecords'

/** Setups and tires */
const things = {
  en: '(of (the|my) (two|2) )?(set ?ups?|sheets?|settings|tires?|tyres?)',
  de: '(der beiden |von (den|meinen) (beiden|zwei) )?(set ?ups?|abstimmung(en)?|einstellung(en)?|reifen)',
  pl: '(z (tych |moich )?(dwoch|obu) )?(ustawien\\w*|set ?up\\w*|zestaw\\w*|opon\\w*)',
  es: '(de (los|las|mis) (dos|2) )?(reglajes?|set ?ups?|configuracion(es)?|ajustes?|neumaticos?|gomas?)',
}
/**
 * Words that point back at the thing already in hand. "Which setup was on with this tire?" holds
 * "with this", so askedOfSetups gives up on it, unless the usual setup is asked about.
 */
const withThis = anyOf([
  'with (this|it)|on (this|it)',
  'damit|mit (dem|diesem)|darauf',
  '(z|na) (tym|nim|tej|niej)',
  'con (est[ae]|el|ella)',
])
/** "Which setup did I have on?" */
const whichWasOn = anyOf([
  `(which|what) (one )?${things.en} (was|were|did i|had i|have i|i (had|used|ran|rode))`,
  `(which|what) of (the|my|those|these) (two |2 )?${things.en} (was|were|did i|had i|i (had|used|ran|rode))`,
  `(welche[rsnm]?|was fur ein) ${things.de} (war|hatte?|hab|habe|bin|fuhr)`,
  `(ktor|jak)\\w+ ${things.pl} (\\w+ ){0,2}(byl\\w*|mial\\w*|uzy\\w+l\\w*|jechal\\w*|jezdzil\\w*|zalozyl\\w*)`,
  `(que|cual|cuales) ${things.es} (\\w+ )?(llevaba|lleve|use|usaba|tenia|puse|monte|iba|estaba|era|fue)`,
])
/** "Which of the two was on?", asked about one of them. */
const whichOfTwo = anyOf([
  '(which|what) (one )?(of (the|my|those|these) (two|2) )?(was on|did i (have|use|run|ride)|had i|was fitted)',
  'welche[rsnm]? (der beiden |von (den |meinen )?(beiden|zwei) )?(war|hatte?|hab|habe|bin|fuhr)',
  '(ktor)\\w+ (z (tych |moich )?(dwoch|obu) )?(byl\\w*|mial\\w*|uzy\\w+l\\w*|jechal\\w*|jezdzil\\w*)',
  'cual (de (los|las) (dos|2) )?(llevaba|lleve|use|usaba|tenia|puse|monte|iba|estaba)',
])
/** These ask for more than what was on. */
const ofFigures: Topic[] = [
  'lap',
  'best',
  'fast',
  'record',
  'most',
  'count',
  'last',
  'when',
  'pressure',
]

/** Riders name the weather where they rode with one setup in the dry and with another in the wet on the same day. */
function setupThen(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
): Reply | undefined {
  const known = namesOf(records)
  const parsed = parseQuestion(known, spellPlaces(known, asked.text))
  // on the page of one setup, the others are asked about as well
  const isOfThing = ['setup', 'tire', 'motorcycle'].includes(asked.category)
  // With the page's own setup, tire or motorcycle still in place, only its own rides could come
  // up. Other pages, such as a session, keep their category and id.
  const page = isOfThing ? { ...asked, category: 'progress' as const, id: '' } : asked
  // The question is parsed once and then placed on different pages: first on this one, later
  // perhaps on that of the track.
  const scopeOn = (one: CoachQuestion) => scopeOf(records, formatter, one, parsed)
  const scope = scopeOn(page)
  const isOfPace = nuancesIn(asked.text).has('quicker') || nuancesIn(asked.text).has('slower')
  // A setup is looked up here by the sky it was ridden under, so a question without weather ends
  // here, as does one about pace or figures.
  if (!scope.sky || isOfPace || ofFigures.some((topic) => scope.said.has(topic))) return undefined
  const isOfTires = scope.said.has('tire') || scope.said.has('tires')
  // Team rides never count. A ride without a recorded setup can't tell which one was on, but it
  // may still tell the tires.
  const ridden = ({ withRecordings }: typeof scope) =>
    withRecordings().sessions.filter((ride) => !isForTeam(ride) && (isOfTires || ride.setupId))
  const own = ridden(scope)
  // "in the wet here" means the track, if the day of the page was dry
  const { home } = scope
  // The track is searched only when the page itself yields no ride: with two matching rides on the
  // page those two are used, with none and a known home track the rides there are.
  const rides =
    own.length || !home?.id ? own : ridden(scopeOn({ ...asked, category: 'track', id: home.id }))
  // For setups, the other topics of the question are dropped before the lookup; for tires they are
  // all kept.
  const said = isOfTires ? scope.said : new Set<Topic>(['setup'])
  const told = equipmentRidden(records, formatter, { rides, said })
  return told && { kind: 'figure', answer: () => ({ ...told, isOfAll: true }) }
}

/**
 * Sets the setup that belongs to the page against the usual one, within the places of the
 * question. Away from a setup's own page, the message has to mention a setup.
 */
function againstUsual(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
): Reply | undefined {
  const known = namesOf(records)
  const scope = scopeOf(
    records,
    formatter,
    asked,
    parseQuestion(known, spellPlaces(known, asked.text)),
  )
  const isOfSetup = asked.category === 'setup' || scope.said.has('setup')
  // Finds nothing if no setup is related to the page or the related one isn't among the records;
  // the result is then undefined.
  const sheet = records.setups().find(({ id }) => id === scope.related.setup)
  const told =
    isOfSetup && sheet
      ? besideUsualSetup(records, formatter, { sheet, places: scope.places })
      : undefined
  return told && { kind: 'figure', answer: () => told }
}

/** "What differs from the setup at Poznań?" */
function againstThen(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
): Reply | undefined {
  const known = namesOf(records)
  const parsed = parseQuestion(known, spellPlaces(known, asked.text))
  // A setup called by its name needs no search by place or time.
  if (parsed.named.setup) return undefined
  // The scope must reach beyond the setup of the page to find the other one. Its id is therefore
  // emptied here and handed to besideSetupThen separately, from the original question.
  const page = { ...asked, category: 'progress' as const, id: '' }
  const scope = scopeOf(records, formatter, page, parsed)
  const told = besideSetupThen(records, formatter, { id: asked.id, scope })
  return told && { kind: 'figure', answer: () => told }
}

/**
 * Tries the comparison with an earlier setup first, then what was on, then the usual setup. The
 * order matters, as a later pattern may also fit an earlier kind of question.
 */
export function askedOfSetups(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
): Reply | undefined {
  const { text, category } = asked
  // A message with no asking clause passes too; only two or more are turned away.
  const isOne = clausesOf(text).filter(startsAsking).length < 2 && text.length <= longestUnderstood
  if (!isOne || category === 'training' || !records.sees('setups') || !records.sees('sessions'))
    return undefined
  const said = plain(text)
  // A message that fits both patterns counts as one about the usual setup.
  const isOfThen = category === 'setup' && asksOfSetupThen(text) && !asksOfUsualSetup(text)
  const then = isOfThen ? againstThen(records, formatter, asked) : undefined
  // Finding nothing to compare isn't final: the message goes on to the tests below.
  if (then) return then
  if (withThis.test(said) && !asksOfUsualSetup(text)) return undefined
  // "Which one was on?" names no kind of thing, so it is accepted only on the page of a setup.
  // Once either pattern fits, the result of setupThen stands, even if undefined, and the usual
  // setup isn't tried.
  if (whichWasOn.test(said) || (category === 'setup' && whichOfTwo.test(said)))
    return setupThen(records, formatter, asked)
  return asksOfUsualSetup(text) ? againstUsual(records, formatter, asked) : undefined
}
