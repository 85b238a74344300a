/** The words with which riders describe how a motorcycle handles. */

import type { Texts } from '../../lib/language'
import { vocabulary } from '../../lib/vocabulary'
import { knows } from '../questions/topics'

/**
 * Each sign lists, per language, comma-separated words and phrases, in lower case and without
 * accents; an apostrophe becomes a space, as in "won t", often beside the joined form "wont". A
 * trailing asterisk marks a stem, as in "hamuj*". The same phrase may stand under several signs:
 * "too soft" counts as both `soft` and `tooSoft`, and "bremse" as both `entry` and `brakeLever`.
 * So a sign alone is not yet a complaint: `symptomOf` in the handling code looks for the
 * combinations that a symptom asks for. A broad word added here therefore reaches every
 * combination that uses its sign.
 */
const signs = {
  front: {
    en: 'front*',
    pl: 'przod, przodu, przodem, przodowi, przedni*, przodek, przodzie',
    de: 'vorderrad, front, vorne, vorderreifen',
    es: 'delante, delanter*, alante, adelante',
  },
  rear: {
    en: 'rear, rears, back, back end, back wheel, tail, arse end, ass end, arse',
    pl: 'tyl, tylu, tylem, tylne, tylna, tylnego, dupa, dupie, zadek, zadku',
    de: 'hinterrad, heck, hinten, hinterreifen',
    es: 'detras, traser*, atras, cola, culo, zaga',
  },
  fork: {
    en: 'fork, forks',
    pl: 'widelec, widelca, widelcem, lagi, lag, lagami',
    de: 'gabel, gabeln',
    es: 'horquilla, horquillas',
  },
  shock: {
    en: 'shock, rear shock, shocks',
    pl: 'amortyzator, amortyzatora',
    de: 'federbein, federbeine, dampfer',
    es: 'amortiguador, amortiguadores',
  },
  /** All of it, where no end is named. */
  whole: {
    en: 'bike, motorcycle, suspension',
    pl: 'motocykl, moto, maszyna, zawieszenie',
    de: 'motorrad, bike, moped, mopped, maschine, kiste, karre, fuhre, radl, toff, fahrwerk',
    es: 'moto, maquina, suspension, suspensiones',
  },
  /** Where the rider brakes or has just braked. */
  entry: {
    en: 'brake, brakes, braking, on the way in, on entry, corner entry, downshift*, shifting down',
    pl: 'hamow*, hamuj*, hamulc*, hamulec, dohamow*, na wejsciu, redukcj*, hebla, heblu, hebel',
    de: 'bremse, bremsen, brems, bremst, anbremsen, reinbremsen, kurveneingang, runterschalten, bremsn, anbremsn, reinbrems',
    es: 'frenar, frenando, freno, frena, frenada, frenadas, a la entrada, al entrar, reducir, reduciendo, en la frenada',
  },
  /** Where the fork comes back up. */
  release: {
    en: 'let go of the brake*, let the brake* go, let off the brake*, letting go of the brake*, letting off the brake*, off the brake, off the brakes, release the brake*, releasing the brake*, release the front brake, brake release, releasing',
    pl: 'puszczam hamulec, puszcze hamulec, puszczeniu hamulca, puszczaniu hamulca, puszczam hamulce, odpuszczam hamulec, odpuszcze hamulec, odpuszczeniu hamulca, odpuszczaniu hamulca, zwalniam hamulec, puszczam klamke, po puszczeniu hamulca',
    de: 'bremse lose, bremse los, bremse loslasse, bremse loslass, losen der bremse, bremse aufmache, von der bremse, bremse losen, bremse losgelassen, bremse auslasse, bremslosen',
    es: 'soltar freno, soltar el freno, soltar los frenos, soltar frenos, suelto el freno, suelto freno, suelto los frenos, soltando el freno, soltando freno, dejo el freno, dejar el freno, quitar el freno, quito el freno',
  },
  gas: {
    en: 'gas, throttle, accelerat*, exit, on the way out, out of the corner, under power, on the power, on power, driving out, open it up, wind it on',
    pl: 'gaz*, przyspiesz*, na wyjsciu, wyjscie, wyjscia, jak odkrecam, gdy odkrecam, kiedy odkrecam, odkrecam manetke, przy odkrecaniu, odwijam',
    de: 'gas, gasgeben, beschleunig*, rausbeschleunig*, herausbeschleunig*, kurvenausgang, ausgang, gasanlegen, beschleunigen, am kabel, am hahn, hahn',
    es: 'gas, acelerar, acelerando, acelero, aceleracion, salida, al salir, saliendo',
  },
  bottom: {
    en: 'bottom out, bottoms out, bottoming, bottomed, bottoms, uses all its travel, uses all the travel, full travel, hits the stops, bump stop, bump stops, out of travel, out of front travel, out of rear travel, out of fork travel, slams to the bottom, hitting the stops',
    pl: 'dobija, dobijaja, dobijal*, do konca skoku, caly skok, wykorzystuje caly skok',
    de: 'schlagt durch, durchschlag*, durchgeschlagen, schlagt an, auf block, ganzen federweg, vollen federweg',
    es: 'hace tope, hacen tope, llega al tope, toca fondo, hace topes, todo el recorrido, llega a tope, a tope la horquilla',
  },
  /** Bars do it from side to side, a fork right through: "schlägt beim Bremsen durch". */
  strikes: {
    en: 'slap, slaps, flap, jerk, jerks',
    pl: 'lata, wali, bije',
    de: 'schlagt, schlogt, zuckt',
    es: 'golpea, da golpes',
  },
  through: {
    en: '',
    pl: '',
    de: 'durch',
    es: '',
  },
  harsh: {
    en: 'harsh, too stiff, too hard, too firm, rock hard',
    pl: 'za twardo, za twarde, za twardy, za twarda, zbyt tward*, za sztywn*, zbyt sztywn*, jak deska',
    de: 'zu hart, zu straff, zu steif, bockhart, bretthart, bockig',
    es: 'muy dura, muy duro, demasiado dur*, muy rigid*, muy seca de suspension, como una piedra, como un tablon, dura como',
  },
  /** Bumps throw the rider off the seat. */
  kicks: {
    en: 'kicks me out, kicking me out, kicks me off, throws me out, bumps kick',
    pl: 'wybija mnie, wyrzuca mnie z siodla, podbija mnie',
    de: 'aus dem sattel, ausm sattel',
    es: 'me saca del asiento, me escupe, me despega del asiento',
  },
  /** It is too hard for the bumps. */
  jolts: {
    en: 'harsh over, harsh on, so harsh, every bump, bucks like, bucks over, beating me up, bucking like, bucking over',
    pl: 'odbija mnie, kazda dziure, kopie mnie',
    de: 'jede welle, jeder welle, jede bodenwelle, bockt wie, bockt uber',
    es: 'todos los baches, cada bache, copia el piso, copia el asfalto',
  },
  soft: {
    en: 'wallow*, too soft, bouncy, bounces, bouncing',
    pl: 'buja, bujaj*, faluje, za miekk*, zbyt miekk*, plywa',
    de: 'schaukelt*, schaukeln*, schaukelig*, geschaukelt, aufschaukel*, schwammig im heck, zu weich, nachschwing*, nachwippt, wippt',
    es: 'balancea*, demasiado bland*, muy bland*, rebota, rebotando',
  },
  tooSoft: {
    en: 'too soft',
    pl: 'za miekk*, zbyt miekk*',
    de: 'zu weich',
    es: 'demasiado bland*, muy bland*',
  },
  /** Not "pump", which arms do, too. */
  pumps: {
    en: 'pumps, pumping',
    pl: 'pompuje',
    de: 'pumpt, pumpts, pumperts, pumpen',
    es: 'bombea, bombeando',
  },
  wallow: {
    en: 'wallow*, too bouncy, bit bouncy, it bounces, bounces over, bouncing over, waterbed, pogo, pogoes, rocking horse, feels like a boat',
    pl: 'buja, bujaj*, faluje, jak ponton, jak lodka, kolysze, bujanie',
    de: 'schaukelt*, schaukeln*, schaukelig*, geschaukelt, aufschaukel*, nachschwing*, wie ein schiff, wie ne ente, schwingt, wie ein gummiboot',
    es: 'balancea*, rebota en, rebota mucho, rebota sobre, va como un flan, mueve como un flan, menea como un flan, va como un barco',
  },
  floats: {
    en: 'floating, floats',
    pl: 'plywa',
    de: 'schwimmt, schwimmen, schwimmts, schwimmt se',
    es: 'flota, flotando',
  },
  heavy: {
    en: 'won t turn, wont turn, doesn t turn, doesnt turn, slow to turn, slow steering, heavy steering, hard to turn, reluctant to turn, turns in slowly, lazy turning, steering is heavy, steering is lazy, does not want to turn, dont want to turn, don t want to turn, never wanted to turn, heavy to turn, heavy to flip',
    pl: 'ciezko skreca, nie chce skrecac, nie skreca, ciezko sie sklada, leniwie skreca, ospale, nie chce wejsc w zakret, nie chce wchodzic w zakret, nie chce sie skladac, nie chce sie zlozyc, nie chce sie polozyc, ciezko sie kladzie, zle sie sklada',
    de: 'lenkt schwer ein, lenkt nicht ein, will nicht einlenken, unhandlich, trage beim einlenken, lenkt trage ein, nicht in die kurve, ned in de kurvn, net in die kurve, ned in die kurve, nid i d kurve, nicht ums eck, ned ums eck, nicht um die kurve, ned um die kurvn, nicht um die ecke, lenkt so schwer ein, lenkt so trage ein, lenkt zu langsam ein, nicht einlenken, ned eilenken, nod iilanke, nicht rein in',
    es: 'no gira, cuesta girar, le cuesta girar, no entra en curva, cuesta meterla en curva, pesada de direccion, no quiere girar, no me quiere girar, no quiere entrar, no me quiere entrar, cuesta entrar, no me gira, no quiere doblar, cuesta meterla, cuesta que gire, cuesta que entre, direccion pesada',
  },
  /** To bring it from one side to the other. */
  flick: {
    en: 'change direction, changing direction, direction changes, change of direction, side to side, tip in, flick, to turn, turn in, turns in, flip, left to right, chicane, steers, steering',
    pl: 'skrec*, skret*, przerzuc*, przeklada*, zmiana kierunku, zmiany kierunku, zmianie kierunku, przekladaniu, szykanie, kierunek, sklada sie, skladac',
    de: 'umlegen, umzulegen, einlenken, richtungswechsel*, wechselkurve*, umlegt, schikane, wechselkurven, lenkt',
    es: 'cambiar de lado, cambiar de direccion, cambio de direccion, cambios de direccion, tumbar, tumbarla, cambiarla de lado, cambios rapidos, chicane, chicana, enlazadas, de lado a lado',
  },
  sluggish: {
    en: 'heavy, lazy, sluggish, reluctant, hard work, hard to, slow to, doesn t want, doesnt want, does not want, won t, wont, refuses, like a bus, like a barge, a pig to, fight it, fight me, dont want, don t want',
    pl: 'ciezko, opornie, leniwie, nie chce, trudno, ciezka, ciezkie, ociezaly, toporny, jak szafa, jak taczka, za wolno',
    de: 'trage, trag, schwer, zah, unwillig, will nicht, mag nicht, will ned, mog ned, zwingen, storrisch, wie ein lkw, wie n schrank, wie ein kuhlschrank',
    es: 'cuesta, pesada, perezosa, no quiere, lenta, pesadisima, pesa, dura',
  },
  slide: {
    en: 'slid*, wash*, lose, loses, losing, lost, clos*, steps out, stepping out, let go, lets go, no grip, little grip, lack of grip, lacks grip, no traction',
    pl: 'uciek*, slizga*, uslizg*, ujezdza, brak przyczepnosci, nie ma przyczepnosci, bez przyczepnosci, zamyka mi sie, zamyka sie, odjezdza, slizga, gubi przyczepnosc, zero przyczepnosci, gubi trakcje',
    de: 'rutsch*, geht weg, schmiert, schmierts, schmieren, bricht aus, kommt rum, kein grip, keinen grip, kaum grip, keine traktion, wegrutscht, rutscht',
    es: 'desliz*, se cierra, se va, resbal*, se me va, se me cierra, sin agarre, poco agarre, no tengo agarre, no hay agarre, no agarra, sin traccion, no tracciona, pierdo el, pierdo la, perdi la, perdi el, pierde agarre, pierde traccion, pierdo traccion',
  },
  /** The rear comes round. */
  swing: {
    en: 'comes round, coming round, comes around, coming around, swings, swinging, snakes, snaking, fishtail*, goes left, gets loose',
    pl: 'zarzuca, zamiata, ucieka na bok',
    de: 'kommt rum, immer rum, kommt quer, steht quer',
    es: 'se cruza, se me cruza, culea, latigazos',
  },
  /** It moves about without sliding. */
  squirms: {
    en: 'dances, dancing, wriggles, wriggling, wags, wagging, waggles, squirms, squirming, moves about, moves around, moving about, moving around, all over the place',
    pl: 'lata na boki, tanczy, tancuje, tanczyl, rusza sie na boki, plywa mi tyl, wierci sie, wije sie',
    de: 'schwanzelt, schlangelt, tanzelt, tanzt, wedelt, bewegt sich, wandert, windet sich, wackelt hinten, hinten wackelt, heck wackelt',
    es: 'bailotea, se mueve, se me mueve, me mueve, se menea, se me menea, se retuerce, me baila, baila de, baila la, baila atras, baila mas, va bailando, a bailar',
  },
  /** So do other riders. */
  overtakes: {
    en: 'overtake me, overtakes me, overtaking me, pass me',
    pl: 'wyprzedza, wyprzedzic',
    de: 'uberholt, uberholen',
    es: 'adelanta, adelantarme',
  },
  tuck: {
    en: 'tuck, tucks, tucked, tucking',
    pl: 'sklada sie przod',
    de: 'klapp*',
    es: 'cierre de direccion, cierra la direccion, cierra de direccion, cierra la delantera, dobla hacia dentro, mete hacia dentro, se pliega',
  },
  chatter: {
    en: 'chatter*, judder*',
    pl: 'drga*, wibr*',
    de: 'stuckern, stuckert, rattern, rattert, chattering',
    es: 'vibra*, traquete*, chattering',
  },
  /** It is unstable as a whole, which no setting cures before the cause is found. */
  weaves: {
    en: 'weaves, weaving, wobble, wobbles, wobbly, wobbled, shakes, shaking, shake, oscillates, flap, flaps, flapping, wag, shimmies, headshake*, wanders',
    pl: 'shimmy, wezykuje, myszkuje, telepie, trzesie, trzepie, macha',
    de: 'pendelt, pendeln, flattert, flattern, wackelt, wackeln, schuttelt, eiert, lenkerflattern, lenker schlagt',
    es: 'shimmy, cabecea, cabezazos, menea, meneo, meneos, tiembla, temblando, sacude, flanea, oscila, oscilacion, serpentea, latigazos',
  },
  hops: {
    en: 'hop, hops, hopping, skips, skipping, patters, pattering, kicking up, kicks up, jump, jumps, jumping, hoppin',
    pl: 'podskakuje, skacze, podbija, odskakuje, odbija',
    de: 'stempelt, stempeln, hupft, hoppelt, trampelt, rubbelt, springt, hopst',
    es: 'salta, brinca, da botes, rebota, bota, botando, saltos, saltitos, me bota, rebotes',
  },
  /** A wheel leaves the ground. */
  lifts: {
    en: 'lifts, lifting, wheel comes up, wheel coming up, wheel keeps coming up, end comes up, goes light, go light, gets light, off the ground, in the air',
    pl: 'odrywa sie, odrywa, unosi sie, podnosi sie',
    de: 'hebt ab, hebt beim, abhebt, geht hoch, wird leicht',
    es: 'se levanta, se me levanta, levanta la rueda',
  },
  /** More than a wheel may rise: only with its end and when it does. */
  rises: {
    en: 'coming up, comes up, in the air, kicks up',
    pl: 'idzie w gore, w powietrzu, w gore',
    de: 'kommt hoch, steigt, hoch, hebt',
    es: 'sube, se despega, despega, se levanta',
  },
  light: {
    en: 'light, lifts',
    pl: 'lekki, lekka, leciutka',
    de: 'leicht',
    es: 'ligera, flota, flotando',
  },
  bars: {
    en: 'bars, handlebars, steering',
    pl: 'kierownica, kiera',
    de: 'lenker',
    es: 'manillar, manubrio, direccion',
  },
  wheelie: {
    en: 'it wheelies, she wheelies, bike wheelies, wheelies everywhere, wheelies out, keeps wheelieing, keeps wheelying, bars go light, wheelies too much, stop it wheelying, from wheelying, stop wheelying',
    pl: 'idzie na kolo, staje na kolo, idzie na gume, gumuje',
    de: 'vorderrad steigt, front steigt, steigt das vorderrad, steigt vorne, wheelt, wheelie neigung',
    es: 'hace caballitos, hace caballito, se va de caballito, hace wheelie',
  },
  standsUp: {
    en: 'stands up, stand up, standing up, sits up, picks up, picks itself up, stands itself up, stand itself up',
    pl: 'prostuje sie, prostuje, podnosi sie, staje deba',
    de: 'stellt sich, stellts sich, aufstellmoment, aufstellt, richtet sich, richt sich',
    es: 'se levanta, se me levanta, se endereza, se pone derecha, se levanta sola, levantarse',
  },
  /** It leans further than the rider wants. */
  fallsIn: {
    en: 'falls into the corner, falls into corners, falls into the turn, falls into turns, flops into, drops into the corner, too quick to turn, turns in too quick*',
    pl: 'wpada w zakret, wali sie w zakret',
    de: 'kippt in die kurve, kippt zu schnell, fallt in die kurve, kippelig',
    es: 'se cae hacia dentro, cae hacia dentro, se cae en la curva, se tira a la curva',
  },
  /** With where it drops to: brake discs and riders fall, too. */
  drops: {
    en: 'fall, falls, drops, flops, tips',
    pl: 'wpada, wali sie',
    de: 'fallt, kippt',
    es: 'cae, se cae, se me cae',
  },
  intoTurn: {
    en: 'into the corner, into corners, into slow corners, into the turn, into turns',
    pl: 'w zakret, do srodka',
    de: 'in die kurve, in die kurven, in die ecke, in die ecken, in die langsamen, mir rein, so komisch rein',
    es: 'en la curva, a la curva, hacia adentro, pa dentro, hacia dentro, de golpe',
  },
  nervous: {
    en: 'nervous, unstable, unsettled, twitchy, skittish, squirm*',
    pl: 'nerwow*, niestabiln*, niespokojn*',
    de: 'nervos, instabil, zappelig, hibbelig',
    es: 'nerviosa, nervioso, inestable, inquieta',
  },
  twitchy: {
    en: 'feels nervous, feels unstable, feels unsettled, feels twitchy, twitchy, skittish',
    pl: '',
    de: 'zappelig',
    es: '',
  },
  /** The rider himself, who may be nervous, too. */
  self: {
    en: 'i m, i am, i was, i feel, i get, im a bit, im so, im really, im nervous',
    pl: 'jestem, denerwuje sie',
    de: 'bin, ich werde',
    es: 'estoy, ando, me pongo',
  },
  dive: {
    en: 'dive, dives, diving',
    pl: 'nurkuj*, nurkowan*, przod leci w dol, przod idzie w dol',
    de: 'taucht, eintauch*, tauchen',
    es: 'hunde, se hunde, hundimiento',
  },
  /** With the throttle only: squats are an exercise, too. */
  squat: {
    en: 'squat, squats, squatting, sits down, sags',
    pl: 'siada, przysiada',
    de: 'in die knie, sackt, sackt ab, sinkt ein',
    es: 'se sienta, se me sienta, se agacha',
  },
  sitsBack: {
    en: 'rear squats, rear end squats, back end squats, rear sits down, sits down at the back, sits down at the rear',
    pl: 'tyl siada, tyl mi siada, tyl przysiada, siada z tylu',
    de: 'hinten in die knie, heck in die knie, heck sackt, heck sinkt, sackt hinten, sinkt hinten',
    es: 'se sienta de atras, se sienta atras, se sienta mucho de atras, se sienta mucho atras, se hunde de atras',
  },
  packs: {
    en: 'packs down, packing down, stays down, doesn t come back up, rebounds too slow*, comes back too slow*',
    pl: 'nie wraca, za wolno wraca, wraca za wolno',
    de: 'federt nicht aus, federt zu langsam aus, kommt nicht mehr raus, bleibt unten',
    es: 'no se recupera, se queda abajo, vuelve muy lent*, vuelve muy despacio',
  },
  springsBack: {
    en: 'springs back, rebounds too fast, rebounds too quick*, comes back too fast, comes back too quick*, tops out',
    pl: 'za szybko wraca, wraca za szybko',
    de: 'federt zu schnell aus, schnellt hoch, schnalzt',
    es: 'vuelve muy rapid*, se extiende muy rapid*',
  },
  wide: {
    en: 'runs wide, run wide, running wide, ran wide, goes wide, going wide, pushes wide, drifts wide, wide out, wide in, wide on, wide at, understeer*, pushes, pushing, carried wide, carries me wide, pushed wide, pushes me wide, end up wide, ending up wide, hold a line, hold its line, hold the line, drifts to the outside, drifting to the outside, drifts out, push wide, wants to go wide, finish the corner, wants to go straight, runs out to the kerb, moto goes long, goes large',
    pl: 'szeroko, podsterown*, wynosi, wywozi mnie, nie trzyma linii, pluzy, mnie na zewnatrz, ucieka na zewnatrz, pcha na zewnatrz, poszerza tor, wypycha mnie, wypycha przod, wypycha na zewnatrz, wyrzuca na zewnatrz, wyrzuca mnie na zewnatrz, wyjezdza na zewnatrz',
    de: 'schiebt, zu weit, lauft weit, sie mir weit, mir zu weit, mir so weit, weite linie, nach aussen, untersteuer*, weit raus, ausgang weit, kurvenausgang weit, halt die linie nicht, ausgang immer weit, kurvenausgang immer weit, geht sie weit, lauft sie weit, wird sie weit, sie weit, ausgang so weit, auf der linie bleiben, linie geht weit, linie wird weit, drangt raus, druckt mich nach aussen',
    es: 'se va larga, va larga, me voy largo, me voy larga, me voy muy largo, me voy muy larga, subvir*, abre la linea, abre la trazada, abre linea, abre la trayectoria, linea larga, me abro mucho, me abro en, me abro a la, me abro al, me abro demasiado, se abre, se me abre, larga en la curva, me colaba, me cuelo, me cole, no mantiene la linea, se va hacia fuera, me voy hacia fuera, se va ancha, se va de frente, se va de morro, se va de trompa, empuja de delante, me empuja de, no cierra la, no cierre la, se va para fuera, se va para afuera, se me va pa fuera, se sigue abriendo, se va abierta, no aguanta la linea, saca de la trazada',
  },
  vague: {
    en: 'vague, no feel, no feeling, no feedback, little feel, little feedback, disconnected, can t feel, cant feel, cannot feel, no confidence, don t trust, dont trust, like rubber, rubbery, wooden, feels dead, felt dead, dead feeling, feels weird',
    pl: 'nie czuje, nie mam czucia, brak czucia, bez czucia, gumowat*, niepewny, niepewnie, nie ufam, brak zaufania, nie mam zaufania, zero czucia, czucia przodu, drewniany',
    de: 'schwammig, kein gefuhl, kaum gefuhl, wenig gefuhl, gefuhllos, kein feedback, undefiniert, kein vertrauen, kaum vertrauen, taub, wie auf eiern, auf eiern',
    es: 'imprecis*, vaga, vago, sin tacto, poco tacto, no siento, no noto, no transmite, sin feeling, no me fio, no confio, sin confianza, no tengo confianza, no me da confianza',
  },
  brakeLever: {
    en: 'brake, brakes, lever',
    pl: 'hamulec, hamulca, hamulce, klamka, klamke',
    de: 'bremse, bremsen, vorderbremse, bremshebel, hebel, druckpunkt',
    es: 'freno, frenos, maneta, leva',
  },
  spin: {
    en: 'spin, spins, spinning, wheelspin',
    pl: 'buksuj*, mieli',
    de: 'dreht durch, durchdreh*, spinnt',
    es: 'patina*, derrap*',
  },
} satisfies Record<string, Texts>

