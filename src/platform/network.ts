import NetInfo from '@react-native-community/netinfo';

/** Kind of connection and whether the internet answers, as the system tells it; empty when it does not. */
export const getNetWorkInfoApi = (): Promise<object> => NetInfo.fetch().catch(() => ({}));
