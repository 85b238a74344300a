import { Link } from '@mui/material'
import type { ReactNode } from 'react'
import { useFormContext } from 'react-hook-form'
import { Link as RouterLink, useLocation } from 'react-router'
import { touchScreen } from '../theme/breakpoints'
import { storeForm } from './storedForm'
import { leaveWithoutAsking } from './unsavedChanges'

type Props = {
  to: string
  /** Name of the select field whose option is missing. */
  field: string
  children: ReactNode
}

/**
 * A link from a form to the screen where a missing record can be created. The form's input is stored, and
 * restored when the user returns.
 */
export function DetourLink({ to, field, children }: Props) {
  const { pathname: returnTo } = useLocation()
  const form = useFormContext() as ReturnType<typeof useFormContext> | null // null outside of forms
  function store() {
    if (!form) return
    storeForm({ fields: form.getValues(), detourField: field })
    leaveWithoutAsking(() => {}) // the navigation after this click must not ask about unsaved changes
  }
  return (
    <Link component={RouterLink} to={to} state={{ returnTo }} onClick={store} sx={touchTarget}>
      {children}
    </Link>
  )
}

const touchTarget = {
  [touchScreen]: { display: 'inline-flex', alignItems: 'center', minHeight: 48 },
}
