/** One row of a timing screen. */
export type ScreenshotLap = {
  lap: number
  /** Like "1:45.210". An unclear time is returned as recognised, for the rider to correct. */
  lap_time: string
  /** The time may be misread. */
  is_uncertain?: boolean
  /** The other columns of the row, by their headings. */
  extra_columns?: Record<string, string>
}

export type ScreenshotSessionData = {
  /** In the order they were ridden. */
  laps: ScreenshotLap[]
  total_laps: number
  /** Lap numbers that are missing in between. */
  missing_laps: number[]
  best_lap: Pick<ScreenshotLap, 'lap' | 'lap_time'>
  /** The name in the picture, if it shows several riders. */
  rider?: string
  /** Rows with a lap time that were not used, as recognised. */
  left_out?: string[]
  notes?: string
}

export type ScreenshotParseResult = {
  /** The whole recognised text. */
  ocr_text?: string
  /** Missing if no laps were found. */
  session_data?: ScreenshotSessionData
}

export type ScreenshotsApi = {
  /** `image` holds the file's bytes in Base64. */
  'POST /sessions/parse-screenshot': {
    body: { image: string; context?: string }
    reply: ScreenshotParseResult
  }
}
