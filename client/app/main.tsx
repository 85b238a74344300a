import { StrictMode } from 'react'
import { createRoot } from 'react-dom/client'
import { confirmSession } from '@/client/api/AuthProvider'
import { forgetAhead } from '@/client/api/ahead'
import { retryImport } from '@/client/api/retryImport'
import { stored } from '@/client/api/stored'
import '@/client/features/account/signIn/LoginPage' // its parts are everybody's: they belong to the first files
import { learn, learnAll, learnScreen } from '@/client/i18n/i18n'
import { detectLanguage } from '@/client/i18n/languages'
import { featureFlagInitializer, featureFlagService } from '@/client/state/featureFlags'
import { first, firstScreen, knownUser } from './early'
import { fetchAhead } from './fetchAhead'
import { preload } from './preload'
import { Root } from './Root'

featureFlagInitializer()
featureFlagService.start()

// the screens behind the sign-in arrive while somebody types his password
document.addEventListener(
  'input',
  () => {
    void preload('/dashboard')
    void learnAll().catch(() => {}) // `ProtectedBranch` asks again
  },
  { once: true },
)

/** What is opened in a paddock, where lines break: its code is there before anybody asks for it. */
const pitLane = ['/events/today', '/sessions', '/sessions/new', '/checklist', '/maintenance']

/** Draws the first screen at once and whole, as far as that can be had. */
async function start() {
  void knownUser.then((user) => user && confirmSession(user))
  const { path, screen, isInside } = first
  const language = detectLanguage()
  const texts = retryImport(() =>
    isInside ? learnScreen(language, screen, path, location.pathname) : learn(language),
  )
  await Promise.all([texts.catch(() => {}), firstScreen]) // the English ones stand in the code
  createRoot(document.getElementById('root')!).render(
    <StrictMode>
      <Root />
    </StrictMode>,
  )
  setTimeout(forgetAhead, 5_000) // what the first screen did not read would be old by the time another does
  if (stored('token')) setTimeout(() => void fetchAhead(...pitLane), 5_000)
}

void start()
