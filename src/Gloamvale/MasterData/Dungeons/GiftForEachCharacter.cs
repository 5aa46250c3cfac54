using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record(Dependent = true)]
public sealed partial class GiftForEachCharacter
{
    [Field(0)] public int CharacterMasterId { get; set; }

    [Field(1)] public int GiftMasterId { get; set; }

    public CharacterMaster? CharacterMaster => MasterRepository.GetCharacter(CharacterMasterId);

    public GiftMaster? GiftMaster => MasterRepository.GetGift(GiftMasterId);
}
