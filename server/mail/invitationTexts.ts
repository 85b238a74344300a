import { inLanguage, type Texts } from '../lib/language'

type Names = { sender: string; team: string; recipient: string }

const openings = {
  toMechanic: ({ sender }: Names): Texts => ({
    en: `${sender} invites you as a mechanic, to see and look after motorcycles in Dovezido. You need a mechanic's account for it.`,
    pl: `${sender} zaprasza Cię jako mechanika do opieki nad motocyklami w Dovezido. Potrzebujesz do tego konta mechanika.`,
    de: `${sender} lädt Sie als Mechaniker ein, sich in Dovezido um Motorräder zu kümmern. Sie brauchen dafür ein Konto als Mechaniker.`,
    es: `${sender} te invita como mecánico a ver y cuidar sus motos en Dovezido. Para ello necesitas una cuenta de mecánico.`,
  }),
  toRider: ({ sender }: Names): Texts => ({
    en: `${sender} would like to be your mechanic, and asks you to share your motorcycles in Dovezido. You need a rider's account for it.`,
    pl: `${sender} oferuje Ci pomoc mechanika i prosi o udostępnienie motocykli w Dovezido. Potrzebujesz do tego konta zawodnika.`,
    de: `${sender} möchte sich als Mechaniker um Ihre Motorräder kümmern und bittet Sie, sie in Dovezido zu teilen. Sie brauchen dafür ein Konto als Fahrer.`,
    es: `${sender} quiere ser tu mecánico y te pide que compartas tus motos en Dovezido. Para ello necesitas una cuenta de piloto.`,
  }),
  toTeam: ({ sender, team }: Names): Texts => ({
    en: `${sender} invites you to join the team "${team}" in Dovezido.`,
    pl: `${sender} zaprasza Cię do zespołu „${team}” w Dovezido.`,
    de: `${sender} lädt Sie in das Team „${team}“ in Dovezido ein.`,
    es: `${sender} te invita a unirte al equipo «${team}» en Dovezido.`,
  }),
}

export type InvitationKind = keyof typeof openings

const subject: Texts = {
  en: 'You have an invitation',
  pl: 'Masz zaproszenie',
  de: 'Sie haben eine Einladung',
  es: 'Tienes una invitación',
}

const howToAnswer = ({ recipient }: Names): Texts => ({
  en: `To answer, open this link and sign in, or register with the address ${recipient}:`,
  pl: `Aby odpowiedzieć, otwórz ten link i zaloguj się albo zarejestruj z adresem ${recipient}:`,
  de: `Um zu antworten, öffnen Sie diesen Link und melden Sie sich an, oder registrieren Sie sich mit der Adresse ${recipient}:`,
  es: `Para responder, abre este enlace e inicia sesión, o regístrate con la dirección ${recipient}:`,
})

const nothingToDo: Texts = {
  en: 'If you do not want to accept it, you need not do anything.',
  pl: 'Jeśli nie chcesz go przyjąć, nie musisz nic robić.',
  de: 'Wenn Sie sie nicht annehmen möchten, brauchen Sie nichts zu tun.',
  es: 'Si no quieres aceptarla, no tienes que hacer nada.',
}

export function invitationMail(kind: InvitationKind, names: Names, link: string, locale?: string) {
  const read = (texts: Texts) => inLanguage(locale, texts)
  const paragraphs = [
    read(openings[kind](names)),
    read(howToAnswer(names)),
    link,
    read(nothingToDo),
  ]
  return { subject: read(subject), text: paragraphs.join('\n\n') }
}
