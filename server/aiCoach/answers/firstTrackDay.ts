/** What riders ask before their first days on a track: the group, the licence, the tires, and what to wear. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import { onWarmers } from './tireCare'
import type { Basic } from './trackDayBasics'
import { worthIt } from './warmersWorth'

/**
 * The entry on tire warmers joins the source of this pattern with roadTires and with phrases for
 * owning no warmers, so one of the three is enough there. Here and in the lists below, the strings
 * run English, German, Polish, Spanish, while the answer texts run en, pl, de, es under keys; mind
 * the difference when you add a wording. The words are spelled without accents, so "anfänger" has
 * to arrive as "anfanger" to match. "first (\\w+ )?" leaves room for one word in between: "my
 * first real track day" matches, "my first two real track days" does not.
 */
const newcomer = anyOf([
  'novices?|beginners?|newbies?|noobs?|rookies?|first (\\w+ )?(time|track ?day|one|ever)|never (\\w+ )?(been|ridden|done)|new to (this|it|track\\w*)',
  'anfanger\\w*|neuling\\w*|einsteiger\\w*|(erste[ns]?|ersten) (mal|trackday|renntraining|rennstreckentraining)|noch nie',
  'poczatkujac\\w*|nowicjusz\\w*|swiezak\\w*|pierwszy (raz|track ?day)|nigdy (\\w+ )?nie|zaczynam',
  'novat[oa]s?|principiantes?|primera (vez|rodada|tanda)|nunca he|empezando|empiezo',
])
/**
 * Two entries lean on this pattern, so a new wording changes both. With tire warmers it is one of
 * several alternatives that lead to the "no, you don’t need them" answer; in the entry on road
 * tires it is the subject itself, next to a word for the track and one for "can" or "enough". Word
 * order differs by language: English puts the kind before the noun, Spanish after it with an
 * optional "de", German writes one compound, and Polish takes both "drogowe opony" and "opony
 * drogowe". In "sport touring tyres" the match begins at "touring", so the kinds need no combined
 * form.
 */
const roadTires = anyOf([
  '(road|street|sport|touring|normal|standard) (t[iy]res?|rubber)',
  'strassenreifen|(sport|touren)\\w*reifen|normale\\w* reifen|strassengummis?',
  '(drogow|uliczn|zwykl|turystyczn|sportow)\\w* (opon|gum)\\w*|opon\\w* (drogow|uliczn|zwykl|turystyczn|szosow)\\w*',
  '(neumaticos?|gomas?|llantas?|ruedas?) (de )?(calle|carretera|normales?|turismo)',
])

/** "Until when is mine good?" */
const ownExpiry = anyOf([
  '(until|till) when|how long|expir\\w*|run(s)? out|still (good|valid)',
  'bis wann|wie lange?|lauft (\\w+ ){0,2}(ab|aus)|gultig|gilt',
  'do kiedy|jak dlugo|wazn\\w*|konczy|wygasa',
  'hasta cuando|cuando (me )?caduca|caduc\\w*|vence|vale (la mia|todavia)',
])
const ownLicence: Texts = {
  en: 'Until when is my racing licence valid?',
  pl: 'Do kiedy jest ważna moja licencja wyścigowa?',
  de: 'Bis wann ist meine Rennlizenz gültig?',
  es: '¿Hasta cuándo vale mi licencia de carreras?',
}

/** "What do I have to tape or take off?", "how do I get my road bike ready?" */
const takingOff = anyOf([
  '(what|anything|which (parts?|things?)|need|have to|must) (\\w+ ){0,9}(tape|taped|take off|taken off|remove|removed|strip|stripped)|how (\\w+ ){0,4}(prepare|prep|get) (\\w+ ){0,2}(road|street) ?bike',
  '(was|muss|welche) (\\w+ ){0,9}(abkleb\\w*|abbauen|abmontier\\w*|abschraub\\w*|(ab|weg)machen)|(mach|bereit|richt)e? ich (\\w+ ){0,3}(strassen|serien)(motorrad|maschine|bike)',
  '(co|trzeba|musze|czy) (\\w+ ){0,6}(zakleic|zaklejac|oklei\\w*|zdjac|zdejmowac|zdemontowac)|jak (\\w+ )?przygotowac (\\w+ ){0,2}(drogow|uliczn|cywiln|szosow)\\w*',
  '(que|hay que|tengo que) (\\w+ ){0,6}(quitar|tapar|desmontar|encintar)|(que) (quito|tapo|desmonto)|como (\\w+ )?prepar(o|ar) (\\w+ )?moto de calle',
])
const forTheTrack = anyOf([
  'track ?days?|(for|on) the (track|circuit)|scrutineering|tech(nical)? inspection',
  'track ?days?|(renn)?strecke|renntraining|(technische )?abnahme',
  'track ?day\\w*|na tor|na torze|przeglad\\w* technicz\\w*|odbior\\w* technicz\\w*',
  'track ?days?|rodadas?|rodar|(en|al|para( el)?|a) (circuito|pista)|verificacion\\w*',
])

