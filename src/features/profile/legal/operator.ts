import { settings } from '@/platform/settings';

/** The operator in the legal documents, as HTML. */
export const COMPANY = settings.companyName;
export const DOMAINS = settings.companyDomains.join(', ');
export const WEBSITE = `<a href="${settings.webHost}">our website</a>`;
export const MAIL = `<a href="mailto:${settings.companyEmail}">${settings.companyEmail}</a>`;
export const ADDRESS = settings.companyAddress;
