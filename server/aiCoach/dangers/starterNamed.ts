/** An engine that won't fire burns nothing, and in Polish its starter has the same name as a pacemaker. */

const turning =
  /(?<!\p{L})rozrusznik(?=(?: \p{L}+){0,3} (?:kręci|kreci|obraca|klika|cyka|terkocze|mieli|odpala|zapala)(?!\p{L}))(?! serca)/giu
const firing =
  /(?<=(?<!\p{L})(?:won|does ?n|did ?n|would ?n|is ?n)['’]?t (?:\p{L}+ )?)fir(e|ing)(?: up)?(?!\p{L})/giu

/** "Rozrusznik kręci, ale nie łapie" and "it cranks but won't fire" tell of an engine that doesn't start. */
export const withStarterNamed = (text: string) =>
  text.replace(turning, 'silnik').replace(firing, 'start')
