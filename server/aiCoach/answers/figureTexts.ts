/*
 * Holds the wording, in four languages, of answers about sessions, track days, weather, tire
 * pressures and gearing. An answer picks an entry and hands it to the formatter's say with the
 * values for its placeholders. In figureAnswers.ts the place mostly comes from whereText, which
 * itself falls back on a text from here when a question names no place or time. Entries that
 * report a gap are paired there with one that tells the rider what to enter, so that the figure is
 * known next time. A second table names the parts of a riding day.
 */
import type { Texts } from '../../lib/language'

/**
 * A placeholder has the same name in all four languages of its entry, and that name is the key the
 * caller passes. Most entries open with the place and a colon, so the fallback reads "Altogether:
 * no session is recorded." Teeth are given front before rear, as in 15/42, and in the list of
 * gearings each pair already carries its setup and weather in brackets. The text on the track's
 * weather has no full stop, because lastSession adds one when it joins it to the head. Keep closed
 * apart from noSessions: it means that sessions may exist but are not shared.
 */
export const figureTexts = {
  closed: {
    en: 'These sessions are not shared with you.',
    pl: 'Te sesje nie są Ci udostępnione.',
    de: 'Diese Sessions sind nicht für dich freigegeben.',
    es: 'Estas sesiones no están compartidas contigo.',
  },
  everywhere: { en: 'Altogether', pl: 'Łącznie', de: 'Insgesamt', es: 'En total' },
  noSessions: {
    en: '{where}: no session is recorded.',
    pl: '{where}: brak zapisanych sesji.',
    de: '{where}: Keine Session ist eingetragen.',
    es: '{where}: no hay ninguna sesión anotada.',
  },
  skyThen: {
    en: 'The track that day: {weather}',
    pl: 'Tor tego dnia: {weather}',
    de: 'Die Strecke an dem Tag: {weather}',
    es: 'La pista ese día: {weather}',
  },
  noTimes: {
    en: '{where}: no lap time is recorded.',
    pl: '{where}: brak zapisanych czasów okrążeń.',
    de: '{where}: Keine Rundenzeit ist eingetragen.',
    es: '{where}: no hay tiempos de vuelta anotados.',
  },
  noSingleLaps: {
    en: '{where}: the laps are not recorded one by one.',
    pl: '{where}: okrążenia nie są zapisane pojedynczo.',
    de: '{where}: Die Runden sind nicht einzeln eingetragen.',
    es: '{where}: las vueltas no están anotadas una a una.',
  },
  enterSession: {
    en: 'Enter the session with its laps: from then on the figure stands here.',
    pl: 'Wpisz sesję z okrążeniami: od tej chwili liczba będzie tutaj.',
    de: 'Trag die Session mit ihren Runden ein: Dann steht die Zahl hier.',
    es: 'Anota la sesión con sus vueltas: entonces la cifra estará aquí.',
  },
  atEvent: {
    en: 'At this event ({event})',
    pl: 'Na tym wydarzeniu ({event})',
    de: 'Bei diesem Event ({event})',
    es: 'En este evento ({event})',
  },
  lastDay: {
    en: '{track}: you last rode there on {day}.',
    pl: '{track}: ostatnia jazda {day}.',
    de: '{track}: Dort bist du zuletzt am {day} gefahren.',
    es: '{track}: rodaste allí por última vez el {day}.',
  },
  noVisit: {
    en: '{where}: no track day is planned.',
    pl: '{where}: nie ma zaplanowanego dnia torowego.',
    de: '{where}: Kein Fahrtag ist geplant.',
    es: '{where}: no hay ningún día de circuito previsto.',
  },
  planVisit: {
    en: 'Put the day into your calendar: then I count down to it and watch the weather.',
    pl: 'Wpisz ten dzień do kalendarza: wtedy odliczam do niego i pilnuję pogody.',
    de: 'Trag den Tag in den Kalender ein: Dann zähle ich bis dahin und behalte das Wetter im Blick.',
    es: 'Pon el día en tu calendario: así llevo la cuenta atrás y vigilo el tiempo.',
  },
  noWeather: {
    en: '{event}: nothing is known of its weather.',
    pl: '{event}: o pogodzie nic nie wiadomo.',
    de: '{event}: Über das Wetter ist nichts bekannt.',
    es: '{event}: no se sabe nada del tiempo.',
  },
  packRain: {
    en: 'Pack the rain tires.',
    pl: 'Spakuj opony deszczowe.',
    de: 'Pack die Regenreifen ein.',
    es: 'Lleva los neumáticos de lluvia.',
  },
  lookAgain: {
    en: 'Ask again the evening before.',
    pl: 'Zapytaj jeszcze raz wieczorem przed wyjazdem.',
    de: 'Frag am Abend davor noch einmal.',
    es: 'Vuelve a preguntar la noche antes.',
  },
  pressures: {
    en: '{where}: your pressures {wheels}, cold → hot.',
    pl: '{where}: Twoje ciśnienia {wheels}, na zimno → na gorąco.',
    de: '{where}: deine Drücke {wheels}, kalt → heiß.',
    es: '{where}: tus presiones {wheels}, en frío → en caliente.',
  },
  pressuresOf: {
    en: '{where}: your pressures {wheels}.',
    pl: '{where}: Twoje ciśnienia {wheels}.',
    de: '{where}: deine Drücke {wheels}.',
    es: '{where}: tus presiones {wheels}.',
  },
  notMeasured: {
    en: 'not recorded',
    pl: 'brak zapisu',
    de: 'nicht eingetragen',
    es: 'sin anotar',
  },
  cold: { en: 'cold', pl: 'na zimno', de: 'kalt', es: 'en frío' },
  hot: { en: 'hot', pl: 'na gorąco', de: 'heiß', es: 'en caliente' },
  front: { en: 'front', pl: 'przód', de: 'vorne', es: 'delante' },
  rear: { en: 'rear', pl: 'tył', de: 'hinten', es: 'detrás' },
  thatDay: {
    en: 'So it was on your quickest ride: {session}',
    pl: 'Tak było podczas najszybszej jazdy: {session}',
    de: 'So war es bei deiner schnellsten Fahrt: {session}',
    es: 'Así fue en tu rodada más rápida: {session}',
  },
  thatSession: {
    en: 'So it was on this ride: {session}',
    pl: 'Tak było podczas tej jazdy: {session}',
    de: 'So war es bei dieser Fahrt: {session}',
    es: 'Así fue en esta rodada: {session}',
  },
  thatOther: {
    en: 'The other ride: {session}',
    pl: 'Ta inna jazda: {session}',
    de: 'Die andere Fahrt: {session}',
    es: 'La otra rodada: {session}',
  },
  noPressures: {
    en: '{where}: no tire pressure is recorded.',
    pl: '{where}: brak zapisanych ciśnień w oponach.',
    de: '{where}: Kein Reifendruck ist eingetragen.',
    es: '{where}: no hay presiones anotadas.',
  },
  measure: {
    en: 'Measure right after the next session and enter the pressures there.',
    pl: 'Zmierz zaraz po następnej sesji i wpisz tam ciśnienia.',
    de: 'Miss gleich nach der nächsten Session und trag die Drücke dort ein.',
    es: 'Mide justo después de la próxima sesión y anota allí las presiones.',
  },
  gearing: {
    en: '{where}: {teeth} teeth, front/rear (“{setup}”).',
    pl: '{where}: zębatki {teeth}, przód/tył („{setup}”).',
    de: '{where}: {teeth} Zähne, vorne/hinten („{setup}“).',
    es: '{where}: {teeth} dientes, delante/detrás («{setup}»).',
  },
  gearings: {
    en: '{where}: {gearings} teeth, front/rear.',
    pl: '{where}: zębatki {gearings}, przód/tył.',
    de: '{where}: {gearings} Zähne, vorne/hinten.',
    es: '{where}: {gearings} dientes, delante/detrás.',
  },
  noGearing: {
    en: '{where}: no gearing is recorded.',
    pl: '{where}: brak zapisanego przełożenia.',
    de: '{where}: Keine Übersetzung ist eingetragen.',
    es: '{where}: no hay ningún desarrollo anotado.',
  },
  nameSetup: {
    en: 'Choose the setup in your next session: its gearing then stands here.',
    pl: 'Wybierz ustawienie w następnej sesji: wtedy przełożenie będzie tutaj.',
    de: 'Wähle in deiner nächsten Session das Setup: Dann steht seine Übersetzung hier.',
    es: 'Elige la configuración en tu próxima sesión: así su desarrollo estará aquí.',
  },
  checkGearing: {
    en: 'If you reach the limiter on the longest straight, take one tooth less at the rear.',
    pl: 'Jeśli na najdłuższej prostej dochodzisz do odcięcia, weź z tyłu o jeden ząb mniej.',
    de: 'Wenn du auf der längsten Geraden in den Begrenzer kommst, nimm hinten einen Zahn weniger.',
    es: 'Si llegas al corte en la recta más larga, pon un diente menos detrás.',
  },
} satisfies Record<string, Texts>

/** What a question means of a riding day. */
export const partTexts = {
  qualifying: { en: 'qualifying', pl: 'kwalifikacje', de: 'Qualifying', es: 'clasificación' },
  practice: { en: 'practice', pl: 'trening', de: 'Training', es: 'entrenamiento' },
  race: { en: 'race', pl: 'wyścig', de: 'Rennen', es: 'carrera' },
  morning: { en: 'morning', pl: 'przed południem', de: 'Vormittag', es: 'mañana' },
  afternoon: { en: 'afternoon', pl: 'po południu', de: 'Nachmittag', es: 'tarde' },
} satisfies Record<string, Texts>
