/** What riders want to know exactly about an event, of which no field tells, only its info text may. */

import type { Texts } from '../../lib/language'
import type { Scope } from '../questions/scope'
import type { Nuance } from '../questions/topics'

/**
 * Holds the wording, in four languages, of details about an event, and picks which of them a text
 * is about. The keys of this object do double duty: they name nuances that a question can carry,
 * and the type, the list of names and the texts for past events are all built on them.
 * particularsIn gets the words and nuances of a scope, tries a few exclusive readings first and
 * otherwise returns the keys found among the nuances.
 */
export const particulars = {
  briefing: {
    en: 'the time of the briefing',
    pl: 'godzina odprawy',
    de: 'die Zeit der Fahrerbesprechung',
    es: 'la hora del briefing',
  },
  ridingGroup: { en: 'your group', pl: 'Twoja grupa', de: 'deine Gruppe', es: 'tu grupo' },
  ridingStart: {
    en: 'the time of the first session',
    pl: 'godzina pierwszej sesji',
    de: 'die Zeit der ersten Session',
    es: 'la hora de la primera tanda',
  },
  signingOn: {
    en: 'the time of signing on',
    pl: 'godzina rejestracji',
    de: 'die Zeit der Anmeldung',
    es: 'la hora del registro',
  },
  scrutineering: {
    en: 'the time of scrutineering',
    pl: 'godzina badania technicznego',
    de: 'die Zeit der technischen Abnahme',
    es: 'la hora de las verificaciones',
  },
  entryDeadline: {
    en: 'the deadline for entries',
    pl: 'termin zapisów',
    de: 'der Anmeldeschluss',
    es: 'el plazo de inscripción',
  },
  paymentDue: {
    en: 'by when to pay',
    pl: 'termin płatności',
    de: 'bis wann zu zahlen ist',
    es: 'hasta cuándo hay que pagar',
  },
  cancelling: {
    en: 'the terms for cancelling',
    pl: 'warunki rezygnacji',
    de: 'die Bedingungen fürs Stornieren',
    es: 'las condiciones de cancelación',
  },
  companions: {
    en: 'who is coming along',
    pl: 'kto jeszcze jedzie',
    de: 'wer mitkommt',
    es: 'quién más viene',
  },
  entrants: {
    en: 'the number of riders and free places',
    pl: 'liczba zawodników i wolnych miejsc',
    de: 'die Zahl der Fahrer und der freien Plätze',
    es: 'el número de pilotos y de plazas libres',
  },
  journey: {
    en: 'the way from your home',
    pl: 'droga od Twojego domu',
    de: 'der Weg von dir zu Hause',
    es: 'el camino desde tu casa',
  },
  insurance: {
    en: 'the insurance',
    pl: 'ubezpieczenie',
    de: 'die Versicherung',
    es: 'el seguro',
  },
  coaching: {
    en: 'whether there are instructors',
    pl: 'czy są instruktorzy',
    de: 'ob Instruktoren da sind',
    es: 'si hay monitores',
  },
} satisfies Partial<Record<Nuance, Texts>>

/** The same of an event that is over. */
export const particularsThen: Partial<Record<keyof typeof particulars, Texts>> = {
  companions: {
    en: 'who came along',
    pl: 'kto jeszcze był',
    de: 'wer dabei war',
    es: 'quién más vino',
  },
}

export type Particular = keyof typeof particulars

/** Whether the organiser can tell. */
export const isOrganized = (one: Particular) => one !== 'companions' && one !== 'journey'

/**
 * Object.keys is typed as string[], hence the cast. The order of the entries above is also the
 * order in which particularsIn returns several particulars.
 */
const names = Object.keys(particulars) as Particular[] // its own names

/** The particulars that a question or a sentence of the info text is about. */
export function particularsIn({ said, nuances }: Pick<Scope, 'said' | 'nuances'>): Particular[] {
  const isEntering = nuances.has('enrolling') || nuances.has('signingOn')
  // "until when can I cancel without losing the money?" asks for no payment
  if (nuances.has('cancelling')) return ['cancelling']
  // Either nuance makes the question one about a limit in time, but they weigh differently below:
  // 'mustBy' is enough for the entry deadline, while 'atLatest' needs entering or signing on
  // beside it.
  const isLimit = nuances.has('atLatest') || nuances.has('mustBy')
  // This has to come before the entry deadline, since 'mustBy' alone would already settle for that
  // one. With 'mustBy' and a fee the result is paymentDue; add 'enrolling' and it is
  // entryDeadline.
  if (isLimit && said.has('fee') && !nuances.has('enrolling')) return ['paymentDue']
  if ((isLimit && isEntering) || nuances.has('mustBy')) return ['entryDeadline']
  // Without a limit, a nuance stands for itself: 'signingOn' alone gives signingOn, whereas
  // together with 'atLatest' it has become entryDeadline above. The result is empty if no nuance
  // matches a key.
  return names.filter((one) => nuances.has(one))
}
