const inScreen = /^(use)?[A-Z]/;

const nameOf = ({ id, parent }) =>
  id?.name ?? (parent.type === 'VariableDeclarator' && parent.id.name);

/** Whether a function can still be running when the farmer has left the screen that called it. */
const runsLate = (node) =>
  /Function/.test(node.type) && (node.async || inScreen.test(nameOf(node)));

/** A tap may open a screen directly. Whatever can come later asks first whether its screen is in front. */
module.exports = {
  create: (context) => ({
    ImportSpecifier(node) {
      if (node.imported.name !== 'navigate' || node.parent.source.value !== '@/core/navigation')
        return;
      const [variable] = context.sourceCode.getDeclaredVariables(node);
      for (const { identifier } of variable.references) {
        if (!context.sourceCode.getAncestors(identifier).some(runsLate)) continue;
        const message =
          'Take `useNavigate()`, or say beside a disabled line why she is moved wherever she is.';
        context.report({ node: identifier, message });
      }
    },
  }),
};
