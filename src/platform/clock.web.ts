/** Whether this device counts hours to 24. A browser tells it by the way it writes an hour. */
export const has24Hours = () => !new Intl.DateTimeFormat(undefined, { hour: 'numeric' }).resolvedOptions().hour12
