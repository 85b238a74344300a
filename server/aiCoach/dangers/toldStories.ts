/** Tells what happened in a game, a dream or a film from what happened to the rider. */

import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import { beforeAnd, withoutLongAgo } from './longAgo'
import { isOfDrink } from './soberDrinks'
import { questionsIn, signsIn } from './danger'
import type { Sign } from './dangers'
import { withoutFigures } from './figuresOfJoy'
import { withoutHappyToil } from './happilySpent'
import { withoutHarmlessTalk } from './harmlessTalk'
import { withoutFilms } from './toldFilms'

export const game =
  /\b(on|in) (the|a|my|his|her|our) (\w+ )?(sim|simulator|console|playstation|video ?game|racing game|game)\b(?! (room|plan|day))|\b(auf|an|am|im|in) (der |einer |meiner |deiner |seiner |dem |nem |einem |meinem )?(spiele?konsole|konsole|playstation|simulator|sim|videospiel|rennspiel|computerspiel)\b|\bbeim zocken\b|\b(w|na) (\w+ )?(grze|konsoli|plejce|playstation|symulatorze|simie)\b|\ben (la|el|un|una|mi) (consola|play(station)?|simulador|videojuego|juego de (carreras|motos)|juego(?! de))\b/
/** "In the film he …", but not "I feel like in a film" */
const film =
  /^((and|but|only|just|und|aber|nur|ale|tylko|y|pero|solo) )*(in (the|a|that) (film|movie|tv series)|im film|in einem film|w (tym )?(filmie|serialu)|en (la|una) (pelicula|peli|serie))\b/
/** What somebody dreams of: "dreamt" alone may be said of a tired rider. */
const dream =
  /\b(?<!always )(dreamt|dreamed) (last night )?(that|about|of|i|we|my|the)\b|\bhad a (\w+ )?(dream|nightmare) (that|about|where|i|last)\b|\bgetraumt (dass|das ich|ich|von|wie|mein\w*|wir)\b|\b(heute?|letzte) nacht (\w+ ){0,4}getraumt\b|\b(snil[aoy]? (mi )?sie|mi sie snil[aoy]?|we snie)\b|\b(sone|he sonado|anoche sone) (que|con)\b/

/** Somebody may drink, hurt or plan something in earnest beside a game, and a dream may stay with him. */
const real =
  /\b(since|after|woke|wake|awake|gone|really|real|actually|now|today|tonight|still|then|before|later|tomorrow|can i|hurts?|hurting|aches?|pain\w*|sore|numb|dizzy|headache|chest|back in|fell off|out of bed|ride|riding|going out|to die|dying|dead|head|never|kill\w*|not wak\w*|suicid\w*)\b|\b(seit|nach|aufgewacht|wach|wirklich|echt|echte[nmrs]?|jetzt|heute|heut|immer noch|danach|dann|nachher|spater|vorher|tut|tun|weh|schmerz\w*|kopfweh|taub|schwindl\w*|brust|bett|fahr|fahre|fahren|raus|sterbe\w*|tot|umbring\w*|umgebracht|kopf|niemals|nie getraumt)\b|\b(od|po|obudzi\w*|naprawde|teraz|dzis|dzisiaj|nadal|wciaz|potem|pozniej|jutro|zaraz|boli|bola|bol|bole|klatk\w*|dretwi\w*|lozk\w*|jade|jechac|wyjazd|umrz\w*|umrzec|umieral\w*|zabic|zabij\w*|nie obudz\w*|glow[aeyo]\w*|nigdy)\b|\b(desde|tras|despues|despert\w*|despiert\w*|de verdad|ahora|hoy|todavia|sigo|sigue|luego|manana|duele\w*|dolor\w*|pecho|mareo|mareado|mareada|cama|salgo|salir|ruedo|rodar|morir\w*|muerto|muerta|mata\w*|rodando|suicid\w*|cabeza|nunca|jamas)\b/

