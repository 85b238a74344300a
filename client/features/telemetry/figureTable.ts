/** A table of figures: names to the left, figures to the right, and on phones no room lost between. */
export const figureTable = {
  '& th, & td': { textAlign: 'right', px: { xs: 0.25, sm: 2 }, fontSize: { xs: 13, sm: 14 } },
  '& td': { whiteSpace: 'nowrap' },
  '& th:first-of-type, & td:first-of-type': { textAlign: 'left' },
  '& .wide-only': { display: { xs: 'none', sm: 'table-cell' } },
}
