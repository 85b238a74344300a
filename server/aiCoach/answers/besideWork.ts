/** Training beside a job: what matters most, spread over the one or two evenings that are left. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import type { Answering } from './answerParts'
import { allRound } from './lastingLonger'
import { trainingTexts } from './trainingTexts'

/**
 * Answers how to keep up training beside a job. The question has to name training, a job or
 * family, and the trouble of fitting them together, and must not ask for three to five times a
 * week. The answer takes the exercises of allRound, splits them into endurance and strength, and
 * spreads them over two evenings, or puts them into one if the rider has no more. It ends with the
 * setting that makes the plan follow the same number of days.
 */
const texts = {
  two: {
    en: 'Two evenings a week are enough to stay in form: one for strength ({strength}), the other for endurance ({endurance}), with a day between.',
    pl: 'Dwa wieczory w tygodniu wystarczą, by utrzymać formę: jeden na siłę ({strength}), drugi na wytrzymałość ({endurance}), z dniem przerwy pomiędzy.',
    de: 'Zwei Abende in der Woche reichen, um in Form zu bleiben: einer für Kraft ({strength}), der andere für Ausdauer ({endurance}), mit einem Tag dazwischen.',
    es: 'Dos tardes por semana bastan para mantener la forma: una para la fuerza ({strength}) y otra para la resistencia ({endurance}), con un día en medio.',
  },
  one: {
    en: 'One evening a week is little, but it counts: first endurance ({endurance}), then strength ({strength}). Walk or cycle to work on the other days.',
    pl: 'Jeden wieczór w tygodniu to mało, ale się liczy: najpierw wytrzymałość ({endurance}), potem siła ({strength}). W inne dni idź do pracy pieszo albo jedź rowerem.',
    de: 'Ein Abend in der Woche ist wenig, aber er zählt: zuerst Ausdauer ({endurance}), dann Kraft ({strength}). Geh an den anderen Tagen zu Fuß oder fahr mit dem Rad zur Arbeit.',
    es: 'Una tarde por semana es poco, pero cuenta: primero resistencia ({endurance}) y luego fuerza ({strength}). Los otros días ve al trabajo andando o en bici.',
  },
  setDays: {
    en: 'Set “Training days per week” to {count} in your training preferences, and the plan keeps to it.',
    pl: 'Ustaw „Dni treningowe w tygodniu” na {count} w preferencjach treningowych, a plan będzie się tego trzymał.',
    de: 'Stell in deinen Trainingsvorlieben „Trainingstage pro Woche“ auf {count}, dann hält sich der Plan daran.',
    es: 'Pon “Días de entrenamiento por semana” en {count} en tus preferencias de entrenamiento y el plan lo respetará.',
  },
} satisfies Record<string, Texts>

const training = anyOf([
  'train\\w*|work ?outs?|exercis\\w*|fit|gym',
  'train\\w*|sport|\\w*ubung(en)?|uben|fit',
  'tren\\w*|cwicz\\w*|silowni\\w*|form[aey]',
  'entren\\w*|ejercicios?|gimnasio|forma',
])
/**
 * The English "work" needs company, as in "with work" or "work late", because alone it could be
 * part of "work out". Children and family count like a job, as they take the same evenings.
 */
const job = anyOf([
  'work(ing)? (full ?time|late|long|shifts?|a lot)|(my |a |the )?(job|shifts?|office|kids|family)|(with|around|beside|after|and) work',
  'arbeit\\w*|job|schicht\\w*|buro|familie|kindern?',
  'prac(a|y|e|uje|owac)|robot[aey]|zmian(y|ach)|rodzin\\w*|dzie(ci|cmi)',
  'trabaj\\w*|curro|turnos|oficina|familia|ninos',
])
const fittingIn = anyOf([
  '(fit|squeeze) (\\w+ ){0,3}in|combine|balance|juggle|find (the )?time|manage|(no|little|not much|hardly any) time|(only|just) (\\w+ ){0,3}(evenings?|time)',
  'vereinbar\\w*|unter(bring\\w*| einen hut)|kombinier\\w*|schaff\\w*|(keine?|kaum|wenig) zeit|nur (\\w+ ){0,4}(abends?|zeit)',
  'pogodzi\\w*|polaczy\\w*|(znalezc|brak\\w*|malo|nie mam) (\\w+ )?czasu?|(czas )?tylko (\\w+ ){0,3}(wieczor\\w*|czas\\w*)',
  'compagin\\w*|combin\\w*|concili\\w*|(sin|poco|no tengo) tiempo|(solo|solamente) (\\w+ ){0,4}(noches?|tardes?|tiempo)',
])
/**
 * Only chooses between the two plans. A question that says nothing of how often gets the plan for
 * two evenings.
 */
const once = anyOf([
  'once (a|per) week|(one|1) (evening|day|night|time|session)',
  '(ein ?mal|1 ?(mal|x)) (\\w+ )?(die|pro|in der) woche|ein(en)? (abend|tag)',
  '(1|jeden|raz) (raz |wieczor |dzien )?w tyg\\w*',
  '(una|1) (vez|tarde|noche) (a|por) (la )?semana|un dia',
])
/** Then two evenings are no plan. */
const oftener = anyOf([
  '(three|four|five|3|4|5) (times|days|evenings|nights|sessions|x)',
  '(drei|vier|funf|3|4|5) ?(mal|tage|abende|einheiten|x)',
  '(trzy|cztery|piec|3|4|5) (razy|dni|wieczor\\w*|treningi)',
  '(tres|cuatro|cinco|3|4|5) (veces|dias|tardes|noches|sesiones)',
])

/** "How do I fit training in with work? I only have time in the evening" */
export const asksBesideWork = (text: string) =>
  training.test(text) && job.test(text) && fittingIn.test(text) && !oftener.test(text)

export const besideWork: Answering = (records, formatter, { text }) => {
  const { say, list } = formatter
  // Fetched once and used three times, so the exercises named in the head are the same as those
  // described in the facts.
  const suited = allRound(records, formatter)
  // Cardio and interval training count as endurance. Whatever else allRound returns is listed
  // under strength, so no exercise is lost between the two.
  const isEndurance = ({ exercise }: (typeof suited)[number]) =>
    exercise.category === 'cardio' || exercise.category === 'hiit'
  // Decides both the head and the count in the setting. The two have to agree: one evening goes
  // with 1 day a week, two evenings with 2.
  const isOnce = once.test(text)
  const namesOf = (some: typeof suited) => list(some.map(({ name }) => name))
  // The note against training today comes first among the facts, and only when daysToEvent is
  // exactly 0. On other days that place holds false instead of a text.
  return {
    head: say(isOnce ? texts.one : texts.two, {
      strength: namesOf(suited.filter((one) => !isEndurance(one))),
      endurance: namesOf(suited.filter(isEndurance)),
    }),
    facts: [
      records.training().phase.daysToEvent === 0 && say(trainingTexts.notToday),
      ...suited.map((exercise) => exercise.text),
    ],
    next: say(texts.setDays, { count: isOnce ? 1 : 2 }),
  }
}
