type Bike = { bikeMake?: string | null; bikeModel?: string | null }
type Tire = { make: string; model: string; uniqueID?: string }

export const bikeName = ({ bikeMake, bikeModel }: Bike) =>
  [bikeMake, bikeModel].filter(Boolean).join(' ')

/** The team's list of tires has no ids to tell them apart. */
export const tireName = ({ make, model, uniqueID }: Tire) =>
  `${make} ${model}${uniqueID ? ` (${uniqueID})` : ''}`
