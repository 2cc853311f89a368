/**
 * Supplies the English texts for a submission history, with pageTitle as a plain string instead of
 * an object with a label.
 */
export default { pageTitle: 'Submission History', submitted: 'Submitted', status: 'Status' } as const;