/**
 * Derived from the keys of the table, so a new sign needs no second entry here, and a misspelt one
 * in lists such as `moments` or `frontEnd` doesn't compile. This works because the table is
 * checked with `satisfies`: an annotation as `Record<string, Texts>` would turn this type into
 * plain `string`, and any name would pass. Renaming or removing a key shows up as a type error
 * wherever the old name is still listed.
 */
export type HandlingSign = keyof typeof signs

/** "Ile wynosi różnica?" asks for an amount, and tells of no motorcycle that runs wide. */
const amountsTo =
  /(?<!\p{L})(?:ile|jak\p{L}+)(?: \p{L}+){0,2} wynosi(?!\p{L})|(?<!\p{L})wynosi (?=\d)/giu

/** Words that are no typos of "meneos", "schaukelt", "balancea", "stempelt" and "bombea", nor "täuscht" of "taucht". */
const nouns = ['menos', 'schaukel', 'balance', 'stempel', 'bomba', 'tauscht', 'tausche', 'tauschen']

/**
 * The reader is built once, when the module loads, and shared by all calls of `signsIn`. `isOther`
 * tells it which words have a meaning of their own and so are not misspelt signs: "menos" is one
 * letter short of "meneos", and "bomba" one short of "bombea". Words that the question topics know
 * count as well, so a change to that vocabulary can also change what is recognised here. `nouns`
 * is compared by whole words, without stems, which is why "tauscht", "tausche" and "tauschen" each
 * have an entry; they are written without umlauts, like the table.
 */
