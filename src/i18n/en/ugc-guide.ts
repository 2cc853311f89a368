/**
 * Holds the English guide to creating a character as one Markdown string, in the order in which
 * the form is filled in. The field names in brackets repeat the profile templates in ugc.ts, and a
 * test looks for each template line in the drawn text, so a field renamed there must be renamed
 * here too. Each bracket needs two backslashes: the template literal turns \\[Height\\]: into
 * \[Height\]:, and Markdown then draws [Height]:. With a single backslash the literal would drop
 * it, and Markdown would read the line as a link definition and show nothing. Button names quoted
 * here should follow the form's labels.
 */
export default {
  content: `## Comprehensive Guide to Character Creation: Building a High-Popularity Character from Scratch

Welcome, creator! This guide takes you through the character form step by step: from the first idea to a character that players love to chat with.

---

📖 Table of Contents

Basic Settings: Defining the Soul of Your Character
- Choose a name that players remember
- Write a tagline that makes them curious
- Find the right style for the avatar

Public Info: Creating a Captivating First Impression
- Basic and detailed profile
- How to fill in the fields

Personality:Bringing Depth and Contrast
- Core personality and interaction
- "Gap Moe" (a charming contrast) and red lines

Opening Dialogue: Designing the Perfect First Encounter
- Backstory and mood
- The hook of the first message
- How to use the status

Advanced Settings: Constructing a Complete Worldview
- Supporting NPC
- Other info
- The user's persona

Final Check: Pre-Launch Checklist

---

Basic Settings: Defining the Soul of Your Character

Players decide within the first three seconds whether they want to meet your character. These settings are what they see first.

Basic Info
- Name: Keep it short and easy to remember. You can add a title, such as "Leon, the Night Guard".
- Gender: Choose male, female or others. It shapes how the character sees and expresses itself.

Avatar
- Upload up to 9 images and choose one of them as the main avatar.

💡 Tip: Clear, square images (1:1) look best.

Tag
- Tap "+ Add Tag" and enter a word that describes your character. Players find characters by their tags.
- Good examples are "Tsundere", "Historical", "Campus" and "Yandere".

Tagline
- This is the most important field: one sentence that makes players want to start a chat.
- 🧐 Compare: "He is a nice student" tells players very little. These two taglines make them curious:
  - ✅ Heart-fluttering: "You forgot your umbrella again? Good. Then we have to share mine."
  - ✅ Contrast: "The strictest judge in town, who cries at every cat video."

Creator’s Note
- This is your place to speak to players. Tell them what inspired you, where to find you on social media, or which chat mode you recommend.

Public Setting
- Public: All players can find your character and chat with it.
- Private: Only you can chat with it. This is good for tests or for personal use.

---

Public Info: Creating a Captivating First Impression

This is what players and the AI learn about your character first.
Tap "Template", apply one of the two templates, and fill in the fields.

🔹 Template 1:Basic Profile
- Available Fields: Write a few words for each field, and leave out those that you do not need.

\\[Age\\]:
\\[Height\\]:
\\[Occupation/Identity\\]:
\\[Zodiac Sign\\]:
\\[Physical Traits\\]:
\\[MBTI\\]:
\\[Birthday\\]:
\\[Char's Worldview Intro\\]:
\\[Relationship with User\\]:

💡 Tip: Keep it short. Players should understand the basics at once.

🔹 Template 2:Detailed Profile
- Fields with Hints: The lines under each field show you what to write there.

\\[Age\\]:
-Actual Age or Age Range:
-Stage of Life:

\\[Occupation/Identity\\]:
-Current Role:
-How They See Themselves in It:

\\[Height\\]:
-Value:
-Impression It Gives:

\\[Zodiac Sign\\]:
-Sign:
-Traits Taken from the Sign:

\\[Physical Traits\\]:
-Overall Look:
-First Impression:
-Special Features:

\\[MBTI\\]:
-Type:
-Way of Talking:

\\[Birthday\\]:
-Date:
-Special Meaning:

\\[Char's Worldview Intro\\]:
-World or Era:
-Daily Surroundings:
-Way of Life:
-People Around Them:

\\[Relationship with User\\]:
-Current Relationship:
-Way of Being Together:

---

Personality:Bringing Depth and Contrast

The personality is the character's "brain". It decides how the character thinks, feels and answers.

1. Surface personality: How does the character behave toward strangers? For example: cold and proud.
2. True personality: What is hidden behind that? For example: shy, and afraid of being alone. This contrast is the "Gap Moe".
3. Likes and dislikes: Name real things, such as "likes rainy days, hates being lied to".
4. Heart-fluttering triggers: Which words or actions make the character's heart beat faster?
5. Red lines: What would the character never do or forgive?

---

Opening Dialogue: Designing the Perfect First Encounter

Backstory
- Describe the time, the place and the mood of the first meeting.
- Example: "It is midnight, and the last train has just left. Only the two of you are still on the platform."

First Message
- The first message needs a hook: something that players want to answer.

💡 Tip: Begin with an action and end with an open question.

- Example: (He pushes a cup of hot cocoa across the counter.) "You are late tonight. What happened?"

Status : It shows the character's state at the end or at the beginning of each message. For example:

📅 Date: YYYY/MM/DD
💭 Inner Thoughts: I hope she stays a little longer.
👔 Outfit: a white shirt with rolled-up sleeves

---

Advanced Settings: Constructing a Complete Worldview

Supporting NPC
Add other people to the story, such as a rival, a loyal follower or even a pet. They bring new turns and strong feelings.

Other Info
This is the secret encyclopedia of your world. Write down its legends, weapons, magic or maps, and the character will know them.

User's Persona
Decide who the player is in this story: a childhood friend, or a wanted criminal? It sets the tone in which the character speaks to the player.

---

Final Check: Pre-Launch Checklist

1. Is the tagline catchy?
2. Is the first message easy to answer?
3. Does the status show correctly?
4. Are there any typos?

All done? Then publish your character and let the first chat begin!✨
`,
} as const;
