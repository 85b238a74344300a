/*
 * Fills one rider's garage through the API in two stages. The first creates motorcycles,
 * maintenance records, setups and tires, and returns the records or ids that later steps refer to.
 * The second needs that result: it ties spare parts to the motorcycles and books their use on the
 * maintenance records. Requests run one after another, and a refused one throws, which leaves what
 * was created before it in place.
 */
import type { MotorcycleDraft } from '@/contract/motorcycles'
import type { NewSparePart, SparePart } from '@/contract/spareParts'
import type { NewTire } from '@/contract/tires'
import type { Person } from './ask'
import { season } from './days'

/**
 * Derived from the return value, so a property added there reaches `fillShelf` without a second
 * definition.
 */
export type Garage = Awaited<ReturnType<typeof fillGarage>>

/** Creates two motorcycles, setups for one of them, and tires. */
export async function fillGarage(rider: Person) {
  const add = (body: MotorcycleDraft) => rider('POST /motorcycles', { body })
  const r6 = await add({
    bikeMake: 'Yamaha',
    bikeModel: 'YZF-R6',
    productionYear: 2020,
    odometer: 12_480,
    variant: 'Race build',
    exhaustSystem: 'Full titanium',
  })
  const fireblade = await add({
    bikeMake: 'Honda',
    bikeModel: 'CBR1000RR-R',
    productionYear: 2023,
    odometer: 4230,
    nickname: 'Fireblade',
  })

  const job = { motorcycleId: r6.id, serviceProvider: 'Jan Kowal' }
  // `as const` keeps the type as the literal 'OIL_CHANGE'. Without it, the property would widen to
  // string once it is spread into the body.
  const oil = { type: 'OIL_CHANGE', date: `${season}-05-02`, odometer: 11_020, cost: 89 } as const
  const brakes = {
    type: 'BRAKE_SERVICE',
    date: `${season}-06-12`,
    odometer: 12_100,
    cost: 140,
  } as const
  const oilChange = await rider('POST /maintenance-records', { body: { ...job, ...oil } })
  const brakeService = await rider('POST /maintenance-records', { body: { ...job, ...brakes } })

  const sheet = {
    motorcycleId: r6.id,
    frontCompression: 12,
    frontRebound: 10,
    frontSpring: 95,
    sprocketFront: 15,
    rearCompression: 14,
    rearRebound: 12,
    rearSpring: 100,
    sprocketRear: 46,
    extendedData: { suspension: { front: { preload: '6' }, rear: { rideHeight: '312' } } },
  }
  const dry = await rider('POST /setups', { body: { ...sheet, name: 'Brno hot' } })
  // Same sheet as the dry setup except for two values: rear rebound goes from 12 to 9 and the rear
  // sprocket from 46 to 45. The later properties win over the spread ones.
  const wet = await rider('POST /setups', {
    body: { ...sheet, name: 'Brno wet', rearRebound: 9, sprocketRear: 45 },
  })
  const tires = await fillTires(rider)
  return { r6, fireblade, oilChange, brakeService, setups: { dry, wet }, tires }
}

/** Creates eight tires: the used ones of the season, a new pair and a worn one. */
async function fillTires(rider: Person) {
  const add = async (tire: NewTire) => {
    // The tire is spread last, so 'Slick' and '1126' apply just where it names no type or dot of
    // its own, as the rain tires do.
    const { id } = await rider('POST /tires', { body: { type: 'Slick', dot: '1126', ...tire } })
    return id
  }
  const front = { orientation: 'Front', size: '120/70 R17', purchasePrice: 189 } as const
  const rear = { orientation: 'Rear', size: '180/60 R17', purchasePrice: 245 } as const
  const rain = { make: 'Brennar', model: 'Monsun', type: 'Rain', dot: '3825' } as const
  const medium = { make: 'Torvik', model: 'Apex GP', compound: 'Medium' }
  const soft = { ...medium, compound: 'Soft' }
  // The id of this retired tire is dropped, because nothing refers to it later. This request and
  // the six below make eight tires, as the soft rear has a quantity of 2.
  await add({
    ...rear,
    make: 'Kaizan',
    model: 'Kata Street',
    compound: 'Dual',
    size: '190/55 R17',
    purchasePrice: 169,
    status: 'Retired',
    type: 'Road',
    dot: '0824',
    laps: 214,
    distance: 1104,
  })
  // The properties are evaluated in the order written, so each `await` finishes before the next
  // tire is sent: wet first, soft last.
  return {
    wet: {
      frontTireId: await add({ ...front, ...rain, purchasePrice: 159 }),
      rearTireId: await add({ ...rear, ...rain, size: '190/60 R17', purchasePrice: 199 }),
    },
    dry: {
      frontTireId: await add({ ...front, ...medium }),
      rearTireId: await add({ ...rear, ...medium, status: 'Used', laps: 38, distance: 155.2 }),
    },
    soft: {
      frontTireId: await add({ ...front, ...soft }),
      rearTireId: await add({ ...rear, ...soft, quantity: 2 }),
    },
  }
}

