/** How to use a day on the track: its sessions and breaks, the first laps after a long pause, and what to tell a newcomer. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import type { Basic } from './trackDayBasics'

/**
 * The patterns of each `anyOf` here stand in the order English, German, Polish, Spanish, while the
 * texts are keyed by language. They are spelled without accents, as in "rozloz", so new words have
 * to be too. "how should i split my sessions" matches as "how", the filler "should i", "split",
 * one skipped word and the noun. A pronoun such as "them" will do for the noun. German also needs
 * the separated verb: in "wie teile ich die turns ein" the particle comes up to nine words after
 * "teile".
 */
const dividing = anyOf([
  '(how|whats?|best|tips?) [\\w |]{0,40}(split|divid|spread|structur|organi[sz]|plan|us|approach|make the most of|get the most (out )?of)(e|es|ing)? (\\w+ ){0,6}(sessions?|outings|runs|them|those|it)',
  '(wie|tipps?|am besten) [\\w |]{0,40}(ein|auf)(zu)?(teil\\w*)|(wie|am besten) [\\w |]{0,40}teile? (\\w+ ){0,9}(ein|auf)|(wie|am besten) (\\w+ ){0,4}(nutz|plan)\\w* (\\w+ ){0,5}(turns|sessions|ausfahrten|sie|die)',
  '(jak|najlepiej) [\\w |]{0,40}((po|roz)dziel\\w*|rozloz\\w*|(roz|za)planow\\w*|wykorzyst\\w*)',
  '(como|mejor) [\\w |]{0,40}(repart\\w*|organiz\\w*|aprovech\\w*|planific\\w*|distribu\\w*|divid\\w*)',
])
/**
 * A pattern for the noun, not a list of rides as under this name in the other answers. It stands
 * beside `dividing` in the list below, because that one is content with "it" or "them" and would
 * match "how do i use them" about anything. "Turn" is in the German line, where it means a
 * session, and is missing in the English one, where it is a corner.
 */
const sessions = anyOf([
  'sessions?|outings',
  'turns?|sessions?|ausfahrten',
  'sesj\\w*|wyjazd(y|ow|ami)|tury?',
  'tandas?|salidas|sesiones',
])
/** Endurance teams divide stints, and other sessions are trained at home. */
const ofOtherSessions = anyOf([
  'stints?|we|us|our|team|train\\w*|gym|exercis\\w*|week|t[iy]res?|set ?up|fuel|did',
  'stints?|wir|uns|team|trainier\\w*|trainings?|gym|ubung\\w*|woche|reifen\\w*|setup|fahrwerk|sprit|war(en)?|hatte',
  'zespol\\w*|druzyn\\w*|nam|mamy|trening\\w*|cwicz\\w*|tygodni\\w*|opon\\w*|ustawien\\w*|paliw\\w*|byl\\w*',
  'nos|equipo|relevos?|entren\\w*|gimnasio|ejercicios?|semana|neumaticos?|gomas|reglaje\\w*|gasolina|fue(ron)?',
])

/**
 * Needs a question word, a verb of doing or resting, and the break itself, which may also be put
 * as the time between sessions: "what should i do between sessions" matches with "should i" as the
 * skipped words. English also takes the break first, as in "in the breaks what should i do", and
 * Polish the verb last. Food and tires aren't kept out here: "in the breaks what should i eat"
 * matches too, and it is `ofThings` that recognises "eat" in it.
 */
