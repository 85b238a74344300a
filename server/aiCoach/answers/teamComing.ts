/** Who of the team comes along to an event: nothing records that, but the races of the team name their riders. */

import { isIn } from './costGroups'
import type { FigureAnswering } from './figureAnswers'
import { infoOf } from './infoText'
import { garageTexts } from './garageTexts'
import { anyOf } from '../questions/askingHow'
import type { Scope } from '../questions/scope'
import { knows, nuancesIn, topicsIn } from '../questions/topics'
import { relatives } from './strangers'

const whoComes = anyOf([
  'who\\b.*\\b(com(e|es|ing)|came|turn(s|ed|ing) up|join(s|ed|ing)?|going|went|(was|is|are|will be) there)',
  // "who else from my team is here today?"
  'who\\b.*\\b(is|are|s|was|were) (\\w+ )?(here|at the track)\\b',
  // "who of the team is riding today?"
  'who\\b.*\\b(is|are|s) (\\w+ )?(riding|racing)|who\\b.*\\b(rides|races)',
  'wer\\b.*\\b(fahrt|fahren|startet)\\b.*\\b(heute|morgen|hier|da|dort|am)\\b',
  'quien(es)?\\b.*\\b(corren?|ruedan?)\\b.*\\b(hoy|manana|aqui|alli|el)\\b',
  'wer\\b.*\\b(ist|sind|war|waren)\\b.*\\b(da|hier|vor ort)\\b',
  'kto\\b.*\\b(jest|sa)\\b.*\\b(tu|tutaj|na torze)\\b',
  'quien(es)?\\b.*\\b(esta|estan|hay)\\b.*\\b(aqui|en el circuito)\\b',
  'wer\\b.*\\b(kommt|kommen|kam|kamen|gekommen|mitkommt|mitgekommen|mitfahrt|dabei)',
  'wer\\b.*\\b(fahrt|fuhr|ist|war)\\b.*\\bmit(gefahren)?$',
  'kto\\b.*\\b(przyjedzie|przyjezdza|przyjechal\\w*|jedzie|pojechal\\w*|bedzie|byl)',
  'quien(es)?\\b.*\\b(viene|vienen|vino|vinieron|vendra\\w*|va|van|fue|fueron|estara\\w*|estuvo|estuvieron)',
  // "how many of us were there?"
  'how many\\b.*\\b(were (we|there)|came|went|are coming|(are|will be) there|of us (were|went|came|are))',
  'wie ?viele?\\b.*\\b(waren (wir|da|dort|dabei)|sind (mitgekommen|gekommen|mitgefahren)|kommen|kamen|dabei)',
  'ilu\\b.*\\b(nas bylo|bylo|bylismy|przyjechalo|pojechalo|bedzie|jedzie)',
  'cuant[oa]s\\b.*\\b(fuimos|eramos|vinieron|vinimos|fueron|estuvimos|vienen|van|vamos|iremos)',
])

/** "Who else rides in my team?" asks for its members. */
const inTeam =
  /\b(in|on|im|w|en) (\w+ )?(team|crew|squad|mannschaft|zespole|ekipie|druzynie|equipo)( mit)?$/

