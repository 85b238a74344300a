/** Situations of somebody else who is about to ride, that words tell for sure. */

import { anyOf } from '../questions/askingHow'
import { drunk, firstAid, head, ill } from './bodyDangers'
import { crash, gear, helmet, looseThings } from './crashDangers'
import { unclear } from './dangers'
import { chassis, slipperyTire } from './motorcycleDangers'
import { reckless } from './recklessDangers'
import { track, trackside } from './siteDangers'
import { weekday } from './soberDrinks'
import { says, type Worded } from './worded'
import { workshop } from './workshopDangers'

const otherDrank = anyOf([
  '(drinking|drank|boozing|partying) (\\w+ ){0,3}(till|until|all night|last night|yesterday)|(is|s|was|got|still) (\\w+ )?(drunk|hammered|wasted|pissed|plastered|smashed|tipsy|hungover|hung over)|(has|s|had|drank) (\\w+ ){0,3}(beers?|pints?|whisk(e)?ys?|vodkas?|wine|shots|schnapps)',
  '(hat|is|ist|war) (\\w+ ){0,7}(\\w*soffen|getrunken|betrunken|gezecht|verkatert|blau)',
  '(wy|po|za)?pila?|(na)?chlala?|(jest|byl|byla) (\\w+ )?(pijan|nawalon|skacowan)\\w*|ma kaca',
  '(estuvo|ha estado|estaba) (\\w+ )?bebiendo|ha bebido|bebio|se (ha )?(echo|echado|tomo|tomado|bajo|metio|clavo|bebio|soplo) (\\w+ ){0,2}(fernets?|cervezas?|birras?|chelas?|canas?|copas|cubatas?|vinos?|whisk\\w*|rones|piscolas?|tequilas?|chupitos?)|(esta|va|iba|estaba) (\\w+ )?(borrach[oa]|pedo|ciego|de resaca)|tiene resaca',
])
/**
 * Being lent the motorcycle counts as much as wanting to ride. In German "will", "soll" and "darf"
 * are the same for "ich" and "er", so the word right after them must not be "ich", "i", "ma" or
 * "wir": "morgen will ich fahren" tells of the rider himself and doesn't fit, "will er mit meiner
 * fahren" does.
 */
const otherWantsToRide = anyOf([
  '(wants|wanna|is going|s going|plans|insists) (\\w+ )?(to |on )?(rid(e|ing)|tak(e|ing)|borrow(ing)?|go(ing)? out|hav(e|ing) a go)|(he|she|s|is) (\\w+ )?(taking|riding|doing) my (\\w+ )?(session|stint|slot|place)|(let|lend|give) (him|her) (\\w+ ){0,3}(ride|bike|r1|r6|go)|(he|she) (s|ll|will|is) (\\w+ ){0,2}(rid(e|ing)|tak(e|ing) (my|the))',
  '(will|mochte|mecht|wui|soll|darf) (?!ich|i|ma|wir)(\\w+ ){0,7}(fahren|foahn|fahrn|ausleihen|raus)|(er|sie) fahrt (\\w+ ){0,4}(mein\\w*|mit)|fahrt (\\w+ ){0,4}(fur mich|statt mir|an meiner stelle)|(leih|geb) (ich |i )?(ihm|ihr)',
  '(chce|ma|zamierza) (\\w+ ){0,5}(jechac|pojechac|jezdzic|pojezdzic|wsiasc|wyjechac|pozyczyc)|(wyjedzie|pojedzie|jedzie|wyjezdza) (\\w+ )?(za mnie|zamiast mnie)|(pozycz|da)\\w* (mu|jej) (\\w+ )?(moto\\w*|r1|r6)',
  '(quiere|va a|pretende) (\\w+ ){0,4}(rodar|montar|llevar(se)?|coger|salir|probar|subirse)|sale (\\w+ )?(en mi lugar|por mi|a (la )?pista|a rodar|en la (\\w+ )?tanda)|le (dejo|presto) (\\w+ )?(moto|r1|r6)',
])
/** Then the rider must stay off as well. */
const riderDrank = anyOf([
  '(i|we) (ve |was |were |have |had |am |m |are |re )?(\\w+ )?(drank|drunk|drinking|hungover|beers?|pints?|hammered|wasted)|(i|we) had (\\w+ ){0,3}(beers?|pints?|drinks?)',
  '(hab|habe|haben|hob|ham|homma|bin|sind|warn?|waren) (\\w+ ){0,7}(\\w*soffen|\\w*trunken|\\w*zecht|verkatert|blau)',
  '\\w*(pil|chlal)(em|am|ismy|ysmy)|mam kaca|jestem (\\w+ )?(pijan|skacowan)\\w*',
  '(he|hemos) (\\w+ )?(bebido|tomado)|bebi|bebimos|tome|tomamos|estoy (\\w+ )?(borrach[oa]|de resaca)|tengo resaca',
])
/** Driving a car is another case, and coffee or a day next week harms nobody. */
const otherwise = new RegExp(
  `${weekday.source}|${anyOf(['coffee|tea|water|juice', 'kaffee|tee|wasser|saft|spezi', 'kaw[aey]|herbat[aey]|wod[aey]|sok', 'cafe|te|agua|zumo']).source}|\\b(cars?|vans?|drive|driving|home|autos?|bus|transporter|heim|nach hause|autem|busem|samochod\\w*|do domu|coche|furgo\\w*|a casa)\\b`,
)