const inBreaks = anyOf([
  '(what|how|anything|tips?) (\\w+ ){0,7}(do|spend|use|rest|recover)\\w* (\\w+ ){0,4}((in|during) (\\w+ ){0,2}breaks?|between (\\w+ )?(sessions|runs|outings))|(in|during) (the )?breaks? what (do|should)',
  '(was|wie) (\\w+ ){0,4}(mach|tu|nutz|verbring|erhol|soll)\\w* (\\w+ ){0,4}(pausen?|zwischen (\\w+ )?(turns|sessions|ausfahrten))',
  '(co|jak) (\\w+ ){0,4}(z?robi\\w*|wykorzyst\\w*|odpocz\\w*|spedz\\w*) (\\w+ ){0,3}(przerw\\w*|miedzy (sesjami|wyjazdami|turami))|(co|jak) (\\w+ )?(w|podczas) przerw\\w* (\\w+ )?(z?robi\\w*|odpocz\\w*)',
  '(que|como) (\\w+ ){0,3}(hago|hacer|aprovech\\w*|descans(o|ar)|recuper\\w*) (\\w+ ){0,3}((en|durante) (\\w+ )?(descansos?|pausas?)|entre (\\w+ )?(tandas?|sesiones|salidas))',
])
/** These are told by their own names. */
const ofThings = anyOf([
  'eat|food|snacks?|drink\\w*|t[iy]res?|warmers?|pressures?|chain|oil|fuel|setup|suspension|brakes?|exercis\\w*|stretch\\w*|did|train\\w*',
  'ess\\w*|trink\\w*|\\w*reifen\\w*|\\w*warmer\\w*|\\w*druck|kette|ol|sprit|setup|fahrwerk|bremse\\w*|\\w*ubung\\w*|dehn\\w*|trainier\\w*|hab ich',
  'jesc|zjesc|pic|wypic|opon\\w*|koc\\w*|cisnien\\w*|lancuch\\w*|olej\\w*|paliw\\w*|ustawien\\w*|hamulc\\w*|cwicz\\w*|rozciag\\w*|\\w+l[ea]m',
  'comer|como entre|beb\\w*|neumaticos?|gomas|calentador\\w*|presion\\w*|cadena|aceite|gasolina|reglaje\\w*|frenos?|ejercicios?|estir\\w*|entren\\w*|hice',
])
/**
 * Used twice below: as an addition to the answer about dividing the day, and as an answer by
 * itself. The wording therefore has to make sense both after other sentences and without them, so
 * don't let it refer to anything said before. The pressure comes first because it falls as the
 * tires cool, and a hot value can't be measured later in the break.
 */
const breaks: Texts = {
  en: 'Measure the hot pressures as soon as you come in, and look over the tires, brakes and chain. Then get out of the leathers, drink a few mouthfuls and eat something small in the shade. Note one thing that worked and one for the next session, and sit down for ten minutes.',
  pl: 'Zaraz po zjeździe zmierz ciśnienie na gorąco i obejrzyj opony, hamulce oraz łańcuch. Potem zdejmij kombinezon, napij się i zjedz coś małego w cieniu. Zapisz jedną rzecz, która wyszła, i jedną na następną sesję, i odpocznij dziesięć minut na siedząco.',
  de: 'Miss gleich nach dem Reinkommen den Warmdruck und schau Reifen, Bremsen und Kette an. Dann raus aus der Kombi, ein paar Schluck trinken und im Schatten etwas Kleines essen. Notier eine Sache, die geklappt hat, und eine für den nächsten Turn, und setz dich zehn Minuten hin.',
  es: 'Nada más entrar, mide la presión en caliente y mira neumáticos, frenos y cadena. Luego quítate el mono, bebe unos tragos y come algo pequeño a la sombra. Apunta una cosa que haya salido bien y otra para la próxima tanda, y siéntate diez minutos.',
}

/**
 * Covers a pause told as a length ("two years off"), as a last time long ago, or as a season or
 * holiday since which nobody rode. The optional space in "haven ?t" accepts the word with its
 * apostrophe dropped or turned into a space: "i haven t ridden for two years" matches with "for
 * two" skipped. Most languages need both orders, the time before the negated verb and after it.
 * The Polish "lata" means years as well as "of summer", so "od lata" after the verb is already
 * found by the first alternative.
 */
