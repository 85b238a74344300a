/*
 * Arranges labelled figures in a grid, two to a row on phones and four on wider screens, so four
 * figures make two rows or one.
 */
import { Box } from '@mui/material'
import { StatGrid } from '@/client/ui/figures/StatGrid'
import { StatItem } from '@/client/ui/figures/StatItem'
import { useIsPhone } from '@/client/ui/theme/breakpoints'

/**
 * Values arrive ready to show, so money must be formatted by the caller. Labels serve as React
 * keys and must differ.
 */
type Props = { figures: { label: string; value: string | number }[] }

/** The four totals above the charts. */
export function CostFigures({ figures }: Props) {
  const isPhone = useIsPhone()
  return (
    <Box sx={{ my: 2.5 }}>
      <StatGrid columns={isPhone ? 2 : 4}>
        {figures.map((figure) => (
          <StatItem key={figure.label} {...figure} />
        ))}
      </StatGrid>
    </Box>
  )
}