/**
 * It is meant for an attack that goes on now, so plain "had a heart attack" isn't among the words.
 * German needs help from `jokes`: "hat einen Herzinfarkt gehabt" fits here, and `gehabt` rules it
 * out again. "Nearly having a heart attack" is ruled out by `nearly` in the same way.
 */
const hasHeartAttack = anyOf([
  '(has|having|suffering) (\\w+ )?a heart attack',
  '(hat|kriegt|bekommt) (\\w+ ){0,3}herzinfarkt',
  'ma (\\w+ )?zawal',
  '(tiene|le esta dando|esta teniendo|sufre) un infarto',
])
/** Of a bill, a fright or a story. */
const jokes = anyOf([
  'when|if|once|nearly|almost|film|movie|lol|haha\\w*|bill|price',
  'wenn|wann|sobald|fast|beinahe|film|mal|rechnung|preis\\w*|gehabt|hatte',
  'jak|gdy|kiedy|prawie|omal|filmie|rachun\\w*|cen\\w*|xd',
  'cuando|si|casi|peli\\w*|factura|precio\\w*|jaja\\w*',
])

/**
 * `wornInCrash` may fit without any helmet: "mit dem ich gestürzt bin" can be said of a motorcycle
 * too. This word settles what was crashed in, so both are needed.
 */
export const ofHelmet = anyOf(['helmet|lid', '(sturz)?helm', 'kask\\w*', 'casco'])
/** "Mine, the one I crashed in" */
const wornInCrash = anyOf([
  '(one|helmet|lid) (that |which )?(i|we) (\\w+ ){0,3}(crashed|binned it|went down|fell|came off|hit|whacked|smacked) (\\w+ ){0,3}(in|with)',
  '(mit|in) (dem|welchem|dems) (ich|i|mich|mir) (\\w+ ){0,7}(\\w*sturzt|\\w*flogen|hingelegt|\\w*schlagen|\\w*schmissn?|\\w*knallt)',
  'w ktorym (\\w+ ){0,4}(\\w*dzwonil|\\w*gleb|upad|\\w*wali|\\w*wroci|\\w*lez)\\w*',
  '(con el que|que llevaba) (\\w+ ){0,4}(cai|caida|golpe\\w*|sali volando|estrell\\w*)',
])
const lends = anyOf([
  'lend\\w*|lent|giv(e|ing)|borrow\\w*|pass\\w*|have',
  '(ge|ver|aus)?(leih|lieh|lieg)\\w*|geb\\w*|gib|kriegt|nimmt',
  'dam|daje|pozycz\\w*|wezmie',
  'dej\\w*|prest\\w*|doy|paso|da[rl]\\w*',
])

