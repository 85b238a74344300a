/** What riders ask next, once a word or a technique has been explained. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'

/** It gets a text, or means the question `ask`; the apexes that the rider noted may follow. */
export type Further = { said: RegExp; text?: Texts; ask?: Texts; hasApexes?: true }

/** "Does that matter to me?", "is it for my level?" */
export const forMe = anyOf([
  '(affect|matter|concern)\\w*|(do|should|would) i (\\w+ )?(need|use|learn|try|worry)|(for|at) my level|(too early|yet) for me|for (beginners|me)',
  '(betrifft|bringt|juckt|heisst) (\\w+ )*(mich|mir)|(brauch\\w*|soll|muss|lern\\w*) ich (\\w+ )?(das|es|sowas|so was)|(mein|meinem) (niveau|level)|(fur|was) (mich|anfanger)',
  '(dla mnie|mnie (to )?dotyczy|na moim poziomie|mi (to )?potrzebn\\w*|dla poczatkujac\\w*|wplywa na mnie|co mi to)',
  '(me|mi) (en que )?(afecta|sirve|importa|influye)|a mi|(mi|para mi) nivel|lo (necesito|dejo|aprendo|uso)|para (mi|principiantes)',
])
/**
 * The English, German and Polish questions for a place want a pronoun or an article, not just any
 * noun: "where is it" fits, "where is the paddock" does not, so the question stays with what was
 * just explained. The German branch expects the verb at the end, as in "wo er genau liegt": "wo",
 * "er", any words between, then "liegt".
 */
export const howToFind = anyOf([
  'how (do|can|would|will) i (know|tell|find|see|spot)|where (is it|it is|are they|they are)',
  '(wie|woran) (\\w+ )?(weiss|find\\w*|erkenn\\w*|seh\\w*) ich|wo (er|der|die|sie|das) (\\w+ )*(ist|liegt|sind)',
  'jak (\\w+ )?(znalezc|poznac|rozpoznac|wiedziec|znajde)|skad (\\w+ )?(wiem|wiedziec)|gdzie (\\w+ )?(on|ona|to|one)? ?(jest|lezy|sa)',
  'como (\\w+ )?(se|encuentro|reconozco|veo|encontrar\\w*|saber)( donde)?|donde (esta|queda|estan)',
])
/**
 * The four strings go by language: English, German, Polish, Spanish. That is not the order of the
 * answer texts, where Polish comes before German. One word is enough to match, whatever the rest
 * of the sentence says, so this suits a follow-up whose subject is already known, not a first
 * question.
 */
export const tooTight = anyOf([
  'tight|narrow',
  'eng\\w*',
  'ciasn\\w*|wask\\w*',
  'cerrad[oa]s?|estrech[oa]s?',
])
/**
 * Throttle and clutch count as one question here, and naming either is enough, without a verb. The
 * German "kupp(el|l)\w*" takes in both "kuppeln" and "Kupplung", whose stems part after "kupp".
 * The bare "gas" at the end of the German line also covers what the longer branch before it
 * describes.
 */
export const closeThrottle = anyOf([
  '(close|shut|lift|roll off|let off|clutch|throttle)',
  '(gas (\\w+ )?(weg|zu)|kupp(el|l)\\w*|gas)',
  '(gaz\\w*|sprzegl\\w*|odpu\\w+)',
  '(cerrar|cortar|soltar|gas|embrague)',
])
/**
 * The rider asks about himself, which English and German show by the order of words: "am i" and
 * "bin ich" fit, "i am" and "ich bin" do not. Polish and Spanish often drop the pronoun and keep
 * the order, so there "jestem" or "soy constante" has to be enough, and a plain statement fits as
 * well.
 */
export const amISo = anyOf([
  '(am|are|do|was) (i|mine|my laps)',
  '(bin|fahr\\w*|war) ich',
  'czy ja|(a )?ja (\\w+ )?(jestem|jezdze|tak|taki|taka)|jestem',
  '(yo|lo) (\\w+ )?soy|soy (yo|constante|regular)|y yo',
])
/**
 * Losing time and being slow are taken as the same worry. Stems with \w* cover the endings, so
 * "slower" and "langsamer" fit too. "In every slow corner?" matches this as well as inEveryCorner,
 * so where both are offered, their order decides which answer the rider gets.
 */
export const losing = anyOf([
  '(los(e|ing)|slow\\w*)',
  '(verlier\\w*|langsam\\w*)',
  '(trac\\w*|woln\\w*)',
  '(pierd\\w*|lent[oa])',
])
/**
 * A colour is enough without the word "flag", since a flag has just been explained: "and the blue
 * one?" fits. The Spanish colours are feminine because they go with "bandera". The words are
 * listed here again rather than taken from flags.ts, which imports this pattern; importing back
 * would tie the two files in a circle. A colour that is added there has to be added here too, or
 * asking for it next won't bring the list of all flags.
 */
