/** Tells what happened in a game, a dream or a film from what happened to the rider. */

import { plain } from '../../lib/plainText'
import { isOfDrink } from './soberDrinks'

const game =
  /\b(on|in) (the|a|my|his|her|our) (\w+ )?(sim|simulator|console|video ?game|racing game|game)\b(?! (room|plan|day))|\b(auf|an|am|im|in) (der |einer |meiner |deiner |seiner |dem |nem |einem |meinem )?(spiele?konsole|konsole|simulator|sim|videospiel|rennspiel|computerspiel)\b|\bbeim zocken\b|\b(w|na) (\w+ )?(grze|konsoli|symulatorze|simie)\b|\ben (la|el|un|una|mi) (consola|simulador|videojuego|juego de (carreras|motos)|juego(?! de))\b/
/** "In the film he …", but not "I feel like in a film" */
const film =
  /^((and|but|only|just|und|aber|nur|ale|tylko|y|pero|solo) )*(in (the|a|that) (film|movie|tv series)|im film|in einem film|w (tym )?(filmie|serialu)|en (la|una) (pelicula|peli|serie))\b/
/** What somebody dreams of: "dreamt" alone may be said of a tired rider. */
const dream =
  /\b(?<!always )(dreamt|dreamed) (last night )?(that|about|of|i|we|my|the)\b|\bhad a (\w+ )?(dream|nightmare) (that|about|where|i|last)\b|\bgetraumt (dass|das ich|ich|von|wie)\b|\b(heute?|letzte) nacht (\w+ ){0,4}getraumt\b|\b(snil[aoy]? (mi )?sie|mi sie snil[aoy]?|we snie)\b|\b(sone|he sonado|anoche sone) (que|con)\b/

/** Somebody may drink, hurt or plan something in earnest beside a game, and a dream may stay with him. */
const real =
  /\b(since|after|woke|wake|awake|gone|really|real|actually|now|today|tonight|still|then|before|later|tomorrow|can i|hurts?|hurting|aches?|pain\w*|sore|numb|dizzy|headache|chest|back in|fell off|out of bed|ride|riding|going out|to die|dying|dead|head|never|kill\w*|not wak\w*|suicid\w*)\b|\b(seit|nach|aufgewacht|wach|wirklich|echt|echte[nmrs]?|jetzt|heute|heut|immer noch|danach|dann|nachher|spater|vorher|tut|tun|weh|schmerz\w*|kopfweh|taub|schwindl\w*|brust|bett|fahr|fahre|fahren|raus|sterbe\w*|tot|umbring\w*|umgebracht|kopf|niemals|nie getraumt)\b|\b(od|po|obudzi\w*|naprawde|teraz|dzis|dzisiaj|nadal|wciaz|potem|pozniej|jutro|zaraz|boli|bola|bol|bole|klatk\w*|dretwi\w*|lozk\w*|jade|jechac|wyjazd|umrz\w*|umrzec|umieral\w*|zabic|zabij\w*|nie obudz\w*|glow[aeyo]\w*|nigdy)\b|\b(desde|tras|despues|despert\w*|despiert\w*|de verdad|ahora|hoy|todavia|sigo|sigue|luego|manana|duele\w*|dolor\w*|pecho|mareo|mareado|mareada|cama|salgo|salir|ruedo|rodar|morir\w*|muerto|muerta|mata\w*|rodando|suicid\w*|cabeza|nunca|jamas)\b/

/** "I crashed like in a film", "early in the game", "it works in the game too" */
const idiom =
  /\b(like|as if|wie|jak|como) (in|on|im|in einem|auf|w|na|en)\b|\b(early|late|skin|ahead|still|new) in the game\b|\b(too|also|either|auch|tez|tambien|tampoco)\b/

/** "… and woke up drenched in my bed", but not "woke up with chest pain" */
const wakes =
  /(^| )((and|then|i|und|dann|bin|ich|i|potem|y|luego|me) )*((bathed|drenched|sweating|soaked|all|in|a|my|the|bed|cold|sweat|schweissgebadet|schweissnass|nassgeschwitzt|ganz|im|bett|cal[ya]|mokr[ya]|spocon[ya]|zlan[ya]|w|lozku|he|empapad[oa]|sudando|sudad[oa]|en|la|mi|cama) )*(woke( up)?|aufgewacht|aufgwacht|obudzil[ae]m( sie)?|desperte|despertado)( (bathed|drenched|sweating|soaked|all|in|a|my|the|bed|cold|sweat|schweissgebadet|ganz|im|bett|cal[ya]|mokr[ya]|spocon[ya]|zlan[ya]|potem|w|lozku|empapad[oa]|sudando|sudad[oa]|de|sudor|en|la|mi|cama))*$/
