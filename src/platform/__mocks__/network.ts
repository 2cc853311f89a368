export const networkState = async () => ({ type: 'wifi' });
