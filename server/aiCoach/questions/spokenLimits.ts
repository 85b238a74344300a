/**
 * Words of dialect that narrow a question: its weather, its time, its place and its kind of cost.
 * Whoever asks for the last ride "im räge" must not hear of a dry one.
 * Each only where no other language has the same word: a Polish "moja" is no "mojá".
 */

type Spelling = [spoken: string, written: string]

/**
 * A lookbehind for one whole word and a single space ahead of the match. It consumes nothing, so
 * the replacement leaves that word standing. Alternatives can be passed bare, as they are grouped
 * here, but alternatives added behind it need their own group, or the condition would bind just
 * the first of them. `\p{L}` means a letter only under the `u` or `v` flag.
 */
const after = (words: string) => String.raw`(?<=(?<!\p{L})(?:${words}) )`
/**
 * The counterpart for the word that follows, which also stays in the text. It has to be whole:
 * `before('jahr')` accepts "letscht jahr" but not "letscht jahre".
 */
const before = (words: string) => String.raw`(?= (?:${words})(?!\p{L}))`

/**
 * Order matters, as later rows build on what earlier ones write. "Letschte summer" becomes
 * "letzten summer" and then "letzten sommer"; were the bare `letscht` row first, "letzte summer"
 * would fit neither of the two. In the same way "ohni reife" needs "ohne" before its "reife" turns
 * into "reifen". `$1` carries an ending over, so "vorigen monat" gives "letzten monat".
 */
const german: Spelling[] = [
  ['räg[eä]n?|reng', 'regen'],
  ["(?:w[oi]a?|als)(?:['’]?s| es) (?:ge?regne?t|gschiffe?t) h[aoeä]t", 'als es geregnet hat'],
  ["h[äe]t['’]?s (?:d[eö]t|dert)" + before('ge?regne?t'), 'hat es dort'],
  ["h[äe]t['’]?s" + before('ge?regne?t'), 'hat es'],
  ['gregne?t', 'geregnet'],
  ['noss(?:e?n|a)?', 'nassen'],
  ['tr[ou]ch[eä]n[eäi]|[dt]r[uo]ck[ae]?na', 'trockenen'],
  ['chälti|költn|kötn', 'kälte'],
  ['hitz', 'hitze'],
  ['(?:bi|bei da)' + before('regen|hitze|kälte|nässe'), 'bei'],
  ['hütt?|heit', 'heute'],
  ['geschter[nt]?|gestan', 'gestern'],
  ['vorgeschter[nt]?|vorgestan', 'vorgestern'],
  ['w[uo]ch[nä]|wuche', 'woche'],
  ['joh?r|joahr', 'jahr'],
  ['w[uo]chen[äe]nd|wochnend', 'wochenende'],
  ['zw(?:öi|oa)', 'zwei'],
  [after('dä|diese|letschte|letzte|letztn|letzten|zwei|drei') + 'monet', 'monat'],
  ['dä' + before('monat|sommer|summer'), 'diesen'],
  ['dä' + before('woche'), 'diese'],
  ['sit em' + before('frühling|sommer|summer|herbst|winter'), 'seit dem'],
  ['vorletscht[eis]?' + before('jahr'), 'vorletztes'],
  ['(?:letscht[eis]?|letschts|letzts|vurigs|vorigs)' + before('jahr|wochenende'), 'letztes'],
  [
    '(?:letscht[eai]?n?|letztn)' + before('monat|sommer|summ?a|summer|winter|herbst|frühling'),
    'letzten',
  ],
  [after('letzten|diesen|dem') + 'summ?(?:a|er)', 'sommer'],
  ['letscht[eai]?', 'letzte'],
  ['v[ou]rig(e[nsmr]?)' + before('woche|monat|jahr|saison|sommer|winter|wochenende'), 'letzt$1'],
  ['schl[äa]chtischt[ei]', 'schlechteste'],
  ['ersch(?:t|te|ti)|easchte?', 'erste'],
  [after('(?:erste|letzte)') + 'moi', 'mal'],
  ["(?<!['’])['’]?s" + before('(?:erste|letzte) mal'), 'das'],
  ['n(?:am+i|omi|ochmi)tt[ao]g', 'nachmittag'],
  [after('heute') + 'fr(?:ia|ua)h?', 'früh'],
  ['vormittog', 'vormittag'],
  ['friahling', 'frühling'],
  ['hirbst', 'herbst'],
  ['hüür|heier|(?<!die )heia', 'heuer'],
  ['fert', 'letztes jahr'],
  ['t(?:ü|ee)rscht[ei]?n?|[dt]ei(?:a|er)st(?:e?n|e)', 'teuersten'],
  ['billigscht[ei]?n?|billigstn', 'billigsten'],
  ['türer', 'teurer'],
  ['wenigscht[ei]', 'wenigsten'],
  [after('am') + '(?:schnällscht[ei]|schnöistn)', 'schnellsten'],
  ['bänzin', 'benzin'],
  ['fias', 'fürs'],
  ['fia' + before('benzin|sprit|reifen|essen|bremsbeläge|de|die|den'), 'für'],
  ['ässe|essn', 'essen'],
  ['schlofn|schlofe', 'schlafen'],
  ['ohni', 'ohne'],
  [after('ohne') + 'reife', 'reifen'],
]

