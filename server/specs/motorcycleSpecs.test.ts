/*
 * Checks the catalogue of motorcycles against independently stated sprockets and power, using the
 * gearing calculations of the client, and then checks that the server delivers it unchanged. The
 * table is keyed by the machine names, so a machine added to `machines` without a row here fails
 * type checking.
 */
import { expect, test } from 'vitest'
import {
  calculateTopSpeeds,
  generateRpmDataPoints,
} from '@/client/features/garage/gearing/gearingCalculations'
import { join, serve } from '@/test/serve'
import type { machines } from './machines'
import { motorcycleSpecs } from './motorcycleSpecs'

/** Standard sprockets and published power: finds typing errors in gear ratios or torque curves. */
const delivered: Record<keyof typeof machines, [front: number, rear: number, powerHp: number]> = {
  'Aprilia RSV4 RR (2015–2020)': [16, 42, 198],
  'BMW M 1000 RR (2021–2022)': [17, 46, 209],
  'BMW S 1000 RR (2015–2018)': [17, 45, 196],
  'BMW S 1000 RR (2019–2022)': [17, 45, 204],
  'Ducati 1198 (2009–2011)': [15, 38, 168],
  'Ducati 1199 Panigale (2012–2014)': [15, 39, 192],
  'Ducati 899 Panigale (2014–2015)': [15, 44, 146],
  'Ducati 959 Panigale (2016–2019)': [15, 43, 148],
  'Ducati Panigale V2 (2020–2024)': [15, 43, 153],
  'Ducati Panigale V4 (2018–2021)': [16, 41, 211],
  'Ducati Panigale V4 R (2019–2022)': [15, 41, 217],
  'Honda CBR600RR (2003–2006)': [16, 43, 115],
  'Honda CBR600RR (2007–2016)': [16, 42, 118],
  'Honda CBR1000RR Fireblade (2008–2016)': [16, 42, 175],
  'Honda CBR1000RR-R Fireblade (2022–2023)': [16, 43, 215],
  'Kawasaki Ninja 400': [14, 41, 45],
  'Kawasaki Ninja 650': [15, 46, 67],
  'Kawasaki Ninja ZX-4RR': [14, 48, 76],
  'Kawasaki Ninja ZX-6R (2009–2012)': [16, 43, 126],
  'Kawasaki Ninja ZX-6R 636 (2013–2018)': [16, 43, 129],
  'Kawasaki Ninja ZX-10R (2011–2015)': [17, 39, 197],
  'Kawasaki Ninja ZX-10R (2016–2020)': [17, 39, 197],
  'MV Agusta F3 675': [16, 43, 126],
  'Suzuki GSX-R600 (2011–2017)': [16, 43, 124],
  'Suzuki GSX-R750 (2011–2017)': [17, 45, 148],
  'Suzuki GSX-R1000 (2009–2016)': [17, 42, 183],
  'Suzuki GSX-R1000R (2017–2022)': [17, 45, 199],
  'Suzuki SV650 (2003–2008)': [15, 45, 71],
  'Triumph Daytona 675 (2009–2012)': [16, 47, 126],
  'Triumph Daytona 675 (2013–2016)': [16, 46, 126],
  'Triumph Street Triple RS 765 (2017–2019)': [16, 46, 121],
  'Yamaha YZF-R1 (2009–2014)': [17, 47, 180],
  'Yamaha YZF-R1 (2015–2024)': [16, 41, 197],
  'Yamaha YZF-R3': [14, 43, 41],
  'Yamaha YZF-R6 (2003–2005)': [16, 48, 118],
  'Yamaha YZF-R6 (2008–2016)': [16, 45, 127],
  'Yamaha YZF-R6 (2017–2020)': [16, 45, 117],
  'Yamaha YZF-R7': [16, 42, 72],
  'Yamaha YZF-R9': [16, 43, 117],
  'Yamaha YZF1000R Thunderace': [17, 47, 143],
}

test.each(Object.entries(delivered))('the figures of the %s hold together', (name, stated) => {
  // Present for each name, because the catalogue is built from the same `machines` whose keys type
  // the table.
  const spec = motorcycleSpecs[name]!
  const [front, rear, powerHp] = stated

  // Integer-like keys are listed in ascending order, so the ratios run from first gear upwards.
  const ratios = Object.values(spec.gearRatios)
  // Each gear must be strictly lower in ratio than the one before: 2.6, 2.1, 1.8 passes, but 2.6,
  // 2.1, 2.1 fails. First gear has nothing to compare with.
  expect(ratios.every((ratio, index) => index === 0 || ratio < ratios[index - 1]!)).toBe(true)

  // The last entry is taken as the top gear. The limits are wide, so they catch gross errors in
  // ratios or tire size, not small ones.
  const top = calculateTopSpeeds(spec, front, rear).at(-1)!
  expect(top.topSpeedKmh).toBeGreaterThan(180)
  expect(top.topSpeedKmh).toBeLessThan(340)

  const peakHp = Math.max(
    ...generateRpmDataPoints(spec, front, rear, 'Original').map((point) => point.powerHp),
  )
  // The deviation is relative and counts in both directions: for a stated 198 hp the calculated
  // peak must lie between about 194.0 and 202.0.
  expect(Math.abs(peakHp / powerHp - 1)).toBeLessThan(0.02)
})

test('everybody signed in reads the catalogue', async () => {
  // Starts a server, joins it as a user and then reads the catalogue; no team or motorcycle is set
  // up here first.
  const { body } = await (await join(await serve())).get('/specs/motorcycles')
  expect(body).toEqual({ success: true, data: motorcycleSpecs })
})
