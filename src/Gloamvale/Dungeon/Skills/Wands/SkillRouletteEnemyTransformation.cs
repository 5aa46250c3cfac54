using System.Collections;

namespace InGame;

/// <summary>Turns a monster into one of several kinds, or leaves it as it is.</summary>
public sealed class SkillRouletteEnemyTransformation(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override IEnumerator Hit(CharacterBase sender, CharacterBase target, MainSystem sys)
    {
        if (Utils.ChooseWithCandidates(Values, sys.Random) is { } id && sys.MasterGetter.FindEnemyMaster(id) is not null)
        {
            yield return Proc.TryTransformEnemySpecifically(target, id, sys);
        }
    }
}
