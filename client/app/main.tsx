import { StrictMode } from 'react'
import { createRoot } from 'react-dom/client'
import { confirmSession } from '@/client/api/AuthProvider'
import { stored } from '@/client/api/stored'
import '@/client/features/account/signIn/LoginPage' // its parts are everybody's: they belong to the first files
import { learn } from '@/client/i18n/i18n'
import { detectLanguage } from '@/client/i18n/languages'
import { featureFlagInitializer, featureFlagService } from '@/client/state/featureFlags'
import { languages } from '@/contract/languages'
import { firstScreen, isSessionKnown } from './early'
import { persist } from './onDemand'
import { preload } from './preload'
import { Root } from './Root'

featureFlagInitializer()
featureFlagService.start()

// the screens behind the sign-in arrive while somebody types his password
document.addEventListener('input', () => void preload('/dashboard'), { once: true })

/** What is opened in a paddock, where lines break: its code is there before anybody asks for it. */
const pitLane = ['/events/today', '/sessions', '/sessions/new', '/checklist', '/maintenance']

/** Draws the first screen at once and whole, as far as that can be had. */
async function start() {
  void isSessionKnown.then((isKnown) => isKnown && confirmSession())
  const texts = persist(() => learn(detectLanguage())).catch(() => {}) // the English ones stand in the code
  await Promise.all([texts, firstScreen])
  createRoot(document.getElementById('root')!).render(
    <StrictMode>
      <Root />
    </StrictMode>,
  )
  setTimeout(() => {
    if (stored('token')) pitLane.forEach((path) => void preload(path))
    void Promise.all(languages.map(learn)).catch(() => {}) // a change of language shows at once
  }, 5_000)
}

void start()
