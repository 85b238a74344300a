/** How long the rider's tires usually last, and why one wears quickly. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import type { Topic } from '../questions/topics'
import type { FigureAnswering } from './figureAnswers'
import { tireRows, wheelIn } from './ownedTires'
import { mean } from './sessionFigures'
import { sessionsOn, tireName, tireOf } from './tireRecords'
import { usageOf } from './tireAnswers'

/**
 * `usual` and `usualLaps` differ in the sessions, which are left out when their average rounds to
 * zero. {wheel} is filled with `front` or `rear`.
 */
const texts = {
  front: { en: 'front tires', pl: 'przednie', de: 'Vorderreifen', es: 'delanteros' },
  rear: { en: 'rear tires', pl: 'tylne', de: 'Hinterreifen', es: 'traseros' },
  usual: {
    en: 'Your worn-out {wheel} lasted {laps:lap} and {sessions:session} on average.',
    pl: 'Twoje zużyte opony ({wheel}) wytrzymały średnio {laps:lap} i {sessions:session}.',
    de: 'Deine verbrauchten {wheel} hielten im Schnitt {laps:lap} und {sessions:session}.',
    es: 'Tus neumáticos gastados ({wheel}) duraron de media {laps:lap} y {sessions:session}.',
  },
  usualLaps: {
    en: 'Your worn-out {wheel} lasted {laps:lap} on average.',
    pl: 'Twoje zużyte opony ({wheel}) wytrzymały średnio {laps:lap}.',
    de: 'Deine verbrauchten {wheel} hielten im Schnitt {laps:lap}.',
    es: 'Tus neumáticos gastados ({wheel}) duraron de media {laps:lap}.',
  },
  noneWorn: {
    en: 'None of your {wheel} of this kind is retired yet, so there is no average.',
    pl: 'Żadna z Twoich opon tego rodzaju ({wheel}) nie jest jeszcze odstawiona, więc nie ma średniej.',
    de: 'Noch ist keiner deiner {wheel} dieser Art ausgemustert, also gibt es keinen Durchschnitt.',
    es: 'Aún no has retirado ninguno de tus neumáticos de este tipo ({wheel}), así que no hay media.',
  },
  most: {
    en: 'The most of these so far: {tire}, {laps:lap} in {sessions:session}.',
    pl: 'Z nich najwięcej dotąd: {tire}, {laps:lap} ({sessions:session}).',
    de: 'Von ihnen am meisten bisher: {tire}, {laps:lap} in {sessions:session}.',
    es: 'De estos, el que más hasta ahora: {tire}, {laps:lap} en {sessions:session}.',
  },
  otherKind: {
    en: 'Retired, but of another kind: {tire}, {laps:lap}.',
    pl: 'Odstawiona, ale innego rodzaju: {tire}, {laps:lap}.',
    de: 'Ausgemustert, aber von anderer Art: {tire}, {laps:lap}.',
    es: 'Retirado, pero de otro tipo: {tire}, {laps:lap}.',
  },
  wears: {
    en: 'A tire wears quickly when it slides: the rear from too much throttle while leaning, the front from braking deep into the corner. A wrong hot pressure, a soft compound and hot asphalt add to it.',
    pl: 'Opona szybko się zużywa, gdy się ślizga: tylna od zbyt mocnego gazu w złożeniu, przednia od hamowania głęboko w zakręt. Do tego dochodzą złe ciśnienie na gorąco, miękka mieszanka i gorący asfalt.',
    de: 'Ein Reifen verschleißt schnell, wenn er rutscht: der hintere von zu viel Gas in Schräglage, der vordere vom Bremsen tief in die Kurve. Falscher Druck im heißen Reifen, eine weiche Mischung und heißer Asphalt kommen dazu.',
    es: 'Un neumático se gasta rápido cuando desliza: el trasero por demasiado gas inclinado, el delantero por frenar muy dentro de la curva. A eso se suman una presión en caliente incorrecta, un compuesto blando y el asfalto caliente.',
  },
  finished: {
    en: 'Cords, cuts or bulges, or wear holes no longer visible: not one more lap',
    pl: 'Widać osnowę, nacięcia, wybrzuszenia albo nie ma już wskaźników zużycia: ani jednego okrążenia więcej',
    de: 'Gewebe, Schnitte, Beulen oder keine Verschleißlöcher mehr zu sehen: keine Runde mehr',
    es: 'Lonas, cortes, bultos o agujeros de desgaste que ya no se ven: ni una vuelta más',
  },
  check: {
    en: 'Measure the pressure right after the next session: it is the first thing to correct.',
    pl: 'Zmierz ciśnienie zaraz po następnej sesji: to pierwsza rzecz do poprawy.',
    de: 'Miss den Druck gleich nach der nächsten Session: Er ist das Erste, was man korrigiert.',
    es: 'Mide la presión justo después de la próxima tanda: es lo primero que se corrige.',
  },
} satisfies Record<string, Texts>

/**
 * These have no accents, as in "gewohnlich", and `asksUsualLife` doesn't convert its text, so it
 * must be handed plain letters.
 */
const usually = anyOf([
  'usually|normally|typically|generally|on average|as a rule|tend to',
  'normal(erweise)?|gewohnlich|ublicherweise|im schnitt|durchschnittlich|in der regel|meistens',
  'zwykle|zazwyczaj|normalnie|przecietnie|srednio|na ogol',
  'sue(le|len|lo)|normalmente|habitualmente|de media|por lo general|en promedio',
])
/**
 * At least one of these must come with a word for "usually", because that word alone doesn't tell
 * what is asked.
 */
