/** What riders ask about a race of their team: when it starts, how long it takes, who rides first, how it went. */

import { plain } from '../../lib/plainText'
import { anyOf } from './askingHow'
import { type EnduranceFacet, enduranceWays } from './enduranceFacets'
import { namesOnly } from './namesOnly'
import { type Topic, topicsIn } from './topics'

/** "The race", but not "the race track" or "my racing suit". */
const race = anyOf([
  '(races?|racing)(?! (track|bike|line|day|week|weekend|pace|craft|fuel|tires?|tyres?|suit|laps?|boots|licen[cs]e|school|setup|director|control))',
  'endurance(?! (training|exercises?|sports?))|sprint(?! training)|team(ing|ed)? up',
  '(team|nacht|langstrecken|sprint|ausdauer|stunden|\\d+h)?rennens?|langstrecke',
  'wyscig(u|i|ow|iem|ach|owi|ami)?|zawod(y|ow|ach)|sprin(cie|tu)|dlugodystans\\w*|dlugim dystansie|\\w+godzin(n|ow)\\w+|nocnym',
  '(?<!(moto|motos|dia|mono|ritmo) de )carreras?|resistencia|la nocturna',
  '(?<!(at|um|of|las|o|until|bis|do|from|ab|od) )(4|6|8|10|12|24) ?h(?! (session|tanda))',
  '(\\d+|four|six|eight|vier|sechs|acht|cuatro|seis|ocho) ?(hours|stunden|godzin\\w*|horas)(?= (race|in|of|at|rennen|von|en|de|w)\\b)',
])
/** A word that only races for a team have. */
const stint = anyOf(['stin(t\\w*|cie)|relevos?', 'zmian(a|e|y)?(?= (w wyscigu|jade|mam)\\b)'])
/**
 * These words stand apart from those for a race, because a team alone does not make `namesRace`
 * true: "how did the team do?" names no race there, and a caller that wants to accept it has to
 * ask `namesTeam` as well.
 */
const team = anyOf([
  'teams?|crew|squad|team\\w*|mannschaft|truppe|zespol\\w*|ekip\\w*|druzyn\\w*|equipo|cuadrilla|escuderia',
])
/** These races are in no record of the rider. */
const onTelevision = anyOf([
  'moto ?gp|tv|telly|television|fernsehen|profis|telewizji|tele|television|zawodowc\\w+|mundial|liga|formula|f1|wsbk|wm|championship|campeonato|meisterschaft|mistrzostw\\w*',
])
/** Whoever asks for one of these after a question about a race means another length or time. */
const otherOccasion = anyOf([
  'events?|track ?days?|sessions?|days?|weekend|training|workout|exercise|lap|break',
  'veranstaltung\\w*|turns?|tage?|wochenende|ubung\\w*|runde|pause',
  'wydarzeni\\w*|sesj\\w+|dzien|dni|trening\\w*|okrazenie|przerw\\w+',
  'eventos?|tandas?|sesion(es)?|dias?|entren\\w*|vuelta|descanso',
])

/** "The last workout before the race" is about no race. */
const besideRace =
  /\b(before|after|without|vorm?|nach|ohne|przed|po|bez|antes|despues|tras|sin) (\w+ ){0,3}(races?|\w*rennen|wyscig\w*|zawod\w+|carreras?)\b/g

/**
 * A race counts if a word for it or for a stint is left after the mentions of it as a mere point
 * in time are cut out, and nothing points to races on television. Unlike `facetsIn`, this does not
 * normalise its text. The patterns are written in lower case and without accents, and `besideRace`
 * has no flag to ignore case, so the caller has to pass text that went through `plain`.
 */
export function namesRace(text: string) {
  const said = text.replace(besideRace, '')
  // One word about television outweighs the rest, so "when is the motogp race?" is no race of the
  // rider even though it names one. A stint is enough without the word race.
  return (race.test(said) || stint.test(said)) && !onTelevision.test(said)
}

