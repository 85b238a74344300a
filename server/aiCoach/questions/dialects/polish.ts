/** Polish as riders speak it, with the Silesian "kaj" and "wiela". */

import { after, before, type Spelling } from './spelling'

export const polish: Spelling[] = [
  // "lipcowa czasówka z dzisiejszą"
  [
    '(?<=czas[óo]wk\\p{L}+ (?:z|od|do) )(dzisiejsz|wczorajsz)\\p{L}+(?! czas)',
    '$1ymi kwalifikacjami',
  ],
  ['zestaw mi(?= )', 'porównaj'],
  ['czas[óo]wk(?:a|i|ę|e|ą|ce)', 'kwalifikacje'],
  ['czasik(i|u|iem|ów)?', 'czas$1'],
  ['deszczyk(?:u|iem)?', 'deszczu'],
  ['na ilu barach', 'z jakim ciśnieniem'],
  // "za ile" alone asks for a price
  ['za ile dni (?:jad[ęe]|jedziemy)(?=[\\s?!.]*$)', 'ile dni zostało do tego wydarzenia'],
  // "na jakim biegu lecieć?" names no summer
  ['(?:po)?lecie[ćc]', 'jechać'],
  [
    'przed (?:obiadem |po[łl]udniem )?czy po (?:obiedzie|po[łl]udniu|przerwie)',
    'rano czy po południu',
  ],
  // "które weekendy mam już zajęte?"
  [
    '(?:kt[óo]re|jakie) weekendy(?=[^.?!]*(?:zaj[ęe]te|zarezerwowane|zaplanowane)(?!\\p{L}))',
    'jakie wydarzenia',
  ],
  ['(?<=jakie wydarzenia[^.?!]*)(?:zaj[ęe]te|zaplanowane)', 'zarezerwowane'],
  // a record that "wynosi" so much costs nothing
  [/(?<=rekord[^.?!]*)(?<!\p{L})ile (?:on |to )?wynosi(?!\p{L})/giu, 'jaki jest'],
  [/(?<!\p{L})ile wynosi(?= (?:\p{L}+ ){0,2}rekord)/giu, 'jaki jest'],
  ['(?:er|r)[- ]?sz[óo]st(?:ka|ki|ce|k[ęea]|k[ąa])', 'r6'],
  // "ile mi zabrakło do życiówki?"
  [after('do(?: (?:mojej|swojej))?') + '[żz]yci[óo]wki', 'rekordu'],
  // "ile ona ma koni?"
  [after('ile(?: \\p{L}+)? ma') + 'koni(?! mech)', 'koni mechanicznych'],
  [
    '(?:gdy|kiedy|jak) (?:robi|wykr[ęe]ci|kr[ęe]ci|jecha|pojecha)[łl][ea]m(?= (?:m[óo]j |swoj )?najlepsz)',
    'gdy zrobiłem',
  ],
  ['k[óo][łl]kiem', 'okrążeniem'],
  // whoever dreams of a time means no March
  ['(?:czy |a )?(?:dalej|nadal|wci[ąa][żz]|jeszcze|tylko) marz[ęe]', ''],
  ['[żz]arci(e|a|em|u)', 'jedzenie'],
  [after('na|za|ile') + 'ben[ęeay]', 'benzynę'],
  ['hampel', 'hamulec'],
  ['hampl(a|e|em)', 'hamulc$1'],
  ['hampli', 'hamulców'],
  // "na jakich ciśnieniach to było jeżdżone?"
  ['(?:to )?by[łl][oay] (?:to )?je[zż]d[zż]on[eay]', 'jeździłam'],
  ['wyci[aą]gn[aą]?[lł]\\p{L}*(?: \\p{L}+){0,3} z (?:kieszeni|portfela)', 'kosztował'],
  ['(?:najbardziej )?[śs]lamazarn(?:e|a|y)', 'najwolniejsze'],
  ['ker([eyoa]|ym|ymu|ych|ego|yj)', 'któr$1'],
  ['wiela', 'ile'],
  // "ile ona ma lat?"
  ['ile (?:ona|on|one|to)(?= maj?[ąa]? (?:lat|miesi|tygodni|dni))', 'ile'],
  ['kaj(?= (?:żech|żeś|jo|na|w|mom|my|je|boł))', 'gdzie'],
  [after('gdzie|razy') + 'żech', ''],
  ['wyj[ey]żdżoł', 'wyjeżdżałem'],
  ['nojlepi[yj]j?', 'najlepiej'],
  ['noj(lepsz|gorsz|szybsz|wolniejsz)(\\p{L}+)', 'naj$1$2'],
  [after('na|w|ze?|o') + 'tyj', 'tej'],
  ['nojgibc(?:ij|yj|ej)', 'najszybciej'],
  ['nojwi[yeę]ncyj', 'najwięcej'],
  [after('co|jo|ile') + 'mom', 'mam'],
  ['tyg|t[yi]dzi[yi]ń', 'tydzień'],
  ['zrobi[yo]?ł[ae]ch', 'zrobiłem'],
  ['kosztowo[łl]', 'kosztował'],
  ['do kupy(?=,? ze? |\\s*(?:[?.!,]|$))', 'razem'],
  ['łopon(\\p{L}*)', 'opon$1'],
  ['wachom', 'paliwem'],
  ['spanim', 'spaniem'],
  ['l[oa]ło', 'padało'],
  ['popada', 'będzie padać'],
  [after('ile mnie(?: \\p{L}+){0,3}') + 'wysz(?:ed[lł]|[lł][oa])', 'kosztował'],
  ['ca[lł][aą] reszt[aą]', 'wszystkim'],
  ['(?:za)?bulni[ęe]t[aey]|zap[łl][oó]con([aey])', 'zapłacone'],
  // "w którym miechu najwięcej nalatałam"
  [
    after('w|we|o|po|przy|tym|tamtym|kt[óo]rym|jakim|zesz[łl]ym|ostatnim|ka[żz]dym') + 'miechu',
    'miesiącu',
  ],
  ['miech', 'miesiąc'],
  ['miecha', 'miesiąca'],
  ['miechy', 'miesiące'],
  ['miech[óo]w', 'miesięcy'],
  ['(?:na|wy|ob)lata[łl]([ea]m)', 'jeździł$1'],
  ['dzionk(?:i|[óo]w)', 'dni'],
  ['k[óo][łl]eczek', 'kółek'],
  ['k[óo][łl]eczk([aou])', 'kółk$1'],
  ['kasior[yęea]|mamony|kapuchy', 'kasy'],
  ['kedy', 'kiedy'],
  ['terozki?', 'teraz'],
  ['przi', 'przy'],
  // "samo" is no rider by the name of Sam
  ['(?<=^(?:a|i) )sam[aoe](?= \\p{L}+\\W*$)', 'tylko'],
  ['boksik(?:u|a|iem)?', 'boks'],
  ['(w serwisie |w warsztacie )?u jan(?:ka|eczka|usza)', '$1u jana'],
  ['czeko', 'czeka'],
  ['(?<=(?<!\\p{L})ile (?:ona? )?)ma (?:już )?przejechane', 'kilometrów ma przejechane'],
  ['zrobiynio', 'zrobienia'],
  // "od rana" compares only after such a word
  ['przy[śs]pieszy[łl][ae]m' + before('od rana'), 'jestem szybszy'],
  [
    '(?<=(?<!\\p{L})(?:szybsz[yae]|szybciej|wolniejsz[yae]|wolniej|poprawi[łl][ae]m) (?:si[ęe] )?)od rana',
    'niż rano',
  ],
]
