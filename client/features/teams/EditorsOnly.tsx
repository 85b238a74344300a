/*
 * Renders its children if useMayEditRaces allows it, and otherwise an explanation, which is tied
 * to the loading of the team members. This decides only what is displayed.
 */
import { Alert } from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { useTeamMembers } from './teamQueries'
import { Loaded } from '@/client/ui/loading/Loaded'
import { useMayEditRaces } from './useMayEditRaces'

/** Shows a notice instead of a wizard to users who may not save it. */
export function EditorsOnly({ children }: { children: ReactNode }) {
  const { t } = useTranslation('enduranceRaces')
  const members = useTeamMembers()
  // Stays behind the other hooks: one placed after this early return would be skipped on some
  // renders, which React forbids.
  if (useMayEditRaces()) return children
  return (
    <Loaded reads={members}>
      {() => (
        <Alert severity="info">
          {t(
            'errors.lookOnly',
            "You can look at your team's races, but not change them. Ask your team manager for the right to edit race strategies.",
          )}
        </Alert>
      )}
    </Loaded>
  )
}
