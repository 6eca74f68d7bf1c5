/** On phones the fonts are part of the installed app. */
export function registerFonts() {}
