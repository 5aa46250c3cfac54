/*
 * Use marks this instance as an escape and plays the exit. IsEscape is false until then, so it
 * must be read from the same instance after Use has begun to run.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>Leads out of the dungeon. Only who has used it escapes.</summary>
public sealed class SkillEscapeDungeon(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    private bool _isEscape;

    public override bool IsEscape => _isEscape;

    /// <summary>
    /// Value1 of 1 gives OnlyEquipments. A missing value counts as 0, and that or an undefined
    /// number gives AllItems.
    /// </summary>
    public override SkillEscapeDungeonType EscapeType =>
        Enum.IsDefined((SkillEscapeDungeonType)Value1) ? (SkillEscapeDungeonType)Value1 : SkillEscapeDungeonType.AllItems;

    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        _isEscape = true;
        sys.Play(SoundEffects.PlayerDungeonExit);
        yield return sender.EffectExit(sys);
    }
}
