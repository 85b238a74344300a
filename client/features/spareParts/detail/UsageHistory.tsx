/*
 * Lists what was taken from a part, with a link to the maintenance record where one exists. The
 * outer component loads the uses by part id and leaves waiting and failure to Loaded; its child
 * function then shows either a hint for an empty list or one entry per use. Nothing is sorted
 * here, so the order on the page is the order of the loaded data.
 */
import Build from '@mui/icons-material/Build'
import { Box, Chip, Stack, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Link } from 'react-router'
import { formatDay } from '@/client/ui/formats/calendarDay'
import { formatCurrency } from '@/client/ui/formats/currencyFormat'
import { Loaded } from '@/client/ui/loading/Loaded'
import { Panel } from '@/client/ui/screen/Panel'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import type { SparePartUsage } from '@/contract/maintenance'
import { useSparePartUsage } from '../sparePartsService'

/** The recorded uses of a part, newest first. */
export function UsageHistory({ partId }: { partId: string }) {
  const { t } = useTranslation('spare-parts')
  return (
    <Panel title={t('usage.title', 'Usage History')}>
      <Loaded
        reads={useSparePartUsage(partId)}
        failure={t('usage.fetchError', 'Failed to fetch usage history')}
      >
        {(usages) =>
          usages.length === 0 ? (
            <Typography color="textSecondary">
              {t('usage.noUsageYet', 'No usage records yet')}
            </Typography>
          ) : (
            usages.map((usage) => <Usage key={usage.id} usage={usage} />)
          )
        }
      </Loaded>
    </Panel>
  )
}

/**
 * Renders one use: day and quantity as the heading, then the optional facts, then the notes. The
 * notes keep the line breaks that were typed, and long words are broken to stay inside the panel.
 */
function Usage({ usage }: { usage: SparePartUsage }) {
  const { t, i18n } = useTranslation('spare-parts')
  const { displayCurrency } = useUnits()
  const { usedAt, quantity, reason, performedBy, cost, notes, maintenanceRecordId } = usage
  // Pairs of label and text. A missing reason or performer leaves an empty entry in place of a
  // pair, and the map below shows no line for it. The label doubles as the React key, so the
  // labels must differ from each other. The cost is formatted in the user's display currency; no
  // conversion happens here.
  const facts = [
    reason && [t('usage.form.labelReason', 'Reason'), reason],
    performedBy && [t('usage.form.labelPerformedBy', 'Performed By'), performedBy],
    cost && [
      t('usage.form.labelCost', 'Cost for this usage'),
      formatCurrency(cost, displayCurrency),
    ],
  ]
  return (
    <Box sx={entry}>
      <Stack direction="row" sx={{ flexWrap: 'wrap', justifyContent: 'space-between', gap: 1 }}>
        <Typography variant="subtitle1" component="h3">
          {formatDay(usedAt, i18n.language)} - {quantity} {t('common:used', 'Used')}
        </Typography>
        {maintenanceRecordId && (
          <Chip
            variant="outlined"
            icon={<Build />}
            label={t('maintenance:linked', 'Linked Maintenance')}
            component={Link}
            to={`/maintenance?recordId=${maintenanceRecordId}`}
            clickable
          />
        )}
      </Stack>
      {facts.map(
        (fact) =>
          fact && (
            <Typography key={fact[0]} color="textSecondary" sx={{ overflowWrap: 'anywhere' }}>
              {fact[0]}: {fact[1]}
            </Typography>
          ),
      )}
      {notes && (
        <Typography sx={{ fontStyle: 'italic', whiteSpace: 'pre-wrap', overflowWrap: 'anywhere' }}>
          {notes}
        </Typography>
      )}
    </Box>
  )
}

/**
 * The line separates entries, so the last one drops it and the panel doesn't end with a stray
 * border.
 */
const entry = {
  py: 1.25,
  borderBottom: 1,
  borderColor: 'divider',
  '&:last-child': { borderBottom: 0 },
}
