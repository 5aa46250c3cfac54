using PvCommon;

namespace Pelvane.Gloamvale.Pages;

/// <summary>A row of a menu.</summary>
/// <param name="label">What it says.</param>
/// <param name="selectedAction">What it does.</param>
/// <param name="iconName">A picture of the interface, such as "icon_sound"; empty for none.</param>
public sealed class OptionMenuContentModel(string label, Action<OptionMenuContentModel> selectedAction, string iconName = "") : BindableBase
{
    public string Label
    {
        get;
        set => SetProperty(ref field, value);
    } = label;

    /// <summary>A muted line below the label.</summary>
    public string Note { get; init; } = "";

    public Action<OptionMenuContentModel> SelectedAction => selectedAction;

    public string IconName => iconName;
}