/** Creates spare parts, and what was used of them during the season. */
export async function fillShelf(rider: Person, garage: Garage) {
  const { r6, fireblade, oilChange, brakeService } = garage
  // The minimum of 1 is a default. Parts that set `minQuantity` after the spread replace it, such
  // as the pads with 2 and the oil with 4.
  const onR6 = { location: 'Trailer, box 2', motorcycleId: r6.id, minQuantity: 1 }
  const shelf = { location: 'Garage, shelf A', minQuantity: 1 }
  const any = { ...shelf, universalPart: true }
  const add = (body: NewSparePart) => rider('POST /spare-parts', { body })
  // The replies for pads, oil, filter and slider are kept, since `take` needs their id and unit
  // cost.
  const pads = await add({
    ...onR6,
    name: 'Brake pads, front',
    category: 'BRAKES',
    quantity: 5,
    minQuantity: 2,
    unitCost: 64.5,
    manufacturer: 'Kaizan',
    partNumber: 'KB-214',
  })
  const oil = await add({
    ...any,
    name: 'Engine oil 10W-40, 1 l',
    category: 'FLUIDS_CHEMICALS',
    quantity: 12,
    minQuantity: 4,
    unitCost: 14.9,
  })
  const filter = await add({
    ...onR6,
    name: 'Oil filter',
    category: 'ENGINE_PARTS',
    quantity: 4,
    unitCost: 11.5,
  })
  const slider = await add({
    ...onR6,
    name: 'Crash protector',
    category: 'CRASH_PROTECTION',
    quantity: 2,
    unitCost: 39,
  })
  // Nothing is taken from these parts, so their replies are not kept. The statuses are given
  // explicitly and suit the numbers: the brake fluid has 1 of at least 2, and the bobbins are at 0
  // and ordered.
  const others: NewSparePart[] = [
    {
      ...onR6,
      name: 'Brake lever, folding',
      category: 'CONTROLS_ERGONOMICS',
      quantity: 2,
      unitCost: 79,
    },
    {
      ...onR6,
      name: 'Chain 520, 118 links',
      category: 'CHAIN_SPROCKETS',
      quantity: 1,
      unitCost: 139,
    },
    { ...onR6, name: 'Front sprocket 15T', category: 'CHAIN_SPROCKETS', quantity: 2, unitCost: 24 },
    {
      ...any,
      name: 'Brake fluid DOT 4, 0.5 l',
      category: 'FLUIDS_CHEMICALS',
      quantity: 1,
      minQuantity: 2,
      unitCost: 12,
      status: 'LOW_STOCK',
    },
    {
      ...shelf,
      name: 'Rear stand bobbins',
      category: 'WHEELS_ACCESSORIES',
      quantity: 0,
      unitCost: 18,
      motorcycleId: fireblade.id,
      status: 'ORDERED',
      supplier: 'Pit Box',
    },
    {
      ...any,
      name: 'Lock wire and cable ties',
      category: 'FASTENERS_HARDWARE',
      quantity: 3,
      unitCost: 9,
    },
  ]
  for (const part of others) await add(part)

  type Use = { usedAt: string; maintenanceRecordId?: string; reason?: string }
  // The cost is worked out from the created part: four litres of oil at 14.9 make 59.6. A part
  // without a unit cost counts as 0.
  const take = ({ id: sparePartId, unitCost }: SparePart, quantity: number, use: Use) =>
    rider('POST /spare-parts/usage', {
      body: { sparePartId, quantity, cost: quantity * (unitCost ?? 0), ...use },
    })
  // Date and id come from the same maintenance record, so the oil and the filter are booked on the
  // day of that oil change.
  const forOil = { usedAt: oilChange.date, maintenanceRecordId: oilChange.id }
  await take(oil, 4, forOil)
  await take(filter, 1, forOil)
  await take(pads, 2, { usedAt: brakeService.date, maintenanceRecordId: brakeService.id })
  // No maintenance record belongs to this use, so a reason explains it. Together with the brake
  // service, it takes four of the five pads.
  await take(pads, 2, {
    usedAt: `${season}-08-22T07:30:00Z`,
    reason: 'Worn before the first session',
  })
  // Uses up both protectors that were created, so a larger quantity here would need a larger one
  // above.
  await take(slider, 2, { usedAt: `${season}-07-19T14:10:00Z`, reason: 'Low-sider in turn 9' })
}