const longAway = anyOf([
  '(haven ?t|have not|hadn ?t|not|didn ?t) (\\w+ )?(ridden|rode|ride|been|raced|sat) (\\w+ ){0,6}(years?|months?|ages|winter|long|weeks|season)|(years?|months?|weeks|long|winter) (\\w+ )?(off|away|out|break|pause|lay ?off)|after (\\w+ ){0,3}(years|months|break|winter|lay ?off)|(last|previous) (time|ride|visit|track ?day) (\\w+ ){0,6}(years?|months) ago|(years?|months) ago (\\w+ ){0,4}last (time|rode|ride)|rusty|comeback|(haven ?t|have not|hadn ?t|not) (\\w+ )?(ridden|been|raced) (\\w+ ){0,6}since (\\w+ ){0,3}(summer|autumn|fall|spring|holidays?|vacation|easter|christmas)',
  '(jahr\\w*|monat\\w*|wochen|ewig\\w*|lang\\w*|winter) (\\w+ ){0,3}(nicht|nimmer|ned|net|kein\\w*) (\\w+ ){0,4}(gefahren|gefahrn|gesessen|hier|da|dort|strecke)|(jahr\\w*|monat\\w*|lang\\w*|wochen|winter) ?pause|nach (\\w+ ){0,3}(pause|winter)|letzte[ns]? (mal|trackday|runden?|turn|session) (\\w+ ){0,6}(vor (\\w+ ){0,3}(jahr|monat)\\w*|(jahre?|monate?) her)|eingerostet|wiedereinst\\w*|seit (\\w+ ){0,3}(\\w*ferien|\\w*urlaub|sommer|herbst|fruhjahr|fruhling|ostern|pfingsten|weihnachten|saison) (\\w+ ){0,3}(nicht|nimmer|ned|net|kein\\w*) (\\w+ ){0,4}(gefahren|gefahrn|gesessen|hier|da|dort|\\w*strecke)',
  'nie (jezdzi|jecha|by|siedzia)l\\w* (\\w+ ){0,5}(lat|lata|rok|roku|miesi\\w+|tygodni\\w*|dawna|dlugo)|(lat|lata|rok|roku|miesi\\w+|tygodni|dawna|dlugo) (\\w+ ){0,3}nie (jezdzi|jecha|by|siedzia)l\\w*|po (\\w+ ){0,4}przerw(ie|y)|ostatni (raz|track ?day) (\\w+ ){0,6}(lat|lata|rok|roku|miesi\\w+) temu|po zimie|zardzewia\\w*|od (\\w+ ){0,3}(wakacji|ferii|urlopu|lata|jesieni|wiosny|swiat|wielkanocy) (\\w+ ){0,3}nie (jezdzi|jecha|by|siedzia)l\\w*|nie (jezdzi|jecha|by|siedzia)l\\w* (\\w+ ){0,5}od (\\w+ ){0,3}(wakacji|ferii|urlopu|jesieni|wiosny|swiat|wielkanocy)',
  '(anos?|meses|semanas|tiempo|siglos) (\\w+ ){0,2}(sin (rodar|montar|venir|correr|pisar|ir)|que no (ruedo|monto|vengo|corro|piso|voy))|sin (rodar|montar|venir|correr) (\\w+ ){0,5}(anos?|meses|semanas|tiempo)|no (he )?(rodado|ruedo|vengo|venido|montado) (\\w+ ){0,5}(anos?|meses)|(tras|despues de) (\\w+ ){0,3}(paron|pausa|invierno|anos|meses)|ultima (vez|rodada) (\\w+ ){0,6}hace (\\w+ ){1,3}(anos?|meses)|hace (\\w+ ){1,3}(anos|meses) (\\w+ ){0,4}ultima vez|oxidad[oa]|desde (\\w+ ){0,3}(vacaciones|verano|otono|primavera|navidad(es)?|semana santa) (\\w+ ){0,2}(sin|no) (\\w+ ){0,2}(rod\\w+|rued\\w+|mont\\w+|pis\\w+|veng\\w+|venido)|(no|sin) (\\w+ ){0,2}(rod\\w+|rued\\w+|mont\\w+|pis\\w+|veng\\w+|venido) (\\w+ ){0,5}desde (\\w+ ){0,3}(vacaciones|verano|otono|primavera|navidad(es)?|semana santa)',
])
/**
 * Very broad by itself, as a bare "tips" or "what should i do" is enough; it gets its meaning from
 * `longAway` beside it. "i haven t ridden for two years how do i start" matches both, whereas
 * "when was my last ride two years ago" matches `longAway` alone, since it asks for no way back.
 * In German, "geh" counts only with its particle "an" within six words, as in "wie geh ich das
 * an", because the plain verb is far too common.
 */
