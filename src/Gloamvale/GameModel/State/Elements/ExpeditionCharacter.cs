using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>Who was sent away.</summary>
[Record(Dependent = true)]
public sealed partial class ExpeditionCharacter
{
    [Field(0)] public int CharacterMasterId { get; set; }

    [Field(1)] public ExpeditionCharacterType CharacterType { get; set; }

    public CharacterMaster? CharacterMaster => MasterRepository.GetCharacter(CharacterMasterId);
}