/** "How long is it?" may go on with a race, but not "how long is the event?" */
export const mayGoOn = (text: string) => namesRace(text) || !otherOccasion.test(text)

/** "How did the team do?" */
export const namesTeam = (text: string) => team.test(text)

/**
 * One thing that can be asked about a race, and how to recognise it. `facetsIn` first takes the
 * facets whose `asked` matches and whose `not` does not. It then drops those whose clause names
 * foreign topics: `beside` widens the topics that are allowed for this facet alone, and `isExact`
 * skips that check altogether. `isOfRaces` plays no part in this choice; it is read through the
 * function of the same name, for clauses that name no race.
 */
type Facet = {
  /**
   * Only `test` is needed, so a way need not be a single regular expression. It must give the same
   * result each time it is asked: an expression with the global or sticky flag would remember
   * where it last matched and could miss the next clause.
   */
  asked: Pick<RegExp, 'test'>
  /** These words ask for something else. */
  not?: RegExp
  /** It can only be about a race, even if none is named. */
  isOfRaces?: true
  /** Its words say enough, whatever stands beside them. */
  isExact?: true
  /** The words for it have these other meanings, too. */
  beside?: Topic[]
}

/** "Before the race" is another time than that of the race. */
const besideIt =
  'before|after|should|vor(m|her)?|nach|soll\\w*|przed|po|powin\\w+|antes|despues|tras|deberia'

/**
 * The facets overlap on purpose, and their `not` patterns decide between them. "When does the race
 * end?" matches the "when" of `start`, but "end" rules that out and leaves it to `end`. "Who rides
 * first?" matches both `riders` and `order`, and "first" removes `riders`. Whoever adds words to
 * one facet should therefore look at the `not` of its neighbours. The order of the entries is the
 * order in which `facetsIn` returns them, those of endurance first, and an entry that took a name
 * from `enduranceWays` would replace that one.
 */
