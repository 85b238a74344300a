/** Turns of phrase that riders of several languages share. */

import { after, before, type Spelling } from './spelling'

/** Nothing but the place or the day follows: "what did I clock here?", but not "what did I clock on the straight?" */
const endOfQuestion =
  '(?= *(?:$|[?!.,\\n]| (?:here|there|then|today|yesterday|that day|aqu[íi]|all[íi]|ah[íi]|hoy|ayer|ese d[íi]a|esa vez)(?!\\p{L})))'

/** "How many days, and what did it cost me, all told?" asks for the total of the money. */
const unpaid =
  '(?:(?!cost|paid|pay|spen[dt]|kost|zahl|ausgegeben|koszt|wyda[łl]|zap[łl]ac|cuest|gast|pag)[^.?!])*'

/** Times that come to an end. */
const season = 'año|temporada|verano|d[ií]a'

/** "Lap eight": of the first two, riders say "lap one" and "Runde zwei". */
const cardinals = [
  'one|eins|jeden|uno',
  'two|zwei|zwo|dwa|dos',
  'three|drei|trzy|tres',
  'four|vier|cztery|cuatro',
  'five|f[üu]e?nf|pi[ęe][ćc]|cinco',
  'six|sechs|sze[śs][ćc]|seis',
  'seven|sieben|siedem|siete',
  'eight|acht|osiem|ocho',
  'nine|neun|dziewi[ęe][ćc]|nueve',
  'ten|zehn|dziesi[ęe][ćc]|diez',
]
const ofOneLap =
  'lap|runde|okr[ąa][żz]eni[eu](?: numer| nr)?|k[óo][łl]k[ou](?: numer| nr)?|vuelta(?: n[úu]mero)?'

