/** Forearms that are tired from riding and muscles that are sore from the gym are no injuries: nothing need be spared. */

import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import { leg } from '../raceReady/bodyParts'
import { painIn } from '../raceReady/painIn'
import type { CoachQuestion } from './answers/answerParts'
import { armPump } from './answers/armPump'
import { easingSoreness, exercisesFor } from './answers/exercisesFor'
import { isArmPump, isStiffBack, lowerBack, sitting } from './answers/painKinds'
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

/**
 * Answers riders whose body is tired or stiff without being injured. tiredMuscles tries arm pump
 * first, then a stiff back, then the question whether soreness is normal, and at last a wish for
 * stretches or exercises. The first case that fits decides, so the order matters where a text fits
 * several. ofSoreMuscles handles the last case and may still find nothing to say, which leaves the
 * message without a reply from here. The patterns are spelled without accents because they are
 * tested on the text after plain().
 */
const isNormal: Texts = {
  en: 'Yes, that is normal, most of all on the second day.',
  pl: 'Tak, to normalne, najmocniej czuć to drugiego dnia.',
  de: 'Ja, das ist normal, am stärksten am zweiten Tag.',
  es: 'Sí, es normal, sobre todo al segundo día.',
}

const stiffBack: Texts = {
  en: 'Most likely it is the way you sit: grip the tank with your knees, bend from the hips instead of rounding your lower back, and keep your arms loose. Stretch between the sessions. If it still hurts after a few days, or runs into a leg, see a doctor.',
  pl: 'Najpewniej to kwestia pozycji: ściskaj bak kolanami, pochylaj się z bioder, zamiast zaokrąglać dół pleców, i trzymaj luźno ręce. Między sesjami się rozciągnij. Jeśli po kilku dniach nadal boli albo ból schodzi do nogi, idź do lekarza.',
  de: 'Meist liegt es an der Haltung: Halt dich mit den Knien am Tank fest, beug dich aus der Hüfte, statt unten den Rücken rund zu machen, und lass die Arme locker. Dehn dich zwischen den Turns. Tut es nach ein paar Tagen noch weh oder zieht es ins Bein, geh zum Arzt.',
  es: 'Lo más probable es que sea la postura: aprieta el depósito con las rodillas, dóblate desde la cadera en vez de curvar la zona lumbar y lleva los brazos sueltos. Estira entre tandas. Si a los pocos días aún duele o baja a la pierna, ve al médico.',
}

/**
 * Besides the words for stretching, a general "what helps" counts as a wish to ease the soreness,
 * with room for one word in between, as in "what really helps".
 */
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

/**
 * Used for two things: to spot the question whether soreness is normal, and to keep a stiff back
 * with its own answer when the rider asks if it is a bad sign.
 */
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
  // The clauses that only tell of the soreness are set aside, so that the sore part is not taken
  // for the part to train. Of the rest, the clauses that ask count alone; if none asks, all of the
  // rest is used.
  const beside = clausesOf(text).filter((clause) => !isOfSoreness(clause))
  const asking = beside.filter(startsAsking)
  const asked = (asking.length ? asking : beside).join(', ')
  // Pain that remains once the words of soreness are taken out is more than tired muscles, so no
  // stretches or exercises are offered here.
  if (painIn(withoutSoreness(text))) return undefined
  const wanted = partsToTrain(asked)
  // If the question names no part itself, the parts come from the whole text. In "my legs are
  // dead, what stretches help?" the question has no part, but the legs stand in the clause before
  // it. When nothing is left beside the soreness, the whole text is also what is tested.
  if (loosening.test(plain(asked || text)))
    return easingSoreness(records, formatter, wanted.length ? wanted : partsToTrain(text))
  // Unlike stretches, exercises need a part that the question itself names: falling back on the
  // whole text would train the very muscles that are sore.
  return wanted.length && exercising.test(plain(asked))
    ? exercisesFor(records, formatter, { wanted, categories: ['strength', 'sport_specific'] })
    : undefined
}

const causeOrCure = anyOf([
  'why|helps?|do (about|against)|(can|should) i do|fix|avoid',
  'warum|wieso|woher|hilft|dagegen|(kann|soll) ich (\\w+ )?(tun|machen)',
  'dlaczego|czemu|skad|pomaga|pomoze|co (\\w+ ){0,2}(zrobic|robic)',
  'por que|ayuda|que (hago|puedo hacer)|evit\\w*',
])

/** Whoever asks for exercises, or for something else beside the pain, gets that. */
function asksOfBack(text: string) {
  // A text without a clause that asks leaves this empty, and a bare complaint then gets the advice
  // on posture. The wish for exercises is looked for in the whole text instead, as it may stand
  // outside a question.
  const asked = clausesOf(text).filter(startsAsking).join(', ')
  const said = plain(asked)
  return (
    !exercising.test(plain(text)) &&
    (!asked ||
      asksOwnFault(text) ||
      [sitting, lowerBack, ifNormal, causeOrCure].some((way) => way.test(said)))
  )
}

export function tiredMuscles(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
): Reply | undefined {
  const { text } = asked
  // Arm pump alone is not enough: the rider must also ask what they do wrong.
  if (isArmPump(text) && asksOwnFault(text))
    return { kind: 'advice', answer: () => armPump(records, formatter, asked) }
  if (isStiffBack(text) && asksOfBack(text))
    return {
      kind: 'advice',
      answer: () => ({ head: formatter.say(stiffBack), isGeneral: true }),
    }
  if (mayBeSore(text) && ifNormal.test(plain(text)) && isAboutTraining(asked)) {
    // The squats are cut out before parts are looked for, since "Kniebeugen" would otherwise read
    // as a knee. If no other part is named, the legs are taken: "sore from Kniebeugen" leaves no
    // part and gives the leg, while a text with neither part nor squats keeps an empty list.
    const parts = partsToTrain(text.replace(squats, ' '))
    const sore = parts.length || !squats.test(text) ? parts : [...leg]
    // The head is taken apart from the rest so that "yes, that is normal" can be put before it,
    // while everything else of the easing answer stays as it is.
    const { head, ...told } = easingSoreness(records, formatter, sore)
    return {
      kind: 'training',
      answer: () => ({ ...told, head: `${formatter.say(isNormal)} ${head}` }),
    }
  }
  // "my legs are dead after today's riding, any stretches?"
  const isSore = tellsOfSoreMuscles(text) || (hasOnlySoreness(text) && loosening.test(plain(text)))
  if (!isSore || !isAboutTraining(asked)) return undefined
  // Worked out at once and not inside the callback, because only its result shows whether there is
  // a reply at all.
  const answer = ofSoreMuscles(records, formatter, asked)
  return answer && { kind: 'training', answer: () => answer }
}
