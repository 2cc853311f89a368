/*
 * Fills the email sign-up form and the questions that follow it. mailedCode supplies the code that
 * fillSignUp enters.
 */
import type { Page } from '@playwright/test';

import { expect, type Door } from './kivotalk';

export const submit = (page: Page) => page.getByTestId('email-submit').click();

export async function fillSignUp(page: Page, fields: { code: string; password: string; again?: string }) {
  await page.getByPlaceholder('Enter 6-digit email code').fill(fields.code);
  await page.getByPlaceholder('At least 6 characters').fill(fields.password);
  // The repeated password equals the first unless a test passes a different one to provoke a
  // mismatch.
  await page.getByPlaceholder('Re-enter your password').fill(fields.again ?? fields.password);
  await submit(page);
}

/** Asks for a code and reads it in the mailbox. */
export async function mailedCode(page: Page, door: Door, email: string): Promise<string> {
  await page.getByPlaceholder('Enter your email').fill(email);
  await page.getByTestId('email-send').click();
  // The mailbox is read after the page confirms sending; with no mail there the result is an empty
  // string.
  await expect(page.getByText('The verification code has been sent to your email.')).toBeVisible();
  return (await door('mail', { to: email }))[0]?.code ?? '';
}

export async function answerOnboarding(page: Page) {
  // The first Female and the last Male are pressed, which keeps the two answers apart where labels
  // repeat.
  await page.getByText('👩 Female').first().click();
  await page.getByText('👨 Male').last().click();
  await page.getByText('Continue', { exact: true }).click();
}
