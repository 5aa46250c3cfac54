using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>Which form of a table is asked for.</summary>
[Record]
public sealed partial class GetMastersOption
{
    [Field(0)] public string? Version { get; set; }

    [Field(1)] public string? LanguageCode { get; set; }
}
