/** The average of each amount and the two before it. */
export const movingAverage = (amounts: number[]) =>
  amounts.map((_, index) => {
    const few = amounts.slice(Math.max(0, index - 2), index + 1)
    return few.reduce((sum, amount) => sum + amount, 0) / few.length
  })
