/*
 * Puts together the mechanic's home screen: a header with its actions, two rows of figures, due
 * maintenance and the team panels. The figures come from one hook, called in `Tiles`, and each
 * tile gets its own value and loading state. The team panels are passed through `DueMaintenance`,
 * which holds them back until its own data is there, while the tiles above don't wait for it. The
 * dialog for inviting a rider is opened by state kept in the screen itself.
 */
import Add from '@mui/icons-material/Add'
import ChatOutlined from '@mui/icons-material/ChatOutlined'
import EventOutlined from '@mui/icons-material/EventOutlined'
import Groups from '@mui/icons-material/Groups'
import MailOutlined from '@mui/icons-material/MailOutlined'
import OilBarrel from '@mui/icons-material/OilBarrel'
import ShoppingCart from '@mui/icons-material/ShoppingCartOutlined'
import Tune from '@mui/icons-material/Tune'
import TwoWheeler from '@mui/icons-material/TwoWheeler'
import { Box, Button, Typography } from '@mui/material'
import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Link, useNavigate } from 'react-router'
import { selectUser } from '@/client/api/authSlice'
import { TeamPanels } from '@/client/features/teams/TeamPanels'
import { useAppSelector } from '@/client/state/store'
import { tileGrid } from '@/client/ui/tables/cardGrid'
import { PageHeader } from '@/client/ui/screen/PageHeader'
import { SummaryStatTile } from '@/client/ui/figures/SummaryStatTile'
import { InviteRiderDialog } from '../riders/InviteRiderDialog'
import { DueMaintenance } from './DueMaintenance'
import { useMechanicFigures } from './mechanicFigures'

/** Home screen of mechanics: their riders and due maintenance. */
export default function MechanicDashboard() {
  const { t } = useTranslation('dataSharing')
  const navigate = useNavigate()
  // The header's button sets this and the dialog's `onClose` resets it. The dialog stays in the
  // tree all the time and is shown through its `open` prop.
  const [isInviting, setInviting] = useState(false)
  // `||` rather than `??`, so that an empty name is replaced as well and the greeting reads
  // "Welcome, Mechanic!".
  const name = useAppSelector(selectUser)?.name || 'Mechanic'
  return (
    <>
      <PageHeader
        backButton={false}
        label={t('mechanic:dashboardLabel', 'MECHANIC DASHBOARD')}
        title={t('dashboard:welcomeMessage', 'Welcome, {{name}}!', { name })}
        intro={t('mechanic.subtitle', 'Manage your riders and their setups')}
        actionButton={{
          text: t('mechanic.inviteRider', 'Invite Rider'),
          icon: <Add />,
          onClick: () => setInviting(true),
        }}
        secondaryButton={{
          text: t('navigation:maintenance', 'Maintenance'),
          // `void` drops the promise that `navigate` may return, as the click handler has no use
          // for it.
          onClick: () => void navigate('/maintenance'),
        }}
      >
        <Button component={Link} to="/mechanic/riders" variant="outlined">
          {t('navigation:myRiders', 'My Riders')}
        </Button>
      </PageHeader>
      <Tiles />
      <DueMaintenance>
        <Box sx={teamPanels}>
          <TeamPanels />
        </Box>
      </DueMaintenance>
      <InviteRiderDialog open={isInviting} onClose={() => setInviting(false)} />
    </>
  )
}

/**
 * One column on narrow screens, two from `md` on. The minimum of 0 lets a column get narrower than
 * its content; with a plain `1fr`, a long word could push the grid out of the screen.
 */
const teamPanels = {
  display: 'grid',
  gap: 2,
  mt: 2,
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', md: 'repeat(2, minmax(0, 1fr))' },
}

/**
 * Calls the figures' hook here instead of in the screen, so that a figure that arrives renders the
 * tiles again but not the header or the panels.
 */
function Tiles() {
  const { t } = useTranslation('dataSharing')
  // Each entry is an object with `value` and `isLoading` that is spread into its tile, so its keys
  // must match the tile's props. A slow or failed request affects only the tiles fed by it.
  const figures = useMechanicFigures()
  return (
    <>
      <TileRow title={t('mechanic.ridersOverview', 'Riders Overview')}>
        <SummaryStatTile
          {...figures.activeRiders}
          label={t('mechanic.activeRiders', 'Active Riders')}
          icon={<Groups />}
          navigateTo="/mechanic/riders"
        />
        <SummaryStatTile
          {...figures.pendingInvitations}
          label={t('mechanic.pendingInvitations', 'Pending Invitations')}
          icon={<MailOutlined />}
          accent="orange"
          navigateTo="/sharing"
          tab="invitations"
        />
        <SummaryStatTile
          {...figures.newEvents}
          label={t('mechanic.newEvents', 'New Events')}
          icon={<EventOutlined />}
          accent="green"
          navigateTo="/shared/events"
        />
        <SummaryStatTile
          {...figures.newMessages}
          label={t('mechanic.newMessages', 'New Messages')}
          icon={<ChatOutlined />}
          accent="green"
          navigateTo="/messages"
        />
      </TileRow>
      <TileRow title={t('mechanic.garageOverview', 'Garage Overview')}>
        <SummaryStatTile
          {...figures.motorcycles}
          label={t('mechanic.motorcycles', 'Motorcycles')}
          icon={<TwoWheeler />}
          navigateTo="/shared/motorcycles"
        />
        <SummaryStatTile
          {...figures.activeSetups}
          label={t('mechanic.activeSetups', 'Active Setups')}
          icon={<Tune />}
          navigateTo="/shared/setups"
        />
        <SummaryStatTile
          {...figures.dueOilService}
          label={t('mechanic.dueOilService', 'Due Oil Service')}
          icon={<OilBarrel />}
          accent="red"
          navigateTo="/maintenance"
        />
        <SummaryStatTile
          {...figures.partsDemand}
          label={t('mechanic.partsDemand', 'Parts Demand')}
          icon={<ShoppingCart />}
          accent="orange"
          navigateTo="/spare-parts/parts-demand"
        />
      </TileRow>
    </>
  )
}

/**
 * The title is an `h2` that looks like an `h6`, which keeps the order of headings right for screen
 * readers while the text stays small.
 */
const TileRow = ({ title, children }: { title: string; children: ReactNode }) => (
  <section>
    <Typography variant="h6" component="h2" sx={{ mb: 1 }}>
      {title}
    </Typography>
    <Box sx={tileGrid}>{children}</Box>
  </section>
)
