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
import '@/client/features/account/signIn/LoginPage' // imported statically, to be part of the first chunks: other screens use its components, too
import { featureFlagInitializer, featureFlagService } from '@/client/state/featureFlags'
import { firstPaths, knownUser } from './early'
import { fetchAhead } from './fetchAhead'
import { getReady } from './ready'

featureFlagInitializer()
featureFlagService.start()

// load the screens behind the sign-in while the password is being typed
document.addEventListener('input', () => void getReady('/dashboard'), { once: true })

/** Screens that are opened in the paddock, where the connection drops: their code is prefetched. */
const pitLane = ['/events/today', '/sessions', '/sessions/new', '/checklist', '/maintenance']

async function start() {
  void knownUser.then((user) => user && confirmSession(user))
  await Promise.all(firstPaths.map(getReady))
  createRoot(document.getElementById('root')!).render(
    <StrictMode>
      <Root />
    </StrictMode>,
  )
  // prefetched replies that the first screen did not use are soon outdated
  setTimeout(forgetPrefetched, 5_000)
  if (stored('token')) setTimeout(() => void fetchAhead(...pitLane), 5_000)
}

void start()
