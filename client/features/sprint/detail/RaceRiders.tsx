/*
 * Lists the riders of a race with bike, setup, tires and personal targets, as a table or as cards
 * depending on what ResponsiveTable chooses. Both forms draw on the same equipment list and on
 * plansOf, so a new piece of equipment needs one entry to appear in both. The table keeps its
 * columns and shows dashes for gaps, while a card leaves out whatever a rider doesn't have.
 */
import { Alert, Box, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { CardRow } from '@/client/ui/tables/CardRow'
import { MobileCard } from '@/client/ui/tables/MobileCard'
import { ResponsiveTable } from '@/client/ui/tables/ResponsiveTable'
import type { SprintRaceRider } from '@/contract/sprintRaces'
import { bikeName, tireName } from '../equipmentNames'
import { formatSeconds } from '../raceSeconds'
import { RiderName } from '../RiderName'

/** The riders with their equipment and target times. */
export function RaceRiders({ riders }: { riders: SprintRaceRider[] }) {
  const { t } = useTranslation('sprintRaces')
  // Each "of" returns the text for one rider, or exactly '-' if there is none. The cards compare
  // with that dash to skip a row, so another placeholder would show up there as if it were a
  // value.
  const equipment = [
    {
      id: 'motorcycle',
      label: t('common:motorcycle', 'Motorcycle'),
      // A motorcycle without make and model yields an empty name, which is why || is used here and
      // not ??.
      of: ({ motorcycle }: SprintRaceRider) => (motorcycle && bikeName(motorcycle)) || '-',
    },
    {
      id: 'setup',
      label: t('common:setup', 'Setup'),
      of: ({ setup }: SprintRaceRider) => setup?.name ?? '-',
    },
    {
      id: 'frontTire',
      label: t('common:frontTire', 'Front Tire'),
      of: ({ frontTire }: SprintRaceRider) => (frontTire ? tireName(frontTire) : '-'),
    },
    {
      id: 'rearTire',
      label: t('common:rearTire', 'Rear Tire'),
      of: ({ rearTire }: SprintRaceRider) => (rearTire ? tireName(rearTire) : '-'),
    },
  ]
  // One rider with a time or strategy is enough to add the targets column for all; without any,
  // the table is spared an empty column.
  const isPlanned = riders.some((row) => plansOf(row).length > 0)
  return (
    <section>
      <Typography variant="h6" component="h2" sx={{ mb: 1 }}>
        {t('detail.ridersList', 'Riders & Equipment')} ({riders.length})
      </Typography>
      {riders.length === 0 ? (
        <Alert severity="info">{t('wizard.step4.noRiders', 'No riders assigned yet')}</Alert>
      ) : (
        <ResponsiveTable
          data={riders}
          keyExtractor={({ id }) => id}
          enableViewToggle={false}
          columns={[
            {
              id: 'rider',
              label: t('common:rider', 'Rider'),
              format: (_value, row) => <RiderName row={row} />,
            },
            { id: 'riderNumber', label: '#', format: (_value, row) => row.riderNumber || '-' },
            ...equipment.map(({ id, label, of }) => ({
              id,
              label,
              // The first argument is ignored because these columns compute their text from the
              // whole row.
              format: (_value: unknown, row: SprintRaceRider) => of(row),
            })),
            ...(isPlanned
              ? [
                  {
                    id: 'targets',
                    label: t('detail.performanceTargets', 'Performance Targets'),
                    format: (_value: unknown, row: SprintRaceRider) => <RiderPlan row={row} />,
                  },
                ]
              : []),
          ]}
          renderCard={(row) => (
            <MobileCard
              title={<RiderName row={row} />}
              status={row.riderNumber ? { label: row.riderNumber } : undefined}
            >
              {equipment
                .filter(({ of }) => of(row) !== '-')
                .map(({ id, label, of }) => (
                  <CardRow key={id} label={label} value={of(row)} />
                ))}
              {plansOf(row).length > 0 && (
                <Box sx={{ mt: 1 }}>
                  <Typography variant="caption" color="textSecondary">
                    {t('detail.performanceTargets', 'Performance Targets')}
                  </Typography>
                  <RiderPlan row={row} />
                </Box>
              )}
            </MobileCard>
          )}
        />
      )}
    </section>
  )
}

/**
 * Leaves up to two plans, qualifying before race. The time is compared with null so that a stored
 * 0 would still count, whereas an empty strategy doesn't. A rider with no qualifying time, no
 * qualifying strategy and a race time of 95 gets just the race entry. Being a const, it can stand
 * below RaceRiders because it is first called while rendering.
 */
const plansOf = (row: SprintRaceRider) =>
  [
    { of: 'qualifying', time: row.targetQualifyingTime, strategy: row.qualifyingStrategy },
    { of: 'race', time: row.targetRaceTime, strategy: row.raceStrategy },
  ].filter(({ time, strategy }) => time !== null || strategy)

/**
 * Returns an array with one block per plan, so a rider without plans renders nothing in the table
 * cell. The strategy keeps its line breaks through pre-wrap.
 */
function RiderPlan({ row }: { row: SprintRaceRider }) {
  const { t, i18n } = useTranslation('common')
  const names = { qualifying: t('qualifying', 'Qualifying'), race: t('race', 'Race') }
  return plansOf(row).map(({ of, time, strategy }) => (
    <Typography key={of} component="div" variant="body2" sx={{ whiteSpace: 'pre-wrap' }}>
      {names[of === 'race' ? 'race' : 'qualifying']}
      {time !== null && <strong className="num"> {formatSeconds(time, i18n.language)}</strong>}
      {strategy && <div>{strategy}</div>}
    </Typography>
  ))
}
