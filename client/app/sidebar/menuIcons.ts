import BuildOutlined from '@mui/icons-material/BuildOutlined'
import CalendarMonthOutlined from '@mui/icons-material/CalendarMonthOutlined'
import ChatBubbleOutlineOutlined from '@mui/icons-material/ChatBubbleOutlineOutlined'
import ChecklistOutlined from '@mui/icons-material/ChecklistOutlined'
import CompareArrows from '@mui/icons-material/CompareArrows'
import DashboardOutlined from '@mui/icons-material/DashboardOutlined'
import DescriptionOutlined from '@mui/icons-material/DescriptionOutlined'
import DonutLargeOutlined from '@mui/icons-material/DonutLargeOutlined'
import EmojiEventsOutlined from '@mui/icons-material/EmojiEventsOutlined'
import EventOutlined from '@mui/icons-material/EventOutlined'
import FitnessCenterOutlined from '@mui/icons-material/FitnessCenterOutlined'
import FolderSharedOutlined from '@mui/icons-material/FolderSharedOutlined'
import GroupsOutlined from '@mui/icons-material/GroupsOutlined'
import Inventory2Outlined from '@mui/icons-material/Inventory2Outlined'
import LayersOutlined from '@mui/icons-material/LayersOutlined'
import MailOutlined from '@mui/icons-material/MailOutlined'
import PeopleAltOutlined from '@mui/icons-material/PeopleAltOutlined'
import PsychologyOutlined from '@mui/icons-material/PsychologyOutlined'
import QueryStatsOutlined from '@mui/icons-material/QueryStatsOutlined'
import Route from '@mui/icons-material/Route'
import SettingsOutlined from '@mui/icons-material/SettingsOutlined'
import ShareOutlined from '@mui/icons-material/ShareOutlined'
import SportsMotorsportsOutlined from '@mui/icons-material/SportsMotorsportsOutlined'
import SportsScore from '@mui/icons-material/SportsScore'
import TaskAltOutlined from '@mui/icons-material/TaskAltOutlined'
import Timelapse from '@mui/icons-material/Timelapse'
import TimerOutlined from '@mui/icons-material/TimerOutlined'
import TuneOutlined from '@mui/icons-material/TuneOutlined'
import TwoWheelerOutlined from '@mui/icons-material/TwoWheelerOutlined'
import VideocamOutlined from '@mui/icons-material/VideocamOutlined'
import WbSunnyOutlined from '@mui/icons-material/WbSunnyOutlined'
import type { SvgIcon } from '@mui/material'

/** By the id of the menu entry. Entries of a submenu have no icon. */
export const menuIcons: Record<string, typeof SvgIcon> = {
  dashboard: DashboardOutlined,
  motorcycles: TwoWheelerOutlined,
  setups: TuneOutlined,
  gearing: SettingsOutlined,
  tires: DonutLargeOutlined,
  'spare-parts': Inventory2Outlined,
  maintenance: BuildOutlined,
  sessions: TimerOutlined,
  events: EventOutlined,
  tracks: Route,
  'analytics-overview': QueryStatsOutlined,
  'track-pbs': EmojiEventsOutlined,
  'tire-analytics': DonutLargeOutlined,
  'session-comparison': CompareArrows,
  'weather-impact': WbSunnyOutlined,
  'ai-coach': PsychologyOutlined,
  'race-ready': FitnessCenterOutlined,
  'onboard-studio': VideocamOutlined,
  'onboard-overlay': LayersOutlined,
  checklists: ChecklistOutlined,
  documents: DescriptionOutlined,
  'data-sharing': ShareOutlined,
  messages: ChatBubbleOutlineOutlined,
  'my-riders': SportsMotorsportsOutlined,
  'shared-motorcycles': TwoWheelerOutlined,
  'shared-setups': TuneOutlined,
  'shared-gearing': SettingsOutlined,
  'shared-sessions': TimerOutlined,
  'shared-events': EventOutlined,
  'shared-checklists': ChecklistOutlined,
  'team-overview': GroupsOutlined,
  'team-members': PeopleAltOutlined,
  'team-invitations': MailOutlined,
  'team-resources-page': FolderSharedOutlined,
  'team-resources': FolderSharedOutlined,
  tasks: TaskAltOutlined,
  calendar: CalendarMonthOutlined,
  'sprint-races': SportsScore,
  'endurance-races': Timelapse,
}
