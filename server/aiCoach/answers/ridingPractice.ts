/** How to practise a part of riding: on the track, and off the motorcycle. */

import type { TrainingCategory } from '@/contract/raceReady'
import type { BodyPart } from '../../raceReady/bodyParts'
import type { Topic } from '../questions/topics'
import type { Answering, Asked } from './answerParts'
import { cornerFacts } from './cornerAnswers'
import { drillTexts } from './drillTexts'
import { nextTraining } from './practiceAnswers'
import { practiceTexts as texts } from './practiceTexts'
import { isAtHome, type Skill, skillIn } from './ridingSkills'
import { suitedFacts } from './suitedExercises'

/** The parts of the body that work hardest; cornering needs the hips and the back. */
const ofArms: Skill[] = [
  'braking',
  'brakingLater',
  'trailBraking',
  'shifting',
  'throttle',
  'starting',
]

/** For these, the rider's notes on corners tell where to begin. */
const ofCorners: Skill[] = ['cornering', 'line', 'braking', 'brakingLater', 'trailBraking']

/** More would hide what to do on the track. */
const mostExercises = 3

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
    const { say, list } = formatter
    const skill = named ?? usual
    const trackId =
      scope?.place?.id ?? records.eventsToRide()[0]?.trackId ?? records.sessions()[0]?.trackId
    const kinds: TrainingCategory[] = ['sport_specific', 'mobility', 'strength']
    const wanted: BodyPart[] = ofArms.includes(skill)
      ? ['shoulder', 'back', 'elbow', 'wrist']
      : ['hip', 'back']
    const suited = kinds.flatMap((kind) =>
      suitedFacts(records, formatter, [kind], { count: 2, wanted }),
    )
    const drill = say(drillTexts[skill])
    const exercises = suited.map((one) => one.text)
    if (isAtHome(message))
      return {
        head: say(texts.offTheBike, { names: list(suited.map(({ name }) => name)) }),
        facts: exercises,
        next: drill,
      }
    const isOfCorner = corners.length > 0 || ofCorners.includes(skill)
    const noted =
      isOfCorner && trackId ? cornerFacts(records, formatter, trackId, corners).lines : []
    return {
      head: drill,
      facts: [
        ...noted.slice(0, 2),
        exercises.length > 0 && say(texts.exercisesFor),
        ...exercises.slice(0, mostExercises),
      ],
    }
  }

export const corneringPractice = practice('cornering')
export const brakingPractice = practice('braking')
