/** The colour palette. In CSS the colours are custom properties: `navy800` is `var(--navy-800)`. */
export const colours = {
  navy950: '#081026',
  navy900: '#0d1a3a',
  navy800: '#14264f',
  navy700: '#1d3568',
  navy100: '#dfe5f2',
  navy50: '#eff2f8',
  red600: '#d01f35',
  red700: '#ad152a',
  red50: '#fdecee',
  green700: '#157347',
  green50: '#e6f4ec',
  amber700: '#b45309',
  amber50: '#fdf1e0',
  blue700: '#1d5fa8',
  blue50: '#e7f0fa',
  /** The background of the page. */
  ground: '#e9edf4',
  text: '#1a2336',
  text2: '#505b71',
  /** For units and hints: the lightest text that is still readable in sunlight. */
  text3: '#646e86',
  line: 'rgba(20,38,79,.10)',
  /** Borders of fields and outlined buttons, with a contrast of 3:1 to the background. */
  edge: '#65728b',
}

const variableName = (name: string) => `--${name.replace(/(\D)(\d)/, '$1-$2')}`

export const colourVariables = Object.fromEntries(
  Object.entries(colours).map(([name, colour]) => [variableName(name), colour]),
)
