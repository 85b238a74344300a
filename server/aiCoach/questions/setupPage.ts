/** Questions about setups whose words tell more than their kind, on the page of one or of a session. */

import {
  changesOfSheet,
  otherSheet,
  ridesListed,
  settingsOfSheet,
  sheetForRain,
  setupRidden,
  setupsLeastRidden,
  setupsRidden,
  switchedSheet,
} from '../answers/answersByWords'
import { bestLap } from '../answers/bestLaps'
import { setupsCompared } from '../answers/inventoryAnswers'
import { toTarget } from '../answers/lapTargets'
import { asksPlaceAtFinish } from '../answers/raceGaps'
import { raceResult } from '../answers/resultAnswers'
import { asksSuspension, suspensionThen } from '../answers/suspensionThen'
import { settingsCalled } from '../answers/settingsByName'
import { anyOf, asksHowTo } from './askingHow'
import { notesOfSession } from '../answers/sessionAnswers'
import { asksComplaint, asksHowBikeWent } from './notesAsked'
import { asksOwnChange } from './ownChanges'
import type { Scope } from './scope'
import { factOfSetup, goodTime } from './setupFacts'
import { type Special, special } from './special'
import type { Topic } from './topics'
import { namesOnly } from './namesOnly'
import { adjustsForRain, asksSwitch } from './switchedSetups'

const ofSheet = ['setup_values', 'setup_usage', 'setup_conditions', 'setup_explain', 'ridden_with']

const ofAmount: Topic[] = [
  'amount',
  'ride',
  'rode',
  'use',
  'most',
  'setup',
  'count',
  'done',
  'volume',
]

const settings: Topic[] = ['compression', 'rebound', 'spring', 'preload', 'sprocket', 'gearing']

const less =
  /\b(less|fewer|least|fewest|mniej|najmniej|rzadziej|weniger|wenigsten|seltener|menos)\b/

/** "My best lap with these settings" */
const withThisSheet =
  /\b(with|on|using|mit|auf|bei|na|z|przy|con|en) (this|these|dies\w*|t(ym|ymi|ych|ej|a)|est[aeo]s?) (\w+ )?(set ?ups?|settings?|sheet|einstellung\w*|abstimmung|setupie|setupem|ustawieni\w*|reglajes?|ajustes?|configuracion)\b/

/** On the page of a setup, "with this one" means it. */
const withThisOne =
  /\b((with|on) (this|it)( one)?|damit|(mit|auf) (dem|der|diesem|dieser)|(z|na) (tym|nim|ta|nia)|con (este|esta|el|ella))( \w+)?$/

/** "Which sessions did I run this in?" */
const onWhichRides = anyOf([
  '(which|what) (sessions?|days?|track ?days?|rides?|outings?|stints?|turns?|events?) (did|have|had|was) (i|we) (\\w+ ){0,2}(this|it)( \\w+){0,2}',
  '(bei|in|an) welche[nrm]? (sessions?|turns?|tagen?|fahrten|fahrt|ausfahrten|stints?|events?) (bin|hab|habe|hatte|war) (ich|i|ma|wir) (das|des|den|es|die|damit|mit)( \\w+){0,4}',
  '(na|w|podczas) (ktor|jak)\\w+ (sesj|jazd|dni|wyjazd|event|trening)\\w* (\\w+ ){0,3}(to|tego|tym|na tym|z tym)( \\w+){0,3}',
  '(en )?(que|cuales) (tandas?|dias?|sesiones|salidas|rodadas|eventos?) (lo |la )?(use|lleve|puse|rode|tenia|llevaba|anduve)( (con )?(est[aeo]|el|ella)){0,1}( \\w+)?',
])

/** "Did I go quicker on this?" compares it with the others, however often it was used. */
const quickerOnThis = anyOf([
  '(?:quicker|faster) (?:\\w+ )?(?:on|with) (?:this|it|that)',
  'schneller (?:\\w+ ){0,2}(?:damit|mit (?:dem|diesem))|(?:damit|mit (?:dem|diesem)) (?:\\w+ ){0,5}schneller',
  'szybciej (?:\\w+ ){0,2}(?:na|z) (?:tym|nim|tych)|(?:na|z) (?:tym|nim|tych) (?:\\w+ ){0,4}szybciej',
  'mas rapid[oa] (?:\\w+ ){0,2}con (?:est[aeo]|el|ella)|con (?:est[aeo]|el|ella) (?:\\w+ ){0,5}mas rapid[oa]',
])

/** "Which steering damper setting is in here?", but not "should I turn the steering damper?" */
const asksCalled = ({ said, nuances }: Scope, text: string) =>
  settingsCalled(text).found.length > 0 &&
  !said.has('why') &&
  !nuances.has('mustI') &&
  !nuances.has('than') &&
  !asksHowTo(text)

