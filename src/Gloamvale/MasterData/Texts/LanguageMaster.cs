using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>A language that players can choose.</summary>
[Record(Key = nameof(Code))]
public sealed partial class LanguageMaster
{
    [Field(0)] public LanguageCode Code { get; set; }

    [Field(1)] public string Name { get; set; }
}