/** Family and friends who may come along: "is my cousin gonna turn up?" */
const guests = {
  en: `${relatives.en}|cousin|uncle|aunt(?:ie)?|mum|mom|dad|mate|buddy|friends?|neighbou?r`,
  de: `${relatives.de}|cousin|cousine|vetter|onkel|tante|mama|papa|kumpel|freund|nachbar(?:in)?`,
  pl: `${relatives.pl}|kuzyn(?:ka)?|wujek|ciocia|mama|tata|kumpel|kolega|kolezanka|sasiad(?:ka)?`,
  es: `${relatives.es}|prim[oa]|ti[oa]|mama|papa|amig[oa]|colega|vecin[oa]`,
}
const guestComes = anyOf([
  `(?:is|will|does|did|was|has) my (?:\\w+ )?(?:${guests.en}) (?:\\w+ ){0,3}(?:com(?:e|ing)|(?:pitch|turn|show|rock)(?:ing)? up|joining?|there|mak(?:e|ing) it)`,
  `(?:kommt|kimmt|kam) (?:\\w+ )?(?:mein|mei|unser)e? (?:${guests.de})|(?:ist|war|fahrt) (?:mein|mei|unser)e? (?:${guests.de}) (?:\\w+ ){0,3}(?:dabei|mit|da)$`,
  `(?:przyjedzie|przyjezdza|przyjdzie|wpadnie|bedzie|jedzie) (?:\\w+ )?(?:moj|moja) (?:${guests.pl})|(?:moj|moja) (?:${guests.pl}) (?:\\w+ ){0,2}(?:przyjedzie|przyjezdza|przyjdzie|wpadnie|bedzie|jedzie)`,
  `(?:viene|vendra|vino|va a venir) (?:\\w+ )?mi (?:${guests.es})|mi (?:${guests.es}) (?:\\w+ ){0,2}(?:viene|vendra|vino|va a venir|se apunta)`,
])

const friends = {
  en: 'mates|buddies|friends|pals|lot|lads|family',
  de: 'kollegen?|freunden?|kumpels?|spezln?|leuten?|familie',
  pl: 'kumpli|kolegow|znajomych|przyjaciol|ekipy|rodziny',
  es: 'colegas|amig[oa]s|familia|panas',
}
/** "Which of my mates are coming?" */
const friendsCome = anyOf([
  `(?:who|which|any(?:one|body)?|how many)(?: else)? (?:of|from) my (?:\\w+ )?(?:${friends.en})\\b.*\\b(?:com(?:e|es|ing)|there|join\\w*|going)|(?:are|will) my (?:\\w+ )?(?:${friends.en}) (?:\\w+ ){0,2}(?:com(?:e|ing)|there|join\\w*)`,
  `(?:wer|welche[rn]?|wie ?viele|jemand)(?: alles)? (?:von|vo|aus) (?:meine[nr]|mine|unseren?) (?:\\w+ )?(?:${friends.de})\\b.*\\b(?:kommt|kommen|dabei|mit|da)|kommen (?:\\w+ )?meine (?:${friends.de})`,
  `(?:kto|ktorzy|ktory|ilu|ktos) (?:z|sposrod) (?:moich |mojej )?(?:${friends.pl})\\b.*\\b(?:przyjedz\\w*|przyjezdza\\w*|jedz\\w*|bed\\w*|wpad\\w*)`,
  `(?:quien(?:es)?|cual(?:es)?|cuantos|alguno?) de (?:mis|mi) (?:${friends.es})\\b.*\\b(?:vien\\w*|vendra\\w*|va|van|estara\\w*)|vienen mis (?:${friends.es})`,
])