const ways = {
  ...enduranceWays,
  start: {
    beside: ['touched'],
    asked: anyOf([
      'when|what time|(which|what) day',
      'wann|um wie ?viel uhr|wie ?viel uhr|welche uhrzeit|(an )?welchem tag',
      'o ktorej|kiedy|na ktora|ktorego dnia|(jaka|ktora) godzina',
      '(a )?(que|q|k) hora|cuando|(que|q) dia|a las cuantas',
    ]),
    // the rider's own turn, the end, or what else is planned around it
    not: anyOf([
      besideIt,
      'am i|i m|do i|did i|did we|have i|when i|my laps|last|finish\\w*|end|ends|over|pay|book\\w*|leave|be there|meeting|call|stint|set off|travel\\w*|convene|test\\w*|get together|(to|for) (the|my|our)',
      'bin ich|muss|darf|komm ich|fahr ich|letzte\\w*|zu ende|vorbei|aus|fertig|endet|bezahl\\w*|gebucht|los(fahren|fahrn)|brechen|zum|\\w*besprechung|treffen|\\w*wechsel|meine runden|schnellste',
      'jade|wyjezdzam|musze|mam (byc|jechac|wyjechac)|ostatni\\w*|konczy|koniec|zaplac\\w*|spotkanie|tempo|na (wyscig|zawody)',
      'salgo|entro|me toca|tengo que|ultim[oa]|corri|hice|acab\\w+|termin\\w+|pag(ar|ue)|reunion|relevo|meto|hay|arranquen|a la carrera|salimos (para|hacia|a)',
    ]),
  },
  end: {
    beside: ['closing', 'duration'],
    asked: anyOf([
      '(when|what time|until when|till when|how late)\\b.*\\b(ends?|over|finish(es)?|go(es)? on|run)',
      '(wann|uhr|bis wann)\\b.*\\b(zu ende|vorbei|aus|fertig|ende|endet)|bis wann (geht|lauft|dauert|fahren)',
      '(kiedy|o ktorej)\\b.*\\b(konczy\\w*|koniec|meta)|do (ktorej|kiedy) (jest|trwa|jedziemy)',
      '(cuando|hora)\\b.*\\b(acaba|termina|finaliza)|hasta (cuando|que hora) (dura|es|corremos)',
    ]),
    not: anyOf([besideIt, 'did i|i was|was i|bin ich|war ich|last|my stint|mein stint']),
  },
  length: {
    beside: ['duration', 'mounted'],
    asked: anyOf([
      'how (long|many (hours|laps|minutes|mins))',
      'wie ?(lang|lange|viele? (stunden|runden|minuten))',
      '(ile|jak dlugo) (\\w+ ){0,2}(trwa|potrwa|bedzie trwal\\w*|jedziemy)|jak dlug(i|a|ie)|^(a |i )?(na )?jak dlugo$|(na )?ile (godzin|okrazen|kolek|kolo|minut)',
      'cuanto (tiempo |rato )?(dura|durara)|(de )?cuant(as|os) (horas|vueltas|minutos)|que duracion',
    ]),
    // until then, or what was ridden in it
    not: anyOf([
      besideIt,
      'until|till|til|to go|left|without|do i|did i|have i|did we|have we|must|is my|was my|train|stop\\w*|pit|rest',
      'bis|noch|ohne|hab ich|bin ich|muss ich|trainier\\w*|stopp?s?|pit ?stop|box\\w*|wir',
      'jeszcze|do (startu|wyscigu)|zostalo|przejechal\\w*|zrobil\\w*|zrobilismy|musze|trenow\\w*|na mnie|zbudow\\w*',
      // how long a stint was, its own record tells
      '(was|did|war|hat|byl\\w*|trwal\\w*|fue|duro) (\\w+ ){0,5}(stint\\w*|relevo)|(stint|relevo) (\\w+ ){0,3}(gedauert|war|trwal|duro)',
      'falta|queda|para (la|el|calcular)|hice|hicimos|di|dimos|he|tengo|debo|entren\\w*|parada|buenas',
    ]),
  },
  riders: {
    beside: ['bike', 'part'],
    asked: anyOf([
      '(?<!(lad|guy|someone|somebody|rider) )who(m|s)?\\b.*\\bwith( (me|us))?|with who(m)?',
      'who( s| is| else| else is| all)? (\\w+ )?(rid(es|ing)|rac(es|ing)|entered|taking part|in (the|that|this) race)',
      '(who|which|whos)\\b.*\\b(team ?mates?|co ?riders?|partners?)',
      'mit wem|wer (fahrt|ist|is|startet|macht|sitzt|tritt) (\\w+ ){0,6}(mit|dabei|mit mir|an)|wer fahrt (\\w+ ){0,3}(rennen|langstrecke)|wer (fahrt|startet)( (da|denn|alles|fur uns))*$|(team ?kolleg|teampartner|mitfahrer)\\w*',
      'z kim|kto (\\w+ ){0,3}(ze mna|z nami|oprocz mnie)|kto (\\w+ )?(jedzie|startuje|pojedzie|bierze udzial) (\\w+ )?(w|na)|kto (\\w+ )?(jedzie|startuje|pojedzie|bierze udzial)$',
      'con quien(es)?|con (que|q) (compas?|companer\\w+|colegas|gente|pilotos)|quien(es)? (\\w+ ){0,5}(conmigo|con nosotros)|quien(es)? (mas )?(corren?|participan?|ruedan?|pilotan?)|(quienes|cuales) son mis companer\\w+',
    ]),
    // that is the order
    not: anyOf([
      'first|opening|ersten?|pierwsz\\w+|primer[oa]?|last|letzten?|ostatni\\w*|ultim[oa]',
    ]),
  },
  order: {
    beside: ['timetable', 'mounted'],
    asked: anyOf([
      '(?<!(somebody|someone|anybody|one|guy|lad|those|people) )who( s| is| will| gets to| has to| do we| does| are)? (gonna |going to |be |my )?(go|goes|going|went|ride|rides|riding|rode|start|starts|starting|started|begin|begins|out|up|on|send|take|takes|does|do|get|gets|got|have|has) (\\w+ ){0,4}(first|second|third|last|opening|after me|before me|after that|start)',
      'who( s| is)? (start(s|ing)|begin(s|ning)|open(s|ing)|kick(s|ing) off)( (it|us|the|our|team|race|off|for|today|that|this|tomorrow|things))*$',
      'wer (fahrt|fuhr|ist|is|startet|macht|geht|beginnt|kommt|sitzt|steigt|muss) (\\w+ ){0,5}(als (erste|zweite|dritte|letzte)[rs]?|zuerst|zerst|erstes|nach mir|vor mir|den anfang)',
      'wer (\\w+ ){0,6}(ersten?|zweiten?|dritten?|letzten?|start) ?(stint|teil|abschnitt)|wer (startet|beginnt|fangt an|fangt|eroffnet|legt los|macht den start)( \\w+){0,4}$|startfahrer',
      '(?<!(kogos|ktos|tego|tym) )kto (jedzie|wsiada|startuje|rusza|zaczyna|bierze|ma|idzie|wyjezdza|pojedzie|zmienia) (\\w+ ){0,3}(pierwsz\\w+|drug\\w+|trzeci\\w*|ostatni\\w*|po mnie|przede mna)',
      'kto (jako )?(pierwszy|drugi|trzeci|ostatni|po mnie|przede mna) (\\w+ )?(jedzie|wsiada|startuje|rusza|zaczyna|idzie|wyjezdza|pojedzie)|kto (zaczyna|startuje|rusza|otwiera|rozpoczyna)( \\w+){0,2}$',
      'quien (sale|empieza|arranca|va|corre|rueda|abre|hace|sube|monta|entra|larga|toma|lleva) (\\w+ ){0,4}(primer[oa]?|segund[oa]|tercer[oa]?|ultim[oa]|despues de mi|detras de mi|antes (de mi|que yo))',
      'quien (sale|empieza|arranca|abre|comienza|larga|parte)( \\w+){0,3}$',
    ]),
    not: anyOf([
      'groups?|gruppen?|grup[ay]|grupos?|rapidos|medios|lentos|finish(ed)?|won|wins?|gewonnen|mecie|gano|meta',
      'tasks?|aufgaben?|zadani\\w*|tareas?|paddock|gates?',
    ]),
  },
  /** The same in words that may also be about other things than a race. */
  orderInRace: {
    beside: ['timetable', 'mounted'],
    asked: anyOf([
      '(riding|rider|riders|running) order|order of (the )?riders|(what|which|whats|what s|what is) (is )?(our|the) order|(do|will|am) i (\\w+ )?(go|going|start|starting|ride|riding|up) (first|second|third|last)|(do|will|am) i (open|opening)',
      'fahrerreihenfolge|(welcher|die|unsere) reihenfolge|(fahr|starte|fahre|muss|darf|bin) ich (\\w+ ){0,2}(als (erste|zweite|dritte|letzte)r?|zuerst)',
      '(w )?jakiej kolejnosci|kolejnosc (zawodnikow|zmian)|czy (jade|startuje|zaczynam) (jako )?pierwsz[ya]',
      '(en )?(que|cual es el) orden|(salgo|empiezo|corro) (yo )?(primer[oa]|segund[oa]|ultim[oa])',
    ]),
    not: anyOf(['laps?|runden?|okrazen\\w*|vueltas?|red flag']),
  },
  stints: {
    beside: ['plan'],
    asked: anyOf([
      'how many (\\w+ )?stints (do|did|will|am|have|are|is|does) (i|we|\\w+)|how (often|many times) (do|will|am) i (\\w+ ){0,3}(go|out|ride|riding|on|up|going)',
      'wie ?viele? (\\w+ )?stints? (hab|habe|fahr|fahre|muss|mach|mache|bin|sind|hat|fahrt|krieg)|wie oft (muss|darf|fahr|fahre|bin|komm|komme|sitz|sitze) ich',
      'ile (mam |bede miec )?(zmian|stintow) (mam|jade|robie|bede|ma|dla mnie|w)|ile mam (zmian|stintow)|ile (zmian|stintow) (\\w+ )?(przejechal|pojechal|jechal|zrobil)[ea]m|ile razy (\\w+ )?(jade|wyjezdzam|wsiadam|bede jechac)',
      'cuantos (relevos|stints) (me|hago|hice|corri|tengo|corro|voy|hace|tiene)|cuantas veces (salgo|me toca|corro|me subo)',
    ]),
    // what is left of today's is counted by itself
    not: anyOf([
      'left|more|still|remaining|usually|get|noch|ubrig|jeszcze|zostal\\w*|quedan?|faltan?|mas|todavia',
      'month|year|week|season|weekend|monat|jahr|woche|saison|wochenende|miesiac\\w*|rok\\w*|tydzien|tygodniu|mes|ano|semana|temporada',
    ]),
  },
  now: {
    beside: ['temperature', 'track'],
    asked: anyOf([
      'who( s| is)? (\\w+ )?(on (the )?(track|bike)|riding|out|out there)( (right )?now| at the moment| currently)?$',
      'wer (fahrt|ist|sitzt|is) (\\w+ )?(gerade|grad|jetzt|momentan|aktuell)( \\w+){0,4}$',
      'kto (teraz|aktualnie|wlasnie|obecnie) (jedzie|jest|siedzi)( \\w+){0,3}$|kto (jedzie|jest na torze) (teraz|aktualnie)',
      'quien (va|esta|rueda|corre) (\\w+ ){0,4}(ahora|en este momento|ahorita)( mismo)?$',
    ]),
  },
  result: {
    // a "place" may also be a track or a paid one
    beside: ['closing', 'track', 'fee', 'rode', 'done', 'use', 'mounted'],
    asked: anyOf([
      'how (did|do|have|are|were|was) (we|us|they|(our|the) (\\w+ )?(team|crew|squad|lot|lads))( \\w+){0,3} (do|done|doing|finish|go|get on|fare|end up|place)\\b',
      '(what|which) (place|position) (did|were|have) (we|(our|the) team)|where did (we|(our|the) team) (finish|end up|come)|did (we|(our|the) team) (win|finish|make)|how many laps did (we|(our|the) team)',
      'wie (\\w+ ){0,3}(wir|uns|unser\\w*|team|mannschaft|truppe)( \\w+){0,7} (abgschnitten|abgeschnitten|geschlagen|gschlagen|gelaufen|glaufen|gegangen|gefahren|platziert|gemacht|gewesen)',
      '(welche[nrm]? (platz|position)|wievielte\\w*) (\\w+ ){0,2}(wir|(unser|das) team)|haben wir (\\w+ ){0,3}gewonnen|was (haben|ham) (wir|ma) (\\w+ ){0,5}(gerissen|geholt|erreicht|geschafft)|wie ?viele? runden (\\w+ )?(wir|(unser|das) team)',
      'jak (\\w+ )?nam (\\w+ )?idzie',
      'jak (\\w+ ){0,2}(nam|nasz\\w*|zespol\\w*|ekip\\w*|druzyn\\w*)( \\w+){0,4} (posz\\w+|wypad\\w+|szlo|spisa\\w+|zaj\\w+)|jak (\\w+ ){0,2}(poszlo|wypadl\\w*|spisal\\w*) (\\w+ )?(nam|nasz\\w*|zespol\\w*|ekip\\w*|druzyn\\w*)',
      'ile (okrazen|kolek) (\\w+ )?(zrobilismy|przejechalismy)|(ktor\\w+|jaki\\w*) (\\w+ )?(miejsc\\w+|pozycj\\w+) (\\w+ ){0,3}(zajelismy|mielismy|bylismy|skonczylismy|nasz\\w*|zespol\\w*)',
      '(como|que tal) (\\w+ ){0,2}(fuimos|quedamos|hicimos|acabamos|terminamos|nos (fue|salio|ha ido)|(le )?(fue|quedo|hizo|acabo|termino) (a |al )?(el |mi |nuestro )?equipo)',
      'cuantas vueltas (dimos|hicimos|dio el equipo)|(que|q) (puesto|posicion|lugar) (\\w+ )?(quedamos|acabamos|terminamos|hicimos|sacamos)',
    ]),
  },
  count: {
    asked: anyOf([
      'how many (\\w+ ){0,4}(races?|sprints)\\b.*\\b(have|did|has) (i|we|the team|our team)|how many times (have|did) (i|we) rac',
      '(an |in |bei )?wie ?viele[nr]? (\\w+ )?\\w*rennen (\\w+ )?(hab|habe|haben|bin|sind|war|waren|hat)',
      '(w )?(ilu|ile) (\\w+ )?(wyscig\\w+|zawod\\w+)',
      '(en )?cuantas (carreras|veces) (\\w+ ){0,3}(he|hemos|lleva\\w*|llevo|corri\\w*|hice|hicimos|particip\\w+|ha)',
    ]),
  },
  number: {
    isOfRaces: true,
    asked: anyOf([
      '(which|what|whats) (\\w+ ){0,3}(start|starting|race|racing|rider|bib|competition) (number|no|nr|num)|(which|what) number (do i (run|ride|race|wear|carry|have)|am i( (running|riding|racing|wearing|on))?)$|(what s|whats|what is) my number( again)?$',
      '(welche|was fur eine|mit welcher|was ist meine|wie ist meine) (start|renn) ?(nummer|nr)|(welche|mit welcher) nummer (hab|habe|fahr|fahre|bin|start|starte|trag|trage) ich|(hat|hab|habe) (\\w+ ){1,4}startnummer',
      '(jaki|ktory|z jakim|jakim|ktorym) (\\w+ )?(numer(em)? )(startow\\w*|zawodnic\\w*|mam|jade|startuje|jezdze)|jaki mam (numer|nr)',
      '(que|q|cual es mi|con (que|q)) (dorsal|numero de (salida|carrera|corredor|piloto))|(que|q|con (que|q)) numero (llevo|corro|salgo|uso)|cual es mi numero$',
    ]),
    not: anyOf(['gluck|luck|suerte|szczescie|change|wechseln|cambiar|zmienic|pongo|come in']),
  },
  /** "Which number has Lea?" */
  numberOfOther: {
    asked: anyOf([
      '(which|what|whats) number (is|does|has|s)',
      'welche nummer (hat|fahrt|tragt)|mit welcher nummer (fahrt|startet)',
      '(jaki|ktory) numer ma|z jakim numerem (jedzie|startuje)',
      '(que|q) numero (lleva|tiene)',
    ]),
  },
  grid: {
    isOfRaces: true,
    beside: ['mounted', 'grid'],
    asked: anyOf([
      '(which|what|where|whats) (\\w+ ){0,4}grid\\b.*\\b(do|will|are|am) (i|we)|(which|what) (grid|starting) (position|place|spot|slot|row) (\\w+ )?(do|will|are|am|have) (i|we)|where (do|will|are) (i|we) start(ing)? from$',
      '(auf|von|aus|in) welche[mnr] (startplatz|startposition|startreihe|platz|position|reihe) (start|starte|starten|steh|stehe|stehen|stehn|fahr|fahre|geh|gehe) (ich|wir)|welchen startplatz (hab|habe|haben) (ich|wir)',
      'z (ktore(go|j)|jakie(go|j)) (miejsca|pola|pozycji|linii|rzedu) (\\w+ )?(startuj\\w+|rusza\\w*|jedzie\\w*|jade)|(ktore|jakie) (mamy |mam )?pole startowe',
      '(de|desde) (que|q|cual) (puesto |posicion |lugar |fila |sitio )?(\\w+ )?(salgo|sale|salimos|largo|larga|largamos|arranco|arrancamos|parto|partimos)|(que|q) (puesto|posicion|lugar) (\\w+ ){0,3}(parrilla|grilla)',
    ]),
    // the results of earlier races tell it
    not: anyOf([
      'did|was|were|had|last|letzte\\w*|ostatni\\w*|ultim[oa]|pasad[oa]|sali|salia|arranque|large|mial[ea]m|hatte\\w*|casa|hotel|home',
    ]),
  },
  aim: {
    asked: anyOf([
      '(whats|what s|what is|what are|which) (\\w+ ){0,3}(target|goal|aim|plan|objective)|(which|what) (lap )?(time|pace|place|position) (\\w+ )?(do|are|am) (i|we) (\\w+ )?(want|after|need|plan\\w*|shoot\\w*|aim\\w*)',
      '(was|wie|welches) (ist |is )?(mein|unser|das) (\\w+ )?ziel|(welche|was fur ne) (zeit|rundenzeit) (\\w+ ){0,2}(will|wollen|peil\\w*|plan\\w*|nehm\\w*)|welchen (schnitt|platz) (will|wollen|peil\\w*)',
      'jaki (\\w+ )?(mam|mamy|jest) (\\w+ )?cel|(jaki|ktore|jakie) (czas|tempo|miejsce) (\\w+ )?(chce|chcemy|planuj\\w*|zaklad\\w*)',
      '(cual es|que) (\\w+ )?(objetivo|meta)|(que|q|cuanto|cual) (tiempo|ritmo|puesto) (\\w+ )?(quiero|queremos|busco|buscamos|pretendo|planea\\w*)',
    ]),
    not: anyOf(['train\\w*|practi\\w*|ube\\w*|trenow\\w*|entren\\w*']),
  },
  /** "Our aim was the top five, did we make it?" */
  aimReached: {
    isExact: true,
    asked: anyOf([
      '(target|goal|aim) (\\w+ ){0,8}(was|reached|met|hit)|(reach|hit|meet|make|met) (our|the|my) (target|goal|aim)',
      'ziel (\\w+ ){0,8}(war|erreicht|geschafft)',
      'cel(em)? (\\w+ ){0,8}(byl\\w*|osiagn\\w+)|osiagn\\w+ (\\w+ )?cel',
      'objetivo (\\w+ ){0,8}(era|cumplid\\w+|logrado|alcanzad\\w+)|cumpli\\w+ (\\w+ )?objetivo',
    ]),
  },
} satisfies Record<string, Facet>

