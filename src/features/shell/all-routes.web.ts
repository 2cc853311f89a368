/// <reference types="expo/types/metro-require" />

/** The browser build's second script: see `split-routes.web.tsx`. */
export const allRoutes = require.context('../../app', true, /\.tsx$/);
