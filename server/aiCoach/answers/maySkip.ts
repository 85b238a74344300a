/** Whether a day of the plan may be left out, also for want of motivation. */

import type { TrainingCategory, TrainingExercise } from '@/contract/raceReady'
import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { weekdayName } from '../../raceReady/planner'
import { anyOf } from '../questions/askingHow'
import { type Topic, topicsIn } from '../questions/topics'
import { capitalized, type Formatter } from '../formatter'
import type { RiderRecords } from '../riderRecords'
import type { Answering } from './answerParts'
import { dayPlan, openOnes } from './practiceAnswers'
import { phaseHead } from './trainingPhases'

const texts = {
  may: {
    en: 'You can: one day left out does no harm. Mark its exercises as skipped.',
    pl: 'Możesz: jeden opuszczony dzień nie szkodzi. Oznacz jego ćwiczenia jako pominięte.',
    de: 'Das kannst du: Ein ausgelassener Tag schadet nicht. Markier seine Übungen als ausgelassen.',
    es: 'Puedes: saltarse un día no hace daño. Marca sus ejercicios como omitidos.',
  },
  nextDay: {
    en: 'The next day of training after that: {day}.',
    pl: 'Następny dzień treningu po nim: {day}.',
    de: 'Der nächste Trainingstag danach: {day}.',
    es: 'El siguiente día de entrenamiento: {day}.',
  },
  begin: {
    en: 'Only do the warm-up (5 min) and decide after it: beginning is the hardest part. If you still don’t feel like it, leave the day out.',
    pl: 'Zrób tylko rozgrzewkę (5 min) i potem zdecyduj: najtrudniej jest zacząć. Jeśli nadal się nie chce, odpuść ten dzień.',
    de: 'Mach nur das Aufwärmen (5 min) und entscheide danach: Anfangen ist das Schwerste. Hast du dann immer noch keine Lust, lass den Tag aus.',
    es: 'Haz solo el calentamiento (5 min) y decide después: lo más difícil es empezar. Si sigues sin ganas, sáltate el día.',
  },
  staysSame: {
    en: 'Nothing bad: the rest of the plan stays as it is, and what you left out need not be made up for.',
    pl: 'Nic złego: reszta planu zostaje bez zmian, a tego, co opuścisz, nie trzeba nadrabiać.',
    de: 'Nichts Schlimmes: Der Rest des Plans bleibt, wie er ist, und nachholen musst du es nicht.',
    es: 'Nada malo: el resto del plan sigue igual y no hace falta recuperar lo que te saltes.',
  },
  noneHard: {
    en: 'No need: nothing hard is left in this week’s plan, only {exercises}. That keeps you loose, so do it as planned.',
    pl: 'Nie trzeba: w planie na ten tydzień nie zostało nic ciężkiego, tylko {exercises}. To utrzymuje luz w ciele, więc zrób to zgodnie z planem.',
    de: 'Nicht nötig: Im Plan dieser Woche ist nichts Hartes mehr offen, nur {exercises}. Das hält dich locker, also mach es wie geplant.',
    es: 'No hace falta: en el plan de esta semana ya no queda nada duro, solo {exercises}. Eso te mantiene suelto, así que hazlo como está previsto.',
  },
  hardSoon: {
    en: 'Yes, leave out {exercises} ({day}): that close to riding, hard training only tires you. Keep the easy exercises.',
    pl: 'Tak, odpuść {exercises} ({day}): tak blisko jazdy ciężki trening tylko męczy. Lekkie ćwiczenia zostaw.',
    de: 'Ja, lass {exercises} ({day}) aus: So kurz vor dem Fahren macht hartes Training nur müde. Die leichten Übungen behältst du bei.',
    es: 'Sí, sáltate {exercises} ({day}): tan cerca de rodar, entrenar duro solo te cansa. Mantén los ejercicios suaves.',
  },
  hardEarly: {
    en: 'No, do it: the hard part is {exercises} ({day}), and until you ride there is time enough to recover.',
    pl: 'Nie, zrób to: ciężkie jest {exercises} ({day}), a do jazdy jest dość czasu na regenerację.',
    de: 'Nein, mach es: Hart ist {exercises} ({day}), und bis du fährst, bleibt genug Zeit zum Erholen.',
    es: 'No, hazlo: lo duro es {exercises} ({day}), y hasta que ruedes hay tiempo de sobra para recuperarte.',
  },
  doWhatYouCan: {
    en: 'No harm done: do what you can, leave out the rest and go on with the next planned day.',
    pl: 'Nic nie szkodzi: zrób tyle, ile się da, resztę odpuść i idź dalej z następnym dniem planu.',
    de: 'Das schadet nicht: Mach, was geht, lass den Rest aus und mach am nächsten geplanten Tag weiter.',
    es: 'No pasa nada: haz lo que puedas, deja el resto y sigue con el próximo día del plan.',
  },
  nothingToday: {
    en: 'You need not: nothing is left to do today.',
    pl: 'Nie musisz: na dziś nic już nie zostało.',
    de: 'Musst du auch nicht: Heute steht nichts mehr an.',
    es: 'No hace falta: hoy ya no te queda nada.',
  },
} satisfies Record<string, Texts>

