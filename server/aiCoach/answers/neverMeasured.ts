/** Figures that riders ask for and no record of theirs ever holds: each is said to be unknown by its name. */

import { anyOf } from '../questions/askingHow'
import type { Basic } from './trackDayBasics'

/**
 * Pairs patterns of questions with a fixed reply in four languages, so that a question about an
 * unrecorded figure gets a plain "not recorded" and, for some, the nearest thing that is known.
 * Where `told` has two patterns, one finds the figure and the other narrows it: "how hot did my
 * tires get" has both the heat and a word of the past or of possession. The `not` patterns name
 * what would make it another question, such as "should" for tire heat or "what is" for lactate.
 * The words are spelled without accents, like "mussen" and "neumaticos", and new ones need the
 * same spelling.
 */
export const neverMeasured: Basic[] = [
  {
    told: [
      anyOf([
        'how (hot|warm) (did|were|was|got|have) (\\w+ ){0,4}(tires?|tyres?)|(what|which) (was the )?(tire|tyre) temperatures?',
        'wie (heiss|warm) (\\w+ ){0,5}reifen|reifentemperatur\\w*',
        'jak (gorace|cieple|nagrzane|goraca|ciepla) (\\w+ ){0,3}opon\\w*|temperatur\\w* (\\w+ )?opon\\w*',
        'temperatura (\\w+ ){0,5}(neumaticos?|gomas|ruedas)|(como|cuanto) (\\w+ ){0,2}(calientes|calentaron) (\\w+ ){0,3}(neumaticos|gomas)',
      ]),
      anyOf([
        'did|were|was|got|my',
        'wurden?|war(en)?|hatten?|meine?',
        'byl[aoy]|mialy?|moich|moje',
        'llegaron|estaban|fue|era|tenian|mis|calentaron|alcanzaron',
      ]),
    ],
    not: anyOf([
      'warmers?|should|must|if|when',
      '\\w*warmer\\w*|heizdecken|sollen?|mussen?|wenn',
      'koc\\w*|powin\\w+|gdy|jesli',
      'calentadores|mantas|deben?|si|cuando',
    ]),
    text: {
      en: 'How hot your tires got is not recorded. The hot pressure tells you most about it: measure it right after you come in, and enter it with the session.',
      pl: 'Temperatury Twoich opon nie są zapisane. Najwięcej mówi o nich ciśnienie na gorąco: zmierz je zaraz po zjeździe i wpisz przy sesji.',
      de: 'Wie heiß deine Reifen wurden, ist nicht aufgezeichnet. Am meisten sagt dir der Warmdruck: Miss ihn gleich nach dem Reinkommen und trag ihn bei der Session ein.',
      es: 'La temperatura de tus neumáticos no está registrada. Lo que más dice de ella es la presión en caliente: mídela nada más entrar y anótala en la tanda.',
    },
  },
  {
    told: [
      anyOf([
        '(how (many|much)|what) (\\w+ )?(g|gs|g forces?|g force)',
        '(wie ?viele?|welche) (\\w+ )?(g|g krafte?|gs)',
        '(ile|jakie) (\\w+ )?(g|przeciazeni\\w*)',
        '(cuant[oa]s?|que) (\\w+ )?(g|gs|fuerzas? g)',
      ]),
      anyOf(['brak\\w*', '\\w*brems\\w*', 'hamow\\w*|hamuj\\w*', 'fren\\w*']),
    ],
    text: {
      en: 'How many g you reach on the brakes is not recorded.',
      pl: 'Nie zapisano, ile g osiągasz na hamowaniu.',
      de: 'Wie viel g du beim Bremsen erreichst, ist nicht aufgezeichnet.',
      es: 'No está registrado cuántos g alcanzas en la frenada.',
    },
  },
  {
    told: [
      anyOf([
        'lactate',
        '\\w*laktat\\w*',
        'mleczan\\w*|kwas\\w* mlekow\\w*',
        'lactato|acido lactico',
      ]),
    ],
    not: anyOf(['what is|mean', 'was ist|bedeutet', 'co to|znaczy', 'que es|significa']),
    text: {
      en: 'Your lactate is not recorded: of your training I only know the exercises that you ticked off.',
      pl: 'Poziom mleczanu nie jest zapisany: z Twojego treningu znam tylko odhaczone ćwiczenia.',
      de: 'Dein Laktatwert ist nicht aufgezeichnet: Von deinem Training kenne ich nur die abgehakten Übungen.',
      es: 'Tu lactato no está registrado: de tu entrenamiento solo conozco los ejercicios marcados como hechos.',
    },
  },
  {
    told: [
      anyOf([
        'workshop|garage|mechanic',
        'werkstatt|mechaniker\\w*',
        'warszta\\w*|mechanik\\w*',
        'taller|mecanico',
      ]),
      anyOf([
        'hourly( rate)?|(per|an|by the) hour',
        'pro stunde|die stunde|stundensatz|stundenlohn',
        '(za|na) godzine|godzin[ay] (\\w+ )?(w warsztacie|pracy|mechanika)|stawk\\w* godzinow\\w*',
        '(por|la|a la) hora|tarifa',
      ]),
    ],
    text: {
      en: 'The hourly rate of your workshop is not recorded, only what each piece of work cost.',
      pl: 'Stawka godzinowa warsztatu nie jest zapisana, tylko koszt poszczególnych prac.',
      de: 'Der Stundensatz deiner Werkstatt ist nicht eingetragen, nur was die einzelnen Arbeiten gekostet haben.',
      es: 'La tarifa por hora del taller no está anotada, solo lo que costó cada trabajo.',
    },
  },
  {
    told: [
      anyOf([
        'instructors?|(riding )?coach(es)?',
        'instruktor\\w*|trainer',
        'instruktor\\w*|trener\\w*',
        'instructor\\w*|monitor\\w*',
      ]),
      anyOf([
        'earn\\w*|(get|are) paid|salary|wages?',
        'verdien\\w*|gehalt',
        'zarabia\\w*|zarobk\\w*',
        'gana[nr]?|cobra[nr]?|sueldo',
      ]),
    ],
    text: {
      en: 'What instructors earn is in none of your records.',
      pl: 'Żaden z Twoich zapisów nie mówi, ile zarabiają instruktorzy.',
      de: 'Was Instruktoren verdienen, steht in keiner deiner Aufzeichnungen.',
      es: 'Lo que ganan los instructores no está en ninguno de tus registros.',
    },
  },
]
