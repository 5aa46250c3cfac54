using System.Collections;
using Pelvane.Gloamvale;

namespace InGame;

public sealed class SkillRecoverPersistentPoison(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    /// <summary>Says so when there was any poison.</summary>
    public static void Recover(CharacterBase target, MainSystem sys)
    {
        if (target.RemoveStatus(StatusType.PersistentPoison))
        {
            sys.Msg.RecoverStatus(StatusType.PersistentPoison);
        }
    }

    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        Recover(sender, sys);
        yield break;
    }

    public override IEnumerator Hit(CharacterBase sender, CharacterBase target, MainSystem sys) => Use(target, sys);
}
