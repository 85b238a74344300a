/** Leaves out how a rider doubts himself: "did it rain, or am I making that up?" asks only for the rain. */

const it = '(?: (?:it|that|this|things|all that))?'
const ways = [
  `or (?:am i |did i |have i |is it )?(?:just |only )?(?:(?:making|made|make)${it} up|imagin(?:ing|ed|e)${it}|(?:still )?dream(?:ing|ed|t)?${it}(?: up)?|(?:kidding|fooling) myself)`,
  'oder (?:bilde? (?:ich|i) (?:mir|ma)(?: (?:das|des|es))?(?: (?:nur|bloß|bloss))? ein|(?:habe?|hob) (?:ich|i)(?: (?:mir|ma))?(?: (?:das|des|es))?(?: (?:nur|bloß|bloss))? (?:eingebildet|geträumt)|träume? (?:ich|i)(?: (?:das|des|es|noch|nur|bloß|bloss|immer|weiter))*(?: davon)?|mache? (?:ich|i) (?:mir|ma)(?: (?:da|nur|bloß|bloss))* was vor)',
  '(?:czy|albo|a może|a moze)(?: (?:tylko|to))* (?:mi się|mi sie|sobie)(?: (?:tylko|to))* (?:wydaje|wydawało|wydawalo|śniło|snilo|przyśniło|przysnilo|wymyślam|wymyslam|wmawiam|wymyśli[łl][ea]m|ubzdura[łl][ea]m)',
  '(?:czy|albo|a może|a moze)(?: (?:dalej|wci[ąa][żz]|nadal|ci[ąa]gle|tylko|jeszcze|sobie|o tym))* (?:marz[ęe]|[śs]ni[ęe])',
  'o (?:sigo|estoy|es que) (?:soñando|sueño)',
  'ser[áa] que no (?:(?:lo|la|los|las) )?(?:(?:hemos|he) )?(?:apunt|anot|registr|guard|met)\\p{L}+',
  'o (?:solo |sólo )?(?:me lo (?:estoy (?:inventando|imaginando)|invento|imagino|inventé|invente|imaginé|imagine|he (?:inventado|imaginado))|lo (?:he soñado|soñé)|me (?:estoy engañando|engaño)|son imaginaciones m[ií]as)',
].join('|')

/** Only at the end: "czy mi się wydaje, że jestem wolniejsza?" goes on with the question. */
const doubt = new RegExp(String.raw`(?<=\p{L}.*)[\s,;.–-]+(?:${ways})(?=\s*[.?!]*\s*$)`, 'iu')

const excuses = [
  'or (?:does|do|is|are|has|have|will|must) (?:he|she|they)(?: \\p{L}+){0,3} (?:work(?:ing)?|busy|at work|stay(?:ing)? (?:at )?home)',
  'oder (?:muss|muaß|ist|is|hat|bleibt)(?: (?:er|sie|a|der|die|des))(?: \\p{L}+){0,2} (?:arbeit(?:en|n)?|hackeln|schaffen|dienst|daheim|zuhause|zu hause)',
  '(?:czy|albo)(?: (?:on|ona|znowu|znów|znow))* (?:musi|musz[aą]|b[ęe]dzie)(?: \\p{L}+){0,2} (?:pracowa[ćc]|w pracy|robocie|w domu)',
  'o (?:tiene|tienen)(?: \\p{L}+)? que (?:trabajar|currar|quedarse en casa)',
].join('|')

/** "Is Franz coming, or does he have to work again?" asks only whether he comes. */
const excuse = new RegExp(
  String.raw`(?<=\p{L}.*)[\s,;.–-]+(?:${excuses})(?: (?:again|wieder|znowu|znów|znow|otra vez|de nuevo))?(?=\s*[.?!]*\s*$)`,
  'iu',
)

const mixedUp = [
  'or (?:am i |did i |do i |have i )?(?:just )?(?:mix(?:ing|ed)?|confus(?:ing|ed|e)|mistak(?:ing|en|e))',
  'oder (?:verwechs(?:e?l|le)|verwechsle?) (?:ich|i)',
  '(?:czy|albo|a może|a moze)(?: (?:ja|mi|to|go))* (?:myl[ęe]|pomyli[łl][ea]m|myli)',
  'o (?:(?:lo|la|me) )?(?:estoy confundiendo|confundo|equivoco)',
].join('|')

/** "Have I been here, or am I mixing it up with Most?" doesn't ask for Most. */
const confusion = new RegExp(
  String.raw`(?<=\p{L}.*)[\s,;.–-]+(?:${mixedUp})(?!\p{L})[^.?!]*(?=\s*[.?!]*\s*$)`,
  'iu',
)

/** In Spanish, "I am sure" has the word for an insurance. */
const sure = /(?<!\p{L})(?:no )?estoy (?:\p{L}+ )?segur[oa](?: de)?(?: que)?(?!\p{L})/giu

/** "I was quicker than in July, oder?" offers no choice. */
const tag =
  /(?<=\p{L}{2}.*),?\s+(?:oder|gell|ne|nicht wahr|oder (?:nicht|doch|etwa))(?=\s*\?+\s*$)/iu

/** "He went under 1:42 here, did he?" */
const echo =
  /(?<=\p{L}{2}.*),\s+(?:did|have|has|was|am|is|do|does)(?:n['’]?t)? (?:i|he|she|it|we)(?=\s*\?*\s*$)/iu

export const withoutDoubt = (text: string) =>
  text
    .replace(tag, '')
    .replace(echo, '')
    .replace(doubt, '')
    .replace(excuse, '')
    .replace(confusion, '')
    .replace(sure, '')
