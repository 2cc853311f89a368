/**
 * Supplies the English invitation texts; the slot %{MYCODE} takes the inviter's code and must keep
 * its exact name.
 */
export default {
  enterInvitationCode: 'Enter Invitation Code',
  shareInvitationLang:
    "Come join Kivotalk! Use my invitation code %{MYCODE} to get started, enter it in the 'Edit Profile' page, let's have fun together!",
} as const;
