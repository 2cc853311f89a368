/*
 * Shows the posting rules in a dialog unless storage already holds the mark of an earlier
 * acknowledgement.
 */
import { useState } from 'react';

import { USER_CREATE_FREE_POST_NUM, USER_CREATE_POST_COST_HEART_NUM } from '@/core/api/post-records';
import { CREATE_POST_RULE_NOT_SHOW_KEY } from '@/core/storage-keys';
import { withoutIndent } from '@/core/text/without-indent';
import { useLocalize } from '@/i18n/use-localize';
import { storage } from '@/platform/storage';
import { Dialog } from '@/ui/popups/dialog';

/** Tells what posts cost, at each visit until it is acknowledged. The close mark only puts it off. */
export function CreateToast() {
  const localize = useLocalize();
  // Storage is read once, at mount, and not on later draws.
  const [visible, setVisible] = useState(() => !storage.get(CREATE_POST_RULE_NOT_SHOW_KEY));
  // Leaves storage alone, so the rules return at the next mount. Going back does the same as the
  // close mark, but the dialog's onClose acknowledges.
  const putOff = () => setVisible(false);
  const acknowledge = () => {
    storage.set(CREATE_POST_RULE_NOT_SHOW_KEY, 'Y');
    setVisible(false);
  };
  // num2 is the first post that costs: with 3 free posts it would be 4.
  const rules = localize('createPost.postRulePopup.content', {
    num1: USER_CREATE_FREE_POST_NUM,
    num2: USER_CREATE_FREE_POST_NUM + 1,
    cost1: USER_CREATE_POST_COST_HEART_NUM,
  });
  return (
    <Dialog
      visible={visible}
      title={localize('createPost.postRulePopup.title')}
      onClose={acknowledge}
      onBack={putOff}
      onCloseMark={putOff}
      buttons={[{ title: localize('createPost.postRulePopup.button2'), onPress: acknowledge }]}
    >
      {withoutIndent(rules)}
    </Dialog>
  );
}
