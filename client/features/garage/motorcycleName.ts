type Named = { nickname?: string | null; bikeMake?: string; bikeModel?: string }

/** The nickname, or else make and model. */
export const motorcycleName = ({ nickname, bikeMake, bikeModel }: Named) =>
  nickname || [bikeMake, bikeModel].filter(Boolean).join(' ')
