/**
 * Hides dialogs from screen readers while another one lies over them, and while they go. The toolkit only takes their
 * role away.
 */
export const hideCoveredDialogs = () =>
  new MutationObserver(changes => {
    for (const { target } of changes) {
      const dialog = target as Element
      if (dialog.ariaModal) dialog.ariaHidden = dialog.role ? null : 'true'
    }
  }).observe(document.body, { attributeFilter: ['role'], subtree: true })
