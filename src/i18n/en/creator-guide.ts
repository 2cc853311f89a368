export default {
  pageTitle: 'Creator Community Guidelines',
  content: `Dear creators,

Thank you for bringing your characters to life on Kivotalk! We want this to be a creative, positive and safe place for everyone.
To keep it that way, we review characters according to the guidelines below.

## I. Original Content Requirements

Everything about your character has to be your own work: its images, background, story and personality.
Please do not publish characters that are clearly taken from films, series, animation, novels or games, and do not use images of real people in a way that violates their rights.

## II. Intellectual Property Protection

Do not copy or use other people's work without their permission. If we confirm a violation, we handle it according to our platform policies.

## III. Content Safety & Protection of Minors

Explicit or improper sexual content is not allowed. Never publish anything that shows, involves, implies or suggests minors in unsuitable situations.

## IV. Respect & Anti-Discrimination Policy

Discrimination, hate and insults have no place here. Do not portray any country, region, ethnic group or its history in a disrespectful way.

---

We review the content on our platform. If a character breaks these guidelines, we may remove it, restrict features of the account or take other measures.

## How You Can Help

Have you seen a character or content that may break these guidelines? Please report it to us. Every report helps to keep Kivotalk safe.

### How to Report:

Open the chat page of the character, tap the “⋯” icon at the top right, then choose “Report”.
`,
} as const;
