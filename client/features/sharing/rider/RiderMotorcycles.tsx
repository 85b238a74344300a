/*
 * Shows the motorcycles that one rider has shared, as cards in a list that grows on scrolling. The
 * full shared list is read through a hook and narrowed to the rider by ofRider; Loaded then takes
 * that state and hands the items to the card renderer. Both card actions navigate through one
 * helper, which sends the current path along as router state.
 */
import Build from '@mui/icons-material/Build'
import TwoWheeler from '@mui/icons-material/TwoWheeler'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { MotorcycleCard } from '@/client/features/garage/MotorcycleCard'
import { useSharedMotorcycles } from '@/client/features/garage/motorcyclesService'
import { InfiniteScrollCards } from '@/client/ui/tables/InfiniteScrollCards'
import { Loaded } from '@/client/ui/loading/Loaded'
import { RowActions } from '@/client/ui/tables/RowActions'
import { convertDistance } from '@/client/ui/formats/unitFormatters'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import { ofRider } from './ofRider'

export function RiderMotorcycles({ riderId }: { riderId: string }) {
  const { t } = useTranslation('motorcycles')
  const navigate = useNavigate()
  // Only the path is kept, without query string or hash.
  const { pathname: returnTo } = useLocation()
  // Odometer readings are taken as kilometres and converted to this unit. A missing or zero
  // reading becomes null rather than a converted figure.
  const { distanceUnit: unit } = useUnits()
  // The state carries returnTo, so the opened page can tell where the user came from. void drops
  // the promise that navigate may return.
  const open = (path: string) => void navigate(path, { state: { returnTo } })
  return (
    <Loaded
      reads={ofRider(useSharedMotorcycles(), riderId)}
      empty={{
        icon: <TwoWheeler />,
        title: t('dataSharing:mechanic.noSharedMotorcycles', 'No motorcycles shared by this rider'),
      }}
    >
      {(motorcycles) => (
        <InfiniteScrollCards items={motorcycles}>
          {({ id, odometer, ...motorcycle }) => (
            <MotorcycleCard
              key={id}
              nickname={motorcycle.nickname}
              make={motorcycle.bikeMake}
              model={motorcycle.bikeModel}
              year={motorcycle.productionYear}
              odometer={odometer ? convertDistance(odometer, 'km', unit) : null}
              odometerUnit={unit}
              actions={
                <RowActions
                  view={{
                    label: t('common:viewDetails', 'View Details'),
                    onClick: () => open(`/shared/motorcycles/${id}`),
                  }}
                  others={[
                    {
                      label: t('maintenanceHistory', 'Maintenance History'),
                      icon: <Build fontSize="small" />,
                      onClick: () => open('/maintenance'),
                    },
                  ]}
                />
              }
            />
          )}
        </InfiniteScrollCards>
      )}
    </Loaded>
  )
}
