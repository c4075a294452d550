const OPENERS =
  /^(openScreen|pushScreen|pushInStack|replaceInStack|replaceAbove|closeScreens|closeStacksFrom|goBack|goBackWith)$/

const isFunction = ({ type }) => /Function/.test(type)

/** Forbids opening a screen after an `await`, when the user may have left the current one. */
export const noNavigationAfterAwait = {
  meta: {
    type: 'problem',
    messages: {
      late: 'Open it in `onDone` of `useAction`, `useLatestRequest` or `useSave`: the user may have left the screen by then.',
    },
  },
  create: context => {
    const waits = new Map()
    const around = node => context.sourceCode.getAncestors(node).findLast(isFunction)
    return {
      AwaitExpression: node => {
        const own = around(node)
        if (!waits.has(own)) waits.set(own, node.range[1])
      },
      CallExpression: node => {
        const since = waits.get(around(node))
        if (node.callee.type === 'Identifier' && OPENERS.test(node.callee.name) && since < node.range[0])
          context.report({ node, messageId: 'late' })
      },
    }
  },
}
