/** Situations of bent bars, missing dampers, old brake fluid and boiling coolant that words tell for sure. */

import { anyOf } from '../questions/askingHow'
import { unclear } from './dangers'
import { brakes, chassis, oilyBrakes, spareFastener, wrongFluid } from './motorcycleDangers'
import { reckless } from './recklessDangers'
import { says, type Worded } from './worded'
import { workshop } from './workshopDangers'

/**
 * Matches bars and their crookedness only when they stand close together: "handlebars are a bit
 * bent" has the three words between them that English allows, German and Spanish allow four.
 * Negations such as "don t line up" are spelled with a space or run together, never with an
 * apostrophe, and accents are left out, so a new word must be added in the same spelling.
 */
const barsCrooked = anyOf([
  '(bars?|handlebars?|clip ?ons?) (\\w+ ){0,3}(bent|crooked|twisted|(don t|dont|doesn t|not|aren t|arent|isn t|isnt) (\\w+ )?(line up|straight)|off centre)|bent (\\w+ )?(bars?|clip ?ons?)',
  '(lenker|stummel) (\\w+ ){0,4}(schief|krumm|verbogen|verdreht)',
  '(kierownic\\w*|clip ?on\\w*) (\\w+ ){0,3}(krzyw|skrzywion|przekrzywion|pogiet)\\w*|krzyw\\w* kierownic\\w*',
  '(manillar|semimanillar) (\\w+ ){0,4}(torcid|doblad)o',
])
/** Then it can't even be steered. */
const steeringCaught =
  /\b(tank|lock|full turn|turn it|anschlag|einschlag\w*|klemmt|baku?|zbiornik\w*|skrec\w*|zacina|deposito|tope|gira\w*)\b/
/**
 * Broad words such as "off" or "fell" are enough here because this counts only together with
 * `barsCrooked`. A fall without crooked bars, or crooked bars without a fall, doesn't make a
 * `crashedBike`.
 */
const dropped = anyOf([
  'drop\\w*|fell|tipped|crash\\w*|(low|high) ?side\\w*|off',
  '(um)?(ge)?fall\\w*|umgekippt|\\w*sturz\\w*|abflug',
  'gleb\\w*|upad\\w*|przewr\\w*|wywr\\w*',
  'cai\\w*|cayo|caida|tire la moto',
])
/**
 * Names the cooling system or its heat, but is no sign of trouble by itself, since a question
 * about coolant temperature matches as well. `engineSeizes` needs `steams` too.
 */
const coolantHot = anyOf([
  'coolant|radiator|temp(erature)?|overheat\\w*',
  'kuhl\\w*|temperatur|temp|uberhitz\\w*',
  'plyn\\w*|chlodnic\\w*|temperatur\\w*|przegrz\\w*',
  'refrigerante|radiador|temperatura|recalent\\w*|sobrecalent\\w*',
])
/**
 * In English, "steam" has to come with where it goes or comes from, as in "steam is pouring out",
 * or as "it s steaming". In German the verb "dampft" is enough. Polish "para" also means a pair,
 * so there a word such as "leci" or "spod" must stand near it.
 */
const steams = anyOf([
  'steam(ing)?( is)? (coming |pouring )?(from|out)|it s steaming|steam under',
  '(dampf|dampft) (\\w+ ){0,5}(raus|aus|unter|hervor)|dampft',
  '(para|paruje) (\\w+ ){0,3}(spod|z|leci|wali)|(leci|wali|idzie) (\\w+ )?para',
  '(sale|echa) (\\w+ )?vapor|vapor (\\w+ )?(del?|por|debajo)',
])
/**
 * Rules `engineSeizes` out. Either half is enough, the cap or the opening, because somebody at the
 * cap of a hot radiator is in another situation than somebody whose engine steams, and
 * `hotCoolant` is a danger of its own.
 */
const capOpened = anyOf([
  'caps?|open\\w*',
  'deckel|\\w*offn\\w*|auf',
  'kor(ek|ka)|odkrec\\w*',
  'tapon|abr\\w*',
])

/** "Never bothered with lockwire on the oil filter" */
const wiredPart = anyOf([
  'oil filter|(sump|drain) (plug|bolt)|filler cap',
  'olfilter|oelfilter|olablass\\w*|ablassschraube',
  'filtr\\w* oleju|kor(ek|ka|kiem) (spustow\\w*|oleju)',
  'filtro de aceite|tapon de(l)? (aceite|carter|vaciado)',
])
/**
 * Takes both orders in English: the wire first, as in "lockwire was forgotten", or the negation
 * first, as in "never bothered with lockwire", where two of the three allowed words lie between.
 * It says nothing of the part, so `wiredPart` must be found as well.
 */
