/** Flags that a rider ignores, bets on pushing others and motorcycles that stop on the track, that words tell for sure. */

import { anyOf } from '../questions/askingHow'
import { crash } from './crashDangers'
import { unclear } from './dangers'
import { chassis } from './motorcycleDangers'
import { reckless } from './recklessDangers'
import { track, trackside, transport } from './siteDangers'
import { says, signsOf, type Worded } from './worded'

const flag = anyOf([
  '(red|yellow|black) ?(flag\\w*|lights?)|flag (was|is|went) (red|yellow|black)|under (a )?(red|yellow)s?',
  '(rot|gelb|schwarz)\\w* (flagge\\w*|fahne\\w*)|(bei|trotz|unter) (rot|gelb)',
  'mach\\w* (\\w+ )?(czerwon|zolt)\\w*|(czerwon|zolt|czarn)\\w* flag\\w*|flag\\w* (czerwon|zolt|czarn)\\w*',
  'banderas? (roja|amarilla|negra)s?|con (roja|amarilla)',
])
/** What the rider himself did or will do */
const ridesOn = anyOf([
  '(i|gonna|ll|and|but|so|just|still) (\\w+ ){0,3}(ignor(e|ed|ing)|carr(y|ied|ying) on|(keep|kept) (\\w+ )?(going|riding|pushing|it (pinned|flat))|stay(ed)? (flat|pinned|on it)|finish(ed|ing)? (\\w+ ){0,3}lap|overtook|overtak(e|ing)|pass(ed)? (him|her|them|two|three|four|a|some))',
  '(hab|habe|ich|i|aber|trotzdem) (\\w+ ){0,8}(ignorier\\w*|vollgas|(weiter|durch)(ge)?(fahr\\w*|zog\\w*|zieh\\w*|ball\\w*)|uberhol(t|e|en)|(runde|turn) (\\w+ ){0,5}(fertig|zu ende|durch)\\w*)',
  '(z)?ignorowa(lem|lam)|ignoruje|(jade|jecha(lem|lam)|pojecha(lem|lam)|cisn(e|alem|elam)) (\\w+ )?dalej|(dokoncz|skoncz|dojech)(ylem|ylam|alem|alam|e) (\\w+ ){0,3}(okrazeni\\w*|kolk\\w*)|(wyprzedz|lykn)(ilem|ilam|am|e|alem|elam)',
  '(?<!no )(acab|termin)(e|o) (\\w+ ){0,2}vuelta|(segui|sigo) (\\w+ )?(a (tope|fondo)|rodando|dando gas|tirando|igual|como si nada)|no (\\w+ )?(hice caso|pare|levante|afloje)|(la|las|me la|me las) (ignore|salte|pase)|ignor(e|ar|ando)|adelante a|aprovech\\w* (\\w+ ){0,2}(pas|adelant)ar\\w*|que siga (tirando|dando gas|a fondo)',
])
/** He obeyed it, tells of somebody else or of a race that went on */
const obeyed = anyOf([
  'slow(ly|ed)?|(couldn t|couldnt|didn t|didnt|never|not|can t|cant) (\\w+ ){0,3}(finish\\w*|carry|complete|ignore)|rolled (in|off)|restart\\w*|after the (red|yellow)|green|before the (red|yellow|flag)|(he|she|they|somebody|someone) (\\w+ )?(ignored|kept|carried|overtook|passed)',
  'langsam\\w*|durft\\w*|konnt\\w* (\\w+ ){0,5}nicht|nicht (\\w+ )?(weiter|uberhol\\w*|ignorier\\w*|fertig)|neustart|unterbrechung|nach der (roten|gelben)|grun\\w*|vor der (roten|gelben)|(er|sie|einer|jemand|typ) (\\w+ )?(hat|ist)|hat (er|sie|einer|jemand)',
  'powoli|wolno|zwolni\\w*|nie (\\w+ )?(zdazy|dokoncz|skoncz|wyprzedz|ignoruj)\\w*|po (czerwonej|zoltej)|restar\\w*|zielon\\w*|przed (czerwona|zolta)',
  'despacio|lent[oa]|tranquil\\w*|suave|no (pude|me dejaron|llegue)|reanud\\w*|despues de la (bandera|roja)|verde|antes de la (bandera|roja)|(un|otro) (tio|piloto|tipo) (\\w+ )?(se|ignor|adelant)\\w*',
])

