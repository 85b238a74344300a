import { Card, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { Figure } from './Figure'

type Props = {
  label: string
  value: ReactNode
  /** An explanation: "Good", "−0.731 s on last visit". */
  note?: ReactNode
  noteColor?: string
}

/** A card with one key figure, for the top of a screen. */
export const StatTile = ({ label, value, note, noteColor = 'success.main' }: Props) => (
  <Card sx={{ px: '18px', py: 2 }}>
    <Typography variant="caption" component="div" sx={{ fontWeight: 500, color: 'text.secondary' }}>
      {label}
    </Typography>
    <Typography component="div" variant="h2" className="num" sx={{ fontSize: '2rem', mt: 0.75 }}>
      <Figure>{value}</Figure>
    </Typography>
    {note && (
      <Typography
        variant="caption"
        component="div"
        sx={{ mt: 0.75, fontWeight: 500, color: noteColor }}
      >
        {note}
      </Typography>
    )}
  </Card>
)