/** "Lashing", "lashin" and "lashin'". */
const ing = "in(?:g|['’])?"
const itRains = 'it (?:was|wis|is|were)(?: (?:pure|proper|dead|absolutely))?'
/**
 * Behind one of these, slang such as "grub" or "digs" is something paid for. "Spent on digs" is
 * changed, "the front digs in" is not.
 */
const meals = 'on|for|and|plus'

/**
 * Words with an everyday meaning are tied to their neighbours. "The day" is today only at the end,
 * as in "best lap the day?", so "the day before" keeps its sense. "A fortnight ago" gives up its
 * article too, or it would read "a two weeks ago".
 */
const english: Spelling[] = [
  ['doon', 'down'],
  [`(?:pi(?:sh|ss)|lash|bucket|pour|hammer|teem)${ing} rain`, 'rain'],
  ['drizzle|mizzle|smirr', 'rain'],
  ['drizzling|mizzling|smirring', 'raining'],
  [
    after(itRains) +
      `(?:(?:lash|bucket|pour|teem|pish|piss)${ing}|(?:chuck|hos|hammer|tipp)${ing}(?: it)? down)`,
    'raining',
  ],
  [after(itRains) + `(?:soak(?:${ing}|ed)|soggy|sodden|drenched)`, 'wet'],
  ['drookit|droukit|dreich', 'wet'],
  ['yestreen|yest(?:y|ie)|yesterd(?:a|ee)', 'yesterday'],
  [after('lap|laps|time|ride|spend|here') + 'the day(?=\\W*$)', 'today'],
  [after('last|this') + 'wi[ck]', 'week'],
  [after('last|this') + 'yeer', 'year'],
  [after('last|this') + 'simmer', 'summer'],
  ['twa' + before('days?|weeks?|months?|years?'), 'two'],
  ['(?:a )?fortnight', 'two weeks'],
  ['afore', 'before'],
  ['efter', 'after'],
  ['syne', 'since'],
  ['efterno+n|efternuin|arv(?:o|ie|y)', 'afternoon'],
  ['arvos', 'afternoons'],
  [after('this|the') + 'morno', 'morning'],
  ['furst' + before('lap|time|session|day|ride|run|ever'), 'first'],
  ["wi['’]?o[ou]t", 'without'],
  [after('my') + 'warst', 'worst'],
  ['(?:sans|minus)' + before('(?:the |my )?(?:tires|tyres|fuel|food|parts)'), 'without'],
  [after('on|for') + '(?:juice|petty)', 'fuel'],
  [after(meals) + '(?:grub|scran|tucker|smoko|nosh)', 'food'],
  [after(meals) + '(?:digs|accomm?o?)', 'accommodation'],
  ['exxiest', 'most expensive'],
]

