/**
 * Supplies the English texts of the character form: labels, hints, fill-in templates, popups and
 * messages. Line breaks in a template value count, since the guide's test splits the public_info
 * values at them and looks for each line in ugc-guide.ts; edit both together. Those values hold
 * plain brackets, while the guide escapes them for Markdown. Slots are filled by name:
 * errorToastLength with field Name and length 20 gives "Name cannot exceed 20 characters".
 * fieldLengthLimit uses propname instead of field and starts with a space, so the messages are not
 * interchangeable. The privacy tab values are codes and stay untranslated.
 */
export default {
  pageEditTitle: { label: 'Update Character' },
  pageCreateTitle: { label: 'Create Character' },
  basicSettings: {
    label: 'Basic Settings',
    name: { label: 'Name', placeholder: 'Enter character name' },
    avatar: {
      label: 'Avatar',
      popup_title: 'Avatar',
      popup_content: `
Select up to 9 images for the avatar; one can be set as the primary display image.
Please upload in order
1:1 aspect ratio recommended
Please ensure uploaded images do not violate any copyrights.`,
    },
    gender: { label: 'Gender' },
    tag: { label: 'Tag', placeholder: '+ Add Tag' },
    introduction: {
      label: 'Tagline',
      placeholder:
        "Write a signature line that captures the character's core essence or a heart-fluttering moment.",
    },
    creator_note: {
      label: "Creator's Note",
      placeholder: 'Tell users what inspired you, or which AI model works best with this character.',
    },
    privacySetting: {
      label: 'Privacy Setting',
      tabs: [
        { label: 'Public', value: 'public' },
        { label: 'Private', value: 'private' },
      ],
    },
    role_status_popup: {
      title: 'Public Setting',
      content: `Characters set to public may be selected as recommended and receive a 200 message reward.
If you need to delete or edit a recommended character, please contact Kivotalk via email.`,
    },
  },
  public_info: {
    label: 'Public Info',
    placeholder: 'Write a captivating intro to let others know who this character is.',
    // The values are texts to translate, not codes, so they are typed as any text.
    templates: [
      {
        label1: 'Basic Profile',
        label2: "Use concise info and tags so players can grasp the character's basics instantly.",
        value: `[Height]:
[Occupation/Identity]:
[Zodiac Sign]:
[Physical Traits]:
[MBTI]:
[Birthday]:
[Char's Worldview Intro]:
[Relationship with User]:` as string,
      },
      {
        label1: 'Detailed Profile',
        label2:
          'From basic details to bonds, comprehensively construct the multi-dimensional soul of your character.',
        value: `[Age]:
-Actual Age or Age Range:
-Stage of Life:

[Occupation/Identity]:
-Current Role:
-How They See Themselves in It:

[Height]:
-Value:
-Impression It Gives:

[Zodiac Sign]:
-Sign:
-Traits Taken from the Sign:

[Physical Traits]:
-Overall Look:
-First Impression:
-Special Features:

[MBTI]:
-Type:
-Way of Talking:

[Birthday]:
-Date:
-Special Meaning:

[Char's Worldview Intro]:
-World or Era:
-Daily Surroundings:
-Way of Life:
-People Around Them:

[Relationship with User]:
-Current Relationship:
-Way of Being Together:` as string,
      },
    ],
  },
  opening_dialogue: {
    label: 'Opening Dialogue',
    backstory: {
      label: 'Backstory',
      placeholder:
        'Describe the time, the place and the feelings that make the first meeting exciting or tense.',
    },
    first_message: {
      label: 'First Message',
      placeholder: 'Speak the first line in character, showcasing their unique voice.',
    },
    status_bar: {
      label: 'Status',
      placeholder: `List what to show with each message, for example:

Date: YYYY/MM/DD
Inner Thoughts: what the character is thinking
Outfit: what the character is wearing`,
      label1: 'Before Message',
      label2: 'After Message',
      popup_title: 'Status',
      popup_content:
        'The status bar allows the AI to auto-generate specific situational info at the end (or beginning) of each message, enhancing story continuity. You can ask the AI to track virtual time, the character\'s inner secrets, or shifting outfits. Please use ""command format"" instead of paragraphs and clearly specify subjects (e.g., Character, User) to ensure stable output.',
    },
  },
  advanced_settings: {
    label: 'Advanced Settings',
    npc_label2: 'Supporting NPC',
    npc_btn: 'New NPC',
    npc_label3: 'Enter NPC name',
    npc_label4: "Describe the NPC's relationship to the MC and their traits.",
    npc_name: 'NPC Name',
    npc_content: 'NPC Content',
    npc_popup_title: 'Supporting NPC',
    npc_popup_content:
      'NPCs are key supporting characters. You can define them as best friends, rivals, loyal servants, or mysterious guides. Defining their traits enables immersive multi-character dynamics and rich emotional conflicts.',
    other_info_label: 'Other Info',
    other_info_btn: 'New Info',
    info_label: 'Info',
    other_info_label2: 'The category title you want to add',
    other_info_label3: 'Provide detailed information here.',
    other_info_name: 'Other Info Name',
    other_info_content: 'Other Info Content',
    user_persona_label: "User's Persona",
    user_persona_placeholder: 'Detail the category to add depth to the story.',
    user_persona_popup_title: "User's Persona",
    user_persona_popup_content:
      "This defines the user from the character's perspective. Once established, the character will interact accordingly. Enter your relationship, appearance, or personality keywords here.",
    speaking_style_label: 'Speaking Style',
    speaking_style_placeholder:
      'Describe how the character speaks. For example: short and cool in public, but gentle and playful when alone with the user.',
    life_experience_label: 'Life Experience',
    life_experience_placeholder: "Detail major past events that shaped the character's worldview.",
  },
  personality: {
    label: 'Personality',
    placeholder: `Describe how the character thinks, feels and treats other people.
Personality is the soul of a character!`,
    templates: [
      {
        label1: 'Simple Personality',
        label2: "Focuses on core personality traits and lists the character's distinct likes and dislikes.",
        value: `[Core Personality Keywords]:

[Emotional Interaction Traits]:

[Likes]:

[Dislikes]:

[Contrasting Charms]:

[Hidden Habits]:

[Heart-fluttering Triggers]:` as string,
      },
      {
        label1: 'Detailed Personality',
        label2: 'From emotional interactions to private quirks,creating a captivating character.',
        value: `[Core Personality]:
-On the Surface:
-Deep Inside:
-Usual Behavior:

[Emotional Interaction Traits]:
-How They Show Feelings:
-What Their Heart Needs:
-How Fast They Grow Close:

[Likes]:
-Behaviors:
-Things:
-Situations:

[Dislikes]:
-Behaviors:
-Things:
-Situations:

[Contrasting Charms]:
-Image They Show:
-True Self:
-Reason for the Contrast:

[Hidden Quirks]:
-Private Habits:
-Only Shown Once Close:

[Heart-fluttering Triggers]:
-Behavior:
-Words:
-Situations:` as string,
      },
    ],
  },
  button: { gotIt: 'Got it' },
  subTitle: { firstMessage: 'First Message', publicInfo: 'Public Info' },
  toast: {
    notEmpty: 'Please fill out all required fields.',
    avatarUploading: 'Avatar is uploading, please wait...',
  },
  publicSetting: {
    public: `Once your character is public, it is shown to everyone and everyone can chat with it.

After you delete it, users who have chatted with it can still see the chat history and continue their conversations.`,
    private: 'Set your character to Public and be selected as a recommendation to earn 200 hearts.',
  },
  remainToast: {
    title: 'Do you want to save changes?',
    content: 'You have unsaved changes. Are you sure you want to leave?',
    button1: 'Don’t Save',
    button2: 'Save',
  },
  draftConfirm: { title: 'Confirm save to drafts?', yes: 'Yes', no: 'No' },
  updateToast: {
    title: 'Update Character',
    label1: 'Updates to public characters take effect immediately for all users.',
    label2:
      'If this is a Recommended Character, your changes will be queued for review and will only be visible to users after approval.',
    button1: 'Got it',
  },
  template: 'Template',
  button3: 'Update',
  button4: 'Create',
  postFailed: 'Service exception. Try again later.',
  draftSaveSuccess: 'Your edits have been saved.',
  deleteFirstMessageToast: 'You cannot delete the First Message.',
  fieldLengthLimit: ' %{propname} cannot exceed %{length} characters',
  errorToast: '%{field} cannot be empty',
  errorToastLength: '%{field} cannot exceed %{length} characters',
  applyBtn: 'Apply',
} as const;
