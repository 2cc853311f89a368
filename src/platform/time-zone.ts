/** The device's time zone, as in "Europe/Berlin". In a file of its own: the local service reads the endpoint tables, which need it. */
export const timeZone = () => Intl.DateTimeFormat().resolvedOptions().timeZone;
