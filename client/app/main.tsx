import { StrictMode } from 'react'
import { createRoot } from 'react-dom/client'
import { featureFlagInitializer, featureFlagService } from '@/client/state/featureFlags'
import { preload } from './preload'
import { Root } from './Root'

// the forms' checker would try to build code from text, which our content policy forbids and reports
Object.assign(globalThis, { __zod_globalConfig: { jitless: true } })

featureFlagInitializer()
featureFlagService.start()

// the screens behind the sign-in arrive while somebody types his password
document.addEventListener('input', () => void preload('/dashboard'), { once: true })

createRoot(document.getElementById('root')!).render(
  <StrictMode>
    <Root />
  </StrictMode>,
)
