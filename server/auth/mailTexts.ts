/*
 * Builds subject and plain text of the two account mails, with a one-time link, in English,
 * Polish, German and Spanish. `mailedLinks` creates the link, passes it in with the requested
 * locale, and spreads the result into the mail it sends. Nothing here touches the database or
 * sends anything.
 */
import { inLanguage } from '../lib/language'

/**
 * The field names matter: the result is spread next to `recipient` in the call that sends the
 * mail.
 */
type MailText = { subject: string; text: string }

/**
 * Puts an empty line between paragraphs, so the link always stands on a line of its own, with no
 * punctuation that a mail program might take for a part of it.
 */
const page = (...paragraphs: string[]) => paragraphs.join('\n\n')

/** Contains no name: anybody can register any address and would send his own text to it. */
export const verificationMail = (link: string, locale?: string) =>
  inLanguage<MailText>(locale, {
    en: {
      subject: 'Confirm your email address',
      text: page(
        'Welcome to Dovezido!',
        'Please open this link within a week to confirm your email address:',
        link,
        'If you have not registered, you need not do anything.',
      ),
    },
    pl: {
      subject: 'Potwierdź swój adres e-mail',
      text: page(
        'Witaj w Dovezido!',
        'Otwórz ten link w ciągu tygodnia, aby potwierdzić swój adres e-mail:',
        link,
        'Jeśli to nie Ty zakładasz konto, nie musisz nic robić.',
      ),
    },
    de: {
      subject: 'Bestätigen Sie Ihre E-Mail-Adresse',
      text: page(
        'Willkommen bei Dovezido!',
        'Bitte öffnen Sie innerhalb einer Woche diesen Link, um Ihre E-Mail-Adresse zu bestätigen:',
        link,
        'Wenn Sie sich nicht registriert haben, brauchen Sie nichts zu tun.',
      ),
    },
    es: {
      subject: 'Confirma tu correo electrónico',
      text: page(
        '¡Bienvenido a Dovezido!',
        'Abre este enlace en el plazo de una semana para confirmar tu correo electrónico:',
        link,
        'Si no te has registrado, no tienes que hacer nada.',
      ),
    },
  })

/**
 * The hour named in each language repeats `lifeOf.RESET` in `mailedLinks`, just as the week in the
 * verification mail repeats `lifeOf.VERIFY`. Nothing ties them together in code: whoever changes a
 * lifetime must change all four texts too.
 */
export const resetMail = (link: string, locale?: string) =>
  inLanguage<MailText>(locale, {
    en: {
      subject: 'Set a new password',
      text: page(
        'Hello,',
        'open this link within an hour to set a new password for Dovezido:',
        link,
        'If you have not asked for it, you need not do anything: your password stays as it is.',
      ),
    },
    pl: {
      subject: 'Ustaw nowe hasło',
      text: page(
        'Cześć,',
        'otwórz ten link w ciągu godziny, aby ustawić nowe hasło do Dovezido:',
        link,
        'Jeśli o to nie prosisz, nie musisz nic robić: Twoje hasło się nie zmieni.',
      ),
    },
    de: {
      subject: 'Legen Sie ein neues Passwort fest',
      text: page(
        'Guten Tag,',
        'öffnen Sie innerhalb einer Stunde diesen Link, um ein neues Passwort für Dovezido festzulegen:',
        link,
        'Wenn Sie das nicht angefordert haben, brauchen Sie nichts zu tun: Ihr Passwort bleibt, wie es ist.',
      ),
    },
    es: {
      subject: 'Elige una nueva contraseña',
      text: page(
        'Hola:',
        'abre este enlace en el plazo de una hora para elegir una nueva contraseña de Dovezido:',
        link,
        'Si no la has pedido, no tienes que hacer nada: tu contraseña sigue igual.',
      ),
    },
  })
