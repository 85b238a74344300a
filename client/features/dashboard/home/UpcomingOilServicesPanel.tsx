/*
 * Lists the motorcycles with the distance left until their next oil service, each row linking to
 * its motorcycle. The query result goes through the loading wrapper, which shows placeholder rows
 * or an error text until there is a list to render. An empty list gives a prompt to add a
 * motorcycle instead. Colour and wording of a row both derive from its remaining value, with the
 * helpers shared with the next event card's oil text.
 */
import Opacity from '@mui/icons-material/Opacity'
import TwoWheeler from '@mui/icons-material/TwoWheeler'
import { Button, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Link } from 'react-router'
import { motorcycleName } from '@/client/features/garage/motorcycleName'
import { Loaded } from '@/client/ui/loading/Loaded'
import { Panel } from '@/client/ui/screen/Panel'
import { PanelRow } from '@/client/ui/screen/PanelRow'
import type { OilDue } from '@/contract/stats'
import { useOilServices } from '../dashboardStatsService'
import { HeadLink } from './HeadLink'
import { NothingHere } from './NothingHere'
import { oilColour, wholeDistance } from './oilText'
import { RowsSkeleton } from './RowsSkeleton'

export function UpcomingOilServicesPanel() {
  const { t } = useTranslation('dashboard')
  return (
    <Panel
      title={t('upcomingOilServices.title', 'Upcoming Oil Services')}
      action={
        <HeadLink isPlain to="/motorcycles">
          {t('upcomingOilServices.viewAllButton', 'View All')}
        </HeadLink>
      }
    >
      <Loaded
        reads={useOilServices()}
        failure={t('common:error.loadingData', 'Error loading data. Please try again later.')}
        skeleton={<RowsSkeleton rows={2} />}
      >
        {(motorcycles) =>
          motorcycles.length > 0 ? (
            motorcycles.map((each) => <OilServiceRow key={each.id} motorcycle={each} />)
          ) : (
            <NothingHere
              icon={<TwoWheeler />}
              action={
                <Button component={Link} to="/motorcycles/new" variant="outlined">
                  {t('common:button.addMotorcycle', 'Add Motorcycle')}
                </Button>
              }
            >
              {t('upcomingOilServices.noMotorcycles', 'No motorcycles found.')}
            </NothingHere>
          )
        }
      </Loaded>
    </Panel>
  )
}

function OilServiceRow({ motorcycle }: { motorcycle: OilDue }) {
  const { t } = useTranslation('dashboard')
  const { id, remaining } = motorcycle
  // These values carry no sign, so the wording below is chosen from the distance itself: -120.4
  // reads "Overdue by 120" and 350.6 reads "Due in 351".
  const values = wholeDistance(remaining)
  // Derived from the percentage of the interval, not from the distance, and used for icon and text
  // alike: 20 percent left is still amber, 21 is blue.
  const color = oilColour(remaining)
  return (
    <PanelRow
      to={`/motorcycles/${id}`}
      icon={<Opacity sx={{ color }} />}
      name={motorcycleName(motorcycle)}
    >
      <Typography className="num" sx={{ fontWeight: 500, whiteSpace: 'nowrap', color }}>
        {Math.round(remaining.distance) <= 0
          ? t('oilStatus.overdue', 'Overdue by {{distance}} {{unit}}', values)
          : t('oilStatus.dueIn', 'Due in {{distance}} {{unit}}', values)}
      </Typography>
    </PanelRow>
  )
}