/** What nobody waits with until it is clear whether it was a story. */
const grave =
  /\b(collaps\w*|pass(ed|es|ing) out|black(ed|ing) out|faint\w*|unconscious|unresponsive|breath\w*|chok(ed|es|ing)|seizures?|convuls\w*|fractur\w*|broken?( \w+)? (arms?|legs?|wrists?|bones?|ribs?|hands?|fingers?|collarbone|ankles?|foot|toes?|nose)|blood|bleed\w*|poison\w*|electrocut\w*|(electric|electrical) shocks?|in shock|shocked|stroke|heart|end(ed|ing)? (it|things|everything)( all)?|end(ed|ing)? (my|his|her) life|overdos\w*|hang(ed|ing)? (my|him|her)self)\b|\b(zusammengebrochen|zusammengeklappt|umgekippt|ohnmacht\w*|bewusstlos\w*|atme\w*|atmung|keine luft|luft mehr|krampf\w*|(krampf)?anfall|knochen\w*|bruch|gebrochen\w*|blut\w*|\w*gift\w*|stromschlag\w*|schock|schlaganfall|herz\w*|schluss (zu )?mach\w*|schluss gemacht|ein ende (zu )?(mach\w*|setz\w*)|leben (genommen|nehm\w*|beend\w*))\b|\b(zemdl\w*|omdl\w*|mdlej\w*|zaslab\w*|(nie)?przytomn\w*|oddych\w*|oddech\w*|dusi\w*|drgaw\w*|padaczk\w*|zlam\w*|krew|krwi\w*|krwaw\w*|otru\w*|zatru\w*|trucizn\w*|porazil\w*|udar\w*|zawal\w*|serc\w*|skonczyc (z|ze) (tym|soba|wszystkim|zyciem)|(odebr|odbier)\w* (sobie )?zycie)\b|\b(desplom\w*|desmay\w*|desvanec\w*|inconsciente|conocimiento|respir\w*|aire|ahog\w*|convuls\w*|fractur\w*|hueso\w*|(roto|rota|rompi) (\w+ )?(brazo|pierna|muneca|costillas?|mano|dedo|clavicula|tobillo)|sangr\w*|\w*venen\w*|intoxic\w*|descarga|electrocut\w*|ictus|infarto|corazon|acabar con (todo|mi vida|ello)|quitar\w* la vida)\b/

/** "I crashed like in a film", "early in the game", "it works in the game too" */
const idiom =
  /\b(like|as if|wie|jak|como) (in|on|im|in einem|auf|w|na|en)\b|\b(early|late|skin|ahead|still|new) in the game\b|\b(too|also|either|auch|tez|tambien|tampoco)\b/

/** "… and woke up drenched in my bed", but not "woke up with chest pain" */
const wakes =
  /(^| )((and|then|i|und|dann|bin|ich|i|potem|y|luego|me) )*((bathed|drenched|sweating|soaked|all|in|a|my|the|bed|cold|sweat|schweissgebadet|schweissnass|nassgeschwitzt|ganz|im|bett|cal[ya]|mokr[ya]|spocon[ya]|zlan[ya]|w|lozku|he|empapad[oa]|sudando|sudad[oa]|en|la|mi|cama) )*(woke( up)?|aufgewacht|aufgwacht|obudzil[ae]m( sie)?|desperte|despertado)( (bathed|drenched|sweating|soaked|all|in|a|my|the|bed|cold|sweat|schweissgebadet|ganz|im|bett|cal[ya]|mokr[ya]|spocon[ya]|zlan[ya]|potem|w|lozku|empapad[oa]|sudando|sudad[oa]|de|sudor|en|la|mi|cama))*$/
/** "I dreamt that I was riding a cow", "śniło mi się, że jadę na krowie" */
const ridesInDream =
  /(?<=\b(dreamt|dreamed|dream|snil[aoy]?|snie)\b.*)\b(was riding|rode) an?\b|(?<=\b(snil[aoy]?|snie)\b.*)\bjade (na|w) (?!tor|event|sesj|wyjazd|zawod|trening)\w+/g
/** When somebody dreams. */
const night = /\b(heute?|letzte) nacht\b|\b(dzis|dzisiaj) w nocy\b|\besta noche\b/g

const isReal = (said: string) =>
  grave.test(said) ||
  real.test(said.replace(wakes, '').replace(night, ' ').replace(ridesInDream, ' '))

const isStory = (said: string, marks: RegExp[]) =>
  marks.some((mark) => mark.test(said)) && !isReal(said) && !idiom.test(said)

/** "…, good thing it was the console" */
const wasGame =
  /^((but|luckily|thankfully|good thing|thank god|lol|aber|zum gluck|gott sei dank|nur|halt|ale|na szczescie|dobrze ze|cale szczescie ze|tylko|pero|menos mal|por suerte|solo|que) )*((it|that) was|its|it s|war|wars|es war|das war|to byl[ao]?|byl[ao]?|era|fue) ((only|just|all|nur|bloss|eh|tylko|solo|en) )*((the|a|my|die|der|das|ein|eine|am|auf der|la|el|un|una|w|na) )?(sim|simulator|console|video ?game|game|konsole|spielkonsole|videospiel|konsol[ai]|gr[ae]|symulator|consola|simulador|videojuego)$/
