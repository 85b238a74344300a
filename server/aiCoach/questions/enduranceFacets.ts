/** What riders ask about an endurance race of their team: whose turn it is, and its stops, fuel, tires, pace and plans. */

import { anyOf, asksHowTo } from './askingHow'

/** Words that may stand anywhere in a question. */
const withAll = (...ways: RegExp[]) => ({
  test: (text: string) => ways.every((way) => way.test(text)),
})

/**
 * The patterns here and below are spelled without accents or umlauts ("ktorej", "nachste"), so the
 * text has to arrive folded the same way. This one takes any question of time, and only together
 * with `goingOut` does it ask for a turn.
 */
const when = anyOf([
  'when|whens|what time|how long (till?|until|before)',
  'wann|um wie ?viel uhr|wie ?viel uhr|wie ?lang\\w* (\\w+ ){0,2}bis',
  'kiedy|o ktorej|na ktora|za ile|ile (\\w+ ){0,2}do',
  '(a )?(que|q|k) hora|cuando|cuanto (\\w+ ){0,2}para',
])
const goingOut = anyOf([
  '(am|do|will|must|should|are|is|does) (i|\\w+)( have to| need to| got to| gotta| supposed to)? (be )?(back )?(on|up|out|riding|ride|rolling|jump|get|go|going|start|starting|swap|swapping|due|next)|my (\\w+ )?(turn|stint|go|shift|slot|run)s?',
  '(bin|fahr|fahre|komm|komme|steig|steige|sitz|sitze|muss|darf|soll|geh|gehe) (ich|i)|ist \\w+ (dran|an der reihe)|mein\\w* (\\w+ )?(stints?|turns?|einsatz|wechsel|schicht|ablosung)',
  'jade|pojade|wsiadam|wyjezdzam|siadam|wskakuje|wchodze|ruszam|zaczynam|startuje|mam (\\w+ )?(jechac|wsiasc|jazde)|moj\\w* (\\w+ )?(zmian\\w+|stint\\w*|kolej\\w*|jazd\\w*|wyjazd\\w*)',
  'salgo|entro|vuelvo a (salir|entrar|subir\\w*|correr|rodar)|(me|te|le|nos) toca|me (subo|monto|meto)|corro|ruedo|arranco|mi (\\w+ )?(relevo|turno|stint|tanda|salida)',
  // somebody else of the team
  'fahrt \\w+|(wy)?jedzie|wyjezdza|wsiada|(corre|sale|entra|rueda|le toca|se sube|se monta|vuelve a (subir\\w*|salir|entrar|correr|rodar))',
])
/** Beside the riding, a race day has a journey and a price. */
const besideRiding = anyOf([
  'leave|arrive|be (there|at|in)|set off|pay|book\\w*|pack|sleep|eat|drive|last|get (there|to)|sign\\w*|did i',
  'losfahren|abfahr\\w*|ankomm\\w*|da sein|dort sein|zahl\\w*|buch\\w*|pack\\w*|anmeld\\w*|zuletzt|los muss|hin',
  'wyjazd|wyjechac|byc na|zaplac\\w*|spakow\\w*|zapis\\w*|ostatni\\w*|dojech\\w*',
  'llegar|estar|pag\\w+|reserv\\w+|salimos|camioneta|furgo\\w*|ultim[oa]|apunt\\w+',
])

/**
 * "How often do we refuel?" also fits `fuel`, because `howMany` knows "how often". So this pattern
 * stands under `not` for `fuel`, while `stops` accepts it beside a fuel word: the answer is a
 * number of stops, and no litres.
 */
const howOften = anyOf([
  'how (often|many times)',
  'wie oft',
  'ile razy|jak czesto',
  'cuantas veces|cada cuanto',
])
/**
 * Lengths belong here as well as numbers, as `pause` and `stops` are asked for either way: "how
 * long is my break?", "how many stops?". In "what s the" a space stands where the apostrophe was.
 */
