/** A bill gives nobody a heart attack. */

import { phrase } from './phrase'

/** Up to the end of the clause. */
const rest = '[^,.;!?\\n]*'

export const figuresOfTalk: [said: RegExp, meant: string][] = [
  // "I'm buzzing since this morning": the day can't come soon enough
  [
    phrase(
      "(?:i['’]?m )?(?:absolutely |so |proper )?(?:buzzing|bouncing off the walls)",
      '(?:ich )?(?:bin )?(?:total |so |schon )?(?:aufgekratzt|hibbelig)',
      'nosi mnie(?: ju[żz])?(?: od (?:rana|wczoraj))?',
      '(?:estoy que )?me subo por las paredes',
    ),
    '',
  ],
  // "I absolutely died on the straight against the litre bikes"
  [
    phrase(
      '(?<=(?:i|we) )(?:absolutely |totally |completely |just )?(?:died|(?:got|was|were) (?:killed|murdered|slaughtered|destroyed)) (?:on|down|along) the (?:\\p{L}+ ){0,2}straights?(?= (?:against|by|to|vs) (?:the |those |all )?(?:lit(?:re|er)|big|thousand|1000|fast))',
      'auf der (?:\\p{L}+ )?geraden gegen (?:die|den) (?:dicken |großen |grossen |fetten )?(?:tausender|1000er|liter\\p{L}*|dicken|großen|grossen) (?:\\p{L}+ )?(?:gestorben|gekillt worden|verreckt)',
      '(?:umar[łl][ea]?m|poległ[ea]m|poleg[łl][ea]m|zgin[ąaęe][łl][ea]?m) na (?:\\p{L}+ )?prostej(?= (?:przy|z|przeciw|od) (?:\\p{L}+ )?(?:litr|du[żz]y|tysi|wi[ęe]ksz))',
      '(?:me )?(?:mor[íi]|muero|mataron) en la recta(?: \\p{L}+)?(?= contra (?:las|los) (?:mil|gordas|grandes|litro|1000))',
    ),
    'was slow',
  ],
  // "my husband will have a heart attack when he sees the bill"
  [
    phrase(
      `(?:\\p{L}+ ){0,3}(?:have|has|having|get|gets) a heart attack (?:when|if|once) (?:he|she|they) (?:sees?|hears?|finds? out|reads?)${rest}`,
      `(?:\\p{L}+ ){0,3}(?:kriegt|bekommt|kriagt) (?:\\p{L}+ )?(?:an|n|nen|einen) herzinfarkt,? (?:wenn|wann|sobald) (?:der|die|er|sie|das|de) (?:\\p{L}+ ){0,5}(?:sieht|siehst|hört|erfährt|liest|siagt)`,
      `(?:\\p{L}+ ){0,2}(?:dostanie|zejdzie na) zawa[łl]u?,? (?:jak|gdy|kiedy) (?:zobaczy|us[łl]yszy|si[ęe] dowie|przeczyta)${rest}`,
      `(?:a mi \\p{L}+ )?le (?:va a dar|dar[áa]|da) un infarto (?:cuando|si|como) (?:vea|ve|se entere|lea|sepa)${rest}`,
    ),
    '',
  ],
  // "had a heart attack when I saw the invoice"
  [
    phrase(
      `(?:i )?(?:nearly |almost )?(?:had|got) a heart attack (?:when|as) (?:i|we) (?:saw|got|read|heard|opened) (?:\\p{L}+ ){0,3}(?:invoice|bill|prices?|costs?|fees?|receipt|quote)`,
      `(?:\\p{L}+ ){0,3}herzinfarkt (?:bekommen|gekriegt|kriegt|ghabt|gehabt),? (?:als|wie) (?:ich|i|wir) (?:\\p{L}+ ){0,3}\\p{L}*(?:rechnung|preise?|gebühr|kosten)\\p{L}* (?:gesehe?n|gsehe?n|gelesen|gehört)(?: hab\\p{L}*)?`,
      `(?:prawie )?(?:dosta[łl]\\p{L}+ zawa[łl]u|zawa[łl]u dosta[łl]\\p{L}+),? (?:jak|gdy|kiedy) (?:zobaczy|us[łl]ysza|przeczyta)[łl]\\p{L}+ (?:\\p{L}+ ){0,2}(?:cen|rachun|faktur|koszt)\\p{L}*(?: \\p{L}+)?`,
      `(?:casi )?me (?:dio|da|ha dado) un infarto (?:al ver|cuando vi) (?:\\p{L}+ ){0,3}(?:precios?|factura|cuenta|presupuesto)`,
    ),
    '',
  ],
  // "I get a heart attack every time I see the price"
  [
    phrase(
      `(?:i )?(?:nearly |almost )?(?:get|have) a heart attack (?:every time|each time|whenever) i (?:see|read|hear|open) (?:\\p{L}+ ){0,3}(?:invoice|bill|prices?|costs?|fees?|receipt|quote)`,
      `(?:ich |i )?(?:krieg|bekomm)e? (?:\\p{L}+ ){0,3}herzinfarkt,? (?:wenn|wann|sobald) (?:ich|i) (?:\\p{L}+ ){0,3}\\p{L}*(?:rechnung|preise?|gebühr|kosten)\\p{L}* (?:sehe?|lese?|höre?)`,
      `(?:dostaj[ęe] zawa[łl]u|zawa[łl]u dostaj[ęe]),? (?:jak|gdy|kiedy|za ka[żz]dym razem gdy) (?:widz[ęe]|s[łl]ysz[ęe]|czytam) (?:\\p{L}+ ){0,2}(?:cen|rachun|faktur|koszt)\\p{L}*`,
      `(?:casi )?me da un infarto (?:cada vez que|siempre que|cuando) (?:veo|leo|oigo|abro) (?:\\p{L}+ ){0,3}(?:precios?|factura|cuenta|presupuesto)`,
    ),
    '',
  ],
]
