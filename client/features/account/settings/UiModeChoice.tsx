/*
 * Shows two buttons for the form style and writes the choice to the Redux store. The selected
 * button is read back from `uiPreferences` in the same store, so the dispatch alone moves the
 * highlight, and no request is made from here.
 */
import { Box, ToggleButton, ToggleButtonGroup, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useAppDispatch, useAppSelector } from '@/client/state/store'
import { setUIMode, type UiMode } from '@/client/state/uiPreferencesSlice'
import { useNotice } from './useNotice'

/** Switches between wizards and full forms. Stored on this device only. */
export function UiModeChoice() {
  const { t } = useTranslation('settings')
  const dispatch = useAppDispatch()
  const notify = useNotice()
  const uiMode = useAppSelector((state) => state.uiPreferences.uiMode)

  // An exclusive `ToggleButtonGroup` reports null for a deselection. Ignoring it keeps one of the
  // two modes chosen, and neither the store nor the notice is touched.
  function change(chosen: UiMode | null) {
    if (!chosen) return // the selected button was clicked again
    dispatch(setUIMode(chosen))
    // No result is awaited, because a plain Redux dispatch has updated the state by the time it
    // returns.
    notify('success', t('uiModeChanged', 'UI Mode changed successfully!'))
  }

  return (
    <Box component="fieldset" sx={{ border: 0, m: 0, p: 0 }}>
      <Typography component="legend" variant="subtitle2" sx={{ p: 0 }}>
        {t('uiModeLabel', 'Form Style')}
      </Typography>
      <Typography color="text.secondary" sx={{ mb: 1.5 }}>
        {t(
          'uiModeDescription',
          'Choose between step-by-step wizard forms (Simple) or traditional all-at-once forms (Standard)',
        )}
      </Typography>
      <ToggleButtonGroup
        exclusive
        fullWidth
        value={uiMode}
        onChange={(_, chosen: UiMode | null) => change(chosen)}
        aria-label={t('uiModeAriaLabel', 'UI Mode selection')}
      >
        <ToggleButton value="simple" sx={twoLines}>
          <strong>{t('uiModeSimple', 'Simple')}</strong>
          {t('uiModeSimpleDesc', 'Step-by-step wizard')}
        </ToggleButton>
        <ToggleButton value="standard" sx={twoLines}>
          <strong>{t('uiModeStandard', 'Standard')}</strong>
          {t('uiModeStandardDesc', 'All fields at once')}
        </ToggleButton>
      </ToggleButtonGroup>
    </Box>
  )
}

/**
 * The doubled `&&` raises the specificity, so that `height: auto` wins over a height set through a
 * single class and the button can grow to hold both lines.
 */
const twoLines = { flexDirection: 'column', py: 1.5, fontWeight: 400, '&&': { height: 'auto' } }