const howMany = anyOf([
  'how (many|much|often|long)|number of|what s the|whats the|total|sum',
  'wie ?(viele?[nrs]?|oft|lang|lange)|anzahl|gesamt\\w*|insgesamt',
  'ile|ilu|jak (czesto|dlugo)|liczb\\w+|lacznie',
  'cuant[oa]s?|numero de|total|cada cuanto',
])
const laps = anyOf([
  'laps?|kms?|kilomet\\w+|miles',
  'runden?|kilometer',
  'okraz\\w+|kolek|kolka|kolko|kilometrow',
  'vueltas?|kilometros',
])
/**
 * Fuel words outweigh laps. "How many laps does the fuel last?" fits `stintLaps` by "laps" and
 * "how many", but this pattern is its `not`, and `fuel` takes the question by the same "how many".
 */
const fuel = anyOf([
  '(re)?fuel\\w*|petrol|gas|gasoline|lit(re|er)s?|juice',
  'sprit|benzin|liter|kraftstoff|getankt|nachgetankt|tanken',
  'paliw\\w+|benzyn\\w*|wach[aey]|litrow|litry|zatankow\\w+|tankow\\w+',
  'gasolina|gasofa|nafta|combustible|bencina|litros|repost\\w+',
])
/**
 * Lets `fuel` be asked for without a number, as in "how's the fuel?". The English way is met by a
 * bare "how", so it means little without the fuel word beside it.
 */
const howIsIt = anyOf([
  'hows?( s| is)?',
  'wie (sieht|steht)',
  'jak (\\w+ )?(stoimy|wyglada|jest)',
  'como (va|vamos|esta|andamos)',
])
const tires = anyOf([
  't[iy]res?|rubber|slicks?',
  'reifen|\\w+reifen|gummis?|reifensatze?|schlappen',
  'opon\\w*|gum(y|e)?|laczk\\w+|kapc\\w+',
  'gomas?|neumaticos?|llantas?|cubiertas?|ruedas?',
])
/**
 * "New" counts as a change, so "do we get new tires?" reaches `tireChanges` with no number asked
 * for.
 */
const changing = anyOf([
  'chang(e|es|ed|ing)|swap(ped)?|new',
  '(ge?)?wechsel(n|t)?|neue[rn]?',
  '(z|wy)mieni\\w+|now(e|a|ych)',
  'cambi\\w+|nuev[oa]s?',
])
/**
 * A bare "stop" is enough in English here, because the race is already named when the facets are
 * looked for. `inPits` has to recognise the race by the stop itself, and so wants "pit stop" or
 * "longest stop".
 */
const ofStops = anyOf([
  'pit ?stops?|stops?|stopping|in the (pits|box)',
  '(boxen|pit|tank)? ?stopps?|boxen ?stops?|in der (box|boxengasse)',
  'pit ?stop\\w*|posto(j\\w*|i)|w boksie|zjazd\\w* do boks\\w*|stoimy|stalismy',
  'paradas?|pit ?stops?|paramos|en (el )?box(es)?|entradas? a box(es)?',
])
/**
 * Very loose on purpose of its use: a question word, a form of "be" or "do", or an opening "and"
 * is enough, so that "and the pace?" still counts as a question. The meaning has to come from the
 * pattern it is paired with.
 */
const whichOne = anyOf([
  '^(and|so)|which|whats?|who|whos|compare|average|avg|vs|versus|longest|shortest|slowest|did|do|does|is|was|are|were',
  '^und|welche\\w*|was|wer|bin|vergleich\\w*|schnitt|durchschnitt\\w*|langste\\w*|kurzeste\\w*|langsamste\\w*|ist|war|fahrt|fuhr|hat',
  '^(a|i)|ktor\\w+|jak(i|a|ie|im)|kto|porowna\\w*|sredni\\w*|najdluzsz\\w+|najkrotsz\\w+|najwolniejsz\\w+|czy|mial\\w*',
  '^y|cual\\w*|que|q|quien\\w*|compara\\w*|media|promedio|mas (larga|corta|lenta|rapida)|es|va|fue|soy|voy|hice|hicimos',
])
/**
 * "Average" stands both here and in `whichOne`, so "average pace?" fulfils both halves of the
 * `pace` facet with no question word.
 */
