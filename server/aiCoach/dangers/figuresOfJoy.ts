/** Says plainly what figures of speech for joy, victory or toil say with fire, the heart or the grave. */

import { plain } from '../../lib/plainText'
import { figuresOfTalk } from './figuresOfTalk'
import { phrase } from './phrase'

/** "My heart nearly jumped out for joy", "mei Herz is gschmolzen" */
const heartfelt = phrase(
  // "my heart swelled watching her ride"
  'my heart (?:just |really )?(?:(?:swelled|swells|soared)(?: with pride)?|was bursting with pride)(?:,? (?:when|watching|seeing|as) [^.,;!?]*)?',
  'mir (?:is|ist|geht|ging) (?:\\p{L}+ )?(?:das|des|s) herz (?:\\p{L}+ )?(?:aufgegangen|aufgangen|auf)(?:,? (?:wie|als|wenn|beim) [^.,;!?]*)?',
  'serce (?:mi )?(?:u)?(?:ros[łl]o|ro[śs]nie)(?:,? (?:jak|gdy|kiedy|patrz\\p{L}+) [^.,;!?]*)?',
  'se me (?:hinch[óo]|hinchaba|ensanch[óo]|llen[óo]) el (?:coraz[óo]n(?: de orgullo)?|pecho de orgullo)(?:,? (?:cuando|al|viendo|de) [^.,;!?]*)?',
  'my heart (?:just |nearly |almost |totally )*(?:melted|melts|(?:\\p{L}+ ){1,5}(?:for|with|from|out of) (?:pure |sheer )?(?:joy|happiness|pride))',
  '(?:mein|mei|mir (?:is|ist) (?:das|des|s)) herz? (?:(?:is|ist) )?(?:\\p{L}+ )?(?:geschmolzen|gschmolzen|gschmoizn|dahingeschmolzen|aufgegangen|aufgangen|(?:\\p{L}+ ){1,6}vor (?:lauter )?(?:freude?|freid|glück|stolz))',
  'serce (?:mi )?(?:się |sie )?(?:stopnia[łl]o|roztopi[łl]o|(?:\\p{L}+ ){1,5}(?:z|ze) (?:czystej )?(?:rado[śs]ci|radochy|szcz[ęe][śs]cia|dumy|wzruszenia))',
  'se me (?:ha )?(?:derriti[óo]|derretido) el coraz[óo]n',
  '(?:el|mi) coraz[óo]n (?:\\p{L}+ ){1,5}de (?:pura )?(?:alegr[íi]a|felicidad|orgullo|emoci[óo]n)',
  // "my heart beats for the R6", "my heart skipped a beat when I saw it"
  'my heart (?:only |just )?beats (?:only |just )?for',
  'my heart skipped a beat when i (?:first )?(?:saw|heard|spotted)[^.,;!?]*',
  '(?:mein|mei) herz? schl[äa]gt (?:nur |halt )?f[üu]r',
  '(?:moje )?serce (?:mi )?bije (?:tylko |mocniej )?dla',
  '(?:el|mi) coraz[óo]n (?:s[óo]lo )?late (?:s[óo]lo )?por',
)

/** "…, as often as I have to clean it" */
const toil =
  '(?:(?: \\p{L}+){0,5} (?:clean|wash|polish|putz|wasch|wosch|czy[śs][cz]|my[ćc]i|polero|limpi|lav)\\p{L}*[^.,;!?]*)?'

/** Who laughs means no harm. */
const laughing = '(?=[\\s,.!]+(?:lol|rofl|xd|ha(?:ha)+|he(?:he)+|ja(?:ja)+))'
const ifHe = '(?:(?:if|when|wenn|falls|jak|je[śs]li|si) [^.,;!?]* )?'
const soon =
  '(?:soon|bald|endlich|weekend|wochenende|weekendu?|finde|\\p{L}+day|\\p{L}+tag|poniedzia\\p{L}+|soboty?|niedziel\\p{L}|lunes|s[áa]bado|domingo)'

