/*
 * Puts the training screen together from four reads: profile, phase, current plan and statistics.
 * Profile and plan decide whether the rider is set up, and with that whether the plan, a progress
 * indicator, an offer to generate one or a welcome is shown. One dialog serves both the first
 * setup and later edits, told apart by `mode`. Saving goes through `useSaving`, which stores the
 * profile, in setup mode also generates a plan, and closes the dialog if that worked.
 */
import DirectionsRun from '@mui/icons-material/DirectionsRun'
import { Button, Stack, Typography } from '@mui/material'
import { useSnackbar } from 'notistack'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useFailureText } from '@/client/ui/loading/failureText'
import { Panel } from '@/client/ui/screen/Panel'
import { optionalQuery, combineQueries } from '@/client/ui/loading/queryState'
import { Screen } from '@/client/ui/screen/Screen'
import { standardProfile, type TrainingPlan, type TrainingProfile } from '@/contract/raceReady'
import { KnowledgeBase } from './advice/KnowledgeBase'
import { PhaseInsights } from './advice/PhaseInsights'
import { PhaseBanner } from './PhaseBanner'
import { PlanGeneratingIndicator } from './plan/PlanGeneratingIndicator'
import { PlanHistory } from './plan/PlanHistory'
import { WeeklyPlanCard } from './plan/WeeklyPlanCard'
import { TrainingProfileDialog } from './profile/TrainingProfileDialog'
import {
  useCurrentTrainingPlan,
  useGenerateTrainingPlan,
  useTrainingPhase,
  useTrainingProfile,
  useTrainingStats,
  useUpdateTrainingProfile,
} from './raceReadyService'
import { WeeklyStats } from './WeeklyStats'

/**
 * Whether the profile was ever filled in. An untouched default profile counts once there is a plan.
 */
const isSetUp = (profile: TrainingProfile | null, plan: TrainingPlan | null) =>
  !!plan ||
  !profile ||
  profile.raceType !== standardProfile.raceType ||
  profile.equipment.length > 0 ||
  profile.trainingDaysPerWeek !== standardProfile.trainingDaysPerWeek

export default function RaceReady() {
  const { t } = useTranslation('raceReady')
  const profileRead = useTrainingProfile()
  const planRead = useCurrentTrainingPlan()
  // The plan is the one read that isn't wrapped as optional. Phase, statistics and profile may be
  // missing below, and their panels are left out or do without them. The order here is the order
  // in which the screen's children receive the data.
  const reads = combineQueries(
    optionalQuery(profileRead),
    optionalQuery(useTrainingPhase()),
    planRead,
    optionalQuery(useTrainingStats()),
  )
  const [mode, setMode] = useState<'setup' | 'edit'>('setup')
  // Undefined until the user opens or closes the dialog. Until then it follows `isNew`, so it
  // opens by itself for a new rider; once closed, the stored false wins and it stays closed.
  const [isOpen, setOpen] = useState<boolean>()
  // A profile that hasn't loaded becomes null, which counts as set up. This way the welcome
  // doesn't flash up for riders whose profile is still on its way.
  const isReady = isSetUp(profileRead.data ?? null, planRead.data ?? null)
  // The mode is set along with the open state, because it decides the dialog's key and its initial
  // profile.
  const open = (next: typeof mode) => {
    setMode(next)
    setOpen(true)
  }
  const { save, generate, isSaving, isGenerating } = useSaving(mode, () => setOpen(false))
  // The comparison with null is strict: undefined means that the plan isn't loaded yet. A standard
  // profile that arrives before the plan would otherwise open the setup dialog for a rider who
  // already has a plan.
  const isNew = !isReady && planRead.data === null
  // An existing plan takes precedence over the progress indicator, so it stays visible while
  // another is generated.
  return (
    <>
      <Screen
        title={t('pageTitle', 'Zivi Ziziv')}
        secondaryButton={
          profileRead.data && isReady
            ? {
                text: t('profile.editPreferences', 'Edit Preferences'),
                // In edit mode the dialog's key contains the open state. Each opening therefore
                // mounts it anew with the current profile, and discarded changes don't come back.
                // The key for setup is constant, so entries there survive closing and reopening.
                onClick: () => open('edit'),
              }
            : undefined
        }
        reads={reads}
        failure={t('errors.loadFailed', 'Failed to load training data')}
      >
        {([profile, phase, plan, stats]) => (
          <Stack sx={panels}>
            {phase && <PhaseBanner phase={phase} />}
            {stats && <WeeklyStats stats={stats} />}
            {plan ? (
              <WeeklyPlanCard plan={plan} />
            ) : isGenerating ? (
              <Panel>
                <PlanGeneratingIndicator />
              </Panel>
            ) : isReady ? (
              <NoPlan onGenerate={() => void generate()} />
            ) : (
              <Welcome onStart={() => open('setup')} />
            )}
            {phase && <PhaseInsights phase={phase.phase} />}
            <KnowledgeBase raceType={profile?.raceType} />
            {isReady && <PlanHistory />}
          </Stack>
        )}
      </Screen>
      <TrainingProfileDialog
        key={mode === 'edit' ? `edit ${isOpen}` : mode}
        open={isOpen ?? isNew}
        mode={mode}
        initialProfile={mode === 'edit' ? profileRead.data : undefined}
        onClose={() => setOpen(false)}
        onSave={save}
        isSaving={isSaving}
        isGenerating={isGenerating}
      />
    </>
  )
}

