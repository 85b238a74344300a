type Kept =
  | 'token'
  | 'user'
  | 'uiMode'
  | 'csrfToken'
  | 'selectedRiderId'
  | 'uiLanguage'
  | 'oauthState'
  | 'dovezido_ai_pack_hint_dismissed'

/** A text that this browser kept; nothing where storage is switched off, or outside a browser. */
export function stored(key: Kept, storage: 'localStorage' | 'sessionStorage' = 'localStorage') {
  try {
    return globalThis[storage].getItem(key)
  } catch {
    return null
  }
}
