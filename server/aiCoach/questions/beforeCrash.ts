const itsTime =
  /[\s,]+(?:davor|vorher|zuvor|before(?: (?:that|it|then|the crash))?|przedtem|wcze[sś]niej|przed tym|antes(?: de eso)?)(?=\s*[?!.]*\s*$)/iu

/** "I just crashed, what was my best lap before that?" means the ride of the crash, and not the one before it. */
export const withoutTimeOfCrash = (question: string) => question.replace(itsTime, '')
