/** Less padding, so that a small table fits on a phone. */
export const tightTable = {
  '& .MuiTableCell-root': { px: { xs: 0.25, sm: 1.25 }, whiteSpace: 'normal' },
  '& .MuiTableCell-root:first-of-type': { pl: { xs: 0 } },
  '& .MuiTableCell-root:last-of-type': { pr: { xs: 0 } },
}