export const severalLanguages: Spelling[] = [
  ...cardinals.map((name, at): Spelling => [after(ofOneLap) + `(?:${name})`, String(at + 1)]),
  // "did I improve this year or am I burning money?" asks for no costs
  [
    '(?:or|oder|czy|o) (?:am i|verbrenne? ich|verpulver\\p{L}* ich|(?:tylko |ja )?przepalam|(?:nomás |solo )?estoy) (?:(?:just|only|nur|bloß|bloss|tylko|solo) )*(?:(?:burning|wasting|quemando|tirando|gastando) )?(?:(?:my|mein|la|el) )?(?:money|cash|geld|kas[ęe]|pieni[ąa]dze|guita|plata|dinero|pasta)(?: (?:al pedo|for nothing|umsonst|na nic|para nada))?',
    '',
  ],
  // "new best, yes or no?"
  [/[, ]+(?:yes or no|ja oder nein|tak czy nie|s[íi] o no)(?=[ ?!.]*$)/giu, ''],
  // the record of a track is that of all riders
  [
    '(?<!mein(?:e[nrms]?)? )(?:runden)?rekord (?:dieser|der|von der|f[üu]r diese) (?:strecke|rennstrecke|bahn)',
    'streckenrekord',
  ],
  ['(?<!mi )r[ée]cord (?:de |en )?(?:este|ese) (?:circuito|trazado)', 'récord del circuito'],
  ['(?<!my )record (?:of|for|at) this (?:track|circuit)', 'official record'],
  // what was taken off a time is how much quicker it got
  [
    '(?:take|taken|took|knock(?:ed)?|shaved?|chop(?:ped)?|cut) (?:off|from)(?= (?:my|the) )',
    'improve on',
  ],
  [
    /(?<=um wie ?viel hab(?:e|) (?:ich|i) )(heute? )?mein(?:e|) ((?:best|runden)?zeit|beste)( [^?!.]*?)? (?:ge(?:dr[üu]ckt|schlagen)|unterboten|verbessert)(?!\p{L})/giu,
    'mich $1gegenüber meiner $2$3 verbessert',
  ],
  ['(?:urwa|zbi|uci|zdj)[łl]?[ęeąa]?[łl][ea]m z(?=e? )', 'poprawiłem się względem'],
  [
    'cu[áa]nto le (?:he |hemos )?(?:quit|rebaj|recort|rasc|ara[ñn])(?:ado|ao|[ée]|amos) a(?= mi )',
    'cuánto he mejorado respecto a',
  ],
  // "what would that be?" asks for the price of now
  ['how much would (?:that|it|this|they|those|one|a set) be', 'how much does it cost'],
  ['was macht das(?= dann| so|\\W*$)', 'was kostet das'],
  [after('kostet|kosten') + 'da(?= ein)', ''],
  [after('me|nos') + 'saldr[íi]a(n?)', 'sale$1'],
  ['costar[íi]a(n?)', 'cuesta$1'],
  // the van burns more than petrol
  [
    `${after('(?:with|plus|incl|including|and|for|on|mit|samt|inkl|inklusive|und|für|con|más|y|en)(?: (?:the|my|den|dem|el))?')}diesel`,
    'fuel',
  ],
  [`diesel${before('and all|included|inklusive|inbegriffen|incluido')}`, 'fuel'],
  [`${after('z|za|na|i|plus')}(?:dies(?:el|l)(?:em|a)|rop[ęąy])`, 'paliwem'],
  // whoever is lost loses no time
  [
    /^\s*(?:(?:ando|estoy|voy) (?:\p{L}+ )?perdid[oa]|i['’]?m (?:\p{L}+ )?lost|pogubi[łl][ea]m si[ęe])(?!\p{L})[^,.;:!?]*[,.;:!–-]+\s*(?=\p{L})/iu,
    '',
  ],
  // the first time on the track, which events note as a session
  [after('first') + '(?:outing|stint)', 'session'],
  ['salgo (?:a (?:la )?pista )?por primera vez', 'es mi primera tanda'],
  ['(?<=(?:darf|muss|kann|soll) ich )zum ersten mal raus', 'zum ersten turn'],
  ['wyje[zż]d[zż]am po raz pierwszy', 'mam pierwszy wyjazd'],
  // whoever asks for the rim and then for the motorcycle means the motorcycle
  [
    /^(?:und )?auf welcher felge (?:sitzt|steckt|ist|läuft) (?:er|der|dieser)[\s,]+(?:(?:also|oder|und|sprich) )?(?:auf )?welche[mrs]? (?:motorrad|mopp?ed|maschine|bike)/iu,
    'auf welchem motorrad ist er montiert',
  ],
  [
    /^(?:and )?(?:which|what) (?:rim|wheel) is (?:it|this|that) on[\s,]+(?:(?:so|i mean|and|or) )?(?:on )?(?:which|what) (?:motor)?(?:bike|cycle)/iu,
    'on which bike is it mounted',
  ],
  [
    /^(?:a )?na (?:której|jakiej) feldze (?:jest|siedzi)[\s,]+(?:(?:czyli|i|znaczy) )?(?:na )?(?:któr|jaki)\p{L}* moto\p{L}*/iu,
    'na jakim motocyklu jest założona',
  ],
  [
    /^(?:y )?en qu[eé] llanta (?:va|est[aá])[\s,]+(?:(?:o sea|es decir|y),? )?(?:en )?(?:qu[eé]|cu[aá]l) moto/iu,
    'en qué moto está montado',
  ],
  // whoever envies him is no part of the question
  [
    /^[^,.;:!?]*(?<!\p{L})(?:jealous|(?:of|with) envy|vor neid|neidisch|z zazdro[śs]ci|de envidia)(?!\p{L})[^,.;:!?]*[,.;:!–-]+\s*(?=\p{L})/iu,
    '',
  ],
  // "how many days did I ride, all told?"
  [
    `(?<=(?<!\\p{L})how many ${unpaid})(?:all told|all in all|(?:all in|in all)(?=\\W*$| (?:did|have|has|do) ))`,
    'in total',
  ],
  [
    `(?<=(?<!\\p{L})wie ?viele? ${unpaid})(?:unterm strich|alles in allem|summa summarum)`,
    'insgesamt',
  ],
  [`(?<=(?<!\\p{L})ile ${unpaid})(?:og[óo][łl]em|wszystkiego razem|per saldo)`, 'łącznie'],
  [`(?<=(?<!\\p{L})cu[áa]nt[oa]s ${unpaid})(?:sumando todo|todo sumado|en conjunto)`, 'en total'],
  // which motorcycle costs more
  [
    '(?:is |are )?(?:eat|swallow|gobbl|burn)(?:s|es|ing)?(?: up| through)? more (?:of )?(?:my )?(?:money|cash|dosh)',
    'costs me more money',
  ],
  [
    '(?:frisst|schluckt|verschlingt)(?: mir)? mehr(?: von meine[mr])? (?:geld|kohle)',
    'hat mich mehr gekostet',
  ],
  [
    '(?:z?[żz]era|po[żz]era|zjada|[żz]re)(?: mi)? wi[ęe]cej(?: mo\\p{L}+)? (?:kasy|pieni[ęe]dzy|hajsu)',
    'kosztuje mnie więcej',
  ],
  [
    '(?:se )?me (?:est[áa] comiendo|come|traga|chupa) m[áa]s (?:dinero|pasta|plata)',
    'me sale más cara',
  ],
  [after('motorr[äa]der|maschinen') + 'kostet mich mehr', 'hat mich mehr gekostet'],
  [after('motos') + 'me cuesta m[áa]s', 'me sale más cara'],
  // a motorcycle that only stands there is no question, and "sat" no Saturday
  [
    'or (?:(?:is|has|was) (?:it|she|he) )?(?:been )?(?:just|only)(?: been)? (?:sat|sitting|stood|standing)(?: (?:there|around))?(?: (?:in|under) (?:a|the|its|her|his|my) \\p{L}+)?',
    '',
  ],
  [
    'oder (?:stand|steht|war|ist) (?:sie|er|es|die|das ding) (?:\\p{L}+ ){0,2}unter (?:der|einer|ner) (?:plane|decke|abdeckung)(?: gestanden)?',
    '',
  ],
  ['czy (?:ona |on )?tylko sta[łl]a?(?: (?:pod|w) \\p{L}+)?', ''],
  [
    'o (?:solo |s[óo]lo )?(?:ha estado|estuvo|est[áa]) (?:solo |s[óo]lo )?(?:tapada|parada|guardada)(?: (?:con|bajo|en) (?:la|una|el|un) \\p{L}+)?',
    '',
  ],
  [
    '(?:or )?(?:is|has) (?:it|she|he)(?: been)?(?: just| only)? (?:sat|sitting|stood|standing) (?:there|here|around|in the \\p{L}+)(?: (?:looking \\p{L}+|gathering dust|doing nothing))?',
    '',
  ],
  ['oder steht (?:sie|er|es|die|das ding) (?:\\p{L}+ ){0,3}(?:rum|herum|da|in der garage)', ''],
  ['czy (?:ona |on )?tylko stoi(?: (?:w gara[żz]u|i [łl]adnie wygl[ąa]da|i si[ęe] kurzy))?', ''],
  ['o (?:s[óo]lo )?est[áa] (?:ah[íi] |s[óo]lo )*(?:parada|de adorno)', ''],
  // heavy rain is wet weather
  [
    '(?:it )?(?:starts|begins|decides) (?:to pour|pouring|to (?:piss|chuck)(?: it)? down|(?:piss|chuck)ing(?: it)? down)(?: down)?|(?:the )?(?:heavens|skies) open(?:s|ed)?',
    'it rains',
  ],
  [
    after('(?:wenn|falls|sobald|ob) ?e?s(?: \\p{L}+){0,2}') +
      '(?:schifft|schüttet|schütt|pisst|gießt|giesst|kübelt|zum (?:schütten|schiffen|gießen|pissen) (?:anfangt|anfängt)|runterkommt wie aus (?:kübeln|eimern))',
    'regnet',
  ],
  [
    after('jak|gdy|jeśli|jesli|jeżeli|kiedy') + '(?:zacznie (?:lać|lac|padać|padac)|lunie|leje)',
    'pada',
  ],
  [
    after('si|cuando|como') +
      '(?:(?:empieza|se (?:larga|pone)) a llover|diluvia|jarrea|cae (?:un (?:chaparrón|chaparron|aguacero)|una tromba))(?: a (?:cántaros|cantaros|mares))?',
    'llueve',
  ],
  [
    '(?:when|while) it (?:was|is) (?:pouring|pissing|chucking|bucketing)(?: it)?(?: down)?(?: with rain)?',
    'in the wet',
  ],
  ['(?:als|wo|wie) es (?:so )?(?:geschüttet|geschifft|gegossen) hat', 'im regen'],
  [
    '(?:cuando|mientras) (?:llovía|llovia|diluviaba)(?: (?:a cántaros|a cantaros|a mares|mucho))?',
    'en mojado',
  ],
  [
    '(?:pi(?:sh|ss)ing|chucking|bucketing|pouring|lashing|teeming|tipping|hammering|belting)(?: it)? (?:down|with rain)',
    'raining',
  ],
  [
    after('(?:wird es|wirds|tut es)(?: \\p{L}+){0,2}') + '(?:schiffen|schütten|pissen|gießen)',
    'regnen',
  ],
  [after('będzie(?: \\p{L}+){0,2}') + '(?:lać|lało|siąpić|siąpiło)', 'padać'],
  [after('va a') + '(?:diluviar|jarrear|caer (?:la de dios|un chaparrón|una tromba))', 'llover'],
  // whoever may just be burning fuel asks for nothing else
  [
    'or (?:am i |is it )?(?:just|only) (?:burning|wasting) (?:\\p{L}+ )?(?:fuel|petrol|gas|tires|tyres|rubber|money)',
    '',
  ],
  [
    'oder (?:verheize?|verbrenne?|verblase?|verbrate?) ich (?:hier )?(?:nur|bloß) (?:sprit|benzin|reifen|gummi|geld)',
    '',
  ],
  ['czy (?:tylko )?(?:przepalam|palę|marnuję)(?: tylko)? (?:paliwo|benzynę|opony|kasę)', ''],
  [
    'o (?:solo|sólo) (?:estoy )?(?:quemando|gastando|quemo|gasto) (?:gasolina|gomas|ruedas|dinero)',
    '',
  ],
  // "and the coming one?" and "a year ago?" name the next and the last of what was asked about
  [/(?<=^\s*(?:y|e) (?:la|el) )que viene(?=\W*$)/iu, 'próxima'],
  [/(?<=^\s*a )rok temu(?=\W*$)/iu, 'w zeszłym roku'],
  [/(?<=^\s*and )a year ago(?=\W*$)/iu, 'last year'],
  [/(?<=^\s*und )vor (?:einem|nem) jahr(?=\W*$)/iu, 'letztes jahr'],
  [/(?<=^\s*y )hace un año(?=\W*$)/iu, 'el año pasado'],
  // the tire with the most tread is the one with the fewest laps
  ['am meisten (?:fleisch|profil|gummi)', 'am wenigsten Runden'],
  ['most (?:meat|tread|rubber)', 'fewest laps'],
  ['najwięcej (?:mięsa|bieżnika|gumy)', 'najmniej okrążeń'],
  ['más (?:dibujo|chicha)', 'menos vueltas'],
  // what is paid for a place to sleep
  ['lodgings?', 'accommodation'],
  [after('(?:mit|sprit|benzin|essen|und|plus),?') + 'bett(?=,? (?:und|plus) )', 'übernachtung'],
  [after('(?:with|fuel|petrol|food|and),?') + '(?:a )?bed(?=,? and )', 'accommodation'],
  [after('(?:con|gasolina|comida|y),?') + 'cama(?=,? y )', 'alojamiento'],
  // "what did I clock?" asks for a lap time
  ['cu[áa]nto (?:marqu[ée]|clav[ée])' + endOfQuestion, 'cuál fue mi mejor vuelta'],
  ['what (?:did i clock|have i clocked)' + endOfQuestion, 'what was my best lap'],
  // whoever smashes his time beats it
  [
    '(?:smash|destroy|crush|annihilat|obliterat|demolish|batter)(?:ed)?(?= (?:my|the) (?:\\p{L}+ ){0,3}(?:time|best|record|pb)(?!\\p{L}))',
    'beat',
  ],
  [
    after('(?:zeit|bestzeit|rekord|marke)(?: \\p{L}+){0,4}') +
      '(?:zerst[öo]rt|pulverisiert|zerlegt|vernichtet|zertr[üu]mmert|zerbr[öo]selt|gekillt)',
    'geschlagen',
  ],
  [
    '(?:zmia[żz]d[żz]y|zniszczy|rozwali|rozjecha)[łl]([ea]m)(?= (?:\\p{L}+ ){0,2}(?:czas|rekord))',
    'pobił$1',
  ],
  [
    '(?:he (?:destrozado|pulverizado|reventado|machacado)|destroc[ée]|pulveric[ée]|revent[ée]|machaqu[ée])(?= (?:mi|el) (?:\\p{L}+ )?(?:tiempo|marca|r[ée]cord|mejor))',
    'he batido',
  ],
  // a day of racing is more than a day at the track
  [after('how many') + 'race days', 'races'],
  [after('wie ?viele?') + 'rennt[äa]ge?', 'rennen'],
  ['dni wy[śs]cigow(?:e|ych)', 'wyścigów'],
  ['cu[aá]ntos d[ií]as de carreras?', 'cuántas carreras'],
  // "in July at the race" means its laps
  [after('im \\p{L}{3,9}') + 'beim' + before('rennen'), 'im'],
  [after('in \\p{L}{3,9}') + 'at' + before('the race'), 'in'],
  [after('we? \\p{L}{3,12}') + 'na' + before('wy[śs]cigu'), 'w'],
  // a year that ends is no stock that does
  [
    `${after(`(?:${season})(?: que)?`)}se (?:me |nos )?acaba(?! (?:el|la|los|las|mi|mis) )|se (?:me |nos )?acaba${before(`(?:el|la|otro|otra|este|esta) (?:${season})`)}`,
    'termina',
  ],
  [after('rok|sezon') + '(?:się |sie )?kończy(?: się| sie)?', 'mija'],
  // beside the parts, the workshop is what it charged
  [
    after('parts?,?(?: and| &| n| plus)?') +
      '(?:the )?workshop|workshop(?=,?(?: and| &| n| plus)?(?: the)? parts?(?!\\p{L}))',
    'service',
  ],
  [
    after('części,?(?: i| oraz| plus)?') +
      'warsztat|warsztat(?=,?(?: i| oraz| plus)? części(?!\\p{L}))',
    'serwis',
  ],
  // "was my last lap slower than my first?" names no session
  [
    '(?<=(?<!\\p{L})last lap (?:\\p{L}+ ){0,4}than (?:my |the )?)first(?: one| lap)?(?! \\p{L})',
    'lap 1',
  ],
  [
    after('letzte runde (?:\\p{L}+ ){0,4}(?:als|wie)') +
      '(?:die |meine )?erste(?: runde)?(?! \\p{L})',
    'runde 1',
  ],
  [
    after('ostatnie (?:okr[ąa][żz]enie|k[óo][łl]ko) (?:\\p{L}+ ){0,4}(?:ni[żz]|od)') +
      'pierwsz(?:e|ego)(?: (?:okr[ąa][żz]eni|k[óo][łl]k)\\p{L}+)?(?! \\p{L})',
    'okrążenie 1',
  ],
  [
    after('[uú]ltima vuelta (?:\\p{L}+ ){0,4}que') + '(?:la |mi )?primera(?: vuelta)?(?! \\p{L})',
    'la vuelta 1',
  ],
  // "brake pads, much left in em?" asks for their wear, and not for those on the shelf
  [
    /(?<=(?<!\p{L})pads),? (?:is there )?much left (?:in|on) (?:['’]?em|them)(?!\p{L})/giu,
    ' how worn',
  ],
  [
    /(?<=(?<!\p{L})(?:bremsbel[äa]gen?|kl[öo]tzen?)(?: aus)?),? noch (?:viel|genug) drauf(?!\p{L})/giu,
    ' wie verschlissen',
  ],
  // a part before its question: "pads: how many laps did the last set do?"
  [
    /^((?:brake )?pads|chain|sprockets)[:,] (how many \p{L}+|how long) did the last (?:set|ones?)/giu,
    '$2 did the last $1',
  ],
  [
    /^((?:brems)?bel[äa]ge|kette)[:,] (wie ?viele? \p{L}+|wie lang\p{L}*) (?:hat|hielt) (?:der letzte satz|die letzten?)/giu,
    '$2 hielten die letzten $1',
  ],
  [
    /^(klocki|[łl]a[ńn]cuch)[:,] ile (\p{L}+) (?:zrobi[łl]|wytrzyma[łl])\p{L}* ostatni\p{L}*(?: komplet)?/giu,
    'ile $2 wytrzymały ostatnie $1',
  ],
  [
    /^(pastillas|cadena)[:,] (cu[áa]nt[oa]s? \p{L}+) (?:hizo|dur[óo]|aguant[óo]) (?:el [úu]ltimo juego|la [úu]ltima)/giu,
    '$2 duraron las últimas $1',
  ],
  // "her licence, is it good for next year?"
  [
    /(?:(?:her|his|my|the|our) )?((?:racing )?licen[cs]e|insurance), is it(?= (?:still )?(?:good|valid))/giu,
    'is my $1',
  ],
  [
    /(?:(?:die|mein\p{L}*) )?((?:renn)?lizenz|versicherung), (gilt|reicht) (?:die|sie)/giu,
    '$2 meine $1',
  ],
  [/(licencja|ubezpieczenie), (?:czy )?(?:ona |ono )?jest/giu, 'czy $1 jest'],
  [/(?:(?:la|mi|el) )?(licencia|seguro), ¿?(?:me )?(vale|sirve)/giu, '$2 mi $1'],
  [
    'or do i (?:have|need) (?:to fill in )?(?:any )?(?:new )?(?:forms?|papers?)(?: to (?:fill|sign)(?: in| out)?)?',
    '',
  ],
]
