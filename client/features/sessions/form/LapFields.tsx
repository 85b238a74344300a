/*
 * Shows the number of laps and the best lap, either as fields to type in or as locked figures
 * taken from the single laps. The whole form is watched, so a change in the lap list updates both
 * figures at once. The switch for out-lap and in-lap sits under the number and is locked along
 * with it.
 */
import { Box, FormControlLabel, FormHelperText, Switch } from '@mui/material'
import { useState } from 'react'
import { useController, useFormContext, useWatch } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { readDecimal } from '@/client/ui/formats/decimalNumber'
import { FormField } from '@/client/ui/forms/FormField'
import { LapTimeInput } from '@/client/ui/forms/LapTimeInput'
import { TextField } from '@/client/ui/forms/TextField'
import { lapTimeToText } from '../parseLapTime'
import { fastestOf, timedLaps } from './lapList'
import { beyondLaps, type SessionFields } from './sessionFields'

/** Number of laps and best lap, for sessions without single lap times. */
export function LapFields({ isStored = false }: { isStored?: boolean }) {
  const { t } = useTranslation('sessions')
  const { control } = useFormContext<SessionFields>()
  const fields = useWatch({ control }) as SessionFields // all fields have initial values
  const laps = timedLaps(fields.laps)
  // What the user typed apart from the single laps.
  const typed = beyondLaps(fields)
  const timed = useController({ control, name: 'timedLaps' })
  const bestLap = useController({ control, name: 'bestLap' })
  const [isTyping, setTyping] = useState(false) // an empty field stays empty while the user types
  // With three timed laps and no number typed, the field shows 3 and is locked. Without isTyping,
  // it would lock under the cursor as soon as the user clears it. Focus events bubble in React, so
  // the Box around both fields notices either of them. The locked display does not write to the
  // form.
  const isCounted = laps.length > 0 && !typed.numberOfLaps && !isTyping
  // Infinity stands for no typed time, so that the minimum falls to the single laps. The result is
  // shown only if there are timed laps.
  const best = Math.min(typed.bestLapTime ?? Infinity, fastestOf(laps))
  return (
    <Box
      sx={{ display: 'contents' }}
      onFocus={() => setTyping(true)}
      onBlur={() => setTyping(false)}
    >
      <FormField size="half">
        <TextField
          label={t('form.label.timedLaps', 'Timed Laps')}
          helperText={t('form.helper.timedLaps', 'Number of laps with recorded times')}
          error={timed.fieldState.error?.message}
          slotProps={{ htmlInput: { inputMode: 'numeric', autoComplete: 'off' } }}
          {...timed.field}
          {...(isCounted && { disabled: true, value: laps.length })}
        />
        <InOutLaps disabled={isCounted} isStored={isStored} />
      </FormField>
      <FormField size="half">
        <LapTimeInput
          value={isCounted ? lapTimeToText(best) : bestLap.field.value}
          onChange={bestLap.field.onChange}
          disabled={isCounted}
          error={!!bestLap.fieldState.error}
          helperText={bestLap.fieldState.error?.message}
        />
      </FormField>
    </Box>
  )
}

function InOutLaps({ disabled, isStored }: { disabled: boolean; isStored: boolean }) {
  const { t } = useTranslation('sessions')
  const { control, getValues, setValue } = useFormContext<SessionFields>()
  const { field } = useController({ control, name: 'hasInOutLaps' })

  const isOn = field.value && !disabled // with single laps, nothing is added to their number

  /** For a stored session the total stays the same; the number of timed laps is recalculated. */
  function turn(isWanted: boolean) {
    field.onChange(isWanted)
    // The form is read at the moment of the click, so this component need not watch the number.
    const count = readDecimal(getValues('timedLaps'))
    // For a new session the typed number stays and only the switch changes. An empty or unreadable
    // number is left as typed.
    if (!isStored || count === undefined || Number.isNaN(count)) return
    // A stored total of 12 shows as 10 when switched on, and as 12 again when switched off. Counts
    // below 2 stay, as they would turn negative.
    const timedLaps = isWanted ? (count < 2 ? count : count - 2) : count + 2
    setValue('timedLaps', String(timedLaps))
  }

  return (
    <>
      <FormControlLabel
        control={
          <Switch
            checked={isOn}
            onChange={(_event, isWanted) => turn(isWanted)}
            disabled={disabled}
          />
        }
        label={t('form.label.addInOutLaps', 'Add out lap and in lap')}
      />
      <FormHelperText>
        {isOn
          ? t('form.helper.inOutLapsOn', 'Total laps = timed laps + 2 (out lap + in lap)')
          : t('form.helper.inOutLapsOff', 'Total laps = timed laps only')}
      </FormHelperText>
      {isStored && !disabled && (
        <FormHelperText>
          {t('form.helper.editLapsNote', 'Toggle OFF to see/edit the raw total stored in database')}
        </FormHelperText>
      )}
    </>
  )
}
