/** Tells what somebody saw in a film or read in a book from what happened to the rider. */

import { plain } from '../../lib/plainText'
import { startsAsking } from '../questions/parsedQuestion'
import { partsOf, read } from '../questions/topics'
import { questionsIn } from './danger'

const wordsFirst = (words: string[]) => new RegExp(`^(?:(?:${words.join('|')})(?: |$))+`)
const wholly = (...words: string[]) => new RegExp(`^(?:(?:${words.join('|')})(?: |$))+$`)

/** How riders of one language tell of films. */
type Telling = {
  /** "Last night we …" */
  opens: string
  watched: string
  film: string
  cinema: string
  /** What goes on with the film: "where the guy …" */
  content: RegExp
  /** Words that only rate the film: "great effects" */
  praise: string
  /** What is said of the rider or of now: "and now my chest hurts" */
  ofRider: RegExp
}

const tellings: Telling[] = [
  {
    opens:
      'and|but|so|yesterday|last|that|night|evening|tent|in|week|weekend|tonight|today|the|other|day|i|m|im|we|ve|have|just|finally|once',
    watched: 'there was|watched|watching|saw|seen|read|reading|streamed|played',
    film: 'film|movie|flick|series|documentary|cartoon|episode|novel|book|comic|thriller|video|clip|game',
    cinema: '(?:at|in) the (?:cinema|movies|pictures)',
    content:
      /^(\w+ ){0,5}(where|in which|about)\b|^((and|then|but) )*(he|she|they|(the|this|some|a) (guy|rider|biker|hero|bloke|dude|racer|main \w+))\b/,
    praise:
      'and|but|the|a|an|what|it|was|i|we|loved|liked|so|really|very|pretty|great|good|awesome|crazy|mad|wild|cool|epic|nuts|insane|bad|rubbish|funny|effects?|stunts?|scenes?|night|evening|stuff|lol|haha',
    ofRider:
      /\b(i|im|me|my|mine|myself|we|us|our|now|still|since|currently|just (now|happened)|next to|beside)\b/,
  },
  {
    opens:
      'und|aber|also|gestern|dem|diesem|abends?|nachts|zelt|heute?|nacht|letzte|letzten|woche|wochenende|neulich|gerade|grad|hab|habe|haben|hob|hom|ham|ich|i|wir|ma|mir|mia|im|am|den|die|das|einen?|nen|a|an|so|diesen?',
    watched:
      'lief|kam|geguckt|geschaut|angeschaut|gschaut|ogschaut|gesehen|gsehn|gseng|gelesen|gespielt',
    film: 'film|kinofilm|actionfilm|streifen|serie|doku|folge|roman|buch|comic|krimi|video|clip|spiel',
    cinema: 'im kino',
    content:
      /^(\w+ ){0,5}(wo|in (dem|der|denen)|uber)\b|^((und|dann|aber) )*(er|sie|(der|so ein|ein) (typ|held|kerl|fahrer|motorradfahrer|hauptdarsteller))\b/,
    praise:
      'und|aber|der|die|das|ein|echt|war|is|ist|richtig|sehr|voll|ich|fand|krasser?|krasse|geiler?|geile|guter?|gute|super|toller?|tolle|irrer?|irre|wahnsinn|spannend|schlecht\\w*|lustig\\w*|effekte|stunts|szenen?|abend|lol|haha',
    ofRider: /\b(ich|i|mir|mi|mich|mein\w*|wir|uns\w*|jetzt|immer noch|seit\w*|neben)\b/,
  },
  {
    opens:
      'a|i|no|wczoraj|wtedy|tamtej|tego|wieczoru|wieczorem|namiocie|dzis|dzisiaj|ostatnio|niedawno|w|nocy|weekend|sobote|niedziele|z|zona|chlopakami|kumplami|sobie|wlasnie',
    watched:
      'leciala?|(?:o(?:b)?|po)?(?:glada|ejrza)l(?:em|am|ismy|ysmy)|widzielismy|widzial(?:em|am|ysmy)|(?:prze)?czytal(?:em|am|ismy|ysmy)|gral(?:em|am|ismy|ysmy)',
    film: 'film|filmik|serial|odcinek|dokument|powiesc|ksiazke|komiks|kryminal|gre',
    cinema: 'w kinie',
    content:
      /^(\w+ ){0,5}(gdzie|jak|w ktor(ym|ej)|o)\b|^((i|a|potem|ale) )*(on|ona|gosc\w*|koles\w*|facet\w*|typ|typek|bohater\w*|motocyklista)\b/,
    praise:
      'i|a|ale|to|smiechu|warte|byl|byla|bardzo|naprawde|mega|dobr[yae]|swietn[yae]|super|fajn[yae]|niezl[yae]|slab[yae]|masakra|kozak|kozackie|sztos|szok|efekty|efektami|sceny?|wieczor|podobal|podobala|mi|sie|lol|haha|xd',
    ofRider:
      /\b(ja|mnie|mi|mna|moj\w*|moim?|nas|nam|nasz\w*|teraz|nadal|wciaz|od|obok|boli\w*|mam|jestem|czuje|jade|moge|\w+l[ea]m)\b/,
  },
  {
    opens:
      'y|pero|ayer|anoche|esa|aquella|hoy|por|en|tienda|el|la|otro|otra|dia|noche|tarde|finde|he|hemos|acabo|de|con|los|pibes|amigos',
    watched: 'dieron|echaron|pasaron|vi|vimos|visto|ver|mire|miramos|lei|leido|leyendo|jugue',
    film: 'pelicula|peli|serie|documental|capitulo|novela|libro|comic|video|juego',
    cinema: 'en el cine',
    content:
      /^(\w+ ){0,5}(donde|en (la|el) que|sobre)\b|^((y|luego|pero) )*((el|un) (tipo|tio|prota\w*|pibe|chico|man|piloto|motero|heroe)|la prota\w*)\b/,
    praise:
      'y|pero|que|q|la|el|los|las|una?|fue|era|estuvo|muy|re|me|encanto|gusto|buen[oa]?s?|buenisim[oa]|genial(?:es)?|brutal(?:es)?|loc[oa]|locura|mal[oa]|fantasmada|flipada|tremend[oa]|efectos|escenas?|noche|jaja\\w*|lol',
    ofRider:
      /\b(yo|me|mi|mis|conmigo|nos|nuestr\w+|ahora|todavia|sigo|sigue|desde|estoy|tengo|siento|duele\w*|puedo|al lado)\b/,
  },
]

