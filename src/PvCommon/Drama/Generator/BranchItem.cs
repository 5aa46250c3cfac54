namespace Pelvane.Drama.Generator;

/// <summary>A choice and the section to which it leads.</summary>
public sealed record BranchItem(string Description, string SectionIdentifier);