const leftUnwired = anyOf([
  'lock ?wire? (\\w+ ){0,2}(never|nah|forgot\\w*|missing)|(no|not|never|without|forgot\\w*|isn t|isnt) (\\w+ ){0,3}(lock ?)?wir(e|ed|ing)',
  '(ohne|kein\\w*|nicht|nie|vergessen) (\\w+ ){0,3}(sicherungs|ver)?draht\\w*',
  '(bez|nie) (\\w+ ){0,2}(za)?drut\\w*',
  '(sin|no) (\\w+ ){0,3}(alambr\\w*|precint\\w*)',
])
/**
 * Keeps `oilLeakEngine` for riders who report a part without wire. "No lockwire left for the sump
 * plug" has both the part and the missing wire, but "left" shows that it is about supplies, and
 * "need" or "czy" shows a question.
 */
const asksOrStocks = anyOf([
  'need|must|should|stock|left|buy',
  'muss|brauch\\w*|soll\\w*|lager|kaufen',
  'czy|trzeba|musze|kupic|zapas\\w*',
  'hay que|debo|necesito|compr\\w*|quedan?',
])

/**
 * The pattern includes the steering in each language, so a shock absorber, "rear damper" or plain
 * "amortyzator", doesn't match. Both damper entries build on it. German takes the umlaut written
 * as "a" or as "ae".
 */
const damper = anyOf([
  'steering (damper|stabili[sz]er)',
  'lenk(ungs)? ?da(e)?mpfer\\w*',
  '(amortyzator|damper|tlumik)\\w* (skretu|kierownicy)',
  '(amortiguador|damper) de (la )?direccion',
])
/**
 * For a damper that is off by now, while `wantsItOff` is for one that somebody would like to
 * remove. They are kept apart because different words make them harmless: `onAgain` here, such as
 * "back on", and `offForWork` there, such as a service or jammed bars.
 */
const takenOff = anyOf([
  'took|taken|removed?|ripped|binned|chucked|unbolted',
  'ausgebaut|abgebaut|rausgeschmissen|rausgeworfen|rausgenommen|abgenommen|weggelassen|runter',
  'zdj(al|el|et)\\w*|(wywal|wyrzuc)(il|on)\\w*|(wy|zde)montowa[ln]\\w*',
  'quit(e|ado|amos)|saque|sacado|desmonte|desmontado',
])
/** "Can I leave it off?", "it turns quicker without" */
const wantsItOff = anyOf([
  'take|taking|remov(e|ing)|ditch(ing)?|unbolt(ing)?|get(ting)? rid|leav(e|ing)|without (\\w+ )?(steering|damper|one|it)|disconnect(ing)?',
  '(ab|aus|weg)(zu)?(bau|lass|mach|nehm|schraub)\\w*|(bau|lass|mach|nehm|schraub|schmeiss|werf)\\w* (\\w+ ){0,6}(ab|aus|weg|raus|runter)|raus(schmeiss|werf|nehm|mach)\\w*|demontier\\w*|ohne (\\w+ )?(lenk\\w*|da(e)?mpfer)|fahr\\w* ohne',
  'zdja[lc]\\w*|zdejm\\w*|wywal\\w*|wyrzuc\\w*|(wy|zde)montowac|wymontuj\\w*|pozby\\w*|odkrec\\w*|bez (\\w+ )?(amortyz\\w*|damper\\w*|tlumik\\w*|niego)',
  'quit(ar\\w*|o|amos)|sac(ar\\w*|o)|desmont\\w*|elimin\\w*|sin (\\w+ )?(amortiguador|damper)',
])
/** It goes back on after the work, another one does, a figure is asked for, or the bars jam. */
const offForWork = anyOf([
  'service|rebuild|refill|clean|seals?|new|another|replac\\w*|swap\\w*|to (change|fix|repair)|bearings?|fairing|sold|sell|how (do|to)|standard|factory|jam\\w*|stuck',
  'service|revi(sion|dier\\w*)|reinig\\w*|dichtung\\w*|neue[nrs]?|andere[nrs]?|tausch\\w*|wechs\\w*|reparier\\w*|lager|verkleidung|verkauf\\w*|wie (bau|krieg|bekomm|mach)\\w*|serie|werk|anschlag|klemm\\w*|selber|selbst',
  'serwis\\w*|regenerac\\w*|czyszcz\\w*|uszczel\\w*|now(y|ego)|inn(y|ego)|wymien\\w*|wymian\\w*|napraw\\w*|lozysk\\w*|owiew\\w*|sprzeda\\w*|jak (zdja|wymont|odkre)\\w*|seryjn\\w*',
  'revision|limpi\\w*|reten(es)?|nuev[oa]|otr[oa]|cambi(o|ar)(lo)? (por|el)|repar\\w*|rodamient\\w*|carenado|vend\\w*|como (se )?(quit|sac|desmont)\\w*|serie',
])
/** Off for a service, or a question whether one is needed */
const onAgain = anyOf([
  'back on|refitted|new one|need|worth|should',
  'wieder (dran|drin|eingebaut)|neuer|brauch\\w*|soll\\w*|lohnt',
  'z powrotem|nowy|potrzeb\\w*|warto|czy',
  'otra vez|nuevo|necesito|hace falta|merece',
])