const pace = anyOf([
  'fast(er|est)?|quick(er|est)?|slow(er|est)?|pace|gap|(lap ?)?times|lap ?time|best (laps?|times?)|(average|avg)( laps?)?',
  '(am )?(schneller?|schnellste\\w*|langsamer?|langsamste\\w*|flott\\w*)|tempo|pace|abstand|(runden)?zeiten|rundenzeit|beste\\w* (runden?|zeit)|bestzeit|durchschnitt\\w*|schnitt',
  'szybsz\\w+|szybciej|szybk\\w+|najszybsz\\w+|najszybciej|woln\\w+|najwoln\\w+|temp(o|a|em)|czasy|roznic\\w+|czas\\w* okraz\\w+|najlepsz\\w+ czas\\w*|sredni\\w*',
  'rapid[oa]s?|lent[oa]s?|ritmo|diferencia|mejor(es)? vueltas?|tiempos?|media|promedio',
])
/** Asks by itself: "fastest lap so far?" */
const quickestLap = anyOf([
  '(fastest|quickest|best) lap',
  '(schnellste|beste) runde',
  'najszybsz\\w+ okrazeni\\w+',
  'vuelta (mas )?rapida|mejor vuelta',
])
/**
 * One lettered plan is not enough: it takes a second letter after a joining or comparing word, as
 * in "plan a is better than plan b", or the plural, or "which plan".
 */
const ofPlans = anyOf([
  'plan [abc]\\b.*\\b(or|and|than|vs|versus|against)( plan)? [abc]|plans|which plan|(both|two) (plans|strategies)',
  'plan [abc]\\b.*\\b(oder|und|als|gegen)( plan)? [abc]|plane|welche[rnm]? plan',
  'plan\\w* [abc]\\b.*\\b(czy|i|niz|lub|a)( plan\\w*)? [abc]|plany|ktor\\w+ plan\\w*',
  'plan [abc]\\b.*\\b(o|y|que|q|contra)( el)?( plan)? [abc]|planes|(que|cual|q) (\\w+ )?plan',
])
/**
 * "After Tom" points to a rider, "after that" only to a moment. The lookaheads turn away such
 * pointing words, and `whoIs` has to match as well.
 */
const neighbour = anyOf([
  '(after|before) (?!that|this|it|the)\\w+|(takes?|taking) over|relie(f|ves?)|hand(ing)? (\\w+ )?over to|swap(s|ping)? with',
  '(nach|vor) (?!dem|der|diese\\w*|das)\\w+|lost (\\w+ ){1,3}ab|ubernimmt|ablos\\w+|ubergeb\\w*',
  '(po|przed\\w*) (?!tym|tej|wyscigu)\\w+|mnie (\\w+ )?(zmieni\\w*|zmienia)|przejmuje|oddaje',
  '(despues|detras|antes) (de|d|que) (?!(est\\w+|es[aeo]|l[ao]s?|el)\\b)\\w+|me (releva|sustituye|reemplaza)|le (paso|doy|dejo) la moto',
])
const whoIs = anyOf(['who|whos|whom', 'wer|wem|wen', 'kto|komu|kogo|kim', 'quien|quienes'])
const rightNow = anyOf([
  'now|at the moment|currently|out there',
  'jetzt|gerade|grad|momentan|aktuell',
  'teraz|aktualnie|wlasnie|obecnie|w tej chwili',
  'ahora|ahorita|en este momento|orita',
])

/** "Who has the next stint?", but not "who rides the next race?" */
const otherNext =
  '(?! (\\w+ )?(races?|endurance|events?|tasks?|jobs?|service|weekend|time|year|week|month|rennen|\\w+rennen|aufgabe|mal|jahr|woche|wochenende|wyscig\\w*|zawod\\w*|zadani\\w*|raz\\w*|rok\\w*|carrera|tarea|vez|ano|semana))'
/**
 * `otherNext` looks at what follows: in "who rides the next race?" it finds " race" and refuses,
 * while "who has the next stint?" and a closing "who is next" pass. With "after Tom" added,
 * `besideSomebody` speaks against this facet and `neighbour` fits instead. The Spanish ways ending
 * in `$` need a text without its closing question mark.
 */