/**
 * The names come from the table itself, so a new entry extends this type. That works because the
 * table is checked with `satisfies`: an annotation as a record with string keys would accept the
 * same entries but widen this type to any string.
 */
export type RaceFacet = keyof typeof ways

// `Object.entries` returns string keys
const facets = Object.entries<Facet>(ways) as [RaceFacet, Facet][]

/** What a question about a race may name beside it; whoever names more asks for something else. */
const besideRaces: Topic[] = [
  ...(['team', 'endurance', 'event', 'session', 'raceRun', 'clock', 'time', 'lap', 'km'] as const),
  ...(['finish', 'long', 'day', 'target', 'compounds', 'qualifying', 'ride'] as const),
]

/**
 * What a clause asks about a race, whether it names one or not. `isSure` tells that nothing else can be meant, whatever
 * the clause names beside it.
 */
export function facetsIn(clause: string, isSure = false): RaceFacet[] {
  // Only the patterns of this file get the normalised text; `topicsIn` below receives the clause
  // as it was given. Callers can therefore pass a clause as the rider wrote it, which `namesRace`
  // and the small tests further down do not allow.
  const text = plain(clause)
  // This comes before everything else, so not even `isSure` or an exact facet brings back a clause
  // about a race on television.
  if (onTelevision.test(text)) return []
  // Each facet is tried by itself, so one clause can yield several. "How long is the race?" asks
  // for `length`, whereas "how long until the race?" matches the same words and is dropped because
  // of "until". A facet without a `not` has nothing that rules it out.
  const asked = facets.filter(([, { asked: way, not }]) => way.test(text) && !not?.test(text))
  // The topics are looked up only if some facet matched, as nothing else uses them. They are
  // undefined just when `asked` is empty, so the test of `said` below never drops a facet; it is
  // there for the compiler.
  const said = asked.length ? topicsIn(clause) : undefined
  // A match in words is not enough, because "when" or "how long" may be about many things. Unless
  // the caller is sure, the facet is exact or it belongs to endurance, the clause may name only
  // the topics common to all races and those in `beside`. A clause with the topic `grid`, for
  // example, can keep the facet `grid` but not `start`. `isSure` lifts this check alone: what
  // `not` ruled out stays out. The empty array makes `flatMap` skip a facet, so the result is a
  // flat list in the order of the table, empty if nothing is asked.
  return asked.flatMap(([name, { beside = [], isExact }]) =>
    isSure ||
    isExact ||
    isOfEndurance(name) ||
    (said && namesOnly(said, [...besideRaces, ...beside]))
      ? name
      : [],
  )
}

