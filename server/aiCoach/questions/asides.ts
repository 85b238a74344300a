/** Leaves out what a rider says beside his question: how he opens it, what he likens himself to, and why he asks. */

import { plain } from '../../lib/plainText'
import { symptomIn } from '../answers/handling'
import { people, withoutAsker } from './askedForOthers'
import { anyOf } from './askingHow'
import { hasInterrogative, startsAsking } from './parsedQuestion'
import { beside, knows, nuancesIn, type Part, partsOf, read, topicsIn } from './topics'

const greeting =
  '(?:hallo|hey|hi|hello|servus|moin|gr(?:ü|ue)(?:ß|ss) dich|geh|du|na|ja|jetzt|hola|cze[śs][ćc]|hej|siema|ok|okay)(?: (?:du|there|coach))?'
/** "Sag, war ich im Juni hier?" asks for no sag of the suspension. */
const opening = new RegExp(
  String.raw`^\s*(?:${greeting}[\s,!.]+)*(?:${[
    String.raw`sag(?: (?:a?moi|a?mal|ma|einmal|mir(?=,| ehrlich| mal)|ehrlich|bitte|schon))+[\s,:–-]+`,
    String.raw`(?:sag|h[öo]r(?: mal| zu)|say|listen(?: up)?|look|tell me|oye|oiga|mira|dime|(?:po)?s[łl]uchaj|powiedz(?: mi)?)\s*[,:;–-]+\s*`,
    String.raw`f[ií]jese que\s+`,
    String.raw`(?:pobre(?:cit[ao]|cill[ao])?(?: m[ií][ao])?|poor (?:thing|bugger)|biedacz\p{L}+|armes? (?:ding|kerl|teil)),\s*`,
    String.raw`(?:jetzt )?(?:mal )?(?:unter uns|ganz ehrlich|ehrlich)(?: gesagt)?,\s*`,
    String.raw`(?:between (?:you and me|us)|(?:let['’]?s )?be honest|honestly|tak mi[eę]dzy nami|szczerze(?: m[oó]wi[aą]c)?|entre nosotros|la verdad),\s*`,
  ].join('|')})(?=\p{L})`,
  'iu',
)

/** "This poor thing" is the one of the page. */
const withoutPity = (text: string) =>
  text
    .replace(/(?<=(?<!\p{L})(?:est[ae]|la) )pobre(?:cit[ao]|cill[ao])?\s+(?!de )/giu, '')
    .replace(/(?<=(?<!\p{L})(?:est[ae]|la)) pobre(?:cit[ao]|cill[ao])?(?=\W*$)/giu, '')
    .replace(/(?<=(?<!\p{L})(?:this|the) )poor (?:old )?(?:thing|bugger|sod|one)/giu, 'one')
    .replace(/(?<=(?<!\p{L})d(?:er|ie) )arme\s+/giu, '')

/** What nobody but a joke compares a rider with. */
const proverbial = anyOf([
  'gran|granny|grandma|grandad|nan|nana|snail|tortoise|turtle|sloth|penguin|polar bear|brass monkey',
  'oma|opa|schnecke|schildkrote|faultier',
  'babcia|babci|dziadek|slimak|zolw|leniwiec|melepeta|psiarni|emeryt',
  'abuel[ao]|suegra|caracol|tortuga|caballo del malo|pinguino|pulpo',
])
const article = '(?:the|an?|my|d(?:er|ie|as|em)|ein\\p{L}*|nen?|mein\\p{L}*|el|la|los|las|una?|mi)'
const likened = [
  new RegExp(
    String.raw`(?<=\p{L}[^,.;:!?]*\s)(?:like|wie|como) (${article} \p{L}{3,})([^,.;:!?]*)`,
    'giu',
  ),
  /(?<=\p{L}{3} )(?<!(?:wiem|wiesz|powiedz|poka[żz]|sprawd[źz]|zobacz|pami[eę]tam) )jak (?:w )?(\p{L}{3,})( (?:w|na|po|z|od) .*?(?=$|[,.;:!?]| czy ))?/giu,
]
/** "Más cuadrada que el móvil de mi abuela", "colder than a penguin's bum" */
const outdone =
  /,?\s+(?:than|als|ni[żz]|que|q) (?:(?:an?|eine?|una?) (\p{L}+))?(?:(?! (?:than|als|ni[żz]|que|q) )[^,.;:!?])*/giu

const means = (text: string) => partsOf([...topicsIn(text)]).length > 0
const namesTime = (text: string) =>
  partsOf([...topicsIn(text)]).some((part) => part === 'time' || part === 'place')
/** Not even a word that says nothing: "like the other in June" names a ride. */
const isUnknown = (word: string) => !topicsIn(word).size && !knows(plain(word))

/** "Stuck like Betis in February" names no month, "like the last one in June" does. */
function withoutLikeness(text: string) {
  const left = likened
    .reduce(
      (rest, one) =>
        rest.replace(one, (said, what: string, more = '') =>
          proverbial.test(plain(said)) || (isUnknown(what.split(' ').at(-1)!) && namesTime(more))
            ? ''
            : said,
        ),
      text,
    )
    .replace(outdone, (said, what: string | undefined, at: number) => {
      // "the fork is softer than a mattress" tells how it feels
      const isFelt = means(
        text
          .slice(0, at)
          .split(/[.,;!?]/)
          .at(-1)!
          .replace(/\S+$/, ''),
      )
      return proverbial.test(plain(said)) || (!!what && isUnknown(what) && !isFelt) ? '' : said
    })
  // "do I ride like a snail?" asks nothing else
  return means(left) || nuancesIn(left).size ? left : text
}

/** In Spanish, "que" also gives a reason: it does before what no question begins with. German "denn" needs its comma. */
const because = new RegExp(
  String.raw`(?<=\S.{8,})(?:${[
    String.raw`[\s,]+(?:because|weil|porque|es que|ya que)`,
    String.raw`,\s*(?:(?:it|he|she|der|die|das|sie|er|ona|on) )?(?:looks like|(?:schaut|sieht) (?:schon )?aus wie|wygl[aą]da jak|parece)`,
    String.raw`,\s*(?:cause|cuz|cos|denn|bo|gdy[żz])`,
    String.raw`,\s*(?:que|q)(?= (?:el|la|las?|los|lo|una?|mi|se|ya|no|casi|luego|a mi|todav[ií]a|est[aáo]y?|me (?:l[oa]|han?|dej\p{L}+|da|v\p{L}+)|voy|es) )`,
  ].join('|')})\s[^.;!?]*`,
  'iu',
)

const ofMatter: Part[] = ['weather', 'heat', 'end']
const ofThings = beside(
  'tire tires bike setup pressure part brakes corner lap session event fast slow',
)

const worn =
  /\b(worn|bald|shot|verschlissen|abgefahren|runter|zuzyt\w*|lys[aey]|gastad[oa]s?|lis[oa]s?)\b/

/** Whether a clause may change the answer to the question beside it. */
const matters = (clause: string) =>
  /\d/.test(clause) ||
  worn.test(plain(clause)) ||
  !!symptomIn(clause) ||
  read(clause).some(({ topics }) =>
    topics.some(
      (topic) =>
        ofThings.includes(topic) || partsOf([topic]).some((part) => ofMatter.includes(part)),
    ),
  )

/** "When does my licence run out, because last year they nearly sent me home" is about no last year. */
const withoutReason = (text: string) =>
  text.replace(because, (reason, at: number) => {
    const asked = text.slice(0, at)
    // "until when is it valid?"
    const isAsked = startsAsking(asked) || hasInterrogative({ words: read(asked) })
    return isAsked && !matters(reason) ? '' : reason
  })

const noted = anyOf([
  '(wrote|noted|jotted|put) (\\w+ ){0,3}down|made a note',
  '(aufgeschrieben|notiert|eingetragen|vermerkt)',
  '(zapis|zanot|notow)\\w*l[ea]m',
  '(apunte|anote|apuntado|anotado|escribi|escrito)',
])

/** "Where do I brake for turn 1, I wrote it down somewhere?" asks for the notes on that corner anyway. */
function withoutNoted(text: string) {
  const [asked = '', told = '', ...more] = text.split(/,\s+/)
  const isBeside = !more.length && noted.test(plain(told)) && !startsAsking(told)
  return isBeside && startsAsking(asked) && topicsIn(asked).has('braking') ? asked : text
}

/** "My girlfriend says I was slower in July, is she right?" asks whether he was. */
const claimed =
  /^\s*(?:\p{L}+ ){1,3}(?:says|reckons|thinks|claims|swears|sagt|meint|behauptet|m[oó]wi|twierdzi|uwa[żz]a|dice|cree|jura),?(?: that| dass| [żz]e| que| q)? ([^?]+?),? (?:(?:and )?is (?:he|she|that|it) (?:right|true)|hat (?:er|sie) recht|stimmt das|(?:czy )?(?:on |ona )?ma racj[eę]|(?:czy )?to prawda|tiene raz[oó]n|es verdad)(?: eso)?\s*\?*\s*$/iu

const sentences = /(?<=[.!?…\n]|(?<!\p{L})(?:(?:ja|ha|he){2,}\p{L}*|lol|xd))\s+/iu
const somebody = anyOf([
  '(says|said|reckons|wants|thinks|is|s|keeps|got|has|just)',
  '(sagt|meint|will|ist|is|isst|frisst|hat|hockt|liegt|schlaft|isst|jammert|schimpft)',
  '(mowi|chce|jest|ma|siedzi|spi|je|narzeka|marudzi|gada)',
  '(dice|quiere|esta|anda|tiene|se|ha|duerme|come|va)',
])
const theirs = new RegExp(
  String.raw`\b(?:my|mein\w*|mei|moj\w*|moja|mi)(?= (?:${plain(Object.values(people).join(' ')).replaceAll(' ', '|')}|kumpel|mechani\w*)\b)`,
  'g',
)
const oneself = anyOf([
  'i|we|my|our',
  'ich|i|wir|ma|mein\\w*|hab|hob|bin',
  'ja|moj\\w*|\\w{2,}(lem|lam|lismy)|jestem|mam',
  'yo|mi|mis|he|hemos|estoy|tengo|voy|\\w{2,}amos',
])
const refersBack = anyOf([
  'it|that|th(is|ese)(?! (year|season|month|week|morning|afternoon))|those|them|there|then|so|he|him|his|she|her',
  'das|da|dort|dann|damit|dafur|er|ihn|ihm|sie|ihr\\w*',
  'to|tego|tym|tam|wtedy|on|jego|go|ona|jej|nia|nim',
  'eso|esto|ese|esa|alli|ahi|entonces|ella|el que|su|sus|lo',
])

const ofRides = beside('lap session event rode track fast slow best')
const atHome = anyOf([
  '^(?:(?:my|the|our) )?(?:gran|granny|grandma|grandad|nan|mother in law|neighbou?r|dog|cat|boss|uncle|aunt|cousin)',
  '^(?:(?:mein\\w*|mei|der|die|unser\\w*) )?(?:oma|opa|schwiegermutter|nachbar\\w*|hund|katze|chef\\w*|onkel|tante|cousine?)',
  '^(?:(?:moj\\w*|moja) )?(?:babcia|dziadek|tesciow\\w+|sasiad\\w*|pies|kot|szef\\w*|wujek|ciocia|szwagier)',
  '^(?:(?:mi|el|la) )?(?:abuel[ao]|suegr[ao]|vecin[oa]|perr[oa]|gat[oa]|jef[ea]|ti[oa]|prim[oa]|cunad?[oa])',
])

/** "Muerto de hambre" has a word for what is worn out. */
const ofNothing = beside('replace count last long')

const tellsNothing = (one: string) =>
  !matters(one) &&
  [...topicsIn(one)].every(
    (topic) => ofNothing.includes(topic) || partsOf([topic]).every((part) => part === 'asking'),
  )

const tellsOfOther = (one: string) =>
  !one.includes('?') &&
  !startsAsking(one) &&
  !oneself.test(plain(one).replace(theirs, 'the')) &&
  // "gran turned 90 in August" tells of no ride
  ((atHome.test(plain(one)) && !ofRides.some((topic) => topicsIn(one).has(topic))) ||
    // "Jan" is a name
    (somebody.test(plain(one)) && tellsNothing(one.replace(/(?<!\p{L})jan(?!\p{L})/giu, ''))))

/** "Jan is starving and kills me without a sandwich. What's left on my list?" asks for no food. */
function withoutOthers(text: string) {
  const all = text.split(sentences)
  const asked = all.at(-1)!
  const isWhole =
    all.length > 1 &&
    startsAsking(asked) &&
    !refersBack.test(plain(asked)) &&
    read(asked).some(({ topics }) => partsOf(topics).includes('thing'))
  return isWhole ? all.filter((one) => one === asked || !tellsOfOther(one)).join(' ') : text
}

export const withoutAsides = (text: string) =>
  withoutOthers(
    withoutNoted(
      withoutReason(
        withoutLikeness(
          withoutAsker(withoutPity(text.replace(opening, '').replace(claimed, '$1?'))),
        ),
      ),
    ),
  ).trim() || text
