using GeneratedCommon.Data;

namespace Pelvane.Drama.ViewModels;

/// <summary>The picture of an actor.</summary>
public sealed partial class Image : Element
{
    /// <summary>The path of its template or its sprite.</summary>
    [BindableProperty] public partial string? Source { get; set; }

    /// <summary>The path of a sprite to whose shape the picture is cut.</summary>
    [BindableProperty] public partial string? Mask { get; set; }
}
