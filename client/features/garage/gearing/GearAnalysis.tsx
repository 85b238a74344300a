/*
 * Compares two pairs of sprockets for one model, all of which arrive in the location state of the
 * router. Without that state the page only offers the way back to the calculator. Otherwise
 * `Analysis` takes over, looks up the model among the loaded specs and hands its spec to
 * `GearAnalysisPanel`. Since `Analysis` is a component of its own, its hook for the specs runs
 * only when there are parameters, without a conditional hook call.
 */
import ShowChart from '@mui/icons-material/ShowChart'
import { Box } from '@mui/material'
import { useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { EmptyState } from '@/client/ui/loading/EmptyState'
import { ErrorAlert } from '@/client/ui/loading/ErrorAlert'
import { LoadingState } from '@/client/ui/loading/LoadingState'
import { PageHeader } from '@/client/ui/screen/PageHeader'
import { useMotorcycleSpecs } from '../motorcyclesService'
import { ApproximateFigures } from './ApproximateFigures'
import { GearAnalysisPanel } from './GearAnalysisPanel'
import type { GearingParams } from './gearingParams'

/** Speed and torque in each gear up to the redline, before and after a change of sprockets. */
export default function GearAnalysis() {
  const { t } = useTranslation('gearing')
  // The cast checks nothing at run time. Opening the address directly gives null, which the branch
  // below handles.
  const params = useLocation().state as GearingParams | null // set only by the gearing calculator
  const navigate = useNavigate()
  // Logs from an effect, so that rendering itself has no side effects and a repeated render
  // doesn't log again.
  useEffect(() => {
    if (!params) console.error('Gearing parameters not found in location state.')
  }, [params])

  if (!params)
    return (
      <>
        <PageHeader
          title={t('analysisPage.title', 'Gear Analysis')}
          subtitle={t('unknownModel', 'Unknown Model')}
        />
        <Box role="alert">
          <EmptyState
            icon={<ShowChart />}
            title={t(
              'error.paramsRequired',
              'Gearing parameters missing. Please return to the calculator.',
            )}
            actionLabel={t('label.gearingCalculator', 'Gearing Calculator')}
            onAction={() => void navigate('/gearing')}
          />
        </Box>
      </>
    )
  return <Analysis params={params} />
}

/**
 * The notices are separate conditions, not alternatives. After a failed load without data, both
 * the warning and the "not found" message appear; if specs are there despite an error, the panel
 * stays below the warning.
 */
function Analysis({ params }: { params: GearingParams }) {
  const { t } = useTranslation('gearing')
  const { modelName } = params
  const specs = useMotorcycleSpecs()
  // Undefined while the specs load and also for a model they don't contain, hence the check of
  // `isPending` before the "not found" message.
  const spec = specs.data?.[modelName]
  // Used in the subtitle, the chart and the table, for example "Original (17/45)" and "New
  // (16/45)".
  const names = {
    original: t('chart.lineNameOriginal', 'Original ({{front}}/{{rear}})', {
      front: params.originalFront,
      rear: params.originalRear,
    }),
    changed: t('chart.lineNameNew', 'New ({{front}}/{{rear}})', {
      front: params.newFront,
      rear: params.newRear,
    }),
  }

  return (
    <>
      <PageHeader
        title={t('analysisPage.title', 'Gear Analysis')}
        subtitle={`${modelName} - ${names.original} vs ${names.changed}`}
      />
      {specs.isPending && (
        <LoadingState message={t('loadingSpecs', 'Loading motorcycle specs...')} />
      )}
      {specs.isError && (
        <ErrorAlert
          sx={{ mb: 2 }}
          error={t(
            'error.specsLoadWarning',
            'Warning: Could not load general motorcycle specs data. Analysis might be limited. {{error}}',
            { error: specs.error.message },
          )}
          onRetry={specs.refetch}
        />
      )}
      {!specs.isPending && !spec && (
        <ErrorAlert
          error={t(
            'error.specsNotFound',
            'Specifications not found for model: {{modelName}}. Cannot perform analysis.',
            { modelName },
          )}
        />
      )}
      {spec && <GearAnalysisPanel spec={spec} params={params} names={names} />}
      <ApproximateFigures />
    </>
  )
}