const leavingOut = anyOf([
  '(?:can|could|may|should) i (?:\\w+ )?(?:skip|miss|leave out|drop)|(?:if|when) i (?:\\w+ )?(?:skip|miss|leave (?:out|it))',
  '(?:kann|darf|soll|sollte|konnte) (?:ich|i) (?:\\w+ ){0,7}(?:auslassen|weglassen|ausfallen|schwanzen|uberspringen|sausen)|wenn (?:ich|i) (?:\\w+ ){0,4}(?:auslasse|weglasse|schwanze|uberspringe|auslass)',
  '(?:moge|mozna|moglbym|moglabym|mam|powinienem|powinnam|lepiej) (?:\\w+ ){0,3}(?:odpuscic|opuscic|pominac|ominac)|(?:odpuscic|opuscic|pominac) (?:\\w+ ){0,2}(?:trening|cwiczeni\\w*)|(?:jak|jesli|gdy) (?:\\w+ ){0,3}(?:odpuszcze|opuszcze|pomine|omine)',
  '(?:puedo|podria|debo|deberia|mejor) (?:\\w+ )?(?:saltar(?:me)?|omitir|dejar)|si (?:me )?(?:\\w+ )?(?:salto|omito)',
])
const unwilling = anyOf([
  '(?:no|zero|lost|lack(?:ing)?|low) (?:\\w+ )?motivation|(?:can t|cant|cannot) be (?:bothered|arsed)|(?:don t|dont|do not) (?:\\w+ )?feel like|not in the mood|unmotivated',
  '(?:keine?|null|kaum) (?:\\w+ )?(?:lust|bock|motivation)|unmotiviert',
  'nie chce mi sie|nie mi sie nie chce|brak (?:mi )?(?:motywacji|checi)|nie mam (?:\\w+ )?(?:ochoty|motywacji|checi)',
  'no tengo (?:\\w+ )?(?:ganas|motivacion)|sin (?:ganas|motivacion)|(?:que|me da) pereza',
])
const hard = anyOf([
  'hard(er|est)?|tough(er|est)?|heavy|intens(e|ive)|intervals?',
  'hart(e|en|es|er|este)?|schwer(e|en|es|er|ste)?|anstrengend\\w*|intensiv\\w*|intervall\\w*',
  '(naj)?ciez(k|sz)\\w+|mocn\\w+|intensywn\\w+|interwal\\w*',
  'dur[oa]s?|fuertes?|intens[oa]s?|pesad[oa]s?|intervalos',
])
/** "The hard training before the race" names the race only for its day. */
const training = anyOf([
  'training|workout|exercises?|intervals?|gym',
  '\\w*training|einheit|ubung(en)?|intervalle?',
  'trening\\w*|cwiczeni\\w*|interwal\\w*|silowni\\w*',
  'entren\\w*|ejercicios?|intervalos|gimnasio',
])
/** What is left out of a day on the track is no training. */
const ofRiding: Topic[] = ['session', 'raceRun', 'track', 'lap', 'food', 'drink', 'bike', 'corner']

const isOfTraining = (text: string) => !ofRiding.some((topic) => topicsIn(text).has(topic))

/** "Can I skip Thursday?" */
export const asksMaySkip = (text: string) =>
  leavingOut.test(text) && (isOfTraining(text) || (hard.test(text) && training.test(text)))

/** "I don't feel like training today" */
export const lacksMotivation = (text: string) => unwilling.test(text) && isOfTraining(text)

const whatThen = anyOf([
  '(?:and )?what (?:happens|then|if i do)(?: (?:then|if i do|next))?$',
  '(?:und )?was (?:passiert|ist)(?: (?:dann|sonst))?$',
  '(?:a |i )?co (?:sie )?(?:wtedy|potem|stanie)(?: sie)?(?: wtedy| potem| stanie)?$',
  '(?:y )?que (?:pasa|pasaria)(?: (?:entonces|si lo hago|luego))?$',
])

/** "Can I skip Thursday?", "what happens then?" */
export const asksAfterSkipping = (text: string, before = '') =>
  whatThen.test(text) && asksMaySkip(before)

export const afterSkipping: Answering = (_records, { say }) => ({ head: say(texts.staysSame) })

