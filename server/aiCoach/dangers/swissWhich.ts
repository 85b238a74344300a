/** Tells the Swiss "welli", which asks "which", from a brake disc that is "wellig". */

const asksWhich =
  /^(\s*(?:(?:und|ok|hey|sali|hoi),? )*)welli(?= .*(?<!\p{L})(?:isch|sind|han|hani|hät)(?!\p{L}))/iu

/** "Welli Übersetzig isch grad druf?" */
export const spellSwissWhich = (text: string) => text.replace(asksWhich, '$1welche')