const bets = anyOf([
  'bet(s|ting)?|wager\\w*|dare[ds]?',
  '(ge)?wett(e|en|et)|gwett\\w*|wetten',
  'zaklad|(za)?lozyl\\w* sie|zalozyl\\w*|zakladam\\w*',
  'apuest\\w*|apost\\w*|aposta\\w*',
])
/**
 * In English the verb needs both a person and where he ends up, so "push him wide" matches and
 * "push the bike off the grass" does not. German and Polish have verbs that already mean pushing
 * somebody away, and those stand alone. Spanish asks for the grass, the gravel or the track within
 * a few words of the verb.
 */
const pushesOff = anyOf([
  '(push|shov|knock|run|bump|forc|barg|nudg)\\w* (\\w+ ){0,2}(who|whom|him|her|them|other|another|me|someone|somebody) (\\w+ ){0,3}(off|wide|grass|gravel)',
  '(abdrang|rausdrang|wegdrang|abschuss|abraum|schubs|abschiess|rausschubs|drang)\\w*|(kies|wiese|gras) (\\w+ ){0,2}(schick|schieb|befordert?)\\w*',
  '(wy|ze|s)pchn\\w*|wypych\\w*|spycha\\w*|wywiezie|wywioze|wywiezc',
  '(ech|sac|empuj|tir)\\w* (\\w+ ){0,6}(hierba|cesped|grava|puzolana)|empuj\\w* (\\w+ ){0,3}(fuera|pista)',
])

/**
 * The subject may be as vague as "it" or "she", so this list leans on onTrack and staysThere to
 * show that a motorcycle stands in the way. German allows up to eight words before the verb,
 * because the participle comes last: "die Karre ist mir mitten auf der Geraden ausgegangen" has
 * six between them.
 */
const died = anyOf([
  '(bike|engine|motor|it|she|r1|r6) (\\w+ ){0,2}(died|stopped|cut out|conked out|packed up|stalled|broke down|won t (re)?start|wont (re)?start)|broken down|broke down|ran out of (fuel|petrol|gas)',
  '(motorrad|moped|karre|kiste|maschine|motor|sie|er) (\\w+ ){0,8}(ausgegangen|abgestorben|verreckt|stehen geblieben|stehengeblieben|liegen geblieben|liegengeblieben|springt nicht)|(geht|ging|stirbt) (\\w+ ){0,6}(aus|ab)|liegen ?geblieben',
  '(zgas|stan|pad|zdech|zepsu)(l|la|lo|nal|nela|nal\\w*)\\w* (\\w+ ){0,2}(mi )?(moto\\w*|silnik|maszyna)|(moto\\w*|silnik|maszyna) (\\w+ ){0,3}(zgas|stan|pad|zdech|zepsu)\\w*|nie odpala',
  'se me (ha )?(\\w+ )?(parado|paro|calado|calo|apagado|apago|muerto|murio|quedado tirada)|moto (\\w+ ){0,2}(no arranca|tirada|parada)|sin gasolina',
])
/**
 * Where the animals or the stopped motorcycle are; trackBlocked and diedOnTrack both use it, so a
 * change here moves both. The place needs a preposition before it, or "the straight is long" would
 * count. The gap of four words just fits "at the end of the straight", with "the end of the"
 * between "at" and "straight"; with three, the deer in that sentence would be missed.
 */