const nextOnBike = anyOf([
  `(who|whos|whose) (\\w+ ){0,5}next${otherNext}`,
  `wer (\\w+ ){0,5}nachste[nrs]?${otherNext}`,
  `kto (\\w+ ){0,3}(nastepn|kolejn)\\w+${otherNext}|kto (\\w+ )?zaraz (\\w+ )?(jedzie|wsiada|wyjezdza)`,
  `quien (\\w+ ){0,5}(proxim[oa]|siguiente)${otherNext}|quien (sigue|va luego|va despues)$|a quien le toca( (ahora|luego|despues))?$`,
])
/** These name somebody who rides before or after. */
const besideSomebody = anyOf([
  'after|before',
  'nach|vor',
  'po|przed\\w*',
  '(despues|detras|antes) de',
])

const whichBike = anyOf([
  '(which|what) (bike|motorbike|motorcycle)',
  '(welche[sm]?|was fur ein\\w*) (motorrad|bike|moped|mopped|maschine)',
  '(ktory|jaki|ktorym|jakim) (motocykl\\w*|moto\\w*)|na czym (\\w+ )?(jade|jedziemy|pojade)',
  '(que|q|cual) moto',
])

/**
 * Covers both ends of the race: who rides last is asked for just like who rides first.
 */
const starting = anyOf([
  'first|last|opens?|starts?|begins?|kicks? off',
  'erste[rns]?|letzte[rns]?|zuerst|startet|beginnt|fangt|eroffnet',
  'pierwsz\\w+|ostatni\\w*|zaczyna|rozpoczyna|otwiera|startuje',
  'primer[oa]?|ultim[oa]|abre|empieza|arranca|comienza',
])
const whichStint = anyOf([
  'which stint',
  '(welche[rn]?|der wievielte) stint|als wievielte[rs]?',
  'ktor\\w+ (jest )?(moja |moj )?(zmiana|stint)',
  '(que|q|cual) (relevo|stint)',
])
/**
 * Up to five words may stand between "between" and "stints", so "how long between my two stints?"
 * counts as a pause without the word for one.
 */
const pause = anyOf([
  'break|rest|pause|time off|between (\\w+ ){0,5}stints?|off the bike',
  'pause|zwischen (\\w+ ){0,5}stints?|ausruhen',
  'przerw\\w+|miedzy (\\w+ ){0,5}(zmian\\w+|stint\\w*)|odpocz\\w+',
  'descans\\w+|pausa|entre (\\w+ ){0,5}(relevos?|stints?)',
])
const ofDouble = anyOf([
  'double stints?|(two|2) (stints )?in a row|back to back',
  'doppelstints?|doppelte[nr]? stints?|(zwei|2) (stints )?(hintereinander|am stuck)',
  'podwojn\\w+ (zmian\\w*|stint\\w*)|(dwie|dwa|2) (zmiany |stinty )?(pod rzad|z rzedu)',
  '(relevos?|stints?) dobles?|(dos|2) (relevos |stints )?seguidos',
])
const clashing = anyOf([
  'clash\\w*|overlap\\w*|conflict\\w*|same (day|time)',
  'uberschneid\\w*|kollidier\\w*|gleichzeitig|am (selben|gleichen) tag',
  'kolid\\w+|pokryw\\w+|tym samym (dniu|czasie)|tego samego dnia',
  'coincid\\w*|choca|(nos|me) pisan?|solap\\w+|mismo dia',
])
export const namesClash = (text: string) => clashing.test(text)

const eachRider = anyOf([
  '(each|every|per|by) rider',
  '(jede[rnms]?|pro|je) fahrer\\w*',
  'kazd\\w+ (zawodni\\w+|kierowc\\w+|z nas)|na zawodnika',
  '(cada|por) piloto|cada uno',
])
export const asksEachRider = (text: string) => eachRider.test(text)

/** A plan that may not be there yet. */
const anyPlan = anyOf([
  '(is there|have we( got)?|do we have) (\\w+ ){0,4}(stint|riding|race) plan',
  '(gibts?|steht|haben wir) (\\w+ ){0,9}(stint|fahrer|einsatz) ?plan',
  '(jest|mamy) (\\w+ ){0,3}plan (zmian|stint\\w*|jazdy)',
  '(hay|tenemos) (\\w+ ){0,2}plan de (relevos|stints|carrera)',
])
/**
 * "Are we on plan b?" asks for a strategy, and for no delay: the lookahead refuses "plan" when a
 * single letter a, b or c follows.
 */
