using Pelvane.Drama.PrimitiveTypes;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama.Generator;

/// <summary>An answer, the section to which it leads, and the look of its button.</summary>
public sealed record BranchItem(string Description, string SectionIdentifier)
{
    /// <summary>By which the answer is remembered.</summary>
    public int? BranchId { get; init; }

    public required int FontSize { get; init; }

    public required Color TextColor { get; init; }

    public string? BackgroundImage { get; init; }

    public Color? BackgroundColor { get; init; }

    public HorizontalAlignment HorizontalTextAlignment { get; init; }

    public VerticalAlignment VerticalTextAlignment { get; init; }
}
