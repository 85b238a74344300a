/*
 * Joins the category ids of the contract with a colour and an icon for display. The order comes
 * from the contract's list and not from the table below.
 */
import Tune from '@mui/icons-material/Tune'
import Event from '@mui/icons-material/Event'
import FitnessCenter from '@mui/icons-material/FitnessCenter'
import Route from '@mui/icons-material/Route'
import Timer from '@mui/icons-material/Timer'
import TrendingUp from '@mui/icons-material/TrendingUp'
import TripOrigin from '@mui/icons-material/TripOrigin'
import TwoWheeler from '@mui/icons-material/TwoWheeler'
import { type AiCoachCategory, aiCoachCategories as ids } from '@/contract/aiCoach'

/**
 * The `Record` type makes the compiler demand an entry for each category, so a new one in the
 * contract can't be left without a look.
 */
const looks: Record<AiCoachCategory, { colour: string; icon: typeof Tune }> = {
  motorcycle: { colour: '#1A2B63', icon: TwoWheeler },
  setup: { colour: '#2E7D32', icon: Tune },
  track: { colour: '#ED6C02', icon: Route },
  tire: { colour: '#9C27B0', icon: TripOrigin },
  session: { colour: '#0288D1', icon: Timer },
  event: { colour: '#D32F2F', icon: Event },
  progress: { colour: '#00796B', icon: TrendingUp },
  training: { colour: '#E65100', icon: FitnessCenter },
}

/** Subjects of questions, in display order. */
export const aiCoachCategories = ids.map((id) => ({ id, ...looks[id] }))
