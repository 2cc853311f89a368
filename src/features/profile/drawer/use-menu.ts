/*
 * Builds the settings drawer's list as a mix of titled sections and single rows, each row pairing
 * a title with a press handler. The fixed rows take their titles from the translations and lead to
 * pages inside the app, in some cases after an analytics event. The rows at the end come from the
 * app config in the store, keep their labels as configured and open web pages. The array is built
 * anew whenever the hook runs.
 */
import { triggerEvent } from '@/core/analytics';
import { FAQ_CLICK, PERSONA_CLICK } from '@/core/event-names';
import { openPage, openWebPage } from '@/core/navigation';
import { MESSAGE_SOURCE, PAY_ENTRY } from '@/core/pay-tags';
import { useLocalize } from '@/i18n/use-localize';
import { configValue } from '@/state/config';
import { useAppSelector } from '@/state/hooks';

/**
 * A row has onPress and a section has rows, so either property tells the two apart in the mixed
 * array that useMenu returns.
 */
export interface MenuRow {
  title: string;
  onPress: () => void;
}

export interface MenuSection {
  title: string;
  rows: MenuRow[];
}

interface ConfiguredLink {
  label?: string;
  /** A web address. */
  value: string;
}

const openHearts = () => openPage('/messages', { from: PAY_ENTRY.type4, source: MESSAGE_SOURCE.mymessages });

const openTasks = () =>
  openPage('/messages', { type: 'reward', source: MESSAGE_SOURCE.setting_task, from: PAY_ENTRY.type5 });

function openPersonas() {
  void triggerEvent(PERSONA_CLICK, { source: 'setting' });
  openPage('/persona');
}

function openFaq() {
  void triggerEvent(FAQ_CLICK, { source: 'setting' });
  openPage('/faq-lists');
}

function openLink({ label = '', value }: ConfiguredLink) {
  // The event name follows the label: "Forum" reports forum_click, and a link without a label
  // reports _click.
  void triggerEvent(`${label.toLowerCase()}_click`);
  openWebPage(value);
}

/** What the settings drawer lists. Every row but the theme's closes it. */
export function useMenu(close: () => void, chooseTheme: () => void): (MenuRow | MenuSection)[] {
  const localize = useLocalize();
  // The type argument checks nothing at run time, hence the Array.isArray test below: a missing
  // value or one that is no list adds no rows.
  const links = useAppSelector(({ config }) => configValue<ConfiguredLink[]>(config.config, 'forum_config'));
  // Closes the drawer first and then opens the target, so the order of the two calls matters here.
  const row = (title: string, open: () => void): MenuRow => ({
    title,
    onPress() {
      close();
      open();
    },
  });
  return [
    {
      title: localize('profile.myAccount.label'),
      rows: [
        row(localize('profile.editProfile.label'), () => openPage('/edit-profile')),
        row(localize('profile.accountSetting.label'), () => openPage('/settings')),
        row(localize('profile.myMessages.label'), openHearts),
        row(localize('chat.persona.label'), openPersonas),
      ],
    },
    {
      title: localize('profile.contactUs.label'),
      rows: [
        row(localize('profile.feedback.label1'), openFaq),
        row(localize('profile.feedback.label'), () => openPage('/survey')),
      ],
    },
    row(localize('profile.tasksAndAchievements.label'), openTasks),
    {
      title: localize('profile.userAgreements.label'),
      rows: [
        row(localize('profile.privacyPolicy.label'), () => openPage('/policy')),
        row(localize('profile.termsAndConditions.label'), () => openPage('/service')),
      ],
    },
    { title: localize('profile.theme.label'), onPress: chooseTheme },
    row(localize('profile.language.label'), () => openPage('/language-setting')),
    ...(Array.isArray(links) ? links : []).map((link) => row(link.label ?? '', () => openLink(link))),
  ];
}
