/*
 * Shows the shared checklists that `ofRider` picks for one rider, with a text for the case that
 * there are none. The rider's id serves as the key, so a rider may occur only once in the result.
 */
import { useTranslation } from 'react-i18next'
import { useSharedChecklists } from '@/client/features/events/checklistService'
import { RiderChecklist } from '@/client/features/events/RiderChecklist'
import { Loaded } from '@/client/ui/loading/Loaded'
import { ofRider } from './ofRider'

export function OneRidersChecklist({ riderId }: { riderId: string }) {
  const { t } = useTranslation('dataSharing')
  return (
    <Loaded
      reads={ofRider(useSharedChecklists(), riderId)}
      empty={t('mechanic.noChecklistItems', 'No checklist items found for this rider.')}
    >
      {(checklists) =>
        checklists.map((checklist) => <RiderChecklist key={checklist.rider.id} {...checklist} />)
      }
    </Loaded>
  )
}