/** Whether a clause names nothing but what belongs to a race. */
export const namesOnlyRace = (clause: string) =>
  namesOnly(topicsIn(clause), [...besideRaces, 'most', 'best', 'fast', 'slow'])

const whatToTell = anyOf([
  'what (do|should|can|shall) i (tell|say|answer)',
  'was (sag|sage|soll|antwort|antworte) ich',
  'co (mam )?(\\w+ )?(powiedziec|odpisac|odpowiedziec)',
  'que (le|les) (digo|contesto|respondo)',
])
/** "Jan wants to know: how much fuel? What do I tell him?" */
export const asksWhatToTell = (text: string) => whatToTell.test(text)

/**
 * Tells the facets that came from `enduranceWays` from those written out in this file, and narrows
 * the type accordingly. `facetsIn` keeps such a facet whatever topics stand beside it, so the
 * patterns over there have to be narrow enough by themselves. Moving a facet between the two
 * tables thus changes how strictly it is checked. Only own keys count, not what every object
 * inherits.
 */
export const isOfEndurance = (facet: RaceFacet): facet is EnduranceFacet =>
  Object.hasOwn(enduranceWays, facet)

/**
 * Of the facets written out above, `number` and `grid` carry the mark: a start number or a place
 * on the grid implies a race. `numberOfOther` does not, since "which number has Lea?" may mean
 * something else. The cast is needed because `satisfies` keeps the exact type of each entry, and
 * most of them have no such property; a missing mark becomes false.
 */
