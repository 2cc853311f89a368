export interface Section<Item> {
  title: string;
  lists: Item[];
}

/** One section for each category, in the order in which they first occur. */
export function sectionsOf<Item extends { category: string }>(items: readonly Item[]): Section<Item>[] {
  const titles = [...new Set(items.map(({ category }) => category))];
  return titles.map((title) => ({ title, lists: items.filter(({ category }) => category === title) }));
}