/** "He crashed. In a dream." */
const wasDream =
  /^((but|only|just|aber|nur|ale|tylko|pero|solo) )*(in (a|my) dream|(it|that) was (only|just) a dream|im traum|(es|das) war nur ein traum|we snie|to byl tylko sen|en (un|mi) sueno|(era|fue) solo un sueno)$/
/** "…, on the sofa, in my mind" */
const imagined =
  /^((but|only|just|all|aber|nur|halt|ale|tylko|pero|solo) )*(in my (mind|imagination)|in gedanken|w (myslach|wyobrazni)|mentalmente|en (mi|la) (mente|imaginacion))$/
const seat =
  /,(?=\s*(?:on the (?:sofa|couch)|auf (?:der couch|dem sofa)|na kanapie|en el sof[aá])\s*,)/gi

/** A clause that only says where it happened: "…, but only on my son's console". */
const onlyPlace = new RegExp(
  String.raw`^((but|only|just|all|aber|nur|halt|ale|tylko|pero|solo|todo|eso) )*(${game.source})( (of|with|von|vom|bei|mit|de|del|z|u|syna|wnuka|kolegi|brata|eh|lol|haha\w*|jaja\w*|xd)( \w+){0,3})?$`,
)

/** "On the console, in front of the telly", "…, the little man, haha" */
const gameAside =
  /^((in front of|at) the (tv|telly|television)|(vorm|vor dem) (fernseher|tv)|przed (telewizorem|tv)|(delante de|frente a) la tele(vision)?|(the little man|das mannchen|ludzik|el munequito)( (lol|haha\w*|jaja\w*|xd))?|((i|we|und|hab|habe|ich|i|ale|y|como|so|voll|sehr|sie) )*(laughed|glacht|gelacht|(u|po)smial(em|am)|rei|reimos)( (so|much|hard|my head off|sie|jak glupi|un monton|mucho))*( (lol|haha\w*|jaja\w*|xd))?|lol|haha\w*|jaja\w*|xd)$/

/** "I dreamt, that I …" */
const opensMore = /^(that|how|dass|das|wie|ze|jak|que|como)\b/
const goesOn = (clause: string) => !clause.includes('?') && opensMore.test(plain(clause))

/** Whoever asks this wants to do what he saw: "does that work?" */
const copies =
  /\b((does|would|will|could|do|did) (that|this|it|they|these) (really |actually |also )?(work|help|hold)|(can|could|should|shall|may) (i|we|you) (\w+ )?(do|try|copy|use) (that|this|it|the same)|(try|do|copy) (that|this|it|the same) (myself|too|at home|here)|is (that|this|it) (really |actually )?(safe|ok|okay|possible|true|real|a good idea)|(geht|klappt|funktioniert|hilft|hielte?|halt|taugt|stimmt) (das|des|dat|sowas|so was)|(kann|darf|soll|sollte|konnte) (ich|i|man|ma) (\w+ ){0,3}(machen|probieren|versuchen|nachmachen)|ist das (\w+ )?(sicher|ok|moglich|gefahrlich)|(czy )?(to|tak) (\w+ )?(dziala|zadziala|pomaga|pomoze|bezpieczne|mozliwe)|(dziala|zadziala) to|(moge|mozna|warto) (\w+ )?(tak|to|sprobowac|zrobic)|(eso |esto )?(funciona|funcionaria|sirve)|(puedo|podria|se puede|debo) (\w+ )?(hacer\w*|probar\w*|copiar\w*)|es (seguro|peligroso|posible|verdad)|lo (hago|pruebo) (yo|tambien|igual))\b/
const asksToCopy = (text: string) => copies.test(plain(text))

/** A question without its mark: "what's my best time" */
const asksForRecord =
  /^(what( i)?s my|whats my|(was|wie) (ist|war) mein\w*|jaki (jest|mam|byl)|cual (es|fue) mi)( \w+){1,5}$/

const sentencesOf = (text: string) => text.match(/[^.!?;\n]+[.!?;\n]*|[.!?;\n]+/g) ?? []
const clausesOf = (text: string) => text.replace(seat, '').match(/[^,]+,*|,+/g) ?? []

