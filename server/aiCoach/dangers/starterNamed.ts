/** An engine that won't fire burns nothing, and in Polish its starter has the same name as a pacemaker. */

/** The starter motor; of a heart, the same Polish word means a pacemaker. */
const starterMotor = /(?<!\p{L})rozrusznik\p{L}*/giu
const startsEngine =
  /(?<!\p{L})(?:kr[ęe]c\p{L}*|obrac\p{L}*|odpal\p{L}*|zapal\p{L}*|[łl]api\p{L}*|za[łl]ap\p{L}*|cyka\p{L}*|klika\p{L}*|stuka\p{L}*|zgrzyta\p{L}*|silnik\p{L}*|akumulator\p{L}*|aku|szczotk\p{L}*|bendiks\p{L}*|wymieni\p{L}*|wymian\p{L}*|przeka[źz]nik\p{L}*|motocykl\p{L}* nie)(?!\p{L})/iu
const ofHeart =
  /(?<!\p{L})(?:serc\p{L}*|kardio\p{L}*|wszczepi\p{L}*|lekarz\p{L}*|(?:mam|ma|nosz[ęe]|z) (?:\p{L}+ )?rozrusznik\p{L}*(?!(?: \p{L}+){0,3} (?:kr[ęe]ci|obraca|klika|cyka)))(?!\p{L})/iu
const firing =
  /(?<=(?<!\p{L})(?:won|does ?n|did ?n|would ?n|is ?n)['’]?t (?:\p{L}+ )?)fir(e|ing)(?: up)?(?!\p{L})/giu

const withMotor = (text: string) =>
  startsEngine.test(text) && !ofHeart.test(text) ? text.replace(starterMotor, 'starter') : text

/** "Rozrusznik kręci, ale nie łapie" and "it cranks but won't fire" tell of an engine that doesn't start. */
export const withStarterNamed = (text: string) => withMotor(text).replace(firing, 'start')