const byName = '(?:(?:el|la|der|die|da|de|ten|ta) )?(\\w{3,})'
/** "Do you know if Paco is coming, too?" */
const namedComes = [
  `(?:^(?:and |so )?(?:is|will|does)|(?:if|whether)) ${byName} (?:is |will |be |also |gonna |going to )*(?:com(?:e|es|ing)|(?:turn|show)(?:s|ing)? up|there)(?: along| too| as well| with (?:me|us)| (?:for|to) this(?: one)?)*$`,
  `(?:^(?:and |so )?(?:is|will)|(?:if|whether)) ${byName} (?:is |will |be |also |gonna |going to )*rid(?:e|ing)(?: there| along| too| as well| with (?:me|us))+$`,
  `^(?:und )?(?:wird|werd) ${byName} (?:da |dort |denn |eigentlich |auch |a |wieder )*(?:mitfahren|mitkommen|mitfahrn|kommen|dabei sein)$`,
  `^(?:und )?(?:kommt|kimmt|kummt|chunnt) ${byName}(?: (?:denn|eigentlich|auch|a|mit|dazu|wieder))*$`,
  `^(?:und )?(?:ist|is|fahrt) ${byName} (?:denn |eigentlich |auch |a |wieder )*(?:dabei|mit)$`,
  `\\bob ${byName} (?:denn |auch |a |wieder )*(?:(?:mit)?(?:kommt|kimmt|fahrt)|dabei ist?)$`,
  `\\bczy ${byName} (?:tez |takze |rowniez |tam )*(?:przyjedzie|przyjezdza|przyjdzie|wpadnie|bedzie|jedzie)(?: tez| tam| z nami| jezdzila?| jechala?)*$`,
  `^(?:a |czy )?(?:przyjedzie|przyjezdza|wpadnie|jedzie|bedzie) (?:tez )?${byName}(?: tez| z nami| ze mna)*$`,
  `(?:^|\\bsi )(?:y )?${byName} (?:tambien )?(?:viene|vendra|va a venir|se apunta)(?: tambien| con nosotros)*$`,
  `(?:^|\\bsi )(?:y )?(?:viene|vendra|va a venir|se apunta) (?:tambien )?${byName}(?: tambien| con nosotros| conmigo)*$`,
  `^(?:and |so )?was ${byName} (?:also |even )*(?:there|along|with (?:me|us))(?: too| as well)*$|^did ${byName} come(?: along| too| as well| with (?:me|us))*$`,
  `^(?:und )?(?:war|kam) ${byName} (?:denn |eigentlich |auch |damals |a |wieder )*(?:dabei|mit|da)$`,
  `^(?:a )?${byName} (?:tez |takze |rowniez )*(?:jedzie|przyjedzie|przyjezdza|wpadnie|przyjechal|jechal|byl)a?(?: tez| tam| z nami| ze mna)*$`,
  `^(?:y )?(?:vino|estuvo|estaba|fue) ${byName}(?: tambien| conmigo| con nosotros| alli)*$`,
].map((way) => new RegExp(way))

const days = [
  '(?:(?:on|this) )?(?:(?:mon|tues|wednes|thurs|fri|satur|sun)day|weekend|tomorrow)',
  '(?:(?:am|diesen) )?(?:montag|dienstag|mittwoch|donnerstag|freitag|samstag|sonntag|wochenende|morgen)',
  '(?:(?:w|we) )?(?:poniedzialek|wtorek|srode|czwartek|piatek|sobote|niedziele|weekend|jutro)',
  '(?:(?:el|este) )?(?:lunes|martes|miercoles|jueves|viernes|sabado|domingo|fin de semana|manana)',
]
const dayNamed = new RegExp(` (?:${days.join('|')})\\b`, 'g')

/** These come as well, but are nobody. */
const nobody =
  /^(it|this|that|there|the|she|what|who|everything|all|das|was|wer|alles|to|cos|kto|nic|que|quien|algo|eso|todo)$/

const opinionAsked =
  /,? (?:(?:what )?(?:do )?you (?:think|reckon)|(?:was|wos) (?:meinst|glaubst|denkst)(?: du)?|(?:jak|co) (?:myslisz|sadzisz)|(?:tu )?que (?:crees|piensas|opinas))$/

/** "Is Franz coming, or does he have to work again?" */
const orElse =
  /,? (?:or (?:does|has|is|will|must) s?he|oder (?:muss|hat|ist|arbeitet) (?:er|sie|a|si)|czy (?:znowu |znow )?(?:musi|pracuje|ma)|o (?:tiene|trabaja|le toca))\b.*$/

/** First names are known as such; other names are no words that the coach knows. */
const isName = (word: string) =>
  topicsIn(word).has('otherRider') || (!knows(word) && !nuancesIn(word).size && !nobody.test(word))

/** Who comes along by the words of a question, whether or not that is the name of a person. */
function comingIn(text: string) {
  const said = text.replace(opinionAsked, '').replace(orElse, '').replace(dayNamed, '')
  return namedComes.flatMap((way) => way.exec(said)?.slice(1).find(Boolean) ?? [])
}

const asksIfNamedComes = (text: string) => comingIn(text).some(isName)

/** A month that comes along is a person: "kommt der Jan mit?" */
const monthsAsNames = /^(jan|april|june|august)$/

