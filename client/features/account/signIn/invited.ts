import { useLocation } from 'react-router'
import { registrationRoles } from '@/contract/auth'

/**
 * Whom a mailed invitation is for: it waits for this address, and for an account of this kind. `hash`
 * takes it along to the next form.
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
