/*
 * Loads the equipment of an event together with the rider's garage and hands both to the form,
 * inside a panel titled by mode. The form appears as soon as equipment, motorcycles and tires are
 * there; setups may follow later. Until then the stored setup alone is on offer, so the current
 * selection can already be displayed.
 */
import { Skeleton } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useMotorcycles } from '@/client/features/garage/motorcyclesService'
import { useSetups } from '@/client/features/garage/setupService'
import { useTires } from '@/client/features/tires/tireService'
import { Loaded } from '@/client/ui/loading/Loaded'
import { Panel } from '@/client/ui/screen/Panel'
import { nonBlockingQuery, combineQueries } from '@/client/ui/loading/queryState'
import type { Event } from '@/contract/events'
import { useEventEquipment } from '../eventEquipmentService'
import { EquipmentForm } from './EquipmentForm'
import { setupsWith } from './garageChoices'

/** Before the event the planned equipment, during it the actual equipment, afterwards read-only. */
export type PlannerMode = 'planning' | 'active' | 'review'

type Props = { event: Event; mode?: PlannerMode }

/** Motorcycle, setup and tires for an event. */
export function EventEquipmentPlanner({ event, mode = 'planning' }: Props) {
  const { t } = useTranslation('events')
  const titles = {
    planning: t('eventHub.equipment.planTitle', 'Planned Equipment'),
    active: t('eventHub.equipment.actualTitle', 'Current Equipment'),
    review: t('eventHub.equipment.reviewTitle', 'Equipment Used'),
  }
  // The order here must match the tuple taken apart in the render function below. Setups do not
  // block, so they can still be undefined there, which `setups ?? []` and `hasAllSetups` account
  // for.
  const reads = combineQueries(
    useEventEquipment(event.id),
    useMotorcycles(true),
    useTires(true),
    nonBlockingQuery(useSetups(false, mode !== 'review')), // riders may have a setup for every event, so there can be many
  )
  return (
    <Panel title={titles[mode]}>
      <Loaded reads={reads} isFresh skeleton={<FieldsSkeleton mode={mode} />}>
        {([{ planned, actual }, motorcycles, tires, setups]) => {
          // Planning ignores actual equipment. In the other modes the plan fills in until actual
          // equipment exists: with a planned "hot" setup and `actual` null, the active form starts
          // with "hot".
          const shown = mode === 'planning' ? planned : (actual ?? planned)
          return (
            <EquipmentForm
              event={event}
              mode={mode}
              shown={shown}
              actual={actual}
              garage={{
                motorcycles,
                tires,
                setups: setupsWith(shown, setups ?? []),
                hasAllSetups: !!setups,
              }}
            />
          )
        }}
      </Loaded>
    </Panel>
  )
}

/**
 * The review form has no save button, so its placeholder is lower: 172 instead of 212 pixels on
 * the narrowest screens.
 */
const FieldsSkeleton = ({ mode }: { mode: PlannerMode }) => (
  <Skeleton
    variant="rounded"
    sx={{ height: mode === 'review' ? { xs: 172, sm: 144 } : { xs: 212, sm: 202 } }}
  />
)
