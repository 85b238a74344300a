/** "What do I work on to break 2:05?" wants riding, on the page of the training too: where time is lost, and even laps. */

import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import { asksWhatToPractise } from '../questions/nextRideAsked'
import type { Answer } from '../answer'
import { timeLost } from './cornerAnswers'
import { evenLaps } from './evenLaps'
import { ofRides } from './figureAnswers'
import { isAtHome, skillIn } from './ridingSkills'

const pace = anyOf([
  '[1-3] [0-5]\\d(?! ?(min|uhr|h|am|pm|godz)\\w*)|lap ?times?|(fast|quick)(er|est)? group|group (up|higher)',
  'runden ?zeit(en)?|bestzeit|(schnell|nachst|hoher)\\w* gruppe',
  'czas\\w* okrazen\\w*|(szybk|szybsz|wyzsz)\\w+ grup\\w*|grup\\w* (szybk|szybsz|wyzsz)\\w+',
  'tiempos? (de|por) vuelta|grupo (de (los )?)?(mas )?(rapid|alt)\\w*',
])
const training = anyOf(['train', 'trainier\\w*', '(po)?trenowac', 'entren(o|ar)'])
/** "Did I work on my lap times last week?" asks for no advice. */
const askingWhat = anyOf([
  'what|where|which|how',
  'was|wo|wor(an|auf)|welche\\w*|wie',
  'co|czym|gdzie|jak|ktor\\w+',
  'que|q|donde|como|cuales',
])
const lookingBack = anyOf([
  'did|have i|last',
  'habe? ich|letzte\\w*',
  '\\w+l[ea]m|ostatni\\w*',
  'he|hice|ultim[oa]',
])
/** Strength and fitness are trained at home. */
const ofBody = anyOf([
  'exercis\\w*|workouts?|gym|fit(ness)?|strength|muscles?|plan',
  '\\w*ubung(en)?|kraft\\w*|fit(ness)?|kondition|muskel\\w*|\\w*plan',
  'cwiczeni\\w*|silown\\w*|kondycj\\w*|sil[ey]|miesni\\w*|plan\\w*',
  'ejercicios?|gimnasio|en forma|fuerza|musculos?|plan',
])

export const asksForPace = (text: string) => {
  const said = plain(text)
  const isOfWork = asksWhatToPractise(text) || training.test(said)
  const isAdvice = isOfWork && askingWhat.test(said) && !lookingBack.test(said)
  return isAdvice && pace.test(said) && !ofBody.test(said) && !isAtHome(text) && !skillIn(text)
}

export const workForPace = ofRides(async (records, formatter, scope): Promise<Answer> => {
  const lost = await timeLost(records, formatter, scope)
  const even = await evenLaps(records, formatter, { id: '', corners: [], text: '', scope })
  return { ...lost, facts: [...(lost.facts ?? []), even.head] }
})
