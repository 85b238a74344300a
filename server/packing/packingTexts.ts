/*
 * Supplies the wording of the packing suggestions in English, Polish, German and Spanish, apart
 * from the rules that decide which ones are made. `suggestPacking` finds an entry by the key of
 * its rule, picks the reader's language and replaces the placeholders in braces with the values of
 * a finding, in the name and the reason alike. A placeholder must therefore carry the exact name
 * of a value that the rule returns. Distances, temperatures and pressures arrive with their unit
 * already attached, so the texts add none.
 */
import type { InEachLanguage } from '@/contract/languages'
import type { Texts } from '../lib/language'

/**
 * The two are read by position, and since both are strings, swapping them still compiles.
 * Placeholders are not checked by the compiler either, so renaming a value in a rule means
 * changing all four languages. For `fuel`, the values total "216 km", distance "108 km", track
 * "Brno" and days 2 give "Fuel for 216 km" and "At Brno you ride about 108 km a day. Days: 2."
 * Each language may order its placeholders freely, as the Polish text does by starting with the
 * track. Putting a count after a colon avoids plural forms: "Days: 1" reads as well as "Days: 2".
 */
type Text = [name: string, reason: string]

/** For each rule: name and reason of its suggestion. */
export const packingTexts = {
  basics: {
    en: ['Helmet, leathers, gloves and boots', 'Your own checklist is still empty.'],
    pl: ['Kask, kombinezon, rękawice i buty', 'Twoja własna lista jest jeszcze pusta.'],
    de: ['Helm, Lederkombi, Handschuhe und Stiefel', 'Deine eigene Checkliste ist noch leer.'],
    es: ['Casco, mono, guantes y botas', 'Tu propia lista todavía está vacía.'],
  },
  tools: {
    en: ['Tools, stands and tire warmers', 'Your own checklist is still empty.'],
    pl: ['Narzędzia, stojaki i koce grzewcze', 'Twoja własna lista jest jeszcze pusta.'],
    de: ['Werkzeug, Ständer und Reifenwärmer', 'Deine eigene Checkliste ist noch leer.'],
    es: ['Herramientas, caballetes y calentadores', 'Tu propia lista todavía está vacía.'],
  },
  own: {
    en: ['{item}', 'It is on your own checklist.'],
    pl: ['{item}', 'Jest na Twojej własnej liście.'],
    de: ['{item}', 'Steht auf deiner eigenen Checkliste.'],
    es: ['{item}', 'Está en tu propia lista.'],
  },
  fuel: {
    en: ['Fuel for {total}', 'At {track} you ride about {distance} a day. Days: {days}.'],
    pl: ['Paliwo na {total}', '{track}: jeździsz około {distance} dziennie. Dni: {days}.'],
    de: ['Benzin für {total}', '{track}: Du fährst etwa {distance} am Tag. Tage: {days}.'],
    es: ['Gasolina para {total}', 'En {track} haces unos {distance} al día. Días: {days}.'],
  },
  overnight: {
    en: ['Extension lead, lighting and things for the night', 'Days of the event: {days}.'],
    pl: ['Przedłużacz, oświetlenie i rzeczy na noc', 'Dni wydarzenia: {days}.'],
    de: ['Kabeltrommel, Licht und Sachen für die Nacht', 'Tage des Events: {days}.'],
    es: ['Alargador, luz y lo necesario para la noche', 'Días del evento: {days}.'],
  },
  tire: {
    en: ['{tire}', 'Planned for this event; laps so far: {laps}.'],
    pl: ['{tire}', 'Zaplanowana na to wydarzenie; okrążenia do tej pory: {laps}.'],
    de: ['{tire}', 'Für dieses Event geplant; bisherige Runden: {laps}.'],
    es: ['{tire}', 'Previsto para este evento; vueltas hasta ahora: {laps}.'],
  },
  spareTire: {
    en: ['A tire in reserve for {tire}', 'It has {laps} laps on it already.'],
    pl: ['Zapasowa opona zamiast {tire}', 'Ma już {laps} okrążeń.'],
    de: ['Ersatz für {tire}', 'Der Reifen hat schon {laps} Runden.'],
    es: ['Un neumático de reserva para {tire}', 'Ya lleva {laps} vueltas.'],
  },
  rainTires: {
    en: ['Rain tires and rain suit', 'Chance of rain while riding: up to {rain}% ({source}).'],
    pl: [
      'Opony deszczowe i strój przeciwdeszczowy',
      'Szansa na deszcz podczas jazd: do {rain}% ({source}).',
    ],
    de: [
      'Regenreifen und Regenkombi',
      'Regenrisiko während der Fahrzeit: bis {rain} % ({source}).',
    ],
    es: [
      'Neumáticos y traje de lluvia',
      'Probabilidad de lluvia al rodar: hasta el {rain} % ({source}).',
    ],
  },
  cold: {
    en: [
      'Warm layer to wear between the sessions',
      'As cold as {temperature} while riding ({source}).',
    ],
    pl: ['Ciepła odzież na przerwy', 'Podczas jazd nawet {temperature} ({source}).'],
    de: [
      'Warme Jacke für die Pausen',
      'Während der Fahrzeit bis hinunter auf {temperature} ({source}).',
    ],
    es: ['Ropa de abrigo para las pausas', 'Al rodar baja hasta {temperature} ({source}).'],
  },
  heat: {
    en: ['Shade and plenty of water', 'As hot as {temperature} while riding ({source}).'],
    pl: ['Osłona przed słońcem i dużo wody', 'Podczas jazd nawet {temperature} ({source}).'],
    de: ['Schatten und viel Wasser', 'Während der Fahrzeit bis zu {temperature} ({source}).'],
    es: ['Sombra y mucha agua', 'Al rodar sube hasta {temperature} ({source}).'],
  },
  sprocket: {
    en: ['Rear sprocket, {teeth} teeth', 'For “{other}”, which you have ridden at {track} too.'],
    pl: [
      'Tylna zębatka, {teeth} z.',
      'Do ustawienia „{other}”, na którym też tu jeździłeś: {track}.',
    ],
    de: [
      'Kettenrad, {teeth} Zähne',
      'Für „{other}“, das du hier auch schon gefahren bist: {track}.',
    ],
    es: ['Corona de {teeth} dientes', 'Para «{other}», con la que también has rodado en {track}.'],
  },
  part: {
    en: ['{part}', 'Often needed on track days. In your stock: {quantity}.'],
    pl: ['{part}', 'Często potrzebne na torze. W Twoim magazynie: {quantity}.'],
    de: ['{part}', 'An Renntagen oft gebraucht. In deinem Bestand: {quantity}.'],
    es: ['{part}', 'Suele hacer falta en pista. En tu inventario: {quantity}.'],
  },
  oil: {
    en: ['Engine oil and filter', 'Left until the oil service: {distance}.'],
    pl: ['Olej silnikowy i filtr', 'Do wymiany oleju zostało: {distance}.'],
    de: ['Motoröl und Filter', 'Bis zum Ölservice bleiben: {distance}.'],
    es: ['Aceite de motor y filtro', 'Hasta el cambio de aceite quedan: {distance}.'],
  },
  pressures: {
    en: [
      'Cold tire pressures: {front} / {rear}',
      'You began your last dry session at {track} with these.',
    ],
    pl: [
      'Ciśnienie na zimno: {front} / {rear}',
      'Od takiego zaczynała się Twoja ostatnia sucha sesja: {track}.',
    ],
    de: [
      'Reifendruck kalt: {front} / {rear}',
      'Damit begann deine letzte trockene Sitzung hier: {track}.',
    ],
    es: [
      'Presiones en frío: {front} / {rear}',
      'Con ellas empezó tu última sesión en seco en {track}.',
    ],
  },
  warmers: {
    en: ['Tire warmers on an hour before the first session', '{tire} is a slick.'],
    pl: ['Koce grzewcze na godzinę przed pierwszą sesją', '{tire} to slick.'],
    de: ['Reifenwärmer eine Stunde vor der ersten Sitzung auflegen', '{tire} ist ein Slick.'],
    es: ['Calentadores una hora antes de la primera sesión', '{tire} es un slick.'],
  },
  corners: {
    en: ['Read your corner notes', 'Corners with notes at {track}: {corners}.'],
    pl: ['Przeczytaj notatki o zakrętach', '{track}, zakręty z notatkami: {corners}.'],
    de: ['Kurvennotizen durchlesen', '{track}, Kurven mit Notizen: {corners}.'],
    es: ['Lee tus notas de curvas', 'Curvas con notas en {track}: {corners}.'],
  },
  chain: {
    en: ['Clean and lubricate the chain', 'After days of riding: {days}.'],
    pl: ['Wyczyść i nasmaruj łańcuch', 'Po jeździe, dni: {days}.'],
    de: ['Kette reinigen und schmieren', 'Nach Fahrtagen: {days}.'],
    es: ['Limpia y engrasa la cadena', 'Tras rodar, días: {days}.'],
  },
  sheet: {
    en: ['Enter in “{setup}” what you changed', 'It is the setup planned for this event.'],
    pl: ['Wpisz zmiany do ustawienia „{setup}”', 'To ustawienie zaplanowane na to wydarzenie.'],
    de: ['Änderungen in „{setup}“ eintragen', 'Das ist das geplante Setup für dieses Event.'],
    es: ['Anota en «{setup}» lo que cambiaste', 'Es la configuración prevista para este evento.'],
  },
} satisfies Record<string, InEachLanguage<Text>>

/**
 * Words for the `{source}` placeholder in the reasons of `rainTires`, `cold` and `heat`, where
 * they stand in brackets at the end of the sentence and so need no article or capital of their
 * own. `sourceOf` chooses `estimate` if the weather is marked as an estimate and `forecast`
 * otherwise. A forecast of 65 % in German thus reads "bis 65 % (Vorhersage)". With no weather at
 * all `forecast` is chosen too, but it is not shown, because those three rules then suggest
 * nothing.
 */
export const sources = {
  forecast: { en: 'forecast', pl: 'prognoza', de: 'Vorhersage', es: 'previsión' },
  estimate: {
    en: 'seasonal estimate',
    pl: 'szacunek sezonowy',
    de: 'jahreszeitliche Schätzung',
    es: 'estimación estacional',
  },
} satisfies Record<string, Texts>
