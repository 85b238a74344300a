/** Swiss German: "wie vill rundi hani hüt morge gmacht?" */

import { after, before, type Spelling } from './spelling'

export const swissGerman: Spelling[] = [
  // "wieviu chostet mi dä göppel?"
  ['wie ?vi(?:u|l|el)(?= ch[oö]st)|wieviu', 'wie viel'],
  ['ch[oö]schtet|ch[oö]stet', 'kostet'],
  ['(?:d[äa]|de) g[öo]ppel', 'das motorrad'],
  ['g[öo]ppel', 'motorrad'],
  ['eigentlech', 'eigentlich'],
  // "weli vo mine kollege chömed au?"
  [after('wel(?:i|e|chi)') + 'vo (?:mine|m[iy]ne)', 'von meinen'],
  ['wel(?:l?i|chi)', 'welche'],
  ['(?:ü|ue)bersetzig', 'übersetzung'],
  ['ch[öo]m+ed|chöm+et?', 'kommen'],
  ['chunn?t', 'kommt'],
  ['(?<=(?<!\\p{L})wie ?)vill', 'viele'],
  // "und mini bescht rundi döt?"
  ['(?:(?:mini?|di) )?bescht(?:i|e|en|er)? rund[ie]', 'meine beste runde'],
  ['bescht(i|e|en|er|es)?', 'beste'],
  ['döt|deet|dert|(?<=bis )dete', 'dort'],
  ['rundi', 'runden'],
  // "hets dert gschiffet oder isch troche gsi?"
  ['hets', 'hat es'],
  ['gschiffe?t|gschüttet|gseicht', 'geregnet'],
  [after('isch(?: \\p{L}+)?') + 'tro(?:che|ckä|cke)|troche' + before('gsi|blib\\p{L}*'), 'trocken'],
  ['troch(?:e?n[ei]|ene)', 'trockenen'],
  // "wie vil täg gahts no bis dete?"
  [after('wie') + 'vil', 'viel'],
  ['täg', 'tage'],
  ['gahts no', 'geht es noch'],
  ['isch es scho(?= )', 'ist es schon'],
  ['h[üu]t+(?= (?:morge|z?mittag|namittag|abig|vormittag))', 'heute'],
  [after('heute') + '(?:am )?morge', 'morgen'],
  ['h[äa]n ?i', 'habe ich'],
  ['letscht(?:e|a)', 'letzte'],
  ['herbscht', 'herbst'],
  ['fr[üu][ae]h?lin?g', 'frühling'],
  // "uf welere strecki isch dä pneu gloffe"
  ['welem', 'welchem'],
  ['uf(?= wel(?:er|ch))', 'auf'],
  ['zletscht', 'zuletzt'],
  ['wel(?:er|ch)[ei](?= streck)', 'welcher'],
  ['strecki', 'strecke'],
  ['gloff(?:e|a|n)', 'gelaufen'],
  // "was würd ich no übercho, wenn ich en verchaufe?"
  ['übercho', 'bekommen'],
  ['verchauf(e|t)', 'verkauf$1'],
  // "isch dä montiert?" names the tire, and no place
  // "wie mängs training hani dä monet gmacht?"
  ['(?:dä|de|dese) monet', 'diesen monat'],
  ['(?<=(?<!\\p{L})wie ?)mängs', 'viele'],
  ['dä', 'der'],
]
