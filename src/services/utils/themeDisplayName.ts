const shortNames: Partial<Record<string, string>> = {
  'Theatre (Broadway etc)': 'Theatre Trip',
  'Music & Concerts (Festivals)': 'Music & Concerts',
}

export const themeDisplayName = (name: string) => shortNames[name] ?? name
