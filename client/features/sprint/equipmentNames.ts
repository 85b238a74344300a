type Bike = { bikeMake?: string | null; bikeModel?: string | null }
type Tire = { make: string; model: string; uniqueID?: string }

export const bikeName = ({ bikeMake, bikeModel }: Bike) =>
  [bikeMake, bikeModel].filter(Boolean).join(' ')

/** The label distinguishes identical tires, as the team's list has no ids. */
export const tireName = ({ make, model, uniqueID }: Tire) =>
  `${make} ${model}${uniqueID ? ` (${uniqueID})` : ''}`
