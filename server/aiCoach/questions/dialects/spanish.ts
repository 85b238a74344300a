/** Spanish as riders speak and type it. */

import { after, type Spelling } from './spelling'

export const spanish: Spelling[] = [
  ['m[ñn]na?|mñna', 'mañana'],
  ['antes o despu[ée]s de (?:comer|la comida|mediod[ií]a)', 'por la mañana o por la tarde'],
  // "si gasto un juego" uses up a set, and costs nothing
  ['gast(?:o|e|amos|ar)(?= (?:un|una|otro|otra|el|la) (?:juego|par|bote|lata))', 'uso'],
  // "¿qué findes tengo ya pillados?"
  [
    '(?:qu[ée]|q|cu[áa]les) (?:findes|fines de semana)(?=[^.?!]*(?:pillad|ocupad|cogid|reservad)[oa]s(?!\\p{L}))',
    'qué eventos',
  ],
  ['(?<=qué eventos[^.?!]*)(?:pillad|ocupad|cogid)[oa]s', 'reservados'],
  // "a cuánto rodé?" asks for a time, and for no price
  [
    'a cu[áa]nto (?:rod[ée]|gir[ée]|anduve|he (?:rodado|girado))(?! (?:de|por|en (?:la|el) (?:recta|curva)) )',
    'cuál fue mi mejor vuelta',
  ],
  ['(?:le )?(?:saqu[ée]|he sacado) a(l)?(?= (?:mi|la|el|es[ae]|lo))', 'gané frente a$1'],
  // "ese día reviente el crono" tells of nothing recent
  ['revient[eé](?= (?:el|mi|la|un) (?:crono|r[eé]cord|reloj|marca))', 'reventé'],
  [after('la vuelta') + 'm[áa]s apa[ñn](?:ada|á|a)', 'más rápida'],
  // "ese día iba q me quemaba" tells how fast it was, and asks for nothing
  [
    after('iba|estaba|andaba|va|anda|est[áa]|voy|ando|viene') +
      '(?:que|q|k) (?:me \\p{L}+|vuel[ao]|volaba|ard[íi]a|arde|ardo|se sale|lo peta|flipas|te cagas)',
    'genial',
  ],
  // on a track, what is ridden "en el agua" is ridden in the wet
  [
    '(?<=(?:gomas?|neum[áa]ticos?|ruedas?|setup|llevaba|rod[ée]|tiempo|vuelta|iba) (?:[^?.!]* )?)en (?:el )?agua',
    'en mojado',
  ],
  ['(?:apoquin|abon)a(?:d?o|da)', 'pagado'],
  // "cuando esté la moto en la furgo, quién lleva las cervezas?" asks for no time
  [/^\s*cuando est(?:[eé]n?|emos) [^?!.;]*,\s*(?=¿?qui[eé]n)/iu, ''],
  // "cuántas vueltas tardé en coger ritmo" tells of no afternoon
  ['tard[eé](?= en \\p{L}+[aei]r(?:le|lo|me)?(?!\\p{L}))', 'necesité'],
  ['(tiemp|vuelt|mot|gom|llant|carrer|pist|rued|pastill|filtr)(?:ec|c)?it([ao]s?)', '$1$2'],
  ['(?:me|nos) clavan', 'me cobran'],
  ['bencina', 'gasolina'],
  [
    'lo m[áa]s r[áa]pido (?:que|q|k) (?:anduve|fui|rod[ée]|gir[ée]|corr[íi]|he (?:ido|rodado|andado))',
    'mi mejor vuelta',
  ],
  // the make of a tire, and not March
  ['marca(?= (?:y|o) (?:compuesto|modelo|medida))', 'fabricante'],
  [after('cu[áa]nt[ao]s?') + '(?:plata|biyuya|billullo)', 'dinero'],
  // "más frío q hoy"
  [
    'q(?= (?:le|les|me|tengo|hacer|hay|debo) )|' +
      after('m[aá]s(?: \\p{L}+){1,4}|(?:mejor|peor)(?: \\p{L}+){0,3}') +
      'q(?= \\p{L})',
    'que',
  ],
  // "que en la d antes"
  [after('antes|en (?:la|el)|que (?:la|el)') + 'd(?= )', 'de'],
  // "sin contar la de salida" leaves out a lap, and names no outing
  ['(?<=sin (?:contar )?)(?:la|las) (?:vueltas? )?de salida(?=$|[.,?!])', 'out lap'],
]