export function ofSetup(scope: Scope, text: string): Special | undefined {
  const { said, nuances, named, laps } = scope
  // "which pressures do I go from dry to wet with?" is told by the rides
  const isOfTires = (['pressure', 'tire', 'tires'] as const).some((topic) => said.has(topic))
  // "and the rebound in the wet?" asks for its value
  const isOfValue = settings.some((topic) => said.has(topic))
  if (asksOwnChange(scope, text)) return special('setup_changes', changesOfSheet(text))
  // "which spring sits at the back?" asks for no part of the motorcycle
  if (said.has('spring') && nuances.has('partsOn'))
    return special('setup_values', settingsOfSheet(text))
  if (!isOfTires && asksSwitch(text)) return special('setup_compare', switchedSheet(text))
  if (!isOfTires && !isOfValue && adjustsForRain(text))
    return special('setup_adapt', sheetForRain(text))
  if (asksCalled(scope, text)) return special('setup_values', settingsOfSheet(text))
  const fact = factOfSetup(scope, text)
  if (fact) return fact
  const isOfBest = said.has('record') || said.has('best') || said.has('fast')
  // "which of the two did I have on the day of my record?"
  if (nuances.has('oneOfTwo') && isOfBest)
    return special('setup_best', setupsCompared, [...ofSheet, 'best_lap', 'gearing'])
  if (isOfBest && said.has('lap') && withThisSheet.test(text))
    return special('best_lap', bestLap, [...ofSheet, 'setup_best', 'setup_compare'])
  const isRidden = !said.has('count') && !nuances.has('mustI')
  const isOfBike = !!named.motorcycle || said.has('bike')
  // "did I go any faster with this than with what I had before?"
  if (isRidden && !isOfBike && quickerOnThis.test(text))
    return special('setup_best', otherSheet, [
      'setup_best',
      'setup_usage',
      'ridden_total',
      'bikes_compare',
      'getting_faster',
      'compare_previous',
      'compare_best',
      'track_progress',
    ])
  // "did I ever go faster than 2:20 on it?"
  if (laps.timeMs !== undefined && isRidden)
    return special('target_gap', toTarget, [
      ...ofSheet,
      ...(['setup_best', 'best_lap', 'getting_faster', 'compare_previous'] as const),
    ])
  if (isOfBest) return undefined
  if (isRidden && goodTime.test(text))
    return special('best_lap', bestLap, [...ofSheet, 'setup_best', 'ridden_total'])
  // "which of those two have I ridden more?"
  const isNumbered = said.has('amount') && !nuances.has('than') && namesOnly(said, ofAmount)
  const isOfUse = (['use', 'ride', 'rode'] as const).some((topic) => said.has(topic))
  const isMore =
    nuances.has('moreOrLess') || (isOfUse && (nuances.has('moreThan') || nuances.has('least')))
  // "which setup did I ride more?"
  const isWhich =
    said.has('which') &&
    isMore &&
    !nuances.has('than') &&
    namesOnly(said, [...ofAmount, 'lap', 'km'])
  if (isWhich || ((nuances.has('oneOfTwo') || isNumbered) && (isMore || said.has('most'))))
    return special('setups_ridden', less.test(text) ? setupsLeastRidden : setupsRidden)
  if (!said.has('last') && onWhichRides.test(text)) return special('setup_rides', ridesListed)
  const isOfRides = said.has('ride') || said.has('session') || said.has('day')
  const isOfThisOne = withThisOne.test(text) && !nuances.has('quicker')
  if (said.has('which') && isOfRides && (said.has('setup') || isOfThisOne))
    return special('setup_rides', ridesListed, ofSheet)
  return said.has('unlike')
    ? special('setup_compare', otherSheet, [...ofSheet, 'setup_compare', 'track_conditions'])
    : undefined
}

export const had =
  /\b(had|did i (have|use|run)|used|hatte|gefahren|mial[ea]m|uzywal[ea]m|bylo|llevaba|llevabamos|lleve|tenia|use|puse)\b/

const ofSettings: Topic[] = ['setup', 'setups', 'session', 'ride', 'rode', 'use', 'done']

/** "Which settings did I have in this one?" */
export function ofSessionPage(
  { said, nuances, past, order }: Scope,
  text: string,
): Special | undefined {
  if (asksPlaceAtFinish(text)) return special('race_result', raceResult)
  if (asksComplaint(text) || asksHowBikeWent.test(text))
    return special('session_notes', notesOfSession)
  if (asksSuspension(text)) return special('suspension', suspensionThen, [...ofSheet, 'setup_best'])
  const isOfSetup = (said.has('setup') || said.has('setups')) && said.has('which')
  const isCompared = nuances.has('than') || nuances.has('quicker') || nuances.has('oneOfTwo')
  const isOfOther = !!past || order.length > 0 || isCompared
  return isOfSetup && !isOfOther && had.test(text) && namesOnly(said, ofSettings)
    ? special('session_setup', setupRidden, [...ofSheet, 'setup_best', 'setup_compare'])
    : undefined
}