/**
 * In English, only the listed words may stand between "what" and the motorcycle, in any order and
 * number. "What kind of first track bike" passes as "what", " kind of", " first", " track", "
 * bike", while "what oil does my bike need" stops at "oil". Each filler brings its own leading
 * space, and the noun expects one before it, so a new filler without that space would not match
 * after a separate word. German and Polish are looser and let one free word through, as in
 * "welches gebrauchte motorrad". Being about the choice alone, the pattern needs toBeginWith
 * beside it to concern beginners.
 */
const whichMotorcycle = anyOf([
  '(which|what|whats)( s| is| the| an?| best| good| right| cheap| used| first| track| beginners?| (kind|sort|type|size) of)* (motorcycles?|(motor)?bikes?)',
  '(welche\\w*|was fur ein\\w*) (\\w+ )?(motorr[ae]d\\w*|maschine|bike|moped)',
  '(jaki\\w*|ktor\\w*) (\\w+ )?(motocykl\\w*|moto\\w*|maszyn\\w*)',
  '(que|q)( tipo de)? motos?|cual es la (mejor )?moto',
])
const toBeginWith = anyOf([
  '(begin|start|learn)( \\w+){0,2} (on|with)|(begin|start) (track ?days?|riding)|(beginner|starter|first track) ?(bike|motorcycle)?|for (a )?(beginner|novice|newbie)s?|for (my |the |a )?first (track ?day|season)',
  'anfang\\w*|fang\\w* (\\w+ ){0,6}an|beginn\\w*|einsteig\\w*|einstieg|zum lernen|fur (den|die|meinen?) ersten? (track ?day|saison)',
  'na (\\w+ )?(poczatek|start)|zacz\\w*|zaczyna\\w*|poczatkuj\\w*|do nauki|na pierwsz\\w* (track ?day\\w*|sezon)',
  '(para )?(empezar|aprender)|empiez\\w*|principiantes?|novat[oa]s?|para (mi|la) primera (rodada|temporada)',
])

const howEarly = anyOf([
  'how (early|long before)',
  'wie (fruh|zeitig|lange vor\\w*)',
  'jak wczesnie|ile (czasu )?(wczesniej|przed)',
  '(con )?(cuanta antelacion|cuanto (tiempo )?antes)',
])
/**
 * English, Polish and Spanish need a verb of being or arriving before the place, which keeps out a
 * mere mention of the track. German gets by with the place, because its verb often comes last:
 * "wie früh muss ich an der strecke sein". Questions about a certain day, with "tomorrow" or a
 * weekday, fall under the entry’s "not", since its answer is fixed text that knows no timetable.
 * It leaves the sum to the rider: with a briefing at 8:30, an hour to an hour and a half before
 * means 7:00 to 7:30 in the paddock, and the drive is counted back from there.
 */
const atTheTrack = anyOf([
  '(be|get|arrive|turn up|show up) (\\w+ )?(at|to) (the |a )?(track|circuit|paddock)( day)?',
  '(an der|auf der|zur) (renn)?strecke|(im|ins) fahrerlager',
  '(byc|przyjechac|stawic sie) (\\w+ )?(na torze|na tor|w paddocku)',
  '(llegar|estar) (\\w+ )?(al|en el) (circuito|paddock|autodromo)',
])