const { readAll } = vocabulary(signs, {
  isOther: (word) => nouns.includes(word) || knows(word),
})

/** "Taucht er an der Strecke auf?" asks who turns up, and not whether a fork dives. */
const turnsUp = /\btaucht(?=(?:[^.,;!?\n]|(?<=\d)\.)* auf\s*(?:[.,;!?\n]|$))/gi

/** "Es läuft am Kurveneingang weit" parts the verb from where it goes; "es läuft so weit" means that all is well. */
const partedWide =
  /\b(l(?:ä|ae|a)uft) ((?:\p{L}+ ){1,4})(?<!\b(?:so|noch) )weit(?=\s*(?:[.,;!?\n]|$))/giu

/** A clutch that keeps the rear from hopping */
const antiHopping = /anti[- ]?hopping/gi

/**
 * The rewrites come before the reading, while the punctuation that `turnsUp` and `partedWide` look
 * for is still there. The first three put a space where they cut, so that the neighbouring words
 * don't join: "Ile wynosi różnica?" loses "wynosi", which would otherwise count as `wide`, and
 * "anti-hopping" no longer yields `hops`. The last one moves a word instead: "läuft am
 * Kurveneingang weit" becomes "läuft weit am Kurveneingang", which brings together the phrase
 * listed under `wide` and keeps the corner entry as the moment. Distances between signs are thus
 * those of the rewritten text. The global patterns can be shared, because `replace` starts each
 * from the beginning.
 */
export const signsIn = (text: string) =>
  readAll(
    text
      .replace(turnsUp, ' ')
      .replace(amountsTo, ' ')
      .replace(antiHopping, ' ')
      .replace(partedWide, '$1 weit $2'),
  )
