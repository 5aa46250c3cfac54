using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>An arrow flies out of the wall on the right, and hits who stands in its way first.</summary>
public sealed class SkillTrapArrow(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    private const int ArrowImageId = 1;

    public bool IsAlwaysHit => Value4 == 1;

    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        var wall = sys.FindFrontWall(sender.Loc, sender.Dir.Right());
        var arrowDir = sender.Dir.Left();
        var line = sys.FindFrontCharacter(wall, arrowDir, int.MaxValue);
        var target = line.Target ?? sender;
        var height = Config.GetCharacterStandPositionOffset();
        var end = line.DestinationLoc.ToPosition() + height;
        sys.Play(SoundEffects.EnemyShotArrow);
        yield return CAction.ShootArrow(Utils.ClampInScreen(end, wall.ToPosition() + height), end, arrowDir, ArrowImageId);

        if (!IsAlwaysHit && !sys.IsFire(sys.DungeonSettingMaster.TrapArrowHitProbability))
        {
            sys.DropItemToFloor(Value3, 1, line.DestinationLoc);
            yield return EffectAnim.PopupMiss(target);
            yield break;
        }

        sys.PlaySeDamage(target, isCritical: false);
        yield return DamageFixed(target, DrawDamage(sys), sender, sys);
    }
}
