/** Two panels side by side, stacked on narrow screens. */
export const chartGrid = {
  display: 'grid',
  gap: 2,
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', md: 'repeat(2, minmax(0, 1fr))' },
}

export const acrossGrid = { gridColumn: '1 / -1' }
