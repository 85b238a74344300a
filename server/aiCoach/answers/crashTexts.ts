/*
 * Holds the sentences that answer questions about crashes in the rider's notes, in four languages.
 * The function crashes picks one and fills the placeholders by name, so a renamed placeholder has
 * to change in each language and there too.
 */
import type { Texts } from '../../lib/language'

/**
 * The sentence "last" also follows "none" as a fact when a crash is noted outside the time or
 * place asked about. For "count", days are counted, not notes: two notes of one day make one.
 */
export const crashTexts = {
  last: {
    en: 'Last crash in your notes: {where}: “{note}”',
    pl: 'Ostatnia gleba w Twoich notatkach: {where}: „{note}”',
    de: 'Letzter Sturz in deinen Notizen: {where}: „{note}“',
    es: 'Última caída en tus notas: {where}: «{note}»',
  },
  corner: {
    en: 'T{corner}, by your note of {day}: “{note}”',
    pl: 'T{corner}, według Twojej notatki z {day}: „{note}”',
    de: 'T{corner}, laut deiner Notiz vom {day}: „{note}“',
    es: 'T{corner}, según tu nota del {day}: «{note}»',
  },
  noCorner: {
    en: 'Your note on the crash of {day} names no corner: “{note}”',
    pl: 'Notatka o glebie z {day} nie podaje zakrętu: „{note}”',
    de: 'Deine Notiz zum Sturz vom {day} nennt keine Kurve: „{note}“',
    es: 'Tu nota de la caída del {day} no nombra ninguna curva: «{note}»',
  },
  count: {
    en: '{where}: days with a crash in your notes: {days}.',
    pl: '{where}: dni z glebą w Twoich notatkach: {days}.',
    de: '{where}: Tage mit einem Sturz in deinen Notizen: {days}.',
    es: '{where}: días con una caída en tus notas: {days}.',
  },
  none: {
    en: '{where}: no crash is noted.',
    pl: '{where}: żadna gleba nie jest zanotowana.',
    de: '{where}: Kein Sturz ist notiert.',
    es: '{where}: no hay ninguna caída anotada.',
  },
  note: {
    en: '{where}: “{note}”',
    pl: '{where}: „{note}”',
    de: '{where}: „{note}“',
    es: '{where}: «{note}»',
  },
} satisfies Record<string, Texts>
