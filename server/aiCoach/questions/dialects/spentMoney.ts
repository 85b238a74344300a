/** How riders talk of money without naming it: "what would that come to?", "ile poszło na klocki?" */

import { after, type Spelling } from './spelling'

const one = {
  en: '(?:a|an|one|another|each)(?: (?:single|new))?(?: (?:set|pair|bottle|can|piece))?',
  de: '(?:ein|eine|einer|n|ne|so ein|so eine)(?: (?:satz|paar|set|st[üu]ck|dose|flasche))',
  pl: '(?:jeden|jedna|taki|taka|nowy)(?: (?:komplet|para|zestaw|sztuka))?|(?:komplet|para|zestaw|sztuka)',
  es: '(?:un|una|cada|otro)(?: (?:juego|par|bote|pieza|unidad))',
}

export const spentMoney: Spelling[] = [
  // whoever rides in circles means his hobby
  [
    '(?:all )?(?:this |that |the )?(?:going|riding|driving) (?:round|around) in circles|(?:dieses? |das )?(?:ganze )?im kreis (?:herum)?(?:fahren|gefahre)|(?:to )?(?:ca[łl]e )?(?:latanie|je[żz]d[żz]enie|kr[ęe]cenie si[ęe]) w k[óo][łl]ko',
    'hobby',
  ],
  [
    '(?:motor)?(?:bike|biking|track ?day) (?:malarkey|lark|thing|business|nonsense|habit|obsession)',
    'hobby',
  ],
  // "tires, workshop and entry fees": the workshop is one cost of several
  [after('(?:tires|tyres|rubber|fees|entries|events),?(?: and| &| plus)?') + 'workshop', 'service'],
  [after('(?:opony|gumy|wpisowe),?(?: i| plus)?') + 'warsztat', 'serwis'],
  [
    "what(?:['’]?s| would| will| does| did| do)? (?:that|it|they|this|those|all that)(?: all)? (?:come|add up|amount) to",
    'how much does that cost',
  ],
  [
    `what (?:would|will|does|do) ${one.en} (?:be|cost|come to|run me)(?=\\W*$)`,
    'how much does one cost',
  ],
  [
    `was (?:kostet|macht|kosten) (?:(?:da|denn|dann|so|mich) )*${one.de}(?=\\W*$)`,
    'was kostet das',
  ],
  [`ile (?:kosztuje|wyjdzie|wynosi) (?:${one.pl})(?=\\W*$)`, 'ile to kosztuje'],
  [`cu[áa]nto (?:cuesta|vale|sale) ${one.es}(?=\\W*$)`, 'cuánto cuesta'],
  // "ile kasy poszło w tym roku na klocki?"
  [
    after('ile(?: \\p{L}+){0,5}') +
      '(?:posz[łl][oa]|polecia[łl]o|wsi[ąa]k[łl]o|p[ęe]k[łl]o)(?=(?: \\p{L}+){0,4} (?:na|w) )',
    'wydałam',
  ],
  ['(?:en|por) cu[áa]nto (?:me |nos |te )?(?:sali[óo]|salieron|qued[óo])', 'cuánto costó'],
  [
    '(?:en|por) cu[áa]nto (?:me |nos |te )?(?:sale|salen|saldr[íi]an?|saldr[áa]n?|quedar[íi]a)',
    'cuánto cuesta',
  ],
  // what the day costs, not what was set aside for it
  [
    '(?:what|how much) (?:money )?(?:do|should|must|will) i (?:have to |need to )?(?:budget|plan|set aside|reckon with|allow|need)(?: for)? (?:a|one|each|per) (?:track ?day|day (?:at|on) (?:the )?track)',
    'what do i pay per track day all in',
  ],
  [
    'what does (?:a|one) (?:track ?day|day at the track) cost(?: me)?',
    'what do i pay per track day',
  ],
  // the entry is one cost of several then
  ['(?<=pay per track day[^.?!]*)entry(?: fees?)?,?(?: and)?', ''],
  [
    '(?:was|wie ?viel) (?:geld )?(?:muss|soll|sollte|brauch[e]?) ich (?:geld )?f[üu]r (?:einen?|so einen?|nen?) (?:track ?day|fahrtag|tag auf der strecke) (?:einplanen|rechnen|einrechnen|veranschlagen)',
    'was zahle ich alles in allem pro trackday',
  ],
  [
    'ile (?:kasy |pieni[ęe]dzy )?(?:musz[ęe] |trzeba |mam )?(?:przygotowa[ćc]|liczy[ćc]|przeznaczy[ćc]|od[łl]o[żz]y[ćc]|zaplanowa[ćc]) na (?:jeden )?(?:track ?day|dzie[ńn] (?:torowy|na torze))',
    'ile płacę za dzień na torze ze wszystkim',
  ],
  [
    'cu[áa]nto (?:dinero )?(?:tengo que|debo|hay que) (?:presupuestar|calcular|apartar|reservar) (?:para|por) (?:una rodada|un track ?day|un d[íi]a de (?:pista|circuito))',
    'cuánto me cuesta por día de pista en total',
  ],
  ['(?:se me|se nos) (?:ha|han) ido en', 'gasté en'],
  ['(?:me )?sale m[áa]s a cuenta', 'es más barato'],
  // "who services her, and what did I pay him?"
  [
    '(?<=(?:serwisuje|naprawia|robi(?:[łl])? (?:serwis|przegl[ąa]d))(?: \\p{L}+)*,? (?:i|a) )ile mu(?! (?:zosta|brak))',
    'ile mechanikowi',
  ],
  [
    '(?<=(?:services?|servicing|fixes)(?: \\p{L}+)*,? and (?:how much|what) did i pay )him',
    'the mechanic',
  ],
  [
    '(?<=(?:wartet|repariert|schraubt)(?: \\p{L}+)*,? und (?:was|wie ?viel) (?:hab|habe) ich )ihm',
    'dem mechaniker',
  ],
  // "adding up all the tires, what did they cost?"
  ['sumando(?= (?:todas|todos) (?:las|los))', ''],
  ['(?:que tenemos |que tengo )?dad[oa]s de alta', ''],
  // a heading before the question: "tire budget: what did the slicks cost us?"
  [/^(?:presupuesto de \p{L}+|\p{L}+ budget|budget f[üu]r \p{L}+|bud[żz]et na \p{L}+): /giu, ''],
  // slicks are neither for the rain nor for the road
  [
    /(?<=slicks?\b[^.?!]*),? (?:sin|ohne|bez|without|no|not) (?:(?:las|los|de|die|the) )*(?:lluvia|regen|deszczowych|wets|rain)(?: (?:ni|und|oder|i|ani|or|and) (?:(?:las|los|de|die|the) )*(?:calle|stra[ßs]+e|ulicznych|road)(?: (?:ones|tires|tyres))?)?/giu,
    '',
  ],
  // what is owned stands in the garage anyway
  [
    /(?<=(?:cost|pa[iy]d?|kost\p{L}*|koszt\p{L}*|costado|cost[óo]|pag\p{L}*)(?: \p{L}+){0,4} (?:slicks?|tires|tyres|reifen|opony|neum[áa]ticos|gomas)) (?:(?:(?:that are|we have|i have) )?in (?:the|our|my) garage|(?:die )?in der garage(?: liegen| stehen)?|w gara[żz]u|(?:que (?:hay|tenemos|tengo) )?en el garaje)/giu,
    '',
  ],
  [/(?<=^[^:?]{0,20}(?:fees|startgelder|wpisowe|inscripciones)[^:?]{0,12} 20\d\d): /giu, ' '],
  // what leaves the shelf is used
  ['(?:came|went) (?:off|from) (?:the|our|my) (?:shelf|shelves|stock)', 'parts were used'],
  [
    '(?:ging|kam|ist) (?:\\p{L}+ )?(?:aus dem|vom) (?:ersatzteil)?lager(?: weg| raus)?(?: gegangen)?',
    'für teile wurden verwendet',
  ],
  ['co(?= (?:\\p{L}+ )?zesz[łl]o z (?:magazynu|p[óo][łl]ki))', 'jakie części'],
  ['(?:zesz[łl]o|posz[łl]o) z (?:magazynu|p[óo][łl]ki)', 'zużyłem'],
  ['(?:sali[óo]|se fue) del almac[ée]n', 'piezas se usaron'],
  ['was macht das (?:dann )?(?=zusammen|insgesamt)', 'was kostet das '],
  // "have I paid it or do I still owe it?" asks once
  [
    '(?:or (?:do|am) i (?:still )?(?:owe|owing)(?: (?:it|them|that|money|something|still))*|oder (?:schulde?|muss) ich (?:(?:das|es|ihnen|denen|noch|was) )*(?:noch|zahlen|schuldig)|czy (?:jeszcze )?(?:wisz[ęe]|zalegam)(?: \\p{L}+)?|o (?:lo |se lo |les )?debo(?: todav[íi]a| a[úu]n)?)(?=\\W*$)',
    '',
  ],
  // a workshop is paid like the mechanic who works there
  [
    '(?:the |my )?(?:workshop|dealer|garage)(?= (?:\\p{L}+ ){0,4}(?:cost|charged?|billed?|take|took|want)(?!\\p{L}))',
    'the mechanic',
  ],
  [
    'werkstatt(?= (?:[\\p{L}\\d]+ ){0,7}(?:gekostet|verlangt|berechnet|bekommen|genommen|kassiert)(?!\\p{L}))',
    'mechaniker',
  ],
  [
    '(?<=(?:wzi[ąa][łl]|policzy[łl]|skasowa[łl]) (?:mnie |mi )?)warsztat|warsztat(?= (?:[\\p{L}\\d]+ ){0,5}(?:kosztowa|wzi[ąa][łl]|policzy|skasowa|zarobi)\\p{L}*)',
    'mechanik',
  ],
  [
    '(?<=cobr\\p{L}* (?:\\p{L}+ ){0,4}|costado (?:\\p{L}+ ){0,3})(?:el|en el) taller',
    'el mecánico',
  ],
  ['(?:el )?taller(?= (?:\\p{L}+ ){0,4}(?:cobr|costado|cost[óo]))', 'el mecánico'],
  ['(?<=cu[áa]nto (?:me |nos )?)cobrar[íi]an?(?: por)?', 'cuesta'],
  // "what did I spend on the bike, split into tires and parts?"
  [
    /(?:f[üu]rs? (?:das |die )?(?:motorrad|moped|hobby|motorradfahren) )?ausgegeben,? (?:aufgeschl[üu]sselt|aufgeteilt|getrennt) nach/giu,
    'ausgegeben für',
  ],
  [
    /(?: on (?:the|my) (?:bikes?|hobby))?,? (?:broken down|split)(?: up)? (?:by|into)(?= \p{L}+(?:,| and ))/giu,
    ' on',
  ],
  // what a list names is paid for together
  [
    /(?<=(?:spen[dt]|paid|pay|went|goes)(?: \p{L}+)? (?:on|for) [^.?!,]*), (?=[^.?!,]+ and )/giu,
    ' and ',
  ],
  [/(?<=ausgegeben f[üu]r [^.?!,]*), (?=[^.?!,]+ und )/giu, ' und '],
  [/(?<=wyda[łl]\p{L}* (?:\p{L}+ )?na [^.?!,]*), (?=[^.?!,]+ i )/giu, ' i '],
  [/(?<=gast\p{L}* (?:\p{L}+ )?en [^.?!,]*), (?=[^.?!,]+ [ye] )/giu, ' y '],
  // "which is cheaper a day: this one or the one in June?" is one question
  [
    /(?<=(?:cheaper|billiger|g[üu]nstiger|taniej|ta[ńn]sz\p{L}+|m[áa]s barat\p{L}+)[^.?!:,]{0,60})[:,](?=[^.?!]* (?:or|oder|czy|o) )/giu,
    '',
  ],
]
