using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>Who hands a gift over, and with which words.</summary>
[Record(Dependent = true)]
public sealed partial class GiftGuideInfo
{
    [Field(0)] public DramaActorDisplay? Actor { get; set; }

    [Field(1)] public string Message { get; set; }
}