/** A film of oil is seen on a track or a tire. */
const coating =
  /\b(greasy|oily|thin|shiny|slippery|wet|schmierig\w*|olig\w*|dunn\w*|tlust\w*|cienk\w*|slisk\w*|fin[oa]|grasient[oa]|aceitos[oa])\b|\b(film|pelicula) (of|on (the|my)|auf|am|aus|von|na|oleju|wody|tluszczu|de (aceite|agua|grasa|polvo|gasolina|liquido)|en (el|la|mi))\b/

/** What may be meant in earnest, whoever it is told of. */
const farewell =
  /\b(suicid\w*|kill\w* (him|her|my|them)sel\w+|end\w* (it|things) all|umbring\w*|umgebracht|selbstmord\w*|samoboj\w*|zabi[cjl]\w* sie|se mat[aoe]\w*|matarse)\b/
/** What happens beside a screen as well. */
const collapse =
  /\b(collaps\w*|faint\w*|passed out|unconscious|breath\w*|bleed\w*|umgekippt|ohnmacht\w*|bewusstlos\w*|atme\w*|blut\w*|zemdl\w*|zaslab\w*|nieprzytomn\w*|oddych\w*|krwaw\w*|desmay\w*|inconsciente|respir\w*|sangr\w*)\b/

/** What the clause that opens the story says after "I watched a film", and whether it names the film itself. */
function opened(said: string, { opens, watched, film, cinema }: Telling) {
  const start = `^(?:(?:${opens}) )*`
  const named = new RegExp(
    `${start}(?:(?:${watched}) (?:\\w+ ){0,4}?(?:${film})|(?:\\w+ ){0,2}?(?:${film}) (?:\\w+ ){0,3}?(?:${watched}))(?: |$)`,
  )
  const unnamed = new RegExp(`${start}(?:(?:${cinema})(?: |$)|(?:\\w+ ){1,3}(?:${watched})$)`)
  if (named.test(said)) return { rest: said.replace(named, ''), isNamed: true }
  return unnamed.test(said) ? { rest: said.replace(unnamed, ''), isNamed: false } : undefined
}

/** "A series, in which he burns" */
const relative = /^(in (which|dem|der|denen)|w ktor(ym|ej|ych)|en (el|la) que)\b/

/** "Blood everywhere" is said of a series that somebody loved. */
const gore =
  /^((lots of |so viel |tyle |mucha )?(blood|gore|blut|krew|krwi|sangre) (everywhere|all over|uberall|wszedzie|por tod[oa]s (partes|lados))|(everywhere|uberall|wszedzie) (blood|blut|krew))$/

const spectacle =
  '(?:crash\\w*|wrecks?|fire ?balls?|explosions?|blood|sturze|unfalle|feuerballe?|explosionen|blut|gleby|wypadki|kule ognia|wybuchy|krew|caidas|accidentes|bolas de fuego|explosiones|sangre)'
