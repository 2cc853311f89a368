/** For recycling lists. On a device a covered screen keeps its sizes by itself; see the browser's form. */
export const KEEPS_LAYOUT: object = {};
