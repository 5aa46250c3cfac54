/*
 * Fades the sender to red before the shared blast, and releases the colour override 0.2 seconds
 * after the blast has started.
 */
using System.Collections;

namespace InGame;

public sealed class SkillCrystalDestruct(Skill? skill, SkillOwner skillOwner) : SkillCrystalDestructBase(skill, skillOwner)
{
    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        yield return sender.Fade(1.3f, new Color(1, 0, 0, 1), 0.4f, 0.6f);
        yield return sys.Parallel(DestructInternal(sender, sys), Utils.DelayThen(0.2f, sender.ReleaseColorBlendOverwrite));
    }
}
