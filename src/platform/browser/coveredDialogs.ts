/**
 * react-native-web only removes the role of a dialog below another one; screen readers still read it. This hides it,
 * and also dialogs that are closing.
 */
export const hideCoveredDialogs = () =>
  new MutationObserver(changes => {
    for (const { target } of changes) {
      const dialog = target as Element
      if (dialog.ariaModal) dialog.ariaHidden = dialog.role ? null : 'true'
    }
  }).observe(document.body, { attributeFilter: ['role'], subtree: true })
