/**
 * Stands in for the network lookup and reports wifi every time.
 */
export const getNetWorkInfoApi = async () => ({ type: 'wifi' });