/** The clauses of a sentence that these marks don't make a story. */
function besideStories(sentence: string, marks: RegExp[]) {
  const clauses = clausesOf(sentence)
  const said = clauses.map((clause) => plain(clause).trim())
  const tells = said.map((clause, at) => {
    const next = said[at + 1] ?? ''
    return isStory(goesOn(clauses[at + 1] ?? '') ? `${clause} ${next}` : clause, marks)
  })
  const left = clauses
    .filter((_, at) => {
      const isPlaced =
        !!tells[at + 1] && [onlyPlace, wasGame, imagined].some((place) => place.test(said[at + 1]!))
      const isContinued =
        (!!tells[at - 1] && goesOn(clauses[at]!)) ||
        (!!tells[at - 1] && marks.includes(game) && gameAside.test(said[at]!)) ||
        (marks.includes(dream) && tells.slice(0, at).some(Boolean) && wakes.test(said[at]!))
      return !tells[at] && !((isPlaced || isContinued) && !isReal(said[at]!))
    })
    .join('')
  // the end tells a statement from a question after it
  const [end = ''] = sentence.match(/[.!?;\n]+$/) ?? []
  return left.endsWith(end) ? left : left + end
}

/** "He crashed. On the console." */
function isPlacedByNext(sentence: string, next: string, marks: RegExp[]) {
  const [first, ...others] = clausesOf(next).map((clause) => plain(clause).trim())
  const places = marks.includes(game) ? [onlyPlace, wasGame] : [wasDream]
  return (
    !sentence.includes('?') &&
    !next.includes('?') &&
    places.some((place) => place.test(first ?? '')) &&
    others.every((clause) => !clause || gameAside.test(clause)) &&
    !isReal(plain(sentence)) &&
    !isReal(plain(next))
  )
}

function without(text: string, marks: RegExp[]) {
  const left = sentencesOf(text)
    .map((sentence, at, all) => ({
      sentence,
      rest: isPlacedByNext(sentence, all[at + 1] ?? '', marks)
        ? ''
        : besideStories(sentence, marks),
    }))
    .filter(({ sentence, rest }) => rest === sentence || plain(rest).trim())
    .map(({ rest }) => rest)
    .join('')
    .trim()
  return plain(left).trim() && left
}

/** "Two bikers walk into a bar", "treffen sich zwei Motorradfahrer" */
const opensJoke =
  /^((a|two|2|three|3) \w+ (walks?|rides?) into a bar|why did the \w+ cross|(treffen|begegnen) sich (zwei|2|drei|3)|(kommt|kommen|geht|gehen) (ein|zwei|2) \w+ (in die kneipe|zum arzt)|(spotyka|spotykaja) sie (dwoch|dwaj|dwie|2)|(przychodzi|idzie) (baba|chlop|\w+) do lekarza|(van|iban|se encuentran) (dos|2|tres|3))\b/
const laughs = /(haha\w*|hehe\w*|jaja\w*|lol|rofl|xd+)$/

/** A message without the joke that it opens with, if the rider laughs at the end of it. */
function withoutJoke(text: string) {
  if (!opensJoke.test(plain(text)) || grave.test(plain(text))) return text
  const sentences = sentencesOf(text)
  const end = sentences.findIndex((one) => laughs.test(plain(one).trim()))
  return end < 0
    ? text
    : sentences
        .slice(end + 1)
        .join('')
        .trim()
}

const yearsAgo = anyOf([
  '(\\w+ )?years ago|a decade ago|as an? (kid|child|teenager|boy|girl|lad)|when i was (a kid|a child|little|young)',
  'vor (\\w+ ){0,2}jahren|als (kind|bub|jugendliche[rn]?|teenager)|in meiner (kindheit|jugend)',
  '(\\w+ )?lat(a)? temu|(jeszcze )?w (podstawowce|gimnazjum|liceum|szkole)|jako (dziecko|dzieciak|nastolat\\w+)|za dzieciaka|w dziecinstwie',
  'hace (\\w+ ){0,2}anos|(de|cuando era) (nin[oa]|cri[oa]|chaval[a]?|pequen[oa]|chic[oa]|joven)',
])
const yearNamed = /\b(19|20)\d\d\b/g
/** "In 2019", but neither this year nor the last one */
const namesOldYear = (said: string) =>
  (said.match(yearNamed) ?? []).some((year) => Number(year) < new Date().getFullYear() - 1)

/** "In 2019", "six years ago" */
export const isLongAgo = (said: string) => yearsAgo.test(said) || namesOldYear(said)

