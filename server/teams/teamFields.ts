/*
 * Zod schemas for the bodies that create or change teams, set the rights of members and send
 * invitations. Permission records are read loosely, so an unknown name does not fail the request
 * but is dropped before a handler gets the body.
 */
import { z } from 'zod'
import { longestDescription } from '@/contract/lengths'
import { countOn, givenRoles, invitedRoles, teamFlags } from '@/contract/teams'
import { emailAddress } from '../auth/authFields'
import { message } from '../lib/checked'
import { sharedTexts } from '../lib/sharedTexts'
import { texts } from './texts'

/**
 * Trimming comes before the length checks, so a name of three spaces counts as empty and is
 * refused.
 */
export const teamDraft = z.object({
  name: z
    .string()
    .trim()
    .min(1, message(texts.teamNameRequired))
    .max(100, message(texts.teamNameTooLong)),
  description: z
    .string()
    .trim()
    .max(longestDescription, message(sharedTexts.descriptionOver2000))
    .nullish(),
})

const flag = z.enum(teamFlags)

/** Drops unknown names. */
const withoutOthers = <Granted extends object>(granted: Granted) =>
  Object.fromEntries(
    Object.entries(granted).filter(([name]) => flag.safeParse(name).success),
  ) as Granted // with all that it names

const flags = z
  .looseRecord(flag, z.boolean())
  .refine((granted) => countOn(granted) > 0, message(texts.noneGranted))
  .transform(withoutOthers)

/**
 * A flag may be missing here, which lets a request change one permission without naming the
 * others.
 */
export const memberRights = z.object({
  permissions: z.looseRecord(flag, z.boolean().optional()).transform(withoutOthers),
  role: z.enum(givenRoles, message(texts.roleRequired)),
})

export const invitationDraft = z.object({
  email: emailAddress,
  role: z.enum(invitedRoles, message(texts.roleRequired)),
  permissions: flags.optional(),
})