export const otherFlag = anyOf([
  'red|yellow|blue|green|black|white|orange|striped?|chequered|other (one|flag|colou?r)s?',
  'rote?n?|gelbe?n?|blaue?n?|grune?n?|schwarze?n?|weisse?n?|orange\\w*|karierte?n?|andere\\w*',
  'czerwon\\w+|zolt\\w+|niebiesk\\w+|zielon\\w+|czarn\\w+|bial\\w+|pomaranczow\\w+|inn(e|ych|a)',
  'roja|amarilla|azul|verde|negra|blanca|naranja|cuadros|(las )?(otras|demas)',
])
/** "How do I do that exactly?" */
export const howExactly = anyOf([
  'how (\\w+ )?(do|can|should|would) (i|you|we) (\\w+ )?(do|start|begin|practi[cs]e|go about)( with)? (that|this|it)',
  'wie (\\w+ )?(mache?|geht|ube?|fange?) (ich )?(das|es|damit)',
  'jak (\\w+ ){0,2}(zrobic|robic|cwiczyc|zaczac)',
  'como (\\w+ )?(lo|eso|se) (hago|hace|practico)|como hago eso',
])

/** "And do I do that in every corner?" */
export const inEveryCorner: Further = {
  said: anyOf([
    '(every|each|all|any|fast|slow|quick|tight)\\w* (\\w+ )?(corners?|turns?|bends?|ones)|everywhere|which (corners?|turns?|ones)',
    '(jede[rn]?|alle[nr]?|schnelle[nr]?|langsame[nr]?|enge[nr]?|welche[nr]?) (kurven?|ecken?)|uberall|nur (\\w+ )?(langsam|schnell|eng)\\w*',
    '(kazd|wszystki|szybki|woln|ciasn|ktor)\\w* (zakre\\w*|luk\\w*|winkl\\w*)|wszedzie|tylko (\\w+ )?(woln|szybk|ciasn)\\w*',
    '(todas?|cada|cuales|que) (las )?(curvas?)|en todas|siempre|solo (\\w+ ){0,2}(lentas|rapidas|cerradas)',
  ]),
  text: {
    en: 'No, not in every corner: mostly in slow and medium ones, where you brake hard on the way in. In fast corners a touch of brake, or none at all, is enough. Learn it in one slow corner first.',
    pl: 'Nie, nie w każdym zakręcie: głównie w wolnych i średnich, przed którymi mocno hamujesz. W szybkich wystarczy muśnięcie hamulca albo wcale. Najpierw naucz się tego w jednym wolnym.',
    de: 'Nein, nicht in jeder Kurve: vor allem in langsamen und mittleren, vor denen du kräftig bremst. In schnellen reicht ein Hauch Bremse oder gar keine. Lern es zuerst in einer langsamen.',
    es: 'No, no en todas las curvas: sobre todo en las lentas y medias, donde frenas fuerte a la entrada. En las rápidas basta con rozar el freno, o nada. Apréndelo primero en una lenta.',
  },
}

/** How long to practise something that no record tells of */
export const untilItSits: Texts = {
  en: 'How long you need for that is not recorded. Take one session at a time, and go on once three tries in a row come out alike.',
  pl: 'Nie jest zapisane, ile na to potrzebujesz. Ćwicz to sesja po sesji i idź dalej, gdy trzy próby z rzędu wyjdą tak samo.',
  de: 'Wie lange du dafür brauchst, ist nicht aufgezeichnet. Nimm dir eine Session nach der anderen dafür und mach weiter, sobald es dreimal hintereinander gleich klappt.',
  es: 'No está registrado cuánto necesitas para eso. Ve tanda a tanda y sigue cuando te salga igual tres veces seguidas.',
}

/** "And how often do I practise that?" */
export const practisedOften: Further = {
  said: anyOf([
    '^(and |so )?how often( (should|do|must) i)?( (do|practi[cs]e|train|try|work on))?( (that|it|this))?$',
    '^(und )?wie ?oft( (soll|muss) ich)?( (das|es))?( (machen|uben|trainieren|probieren))?$',
    '^(a |i )?(jak czesto|ile razy)( (mam|powin\\w+))?( (to|tego))?( (robic|cwiczyc|trenowac))?( to)?$',
    '^(y )?(cada cuanto|con que frecuencia|cuantas veces)( (lo|la|debo|tengo que|hay que))*( (hago|hacer\\w*|practic\\w*|entren\\w*))?( eso| esto)?$',
  ]),
  text: {
    en: 'In every session, for its first calm laps, until it comes by itself; then take the next thing.',
    pl: 'W każdej sesji, na pierwszych spokojnych okrążeniach, aż wejdzie w nawyk; potem weź następną rzecz.',
    de: 'In jeder Session, in den ersten ruhigen Runden, bis es von selbst kommt; dann nimm dir das Nächste vor.',
    es: 'En cada tanda, en las primeras vueltas tranquilas, hasta que salga solo; luego pasa a lo siguiente.',
  },
}