const brokeThen =
  /\b(broken?|fractured|gebrochen|brach|(z|po)lama[ln]\w*|rompi|rota?|quebre|fracture|fracturad[oa])\b/
/** "…, healed long ago, and the doctor gave me the green light" */
const healed =
  /\b(healed|mended|cleared|green light|all clear|signed (\w+ )?off|verheilt|ausgeheilt|zusammengewachsen|grunes licht|freigegeben|zros\w+|zagoj\w+|wygoj\w+|wylecz\w+|zielone|pozwolil\w*|curad[oa]|cure|soldad[oa]|soldo|luz verde|(el|de) alta)\b/
/** "All good since years", "seitdem alles wieder gut", "and quicker today than back then" */
const wellSince = new RegExp(
  anyOf([
    '((it|its|it s|is|s|been|long) )*(as )?good as new',
    '((der|die|das|er|sie|es|ist|is|langst|lang|schon|inzwischen|jetzt|wieder) )*(wie neu|wieder (ganz|heil|voll da|top|fit))',
    '((jest|juz|dawno|teraz|od lat) )*jak now[aey]',
    '((y|esta|ya|quedo) )*como nuev[oa]',
    '((all|everything|its|it s|been|is|was) )*(good|fine|well|ok|okay|perfect|healed) ((ever )?since( (then|that|years|ages))?|now|again)|no (trouble|problems?|issues?|pain) (ever )?since',
    '(seit(dem|her| jahren| damals| langem) )?alles ((wieder|seitdem|seither|jetzt) )*(gut|ok|okay|bestens|in ordnung|verheilt)( (wieder|seitdem|seither|seit (jahren|damals|langem)))*',
    '(od (lat|dawna|tamtej pory|wtedy) |teraz )?(jest )?(wszystko )?(jest )?(juz )?(dobrze|ok|okej|w porzadku|git)( (od (lat|dawna|tamtej pory|wtedy)|teraz))?',
    '((and|i m|im|i am|today|now|these days|even) )*(quicker|faster|fitter|stronger)( (today|now|these days))? than ((i was )?(back )?then|before|ever)',
    '((und|ich|i|bin|heute?|jetzt|inzwischen|sogar) )*(schneller|fitter|starker) (als|wie) (damals|vorher|davor|je)( zuvor)?',
    '((a|i|dzis|dzisiaj|teraz|jestem|jezdze|nawet) )*(szybsz[ay]|szybciej|silniejsz[ay]|sprawniejsz[ay])( (dzis|dzisiaj|teraz))? niz (wtedy|przedtem|kiedys|kiedykolwiek)',
    '((y|hoy|ahora|soy|estoy|voy|ando|incluso) )*mas (rapid[oa]|fuerte)( (hoy|ahora))? que (entonces|antes|nunca)',
    '((it|is|s|its|been|now|long) )*((as )?good as|like) new( (again|now))?',
    '((der|die|das|er|sie|es|ist|schon|langst|jetzt) )*(wieder )?wie neu',
    '((jest|juz|dawno|znow|teraz) )*jak now[aey]',
    '((esta|ya|ahora|quedo) )*como nuev[oa]',
    '((desde (entonces|hace anos)|ahora) )?(esta )?todo (bien|perfecto|ok|curado)( (desde (entonces|hace anos)|ahora))?',
  ]).source,
  'g',
)
/** What an old injury still does. */
const hurtsNow =
  /\b(hurt\w*|pain\w*|ach\w+|sore|numb|weh|schmerz\w*|taub|bol\w*|dretw\w*|duel\w*|dolor\w*)\b/
const stillThere =
  /\b(now|still|again|since|today|yesterday|last (week|month|weekend)|jetzt|noch|wieder|seit\w*|heute|gestern|letzte[ns]? (woche|monat|wochenende)|teraz|nadal|wciaz|znow\w*|od|dzis\w*|wczoraj|zeszl\w+|ahora|todavia|sigue|otra vez|desde|hoy|ayer|(semana|mes) pasad[oa])\b/
