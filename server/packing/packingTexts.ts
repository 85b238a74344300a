type Text = [name: string, reason: string]

/** What each rule suggests, and why: in English, Polish, German and Spanish. */
export const packingTexts = {
  basics: [
    ['Helmet, leathers, gloves and boots', 'Your own checklist is still empty.'],
    ['Kask, kombinezon, rękawice i buty', 'Twoja własna lista jest jeszcze pusta.'],
    ['Helm, Lederkombi, Handschuhe und Stiefel', 'Deine eigene Checkliste ist noch leer.'],
    ['Casco, mono, guantes y botas', 'Tu propia lista todavía está vacía.'],
  ],
  tools: [
    ['Tools, stands and tire warmers', 'Your own checklist is still empty.'],
    ['Narzędzia, stojaki i koce grzewcze', 'Twoja własna lista jest jeszcze pusta.'],
    ['Werkzeug, Ständer und Reifenwärmer', 'Deine eigene Checkliste ist noch leer.'],
    ['Herramientas, caballetes y calentadores', 'Tu propia lista todavía está vacía.'],
  ],
  own: [
    ['{item}', 'It is on your own checklist.'],
    ['{item}', 'Jest na Twojej własnej liście.'],
    ['{item}', 'Steht auf deiner eigenen Checkliste.'],
    ['{item}', 'Está en tu propia lista.'],
  ],
  fuel: [
    ['Fuel for {total}', 'At {track} you ride about {distance} a day. Days: {days}.'],
    ['Paliwo na {total}', '{track}: jeździsz około {distance} dziennie. Dni: {days}.'],
    ['Benzin für {total}', '{track}: Du fährst etwa {distance} am Tag. Tage: {days}.'],
    ['Gasolina para {total}', 'En {track} haces unos {distance} al día. Días: {days}.'],
  ],
  overnight: [
    ['Extension lead, lighting and things for the night', 'Days of the event: {days}.'],
    ['Przedłużacz, oświetlenie i rzeczy na noc', 'Dni wydarzenia: {days}.'],
    ['Kabeltrommel, Licht und Sachen für die Nacht', 'Tage des Events: {days}.'],
    ['Alargador, luz y lo necesario para la noche', 'Días del evento: {days}.'],
  ],
  tire: [
    ['{tire}', 'Planned for this event; laps so far: {laps}.'],
    ['{tire}', 'Zaplanowana na to wydarzenie; okrążenia do tej pory: {laps}.'],
    ['{tire}', 'Für dieses Event geplant; bisherige Runden: {laps}.'],
    ['{tire}', 'Previsto para este evento; vueltas hasta ahora: {laps}.'],
  ],
  spareTire: [
    ['A tire in reserve for {tire}', 'It has {laps} laps on it already.'],
    ['Zapasowa opona zamiast {tire}', 'Ma już {laps} okrążeń.'],
    ['Ersatz für {tire}', 'Der Reifen hat schon {laps} Runden.'],
    ['Un neumático de reserva para {tire}', 'Ya lleva {laps} vueltas.'],
  ],
  rainTires: [
    ['Rain tires and rain suit', 'Chance of rain while riding: up to {rain}% ({source}).'],
    [
      'Opony deszczowe i strój przeciwdeszczowy',
      'Szansa na deszcz podczas jazd: do {rain}% ({source}).',
    ],
    ['Regenreifen und Regenkombi', 'Regenrisiko während der Fahrzeit: bis {rain} % ({source}).'],
    [
      'Neumáticos y traje de lluvia',
      'Probabilidad de lluvia al rodar: hasta el {rain} % ({source}).',
    ],
  ],
  cold: [
    [
      'Warm layer to wear between the sessions',
      'As cold as {temperature} while riding ({source}).',
    ],
    ['Ciepła odzież na przerwy', 'Podczas jazd nawet {temperature} ({source}).'],
    [
      'Warme Jacke für die Pausen',
      'Während der Fahrzeit bis hinunter auf {temperature} ({source}).',
    ],
    ['Ropa de abrigo para las pausas', 'Al rodar baja hasta {temperature} ({source}).'],
  ],
  heat: [
    ['Shade and plenty of water', 'As hot as {temperature} while riding ({source}).'],
    ['Osłona przed słońcem i dużo wody', 'Podczas jazd nawet {temperature} ({source}).'],
    ['Schatten und viel Wasser', 'Während der Fahrzeit bis zu {temperature} ({source}).'],
    ['Sombra y mucha agua', 'Al rodar sube hasta {temperature} ({source}).'],
  ],
  sprocket: [
    ['Rear sprocket, {teeth} teeth', 'For “{other}”, which you have ridden at {track} too.'],
    ['Tylna zębatka, {teeth} z.', 'Do ustawienia „{other}”, na którym też tu jeździłeś: {track}.'],
    ['Kettenrad, {teeth} Zähne', 'Für „{other}“, das du hier auch schon gefahren bist: {track}.'],
    ['Corona de {teeth} dientes', 'Para «{other}», con la que también has rodado en {track}.'],
  ],
  part: [
    ['{part}', 'Often needed on track days. In your stock: {quantity}.'],
    ['{part}', 'Często potrzebne na torze. W Twoim magazynie: {quantity}.'],
    ['{part}', 'An Renntagen oft gebraucht. In deinem Bestand: {quantity}.'],
    ['{part}', 'Suele hacer falta en pista. En tu inventario: {quantity}.'],
  ],
  oil: [
    ['Engine oil and filter', 'Left until the oil service: {distance}.'],
    ['Olej silnikowy i filtr', 'Do wymiany oleju zostało: {distance}.'],
    ['Motoröl und Filter', 'Bis zum Ölservice bleiben: {distance}.'],
    ['Aceite de motor y filtro', 'Hasta el cambio de aceite quedan: {distance}.'],
  ],
  pressures: [
    [
      'Cold tire pressures: {front} / {rear}',
      'You began your last dry session at {track} with these.',
    ],
    [
      'Ciśnienie na zimno: {front} / {rear}',
      'Od takiego zaczynała się Twoja ostatnia sucha sesja: {track}.',
    ],
    [
      'Reifendruck kalt: {front} / {rear}',
      'Damit begann deine letzte trockene Sitzung hier: {track}.',
    ],
    [
      'Presiones en frío: {front} / {rear}',
      'Con ellas empezó tu última sesión en seco en {track}.',
    ],
  ],
  warmers: [
    ['Tire warmers on an hour before the first session', '{tire} is a slick.'],
    ['Koce grzewcze na godzinę przed pierwszą sesją', '{tire} to slick.'],
    ['Reifenwärmer eine Stunde vor der ersten Sitzung auflegen', '{tire} ist ein Slick.'],
    ['Calentadores una hora antes de la primera sesión', '{tire} es un slick.'],
  ],
  corners: [
    ['Read your corner notes', 'Corners with notes at {track}: {corners}.'],
    ['Przeczytaj notatki o zakrętach', '{track}, zakręty z notatkami: {corners}.'],
    ['Kurvennotizen durchlesen', '{track}, Kurven mit Notizen: {corners}.'],
    ['Lee tus notas de curvas', 'Curvas con notas en {track}: {corners}.'],
  ],
  chain: [
    ['Clean and lubricate the chain', 'After days of riding: {days}.'],
    ['Wyczyść i nasmaruj łańcuch', 'Po jeździe, dni: {days}.'],
    ['Kette reinigen und schmieren', 'Nach Fahrtagen: {days}.'],
    ['Limpia y engrasa la cadena', 'Tras rodar, días: {days}.'],
  ],
  sheet: [
    ['Enter in “{setup}” what you changed', 'It is the setup planned for this event.'],
    ['Wpisz zmiany do ustawienia „{setup}”', 'To ustawienie zaplanowane na to wydarzenie.'],
    ['Änderungen in „{setup}“ eintragen', 'Das ist das geplante Setup für dieses Event.'],
    ['Anota en «{setup}» lo que cambiaste', 'Es la configuración prevista para este evento.'],
  ],
} satisfies Record<string, [Text, Text, Text, Text]>

export const sources = {
  forecast: ['forecast', 'prognoza', 'Vorhersage', 'previsión'],
  estimate: [
    'seasonal estimate',
    'szacunek sezonowy',
    'jahreszeitliche Schätzung',
    'estimación estacional',
  ],
} satisfies Record<string, [string, string, string, string]>