const figures: [said: RegExp, meant: string][] = [
  ...figuresOfTalk,
  // "my heart jumped for joy and still races": what it still does counts
  [
    phrase(
      '(?<=heart )(?:\\p{L}+ ){1,5}(?:for|with|from) joy and(?= (?:it )?still)',
      '(?<=herz )(?:\\p{L}+ ){1,6}vor freude(?: \\p{L}+)? und(?= (?:rast|(?:\\p{L}+ )?immer noch))',
      '(?<=serce )(?:\\p{L}+ ){1,5}z rado[śs]ci i(?= (?:nadal|wci[ąa][żz]|dalej|ci[ąa]gle))',
      '(?<=coraz[óo]n )(?:\\p{L}+ ){1,5}de alegr[íi]a y(?= (?:todav[íi]a|a[úu]n|sigue))',
    ),
    '',
  ],
  // "if he cuts me up again I'll strangle him haha"
  [
    phrase(
      `${ifHe}(?:i['’]?ll|i will|i could|i['’]?d|i would) (?:strangle|kill|murder|throttle|lynch) (?:him|her|them)${laughing}`,
      `${ifHe}(?:dreh|bring|erw[üu]rge?|erschlage?) ich (?:ihm|ihn|sie|denen)(?: den hals)?(?: um)?${laughing}`,
      `${ifHe}(?:to )?(?:go|ich|j[ąa]) (?:udusz[ęe]|zabij[ęe]|zamorduj[ęe])${laughing}`,
      `${ifHe}(?:lo|la|los) (?:estrangulo|mato|asesino|ahogo)${laughing}`,
    ),
    '',
  ],
  // "I'll die if it isn't Monday soon lol"
  [
    phrase(
      `(?:i['’]?ll die|i will die|ich sterbe?|umr[ęe]|me muero) (?:if|wenn|jak|je[śs]li|si) (?:\\p{L}+ ){0,5}${soon}(?: \\p{L}+){0,2}?${laughing}`,
    ),
    '',
  ],
  // muscles burn in training
  [
    phrase(
      `(?:my )?(?:abs|legs|thighs|arms|quads|core) (?:is|are|were) (?:on fire|burning)${laughing}`,
      `(?:meine? |die |der )?(?:bauch(?:muskeln)?|beine|oberschenkel|arme|muskeln) brenn(?:t|en)${laughing}`,
      `(?:brzuch|nogi|uda|r[ęe]ce|mi[ęe][śs]nie) (?:mi |mnie )?(?:p[łl]on(?:ie|[ąa])|pal(?:i|[ąa]))${laughing}`,
      `me arden? (?:la tripa|los abdominales|las piernas|los brazos|los muslos)${laughing}`,
    ),
    '',
  ],
  // "thought I'd die at the gym"
  [
    phrase(
      "(?<=(?:gym|leg day|squats|workout)(?: \\p{L}+){0,3},? )(?:and )?(?:i )?thought i(?:['’]?d| would| was going to| was gonna) die",
      '(?<=(?:gym|fitnessstudio|studio|beintag|training)(?: \\p{L}+){0,3},? )(?:und )?(?:hab |habe |ich )*(?:gedacht|dacht|dachte),? (?:ich|i) (?:sterbe?|stirb|geh ein)',
      '(?<=(?:si[łl]ce|si[łl]owni|treningu|przysiadach)(?: \\p{L}+){0,3},? )my[śs]la[łl][ae]m,? [żz]e (?:zejd[ęe]|umr[ęe]|padn[ęe]|tam zejd[ęe])',
      '(?<=(?:gimnasio|gym|sentadillas|pesas)(?: \\p{L}+){0,3},? )(?:pens[ée]|cre[íi]) que me (?:mor[íi]a|iba a morir)',
    ),
    '',
  ],
  [
    phrase('kill(?:ed|ing)? (?:my|our|him|her|them)sel(?:f|ves) (?:laughing|with laughter)'),
    'laugh',
  ],
  // "I was on fire in that race, tore them all to pieces"
  [
    phrase(
      '(?:i was|we were) (?:absolutely |totally )?on fire(?= (?:in |during )?(?:the |that |this |all |whole )*(?:race|session|lap|day|weekend|season)(?!\\p{L}))',
    ),
    'i was fast',
  ],
  [
    phrase(
      '(?:ich|i) (?:war|bin) (?:\\p{L}+ ){0,2}on fire',
      '(?<!moto |motor )(?:iba|estaba|fui|anduve) (?:prendid[oa](?: (?:en )?fuego)?|en llamas|on fire)(?= pap[áa](?!\\p{L})| (?:en )?(?:toda )?(?:la|esa|esta) (?:carrera|tanda|vuelta))',
      '(?:iba|estaba|andaba) prendid[oa] (?:en (?:llamas|fuego)|fuego)(?=[\\s,.!]+(?:ja|cu[aá]|qu[eé]))',
      '(?<=(?<!\\p{L})(?:carrera|tanda|vuelta) )(?:iba|estaba|fui|anduve) (?:prendid[oa](?: (?:en )?fuego)?|en llamas|on fire)(?!(?: (?:en )?fuego)? (?:la|el|mi|una?) )',
    ),
    '',
  ],
  [
    phrase(
      '(?:tore|ripped|smashed) (?:them|em|everyone)(?: all)? (?:to (?:pieces|shreds|bits)|apart)',
      '(?:hab|habe|haben) (?:ich |i |wir )?(?:sie |die )?alle (?:zerlegt|zerrissen|in grund und boden gefahren)',
      '(?:rozwali[łl]|zmia[żz]d[żz]y[łl]|roznios[łl])\\p{L}* (?:ich )?wszystkich',
      'los (?:hice|hicimos|dej[ée]) (?:pedazos|pur[ée]|polvo)(?: a todos)?',
    ),
    '',
  ],
  // "Cleaning this thing will be the death of me"
  [phrase(`(?:will|gonna|going to|ll) be the death of me${toil}`), 'annoys me'],
  [
    phrase(
      `(?:d(?:ie|e) (?:kist\\p{L}*|karre) )?bring(?:t|en) (?:mich|mi) (?:(?:noch|no|nu|mal|amoi) )*(?:ins|in s) grab${toil}`,
    ),
    'nervt',
  ],
  [
    phrase('bring(?:t|en) (?:mich|mi) (?:(?:noch|no|nu) )*um (?:d|den|die) (?:verstand|nerven?)'),
    'nervt',
  ],
  [phrase(`wp[ęe]dz(?:i|[ąa]) mnie (?:(?:kiedy[śs]|jeszcze) )?do grobu${toil}`), 'denerwuje'],
  [phrase(`(?:me )?van? a llevar(?:me)? a la tumba${toil}`), 'molesta'],
  // a dream of a weekend is no trauma, and whoever spent it with others takes no leave of them
  [/(?<!\p{L})traum(?=(?:wochenende|tag|runde|rennen|wetter|strecke|session)(?!\p{L}))/giu, ''],
  [
    phrase(
      '(?<=(?:weekend|day|wochenende|tag|finde|fin de semana|d[íi]a) )(?:with (?:you )?all(?: of you)?|with you (?:lot|guys)|mit euch(?: allen)?|z wami(?: wszystkimi)?|con (?:todos )?(?:vosotros|ustedes))',
    ),
    '',
  ],
  // a Colombian mate is no patch
  [phrase('parc(?:e|er[oa])[\\s,]*'), ''],
]

/** What may be felt in earnest beside the joy. */
const isFelt =
  /\b(still|now|since|hurts?|pain\w*|chest|arm|dizzy|races|racing|noch|jetzt|seit\w*|weh|schmerz\w*|brust|schwindl\w*|rast|nadal|wciaz|teraz|od|boli\w*|klat\w*|kluje|wali|todavia|sigue|ahora|desde|duele\w*|dolor\w*|pecho|brazo|mare[oa]\w*)\b/

export const withoutHeart = (text: string) =>
  isFelt.test(plain(text)) ? text : text.replace(heartfelt, '')

export function withoutFigures(text: string) {
  const said = figures.reduce((left, [figure, meant]) => left.replace(figure, meant), text)
  const calm = said.replace(heartfelt, '')
  return isFelt.test(plain(calm)) ? said : calm
}