export const isOfRaces = (facet: RaceFacet) => !!(ways[facet] as Facet).isOfRaces

const nextVisit = anyOf([
  'when (am|do|will|are) (i|we) (\\w+ ){0,4}(back|again|next|there|return)',
  'wann (bin|fahr|fahre|geh|komm|komme|sind|fahren) (ich|wir) (\\w+ ){0,4}(wieder|zuruck|nachste\\w*|dort)',
  'kiedy (\\w+ ){0,4}(wracam|wroce|wracamy|znowu|znow|nastepn\\w+|ponownie)',
  'cuando (\\w+ )?(vuelvo|volvemos|regreso|me toca|voy)',
])
/** "When am I back there, and what time do I want to do?" is about the race of that visit. */
export const asksNextVisit = (text: string) => nextVisit.test(text)

/**
 * The words for "when" are left out on purpose of the distinction: "when is the race?" and "what
 * time is the race?" both match the facet `start`, but only the second is true here. Adding
 * "when", "wann", "kiedy" or "cuando" would make the two the same again. Like the other small
 * tests, it expects normalised text.
 */
const hour = anyOf(['what time|uhr|uhrzeit|ktorej|godzina|hora|las cuantas'])
/** "What time is the race?", not only "when?" */
export const asksHour = (text: string) => hour.test(text)
