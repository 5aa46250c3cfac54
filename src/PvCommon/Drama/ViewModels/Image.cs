using GeneratedCommon.Data;

namespace Pelvane.Drama.ViewModels;

/// <summary>The picture of an actor.</summary>
public sealed partial class Image : Element
{
    /// <summary>The path of its template.</summary>
    [BindableProperty] public partial string? Source { get; set; }
}
