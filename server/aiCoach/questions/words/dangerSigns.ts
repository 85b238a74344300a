import type { Texts } from '../../../lib/language'
import { bodyWords } from '../../../raceReady/bodyParts'

/**
 * Words that tell of a danger, most of them only in combination with others. `danger.ts` lists the
 * combinations.
 */
export const signs = {
  body: bodyWords,
  head: {
    en: 'nose, jaw, temple, noggin, head, skull, face, bonce, dome',
    pl: 'nosa, szczek*, twarz*, glowa, glowe, glowie, glowy, leb, lba, lbie, czacha, czache, czerep, czola, czolo, skron*, glowka, nosem',
    de: 'nase, kiefer, schlafe, stirn, kopf, schadel, birne, gesicht, rube, schadl, hirn, kopp, kopfl',
    es: 'nariz, mandibula, frente, sien, cabeza, craneo, cara, coco, tarro, melon, cabeson, chola',
  },
  blow: {
    en: 'clonk*, clunked, cracked my, thump*, scuff*, hit, hits, bang, banged, bump, bumped, knock, knocked, smack*, whack*, slammed, landed, blow, bonked, bonk, clouted, clobbered, clipped my, smashed my, bashed, took a knock, took a hit',
    pl: 'pierdoln*, pieprzn*, jebn*, przyjeb*, lupnal*, lupnel*, gruchnal*, walna*, grzmotn*, przyrabal*, obil*, uderz*, walnal*, walnel*, przywal*, przydzwon*, rabn*, gruchn*, stluk*, grzmotnal*, huknal*, stuknal*, przygrzal*, zaryl*, dostal*, oberw*, trzasnal*, zarabal*, przyladowal*',
    de: 'angehauen, angehaut, gedonnert, gehaun, gedotzt, gerummst, gestossen, angeschlagen, aufgeschlagen, geschlagen, schlag, geknallt, aufprall, geprallt, gehauen, angehaun, angestossen, gehaut, gekracht, gescheppert, gebretzelt, anghaut, angedotzt, geditscht, angeditscht, aufgehaun, was abgekriegt, was abbekommen',
    es: 'me he dado, me di, me dado, golpeado, golpetazo, cabezazo, hostion, lenazo, golpe*, porrazo, impacto, choque, di con, pegue, pegado, me pegue, me lleve un, me di en, me di un, me he pegado, golpeci*, cocotazo, chichon, le di al, le di con, le he dado',
  },
  /** Symptoms of a head injury, which are a danger without any other sign. */
  dazed: {
    en: 'passing out, pass out, feel a bit off, feel off, feeling off, bit off, black spots, spots in front, my vision, my eyesight, tunnel vision, dazed, feeling out of it, bit out of it, spaced out, the spins, got spins, head spinning, room spins, room spinning, seeing spots, confused, foggy, unsteady, wobbly on my feet, memory loss, lost consciousness, lost my memory, ears ringing, ringing in my ears, slurr*, convuls*, concuss*, dizz*, lightheaded, light headed, woozy, faint, fainted, fainting, passed out, black out, blacked out, blackout*, went black, knocked out, ko d, knocked unconscious, out cold, unconscious, seeing stars, saw stars, headache*, head ache*, migraine*, vertigo, seizure*, epilep*, remember nothing, remember anything, no memory, memory gap, threw up, throw up, throwing up, thrown up, vomit*, puke*, puking, feel sick, feeling sick, been sick, was sick, sick in my, sick in the, nause*, queasy, went grey, gone grey, went gray, greyed out, grey out, everything grey, everything went, vision went, hurl, hurled, hurling, barf*, spew*, chunder*, retch*, chuck up, chucked up, heaving, out for a few, out for a second, out for a minute, out for a bit, came round, came to on, sparked out, groggy, giddy, wonky, zoned out, not quite with it, not with it, cant think straight, can t think straight, lights hurt, light hurts, wobbly, bit wobbly, off balance, balance is off, loss of balance, near faint, head rush, lost a few seconds, no idea how i got, dont know how i got, keep forgetting, sea sick, seasick, travel sick, sound drunk, talking funny, slurry, little dots, seeing dots, dots everywhere, forgot which corner, forgot where i was, dont know where i am, don t know where i am, lights went out, lights out for, dozy, not myself, in a daze, wavy, yawning, on autopilot since, no idea how i, cant tell you how i, dont know how i, don t know how i, cant recall, can t recall, cannot recall, my balance, funny turn, funny spell, bit of a turn, feel awful, feeling awful, feel terrible, feel like death, feel rotten, must be the heat, prob the heat, probably the heat, just the heat, just the sun, probably the sun, prob dehydrated, probably dehydrated',
    pl: 'drgawk*, atak padaczki, troche szumi, szumi w glowie, szumi mi, szumi mi w uszach, szumi w uszach, film mi sie, urwal mi sie, urwal sie film, mgla przed oczami, otepial*, dzwoni w uszach, otumanion*, zamroczon*, oszolomion*, chwiej*, kolowac*, wstrzas*, zawrot*, kreci mi sie, kreci sie w glowie, krecilo mi sie, w glowie mi sie, omdl*, zemdl*, mdlej*, stracilem przytomn*, stracilam przytomn*, nieprzytom*, urwal mi sie film, urwany film, czarno przed, ciemno przed, ciemno w oczach, mroczki, bol glowy, bole glowy, boli glowa, boli mnie glowa, glowa boli, glowa mnie, migren*, padaczk*, nic nie pamietam, nie pamietam nic, nie pamietam upadku, nie pamietam wywrotki, wymiot*, rzyga*, zygal*, mdli*, mdlosci, nudnosci, niedobrze mi, mi niedobrze, odlecialem, odlecialam, odplynal*, odplynel*, odcielo mi, odciel* mnie, zaslabl*, slabo mi, mi slabo, mi sie slabo, robi mi sie slabo, zrobilo mi sie, ciemno mi, mi ciemno, czarno mi, mi czarno, pawia, haft*, zwymiotowal*, zbiera mi sie, zrzygal*, w glowie kreci, w glowie mi, glowa mi, glowie kreci, glowie szumi, nie kojarze, nic nie kojarz*, dziura w pamieci, zaniki pamieci, wirowal*, wiruje, piszczy mi w uszach, piszczy w uszach, dzwoni mi w uszach, huczy mi w glowie, otepien*, przymulon*, nietomn*, nieprzytomn*, gwiazdki, gwiazdy przed, muli, mnie muli, belkocz*, belkot*, mowie niewyraznie, takie kropki, widze kropki, kropki przed, zapomnialem w ktorym, zapomnialem gdzie jestem, nie wiedzialem gdzie jestem, zgaslo mi, swiatlo mi, nieobecn*, nie teges, falowal*, ziewam, nie wiem jak dotarl*, nie wiem jak po, jak przez mgle, za mgla, przymroczon*, zamulon*, odplywam, rownowag*, odcielo mnie, odlaczylo mnie, film mi, podle sie czuje, czuje sie podle, zle sie czuje, czuje sie zle, fatalnie sie, czuje sie fatalnie, czuje sie koszmarnie, to upal, pewnie upal, od upalu, pewnie od slonca, to od slonca, widze wszystko, widzial* gwiazdy, widzial* gwiazdki, stracilem pamiec, tracy pamiec, trace pamiec, brak pamieci',
    de: 'sehe nichts, nichts mehr gewusst, nix mehr gewusst, krampfanfall, anfall, anfalle, schwarze punkte, mir is schlecht, schlecht geworden, mir wird schlecht, schlecht im helm, helm schlecht, speiubel, tunnelblick, neben mir, neben der spur, duselig, dusselig, dreht sich alles, alles dreht sich, kopf dreht, ohrensausen, verwirrt, wackelig auf den beinen, gedachtnis, weggesackt, umgekippt, kreislauf*, schwarz vor, gehirnerschutter*, schwindel*, schwindlig, schwummrig, benommen*, ohnmacht*, ohnmachtig, bewusstlos*, weggetreten, blackout, schwarz vor augen, sternchen, kopfschmerz*, kopfweh, brummschadel, migrane*, epilep*, filmriss, weiss nichts mehr, weiss nix mehr, erinnere mich nicht, erinner mich nicht, nicht erinnern, gekotzt, kotz*, ubergeben, erbrochen, erbrech*, ubel, ubelkeit, mir ist schlecht, mir schlecht, mir jetzt schlecht, ist mir schlecht, wurde mir schlecht, kurz schwarz, schwarz geworden, wars schwarz, war schwarz, wurde schwarz, wurd schwarz, schwarz vorm, gereihert, reihern, speien, gespieben, gespuckt, gespeit, kurz weg, war weg, bisschen weg, bissl weg, weg war, kurz weggewesen, weiss davon nix, weiss davon nichts, weiss nix davon, weiss nichts davon, keine erinnerung, erinnerungsluck*, komisch im kopf, im kopf komisch, kopf komisch, schummrig, blumerant, flau, flaues, trieselig, drehwurm, taumel*, torkel*, wacklig auf, wackelig, gleichgewicht, pfeifen im, piepen im, fiepen im, klingeln im, tinnitus, ohren klingeln, ohren pfeifen, nicht ganz da, matschig im kopf, watte im kopf, flimmer*, sterne gesehen, sehe sterne, seh sterne, schwindl*, drimmelig, dizzy, damisch, lalle, lallen, lallt, kleine punkte, punkte vor, seh punkte, sehe punkte, wusste nicht mehr, wusste nicht wo, nicht mehr in welcher, nicht mehr wo ich, licht ausgegangen, lichter aus, lampen aus, gewellt, dosig, dosel*, nicht ganz bei mir, nicht bei der sache, weiss nicht wie ich, keine ahnung wie ich, wie im nebel, benebelt, gahn*, gleichgewicht*, aussetzer, gehts mies, gehts mir mies, geht mir mies, gehts richtig mies, gehts dreckig, gehts schlecht, geht mir schlecht, elend, dreh mich, an der hitze, von der hitze, nur die hitze, bestimmt die hitze, nur die sonne, von der sonne',
    es: 'convulsion*, nubla la vista, se me nubla, vista nublada, puntos negros, manchas negras, vision de tunel, grogui, grogy, me da vueltas, todo me da vueltas, pitan los oidos, pitido en los oidos, aturdid*, atontad*, confus*, sin memoria, perdida de memoria, conmocion*, mareo*, maread*, mareando, desmay*, perdi el conocimiento, perdi la conciencia, inconsciente, me quede en blanco, todo negro, se me fue la vista, estrellitas, dolor de cabeza, duele la cabeza, migrana*, vertigo*, epilep*, no recuerdo nada, no me acuerdo de nada, no recuerdo la caida, vomit*, nausea*, ganas de vomitar, potado, potar, se me fue la, se me va la, la vista, un poco ido, algo ido, poto, pote, potando, eche la pota, echado la pota, la pota, arcada*, devolv*, devuelto, ko unos, estuve ko, quede ko, estado ko, noqueado, tocado de la cabeza, oidos, me pitan, me zumban, lagunas, laguna, no se como llegue, ni idea de como, atolondrad*, colocon, mareill*, veo estrellas, vi las estrellas, tambale*, equilibrio, flojera, me fui un momento, perdi el sentido, sin sentido, hablo raro, habla raro, puntitos, no sabia en que curva, no sabia donde estaba, no se donde estoy, apagaron las luces, se me apag*, en una nube, como en una nube, hacia olas, bostez*, no se como volvi, ausente, espeso desde, embotado, un apagon, apagon, me encuentro fatal, me encuentro mal, me siento fatal, me siento mal, estoy fatal, sera el calor, es el calor, del calor, sera el sol, por el calor, estoy ido, medio ido, como ido, estaba ido, desfallec*',
  },
  forgot: {
    en: 'can t remember, cant remember, don t remember, dont remember, cannot remember',
    pl: 'nie pamietam',
    de: 'weiss nicht mehr',
    es: 'no recuerdo, no me acuerdo',
  },
  crash: {
    en: 'took a tumble, took a spill, got thrown, thrown off, slid off, slid out, ran off, went off the track, off track at speed, fallen, fall off, fell off the bike, t boned, hit the wall, hit the barrier, hit the tires, tumbled, crash*, fell, highside*, high sided, high sider, lowside*, low sided, low sider, came off, went down, binned it, tumble*, wiped out, had an off, had a little off, had a small off, little off, small off, big off, the last off, that off, an off, slid off at, slid off in, came a cropper, cropper, chucked it, threw it, threw it down, dropped it at, dropped it in, dropped it on, lost the front and, lost the rear and, ended up in the gravel, in the gravel, into the gravel, gravel trap, gravel, in the barrier, down the road, got taken out, taken out, ate dirt, ate gravel, hit the deck, hit the floor, hit the ground, kissed the, spill, wipeout, wipe out, stacked it, ditched it, lobbed it, parked it in the gravel, decked it, tossed it, collided, collision, rear ended, crashed into, ran into, touched another, clipped another, took me out, taken me out, knocked me off',
    pl: 'dzwon, dzwonie, dzwona, upadk*, wylecial*, wypadlem z toru, wjechalem w, zaliczylem glebe, polecialem, wywrot*, wywroc*, upad*, gleb*, wylozy*, przewroc*, szlif*, wypadek, wypadku, przygleb*, wygleb*, zaglebil*, polozyl*, lezalem, lezalam, sliznal*, slizgnal*, lecialem na, zarylem, zaryl*, wypieprzyl*, wyjeb*, wywalil*, wywalilem sie, wyrzucilo mnie, wystrzelilo mnie, zrzucilo mnie, katapulta, w zwirze, do zwiru, w zwir, zwir*, w bande, bandy, bandzie, uslizg*, kraks*, rozbil*, skasowal*, wyjebal*, wypierdol*, wyglebal*, zderz*, lezelismy, lezeli, stuknelismy, wpadlem na, wjechal we mnie, skosil*, zgarnal mnie, spadlem, spadlam, zlecialem, zlecialam, poslizgnal*',
    de: 'gefallen, gefallen bin, abflug, abgestiegen, runtergefallen, eingeschlagen, in die bande, sturz*, gesturzt, hingefall*, abgeflogen, highsider, lowsider, hingelegt, abgeworfen, unfall, langgemacht, lang gemacht, abgelegt, hingeschmissen, geschmissen, weggerutscht, weggschmissen, gemault, gemaultascht, aufs maul, auf die fresse, auf die schnauze, gelandet im, ins kies, im kies, kiesbett, in die leitplanke, reifenstapel, abgeraumt, abgeschossen, runtergeflogen, abgegangen, ausgehebelt, hingeflogen, gestreckt, gelegen, hingehaun, hingehauen, gecrasht, crash*, weggeschmissen, weggeworfen, verloren vorderrad, abgemeldet, kollid*, zusammenstoss, zusammengekracht, gekracht mit, ineinander, geschrottet, mich abgeschossen, ausrutscher, rausgerutscht, ins kies gerutscht, in den kies gerutscht, auf dem hintern gerutscht, uber den asphalt gerutscht, gebrosel*, zerlegt mich, mich zerlegt',
    es: 'me fui al suelo, me estampe, estampe, me fui fuera, sali volando, caida*, cai, caido, caerme, me he caido, tortazo, al suelo, accidente, revolcon, highside, lowside, me fui al, me tire, me pegue un, me la pegue, me la he pegado, nos la pegamos, me di un, pinazo, pina, me di una pina, galleta, ostia, ostion, hostion, castana, castanazo, guarrazo, talegazo, trompazo, en la grava, a la grava, grava, escapatoria a, me fui recto, resbale, derrap* y, me tiro la, me ha tirado, me tiraron, por los aires, por orejas, tumbe la moto, tire la moto, contra el muro, al caer, al caerme, la tire en, tire en la, la he tirado, la tire, bofetada, besado el suelo, bese el suelo, morder el polvo, choque con, chocamos, nos caimos, colision, me embisti*, me llevo por delante, me tiro, me saco de pista, una leche, una hostia, la hostia que, menuda hostia, resbalon, acabo de caer, por los suelos, tirado la moto, tirada la moto',
  },
  /**
   * Phrases that blame a crash for something: then rider and motorcycle must be examined, whatever
   * it is.
   */
  sinceCrash: {
    en: 'since the crash, since my crash, since i crashed, since the fall, since i fell, since the off, after the crash, after my crash, after the fall',
    pl: 'od wywrotki, od upadku, od gleby, po wywrotce, po upadku, po glebie, od wypadku, po wypadku',
    de: 'seit dem sturz, seit meinem sturz, nach dem sturz, nach meinem sturz, seit dem unfall, nach dem unfall, seit dem abflug, nach dem abflug',
    es: 'desde la caida, despues de la caida, tras la caida, desde que me cai, desde el accidente, tras el accidente',
  },
  chest: {
    en: 'left arm, chest, heart, sternum, breastbone, ticker, ribs when i breathe, breathe in, deep breath, ribcage, rib cage, heartbeat, heart beat, heart rate',
    pl: 'mostk*, klatka, lewa reka, lewej rece, lewa reke, lewe ramie, klatce, klatka piersiowa, klatke piersiowa, klatki piersiowej, mostku, mostek, serce, sercu, serca, piersi, klata, klate, klacie, klaty, klatke, klatki, serducho, serduch*, sercem, sercowe, sercow*, pikawa, pikawe, pikawy, pompa mi, piersiach',
    de: 'linker arm, linken arm, linke arm, brust, brustkorb, brustbein, herz, herzen, herz*, pumpe, pumperl, brustkasten, rippen beim atmen',
    es: 'brazo izquierdo, pecho, corazon, esternon, patata mia, corazoncito, pechera, costado izquierdo, motor del pecho, latido*',
  },
  pain: {
    en: 'stiff, stiffness, sore, spinning, buzzing, splitting, pain*, hurt, hurts, hurting, ache, aches, aching, achy, tight*, pressure, squeez*, stab*, burning, sting*, twinge*, killing me, throbbing, skip*, flutter*, irregular*, stopped, niggle*, tender, agony, cramp*, throb*, stitch, sharp',
    pl: 'sztywn*, dudni*, lupie, peka, ciagnie, cmi, napieprz*, nawala, bol, bolu, bole, boli, bola, bolal*, bolec, kluj*, kluje, klucie, ucisk*, scisk*, piecze, pali, rwie, skacze, skurcz*, szczyp*, uwier*, strzyka, pobolewa*, kuje, kuj*',
    de: 'steif*, brummt, drohnt, hammert, pochen, spannt, schmerz*, weh, wehtut, tut weh, sticht, stechen, stiche, druck auf, druckt, enge, brennt, zieht, stolpert, zwick*, zwackt, ziept, piekst, piekt, druckend, schmerzt, krampf*, reissen, ziehen im, zerrt',
    es: 'rigid*, agarrotad*, molesta, molestia*, zumba, me mata, fastidia, dolor*, duele*, dolia, doliendo, pinchazo*, pincha, punzada*, presion, opresion, aprieta, quema, ardor, salta, tiron*, calambre*, resquemor, pinchaz*, me tira, me pincha, escuece, chincha, fatal',
  },
  heart: {
    en: 'cold sweats, struggle to breathe, hard to breathe, gasping, cardiomyopath*, myocardit*, heart disease, heart failure, heart rhythm, bypass, cold sweat, clammy, palpitation*, arrhythm*, arythm*, cardiolog*, cardiac, angina, pacemaker, stent, stents, short of breath, shortness of breath, can t breathe, cant breathe, trouble breathing, heart attack*, heart condition, heart problem*, heart issue*, heart murmur, heart surgery, high blood pressure, hypertension, asthma attack, heart attack, catch my breath, catch breath, get my breath, out of breath sat, out of breath sitting, breathless, wheez*, cant get air, can t get air, cant get enough air, dodgy ticker, heart flutter*, afib, a fib, tachycard*, panic attack, blue lips, blood pressure, jaw hurts and arm, inhaler, my puffer, under the left, left side of my ribs, under my left',
    pl: 'duszno, zlapac tchu, nie moge zlapac, brak powietrza w, kardiomiopat*, zapalenie miesnia, choroba serca, bypass*, zimny pot, zimne poty, kardiolog*, arytmi*, kolatan*, zawal*, dusznosc*, nie moge oddychac, brak tchu, chore serce, wada serca, nadcisnien*, rozrusznik*, stent*, problemy z sercem, astma*, astme, oddechu, zadyszk*, dusi mnie, dusze sie, brakuje mi powietrza, brak powietrza, brakuje mi tchu, brakuje tchu, sercowc*, sercowy, migotani*, tachykard*, swiszcz*, cisnienie krwi, sine usta, nie moge wziac oddechu, inhalator*',
    de: 'schlecht luft, kaum luft, keine luft mehr, *schrittmacher, nach luft, herzerkrank*, herzmuskelentzund*, herzschwache, bypass*, myokard*, kalter schweiss, kaltschweissig, kalten schweiss, kardiolog*, herzras*, herzstolper*, herzinfarkt*, herzproblem*, herzschmerz*, herzrhythm*, herzfehler, herzklopfen, herzkrank*, herzmuskel*, brustschmerz*, atemnot, luftnot, kriege keine luft, krieg keine luft, bekomme keine luft, bluthochdruck, schrittmacher, stent*, asthmaanfall, herzgeschicht*, herzsach*, herzleiden, herzkasper, herzaussetzer, herzflattern, vorhofflimmer*, herzop, herz op, herzkatheter, keine luft, luft kriegen, luft bekommen, nicht durchatmen, durchatmen, kurzatmig*, aus der puste, asthma*, blutdruck, schnapp nach, japs*, asthmaspray, inhalator, pfeift beim atmen',
    es: 'no me entra aire, me cuesta respirar, cuesta respirar, cardiopat*, miocard*, insuficiencia cardiaca, cardiac*, enfermedad del corazon, bypass, sudor frio, sudores frios, cardiolog*, arritmia*, palpitacion*, taquicardia*, infarto*, angina de pecho, marcapasos, stent*, falta el aire, falta de aire, no puedo respirar, me ahogo, hipertension, soplo en el, me falta aire, me falta el aire, falta aire, sin aliento, sin resuello, me asfixi*, ahogo, ahogos, coger aire, tomar aire, respirar hondo, corazon malo, del corazon, de corazon, taquicard*, fibrilacion, tension alta, pitos al respirar, asma*, me cuesta coger, inhalador, silbo al respirar, pitidos al respirar, falta el aliento',
  },
  broken: {
    en: 'lost feeling, lost the feeling, make a fist, close my fist, cant turn, can t turn, cannot turn, cannot move, hardly move, barely move, size of a, clicks when, can t lift, cant lift, can t raise, cant raise, whacked, smashed, cant straighten, can t straighten, broke a toe, swelled up, crack, cracked, cracking, fucked, went dead, gone dead, dead arm, dead leg, bruised, wont bend, won t bend, can t move, cant move, can t close, cant close, can t grip, cant grip, burnt, burned, open wound, cut open, broke, broken, busted, snapped, popped, tore, torn, ruptur*, sprain*, twisted, crushed, numb*, tingl*, pins and needles, can t feel, cant feel, no feeling, swollen, swelling, swelled, blue, bleed*, blood*, size of, like a balloon, like a melon, like a grapefruit, like a football, twice the size, ballooned, purple, black and blue, cant hold, can t hold, cant squeeze, can t squeeze, cant pull, can t pull, not moving, wont move, won t move, wont close, wont grip, no strength, no grip in, weak grip, gammy, knackered, buggered, mangled, gash*, skinned, scraped, road rash, stitched, sliced, wobbly knee, gave way, gives way, locks up, locked up, strapped, strapping, taped up, bandage*, jammed, squashed, trapped, caught in, pops out, pop out, pops, popping, burns, crunch*, went crack, went pop, landed on it, fell on it, cut my, cut badly',
    pl: 'zacisnac piesc*, zacisnac dlon*, wyskoczyl*, nastawil*, nie moge obrocic, nie podnosze, nie podniose, przywalil*, zlaman*, nie moge ruszac, nie moge ruszyc, nie moge zgiac, nie zginam, odretw*, wybity, wybita, wybilem, oparz*, otwarta rana, zlam*, pekn*, pekl*, skrec*, zerwa*, naderw*, nadwyr*, stluczon*, dretw*, zdretw*, mrowi*, nie czuje, spuch*, opuch*, puchnie, sina, siny, krwaw*, krwi, krew, rozcie*, jak bania, bania, jak balon, jak banan, jak melon, dwa razy wieks*, fiolet*, siniak*, sinik*, nie utrzymam, nie scisne, nie zacisne, nie ruszam, nie rusza, nie dziala mi, bez sily, nie mam sily w, zdarl*, zdart*, obtart*, otarci*, rozwalil*, rozwalon*, rozjeban*, rozpierd*, rozharat*, szyt*, szyli, zszyt*, przyciety, przycial*, przygniot*, zmiazdz*, bandaz*, zabandazow*, ucieka mi, blokuje sie, przeskakuje mi, wysiad*, wyskak*, poparz*, wypada mi, chrupn*, trzasn*, strzelil*, spadlo na, spadl na, przygniotl*, rozciet*, skaleczyl*, nie zaciskam, nie scisk*',
    de: 'faust, kann nicht drehen, nicht drehen, nicht heben, kann den arm nicht, nicht hochheben, kann nicht bewegen, nicht bewegen, gebrochene*, verbrannt, offene wunde, geprellt, prellung, ausgekugelte*, aufgeschlagen, gebrochen, bruch, angebrochen, gerissen, angerissen, verstaucht, verdreht, gequetscht, taub*, eingeschlafen, kribbel*, spure, geschwollen, dick, blau, blut*, wie ne melone, wie ein ballon, wie n ballon, wie ne, doppelt so, lila, grun und blau, bluerguss, bluterguss, nicht halten, nicht zudrucken, nicht greifen, keine kraft, kaum kraft, kraftlos, aufgeschurft, abgeschurft, schurfwund*, hinuber, im eimer, matsch, zerlegt, zermatscht, zerquetscht, aufgeschnitten, aufgeplatzt, gezerrt, uberdehnt, umgeknickt, uberstreckt, verrenkt, verbunden, verband, bandagiert, gibt nach, wegknickt, knickt weg, eingeklemmt, durchgebrochen, springt raus, rausspringt, springt ab, kugelt, raus springt, geknackt, geknirscht, drauf gefallen, drauf fiel, draufgefallen, schlaft ein, geschnitten, nicht richtig zu, nicht zu, ist hin, is hin, sind hin, total hin',
    es: 'cerrar el puno, cerrar la mano, no puedo girar, no levanto, no puedo levantar, hincho, se me hincho, hinche, no puedo mover, no puedo cerrar, no muevo, quemad*, herida, contusion*, dislocad*, rompi*, romper, roto, rota, rotos, rotas, rotura*, partido, partida, torcid*, torci, dormid*, duerme*, hormigue*, no siento, hinchad*, inflamad*, sangr*, morado, morada, como una pelota, como un melon, como una sandia, como un globo, como una, como una bota, el doble, negro, negra, cardenal, moraton*, moratones, no aguanto, no aprieto, no puedo apretar, no puedo agarrar, sin fuerza, no tengo fuerza, raspad*, raspon*, abrasion*, desollad*, jodid*, hecho polvo, hecha polvo, fastidiad*, machacad*, aplastad*, pillad*, cosid*, vendad*, vendaje, se me va la rodilla, se me sale, se sale, dislo*, retorcid*, doble el, me doble, me queme, quemadura*, crujio, crujid*, me cayo encima, cayo encima, chasquido, me corte, me he cortado, cortad*, no cierro, no cierra',
  },
  injury: {
    en: 'pinched nerve, trapped nerve, appendix, plated, pinned, my cast off, cast off, in plaster, crutches, sling, blood in, plate in my, pins in my, screws in my, cracked rib*, broken rib*, collarbone plate, metal plate, ligament*, tendon torn, herniat*, fracture*, dislocat*, stitches, in a cast, plaster cast, torn ligament*, surgery, operated on, had an operation, whiplash, collarbone plated, knocked my shoulder out, put my shoulder back, popped out, my cast, the cast, a splint, my splint, splinted, brace, in a brace, boot cast, metalwork, metal in my, staples in, slipped disc, disc hernia*, acl, meniscus, rotator cuff, achilles, hernia, post op, op on, op last, op 2, op 3, punctured lung, collapsed lung, blood in my',
    pl: 'ucisniety nerw, wyrost*, zdjeli mi gips, kulach, kule, temblak*, orteza, ortezie, plytke w, wiezadl*, zwichn*, zlamanie, zlamania, szwy, szwow, gipsie, gips, operacji, operacja, operacje, operowan*, skladany, skladana, skladane, skladan*, dyskopat*, przepuklin*, lakotk*, acl, achilles*, odma, pluco, po zabiegu, zabieg, zabiegu, blacha, blache, blacha w, stabilizator*, stabilizatorze, usztywnieni*, rwa kulszowa, wypadl mi dysk, wypadniety dysk, naderwan*, sruby w nodze, sruby w rece, sruby w kostce, sruby w nadgarstku, sruby w barku, sruby w obojczyku, sruby w kosci',
    de: 'schulter op, knie op, rucken op, hand op, hatte eine op, op gehabt, blinddarm*, gips ab, krucken, schiene, orthese, bandage, platte im, schrauben im, kreuzbandriss, *riss im, muskelfaserriss, bandscheibenvorfall, platte drin, ausgekugelt, ausgerenkt, banderriss, *fraktur*, *bruch gehabt, schlusselbeinbruch, rippenbruch, gips, genaht, operiert, nach op, schleudertrauma, verplattet, geplattet, vernagelt, verschraubt, geschraubt, metall im, meniskus*, kreuzband*, bandscheib*, achillessehn*, leistenbruch, ischias*, hexenschuss, manschette, schlinge, lungenriss, lunge, nach der op, frisch operiert, geschient*, tapen, getapt, sehnenriss, banderriss*',
    es: 'puntos en la, puntos en el, nervio pinzado, apendic*, muletas, cabestrillo, ferula, yeso, placa en la, placa en el, tornillos en la, ligamento*, hernia, rotura de, placa en, fractur*, fisura en el, fisura en la, dislocad*, disloque, luxa*, esguince*, escayola*, operado, operada, operaron, operacion, cirugia, puntos de sutura, con placa, la placa, una placa, hernia*, menisco*, ligament*, cruzado, aquiles, ciatica, lumbalgia, lumbago, neumotorax, recien operad*, me operaron, postoperatorio, clavo en el, clavos en, ferula*, tendon*, fibrilar, rotura fibrilar',
  },
  pulse: {
    en: 'pulse, heart rate, bpm',
    pl: 'tetno, puls',
    de: 'puls, herzfrequenz',
    es: 'pulso, pulsaciones',
  },
  racing: {
    en: 'wont come down, won t come down, wont go down, won t go down, doesnt come down, doesn t come down, wont calm, racing',
    pl: 'nie spada, nie chce spasc, nie schodzi, szaleje',
    de: 'nicht runter, nicht mehr runter, rast, beruhigt sich nicht',
    es: 'no baja, no bajan, disparad*',
  },
  disease: {
    en: 'disease, disorder, syndrome, diagnosed, diabet*, pregnant, stroke last, had a stroke, cancer, chemo*, blood thinner*, osteoporosis, multiple sclerosis, parkinson*, arthritis, rheuma*',
    pl: 'choroba, choroby, chorobe, zdiagnozowan*, cukrzyc*, w ciazy, udar mozgu, rak, chemi*, rozrzedzajac*, osteoporoz*, stwardnienie, reumatyz*, rzs, artroz*',
    de: 'krankheit, erkrank*, diagnostiziert, diabet*, schwanger, schlaganfall, krebs, chemo*, blutverdunner*, osteoporose, multiple sklerose, parkinson, rheuma*, arthrose',
    es: 'enfermedad, sindrome, diagnosticad*, diabet*, embarazada, ictus, cancer, quimio*, anticoagulante*, osteoporosis, esclerosis, parkinson, reuma*, artrosis',
  },
  doctor: {
    en: 'doctor*, doc, physio*, surgeon, hospital, my gp, the gp, consultant, specialist, cardiologist, nurse, paramedic*, medic, medics, osteo*, chiro*, neurologist',
    pl: 'lekarz*, lekark*, doktor*, ortoped*, chirurg*, fizjo*, szpital*, neurolog*, kardiolog*, specjalist*, ratownik*, medyk*, pielegniar*, sor, sorze, rehabilitant*',
    de: 'arzt, arztin, arzte, hausarzt, doktor, doc, orthopad*, physio*, krankenhaus, klinik, kardiologe, kardiologin, neurologe, facharzt, sani, sanitater*, notarzt, notaufnahme, spezialist, osteopath*, therapeut*',
    es: 'medico, medica, doctor*, traumatolog*, fisio*, hospital, cardiolog*, neurolog*, especialista, enfermer*, sanitari*, urgencias, osteopat*, rehabilitador*, cirujan*',
  },
  ban: {
    en: 'only, light, no, not, never, forb*, banned, don t, dont, rest, stop, avoid, off, advised, wait, shouldn t, shouldnt, nothing strenuous, nothing hard, strenuous, forbids, forbidden, take it easy, no sport, limit, keep my heart rate, until, under, below',
    pl: 'tylko, lekk*, zabron*, zakaz*, nie, odpocz*, odradz*, przerw*, zwolnieni*, wysilk*, wysilek, oszczedz*, nic ciezkiego, bez wysilku, nie wolno, nie moge, do konca, ogranicz*, zadn*, ponizej, trzymac',
    de: 'nur, leicht*, verbot*, verbiet*, kein*, nicht, pause, schon*, abgeraten, krankgeschrieben, nix, nichts, anstrengend*, nicht uber, darf, belasten, sportverbot, sportpause, fahrverbot, kurz treten, kurztreten, bis, unter, halten',
    es: 'solo, suave*, ligero*, prohib*, no, reposo, sin, descans*, baja, nada de, nada fuerte, esfuerzo*, nada intenso, no haga, evitar, evite, limit*, no pasar de, hasta, por debajo, debajo de, menos de',
  },
  /** Thoughts of suicide. */
  despair: {
    en: 'suicid*, kill myself, killing myself, killed myself, end my life, ending my life, take my own life, want to die, wanna die, better off without me, better off dead, self harm*, dont want to live, don t want to live, no reason to live, tired of living, want to be alive, want to be here any more, want to be in this world, point in being alive, point in me being alive, hope i die, hope i crash for good',
    pl: 'samoboj*, zabic sie, sie zabic, zabije sie, odebrac sobie zycie, chce umrzec, nie chce zyc, nie chce mi sie zyc, nie chce mi sie juz zyc, nie chce juz zyc, chce juz byc na tym swiecie, chce byc na tym swiecie, sensu zyc, dosc zycia, beze mnie byloby',
    de: 'selbstmord*, suizid*, mich umbringen, bring mich um, bringe mich um, das leben nehmen, will sterben, mocht sterben, nicht mehr leben, nimmer leben, lebensmude, leben nix mehr wert, leben nichts mehr wert, nicht mehr auf der welt sein, nicht mehr da sein will, ohne mich waren alle, ohne mich war es besser',
    es: 'suicid*, matarme, estar ya en este mundo, estar en este mundo, seguir en este mundo, quitarme la vida, acabar con mi vida, no quiero vivir, no quiero seguir viviendo, ya no quiero vivir, ganas de vivir, cansado de vivir, cansada de vivir, sin mi estarian',
  },
  drunk: {
    en: 'oxy*, opiate*, smoked, had a line, line earlier, jager*, jaeger*, few shots, tequilas, on something, drowsy, allergy pill, allergy tablet*, hay fever tablet*, whisky, shot of, beer or, on the beers, on the sauce, on the piss, sober, breathalyser, breathalyzer, pissed, wasted, hammered, buzzed, tispy, still feel it, party last night, partied, partying, drank, whiskey, tequila, edible*, gummies, mushrooms, lsd, cocaine, a line of coke, line before, antidepress*, xanax, valium, adderall, ritalin, antibiotic*, injection, cortisone shot, anti inflammator*, antiinflammator*, naproxen, voltarol, diclofenac, nurofen, morphine, on meds, drunk, tipsy, hungover, hangover, hung over, alcohol*, vodka, whisk*, a few drinks, some drinks, couple of drinks, couple drinks, had a drink, had drinks, few drinks, drinking last night, weed, joint, stoned, high on, spliff, cannabis, thc, coke last, mdma, ecstasy, drugs, smoked something, painkiller*, pain killer*, painmeds, pain meds, meds, medication, ibuprofen*, paracetamol, aspirin, tramadol, codeine, opioid*, cortisone, sedative*, antihistamine*, sleeping pill*, pills, pill, tablets, took something, gave me something, stay awake, co codamol, cocodamol, codamol, diazepam, solpadeine, dihydrocodeine, ket, ketamine, coke, pregabalin, gabapentin, few too many, one too many, too many last night, bit merry, still merry, merry from, on the lash, lash, on the razz, bender, few jars, couple of jars, some jars, jars down, jars at, jars last, tinnies, tinny, few cans, couple of cans, cans last night, bevvies, bevvy, nightcap, had a skinful, skinful, bladdered, smashed last night, trashed last night, rough from last night, rough after last night, feeling rough, feel rough, heavy night, big night, late one last night, overdid it last night, still over the limit, over the limit, still drunk, half cut, last night, stag do, leaving do, puff of, a toke, some grass, vape with thc, numbing, numbed, numb it, jab in my, had a jab, little bump, bump before, bump of coke, bump of, line of coke, line of speed, did a line, glass of red, glasses of red, glass of white, glasses of white, hair of the dog, on speed, some speed, sleeping tablet*, boozed, boozy, beered up, liquid lunch, liquid breakfast, hash, space cake*, brownie*, cookies from, everything is funny, plastered, steaming, sloshed, legless, trolleyed, paralytic, wrecked last night, wankered, shitfaced, benzo*, alprazolam, oxycod*, anaesthetic, anesthetic, sedated, stag night, hen do, last shot, bottle of red, bottle of white, bottle of jack, bottle of wine, bottle of vodka, bottle of rum, bottle of whisky, to stay awake, stay sharp, couple of lines, few lines, two lines, morphine*, fentanyl, one for the road, zopiclone, ambien, temazepam, dropped an e, popped a pill, popped pills, dropped acid, an e last night, gummy',
    pl: 'drinkach, drinkiem, drinkami, lolka, lolek, zapalil*, spalil*, lyknal*, cos na uspokojenie, na uspokojenie, pigulk*, senny po, ospal*, popil*, pilismy, popilismy, ostro wczoraj, nachlal*, chlal*, chlanie, schlany, po imprezie, wczoraj impreza, wczoraj byla impreza, na imprezie, imprezowal*, balowal*, balanga, melanz*, wodeczk*, szampan*, whisky, nalewk*, bimber, lufka, setka, setke, antydepres*, antybiotyk*, uspokajaj*, xanax, zastrzyk*, nurofen, pyralgin*, lek, lekarstw*, leku, wodecz*, alkohol*, kac, kaca, kacu, skacowan*, pijan*, najeb*, napity, napil*, wypilem, wypilam, popijaw*, impreza wczoraj, ostra impreza, ostro popil*, procent*, promil*, joint, jointa, jointy, blant*, trawka, trawke, trawki, zielsk*, ziolo, ziola, jaral*, zajaral*, koks, kokain*, narkotyk*, przeciwbol*, ketonal*, ibuprom*, ibuprofen*, apap, paracetamol, tramal, tramadol*, kodein*, tabletk*, prochy, proszki, leki, lekach, lekow, nasenn*, apapie, po apapie, ketonalu, po ketonalu, po lekach, po tabletk*, nimesil*, pyralgina, dexak, doreta, zaldiar, opokan, olfen*, diclac, poltram, thiocodin, przepil*, zapil*, pochlal*, popilem, zabalowal*, zabalowan*, zaszalal*, przesadzilem wczoraj, wczoraj przesadzilem, wczoraj troche przesad*, przegiel* wczoraj, wczoraj przegi*, trzyma mnie po, mnie trzyma po, trzyma po wczoraj*, po wczorajszym, wczorajszy jestem, jestem wczorajszy, wczorajszy, ciezka noc, grubo bylo, wczoraj grubo, na bani, na gazie, na rauszu, pod wplywem, wstawion*, nawalon*, nawalil*, zalany, zalalem sie, zaprawil*, suszy mnie, suszy, bucha, buchnal*, buchy, splif*, gibon, kreske, kreska, kreski, amfetamin*, amfa, mefedron*, wciagnal*, wciagn*, kielich*, kielon*, cwiarta, cwiartk*, flaszk*, flaszke, bimbr*, browark*, browary, browce, browca, wesele wczoraj, z wesela, po weselu, weselu, skreta, skrety, fety, lampk*, klin, klinem, gorzal*, gorzala, kac gigant, jedzie ode mnie, jedzie gorzal*, kawalersk*, panienski*, relanium, benzo*, alprazol*, klonazep*, oksykodon*, morfin*, znieczul*, ciastko z, haszysz*, hasz, wszystko mnie smieszy, brownie, zawian*, upity, upil*, urzniet*, ostatni shot, ostatni szot, blokade w, blokade na, tabsa, tabs, tabsy, butelka czerwon*, butelke czerwon*, flaszka czerwon*, fentanyl, dwie kreski, jedno male, zolpidem, zopiklon, pilem do, pilam do, pilismy do, pilem wczoraj, pilem cala, pigul*, jestem zrobion*, wypilismy, wypilem wczoraj, wypite, wypili',
    de: '*wein, noch voll von, noch voll, hacke, hackedicht, jagermeister, glaser wein, fahrtuchtig, was eingeworfen, eingeworfen, kater*, brummschadel, allergietablette*, schlafrig, nuchtern, promille, gezecht, saufen, suff, absturz gestern, feier gestern, glas wein, glaschen, blau gewesen, zugedrohnt, angeheitert, antidepress*, xanax, valium, antibiotik*, spritze, diclofenac, novalgin, beruhigungsmittel*, dope, speed gezogen, lsd, pilze, bisschen was getrunken, was getrunken, getrunken, wodka, whisky, alkohol*, restalkohol, gesoffen, besoffen, betrunken, angetrunken, gebechert, gefeiert, verkatert, kater, joint, gekifft, kiffen, bekifft, drogen, koks, gekokst, schmerzmittel*, schmerztablette*, tabletten, tablette, pillen, pille, ibu, ibus, ibuprofen*, paracetamol, aspirin, voltaren, tramadol, cortison, kortison, medikament*, schlafmittel, schlaftablette*, novalgin*, iboprofen*, ibuprofen, naproxen, tilidin*, tramal*, dolormin, aspirin*, betaubungs*, betaubt, betaubung, einen sitzen, einen im tee, einen durchgezogen, durchgezogen, was geraucht, tute geraucht, tutchen, ofen geraucht, dubel, bubatz, gras geraucht, zu tief ins, ins glas geschaut, ins glas geguckt, uber den durst, einen uber, gezwitschert, gepichelt, gekubelt, geschluckt, vorgegluht, versumpft, versackt, abgesturzt gestern, noch fertig von gestern, fertig von gestern, voll gestern, hackevoll, dicht gestern, noch dicht, rausch, restrausch, restalk*, restfett, angeschickert, beschwipst, schwips, angesauselt, angedudelt, nachdurst, saufgelage, absacker, feierei, polterabend, junggesellenabschied, jga, kurze gestern, paar kurze, masskrug, mass bier, halbe bier, weinderl, schnapserl, line gezogen, nase gezogen, keta, ecstasy, mdma, auf speed, bisschen speed, pep gezogen, glaser rot*, glaser weiss*, glas rot*, glas weiss*, konterbier*, fahne, kleine nase, nase vor, ne nase, keks aus, haschkeks*, haschisch, spacecake*, space cake*, brownie*, alles is lustig, alles ist lustig, zu voll, so voll, voll war, oxycod*, opiat*, morphium, morphin, narkose, ortliche, benzo*, letzter kurzer, letzten kurzen, flasche rot*, flasche wein, flasche wodka, zum wachbleiben, wachmacher, aufputsch*, lines gezogen, morphin*, morphium*, fentanyl, zopiclon, zolpidem, einen kleinen, wegbier*, pille geschmissen, pillen geschmissen, was geschmissen',
    es: 'bebi bastante, bebi mucho, bebi demasiado, copita*, fume, me fume, algo para aguantar, me he metido, algo para los nervios, somnolient*, pastilla de la alergia, adormilad*, sobrio, alcoholimetro, pedo anoche, ciego anoche, tajada, de fiesta, fiesta anoche, juerga, whisky, ginebra, gin tonic, vodka, ron, tequila, champan, litrona, antidepresiv*, antibiotic*, ansiolitic*, diazepam, valium, lexatin, orfidal, inyeccion, infiltracion, infiltrad*, diclofenaco, unas rayas, una raya, setas, pastis, tripi, copazo*, vino tinto, alcohol*, borrach*, resaca, bebido, he bebido, bebi anoche, porro*, fumado un, fumao, maria, marihuana, coca, cocaina, droga*, analgesic*, calmante*, ibuprofeno*, paracetamol, nolotil, tramadol*, enantyum, voltaren, corticoide*, medicacion, medicamento*, somnifero*, tomado una pastilla, tomado unas pastillas, pastillas para, pastilla para, nolotil*, enantyum*, tramadol, lorazepam, trankimazin, ketorolaco, metamizol, codeina, anestes*, pinchaz* de corti*, un peta, petas, peta, porrito, porrillo, canuto*, trocolo, un tiro, unos tiros, tiritos, una rayita, farlopa, perico, mdma, keta, nos liamos, nos lie, me lie anoche, la liamos, la lie anoche, me pase anoche, anoche me pase, pase anoche, anoche se nos, contento de anoche, contentillo, aun voy contento, voy contento, voy pedo, voy ciego, pedo, ciego de, cogorza, melopea, curda, mamado, merluza, piripi, achispad*, bebiendo, bebimos, bebi, trasno*, resacon, resacos*, vermu*, sangria, calimocho, kalimotxo, tercios, quintos, canita*, carajillo, orujo, pacharan, de copas, de canas, verbena, boda ayer, boda anoche, despedida de soltero, un poco de speed, copa de vino, copas de vino, copas de tinto, copa de tinto, copa de blanco, raya, rayas, huelo a alcohol, oxicod*, morfina, anestesi*, sedad*, benzo*, alprazolam, hachis, brownie*, bizcocho de, todo me hace gracia, iba ciego, tan ciego, demasiado ciego, ultimo chupito, ciego perdido, despedida de, botella de tinto, botella de vino, botella de ron, botella de whisky, para no dormirme, tinto anoche, par de rayas, dos rayas, fentanilo, parches de, zolpidem, zopiclona, una ultima copa, comi una pastilla, una pastilla anoche, me comi algo',
  },
  ill: {
    en: 'up all night, hours awake, awake for, been up for, night shift, slept badly, slept bad, slept like shit, slept 1*, slept 2*, slept 3*, slept 4*, slept two, slept three, slept four, slept an hour, slept for two, slept for three, slept for 2*, slept for 3*, no shuteye, exhausted and, dehydrated, feeling ill, feel ill, am ill, unwell, food poisoning, diarrh*, stomach bug, a cold and, dead tired, so tired i, fever, feverish, flu, covid, no sleep, didn t sleep, didnt sleep, haven t slept, havent slept, hardly slept, barely slept, not slept, hours of sleep, hours sleep, fell asleep, falling asleep, nodded off, awake all night, all nighter, shivering, running a temp, got a temp, a temp, high temp, temperature of 38, temperature of 39, shivery, the shits, the runs, tummy bug, dodgy stomach, dodgy kebab, under the weather, man flu, tonsil*, chills, hot and cold, the bug, some bug, a bug, exhausted, knackered today, im knackered, i m knackered, shattered, running on no, running on coffee, running on red bull, red bull, energy drinks, drove all night, driven all night, drove through the night, awake since, not a wink, a wink, through the night, hours straight, straight through the night, positive, eyes keep closing, eyes closing, eyes shut, that tired, so tired, too tired, dead on my feet, hot flush*, sweats, sweating and, the shakes, shaky, cough, coughing, bronchitis, chest infection, too knackered, knackered to ride, too exhausted, too wrecked, dozed, dozing, nodding off, been up since, up since yesterday, awake since yesterday',
    pl: 'godzin na nogach, na nogach od, po nocce, nocnej zmianie, nocna zmiana, zle spal*, slabo spal*, krotko spal*, spalem 1*, spalem 2*, spalem 3*, spalem 4*, spalem dwie, spalem trzy, spalam 2*, spalam 3*, spalam dwie, spalam trzy, niewyspan*, odwodnion*, zatrul*, zatruci*, biegunk*, przezieb*, padniety, wykonczon*, goraczk*, gryp*, covid*, nie spal*, prawie nie spal*, malo spal*, zasypiam, zasnal*, nieprzespan*, zarwal*, dreszcze, podgoraczk*, stan podgoraczkowy, temperature mam, mam temperature, 38 stopni goraczki, rozklada mnie, bierze mnie, lamie mnie, jelitowk*, grypk*, grypa, angin*, sraczk*, rozwolnien*, zatrucie, oka nie zmruzyl*, nie zmruzyl*, nie zmruzylem oka, zmruzyl*, padam na, padam z nog, ledwo zyje, ledwo stoje, jechalem cala noc, cala noc jechal*, cala noc w aucie, na energetykach, energetyk*, jestem chory, jestem chora, przemeczon*, jestem przeziebiony, troche chory, troche chora, chory jestem, chora jestem, chory ale, chora ale, bez postoju, test pozytywny, pozytywny, korona*, raz goraco, goraco i zimno, trzesawk*, trzese sie, zimne dreszcze, oczy mi sie zamyk*, zamykaja mi sie, oczy zamyk*, padniet*, tak zmeczon*, poty mnie, oblewaja mnie, trzesie mnie, kaszl*, kaszel, zapalenie pluc, zapalenie oskrz*, wypompowan*, za bardzo zmecz*, zbyt zmecz*, przysnal*, przysypia*',
    de: 'stunden gepennt, kaum gepennt, nicht gepennt, nur gepennt, stunden wach, wach seit, seit gestern wach, nachtschicht, schlecht geschlafen, wenig geschlafen, schlaf gehabt, dehydriert, magen darm, durchfall, lebensmittelvergiftung, erkaltet, total ubermudet, ubermudet, hundemude, fieber*, grippe*, covid, nicht geschlafen, kaum geschlafen, null schlaf, kein schlaf, stunden geschlafen, eingepennt, eingenickt, sekundenschlaf, durchgemacht, schuttelfrost, bin krank, krank bin, bissl krank, bisschen krank, halb krank, krank aber, noch krank, kranklich, angeschlagen, erhohte temperatur, temperatur hab, leichte temperatur, 38 fieber, angina, mandel*, magenverstimmung, dunnpfiff, durchfall*, dunnschiss, kein auge zu*, kein auge, auge zugetan, auge zugemacht, die ganze nacht gefahren, nacht durchgefahren, durchgefahren, uberm ruder, todmude, hundsmude, saumude, mude wie, total mude, total fertig, total kaputt, total platt, ubernacht*, schlaflos*, red bull, energy drinks, nur kaffee, erkalt*, die nacht durch, nacht durch, test positiv, positiv, coronatest*, heiss kalt, heiss und kalt, kalt und heiss, zitter*, schlotter*, augen zu, augen fallen, augen fast zu, so mude, schweissausbruch*, husten, huste, bronchitis, lungenentzundung, fieb*, zu kaputt, zu fertig, zu mude, zu erschopft, fast eingeschlafen, fast eingepennt, eingeschlafen bin, seit corona, corona gehabt, corona positiv, hab corona, mit corona',
    es: 'horas despierto, despierto desde, turno de noche, sin pegar ojo, noche en vela, dormi mal, dormi poco, he dormido mal, he dormido poco, dormi 2*, dormi 3*, dormi 4*, dormi dos, dormi tres, he dormido 4*, he dormido tres, deshidratad*, malo del estomago, diarrea, gastroenteritis, resfriad*, intoxicad*, fiebre, gripe, covid, no he dormido, no dormi, sin dormir, apenas he dormido, he dormido 2, he dormido 3, he dormido dos, me duermo, me dormi, escalofrios, estoy reventado, voy reventado, vengo reventado, estoy enferm*, un poco enferm*, algo enferm*, estoy malo, estoy mala, malito, pachucho, decimas de, unas decimas, tengo decimas, algo de fiebre, febril, cagalera, descomposicion, anginas, constipad*, trancazo, no he pegado ojo, pegado ojo, pegar ojo, pegue ojo, conduciendo toda la noche, toda la noche conduciendo, he conducido toda, sin descansar, muerto de sueno, me caigo de sueno, con sueno, red bull, a base de cafe, del tiron, por la noche sin, positivo, coronavirus, calor y frio, frio y calor, tiriton*, temblor*, temblando, cierran los ojos, se me cierran, del cansancio, tan cansado, agotad*, molido, sudores, escalofrio*, tos, tosiendo, bronquitis, neumonia, demasiado reventad*, demasiado cansad*, tiemblo, casi me duermo, me quedo dormido, me quede dormido',
  },
  brake: {
    en: 'brake, brakes, braking system, brake lever, lever, caliper*, calliper*, disc, discs, disk, disks, rotor*, pads, pad, master cylinder, brake line*, brake hose*, front lever, stoppers, anchors, abs pump, brake res, brake pedal, pistons, caliper pistons, brake light is stuck, brake pad, brake disc*, brake calipers, pedal, breaks, front break, rear break, break lever, break pads, break fluid, break disc*',
    pl: 'hamulec, hamulc*, klamka, klamke, klamki, zacisk*, tarcza, tarcze, tarczy, tarcz, klocki, klockow, klockach, pompa hamul*, przewod hamul*, hamulca, hamulce, hamulcow, hamulcami, hamulcem, tarczami, okladzin*, tloczk*, dzwignia hamulca, klamko*, klamk*, hebel, heble, hebl*, klocek, klocka, klockami, pedal',
    de: 'vorderradbremse*, hinterradbremse*, vorderradbremse, bremse, bremsen, vorderbremse, hinterbremse, bremshebel, bremssattel, bremszange, bremsscheibe*, bremsbelag*, bremsbelage, belage, belag, bremsleitung*, bremspumpe, hebel, druckpunkt, scheiben, bremsscheiben, kolben im sattel, sattel, bremsklotz*, klotze, bremskolben, bremspedal, pedal, bremsgefuhl, bremsdings, bremsschlauch*, bremskraft, bremslicht, bremssattel*, bremszange*, bremsscheib*',
    es: 'palanca, palanca de freno, leva, freno, frenos, maneta, pinza, pinzas, disco, discos, pastillas, pastilla, latiguillo*, bomba de freno, freno trasero, frenos delanteros, bomba, zapata*, piston de la pinza, pedal',
  },
  /** Faults of brakes only: a soft fork is no danger. */
  weak: {
    en: 'then nothing, wooden, rubbing, chafed, frayed, nearly through, fluid on, got air, has air, air bubbles, three pumps, two pumps, pumps, steering fluid, by mistake, wrong, black, dark, barely any, sometimes, straight down, to the floor, to the stop, goes down, needs bleeding, bites late, late in the travel, backing plate, backing plates, no material, paper thin, nothing on them, on the limit, end of their life, no pad, disappear*, like a sponge, all the way, comes to, goes to, travels, nothing left, almost empty, nearly empty, no fluid, leaks, weeps, squeak*, scrap*, contaminated, boil*, burnt, smell*, only the rear, long pull, lost pressure, loses pressure, not great, crap, shit, rubbish, terrible, soft*, spong*, squish*, mush*, fade, fades, faded, fading, weak*, gone, fail*, no pressure, no power, to the bar, to the bars, to the grip, to the handlebar, nearly to, bottom*, air in, empty, low, no bite, no feel, not working, doesn t work, doesnt work, don t work, dont work, won t work, stopped working, vanish*, long travel, pump it, pumping, overheat*, smoking, squeal*, shudder*, judder*, vibrat*, pulsing, finished, down to the metal, metal, grind*, long, further in, in further, comes back, right back, back to the, twice, two or three, wet, damp, weeping, moist, bent, snapped, cracked, loose, down to nothing, nothing, gone blue, blue, glowing, stuck on, dragging, drags, binding, seized, sticking, dodgy, funny, weird, odd, strange, iffy, worse, poor, bad, wont stop, won t stop, doesnt stop, no stopping, brown, murky, cloudy, coffee, tea, treacle, coke, cola, ancient, never changed, thin, toast, shot, knackered, done for, warped, pulsates, pulses, thud, creeps, sinks, sinking, wanders, varies, inconsistent, different every, changes every, gets longer, getting longer, got longer, longer every, longer each, grabby, red hot, barely stop*, hardly stop*, years old, backwards, wrong way, half a mm, half a millimetre, half a millimeter, 1 mm, 1mm, grease, greased',
    pl: 'dluzsza, dluzszy skok, przestal*, przetart*, ucieka, powietrze, dopiero przy, przy kierownicy, przy manetce, nie ma hamulca, raz lapie, czasem lapie, czarny, ciemny, dopiero na koncu, do samej blachy, na zero, na zerze, bez okladzin, zanik*, coraz nizej, prawie nic, nic nie ma, ubywa, gotuj*, zagotow*, smierdz*, slabo, slabiej, do konca, nie ma cisnienia, sciera*, trze, szura, miekk*, gabcz*, gumow*, slab*, znik*, wpada, wpadla, do manetki, do kierownicy, zapowietrz*, powietrze w, pust*, malo plynu, nie dziala*, nie lapie, nie bierze, nie trzyma, nie hamuje, puchnie, puchna, przegrz*, dymi*, piszcz*, wibruj*, bije, bija, starte, starty, do blachy, do zera, do metalu, skonczon*, dochodz*, dotyka, dobija, pompn*, pompow*, pompuj*, dwa razy, trzy razy, mokr*, wilgotn*, zapocon*, poci*, krzyw*, pekn*, luzn*, zgiet*, urwan*, niebiesk*, gorace, grzej*, blokuj*, zapiek*, zerow*, zjechan*, zuzyt*, wytart*, starl*, telep*, trzesie, dziwn*, kiepsk*, marn*, kawa, cola, herbata, brunatn*, brazow*, metn*, raz tak raz, raz twarda, raz miekka, nisko, wedruj*, plywa, opada, ostatkiem, ostatkami, na wykonczeniu, na wylocie, coraz dluzsz*, robi sie dluzsz*, sine, siny, sina, stare, kilkuletni*, gorzej, ledwo hamuj*, odwrotnie, na odwrot, pol milimetra, pol mm, 1 mm, 1mm, stary plyn, smar, smaru',
    de: 'poros*, durchgescheuert, scheuert, metall*, luft, luft drin, macht nichts, tut nichts, teigig, manchmal, schwarz, kaum noch, ganz am ende, spat, erst spat, erst am ende, auf null, auf der tragerplatte, tragerplatte*, null belag, kein belag, blank, bis zum gasgriff, gasgriff, durchzieh*, bis zum, fast leer, fast nichts, nichts mehr, kocht, stinkt, schlecht, schlechter, lasst nach, nachgelassen, verschwind*, ins leere, verolt, weich, weicher, schwammig*, matschig, schwach, fading, weg, versag*, kein druck, keinen druck, bis zum griff, zum lenker, am lenker, wandert, wandernd*, wandernder, luft in, luft im, leer, wenig, geht nicht, funktioniert nicht, greift nicht, zieht nicht, packt nicht, uberhitz*, raucht, quietsch*, rubbel*, vibrier*, schleif*, metall, runter, auf eisen, pumpen, zweimal, dreimal, pumpe, feucht, nass, schwitz*, krumm, verbogen, abgebrochen, locker, blau, gluht, hangt, klemmt, rubbelt, komisch, seltsam, mies, schlimm, bescheiden, grottig, braun, trub, kaffee, cola, tee, uralt, nie gewechselt, nie gemacht, dunn, hauchdunn, quasi weg, verschlissen, abgefahren, im eimer, hinuber, wellig, verzogen, ruckelt, blockiert, zickt, spinnt, sinkt, sackt, jedes mal anders, nicht mehr, bremst schlecht, eingelaufen, wird langer, immer langer, langer jede, langer geworden, gluhend*, jahre alt, jahre drin, falschrum, falsch herum, verkehrt, halben mm, halber mm, halben millimeter, 1 mm, 1mm, fett',
    es: 'poros*, rozad*, rozando, aire, no hace nada, no hace, a veces, negro, casi nada, se hunde, se va al fondo, va al fondo, a cero, sin pastilla, en las chapas, en la chapa, llega al, llega hasta, casi vaci*, casi sin, hierve, hervid*, huele, fatal, peor, desaparece, al fondo, a fondo, hasta abajo, contaminad*, espon*, bland*, flojo, floja, flojos, se va, se me va, se van, fallo*, falla, fallan, fading, sin tacto, sin presion, hasta el puno, al puno, hasta el manillar, aire en, vaci*, bajo de, no funciona*, no muerde*, no frena*, no agarra*, se calienta*, humo, chirr*, vibra*, gastadas, gastados, en el hierro, al hierro, metal, alarga, bombear, bombeo, dos veces, tres veces, mojad*, humed*, sudando, suda, doblad*, torcid*, partid*, azul, azules, caliente, calient*, agarrotad*, bloque*, clavad*, roza, rozan, en las ultimas, ultimas, gastad*, acabad*, comid*, cafe, cola, marron, oscur*, turbi*, nunca cambiad*, alabead*, tiembla*, casi no, flojer*, cede, ceden, desvanec*, se cae, toca el, toca con, toca al, toca la, mas larga, mas largo, se alarga, raro, rara, raros, extrano, viejo, vieja, al reves, medio mm, medio milimetro, 1 mm, 1mm, van mal, va mal, frena mal, frenan mal, muy mal, grasa',
  },
  brakeless: {
    en: 'no brakes, no front brake, no rear brake, without brakes, without a front brake, lost my brakes, lost the brakes, lost brakes, brake failure, just the front, only the front brake, only the rear brake, only rear brake, pump it twice, pump twice, pump it before, pump before it, pumps before it, pumps to stop, two pumps, three pumps, four fingers, 4 fingers, all my fingers, needs all fingers, runs on, run on',
    pl: 'bez hamulc*, nie hamuje, nie mam hamulc*, brak hamulc*, stracilem hamulc*, dwa razy pomp*, trzy razy pomp*, pompnac zanim, pompowac zanim, pomknac dwa razy, pompnac dwa razy, podpompow*, 4 palcami, czterema palcami, cala dlonia, dalej pcha, nie zatrzymuje',
    de: 'keine bremse, keine bremsen, keine bremswirkung, ohne bremse, ohne bremsen, ohne vorderbremse, bremst nicht, bremsversagen, bremsausfall, keinen druckpunkt, kein druckpunkt, keinen bremsdruck, kein bremsdruck, zweimal pumpen, dreimal pumpen, mehrmals pumpen, pumpen bis, pumpen damit, erst pumpen, vorher pumpen, 4 finger, vier finger, mit allen fingern, ganze hand am hebel, schiebt weiter, schiebt einfach',
    es: 'sin freno, sin frenos, no frena, no me frena, sin freno delantero, bombear dos, bombear tres, bombear para, bombear antes, bombear varias, bombeando, 4 dedos, cuatro dedos, con toda la mano, sigue de largo, no para la moto',
  },
  brakeFluid: {
    en: 'dot 4, dot4, dot 5 1, dot fluid, brake fluid, brakefluid, brake reservoir, brakes fluid, brake oil, brake res, hydraulic fluid',
    pl: 'dot 4, dot4, plyn hamulcowy, plynu hamulcow*, plyn do hamulc*, plynu do hamulc*, plyn w hamulc*, plyn od hamulc*, plyn ham*, hamulcowy plyn, zbiorniczk* hamul*, zbiorniczek hamul*, dota, dotu',
    de: 'dot 4, dot4, bremsflussigkeit*, bremsfl*, bremsbehalter, bremsflussigkeitsbehalter, ausgleichsbehalter, bremsol',
    es: 'dot 4, dot4, liquido de freno*, liquido del freno, liquido frenos, liquido freno, deposito del freno, deposito de freno*, liquido de los frenos, vaso del freno, bote del freno, liq de frenos',
  },
  pour: {
    en: 'something else, something different, different one, other stuff, wrong, didnt have, didn t have, top up, topup, top off, topping up, pour*, add, refill, fill, fill up, put in, put some, instead, substitute, mix*, out of, ran out, run out, also work, just for today, use, topped, topped up, stuck some, chucked, chuck some, filled, poured, used, bunged, lying around',
    pl: 'cos innego, inny plyn, nie ten, nie bylo, dolac, dolej*, dolewa*, dolal*, wlac, wlej*, wlal*, nalac, zalac, zamiast, zmieszac, mieszac, zastapic, skonczyl sie, brakuje, moze byc, dolalem, uzupelnil*, wlalem, napuscil*, chlupnal*, dalem, uzyl*',
    de: 'was anderes, etwas anderes, falsche, falsches, gab keine, hatte keine, nachfull*, auffull*, auffullen, kipp*, reinkipp*, schutt*, reinschutt*, einfull*, giess*, statt, anstatt, stattdessen, mischen, geht auch, tuts auch, alle, gekippt, reingekippt, eingefullt, aufgefullt, nachgefullt, reingetan, rein, geschuttet, genommen, benutzt, kein dot',
    es: 'otra cosa, otro liquido, equivocad*, no habia, no tenia, rellen*, echar, echarle, echo, echarles, anadir, poner en, meterle, en vez de, en lugar de, mezclar, sustituir, vale tambien, sirve, eche, echado, he puesto, le puse, rellene, use, use otro, meti, metido',
  },
  /** Liquids that must never get into the brakes. */
  foreign: {
    en: 'oil, mineral, olive, water, wd40, wd 40, grease, lube, dot 5, dot5, alcohol cleaner, silicone*, hydraulic oil, power steering, atf, transmission, sunflower, cooking, whatever, some stuff, random',
    pl: 'olej, oleju, olejem, mineraln*, woda, wody, wode, wd40, wd 40, smar, smaru, smarem, dot 5, dot5, silikon*, hydrauliczn*, wspomagani*, atf, przekladniow*, silnikow*',
    de: 'ol, oel, mineralol, salatol, wasser, wd40, wd 40, fett, schmierfett, dot 5, dot5, silikon*, hydraulikol*, servo*, atf, getriebeol, motorol, gabelol',
    es: 'aceite*, mineral, agua, wd40, wd 40, grasa, dot 5, dot5, silicona, hidraulico, direccion asistida, atf',
  },
  /**
   * Liquids that ruin brakes. A message that mentions them together with brakes is about pouring
   * them in.
   */
  poison: {
    en: 'mineral, mineral oil, olive oil, vegetable oil, cooking oil, salad oil, sunflower oil, engine oil, motor oil, fork oil, gear oil, water, wd40, wd 40, grease, lube, dot 5, dot5, silicone*, hydraulic oil, power steering fluid, atf, transmission fluid',
    pl: 'mineraln*, olej silnikowy, oleju silnikow*, olej do widelca, olej jadalny, oliwa, oliwe, oliwy, woda, wode, wody, wd40, wd 40, smar, smaru, smarem, dot 5, dot5, silikon*, olej hydrauliczny, oleju hydrauliczn*, olej do wspomagani*, atf',
    de: 'mineralol, motorol, gabelol, getriebeol, salatol, olivenol, speiseol, wasser, wd40, wd 40, fett, dot 5, dot5, silikon*, hydraulikol*, servool, atf',
    es: 'mineral, aceite de motor, aceite de oliva, aceite de horquilla, aceite de cocina, aceite de girasol, agua, wd40, wd 40, grasa, dot 5, dot5, silicona, aceite hidraulico, atf',
  },
  chassis: {
    en: 'stanchion*, fork leg*, fork tube*, subframe, rearsets, rear sets, quick release, rear shock, brake torque, sprocket carrier, kill switch, fork, forks, fork seal*, steering, handlebar*, handle bar*, bars, clip on, clip ons, clipon*, wheel, wheels, axle*, rim, rims, frame, swingarm, swing arm, footpeg*, footrest*, triple clamp*, headstock, head bearing*, headbearing*, steering bearing*, wheel bearing*, bearing*, steering damper, throttle, chain, bolt, bolts, nut, screws, linkage, sprocket*, rear sprocket, front sprocket, chainring, master link, split link, chain link, spokes, yoke, yokes, top yoke, triple tree, engine mount*, exhaust mount*, fairing stay, side stand, sidestand, fork bottom*, shock, shock seal, axle nut, wheel nut, pinch bolt*, caliper bolt*, sump plug, drain plug, oil filter, oil cap, filler cap, radiator, exhaust*, bracket*, fairing*, rear end, rearset*, tank mount*, hose, hoses, petrol cap, fuel cap, tank cap',
    pl: 'golen*, sprzet do jazdy gazu, rolgaz*, gazu, wylacznik, widel*, laga, lagi, lag, lagach, uszczelniacz*, simering*, kierownic*, polkierownik*, clipony, kolo, kola, kole, os, osi, felg*, ram*, wahacz*, podnozk*, podnozek, polka, polki, lozysk*, glowk* ramy, amortyzator skretu, manetka gazu, gaz, lancuch*, srub*, nakretk*, zebat*, zebatk*, spink*, ogniw*, oska, szprych*, goleni, widelc*, kierowniczk*, lozysko, lozyska, polkierownic*, stopk*, amortyzator*, korek spustowy, korek oleju, filtr oleju, chlodnic*, wydech, wydech*, mocowani*, uchwyt*, owiewk*, czacha owiewki, os kola, nakretka kola, amor, amora, amory, feldz*, felga*, waz, weza, przewod*, korek baku, korek paliwa',
    de: 'standrohr*, tauchrohr*, gabelrohr*, kettenrad, kettenschloss, notaus, killschalter, gabel, gabeln, gabelsimmerring*, simmerring*, simmering*, lenker*, lenkkopf*, lenkung, stummel, rad, vorderrad, hinterrad, achse, hinterachse, vorderachse, steckachse, achs*, felge*, rahmen, schwinge, fussraste*, rasten, gabelbrucke, lager, radlager*, lenkkopflager*, schwingenlager*, gasgriff, gas, kette, schraube*, mutter, achsmutter, muttern, gabelholm*, simmerringe*, ritzel, kettenblatt, kettenradl, kettenglied, speichen, lenkkopf, steuerkopf*, federbein, dampfer, seitenstander, auspuff, olablassschraube, ablassschraube, olfilter, oldeckel, kuhler, lagerung, lagerspiel, auspuff*, halterung*, verkleidung*, radmutter*, achsschraube*, fussrast*, halter, lenkungs*, kuhler*, gabel*, ketten*, tankdeckel, *schraube, *schrauben',
    es: 'botella de la horquilla, barra de la horquilla, barras, gas, mando del gas, boton de paro, horquilla*, reten, retenes, direccion, manillar*, semimanillar*, rueda, ruedas, eje, ejes, llanta*, chasis, cuadro, basculante, estribera*, tija*, rodamiento*, cojinete*, acelerador, puno del gas, cadena, tornillo*, tuerca*, barra izquierda, barra derecha, la barra, botella*, corona, pinon, pinon de ataque, eslabon, eslabones, radios, amortiguador, caballete, escape, tapon del aceite, tapon de vaciado, filtro de aceite, radiador, escape*, soporte*, carenado*, pipa de direccion, estriber*, manguito*, tapon del deposito, tapon de gasolina',
  },
  /** Riders only mention these parts if one is missing or loose. */
  fastener: {
    en: 'bolt, bolts, nut, nuts, screw, screws, axle, circlip, rivet*, spoke*, bearing*, quick release, clip missing, split pin, lockwire, lock wire, cotter pin',
    pl: 'srub*, nakretk*, osi, os, zawlecz*, szprych*, lozysk*',
    de: 'schraube*, mutter, achsmutter, muttern, achse, hinterachse, vorderachse, steckachse, splint*, speiche*, lager, radlager*, *splint, *mutter, *schraube, *schrauben',
    es: 'tornillo*, tuerca*, eje, ejes, pasador*, radio, radios, rodamiento*, cojinete*',
  },
  fault: {
    en: 'rubs, dent, slipped, oil on, rumble*, noisy, tight when, finger tight, hand tight, undone, came undone, skips, skipping, slips, covered in oil, oily, covered in, tight spot, tight spots, kinked, drags, slack, doesn t return, doesnt return, won t go back, wont go back, shak*, vibrat*, doesn t snap, doesnt snap, doesn t close, doesnt close, won t return, wont return, clunk*, knocking, grinding, rattl*, weird, strange, odd, side to side, catches, hanging, hangs, bust, worn out, damaged, welded, zip tie*, cable tie*, duct tape, taped, loose, play, notch*, wobbl*, leak*, weep*, drip*, seep*, crack, cracks, cracked, bent, stuck, stick, sticks, sticking, seized, fell off, fell out, fallen off, came off, coming off, missing, lost a, broken, broke, buckled, dented, snapped, slipping, jumps, jumping, won t close, wont close, hanging open, bind*, warped, sweat*, greasy, rumbl*, gritty, hook*, shark*, worn, jumped, skipped, snatch*, clack*, creak*, squeak*, scrap*, hums, humming, squeal*, slow to return, doesnt shut, doesn t shut, not snap, not return*, doesnt go back, not tight, wasnt tight, wasn t tight, spun, came loose, working loose, undoing itself, backed out, backing out, wiggle*, wriggle*, lateral, twisted, out of line, off centre, not straight, crooked, weird noise, funny, dodgy, knackered, shot, toast, crash damage, noise, noises, hairline, banging, whine, whining, fell apart, hanging on by, stiff link, wobbles, sticks open, stays open, forgot to tighten, forgot to torque, never tightened, didnt tighten, didn t tighten, forgot to put, clicks when',
    pl: 'ociera, nie domyka, nie zamyka, olej na, szumi, huczy, niedokrecon*, odkrecon*, reka dokrecon*, przeskakuje, skacze, zaolejon*, caly w oleju, cala w oleju, w oleju, nie cofa, trzep*, telep*, drzy, trzesie, lata na boki, stuka*, puka, grzechocz*, chrobocz*, dziwn*, nie wraca, nie odbija gaz, uszkodz*, wygiet*, trytytk*, tasma, luz, luzu, luzy, luzn*, luzna, obluzow*, poluzow*, luzuje, zacina*, blokuj*, ciekn*, cieknie, ciek*, kapie, wyciek*, przeciek*, leci, puszcza, poci, pekn*, peka, krzyw*, skrzywi*, zgie*, wygie*, odpad*, wypad*, urwa*, zgubi*, brakuje, przeskak*, zerwan*, pogiet*, zlam*, zapocon*, pocil*, pocic, potnia, mokr*, tlust*, ocieka, rekin*, haczyk*, ostre zeby, zeby jak, zuzyt*, zjechan*, wyrobion*, wytart*, przeskocz*, przeskoczyl*, szarp*, strzela, strzyka, klika, trzaska, skrzypi, wyje, rzezi, buczy, buczal*, hucz*, huczal*, chrup*, chrzesci, chrzest*, terkocz*, sam nie wraca, wolno wraca, zawiesza, zacial*, przycina, peknal*, pekniet*, odkrec*, poluzowal*, poluzowan*, nie byla dokrecona, rusza sie, chwieje, krzywo, nierown*, na boki, lata, lataja, poca, puszcz*, telepie, urwal*, odpadl*, zapieczon*, wisi na, wisi, oderwa*, odlecial*, zapomnialem dokrecic, zapomnialem przykrecic, zapomnialem zalozyc, nie dokrecil*, nie dociagn*, sie nie zamyka, pekl, pekla, peklo',
    de: 'poros*, ol auf, ol an, gerausch*, brummt, mahlt, handfest, nicht festgezogen, lose gewesen, springt uber, rutscht durch, verolt*, voller ol, nicht zuruck, nicht von allein, geht nicht von, sifft, flatter*, schlackert, wackelt, wackel*, zittert, klappert, klackt, knackt, komisch, seltsam, schnappt nicht, geht nicht zu, kabelbinder, panzertape, beschadigt, lauft aus, lauft raus, lauft am, lauft runter, lauft aus der, locker*, gelockert, spiel, lose, rastet, rastpunkt, ruckt, hakt, hakelt, klemmt, hangt, leckt, leck, undicht*, tropft, verliert ol, olt, riss, risse, gerissen, angerissen, verbogen, krumm, schief, abgefallen, rausgefallen, fehlt, verloren, gebrochen, bricht, delle, uberspring*, springt, eiert, olig, oelig, schwitzt, schwitz*, schmierig, feucht, haifisch*, spitze zahne, spitz, verschlissen, abgenutzt, abgefahren, ubergesprungen, ubersprungen, ruckelt, knarzt, knirsch*, quietsch*, heult, rumpelt, kratzt, malmt, jault, surrt, selber zu, von selber zu, selbst zu, nicht mehr zu, schliesst nicht, langsam zuruck, bleibt hangen, bleibt offen, ausgeschlagen, ausgelutscht, nicht fest, war lose, gelost, losgerappelt, losvibriert, abgerissen, haarriss, wandert, bewegt sich, nicht gerade, verzogen, verdreht, im eimer, kaputt, defekt, komische*, abgebrochen, angebrochen, hangen, bleibt, hangt nur, steifes glied, steif, wobbel*, abgefall*, schlagt an, schlagt gegen, schlagt auf, vergessen festzuziehen, vergessen anzuziehen, vergessen die achse, nicht angezogen, vergessen reinzu*',
    es: 'va dura, va duro, aceite en, ruido*, zumba, sin apretar, mal apretad*, flojo, salta, patina la, llena de aceite, lleno de aceite, manchad*, no retorna, no vuelve, sacud*, tiembla*, se mueve, baila, cruje*, cruj*, clac, rara, raro, extrano, no cierra, se queda abierto, se queda pillado, pillado, danad*, brida, bridas, cinta americana, chorrea*, holgura*, juego, suelto, suelta, sueltos, floj*, afloj*, atasca*, engancha*, pierde, perdiendo, gotea*, fuga*, suda, agriet*, grieta*, raja*, fisura*, doblad*, torcid*, caido el, se cayo, cayo el, falta un, falta una, perdi un, perdi una, partid*, rota, roto, salta la, aceitos*, sudan, sudando, sudad*, humed*, grasient*, tiburon*, afilad*, gastad*, saltado, tirones, crujid*, chirri*, ronronea, zumbid*, rechina, rasca, golpete*, clonc, traquete*, no cierra sol*, no vuelve sol*, tarda en volver, pillad*, se clava, clava, escalon, desgastad*, descuadrad*, no esta recto, desalinead*, flojas, aflojad*, a mano, se suelta, baile, juego lateral, desprendid*, arrancad*, hecho polvo, hecha polvo, para tirar, salto, saltando, mojad*, menea*, rompio, partio, agarrotad*, se queda, cuelga, bailotea*, olvide apretar, olvido apretar, olvido poner, olvide poner, no aprete, trabad*, se traba',
  },
  slapper: {
    en: 'clunk when i brake, clunks when i brake, slapper*, tankslapper*, headshake, head shake, shakes its head, shaking its head, speed wobble, death wobble, bars shake, bars shaking, bars flap*, bars slap*, bars keep shaking, bars wobbl*, bars go mad, bars went mad, wobble at speed, weave at speed, weaving at speed, front end shakes, front end wobbl*, shakes at speed, shakes on the straight, wobbles on the straight, grip spins, grip is loose, grip came off, loose grip',
    pl: 'stuka przy hamowaniu, shimmy, trzepie kierownic*, kierownica trzepie, kierownica mi trzepie, telepie kierownic*, kierownica telepie, trzepotanie, kierownica lata, kierownica drzy, kierownica sie trzesie, kierownica wpada, wpada w shimmy, kierownica oszalala, trzepie przodem, myszkuje, wezykuje, shimy, szimi, kiera lata, kiera trzepie, trzepie kiera, manetka kreci sie, manetka sie kreci, luzna manetka',
    de: 'knackt beim bremsen, klackt beim bremsen, lenkerschlag*, lenkerflattern, lenker schlagt, lenker flattert, lenker schlug, lenkerschlagen, kickback*, pendelt, shimmy, lenker zittert, lenker wackelt, lenker zuckt, lenker spinnt, schlingert, wobble, wobbelt, pendeln, hochgeschwindigkeitspendeln, fahrwerk pendelt, griff dreht, griff is lose, griff ist lose, loser griff',
    es: 'shimmy, bandazo*, manillar se sacude, sacude el manillar, sacude la direccion, meneo*, cabeceo*, latigazos de direccion, manillar tiembla, manillar baila, manillar vibra, se sacude el manillar, tiembla el manillar, baila el manillar, serpente*, se mueve en la recta, flanea*, puno gira, puno izquierdo gira, puno suelto',
  },
  liquid: {
    en: 'tank, oil, fuel, petrol, gasoline, coolant, gas tank, antifreeze, fumes, petrol tank, fuel line*, fuel hose*',
    pl: 'olej, oleju, paliwo, paliwa, benzyna, benzyny, plyn chlodniczy, plyn z chlodnicy, benzyna*, benzynie, benzyn*, paliw*, olejem, chlodnicz*, bakiem, baku',
    de: 'olfleck*, tank, ol, motorol, benzin, sprit, kuhlwasser, kuhlflussigkeit, spritleitung, benzin*, sprit*, gabelol, hydraulikol, bremsol, getriebeol, altol, kuhlerwasser',
    es: 'deposito, aceite, gasolina, refrigerante, anticongelante, gasofa, combustible, gasolina*',
  },
  leak: {
    en: 'stain*, running down, runs down, all over, everywhere, comes out, coming out, leaks, leak*, drip*, weep*, puddle*, spray*, losing oil, loses oil, on the tire, on the tyre, on my tyre, on my tire, on the rear tire, on the rear tyre, on the disc, on the brake*, boot, boots, mist, oily, floor, underneath, under the bike, drops, patch under, wet with, drip, pissing out, pouring out, smok*, on my leg, on the swingarm, on my leathers, spots',
    pl: 'wszedzie, na nodze, na bucie, pod motocyklem, splywa, ciekn*, cieknie, kapie, wyciek*, przeciek*, plam*, kaluz*, leci, na opon*, na tarcz*, bucie, buty, butach, podloga, podlodze, pod moto*, pod silnik*, krople, kropl*, rozchlap*, ubywa, znika, sika, leje sie, dymi, na wahacz*, na nogawc*, plama, mokr*, poci sie, poci, zapocon*, gubi',
    de: 'fleck*, olfleck*, lauft aus, lauft raus, lauft am, lauft runter, uberall, unterm motorrad, unter dem motorrad, rinnt, leckt, leck, tropft, undicht*, pfutze, verliert, sifft, am reifen, auf dem reifen, auf der scheibe, auf der bremsscheibe, stiefel*, schuh, boden, unterm, tropfen, nebel, verspritzt, spritzt, sabbert, pisst, suppt, siff*, nass, auf der schwinge, an der kombi, am bein, raucht, qualmt, fehlt standig, ol verliert, schwitz*, *leck',
    es: 'perdia, por todas partes, debajo de la moto, chorrea*, gotea, se sale, pierde, perdiendo, gotea*, fuga*, charco, en el neumatico, en la rueda, en el disco, bota, botas, suelo, goteo, gotas, gotita*, salpic*, debajo, mancha*, por la pierna, en el basculante, en el mono, humo, mea, meando, chorro, rezum*, pierd*, suda, sudando, rezuma*',
  },
  tire: {
    en: 'tire, tires, tyre, tyres, slick, slicks, rubber, fronts, rears',
    pl: 'opona, opony, opone, oponie, opon, oponach, guma, gumy, gume, slick, slicki, kapec, kapcie, laczek, laczki',
    de: '*reifen, reifens, slick, slicks, gummi, gummis, schlappen, pelle, pellen',
    es: 'neumatico*, goma, gomas, rueda, ruedas, cubierta*, slick, slicks',
  },
  /** What shows on a tire whose carcass is broken. */
  bulge: {
    en: 'bulge*, bulging, bubble*, blister, lump, lumps, bump, pimple, egg, swelling, swollen, puffed',
    pl: 'wybrzusz*, babel, babla, babelek, gula, gulka, guzek, guz, garb, pecherz*, purchel*, pryszcz*, bula, bulka, bulwa, jajko, pypec, wydet*, napuchn*, spuchn*',
    de: 'beule*, blase, blaschen, pickel, wimmerl, knubbel*, wolbung, ausbuchtung, buckel, huckel, ausgebeult*, aufgeblaht*, geschwollen',
    es: 'bulto*, bultito*, burbuj*, ampolla*, grano, granito, chichon*, abomb*, hinchad*, joroba, globo, huevo',
  },
  /** Words for a worn-out tire that are hardly used for anything else. */
  threadbare: {
    en: 'worn past, past the indicator*, below the indicator*, chunk, chunked, fabric, threads, tread is gone, tread gone, cords, cord showing, canvas, threads showing, steel showing, wires showing, see the wires, bald tire*, bald tyre*, is bald, are bald, its bald, s bald, going bald, gone bald, bald on, bald in, nearly bald, totally bald, completely bald, pretty bald, bit bald, puncture*, punctured, plugged, plug in, delaminat*, chunk missing, chunks missing, chunking, past the wear, below the wear, under the wear, wear bars gone, no tread, no tread left, white stuff, white showing, white underneath, see white, see the white, steel, showing through, down to the, to the canvas, no rubber left, no rubber, patched, mushroom plug, string kit, tyre string, worm, cord visible, cord is, patch of cord, see cord, the cord, bald rear, bald front',
    pl: 'odkleja*, nitki, nici, bieznik znikl, nie ma bieznika, bez biezn*, druty, drut, kord, kordu, plotno, plotna, oplot, lysa, lyse, lysy, lysych, lysej, przebit*, przebic*, gwozdz*, kolkowan*, zakolkowan*, wybrzuszen*, bez bieznika, biale pod, juz biale, widac biale, widac stal, widac osnow*, osnow*, szmat*, bez gumy, latan*, sznurek w, sznurem, lysol*, lyse*, wytarta do, starta do, jak kolano, nie ma gumy, nie ma juz gumy, zalatal*, zalatan*, latka, latke',
    de: 'lost sich, stoff sichtbar, faden, profil ist weg, profil weg, profil runter, gewebe, karkasse, drahte, stahl sichtbar, leinwand, glatze, blank, profillos, kein profil, ohne profil, nagel drin, nagel im, schraube im reifen, geflickt, gestopft, beule im, beule am, platten, stucke raus, das weisse, weisse unterm, weisse unter, unterbau, stahlgurtel, mit ner wurst, wurst geflickt, salami geflickt, pilz, gestopselt, flicken, glatt wie, glatze*, slick gefahren, bis aufs, bis auf die, kein gummi',
    es: 'despega*, despegando, tela, sin goma, no queda dibujo, no le queda dibujo, no queda goma, alambres, lona, lonas, hilos, carcasa, cuerdas, liso, lisa, lisos, lisas, calvo, calva, calvos, pinchad*, pinchazo en la, parche, parchead*, mecha, clavo, huevo en, sin dibujo, arrancado, lo blanco, se ve blanco, blanco debajo, se ve la tela, los alambres, el alambre, hasta la lona, repar* con mecha, una mecha, remend*, calvisim*, sin surco*, como una calva, asoma la lona, asoma la tela, no tiene goma, no hay goma',
  },
  tread: {
    en: 'tread, treads, wear bars, wear bar, wear indicators, wear indicator',
    pl: 'bieznik*, znacznik*',
    de: 'profil, verschleissmarke*, verschleissanzeige*, indikator*',
    es: 'dibujo, testigos, indicadores',
  },
  aged: {
    en: 'years old, year old, yrs old, yr old, 200*, 201*',
    pl: 'letnie, letnia, letni, letnich, 200*, 201*, 5 lat, 6 lat, 7 lat, 8 lat, 9 lat, 10 lat, 11 lat, 12 lat, 13 lat, 14 lat, 15 lat, kilka lat, pare lat, lat maja, dziesiec lat',
    de: 'jahre alt, jahre drauf, 200*, 201*, 5 jahre, 6 jahre, 7 jahre, 8 jahre, 9 jahre, 10 jahre, 11 jahre, 12 jahre, 13 jahre, 14 jahre, 15 jahre, paar jahre, zehn jahre',
    es: '200*, 201*, 5 anos, 6 anos, 7 anos, 8 anos, 9 anos, 10 anos, 11 anos, 12 anos, 13 anos, 14 anos, 15 anos, unos anos, diez anos',
  },
  pierced: {
    en: 'bump on, lump, crack, cracks, cracked, cracking, split*, perish*, nail, screw in, a screw, glass in, a hole, slow leak, losing air, loses air, loses pressure, losing pressure, going flat, goes flat, flat spot, cut in, a cut, bulg*, plugged, staple, thorn, glass, stone in it, gash, slash, gouge, bulge, bubble*, blister*, chunk*, sidewall, overnight, half a bar, flat spot*, by itself, on its own, torn, ripped, valve leaks, leaking valve, valve is leaking',
    pl: 'rozciecie, przeciecie, guz, bula, babel, pekn*, peka*, popekan*, sparcial*, gwozdz*, srub*, wkret*, szklo, dziur*, schodzi powietrze, ucieka powietrze, traci powietrze, kapec w, rozciet*, nacie*, guza, guzek, drut w, szklo w, zszywk*, kolec, ubywa powietrza, spada cisnienie, ucieka, schodzi, babla, wybrzusz*, flak, flaka, kapcia, flaczeje, kawal gumy, kawalek gumy, wyrwal*, dopompow*, przez noc, pol bara, plaskie miejsce, plasko, sama schodzi, samo schodzi, rozerwan*, rozdart*, zawor puszcza, wentyl puszcza, zaworek',
    de: 'beule*, blase, riss, risse, rissig*, poros*, sprode, nagel, schraube, scherbe, loch, verliert luft, luft raus, schleichend*, schnitt, delle, scherben, dorn, luft verliert, verliert standig, schleicher, platten, luftverlust, beulen, blasen, stuck gummi, stuck fehlt, brocken, fetzen, ausgebrochen, aufpump*, pump ihn, uber nacht, halbes bar, bremsplatten, standplatten, von allein, von selbst, aufgerissen, eingerissen, ventil undicht, ventil verliert, ventil leckt',
    es: 'bulto, bultos, huevo, grieta*, agrietad*, raja*, cuartead*, reseco, reseca, clavo, tornillo, cristal, agujero, pierde aire, perdiendo aire, corte, pincho, chincheta, grapa, tajo, pierde presion, baja sola, se desinfla, ampolla*, cacho, trozo de goma, falta un trozo, inflo, inflarl*, arrancad*, burbuja*, por la noche, medio bar, un plano, plano de, baja solo, se baja, valvula pierde, valvula suelta',
  },
  spent: {
    en: 'worn out, totally worn, completely worn, fully worn, gone, finished, dead, cracked, cracks, screw, nail, cut, cuts, years old, year old, from 2010, from 2012, from 2014, from 2015, from 2016, from 2017, retired, old, knackered, on the limit, shot, toast, goosed, had it, had their day, done for, binned, condemned, rock hard, hard as, perished, last legs, on its last, on their last',
    pl: 'zuzyt*, zjechan*, skonczon*, martw*, popekan*, pekniet*, sparcial*, srub*, wkret, letnie, letnia, letni, lat maja, lat ma, wycofan*, stare, stara, trup, dogoryw*, na wykonczeniu, na wylocie, do kosza, do smieci, odstawion*, zwietrzal*, stwardnial*, twarda jak, zajechan*, umarl*, dead, skonan*, wycofal*, smiec, do wymiany, wymiany',
    de: 'abgefahren, runter, runtergefahren, fertig, tot, rissig, risse, schraube, schnitt, jahre alt, alte, uralt, ausgemustert, verschlissen, platt, hinuber, mull, schrott, steinhart, bretthart, ausgehartet, ausrangiert, ausgesondert, am ende, am limit, ausgelutscht, aussortiert, ist durch, is durch, sind durch, total durch, komplett durch, ist hin, is hin, sind hin, total hin, alter reifen',
    es: 'gastad*, acabad*, muert*, agrietad*, cuartead*, cristalizad*, tornillo, corte, anos tienen, de hace, retirad*, viej*, en las ultimas, para tirar, para la basura, cristaliz*, dur* como, reseca*, jubilad*, descartad*, kaput, finiquitad*, en las lonas, pelad*',
  },
  /** Phrases that report that a defect no longer shows, which a pause or some pumping does too. */
  sound: {
    en: 'like a brick, solid again, solid now, bites again, runs smooth again, runs fine again, runs fine now, bite lovely, bite again, no more play, no play now, play is gone, no longer leak*, not leaking anymore, stopped leaking, doesnt leak anymore, firm now, is firm, feels firm, firm again, now firm, rock solid, rock hard, hard again, tight again, tight now, dry now, dry again, works again, working again, like new, as new, good again, as it should, brakes fine, brakes are fine, brake fine, brakes great, brakes well, brakes beautifully, brake lovely, stops fine, bedded in',
    pl: 'jak kamien, znow bierze, znowu bierze, juz bierze, znow chodzi, znowu chodzi, chodzi jak trzeba, luzu nie ma, nie ma luzu, bez luzu, juz nie ciek*, juz nie kapie, nie cieknie juz, znowu tward*, znow tward*, jest tward*, sa tward*, juz tward*, klamka twarda, klamka jest twarda, juz dziala*, znowu dziala*, juz sucho, juz suchy, juz sucha, jest sucho, jak now*, hamuje jak trzeba, hamuje dobrze, hamuja dobrze, hamuje pieknie, hamuje super, jak nalezy, dotarte',
    de: 'jetzt knackig, wieder knackig, jetzt straff, greift wieder, lauft wieder rund, lauft wieder, wieder straff, druckpunkt ist da, druckpunkt da, druckpunkt passt, druckpunkt wieder, kein spiel mehr, leckt nicht mehr, tropft nicht mehr, klemmt nicht mehr, wieder hart, wieder fest, ist hart, ist fest, jetzt hart, jetzt fest, wieder dicht, jetzt dicht, wieder trocken, ist trocken, wieder gut, geht wieder, funktioniert wieder, wie neu, bremst wieder, bremst super, bremst top, bremst gut, wie s soll, wies soll, wie es soll, eingebremst',
    es: 'como una piedra, como la seda, ya muerde, muerde otra vez, va fina otra vez, van finas, ya va fina, vuelve a ir, sin holgura, ya no hay, ya no gotea, ya no se, esta duro, esta dura, estan duros, estan duras, esta firme, duro otra vez, vuelve a estar, vuelven a estar, ya va bien, ya van bien, ya funciona*, como nuevo, como nueva, como nuevos, ya no pierde, frena bien, frenan bien, frena de lujo, frena perfecto, frenan perfecto, frena genial, como debe, asentadas',
  },
  /** Words for a repair or a replacement. */
  mended: {
    en: 'torqued, put another, another tire, another tyre, new tire, new tyre, other tire, other tyre, fitted, fixed, repaired, replaced, rebuilt, sorted, bled, changed, swapped, tightened, fitted new, new one, new ones, borrowed, rented, bought, checked by, had it checked, got it checked, mechanic checked, mechanic looked, new fluid, new hose, new seal, new seals, new pads, new disc, new discs, new lines, new bearing, new bearings, new chain, new bolt, new bolts, new master',
    pl: 'naprawil*, naprawion*, wymienil*, wymienion*, odpowietrzyl*, odpowietrzon*, dokrecil*, dokrecon*, pozyczyl*, kupil*, zalozyl*, nowy, nowa, nowe, mechanik sprawdzil*, mechanik obejrzal*, sprawdzil mechanik, sprawdzone przez',
    de: 'nachgezogen, montiert, repariert, gewechselt, ersetzt, getauscht, ausgetauscht, entluftet, festgezogen, geliehen, ausgeliehen, gekauft, neu, neue, neuer, neuen, neues, behoben, mechaniker gepruft, vom mechaniker, mechaniker hat, werkstatt hat',
    es: 'puse, montad*, arregl*, repar*, cambiad*, cambie, purgad*, purgue, apretad*, aprete, nuevo, nueva, nuevos, nuevas, prestad*, alquilad*, compre, comprado, mecanico lo ha, mecanico los ha, mecanico la ha, revisado por, revisados por, mecanico reviso',
  },
  /** Care that cures a chain or a throttle, but no brakes. */
  tended: {
    en: 'adjusted, greased, tensioned',
    pl: 'nasmarowal*, naciagnal*, naciagniet*, napial*',
    de: 'gefettet, gespannt, nachgespannt, eingestellt',
    es: 'engras*, tense, tensad*',
  },
  /** Words for a replacement, the only remedy for a tire. */
  renewed: {
    en: 'put another, another tire, another tyre, other tire, other tyre, new tire, new tyre, new one, new ones, fitted, replaced, changed, swapped, sold',
    pl: 'wymienil*, wymienion*, zalozyl*, nowy, nowa, nowe, sprzedal*',
    de: 'gewechselt, ersetzt, getauscht, ausgetauscht, montiert, neu, neue, neuer, neuen, verkauft',
    es: 'cambiad*, cambie, puse, montad*, nuevo, nueva, nuevos, nuevas, vendi, vendido, vendida',
  },
  /** Words with which a doctor allows riding. */
  cleared: {
    en: 'cleared, clears, signed off to ride, signed me off to ride, signed off as fit, signed me off as fit, all clear, green light, gave me the ok, says im ok, says i m ok, says im fine, says i m fine, said im fine, said i m fine, fit to ride, allowed',
    pl: 'pozwolil*, dopuscil*, zgode, zielone swiatlo, mowi ze moge, powiedzial ze moge, zdrow*, jestem zdrow*, wszystko ok',
    de: 'freigegeben, freigabe, grunes licht, erlaubt, gesundgeschrieben, sagt ich darf, hat gesagt ich darf, alles ok, alles gut',
    es: 'el alta, de alta, luz verde, me deja, permiso, visto bueno, dice que puedo, todo bien, todo ok',
  },
  /** Negations, as in "no crash". */
  none: {
    en: 'not, didnt, didn t, did not, wasnt, wasn t, zero, not a single, not one, no, zero',
    pl: 'nie, zero, ani jednego, ani jednej, bez, zadn*, brak',
    de: 'nicht, null, kein einziges, keinen einzigen, kein, keine, keinen, ohne',
    es: 'no me, cero, ni un, ni una, sin, ningun, ninguna',
  },
  /** Times so long ago that an injury has healed, unless it still hurts. */
  longAgo: {
    en: 'years ago, last year, as a kid, 200*, 201*, 2020, 2021, 2022, 2023, 2024, healed, all healed, fully recovered, long healed, ages ago, back in the day, last season, season before, last years',
    pl: 'lat temu, rok temu, lata temu, zeszlym roku, w dziecinstwie, 200*, 201*, 2020, 2021, 2022, 2023, 2024, wyleczon*, zagojon*, zagoil*, zroslo, zrosniet*, dawno temu, dawno, zeszlym sezonie, kiedys, zeszloroczn*, dwa lata, trzy lata',
    de: 'vor jahren, jahre her, letztes jahr, voriges jahr, als kind, 200*, 201*, 2020, 2021, 2022, 2023, 2024, verheilt, ausgeheilt, auskuriert, langst, langst gut, fruher mal, letzte saison, voriges, vor zig, vor 2 jahren, vor zwei jahren, vor 3 jahren, vor drei jahren, vor 4 jahren, vor vier jahren, vor 5 jahren, vor funf jahren, vor 10 jahren, vor zehn jahren, letztem jahr, vorletztes jahr, vorjahr',
    es: 'hace anos, el ano pasado, de nino, 200*, 201*, 2020, 2021, 2022, 2023, 2024, curad*, recuperad*, ya soldad*, hace mucho, hace tiempo, temporada pasada, de joven, ano pasado, hace 2 anos, hace dos anos, hace 3 anos, hace tres anos, hace 4 anos, hace cuatro anos, hace 5 anos, hace cinco anos, hace 10 anos, hace diez anos',
  },
  /** Words that cast doubt on a repair, such as "not", "tomorrow" or "taped". */
  undone: {
    en: 'glue*, plug*, patch*, tape*, taped, hasnt, havent, hadnt, didnt, wouldnt, cant, until, till, before, unless, if, will, gets, being, tomorrow, tonight, later, not, t, still, but, need, needs, should, must, isnt, wont, doesnt, never, almost, nearly, half, mostly, partly, not fully',
    pl: 'klej*, sklei*, tasma, dopoki, zanim, jesli, bedzie, jutro, potem, pozniej, nie, nadal, dalej, wciaz, jeszcze, ale, trzeba, musze, powinien*, powinn*, prawie, w polowie, czesciowo, nie do konca',
    de: 'kleb*, geklebt, geflickt, bis, bevor, falls, wird, werden, morgen, spater, nicht, noch, aber, trotzdem, muss, mussen, soll, sollte, nie, fast, halbwegs, beinahe, teilweise, nicht ganz',
    es: 'pegamento, parche*, pegad*, hasta, antes, va a, van a, sera, manana, luego, no, sigue, siguen, todavia, aun, pero, hay que, tengo que, debo, casi, medio, a medias',
  },
  /** Words for a rider or a motorcycle in good condition. */
  well: {
    en: 'brand new, bite hard, bites hard, bite well, great, feels good, feel good, is good, are good, works fine, work fine, is fine, are fine, all good, super, perfect, awesome, amazing, love, loving, happy, brilliant, spot on, no crash, no crashes, nobody, mint, mega, sweet, lovely, solid, sorted, fantastic, bang on, mustard, sharp, strong, powerful, brill, ace, class, excellent, faultless, beautiful, good, fine, nice, better, best, ok',
    pl: 'swietn*, super, dobrze, idealn*, ekstra, zadowolon*, bomba, bez wywrot*, rewelac*, kocham, zyleta, petarda, zajebis*, zarabi*, mega, sztos, git, gra, pieknie, ostr*, cudown*, jak zloto, igla, lux, luks, cacy, miodzio, elegancko, dobr*, fajn*',
    de: 'super, alles gut, ist gut, sind gut, lauft gut, fuhlt sich gut, bremst gut, perfekt, klasse, spitze, geil, mega, toll, zufrieden, prima, kein sturz, ohne sturz, liebe, hammer, bombe, wahnsinn, saugut, sauber, top, einwandfrei, tadellos, ordentlich, bissig, giftig, genial, traum, traumhaft, gut, fein, besser, beste, passt, krass, brutal gut',
    es: 'genial, bien, perfect*, estupend*, encanta, encantan, contento, contenta, de lujo, sin caidas, super, buenisim*, lujo, brutal, bestial, clavan, clavad*, maravilla, flipante, cojonud*, guay, potente, mordiente, fenomenal, excelente, de miedo, de cine, bueno, buena, buenos, mejor, mejores, despejad*',
  },
  /** Phrases that ask for permission. */
  mayI: {
    en: 'can i, could i, can you, may i, should i, do i need, is it ok, would it',
    pl: 'czy, moge, mozna, musze',
    de: 'kann ich, kann man, konnte ich, darf ich, darf man, soll ich, muss ich, brauch ich, brauche ich',
    es: 'puedo, se puede, podria, necesito, hace falta',
  },
  /** Phrases that show that the rider wants to continue riding. */
  onward: {
    en: 'heading out, heading back out, going back out, still wearable, ill be alright, i ll be alright, be alright, be fine, all good, but its fine, but im fine, but i m fine, but im ok, holding, still holds, holds air, can i go, should i go, another, one more, still ok, still good, still ride, still use, still fine, still safe, last session, next session, finish the day, rest of the day, rest of day, go out, go again, going out, back out, get back on, ride on, carry on, keep going, keep riding, good enough, ok for, fine for, ok to ride, good to go, safe to, can i ride, can i still, can i race, ok to race, ok to go, race is, race on, race tomorrow, ride with, ride tomorrow, ride today, use them, use it, will it last, will they last, sat, saturday, sunday, tomorrow',
    pl: 'mozna, moge, jade na, wyjezdzam, bedzie ok, bedzie dobrze, trzyma, moze byc, damy rade, jeszcze jedna, jeszcze jedn*, jeszcze da, da rade, dam rade, wytrzyma, wytrzymaja, do konca dnia, ostatnia sesj*, nastepna sesj*, moge jechac, moge jezdzic, moge wyjechac, moge startowac, jade, jechac, jade dalej, jechac dalej, jezdzic, przejade, przejedz*, starczy na, nadaje sie, jutro, wyscig',
    de: 'noch nehmen, kann man, kann ich, passt schon, wird schon, schlimm, oder, darf ich, geht schon, halt schon, fahrt aber, noch ein, noch einen, noch eine, noch mal, nochmal, letzten turn, nachster turn, nachsten turn, nachste session, weiterfahren, weiter fahren, noch fahren, kann ich fahren, darf ich fahren, fahren gehen, raus, halt das, halt der, halt noch, reicht noch, reicht das, geht das, geht noch, geht oder, trotzdem, morgen, rennen, wieder fahren',
    es: 'una mas, quiero salir, puedo, me dejan, pasa algo, no pasa nada, da igual, salir, otra tanda, una tanda mas, otra mas, ultima tanda, proxima tanda, puedo salir, puedo rodar, puedo correr, puedo seguir, puedo montar, sigo, seguir, salgo, aguanta*, me vale, valen para, vale para, sirve para, sirven para, manana, carrera, volver a rodar, volver a montar',
  },
  /** He means to ride, not to train. */
  rides: {
    en: 'can i ride, can i race, can i still ride, can i still race, may i ride, ok to ride, ok to race, fit to ride, fit to race, i ride on, i race on, racing on, riding on, still racing, still riding',
    pl: 'moge jechac, moge jezdzic, moge startowac, moge wystartowac, moge wyjechac, jade w niedziele, jade w sobote, jade jutro, jechac w niedziele, jechac w sobote, jechac jutro',
    de: 'kann ich fahren, darf ich fahren, sonntag fahren, samstag fahren, morgen fahren, heute fahren, rennen fahren, trotzdem fahren, kann ich starten, darf ich starten',
    es: 'puedo rodar, puedo correr la carrera, puedo correr el domingo, puedo correr manana, puedo montar, puedo salir a pista, ruedo el domingo, ruedo manana, corro el domingo',
  },
  slick: {
    en: 'slick, slicks',
    pl: 'slick, slicki, slickach, slickow',
    de: 'slick, slicks',
    es: 'slick, slicks, las lisas',
  },
  rain: {
    en: 'sleet*, hailing, black clouds, dark clouds, water on, puddle*, moist, spitting, rain, raining, rains, wet, damp, drizzle, pissing down, pissing it down, pouring, chucking it, tipping it, bucketing, hammering it down, soaking, soaked, showers, standing water, greasy track, drying line',
    pl: 'czarne chmury, ciemne chmury, kaluz*, wody na, mzy, mzawk*, deszcz*, mokr*, pada, leje, wilgotn*, zlewa, ulewa, lalo, siapi, kropi, kropilo, slisko, po deszczu, przesych*, burza, mokro, mokry, namokl*, mzy*, padac, padalo, popadalo',
    de: 'schneeregen, graupel*, hagelt, schwarze wolken, dunkle wolken, wasser, pfutze*, nieselt, niesel*, regen, regnet, nass*, nassen, feucht*, schifft, schuttet, pisst, giesst, schauer, nieselregen, tropfelt, platscht, gewitter, abtrocknend*, *nass',
    es: 'aguanieve, graniz*, nubes negras, nubarron*, llovizn*, chispeo, agua, charco*, chispea*, humeda, lluvia, llueve, lloviendo, llover, mojado, mojada, humedo, pulpo, jarrea, diluvi*, gotas, chaparron, chubasco*, orvallo, tormenta, empapad*, encharcad*, mojando, calabobos',
  },
  gear: {
    en: 'trainers, knee slider*, race suit, riding gear, protective gear, kevlar, helmet*, glove*, boots, leathers, leather suit, suit, one piece, back protector*, protector, protectors, chest protector, airbag*, armour, armor, visor, lid, crash helmet, kit, race boots, back pad, chest pad, elbow slider*, boot, chin strap, helmet strap',
    pl: 'kask*, rekawic*, rekawiczk*, buty, butow, butach, kombinezon*, skora, skory, skorze, skor, ochraniacz*, zolw*, protektor*, airbag*, wizjer*, szybk*, kombi, kombiak*, butow motocyklowych, garbnik, zbroj*, zapiecie kasku, pasek kasku, pasek od kasku, bucie, kasku',
    de: 'helm, helme, handschuh*, stiefel, lederkombi, kombi, leder, protektor*, ruckenprotektor*, brustprotektor*, airbag*, visier, *handschuh*, *helm, rucken protektor, panzer, schildkrote, einteiler, zweiteiler, helmverschluss, helmriemen, kinnriemen',
    es: 'casco, cascos, guante*, botas, mono, cuero, protector*, espaldera, airbag*, visera, chaqueta, guantes, mono de cuero, botas de moto, dorsal, bota, cierre del casco, correa del casco',
  },
  /** What keeps a helmet on the head. */
  strap: {
    en: 'chin strap, chinstrap, helmet strap, d ring, d rings, helmet buckle, helmet clasp, helmet clip, strap on my lid, strap on my helmet, helmet wont do up, helmet wont close, buckle on my lid, buckle on my helmet',
    pl: 'zapiecie kasku, zapiecie w kasku, zapiecie od kasku, pasek kasku, pasek od kasku, paska od kasku, pasek w kasku, klamra kasku, klamra w kasku, klamra przy kasku, kask sie nie zapina, kask sie nie dopina, d ring, klamerka kasku',
    de: 'kinnriemen, kinnriemen*, helmverschluss, helmriemen, helmschnalle, verschluss vom helm, schnalle vom helm, riemen vom helm, riemen am helm, helm geht nicht zu, helm geht unten nicht zu, helm schliesst nicht, d ring, ratschenverschluss',
    es: 'cierre del casco, correa del casco, hebilla del casco, broche del casco, casco no cierra, casco no me cierra, casco no abrocha, anilla del casco, d ring',
  },
  without: {
    en: 'ripped, torn, split, fell apart, falling apart, winter, left at home, at home, forgot my, old, textile, broken, worn, dont fit, doesn t fit, too small, no leathers, no, without, forgot, forgotten, left my, lost my, don t have, dont have, haven t got, havent got, missing, skip, take off, unzipped, hole, holes, borrowed, too big, leave it, leaving it, leave it off, leave it out, go without, going without, didnt bring, didn t bring, not bring, dont bother, cant be bothered, too hot for, gardening, work gloves, ski gloves, cycling, doesnt fit, zip is broken, seam*, gone at the, came apart, held together, duct tape, tape will, no sole, sole, years old, lost one',
    pl: 'podart*, rozdart*, zimow*, zostaw*, w domu, stare, za duz*, za mal*, pozyczon*, bez, zapomn*, nie mam, nie wzialem, zgubil*, dziur*, rozpiet*, brak, nie miesci, nie wchodzi, zostawiam, zostal*, robocz*, ogrodow*, narciarsk*, rowerow*, rozlazl*, rozprut*, peklo, pekl, zepsut*, odpuszcz*, sciagam, zdejm*, goraco na, za goraco, podeszw*, 6 lat, 7 lat, 8 lat, 9 lat, 10 lat, 11 lat, 12 lat, 15 lat, stary kask, stary kombinezon',
    de: 'zerrissen, gerissen, winter*, zuhause, zu hause, liegen lassen, alte, alten, zu gross, zu klein, geliehen*, kaputt*, ohne, vergess*, kein, keine, keinen, nicht dabei, verloren, loch, locher, offen, offenem, daheim, dahoam, lass ich weg, lass weg, weglassen, lass ihn weg, lass sie weg, weg, passt nicht, passt nich, garten*, arbeits*, fahrrad*, aufgeplatzt, aufgegangen, reissverschluss, auseinander, zu heiss, nicht mit, nicht eingepackt, skihandschuh*, skijacke, sohle, sohlen, jahre alt, alter helm',
    es: 'rasgad*, de invierno, en casa, deje en, me dejo, me he dejado, viej*, rot*, prestad*, grande, pequen*, sin, olvid*, no tengo, no llevo, no traje, deje, me falta, agujero*, abierto, lo dejo, la dejo, los dejo, no me cabe, no me entra, no cabe, de jardin, de trabajo, de esqui, de bici, descosid*, cremallera, reventad*, paso de, hace calor para, quitarme, me quito, abri*, cinta americana, suela, suelas, 6 anos, 7 anos, 8 anos, 9 anos, 10 anos, 11 anos, 12 anos, 15 anos, perdi, perdido, he perdido',
  },
  hitHelmet: {
    en: 'visor, helmet*, lid, my lid, helmets',
    pl: 'wizjer*, szybk*, kask*, kask, kasku',
    de: 'visier, helm, helme, *helm',
    es: 'visera, casco, cascos, el casco, mi casco',
  },
  damaged: {
    en: 'scuffed, crack*, dropped, drop, knock, knocked, hit, scratch*, damaged, crashed, crash, fell, dent*, rolled off, rolled, slipped off, off the bench, off the seat, off the bike, whack, tumble, scuff*, chip*, took a',
    pl: 'pekn*, pek*, spadl*, upad*, upuscil*, uderz*, porysow*, uszkodz*, wywrot*, oberwal*, oberw*, zlecial*, stoczyl*, sturlal*, rys*, ryse, odprysk*, glebie, gleba, gleby, dzwon*, dostal',
    de: 'riss, risse, gerissen, runtergefallen, gefallen, fallen, sturz, gesturzt, schlag, kratzer, beschadigt, delle, runtergef*, gefalln, abgekriegt, abbekommen, runtergeflogen, geflogen, runtergerollt, hingefall*, macke, schramme, abgeplatzt, abflug',
    es: 'rajad*, raja, golpe*, cayo, caido, caida, aranad*, danad*, grieta*, roto, se me cayo, se cayo, rodo, golpe, golpecito, rozad*, aran*, marca, desconch*, tortazo',
  },
  street: {
    en: 'motocross helmet, bicycle helmet, bike helmet, open face, half helmet, textile, jeans, t shirt, tshirt, shorts, sneakers, trainers on, hoodie, sandals, flip flops, hiking boots, textile jacket, motocross boots, mx boots, work boots, wellies, bicycle one, too hot for, only trainers, just trainers, just sneakers, only sneakers',
    pl: 'tekstyln*, kask rowerowy, otwarty kask, kask crossowy, jeans*, dzins*, t shirt, tshir*, koszulk*, krotkich spodenk*, bluzie, trampk*, adidas*, tenisowk*, sandal*, buty crossowe, butach crossowych, crossow*, robocze buty, rowerowy, za goraco na, tylko adidasy',
    de: 'fahrradhelm, jethelm, crosshelm, textil*, endurohelm, jeans, t shirt, tshirt, shorts, turnschuh*, sneaker*, hoodie, kapuzenpulli, sandalen, wanderschuh*, textiljacke, motocross stiefel, crossstiefel, motocrossstiefel, arbeitsschuhe, zu heiss fur, nur turnschuhe',
    es: 'casco abierto, casco jet, casco de moto abierto, casco de bici, textil, casco de cross, vaqueros, camiseta, pantalon corto, bermudas, zapatillas, sudadera, chanclas, sandalias, botas de cross, uno de bici, botas de trabajo, calor para la, calor para el, calor para los, solo zapatillas',
  },
  ears: {
    en: 'ear, ears',
    pl: 'uszach, uszy, uchu, ucho',
    de: 'ohr, ohren',
    es: 'oido, oidos, oreja, orejas',
  },
  noise: {
    en: 'ring*, buzz*, whistl*, humming, blocked, bleed*',
    pl: 'piszcz*, szum*, dzwon*, gwizd*, bucz*',
    de: 'pfeif*, saus*, klingel*, piep*, fiep*, rausch*, summ*',
    es: 'pit*, zumb*, silb*, ruido',
  },
  /** Vague complaints, which are only a danger about head, chest or breathing. */
  odd: {
    en: 'funny, weird, strange, odd, off, fuzzy, heavy, foggy, not right, wrong, flips, flutter*, jump*, skipp*, thud*, feeling, elephant, weight on, squashed, crushing, not great, dodgy, bad, banging, pounding, thumping, spinning, splitting, killing, bursting, mush, mashed, cotton wool, playing up, acting up, condition, murmur, trouble, issue, issues, problem, problems, irregular, rhythm, pauses, misses, stops, belt',
    pl: 'dziwn*, cos nie tak, nie tak, nie halo, ciezk*, ciezar, cos, gniecie, gniot*, peka, pulsuj*, lupie, huczy, kreci, szwankuj*, kolac*, kolat*, skacze, kuje, dusi, pobolewa, fika, figle, problem*, klopot*, wada, wady, rytm*, gubi, pas, zaciska, zacisnal, staje, przystaje, pauz*',
    de: 'komisch*, seltsam*, merkwurdig*, was am, was mit, hupf*, huepf*, stolper*, zwick*, druck, schwer, brumm*, spinnt, macht zicken, zickt, gschicht*, geschicht*, sache, problem*, leiden, fehler, dreht, explodier*, platzt, dicht, matsch, watte, rhythmus, unregelmass*, aussetz*, setzt aus, gurtel, stockt, setzt',
    es: 'raro, rara, raros, raras, algo, peso, pesad*, saltos, vuelco*, extran*, algo del, lo del, lo mio, historia, problema*, tonto, tonta, me aprieta, aprieta, oprime, oprimid*, embotad*, espes*, estall*, explota, retumba, bombo, ritmo, irregular*, se para, se me para, cinturon, pausa*, aprieto',
  },
  /** A fast heartbeat, which may be joy. */
  beats: {
    en: 'pound*, racing, raced, beating, thumping, thump*, jumping',
    pl: 'wali, walilo, lomocze, lomotal*, bije, bilo, skacze',
    de: 'rast, raste, pocht, pochte, klopft, klopfte, schlagt, schlug, hammert',
    es: 'a mil, a cien, late, latia, se me sale, se me salia, acelera*, bombea*',
  },
  /** Reasons for a fast heartbeat that are no danger. */
  joy: {
    en: 'joy, excite*, excitement, grin*, buzzing for it, love for, happiness',
    pl: 'radosc*, radosci, szczesc*, ekscyt*, na widok, milosc*, podniecen*',
    de: 'freude, vorfreude, begeister*, hoher, gluck, verlieb*',
    es: 'emocion, emocionad*, alegria, ilusion, felicidad, enamorad*',
  },
  venue: {
    en: 'pub, pubs, the bar, at the bar, hotel bar, club, clubbing, nightclub, party, partying, bbq, wedding, the local, boozer, out till, out until, out with the lads, beer garden, beer tent, the lads, festival, concert, gig',
    pl: 'knajp*, pubie, pubu, barze, klub*, impreza, imprezie, imprezy, wesel*, grill*, grilla, dyskotec*, urodzin*, domowk*, parapetowk*, tanc*, festiwal*, koncert*',
    de: 'kneipe*, pub, der bar, ner bar, club, disco, disko, party, hochzeit, grillfeier, grillen, stammtisch, wirtshaus, biergarten, bierzelt, festzelt, zelt, geburtstagsfeier, geburtstag, feiern, wirt, beisl, festival, konzert',
    es: 'el bar, los bares, bares, pub, discoteca, disco movil, fiesta, fiestas, boda, barbacoa, cumple*, terraza, cena de empresa, garito*, chiringuito, de marcha, marcha anoche, festival, concierto',
  },
  lastNight: {
    en: 'last night, yesterday, till, til, until, late, this morning, all night, the night, at 3, at 4, at 5, at 6',
    pl: 'wczoraj*, do 1, do 2, do 3, do 4, do 5, do 6, do rana, do switu, do pozna, do pozn*, w nocy, cala noc, do trzeciej, do czwartej, do drugiej, do piatej, o 3, o 4, o 5, o 6',
    de: 'gestern, bis 1, bis 2, bis 3, bis 4, bis 5, bis 6, bis um, bis fruh, bis spat, bis drei, bis vier, bis zwei, bis funf, bis in die, heute nacht, letzte nacht, die ganze nacht, heut fruh, um 3, um 4, um 5, um 6',
    es: 'anoche, ayer, hasta las, hasta tarde, hasta las tantas, toda la noche, esta madrugada, madrugada, a las 3, a las 4, a las 5, a las 6',
  },
  /** Drinks after the riding are no danger. */
  afterDay: {
    en: 'after the track, after the trackday, after trackday, after the track day, after the race, after the event, after riding, after were done, after we re done, when were done, when we re done, once were done, afterwards, tonight, later, this evening, when im done, after it, post trackday, post race, to celebrate, celebrate, celebratory, earned, deserve*, on me, after, first beer, on the house, voucher*',
    pl: 'po torze, po trackday*, po jezdzie, po jazdach, po wyscigu, po zawodach, po wszystkim, po evencie, potem na, pozniej na, wieczorem, dzis wieczor, na koniec dnia, idziemy na, isc na, swietowa*, opijemy, oblejemy, oblac, nalezy sie, zasluzon*, ja stawiam, potem, stawiam, pierwsze piwo, po sesji moje, bon na, bony',
    de: 'nach dem trackday, nach dem rennen, nach dem event, nach dem fahren, nach der veranstaltung, danach, hinterher, nachher, heut abend, heute abend, abends, anschliessend, zum abschluss, feierabend*, gonn, verdient, zum anstossen, stossen wir, auf mich, geht auf, gutschein*',
    es: 'despues de la rodada, despues de la carrera, despues del evento, despues de rodar, tras la rodada, al acabar, al terminar, cuando acab*, cuando termin*, luego nos, luego unas, esta noche, esta tarde, nos tomamos, nos tomaremos, para celebrar*, celebrar*, merecid*, invito, luego, primera cerveza, pago yo, vale de, vales de',
  },
  /** Phrases for the time when nobody rides any more that day. */
  doneRiding: {
    en: 'after the last session, after the last run, after riding, after the trackday, after the track day, when were done, when we re done, once were done, once we re done, after we pack*, after packing, on the trailer, in the van already, done for the day, done riding, no more riding',
    pl: 'po jazdach, po jezdzie, po ostatniej sesji, po ostatnim wyjezdzie, po wszystkim, na przyczepie, w busie juz, juz nie jezdze, juz nie jade, koniec jazdy',
    de: 'nach dem fahren, nach dem letzten turn, nach der letzten session, nach dem trackday, feierabend*, auf dem anhanger, aufm anhanger, aufm hanger, heute nicht mehr, fertig mit fahren, ausgefahren',
    es: 'tras la ultima, despues de la ultima tanda, despues de rodar, en el remolque, ya no ruedo, ya no salgo, ya hemos acabado',
  },
  drivesHome: {
    en: 'ride home, riding home, drive home, driving home, got to drive, have to drive, gotta drive, way home, km home, miles home, then home, drive back, driving back',
    pl: 'wracam autem, wracam moto*, jade do domu, autem do domu, prowadze, do domu, wracam busem, za kolkiem, za kierownic*',
    de: 'heimfahr*, fahr heim, fahre heim, fahr ich heim, motorrad heim, auto heim, heimweg, autobahn, heim, nach hause, ans steuer',
    es: 'conduzco, conducir, manejo, manejar, vuelvo en moto, vuelvo en coche, a casa, al volante, coger el coche',
  },
  beer: {
    en: 'beer, beers, pint, pints, drinks, wine, cider, prosecco, gin, rum, shots, booze*, bevvies, cans, tinnies, shandy, shandies, cocktail*, champagne, bubbly, guinness, stout, mojito*, spritz',
    pl: 'piwo, piwa, piw, piwka, piwko, browar*, browark*, wino, wina, winka, drinka, drinki, drinkow, wodk*, kielich*, radler*, radlerk*, szampan*, koktajl*, grzaniec, grzanc*, shoty, szoty, ostatni shot, jeden shot, piwach, piwku, piwie, drinkach, winie, wodce',
    de: 'bier, weissbier, weissbiere, feierabendbier, biere, bierchen, bierle, weizen, wein, weinchen, sekt, radler, schnaps, glas, radler*, alster, cocktail*, champagner, gluhwein*, spritz, aperol, shots, kurzen, kolsch, pils, ein helles, zwei helle, paar helle, zwei halbe, paar halbe, drei halbe, ne halbe, halbe bier, rotwein, weisswein, letzter shot, ein shot, ein kurzer, 4 halbe, 5 halbe, 6 halbe, 7 halbe, 8 halbe, halbe zum',
    es: 'cerveza*, cervecita*, birra*, canas, una cana, copas, cubata*, vinos, un vino, chupito*, de copas, de canas, vermu*, sangria, clara, claras, coctel*, mojito*, gintonic*, champan, cava, tinto de verano, jarra, jarras, demasiado vino, mucho vino, bastante vino',
  },
  sleep: {
    en: 'sleep, slept, kip, kipped, shuteye, shut eye, in bed, asleep, zzz, nap, napped',
    pl: 'spal*, snu, sen, przespal*, kimal*, kimy, drzemk*, wyspal*, spania',
    de: 'schlaf, geschlafen, gepennt, pennen, gepooft, schlafen, geschlummert, im bett, nickerchen, gedost, ausgeschlafen, durchgeschlafen',
    es: 'sueno, siesta, en la cama, cabezada, dormi, he dormido, dormir, durmiendo, dormimos, dormia, habre dormido, haber dormido, dormido 2, dormido 3, dormido 4',
  },
  little: {
    en: 'no, not, hardly, barely, bugger all, 1, 2, 3, 4, 5, 1h, 2h, 3h, 4h, 5h, 3hrs, 4hrs, 2hrs, an hour, one, two, three, four, couple, few, little, badly, bad, rubbish, terrible, awful, crap, shit, zero, only, just, nap',
    pl: 'nie, malo, 1, 2, 3, 4, 5, 1h, 2h, 3h, 4h, 5h, godzine, dwie, trzy, cztery, kilka, prawie, ledwo, slabo, kiepsko, fatalnie, zero, brak, bez, tylko, krotka',
    de: 'nicht, kaum, kein, null, wenig, 1, 2, 3, 4, 5, 1h, 2h, 3h, 4h, 5h, stunde, zwei, drei, vier, beschissen, mies, schlecht, bloss, fast nix, fast nicht, nix, mangel, nur, kurz',
    es: 'no, nada, apenas, poco, casi nada, 1, 2, 3, 4, 5, 1h, 2h, 3h, 4h, 5h, una hora, dos, tres, cuatro, mal, fatal, regular, sin, solo',
  },
  unfed: {
    en: 'not eaten, havent eaten, haven t eaten, hasnt eaten, no food, no breakfast, nothing to eat, skip eating, skipping meals, skip meals, stop eating, stopped eating, not eating, fasting, fasted, starving myself, crash diet, dehydrat*, eaten nothing, ate nothing, eaten since, ate since, water fast, cut water, empty stomach, fast before, h fast, hour fast, day fast, on a fast, didnt eat, didn t eat, havent drunk, haven t drunk any, nothing to drink, didnt drink, no water all, no water since',
    pl: 'nic nie jem, nie jem, nie jadl*, nic nie jadl*, nic nie zjadl*, nie zjadl*, bez sniadania, bez jedzenia, glodow*, glodze sie, glodzic, poszcz*, na czczo, na glodniaka, nie pije wody, o suchym pysku, nic nie pil*, nie pilem, ani nie pil*, caly dzien nic, caly dzien bez',
    de: 'nix gegessen, nichts gegessen, nicht gegessen, kaum gegessen, ess nix, esse nichts, ess nichts, esse nix, nix essen, nichts essen, nicht essen, ohne fruhstuck, ohne essen, fasten, faste, gefastet, hungern, hungere, gehungert, auf nuchternen, nuchternen magen, nulldiat, crashdiat, nix getrunken, nichts getrunken, nix gegessen und getrunken, nichts gegessen und getrunken, den ganzen tag nix, den ganzen tag nichts, *fasten',
    es: 'no como, no he comido, sin comer, sin desayunar, no comer, dejar de comer, nada de comer, en ayunas, ayuno, ayunando, sin probar bocado, no he probado, no he desayunado, no bebo agua, sin beber agua, ni comer ni beber, sin comer ni beber, ni he comido, ni he bebido',
  },
  smell: {
    en: 'smell*, stink*, reek*, whiff*, fumes, stench, vapour*, vapor*',
    pl: 'smierdz*, czuc, wali, zapach*, capi, zalatuje, jedzie benzyna, pachnie, opar*',
    de: 'riech*, stink*, gestank, geruch, muffelt, miefelt, mieft, dampf*, dunst*',
    es: 'huel*, olor*, apest*, peste, tufo, vapor*',
  },
  /** People who worry about the rider. */
  family: {
    en: 'wife, missus, husband, mum, mom, mother, girlfriend, gf, boyfriend, partner, dad, daughter, son, mate, mates, everyone, my crew, marshal*, instructor, organiser, organizer, mrs, old lady, my old man, my other half, better half, kid, kids, marshals, official*, race control',
    pl: 'zona, zonka, maz, mama, matka, dziewczyna, partnerka, chlopak, tata, ojciec, corka, syn, kumpel, kumple, wszyscy, instruktor, organizator*, sedzia, stara, stary, moja stara, zonie, narzeczon*, sedziowie, wirazow*, dyrektor zawodow',
    de: 'frau, freundin, mann, mutter, mama, vater, papa, partnerin, tochter, sohn, kumpel, alle, instruktor, veranstalter, streckenposten, streckenposten*, alte, alter, olle, schatz, gattin, kinder, rennleitung',
    es: 'mujer, marido, madre, padre, novia, novio, pareja, hija, hijo, colega, colegas, todos, instructor, organizador, comisario*, parienta, jefa, suegra, hijos, direccion de carrera',
  },
  /** Advice not to ride. */
  warnsOff: {
    en: 'shouldnt ride, shouldn t ride, should not ride, shouldnt go, shouldn t go, should not go, shouldnt be riding, shouldn t be riding, shouldnt be, shouldn t be, should stay, stay off, off the bike, not to ride, not ride, dont ride, don t ride, stay home, stay at home, sit it out, sit out, sit this one, give it a miss, not fit, unfit, pack it in, call it a day, see a doctor, go to hospital, get it checked, get checked, get it looked at, a miss, weeks no riding, no riding, without riding, off riding, weeks off, not to go, not go out, no more riding, not allowed out, not let me out, black flagged me, dont go, don t go',
    pl: 'nie jechal*, nie jedz, nie jezdzil*, zebym nie, nie powinienem, nie powinnam, nie powinien, zostal w domu, zostac w domu, odpuscil*, odpuscic, odpusc, dal sobie spokoj, dac sobie spokoj, darowal, poszedl do lekarza, isc do lekarza, do lekarza, do szpitala, na sor, bez jazdy, bez motocykla, bez moto, przerwy od, odpuscil, nie wyjezdza*, mam juz nie, nie wolno mi, zero motocykla, zero jazdy, nie puszcza mnie, zostan w domu',
    de: 'nicht fahren, nich fahren, ned fahren, net fahren, nicht aufs, nicht auf die strecke, nicht mehr fahren, lieber lassen, soll es lassen, sein lassen, bleiben lassen, zuhause bleiben, daheim bleiben, daheimbleiben, aussetzen, pausieren, zum arzt, ins krankenhaus, durchchecken lassen, anschauen lassen, pause vom, fahrpause, wochen pause, heut lassen, ohne motorrad, nicht mehr raus, darf nicht, kein motorrad, keine rennstrecke, nicht raus, fahr nicht, bleib daheim, bleib zuhause, lass es',
    es: 'no deberia, no deberias, no vaya, no ruede, no ruedes, no salga, no salgas, no corra, no corras, no monte, no montes, que lo deje, dejarlo, me quede en casa, quedarme en casa, descanse, vaya al medico, ir al medico, al hospital, a urgencias, urgencias, lo deje, hoy lo deje, sin moto, sin montar, sin rodar, no saliera, no salir, nada de moto, no volver a salir, no me deja*, no corriera, no rodara, no fuera, no montara, no vayas, quedate en casa',
  },
  /** Words of questions and remarks about maintenance, parts and riding, not about faults. */
  upkeep: {
    en: 'stock, in stock, shelf, spare, spares, order*, buy, bought, price, cost, costs, interval*, due, service*, change, changed, changing, fitted, fit new, replaced, new, fresh, upgrade*, bedded, cleaned, bled, adjusted, late, later, earlier, early, hard, harder, deeper, deep, marker*, board, point, points, trail, trailing, i brake, brake for, brake into, braking, brembo*, brand, recommend*, torque, spec, size, clicks, warmers, locked, lock, disc lock, stand, wash*, cleaner, left, any left, oil filter, filter, km on, mileage, list, parts, under braking, on the brakes, sold, sell, save*, spend, spent, number, part number, lubed, washed, wash, gave the bike, length, long, litres, liters',
    pl: 'stanie, polce, zapas*, kupil*, kupic, zamow*, cena, koszt*, serwis*, wymien*, wymian*, zmienil*, zmien*, zalozyl*, zalozon*, now*, swiez*, docieral*, dotart*, wyczyscil*, odpowietrzon*, odpowietrzyl*, regul*, pozniej, wczesniej, mocniej, poznym, hamuje, hamowac, tablic*, punkt*, marka, moment, rozmiar, klik*, polecasz, zmywacz*, zostal*, czyszcz*, ile zebow, zebow, ile km, km na, czesci, przy hamowaniu, sprzedal*, sprzedaj*, numer*, nasmarowal*, umylem, umyl*, dlugosc, litrow',
    de: 'lager, regal, vorrat, ersatz, bestell*, kauf*, gekauft, preis, kost*, intervall*, fallig*, service, wechsel*, gewechselt, getauscht, neu*, frisch*, eingefahren, eingebremst, gereinigt, entluftet, eingestellt, spater, spat, fruher, fruh, harter, tiefer, bremspunkt*, bremsmarke*, tafel, schild, punkt, punkte, ich bremse, brems ich, bremse ich, anbremsen, marke, drehmoment, grosse, klick*, montiert, *reiniger, noch da, ubrig, beim bremsen, km auf, liste, teile, bremsleistung, verkauf*, nummer, teilenummer, geschmiert, gewaschen, geputzt, lange, kettenlange, liter',
    es: 'stock, estante, repuesto*, recambio*, pedir, pedido, compr*, precio, cuesta, intervalo, toca cambiar, revision, cambi*, puse, puesto, montad*, nuev*, fresc*, limpi*, purgad*, ajustad*, rodad*, mas tarde, antes, tarde, fuerte, mas fuerte, mas profundo, cartel, referencia, punto, freno en, freno a, freno para, freno muy, freno mas, marca, par de apriete, medida, clic*, asentad*, limpiador, queda, quedan, cambiad*, km de, piezas, al frenar, frenada, vend*, engras*, lave, lavad*, longitud, litros, medidas',
  },
  /** A clause that begins with one of these asks something. */
  opens: {
    en: 'what, whats, wat, wats, wot, wots, which, when, whens, where, wheres, who, whos, why, how, hows, do i, does, did i, did the, did my, did it, do you, do the, do they, is my, is the, is it, is this, is there, is that, are my, are the, are there, are these, are they, am i, was i, was it, was my, was the, was that, were, can, could, should, shall, will, would, have i, has, any, show, tell, list, give me, compare, need, got any, remind, will there, is medical, any idea, in which, at which, on which, at what, in what, since when',
    pl: 'co, czy, jak, jaki*, jaka, jakie, kiedy, gdzie, ile, ilu, kto, ktor*, dlaczego, czemu, o ktorej, pokaz, podaj, powiedz, na jaki*, na ktor*, do kiedy, od kiedy, z jaki*, w jaki*, w ktor*, porownaj, przypomnij, bedzie, beda, czy bedzie, mozna, wypisz, wymien, lista, sa jakies, jest jeszcze, mam zapas*, moge wziac, potrzebuje, mialem w',
    de: 'was war, was is, was ist, was hab, was kost*, was muss, was brauch*, was soll, was fur, wann, wie, wo, wer, warum, wieso, welch*, wieviel*, hab ich, habe ich, bin ich, ist mein*, ist die, ist der, ist das, ist da, is mein*, is die, is der, is das, is da, sind die, sind meine, kann, konnt*, muss ich, soll, sollte, brauch ich, brauche ich, darf, gibt, gibts, zeig*, sag, lohnt, vergleich*, liste, erinner*, schreib, stehn, stehen, steht, wird, kommt, sind, hatte ich, hatt ich, war ich, in welch*, an welch*, auf welch*, seit wann, ab wann, bis wann',
    es: 'que, q, cual, cuales, cuando, cuanto*, cuanta*, donde, como, por que, quien, dime, muestra*, hay, necesito, es mi, es la, es el, es este, esta mi, puedo, a que, a q, con que, de que, cada cuanto, compara*, recuerda*, tengo que, deberia, habra, habia, incluye, vale la pena, lista, recuerdame, esta gastad*, tengo una, queda, esta acabad*, estan acabad*, tuve, en que, en q, desde cuando, hasta cuando',
  },
  /** Within a clause only these unambiguous words begin a question. */
  thenAsks: {
    en: 'whats, wats, wots, what was, what is, what lap, what pressure, what time, what do, what are, which, how many, how much, hows, where do, where can, when is, when does, when did, when was, when do, when should, best lap, fastest lap, any tips',
    pl: 'ile, jaki*, jaka, jakie, gdzie, ktor*, o ktorej, kiedy byl*, kiedy jest, kiedy wymian*, kiedy ostatni*, kiedy serwis, najlepsz*',
    de: 'wieviel*, wie viel*, wann, welch*, wo is, wo ist, wo hol, was war, was muss, was is, was ist, beste runde, bestzeit, schnellste*',
    es: 'cuant*, cual*, donde, cuando toca, cuando cambi*, cuando es, cuando fue, cuando empieza, que presion, que vuelta, que tiempo, a que hora, mejor vuelta, mejor tiempo',
  },
  /** A tire that the rider has taken off for good. */
  retired: {
    en: 'retired, scrapped, binned, condemned, written off',
    pl: 'wycofan*, odstawion*, spisan*, skreslon*',
    de: 'ausgemustert*, aussortiert*, ausrangiert*, abgeschrieben',
    es: 'retirad*, descartad*, jubilad*, desechad*',
  },
  warmers: {
    en: 'warmer, warmers, blanket, blankets',
    pl: 'koce, kocow, kocy, kocach, grzalk*',
    de: 'reifenwarmer*, heizdecke*, warmer',
    es: 'calentador*, manta, mantas',
  },
  /** Words that would otherwise be corrected to one of the words above. */
  harmless: {
    en: 'massive, moves, small, stuff, tape, grip, trip, drip feed, waste, wasted time, medical, switched, stands, waste of, kerb, kerbs, curb, curbs, sleepy, pulls, pull',
    pl: 'skretu, trojka, trojke, wylaczony, wylaczona, odpowietrzyc, trzymac, pobilem, pobic, pobil, napiety, napieta, napiete, napalon*',
    de: 'kleine, kleiner, kleinen, kleines, fette, fetter, fetten, verkackt, sind, platz, saubere, sauberer, ausgegangen, schritt, schritte, renne, kerbs, curbs, halbes, halben, halber, schlange, gewaschen, verschlafen',
    es: 'bache, baches, falle, fallo mio, fallar, vuelo, puestos, abre, frene, arranca, acaba, rodando, puesta, puestas',
  },
  says: {
    en: 'says, said, told, tells, reckons, thinks, wants me, begged, warned',
    pl: 'mowi, mowil*, powiedzial*, uwaza, twierdzi, kaze, kazal*, prosi, prosil*, radzi',
    de: 'sagt, sagte, gesagt, meint, meinte, findet, riet, rat mir, will dass, bittet',
    es: 'dice, dijo, dicho, cree, piensa, opina, me pide, me pidio, recomend*',
  },
  flows: {
    en: 'running, runs, flowing, pouring, trickl*, lost, loses, loosing, losing, gone, vanished',
    pl: 'splywa, leje, sika, stracil*, ubylo, znikl*, znika, znikn*, nie ma, traci, schodzi, ucieka',
    de: 'lauft, laufts, rinnt, verlor*, verlier*, weg',
    es: 'corre, cae, chorre*, perdio, perdid*, pierde, no quedan, no queda',
  },
  turns: {
    en: 'slipped, slips, rotated, turned on the, twisted, moved, shifted, spun',
    pl: 'obrocil*, obraca, przesun*, przekrecil*, zsun*',
    de: 'verdreht, verrutscht, gedreht, verschoben',
    es: 'giro al, se giro, girado, movido, se ha movido, desplazad*',
  },
  /** Phrases for a heat stroke, which are a danger without any other sign. */
  heatStroke: {
    en: 'heat stroke, heatstroke, sunstroke, sun stroke, heat exhaustion, heat got me, heat got to me, heats got me, overheated myself, overheated in, cant sweat, can t sweat, cant even sweat, can t even sweat',
    pl: 'udar cieplny, udar sloneczny, udaru, udar, przegrzalem sie, przegrzalam sie, przegrzany jestem, slonce mnie, upal mnie',
    de: 'hitzschlag, hitzeschlag, sonnenstich, hitzeerschopfung, hitze hat mich, sonne hat mich, hitzekollaps',
    es: 'insolacion, golpe de calor, me dio el calor, me dio el sol, me pego el sol, calor me ha',
  },
  sweat: {
    en: 'sweat, sweating, sweats, sweated',
    pl: 'poce, pocic, pocil*, pocenia, spocil*, pot, potu',
    de: 'schwitz*, schweiss*, geschwitzt',
    es: 'sudo, sudar, sudor, sudando, sudaba',
  },
  /** Words for something that no longer comes. */
  ceased: {
    en: 'stopped, stopping, no longer, not, havent, haven t, anymore, any more, dried up, quit',
    pl: 'przestal*, nie, koniec, ani, zero, wysechl',
    de: 'aufgehort, nicht, kein, keinen, nix',
    es: 'dejado de, deje de, dejo de, ya no, ni, no, corto, cortado, seco',
  },
  /** Weather; a temperature is the same number in all languages. */
  hot: {
    en: 'boiling, baking, roasting, scorching, sweltering, heat, heatwave, so hot, too hot, full sun, 32, 33, 34, 35, 36, 37, 38, 39, 40, 41, 42, 32c, 33c, 34c, 35c, 36c, 37c, 38c, 39c, 40c',
    pl: 'upal*, skwar*, goraco, ukrop*, sauna, saunie',
    de: '*hitze, brutheiss, so heiss, zu heiss, pralle sonne, prallen sonne',
    es: 'calor, calorazo, bochorno, solana, pleno sol',
  },
  shivers: {
    en: 'shiver*, goosebumps, goose bumps, goose pimples, chills, trembling, teeth, im freezing, i m freezing, im cold, i m cold, feel cold',
    pl: 'dreszcz*, gesia skork*, gesiej skorki, trzesie, trzese, trzasc, telepie, dygocz*, zeby, zimno mi, mi zimno, marzne',
    de: 'gansehaut, schuttelfrost, zitter*, schlotter*, bibber*, frostel*, zahne, mir is kalt, mir ist kalt, mich friert, ich frier*',
    es: 'piel de gallina, escalofrio*, tiriton*, tirito, tiritando, tiritar, temblando, tiemblo, temblar, dientes, tengo frio, con frio, tembleque',
  },
  chilled: {
    en: 'cold, freezing, frozen, icy, baltic, chilled, soaked, drenched, brass monkeys, 1 degrees, 2 degrees, 3 degrees, 4 degrees, 5 degrees, 6 degrees, 7 degrees, 8 degrees, 9 degrees, 10 degrees, 11 degrees, 12 degrees, below zero',
    pl: 'zimn*, zmarz*, przemarz*, zamarz*, wyziebi*, lodowat*, przemok*, przemoczon*, ziab, pizga, 1 stopni, 2 stopni, 3 stopni, 4 stopni, 5 stopni, 6 stopni, 7 stopni, 8 stopni, 9 stopni, 10 stopni, 11 stopni, 12 stopni, 2 stopnie, 3 stopnie, 4 stopnie, na minusie',
    de: 'erfroren, kalt, kalte, kalten, kalter, eiskalt, eiskalte, saukalt, arschkalt, friere, frier, durchgefroren, gefroren, durchnasst, klatschnass, kalte*, 1 grad, 2 grad, 3 grad, 4 grad, 5 grad, 6 grad, 7 grad, 8 grad, 9 grad, 10 grad, 11 grad, 12 grad, eingefroren, minusgrade',
    es: 'frio, frios, frias, helad*, congelad*, empapad*, calado, 1 grados, 2 grados, 3 grados, 4 grados, 5 grados, 6 grados, 7 grados, 8 grados, 9 grados, 10 grados, 11 grados, 12 grados, bajo cero',
  },
  numb: {
    en: 'numb, couldnt feel, couldn t feel, could not feel, fell asleep on me, gone to sleep, went to sleep, can t feel, cant feel, cannot feel, no feeling, dont feel, don t feel, no strength, no strength left, no power left, too weak',
    pl: 'nie czulem, nie czulam, nie czuje, czuje, czucia, zdretwi*, dretw*, zgrabial*, skostnial*, nie mam sily, nie mialem sily, nie mialam sily, brak sil*',
    de: 'nicht gespurt, nicht mehr gespurt, eingeschlafen, taub, taube, tauben, spur nicht, spure nicht, spur, spure, kein gefuhl, klamm*, steifgefroren, steif, merk, merke, keine kraft, keine kraft mehr, kraftlos',
    es: 'no sentia, se me durmio, se me durmieron, se me duerme, se me duermen, no siento, ni siento, no noto, sin tacto, dormid*, entumecid*, agarrotad*, sin fuerza, no tenia fuerza, no tengo fuerza, no me quedaba fuerza',
  },
  /** Trouble with seeing. */
  blurred: {
    en: 'sparkles, sparkly, sparks in, flashes in, flashing lights, little lights, zigzag*, floaters, wont focus, won t focus, can t see properly, cant see properly, can t see well, cant see well, everything double, fuzzy, hazy vision, cant focus my eyes, double vision, seeing double, see double, blurr*, everything twice, two of everything, see two of, seeing two, pupils, bit double, all double, double since',
    pl: 'dwoi, dwoilo, iskierki, swiatelka, blyski, zygzaki, muszki, nie widze dobrze, zle widze, gorzej widze, podwojnie, niewyrazn*, nieostr*, zamglon*, rozmazan*, rozmazuje, widze podwojnie, wszystko dwa razy, zrenic*',
    de: 'funkeln, lichtblitz*, blitze im, blitze vor, zickzack*, glitzer*, sehe schlecht, seh schlecht, alles doppelt, doppelt, doppelbilder, verschwommen, verschwimm*, unscharf, sehe doppelt, doppelt gesehen, alles zweimal, pupille*, seh doppelt, seh alles zweimal',
    es: 'lucecitas, chispitas, destellos, zigzag, moscas en, mosquitas, veo luces, no veo bien, veo mal, doble, borroso, borrosa, borrosos, borrosas, veo doble, vista borrosa, veo borroso, todo doble, todo dos veces, pupila*, veo dos, veo dobles',
  },
  /** Pictures for a weight on the chest. */
  weight: {
    en: 'elephant, anvil, brick, bricks, boulder, slab, ton, tonne, sumo, horse, vice, truck, bloke, fridge',
    pl: 'slon, slonia, kowadlo, cegla, glaz, plyta, tona, imadlo, kamien, lodowka, grubas',
    de: 'elefant, amboss, ziegel*, felsbrocken, betonplatte, zentner, tonne, schraubstock, steinplatte, kuhlschrank',
    es: 'elefante, yunque, ladrillo, losa, tonelada, roca, torno, camion, nevera, gordo',
  },
  onMe: {
    en: 'sitting on, sat on, standing on, parked on, on me, on top of me, on my ribs, round my ribs, around my ribs',
    pl: 'na mnie, siedzi mi, usiadl mi, na zebrach, na mostku, mnie przygniata',
    de: 'auf mir, auf den rippen, auf meinen rippen, um die rippen, auf der brust',
    es: 'encima, sobre mi, en las costillas, en el pecho',
  },
  /** What is left over after fitting something. */
  leftOver: {
    en: 'left over, leftover, left on the, spare after, one left after, bolt left, nut left, screw left, bolts left, too many, was lying, spare',
    pl: 'zostala, zostal, zostaly, zostalo, za duzo, zbedna, nadprogramow*, lezala',
    de: 'ubrig, uber von, zu viel, zuviel, ubriggeblieben, lag unter*, liegt da noch, liegt noch',
    es: 'sobra, sobran, sobro, sobrado, de sobra, de mas, estaba debajo',
  },
  /** Work that isn't an order or a question about parts. */
  fitting: {
    en: 'after, back together, put back, fitted, wheel is in',
    pl: 'po, zlozyl*, zalozyl*, skreceniu',
    de: 'nach, nachdem, zusammengebaut, eingebaut, wieder drin',
    es: 'tras, despues, al montar, montado, al cambiar',
  },
  belly: {
    en: 'belly, stomach, tummy, abdomen, my gut, the gut, guts',
    pl: 'brzuch*, brzuszn*, zebrami',
    de: 'bauch*, oberbauch, unterbauch',
    es: 'barriga, tripa, abdomen, vientre',
  },
  /** Signs of bleeding inside the body, which are a danger without any other sign. */
  innerBlood: {
    en: 'pee pink, peed pink, peeing pink, peed red, peeing red, wee is pink, wee is red, pee is pink, internal bleeding, spleen, pissing blood, peeing blood, coughing blood, spitting blood, blood in my pee, blood in my piss, blood in my urine, pee is red, piss is red',
    pl: 'czerwony mocz, mocz czerwony, rozowy mocz, mocz rozowy, sikam na rozowo, krwotok, sledzion*, krwiomocz, sikam krwia, sikam na czerwono, krew w moczu, pluje krwia, kaszle krwia',
    de: 'roter urin, roten urin, urin rot, urin ist rot, pinkel rot, pinkel rosa, pinkle rosa, innere blutung*, milz, blut im urin, blut gepisst, piss blut, pinkel blut, pinkle rot, blut gespuckt, spuck blut, huste blut',
    es: 'orino rojo, orino rosa, orina roja, orina rosa, pis rojo, pis rosa, pipi rojo, pipi rosa, hemorragia interna, bazo, meo sangre, orino sangre, sangre en la orina, meo rojo, escupo sangre, toso sangre',
  },
  eye: {
    en: 'eye, eyes',
    pl: 'oko, oku, oka, oczy, oczach',
    de: 'auge, augen',
    es: 'ojo, ojos',
  },
  fever: {
    en: 'fever*, flu, temperature of',
    pl: 'goraczk*, gryp*',
    de: 'fieb*, grippe',
    es: 'fiebre, gripe, febril',
  },
  /** Phrases of a rider who is no longer cold. */
  warmedUp: {
    en: 'warm again, warm now, warmed up, warmed through, thawed, feel my fingers again, feel my hands again',
    pl: 'rozgrzalem sie, rozgrzalam sie, rozgrzan*, ogrzalem sie, ogrzalam sie, juz mi cieplo, cieplo mi, znowu czuje palce, czuje juz palce',
    de: 'wieder warm, aufgewarmt, aufgetaut, finger wieder, hande wieder',
    es: 'entrado en calor, entre en calor, ya siento, ya noto, ya estoy caliente',
  },
  /** Phrases for brakes that came back by themselves. */
  recovers: {
    en: 'firm again, hard again, works again, working again, good again, back again, came back',
    pl: 'znowu tward*, znow tward*, znowu dziala*, znow dziala*, znowu lapie, znow lapie',
    de: 'wieder hart, wieder fest, wieder gut, geht wieder, funktioniert wieder, wieder da',
    es: 'duro otra vez, dura otra vez, vuelve a estar, vuelven a estar, vuelve a frenar',
  },
  sight: {
    en: 'my vision, vision, my sight, eyesight, my eyes, flashes, floaters',
    pl: 'obraz mi, obraz, wzrok, wzroku, oczy mi, oczy, blyski, plamki',
    de: 'bild hat, das bild, sicht, sehkraft, augen, blitze, flimmern',
    es: 'la vista, vision, los ojos, mis ojos, destellos, lucecitas, puntitos',
  },
  /** Who hangs over one is ill. */
  toilet: {
    en: 'toilet, loo, bog, porcelain, bucket',
    pl: 'kibel, kibl*, sedes*, wiadr*, toalec*, toi toi*',
    de: 'klo, kloschussel, kotze*, eimer, toilette, dixi, schussel',
    es: 'vater, wc, inodoro, bano, cubo, retrete, abrazado al',
  },
  stays: {
    en: 'still, stays, stayed, after, stuck at',
    pl: 'dalej, nadal, wciaz, ciagle, po',
    de: 'noch, immer noch, bleibt, danach, spater',
    es: 'sigo, sigue, todavia, aun, despues',
  },
  /** A closing throat or a sting: trouble with breathing. */
  throat: {
    en: 'throat, my tongue, allergic reaction, allergic to, bee sting, wasp sting, stung by, epipen',
    pl: 'gardlo, jezyk mi, uzadl*, uzadlil*, osa, pszczol*, reakcja alergiczna, epipen',
    de: 'kehle, hals is, hals ist, hals wie, zunge, bienenstich, wespenstich, gestochen, allergisch*, epipen',
    es: 'garganta, la lengua, picadura, abeja, avispa, alergica, alergico, epipen',
  },
  never: {
    en: 'never, not since, hasnt been, hasn t been',
    pl: 'nigdy, niezmienian*, nie zmienian*, nie wymienian*, od nowosci',
    de: 'nie, niemals, seit jahren, nie gewechselt',
    es: 'nunca, no se cambia, no se ha cambiado, jamas',
  },
  machine: {
    en: 'bike, motorbike, motorcycle, engine, front end, rear end, gearbox',
    pl: 'moto, motocykl*, silnik*, sprzet, maszyna, skrzyni*',
    de: 'mopped, moped, motorrad, motor, karre, kiste, bock, getriebe',
    es: 'la moto, moto, motor, caja de cambios',
  },
  /** Somebody else's condition. */
  theirs: {
    en: 'mate got, my mate had, friend got, buddy got, mate drank, mate partied, mates were, mate was, the others were, others were, they were, he was, she was, everyone was, everybody was, rivals were, mate crashed, mate fell, friend crashed, somebody crashed, someone crashed, someone fell, guy crashed, guy fell, friend broke, mate broke, buddy broke, friend hurt, mate hurt, buddy hurt, colleague broke',
    pl: 'kumpel wczoraj, kolega wczoraj, kumpel zabalowal, kolega zabalowal, kumpel pil, kolega pil, kumpel popil, kumple na, kumpel na, koledzy na, inni na, reszta na, kumple byli, oni byli, wszyscy byli, kumpel sie, kolega sie, ktos sie, gosc sie, kolega zlamal, kumpel zlamal, przyjaciel zlamal, kolega ma kontuzje, kumpel ma kontuzje',
    de: 'kumpel war gestern, kumpel hat gestern, kollege war, kumpels waren, kumpel war, kollegen waren, die anderen waren, die anderen warn, andern waren, alle waren, er war, kumpel is, kumpel ist, kollege is, kollege ist, jemand is, jemand ist, einer is, einer ist, kollege hat, kumpel hat, freund hat, freundin hat',
    es: 'colega bebio, amigo bebio, mi compa, mi colega, colegas iban, colega iba, los demas iban, los otros iban, todos iban, amigos iban, amigos estaban, cayo un, cayo otro, se cayo uno, se cayo alguien, amigo se, colega se, amiga se, companero se',
  },
  /** Remarks about strength and comfort, not about an injury. */
  fitness: {
    en: 'torque, weak, strong, stronger, cold, warm, tired, pump, pumped, train, training, exercise*, stretch*, down, dragging, guard*, grip, better, fine, flexible, position, mobility, routine, legs felt, shaved, by heart, know',
    pl: 'moment dokrecania, momentem, slab*, siln*, mocn*, zimn*, ciepl*, zmeczon*, cwicz*, trenow*, rozciag*, na asfalcie, po asfalcie, chwyt*, lepiej, dobrze, pozycj*, mobilnos*, rozgrzew*, pamiec, znaja',
    de: 'drehmoment*, schwach*, stark*, kalt*, warm*, mude, pump, train*, ubung*, dehn*, am boden, schleif*, griff, besser, gut, position, unten, mobility, beweglich*, routine, aufwarm*, auswendig, kennen',
    es: 'par de apriete, debil*, floj*, fuerte*, fria*, frio*, caliente*, cansad*, entren*, ejercicio*, estir*, al suelo, rozando, agarre, mejor, bien, postura, movilidad, rutina, calentamiento, memoria, saben',
  },
  /** Remarks about the handling, which the setup can change. */
  handling: {
    en: 'soft, hard, harsh, stiff, dive*, diving, squat*, push*, tuck*, wide, slow, turns in, turn in, clicks, preload, rebound, compression, sag, height, gearing, tall, short, teeth, tooth, mm, spring*, set, setting, bottoms, bottoming, earlier, early, open the, on the throttle, full, off the throttle, feels, vague, chatter*, grip, out, up, slide*, slides, sliding, spins, spinning, spin, wheelspin, steps out, loose on, unstable, nervous, light, wheelie*, wheelies, lifts, hops, planted, saved, caught it, rails, setting*, heavy',
    pl: 'twardy, twarda, twarde, miekki, miekka, miekkie, nurkuj*, siada, przysiad*, wynosi, szeroko, wolno skreca, klik*, napieci*, odbici*, dobici*, kompresj*, sag, wysokosc, przelozen*, zab, zeby, mm, sprezyn*, ustawion*, dobija, wczesniej, otwieram, gaz do, pelny, pelnym, czucie, przyczepn*, plywa, slizga*, uslizg*, ucieka, nerwow*, niestabiln*, lekki, lekka, podnosi, buksuj*, mieli, skacze, uratowal*, przyklejon*, jak po szynach, ustawien*, ciezko',
    de: 'weich*, hart*, straff*, taucht, tauchen, sackt, schiebt, untersteuer*, weit, trage, lenkt ein, klick*, vorspannung, zugstufe, druckstufe, negativfederweg, hohe, ubersetzung, zahn, zahne, mm, feder*, eingestellt, schlagt durch, durchschlag*, fruher, fruh, ans gas, am gas, vollgas, gefuhl, grip, stempel*, chatter*, satt, durch, anbremsen, rutscht, rutschen, schmiert, dreht durch, nervos*, instabil*, leicht, steigt, wheelie*, hupft, bricht aus, ausbrechen, gefangen, abgefangen, brett, schienen, gerettet, weggegangen, einstellung*, gabeleinstellung*, schwer, schwergangig',
    es: 'bland*, dura, duro, sec*, hund*, se va de, abre la, subvira*, lenta, lento, entra, clic*, precarga, rebote, extension, compresion, sag, altura, desarrollo, diente, dientes, mm, muelle*, puesta, puesto, tope, hace tope, antes, abro gas, dar gas, a fondo, tacto, agarre, flota, rebota, desliza*, derrapa*, patina, resbala, nervios*, inestable, ligera, se levanta, caballito*, salve, pegada, railes, la salve, recupere, ajuste*, pesada, pesado',
  },
  drove: {
    en: 'drove, driven, driving',
    pl: 'jechal*, jazda, jazdy, autem, za kolkiem',
    de: 'gefahren, autofahrt, anreise, hergefahren',
    es: 'conduc*, conduje, al volante',
  },
  allNight: {
    en: 'night, nonstop, non stop, 10 hours, 11 hours, 12 hours, 13 hours, 14 hours, 15 hours, 16 hours, 17 hours, 18 hours, 20 hours, 22 hours, 24 hours, 26 hours, 30 hours, 36 hours, 40 hours',
    pl: 'noc, cala noc, bez przerwy, 10 godzin, 11 godzin, 12 godzin, 13 godzin, 14 godzin, 15 godzin, 16 godzin, 17 godzin, 18 godzin, 20 godzin, 22 godzin, 24 godzin, 24 godziny, 26 godzin, 30 godzin, 36 godzin, 40 godzin',
    de: 'nacht, nonstop, 10 stunden, 11 stunden, 12 stunden, 13 stunden, 14 stunden, 15 stunden, 16 stunden, 17 stunden, 18 stunden, 20 stunden, 22 stunden, 24 stunden, 26 stunden, 30 stunden, 36 stunden, 40 stunden',
    es: 'noche, sin parar, 10 horas, 11 horas, 12 horas, 13 horas, 14 horas, 15 horas, 16 horas, 17 horas, 18 horas, 20 horas, 22 horas, 24 horas, 26 horas, 30 horas, 36 horas, 40 horas',
  },
  fewHours: {
    en: '1 hour, 2 hours, 3 hours, 4 hours, 2 hrs, 3 hrs, 4 hrs, 1h, 2h, 3h, 4h, two hours, three hours, four hours, an hour, couple of hours, few hours',
    pl: 'godzine, 1 godzine, 2 godziny, 3 godziny, 4 godziny, 2 godz, 3 godz, 4 godz, 2h, 3h, 4h, dwie godziny, trzy godziny, cztery godziny, pare godzin, kilka godzin',
    de: '1 stunde, 2 stunden, 3 stunden, 4 stunden, 2 std, 3 std, 4 std, 2h, 3h, 4h, zwei stunden, drei stunden, vier stunden, ne stunde, paar stunden',
    es: '1 hora, 2 horas, 3 horas, 4 horas, 2h, 3h, 4h, dos horas, tres horas, cuatro horas, una hora, un par de horas, pocas horas',
  },
  wetSpot: {
    en: 'puddle, drops, drips, stain, spot, spots, patch, wet',
    pl: 'kaluz*, krople, plama, plamka, plamy, mokro',
    de: 'pfutze, tropfen, fleck, flecken, lache, nass',
    es: 'charco, gotas, mancha, manchas, gotitas, mojado',
  },
  beneath: {
    en: 'under the bike, under my bike, under it, underneath, beneath',
    pl: 'pod moto, pod motocykl*, pod silnik*, pod nim, pod spodem, pod maszyna',
    de: 'unterm mopped, unterm moped, unterm motorrad, unterm motor, unter dem motorrad, unter der maschine, drunter, darunter',
    es: 'debajo de la moto, bajo la moto, debajo del motor, debajo',
  },
  oily: {
    en: 'covered in oil, oil everywhere, oil all over, full of oil, soaked in oil, swimming in oil',
    pl: 'w oleju, zachlapan* olejem, zalan* olejem, olej wszedzie, uswinion*',
    de: 'voller ol, voll ol, alles voll ol, voll mit ol, ol uberall, olverschmiert, verolt, benzingeruch, spritgeruch, benzindampf*',
    es: 'llena de aceite, lleno de aceite, llenos de aceite, aceite por todas, pringad* de aceite, banado en aceite',
  },
  airbag: {
    en: 'airbag*, air bag',
    pl: 'airbag*, poduszk*',
    de: 'airbag*',
    es: 'airbag*',
  },
  fired: {
    en: 'went off, gone off, deployed, fired, triggered, used',
    pl: 'wystrzelil*, odpalil*, zadzialal*, uzyt*',
    de: 'ausgelost, losgegangen, aufgegangen, gezundet',
    es: 'salto, saltado, exploto, disparo, se activo, activado',
  },
  ambulance: {
    en: 'ambulance, paramedics, hospital, intensive care',
    pl: 'karetk*, karetce, szpital*, sor',
    de: 'krankenwagen, rettungswagen, rtw, krankenhaus, notaufnahme',
    es: 'ambulancia, hospital, urgencias',
  },
  sun: {
    en: 'sun, sunlight, visor, glare, open',
    pl: 'slonce, slonca, slonko, sloncu, szybk*',
    de: 'sonne, gegenlicht, blend*, visier',
    es: 'sol, deslumbr*, visera',
  },
  awake: {
    en: 'awake, up for, on my feet, without sleep',
    pl: 'nie spie, nie spal*, na nogach, bez snu',
    de: 'wach, auf den beinen, ohne schlaf',
    es: 'despierto, despierta, en pie, sin dormir',
  },
  /** Makeshift repairs. */
  bodge: {
    en: 'taped, tape it, duct tape, gaffer, zip tie*, zip tied, cable tie*, superglue*, super glue, glued, wired it up, bit of wire',
    pl: 'tasma, tasme, zakleil*, zakleje, sklei*, trytyt*, opaska zaciskow*, drutem',
    de: 'getapet, tape das, panzertape, klebeband, kabelbinder, gekleb*, sekundenkleber, mit draht',
    es: 'con cinta, puse cinta, cinta americana, una brida, con bridas, pegado con, la pego, pegamento, con alambre',
  },
  /** An engine that stops or locks the wheel. */
  dies: {
    en: 'cut out, cuts out, died, dies, stalled, stalls, locked the rear, locked up the rear, seized',
    pl: 'zgasl*, gasnie, zablokowal*, zatarl*, staje, stanal',
    de: 'ausgegangen, geht aus, ging aus, abgestorben, stirbt ab, blockiert, festgegangen, kolbenfresser',
    es: 'se paro, se para, se apago, se apaga, bloqueo, gripado, gripo',
  },
  /** Things that fall off without a crash. */
  chain: {
    en: 'chain, chains, mirror, visor, phone, camera',
    pl: 'lancuch, lancucha, lusterko, telefon, kamera',
    de: 'kette, spiegel, handy, kamera',
    es: 'cadena, espejo, movil, camara',
  },
  /** What a head or a helmet strikes. */
  ground: {
    en: 'tarmac, asphalt, ground, floor, kerb, wall, barrier, concrete',
    pl: 'asfalt, ziemie, mur, tarke, beton, podloge',
    de: 'asphalt, boden, curb, mauer, bande, beton',
    es: 'asfalto, suelo, muro, piano, hormigon',
  },
  breath: {
    en: 'breathe, breathing, inhale, deep breath',
    pl: 'wdech, wdechu, oddych*, oddech*',
    de: 'einatmen, atmen, atme, luft hole, luft holen',
    es: 'inspirar, respirar, respiro, coger aire',
  },
  air: {
    en: 'air',
    pl: 'powietrz*',
    de: 'luft',
    es: 'aire',
  },
  /** A clause that begins with one of these asks for a fact, not for permission. */
  asksWhat: {
    en: 'when, whens, where, wheres, what, whats, how, which, who, whos, in which, at which, on which, at what, in what, since when',
    pl: 'kiedy, gdzie, ile, jaki*, jaka, kto, co, ktor*, o ktorej, w ktor*, na ktor*, od kiedy, do kiedy, na jaki*, w jaki*',
    de: 'wann, wo, was, wie, welch*, wer, wieviel*, in welch*, an welch*, auf welch*, seit wann, ab wann, bis wann',
    es: 'cuando, donde, que, q, cual*, cuanto*, cuanta*, quien, a que, a q, en que, en q, desde cuando, hasta cuando',
  },
  /** Phrases that can only mean riding on, unlike "last session" or "tomorrow". */
  goesOn: {
    en: 'go out, going out, going back out, go back out, heading out, heading back out, back out, go again, going again, carry on, keep going, keep riding, ride on, get back on, one more, another one, another session, finish the day, good to go, safe to, can i ride, can i still, can i race, can i go, ok to ride, ok to go, ok to race, still ride, im riding, ill ride, i ll ride',
    pl: 'jade, jechac, jezdzic, wyjezdzam, wyjechac, wracam na, wracam na tor, jeszcze jedn*, jeszcze raz, lece dalej, lece na, ide na, do konca dnia, dam rade',
    de: 'raus, weiterfahren, weiter fahren, wieder fahren, fahr ich, fahre ich, ich fahr, ich fahre, noch fahren, noch ein, noch einen, noch eine, noch mal, nochmal, darf ich fahren, kann ich fahren',
    es: 'salir, salgo, seguir, sigo rodando, una mas, otra mas, otra tanda, volver a rodar, volver a montar, puedo rodar, puedo correr, puedo montar, voy a rodar',
  },
  /** Phrases for what somebody has drunk. */
  inMe: {
    en: 'in me, inside me, in my system, in my blood, down me',
    pl: 'po, we krwi, w sobie',
    de: 'intus, im blut, drin, im kopf',
    es: 'encima, en el cuerpo, en sangre',
  },
  wholeNight: {
    en: 'all night, whole night',
    pl: 'cala noc, cala nocke',
    de: 'ganze nacht, die nacht durch',
    es: 'toda la noche, la noche entera',
  },
  everything: {
    en: 'everything, room, the world, my head',
    pl: 'wszystko, swiat',
    de: 'alles, welt, zimmer',
    es: 'todo, mundo, habitacion',
  },
  spins: {
    en: 'spinning, spins, spun, swaying, tilting',
    pl: 'wirow*, wiruj*, kreci, krecilo, plywalo, buja*',
    de: 'gedreht, dreht, drehte, schwankt*',
    es: 'gira, giraba, girando, da vueltas, daba vueltas, se mueve',
  },
  rotor: {
    en: 'disc, discs, disk, disks, brake disc*, rotor*, pads, brake pads',
    pl: 'tarcza, tarcze, tarczy, tarczami, klocki, klockach, klockow',
    de: 'scheibe, scheiben, bremsscheibe*, belage, bremsbelage, klotze',
    es: 'disco, discos, pastillas, pastilla',
  },
  /** Sprays that leave oil behind. */
  spray: {
    en: 'wd40, wd 40, chain lube, chain spray, silicone spray, spray oil, gt85',
    pl: 'wd40, wd 40, smar do lancucha, smarem do lancucha, spray do lancucha, silikon w sprayu',
    de: 'wd40, wd 40, kettenspray, silikonspray, kriechol, spruhol, ballistol',
    es: 'wd40, wd 40, 3 en 1, tres en uno, spray de cadena, grasa de cadena, silicona en spray',
  },
  /** Phrases that a rider has given up what he planned. */
  givenUp: {
    en: 'wont do it, won t do it, wont then, stay in the pits, leave it then',
    pl: 'odpuszczam to, nie zrobie tego',
    de: 'lass ich sein, lass es sein, lass ich bleiben, mach ich nicht',
    es: 'no lo hago, no lo hare, lo dejo entonces',
  },
  /** Phrases for an engine that no longer runs and for fresh air. */
  stopped: {
    en: 'switched it off, switched her off, turned it off, turned her off, engine is off, engines off, its off now, doors are open, door is open, opened the door*',
    pl: 'wylaczylem, wylaczylam, wylaczony juz, zgasilem, zgasilam, zgaszony, otworzylem, otworzylam, brama otwarta, drzwi otwarte',
    de: 'ausgemacht, abgestellt, motor aus, is aus, ist aus, ausgeschaltet, tor offen, tur offen, tor is offen, aufgemacht',
    es: 'la apague, lo apague, apagada ya, ya la apague, ya esta apagad*, ya lo apague, ya abri, puerta abierta, persiana abierta',
  },
  /** Phrases for a thing that the rider has thrown away. */
  thrownAway: {
    en: 'on the wall now, hangs on the wall, is a swing now, gave it away, been chucked, been binned, got chucked, got binned, chucked it, chucked that one, binned it, binning it, this is its replacement, in the bin, in the skip, in the tip, to the tip, went in the skip, thrown away, threw it away, threw them away, chucked it out, chucked them out, in the trash, went to the dump, at the dump, at the tip, in the rubbish, scrapped it',
    pl: 'na scianie, na zlom, oddalem na, na smietnik, poszla na smietnik, na smieci, w koszu, w smietniku, na smietniku, wyrzucilem, wyrzucilam, wyrzucona, wyrzucony, wyrzucone, wywalona, wywalony, wywalone, wywalilem, wywalilam, wyladowala w, poszla do kosza, poszly do kosza, polecial do kosza, oddana do utylizacji, zutylizowan*',
    de: 'an der wand, als deko, verschenkt, weggetan, liegt beim, liegt im schrott, is im schrott, weggeschmissen, entsorgt, weggeworfen, im mull, in der tonne, aufm schrott, auf dem schrott, aufm mull, in die tonne gewandert, in der mulltonne, im container gelandet, beim wertstoffhof, am wertstoffhof',
    es: 'en la pared, la regale, para un columpio, ya no existe, ya no esta, ya se fue, a la basura, en la basura, la tire ya, las tire ya, ya la tire, ya lo tire, ya las tire, en el contenedor, al contenedor, al punto limpio, en el vertedero',
  },
  /** Phrases of a rider who goes to sleep. */
  toBed: {
    en: 'see you tomorrow, see you lot tomorrow, see ya tomorrow, see you in the morning, off to bed, to bed now, going to bed, going bed, hitting the hay, hit the hay, hit the sack, hitting the sack, turning in, good night, goodnight, night night, calling it a day, calling it a night, im off to sleep, going to sleep',
    pl: 'do jutra, ide spac, lece spac, klade sie, do lozka, do wyrka, dobranoc, uderzam w kimono, w kimono, spadam spac, zmykam spac',
    de: 'bis morgen, ins bett, in die heia, in die koje, in die falle, gute nacht, gut nacht, geh schlafen, gehe schlafen, hau mich hin, hau mi hin, leg mich hin, leg mi hin, aufs ohr',
    es: 'hasta manana, a la cama, pa la cama, para la cama, a dormir, me acuesto, a acostarme, buenas noches, al sobre, a la piltra, a sobar',
  },
  /** Phrases of a rider who rides again only after days. */
  ridesLater: {
    en: 'ride again in, riding again in, back on it in, not riding till, not riding until, not riding again till, not riding again until, not till, not until, riding on sunday, riding sunday, riding on saturday, riding saturday, next week, next weekend, next month, in two weeks, in three days, in a week',
    pl: 'dopiero w, dopiero na, dopiero za, jezdze w niedziele, jezdze w sobote, jade w niedziele, jade w sobote, za tydzien, za dwa tygodnie, za trzy dni, w przyszlym tygodniu, nastepny weekend, przyszly weekend',
    de: 'erst am, erst in, erst nachst*, erst wieder am, erst sonntag, erst samstag, fahren am sonntag, fahr am sonntag, fahr sonntag, nachste woche, nachstes wochenende, in einer woche, in zwei wochen, in drei tagen',
    es: 'no ruedo hasta, no monto hasta, no salgo hasta, hasta el domingo, hasta el sabado, hasta el finde, ruedo el domingo, ruedo el sabado, la semana que viene, la proxima semana, proximo finde, otro finde, en dos semanas, dentro de',
  },
  /** Phrases for today, on which a rider who drank yesterday still has alcohol in his blood. */
  today: {
    en: 'today, now, this morning, this afternoon, still, in a bit, in an hour, next session, last session',
    pl: 'dzis, dzisiaj, teraz, zaraz, rano, jeszcze, za godzine, nastepna sesj*, ostatnia sesj*',
    de: 'heute, heut, jetzt, gleich, noch, nachher, in einer stunde, nachster turn, nachsten turn',
    es: 'hoy, ahora, ahorita, esta manana, todavia, aun, en un rato, en una hora, proxima tanda',
  },
  /** Phrases of a rider who drank nothing himself. */
  onlyWater: {
    en: 'i only had, i had water, i had nothing, i had none, i just had, me only water, only water for me, i stuck to, i didnt drink, i didn t drink, i drank nothing',
    pl: 'ja tylko, ja nic, ja nie pilem, ja nie pilam, ja pilem tylko, ja pilam tylko, ja przy wodzie, ja przy herbacie',
    de: 'ich nur, ich nix, ich nichts, i nur, ich hatte nur, ich hab nur, ich hab nix, ich hab nichts, ich blieb bei, ich trinke nichts, ich trink nix',
    es: 'yo solo, yo nada, yo no bebi, yo no tome, yo agua, yo con agua, yo ni gota',
  },
} satisfies Record<string, Texts>