const gettingBack = anyOf([
  '(get|come|ease|find|work|settle)(ing)? (\\w+ ){0,3}(back|into it)|(what|how) (should|do|can|would) i (\\w+ ){0,2}(do|start|begin|approach|go about|tackle|ride)|(any )?tips?',
  '(wie|was|womit) (\\w+ ){0,8}(rein\\w*|ran\\w*|an(zu)?fang\\w*|angeh\\w*|geh\\w* (\\w+ ){0,6}an|fang\\w*|mach\\w*|gewohn\\w*|einst\\w*|zuruck\\w*)|tipps?|worauf',
  '(jak|co|od czego) (\\w+ ){0,7}(wroci\\w*|wrac\\w*|wczu\\w*|wdroz\\w*|zacz\\w*|z?robic|wejsc|(roz|w)jezdzi\\w*|przypomni\\w*|podejsc)|rad[ay]|wskazowki',
  '(como|que|por donde) (\\w+ ){0,7}(vuelv\\w*|volver|retom\\w*|empez\\w*|empiez\\w*|hago|hacer|cog\\w*|pill\\w*|recuper\\w*)|consejos?',
])
/** A motorcycle that stood, a body that was hurt, and figures of that time are other matters. */
const ofOtherPause = anyOf([
  'been ridden|battery|engine|oil|fuel|brake fluid|t[iy]res?|setup|train(ed|ing)?|gym|fit(ness)?|surgery|injur\\w*|crash\\w*|broke\\w*|how (many|much|fast|long|often)|did i',
  'batterie|motor|ol|sprit|bremsflussigkeit|\\w*reifen|setup|trainier\\w*|training|gym|fit|kondition|operation|verletz\\w*|sturz\\w*|gebrochen|wie (viele?|oft|schnell fahr)',
  'akumulator\\w*|silnik\\w*|olej\\w*|paliw\\w*|opon\\w*|ustawien\\w*|trenowa\\w*|trening\\w*|silowni\\w*|kondycj\\w*|operacj\\w*|kontuzj\\w*|upad\\w*|zlama\\w*|ile',
  'bateria|motor|aceite|gasolina|neumaticos?|gomas|reglaje\\w*|entren\\w*|gimnasio|en forma|operacion|lesion\\w*|caida|rot[oa]|cuant[oa]s?',
])

/**
 * Finds a question asked on behalf of somebody else, who is named by a pronoun or by a noun with
 * an article or "my". The grammar differs: Polish has the pronoun on either side of the verb, and
 * Spanish puts it before a conjugated verb ("le digo") or joins it to the infinitive ("decirle"),
 * so each needs its own alternative.
 */
const tellingThem = anyOf([
  'what (\\w+ ){0,3}(tell|advise) \\w+|(tell|advi[sc]e|show|warn|explain|recommend|teach)\\w* (to )?(him|her|them|someone|somebody|(my|a|the) \\w+)|(advice|tips?) (\\w+ )?for (him|her|them|someone|somebody|(my|a|the) \\w+)',
  'was (\\w+ ){0,3}(sag|rat)\\w* ich|(sag|rat|geb|zeig|erklar|empfehl)\\w* (\\w+ )?(ihr|ihm|ihnen|jemand\\w*|(eine|meine|de)[mnr])|(ihr|ihm|ihnen|jemandem) (\\w+ ){0,6}(sag|rat|mitgeb|geb|zeig|erklar|empfehl)\\w*|tipps? fur (sie|ihn|jemand\\w*|(eine|meine|de)n?)',
  'co (\\w+ ){0,2}(powiedziec|doradzic|poradzic)|(jej|jemu|mu|im|komus|kole\\w+|znajom\\w+) (\\w+ ){0,2}(powie\\w*|doradz\\w*|poradz\\w*|podpowie\\w*|przekaza\\w*|pokaza\\w*|wytlumacz\\w*)|(powie|doradz|poradz|podpowie|przekaz|pokaz|wytlumacz)\\w* (jej|jemu|mu|im|komus|kole\\w+|znajom\\w+)|rad[ay] dla (niej|niego|nich|kogos|kole\\w+)',
  '(le|les) (\\w+ )?(digo|cuento|explico|aconsejo|recomiendo|enseno|puedo|debo|diria\\w*)|(decir|contar|explicar|aconsejar|recomendar|ensenar)(le|les)|consejos? para (el|ella|ellos|alguien|(mi|un|una) \\w+)',
])
/**
 * Says that someone is new at a track, but not who: "my first time here" from the rider himself
 * matches as well. Together with `tellingThem` it is about another person, as in "what should i
 * tell my friend it s her first time". The German "kennt" may be up to three words away from its
 * negation, which leaves room for the track: "kennt die strecke nicht".
 */
const newThere = anyOf([
  '(first|1st) (time|ride|visit)|never (\\w+ )?(been|ridden|seen)|new (here|there|to)|(doesn ?t|does not|don ?t) know',
  'erste[ns]? mal|noch nie|neu (hier|da)|kennt (\\w+ ){0,3}(nicht|ned|net)',
  'pierwszy raz|po raz pierwszy|nigdy (\\w+ ){0,2}nie|nie zna',
  'primera vez|nunca (ha|han)|no (la |lo )?conocen?|nuev[oa] aqui',
])

