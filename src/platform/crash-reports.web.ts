import type { ComponentType } from 'react';

/** The browser build is for development and tests: its errors stay in the console. */
export const withCrashReports = (Root: ComponentType) => Root;
export const setCrashUser = (_user: { id: string; email?: string } | null) => {};