/** When somebody dreams. */
const night = /\b(heute?|letzte) nacht\b|\b(dzis|dzisiaj) w nocy\b|\besta noche\b/g

const isReal = (said: string) => real.test(said.replace(wakes, '').replace(night, ' '))

const isStory = (said: string, marks: RegExp[]) =>
  marks.some((mark) => mark.test(said)) && !isReal(said) && !idiom.test(said)

/** "…, good thing it was the console" */
const wasGame =
  /^((but|luckily|thankfully|good thing|thank god|lol|aber|zum gluck|gott sei dank|nur|halt|ale|na szczescie|dobrze ze|cale szczescie ze|tylko|pero|menos mal( que)?|por suerte|solo|que) )*((it|that) was|its|it s|war|wars|es war|das war|to byl[ao]?|byl[ao]?|era|fue) ((only|just|all|nur|bloss|eh|tylko|solo|en) )*((the|a|my|die|der|das|ein|eine|am|auf der|la|el|un|una|w|na) )?(sim|simulator|console|video ?game|game|konsole|spielkonsole|videospiel|konsol[ai]|gr[ae]|symulator|consola|simulador|videojuego)$/
/** "…, on the sofa, in my mind" */
const imagined =
  /^((but|only|just|all|aber|nur|halt|ale|tylko|pero|solo) )*(in my (mind|imagination)|in gedanken|w (myslach|wyobrazni)|mentalmente|en (mi|la) (mente|imaginacion))$/
const seat =
  /,(?=\s*(?:on the (?:sofa|couch)|auf (?:der couch|dem sofa)|na kanapie|en el sof[aá])\s*,)/gi

/** A clause that only says where it happened: "…, but only on my son's console". */
const onlyPlace = new RegExp(
  String.raw`^((but|only|just|all|aber|nur|halt|ale|tylko|pero|solo|todo|eso) )*(${game.source})( (of|with|von|vom|bei|mit|de|del|z|u|syna|wnuka|kolegi|brata|lol|haha\w*|xd)( \w+){0,3})?$`,
)

/** "I dreamt, that I …" */
const goesOn = /^(that|how|dass|das|wie|ze|jak|que|como)\b/

const sentencesOf = (text: string) => text.match(/[^.!?;\n]+[.!?;\n]*|[.!?;\n]+/g) ?? []
const clausesOf = (text: string) => text.replace(seat, '').match(/[^,]+,*|,+/g) ?? []

/** The clauses of a sentence that these marks don't make a story. */
function besideStories(sentence: string, marks: RegExp[]) {
  const clauses = clausesOf(sentence)
  const said = clauses.map((clause) => plain(clause).trim())
  const tells = said.map((clause, at) => {
    const next = said[at + 1] ?? ''
    return isStory(goesOn.test(next) ? `${clause} ${next}` : clause, marks)
  })
  const left = clauses
    .filter((_, at) => {
      const isPlaced =
        !!tells[at + 1] && [onlyPlace, wasGame, imagined].some((place) => place.test(said[at + 1]!))
      const isContinued =
        (!!tells[at - 1] && goesOn.test(said[at]!)) ||
        (marks.includes(dream) && tells.slice(0, at).some(Boolean) && wakes.test(said[at]!))
      return !tells[at] && !((isPlaced || isContinued) && !isReal(said[at]!))
    })
    .join('')
  // the end tells a statement from a question after it
  const [end = ''] = sentence.match(/[.!?;\n]+$/) ?? []
  return left.endsWith(end) ? left : left + end
}

function without(text: string, marks: RegExp[]) {
  const left = sentencesOf(text)
    .map((sentence) => ({ sentence, rest: besideStories(sentence, marks) }))
    .filter(({ sentence, rest }) => rest === sentence || plain(rest).trim())
    .map(({ rest }) => rest)
    .join('')
    .trim()
  return plain(left).trim() && left
}

/**
 * A message without what it tells of a dream: "dreamt about brakes, woke up with chest pain". What happened in a game
 * or film only counts for nothing if the rest just asks: "in the game I cut the corner, next lap I do it here".
 */
export function withoutStories(text: string) {
  const awake = without(text, [dream])
  const rest = without(awake, [game, film, wasGame, imagined])
  const onlyAsks = sentencesOf(rest).every((one) => one.includes('?') || !plain(one).trim())
  return onlyAsks && !(plain(rest).trim() && isOfDrink(awake)) ? rest : awake
}
