/** How much the rider ran, cycled or swam: only the exercises of his plans tell, and no distance is recorded. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { exclusionsIn } from '../../raceReady/suitableExercises'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { dateRangeText, type Scope } from '../questions/scope'
import { nuancesIn, type Topic, topicsIn } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import { daysWith, isDone, isDuring, sumOf } from './daysTrained'
import { isOfSport, type Sport, sportIn } from './sports'
import { profileOf } from './suitedExercises'
import { kindNames, trainingTexts } from './trainingTexts'

/**
 * Tells how much of a sport the rider did, going by the ticked exercises of his plans.
 * asksSportDone and asksSportAllowed sort questions by their words into those about the past and
 * those about permission, and return only true or false. sportDone then takes the sport and the
 * text, collects the days with matching exercises and words the answer. Distance and pace are
 * never given: a question about them is told that they are not recorded, with the sum of what was
 * done as a fact.
 */
const texts = {
  notRecorded: {
    en: '{what}: not recorded, and no exercise of this kind is ticked off in your plans.',
    pl: '{what}: nie ma tego w zapisach, a w planach nie jest odhaczone żadne takie ćwiczenie.',
    de: '{what}: nicht aufgezeichnet, und in deinen Plänen ist keine solche Übung abgehakt.',
    es: '{what}: no hay registro, y en tus planes no hay ningún ejercicio así marcado.',
  },
  distance: {
    en: '{what}: the distance is not recorded.',
    pl: '{what}: dystans nie jest zapisany.',
    de: '{what}: Die Kilometer sind nicht aufgezeichnet.',
    es: '{what}: la distancia no está registrada.',
  },
  pace: {
    en: '{what}: the pace is not recorded.',
    pl: '{what}: tempo nie jest zapisane.',
    de: '{what}: Das Tempo ist nicht aufgezeichnet.',
    es: '{what}: el ritmo no está registrado.',
  },
  onlyPlanned: {
    en: 'Only exercises of your plans count here: what you do beside them is not recorded.',
    pl: 'Liczą się tu tylko ćwiczenia z planów: tego, co robisz poza nimi, nie ma w zapisach.',
    de: 'Hier zählen nur Übungen deiner Pläne: Was du sonst machst, ist nicht aufgezeichnet.',
    es: 'Aquí solo cuentan los ejercicios de tus planes: lo que haces aparte no está registrado.',
  },
} satisfies Record<string, Texts>

/**
 * This and the patterns below hold no accented letters, so they fit text that has already been
 * made plain. sportDone does that itself, while asksSportFigure tests the text as it is given.
 */
const distance = anyOf([
  'how far|distance|kms?|kilomet\\w*|miles?',
  'wie ?weit|strecke',
  'jak daleko|dystans\\w*|kilometr\\w*',
  'distancia|que tan lejos',
])
const pace = anyOf([
  'how (fast|quick)|pace|speed',
  'wie schnell|tempo',
  'jak szybko|predkosc\\w*',
  'ritmo|que tan rapido|velocidad',
])

/** "How far?", "and how fast?" */
export const asksSportFigure = (text: string) => distance.test(text) || pace.test(text)

const figureText = (text: string) =>
  pace.test(text) ? texts.pace : distance.test(text) ? texts.distance : undefined

/**
 * The Polish part catches past forms by their ending, such as "biegalem" and "plywalam". "problem"
 * ends the same way and is therefore shut out.
 */
const wasDone = anyOf([
  'did|have i|i ve|been|went|was|were|ran|swam|last|ago|how ?s|how is|(long|furth|fast)est',
  'war|bin|hab|habe|zuletzt|letzte\\w*|gemacht|wie (lauft|geht)|(langst|weitest|schnellst)e\\w*',
  '(?!problem)\\w+l[ea]m|bylo|trwal\\w*|ostatni\\w*|jak (mi )?idzie|naj(dluz|dal|szyb)sz\\w*',
  'fui|he|hice|estuve|sali|fue|era|duro|ultim\\w+|corri|nade|monte|pedalee|camine|como (va|llevo)|mas larg[oa]s?',
])
/**
 * One of these words is enough to reject the question in asksSportDone, even if it holds a past
 * form too.
 */
