/*
 * Polish labels for the creator's dashboard, with its figures, drafts and weekly report.
 */
import type { Namespace } from '../texts';

/**
 * %{num1} is the number of public characters needed before weekly reports begin; reports then
 * start with the next period, not at once.
 */
export default {
  pageTitle: 'Centrum twórców',
  followers: 'Obserwujący',
  characters: 'Postacie',
  chat: 'Czaty',
  showCreator:
    'Po stworzeniu co najmniej %{num1} publicznych postaci raport tygodniowy będzie generowany od następnego okresu statystycznego',
  overview: 'Przegląd',
  more: 'Więcej',
  create: 'Stwórz',
  draft: 'Wersja robocza',
  community: 'Społeczność',
} satisfies Namespace<'creatorCenter'>;
