import { Button } from '@mui/material'
import { Link } from 'react-router'

/** Opens the coach with a prepared question, which the user still has to send. */
export const CoachLink = ({ question, label }: { question: string; label: string }) => (
  <Button
    size="small"
    component={Link}
    to="/ai-coach"
    state={{ category: 'training', customQuestion: question }}
    sx={{ ml: -1, mt: 'auto', alignSelf: 'flex-start' }}
  >
    {label}
  </Button>
)
