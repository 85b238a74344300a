/** Who is the quickest of the team: its races show the laps of all, the coach only knows those of the rider. */

import { leads } from '@/contract/teams'
import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import type { Scope } from '../questions/scope'
import type { RiderRecords } from '../riderRecords'
import { type FigureAnswering, ofRides } from './figureAnswers'
import { otherRider } from './lapTargets'
import { lapTexts } from './lapTexts'
import { quickest } from './sessionFigures'

const texts = {
  inRaces: {
    en: 'The laps of your team stand in its races, where you can see them. I only tell your own.',
    pl: 'Czasy Twojego zespołu są w jego wyścigach, tam je zobaczysz. Ja podaję tylko Twoje.',
    de: 'Die Rundenzeiten deines Teams stehen in seinen Rennen, dort siehst du sie. Ich nenne nur deine eigenen.',
    es: 'Los tiempos de tu equipo están en sus carreras, allí puedes verlos. Yo solo te digo los tuyos.',
  },
  noRank: {
    en: 'Where that puts you in the team, its races show: I only know your own laps.',
    pl: 'Które to miejsce w zespole, pokazują jego wyścigi: ja znam tylko Twoje okrążenia.',
    de: 'Wo du damit im Team stehst, zeigen seine Rennen: Ich kenne nur deine eigenen Runden.',
    es: 'En qué puesto del equipo te deja eso lo muestran sus carreras: yo solo conozco tus vueltas.',
  },
} satisfies Record<string, Texts>

const ofPace = ['best', 'fast', 'faster', 'record'] as const

/** "Who is fastest in my team?" */
export const asksQuickestOfTeam = ({ said, nuances }: Scope) =>
  said.has('team') && nuances.has('whoDoes') && ofPace.some((topic) => said.has(topic))

const ownBest = (scope: Scope, { say, lap, day }: Formatter) => {
  const best = scope.place && quickest(scope.sessions)
  const where = best && `${best.track.name}, ${day(best.day)}`
  return best && say(lapTexts.ownBest, { lap: lap(best.bestLapTime), where: where ?? '' })
}

/** Whether the rider may open the races of his team. */
const seesRaces = (records: RiderRecords) =>
  records
    .teamMembers()
    .some((one) => one.userId === records.owner.id && (leads(one) || one.canViewRaceStrategy))

export const quickestOfTeam: FigureAnswering = (records, formatter, scope) =>
  !seesRaces(records)
    ? otherRider(records, formatter, scope)
    : ofRides((_, words, ridden) => ({
        head: words.say(texts.inRaces),
        facts: [ownBest(ridden, words)],
      }))(records, formatter, scope)

const whereAmI = anyOf([
  '^((and|so) )*(where|what place|which place) (am|do|did|would) i( (stand|rank|come|fit|be|in|then|there|that|it))*$|^and (me|i)$',
  '^(und )?(wo|an welcher stelle|auf welchem platz|wievielter|der wievielte) (bin|steh|stehe|lieg|liege) ich( (da|dann|dabei|im team))*$|^und (ich|i)$',
  '^(a |i )?(gdzie|ktory|ktora|na ktorym miejscu|na ktorej pozycji) (ja )?(jestem|stoje)( ja)?$|^a ja$',
  '^(y )?(yo )?(donde|en que (puesto|lugar|posicion)) (estoy|quedo|voy)( yo)?$|^y yo$',
])

/** "And where am I?" */
export const asksOwnRank = (text: string) => whereAmI.test(text)

export const ownRank = (
  records: RiderRecords,
  formatter: Formatter,
  scope: Scope,
): Answer | Promise<Answer> =>
  ofRides((all, words, ridden) => {
    const best = ownBest(ridden, words)
    return {
      head: [best && `${best}.`, words.say(seesRaces(all) ? texts.noRank : lapTexts.onlyOwn)]
        .filter(Boolean)
        .join(' '),
    }
  })(records, formatter, scope)
