/** Kilometres on a row of `motorcycle` now: the reading typed last and what was ridden since. */
export const currentOdometer = 'motorcycle.odometer'
