import type { Texts } from './speech'

export const setupTexts = {
  neverRidden: [
    '“{setup}”: no session with a lap time names this setup yet.',
    '„{setup}”: żadna sesja z czasem okrążenia nie podaje jeszcze tego ustawienia.',
    '„{setup}“: Noch nennt keine Session mit Rundenzeit dieses Setup.',
    '«{setup}»: ninguna sesión con tiempos indica todavía esta configuración.',
  ],
  chooseIt: [
    'Choose “{setup}” in your next session: then its laps count here.',
    'Wybierz „{setup}” w następnej sesji: wtedy jego okrążenia będą się tu liczyć.',
    'Wähle „{setup}“ in deiner nächsten Session: Dann zählen ihre Runden hier.',
    'Elige «{setup}» en tu próxima sesión: entonces sus vueltas contarán aquí.',
  ],
  isQuickest: [
    '“{setup}” is already your quickest at {track}: {lap}.',
    '„{setup}” jest już najszybsze ({track}): {lap}.',
    '„{setup}“ ist schon dein schnellstes ({track}): {lap}.',
    '«{setup}» ya es tu configuración más rápida en {track}: {lap}.',
  ],
  isSlower: [
    'At {track} you were quickest with “{other}” ({lap}), not with “{setup}”.',
    '{track}: najszybciej było z „{other}” ({lap}), nie z „{setup}”.',
    '{track}: Am schnellsten warst du mit „{other}“ ({lap}), nicht mit „{setup}“.',
    'En {track} lo más rápido fue con «{other}» ({lap}), no con «{setup}».',
  ],
  newTrack: [
    '{track} is next, and none of your setups was ridden there with a lap time.',
    'Następny jest {track}, a żadne ustawienie nie ma tam jeszcze czasu okrążenia.',
    'Als Nächstes kommt {track}, und dort ist noch keines deiner Setups mit Rundenzeit gefahren.',
    'Lo siguiente es {track}, y ninguna de tus configuraciones tiene allí tiempos de vuelta.',
  ],
  changeFirst: [
    'Take over one value first: {change}',
    'Najpierw przejmij jedną wartość: {change}',
    'Übernimm zuerst einen Wert: {change}',
    'Copia primero un solo valor: {change}',
  ],
  startWith: [
    'Start at {track} with “{setup}” unchanged and note after the first session what bothers you.',
    'Zacznij ({track}) z „{setup}” bez zmian i po pierwszej sesji zanotuj, co przeszkadza.',
    'Beginne ({track}) mit „{setup}“ unverändert und notiere nach der ersten Session, was stört.',
    'Empieza en {track} con «{setup}» sin cambios y anota tras la primera sesión qué te molesta.',
  ],
  keep: [
    'Leave “{setup}” as it is and change one value at a time from there.',
    'Zostaw „{setup}” bez zmian i dalej zmieniaj po jednej wartości.',
    'Lass „{setup}“, wie es ist, und ändere von dort aus einen Wert nach dem anderen.',
    'Deja «{setup}» como está y cambia desde ahí un solo valor cada vez.',
  ],
  compared: [
    '“{setup}” beside your other setups for this motorcycle.',
    '„{setup}” obok innych Twoich ustawień tego motocykla.',
    '„{setup}“ neben deinen anderen Setups für dieses Motorrad.',
    '«{setup}» junto a tus otras configuraciones de esta moto.',
  ],
  onlyOne: [
    '“{setup}” is your only setup for this motorcycle.',
    '„{setup}” to jedyne ustawienie tego motocykla.',
    '„{setup}“ ist dein einziges Setup für dieses Motorrad.',
    '«{setup}» es tu única configuración para esta moto.',
  ],
  duplicate: [
    'Duplicate “{setup}” before you change it: then both can be compared.',
    'Zduplikuj „{setup}”, zanim coś zmienisz: wtedy będzie można porównać oba.',
    'Dupliziere „{setup}“, bevor du etwas änderst: Dann lassen sich beide vergleichen.',
    'Duplica «{setup}» antes de cambiarla: así podrás comparar las dos.',
  ],
  suits: [
    '“{setup}” works best for you at {air}.',
    '„{setup}” sprawdza się najlepiej przy {air}.',
    '„{setup}“ funktioniert bei dir am besten bei {air}.',
    '«{setup}» te funciona mejor con {air}.',
  ],
  suitsWeather: [
    '“{setup}”: ridden in the {weather} so far, with {lap} as its best lap.',
    '„{setup}”: dotąd jazdy w warunkach: {weather}; najlepsze okrążenie {lap}.',
    '„{setup}“: bisher gefahren: {weather}; beste Runde {lap}.',
    '«{setup}»: rodada hasta ahora en {weather}; mejor vuelta, {lap}.',
  ],
  takeAt: [
    'Start with it when the air has {air}.',
    'Zaczynaj od niego, gdy powietrze ma {air}.',
    'Beginne damit, wenn die Luft {air} hat.',
    'Empieza con ella cuando el aire esté a {air}.',
  ],
  noComplaint: [
    '“{setup}”: none of your notes on it tells of a handling problem.',
    '„{setup}”: żadna notatka nie mówi o problemie z prowadzeniem.',
    '„{setup}“: Keine deiner Notizen dazu nennt ein Fahrwerksproblem.',
    '«{setup}»: ninguna de tus notas habla de un problema de manejo.',
  ],
  tellMe: [
    'Write in this conversation what “{setup}” does, for example: the front slides, it runs wide, the rear spins, it chatters.',
    'Napisz w tej rozmowie, co robi motocykl na „{setup}”, na przykład: przód się uślizguje, wynosi szeroko, tył ucieka, drga.',
    'Schreib in diese Unterhaltung, was mit „{setup}“ passiert, zum Beispiel: Das Vorderrad rutscht, es läuft weit, das Heck dreht durch, es stuckert.',
    'Escribe en esta conversación qué hace con «{setup}», por ejemplo: la delantera desliza, abre la trazada, la trasera patina, vibra.',
  ],
  problem: [
    '“{setup}”: {symptom}.',
    '„{setup}”: {symptom}.',
    '„{setup}“: {symptom}.',
    '«{setup}»: {symptom}.',
  ],
  explained: [
    '“{setup}”, value by value.',
    '„{setup}”, wartość po wartości.',
    '„{setup}“, Wert für Wert.',
    '«{setup}», valor por valor.',
  ],
  range: [
    'your setups: {least}–{most}',
    'Twoje ustawienia: {least}–{most}',
    'deine Setups: {least}–{most}',
    'tus configuraciones: {least}–{most}',
  ],
  tryOne: [
    'To feel it: change {setting} of “{setup}” by two clicks for one session, then back.',
    'Żeby to poczuć: zmień o dwa kliki jedną wartość w „{setup}” ({setting}) na jedną sesję, potem wróć.',
    'Um es zu spüren: Ändere in „{setup}“ einen Wert ({setting}) für eine Session um zwei Klicks, dann zurück.',
    'Para notarlo: cambia dos clics un valor de «{setup}» ({setting}) durante una sesión y luego vuelve.',
  ],
} satisfies Record<string, Texts>
