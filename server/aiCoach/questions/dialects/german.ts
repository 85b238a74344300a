/** German as riders speak it, Austrians most of all. */

import { after, before, type Spelling } from './spelling'

export const german: Spelling[] = [
  // "gleichmäßiger geworden oder bloß schneller?" asks for both
  [
    '(?<=(?:gleichm[äa](?:ß|ss)iger|konstanter)(?: geworden)? )oder (?:bloß|bloss|nur|einfach) schneller',
    'und bin ich schneller geworden',
  ],
  // "wie viele Filter hab ich & wann brauch ich den nächsten?"
  [/&(?= (?:wann|was|wie|wo|wer|welche\p{L}*|hab|habe|ist|sind|kann|muss)(?!\p{L}))/giu, 'und'],
  // "welche Wochenenden sind schon verplant?"
  [
    '(?:an )?welchen? (?:wochenenden?|tagen?)(?=[^.?!]*(?:gebucht|verplant|belegt|vergeben)(?!\\p{L}))',
    'welche termine',
  ],
  ['(?<=welche termine[^.?!]*)(?:verplant|belegt|vergeben)', 'gebucht'],
  [
    'vor(?:m)? oder nach (?:dem |der )?(?:mittag(?:essen|spause)?|pause)',
    'am Vormittag oder am Nachmittag',
  ],
  // "un an der Blade?"
  [
    /^\s*un(?= (?:an|auf|bei|beim|f[üu]r|hinten|vorne?|im|in|mit|wann|was|wer|wie|wieviel|wo)(?!\p{L}))/iu,
    'und',
  ],
  ['reif(?:n|a)', 'reifen'],
  ['(renn)?streckn', '$1strecken'],
  // "wo hob i den am meisten gschundn?"
  ['gschund(?:n|en|a)', 'geschunden'],
  ['aller(erste[nrs]?|letzte[nrs]?|beste[nrs]?|schnellste[nrs]?|langsamste[nrs]?)', '$1'],
  ['derf', 'darf'],
  // "wie warm hats ghabt, wie i mei Bestzeit gfahrn bin?"
  ['wie(?= (?:i|ich|ma|wir|mir) [^?.!,]*(?:bin|hab|habe|war|san|ham)\\s*(?:[?.!,]|$))', 'als'],
  [after('grad|warm|heiß|heiss|kalt') + 'h[aä]t?s ge?habt', 'war es'],
  ['i(?= mei(?:ne?)? )', 'ich'],
  ['mei(?= (?:bestzeit|beste|schnellste|runde|zeit)(?!\\p{L}))', 'meine'],
  // "was ist das fürn Reifen?"
  ['fürn', 'für ein'],
  ['woch(?:a)?', 'woche'],
  [after('darf') + 'ma', 'man'],
  ['wv|wi[ea] ?v(?:ü|ui)', 'wie viel'],
  // "wievui rundn san des gwesn, und wer is des setup gwesn?"
  ['rundn', 'runden'],
  ['san d[ea]s', 'sind das'],
  ['wer i(?:s|st) d[ea]s setup ge?wes(?:n|en)', 'welches setup war das'],
  ['gwes(?:n|en)', 'gewesen'],
  ['oda', 'oder'],
  // "zahlt si der 29. vom Wetter her aus?"
  ['zahlt (?:si|sich|se)(?= [\\p{L}\\d. ]{1,40} aus(?!\\p{L}))', 'lohnt sich'],
  [after('vom \\p{L}+') + 'her', ''],
  ['schnö', 'schnell'],
  ['an(?= ganzen)', 'einen'],
  ['(?:ge?scheite|brauchbare|vernünftige|passable|anständige)(?= (?:runden)?zeit)', 'gute'],
  // "mit was für Luftdruck?"
  ['mit was f(?:ü|ue)r(?: an?| am| einem| einer)?', 'mit welchem'],
  // "hats mi do verregnet?"
  ["h[aäe]t['’]?s" + before('mich|mi|uns'), 'hat es'],
  ['amoi', 'einmal'],
  [after('dafür') + '(?:hingelegt|hingeblättert|abgedrückt|gelöhnt)', 'bezahlt'],
  ['hinterreif(?:a|n)', 'hinterreifen'],
  ['vorderreif(?:a|n)', 'vorderreifen'],
  ['schla[pb]p?f?(?:n|en)', 'reifen'],
  ['hintn', 'hinten'],
  // "wann muas i dort sei?", "wann muss ich da aufschlagen?"
  ['mu[ae]s+' + before('i|ich|ma|man|mir|wir'), 'muss'],
  ['w(?:or|oar?)' + before('i|ich|des|das|es|er|sie|ma|mir|wir|do'), 'war'],
  // "wos soi i ois nächstes üben?"
  ['(?:wos|was) so(?:i|ll?)' + before('i|ich|ma'), 'was soll'],
  ['ois' + before('n[äa]chstes'), 'als'],
  [after('muss|soll|oft bin|war') + 'i', 'ich'],
  // "wos muas i no herrichtn?"
  ['wos' + before('muss ich') + '|' + after('und') + 'wos' + before('ho[dt]'), 'was'],
  [
    'hot(?= (?:(?:mi|mich|di|dia|der|die|des)(?!\\p{L})|am l[äa]ng))|' +
      after('und was') +
      'ho[dt]',
    'hat',
  ],
  [after('hat(?: es)?') + 'mi', 'mich'],
  // "geht der no für an ganzen Tag?", "werd i no schneller?" denies nothing
  [
    after(
      '(?:geht|h[aä]lt|taugt|reicht|ist?) (?:d?er|das|des)|(?:werd|bin|hob|hab|wir|muss) i(?:ch)?',
    ) + 'no',
    'noch',
  ],
  ['herrichtn', 'herrichten'],
  // "wie laut derf ma do sei?"
  [after('darf(?: \\p{L}+){1,3}|muss (?:ich|ma|man|wir)(?: \\p{L}+){0,3}') + 'sei', 'sein'],
  [
    after('muss (?:ich|ma|man|wir)(?: \\p{L}+){0,4}') + '(?:aufschlagen|antanzen|aufkreuzen)',
    'dort sein',
  ],
  // "und wirds bis dahin wärmer?"
  [after('und') + 'wirds', 'wird es'],
  // "und morgen, wann gehts los?"
  [/(?<!\p{L})((?:über)?morgen), (wann geht(?:['’]?s| es)) (?=los)/giu, '$2 $1 '],
  [after('und') + 'h[ao]b i|(?<=(?:^|[,.!?;])\\s*)h[ao]b i' + before('schon?'), 'hab ich'],
  // "im vergleich zum letztn moi"
  ['letztn' + before('m(?:oi|ol|al)'), 'letzten'],
  [after('letzte[ns]?') + 'm(?:oi|ol)', 'mal'],
  [
    'wia(?= (?:vi|vü|war|oft|kalt|warm|hei|schnell|lang|alt|weit|letzt|gestern|im |in |beim |h(?:aa|oa|ei)(?:ß|ss)t(?!\\p{L})))',
    'wie',
  ],
  ['h(?:aa|oa)(?:ß|ss)t', 'heißt'],
  ['gwinnt', 'gewinnt'],
  ['n[eä]xts (?:joa|johr|jahr)', 'nächstes jahr'],
  ['da(?= (?:hinter|vorder)reifen)', 'der'],
  ['hon i', 'habe ich'],
  // no September
  [after('(?:ob|kommt|kimmt|ist|fährt)(?: d(?:er|a))?') + 'sepp', 'Josef'],
  ['gfahr(?:e?n|a)|gfoa(?:rn|n)', 'gefahren'],
  ['runda(?= (?:hat|hot|han|hon|sind))|r[üu]nd(?:chen|erl|le)', 'runden'],
  ['welcha|w[öo]lch(?:er|a)', 'welcher'],
  ['gschwindeste?(n?)', 'schnellste$1'],
  ['rundn', 'runde'],
  ['l[äa]ngsta', 'längsten'],
  ['ghalt(?:a|e?n)', 'gehalten'],
  ['gmacht', 'gemacht'],
  ['[äa]ltr', 'älter'],
  ['heitig(e[nrms]?)', 'heutig$1'],
  ['in da fr(?:ia|ua|üa)h?', 'früh'],
  ['gschwind(?:er|a)|schn[öe]lla', 'schneller'],
  ['schnö', 'schnell'],
  ['lahmst(e[nrs]?)', 'langsamst$1'],
  ['[üu]ba(?= (?:olle|alle))', 'über'],
  ['olle(?= rund)', 'alle'],
  ['ois(?= (?:im|in|am|beim|sonst|des|der|de|mei|letzt))', 'als'],
  [after('im|letzten|vorigen') + 'summ?a', 'sommer'],
  ['do her(?:in(?:nen)?|ob(?:e?n)?)', 'hier'],
  // "seitm Sommer"
  ["sei[td]['’]?m", 'seit dem'],
  // "is des scho zoit?", "hab i des scho blecht?"
  ['(?:ge?)?zoi[td]|zoa[ih]t|gezalt|(?:ge)?blecht|gelöhnt|berappt', 'bezahlt'],
  // "bis wann muss i da zahlt haben"
  [
    after('scho|schon|des|das|ois|alles|is|ist|eh|i|ich') +
      'zah?lt|zahlt' +
      before('haben|ham|hom'),
    'bezahlt',
  ],
  ['gummimischung', 'mischung'],
  // "was hatt ich da für druck drin?"
  ['hatt' + before('ich|i'), 'hatte'],
  [
    after('darf (?:man|i|ich)|hat es mich|hob i') + 'do|do' + before('drauf|drob(?:e?n)?|oben'),
    'da',
  ],
  // "wos hob i do insgesamt brennt?" is what was paid
  [after('(?:hob|hab|habe) (?:i|ich)(?: \\p{L}+){0,4}') + 'brennt', 'bezahlt'],
  [after('viele?|wie ?viele?') + '(?:kröten|mäuse|piepen|flocken|öcken)', 'geld'],
  [after('wer') + 'k[uiü](?:nn|mm)t', 'kommt'],
  ['(?<=(?<!\\p{L})war (?:ich )?)do', 'hier'],
  ['is(?= d[ae]s )', 'ist'],
  [after('war|ist') + 'des', 'das'],
  // "wenn war das?" asks for a time
  [/^wenn(?= war (?:das|es)(?!\p{L}))/giu, 'wann'],
  // "uf da strecke" is on the track and not "there"
  [after('auf|uf|in|bei|mit') + 'da(?= (?:streck|renn|runde|kurv|bahn|box|session))', 'der'],
  [after('wi[ea]') + '(?:oid|oed|olt)', 'alt'],
  // "wann muss i heut nomoi ausse?"
  ['n[ou]a?m(?:oi|ol|al)', 'nochmal'],
  [after('nochmal') + '(?:au(?:ss|ß)[ei]|naus|nauf|aussi)', 'raus'],
]
