/*
 * Holds the texts shown when a conversation or message request is refused, each in English,
 * Polish, German and Spanish. The stores throw them with a status, and the check of a message's
 * content uses the last two.
 */
import type { TextList } from '../lib/language'

/**
 * `satisfies` checks the entries against TextList but keeps the exact keys, so a misspelt `texts.`
 * name fails at compile time. `notSharing` answers an attempt to open a conversation without an
 * accepted grant, while `sharingEnded` refuses writing in one that exists and stays readable.
 */
export const texts = {
  conversationNotFound: {
    en: 'Conversation not found',
    pl: 'Nie znaleziono rozmowy',
    de: 'Unterhaltung nicht gefunden',
    es: 'Conversación no encontrada',
  },
  messageNotFound: {
    en: 'Message not found',
    pl: 'Nie znaleziono wiadomości',
    de: 'Nachricht nicht gefunden',
    es: 'Mensaje no encontrado',
  },
  answeredElsewhere: {
    en: 'The message you answer is not in this conversation',
    pl: 'Wiadomości, na którą odpowiadasz, nie ma w tej rozmowie',
    de: 'Die Nachricht, auf die Sie antworten, gehört nicht zu dieser Unterhaltung',
    es: 'El mensaje al que respondes no está en esta conversación',
  },
  messageDeleted: {
    en: 'This message was deleted',
    pl: 'Ta wiadomość została usunięta',
    de: 'Diese Nachricht wurde gelöscht',
    es: 'Este mensaje se ha eliminado',
  },
  notSharing: {
    en: 'You do not share data with this person',
    pl: 'Nie udostępniasz danych tej osobie',
    de: 'Sie teilen keine Daten mit dieser Person',
    es: 'No compartes datos con esta persona',
  },
  sharingEnded: {
    en: 'You no longer share data with this person. You can still read here.',
    pl: 'Nie udostępniacie już sobie danych. Możesz tu nadal czytać.',
    de: 'Sie teilen keine Daten mehr mit dieser Person. Lesen können Sie hier weiterhin.',
    es: 'Ya no compartís datos. Aquí puedes seguir leyendo.',
  },
  messageTooLong: {
    en: 'The message is too long',
    pl: 'Wiadomość jest za długa',
    de: 'Die Nachricht ist zu lang',
    es: 'El mensaje es demasiado largo',
  },
  writeMessage: {
    en: 'Write a message first',
    pl: 'Najpierw napisz wiadomość',
    de: 'Schreiben Sie zuerst eine Nachricht',
    es: 'Escribe antes un mensaje',
  },
} satisfies TextList
