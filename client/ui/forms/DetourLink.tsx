import { Link } from '@mui/material'
import { type QueryClient, useQueryClient } from '@tanstack/react-query'
import type { ReactNode } from 'react'
import { type FieldValues, useFormContext } from 'react-hook-form'
import { Link as RouterLink, useLocation } from 'react-router'
import { finger } from '../look/screenClass'

/** What was typed into a form when it was left for a record that one of its fields lacked. */
type Left = { fields: FieldValues; lacked: string }

const hour = 3_600_000
const keyHere = () => ['leftForm', window.location.pathname]
const shapeOf = (fields: object) => Object.keys(fields).toSorted().join()

/** The form of this address as it was left, if it is the one with these fields. */
export function leftHere(cache: QueryClient, fields: object) {
  const left = cache.getQueryData<Left>(keyHere())
  return left && shapeOf(left.fields) === shapeOf(fields) ? left : undefined
}

export const forgetLeft = (cache: QueryClient) => cache.removeQueries({ queryKey: keyHere() })

type Props = {
  to: string
  /** The field that has nothing to choose from. */
  lacks: string
  children: ReactNode
}

/** Leads out of a form to where a missing record is made. Whoever comes back goes on where he was. */
export function DetourLink({ to, lacks, children }: Props) {
  const { pathname: returnTo } = useLocation()
  const cache = useQueryClient()
  const form = useFormContext() as ReturnType<typeof useFormContext> | null // none outside a form
  function leave() {
    if (!form) return
    cache.setQueryDefaults(['leftForm'], { gcTime: hour }) // a first setup takes its time
    cache.setQueryData<Left>(keyHere(), { fields: form.getValues(), lacked: lacks })
  }
  return (
    <Link component={RouterLink} to={to} state={{ returnTo }} onClick={leave} sx={target}>
      {children}
    </Link>
  )
}

const target = { [finger]: { display: 'inline-flex', alignItems: 'center', minHeight: 48 } }