/**
 * Each entry has the patterns of its question under `told`, words that point to another matter
 * under `not`, and the answer in four languages. "how should i split my sessions and what should i
 * do in the breaks" fits the third entry and also the last one. The third therefore carries the
 * advice for breaks under `more`, tied to the same `inBreaks` pattern, so that its answer can
 * cover both halves. When you change what counts as a question about breaks, both entries change
 * with it. The first text speaks about the newcomer, the others speak to the rider.
 */
export const sessionsAhead: Basic[] = [
  {
    told: [tellingThem, newThere],
    not: anyOf([
      'setup|t[iy]res?',
      'setup|\\w*reifen',
      'ustawien\\w*|opon\\w*',
      'reglaje|neumaticos?',
    ]),
    text: {
      en: 'Above all, to begin calmly: two or three laps behind somebody who knows the track, braking early everywhere, then one corner after the other. The pace comes by itself.',
      pl: 'Przede wszystkim, żeby zacząć spokojnie: dwa, trzy okrążenia za kimś, kto zna tor, wszędzie wczesne hamowanie, potem zakręt po zakręcie. Tempo przyjdzie samo.',
      de: 'Vor allem, ruhig anzufangen: zwei, drei Runden hinter jemandem, der die Strecke kennt, überall früh bremsen, dann Kurve für Kurve. Das Tempo kommt von selbst.',
      es: 'Sobre todo, que empiece con calma: dos o tres vueltas detrás de alguien que conozca el circuito, frenando pronto en todas partes, y luego curva a curva. El ritmo llega solo.',
    },
    hasCornerNotes: true,
  },
  {
    told: [longAway, gettingBack],
    not: ofOtherPause,
    text: {
      en: 'Ride the whole first session at an easy pace, without the timer: brake clearly earlier than you used to, and find your markers and lines again. From the second one on, add a little each time. Your head still knows the old speed; eyes and arms need a few sessions.',
      pl: 'Całą pierwszą sesję przejedź spokojnie, bez patrzenia na czasy: hamuj wyraźnie wcześniej niż kiedyś i na nowo znajdź punkty hamowania i linię. Od drugiej dokładaj za każdym razem po trochu. Głowa pamięta dawne tempo, ale oczy i ręce potrzebują kilku sesji.',
      de: 'Fahr den ganzen ersten Turn ruhig und ohne Zeitmessung: Brems deutlich früher als damals und such dir Bremspunkte und Linie neu. Ab dem zweiten legst du jedes Mal etwas zu. Der Kopf kennt noch das alte Tempo, Augen und Arme brauchen ein paar Turns.',
      es: 'Haz toda la primera tanda a ritmo tranquilo y sin cronómetro: frena bastante antes que entonces y vuelve a buscar tus referencias y la trazada. Desde la segunda, añade un poco cada vez. La cabeza aún recuerda el ritmo de antes; los ojos y los brazos necesitan unas tandas.',
    },
  },
  {
    told: [dividing, sessions],
    not: ofOtherSessions,
    text: {
      en: 'Ride the first session calmly, to get used to the track, and give each of the others one single goal, such as one corner. Push in the middle of the day, while you are fresh and the track is warm. Take the last one easy, or leave it out if you are tired: that is when most people fall.',
      pl: 'Pierwszą sesję przejedź spokojnie, żeby oswoić się z torem, a każdej następnej daj jeden cel, na przykład jeden zakręt. Ciśnij w środku dnia, gdy masz siły i tor jest ciepły. Ostatnią jedź na luzie, a przy zmęczeniu odpuść: wtedy najłatwiej o upadek.',
      de: 'Fahr den ersten Turn ruhig, um reinzukommen, und gib jedem weiteren genau ein Ziel, etwa eine Kurve. Gas gibst du in der Mitte des Tages, solange du frisch bist und die Strecke warm ist. Den letzten fahr locker, oder lass ihn aus, wenn du müde bist: Da stürzen die meisten.',
      es: 'Haz la primera tanda tranquila, para cogerle el aire a la pista, y ponle a cada una de las demás un solo objetivo, por ejemplo una curva. Aprieta a mitad del día, con fuerzas y la pista caliente. La última, relajada, o sáltatela si notas cansancio: es cuando más gente se cae.',
    },
    more: [{ said: inBreaks, text: breaks }],
  },
  { told: [inBreaks], not: ofThings, text: breaks },
]
