/*
 * Edits the strategy of the race in a local draft shared by three panels. Each panel gets the
 * draft and an `onChange` that merges its changes; `next` looks for invalid fields, settles the
 * draft and writes it to the wizard before moving on. Until then `formData.strategy` stays
 * unchanged.
 */
import { Alert, Stack } from '@mui/material'
import { useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { WizardNavigation } from '@/client/ui/forms/WizardNavigation'
import { WizardStep } from '@/client/ui/forms/WizardStep'
import { useUnsavedChanges } from '@/client/ui/forms/unsavedChanges'
import type { StrategyConfig } from '@/contract/strategyConfig'
import { OptimizationPanel } from './OptimizationPanel'
import { PitTimesPanel } from './PitTimesPanel'
import { settledStrategy } from './pitStopRules'
import { ServiceIntervalsPanel } from './ServiceIntervalsPanel'
import { type StepProps, totalSteps } from './stepProps'

/** Step 3: pit stop times, service intervals and options of the planner. */
export function PitStopStrategyStep({ formData, updateFormData, onNext, onBack }: StepProps) {
  const { t } = useTranslation('enduranceRaces')
  const step = useRef<HTMLDivElement>(null)
  const [strategy, setStrategy] = useState(formData.strategy)
  // Compares by identity: each edit creates a new object, so the draft counts as changed even if a
  // value is typed back to what it was.
  useUnsavedChanges(strategy !== formData.strategy)
  // A rider may appear in several rows. Rows with riders A, B, A give [A, B]; with duplicates, the
  // weights would list A twice and count its share twice in the total.
  const riderIds = [...new Set(formData.riders.map(({ riderId }) => riderId))]
  const panel = {
    strategy,
    // Shallow merge into the latest draft, so panels must pass nested objects such as
    // `pitStopConfig` whole.
    onChange: (changes: Partial<StrategyConfig>) =>
      setStrategy((before) => ({ ...before, ...changes })),
  }
  function next() {
    // The draft cannot reveal invalid text, because `EntryField` keeps the last valid value in it.
    // The DOM is searched instead, which finds the first marked field in document order; without
    // this, the old value would be saved silently.
    const unread = step.current?.querySelector<HTMLElement>('[aria-invalid="true"]')
    if (unread) {
      unread.focus()
      return
    }
    updateFormData({ strategy: settledStrategy(strategy, riderIds) })
    onNext()
  }
  return (
    <WizardStep
      title={t('pitStopStrategy.title', 'Pit Stop Strategy')}
      description={t(
        'pitStopStrategy.description',
        'Define pit stop timing and service parameters',
      )}
    >
      <Stack ref={step} sx={{ gap: 2, width: '100%' }}>
        <Alert severity="info">
          {t(
            'pitStopStrategy.fimRulesInfo',
            'Based on FIM EWC regulations: Front side work (tire + brakes) runs in parallel with rear tire change. Refueling happens after mechanical work. Mechanics cannot touch bike during refueling.',
          )}
        </Alert>
        <PitTimesPanel {...panel} />
        <ServiceIntervalsPanel {...panel} />
        <OptimizationPanel {...panel} riderIds={riderIds} />
        <WizardNavigation
          activeStep={2}
          totalSteps={totalSteps}
          onBack={onBack}
          onNext={next}
          onSubmit={next}
        />
      </Stack>
    </WizardStep>
  )
}
