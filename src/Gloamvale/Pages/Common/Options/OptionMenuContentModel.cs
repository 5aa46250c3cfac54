using GeneratedCommon.Data;

namespace Pelvane.Gloamvale.Pages;

/// <summary>A row of a menu.</summary>
public sealed partial class OptionMenuContentModel : BindableBase
{
    public OptionMenuContentModel(string label, Action<OptionMenuContentModel> selectedAction, string iconName = "") =>
        (Label, SelectedAction, IconName) = (label, selectedAction, iconName);

    [BindableProperty] public partial string Label { get; set; }

    /// <summary>A muted line below the label.</summary>
    public string? Note { get; init; }

    public Action<OptionMenuContentModel> SelectedAction { get; }

    /// <summary>A picture of the interface, such as "icon_sound"; empty for none.</summary>
    public string IconName { get; }
}
