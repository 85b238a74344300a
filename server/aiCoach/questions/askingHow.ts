/** Recognises questions for advice and for reasons, which are often asked without naming a thing. */

import { plain } from '../../lib/plainText'

/** One expression for several ways to say something, each as a word or words of their own. */
export const anyOf = (ways: string[]) => new RegExp(ways.map((way) => `\\b(?:${way})\\b`).join('|'))

/**
 * The patterns hold no capitals or accents, so they have to meet what `plain` returns. None is
 * anchored, so the asking words may stand anywhere in a longer message. The Polish "jak" takes a
 * word ending in "c" after at most four others, which catches infinitives: in "jak szybciej
 * hamowac" the gap takes "szybciej" and the end takes "hamowac". "How was it" stays out because
 * "was" is not among the verbs after "how".
 */
const howTo = anyOf([
  'how (do|can|could|should|would|to)( (i|you|we|one))?',
  'what (do|can|should|could) i do',
  'what (helps|would help)',
  '(any|some|your|got) (\\w+ )?(tips?|advice)',
  'wie (\\w+ )?(werde?|kann|konnte|schaffe?|fahre?|kriege?|bekomme?|komme?|mache?|halte?|bleibe?|soll|muss|verhindere?|vermeide?)',
  'was (kann|muss|soll|mache?|hilft)',
  'tipps?',
  'jak (\\w+ ){0,4}\\w+c',
  '(co (mam |moge )?(z tym |na to )?(zrobic|robic))|co pomaga|porad\\w*|wskazowk\\w*',
  'como (\\w+ ){0,2}(hago|puedo|consigo|logro|hacer|ser|ir|rodar|mantener|doy|dar|conseguir|evitar|evito|aguantar|aguanto|mejorar|mejoro)',
  'que (hago|puedo hacer|tengo que hacer|me ayuda)|consejos?',
])

/** "How do I get there?", but not "how was it?" */
export const asksHowTo = (text: string) => howTo.test(plain(text))

/**
 * Opens a pattern at the start of the message and lets small joining words pass, one after
 * another: "and so why" loses "and " and "so " before the question itself is matched. It carries
 * the `^`, so a pattern built on it adds only the `$`.
 */
const lead = '^(?:(?:and|so|but|ok|und|aber|a|i|y|pero) )*'

/**
 * Each entry has to cover all that is left after the leading words, because both patterns built
 * from this list end in `$`. "And why was that then" fits: "why", then " was that", then " then".
 * "Why is my rear sliding" does not, since it names a subject that no entry allows for. A new
 * entry must therefore spell out each optional ending.
 */
const onlyWhy = [
  '(why|how come|what ?s the reason)( (is|was|s) (that|this|it))?( (then|so|though|tho))?',
  'what (happened|went wrong)( there)?',
  'where (does|did) (the|that) (difference|gap) come from',
  'what (was|is|s|could) (that|it|this) (be |have been )?(down to|from|because of)',
  'why so (soon|early)',
  'why (that|this|these|those)( ones?)?( first| now| of all things)?',
  '(warum|wieso|weshalb) (grad|grade|gerade|genau|ausgerechnet) (das|den|die|der|diese[rns]?)',
  '(dlaczego|czemu) (akurat|wlasnie) (to|te|ta|ten)',
  'por que (justo|precisamente|justamente) (eso|esto|es[ea]|es[oa]s)',
  '(warum|wieso|weshalb) (so|schon so) (bald|fruh)',
  '(dlaczego|czemu) (tak|juz tak) (szybko|wczesnie)',
  'por que tan (pronto|temprano)',
  '(warum|wieso|weshalb|woher)( (ist|war|kommt|kam) (das|es))?( so| denn)?',
  'woran (liegts?|lags?|hats?)( (das|es|s))?( gelegen)?',
  '(woran|an was) (konnt\\w*|kann|wird|mag|durft\\w*|hat|is|ist|lag|liegt)( (das|des|es|s))?( (denn|wohl|nur|eigentlich))?( (liegen|gelegen))?( (sein|haben|ham))?',
  '(dlaczego|czemu|skad)( (to|tak|(ta|taka) roznica))*',
  'woher (kommt |kam )?(der|dieser|da) unterschied',
  'co sie stalo',
  'z czego to (wynika|wynikalo)',
  '(z czego|skad) (to )?(moglo|moze) (to )?(wynikac|sie wziac|byc)( to)?',
  'czym to (jest |bylo |moglo byc )?spowodowane',
  '(eso )?por que( (fue|es|ha sido|sera|habra sido|seria))?( (eso|asi))?',
  'que paso',
  'de donde (sale|viene) (la|esa) diferencia',
  'a que se (debe|debio)( eso)?',
  '(a que|de que|por que) (pudo|puede|podria) (ser|haber sido|deberse)( eso)?',
]
/**
 * The group around the joined entries is needed: without it the start would bind only to the first
 * entry and the `$` only to the last, and a "why" inside a longer question would match.
 */