const spectacles = `${spectacle}(?: (?:(?:and|und|i|y) )?${spectacle})*`
const everywhere = '(?:everywhere|all over|uberall|wszedzie|por tod[oa]s (?:partes|lados))'
/** "Crashes and fireballs everywhere haha" */
const isSpectacular = new RegExp(
  `^(?:${spectacles} ${everywhere}|${everywhere} ${spectacles})(?: (?:lol|haha\\w*|jaja\\w*|hehe|xd))*$`,
)

/** "We watched the walking dead, blood everywhere, loved it" */
const isGory = ([first, second = '', third = '']: string[], { opens, watched, praise }: Telling) =>
  gore.test(second) &&
  wholly(praise).test(third) &&
  new RegExp(`^(?:(?:${opens}) )*(?:${watched})(?: \\w+){1,4}$`).test(first!)

/** The number of clauses, from the first on, that tell of a film. */
function clausesOfFilm(said: string[], telling: Telling) {
  const { opens, film, content, praise, ofRider } = telling
  if (isGory(said, telling)) return 3
  const opening = opened(said[0]!, telling)
  if (!opening || ofRider.test(opening.rest)) return 0
  const rates = wholly(praise, film)
  const saysOnlyWhen = !opening.rest || wholly(opens, praise).test(opening.rest)
  const names = new RegExp(`\\b(?:${film})\\b`)
  const ends = said.findIndex(
    (clause, at) =>
      at > 0 && (isSpectacular.test(clause) || (rates.test(clause) && names.test(clause))),
  )
  const isOfFilm = ends > 0 || (opening.isNamed && saysOnlyWhen) || content.test(opening.rest)
  if (!isOfFilm) return 0
  const other = said.findIndex((clause, at) => {
    if (at === 0 || at === ends || rates.test(clause)) return false
    const goesOn = at < ends || content.test(clause)
    const isAsked = !(at === 1 && relative.test(clause)) && !!questionsIn(clause)
    return !goesOn || ofRider.test(clause) || collapse.test(clause) || isAsked
  })
  return other < 0 ? said.length : other
}

const andNow =
  /(?<=\S)(?=\s(?:and now|but now|anyways?|und jetzt|aber jetzt|(?:na |nun )?jedenfalls|a teraz|i teraz|w ka[żz]dym razie|ale do rzeczy|y ahora|bueno|en fin)\s)/i

/** The clauses of a message, and how many of them, from the first on, tell of a film. */
function clausesApart(text: string) {
  const clauses = (text.match(/[^,.!?;\n]+[,.!?;\n]*/g) ?? []).flatMap((one) => one.split(andNow))
  const said = clauses.map((clause) => plain(clause).trim())
  return {
    clauses,
    count: Math.max(...tellings.map((telling) => clausesOfFilm(said, telling)), 0),
  }
}

/** What a message tells of the rider or of now after a film: "watched a film, now a tent is on fire" */
export function toldAfterFilm(text: string) {
  const { clauses, count } = clausesApart(text)
  const rest = clauses.slice(count).join('').trim()
  return count && tellings.some(({ ofRider }) => ofRider.test(plain(rest))) ? rest : undefined
}

/** "Anyway, what's my best lap?" */
const backToSubject = wordsFirst([
  'anyways?|anyhow|so|btw|by the way|well|right|ok(ay)?|but|and|now',
  '(na |nun )?jedenfalls|egal|naja|ubrigens|also|aber|und|jetzt|wie auch immer',
  'w kazdym razie|(ale )?do rzeczy|niewazne|dobra|no|to|a|tak w ogole|przy okazji',
  'bueno|en fin|total|pues|por cierto|oye|y|en todo caso|da igual',
])

function asksOnly(clause: string) {
  const said = plain(clause).replace(backToSubject, '')
  return (
    !said ||
    clause.includes('?') ||
    startsAsking(said) ||
    plain(questionsIn(clause)) === plain(clause)
  )
}

/** "Over there they crash all the time" */
const inFilm =
  /^(and |und |i |a |y )?((over |out )?there|they|da|dort|die|tam|oni|alli|ahi|alla|esos|ellos)\b/

/** What still belongs to the film after it was named: a word like "class", or what happens there. */
function isBesideFilm(clause: string) {
  const said = plain(clause)
  const isOfRider = tellings.some(({ ofRider }) => ofRider.test(said))
  const saysNothing = read(said).every(({ topics }) => !partsOf(topics).length)
  return !isOfRider && !collapse.test(said) && (saysNothing || inFilm.test(said))
}

/** A message without the film that it tells of, if the rest only asks: "watched a film where he burns. My best lap?" */
export function withoutFilms(text: string) {
  if (coating.test(plain(text)) || farewell.test(plain(text))) return text
  const { clauses, count } = clausesApart(text)
  const more = clauses.slice(count)
  const asked = more.findIndex((clause) => asksOnly(clause) || !isBesideFilm(clause))
  const rest = more.slice(Math.max(asked, 0))
  return count && rest.every(asksOnly) ? rest.join('').trim() : text
}
