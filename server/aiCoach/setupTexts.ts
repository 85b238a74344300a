/*
 * Holds sentences about a rider's motorcycle setups in English, Polish, German and Spanish, with
 * named gaps in braces for the setup, track, lap time, air or symptom. Nothing is worked out here:
 * whoever picks an entry must already know that its claim holds, for example that a setup really
 * is the quickest at a track, and must have a value for each gap in it. Some entries state a
 * finding and others give a next step, so they read as separate sentences that can stand beside
 * each other. A few are only fragments or lead-ins, which need a value or a neighbour to make
 * sense.
 */
import type { Texts } from '../lib/language'

/**
 * Within an entry the four languages carry the same gap names, though not always in the same
 * order: tryOne names the setting first in English and the setup first in Polish. Rename a gap in
 * all four at once. With Poznań, 1:41.2, “Rain” and “Base”, isSlower reads: At Poznań you were
 * quickest with “Rain” (1:41.2), not with “Base”. The text for symptom needs no full stop, as
 * problem adds one, while changeFirst ends on its gap and adds none. The satisfies at the end
 * checks each entry against Texts yet keeps the exact keys, so a misspelt key fails to compile.
 */
export const setupTexts = {
  neverRidden: {
    en: '“{setup}”: no session with a lap time names this setup yet.',
    pl: '„{setup}”: żadna sesja z czasem okrążenia nie podaje jeszcze tego ustawienia.',
    de: '„{setup}“: Noch nennt keine Session mit Rundenzeit dieses Setup.',
    es: '«{setup}»: ninguna sesión con tiempos indica todavía esta configuración.',
  },
  chooseIt: {
    en: 'Choose “{setup}” in your next session: then its laps count here.',
    pl: 'Wybierz „{setup}” w następnej sesji: wtedy jego okrążenia będą się tu liczyć.',
    de: 'Wähle „{setup}“ in deiner nächsten Session: Dann zählen ihre Runden hier.',
    es: 'Elige «{setup}» en tu próxima sesión: entonces sus vueltas contarán aquí.',
  },
  isQuickest: {
    en: '“{setup}” is already your quickest at {track}: {lap}.',
    pl: '„{setup}” jest już najszybsze ({track}): {lap}.',
    de: '„{setup}“ ist schon dein schnellstes ({track}): {lap}.',
    es: '«{setup}» ya es tu configuración más rápida en {track}: {lap}.',
  },
  isSlower: {
    en: 'At {track} you were quickest with “{other}” ({lap}), not with “{setup}”.',
    pl: '{track}: najszybciej było z „{other}” ({lap}), nie z „{setup}”.',
    de: '{track}: Am schnellsten warst du mit „{other}“ ({lap}), nicht mit „{setup}“.',
    es: 'En {track} lo más rápido fue con «{other}» ({lap}), no con «{setup}».',
  },
  newTrack: {
    en: '{track} is next, and none of your setups was ridden there with a lap time.',
    pl: 'Następny jest {track}, a żadne ustawienie nie ma tam jeszcze czasu okrążenia.',
    de: 'Als Nächstes kommt {track}, und dort ist noch keines deiner Setups mit Rundenzeit gefahren.',
    es: 'Lo siguiente es {track}, y ninguna de tus configuraciones tiene allí tiempos de vuelta.',
  },
  changeFirst: {
    en: 'Take over one value first: {change}',
    pl: 'Najpierw przejmij jedną wartość: {change}',
    de: 'Übernimm zuerst einen Wert: {change}',
    es: 'Copia primero un solo valor: {change}',
  },
  startWith: {
    en: 'Start at {track} with “{setup}” unchanged and note after the first session what bothers you.',
    pl: 'Zacznij ({track}) z „{setup}” bez zmian i po pierwszej sesji zanotuj, co przeszkadza.',
    de: 'Beginne ({track}) mit „{setup}“ unverändert und notiere nach der ersten Session, was stört.',
    es: 'Empieza en {track} con «{setup}» sin cambios y anota tras la primera sesión qué te molesta.',
  },
  keep: {
    en: 'Leave “{setup}” as it is and change one value at a time from there.',
    pl: 'Zostaw „{setup}” bez zmian i dalej zmieniaj po jednej wartości.',
    de: 'Lass „{setup}“, wie es ist, und ändere von dort aus einen Wert nach dem anderen.',
    es: 'Deja «{setup}» como está y cambia desde ahí un solo valor cada vez.',
  },
  compared: {
    en: '“{setup}” beside your other setups for this motorcycle.',
    pl: '„{setup}” obok innych Twoich ustawień tego motocykla.',
    de: '„{setup}“ neben deinen anderen Setups für dieses Motorrad.',
    es: '«{setup}» junto a tus otras configuraciones de esta moto.',
  },
  onlyOne: {
    en: '“{setup}” is your only setup for this motorcycle.',
    pl: '„{setup}” to jedyne ustawienie tego motocykla.',
    de: '„{setup}“ ist dein einziges Setup für dieses Motorrad.',
    es: '«{setup}» es tu única configuración para esta moto.',
  },
  duplicate: {
    en: 'Duplicate “{setup}” before you change it: then both can be compared.',
    pl: 'Zduplikuj „{setup}”, zanim coś zmienisz: wtedy będzie można porównać oba.',
    de: 'Dupliziere „{setup}“, bevor du etwas änderst: Dann lassen sich beide vergleichen.',
    es: 'Duplica «{setup}» antes de cambiarla: así podrás comparar las dos.',
  },
  suits: {
    en: '“{setup}” works best for you at {air}.',
    pl: '„{setup}” sprawdza się najlepiej przy {air}.',
    de: '„{setup}“ funktioniert bei dir am besten bei {air}.',
    es: '«{setup}» te funciona mejor con {air}.',
  },
  suitsWeather: {
    en: '“{setup}”: ridden in the {weather} so far, with {lap} as its best lap.',
    pl: '„{setup}”: dotąd jazdy w warunkach: {weather}; najlepsze okrążenie {lap}.',
    de: '„{setup}“: bisher gefahren: {weather}; beste Runde {lap}.',
    es: '«{setup}»: rodada hasta ahora en {weather}; mejor vuelta, {lap}.',
  },
  takeAt: {
    en: 'Start with it when the air has {air}.',
    pl: 'Zaczynaj od niego, gdy powietrze ma {air}.',
    de: 'Beginne damit, wenn die Luft {air} hat.',
    es: 'Empieza con ella cuando el aire esté a {air}.',
  },
  noComplaint: {
    en: '“{setup}”: none of your notes on it tells of a handling problem.',
    pl: '„{setup}”: żadna notatka nie mówi o problemie z prowadzeniem.',
    de: '„{setup}“: Keine deiner Notizen dazu nennt ein Fahrwerksproblem.',
    es: '«{setup}»: ninguna de tus notas habla de un problema de manejo.',
  },
  tellMe: {
    en: 'Write in this conversation what “{setup}” does, for example: the front slides, it runs wide, the rear spins, it chatters.',
    pl: 'Napisz w tej rozmowie, co robi motocykl na „{setup}”, na przykład: przód się uślizguje, wynosi szeroko, tył ucieka, drga.',
    de: 'Schreib in diese Unterhaltung, was mit „{setup}“ passiert, zum Beispiel: Das Vorderrad rutscht, es läuft weit, das Heck dreht durch, es stuckert.',
    es: 'Escribe en esta conversación qué hace con «{setup}», por ejemplo: la delantera desliza, abre la trazada, la trasera patina, vibra.',
  },
  problem: {
    en: '“{setup}”: {symptom}.',
    pl: '„{setup}”: {symptom}.',
    de: '„{setup}“: {symptom}.',
    es: '«{setup}»: {symptom}.',
  },
  explained: {
    en: '“{setup}”, value by value.',
    pl: '„{setup}”, wartość po wartości.',
    de: '„{setup}“, Wert für Wert.',
    es: '«{setup}», valor por valor.',
  },
  range: {
    en: 'your setups: {least}–{most}',
    pl: 'Twoje ustawienia: {least}–{most}',
    de: 'deine Setups: {least}–{most}',
    es: 'tus configuraciones: {least}–{most}',
  },
  tryOne: {
    en: 'To feel it: change {setting} of “{setup}” by two clicks for one session, then back.',
    pl: 'Żeby to poczuć: zmień o dwa kliki jedną wartość w „{setup}” ({setting}) na jedną sesję, potem wróć.',
    de: 'Um es zu spüren: Ändere in „{setup}“ einen Wert ({setting}) für eine Session um zwei Klicks, dann zurück.',
    es: 'Para notarlo: cambia dos clics un valor de «{setup}» ({setting}) durante una sesión y luego vuelve.',
  },
} satisfies Record<string, Texts>
