using GeneratedCommon.Data;

namespace Pelvane.Drama.ViewModels;

/// <summary>What lies behind a scene or a message.</summary>
public sealed partial class Background : BindableBase
{
    [BindableProperty] public partial Color? Color { get; set; }

    /// <summary>The path of a picture or a template.</summary>
    [BindableProperty] public partial string? Image { get; set; }

    /// <summary>Of the picture alone.</summary>
    [BindableProperty] public partial double Opacity { get; set; }
}