const isAhead = anyOf([
  'can|could|(may|shall|will) i|allowed|ok to|good for|help\\w*|next|tomorrow',
  'soll\\w*|darf\\w*|kann|konnte|morgen|nachste\\w*|bringt|bringen|hilft|helfen',
  'moge|moglbym|moglabym|wolno|powin\\w+|jutro|nastepn\\w+|pomaga\\w*|daje',
  'puedo|podria|deberia|manana|proxim\\w+|ayuda\\w*|sirve',
])

const counting: Topic[] = ['count', 'howMuch', 'far']
/**
 * Words for running also turn up in talk of laps, races and bikes. Any of these topics marks the
 * question as one about riding or the plan, not about sport.
 */
const ofRiding: Topic[] = ['lap', 'track', 'bike', 'raceRun', 'event', 'here', 'corner', 'plan']

/** "How often did I go running?", but not "can I go for a jog?", "how many races did I run?" or "is running in my plan?" */
export function asksSportDone(text: string) {
  const said = topicsIn(text)
  // Asking for a number, a distance or a pace is enough without a past form: "running distance"
  // counts, though nothing in it says "did".
  const isCounted = counting.some((topic) => said.has(topic)) || asksSportFigure(text)
  return (
    !!sportIn(text) &&
    (isCounted || wasDone.test(text)) &&
    !isAhead.test(text) &&
    !nuancesIn(text).has('mustI') &&
    !ofRiding.some((topic) => said.has(topic))
  )
}

const mayI = anyOf([
  '(can|could|may|should) i|ok(ay)? to|allowed to',
  '(soll|sollte?|darf|kann|konnte?) (ich|i)',
  'moge|moglbym|moglabym|powinienem|powinnam|wolno mi',
  'puedo|podria|deberia|debo|me conviene',
])
/** "She wants to go running, I say better not. Who is right?" */
const wantsTo = anyOf([
  '(wants?|would like|d like|plans?|planning|thinking) (to|of|about) (\\w+ )?(run|running|jog|jogging)(?! (at|in|on|with|a|the|my) )',
  '(will|mochte|wollte|mocht) (\\w+ ){0,5}(joggen|laufen( gehen)?|rennen gehen)',
  '(chce|chcialabym|chcialbym|chciala|chcial) (\\w+ ){0,3}biega\\w*',
  'quier\\w+ (\\w+ )?(salir a|ir a|ponerme a|empezar a) (correr|trotar)',
])
const askingMore: Topic[] = ['count', 'howMuch', 'far', 'long', 'when', 'which', 'why', 'where']

/** "Should I go for a run tomorrow?" */
export function asksSportAllowed(text: string) {
  const said = topicsIn(text)
  const isAsked = mayI.test(text) && !askingMore.some((topic) => said.has(topic))
  // Only a sport with a kind can be ruled out by the preferences, so cycling, which has none,
  // always gives false. A wish matched by wantsTo counts even when the question asks for more.
  return !!sportIn(text)?.kind && (isAsked || wantsTo.test(text))
}

/** Whether the training preferences or the notes there rule out a sport. */
function isRuledOut(records: RiderRecords, { kind }: Sport) {
  // Looks in two places: the exercises excluded in the profile and those that exclusionsIn reads
  // from the free notes. A sport without a kind is never ruled out.
  const { excludedExercises, permanentNotes } = profileOf(records)
  return !!kind && [...excludedExercises, ...exclusionsIn(permanentNotes).kinds].includes(kind)
}

/** What the plans tell of the sport that a question names. */
export const sportDone =
  (sport: Sport, text: string) =>
  (records: RiderRecords, formatter: Formatter, { past }: Pick<Scope, 'past'>): Answer => {
    const { say } = formatter
    // An exercise must be both ticked off and of this sport. Without a period all days stay.
    const done = daysWith(records, formatter, (one) => isDone(one) && isOfSport(sport, one)).filter(
      (one) => !past || isDuring(records, past, one),
    )
    const what = [say(sport.name), past && dateRangeText(past, formatter)]
      .filter(Boolean)
      .join(', ')
    const sum = done.length > 0 && sumOf(done, what, formatter)
    const missing = figureText(plain(text))
    return {
      head: missing ? say(missing, { what }) : sum || say(texts.notRecorded, { what }),
      isOfAll: true,
      facts: [
        missing && sum,
        sum && say(texts.onlyPlanned),
        sport.kind &&
          isRuledOut(records, sport) &&
          say(trainingTexts.ruledOut, { kind: say(kindNames[sport.kind]) }),
      ],
    }
  }
