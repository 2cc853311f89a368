/**
 * Explains in English which characters are banned and what follows for users and creators. The
 * content is one Markdown text in a template literal, so its layout is part of the value. The
 * three blanks before the inner hyphens nest those points under the numbered ones; without them
 * the bullets would leave their number. Headings and lists start at the left edge for the same
 * reason, although the code around them is indented.
 */
export default {
  pageTitle: 'Community Guidelines',
  content: `## Which Characters We Ban

Everyone should feel safe on Kivotalk. We ban a character if its images, texts or messages contain any of the following:

1. Sexual content that harms people, such as:
   - CSAM/CP, or any sexual content that involves minors
   - Sexual violence or sex without consent
   - Sexual images of real people
2. Extreme violence, such as:
   - Torture, cruelty or gore
   - Praise for suicide, self-harm or terrorism
3. Hate and harassment: attacks on people because of their race, nationality, religion, gender, sexual orientation or disability.

## What Happens to a Banned Character

When a character is banned, this changes for everyone:

- Access: The character can no longer be found on Kivotalk.
- Interaction: No new messages can be sent to the character.
- History: You can still read your past chats, but you cannot continue them.

## Penalties for Creators

Anyone can make a mistake. But if you break these rules repeatedly, we limit your account.

This is what changes for you:

- Profile: Your profile page is hidden.
- New characters: You can no longer create or publish public characters.
`,
} as const;
