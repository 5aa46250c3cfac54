namespace Quarn;

/// <summary>Lets only one of its toggles be on.</summary>
public sealed class ToggleGroup : QuarnBehaviour
{
    private readonly List<Toggle> _toggles = [];

    /// <summary>Whether the player may switch the last one off.</summary>
    public bool AllowsNone { get; set; }

    public Toggle? ActiveToggle => _toggles.Find(static toggle => toggle.IsOn);

    internal void Add(Toggle toggle)
    {
        _toggles.Add(toggle);
        if (toggle.IsOn)
        {
            SwitchOffOthers(toggle);
        }
    }

    internal void Remove(Toggle toggle) => _toggles.Remove(toggle);

    internal void SwitchOffOthers(Toggle toggle)
    {
        foreach (var other in _toggles.ToArray())
        {
            if (other != toggle)
            {
                other.SetWithoutGroup(false);
            }
        }
    }
}
