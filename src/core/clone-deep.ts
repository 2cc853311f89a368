/** A copy that shares nothing with the original. Holds what JSON can hold. */
export const cloneDeep = <T>(value: T = {} as T): T => JSON.parse(JSON.stringify(value)) as T;
