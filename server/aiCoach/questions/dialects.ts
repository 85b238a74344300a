/** Spells out what riders write as they speak, so that everything after it reads ordinary words. */

import { spokenLimits } from './spokenLimits'

const word = (spoken: string) => new RegExp(String.raw`(?<!\p{L})(?:${spoken})(?!\p{L})`, 'giu')

/** Nothing but the place or the day follows: "what did I clock here?", but not "what did I clock on the straight?" */
const endOfQuestion =
  '(?= *(?:$|[?!.,\\n]| (?:here|there|then|today|yesterday|that day|aqu[íi]|all[íi]|ah[íi]|hoy|ayer|ese d[íi]a|esa vez)(?!\\p{L})))'

/** "How many days, and what did it cost me, all told?" asks for the total of the money. */
const unpaid =
  '(?:(?!cost|paid|pay|spen[dt]|kost|zahl|ausgegeben|koszt|wyda[łl]|zap[łl]ac|cuest|gast|pag)[^.?!])*'

/** Above six, the words for numbers stand in no list. */
const numbers = [
  [7, 'seven|sieben|siedem|siete'],
  [8, 'eight|acht|osiem|ocho'],
  [9, 'nine|neun|dziewi[eę][cć]|nueve'],
  [10, 'ten|zehn|dziesi[eę][cć]|diez'],
  [11, 'eleven|elf|jedena[sś]cie|once'],
  [12, 'twelve|zw[oö]lf|dwana[sś]cie|doce'],
  [15, 'fifteen|f[uü]nfzehn|pi[eę]tna[sś]cie|quince'],
  [20, 'twenty|zwanzig|dwadzie[sś]cia|veinte'],
  [30, 'thirty|drei(?:ss|ß)ig|trzydzie[sś]ci|treinta'],
] as const

/** "Ten years ago" in figures. */
const countedAgo = numbers.map(
  ([figure, names]) =>
    [
      new RegExp(
        String.raw`(?<=(?<!\p{L})(?:vor|hace|przed) )(?:${names})(?= \p{L})|(?<!\p{L})(?:${names})(?= \p{L}+ (?:ago|temu|her|atr[aá]s)(?!\p{L}))`,
        'giu',
      ),
      String(figure),
    ] as const,
)

