import { Keyboard } from 'react-native';

import { currentUserId } from '@/actions/user';
import { submitSurveyApi } from '@/core/api/support';
import { CODES } from '@/core/codes';
import { NO_REPLY } from '@/core/endpoint';
import { useLeaveIfOpen } from '@/core/navigation';
import { withTimeout } from '@/core/timing';
import { sayError, sayTryLater } from '@/core/toast';
import { timeZone } from '@/platform/time-zone';
import { useBusy } from '@/ui/use-busy';

/** Gives the form's content; undefined where it could not be made ready to send. */
type Prepare = () => object | Promise<object | undefined>;

/** Sends a form, one submission at a time. It leaves only when the service has it; else the form stays as it is. */
export function useSurveySubmit(type: string, leave: () => void) {
  const leaveIfOpen = useLeaveIfOpen();
  const [busy, run] = useBusy();

  const send = async (prepare: Prepare) => {
    Keyboard.dismiss();
    const userId = currentUserId() || undefined;
    const content = await prepare();
    if (!content) return sayTryLater();
    const body = { type, content: JSON.stringify(content), userId, userTimeZone: timeZone() };
    const { code, msg } = await withTimeout(submitSurveyApi(body), NO_REPLY);
    if (code !== 0 && code !== CODES.survey_times_limit) return sayTryLater();
    if (code !== 0 && msg) sayError(msg);
    leaveIfOpen(leave);
  };

  return { busy, submit: (prepare: Prepare) => run(() => send(prepare)) };
}
