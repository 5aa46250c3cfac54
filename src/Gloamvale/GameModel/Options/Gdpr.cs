using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>The player's answer to what the game asks about personal data.</summary>
[Record]
public sealed partial class Gdpr
{
    [Field(0)] public bool Agreed { get; set; }
}
