/*
 * How the page starts:
 *
 * 1. `early.ts` runs while the libraries are still arriving. It works out which screen comes first, fetches
 *    its code and texts (`screenCode.ts`) and asks the server for what it will read (`firstReads.ts`).
 * 2. This file draws that screen as soon as it is ready (`ready.ts`), not before: nothing flashes.
 * 3. When it stands, what somebody opens next in a pit lane is fetched as well (`fetchAhead.ts`).
 *
 * From then on `useShownLocation` and `useReady` ask `ready.ts` at every change of address.
 */
import { StrictMode } from 'react'
import { createRoot } from 'react-dom/client'
import { confirmSession } from '@/client/api/AuthProvider'
import { forgetPrefetched } from '@/client/api/prefetch'
import { stored } from '@/client/api/stored'
import { Root } from '@/client/app/Root'
import '@/client/features/account/signIn/LoginPage' // its parts are everybody's: they belong to the first files
import { featureFlagInitializer, featureFlagService } from '@/client/state/featureFlags'
import { firstPaths, knownUser } from './early'
import { fetchAhead } from './fetchAhead'
import { getReady } from './ready'

featureFlagInitializer()
featureFlagService.start()

// the screens behind the sign-in arrive while somebody types his password
document.addEventListener('input', () => void getReady('/dashboard'), { once: true })

/** What is opened in a paddock, where lines break: its code is there before anybody asks for it. */
const pitLane = ['/events/today', '/sessions', '/sessions/new', '/checklist', '/maintenance']

async function start() {
  void knownUser.then((user) => user && confirmSession(user))
  await Promise.all(firstPaths.map(getReady))
  createRoot(document.getElementById('root')!).render(
    <StrictMode>
      <Root />
    </StrictMode>,
  )
  setTimeout(forgetPrefetched, 5_000) // what the first screen did not read would be old by the time another does
  if (stored('token')) setTimeout(() => void fetchAhead(...pitLane), 5_000)
}

void start()
