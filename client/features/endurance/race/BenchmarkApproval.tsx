/*
 * Shows a sticky card on which the user saves, rejects or approves the plan of a race. Approving
 * calls the service at once, while rejecting first goes through a confirmation, and saving only
 * opens its own dialog. Two separate actions do the service calls, and their pending flags drive
 * the buttons and the confirmation. The race id is the only input; whether the card is shown is up
 * to the parent.
 */
import WarningAmber from '@mui/icons-material/WarningAmber'
import { Box, Button, Card, Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useAction } from '@/client/features/teams/useAction'
import { ConfirmationDialog } from '@/client/ui/dialogs/ConfirmationDialog'
import { stickyFooter } from '@/client/ui/theme/breakpoints'
import { enduranceRaceService } from '../enduranceRaceService'
import { SavePlanDialog } from './SavePlanDialog'

/** Asks for a decision about the plan; visible until there is one. */
export function BenchmarkApproval({ raceId }: { raceId: string }) {
  const { t } = useTranslation('enduranceRaces')
  // The two flags only open and close the dialogs; neither of them starts a request.
  const [isSaving, setSaving] = useState(false)
  const [isRejecting, setRejecting] = useState(false)
  // While this runs, the approve button shows its loading state and the reject button is disabled,
  // so that the opposite decision can't be started from the card meanwhile.
  const approving = useAction(
    enduranceRaceService.approveBenchmark,
    t('errors.approveBenchmarkFailed', 'Failed to approve benchmark'),
  )
  // Runs only from `onConfirm` of the dialog below; its pending state is shown there and not on
  // the card's reject button.
  const rejecting = useAction(
    enduranceRaceService.rejectBenchmark,
    t('errors.rejectBenchmarkFailed', 'Failed to reject benchmark'),
  )
  return (
    <Card component="section" sx={card}>
      <WarningAmber color="warning" sx={{ fontSize: 32, display: { xs: 'none', sm: 'block' } }} />
      <Box sx={{ flex: '1 1 300px' }}>
        <Typography variant="h6" component="h2">
          {t('benchmark.approvalRequired', 'Benchmark Approval Required')}
        </Typography>
        <Typography color="textSecondary" sx={{ display: { xs: 'none', sm: 'block' } }}>
          {t(
            'benchmark.approvalDescription',
            'Review the stint plan above. Approve to make the race ready for live tracking, or reject to return to planning and recalculate.',
          )}
        </Typography>
      </Box>
      <Box sx={buttons}>
        <Button variant="outlined" onClick={() => setSaving(true)}>
          {t('planComparison.savePlan', 'Save Plan')}
        </Button>
        <Button
          variant="outlined"
          color="error"
          disabled={approving.isPending}
          onClick={() => setRejecting(true)}
        >
          {t('benchmark.reject', 'Reject & Recalculate')}
        </Button>
        <Button
          variant="contained"
          loading={approving.isPending}
          onClick={() => void approving.run(raceId)}
        >
          {t('benchmark.approve', 'Approve Benchmark')}
        </Button>
      </Box>
      <SavePlanDialog raceId={raceId} open={isSaving} onClose={() => setSaving(false)} />
      <ConfirmationDialog
        open={isRejecting}
        title={t('benchmark.confirmReject', 'Reject Benchmark Plan?')}
        message={t(
          'benchmark.rejectDescription',
          'This will delete the current stint plan and return the race to PLANNING phase. You will need to recalculate stints.',
        )}
        confirmText={t('benchmark.confirmRejectButton', 'Yes, Reject')}
        isDestructive
        isLoading={rejecting.isPending}
        onConfirm={() => void rejecting.run(raceId)}
        onClose={() => setRejecting(false)}
      />
    </Card>
  )
}

/**
 * The spread comes first, so the keys after it win over equal ones in `stickyFooter`. `bottom` is
 * in pixels, whereas `gap`, `px` and `py` are multiples of the theme's spacing. With `flexWrap`,
 * the buttons move below the text once its 300px basis no longer fits beside them.
 */
const card = {
  ...stickyFooter,
  bottom: { xs: 8, sm: 16 },
  zIndex: 2,
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: { xs: 1, sm: 2 },
  px: 2.5,
  py: { xs: 1.5, sm: 2 },
  border: 2,
  borderColor: 'warning.main',
  bgcolor: 'background.paper',
}
/** On a phone, the third button is on a line of its own. */
const buttons = {
  display: { xs: 'grid', md: 'flex' },
  gridTemplateColumns: 'repeat(2, minmax(0, 1fr))',
  gap: 1,
  width: { xs: '100%', md: 'auto' },
  '& > .MuiButton-root': { px: { xs: 1, md: 2 }, lineHeight: 1.25, whiteSpace: 'normal' },
  '& > :last-child': { gridColumn: '1 / -1' },
}