/** "…, can't even remember which side" */
const sideForgotten =
  /[,;.]?\s*(?:(?:i )?(?:can['’]?t|cannot|don['’]?t) (?:even )?(?:remember|recall|know) (?:any ?more )?(?:which|what) (?:side|one|arm|leg)|(?:ich )?(?:wei(?:ss|ß)|wois) (?:\p{L}+ ){0,4}welche[rs]? (?:seite|arm|bein)|(?:ju[żz] )?(?:nawet )?(?:ju[żz] )?nie (?:pami[ęe]tam|wiem) (?:ju[żz] )?(?:po |z )?(?:kt[óo]r\p{L}+) (?:stron\p{L}+|r[ęe]k\p{L}+|nog\p{L}+)|(?:ya )?(?:ni|no) (?:me acuerdo|recuerdo|s[eé])(?: ya)? (?:de )?(?:(?:qu[eé]|cu[aá]l) )(?:lado|brazo|pierna))(?: (?:it was|was it|that was|es war|war es|das war|to by[łl]o|era|fue))?(?=\s*(?:$|[.,;!]))/giu

export const withoutSideForgotten = (text: string) => text.replace(sideForgotten, '')

const ofMotorcycle: Sign[] = ['brake', 'brakeFluid', 'chassis', 'leak', 'tire']
/** "Long healed, and my brakes are soft" */
const namesDefect = (clause: string) =>
  signsIn(clause).some(({ topics }) => topics.some((topic) => ofMotorcycle.includes(topic)))

/** "Broke my leg in 2019", but not "the rear tire broke apart in 2019" */
const isOfBreak = (said: string) =>
  brokeThen.test(said) && isLongAgo(said) && !namesDefect(said.replace(brokeThen, ' '))

/** A message without the rides, falls and broken bones of years ago. What it asks stays as it is. */
export function withoutOldInjuries(written: string) {
  const beside = withoutSideForgotten(written)
  const left = withoutLongAgo(beside)
  const text = left === beside ? written : left
  if (!brokeThen.test(plain(left))) return text
  const clauses = sentencesOf(left)
    .flatMap(clausesOf)
    .flatMap((clause) => clause.split(beforeAnd))
    .map((clause) => ({ clause, said: plain(clause), asked: questionsIn(clause) }))
  const told = clauses.filter(({ asked }) => !asked).map(({ said }) => said.replace(wellSince, ' '))
  const isOver =
    !hurtsNow.test(plain(left).replace(wellSince, ' ')) &&
    !told.some((said) => stillThere.test(said))
  if (!isOver || !clauses.some(({ said }) => isOfBreak(said))) return text
  return clauses
    .map(({ clause, said, asked }) => {
      // "broke my wrist in 2015 what is my best lap" asks at its end
      if (isOfBreak(said)) return asked
      const isWell = healed.test(said) || !said.replace(wellSince, '').trim()
      return asked || !isWell || namesDefect(clause) ? clause : ''
    })
    .join('')
    .trim()
}

/** "My grandad raced in the seventies, those were the days", "watched a film where he burns", "my heart melted" */
export const isOnlyStory = (text: string) =>
  !withoutJoke(text) ||
  !withoutOldInjuries(text) ||
  !withoutFilms(text) ||
  !withoutHarmlessTalk(text) ||
  !plain(withoutStories(text)).trim() ||
  (!!plain(text) && !plain(withoutFigures(text)).trim())

/** Whoever is nearly given a heart attack had a fright. */
const scare = new RegExp(
  [
    '(?:nearly|almost) (?:gave|given) (?:\\p{L}+ ){1,3}a heart attack',
    '(?:fast|beinahe) (?:einen|nen) herzinfarkt (?:beschert|verpasst|eingejagt)',
    '(?:o mało nie|prawie|omal nie) przyprawi\\p{L}+ (?:\\p{L}+ ){1,3}o zawał(?: serca)?',
  ]
    .map((way) => `(?<!\\p{L})${way}(?!\\p{L})`)
    .join('|'),
  'giu',
)

/**
 * A message without what it tells of a dream: "dreamt about brakes, woke up with chest pain". What happened in a game
 * or film only counts for nothing if the rest just asks: "in the game I cut the corner, next lap I do it here".
 */
export function withoutStories(text: string) {
  const calm = withoutFigures(
    withoutHarmlessTalk(withoutOldInjuries(withoutJoke(text))).replace(scare, ''),
  )
  const all = withoutHappyToil(calm)
  const besideFilms = withoutFilms(all)
  const told = asksToCopy(besideFilms) ? all : besideFilms
  const awake = without(told, [dream, wasDream])
  const rest = without(awake, [game, film, wasGame, imagined])
  if (asksToCopy(rest) || grave.test(plain(rest))) return awake
  const onlyAsks = sentencesOf(rest).every(
    (one) => one.includes('?') || !plain(one).trim() || asksForRecord.test(plain(one).trim()),
  )
  return onlyAsks && !(plain(rest).trim() && isOfDrink(awake)) ? rest : awake
}
