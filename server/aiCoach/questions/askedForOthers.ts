/** Leaves out whom a rider names beside his question: "what did it cost, my wife wants to know" is about himself. */

export const people = {
  en: 'wife|husband|missus|girlfriend|boyfriend|partner|mum|mom|dad|mother|father|son|daughter|brother|sister|mate|friend|boss|mechanic',
  de: 'frau|mann|freundin|freund|partnerin|partner|mama|papa|mutter|vater|sohn|tochter|bruder|schwester|kumpel|chef|chefin|mechaniker|mechanikerin|schrauber',
  pl: 'żona|zona|mąż|maz|dziewczyna|chłopak|chlopak|partnerka|partner|mama|tata|matka|ojciec|syn|córka|corka|brat|siostra|kumpel|kolega|szef|mechanik',
  es: 'mujer|marido|esposa|esposo|novia|novio|pareja|madre|padre|hijo|hija|hermano|hermana|amigo|amiga|colega|jefe|jefa|mecánico|mecanico|mecánica|mecanica',
}

const asides = [
  `(?:(?:because|as|cause|cos) )?(?:my|the) (?:${people.en}) (?:(?:is|s|was|keeps?|'s) )?(?:wants? to know|wanted to know|wonders?|wondering|asks?|asked|asking)(?: me)?`,
  `(?:weil |denn )?(?:meine?|mei|die|der) (?:${people.de}) (?:fragt|fragte|frogt|will(?: es| das|s)? wissen|möchte(?: es| das)? wissen|wissen will)(?: mich)?(?: grad| gerade| schon)?`,
  `(?:bo )?(?:(?:moja|mój|moj) )?(?:${people.pl}) (?:się |sie )?(?:pyta|pytała|pytał|chce wiedzieć|chce wiedziec|dopytuje)(?: się| sie)?`,
  `(?:que |porque |es que )?(?:mi|la|el) (?:${people.es}) (?:me )?(?:lo )?(?:pregunta|está preguntando|esta preguntando|quiere saber(?:lo)?)`,
].join('|')

/** "My wife will kill me when she sees what I spent": what she sees is the rider's own. */
const threats = [
  `(?:my|the) (?:${people.en}) ?(?:is|s|'s|’s|will|'ll|’ll|would)? ?(?:going to|gonna|gunna)? ?(?:kill|murder|divorce|strangle)s? me(?:,? (?:when|if|once) (?:she|he|they) (?:sees?|hears?|knows?|finds? out|learns?)(?: about| of)?)?`,
  `(?:meine?|mei|die|der) (?:${people.de}) (?:bringt mich um(?! \\d)|(?:killt|erschlägt|erwürgt) mich|wird mich (?:umbringen|killen))(?:,? wenn (?:sie|er)(?: das)? (?:sieht|hört|erfährt|weiß|weiss|mitkriegt))?`,
  `(?:(?:moja|mój|moj) )?(?:${people.pl}) (?:mnie (?:zabije|udusi)|(?:zabije|udusi) mnie)(?:,? (?:jak|gdy|kiedy|jeśli|jesli)(?: się| sie)? (?:zobaczy|usłyszy|uslyszy|dowie)(?: się| sie)?)?`,
  `(?:mi|la|el) (?:${people.es}) me (?:va a (?:matar|estrangular)|mata|matará|matara)(?:,? (?:cuando|si|como) (?:lo )?(?:vea|ve|sepa|sabe|se entere|se entera)(?: de)?)?`,
].join('|')

/** Before the question or after it, but not in the middle: "how often does my wife ask?" */
const first = new RegExp(String.raw`^\s*(?:${asides}|${threats})(?!\p{L})[\s,:;.–-]*`, 'iu')
const last = new RegExp(String.raw`[\s,:;.–-]+(?:${asides}|${threats})\s*[.!?]*\s*$`, 'iu')

/** "Speech to text here" names no place. */
const dictated =
  /(?<!\p{L})(?:speech to text|voice (?:to text|input|typing|message)|dictat\p{L}+|diktat|diktier\p{L}*|spracheingabe|sprachnachricht|dyktowanie|dyktuj[eę]|wiadomo[sś][cć] g[lł]osowa|dictado|dictando|(?:mensaje|nota) de voz) (?:here|hier|tu|tutaj|aqu[ií])(?!\p{L})/iu

/** "… when she sees what I spent. How much was it in 2026?" asks only once. */
const whatIsSeen =
  /^((?:what|how much|was|wie ?viel|co|ile|lo que|cu[aá]nto) [^.,;!?]+)[.,;!]+\s+(?=\S)/iu

/** A parent who asks for the time of his child means the rider whose records these are. */
const timeOfChild: [said: RegExp, own: string][] = [
  [
    /(?<!\p{L})what (?:lap )?times? (?:does|is|has|did) my (?:daughter|son|kid|girl|boy|lad)(?: (?:doing|do|done|running|run|lap|lapping|got|get|getting))?(?!\p{L}|['’])/giu,
    'what is my best time',
  ],
  [
    /(?<!\p{L})(?:welche|was f[uü]r (?:eine )?|was f[uü]r )\s?(?:runden)?zeit(?:en)? (?:f[aä]hrt|macht|schafft|hat) (?:meine? |mei )(?:tochter|sohn|kleine[rn]?|bua|madl)(?!\p{L})/giu,
    'was ist meine bestzeit',
  ],
  [
    /(?<!\p{L})jakie? czasy? (?:robi|kr[eę]ci|je[zź]dzi|ma) (?:moja c[oó]rka|m[oó]j syn|c[oó]rka|syn)(?!\p{L})/giu,
    'jaki jest mój najlepszy czas',
  ],
  [
    /(?<!\p{L})(?:qu[eé]|cu[aá]l) tiempos? (?:trae|hace|rueda|marca|lleva|tiene|saca) mi (?:hij[oa]|ni[ñn][oa]|chaval[a]?)(?!\p{L})/giu,
    'cuál es mi mejor tiempo',
  ],
]

export function withoutAsker(text: string) {
  const said = timeOfChild.reduce(
    (asked, [child, own]) => asked.replace(child, own),
    text.replace(dictated, ''),
  )
  const seen = said.replace(first, '')
  const asked = (seen === said ? said : seen.replace(whatIsSeen, '$1 ')).replace(last, '')
  return asked.trim() ? asked : text
}