const why = new RegExp(`${lead}(?:${onlyWhy.join('|')})$`)

/** "Why?" says nothing of its own subject. */
export const asksWhy = (text: string) => why.test(plain(text))

/**
 * Accepts whatever `why` accepts, and also questions about what changed or was different. "What
 * was different on the bike" passes here but not in `why`, so `asksReasonOnly` is the wider of the
 * two checks. An entry added to `onlyWhy` widens both.
 */
const whole = new RegExp(
  `${lead}(?:${[
    ...onlyWhy,
    'what (was|s|is) (the )?(different|difference|reason)( (on|with|about) (the|my) (\\w*bike|motorcycle))?',
    'what (changed|made the difference)',
    'was war (\\w+ )?anders( (am|beim|an der|mit (dem|der)) (\\w*rad|mopp?ed|bike|toff|maschine))?',
    'co (sie zmienilo|bylo (inaczej|inne(go)?))( (w|przy|z) (moto\\w*|maszyn\\w+))?',
    'que (cambio|(fue|era|habia|estaba) (distint[oa]|diferente))( (en|con) la (moto|maquina))?',
  ].join('|')})$`,
)

/** "And why was that?" asks for the reason of what was just told. */
export const asksReasonOnly = (text: string) => whole.test(plain(text))

const howManySeconds = anyOf([
  '^(and |n |so |but )?(by )?(exactly )?(how (many|much)|what)( is (it|that))?( exactly)?( in)? (seconds?|secs?|tenths)( exactly| precisely| is (it|that)| was (it|that)| (quicker|faster|slower))*$',
  '^(and )?by how much$|^(und )?um (wie ?viel|wia ?(vui|vu|vei))$|^(a )?o ile$|^(y )?(en|por) cuanto$',
  '^(und |also )?(um )?(genau )?(wie ?viele?|was)( genau)?( sind das)?( in)? (sekunden?|zehntel)( genau| exakt| sind das| ist das| waren das| schneller| langsamer)*$',
  '^(a |i |to )?(o )?(dokladnie )?ile( to)?( dokladnie)?( w)? (sekund\\w*|dziesiat\\w*)( dokladnie| to| szybciej| wolniej)*$',
  '^(y |pero )?(en )?(exactamente )?(cuant[oa]s?|que)( es| son)?( exactamente)?( en)? (segundos?|decimas?)( exactamente| son| es| fueron| mas| menos| rapido| lento)*$',
  '^(and |so )?(how much|what) (is|s|was) (that|it) in (seconds?|secs?|tenths)$',
  '^(und |also )?(wie ?viel|was) (ist|war|sind|waren) (das|es)( denn| so| genau)? in (sekunden?|zehntel\\w*)$',
  '^(a |i )?ile to (jest |bylo )?w (sekund|dziesiat)\\w*$',
  '^(y )?(cuanto|que) (es|fue|era|son|fueron)( eso)? en (segundos?|decimas?)$',
  '^(and |so )?(by )?(exactly how much|how much exactly)$',
  '^(und )?(um )?(genau wie ?viel|wie ?viel genau)$',
  '^(a |i )?(o )?(dokladnie ile|ile dokladnie)$',
  '^(y )?(en |por )?(exactamente cuanto|cuanto exactamente)$',
  '^(and |so )?(whats|(what|how (big|large|much)) (is|s|was)) the (difference|gap)( then)?$',
  '^(und )?(wie (gross|viel)|was) (ist|war) (der|da) (unterschied|abstand)( denn| da)?$',
  '^(a |i )?jaka (to )?(jest |byla )?(ta )?roznica$',
  '^(y )?(cual|de cuanto|que tan grande) (es|fue) la diferencia$',
  '^(y )?(cuanta|que|de cuanta) diferencia( hay| hubo| es| fue)?$',
])

