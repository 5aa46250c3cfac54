using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>What lasting poison does in a turn. It never kills the player.</summary>
public sealed class ActPlayerPersistentPoison(Player player, int damage) : ActPlayerBase(player)
{
    private readonly int _damage = player.TakesNoDamage ? 0 : Utils.Clamp(damage, 0, Math.Max(0, player.Hp - 1));

    public override PlayerActRecord ToPlayerActRecord() => PlayerActRecord.Discard;

    protected override IEnumerator Run(MainSystem sys)
    {
        sys.StartRoutine(EffectAnim.PopupDamageValue(Player, _damage, isCritical: false, sys));
        sys.Play(SoundEffects.EffectPersistentPoisonDamage);
        sys.Msg.PersistentPoison(Player, _damage);
        Player.DamageHp(_damage, new DamageCause(CauseType.Poison, 0), sys.Random);
        yield break;
    }
}
