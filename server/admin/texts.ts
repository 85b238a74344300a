/*
 * Holds the messages that say why a change to an account, a role or a team can't go through, each
 * in English, Polish, German and Spanish. They are constants without placeholders, so nothing has
 * to be filled in.
 */
import type { TextList } from '../lib/language'

/**
 * `satisfies` checks the entries against `TextList` but keeps their exact keys in the type, so a
 * misspelt key fails to compile.
 */
export const texts = {
  emailOfAnother: {
    en: 'Another account has this email address',
    pl: 'Ten adres e-mail ma już inne konto',
    de: 'Ein anderes Konto hat diese E-Mail-Adresse',
    es: 'Otra cuenta ya tiene este correo electrónico',
  },
  lastAdminStaysOne: {
    en: 'The last administrator must stay one',
    pl: 'Ostatni administrator musi nim pozostać',
    de: 'Der letzte Administrator muss es bleiben',
    es: 'El último administrador debe seguir siéndolo',
  },
  teamGone: {
    en: 'This team no longer exists',
    pl: 'Ten zespół już nie istnieje',
    de: 'Dieses Team gibt es nicht mehr',
    es: 'Este equipo ya no existe',
  },
  ownRoleStays: {
    en: 'You cannot change your own role',
    pl: 'Nie możesz zmienić własnej roli',
    de: 'Sie können Ihre eigene Rolle nicht ändern',
    es: 'No puedes cambiar tu propio rol',
  },
  ownAccountStays: {
    en: 'You cannot delete your own account here',
    pl: 'Nie możesz tu usunąć własnego konta',
    de: 'Ihr eigenes Konto können Sie hier nicht löschen',
    es: 'Aquí no puedes eliminar tu propia cuenta',
  },
} satisfies TextList
