using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>What lasting poison does to a monster in a turn.</summary>
public sealed class ActEnemyPersistentPoison(Enemy enemy, int damage) : ActEnemyBase(enemy)
{
    private bool _isKeep = true;

    public override bool IsKeepEvenIfActorDead => _isKeep;

    protected override IEnumerator Run(MainSystem sys)
    {
        var cause = new DamageCause(CauseType.Poison, 0);
        sys.Play(SoundEffects.EffectPersistentPoisonDamage);
        sys.Msg.PersistentPoison(Enemy, damage);
        if (damage >= Enemy.Hp)
        {
            yield return Proc.DamageSpecial(Enemy, damage, cause, sys);
            yield return sys.OnCaptureEnemyIfExists(isOwnerDied: false);
        }
        else
        {
            sys.StartRoutine(EffectAnim.PopupDamageValue(Enemy, damage, isCritical: false, sys));
            Enemy.RemoveStatus(StatusType.LightSleep);
            Enemy.RemoveStatus(StatusType.Sleep);
            Enemy.DamageHp(damage, cause, sys.Random);
        }

        _isKeep = false;
    }
}
