/*
 * Edits a training profile in a dialog, either for the first setup or to change it later. The
 * fields work on a local copy, and nothing reaches the parent until the save button passes the
 * whole profile to `onSave`. The parent does the saving and generating and reports both back as
 * flags, which lock the buttons and choose the label. `Chips` is the multiple choice used for
 * equipment and for excluded exercises.
 */
import FitnessCenter from '@mui/icons-material/FitnessCenter'
import {
  Box,
  Button,
  Chip,
  Dialog,
  DialogActions,
  DialogContent,
  DialogTitle,
  Slider,
  Stack,
  Typography,
} from '@mui/material'
import { useId, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { TextField } from '@/client/ui/forms/TextField'
import { ToggleChoice } from '@/client/ui/forms/ToggleChoice'
import { useUnsavedChanges } from '@/client/ui/forms/unsavedChanges'
import {
  excludedExercises,
  type RaceType,
  sessionDurations,
  standardProfile,
  trainingEquipment,
  type TrainingProfile,
} from '@/contract/raceReady'
import { longestDescription } from '@/contract/lengths'

type Props = {
  open: boolean
  onClose: () => void
  /**
   * Receives the complete profile, not just the changed fields. The result is ignored here;
   * progress comes back through the two flags below.
   */
  onSave: (profile: TrainingProfile) => unknown
  isSaving: boolean
  isGenerating: boolean
  /** In `setup` mode, a plan is generated after saving. */
  mode?: 'setup' | 'edit'
  /**
   * Without it the form starts from `standardProfile`.
   */
  initialProfile?: TrainingProfile
}

/**
 * One labelled mark for each step of the slider, so the list has to follow its `min` of 2 and
 * `max` of 6.
 */
const daysOfWeek = [2, 3, 4, 5, 6].map((value) => ({ value, label: value }))

/** The training profile: goals, equipment, frequency and restrictions. */
export function TrainingProfileDialog({ open, onClose, onSave, mode = 'setup', ...more }: Props) {
  const { isSaving, isGenerating, initialProfile = standardProfile } = more
  const { t } = useTranslation('raceReady')
  // The initial profile is read on the first render only. To start from another one, the dialog
  // has to be mounted again.
  const [profile, setProfile] = useState(initialProfile)
  // Merges into the profile of the current render, so a handler must pass all its changes in one
  // call. A second call in the same handler would start from the same old profile and drop the
  // first change.
  const set = (changes: Partial<TrainingProfile>) => setProfile({ ...profile, ...changes })
  const isBusy = isSaving || isGenerating
  const isEdit = mode === 'edit'
  // Compares by identity: `set` makes a new object, so even a chip switched on and off again
  // counts as a change. The parent should therefore pass the same `initialProfile` object on each
  // render. `leave` handles the dialog's own close requests, such as Escape, while Cancel calls
  // `onClose` directly.
  const leave = useUnsavedChanges(open && profile !== initialProfile, isBusy)
  const [titleId, daysId] = [useId(), useId()]
  // Trims only on saving, so that spaces can still be typed in the field. Notes that are missing,
  // empty or only spaces become null; " bad knee " becomes "bad knee".
  const save = () => onSave({ ...profile, permanentNotes: profile.permanentNotes?.trim() || null })
  const idle = isEdit
    ? t('profile.save', 'Save Profile')
    : t('profile.generateFirstPlan', 'Generate My First Plan')
  // Generating takes precedence over this label in the button. In setup mode, saving keeps the
  // idle text and only the loading sign shows that something is happening.
  const saving = isEdit && isSaving ? t('profile.saving', 'Saving...') : idle

  // The session duration is a number in the profile, but its choices are object keys and thus
  // strings, hence the conversion in both directions. The slider's value is converted too, because
  // its handler is typed for a number or an array of them.
  return (
    <Dialog
      open={open}
      onClose={() => leave(onClose)}
      fullWidth
      maxWidth="sm"
      aria-labelledby={titleId}
    >
      <DialogTitle id={titleId} sx={{ display: 'flex', alignItems: 'center', gap: 1 }}>
        <FitnessCenter />
        {isEdit
          ? t('profile.editTitle', 'Edit Training Preferences')
          : t('profile.setupTitle', 'Set Up Your Training Profile')}
      </DialogTitle>
      <DialogContent>
        <Typography color="textSecondary" sx={{ mb: 2.5 }}>
          {isEdit
            ? t(
                'profile.editSubtitle',
                'Update your equipment, schedule, or exclusions. Your changes will apply to the next plan you generate.',
              )
            : t(
                'profile.setupSubtitle',
                'Tell us about your training preferences so we can generate personalized plans',
              )}
        </Typography>
        <Stack sx={{ gap: 2.5 }}>
          <ToggleChoice
            layout="wide"
            label={t('profile.raceType', 'Race Type')}
            value={profile.raceType}
            choices={
              {
                sprint: t('profile.raceTypes.sprint', 'Sprint Racing'),
                endurance: t('profile.raceTypes.endurance', 'Endurance Racing'),
                both: t('profile.raceTypes.both', 'Both'),
              } satisfies Record<RaceType, string>
            }
            onChange={(raceType) => set({ raceType })}
          />
          <Chips
            label={t('profile.equipment', 'Available Equipment')}
            names={trainingEquipment}
            textOf={(name) => t(`profile.equipmentOptions.${name}`)}
            chosen={profile.equipment}
            onChange={(next) => set({ equipment: next })}
          />
          <div>
            <Typography id={daysId} variant="subtitle2">
              {t('profile.trainingDays', 'Training days per week')}: {profile.trainingDaysPerWeek}
            </Typography>
            <Typography variant="caption" color="textSecondary">
              {t('profile.trainingDaysHint', '(one session per day)')}
            </Typography>
            <Box sx={{ px: 1.5 }}>
              <Slider
                min={2}
                max={6}
                step={1}
                marks={daysOfWeek}
                value={profile.trainingDaysPerWeek}
                onChange={(_event, next) => set({ trainingDaysPerWeek: Number(next) })}
                aria-labelledby={daysId}
              />
            </Box>
          </div>
          <ToggleChoice
            layout="wide"
            label={t('profile.sessionDuration', 'Session Duration')}
            value={String(profile.sessionDurationMinutes)}
            choices={Object.fromEntries(
              sessionDurations.map((minutes) => [minutes, t(`profile.durationOptions.${minutes}`)]),
            )}
            onChange={(minutes) => set({ sessionDurationMinutes: Number(minutes) })}
          />
          <Chips
            label={t('profile.excludedExercises', 'Exercises to Exclude')}
            names={excludedExercises}
            textOf={(name) => t(`profile.exclusionOptions.${name}`)}
            chosen={profile.excludedExercises}
            onChange={(next) => set({ excludedExercises: next })}
            color="error"
          />
          <TextField
            multiline
            rows={2}
            slotProps={{ htmlInput: { maxLength: longestDescription } }}
            fullWidth
            label={t('profile.permanentNotes', 'Additional Notes')}
            placeholder={t(
              'profile.permanentNotesPlaceholder',
              "e.g., 'never running due to knee', 'prefer morning sessions'",
            )}
            value={profile.permanentNotes ?? ''}
            onChange={(event) => set({ permanentNotes: event.target.value })}
          />
        </Stack>
      </DialogContent>
      <DialogActions>
        <Button variant="outlined" onClick={onClose} disabled={isBusy}>
          {t('common:button.cancel', 'Cancel')}
        </Button>
        <Button variant="contained" onClick={save} loading={isBusy} loadingPosition="start">
          {isGenerating ? t('plan.generating', 'Generating your plan...') : saving}
        </Button>
      </DialogActions>
    </Dialog>
  )
}

/**
 * `Name` ties options, texts and selection together, so equipment names cannot end up among the
 * excluded exercises.
 */
type ChipsProps<Name extends string> = {
  label: string
  /**
   * The options on offer, shown in this order whatever is selected.
   */
  names: readonly Name[]
  textOf: (name: Name) => string
  /** In the order of selection. */
  chosen: Name[]
  /**
   * Receives the whole new selection, not the chip that was clicked.
   */
  onChange: (chosen: Name[]) => void
  color?: 'primary' | 'error'
}

function Chips<Name extends string>(props: ChipsProps<Name>) {
  const { label, names, textOf, chosen, onChange, color = 'primary' } = props
  // Generated for each instance, as the dialog shows this component twice and the ids must differ.
  const id = useId()
  // Builds a new array each time and leaves `chosen` untouched, since that belongs to the profile
  // in state. A name chosen again goes to the end: with [a, b], clicking a twice gives [b] and
  // then [b, a].
  const toggle = (name: Name) =>
    onChange(chosen.includes(name) ? chosen.filter((one) => one !== name) : [...chosen, name])
  return (
    <div>
      <Typography id={id} variant="subtitle2" sx={{ mb: 0.75 }}>
        {label}
      </Typography>
      <Stack direction="row" aria-labelledby={id} sx={{ flexWrap: 'wrap', gap: 1 }}>
        {names.map((name) => {
          // The choice is visible in the filled or outlined shape as well as the colour, and
          // `aria-pressed` passes it on to screen readers.
          const isChosen = chosen.includes(name)
          return (
            <Chip
              key={name}
              label={textOf(name)}
              color={isChosen ? color : 'default'}
              variant={isChosen ? 'filled' : 'outlined'}
              aria-pressed={isChosen}
              onClick={() => toggle(name)}
            />
          )
        })}
      </Stack>
    </div>
  )
}
