/*
 * Maps a status type to the text shown for it, through one switch over resource strings. The three
 * sleep types share one text and so do the two capture types, so the name alone cannot tell them
 * apart. A type without an arm, StatusType.None among them, gives an empty string instead of an
 * exception, so a newly added type stays nameless until it gets an arm.
 */
using Pelvane.Gloamvale;
using static Pelvane.Gloamvale.TermDefinition;

namespace InGame;

/// <summary>
/// Code that builds a message from the name has to allow for the empty string.
/// </summary>
public static class StatusExtensions
{
    /// <summary>What a status is called; some have no name, because nobody should notice them.</summary>
    public static string GetDisplayName(this StatusType type) => type switch
    {
        StatusType.LightSleep or StatusType.DeepSleep or StatusType.Sleep => DungeonPage.StatusType_DeepSleep,
        StatusType.Blindness => DungeonPage.StatusType_Blindness,
        StatusType.Eyewash => DungeonPage.StatusType_Eyewash,
        StatusType.Confusion => DungeonPage.StatusType_Confusion,
        StatusType.DoubleSpeed => DungeonPage.StatusType_DoubleSpeed,
        StatusType.HalfSpeed => DungeonPage.StatusType_HalfSpeed,
        StatusType.Seal => DungeonPage.StatusType_Seal,
        StatusType.Adversity => DungeonPage.StatusType_Adversity,
        StatusType.Invincible => DungeonPage.StatusType_Invincible,
        StatusType.OffenseUp => DungeonPage.StatusType_OffenseUp,
        StatusType.DefenseUp => DungeonPage.StatusType_DefenseUp,
        StatusType.PersistentPoison => DungeonPage.StatusType_PersistentPoison,
        StatusType.Stealth => DungeonPage.StatusType_Stealth,
        StatusType.Shadowbind => DungeonPage.StatusType_Shadowbind,
        StatusType.DirectAttackReflection => DungeonPage.StatusType_DirectAttackReflection,
        StatusType.Awakening => DungeonPage.StatusType_Awakening,
        StatusType.TimeBomb => DungeonPage.StatusType_TimeBomb,
        StatusType.EnemyCaptureSuccessRateUp or StatusType.EnemyCaptureSuccessPromise => DungeonPage.StatusType_EnemyCaptureSuccessRateUp,
        _ => "",
    };
}
