/** Bright colours, visible on satellite images in sunlight. */
export const mapColours = {
  startFinish: '#00ff00',
  sector: '#ffff00',
  outline: '#00bfff',
  corner: '#ff9800',
  officialCorner: '#9c27b0',
  suggestion: '#ffeb3b',
}
