/*
 * Renders the team provider with a given user and intercepted requests, and reads its context as
 * one line of text. That line joins status, team name, rights and error, so a single string checks
 * them together. answerWith has to be called before the step that sends requests, and it also
 * starts a new list of what was asked. The tests share one store, so a team loaded in one is still
 * there in the next.
 */
import { Provider } from 'react-redux'
import { expect, test } from 'vitest'
import { render } from 'vitest-browser-react'
import { AuthContext } from '@/client/api/useAuth'
import type { User } from '@/contract/auth'
import { intercept } from '@/test/intercept'
import { store } from './store'
import { TeamProvider } from './TeamProvider'
import { acceptInvitation, fetchTeam, rejectInvitation } from './teamSlice'
import { useTeam } from './useTeam'

function Team() {
  const { apiStatus, apiError, isLoading, team, hasTeam, canManageTeam } = useTeam()
  // With isManager true this gives "member, manager"; without a team both values are false and the
  // text is empty.
  const rights = [hasTeam && 'member', canManageTeam && 'manager'].filter(Boolean).join(', ')
  return `${isLoading ? 'reading' : apiStatus} ${team?.name} ${rights} ${apiError}`
}

const mira = { id: 'mira', name: 'Mira' } as User // no other field of the user is read here
const session = { isLoading: false, isInitialized: true, error: null }

const open = (user: User | null) =>
  render(
    <Provider store={store}>
      <AuthContext value={{ ...session, user, isAuthenticated: !!user }}>
        <TeamProvider>
          <Team />
        </TeamProvider>
      </AuthContext>
    </Provider>,
  )

let asked: string[] = []

/** Answers every request with the same reply; `undefined` stands for no connection. */
function answerWith(data?: object, status = 200) {
  asked = []
  intercept(({ method, path }) => {
    asked.push(`${method} ${path}`)
    // fetch rejects with a TypeError when there is no connection; the test of a second read
    // expects to see it as "Network Error".
    if (!data) throw new TypeError('Failed to fetch')
    return Response.json(data, { status })
  })
}
const pals = { id: 'pals', name: 'Paddock Pals', createdAt: '2026-01-01T00:00:00Z' }

test.each([
  ['a team', { team: { ...pals, isManager: false } }, 'success Paddock Pals member null'],
  ['his own team', { team: { ...pals, isManager: true } }, 'success Paddock Pals member, manager'],
  ['no team', { success: true, team: null }, 'not-found undefined'],
])('somebody with %s', async (_, reply, text) => {
  answerWith(reply)
  const page = await open(mira)
  await expect.element(page.getByText(text)).toBeVisible()
  // None of the three replies contains invitations, and the list must then be empty, not
  // undefined.
  expect(store.getState().team.userInvitations).toEqual([])
})

test('nobody signed in: nothing is read', async () => {
  answerWith({})
  const page = await open(null)
  await expect.element(page.getByText('idle')).toBeVisible()
  // The status alone would not prove it; the empty list shows that no request was sent.
  expect(asked).toEqual([])
})

test('a team that cannot be read again stays, beside the error', async () => {
  answerWith({ team: pals })
  const page = await open(mira)
  await expect.element(page.getByText('success')).toBeVisible()
  answerWith()
  // Dispatched directly, because the provider itself reads only when its user changes.
  await store.dispatch(fetchTeam())
  await expect.element(page.getByText('error Paddock Pals member Network Error')).toBeVisible()
})

test('an accepted invitation brings a team, a rejected one only leaves the list', async () => {
  answerWith({ success: true })
  await store.dispatch(acceptInvitation('1')).unwrap()
  // Polled, since the reads may be sent after the accept has settled.
  await expect
    .poll(() => asked)
    .toEqual(['POST /teams/invitations/1/accept', 'GET /teams/invitations', 'GET /teams/my-team'])
  answerWith({ success: true })
  await store.dispatch(rejectInvitation('2')).unwrap()
  await expect
    .poll(() => asked)
    .toEqual(['POST /teams/invitations/2/reject', 'GET /teams/invitations'])
  answerWith({ success: false, message: 'This invitation is no longer open' }, 404)
  const late = store.dispatch(acceptInvitation('3'))
  await expect(late.unwrap()).rejects.toBe('This invitation is no longer open')
  // After a refusal only the refused request itself may have been sent.
  expect(asked).toEqual(['POST /teams/invitations/3/accept'])
})
