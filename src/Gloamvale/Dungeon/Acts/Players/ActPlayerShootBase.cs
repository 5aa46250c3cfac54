using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>Shoots a single arrow.</summary>
public abstract class ActPlayerShootBase(
    Player player, DungeonItem arrowItem, ShootArrowCauseType shootArrowCauseType, int originalArrowItemId)
    : ActPlayerBase(player)
{
    protected DungeonItem ArrowItem { get; } = arrowItem;

    public override PlayerActRecord ToPlayerActRecord() =>
        CreateRecord(PlayerActType.ShootArrow, originalArrowItemId, (int)shootArrowCauseType);

    protected IEnumerator FlyTo(Loc loc, bool isHit, MainSystem sys)
    {
        sys.Play(SoundEffects.PlayerShotArrow);
        yield return ProcPlayerShoot.ShootArrowAnimation(Player, loc, isHit, Player.Dir, ArrowItem.ImageId);
        Player.PlayWalk();
    }

    protected bool DrawHit(MainSystem sys) =>
        ArrowItem.HasAbility(AbilityType.SureHitArrow) || sys.IsFire(sys.DungeonSettingMaster.PlayerArrowHitProbability);

    protected IEnumerator Hit(CharacterBase target, MainSystem sys)
    {
        var damage = DamageCalculator.CalcEnemyArrowDamage(Player, ArrowItem, target, sys.Random);
        if (Utils.IsMetalBody(target))
        {
            damage = Math.Min(1, damage);
        }

        sys.Msg.Damage(Player, target, damage, isCritical: false);
        sys.PlaySeDamage(target, isCritical: false);
        yield return Proc.DirectDamage(Player, target, damage, isCritical: false, CauseType.PlayerArrowAttack, sys);
    }

    protected static IEnumerator Miss(CharacterBase target, MainSystem sys)
    {
        sys.Play(SoundEffects.PlayerArrowMiss);
        target.ShowDodge(sys.Player);
        yield return EffectAnim.PopupMiss(target);
    }
}