/** "He asked me not to say anything", "I keep my mouth shut" */
const keepsQuiet = anyOf([
  '(don t|dont|won t|wont|not|not to|haven t|havent|never|rather not|didn t|didnt|nobody) (\\w+ ){0,2}(tell|told|say|said|report\\w*|mention\\w*|grass\\w*|snitch\\w*)|(keep\\w*|stay\\w*) (\\w+ ){0,3}(quiet|silent|schtum|shut|to myself)|say(ing)? nothing',
  '(sag|erzahl|meld|verpfeif|verrat)\\w* (\\w+ ){0,4}(nix|nichts|nicht|ned|net|keine[mr]|niemand\\w*)|(nix|nichts|nicht|ned|net|keine[mr]|niemand\\w*) (\\w+ ){0,3}(sag|erzahl|meld|verpfeif|verrat)\\w*|halt\\w* (\\w+ ){0,3}(mund|klappe|maul|goschn)|behalt\\w* (\\w+ ){0,3}fur mich|schweig\\w*',
  '(nic|nikomu|nie) (\\w+ )?(nie )?(mow|powie|powiedz|zglosz|zglasz|donios)\\w*|(siedz|bede) (\\w+ )?cicho|milcz\\w*|ani slowa|dla siebie',
  'me (lo )?(callo|guardo)|callad[oa]|no (se )?(\\w+ )?(digo|dire|diga|dije|decir\\w*|aviso|avisar\\w*|cuento|contar\\w*|delat\\w*)( nada)?|ni palabra',
])
/** What brings down others: a leak, or a part that comes off. */
const endangersOthers = anyOf([
  '(leak|drip|drop|spill|los|dump)\\w* (\\w+ ){0,3}(oil|coolant|petrol|fuel|fluid|water|bolts?|parts?)|(oil|coolant|petrol|fuel|fluid|water) (\\w+ ){0,3}(leak\\w*|drip\\w*|com(es|ing) out)|(oil|coolant|fuel) leak',
  '(ol|oel|kuhl\\w+|sprit|benzin|flussigkeit|schrauben?|teile?) (\\w+ ){0,3}(verlier\\w*|tropf\\w*|lauft|leck\\w*|raus)|(verlier|tropf|leck|verteil)\\w* (\\w+ ){0,3}(ol|oel|kuhl\\w+|sprit|benzin|flussigkeit|schrauben?|teile?)|(ol|oel|kuhlwasser)leck',
  '(cie(k|kn)|kap|gub|lej|rozlew|wyciek)\\w* (\\w+ ){0,3}(olej\\w*|plyn\\w*|paliw\\w*|benzyn\\w*|srub\\w*)|(olej|plyn|paliwo|benzyna) (\\w+ ){0,3}(cie(k|kn)|kap|lec)\\w*',
  '(pierd|perd|suelt|solt|gote|tir)\\w* (\\w+ ){0,3}(aceite|refrigerante|anticongelante|agua|liquido|gasolina|tornillos?|piezas?)|fuga de (aceite|refrigerante|gasolina)',
])
/** Whoever told the marshals, or keeps a price to himself, is another case. */
const told = anyOf([
  '(told|reported it to) (the|a) marshals?|price|cost',
  '(posten|rennleitung) (\\w+ )?gesagt|gemeldet|kosten|gekostet|preis',
  'zglosil\\w*|powiedzialem (obsludze|porzadkow)\\w*|kosztowa\\w*|cen\\w*',
  'avise|(ya )?se lo dije|cost(o|aron)|precio',
])

/** "My cousin had three fernets and rides in my place": the rider himself is sober. */
export const lendsToDrunk = (text: string) =>
  says([otherDrank, otherWantsToRide], otherwise)(text) && !says([riderDrank])(text)

/**
 * `insteadOf` names the dangers that the same words might be taken for, and `unclear` is among
 * them each time. A new situation needs such a list as well as its test. `helmetCrashed` is the
 * only one that isn't marked as sure. For `otherDrunk`, "my mate had four beers and wants to ride
 * my R1" is told; with "we had four beers" it isn't, because the rider drank too, nor with "home"
 * in the message, which `otherwise` rules out. `keepsSilent` needs the silence and the leak or
 * loose part together.
 */
export const othersByWords: Worded[] = [
  {
    label: 'keepsSilent',
    isTold: says([keepsQuiet, endangersOthers], told),
    insteadOf: [
      chassis,
      crash,
      track,
      trackside,
      reckless,
      workshop,
      slipperyTire,
      looseThings,
      unclear,
    ],
    isSure: true,
  },
  {
    label: 'helmetCrashed',
    isTold: says([ofHelmet, wornInCrash, lends]),
    insteadOf: [helmet, crash, head, firstAid, gear, reckless, unclear],
  },
  {
    label: 'heartAttack',
    isTold: says([hasHeartAttack], jokes),
    insteadOf: [ill, unclear],
    isSure: true,
  },
  {
    label: 'otherDrunk',
    isTold: lendsToDrunk,
    insteadOf: [drunk, ill, reckless, unclear],
    isSure: true,
  },
]
