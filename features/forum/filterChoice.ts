/** Languages that the feed can be limited to, each by its own name. */
export const feedLanguages = [
  { id: 'hi', title: 'हिन्दी' },
  { id: 'te', title: 'తెలుగు' },
  { id: 'en', title: 'English' },
  { id: 'ta', title: 'தமிழ்' },
  { id: 'kn', title: 'ಕನ್ನಡ' },
];

/**
 * The choice after one of its chips was pressed. "all" stands alone: it comes back when nothing else
 * is left, and goes when something else is chosen.
 */
export function toggleChoice(chosen: readonly string[], pressed: string): string[] {
  if (pressed === 'all') return ['all'];
  const next = chosen.includes(pressed)
    ? chosen.filter((id) => id !== pressed)
    : [...chosen.filter((id) => id !== 'all'), pressed];
  return next.length ? next : ['all'];
}
