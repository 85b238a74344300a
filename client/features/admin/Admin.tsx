/*
 * Shows the admin area to administrators as a header, a tab bar and one panel, and sends others to
 * the dashboard. The tabs array drives both the bar and the panel: the selected index picks the
 * entry whose Content is rendered. Each Content sits behind a dynamic import, so its code is split
 * from this page.
 */
import Groups from '@mui/icons-material/Groups'
import Insights from '@mui/icons-material/Insights'
import People from '@mui/icons-material/People'
import Route from '@mui/icons-material/Route'
import Verified from '@mui/icons-material/VerifiedOutlined'
import { Box, Tab, Tabs } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { lazyComponent } from '@/client/ui/loading/lazyComponent'
import { Navigate } from 'react-router'
import { selectUser } from '@/client/api/authSlice'
import { useAppSelector } from '@/client/state/store'
import { PageHeader } from '@/client/ui/screen/PageHeader'

/** In the order of the tab bar. Only the selected tab is mounted, so each starts afresh. */
const tabs = [
  {
    key: 'dashboard.tabs.analytics',
    text: 'Analytics',
    icon: <Insights />,
    Content: lazyComponent(() => import('./analytics/AdminAnalytics')),
  },
  {
    key: 'dashboard.tabs.users',
    text: 'Users',
    icon: <People />,
    Content: lazyComponent(() => import('./users/UserManagement')),
  },
  {
    key: 'dashboard.tabs.teams',
    text: 'Teams',
    icon: <Groups />,
    Content: lazyComponent(() => import('./teams/TeamManagement')),
  },
  {
    key: 'dashboard.tabs.officialTracks',
    text: 'Official Tracks',
    icon: <Verified />,
    Content: lazyComponent(() => import('./tracks/OfficialTracksTab')),
  },
  {
    key: 'dashboard.tabs.userTracks',
    text: 'User Tracks',
    icon: <Route />,
    Content: lazyComponent(() => import('./tracks/UserTracksTab')),
  },
]

export default function Admin() {
  const { t } = useTranslation('admin')
  const user = useAppSelector(selectUser)
  // A position in tabs, starting with Analytics. The Tab elements have no value of their own, so
  // MUI reports their position, and the two orders stay in step.
  const [index, setIndex] = useState(0)
  // Stands below the hooks, which must run on each render, and above Content, so no tab mounts or
  // requests data for others. An absent user is redirected too. With replace, the Back button does
  // not return here and bounce again.
  if (user?.role !== 'ADMIN') return <Navigate to="/dashboard" replace />

  // The index starts at 0 and changes only to positions of rendered tabs, so the entry exists.
  const { Content } = tabs[index]!
  return (
    <Box className="admin-glass-container" sx={room}>
      <PageHeader
        backButton={false}
        title={t('dashboard.title', 'Admin Dashboard')}
        subtitle={t('dashboard.subtitle', 'Manage users and teams, and see how Dovezido is used')}
      />
      <Tabs
        value={index}
        onChange={(_, next: number) => setIndex(next)}
        variant="scrollable"
        scrollButtons={false}
        aria-label={t('dashboard.title', 'Admin Dashboard')}
        sx={{ my: 2, borderBottom: 1, borderColor: 'divider' }}
      >
        {tabs.map(({ key, text, icon }, value) => (
          <Tab
            key={key}
            id={`admin-tab-${value}`}
            aria-controls="admin-panel"
            icon={icon}
            iconPosition="start"
            label={t(key, text)}
          />
        ))}
      </Tabs>
      <div role="tabpanel" id="admin-panel" aria-labelledby={`admin-tab-${index}`}>
        <Content key={index} />
      </div>
    </Box>
  )
}

/**
 * Declared after the component but read only when it renders, by which time the module has been
 * evaluated.
 */
const room = { maxWidth: 1200, mx: 'auto', px: { xs: 2, sm: 4 }, py: { xs: 2, sm: 3.5 } }
