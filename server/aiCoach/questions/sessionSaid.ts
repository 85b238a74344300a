import { anyOf } from './askingHow'

const session = anyOf([
  'sessions?|runs?|stints?|outings?',
  'sessions?|turns?|stints?|ausfahrt(en)?|lauf',
  'sesj\\w+|przejazd\\w*|wyjazd\\w*|tur[aey]',
  'tandas?|sesion(es)?|salidas?|mangas?',
])

/** Whether a question names a session, however riders call it. */
export const isSession = (text: string) => session.test(text)