export const firstTrackDay: Basic[] = [
  {
    told: [whichMotorcycle, toBeginWith],
    not: anyOf([
      'did|were|today|tomorrow|next|race|oil|t[iy]res?|setup|work|service|gear|session|corners?|quick\\w*|fast\\w*',
      'war|hab|heute|morgen|nachste\\w*|rennen|ol|reifen|setup|arbeit\\w*|service|gang|session|turn|kurven?|schnell\\w*',
      'byl\\w*|\\w+l[ea]m|dzis\\w*|jutro|nastepn\\w*|wyscig\\w*|olej\\w*|opon\\w*|ustawie\\w*|serwis\\w*|bieg\\w*|sesj\\w*|zakre\\w*|szyb\\w*',
      'fue|hice|hoy|manana|proxim\\w*|carrera|aceite|neumaticos?|reglaje|taller|marcha|tanda|curvas?|rapid\\w*',
    ]),
    text: {
      en: 'Take a light one with 300 to 700 cc that is cheap to repair: it forgives more, and you learn lines and corner speed on it. A 1000 is too much for a first season: its power arrives too soon and hides mistakes. For the first days your own road bike will do; buy one for the track once you know that you will go on.',
      pl: 'Lekki, o pojemności 300–700 cm³ i tani w naprawie: więcej wybacza i uczy linii oraz prędkości w zakręcie. Litr to za dużo na pierwszy sezon: moc przychodzi za wcześnie i ukrywa błędy. Na pierwsze dni wystarczy własny motocykl drogowy; torowy kup dopiero, gdy wiesz, że chcesz jeździć dalej.',
      de: 'Nimm ein leichtes mit 300 bis 700 cm³, das billig zu reparieren ist: Es verzeiht mehr, und du lernst darauf Linie und Kurventempo. Eine Tausender ist für die erste Saison zu viel: Ihre Leistung kommt zu früh und verdeckt Fehler. Für die ersten Tage reicht dein Straßenmotorrad; kauf eins für die Strecke, wenn du weißt, dass du dabeibleibst.',
      es: 'Con una ligera, de 300 a 700 cc y barata de reparar: perdona más y con ella aprendes trazada y paso por curva. Una mil es demasiado para la primera temporada: su potencia llega demasiado pronto y tapa los errores. Para los primeros días basta tu moto de calle; compra una para circuito cuando sepas que vas a seguir.',
    },
  },
  {
    told: [howEarly, atTheTrack],
    not: anyOf([
      'tomorrow|today|(satur|sun|mon|tues|wednes|thurs|fri)day|next|bed|sleep|did',
      'morgen|heute|\\w+(stag|woch)|sonntag|montag|freitag|nachste\\w*|bett|schlaf\\w*|war',
      'jutro|dzis\\w*|sobot\\w*|niedziel\\w*|piatek|nastepn\\w*|spac|\\w+l[ea]m',
      'manana|hoy|sabado|domingo|viernes|proxim\\w*|dormir|llegue',
    ]),
    text: {
      en: 'Be in the paddock an hour to an hour and a half before the briefing: that is how long unloading, signing on and the technical check take. Whoever misses the briefing often may not ride. Count the drive and your breaks back from there; if it takes more than two hours, rather arrive the evening before.',
      pl: 'Bądź w paddocku godzinę do półtorej przed odprawą: tyle trwa rozładunek, zapisy i kontrola techniczna. Bez odprawy często nie wolno jechać. Od tego odlicz drogę i postoje; jeśli trwa ponad dwie godziny, lepiej przyjedź wieczorem poprzedniego dnia.',
      de: 'Sei eine bis anderthalb Stunden vor der Fahrerbesprechung im Fahrerlager: So lange dauern Ausladen, Anmeldung und technische Abnahme. Wer die Besprechung verpasst, darf oft nicht fahren. Rechne von da die Fahrt und deine Pausen zurück; sind es mehr als zwei Stunden, reis lieber am Abend davor an.',
      es: 'Llega al paddock entre una hora y hora y media antes del briefing: es lo que llevan descargar, inscribirte y la verificación técnica. Quien se pierde el briefing muchas veces no puede rodar. Desde ahí, resta el viaje y tus paradas; si son más de dos horas, mejor llega la noche antes.',
    },
  },
  {
    told: [
      onWarmers,
      worthIt,
      new RegExp(
        `${newcomer.source}|${roadTires.source}|${
          anyOf([
            '(haven t|havent|have not|don t have|dont have|haven t got|havent got|can t afford) (\\w+ )?(any|some|them|one|those|a set)',
            '(hab|habe) (\\w+ )?keine',
            'nie mam|nie stac',
            'no tengo|no me llega',
          ]).source
        }`,
      ),
    ],
    text: {
      en: 'No, you don’t need tire warmers for your first track days: road and sport tires warm up by themselves. Ride the first two or three laps easily, leaning a little further each time, and again after every break. Warmers pay off with slicks.',
      pl: 'Nie, na pierwsze dni torowe nie potrzebujesz koców: opony drogowe i sportowe rozgrzewają się same. Pierwsze dwa, trzy okrążenia jedź spokojnie, za każdym razem w trochę większym złożeniu, i tak samo po każdej przerwie. Koce opłacają się przy slickach.',
      de: 'Nein, für deine ersten Trackdays brauchst du keine Reifenwärmer: Straßen- und Sportreifen werden von selbst warm. Fahr die ersten zwei, drei Runden ruhig, jedes Mal mit etwas mehr Schräglage, und nach jeder Pause wieder. Wärmer lohnen sich bei Slicks.',
      es: 'No, para tus primeras rodadas no necesitas calentadores: los neumáticos de calle y deportivos se calientan solos. Haz las dos o tres primeras vueltas con calma, inclinando un poco más cada vez, y otra vez tras cada descanso. Los calentadores compensan con slicks.',
    },
  },
  {
    told: [
      anyOf(['groups?', '\\w*gruppen?', 'grup\\w*', 'grupos?|niveles']),
      anyOf([
        'differen(ce|t)|mean',
        'unterschied\\w*|bedeut\\w*|heisst',
        'rozni\\w*|znacz\\w*',
        'diferencia\\w*|significa\\w*',
      ]),
    ],
    text: {
      en: 'The groups take turns on the track, and differ in pace and in the rules for overtaking: in the slowest one there are instructors, and you pass on straights only; in the middle one also out of corners; in the fastest one anywhere, so you must hold your line at full pace. The organizer says what holds.',
      pl: 'Grupy wyjeżdżają na zmianę i różnią się tempem i zasadami wyprzedzania: w najwolniejszej są instruktorzy, a wyprzedza się tylko na prostych; w średniej także na wyjściach z zakrętów; w najszybszej wszędzie, więc trzeba trzymać linię w pełnym tempie. Zasady podaje organizator.',
      de: 'Die Gruppen fahren abwechselnd und unterscheiden sich im Tempo und in den Überholregeln: In der langsamsten gibt es Instruktoren, und überholt wird nur auf Geraden; in der mittleren auch am Kurvenausgang; in der schnellsten überall, da musst du deine Linie bei vollem Tempo halten. Was gilt, sagt der Veranstalter.',
      es: 'Los grupos ruedan por turnos y se distinguen por el ritmo y por las normas para adelantar: en el más lento hay instructores y solo se adelanta en recta; en el medio, también a la salida de las curvas; en el rápido, en cualquier sitio, así que hay que mantener la trazada a ritmo. Las normas las da el organizador.',
    },
  },
  {
    told: [
      anyOf(['groups?', '\\w*gruppen?', 'grup\\w*', 'grupos?|nivel']),
      anyOf([
        '(which|what) (\\w+ )?group (\\w+ ){0,3}(should|do|would|to|for|suits|is right)|sign up|choose|pick|book|put me|(move|change|switch|go) (up|down|group)',
        '(buch|nehm|anmeld|wahl|melde|einschreib|pass|wechs)\\w*|soll ich',
        '(zapis|wybra|wybier|wziac|zglos|zmieni)\\w*',
        '(apunt|elij|elegir|inscrib|reserv|escoj|escog|cambi)\\w*|me meto',
      ]),
    ],
    not: anyOf([
      'did i|am i in|booked|when|what time',
      'bin ich|gebucht|wann|uhr',
      'jestem|kiedy|o ktorej',
      'estoy|cuando|a que hora|me apunte',
    ]),
    text: {
      en: 'The slowest group for your first track days, or wherever you don’t know the track: there you have time to learn, and mostly an instructor. Move up once you pass others all the time. If you are between two groups, take the slower one.',
      pl: 'Najwolniejszą grupę na pierwsze dni torowe albo na nieznany tor: tam masz czas na naukę i zwykle jest instruktor. Przejdź wyżej, gdy stale wyprzedzasz innych. Jeśli wahasz się między dwiema, weź wolniejszą.',
      de: 'Die langsamste Gruppe für deine ersten Trackdays oder wenn du die Strecke nicht kennst: Da hast du Zeit zum Lernen und meist einen Instruktor. Wechsle nach oben, sobald du ständig andere überholst. Liegst du zwischen zwei Gruppen, nimm die langsamere.',
      es: 'El grupo más lento para tus primeras rodadas o si no conoces el circuito: ahí tienes tiempo de aprender y suele haber instructor. Sube cuando adelantes a otros sin parar. Si dudas entre dos, elige el más lento.',
    },
  },
  {
    told: [
      anyOf([
        '(track|race|racing|riding|driving)? ?licen[cs]e',
        '(renn)?lizenz|fuhrerschein',
        'licencj\\w*|praw\\w* jazdy',
        'licencia|carnet|permiso de conducir',
      ]),
      anyOf([
        'need|have to|must|without|required',
        'brauch\\w*|muss|notig|ohne',
        'potrzeb\\w*|musze|trzeba|bez|wymagan\\w*',
        'necesit\\w*|hace falta|tengo que|sin|obligatori\\w*',
      ]),
    ],
    not: anyOf([
      'packed|list|lost|forgot\\w*|cost|expires?',
      'eingepackt|liste|verloren|vergessen|kostet|lauft ab',
      'spakowa\\w*|list\\w*|zgubi\\w*|zapomnia\\w*|kosztuje|wazn\\w*',
      'lista|perdi\\w*|olvid\\w*|cuesta|caduca',
    ]),
    text: {
      en: 'For a track day you need no racing licence; some organizers want to see your driving licence. For a race you need one, often for a single day. The organizer’s conditions count.',
      pl: 'Na track day nie potrzebujesz licencji wyścigowej; niektórzy organizatorzy proszą o prawo jazdy. Na wyścig licencja jest potrzebna, często wystarczy jednodniowa. Liczą się warunki organizatora.',
      de: 'Für einen Trackday brauchst du keine Rennlizenz; manche Veranstalter wollen den Führerschein sehen. Für ein Rennen brauchst du eine, oft reicht eine Tageslizenz. Es gelten die Bedingungen des Veranstalters.',
      es: 'Para una rodada no necesitas licencia de carreras; algunos organizadores piden el carnet de conducir. Para una carrera sí, y a menudo vale una de un día. Mandan las condiciones del organizador.',
    },
    more: [{ said: ownExpiry, ask: ownLicence }],
  },
  {
    told: [
      anyOf([
        '(under|underneath|beneath|inside) (the |my |your |a )?(leathers?|(race |leather )?suit)',
        '(unter|drunter|unterm?) (\\w+ )?(leder)?(kombi|leder)',
        'pod (kombinezon\\w*|skor\\w*)',
        '(debajo|abajo) del? (mono|traje)|bajo el (mono|traje)',
      ]),
      anyOf([
        'wear|put on|what|naked',
        'an(zieh\\w*|zog)|zieh\\w*|trag\\w*|was|wos',
        'zaklada\\w*|zalozyc|ubra\\w*|ubier\\w*|nosi\\w*|co',
        'llev\\w*|pon\\w*|ropa|que|q',
      ]),
    ],
    text: {
      en: 'Thin, close-fitting functional underwear with long arms and legs, or a one-piece undersuit, and thin socks: it keeps you dry, and the leathers slide on easily. No cotton and no thick seams. A back protector goes on top of it.',
      pl: 'Cienką, przylegającą bieliznę termoaktywną z długimi rękawami i nogawkami albo jednoczęściowy podkombinezon, i cienkie skarpety: nie zbiera potu, a kombinezon łatwo wchodzi. Bez bawełny i grubych szwów. Na to ochraniacz pleców.',
      de: 'Dünne, eng anliegende Funktionswäsche mit langen Ärmeln und Beinen oder einen einteiligen Unterzieher, dazu dünne Socken: So bleibst du trocken, und die Kombi rutscht leicht drüber. Keine Baumwolle und keine dicken Nähte. Der Rückenprotektor kommt darüber.',
      es: 'Ropa interior técnica, fina y ajustada, de manga y pierna largas, o un submono de una pieza, y calcetines finos: te mantiene seco el cuerpo y el mono entra fácil. Nada de algodón ni costuras gruesas. El protector de espalda va encima.',
    },
  },
  {
    told: [
      roadTires,
      anyOf([
        'track\\w*|circuit',
        '(renn)?strecke|trackday\\w*|rennstreckentraining',
        'tor(ze|u|em)?|track ?day\\w*',
        'circuito|pista|rodadas?|tandas?',
      ]),
      anyOf([
        'can|ok|okay|enough|good|allowed|do i need|will|fine|should',
        'kann|darf|reich\\w*|geh(t|en)|taug\\w*|ok|brauch\\w*|soll\\w*',
        'moge|mozna|wystarcz\\w*|nadaj\\w*|dadza|czy|da sie',
        'puedo|se puede|vale\\w*|sirve\\w*|basta\\w*|aguantan|valdran',
      ]),
    ],
    not: anyOf([
      'worn|old|bald|pressures?|how (many|long)|laps',
      'abgefahren\\w*|alt\\w*|\\w*druck|wie (viele|lange)|runden',
      'zuzyt\\w*|star\\w*|lys\\w*|cisnieni\\w*|ile',
      'gastad\\w*|viej\\w*|lis\\w*|presion\\w*|cuant[oa]s?',
    ]),
    text: {
      en: 'Yes, road or sport tires in good condition are fine for track days in the slower groups. Warm them up over two or three easy laps, and check their pressure when they are hot. If they begin to slide late in a session, they are too hot: ease off.',
      pl: 'Tak, drogowe albo sportowe opony w dobrym stanie wystarczą na track daye w wolniejszych grupach. Rozgrzej je przez dwa, trzy spokojne okrążenia i sprawdź ciśnienie na gorąco. Jeśli pod koniec sesji zaczynają się ślizgać, są za gorące: zwolnij.',
      de: 'Ja, Straßen- oder Sportreifen in gutem Zustand reichen für Trackdays in den langsameren Gruppen. Fahr sie zwei, drei ruhige Runden warm und prüf den Druck, wenn sie heiß sind. Rutschen sie spät im Turn, sind sie zu heiß: Nimm Tempo raus.',
      es: 'Sí, unos neumáticos de calle o deportivos en buen estado bastan para rodar en los grupos más lentos. Caliéntalos dos o tres vueltas con calma y mira la presión en caliente. Si al final de la tanda empiezan a deslizar, están demasiado calientes: afloja.',
    },
  },
  {
    told: [
      anyOf([
        '(full |one piece |two piece )?leathers?|(leather|textile|race) (suit|gear|jacket)s?|textiles?|(rent|borrow|hire) (\\w+ ){0,2}(gear|suit)',
        '\\w*kombi|textil\\w*|lederanzug',
        'kombinezon\\w*|tekstyl\\w*|stroj',
        'mono|traje|cordura|textil\\w*',
      ]),
      anyOf([
        'need|must|have to|enough|will|ok(ay)?|allowed|do|own|rent|borrow|hire',
        'brauch\\w*|muss|reicht|ok|erlaubt|darf|eigene\\w*|leih\\w*|miet\\w*',
        'potrzeb\\w*|musz?\\w*|trzeba|wystarcz\\w*|moge|mozna|wlasn\\w*|pozycz\\w*|wynaj\\w*',
        'necesit\\w*|hace falta|tiene que|tengo que|vale|basta|obligatori\\w*|propi[oa]|prest\\w*|alquil\\w*',
      ]),
      anyOf([
        'track\\w*|circuit|novice|beginner|first',
        '(renn)?strecke|trackday\\w*|anfanger\\w*|erste\\w*',
        'tor(ze|u|em)?|track ?day\\w*|pierwsz\\w*',
        'circuito|pista|rodadas?|tandas?|primer\\w*',
      ]),
    ],
    not: anyOf([
      'clean\\w*|wash\\w*|dry|smell\\w*|cost|crash\\w*|torn',
      'reinig\\w*|wasch\\w*|trockn\\w*|stink\\w*|kostet|sturz\\w*|riss\\w*',
      'czysc\\w*|prac|susz\\w*|smierdz\\w*|koszt\\w*|gleb\\w*|rozdar\\w*',
      'limpi\\w*|lav\\w*|sec(ar|o)|huele|cuesta|caida|rot[oa]',
    ]),
    text: {
      en: 'Leathers: a one-piece suit, or two pieces that zip together all round; most organizers accept nothing else. It need not be your own: many organizers and shops rent suits out. It must fit closely, so that the armour stays in place, with a full-face helmet, long gloves, high boots and a back protector.',
      pl: 'Skóra: kombinezon jednoczęściowy albo dwie części spięte zamkiem dookoła; większość organizatorów nie dopuszcza nic innego. Nie musi być własny: wielu organizatorów i sklepów je wypożycza. Ma dobrze przylegać, żeby ochraniacze się nie przesuwały, do tego kask integralny, długie rękawice, wysokie buty i ochraniacz pleców.',
      de: 'Leder: ein Einteiler, oder zwei Teile, die rundum mit Reißverschluss verbunden sind; die meisten Veranstalter lassen nichts anderes zu. Es muss nicht die eigene Kombi sein: Viele Veranstalter und Läden verleihen welche. Sie muss eng sitzen, damit die Protektoren bleiben, wo sie sind, dazu Integralhelm, lange Handschuhe, hohe Stiefel und Rückenprotektor.',
      es: 'Cuero: un mono de una pieza, o dos piezas unidas con cremallera en todo el contorno; casi ningún organizador admite otra cosa. No hace falta que sea propio: muchos organizadores y tiendas alquilan. Debe quedar ajustado para que las protecciones no se muevan, con casco integral, guantes largos, botas altas y espaldera.',
    },
  },
  {
    told: [
      anyOf([
        'what (\\w+ ){0,5}(bring|pack|take|need)',
        'was (\\w+ ){0,6}(mit(nehm|bring)\\w*|einpack\\w*|brauch\\w*|mit)',
        'co (\\w+ ){0,5}(zabra\\w*|wzia\\w*|spakowa\\w*|potrzeb\\w*)',
        'que (\\w+ ){0,5}(llevar|lleva|necesita|meter)',
      ]),
      anyOf([
        'first (\\w+ )?(track ?day|time)',
        'erste[nrsm]? (\\w+ )?(trackday|renntraining|mal)',
        'pierwsz\\w+ (\\w+ )?(track ?day\\w*|raz|wyjazd)',
        'primera (\\w+ )?(rodada|vez|tanda)',
      ]),
    ],
    text: {
      en: 'For a first track day: leathers, helmet, gloves, boots and back protector; driving licence and booking; a full tank and a spare can; a tire gauge and basic tools; tape for lights and mirrors; water, food and earplugs. The motorcycle needs good tires and brake pads, and no leaks.',
      pl: 'Na pierwszy track day: kombinezon, kask, rękawice, buty i ochraniacz pleców; prawo jazdy i rezerwacja; pełny bak i kanister; manometr i podstawowe narzędzia; taśma na lampy i lusterka; woda, jedzenie i zatyczki do uszu. Motocykl: dobre opony i klocki, żadnych wycieków.',
      de: 'Für den ersten Trackday: Kombi, Helm, Handschuhe, Stiefel und Rückenprotektor; Führerschein und Buchung; voller Tank und ein Kanister; Luftdruckprüfer und etwas Werkzeug; Klebeband für Lichter und Spiegel; Wasser, Essen und Ohrstöpsel. Das Motorrad braucht gute Reifen und Bremsbeläge und darf nirgends lecken.',
      es: 'Para una primera rodada: mono, casco, guantes, botas y espaldera; carnet y reserva; depósito lleno y un bidón; manómetro y herramienta básica; cinta para luces y espejos; agua, comida y tapones para los oídos. La moto, con buenos neumáticos y pastillas, y sin fugas.',
    },
  },
  {
    told: [takingOff, forTheTrack],
    not: anyOf([
      'wheels?|t[iy]res?|helmet|leathers?|work|time off|did i|checklist|setup|suspension',
      'rad|rader|\\w*reifen|helm|kombi|hab ich|checkliste|setup|fahrwerk|nervos\\w*|stress|angst',
      'kol[oa]|opon\\w*|kask|kombinezon\\w*|\\w+l[ea]m|ustawieni\\w*|zawieszeni\\w*',
      'ruedas?|neumaticos?|casco|mono|reglaje\\w*|suspension|miedo|nervios|puntos|me quit\\w*',
    ]),
    text: {
      en: 'Take off the mirrors, the number plate and everything that can come loose, such as bags or a phone holder. Tape over lights and indicators, so that no glass lies on the track after a fall. Then check that nothing leaks and every bolt is tight; the organizer’s rules count.',
      pl: 'Zdejmij lusterka, tablicę i wszystko, co może odpaść, na przykład sakwy albo uchwyt na telefon. Lampy i kierunkowskazy oklej taśmą, żeby po upadku szkło nie leżało na torze. Sprawdź jeszcze, czy nic nie cieknie i czy każda śruba jest dokręcona; liczą się zasady organizatora.',
      de: 'Bau Spiegel, Kennzeichen und alles ab, was sich lösen kann, etwa Taschen oder die Handyhalterung. Kleb Lichter und Blinker ab, damit nach einem Sturz kein Glas auf der Strecke liegt. Prüf dann, dass nichts leckt und jede Schraube fest ist; es gelten die Regeln des Veranstalters.',
      es: 'Quita los espejos, la matrícula y todo lo que pueda soltarse, como bolsas o el soporte del móvil. Pon cinta en luces e intermitentes, para que tras una caída no quede cristal en la pista. Comprueba después que nada pierda y que cada tornillo esté apretado; mandan las normas del organizador.',
    },
  },
  {
    told: [
      anyOf([
        'mirrors?|lights|indicators|headlights?|(number|licen[cs]e) plate',
        'spiegel|lichter|blinker|scheinwerfer|kennzeichen',
        'luster\\w*|lampy|swiatla|kierunkowskaz\\w*|tablic\\w* rejestracyjn\\w*',
        'espejos?|retrovisores|luces|intermitentes|faros?|matricula',
      ]),
      anyOf([
        'tape|remove|take off|need|must|have to|leave|allowed',
        'abkleb\\w*|abmontier\\w*|abschraub\\w*|weg|muss\\w*|dranlass\\w*|darf\\w*',
        'zakle\\w*|zdja\\w*|zdejm\\w*|odkrec\\w*|trzeba|musz\\w*|zostawi\\w*',
        'quit\\w*|tap\\w*|llev\\w*|hay que|dejar|puede\\w*|cinta',
      ]),
    ],
    not: anyOf([
      'start lights|broke\\w*|bulb',
      'startampel|kaputt|birne',
      'zarowk\\w*|zepsut\\w*|startow\\w*',
      'rot[oa]s?|bombilla|fundid\\w*|semaforo',
    ]),
    text: {
      en: 'Take the mirrors off or fold them in and tape them, and tape over lights and indicators, so that no glass lies on the track after a fall. Many organizers also want the number plate off. The organizer’s rules count.',
      pl: 'Lusterka zdejmij albo złóż i zaklej, a lampy i kierunkowskazy oklej taśmą, żeby po upadku szkło nie leżało na torze. Wielu organizatorów każe też zdjąć tablicę. Liczą się zasady organizatora.',
      de: 'Die Spiegel abnehmen oder einklappen und abkleben, Lichter und Blinker mit Klebeband abkleben, damit nach einem Sturz kein Glas auf der Strecke liegt. Viele Veranstalter wollen auch das Kennzeichen weg haben. Es gelten die Regeln des Veranstalters.',
      es: 'Quita los espejos o pliégalos y tápalos, y pon cinta en luces e intermitentes, para que tras una caída no quede cristal en la pista. Muchos organizadores piden quitar también la matrícula. Mandan las normas del organizador.',
    },
  },
  {
    told: [
      anyOf([
        'too (old|young|small|short|tall|weak|unfit)|\\d\\d ?(kg|kilos?)|at my age|can a woman',
        'zu (alt|jung|klein|leicht|schwach|unsportlich)|\\d\\d ?(kg|kilo)|in meinem alter',
        '(za|zbyt) (star|mlod|nisk|wysok|slab)(y|a|i|ym|im)|(za|zbyt) mal(y|a|ym)|\\d\\d ?(kg|kilo)|w moim wieku',
        '(muy|demasiado) (viej[oa]|mayor|joven|baj[oa]|pequen[oa])|\\d\\d ?(kg|kilos?)|a mi edad',
      ]),
      anyOf([
        'track\\w*|ride|riding|litre bike|superbike|start',
        '(renn)?strecke|trackday\\w*|fahren|tausender|anfang\\w*',
        'tor\\w*|track ?day\\w*|jezdzi\\w*|litr\\w*|motocykl\\w*',
        'pista|circuito|rodar|rodadas?|moto|mil',
      ]),
    ],
    not: anyOf([
      'tires?|tyres?|spring|preload',
      'reifen|feder\\w*',
      'opon\\w*|sprezyn\\w*',
      'neumaticos?|muelle\\w*',
    ]),
    text: {
      en: 'Neither age nor size decides it. Riding well takes calm hands and a good view ahead, not strength; a small, light motorcycle forgives more than a powerful one. Begin in the slowest group with an instructor, take breaks, and ask your doctor first if you have an illness. Organizers set a minimum age, hardly ever a maximum.',
      pl: 'Wiek ani wzrost o tym nie decydują. Dobra jazda to spokojne ręce i patrzenie daleko, nie siła; mały, lekki motocykl wybacza więcej niż mocny. Zacznij w najwolniejszej grupie z instruktorem, rób przerwy, a przy chorobie najpierw zapytaj lekarza. Organizatorzy określają wiek minimalny, maksymalny prawie nigdy.',
      de: 'Daran liegt es nicht: Weder Alter noch Größe entscheiden. Gut fahren braucht ruhige Hände und einen weiten Blick, keine Kraft; ein kleines, leichtes Motorrad verzeiht mehr als ein starkes. Fang in der langsamsten Gruppe mit Instruktor an, mach Pausen und frag bei einer Krankheit vorher deinen Arzt. Die Veranstalter legen ein Mindestalter fest, ein Höchstalter fast nie.',
      es: 'Ni la edad ni la talla lo deciden. Rodar bien pide manos tranquilas y mirar lejos, no fuerza; una moto pequeña y ligera perdona más que una potente. Empieza en el grupo más lento con un instructor, haz descansos y, si tienes alguna enfermedad, pregunta antes a tu médico. Los organizadores fijan una edad mínima, casi nunca una máxima.',
    },
  },
]
