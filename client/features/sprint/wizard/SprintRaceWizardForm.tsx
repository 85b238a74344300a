/*
 * Puts the four steps of the wizard together and shows one at a time. The tracks are loaded first,
 * and without any the user is sent to create one, since a race needs a track. All state, from the
 * form and the riders to the current step and the save, lives in useRaceSteps; this code passes it
 * to the steps and connects the navigation buttons to it. Moving between steps therefore swaps
 * just the content.
 */
import { Card } from '@mui/material'
import MapIcon from '@mui/icons-material/MapOutlined'
import { FormProvider } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { type RaceTrack, useRaceTracks } from '@/client/features/teams/useRaceTracks'
import { ErrorAlert } from '@/client/ui/loading/ErrorAlert'
import { Loaded } from '@/client/ui/loading/Loaded'
import { WizardNavigation } from '@/client/ui/forms/WizardNavigation'
import { WizardStep } from '@/client/ui/forms/WizardStep'
import { WizardSteps } from '@/client/ui/forms/WizardSteps'
import { BasicsFields } from './BasicsFields'
import { SprintRaceReviewStep } from './SprintRaceReviewStep'
import { SprintRiderAssignmentStep } from './SprintRiderAssignmentStep'
import { TargetsFields } from './TargetsFields'
import { useRaceSteps } from './useRaceSteps'

type Props = { teamId: string; onSubmitSuccess: () => void }

/** Wizard in four steps: race, targets, riders, review. */
export function SprintRaceWizardForm(props: Props) {
  const { t } = useTranslation('sprintRaces')
  const navigate = useNavigate()
  return (
    <Loaded
      reads={useRaceTracks()}
      empty={{
        icon: <MapIcon />,
        title: t('tracks:list.empty', 'No tracks found.'),
        actionLabel: t('tracks:page.title', 'My Tracks'),
        // Leaves the wizard for the track page. Nothing typed is lost by this, because the steps
        // are not mounted while there are no tracks.
        onAction: () => void navigate('/tracks'),
      }}
    >
      {(tracks) => <Steps {...props} tracks={tracks} />}
    </Loaded>
  )
}

/**
 * A component of its own so that useRaceSteps starts only once the tracks are there.
 */
function Steps({ teamId, tracks, onSubmitSuccess }: Props & { tracks: RaceTrack[] }) {
  const { t } = useTranslation('sprintRaces')
  // What the steps share gets a name here; the rest, such as next, submit, failure and isPending,
  // stays in wizard.
  const { form, step, riders, complaint, open, ...wizard } = useRaceSteps(teamId, onSubmitSuccess)
  // The order is fixed by the step numbers used elsewhere: the review step sends 0 to 2 to go
  // back, and the optional steps below are given by index. The contents are created on every
  // render, but React mounts only the one placed in the card.
  const steps = [
    {
      title: t('wizard.step1.title', 'Race Basics'),
      description: t('wizard.step1.description', 'Configure the basic race information'),
      content: <BasicsFields {...{ teamId, tracks }} />,
    },
    {
      title: t('wizard.step2.title', 'Race Targets'),
      description: t('wizard.step2.description', 'Set your target positions and strategy notes'),
      content: <TargetsFields />,
    },
    {
      title: t('wizard.step3.title', 'Rider Assignment'),
      description: t('wizard.step3.description', 'Assign riders and their equipment for this race'),
      content: (
        <SprintRiderAssignmentStep
          riderAssignments={riders}
          setRiderAssignments={wizard.setRiders}
          {...{ complaint, teamId }}
        />
      ),
    },
    {
      title: t('wizard.step4.title', 'Review & Create'),
      description: t(
        'wizard.step4.description',
        'Review all information before creating the sprint race strategy',
      ),
      content: (
        <SprintRaceReviewStep
          {...{ teamId, tracks, riders, complaint }}
          onEditStep={wizard.review}
        />
      ),
    },
  ]
  // The step must stay within 0 to 3; the exclamation mark only silences the type check and would
  // not stop a wrong index from failing here.
  const { title, description, content } = steps[step]!
  // Targets and riders can be skipped. Skip just opens the following step, whereas Next goes
  // through wizard.next, which complains on the rider step while nobody is assigned. The review
  // gets the same complaint, so it can still be shown there.
  const isOptional = step === 1 || step === 2
  // The provider surrounds the steps, so fields and review work on the same form. The key mounts
  // each step anew, which means the form has to keep the values of fields that are no longer on
  // screen; the review reads them from there.
  return (
    <FormProvider {...form}>
      <WizardSteps activeStep={step} steps={steps.map((one) => one.title)} onStep={open} />
      <Card sx={{ px: { xs: 2, sm: 3 }, py: 2.5 }}>
        <WizardStep key={step} title={title} description={description}>
          {content}
        </WizardStep>
        <ErrorAlert error={wizard.failure} sx={{ mt: 2 }} />
        <WizardNavigation
          activeStep={step}
          totalSteps={steps.length}
          onBack={() => open(step - 1)}
          onNext={() => void wizard.next()}
          onSkip={() => open(step + 1)}
          showSkip={isOptional}
          onSubmit={() => void wizard.submit()}
          isSubmitting={wizard.isPending}
          submitLabel={t('buttons.create', 'Create Sprint Race Strategy')}
        />
      </Card>
    </FormProvider>
  )
}
