type Kept =
  | 'token'
  | 'user'
  | 'uiMode'
  | 'csrfToken'
  | 'selectedRiderId'
  | 'uiLanguage'
  | 'oauthState'
  | 'dovezido_ai_pack_hint_dismissed'

/** Reads a text from localStorage or sessionStorage. Null if storage is disabled or missing. */
export function stored(key: Kept, storage: 'localStorage' | 'sessionStorage' = 'localStorage') {
  try {
    return globalThis[storage].getItem(key)
  } catch {
    return null
  }
}
