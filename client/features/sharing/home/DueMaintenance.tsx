import Build from '@mui/icons-material/Build'
import { Chip, Stack } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useMaintenanceOverview } from '@/client/features/garage/garageOverviewService'
import { motorcycleName } from '@/client/features/garage/motorcycleName'
import { useSharedMotorcycles } from '@/client/features/garage/motorcyclesService'
import { personName } from '@/client/features/garage/owners'
import { Panel } from '@/client/ui/Panel'
import { PanelRow } from '@/client/ui/PanelRow'
import type { MaintenanceOverviewEntry } from '@/contract/sharing'

const jobsDue = ({ nextOilService, dueMaintenance = [] }: MaintenanceOverviewEntry = {}) => [
  ...new Set([
    ...(nextOilService?.priority === 'high' ? ['OIL_CHANGE'] : []),
    ...dueMaintenance.map(({ type }) => type),
  ]),
]

/** Whose motorcycle needs what now; nothing while none does. */
export function DueMaintenance() {
  const { t } = useTranslation('dataSharing')
  const { data: motorcycles = [] } = useSharedMotorcycles()
  const { data: overview = {} } = useMaintenanceOverview()
  const due = motorcycles.filter(({ id }) => jobsDue(overview[id]).length > 0)
  if (due.length === 0) return null
  return (
    <Panel title={t('mechanic.dueMaintenance', 'Due Maintenance')}>
      {due.map((motorcycle) => (
        <PanelRow
          key={motorcycle.id}
          to={`/shared/motorcycles/${motorcycle.id}`}
          icon={<Build color="error" />}
          name={motorcycleName(motorcycle)}
          facts={personName(motorcycle.rider)}
        >
          <Stack direction="row" sx={{ flexWrap: 'wrap', justifyContent: 'flex-end', gap: 0.75 }}>
            {jobsDue(overview[motorcycle.id]).map((type) => (
              <Chip key={type} color="error" label={t(`maintenance:type.${type}`)} />
            ))}
          </Stack>
        </PanelRow>
      ))}
    </Panel>
  )
}