const ofLife: Topic[] = ['count', 'long', 'far', 'howMuch', 'endure']
const ofOthers: Topic[] = ['pressure', 'fee', 'spent', 'priced', 'hot', 'cold', 'time', 'best']

/** "How many sessions do I usually get out of a front?" */
export const asksUsualLife = (text: string, said: ReadonlySet<Topic>) =>
  usually.test(text) &&
  ofLife.some((topic) => said.has(topic)) &&
  !ofOthers.some((topic) => said.has(topic))

/** The average of the retired tires on the wheel that is meant, or what the others have run so far. */
export const usualLife: FigureAnswering = (records, formatter, { related, said }) => {
  const { say } = formatter
  // The tire in question sets the kind to compare with, and also the wheel if the question names
  // none.
  const own = tireOf(records, related.tire ?? '')
  // The wheel that is named goes first: asked beside a rear tire, "how long does a front usually
  // last?" is answered for the front.
  const orientation = wheelIn(said) ?? own.orientation
  const wheel = say(orientation === 'Front' ? texts.front : texts.rear)
  // Tires without laps are left out, as they would pull the average down. The sorting puts the
  // most laps first, and the filters below keep that order.
  const ofWheel = records
    .tires()
    .filter((tire) => tire.orientation === orientation && tire.laps > 0)
    .toSorted((one, other) => other.laps - one.laps)
  // Tires of different types aren't averaged together.
  const alike = ofWheel.filter(({ type }) => type === own.type)
  const sessionsOf = (tire: typeof own) => sessionsOn(records, tire.id).length
  // A tire still in use has laps ahead of it and would make the average too short, so just the
  // retired ones count.
  const retired = alike.filter(({ status }) => status === 'Retired')
  // The rows show all tires of this type on this wheel, the ones in use included, though the
  // average leaves those out.
  const rows = alike.length ? tireRows(alike, formatter) : []
  // The one with the most laps, thanks to the order above, or undefined if there is no tire of
  // this type.
  const [most] = alike
  // Retired tires of other types, told as facts when this type has none, so that the rider gets
  // something to go by.
  const others = ofWheel.filter(({ status, type }) => status === 'Retired' && type !== own.type)
  // Must come before the averages, which need at least one retired tire.
  if (!retired.length)
    return {
      head: [
        say(texts.noneWorn, { wheel }),
        most &&
          say(texts.most, { tire: tireName(most), laps: most.laps, sessions: sessionsOf(most) }),
      ]
        .filter(Boolean)
        .join(' '),
      facts: others.map((tire) => say(texts.otherKind, { tire: tireName(tire), laps: tire.laps })),
      rows,
    }
  // Rounded to whole sessions: 5, 6 and 6 average 5.67 and give 6.
  const sessions = Math.round(mean(retired.map(sessionsOf)))
  const laps = Math.round(mean(retired.map((tire) => tire.laps)))
  // Laps can be there with few or no sessions on record. With 0, 0 and 1 sessions the average of
  // 0.33 rounds to 0, and the sentence with laps alone is used.
  return { head: say(sessions ? texts.usual : texts.usualLaps, { wheel, laps, sessions }), rows }
}

/**
 * This and the next two are bare alternatives in plain letters, so they need the groups that
 * `quickWear` puts around them.
 */
const why = 'why|how come|warum|wieso|weshalb|dlaczego|czemu|por que'
const quickly = 'quick(ly)?|fast(er)?|soon|schnell(er)?|szybko|szybciej|rapido|pronto|poco'
/**
 * Short words such as "ab", "hin" or "weg" mean little by themselves. They are fit to be here
 * because `quickWear` also asks for a "why" and a word for "quickly".
 */
const wears = [
  'wear(s|ing)?|worn|gone|go(es|ing)? off|eat(s|ing)?|chew\\w*|burn\\w*|shred\\w*|finished|dead',
  'verschlei\\w*|verschliss\\w*|abgefahren|runter|hin|durch|kaputt|weg|fertig|ab',
  'zuzyw\\w*|zuzyl\\w*|scier\\w*|konczy|koncza|zjada\\w*|znika\\w*|leci',
  'gast\\w*|desgast\\w*|com(e|o|en)|dura\\w*|acab\\w*',
].join('|')
/**
 * Both lookaheads start right after the "why", so the other two words may follow in either order:
 * "why does it wear so quickly" and "why is it so quickly gone" both match. "It wears quickly,
 * why?" doesn't, as nothing follows the "why".
 */
const quickWear = new RegExp(`\\b(?:${why})\\b(?=.*\\b(?:${quickly})\\b)(?=.*\\b(?:${wears})\\b)`)

/** "Why does the rear wear so quickly?" */
export const asksWhyItWears = (text: string) => quickWear.test(text)

/**
 * The causes are the same for everyone; the tire in question adds just a fact on its use.
 */
export const whyItWears: FigureAnswering = (records, formatter, { related }) => {
  const { say } = formatter
  // Searched with `find`, so a question without a tire gives undefined and still gets its answer.
  const tire = records.tires().find(({ id }) => id === related.tire)
  // The answer is marked as general just when no tire of the rider's own is in it.
  return {
    head: say(texts.wears),
    facts: [tire && usageOf(tire, formatter), say(texts.finished)],
    next: say(texts.check),
    isGeneral: tire ? undefined : true,
  }
}
