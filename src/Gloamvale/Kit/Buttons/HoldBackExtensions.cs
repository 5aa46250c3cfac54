using System.Collections;
using Quarn;
using TaskNavigation.Navigatables.Dialogs;

namespace Pelvane.Gloamvale.UI;

public static class HoldBackExtensions
{
    private const float Seconds = 0.7f;

    /// <summary>
    /// Keeps buttons from answering for a moment after their window has opened. It is for windows that come unasked in a fight,
    /// because the keys that answer them also attack and dash.
    /// </summary>
    public static IDisposable HoldBack(this DialogBase dialog, params CommonButton[] buttons)
    {
        return dialog.Loaded.Subscribe(_ => dialog.StartRoutine(Wait()));

        IEnumerator Wait()
        {
            SetInteractable(false);
            try
            {
                yield return new WaitForSeconds(Seconds);
                dialog.Object.World.Events.Selected ??= dialog.FirstSelected?.Object;
            }
            finally
            {
                // The window may be closed from outside, and is used again.
                SetInteractable(true);
            }
        }

        void SetInteractable(bool value) => Array.ForEach(buttons, button => button.Interactable = value);
    }
}
