using GeneratedCommon.Data;

namespace Pelvane.Drama.ViewModels;

/// <summary>Something on the stage. Whoever follows a place, a size, a rotation or a scale has to follow the object too, which is changed in place while it moves.</summary>
public abstract partial class Element : BindableBase
{
    /// <summary>Whatever a host wants its views to know about the element.</summary>
    [BindableProperty] public partial string? Tag { get; set; }

    [BindableProperty] public partial Point Position { get; set; } = new();

    /// <summary>Null until somebody sets it.</summary>
    [BindableProperty] public partial Size? Size { get; set; }

    [BindableProperty] public partial Rotation Rotation { get; set; } = Rotation.Identity;

    [BindableProperty] public partial Scale Scale { get; set; } = Scale.Identity;

    /// <summary>Among the elements of one panel, higher ones stand in front.</summary>
    [BindableProperty] public partial int ZIndex { get; set; }

    [BindableProperty] public partial double Opacity { get; set; } = 1;

    [BindableProperty] public partial bool IsVisible { get; set; } = true;
}
