import { sharedTexts } from '../lib/sharedTexts'
import { rateLimit } from '../lib/rateLimit'
import { type InvitationKind, invitationMail } from './invitationTexts'
import type { Outbox } from './outbox'

type Invitation = {
  sender: { name: string; email: string }
  recipient: { email: string }
  kind: InvitationKind
  /** The role that the registration form proposes. */
  role: 'RIDER' | 'MECHANIC'
  team?: string
}

const day = 24 * 60 * 60_000

/** Names are user input: mail programs would turn "example.com" into a link, which invites spam. */
const withoutLinks = (name: string) => name.replace(/[\p{C}:/@]+/gu, ' ').replace(/\.(?=\S)/g, '. ')

export type InvitationMails = ReturnType<typeof invitationMails>

/**
 * Sends invitation mails. They are the same whether or not the address has an account. Throws if there
 * are too many by one sender or to one address; the caller's transaction then drops the invitation.
 */
export function invitationMails(mails: Outbox, publicUrl: string, clock: () => Date) {
  const limit = rateLimit(clock, { period: day, refusal: sharedTexts.invitedTooOften })

  return ({ sender, recipient: { email }, kind, role, team = '' }: Invitation, locale?: string) => {
    const recipient = email.toLowerCase()
    limit(sender.email, 'from', 50)
    limit(`${sender.email} ${recipient}`, 'between', 5)
    limit(recipient, 'to', 10)
    const names = {
      sender: `${withoutLinks(sender.name)} (${sender.email})`,
      team: withoutLinks(team),
      recipient: email,
    }
    // after the #, so that servers do not log the email address
    const link = `${publicUrl}/login#${new URLSearchParams({ email, role }).toString()}`
    mails.send({ recipient: email, ...invitationMail(kind, names, link, locale) })
  }
}