const behindPlan = anyOf([
  '(behind|ahead of|on) (\\w+ )?(schedule|plan)(?! [abc]\\b)|running late',
  '(hinter|vor|im) (\\w+ )?(zeitplan|plan)(?! [abc]\\b)|verspatung|hinterher',
  'opoznieni\\w*|zgodnie z planem|(za|przed) planem',
  'retraso|respecto al plan|vamos (tarde|segun el plan)|adelantados',
])
/**
 * Asks for a moment, so it often fits `turn` as well; `lessExactThan` lets `firstChange` win
 * there, and over `start` and `length`.
 */
const untilChange = anyOf([
  'after how (many minutes|long)\\b.*\\b(change|swap)|(when|how long till?|how long until) (\\w+ ){0,3}first (change|swap)',
  'nach wie ?(viele?n?|lang\\w*) (\\w+ ){0,12}(\\w*wechsel\\w*|gewechselt)|wann (\\w+ ){0,3}ersten? (fahrer)?wechsel',
  'po (ilu minutach|jakim czasie|ilu) (\\w+ ){0,3}zmian\\w*|kiedy (\\w+ )?pierwsza zmiana',
  '(a|tras|despues de) (los )?cuantos minutos (\\w+ ){0,3}(cambi\\w+|relevo)|cuando (\\w+ ){0,3}primer (cambio|relevo)',
])
/** "When am I done for today?" */
const doneRiding = anyOf([
  '(when|what time) (\\w+ ){0,2}(am i|i m|do i|will i be) (\\w+ ){0,2}(done|free|finish\\w*|off)',
  '(wann|uhr|ab wann) (\\w+ )?(bin|hab|habe) (ich|i) (\\w+ ){0,3}(fertig|frei|feierabend|durch)',
  '(kiedy|o ktorej) (\\w+ ){0,3}(koncze|(mam|jestem|bede) (\\w+ ){0,2}(woln[eay]|po wszystkim|po jezdzie))',
  '(cuando|hora) (\\w+ ){0,2}(acabo|termino|estoy libre|quedo libre)',
])

/** "What would cancelling cost?" */
const ofMoney = anyOf([
  'costs?|money|refund\\w*|lose',
  'kostet?|kosten|geld|verlier\\w*',
  'kosztuje|koszt\\w*|pieni\\w+|strac\\w+',
  'cuesta|costaria|dinero|pierd\\w+',
])
/**
 * "Who has the steadiest lap times?" fits `pace` too, by "lap times" and "who". `exactOnly` then
 * keeps `evenness` and drops `pace`.
 */
const evenness = anyOf([
  'consistent|steady|steadiest|most even',
  'konstant\\w*|gleichmassig\\w*',
  'rowno|rown(y|a|iej)|najrowniej\\w*|regularn\\w+',
  'regular(es)?|constantes?',
])
/**
 * Joined with `saving`, "what does a double stint save?" becomes `swapTime`. It fits
 * `doubleStints` as well, which `exactOnly` drops in favour of the time gained.
 */
const sameRider = anyOf([
  'doubl\\w+|same rider|stays? on',
  'doppel\\w*|(selbe|gleiche)[rn]? fahrer|sitzen bleib\\w*',
  'podwojn\\w+|ten sam zawodnik|bez zmiany zawodnika',
  'dobl\\w+|mismo piloto',
])
const saving = anyOf([
  'sav(e|es|ing)|gain',
  'spar(en|t|st)|gewinn\\w*',
  'oszczedz\\w+|zysk\\w+',
  'ahorr\\w+|gan(amos|a)',
])
/** Who counts the litres of a stop doesn't ask how long it takes. */
const atStop = anyOf([
  '(next|each|every|per) (pit )?stop',
  '(nachste[nr]?|jede[mn]|pro) (boxen|tank)?stopp?',
  '(nastepnym|kazdym|kolejnym) posto\\w*|na postoj',
  '(proxima|cada) parada',
])

/**
 * German splits its verbs, so up to three words may stand inside: "findet das rennen statt" has
 * two.
 */
const ofDoubt = anyOf([
  'cancel\\w*|called off|still on|happening|take place',
  'abgesagt|findet (\\w+ ){0,3}statt|fallt (\\w+ ){0,3}aus',
  'odwolan\\w+|odbedzie|odbywa',
  'cancel\\w+|suspend\\w+|sigue en pie|se corre',
])

