/*
 * Puts a number together with its noun in the grammatical form that the number needs. The table
 * holds the forms of each noun by language, and counted picks one of them with the plural rules
 * built into Intl. A name that comes from elsewhere, as a plain string, can be checked with isNoun
 * before it is used as a key of the table.
 */
import type { Language } from '@/contract/languages'

/** The forms of a noun: singular, plural and, in Polish, the form for numbers like 2 to 4. */
type Forms = [one: string, many: string, few?: string]

/**
 * The position in a tuple carries the meaning: singular, general plural, then the Polish form for
 * 2 to 4. The third is left out where it equals the second, as with "dni" and "rzeczy". The
 * satisfies clause makes the type check fail when a noun lacks a language, yet keeps the exact
 * keys that isNoun narrows to.
 */
export const nouns = {
  day: {
    en: ['day', 'days'],
    pl: ['dzień', 'dni'],
    de: ['Tag', 'Tage'],
    es: ['día', 'días'],
  },
  week: {
    en: ['week', 'weeks'],
    pl: ['tydzień', 'tygodni', 'tygodnie'],
    de: ['Woche', 'Wochen'],
    es: ['semana', 'semanas'],
  },
  lap: {
    en: ['lap', 'laps'],
    pl: ['okrążenie', 'okrążeń', 'okrążenia'],
    de: ['Runde', 'Runden'],
    es: ['vuelta', 'vueltas'],
  },
  cleanLap: {
    en: ['clean lap', 'clean laps'],
    pl: ['czyste okrążenie', 'czystych okrążeń', 'czyste okrążenia'],
    de: ['saubere Runde', 'saubere Runden'],
    es: ['vuelta limpia', 'vueltas limpias'],
  },
  session: {
    en: ['session', 'sessions'],
    pl: ['sesja', 'sesji', 'sesje'],
    de: ['Session', 'Sessions'],
    es: ['sesión', 'sesiones'],
  },
  ride: {
    en: ['ride', 'rides'],
    pl: ['jazda', 'jazd', 'jazdy'],
    de: ['Fahrt', 'Fahrten'],
    es: ['rodada', 'rodadas'],
  },
  event: {
    en: ['event', 'events'],
    pl: ['wydarzenie', 'wydarzeń', 'wydarzenia'],
    de: ['Event', 'Events'],
    es: ['evento', 'eventos'],
  },
  tire: {
    en: ['tire', 'tires'],
    pl: ['opona', 'opon', 'opony'],
    de: ['Reifen', 'Reifen'],
    es: ['neumático', 'neumáticos'],
  },
  set: {
    en: ['full set', 'full sets'],
    pl: ['pełny komplet', 'pełnych kompletów', 'pełne komplety'],
    de: ['voller Satz', 'volle Sätze'],
    es: ['juego completo', 'juegos completos'],
  },
  motorcycle: {
    en: ['motorcycle', 'motorcycles'],
    pl: ['motocykl', 'motocykli', 'motocykle'],
    de: ['Motorrad', 'Motorräder'],
    es: ['moto', 'motos'],
  },
  setup: {
    en: ['setup', 'setups'],
    pl: ['ustawienie', 'ustawień', 'ustawienia'],
    de: ['Setup', 'Setups'],
    es: ['configuración', 'configuraciones'],
  },
  track: {
    en: ['track', 'tracks'],
    pl: ['tor', 'torów', 'tory'],
    de: ['Strecke', 'Strecken'],
    es: ['circuito', 'circuitos'],
  },
  corner: {
    en: ['corner', 'corners'],
    pl: ['zakręt', 'zakrętów', 'zakręty'],
    de: ['Kurve', 'Kurven'],
    es: ['curva', 'curvas'],
  },
  leftHander: {
    en: ['left-hander', 'left-handers'],
    pl: ['zakręt w lewo', 'zakrętów w lewo', 'zakręty w lewo'],
    de: ['Linkskurve', 'Linkskurven'],
    es: ['curva a izquierdas', 'curvas a izquierdas'],
  },
  rightHander: {
    en: ['right-hander', 'right-handers'],
    pl: ['zakręt w prawo', 'zakrętów w prawo', 'zakręty w prawo'],
    de: ['Rechtskurve', 'Rechtskurven'],
    es: ['curva a derechas', 'curvas a derechas'],
  },
  document: {
    en: ['document', 'documents'],
    pl: ['dokument', 'dokumentów', 'dokumenty'],
    de: ['Dokument', 'Dokumente'],
    es: ['documento', 'documentos'],
  },
  task: {
    en: ['task', 'tasks'],
    pl: ['zadanie', 'zadań', 'zadania'],
    de: ['Aufgabe', 'Aufgaben'],
    es: ['tarea', 'tareas'],
  },
  recording: {
    en: ['recording', 'recordings'],
    pl: ['nagranie', 'nagrań', 'nagrania'],
    de: ['Aufzeichnung', 'Aufzeichnungen'],
    es: ['grabación', 'grabaciones'],
  },
  race: {
    en: ['race', 'races'],
    pl: ['wyścig', 'wyścigów', 'wyścigi'],
    de: ['Rennen', 'Rennen'],
    es: ['carrera', 'carreras'],
  },
  exercise: {
    en: ['exercise', 'exercises'],
    pl: ['ćwiczenie', 'ćwiczeń', 'ćwiczenia'],
    de: ['Übung', 'Übungen'],
    es: ['ejercicio', 'ejercicios'],
  },
  person: {
    en: ['person', 'people'],
    pl: ['osoba', 'osób', 'osoby'],
    de: ['Person', 'Personen'],
    es: ['persona', 'personas'],
  },
  thing: {
    en: ['thing', 'things'],
    pl: ['rzecz', 'rzeczy'],
    de: ['Punkt', 'Punkte'],
    es: ['cosa', 'cosas'],
  },
} satisfies Record<string, Record<Language, Forms>>

/**
 * Looks at own keys alone, so that inherited names such as "toString" do not pass for nouns.
 */
export const isNoun = (name: string): name is keyof typeof nouns => Object.hasOwn(nouns, name)

/** A number with its noun in the right form, such as "33 laps". */
export function counted(count: number, [one, many, few = many]: Forms, tag: string) {
  // Intl names a category for the number, and just "one" and "few" are looked up; others, such as
  // "other" or "many", find nothing and take the general plural. In Polish 3 and 33 are "few" and
  // give "okrążenia", while 12 and 21 are "many" and give "okrążeń". English 0 is "other", hence
  // "0 laps". Where a noun has no third form, few defaults to many, so 3 gives "3 dni".
  const form = { one, few }[new Intl.PluralRules(tag).select(count) as string] ?? many
  // The number is written in the manner of the same language, so large counts get its own grouping
  // marks.
  return `${new Intl.NumberFormat(tag).format(count)} ${form}`
}
