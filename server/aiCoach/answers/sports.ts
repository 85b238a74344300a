/** Sports by the names that riders use. */

import type { ExcludedExercise, TrainingExercise } from '@/contract/raceReady'
import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { exerciseNamed } from '../../raceReady/translatePlan'
import { anyOf } from '../questions/askingHow'

/**
 * Recognizes a sport by one pattern that covers English, Polish, German and Spanish words. sportIn
 * returns the first sport whose pattern fits a question, or undefined, and isOfSport tests an
 * exercise of a plan with the pattern of that same sport, so question and plan are matched by the
 * same words. The exercise is looked up by name first and tested by its English name if found,
 * otherwise by the name it carries. Running and swimming alone have a kind, which is what ties a
 * sport to the exercises a rider can exclude.
 */
export type Sport = {
  name: Texts
  said: RegExp
  /** What the rider's training preferences may rule out. */
  kind?: ExcludedExercise
}

/**
 * The order counts, because the first match wins: a text that names both running and swimming is
 * taken for running. Patterns are written without accents, as both functions below pass their text
 * through plain first, so a new word has to be spelled that way. The lookarounds keep out talk of
 * riding: "long run" and "run wide" are no sport, while "went for a run" is. An exercise's name
 * goes through the same pattern, so a word added for questions also changes which exercises of a
 * plan are counted.
 */
const sports: Sport[] = [
  {
    name: { en: 'Running', pl: 'Bieganie', de: 'Laufen', es: 'Correr' },
    kind: 'running',
    said: anyOf([
      '(?<!test |dry |long )(runs?|running)(?! (wide|out|late|through|into|on|hot|in))|ran|jog(s|ged|ging)?|parkruns?|treadmill',
      'laufen|joggen|gejoggt|jogging|(?<!im )laufe?|laufrunden?|laufband|laufsprints|gerannt|(bin|war) (ich|i) (\\w+ ){0,6}(gelaufen|glaufen|grennt)',
      '(po|prze)?bieg(al|l|ac|nac)\\w*|biegani\\w*|(?<!(na|w|jakim|ktorym|ktory) )bieg(i|u|ow)?|biegow\\w*|przebiezk\\w*|truchta\\w*|biezni\\w*',
      'corr(er|i|o|ido|iendo|ia)|trot(ar|e|ado|ando)|footing|carrera suave',
    ]),
  },
  {
    name: { en: 'Cycling', pl: 'Jazda na rowerze', de: 'Radfahren', es: 'Bicicleta' },
    said: anyOf([
      'cycl(e|ed|es|ing)|bicycles?|bicycling|push ?bikes?|pedall?(ed|ing)|(mountain|road) ?bik(e|es|ing)|mtb|spinning',
      'radeln|geradelt|gradelt|radln?|fahrrad\\w*|rad ?(fahren|gefahren|touren?)|radfahrten?|(mit dem|am|aufm|auf dem) rad|rennrad\\w*|ergometer|mountainbik\\w*',
      'rower\\w*|kolarstw\\w*|pedalowal\\w*',
      'bicis?|bicicletas?|pedale\\w*|ciclismo',
    ]),
  },
  {
    name: { en: 'Swimming', pl: 'Pływanie', de: 'Schwimmen', es: 'Natación' },
    kind: 'swimming',
    said: anyOf([
      'swim(s|ming)?|swam|swum|(in|at|to) the pool',
      'schwimmen|geschwommen|gschwommen|(frei|hallen|schwimm)bad',
      '(po)?plywa(l\\w*|c|ni[ea])|basen(ie|u|em)?',
      'nad(ar|e|ado|ando)|natacion|piscina',
    ]),
  },
  {
    name: { en: 'Walking', pl: 'Chodzenie', de: 'Gehen und Wandern', es: 'Caminar' },
    said: anyOf([
      'hik(e|es|ed|ing)|walk(s|ed|ing)?',
      'wandern|gewandert|wanderung(en)?|spazier\\w*',
      'spacer\\w*|wedrow\\w*|marsz\\w*',
      'camin(ar|e|ado|ando|atas?)|senderismo|paseos?',
    ]),
  },
  {
    name: { en: 'Rowing', pl: 'Wiosłowanie', de: 'Rudern', es: 'Remo' },
    said: anyOf(['rowing|rowed', 'rudern|gerudert|rudergerat', 'wiosl\\w*', 'remar|remado|remo']),
  },
  {
    name: { en: 'Yoga', pl: 'Joga', de: 'Yoga', es: 'Yoga' },
    said: anyOf(['yoga', 'joga|jog[ie]']),
  },
  {
    name: { en: 'Climbing', pl: 'Wspinaczka', de: 'Klettern', es: 'Escalada' },
    said: anyOf([
      'climb(s|ed|ing)?|bouldering|bouldered',
      'klettern|geklettert|bouldern|gebouldert',
      'wspina\\w*|wspinaczk\\w*',
      'escal(ar|e|ado|ada|ando)',
    ]),
  },
  {
    name: { en: 'Skiing', pl: 'Narty', de: 'Skifahren', es: 'Esquí' },
    said: anyOf([
      'ski(s|ed|ing)?|snowboard\\w*',
      'ski ?(fahren|gefahren)|langlauf\\w*',
      'nart(y|ach)',
      'esqui(ar|e|ado|ando)?',
    ]),
  },
  {
    name: { en: 'Ball games', pl: 'Gry z piłką', de: 'Ballspiele', es: 'Juegos de pelota' },
    said: anyOf([
      'football|soccer|tennis|padel|squash|badminton|basketball|volleyball',
      'fussball|handball',
      'pilk[aei]|tenisa?|siatkowk\\w*|koszykowk\\w*',
      'futbol|tenis|baloncesto|voley',
    ]),
  },
]

/** The sport that a text names, if any. */
export const sportIn = (text: string) => sports.find(({ said }) => said.test(plain(text)))

/** Whether an exercise is of a sport, by its name in English if the plan's own exercises hold it. */
export const isOfSport = ({ said }: Sport, { name }: TrainingExercise) =>
  said.test(plain(exerciseNamed(name)?.name.en ?? name))
