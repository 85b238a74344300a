import Tune from '@mui/icons-material/Tune'
import Event from '@mui/icons-material/Event'
import FitnessCenter from '@mui/icons-material/FitnessCenter'
import Route from '@mui/icons-material/Route'
import Timer from '@mui/icons-material/Timer'
import TrendingUp from '@mui/icons-material/TrendingUp'
import TripOrigin from '@mui/icons-material/TripOrigin'
import TwoWheeler from '@mui/icons-material/TwoWheeler'
import type { AiCoachCategory } from '@/contract/aiCoach'

/** Subjects of questions, in display order. */
export const aiCoachCategories: {
  id: AiCoachCategory
  colour: string
  icon: typeof Tune
}[] = [
  { id: 'motorcycle', colour: '#1A2B63', icon: TwoWheeler },
  { id: 'setup', colour: '#2E7D32', icon: Tune },
  { id: 'track', colour: '#ED6C02', icon: Route },
  { id: 'tire', colour: '#9C27B0', icon: TripOrigin },
  { id: 'session', colour: '#0288D1', icon: Timer },
  { id: 'event', colour: '#D32F2F', icon: Event },
  { id: 'progress', colour: '#00796B', icon: TrendingUp },
  { id: 'training', colour: '#E65100', icon: FitnessCenter },
]
