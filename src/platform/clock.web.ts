/** Browsers only reveal the setting by how they format an hour. */
export const has24Hours = () => !new Intl.DateTimeFormat(undefined, { hour: 'numeric' }).resolvedOptions().hour12
