/** How to practise a part of riding: on the track, and off the motorcycle. */

import type { Topic } from '../questions/topics'
import type { Answering, Asked } from './answerParts'
import { cornerFacts } from './cornerAnswers'
import { drillTexts } from './drillTexts'
import { nextTraining } from './practiceAnswers'
import { practiceTexts as texts } from './practiceTexts'
import { isAtHome, type Skill, skillIn } from './ridingSkills'
import { exercisesOfSkill, practiceOffTheBike } from './skillExercises'

/** For these, the rider's notes on corners tell where to begin. */
const ofCorners: Skill[] = ['cornering', 'line', 'braking', 'brakingLater', 'trailBraking']

const now = /\b(now|jetzt|ahora|teraz)\b/

const ofRiding: Topic[] = [
  'cornering',
  'corner',
  'lean',
  'faster',
  'fast',
  'event',
  'session',
  'track',
]

/** "What should I practise next?" names nothing of riding. */
function asksPlan({ text, scope }: Asked) {
  if (scope?.category !== 'training') return false
  const { said } = scope
  return (said.has('next') || now.test(text)) && !ofRiding.some((one) => said.has(one))
}

/** How to practise a part of riding on the track, and which exercises help with it at home. */
const practice =
  (usual: Skill): Answering =>
  (records, formatter, asked) => {
    const { text, message = text, corners, scope } = asked
    const named = skillIn(text) ?? skillIn(message)
    if (!named && asksPlan(asked)) return nextTraining(records, formatter, asked)
    const { say } = formatter
    const skill = named ?? usual
    const trackId =
      scope?.place?.id ?? records.eventsToRide()[0]?.trackId ?? records.sessions()[0]?.trackId
    if (isAtHome(message)) return practiceOffTheBike(records, formatter, skill)
    const exercises = exercisesOfSkill(records, formatter, skill).map((one) => one.text)
    const isOfCorner = corners.length > 0 || ofCorners.includes(skill)
    const noted =
      isOfCorner && trackId ? cornerFacts(records, formatter, trackId, corners).lines : []
    return {
      head: say(drillTexts[skill]),
      facts: [...noted.slice(0, 2), exercises.length > 0 && say(texts.exercisesFor), ...exercises],
    }
  }

export const corneringPractice = practice('cornering')
export const brakingPractice = practice('braking')
