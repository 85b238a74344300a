/*
 * Lists the flags of this page load with a switch for each, and shows at once how a gated part of
 * the screen reacts. The flag service does the switching and storing; the component keeps a copy
 * of the flags and of the test mode in its state, because changes to `window.__FEATURE_FLAGS`
 * alone would not make React render again. Each handler therefore calls the service or `testMode`
 * first and then updates the copy.
 */
import {
  Button,
  Chip,
  Container,
  FormControlLabel,
  Paper,
  Stack,
  Switch,
  Typography,
} from '@mui/material'
import { useEffect, useState } from 'react'
import { loadPage } from '@/client/api/pageLoad'
import { featureFlagService, testMode, useFeatureFlag } from '@/client/state/featureFlags'
import { FeatureGate } from '@/client/ui/screen/FeatureGate'

/** A page for testers that switches feature flags, on this device only. */
export default function FeatureFlagTest() {
  // A copy, so that the state does not change unnoticed when the global object is modified.
  const [flags, setFlags] = useState(() => ({ ...window.__FEATURE_FLAGS }))
  const [isTestMode, setTestMode] = useTestMode()

  function toggle(name: string) {
    // When the service reports no change, the switch and the test mode stay as they are.
    if (!featureFlagService.toggle(name)) return
    // Read back from the global object instead of inverted here, so the switch shows what the
    // service has really set; a missing flag counts as off.
    setFlags({ ...flags, [name]: window.__FEATURE_FLAGS?.[name] === true })
    // Set by hand, since browsers send `storage` events only to other tabs, not to the one that
    // made the change.
    setTestMode(true)
  }

  function switchMode() {
    testMode.set(!isTestMode)
    setTestMode(!isTestMode)
    setTimeout(() => window.__refreshFeatureFlags?.(), 100)
  }

  function reset() {
    const question = 'Reset all feature flags to defaults? This will clear all custom settings.'
    // Cancelling the question leaves all flags untouched.
    if (window.confirm(question)) featureFlagService.reset()
  }

  return (
    <Container component="main" maxWidth="sm" sx={{ py: 4 }}>
      <Stack direction="row" spacing={2} sx={{ alignItems: 'center' }}>
        <Typography variant="h1">Feature Flag Test Panel</Typography>
        {isTestMode && <Chip color="warning" label="Test Panel Mode Active" />}
      </Stack>
      <Typography sx={{ my: 2 }}>
        This panel allows you to toggle feature flags and see the results immediately. Your
        selections will override any development defaults.
      </Typography>
      <Typography variant="h6" component="h2">
        Flag States:
      </Typography>
      {Object.entries(flags).map(([name, isOn]) => (
        <FormControlLabel
          key={name}
          sx={{ display: 'flex' }}
          control={<Switch checked={isOn} onChange={() => toggle(name)} />}
          label={name}
        />
      ))}
      <TeamManagementCheck />
      <Stack direction="row" useFlexGap sx={{ flexWrap: 'wrap', gap: 1, my: 2 }}>
        <Button variant="contained" onClick={() => loadPage(location.pathname)}>
          Reload Page
        </Button>
        <Button variant="outlined" onClick={() => window.__refreshFeatureFlags?.()}>
          Refresh Flags
        </Button>
        <Button variant="outlined" onClick={switchMode}>
          {isTestMode ? 'Disable Test Mode' : 'Enable Test Mode'}
        </Button>
        <Button variant="outlined" color="error" onClick={reset}>
          Reset All Flags
        </Button>
      </Stack>
      <Typography variant="body2">
        Test Panel Mode: When enabled, your feature flag settings in this panel will take priority
        over any development defaults. This allows for testing specific feature configurations.
      </Typography>
    </Container>
  )
}

/**
 * Shows the same flag in two ways, through `FeatureGate` and through the hook, so a tester can see
 * that both agree after a switch.
 */
function TeamManagementCheck() {
  const isOn = useFeatureFlag('TEAM_MANAGEMENT')
  return (
    <Paper variant="outlined" sx={{ p: 2, my: 2 }}>
      <Typography variant="h6" component="h2">
        Team Management Feature Test:
      </Typography>
      <FeatureGate feature="TEAM_MANAGEMENT" fallback={<p>Team Management is DISABLED</p>}>
        <p>Team Management is ENABLED</p>
      </FeatureGate>
      <p>Current status from useFeatureFlag hook: {isOn ? 'Enabled' : 'Disabled'}</p>
    </Paper>
  )
}

/** The test mode, updated when another tab switches it. */
function useTestMode() {
  const state = useState(testMode.isOn)
  const [, setTestMode] = state
  useEffect(() => {
    // The event reports changes of other keys too, hence the comparison. Stored values are
    // strings, so only the text `true` turns the mode on; a removed key arrives as null and turns
    // it off.
    const onStorage = ({ key, newValue }: StorageEvent) =>
      key === testMode.key && setTestMode(newValue === 'true')
    window.addEventListener('storage', onStorage)
    return () => window.removeEventListener('storage', onStorage)
  }, [setTestMode])
  return state
}
