import { useLocation } from 'react-router'
import { registrationRoles } from '@/contract/auth'

/**
 * Reads the email address and role of an invitation from the address. `hash` passes them on to the
 * next form.
 */
export function useInvited() {
  const { hash } = useLocation()
  const said = new URLSearchParams(hash.slice(1))
  return {
    hash,
    email: said.get('email') ?? '',
    role: registrationRoles.find((role) => role === said.get('role')),
  }
}
