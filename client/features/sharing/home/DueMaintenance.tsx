/*
 * Lists the shared motorcycles that have work due, each as a link with one chip per job. Two reads
 * are combined, the motorcycles and an overview looked up by motorcycle id, and `jobsDue` turns an
 * overview entry into job types. The same function decides whether a motorcycle appears and which
 * chips it gets, so the two can't disagree.
 */
import Build from '@mui/icons-material/Build'
import { Chip, Stack } from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { useLocation } from 'react-router'
import { useMaintenanceOverview } from '@/client/features/garage/garageOverviewService'
import { motorcycleName } from '@/client/features/garage/motorcycleName'
import { useSharedMotorcycles } from '@/client/features/garage/motorcyclesService'
import { personName } from '@/client/features/garage/owners'
import { Loaded } from '@/client/ui/loading/Loaded'
import { Panel } from '@/client/ui/screen/Panel'
import { PanelRow } from '@/client/ui/screen/PanelRow'
import { combineQueries, useIsWaitingFor } from '@/client/ui/loading/queryState'
import type { MaintenanceOverviewEntry, SharedMotorcycle } from '@/contract/sharing'

/**
 * A motorcycle without an overview entry falls back to an empty one and has no jobs. An oil
 * service counts only at high priority. The set removes repeats: a high oil service plus a due
 * `OIL_CHANGE` gives one chip, which also keeps the chips' keys unique.
 */
const jobsDue = ({ nextOilService, dueMaintenance = [] }: MaintenanceOverviewEntry = {}) => [
  ...new Set([
    ...(nextOilService?.priority === 'high' ? ['OIL_CHANGE'] : []),
    ...dueMaintenance.map(({ type }) => type),
  ]),
]

/**
 * Motorcycles with due maintenance; hidden if there are none. `children` wait until this has
 * loaded, to avoid a layout shift.
 */
export function DueMaintenance({ children }: { children: ReactNode }) {
  const { t } = useTranslation('dataSharing')
  const reads = combineQueries(useSharedMotorcycles(), useMaintenanceOverview())
  // Concerns only the children; the panel handles loading and failure through `Loaded`.
  const isHeld = useIsWaitingFor(reads)
  return (
    <>
      {/* shows an error: an empty space would be read as "nothing to do" */}
      <Loaded
        reads={reads}
        skeleton={null}
        failure={t('maintenance:fetchError', 'Failed to fetch maintenance records')}
      >
        {([motorcycles, overview]) => {
          const due = motorcycles.filter(({ id }) => jobsDue(overview[id]).length > 0)
          // Without this, an empty panel with a title would remain.
          if (due.length === 0) return null
          return (
            <Panel title={t('mechanic.dueMaintenance', 'Due Maintenance')}>
              {due.map((motorcycle) => (
                <Job
                  key={motorcycle.id}
                  {...{ motorcycle }}
                  jobs={jobsDue(overview[motorcycle.id])}
                />
              ))}
            </Panel>
          )
        }}
      </Loaded>
      {!isHeld && children}
    </>
  )
}

function Job({ motorcycle, jobs }: { motorcycle: SharedMotorcycle; jobs: string[] }) {
  const { t } = useTranslation('maintenance')
  // The current path travels along in the link's state, because this list can be shown under more
  // than one address.
  const { pathname: returnTo } = useLocation()
  return (
    <PanelRow
      to={`/shared/motorcycles/${motorcycle.id}`}
      state={{ returnTo }}
      icon={<Build color="error" />}
      name={motorcycleName(motorcycle)}
      facts={personName(motorcycle.rider)}
    >
      <Stack direction="row" sx={{ flexWrap: 'wrap', justifyContent: 'flex-end', gap: 0.75 }}>
        {jobs.map((type) => (
          <Chip key={type} color="error" label={t(`type.${type}`)} />
        ))}
      </Stack>
    </PanelRow>
  )
}
