import { StrictMode } from 'react'
import { createRoot } from 'react-dom/client'
import { featureFlagInitializer, featureFlagService } from '@/client/state/featureFlags'
import { Root } from './Root'

featureFlagInitializer()
featureFlagService.start()

createRoot(document.getElementById('root')!).render(
  <StrictMode>
    <Root />
  </StrictMode>,
)