const failing = anyOf([
  '^(?:and |but )?(?:what (?:happens )?)?(?:if|when) (?:i|that|it) (?:can ?t|cannot|don ?t|doesn ?t|won ?t|fail|didn ?t)(?: \\w+){0,4}$',
  '^(?:und |aber )?(?:was (?:ist |passiert )?)?wenn (?:\\w+ ){0,4}nicht (?:schaff\\w*|klappt|geht|gelingt|hinbekomm\\w*|hinkrieg\\w*|dazu komm\\w*)$',
  '^(?:a |i |ale )?(?:co )?(?:jak|jesli|jezeli|gdy) (?:\\w+ ){0,3}nie (?:\\w+ )?(?:wyjdzie|zdaze|zrobie|uda|dam rady|wyrobie|bede mogl\\w*)(?: \\w+){0,2}$',
  '^(?:y |pero )?(?:que pasa )?si (?:\\w+ ){0,2}no (?:\\w+ ){0,2}(?:puedo|sale|consigo|llego|logro|tiempo)(?: \\w+){0,2}$',
])

/** "What should I train today?", "and if I don't manage it?" */
export const asksAfterFailing = (text: string) => failing.test(text) && isOfTraining(text)

export const afterFailing: Answering = (records, { say, tag }) => {
  const { days } = records.training().planned(tag)
  const next = days.findIndex((day, at) => at > records.weekday && openOnes(day).length > 0)
  return {
    head: say(texts.doWhatYouCan),
    facts: [next > 0 && say(texts.nextDay, { day: capitalized(weekdayName(next, tag)) })],
  }
}

const dayMs = 86_400_000

const hardCategories: TrainingCategory[] = ['strength', 'hiit']

/** Muscles need so many days after hard training. */
const daysToRecover = 2

/** "The race is on Sunday, should I skip the hard one?" is told by what of the week is hard. */
function skippingHard(records: RiderRecords, formatter: Formatter, raceDay?: string) {
  const { say, list, tag } = formatter
  const { days } = records.training().planned(tag)
  const left = days
    .map((day, at) => ({ at, open: openOnes(day) }))
    .filter(({ at, open }) => at >= records.weekday && open.length > 0)
  const isHard = ({ category }: TrainingExercise) => hardCategories.includes(category)
  const last = left.findLast(({ open }) => open.some(isHard))
  const facts = [phaseHead(records, formatter)]
  if (!left.length) return { head: say(texts.nothingToday), facts }
  const namesIn = (some: TrainingExercise[]) => list([...new Set(some.map(({ name }) => name))])
  if (!last)
    return {
      head: say(texts.noneHard, { exercises: namesIn(left.flatMap(({ open }) => open)) }),
      facts,
    }
  const rideDay =
    raceDay ??
    records.comingEvents().find((one) => (one.startDate ?? '') > records.today)?.startDate
  const daysUntilRide = rideDay
    ? (Date.parse(rideDay.slice(0, 10)) - Date.parse(records.today)) / dayMs
    : Infinity
  const isSoon = daysUntilRide - (last.at - records.weekday) <= daysToRecover
  return {
    head: say(isSoon ? texts.hardSoon : texts.hardEarly, {
      exercises: namesIn(last.open.filter(isHard)),
      day: weekdayName(last.at, tag),
    }),
    facts,
  }
}

export const maySkip: Answering = (records, formatter, asked) => {
  const { say, tag } = formatter
  const { days } = records.training().planned(tag)
  const from = asked.scope?.coming?.from
  if (hard.test(plain(asked.text))) return skippingHard(records, formatter, from)
  const named = from
    ? records.weekday + (Date.parse(from) - Date.parse(records.today)) / dayMs
    : undefined
  const isOpen = (at: number) => !!days[at] && openOnes(days[at]).length > 0
  const left = days.map((_, at) => at).filter((at) => at >= records.weekday && isOpen(at))
  // a day of rest has nothing to leave out
  if (named !== undefined && days[named] && !isOpen(named))
    return dayPlan(records, formatter, asked)
  const skipped = named ?? left[0] ?? records.weekday
  const next = left.find((at) => at > skipped)
  const then =
    next !== undefined && say(texts.nextDay, { day: capitalized(weekdayName(next, tag)) })
  return {
    head: [say(texts.may), then].filter(Boolean).join(' '),
    facts: [phaseHead(records, formatter)],
  }
}

export const withoutMotivation: Answering = async (records, formatter, asked) => {
  const today = records.training().planned(formatter.tag).days[records.weekday]
  const isLeft = !!today && openOnes(today).length > 0
  const { head } = await dayPlan(records, formatter, { ...asked, text: '', scope: undefined })
  return {
    head: formatter.say(isLeft ? texts.begin : texts.nothingToday),
    facts: [head],
  }
}
