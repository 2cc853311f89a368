/** Refuses what Node and Chromium have but Hermes, Android's engine, lacks: every test would pass, and the phone throw. */

const HELPER = '/^(map|filter|flatMap|reduce|forEach|some|every|find|take|drop|toArray)$/';
/** Told by their names, without types. `Object.keys(x)` takes an argument, and `storage.keys()` gives an array. */
const ITERATORS = [
  '[object.callee.property.name=/^(keys|values|entries)$/][object.arguments.length=0][object.callee.object.name!="storage"]',
  '[object.callee.property.name="matchAll"]',
];

/** What is missing, as a selector, and what to do instead. */
const MISSING = {
  'MemberExpression[property.name="toSorted"]': 'Use [...list].sort().',
  'MemberExpression[object.name=/^(Object|Map)$/][property.name="groupBy"]': 'Group in a loop.',
  'MemberExpression[object.name="Array"][property.name="fromAsync"]': 'Use Promise.all() or a loop.',
  [`MemberExpression[property.name=${HELPER}]:matches(${ITERATORS}), MemberExpression[object.name="Iterator"]`]:
    'Spread the iterator into an array first.',
  'MemberExpression[object.name="Intl"][property.name!=/^(Collator|DateTimeFormat|NumberFormat)$/], VariableDeclarator[init.name="Intl"]':
    'It has Intl.Collator, Intl.DateTimeFormat and Intl.NumberFormat only.',
};

module.exports = {
  meta: { type: 'problem' },
  create: ({ report }) =>
    Object.fromEntries(
      Object.entries(MISSING).map(([selector, advice]) => [
        selector,
        (node) => report({ node, message: `Android's engine lacks this. ${advice}` }),
      ]),
    ),
};
