/*
 * Holds the wording for answers about the spare parts list: what is in stock, used up, running low
 * or on order, what the missing parts cost, and why nothing can be shown. It is plain data with no
 * logic, and its only import is a type, so loading it pulls in nothing else. Whole sentences stand
 * beside short labels and fragments that need a context around them. The partTexts that partOfDay
 * uses come from figureTexts and are a different table under the same name.
 */
import type { Texts } from '../../lib/language'

/**
 * The placeholders {parts}, {count}, {price} and {amount} are the same in all four languages of an
 * entry and must stay so, as one set of values fills them all. The Polish text of all puts the
 * number after a colon, so its noun needs no form that depends on the number. Entries such as
 * each, ordered and low have no full stop, unlike the sentences. The satisfies check reports an
 * entry that does not fit Texts.
 */
export const partTexts = {
  closed: {
    en: 'The spare parts are not shared with you.',
    pl: 'Części zamienne nie są Ci udostępnione.',
    de: 'Die Ersatzteile sind nicht für dich freigegeben.',
    es: 'Los recambios no están compartidos contigo.',
  },
  empty: {
    en: 'Your spare parts list is empty.',
    pl: 'Twoja lista części zamiennych jest pusta.',
    de: 'Deine Ersatzteilliste ist leer.',
    es: 'Tu lista de recambios está vacía.',
  },
  none: {
    en: 'Your spare parts list has nothing of that kind.',
    pl: 'Na Twojej liście części zamiennych nie ma nic takiego.',
    de: 'In deiner Ersatzteilliste steht nichts dergleichen.',
    es: 'En tu lista de recambios no hay nada de ese tipo.',
  },
  notForThis: {
    en: 'None for this motorcycle, only for another.',
    pl: 'Nic do tego motocykla, tylko do innego.',
    de: 'Für dieses Motorrad nichts, nur für ein anderes.',
    es: 'Nada para esta moto, solo para otra.',
  },
  some: {
    en: 'In stock: {parts}.',
    pl: 'W zapasie: {parts}.',
    de: 'Auf Lager: {parts}.',
    es: 'En stock: {parts}.',
  },
  used: {
    en: 'None left: {parts}.',
    pl: 'Nic nie zostało: {parts}.',
    de: 'Keine mehr da: {parts}.',
    es: 'No queda nada: {parts}.',
  },
  all: {
    en: 'Your spare parts list has {count} entries.',
    pl: 'Liczba pozycji na Twojej liście części zamiennych: {count}.',
    de: 'Deine Ersatzteilliste hat {count} Einträge.',
    es: 'Tu lista de recambios tiene {count} entradas.',
  },
  each: {
    en: '{price} each',
    pl: '{price} za sztukę',
    de: '{price} pro Stück',
    es: '{price} por unidad',
  },
  ordered: { en: 'ordered', pl: 'zamówione', de: 'bestellt', es: 'pedido' },
  onOrder: {
    en: 'On order: {parts}.',
    pl: 'Zamówione: {parts}.',
    de: 'Bestellt: {parts}.',
    es: 'Pedido: {parts}.',
  },
  noneOrdered: {
    en: 'No spare part is marked as ordered.',
    pl: 'Żadna część nie jest oznaczona jako zamówiona.',
    de: 'Kein Ersatzteil ist als bestellt markiert.',
    es: 'Ningún recambio está marcado como pedido.',
  },
  toBuy: {
    en: 'What you are short of costs {amount}.',
    pl: 'To, czego brakuje, kosztuje {amount}.',
    de: 'Was dir fehlt, kostet {amount}.',
    es: 'Lo que te falta cuesta {amount}.',
  },
  notOrdered: {
    en: 'Not marked as ordered.',
    pl: 'Nieoznaczone jako zamówione.',
    de: 'Nicht als bestellt markiert.',
    es: 'No está marcado como pedido.',
  },
  noNumber: {
    en: 'No part number is recorded.',
    pl: 'Numer części nie jest zapisany.',
    de: 'Die Teilenummer ist nicht eingetragen.',
    es: 'La referencia no está anotada.',
  },
  part: { en: 'Part', pl: 'Część', de: 'Teil', es: 'Pieza' },
  place: { en: 'Place', pl: 'Miejsce', de: 'Ort', es: 'Lugar' },
  units: { en: 'Units', pl: 'Sztuki', de: 'Stück', es: 'Unidades' },
  enough: {
    en: 'No spare part is running low.',
    pl: 'Żadna część zamienna się nie kończy.',
    de: 'Kein Ersatzteil geht zur Neige.',
    es: 'Ningún recambio se está acabando.',
  },
  low: {
    en: 'Too few: {parts}',
    pl: 'Za mało: {parts}',
    de: 'Zu wenig: {parts}',
    es: 'Faltan: {parts}',
  },
} satisfies Record<string, Texts>
