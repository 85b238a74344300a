/*
 * Runs the provider of the rider choice against the shared store and query client, with accounts
 * created for the test. Riders shows the choice beside a motorcycles query whose answer names the
 * id in session storage, so the text reveals whether the query ran again after a switch. startWork
 * has to come before open, because it signs in the mechanic and gives him a rider. The tests
 * follow the choice through selection, a new mount, clearing, logout and a different user.
 */
import { QueryClientProvider, useQuery } from '@tanstack/react-query'
import { Provider } from 'react-redux'
import { expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-react'
import { logout } from '@/client/api/authSlice'
import { fetchUserProfile, openSession } from '@/client/api/session'
import { tireQueryKeys } from '@/client/features/tires/tireKeys'
import { useOfficialTires } from '@/client/features/tires/tireService'
import { type Account, newAccount } from '@/test/newAccount'
import { signUp } from '@/test/signUp'
import { MechanicContextProvider } from './MechanicContextProvider'
import { queryClient } from './queryClient'
import { acceptInvitation, sendInvitation } from './sharingActions'
import { store } from './store'
import { useMechanicContext } from './useMechanicContext'

const chosen = () => sessionStorage.getItem('selectedRiderId')
/**
 * Reads session storage at the time of the call, so an answer cached before a switch would still
 * carry the old choice.
 */
const readMotorcycles = vi.fn(() => Promise.resolve(`motorcycles of ${chosen() ?? 'the mechanic'}`))
const readCatalogue = () => queryClient.getQueryData(tireQueryKeys.official())

function Riders() {
  const { accessibleRiders, selectRider, clearRider, selectedRiderName } = useMechanicContext()
  const motorcycles = useQuery({ queryKey: ['motorcycles'], queryFn: readMotorcycles })
  useOfficialTires()
  return (
    <>
      {accessibleRiders.map(({ id, name }) => (
        <button key={id} onClick={() => selectRider(id)}>
          {name}
        </button>
      ))}
      <button onClick={clearRider}>Nobody</button>
      <p>{`${selectedRiderName ?? 'Nobody'}: ${motorcycles.data}`}</p>
    </>
  )
}

const open = () =>
  render(
    <Provider store={store}>
      <QueryClientProvider client={queryClient}>
        <MechanicContextProvider>
          <Riders />
        </MechanicContextProvider>
      </QueryClientProvider>
    </Provider>,
  )

async function switchTo({ token, user }: Account) {
  openSession(token, user)
  await fetchUserProfile() // as on every page load: it also fetches the CSRF token
}

/** Signs in a mechanic with one rider. */
async function startWork() {
  const rider = await newAccount({ name: 'Mira Lang' })
  const mechanic = await newAccount({ role: 'MECHANIC' })
  // The invitation is sent in the rider's session and accepted in the mechanic's, hence a switch
  // before each.
  await switchTo(rider)
  const draft = { recipientEmail: mechanic.user.email, type: 'RIDER_TO_MECHANIC' } as const
  const invitation = await store.dispatch(sendInvitation(draft)).unwrap()
  await switchTo(mechanic)
  await store.dispatch(acceptInvitation({ invitationId: invitation.id })).unwrap()
  return rider.user
}

test('what was read for one rider is read anew for the next, and the rest stays', async () => {
  const { id } = await startWork()
  // No component observes this key, so the query is inactive and a switch removes it, whereas the
  // mounted motorcycles query is reset and fetched again.
  queryClient.setQueryData(['setups'], 'sheets read earlier')
  const page = await open()
  await expect.element(page.getByText('Nobody: motorcycles of the mechanic')).toBeVisible()

  await expect.poll(readCatalogue).toBeDefined()
  const catalogue = readCatalogue()

  await page.getByRole('button', { name: 'Mira Lang' }).click()
  await expect.element(page.getByText(`Mira Lang: motorcycles of ${id}`)).toBeVisible()
  expect(queryClient.getQueryData(['setups'])).toBeUndefined()
  // toBe asks for the same object, not just an equal one, so a catalogue that was dropped and read
  // anew would fail here.
  expect(readCatalogue()).toBe(catalogue)

  // The choice outlives the component, because a new mount takes its initial state from session
  // storage.
  await page.unmount()
  const again = await open()
  await expect.element(again.getByText(`Mira Lang: motorcycles of ${id}`)).toBeVisible()
  await again.getByRole('button', { name: 'Nobody' }).click()
  await expect.element(again.getByText('Nobody: motorcycles of the mechanic')).toBeVisible()
  expect(chosen()).toBeNull()
})

test('the choice ends with the session, and nobody but a mechanic has one', async () => {
  const { id } = await startWork()
  sessionStorage.setItem('selectedRiderId', id)
  const page = await open()
  await expect.element(page.getByText(/^Mira Lang:/)).toBeVisible()
  store.dispatch(logout())
  await expect.element(page.getByText(/^Nobody:/)).toBeVisible()
  expect(chosen()).toBeNull()

  await page.unmount()
  await signUp()
  // The id is put back by hand: mounting the provider for a user who is not a mechanic has to
  // remove it.
  sessionStorage.setItem('selectedRiderId', id)
  await open()
  expect(chosen()).toBeNull()
})
