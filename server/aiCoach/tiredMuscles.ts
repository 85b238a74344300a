/** Forearms that are tired from riding and muscles that are sore from the gym are no injuries: nothing need be spared. */

import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import { leg } from '../raceReady/bodyParts'
import { painIn } from '../raceReady/painIn'
import type { CoachQuestion } from './answers/answerParts'
import { armPump } from './answers/armPump'
import { easingSoreness, exercisesFor } from './answers/exercisesFor'
import { isArmPump } from './answers/painKinds'
import { asksOwnFault } from './answers/ridingSkills'
import { partsToTrain } from './answers/suitedExercises'
import {
  hasOnlySoreness,
  isOfSoreness,
  mayBeSore,
  tellsOfSoreMuscles,
  withoutSoreness,
} from './dangers/soreMuscles'
import { isAboutTraining } from './dangers/warnings'
import type { Formatter } from './formatter'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'
import { clausesOf, startsAsking } from './questions/parsedQuestion'
import type { RiderRecords } from './riderRecords'

const isNormal: Texts = {
  en: 'Yes, that is normal, most of all on the second day.',
  pl: 'Tak, to normalne, najmocniej czuć to drugiego dnia.',
  de: 'Ja, das ist normal, am stärksten am zweiten Tag.',
  es: 'Sí, es normal, sobre todo al segundo día.',
}

const loosening = anyOf([
  'stretch\\w*|loosen\\w*|mobility|(what|anything) (\\w+ )?(helps?|eases?)',
  'dehn\\w*|locker\\w*|mobil\\w*|was (\\w+ )?hilft',
  'rozciag\\w*|rozluzni\\w*|mobiln\\w*|co (\\w+ )?(pomaga|pomoze)',
  'estir\\w*|soltar\\w*|movilidad|que (\\w+ )?ayuda',
])
const exercising = anyOf([
  'exercises?|work ?outs?|train\\w*|strengthen\\w*',
  '\\w*ubung(en)?|trainier\\w*|training|starken',
  'cwicz\\w*|trening\\w*|trenowac|wzmocni\\w*',
  'ejercicios?|entren\\w*|fortalec\\w*',
])

const ifNormal = anyOf([
  'normal|bad sign|worr(y|ied)|ok(ay)?|supposed to',
  'normal|schlimm|ok(ay)?|bedenklich|muss das',
  'normaln\\w*|ok|zly znak|martwic',
  'normal|malo|preocup\\w*|mala senal',
])

/** They make the legs sore, though the German word names the knee. */
const squats = /kniebeug\p{L}*|squats?|przysiad\p{L}*|sentadillas?/iu

/** "Legs are dead after leg day, what stretches do you recommend?" */
function ofSoreMuscles(records: RiderRecords, formatter: Formatter, { text }: CoachQuestion) {
  const beside = clausesOf(text).filter((clause) => !isOfSoreness(clause))
  const asking = beside.filter(startsAsking)
  const asked = (asking.length ? asking : beside).join(', ')
  if (painIn(withoutSoreness(text))) return undefined
  const wanted = partsToTrain(asked)
  if (loosening.test(plain(asked || text)))
    return easingSoreness(records, formatter, wanted.length ? wanted : partsToTrain(text))
  return wanted.length && exercising.test(plain(asked))
    ? exercisesFor(records, formatter, { wanted, categories: ['strength', 'sport_specific'] })
    : undefined
}

export function tiredMuscles(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
): Reply | undefined {
  const { text } = asked
  if (isArmPump(text) && asksOwnFault(text))
    return { kind: 'advice', answer: () => armPump(records, formatter, asked) }
  if (mayBeSore(text) && ifNormal.test(plain(text)) && isAboutTraining(asked)) {
    const parts = partsToTrain(text.replace(squats, ' '))
    const sore = parts.length || !squats.test(text) ? parts : [...leg]
    const { head, ...told } = easingSoreness(records, formatter, sore)
    return {
      kind: 'training',
      answer: () => ({ ...told, head: `${formatter.say(isNormal)} ${head}` }),
    }
  }
  // "my legs are dead after today's riding, any stretches?"
  const isSore = tellsOfSoreMuscles(text) || (hasOnlySoreness(text) && loosening.test(plain(text)))
  if (!isSore || !isAboutTraining(asked)) return undefined
  const answer = ofSoreMuscles(records, formatter, asked)
  return answer && { kind: 'training', answer: () => answer }
}
