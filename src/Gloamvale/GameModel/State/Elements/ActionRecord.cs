using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>What the player has achieved in one dungeon or on one expedition.</summary>
[Record(Key = nameof(MasterId))]
[Family(typeof(ActionRecordDungeon), typeof(ActionRecordExpedition), Discriminator = typeof(ActionRecordType))]
public abstract partial class ActionRecord
{
    [Field(0)] public int MasterId { get; set; }

    [Field(1)] public int AchievedCount { get; set; }

    [Field(2)] public bool Unlocked { get; set; }
}
