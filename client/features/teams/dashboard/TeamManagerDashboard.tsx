/*
 * Greets a team manager and shows shortcuts, member figures and widgets for the team. The team,
 * its loading status and its error come from the store. They decide whether the area below the
 * header shows the panels, an error with a retry or a loading state. The header and its shortcuts
 * don't wait for that decision. The member figures are read separately through a query, so they
 * can arrive later than the panels around them.
 */
import CalendarMonth from '@mui/icons-material/CalendarMonth'
import PersonAdd from '@mui/icons-material/PersonAdd'
import TaskAlt from '@mui/icons-material/TaskAlt'
import { Box, Button, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Link } from 'react-router'
import { selectUser } from '@/client/api/authSlice'
import { useAppDispatch, useAppSelector } from '@/client/state/store'
import { fetchTeam } from '@/client/state/teamSlice'
import { useTeam } from '@/client/state/useTeam'
import { AnimatedCounter } from '@/client/ui/figures/AnimatedCounter'
import { ErrorAlert } from '@/client/ui/loading/ErrorAlert'
import { Figures } from '@/client/ui/figures/Figures'
import { LoadingState } from '@/client/ui/loading/LoadingState'
import { PageHeader } from '@/client/ui/screen/PageHeader'
import { Panel } from '@/client/ui/screen/Panel'
import { MyTasksWidget } from '../MyTasksWidget'
import { MyTeamWidget } from '../MyTeamWidget'
import { useTeamMembers } from '../teamQueries'
import { useFreshTeam } from '../useFreshTeam'

/** Home screen of team managers. The panels are rendered once the team has loaded. */
export default function TeamManagerDashboard() {
  const { t } = useTranslation('teams')
  const user = useAppSelector(selectUser)
  // A team in the store wins over an error, so a failed refresh leaves the panels in place. The
  // status not-found counts as an answer too and shows the panels without a team. The error is
  // shown when neither applies.
  const { team, apiStatus, apiError } = useTeam()
  const dispatch = useAppDispatch()
  // Returns nothing that is used here. What is displayed comes from useTeam above.
  useFreshTeam()
  return (
    <>
      <PageHeader
        backButton={false}
        title={t('dashboard.welcomeTeamManager', 'Welcome, {{name}}!', {
          name: user?.name || 'Team Manager',
        })}
        subtitle={team?.name ?? t('dashboard.yourTeam', 'Your Team')}
      >
        <QuickActions />
      </PageHeader>
      {team || apiStatus === 'not-found' ? (
        <Activity />
      ) : apiError ? (
        <ErrorAlert error={apiError} onRetry={() => dispatch(fetchTeam())} sx={{ mt: 3 }} />
      ) : (
        <LoadingState />
      )}
    </>
  )
}

/**
 * May be rendered without a team, so its parts can't take one for granted.
 */
function Activity() {
  const { t } = useTranslation('teams')
  return (
    <>
      <Heading>{t('dashboard.teamOverview', 'Team Overview')}</Heading>
      <Overview />
      <Heading>{t('dashboard.teamActivity', 'Team Activity')}</Heading>
      <Box sx={pair}>
        <MyTeamWidget />
        <MyTasksWidget />
      </Box>
      <Heading>{t('dashboard.upcomingFeatures', 'Upcoming Features')}</Heading>
      <Box sx={pair}>
        <Panel title={t('common:teamCalendar', 'Team Calendar')}>
          {t('common:comingSoon', 'Coming Soon ({{feature}})', { feature: 'Phase 2' })}
        </Panel>
        <Panel title={t('common:raceStrategy', 'Race Strategy')}>
          {t('common:comingSoon', 'Coming Soon ({{feature}})', { feature: 'Phases 3-4' })}
        </Panel>
      </Box>
    </>
  )
}

/**
 * Looks like an h5 but is an h2 in the document, which keeps the outline free of gaps.
 */
const Heading = ({ children }: { children: string }) => (
  <Typography variant="h5" component="h2" sx={{ mt: 3, mb: 1.5 }}>
    {children}
  </Typography>
)

/**
 * One column on narrow screens, two from md upwards. Aligning to the start keeps a short panel
 * from being stretched to the height of its neighbour.
 */
const pair = {
  display: 'grid',
  gap: 2,
  alignItems: 'start',
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', md: 'repeat(2, minmax(0, 1fr))' },
}

/**
 * Plain links to other pages that pass no further instruction along. The path doubles as the key,
 * so two actions can't share one without a key of their own.
 */
function QuickActions() {
  const { t } = useTranslation('teams')
  const actions = [
    { to: '/team', text: t('members.inviteMember', 'Invite Member'), icon: <PersonAdd /> },
    { to: '/tasks', text: t('tasks:actions.createTask', 'Create Task'), icon: <TaskAlt /> },
    { to: '/team/calendar', text: t('common:calendar', 'Calendar'), icon: <CalendarMonth /> },
  ]
  return (
    <>
      {actions.map(({ to, text, icon }) => (
        <Button key={to} component={Link} to={to} variant="outlined" startIcon={icon}>
          {text}
        </Button>
      ))}
    </>
  )
}

function Overview() {
  const { t } = useTranslation('teams')
  // Undefined until the members have arrived. Both member figures are derived from this one list,
  // so they can't contradict each other.
  const members = useTeamMembers().data
  // Tells unknown from none: a missing list gives a dash, an empty one the number 0. With 5
  // members of whom 4 are active, the figures are 4 and 5.
  const count = (list?: unknown[]) => (list ? <AnimatedCounter value={list.length} /> : '–')
  return (
    <Figures
      figures={[
        {
          label: t('members.active', 'Active Members'),
          value: count(members?.filter(({ isActive }) => isActive)),
        },
        { label: t('members.title', 'Team Members'), value: count(members) },
        { label: t('tasks:dashboard.activeTasks', 'Active Tasks'), value: '-' },
        { label: t('common:upcomingEvents', 'Upcoming Events'), value: '-' },
      ]}
    />
  )
}