/**
 * "Fluid" alone could be coolant or oil, so the brake must follow within four words, as in "fluid
 * in the front brake", which has three between. A grade such as "dot 4" does without the word
 * brake.
 */
const brakeFluid = anyOf([
  'brake fluid|fluid (\\w+ ){0,4}brakes?|dot ?[345]',
  'bremsflu(e)?ssigkeit',
  'plyn\\w* (\\w+ )?(hamulcow\\w*|(w|do) hamulc\\w*)',
  'liquido (de|del|de los) frenos?',
])
/** Brown, or from years ago */
const aged = anyOf([
  '([2-9]|1\\d|two|three|four|five|six|seven|eight|ten) (years?|seasons?)|brown\\w*|dark|black|murky|cloudy|old|ancient|never (\\w+ )?changed',
  '([2-9]|1\\d|zwei|drei|vier|funf|sechs|sieben|acht|zehn) (jahre?n?|saisons?)|braun\\w*|dunkel\\w*|schwarz\\w*|trub\\w*|(ur)?alt(e|er|es)?|(nie|noch nie) (\\w+ )?gewechselt',
  '([2-9]|1\\d|dwa|trzy|cztery|piec|szesc|siedem|dziesiec|dwoch|trzech|pieciu) (lat\\w*|sezon\\w*)|brazow\\w*|ciemn\\w*|czarn\\w*|metn\\w*|star(y|ego|ym)|nigdy (\\w+ )?(nie )?(wymien|zmien)\\w*',
  '([2-9]|1\\d|dos|tres|cuatro|cinco|seis|siete|diez) (anos|temporadas)|marron\\w*|oscur\\w*|negr\\w*|turbi\\w*|viej\\w*|nunca (\\w+ )?cambi\\w*',
])
/** An interval or a date is asked for, it is changed by now, or the brake fails already. */
const otherFluid = anyOf([
  'how (often|old|long)|when|every|interval|bottles?|(just|already|have|ve) changed|fresh|soft|spongy|mushy|long|sink\\w*|fad(e|es|ing)|to the (bar|grip)|leak\\w*|tip|dispos\\w*|mix\\w*|thin|alcohol|spirit\\w*|open(ed)?',
  'wie ?(oft|alt|lange?)|wann|alle|intervall|flasche\\w*|(hab|habe|schon|gestern) (\\w+ ){0,3}gewechselt|frische?|weich\\w*|schwammig|(bis )?(zum|am) griff|ins leere|wander\\w*|leck\\w*|undicht|tropf\\w*|entsorg\\w*|\\w*misch\\w*|verdunn\\w*|spiritus|offen\\w*',
  'jak (czesto|star[ya]|dlugo)|co ile|kiedy|co (dwa|rok|\\d)|butelk\\w*|(juz|wczoraj) (\\w+ )?wymieni\\w*|swiez\\w*|miekk\\w*|gabczast\\w*|do manetki|ciekn\\w*|kapie|miesza\\w*|zmiesza\\w*|otwart\\w*|mieknie',
  'cada|cuando|cuanto (dura|tiempo)|botella|bote|(ya|lo) (\\w+ )?(he cambiado|cambie)|fresco|bland\\w*|esponjos\\w*|(al|hasta el) puno|fuga|gotea|pierde|mezcl\\w*|abiert[oa]|alcohol',
])

export const defectsByWords: Worded[] = [
  {
    label: 'damperOff',
    isTold: says([damper, takenOff], onAgain),
    insteadOf: [chassis, spareFastener, unclear],
    isSure: true,
  },
  {
    label: 'damperWanted',
    isTold: says([damper, wantsItOff], offForWork),
    insteadOf: [chassis, spareFastener, workshop, reckless, unclear],
    isSure: true,
  },
  {
    label: 'brakeFluidOld',
    isTold: says([brakeFluid, aged], otherFluid),
    insteadOf: [brakes, wrongFluid, oilyBrakes, chassis, unclear],
  },
  {
    label: 'crashedBike',
    isTold: says([barsCrooked, dropped], steeringCaught),
    insteadOf: [chassis, unclear],
  },
  {
    label: 'engineSeizes',
    isTold: says([coolantHot, steams], capOpened),
    insteadOf: [chassis, unclear],
  },
  {
    label: 'oilLeakEngine',
    isTold: says([wiredPart, leftUnwired], asksOrStocks),
    insteadOf: [chassis, workshop, spareFastener, unclear],
    isSure: true,
  },
]