/** Each only where no other language has the same word: an English "hot" stays hot. */
const spellings: [spoken: RegExp, written: string][] = [
  // "sag amoi ehrlich, …" opens a question, and is no sag of the suspension
  [
    /^\s*(?:(?:geh|du|na|ja|jetzt|hey|servus),? )*sag(?: (?:a?moi|a?mal|ma|einmal|mir(?=,| ehrlich| mal)|ehrlich|bitte))+[\s,:–-]+(?=\p{L})/iu,
    '',
  ],
  [/ō/giu, 'o'],
  [word('(?:er|r)[- ]?sz[óo]st(?:ka|ki|ce|k[ęea]|k[ąa])'), 'r6'],
  [word('reif(?:n|a)'), 'reifen'],
  [word('hampel'), 'hamulec'],
  [word('hampl(a|e|em)'), 'hamulc$1'],
  [word('hampli'), 'hamulców'],
  // "wie laut derf ma do sei?"
  [word('derf'), 'darf'],
  [word('(?<=(?<!\\p{L})darf )ma'), 'man'],
  [word('(?<=(?<!\\p{L})darf (?:man|i|ich) )do'), 'da'],
  [word('(?<=(?<!\\p{L})darf (?:\\p{L}+ ){1,3})sei'), 'sein'],
  [word('(?<!\\b(?:in|o|of) )the morn'), 'tomorrow'],
  [word('oot'), 'out'],
  [word('(?:le )?(?:saqu[ée]|he sacado) a(l)?(?= (?:mi|la|el|es[ae]|lo))'), 'gané frente a$1'],
  [word('whit(?= (?:did|does|dae|is|was|time|wis))'), 'what'],
  [word('wi(?= (?:it|this|that|the|my|her|him))'), 'with'],
  [word('(?<=(?<!\\p{L})(?:this|that|other|wet|dry|hot) )yin'), 'one'],
  [word('(?<=(?<!\\p{L})next )time out(?! (?:of|to|with)(?!\\p{L}))'), 'stint'],
  // whoever is lost loses no time
  [
    /^\s*(?:(?:ando|estoy|voy) (?:\p{L}+ )?perdid[oa]|i['’]?m (?:\p{L}+ )?lost|pogubi[łl][ea]m si[ęe])(?!\p{L})[^,.;:!?]*[,.;:!–-]+\s*(?=\p{L})/iu,
    '',
  ],
  // the first time on the track, which events note as a session
  [word('(?<=(?<!\\p{L})first )(?:outing|stint)'), 'session'],
  [word('salgo (?:a (?:la )?pista )?por primera vez'), 'es mi primera tanda'],
  [word('(?<=(?:darf|muss|kann|soll) ich )zum ersten mal raus'), 'zum ersten turn'],
  [word('wyje[zż]d[zż]am po raz pierwszy'), 'mam pierwszy wyjazd'],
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
  [word('wv'), 'wie viel'],
  [word('wie ?vü'), 'wie viel'],
  // "geht der no für an ganzen Tag?"
  [word('(?<=(?<!\\p{L})(?:geht|h[aä]lt|taugt|reicht|ist?) (?:d?er|das|des) )no'), 'noch'],
  [word('an(?= ganzen)'), 'einen'],
  // "mit was für Luftdruck?"
  [word('mit was f(?:ü|ue)r(?: an?| am| einem| einer)?'), 'mit welchem'],
  // "hats mi do verregnet?"
  [word("h[aäe]t['’]?s(?= (?:mich|mi|uns)(?!\\p{L}))"), 'hat es'],
  [word('(?<=(?<!\\p{L})hat es )mi'), 'mich'],
  [word('(?<=(?<!\\p{L})hat es mich )do'), 'da'],
  [word('amoi'), 'einmal'],
  // "na jakich ciśnieniach to było jeżdżone?"
  [word('(?:to )?by[łl][oay] (?:to )?je[zż]d[zż]on[eay]'), 'jeździłam'],
  // whoever envies him is no part of the question
  [
    /^[^,.;:!?]*(?<!\p{L})(?:jealous|(?:of|with) envy|vor neid|neidisch|z zazdro[śs]ci|de envidia)(?!\p{L})[^,.;:!?]*[,.;:!–-]+\s*(?=\p{L})/iu,
    '',
  ],
  // a session ends with a flag
  [
    word(
      'before (?:they|the marshals?) (?:flagged|waved|called|pulled|brought) (?:us|me|everyone|everybody) (?:all )?(?:off|in|out)',
    ),
    '',
  ],
  // what something costs the rider
  [word('(?<=(?<!\\p{L})dafür )(?:hingelegt|hingeblättert|abgedrückt|gelöhnt)'), 'bezahlt'],
  [word('(?:fork|shell) out(?= (?:for|on))'), 'pay'],
  // "what's it setting me back?", but "what's setting me back?" asks for what slows him
  [
    word("(?<=(?:what|how much)(?:['’]?s| is| are) (?:\\p{L}+ ){1,4})setting (?:me|us) back"),
    'costing me',
  ],
  // "how many days did I ride, all told?"
  [
    word(
      `(?<=(?<!\\p{L})how many ${unpaid})(?:all told|all in all|(?:all in|in all)(?=\\W*$| (?:did|have|has|do) ))`,
    ),
    'in total',
  ],
  [
    word(`(?<=(?<!\\p{L})wie ?viele? ${unpaid})(?:unterm strich|alles in allem|summa summarum)`),
    'insgesamt',
  ],
  [word(`(?<=(?<!\\p{L})ile ${unpaid})(?:og[óo][łl]em|wszystkiego razem|per saldo)`), 'łącznie'],
  [
    word(`(?<=(?<!\\p{L})cu[áa]nt[oa]s ${unpaid})(?:sumando todo|todo sumado|en conjunto)`),
    'en total',
  ],
  [word('wyci[aą]gn[aą]?[lł]\\p{L}*(?: \\p{L}+){0,3} z (?:kieszeni|portfela)'), 'kosztował'],
  // "ese día reviente el crono" tells of nothing recent
  [word('revient[eé](?= (?:el|mi|la|un) (?:crono|r[eé]cord|reloj|marca))'), 'reventé'],
  // which motorcycle costs more
  [
    word(
      '(?:is |are )?(?:eat|swallow|gobbl|burn)(?:s|es|ing)?(?: up| through)? more (?:of )?(?:my )?(?:money|cash|dosh)',
    ),
    'costs me more money',
  ],
  [
    word('(?:frisst|schluckt|verschlingt)(?: mir)? mehr(?: von meine[mr])? (?:geld|kohle)'),
    'hat mich mehr gekostet',
  ],
  [
    word(
      '(?:z?[żz]era|po[żz]era|zjada|[żz]re)(?: mi)? wi[ęe]cej(?: mo\\p{L}+)? (?:kasy|pieni[ęe]dzy|hajsu)',
    ),
    'kosztuje mnie więcej',
  ],
  [
    word('(?:se )?me (?:est[áa] comiendo|come|traga|chupa) m[áa]s (?:dinero|pasta|plata)'),
    'me sale más cara',
  ],
  [word('(?<=(?<!\\p{L})(?:motorr[äa]der|maschinen) )kostet mich mehr'), 'hat mich mehr gekostet'],
  [word('(?<=(?<!\\p{L})motos )me cuesta m[áa]s'), 'me sale más cara'],
  [word('(?<=(?<!\\p{L})la vuelta )m[áa]s apa[ñn](?:ada|á|a)'), 'más rápida'],
  [word('hinterreif(?:a|n)'), 'hinterreifen'],
  [word('vorderreif(?:a|n)'), 'vorderreifen'],
  [word('the now'), 'now'],
  [word('schla[pb]p?f?(?:n|en)'), 'reifen'],
  // "werd i no schneller?" denies nothing
  [word('(?<=(?<!\\p{L})(?:werd|bin|hob|hab|wir) i )no'), 'noch'],
  [word('hintn'), 'hinten'],
  // "wann muas i dort sei?", "wann muss ich da aufschlagen?"
  [word('mu[ae]s+(?= (?:i|ich|ma|man|mir|wir)(?!\\p{L}))'), 'muss'],
  [word('(?<=(?<!\\p{L})muss )i'), 'ich'],
  // "wos muas i no herrichtn?"
  [word('wos(?= muss ich(?!\\p{L}))'), 'was'],
  [word('(?<=(?<!\\p{L})muss ich )no'), 'noch'],
  [word('herrichtn'), 'herrichten'],
  [word('(?<=(?<!\\p{L})muss (?:ich|ma|man|wir) (?:\\p{L}+ ){0,3})sei'), 'sein'],
  [
    word(
      '(?<=(?<!\\p{L})muss (?:ich|ma|man|wir) (?:\\p{L}+ ){0,4})(?:aufschlagen|antanzen|aufkreuzen)',
    ),
    'dort sein',
  ],
  [word('(?<=(?<!\\p{L})und )hob i'), 'hab ich'],
  [/(?<=(?:^|[,.!?;])\s*)h[ao]b i(?= schon?(?!\p{L}))/giu, 'hab ich'],
  // "im vergleich zum letztn moi"
  [word('letztn(?= m(?:oi|ol|al)(?!\\p{L}))'), 'letzten'],
  [word('(?<=(?<!\\p{L})letzte[ns]? )m(?:oi|ol)'), 'mal'],
  [word('wia(?= (?:h(?:aa|oa|ei)(?:ß|ss)t)(?!\\p{L}))'), 'wie'],
  [word('h(?:aa|oa)(?:ß|ss)t'), 'heißt'],
  [word('gwinnt'), 'gewinnt'],
  [word('n[eä]xts (?:joa|johr|jahr)'), 'nächstes jahr'],
  [word('da(?= (?:hinter|vorder)reifen)'), 'der'],
  [word('hot(?= (?:(?:mi|mich|di|dia|der|die|des)(?!\\p{L})|am l[äa]ng))'), 'hat'],
  [word('(?<=(?<!\\p{L})hat )mi'), 'mich'],
  [word('hon i'), 'habe ich'],
  [word('wia(?= (?:vi|oft))'), 'wie'],
  // no September
  [word('(?<=(?<!\\p{L})(?:ob|kommt|kimmt|ist|fährt)(?: d(?:er|a))? )sepp'), 'Josef'],
  [word('(?<=(?<!\\p{L})oft bin )i'), 'ich'],
  [word('gfahr(?:e?n|a)'), 'gefahren'],
  [word('runda(?= (?:hat|hot|han|hon|sind))'), 'runden'],
  [word('welcha|w[öo]lch(?:er|a)'), 'welcher'],
  [word('gschwindeste?(n?)'), 'schnellste$1'],
  [word('rundn'), 'runde'],
  [word('l[äa]ngsta'), 'längsten'],
  [word('ghalt(?:a|e?n)'), 'gehalten'],
  [word('gmacht'), 'gemacht'],
  [word('[äa]ltr'), 'älter'],
  [word('huer'), 'heuer'],
  [word('heid'), 'heute'],
  [word('heitig(e[nrms]?)'), 'heutig$1'],
  [word('in da fr(?:ia|ua|üa)h?'), 'früh'],
  [word('gschwind(?:er|a)|schn[öe]lla'), 'schneller'],
  [word('schnö'), 'schnell'],
  [word('lahmst(e[nrs]?)'), 'langsamst$1'],
  [word('(?:najbardziej )?[śs]lamazarn(?:e|a|y)'), 'najwolniejsze'],
  [word('[üu]ba(?= (?:olle|alle))'), 'über'],
  [word('olle(?= rund)'), 'alle'],
  [word('ois(?= (?:im|in|am|beim|sonst|des|der|de|mei|letzt))'), 'als'],
  [word('(?<=(?<!\\p{L})(?:im|letzten|vorigen) )summ?a'), 'sommer'],
  [word('do her(?:in(?:nen)?|ob(?:e?n)?)'), 'hier'],
  [word('do(?= (?:drauf|drob(?:e?n)?|oben)(?!\\p{L}))'), 'da'],
  [word('ker([eyoa]|ym|ymu|ych|ego|yj)'), 'któr$1'],
  [word('wiela'), 'ile'],
  [word('kaj(?= (?:żech|żeś|jo|na|w|mom|my|je|boł))'), 'gdzie'],
  [word('(?<=(?<!\\p{L})(?:gdzie|razy) )żech'), ''],
  [word('wyj[ey]żdżoł'), 'wyjeżdżałem'],
  [word('nojlepi[yj]j?'), 'najlepiej'],
  [word('noj(lepsz|gorsz|szybsz|wolniejsz)(\\p{L}+)'), 'naj$1$2'],
  [word('(?<=(?<!\\p{L})(?:na|w|ze?|o) )tyj'), 'tej'],
  [word('łopon(ie|a|y|ach|ami)'), 'opon$1'],
  [word('nojgibc(?:ij|yj|ej)'), 'najszybciej'],
  [word('nojwi[yeę]ncyj'), 'najwięcej'],
  [word('(?<=(?<!\\p{L})(?:co|jo|ile) )mom'), 'mam'],
  [word('t[yi]dzi[yi]ń'), 'tydzień'],
  [word('zrobi[yo]?ł[ae]ch'), 'zrobiłem'],
  [word('kosztowo[łl]'), 'kosztował'],
  [word('do kupy(?=,? ze? |\\s*(?:[?.!,]|$))'), 'razem'],
  [word('łopon(\\p{L}*)'), 'opon$1'],
  [word('wachom'), 'paliwem'],
  [word('spanim'), 'spaniem'],
  // a motorcycle that only stands there is no question, and "sat" no Saturday
  [
    word(
      'or (?:(?:is|has|was) (?:it|she|he) )?(?:been )?(?:just|only)(?: been)? (?:sat|sitting|stood|standing)(?: (?:there|around))?(?: (?:in|under) (?:a|the|its|her|his|my) \\p{L}+)?',
    ),
    '',
  ],
  [
    word(
      'oder (?:stand|steht|war|ist) (?:sie|er|es|die|das ding) (?:\\p{L}+ ){0,2}unter (?:der|einer|ner) (?:plane|decke|abdeckung)(?: gestanden)?',
    ),
    '',
  ],
  [word('czy (?:ona |on )?tylko sta[łl]a?(?: (?:pod|w) \\p{L}+)?'), ''],
  [
    word(
      'o (?:solo |s[óo]lo )?(?:ha estado|estuvo|est[áa]) (?:solo |s[óo]lo )?(?:tapada|parada|guardada)(?: (?:con|bajo|en) (?:la|una|el|un) \\p{L}+)?',
    ),
    '',
  ],
  [
    word(
      '(?:or )?(?:is|has) (?:it|she|he)(?: been)?(?: just| only)? (?:sat|sitting|stood|standing) (?:there|here|around|in the \\p{L}+)(?: (?:looking \\p{L}+|gathering dust|doing nothing))?',
    ),
    '',
  ],
  [
    word('oder steht (?:sie|er|es|die|das ding) (?:\\p{L}+ ){0,3}(?:rum|herum|da|in der garage)'),
    '',
  ],
  [
    word('czy (?:ona |on )?tylko stoi(?: (?:w gara[żz]u|i [łl]adnie wygl[ąa]da|i si[ęe] kurzy))?'),
    '',
  ],
  [word('o (?:solo |s[óo]lo )?est[áa] (?:ah[íi] |solo |s[óo]lo )*(?:parada|de adorno)'), ''],
  // heavy rain is wet weather
  [word('l[oa]ło'), 'padało'],
  [
    word(
      '(?:when|while) it (?:was|is) (?:pouring|pissing|chucking|bucketing)(?: it)?(?: down)?(?: with rain)?',
    ),
    'in the wet',
  ],
  [word('(?:als|wo|wie) es (?:so )?(?:geschüttet|geschifft|gegossen) hat'), 'im regen'],
  [
    word(
      '(?:cuando|mientras) (?:llovía|llovia|diluviaba)(?: (?:a cántaros|a cantaros|a mares|mucho))?',
    ),
    'en mojado',
  ],
  [
    word(
      '(?:pi(?:sh|ss)ing|chucking|bucketing|pouring|lashing|teeming|tipping|hammering|belting)(?: it)? (?:down|with rain)',
    ),
    'raining',
  ],
  [
    word(
      '(?<=(?<!\\p{L})(?:wird es|wirds|tut es) (?:\\p{L}+ ){0,2})(?:schiffen|schütten|pissen|gießen)',
    ),
    'regnen',
  ],
  [word('(?<=(?<!\\p{L})będzie (?:\\p{L}+ ){0,2})(?:lać|lało|siąpić|siąpiło)'), 'padać'],
  [
    word('(?<=(?<!\\p{L})va a )(?:diluviar|jarrear|caer (?:la de dios|un chaparrón|una tromba))'),
    'llover',
  ],
  // whoever may just be burning fuel asks for nothing else
  [
    word(
      'or (?:am i |is it )?(?:just|only) (?:burning|wasting) (?:\\p{L}+ )?(?:fuel|petrol|gas|tires|tyres|rubber|money)',
    ),
    '',
  ],
  [
    word(
      'oder (?:verheize?|verbrenne?|verblase?|verbrate?) ich (?:hier )?(?:nur|bloß) (?:sprit|benzin|reifen|gummi|geld)',
    ),
    '',
  ],
  [word('czy (?:tylko )?(?:przepalam|palę|marnuję)(?: tylko)? (?:paliwo|benzynę|opony|kasę)'), ''],
  [
    word(
      'o (?:solo|sólo) (?:estoy )?(?:quemando|gastando|quemo|gasto) (?:gasolina|gomas|ruedas|dinero)',
    ),
    '',
  ],
  // "seitm Sommer"
  [word("sei[td]['’]?m"), 'seit dem'],
  // "and the coming one?" and "a year ago?" name the next and the last of what was asked about
  [/(?<=^\s*(?:y|e) (?:la|el) )que viene(?=\W*$)/iu, 'próxima'],
  [/(?<=^\s*a )rok temu(?=\W*$)/iu, 'w zeszłym roku'],
  [/(?<=^\s*and )a year ago(?=\W*$)/iu, 'last year'],
  [/(?<=^\s*und )vor (?:einem|nem) jahr(?=\W*$)/iu, 'letztes jahr'],
  [/(?<=^\s*y )hace un año(?=\W*$)/iu, 'el año pasado'],
  // the tire with the most tread is the one with the fewest laps
  [word('am meisten (?:fleisch|profil|gummi)'), 'am wenigsten Runden'],
  [word('most (?:meat|tread|rubber)'), 'fewest laps'],
  [word('najwięcej (?:mięsa|bieżnika|gumy)'), 'najmniej okrążeń'],
  [word('más (?:dibujo|chicha)'), 'menos vueltas'],
  // "mean!" is praise, and no average
  [/^\s*mean\s*[.!,]+\s+(?=\p{L})/iu, ''],
  [
    word(
      '(?<=(?<!\\p{L})(?:what|which) )rear(?= (?:was|were|did) i (?:on|use|using|ride|riding)(?!\\p{L}))',
    ),
    'rear tire',
  ],
  // what is paid for a place to sleep
  [word('lodgings?'), 'accommodation'],
  [
    word('(?<=(?<!\\p{L})(?:mit|sprit|benzin|essen|und|plus),? )bett(?=,? (?:und|plus) )'),
    'übernachtung',
  ],
  [word('(?<=(?<!\\p{L})(?:with|fuel|petrol|food|and),? )(?:a )?bed(?=,? and )'), 'accommodation'],
  [word('(?<=(?<!\\p{L})(?:con|gasolina|comida|y),? )cama(?=,? y )'), 'alojamiento'],
  [word('(?<=(?<!\\p{L})ile mnie (?:\\p{L}+ ){0,3})wysz(?:ed[lł]|[lł][oa])'), 'kosztował'],
  [word('ca[lł][aą] reszt[aą]'), 'wszystkim'],
  // "ese día iba q me quemaba" tells how fast it was, and asks for nothing
  [
    word(
      '(?<=(?<!\\p{L})(?:iba|estaba|andaba) )(?:que|q|k) (?:me \\p{L}+|volaba|ard[íi]a|flipas|te cagas)',
    ),
    'genial',
  ],
  // "what did I clock?" asks for a lap time
  [word('cu[áa]nto (?:marqu[ée]|clav[ée])' + endOfQuestion), 'cuál fue mi mejor vuelta'],
  [word('what (?:did i clock|have i clocked)' + endOfQuestion), 'what was my best lap'],
  // "is des scho zoit?", "hab i des scho blecht?"
  [word('(?:ge?)?zoi[td]|zoa[ih]t|gezalt|(?:ge)?blecht|gelöhnt|berappt'), 'bezahlt'],
  [word('(?<=(?<!\\p{L})(?:scho|schon|des|das|ois|alles|is|ist|eh|i|ich) )zah?lt'), 'bezahlt'],
  [word('(?:za)?bulni[ęe]t[aey]|zap[łl][oó]con([aey])'), 'zapłacone'],
  [word('(?:apoquin|abon)a(?:d?o|da)'), 'pagado'],
  [word('payed'), 'paid'],
  [word('gummimischung'), 'mischung'],
  // a day of racing is more than a day at the track
  [word('(?<=(?<!\\p{L})how many )race days'), 'races'],
  [word('(?<=(?<!\\p{L})wie ?viele? )rennt[äa]ge?'), 'rennen'],
  [word('dni wy[śs]cigow(?:e|ych)'), 'wyścigów'],
  [word('cu[aá]ntos d[ií]as de carreras?'), 'cuántas carreras'],
  [word('(?:coughed|squared|settled|paid) up'), 'paid'],
  // "wieviu chostet mi dä göppel?"
  [word('wie ?vi(?:u|l|el)(?= ch[oö]st)|wieviu'), 'wie viel'],
  [word('ch[oö]schtet|ch[oö]stet'), 'kostet'],
  [word('(?:d[äa]|de) g[öo]ppel'), 'das motorrad'],
  [word('g[öo]ppel'), 'motorrad'],
  [word('eigentlech'), 'eigentlich'],
  // "weli vo mine kollege chömed au?"
  [word('(?<=(?<!\\p{L})wel(?:i|e|chi) )vo (?:mine|m[iy]ne)'), 'von meinen'],
  [word('wel(?:l?i|chi)'), 'welche'],
  [word('(?:ü|ue)bersetzig'), 'übersetzung'],
  [word('ch[öo]m+ed|chöm+et?'), 'kommen'],
  [word('chunn?t'), 'kommt'],
  // "was hatt ich da für druck drin?"
  [word('hatt(?= (?:ich|i)(?!\\p{L}))'), 'hatte'],
  // "wie vill rundi hani hüt morge gmacht?"
  [word('(?<=(?<!\\p{L})wie ?)vill'), 'viele'],
  // "und mini bescht rundi döt?"
  [word('(?:(?:mini?|di) )?bescht(?:i|e|en|er)? rund[ie]'), 'meine beste runde'],
  [word('bescht(i|e|en|er|es)?'), 'beste'],
  [word('döt|deet'), 'dort'],
  [word('rundi'), 'runden'],
  // "hets dert gschiffet oder isch troche gsi?"
  [word('hets'), 'hat es'],
  [word('dert|(?<=bis )dete'), 'dort'],
  [word('gschiffe?t|gschüttet|gseicht'), 'geregnet'],
  [
    word(
      '(?<=(?<!\\p{L})isch (?:\\p{L}+ )?)tro(?:che|ckä|cke)|troche(?= (?:gsi|blib\\p{L}*)(?!\\p{L}))',
    ),
    'trocken',
  ],
  // "wie vil täg gahts no bis dete?"
  [word('(?<=(?<!\\p{L})wie )vil'), 'viel'],
  [word('täg'), 'tage'],
  [word('gahts no'), 'geht es noch'],
  [word('isch es scho(?= )'), 'ist es schon'],
  // "wos hob i do insgesamt brennt?" is what was paid
  [word('(?<=(?<!\\p{L})hob i )do'), 'da'],
  [word('(?<=(?<!\\p{L})(?:hob|hab|habe) (?:i|ich) (?:\\p{L}+ ){0,4})brennt'), 'bezahlt'],
  [word('h[üu]t+(?= (?:morge|z?mittag|namittag|abig|vormittag))'), 'heute'],
  [word('(?<=(?<!\\p{L})heute )(?:am )?morge'), 'morgen'],
  [word('h[äa]n ?i'), 'habe ich'],
  // "bis wann muss i da zahlt haben"
  [word('zahlt(?= (?:haben|ham|hom)(?!\\p{L}))'), 'bezahlt'],
  // "w którym miechu najwięcej nalatałam"
  [
    word(
      '(?<=(?<!\\p{L})(?:w|we|o|po|przy|tym|tamtym|kt[óo]rym|jakim|zesz[łl]ym|ostatnim|ka[żz]dym) )miechu',
    ),
    'miesiącu',
  ],
  [word('miech'), 'miesiąc'],
  [word('miecha'), 'miesiąca'],
  [word('miechy'), 'miesiące'],
  [word('miech[óo]w'), 'miesięcy'],
  [word('(?:na|wy|ob)lata[łl]([ea]m)'), 'jeździł$1'],
  [word('tyg'), 'tydzień'],
  [word('dzionk(?:i|[óo]w)'), 'dni'],
  [word('k[óo][łl]eczek'), 'kółek'],
  [word('k[óo][łl]eczk([aou])'), 'kółk$1'],
  [word('kasior[yęea]|mamony|kapuchy'), 'kasy'],
  [word('wks'), 'weeks'],
  [word('wk'), 'week'],
  [word('mths|mnths'), 'months'],
  // "ile mth ma silnik?" counts the hours of an engine
  [word('(?<!(?<!\\p{L})il[eu](?!\\p{L}).*)mn?th'), 'month'],
  [word('lappies'), 'laps'],
  [word('spondulicks|smackers|smackeroos'), 'money'],
  [word('r[üu]nd(?:chen|erl|le)'), 'runden'],
  [word('(?<=(?<!\\p{L})(?:viele?|wie ?viele?) )(?:kröten|mäuse|piepen|flocken|öcken)'), 'geld'],
  [word('vueltecitas|vueltitas'), 'vueltas'],
  [word('vueltecita|vueltita'), 'vuelta'],
  [word('(?<=(?<!\\p{L})cu[áa]nt[ao]s? )(?:plata|biyuya|billullo)'), 'dinero'],
  [word('kedy'), 'kiedy'],
  [word('terozki?'), 'teraz'],
  [word('przi'), 'przy'],
  [word('czeko'), 'czeka'],
  [word('(?<=(?<!\\p{L})ile (?:ona? )?)ma (?:już )?przejechane'), 'kilometrów ma przejechane'],
  [word('zrobiynio'), 'zrobienia'],
  [word('(?:na|z) przodku'), 'z przodu'],
  [word('(?:na|z) zadku'), 'z tyłu'],
  [word('(?<=(?<!\\p{L})i )(?:rolled|pulled|trundled)(?= (?:back )?in(?!\\p{L}))'), 'came'],
  [word('letscht(?:e|a)'), 'letzte'],
  [word('wocha'), 'woche'],
  [word('(?<=(?<!\\p{L})wer )k[uiü](?:nn|mm)t'), 'kommt'],
  [word('q(?= (?:le|les|me|tengo|hacer|hay|debo) )'), 'que'],
  [word('(?<=(?<!\\p{L})antes )d(?= )'), 'de'],
  [/(?<!\p{L})herbscht(?!\p{L})/giu, 'herbst'],
  [/(?<!\p{L})fr[üu][ae]h?li(?:n)?g(?!\p{L})/giu, 'frühling'],
  [/(?<!\p{L})w(?:or|oar?)(?= (?:i|ich|des|das|es|er|sie|ma|mir|wir|do)(?!\p{L}))/giu, 'war'],
  [word('(?<=(?<!\\p{L})war )i'), 'ich'],
  [word('(?<=(?<!\\p{L})war (?:ich )?)do'), 'hier'],
  [word('is(?= d[ae]s )'), 'ist'],
  [/(?<=\b(?:war|ist) )des(?!\p{L})/giu, 'das'],
  // "wenn war das?" asks for a time
  [/^wenn(?= war (?:das|es)(?!\p{L}))/giu, 'wann'],
  // "uf da strecke" is on the track and not "there"
  [/(?<=\b(?:auf|uf|in|bei|mit) )da(?= (?:streck|renn|runde|kurv|bahn|box|session))/giu, 'der'],
  // "in July at the race" means its laps
  [/(?<=(?<!\p{L})im \p{L}{3,9} )beim(?= rennen(?!\p{L}))/giu, 'im'],
  [/(?<=(?<!\p{L})in \p{L}{3,9} )at(?= the race(?!\p{L}))/giu, 'in'],
  [/(?<=(?<!\p{L})we? \p{L}{3,12} )na(?= wy[śs]cigu(?!\p{L}))/giu, 'w'],
  // a year that ends is no stock that does
  [
    /(?<=(?<!\p{L})(?:año|temporada|verano|d[ií]a)(?: que)? )se (?:me |nos )?acaba(?!\p{L}| (?:el|la|los|las|mi|mis) )/giu,
    'termina',
  ],
  [
    /(?<!\p{L})se (?:me |nos )?acaba(?= (?:el|la|otro|otra|este|esta) (?:año|temporada|verano|d[ií]a)(?!\p{L}))/giu,
    'termina',
  ],
  [/(?<=(?<!\p{L})(?:rok|sezon) )(?:się |sie )?kończy(?: się| sie)?(?!\p{L})/giu, 'mija'],
  // beside the parts, the workshop is what it charged
  [/(?<=(?<!\p{L})parts?,?(?: and| &| n| plus)? )(?:the )?workshop(?!\p{L})/giu, 'service'],
  [/(?<!\p{L})workshop(?=,?(?: and| &| n| plus)?(?: the)? parts?(?!\p{L}))/giu, 'service'],
  [/(?<=(?<!\p{L})części,?(?: i| oraz| plus)? )warsztat(?!\p{L})/giu, 'serwis'],
  [/(?<!\p{L})warsztat(?=,?(?: i| oraz| plus)? części(?!\p{L}))/giu, 'serwis'],
  // "más frío q hoy"
  [/(?<=(?<!\p{L})m[aá]s(?: \p{L}+){1,4} )q(?= \p{L})/giu, 'que'],
  [
    word(
      '(?<=(?<!\\p{L})(?:slower|faster|quicker|better|worse) )then(?= (?:my|the|this|last|yesterday|usual|before|in)(?!\\p{L}))',
    ),
    'than',
  ],
  // "was my last lap slower than my first?" names no session
  [
    word(
      '(?<=(?<!\\p{L})last lap (?:\\p{L}+ ){0,4}than (?:my |the )?)first(?: one| lap)?(?! \\p{L})',
    ),
    'lap 1',
  ],
  [
    word(
      '(?<=(?<!\\p{L})letzte runde (?:\\p{L}+ ){0,4}(?:als|wie) )(?:die |meine )?erste(?: runde)?(?! \\p{L})',
    ),
    'runde 1',
  ],
  [
    word(
      '(?<=(?<!\\p{L})ostatnie (?:okr[ąa][żz]enie|k[óo][łl]ko) (?:\\p{L}+ ){0,4}(?:ni[żz]|od) )pierwsz(?:e|ego)(?: \\p{L}+)?(?! \\p{L})',
    ),
    'okrążenie 1',
  ],
  [
    word(
      '(?<=(?<!\\p{L})[uú]ltima vuelta (?:\\p{L}+ ){0,4}que )(?:la |mi )?primera(?: vuelta)?(?! \\p{L})',
    ),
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
  // "od rana" compares only after such a word
  [word('przy[śs]pieszy[łl][ae]m(?= od rana(?!\\p{L}))'), 'jestem szybszy'],
  [
    word(
      '(?<=(?<!\\p{L})(?:szybsz[yae]|szybciej|wolniejsz[yae]|wolniej|poprawi[łl][ae]m) (?:si[ęe] )?)od rana',
    ),
    'niż rano',
  ],
  // "wann muss i heut nomoi ausse?"
  [word('(?<=(?<!\\p{L})wi[ea] )(?:oid|oed|olt)'), 'alt'],
  // "uf welere strecki isch dä pneu gloffe"
  [word('welem'), 'welchem'],
  [word('uf(?= wel(?:er|ch))'), 'auf'],
  [word('zletscht'), 'zuletzt'],
  [word('wel(?:er|ch)[ei](?= streck)'), 'welcher'],
  [word('(?<=(?<!\\p{L})und )wos(?= ho[dt](?!\\p{L}))'), 'was'],
  [word('(?<=(?<!\\p{L})und was )ho[dt]'), 'hat'],
  [word('strecki'), 'strecke'],
  [word('gloff(?:e|a|n)'), 'gelaufen'],
  // "was würd ich no übercho, wenn ich en verchaufe?"
  [word('übercho'), 'bekommen'],
  [word('verchauf(e|t)'), 'verkauf$1'],
  [word('gfoa(?:rn|n)'), 'gefahren'],
  [word('n[ou]a?m(?:oi|ol|al)'), 'nochmal'],
  [word('(?<=(?<!\\p{L})nochmal )(?:au(?:ss|ß)[ei]|naus|nauf|aussi)'), 'raus'],
  // "sin contar la de salida" leaves out a lap, and names no outing
  [word('(?<=sin (?:contar )?)(?:la|las) (?:vueltas? )?de salida(?=$|[.,?!])'), 'out lap'],
  [
    word(
      '(?<=(?<!\\p{L})(?:faster|quicker|slower|better|worse)(?: \\p{L}+){0,3} )then(?= (?:what|the|my|on|with|last|before)(?!\\p{L}))',
    ),
    'than',
  ],
  // "isch dä montiert?" names the tire, and no place
  [word('dä'), 'der'],
]

/** Ways to say front or rear that name no wheel: "this front's been to hell and back, when did I buy it?" */
const noWheel: [said: RegExp, meant: string][] = [
  [word("(?:to )?hell (?:and|an|n|&|'n'?|’n’?) back(?: again)?"), ''],
  [word('back (?:to|2) back'), ''],
  [word('back in the days?'), 'then'],
  [word('just back(?= *[,.!\\n])'), ''],
  [
    word(
      '(?<!(?<!\\p{L})(?:the|my|this|that|and|or|n|front|came|come|coming|rolled|pulled|went|go|got) |[&+/] ?)back(?= (?:then|when|in)(?!\\p{L}))',
    ),
    '',
  ],
  [word('(?<=(?<!\\p{L})(?:days?|weeks?|months?|years?|while|bit|ages) )back'), 'ago'],
  [word('(?:get|come|report) back to me'), 'tell me'],
  [
    word(
      '(?:hinten und vorne?n?|vorne?n? und hinten)(?= (?:nicht|nich|ned|net|nix|nichts)(?!\\p{L}))',
    ),
    'gar',
  ],
  [word('hintereinander'), 'am stück'],
  [word('hinterher'), 'danach'],
  [word('(?:noch ?mal|wieder|ganz) von vorne?'), 'nochmal'],
  [word('z ty[łl]u g[łl]owy'), 'w pamięci'],
  [
    word(
      '(?:hace )?((?:\\d+|\\p{L}+) (?:d[ií]as?|semanas?|mes|meses|a[ñn]os?|tiempo)) (?:para )?atr[áa]s',
    ),
    'hace $1',
  ],
  [word('en adelante'), ''],
]

/** On the page of a tire, "when did I put it back on?" names no rear one. */
const putBack = word(
  '(?<=(?<!\\p{L})(?:it|them|this|this one|go|goes|going|went|come|came|get|got|been|put|sent) )back(?! (?:tire|tyre|wheel|one|end)(?!\\p{L}))',
)

/** Of a tire, "taucht der noch was?" asks whether it is any good, and not whether a fork dives. */
const anyGood =
  /(?<!\p{L})taucht(?= (?:der|die|das|er|dieser)(?: reifen)?(?: noch| überhaupt)* (?:was|etwas)(?!\p{L}| ein(?!\p{L})))/giu

/** "How many laps did this one here last?" names the tire, and not the track. */
const thisOneHere = new RegExp(
  [
    '(?<=(?<!\\p{L})this one) here(?= (?:last|lasted|has|is|was|got|cost|done?)(?!\\p{L}))',
    '(?<=^(?:den|der|dieser|diesen)) hier',
    '(?<=(?<!\\p{L})(?:hat|ist|hält|war) (?:der|dieser)) hier',
    '(?<=(?<!\\p{L})(?:ma|jest|miała|zrobiła|wytrzymała) ta) (?:tu|tutaj)',
    '(?<=(?<!\\p{L})est[ea]) de aqu[ií]',
  ]
    .map((way) => `${way}(?!\\p{L})`)
    .join('|'),
  'giu',
)

/** Of a tire, "wos woa do mei schnellste" means with it, and not here. */
const withIt = /(?<=(?<!\p{L})w(?:or|oa|ar) )do(?= mei)/giu

const limits = spokenLimits.map(([spoken, written]) => [word(spoken), written] as const)

export const spellDialect = (text: string, isOfTire = false) =>
  [...noWheel, ...spellings, ...limits, ...countedAgo].reduce(
    (spelled, [spoken, written]) => spelled.replace(spoken, written),
    isOfTire
      ? text
          .replace(anyGood, 'taugt')
          .replace(thisOneHere, '')
          .replace(putBack, '')
          .replace(withIt, 'damit')
      : text,
  )
