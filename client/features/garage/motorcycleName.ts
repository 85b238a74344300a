type Named = { nickname?: string | null; bikeMake?: string; bikeModel?: string }

/** How a motorcycle is called everywhere: by its nickname, else by make and model. */
export const motorcycleName = ({ nickname, bikeMake, bikeModel }: Named) =>
  nickname || [bikeMake, bikeModel].filter(Boolean).join(' ')
