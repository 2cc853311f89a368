/*
 * Supplies Japanese labels for a creator dashboard; %{num1} is the number of public characters
 * needed before weekly reports start.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: 'クリエイターセンター',
  followers: 'フォロワー',
  characters: 'キャラクター',
  chat: 'チャット数',
  showCreator: '公開キャラクターを%{num1}人以上作成すると、次の集計期間から週間レポートが作成されます',
  overview: '概要',
  more: 'もっと見る',
  create: '作成',
  draft: '草稿',
  community: 'コミュニティ',
} satisfies Namespace<'creatorCenter'>;
