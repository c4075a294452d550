export const activityInterestTags: [id: number, name: string][] = [
  [21910, 'Art & Culture'],
  [21915, 'Classes & Workshops'],
  [21911, 'Food & Drink'],
  [21909, 'Outdoor Activities'],
  [21916, 'Seasonal and Special Occasions'],
  [21912, 'Tickets & Passes'],
  [21913, 'Tours, Sightseeing & Cruises'],
]