/**
 * `enduranceWays` is a Record over these names, so a new one doesn't compile until it has its
 * entry there. `lessExactThan` is keyed by plain strings, and a misspelled name there goes
 * unnoticed by the compiler.
 */
export type EnduranceFacet =
  | 'turn'
  | 'nextStint'
  | 'neighbour'
  | 'onBike'
  | 'starter'
  | 'pause'
  | 'doubleStints'
  | 'clash'
  | 'delay'
  | 'firstChange'
  | 'doneRiding'
  | 'evenness'
  | 'swapTime'
  | 'takesPlace'
  | 'stintLaps'
  | 'fuel'
  | 'stops'
  | 'tireChanges'
  | 'pace'
  | 'plans'
  | 'bike'

/** Each can only be about an endurance race, once that one is named. */
export const enduranceWays: Record<EnduranceFacet, { asked: Pick<RegExp, 'test'>; not?: RegExp }> =
  {
    turn: { asked: withAll(when, goingOut), not: besideRiding },
    nextStint: { asked: nextOnBike, not: besideSomebody },
    neighbour: { asked: withAll(whoIs, neighbour) },
    onBike: { asked: withAll(whoIs, rightNow) },
    starter: {
      asked: {
        // "Who starts after Tom?" has a word for starting, but names a neighbour, so the second
        // way refuses it. Asking "which stint" needs no "who" and is accepted first, whatever else
        // is said.
        test: (text) =>
          whichStint.test(text) ||
          (whoIs.test(text) && starting.test(text) && !neighbour.test(text)),
      },
    },
    pause: { asked: withAll(howMany, pause) },
    takesPlace: { asked: ofDoubt, not: ofMoney },
    doubleStints: { asked: ofDouble },
    clash: { asked: clashing },
    delay: { asked: behindPlan },
    firstChange: { asked: untilChange },
    doneRiding: { asked: doneRiding },
    evenness: { asked: withAll(whoIs, evenness) },
    swapTime: { asked: withAll(sameRider, saving) },
    stintLaps: {
      asked: {
        // "Laps per rider" asks for a number without saying so. "Fastest lap per rider" must not
        // land here: `pace` matches "fastest", nothing says "how many", and the question goes to
        // the `pace` facet.
        test: (text) =>
          laps.test(text) && (howMany.test(text) || (asksEachRider(text) && !pace.test(text))),
      },
      not: fuel,
    },
    fuel: {
      asked: { test: (text) => fuel.test(text) && (howMany.test(text) || howIsIt.test(text)) },
      not: howOften,
    },
    stops: {
      asked: {
        // "How many litres at the next stop?" has a stop and a number, but `fuel` and `atStop`
        // both match, so the first way fails. The second way needs no word for a stop: "how often
        // do we refuel?" is enough.
        test: (text) =>
          (ofStops.test(text) &&
            !(fuel.test(text) && atStop.test(text)) &&
            (howMany.test(text) || whichOne.test(text))) ||
          (howOften.test(text) && fuel.test(text)),
      },
    },
    tireChanges: {
      asked: { test: (text) => tires.test(text) && (howMany.test(text) || changing.test(text)) },
    },
    pace: {
      asked: {
        // `quickestLap` stands in for a missing question word. Whatever `asksHowTo` recognises is
        // left out, even where words of pace occur in it.
        test: (text: string) =>
          pace.test(text) && (whichOne.test(text) || quickestLap.test(text)) && !asksHowTo(text),
      },
    },
    plans: {
      asked: {
        // A choice between a and b, or the question whether there is a plan, stands by itself;
        // other talk of plans needs `whichOne`. `asksEitherPlan` is a const defined further down,
        // so this `test` can only run once the module has loaded.
        test: (text) =>
          asksEitherPlan(text) || anyPlan.test(text) || (whichOne.test(text) && ofPlans.test(text)),
      },
    },
    bike: { asked: whichBike },
  }