/**
 * Not anchored, because the limit is only a part of the question. "Before that" needs a noun such
 * as "day" or "session" after it, so "before that session" counts and a bare "before that" does
 * not.
 */
const untilThen = anyOf([
  '(up to|until|till|by|before) (then|that (point|day|time|session))',
  'bis (dahin|dato|zu de[mr] (tag|zeitpunkt|session))',
  'do (tamtej pory|wtedy|tamtego (dnia|czasu|momentu)|tamtej sesji)',
  '(hasta|para) (entonces|es[ea] (dia|momento|tanda)|aquel (dia|momento))',
])

/** "Was this my quickest up to then?" counts nothing that was ridden later. */
export const asksUntilThen = (text: string) => untilThen.test(plain(text))

/** "By how much?" asks for the gap that was just told. */
export const asksGapOnly = (text: string) => howManySeconds.test(plain(text))

/**
 * One entry for each language. The pattern below puts the same entry on both sides of the "or", so
 * "hot or kalt" does not match.
 */
const heats = [
  '(hot|warm|cold)',
  '(heiss|warm|kalt)',
  '(na )?(cieplo|goraco|zimno|ciepl[aey]|gorac[aey]|zimn[aey])',
  '(en )?(frio|caliente)',
]
/**
 * The anchors leave room only for a joining word, a verb and a pronoun before the pair: "and was
 * that hot or cold" fits, "hot or cold tomorrow" does not. The entry is repeated as text and not
 * as a back-reference, so the two sides may differ.
 */
const hotOrCold = anyOf(
  heats.map(
    (heat) =>
      `^(and |und |a |i |y )?((is|was|were|ist|war|waren|to|es|son|era|eran) (that |those |they |das |die |bylo |byly )?)?${heat} (or|oder|czy|o) ${heat}$`,
  ),
)

/** "Hot or cold?" says nothing of its own subject, either. */
export const asksHotOrCold = (text: string) => hotOrCold.test(plain(text))

/**
 * The `g` flag lets `replace` take out each occurrence. It also makes `test` remember its position
 * between calls, so this expression belongs in `replace` and not in a `test`.
 */
const today = /\b(today|heute|dzis|dzisiaj|hoy)\b/g

/** "How am I doing?", without the word for today. */
const howItGoes = new RegExp(
  `^(and |so |und |na |i |a |y )?(${[
    'how (am|was) i( doing| going| riding| getting on)?',
    'how (was it|did (it )?go|s it going|is it going|have i done|did i do|was|s|is)( going| been)?',
    'how (was|s|is) my (day|riding)( going)?',
    'wie (lief|lauft|war|ist|geht)( ?e?s)?( (denn|so|bei mir|mein tag|der tag))?',
    'wie (war|bin|fahre?|schlage?) ich( mich| denn| so| gefahren)?',
    'jak (mi )?(sie )?(idzie|poszlo|szlo|bylo|jezdzilo|mi poszlo|mi idzie)',
    '(que tal|como)( me)?( lo)?( voy| va| vamos| fue| ha ido| he ido| estuvo| llevo| hice)?( el dia)?',
  ].join('|')})( so far| bisher| bis jetzt| do tej pory| jak dotad| hasta ahora| de momento)?$`,
)

/** "And how did today go so far?" is a question by itself. */
export function asksHowTodayGoes(text: string) {
  const said = plain(text)
  // Cutting a word out of the middle leaves two spaces, as in "how did  go so far", and
  // `howItGoes` is written with single ones.
  const rest = said.replace(today, '').replace(/\s+/g, ' ').trim()
  // When no word for today was cut out, `rest` equals `said`, so a plain "how did it go" is
  // refused here although `howItGoes` would match it. "How did today go so far" becomes "how did
  // go so far", which is why the "it" in that pattern is optional.
  return rest !== said && howItGoes.test(rest)
}