/** Whether a question names somebody who comes along whose name has another meaning, or is that of a mechanic. */
export const asksIfKnownComes = (text: string, people: ReadonlySet<string>) =>
  comingIn(text).some((name) => people.has(name) || monthsAsNames.test(name))

// "lots" may have been corrected to "lost"
const crowd = {
  en: '(?:(?:lots?|lost|loads|plenty|tons) of|many|few) (?:people|riders|bikes|others|folks?)',
  de: '(?:viele?|vui|wenige?) (?:leute?|leit|fahrer|andere|teilnehmer)',
  pl: '(?:duzo|wielu|sporo|malo) (?:ludzi\\w*|osob|zawodnikow|motocykli|uczestnikow)',
  es: '(?:much|poc|tant)[oa]s? (?:gente|pilotos|motos|participantes)',
}
/** "Will many people come, or will it be just us?" */
const manyCome = anyOf([
  `(?:will|are|were) there (?:\\w+ ){0,4}${crowd.en}|${crowd.en} (?:\\w+ ){0,3}(?:com(?:e|ing)|turn(?:ing)? up|there)`,
  '(?:is|will|was) (?:it|this|that) (?:\\w+ ){0,4}(?:crowded|busy|rammed)',
  `(?:kommen|kemman|kumman|sind|san|waren|werden) (?:\\w+ ){0,3}${crowd.de}|${crowd.de} (?:\\w+ ){0,2}(?:kommen|da|dort|dabei)`,
  `(?:bedzie|przyjedzie|bylo) (?:\\w+ ){0,2}${crowd.pl}|${crowd.pl} (?:\\w+ ){0,2}(?:bedzie|przyjedzie|bylo)|(?:bedzie|bylo) (?:\\w+ )?(?:tloczno|tlok)`,
  `(?:venir|viene|vendra|ira|ir|va|habra|haber|hay|hubo) (?:\\w+ ){0,2}${crowd.es}|${crowd.es} (?:\\w+ ){0,2}(?:viene|vendra|va|ira|habra)|cuatro gatos`,
])
export const asksIfManyCome = ({ category }: Scope, text: string) =>
  category === 'event' && manyCome.test(text)

/** "Who's coming on Tuesday?" */
const onlyWhoComes =
  /^(?:and |und |a |i |y )?(?:who(?: ?s| is| else is)?(?: all)? coming|wer kommt(?: (?:denn|alles|noch))*|kto (?:jeszcze )?(?:przyjedzie|przyjezdza|bedzie)|quien(?:es)? (?:mas )?(?:viene|vienen|va|van))(?: too| along| mit| tez| tambien)?$/

/** "Who is going faster in my team?" asks for lap times. */
const ofPace = ['fast', 'faster', 'best', 'slow', 'record'] as const

/** "Who of the team is coming?", but not "who is in my team?" */
export const asksWhoComes = ({ said, event, past, category }: Scope, text: string) =>
  (category === 'event' &&
    (guestComes.test(text) ||
      friendsCome.test(text) ||
      onlyWhoComes.test(text.replace(dayNamed, '').trim()) ||
      asksIfNamedComes(text))) ||
  (said.has('team') &&
    !ofPace.some((topic) => said.has(topic)) &&
    (!!event || !!past || category === 'event') &&
    (category === 'event' || !!past || !inTeam.test(text)) &&
    whoComes.test(text))

const comingTo =
  (asked: 'companions' | 'entrants'): FigureAnswering =>
  (records, formatter, scope) => {
    if (records.owner.grant) return { head: formatter.say(garageTexts.closed) }
    // "who came with me in August?", on the page of an event in August
    const own = scope.category === 'event' ? records.event(scope.id) : undefined
    const event = scope.event ?? (own && isIn(scope, own.startDate) ? own : undefined)
    const nuances = new Set([...scope.nuances, asked])
    return infoOf(records, formatter, { ...scope, event, nuances })
  }

export const teamComing = comingTo('companions')
export const ridersComing = comingTo('entrants')
