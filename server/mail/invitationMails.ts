import { sharedTexts } from '../lib/sharedTexts'
import { limits } from '../lib/limits'
import { type InvitationKind, invitationMail } from './invitationTexts'
import type { Outbox } from './outbox'

type Invitation = {
  sender: { name: string; email: string }
  recipient: { email: string }
  kind: InvitationKind
  /** What an account that is made for it is for. */
  role: 'RIDER' | 'MECHANIC'
  team?: string
}

const day = 24 * 60 * 60_000

/** Names are typed by anybody: as links they would carry advertisements under our address. */
const withoutLinks = (name: string) => name.replace(/[\p{C}:/@]+/gu, ' ').replace(/\.(?=\S)/g, '. ')

export type InvitationMails = ReturnType<typeof invitationMails>

/**
 * Tells of invitations, in the same way whether or not an address has an account. Throws once too many
 * went to it, or came from one sender: an invitation that nobody was told of should not stand.
 */
export function invitationMails(mails: Outbox, publicUrl: string, clock: () => Date) {
  const limit = limits(clock, { period: day, refusal: sharedTexts.invitedTooOften })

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
    // behind the #, so that the address stands in no log
    const link = `${publicUrl}/login#${new URLSearchParams({ email, role }).toString()}`
    mails.send({ recipient: email, ...invitationMail(kind, names, link, locale) })
  }
}