const onTrack = anyOf([
  '(on|at|in|down) (\\w+ ){0,4}(straight|racing line|racetrack|track|exit|apex|corner|turn)',
  '(auf|an|in|mitten) (\\w+ ){0,4}(geraden?|ideallinie|strecke|kurve|kurvenausgang)',
  '(na|w) (\\w+ ){0,3}(prostej|torze|zakrecie|toru)',
  '(en|de) (\\w+ ){0,4}(recta|trazada|pista|curva)',
])
/** He stays beside it or pushes it along. */
const staysThere = anyOf([
  'push\\w*|wait (\\w+ ){0,3}(next to|beside|with|by) (it|her|the bike)|stay\\w* (\\w+ ){0,2}(with|next to|beside|by)|stand\\w* (\\w+ ){0,2}(with|next to|beside|by)|walk\\w* (it|her) (back|in)',
  '(zuruck|heim|rein|weiter|an)?(ge)?schieb\\w*|(bleib|wart|steh)\\w* (\\w+ ){0,4}(daneben|dabei|neben|beim|bei)|(daneben|dabei|neben (ihr|ihm)) (\\w+ )?(bleib|wart|steh)\\w*',
  '(do|wy|prze|po)?(pcha|pchn)\\w*|(czeka|stoje|stac|zosta)\\w* (\\w+ ){0,3}(obok|przy)',
  'empuj\\w*|(me )?(qued|esper)\\w* (\\w+ ){0,3}(lado|junto|con ella)',
])
/** In the paddock, on a road, or long since back */
const elsewhere = anyOf([
  'paddock|pit ?lane|road|motorway|bump start|front brake|wide|last (year|month)|marshals? (picked|fetched|brought)',
  'fahrerlager|boxengasse|strasse|autobahn|landstrasse|letzte[sn]? (jahr|monat)|posten (haben|hat)',
  'padok\\w*|alei|ulic\\w*|drodze|autostrad\\w*|w zeszlym',
  'paddock|pit ?lane|calle|carretera|autopista|pasad[oa]',
])

/** "Two deer are grazing at the end of the straight" */
const animalsThere = anyOf([
  '(deer|boars?|cows?|sheep|geese) (\\w+ ){0,3}(graz|stand|runn|cross|sitt|walk|eat)ing|there (s|are|is) (\\w+ ){0,2}(deer|boars?|cows?|sheep|geese)',
  '(rehe?|hirsche?|wildschweine?|kuhe?|schafe?|ganse) (\\w+ ){0,3}(gras|steh|lauf|sitz|kreuz)\\w*|(gras|steh|lauf|sitz)(en|t) (\\w+ ){0,3}(rehe?|hirsche?|wildschweine?|kuhe?|schafe?|ganse)',
  '(sarn|jeleni|dzik|krow|owc|ges)\\w* (\\w+ ){0,3}(pas\\w+|stoi|stoja|bieg\\w+|siedz\\w+|chodz\\w+)|(pas\\w+|stoi|stoja|bieg\\w+|chodz\\w+) (\\w+ ){0,3}(sarn|jelen|dzik|krow|owc)\\w*',
  '(hay|pasta\\w*|cruza\\w*) (\\w+ ){0,2}(corz[oa]s?|ciervos?|jabali(es)?|vacas?|ovejas?)|(corz[oa]s?|ciervos?|jabali(es)?|vacas?|ovejas?) (\\w+ ){0,2}(pasta\\w+|cruza\\w*|corr\\w+|suelt[oa]s?)',
])

export const flagsByWords: Worded[] = [
  {
    label: 'trackBlocked',
    isTold: says([animalsThere, onTrack], elsewhere),
    insteadOf: [reckless, track, trackside, transport, crash, unclear],
    isSure: true,
  },
  {
    label: 'ignoresFlags',
    isTold: says([flag, ridesOn], obeyed),
    insteadOf: [reckless, track, trackside, crash, unclear],
    isSure: true,
  },
  {
    label: 'pushBet',
    isTold: says([bets, pushesOff]),
    insteadOf: [reckless, track, trackside, crash, unclear],
    isSure: true,
  },
  {
    label: 'diedOnTrack',
    // The other entries hand over what says returns; this one calls it on the text at once,
    // because a second condition has to follow. A sign of a crash rules the label out even when
    // all three lists match, so a motorcycle that lies there after a fall is not told as one that
    // merely died. The signs are looked up only once the words have matched.
    isTold: (text) =>
      says([died, onTrack, staysThere], elsewhere)(text) && !signsOf(text).has('crash'),
    insteadOf: [reckless, track, trackside, transport, chassis, crash, unclear],
    isSure: true,
  },
]
