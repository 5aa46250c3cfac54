namespace Quarn;

/// <summary>Fades, locks or opens an element together with all below it.</summary>
public sealed class CanvasGroup : QuarnBehaviour
{
    private bool _interactable = true;

    public float Alpha { get; set; } = 1;

    /// <summary>Whether the controls inside react to the player.</summary>
    public bool Interactable
    {
        get => _interactable;
        set
        {
            _interactable = value;
            if (IsAwake)
            {
                foreach (var control in Object.GetComponentsInChildren<IGroupedControl>())
                {
                    control.RefreshState();
                }
            }
        }
    }

    /// <summary>Whether pointers meet the elements inside, or pass through to those behind.</summary>
    public bool BlocksPointer { get; set; } = true;
}
