import { getLanguageAffinityTypes } from '@/core/affinity';
import { useLocalize } from '@/i18n/use-localize';
import { useAppSelector } from '@/state/hooks';

/** Where the two of the open conversation stand: the level, the score as people read it, and what its bar shows. */
export function useAffinity() {
  const localize = useLocalize();
  const score = useAppSelector(({ chat }) => chat.totalScore);
  const progress = useAppSelector(({ chat }) => chat.barProgress);
  const level = getLanguageAffinityTypes(localize).find(({ min, max }) => score >= min && score <= max);
  return { score, level, scoreText: `${score}${level?.suffix ?? ''}`, bar: { progress, isCold: score < 0 } };
}
