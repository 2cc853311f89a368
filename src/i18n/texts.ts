import type en from './en/catalogue';

type English = typeof en;

/** Fields that hold codes. They are compared, stored and sent, so they are the same in every language. */
type Code = 'value' | 'id' | 'key' | 'selected' | 'type' | 'emoji';

type Translated<Node> = Node extends string
  ? string
  : Node extends number
    ? Node
    : Node extends readonly unknown[]
      ? { readonly [Index in keyof Node]: Translated<Node[Index]> }
      : { readonly [Key in keyof Node]: Key extends Code ? Node[Key] : Translated<Node[Key]> };

/** What a whole language has to hold, and one namespace of it: `export default { ... } satisfies Namespace<'profile'>`. */
export type Catalogue = Translated<English>;
export type Namespace<Name extends keyof English> = Catalogue[Name];

type PathsOf<Node> = Node extends string | number | readonly unknown[]
  ? never
  : { [Key in keyof Node & string]: Key | `${Key}.${PathsOf<Node[Key]>}` }[keyof Node & string];

type NodeAt<Node, Path> = Path extends `${infer Key}.${infer Rest}`
  ? Key extends keyof Node
    ? NodeAt<Node[Key], Rest>
    : never
  : Path extends keyof Node
    ? Node[Path]
    : never;

type PlaceholdersOf<Text> = Text extends `${string}%{${infer Name}}${infer Rest}`
  ? Name | PlaceholdersOf<Rest>
  : Text extends `${string}{{${infer Name}}}${infer Rest}`
    ? Name | PlaceholdersOf<Rest>
    : never;

/** A text, or a whole list or group of texts: "profile.tabs", "chat.affinity". */
export type TextPath = PathsOf<English>;
export type TextAt<Path extends TextPath> = Translated<NodeAt<English, Path>>;
export type TextParams = Readonly<Record<string, string | number>>;

/** Nothing more for a text without placeholders; else a value for each of them. */
export type ParamsOf<Path extends TextPath> = [PlaceholdersOf<NodeAt<English, Path>>] extends [never]
  ? []
  : [params: Readonly<Record<PlaceholdersOf<NodeAt<English, Path>>, string | number>>];
