/*
 * Pairs a character with its gift, for a DungeonReward that has no gift for everybody.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record(Dependent = true)]
public sealed partial class GiftForEachCharacter
{
    [Field(0), RefersTo(typeof(CharacterMaster))] public int CharacterMasterId { get; set; }

    [Field(1), RefersTo(typeof(GiftMaster))] public int GiftMasterId { get; set; }
}