const whenThat = anyOf([
  '^(and )?when$|^(and )?(when|(on )?(which|what) day) (was|did|is) (i )?((ride|do|set|get|manage|record) )?(that|it|this)( one| lap| time)?$',
  '^(und )?wann$|^(und )?(wann|an welchem tag) (war|bin|hab|habe) (ich )?(das|die|den|sie)( runde| zeit)?( gefahren| geschafft| gemacht)?$',
  '^(a |i )?kiedy$|^(a |i )?(kiedy|(w )?(ktor|jak)(ego|y|i) d(nia|zien)) (to |ja |go |je )?(bylo|pojechal\\w*|zrobil\\w*|wykrecil\\w*|przejechal\\w*|ustanowil\\w*)( to)?$',
  '^(y )?cuando$|^(y )?((cuando|(en )?que dia) (fue|(lo|la) (hice|marque|consegui|rode))( eso)?|de que dia (es|fue|era)( eso| esa)?)$',
])

/** "When was that?" asks for the day of what was just told. */
export const asksWhenThat = (text: string) => whenThat.test(plain(text))

const whereKept = anyOf([
  '^(and |so |but )?where( s| is| are| did| do| have| ve)?( i| we)?( got)?( put| kept?| stored?| stash(ed)?| le(ave|ft)| hide| hidden| pack(ed)?)?( it| them| that| those| they| these)( one| ones)?( again| now)?$',
  '^(und |aber )?wo( hab| habe| hob| han| sind| ist| san| is| liegen| liegt)?( ich| i| ma)?( die| das| des| den| der| sie| es| ihn)( denn| eigentlich| nochmal| wieder| jetzt)?( (hin|rein|ver|ab|ein|auf)?(ge)?(legt|tan|raumt|staut|steckt|packt|stellt|hoben|lagert))?$',
  '^(a |i |ale )?gdzie( ja)?( je| to| go| one| ona| on)?( sa| jest| leza| lezy| (s?chowa|wlozy|polozy|odlozy|trzyma|wsadzi|zostawi|da)l[ea]m| trzymam| mam)( je| to| go| one| ona| on| ja)?( teraz| znowu)?$',
  '^(y |pero )?(en )?donde( las| los| la| lo)?( guarde| puse| deje| meti| tengo| guardo| estan| esta| he (guardado|puesto|dejado|metido))( guardad[oa]s?| metid[oa]s?)?( es[oa]s?| ell[oa]s)?$',
])

/** "Where did I put them?" asks for the place of what was just told. */
export const asksWhereKept = (text: string) => whereKept.test(plain(text).trim())

const whereIKept = anyOf([
  '^(and )?where (did|do|have) i (\\w+ )?(put|kept?|keep|stored?|stash(ed)?|leave|left|hide|hidden)',
  '^(und )?wo (hab|habe|hob|han) (ich|i) (\\w+ ){1,4}(hin|ver|ab|ein|auf)?(ge)?(legt|tan|raumt|staut|steckt|packt|hoben|lagert)$',
  '^(a )?gdzie (\\w+ )?((s?chowa|wlozy|polozy|odlozy|wsadzi|zostawi)l[ea]m|trzymam)',
  '^(y )?(en )?donde (guarde|puse|deje|meti|guardo|he (guardado|puesto|dejado|metido))',
])

/** "Where did I put the pads?" names what it asks for. */
export const asksWhereIKept = (text: string) => whereIKept.test(plain(text).trim())

/** "Was that …", "did I do that …" */
export const wasThat = anyOf([
  '(was|is|were) (that|it|this)|that was|did i (do|ride|set|get|manage) (that|it|this)',
  '(war|ist) (das|es|die)|das war|wars|(bin|hab|habe) ich (das|die|den|sie)',
  '(to|ono) (bylo|byl|byla)|(bylo|byl|byla) to|(zrobil|wykrecil|pojechal|jechal)\\w* (to|je)|to (zrobil|wykrecil|pojechal|jechal)\\w*',
  'fue|era|(la|lo) (hice|marque|consegui|rode)',
])
