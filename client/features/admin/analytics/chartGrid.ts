/** Two panels side by side, on narrow screens one below the other. */
export const chartGrid = {
  display: 'grid',
  gap: 2,
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', md: 'repeat(2, minmax(0, 1fr))' },
}

export const acrossGrid = { gridColumn: '1 / -1' }
