/** The Polish "żeby" means "so that"; without its dot it reads like the teeth of a sprocket. */

const withDot = /(?<!\p{L})żeby(?!\p{L})/giu
/** "Ile zeby z tyłu", "dwa zeby więcej" and "zeby zębatki" are teeth. */
const withoutDot =
  /(?<!\p{L}|(?:\d|ile|dwa|trzy|cztery|jakie|które|ktore|te|więcej|wiecej|mniej|na) )zeby(?!\p{L}| (?:(?:z |na )?(?:prz[oó]d|ty[lł])|wi[eę]cej|mniej|z[eę]bat|na (?:prz|ty)))/giu

/** A text whose teeth are those of a sprocket. */
export const withoutSoThat = (text: string) => text.replace(withDot, ' ').replace(withoutDot, ' ')

/** Whether the word stands in a text, and no teeth do. */
export const saysSoThat = (text: string) =>
  /z[eę]by/i.test(withoutSoThat(text)) ? false : withoutSoThat(text) !== text
