using GeneratedCommon.Drama;

namespace Pelvane.Drama.Generator;

/// <summary>Who speaks, and where on the stage.</summary>
public sealed record FocusPortrait(PortraitAlignment Alignment, string? Name);
