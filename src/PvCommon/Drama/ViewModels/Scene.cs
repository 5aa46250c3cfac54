using GeneratedCommon.Data;

namespace Pelvane.Drama.ViewModels;

/// <summary>A stage with its background and its elements, as the player of scenes changes it and a view shows it.</summary>
public sealed partial class Scene : BindableBase
{
    /// <summary>The section that plays at present.</summary>
    [BindableProperty] public partial string? Name { get; set; }

    [BindableProperty] public partial Size Size { get; set; } = new();

    [BindableProperty] public partial Element? Element { get; set; }

    /// <summary>Moves while the whole display shakes.</summary>
    [BindableProperty] public partial Point Position { get; set; } = new();

    [BindableProperty] public partial Background Background { get; set; } = new();
}
