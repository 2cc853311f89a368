/**
 * For recycling lists. The router takes a covered screen out of the layout, where such a list measures every row as
 * 0 high, forgets its place and reports rows as seen. A screen that holds one is therefore only made invisible.
 */
export const KEEPS_LAYOUT: object = { dataSet: { keepsLayout: true } };

const rule = document.createElement('style');
rule.textContent = `[style*="display: none"]:has([data-keeps-layout]) { display: flex !important; visibility: hidden; }`;
document.head.append(rule);