/** Resets the margins of the panels, because the grid has its own gap. */
const panels = { gap: 2, '&& > *': { mb: 0 } }

/** Saves the profile and, the first time, generates the first weekly plan. Shows errors. */
function useSaving(mode: 'setup' | 'edit', onDone: () => void) {
  const { t, i18n } = useTranslation('raceReady')
  const { enqueueSnackbar } = useSnackbar()
  const textOf = useFailureText()
  const saving = useUpdateTrainingProfile()
  const generating = useGenerateTrainingPlan()
  // Returns false so that a failed request turns into a plain result. The callers check a boolean
  // and need no try/catch.
  const told = (error: unknown, what: string) => {
    enqueueSnackbar(textOf(error, what), { variant: 'error' })
    return false
  }
  // Resolves to true or false and reports a failure itself, so a button can call it without
  // handling a rejection. The plan is requested in the language of the interface.
  const generate = () =>
    generating.mutateAsync(i18n.language).then(
      () => true,
      (error: unknown) =>
        told(error, t('errors.generateFailed', 'Failed to generate plan. Please try again.')),
    )
  // The profile must be stored before a plan is generated, and a failed save skips the generation.
  async function save(profile: TrainingProfile) {
    const isSaved = await saving.mutateAsync(profile).then(
      () => true,
      (error: unknown) => told(error, t('errors.saveFailed', 'Failed to save profile')),
    )
    // An edit is done once it is saved and leaves the current plan alone. In setup mode the dialog
    // stays open if the generation fails, with the profile already saved, so submitting again
    // repeats both steps.
    if (isSaved && (mode === 'edit' || (await generate()))) onDone()
  }
  // The two requests have separate flags, since in setup mode they run one after the other.
  return { save, generate, isSaving: saving.isPending, isGenerating: generating.isPending }
}

/**
 * For riders who aren't set up. The button opens the setup dialog, and the plan follows when that
 * is saved.
 */
function Welcome({ onStart }: { onStart: () => void }) {
  const { t } = useTranslation('raceReady')
  return (
    <Panel sx={{ textAlign: 'center' }}>
      <DirectionsRun sx={{ fontSize: 56, color: 'primary.main' }} />
      <Typography variant="h5" component="h2">
        {t('empty.title', 'Welcome to Zivi Ziziv')}
      </Typography>
      <Typography color="textSecondary" sx={{ mb: 2 }}>
        {t(
          'empty.subtitle',
          'Set up your training profile to get started with personalized training plans',
        )}
      </Typography>
      <Button variant="contained" size="large" onClick={onStart}>
        {t('profile.generateFirstPlan', 'Generate My First Plan')}
      </Button>
    </Panel>
  )
}

/**
 * For riders who are set up but have no current plan. The button generates one directly, without
 * the dialog.
 */
function NoPlan({ onGenerate }: { onGenerate: () => void }) {
  const { t } = useTranslation('raceReady')
  return (
    <Panel sx={{ textAlign: 'center' }}>
      <Typography sx={{ mb: 2 }}>{t('plan.noPlan', 'No plan for this week yet')}</Typography>
      <Button variant="contained" onClick={onGenerate}>
        {t('plan.generatePlan', 'Generate Plan')}
      </Button>
    </Panel>
  )
}
