/** Refuses a label written into the code: nobody sees that a screen reader says it in English in every language. */

/** `label`, `tipLabel`, `accessibilityLabel`, `aria-label` and the like. */
const LABEL = '/^(label|\\w+Label|accessibilityHint|aria-label|aria-valuetext|alt)$/';
const WORD = /\p{L}{2}/u;

/** The literals that can end up in a value. Conditions and the arguments of a call, such as a text's path, cannot. */
function literalsIn(node) {
  switch (node?.type) {
    case 'Literal':
      return typeof node.value === 'string' ? [node.value] : [];
    case 'TemplateLiteral':
      return [...node.quasis.map(({ value }) => value.cooked), ...node.expressions.flatMap(literalsIn)];
    case 'ConditionalExpression':
      return [node.consequent, node.alternate].flatMap(literalsIn);
    case 'LogicalExpression':
      return [node.left, node.right].flatMap(literalsIn);
    case 'BinaryExpression':
      return node.operator === '+' ? [node.left, node.right].flatMap(literalsIn) : [];
    case 'MemberExpression':
      return literalsIn(node.object);
    case 'ObjectExpression':
      return node.properties.flatMap(({ value }) => literalsIn(value));
    case 'ArrayExpression':
      return node.elements.flatMap(literalsIn);
    case 'JSXExpressionContainer':
    case 'TSAsExpression':
      return literalsIn(node.expression);
    default:
      return [];
  }
}

module.exports = {
  meta: { type: 'problem' },
  create({ report }) {
    const refuse = (pattern) => (node) => {
      if (!literalsIn(node.value).some((text) => pattern.test(text))) return;
      report({ node, message: "Take the label from the catalogue: localize('common.spoken.close')." });
    };
    return {
      [`JSXAttribute[name.name=${LABEL}], Property[key.name=/[aA]ccessibility(Label|Hint)$/]`]: refuse(WORD),
      // In a table, a label may be the key of a text. The capital tells the text itself from its key.
      'Property[key.name="label"]': refuse(/^\p{Lu}/u),
    };
  },
};
