/** A colour between green for the best and red for the worst of the times. */
export function shadeOf(time: number, times: number[]) {
  const [best, worst] = [Math.min(...times), Math.max(...times)]
  if (best === worst) return 'rgba(76, 175, 80, 0.18)'
  const share = (time - best) / (worst - best)
  const [red, green, blue] = [76 + 168 * share, 175 - 108 * share, 80 - 26 * share].map(Math.round)
  return `rgba(${red}, ${green}, ${blue}, 0.25)`
}
