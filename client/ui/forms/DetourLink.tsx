import { Link } from '@mui/material'
import type { ReactNode } from 'react'
import { useFormContext } from 'react-hook-form'
import { Link as RouterLink, useLocation } from 'react-router'
import { finger } from '../look/screenClass'
import { keepForm } from './leftForm'
import { letPass } from './unsaved'

type Props = {
  to: string
  /** The field that has nothing to choose from. */
  lacks: string
  children: ReactNode
}

/** Leads out of a form to where a missing record is made. Whoever comes back goes on where he was. */
export function DetourLink({ to, lacks, children }: Props) {
  const { pathname: returnTo } = useLocation()
  const form = useFormContext() as ReturnType<typeof useFormContext> | null // none outside a form
  function leave() {
    if (!form) return
    keepForm({ fields: form.getValues(), lacked: lacks })
    letPass(() => {}) // the link follows at once
  }
  return (
    <Link component={RouterLink} to={to} state={{ returnTo }} onClick={leave} sx={target}>
      {children}
    </Link>
  )
}

const target = { [finger]: { display: 'inline-flex', alignItems: 'center', minHeight: 48 } }