/**
 * Endings are kept through `$1`, since they carry the case: "dyszczem" becomes "deszczem". "We
 * dyszczu" takes two rows, first "we deszczu" and then "w deszczu", so the noun has to come first.
 * The row for last year takes in a leading "w" or "we", because its replacement brings its own.
 */
const polish: Spelling[] = [
  ['dyszcz(u|em)?', 'deszcz$1'],
  ['we' + before('deszczu'), 'w'],
  ['na benzin', 'na benzynę'],
  [after('we?') + '(?:plusze|m[żz]awce|kapu[śs]niaczku)', 'deszczu'],
  ['(?:we? )?[łl]o[ńn]sk\\p{L}+ rok\\p{L}*|[łl]oni', 'w zeszłym roku'],
  ['łońsk\\p{L}+ lat\\p{L}+', 'zeszłego lata'],
  ['latym', 'latem'],
  ['jesiyń', 'jesień'],
  ['tydnie', 'tygodnie'],
  ['tymu', 'temu'],
  ['łikend', 'weekend'],
  ['lato[śs](?:i rok)?', 'w tym roku'],
  ['tydniu|ty[źz]niu', 'tygodniu'],
  ['z (?:samego )?rana|rankiem', 'rano'],
  ['po[łl]edniu', 'południu'],
  [after('na') + '(?:[żz]arcie|jod[łl]o|szam[ęe])', 'jedzenie'],
  ['piyrsz(\\p{L}+)', 'pierwsz$1'],
  ['łostatni(\\p{L}*)', 'ostatni$1'],
  ['na (?:przedku|przodzie)', 'z przodu'],
  ['na zadzie', 'z tyłu'],
]

/**
 * "Salao" means expensive only after "más", and "gomas" are tires only within "sin las gomas" or
 * "sin mis gomas". "Pasá" needs a feminine noun before it, as in "semana pasá".
 */
const spanish: Spelling[] = [
  ['llovizna|gar[úu]a|chipichipi|aguacero|chaparr[óo]n|[cs]h?irimiri', 'lluvia'],
  [after('con|bajo') + 'ag[üu]ita', 'lluvia'],
  ['mojá|empapá', 'mojada'],
  ['pasao', 'pasado'],
  [after('semana|temporada') + 'pasá', 'pasada'],
  ['ayel', 'ayer'],
  [after('vuelta|tiempo|aqu[íi]|gast[ée]|rod[ée]') + 'oy', 'hoy'],
  ['(?:de|a la|en la|por la) tardecita', 'por la tarde'],
  ['(?:de|a la|en la|por la) mañanita', 'por la mañana'],
  ['añito', 'año'],
  ['mesecito', 'mes'],
  ['semanita(s?)', 'semana$1'],
  ['veranito', 'verano'],
  ['hace una quincena|la quincena pasada', 'hace dos semanas'],
  ['dende', 'desde'],
  ['endenantes', 'antes'],
  [after('hac[íi]a|hace|con|con la|mucha?') + '(?:un )?(?:caló|calol|calorón)', 'calor'],
  [after('en|de|la|sin|y') + '(?:nafta|bencina|gasofa)', 'gasolina'],
  ['morfi|papeo', 'comida'],
  ['hospedaje', 'alojamiento'],
  ['sin (?:las|mis) gomas', 'sin neumáticos'],
  [after('m[áa]s') + '(?:sala[d]?o|carito)', 'caro'],
  ['primerita', 'primera'],
  ['ultimita', 'última'],
  [after('lleva|llevo|neumático|goma|rueda') + 'alante', 'delante'],
  [after('lleva|llevo|neumático|goma|rueda') + 'atrá', 'atrás'],
]

/**
 * Rows carry no mark of their language here, so a new one has to be harmless in the other three as
 * well. That is why German "summer" is rewritten only after "letzten", "diesen" or "dem": alone,
 * it is plain English.
 */
export const spokenLimits = [...german, ...english, ...polish, ...spanish]
