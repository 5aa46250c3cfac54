using System.Collections;

namespace InGame;

/// <summary>Makes two monsters of one.</summary>
public sealed class SkillEnemyDivision(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override IEnumerator Hit(CharacterBase sender, CharacterBase target, MainSystem sys)
    {
        if (target.Guard(AbilityType.NoEffectEnemyDivision, sys.Random))
        {
            yield return EffectPopupResist(target, sys);
            yield break;
        }

        if (sys.GetPlaceableEnemyRemainCount() == 0 || target is not Enemy { IsBoss: false, IsQuad: false } enemy)
        {
            yield break;
        }

        var cells = enemy.Loc.Neighbors().InplaceShuffle(sys.Random);
        var index = Array.FindIndex(cells, loc => sys.CanPlaceCharacter(loc, disallowWaterCell: true));
        if (index >= 0)
        {
            yield return sys.DivideEnemy(enemy, enemy.Id, cells[index], isActImmediately: true);
        }
    }
}