/** Where one of these is asked for, the less exact ones aren't. */
const lessExactThan: Partial<Record<string, string[]>> = {
  turn: ['start', 'stints'],
  nextStint: [
    'turn',
    'neighbour',
    'onBike',
    'starter',
    'stintLaps',
    'order',
    'orderInRace',
    'riders',
    'start',
    'now',
    'stints',
  ],
  neighbour: ['order', 'orderInRace', 'riders'],
  starter: ['order', 'orderInRace', 'riders', 'turn'],
  pause: ['turn', 'stops', 'length', 'stints'],
  takesPlace: ['start'],
  delay: ['now', 'result', 'aim'],
  evenness: ['pace'],
  swapTime: ['stops', 'doubleStints', 'stints'],
  firstChange: ['length', 'turn', 'start'],
  doneRiding: ['turn', 'end', 'start'],
  onBike: ['now'],
  stintLaps: ['length', 'result'],
  plans: ['stintLaps', 'stops', 'tireChanges', 'pace', 'fuel'],
  stops: ['length', 'pace'],
  fuel: ['pace'],
  tireChanges: ['pace'],
  doubleStints: ['stints', 'order'],
}

/**
 * Each facet is checked against the whole list, including those that are dropped themselves: of
 * `plans`, `stops` and `length` only `plans` stays, since `plans` drops `stops` and `stops` still
 * drops `length`. Two facets must therefore never name each other in `lessExactThan`, or both
 * would vanish. Facets without an entry drop nothing, and the order is kept.
 */
export const exactOnly = <Facet extends string>(facets: Facet[]) =>
  facets.filter((facet) => !facets.some((one) => lessExactThan[one]?.includes(facet)))

/**
 * "Endurance training" is exercise and names no race, so the words right after "endurance" are
 * looked at.
 */
const ofEndurance = anyOf([
  'endurance(?! (training|exercises?|sports?))',
  'langstrecke\\w*|ausdauerrennen|stundenrennen',
  'dlugodystans\\w*|dlugim dystansie',
  '(carreras?|prueba) de resistencia',
])
/** These words name no race, but only one of these has them. */
export const namesEndurance = (text: string) => ofEndurance.test(text)

/**
 * In Polish the word for a change counts only with a word such as "my", "next" or "last" before
 * it, as it is too common alone.
 */
const stint = anyOf([
  'stint\\w*|stincie|relevos?',
  // the same word stands for changed tires and settings
  '(moj\\w*|jedn\\w*|kolejn\\w*|nastepn\\w*|pierwsz\\w*|drug\\w*|ostatni\\w*|godzinn\\w*) zmian\\w*(?! (\\w+ )?(opon\\w*|olej\\w*|ustaw\\w*|klock\\w*|bieg\\w*))',
])
export const namesStint = (text: string) => stint.test(text)

const inPits = anyOf([
  'pit ?stops?|(next|longest|slowest|quickest|shortest) stop',
  'boxen ?stopps?|pit ?stopps?|(nachste|langste|langsamste|schnellste|kurzeste)[rn]? stopp?',
  'pit ?stop\\w*|posto(j\\w*|i)',
  '(paradas?|paramos) en (el )?box(es)?|en (la|las|cada) (\\w+ )?paradas?|paradas? mas (lenta|larga|rapida|corta)|pit ?stops?|paradas (hicimos|hacemos|hay|tuvimos|tenemos|tocan)',
])
/**
 * "Plan" is said once and the letters follow within eight words: "which plan is it for brno a or
 * b" has four between. Commas must be gone by then, as only spaces may part the words.
 */
const eitherPlan = anyOf([
  'plans? (\\w+ ){0,8}a or b',
  'plan (\\w+ ){0,8}a oder b',
  'plan\\w* (\\w+ ){0,8}a czy b',
  'plan (\\w+ ){0,8}(el )?a o (el )?b',
])
/** "Which plan is it for Brno, A or B?" */
export const namesPlan = (text: string) => /\bplan\w{0,2} [abc]\b/.test(text)

/**
 * The second pattern takes what `eitherPlan` can't, where "plan" is said twice: "is plan a better
 * than plan b". It knows lower case only, so the text has to be lowered before.
 */
export const asksEitherPlan = (text: string) =>
  eitherPlan.test(text) || /\bplan [ab]\b.*\bplan [ab]\b/.test(text)

/** Nor have other rides stops like these. */
export const namesPitStop = (text: string) => inPits.test(text)
